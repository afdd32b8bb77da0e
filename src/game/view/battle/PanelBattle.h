#pragma once

#include <array>
#include <cstdint>

#include "engine/gui/QVCellDataGroupListener.h"
#include "game/view/LayoutView.h"
#include "game/view/battle/PanelBattleListener.h"
#include "game/view/battle/PanelBattleUIBtn.h"
#include "platform/engine/base/Ref.h"

namespace engine {
class Button;
class DigitLabel;
}  // namespace engine
class PanelChatText;
class TAVBattleUIData;

/// The controls of a fight: what the player and his pet can do, the round and the time that is left, and the
/// buttons for speed, automatic mode, names and bars.
///
/// This view tells its listener what the player decides, and the listener runs the fight. TAVBattleHistory
/// remembers the player's settings.
class PanelBattle : public LayoutView<PanelBattle>,
                    public QVCellDataGroupListener,
                    public PanelBattleUIBtnListener {
public:
    static constexpr const char* LAYOUT = "battle";
    static const LayoutBindings<PanelBattle> s_bindings;

    PanelBattle();
    ~PanelBattle() override;
    void onLoadCompleted() override;
    void onEnter() override;
    void setListener(PanelBattleListener* listener) { m_listener = listener; }

    void cellSelected(QVCellDataGroup*, QVBaseCellData*) override {}

    // Whose turn it is, and the action that is selected for him
    virtual TAVBattleUIData* getSelectedUIData() { return m_selectedUIData; }
    virtual void setSelectedUIData(TAVBattleUIData* data);
    virtual TAVBattleActorType getActorType() { return m_actorType; }
    virtual void setActorType(TAVBattleActorType type) { m_actorType = type; }
    /// The pet that replaces the fighting one; -1 for none.
    virtual int32_t getSelectPetID() { return m_selectPetID; }
    virtual void setSelectPetID(int32_t id) { m_selectPetID = id; }
    void onBattleBtnSelected(PanelBattleUIBtn* button) override;

    // Menus are numbers of TAVBattleUtil::Menu
    static bool isMenuButton(int number);
    static int toButtonType(int actionType);  ///< The menu of an action; NoMenu for unknown ones.

    void changeState(TAVBattleViewState state);
    void enterStateAuto(bool tellsListener = false);
    bool isAuto() const { return m_viewState == TAVBattleViewState::Auto; }

    // What shows
    void setRound(int round);  ///< Counted from 0.
    void hideRound() { setShown(m_round, false); }
    void setTime(int seconds);
    void setTimeVisible(bool visible);  ///< Never in automatic mode.
    void setLayerBottomVisible(bool playerMenu, bool petMenu);
    void refreshActorSkill();
    void refreshCatchLayer(bool isShown = true);
    void doHandleAttack(bool isPlayer);  ///< Chooses the plain attack.
    bool toggleInfo();  ///< Switches the button for names and bars. True when they must show now.
    void setBattleButtonState(int number, engine::ControlState state) const;
    void refershChatMsgDisplay();

private:
    enum BattleButton { AutoButton = 0, ViewButton = 5, SkipButton = 6 };
    using SkillButtons = std::array<engine::Weak<PanelBattleUIBtn>, 4>;

    // Building
    void addRoundTimer();
    void coverByInfoLayer();
    void addAutoMark();
    void addBattleUIBtn();
    void addBattlePetMenuBtn();
    void addCatchButton(engine::Node* menu, int tag, const engine::Point& place);
    PanelBattleUIBtn* addButton(engine::Node* menu, PanelBattleUIBtn::BATTLE_BTN_TYPE type, int tag,
                                const engine::Point& place);

    // States
    void setViewState(TAVBattleViewState state);
    void enterStateNone();
    void enterStateMenu();
    void enterStateConfirm();
    void enterStateNotPlan();
    /// `menu` is a TAVBattleUtil::Menu. When the answer is no, a toast says why.
    bool canEnterMenu(int menu) const;
    bool isSelectedUIDataValid() const;
    bool isChoosing() const;

    // Actions
    void handleAttack();
    void handleSkillUse(int index);
    void handlePetMenu();
    void handleCatch();
    void handleSwitchPet(PanelBattleUIBtn& face);
    void showInfoLayer(const TAVBattleUIData& data, float arrowX, float boxY);
    void hideInfoLayer() { setShown(m_infoLayer, false); }
    void hideAllSecondLevelMenu();
    void moveHighlightTo(const PanelBattleUIBtn& button);
    void hideHighlight();
    void resetUI();

    // Buttons of the layout
    void handleAutoPlan();
    bool toggleAuto(bool wasOn);
    void turnOnAuto() { showAuto(true); }
    void turnOffAuto() { showAuto(false); }
    void showAuto(bool isOn);
    void onViewPressed();
    void onSkipPressed();
    void handleBtnConfirm();
    void toggleSpeedButton();
    void refreshSpeedButton();
    engine::Button* getBattleButton(int number) const;

    engine::Ref<TAVBattleUIData> m_selectedUIData;
    TAVBattleActorType m_actorType = TAVBattleActorType::Player;
    int32_t m_selectPetID = -1;
    TAVBattleViewState m_viewState = TAVBattleViewState::None;
    engine::Weak<PanelBattleListener> m_listener;
    SkillButtons m_playerSkills;
    SkillButtons m_petSkills;

    engine::Weak<engine::DigitLabel> m_timer;
    engine::Weak<PanelChatText> m_chatText;
    engine::Weak<engine::Sprite> m_speed;
    engine::Weak<engine::Button> m_speedButton;
    engine::Weak<engine::Button> m_autoButton;
    engine::Weak<engine::Button> m_viewButton;
    engine::Weak<engine::Button> m_skipButton;
    engine::Weak<engine::Button> m_okButton;
    engine::Weak<engine::Label> m_round;
    engine::Weak<engine::Label> m_catchItemCount;
    engine::Weak<engine::Node> m_infoLayer;
    engine::Weak<engine::Node> m_playerMenu;
    engine::Weak<engine::Node> m_petMenu;
    engine::Weak<engine::Node> m_highlight;
    engine::Weak<engine::Node> m_petSwitchBoard;
    engine::Weak<engine::Node> m_petSwitchMenu;
};
