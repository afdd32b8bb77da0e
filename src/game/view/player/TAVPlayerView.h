#pragma once

#include "game/view/popup/TAVBasePopupView.h"

namespace engine {
class Sprite;
}
class PanelNewPlayerSkill;
class PanelPlayerBag;
class PanelPlayerStatNew;

/// The player's own window, with pages for his values and equipment, the bag, and the skills. The bag and the
/// skills appear after certain missions of the story. From then on the window opens on the second page.
class TAVPlayerView : public TAVBasePopupView {
public:
    static TAVPlayerView* createView();
    TAVPlayerView();

    void refreshStatus();
    void refreshBagView();
    void refreshSkill();
    void refreshForgeView(int work);  ///< A PanelForgeItemInfo::Kind.
    void refreshWindowTitle();        ///< The player may have a new name.
    void playPetEggAni();

    void onClose() override;  ///< Back to the map.

private:
    void addPages();
    void updateSkillTip();

    engine::Ref<PanelPlayerStatNew> m_stats;
    engine::Ref<PanelPlayerBag> m_bag;
    engine::Ref<PanelNewPlayerSkill> m_skills;
    engine::Ref<engine::Sprite> m_skillTip;  ///< The mark on the tab of the skills: a skill can be raised.
};
