/*
 * Describes the rows of the pet model table and answers questions about their skills. A row has
 * eight skill places, four active and four passive, each with a required level in a field of its
 * own. A new place therefore has to be added to the column list, to the level lookup and to one of
 * the two id lists.
 */
#include "game/data/pet/TAVPetModel.h"

int TAVPetModel::getSkillReqLevel(int skillID) const {
    const std::pair<int, int> skills[] = {
        {activeSkill1, reqLevelActive1},   {activeSkill2, reqLevelActive2},
        {activeSkill3, reqLevelActive3},   {activeSkill4, reqLevelActive4},
        {passiveSkill1, reqLevelPassive1}, {passiveSkill2, reqLevelPassive2},
        {passiveSkill3, reqLevelPassive3}, {passiveSkill4, reqLevelPassive4},
    };
    // The first match wins, active places before passive ones. With activeSkill2 = 40 and
    // reqLevelActive2 = 15, skill 40 gives 15. An id of 0 equals an empty place and gives that
    // place's level instead of -1, so pass ids of real skills.
    for (const auto& [skill, level] : skills) {
        if (skill == skillID) return level;
    }
    return -1;
}

std::vector<int> TAVPetModel::getModelActiveSkillIDList() const {
    // Empty places stay in the result, so index 0 is always activeSkill1 and the size is always 4;
    // callers have to pass over the zeros themselves.
    return {activeSkill1, activeSkill2, activeSkill3, activeSkill4};
}

std::vector<int> TAVPetModel::getModelPassiveSkillIDList() const {
    return {passiveSkill1, passiveSkill2, passiveSkill3, passiveSkill4};
}

std::span<const TableColumn<TAVPetModel>> TAVPetModel::columns() {
    // The entries for level and autoBinding name their kind, Byte, explicitly; the others give
    // only a name and a field.
    static constexpr TableColumn<TAVPetModel> list[] = {
        {"id", &TAVPetModel::id},
        {"name", &TAVPetModel::name},
        {"icon", &TAVPetModel::icon},
        {"level", &TAVPetModel::level, TableColumn<TAVPetModel>::Byte},
        {"atkType", &TAVPetModel::atkType},
        {"rstCatch", &TAVPetModel::rstCatch},
        {"quality", &TAVPetModel::quality},
        {"race", &TAVPetModel::race},
        {"birthPlace", &TAVPetModel::birthPlace},
        {"groupId", &TAVPetModel::groupId},
        {"info", &TAVPetModel::info},
        {"dialog", &TAVPetModel::dialog},
        {"reqLp", &TAVPetModel::reqLp},
        {"serialID", &TAVPetModel::serialID},
        {"autoBinding", &TAVPetModel::autoBinding, TableColumn<TAVPetModel>::Byte},
        {"rLevel", &TAVPetModel::rLevel},
        {"talent", &TAVPetModel::talent},
        {"attrType", &TAVPetModel::attrType},
        {"activeSkill1", &TAVPetModel::activeSkill1},
        {"reqLevelActive1", &TAVPetModel::reqLevelActive1},
        {"activeSkill2", &TAVPetModel::activeSkill2},
        {"reqLevelActive2", &TAVPetModel::reqLevelActive2},
        {"activeSkill3", &TAVPetModel::activeSkill3},
        {"reqLevelActive3", &TAVPetModel::reqLevelActive3},
        {"activeSkill4", &TAVPetModel::activeSkill4},
        {"reqLevelActive4", &TAVPetModel::reqLevelActive4},
        {"passiveSkill1", &TAVPetModel::passiveSkill1},
        {"reqLevelPassive1", &TAVPetModel::reqLevelPassive1},
        {"passiveSkill2", &TAVPetModel::passiveSkill2},
        {"reqLevelPassive2", &TAVPetModel::reqLevelPassive2},
        {"passiveSkill3", &TAVPetModel::passiveSkill3},
        {"reqLevelPassive3", &TAVPetModel::reqLevelPassive3},
        {"passiveSkill4", &TAVPetModel::passiveSkill4},
        {"reqLevelPassive4", &TAVPetModel::reqLevelPassive4},
    };
    return list;
}
