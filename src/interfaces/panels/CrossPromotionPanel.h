#pragma once

#include "TextureManager.h"
#include "interfaces/KeyFocus.h"

// The picture of another game of ours, in a frame. A tap on it opens that game's page.
class CrossPromotionPanel : public Container {
 public:
  static inline bool IMAGE_LOADED = false, ERROR_LOADING = false;
  static inline bool DO_NOT_INCREASE_SLOT = false;

  static void LoadCrossPromotion();  // chooses among the feed's slots, at least one, and fetches its banner
  static void Unload();              // forgets the banner, or stops waiting for it

  bool GET_OUT_FLAG = false;
  Button bannerButton, frameButton{"hud_close_button_1"_hud, "hud_close_button_2"_hud};

  void popUp();

 private:
  void buildFrame(int width, int height);
  void close();

  static inline std::string linkString;
  static inline std::shared_ptr<Texture> banner_;
  static inline Subscription download_;

  Container frameContainer;
  Image bannerImage;
  std::array<Image, 7> frameImages;
  KeyFocus focus_{frameContainer};
  std::vector<Subscription> presses_;
};
