#pragma once

#include <cstdint>
#include <string>

#include "game/battle/TAVBattleModel.h"
#include "platform/engine/base/Object.h"
#include "platform/engine/base/Ref.h"
#include "platform/engine/base/Weak.h"

class QVSprite;

namespace engine {
class Sprite;
}

/// A fighter on the field of the running battle: its record, and what the screen shows of it.
///
/// The record changes as the server tells in its account of each round. The screen has its own hit points:
/// each blow takes them off when it lands.
class CBattleModel : public engine::Object {
public:
    explicit CBattleModel(TAVBattleModel* data);
    ~CBattleModel() override;

    TAVBattleModel* getData() const { return m_data; }
    void setData(TAVBattleModel* data) { m_data = data; }

    // The record. Without one the answers are -1, 0 and "", and the fighter counts as dead and escaped.
    int32_t getID() const { return m_data ? m_data->id : -1; }
    int8_t getType() const { return m_data ? m_data->type : int8_t{TAVBattleModel::None}; }
    bool isPerson() const;  ///< Drawn with its clothes and weapons, as players are.
    int8_t getPos() const { return m_data ? m_data->pos : int8_t{-1}; }
    std::string getName() const { return m_data ? m_data->name : ""; }
    int32_t getSpriteID() const { return m_data ? m_data->spriteID : -1; }
    const QVIcon* getIcon() const { return m_data ? &m_data->icon : nullptr; }
    int32_t getSex() const { return m_data ? m_data->icon.get(QVIcon::Sex) : -1; }
    int32_t getHP() const { return m_data ? m_data->hp : 0; }
    int32_t getHPMax() const { return m_data ? m_data->hpMax : 0; }
    int32_t getMP() const { return m_data ? m_data->mp : 0; }
    int32_t getMPMax() const { return m_data ? m_data->mpMax : 0; }
    void setHP(int32_t points);
    void setMP(int32_t points);
    void addValue(int32_t attrID, int32_t value);  ///< See TAVBattleModel.

    bool canCatch() const { return m_data && m_data->canCatch; }
    bool isDead() const { return !m_data || m_data->hp < 1; }
    bool isEscaped() const { return !m_data || m_data->isEscaped(); }
    bool isCatched() const { return !m_data || m_data->isCatched(); }
    /// It is alive, and neither caught nor escaped.
    bool canAct() const { return m_data && m_data->canAct(); }
    void setEscaped();
    void setCatched();

    // Skills rest for some rounds after each use.
    void setSkillCD(int round, int32_t skillID);  ///< It has used this skill in that round.
    /// The number of rounds until it may use the skill again; 0 when it may use it in this round.
    int getSkillCDLeftCount(int32_t skillID, int cdRound, int round) const;

    // What the screen shows
    void setupDisplayValue();  ///< Takes over the points of the record.
    int32_t getDisplayHP() const { return m_displayHP; }
    void setDisplayHP(int32_t points) { m_displayHP = points; }
    int32_t getDisplayHPMax() const { return m_displayHPMax; }
    int32_t getDisplayMP() const { return m_displayMP; }
    int32_t getDisplayMPMax() const { return m_displayMPMax; }
    void changeDisplayHP(int32_t change);  ///< Not below 0, nor above the maximum.
    bool isDisplayDead() const { return m_displayHP < 1; }
    float getBarScale(int32_t points) const;  ///< How full the bar is with these points, from 0 to 1.

    QVSprite* getBattleSprite() const { return m_battleSprite; }
    void setBattleSprite(QVSprite* sprite);
    QVSprite* getDeadSprite() const { return m_deadSprite; }  ///< The body, which lies there after a death.
    void setDeadSprite(QVSprite* sprite);
    /// Says whether this fighter can be caught.
    engine::Sprite* getCatchPetSign() const { return m_catchPetSign; }
    void setCatchPetSign(engine::Sprite* sign);
    void removeDeadSprite();  ///< Takes it off the stage.
    void removeSprites();     ///< Takes all its sprites off the stage.

    bool isDefend() const { return m_isDefending; }
    void setIsDefend(bool is) { m_isDefending = is; }
    bool isOnMySide() const { return m_isOnMySide; }  ///< Set when the battle begins.
    void setIsOnMySide(bool is) { m_isOnMySide = is; }

    std::string toString() const;

private:
    // The stage owns the sprites. The fighter may live longer than the stage.
    engine::Weak<QVSprite> m_battleSprite;
    engine::Weak<QVSprite> m_deadSprite;
    engine::Weak<engine::Sprite> m_catchPetSign;
    int32_t m_displayHP = 0;
    int32_t m_displayHPMax = 0;
    int32_t m_displayMP = 0;
    int32_t m_displayMPMax = 0;
    bool m_isDefending = false;
    bool m_isOnMySide = false;
    engine::Ref<TAVBattleModel> m_data;
};
