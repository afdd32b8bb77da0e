#pragma once

#include "game/view/popup/TAVBasePopupView.h"

namespace engine {
class Sprite;
}
class PanelNewPlayerSkill;
class PanelPlayerBag;
class PanelPlayerStatNew;

/// The player's own window: stats with what is worn, bag, skills. The last two come with the story; the
/// window opens on the bag as soon as there is one.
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
    engine::Ref<engine::Sprite> m_skillTip;  ///< Where a skill can rise.
};
