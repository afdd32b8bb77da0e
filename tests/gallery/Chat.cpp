#include "game/chat/SpeakerMgr.h"
#include "game/view/PanelSpeaker.h"
#include "tests/gallery/Gallery.h"

namespace {

const GalleryPages kPages = {
    {"chat-speaker",
     [](engine::Scene* stage) {
         SpeakerMgr::instance()->addSpeakerContent(
             "小齿轮：钟楼又走了！三点十六分！大家快来镜湖镇看呀，我请吃烤苹果。");
         stage->addChild(PanelSpeaker::createView());
     },
     5.5f},
};

}  // namespace
