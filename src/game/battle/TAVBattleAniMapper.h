#pragma once

#include <cstdint>

/// The motions that every fighter has.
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

/// Finds the number of a motion in the file of a figure. The files of people have other numbers than those of
/// NPCs, monsters and pets.
class TAVBattleAniMapper {
public:
    static int getPlayerAniID(int type);  ///< 999 for an unknown type, here and in getNPCAniID.
    static int getNPCAniID(int type);
    static int getPlayerAniType(int id);  ///< -1 for an unknown number, here and in getNPCAniType.
    static int getNPCAniType(int id);

    static int getAniType(int id, int8_t modelType);  ///< A TAVBattleModel::ModelType.
    static int getAniID(int type, int8_t position);   ///< For the fighter on this position.
    /// The server sends the numbers of people. This translates one for a fighter in a costume that hides him,
    /// as costumes have the numbers of NPCs.
    static int getFashionAniID(int value, int8_t position);
};
