/*
 * Declares the mission dialog, whose content comes in through setters and whose presses go out
 * through a listener. An owner creates the view, sets itself as the listener, and then fills in
 * the mission. Members bound to the layout are weak, as the nodes belong to the tree of views.
 */
#pragma once

#include <array>
#include <cstdint>
#include <string>

#include "game/view/LayoutView.h"
#include "game/view/mission/PanelMissionInfoListener.h"

namespace engine {
class Button;
}
class QVSpriteImageView;
class TAVMissionRewardSet;

/// What the player can press below the text of a mission.
enum class MissionViewMode { Details = 1, Ok = 2, Accept = 3, Complete = 4 };

/// Shows a mission: the NPC who talks about it, its text, its rewards, and the buttons.
class PanelMissionInfo : public LayoutView<PanelMissionInfo> {
public:
    static constexpr const char* LAYOUT = "missionDialog";
    static const LayoutBindings<PanelMissionInfo> s_bindings;

    // The listener is held weakly, so the view doesn't keep its owner alive.
    void setListener(PanelMissionInfoListener* listener) { m_listener = listener; }

    // Creates the speaker's figure if there is none yet.
    void setIcon(int32_t npcIcon);
    void setName(const std::string& npcName) { setText(m_labelName, npcName); }
    void setMissionName(const std::string& name) { setText(m_labelMissionName, name); }
    void setContent(const std::string& text) { setText(m_labelContent, text); }
    void setLevelReq(int level);  ///< Below 0, no level is shown.
    // Null leaves the rewards as they are. Which items appear depends on the job of the player who
    // is logged in.
    void setReward(const TAVMissionRewardSet* reward);
    // Chooses between the two layers and shows the button that fits. The delete button isn't part
    // of a mode and has its own setter.
    void setMode(MissionViewMode mode);
    void setDeleteButtonVisible(bool isVisible);

    void onLoadCompleted() override;

private:
    /// One of the items that the mission gives.
    struct Item {
        engine::Weak<engine::Layer> layer;
        engine::Weak<engine::Sprite> background;
        engine::Weak<engine::Sprite> icon;
        engine::Weak<engine::Label> name;
        engine::Weak<engine::Label> count;
    };
    // Makes the binding for one field of one slot. The pointer to the field lets the same code
    // serve layers, sprites and labels.
    template <class Kind>
    static LayoutBinding<PanelMissionInfo> itemMember(int number, const char* part,
                                                      engine::Weak<Kind> Item::*field);

    static void setItem(Item& item, int32_t itemID, int32_t count);
    static void setMoney(engine::Label* label, engine::Sprite* icon, int32_t amount);
    // The shared way out for presses, which checks the listener once for all of them.
    void tell(void (PanelMissionInfoListener::*what)(PanelMissionInfo* view));
    void onOkPressed();
    void onDeletePressed();
    void onSeekPressed();

    // Parent of the speaker's figure.
    engine::Weak<engine::Layer> m_layerSprite;
    engine::Weak<engine::Layer> m_bgColorLayer;
    engine::Weak<engine::Label> m_labelName;
    engine::Weak<engine::Label> m_labelMissionName;
    engine::Weak<engine::Label> m_labelContent;
    engine::Weak<engine::Label> m_labelLevelReq;
    // Shown in the Details mode, while m_layerEvent is shown in the other modes.
    engine::Weak<engine::Layer> m_layerDetail;
    engine::Weak<engine::Layer> m_layerEvent;
    engine::Weak<engine::Button> m_okButton;
    engine::Weak<engine::Button> m_acceptButton;
    engine::Weak<engine::Button> m_completeButton;
    engine::Weak<engine::Button> m_deleteButton;
    engine::Weak<engine::Label> m_expLabel;
    engine::Weak<engine::Sprite> m_money2Icon;
    engine::Weak<engine::Sprite> m_money3Icon;
    engine::Weak<engine::Label> m_money2Label;
    engine::Weak<engine::Label> m_money3Label;
    // The layout counts these from 1, so "item1Layer" belongs to index 0.
    std::array<Item, 4> m_items;

    // Null until the first setIcon.
    engine::Weak<QVSpriteImageView> m_speaker;
    std::string m_levelFormat;  // with "%d" for the level
    engine::Weak<PanelMissionInfoListener> m_listener;
};
