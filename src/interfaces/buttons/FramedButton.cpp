#include "interfaces/buttons/FramedButton.h"

#include "interfaces/panels/NinePieces.h"

namespace {
constexpr struct Face {
  PictureName rim, centre;
} kFaces[][2] = {  // by style: up and down
    {{"button1UpPart{1..8}"_hud, "button1UpPart9"_hud},
     {"button1DownPart{1..8}"_hud, "button1DownPart9"_hud}},
    {{"button2UpPart{1..8}"_hud, "button1DownPart9"_hud},
     {"button2DownPart{1..8}"_hud, "button1DownPart9"_hud}},
    {{"textButton2UpPart{1..8}"_hud, "whiteQuad"_hud}, {"textButton2DownPart{1..8}"_hud, "greyQuad"_hud}}};

auto painter(const Face& face, int width, int height, int top, const TextureRegion& icon, int iconHeight) {
  return [=](const RenderTexture::Draw& draw) {
    NinePieces frame(face.rim, face.centre, width, height - top);
    frame.y = top;
    draw(frame);
    Image image(icon);
    image.moveTo(int(width - icon.width) / 2, top + int(iconHeight - icon.height) / 2);
    draw(image);
  };
}

TextureRegion iconOf(const std::optional<PictureName>& icon, const char* suffix) {
  return icon ? PictureName(icon->sheet, icon->text() + suffix) : TextureRegion();
}
}  // namespace

FramedButton::FramedButton(Style style, int width, int height, std::optional<PictureName> icon)
    : WIDTH(width),
      HEIGHT(height),
      upTexture(width, height,
                painter(kFaces[style][0], width, height, 0, iconOf(icon, ""), height - kTravel)),
      downTexture(width, height,
                  painter(kFaces[style][1], width, height, style == raised ? kTravel : 0,
                          iconOf(icon, "_pressed"), height - kTravel)) {
  setFaces(upTexture, downTexture);
}
