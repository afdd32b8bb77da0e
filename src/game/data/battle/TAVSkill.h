#pragma once

#include "game/data/tables/TableRow.h"

/// What a skill does at one of its levels.
class TAVSkill : public TableRecord<TAVSkill> {
public:
    enum SkillType : int8_t {
        Active = 1,     ///< Used in fights.
        Passive = 2,    ///< It works always, once it is learnt.
        Automatic = 3,  ///< No skill has this type.
    };

    static int getKey(int id, int level) { return id << 8 | level; }
    int getKey() const { return getKey(id, level); }

    /// Its buffs act when it is used.
    bool isUseActivePower() const { return type == Active || type == Automatic; }
    /// Its buffs act always, once it is learnt.
    bool isUsePassivePower() const { return type == Passive; }
    /// What its two buffs add to a bonus, a TAVPowerType.
    int getPassivePowerValue(int16_t power) const;
    bool isPassivePower(int16_t /*power*/, int /*value*/) const { return false; }
    bool isResurrectSkil() const;
    bool isPetSkill() const { return job == 20; }
    bool isSingleSkill() const { return range == 1 || range == 7 || range == 13 || range == 19; }
    bool isOffensive() const { return range == 19; }

    int32_t id = 0;
    int8_t level = 0;
    int16_t icon = 0;
    std::string name;
    std::string info;
    int8_t type = 0;     ///< A SkillType.
    int8_t atkType = 0;  ///< An AttackType.
    int8_t job = 0;      ///< The job that learns it.
    int16_t reqLevel = 0;
    int32_t cdRound = 0;  ///< Rounds until it can be used again.
    int32_t reqMoney1 = 0;
    int32_t reqMoney2 = 0;
    int32_t reqMoney3 = 0;
    int32_t reqItemID = 0;  ///< The book that teaches it.
    int16_t reqItemCount = 0;
    int8_t range = 0;  ///< Whom it reaches; see TAVText::getSkillRangeText.
    int8_t useType = 0;
    int32_t useValue = 0;
    int32_t powerHitrate1 = 0;  ///< Chance of each buff.
    int32_t powerHitrate2 = 0;
    int32_t bonus = 0;
    int16_t threat = 0;
    int32_t buff1 = 0;  ///< Rows of TAVBuffModel; 0 for none.
    int32_t buff2 = 0;

    // How it looks in battle
    int32_t actorReadyAniID = 0;
    int32_t actorSkillReadySprID = 0;
    int8_t actorMoveType = 0;
    int32_t actorAttackAniID = 0;
    int32_t atkEffSprID = 0;
    int32_t targetColSprID = 0;
    int8_t actorAtkColType = 0;

    std::string powerInfo;

    static std::span<const TableColumn<TAVSkill>> columns();
};
