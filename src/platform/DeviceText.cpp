/*
 * Lays a text out with Pango, draws it once with Cairo as a mask of coverage and makes that a
 * texture, which the Image part then shows like any other picture. Japanese text first gets
 * invisible joiners, so that wrapping breaks it between phrases. The Pango and Cairo objects held
 * here last only while the constructor runs; the texture and the number of lines remain.
 */
#include "platform/DeviceText.h"

#include <pango/pangocairo.h>

#include "platform/Runtime.h"

namespace {
template <auto letGo>
struct LetGo {
  void operator()(auto* object) const { letGo(object); }
};
template <class T, auto letGo>
using Held = std::unique_ptr<T, LetGo<letGo>>;

// Japanese has no spaces, and lines could break anywhere. It reads well when they break between phrases:
// after a comma, or where small words end (in hiragana) and a large one begins.
std::string withWholePhrases(const std::string& text) {
  // Forbids a break where it stands. 私は猫 gets one after 私 and none after は, so a line can break
  // only before 猫.
  constexpr const char* kWordJoiner = "\u2060";
  std::string joined;
  gunichar before = ' ';
  bool isJapanese = false;
  for (const char *at = text.c_str(), *next; *at; at = next) {
    next = g_utf8_next_char(at);
    const gunichar letter = g_utf8_get_char(at);
    const GUnicodeScript script = g_unichar_get_script(letter);
    const bool isLarge = script == G_UNICODE_SCRIPT_HAN || script == G_UNICODE_SCRIPT_KATAKANA;
    // お is mostly a prefix that belongs to the word after it, so no phrase ends there.
    const bool endsPhrase = g_unichar_get_script(before) == G_UNICODE_SCRIPT_HIRAGANA && before != U'お';
    if (!g_unichar_ispunct(before) && !g_unichar_isspace(before) && !(endsPhrase && isLarge))
      joined += kWordJoiner;
    joined.append(at, next);
    before = letter;
    isJapanese |= script == G_UNICODE_SCRIPT_HIRAGANA || script == G_UNICODE_SCRIPT_KATAKANA;
  }
  // Without kana the text goes back unchanged and breaks by the usual rules.
  return isJapanese ? joined : text;
}
}  // namespace

DeviceText::DeviceText(const std::string& text, const TextFormat& format) {
  const Held<PangoContext, g_object_unref> context(
      pango_font_map_create_context(pango_cairo_font_map_get_default()));
  if (const auto languages = Runtime::languages(); !languages.empty())
    pango_context_set_language(context.get(), pango_language_from_string(languages.front().c_str()));

  const Held<PangoFontDescription, pango_font_description_free> font(pango_font_description_new());
  pango_font_description_set_family(font.get(), "Verdana");
  pango_font_description_set_absolute_size(font.get(), format.size * PANGO_SCALE);
  pango_font_description_set_weight(font.get(), format.bold ? PANGO_WEIGHT_BOLD : PANGO_WEIGHT_NORMAL);

  const Held<PangoLayout, g_object_unref> layout(pango_layout_new(context.get()));
  pango_layout_set_font_description(layout.get(), font.get());
  pango_layout_set_text(layout.get(), withWholePhrases(text).c_str(), -1);
  pango_layout_set_alignment(layout.get(), format.centered ? PANGO_ALIGN_CENTER : PANGO_ALIGN_LEFT);
  pango_layout_set_wrap(layout.get(), PANGO_WRAP_WORD_CHAR);
  if (format.wrapWidth > 0) pango_layout_set_width(layout.get(), format.wrapWidth * PANGO_SCALE);

  numLines_ = pango_layout_get_line_count(layout.get());
  PangoRectangle ink, extent;
  pango_layout_get_pixel_extents(layout.get(), &ink, &extent);
  if (extent.width == 0) return;

  const Held<cairo_surface_t, cairo_surface_destroy> surface(
      cairo_image_surface_create(CAIRO_FORMAT_A8, extent.width, extent.height));
  const Held<cairo_t, cairo_destroy> pen(cairo_create(surface.get()));
  // Brings the corner of the extent to 0, 0. A line of 80 centred in a wrap width of 200 starts at
  // x 60 and so moves left by 60.
  cairo_move_to(pen.get(), -extent.x, -extent.y);
  pango_cairo_show_layout(pen.get(), layout.get());
  // Cairo must finish its drawing before the bytes are read directly.
  cairo_surface_flush(surface.get());

  std::vector<uint8_t> rgba;
  rgba.reserve(size_t(extent.width) * extent.height * 4);
  const unsigned char* row = cairo_image_surface_get_data(surface.get());
  // A row in memory can be longer than the width, hence the step by stride.
  for (int y = 0; y < extent.height; ++y, row += cairo_image_surface_get_stride(surface.get()))
    for (int x = 0; x < extent.width; ++x)
      rgba.insert(rgba.end(),
                  {uint8_t(format.color >> 16), uint8_t(format.color >> 8), uint8_t(format.color), row[x]});
  texture_ = std::make_unique<Texture>(std::move(rgba), extent.width, extent.height);
  picture = *texture_;
  // Only the part with ink is drawn; the width and height of the picture stay those of the lines.
  picture.source = picture.drawn = picture.source.intersection(
      {double(ink.x - extent.x), double(ink.y - extent.y), double(ink.width), double(ink.height)});
}
