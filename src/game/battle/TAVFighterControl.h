#pragma once

#include <cstdint>
#include <string>

#include "game/battle/CBattleModel.h"
#include "game/battle/TAVAniControl.h"
#include "platform/engine/base/Geometry.h"
#include "platform/engine/base/Ref.h"

/// A step that shows something of one fighter.
///
/// The fighter is the one who stands on the position when the step is made. When the step plays, another pet
/// may stand there.
class TAVFighterControl : public TAVAniControl {
protected:
    explicit TAVFighterControl(int8_t position);
    explicit TAVFighterControl(CBattleModel* fighter);

    void addFields(RecordText& text) const override;
    bool isOnSide1() const;                 ///< Sprites on side 1 are mirrored.
    const engine::Point* getPlace() const;  ///< Where the fighter's feet are; null for no position.
    QVSprite* getSprite() const { return m_fighter ? m_fighter->getBattleSprite() : nullptr; }
    /// Moves the fighter's sprite. False when there is no sprite.
    bool moveTo(const engine::Point& target, float seconds);
    bool hasArrived() const;

    /// Puts a figure on the stage. Null without a stage or without the file.
    static QVSprite* addToStage(const std::string& file, const engine::Point& place, int z);
    static std::string getSkillFile(int32_t fileID);

    const int8_t m_actor;
    const engine::Ref<CBattleModel> m_fighter;  // null when nobody is there
};

/// A step that ends as soon as it has begun. Its picture may stay on the stage and play on.
class TAVInstantControl : public TAVFighterControl {
public:
    void init() final {
        play();
        setEnd();
    }

protected:
    using TAVFighterControl::TAVFighterControl;
    virtual void play() = 0;
};
