#include "game/data/social/TAVMember.h"
#include "game/view/team/PanelTeamHeadIcon.h"
#include "tests/gallery/Gallery.h"

namespace {

const GalleryPages kPages = {
    {"team-heads",
     [](engine::Scene* stage) {
         constexpr float kScaleOnTheMap = 0.7f;
         for (int i = 0; i < 4; ++i) {
             TAVMember member;
             member.job = static_cast<uint8_t>(i + 1);
             member.sex = static_cast<uint8_t>(i % 2);
             member.level = static_cast<int16_t>(i == 3 ? 127 : i + 8);
             member.leader = i == 0;
             PanelTeamHeadIcon* head = PanelTeamHeadIcon::createView();
             head->setMember(member);
             head->setScale(kScaleOnTheMap);
             head->setPosition(0, 600 - 50.f * static_cast<float>(i));
             stage->addChild(head);
         }
     }},
};

}  // namespace
