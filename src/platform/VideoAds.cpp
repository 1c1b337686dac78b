#include "platform/VideoAds.h"

#include "platform/DeviceText.h"
#include "platform/Quad.h"
#include "platform/Stage.h"

namespace {
constexpr double kSeconds = 3;

// Covers the stage and takes its touches.
struct Card : Container {
  explicit Card(const Stage& stage)
      : ground(stage.stageWidth, stage.stageHeight, 0x1D2B53),
        sign("▶", {.size = stage.stageHeight / 3, .color = 0xFFF1E8}),
        bar(stage.stageWidth, stage.stageHeight / 40.0, 0xFFA300) {
    sign.moveTo((stage.stageWidth - sign.width()) / 2, (stage.stageHeight - sign.height()) / 2);
    bar.y = stage.stageHeight - bar.height();
    bar.scaleX = 0;
    addChild(ground);
    addChild(sign);
    addChild(bar);
  }
  Quad ground;
  DeviceText sign;
  Quad bar;
};

std::weak_ptr<Card> running;
}  // namespace

bool VideoAds::isReady(const std::string& placement) {
  return placement == "rewardedVideo" && !gameId.empty() && running.expired();
}

void VideoAds::show(const std::string& placement) {
  if (!isReady(placement)) return;
  Stage& stage = Stage::instance();
  const auto card = std::make_shared<Card>(stage);
  running = card;
  stage.addChild(*card);
  // The tween holds the card, which goes with it.
  stage.clock.tween(card->bar, kSeconds, {.scaleX = 1, .done = [card] { completed.send(); }});
}
