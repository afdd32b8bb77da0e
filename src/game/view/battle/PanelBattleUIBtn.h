#pragma once

#include <cstdint>
#include <string>

#include "game/view/LayoutView.h"
#include "game/view/battle/PanelBattleUIBtnListener.h"

namespace engine {
class Button;
class Texture;
}  // namespace engine
class CBattleModel;
class TAVBattleUIData;

/// The button of an action in a fight. It shows the action's picture and name, and how many rounds are left
/// until it can be used again. A button of the type PetFace shows a pet that can replace the fighting one.
class PanelBattleUIBtn : public LayoutView<PanelBattleUIBtn> {
public:
    static constexpr const char* LAYOUT = "battleUIBtn";
    static const LayoutBindings<PanelBattleUIBtn> s_bindings;

    enum BATTLE_BTN_TYPE { Attack = 0, Skill = 1, Pet = 2, Catch = 3, PetFace = 4 };

    virtual bool getIsPet() { return m_isPet; }  ///< The action is the pet's, not the player's.
    virtual void setIsPet(bool is) { m_isPet = is; }
    virtual BATTLE_BTN_TYPE getType() { return m_type; }
    virtual void setType(BATTLE_BTN_TYPE type) { m_type = type; }
    virtual int32_t getSelectPetID() { return m_selectPetID; }  ///< The pet on a PetFace; -1 without one.
    virtual void setSelectPetID(int32_t id) { m_selectPetID = id; }

    void setListener(PanelBattleUIBtnListener* listener) { m_listener = listener; }
    void setBattleBtnType(BATTLE_BTN_TYPE type);  ///< Also shows the picture and name of this type.
    void setBattleBtnActName(const std::string& name) { setText(m_name, name); }
    void setBattleBtnIcon(engine::Texture* texture);  ///< Null changes nothing.

    void updateViewWithData(const TAVBattleUIData* data);  ///< Null for a place without a skill.
    /// Only for a PetFace. Null for an empty place.
    void updateViewWithPetInfo(const CBattleModel* participant);

    engine::Point getHightLightPos() const;  ///< The middle of its picture, on the screen.

private:
    void onBtnPressed();
    void showPetFace(const CBattleModel& participant, int icon, int level);

    bool m_isPet = false;
    BATTLE_BTN_TYPE m_type = Attack;
    int32_t m_selectPetID = -1;
    engine::Weak<PanelBattleUIBtnListener> m_listener;

    engine::Weak<engine::Label> m_name;
    engine::Weak<engine::Sprite> m_icon;
    engine::Weak<engine::Sprite> m_petFace;
    engine::Weak<engine::Sprite> m_petLevel;
    engine::Weak<engine::Node> m_coolDown;
    engine::Weak<engine::Label> m_roundsLeft;
    engine::Weak<engine::Node> m_bar;
    engine::Weak<engine::Sprite> m_hitPoints;
    engine::Weak<engine::Button> m_button;
};
