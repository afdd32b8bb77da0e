#pragma once

#include <cstdint>

/// The motions that a fighter has, whoever it is.
namespace BattleAni {

enum CharacterAniType {
    Stand = 0,
    Defend = 1,
    Dodge = 2,
    Hurt = 3,
    RunBack = 4,
    Attack = 5,
    Cast = 6,
    Run = 8,
    FrontAttack = 9,  ///< A plain blow.
    OtherFrontAttack = 10,
};

}  // namespace BattleAni

/// Finds the number of a motion in a figure's file: people and all others count them apart.
class TAVBattleAniMapper {
public:
    static int getPlayerAniID(int type);  ///< 999 for an unknown type, like the next one.
    static int getNPCAniID(int type);
    static int getPlayerAniType(int id);  ///< -1 for an unknown number.
    static int getNPCAniType(int id);

    static int getAniType(int id, int8_t modelType);  ///< A TAVBattleModel::ModelType.
    static int getAniID(int type, int8_t position);   ///< For whoever stands there.
    /// A number of the server, which means people, for whoever stands there: a costume that hides its wearer
    /// counts as the others do.
    static int getFashionAniID(int value, int8_t position);
};
