/*
 * Declares the pet message, whose m_op decides both which fields are read and which private
 * handler runs.
 */
#pragma once

#include "game/data/pet/TAVPet.h"
#include "game/net/TAVControl.h"
#include "platform/engine/base/Ref.h"

class CModel;
class TAVPlayer;

/// A pet comes or goes, or takes its place in battle.
class TAVControlPet : public TAVControl {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    enum Op : uint8_t {
        Add = 1,
        Remove = 2,
        SetMain = 3,
        UnsetBattle = 4,
        SetBattle = 6,
    };

    uint8_t m_op = 0;
    int32_t m_playerID = 0;  ///< The pet's owner.
    // Filled by Add and SetMain only; null for the other ops, which name the pet by petID.
    engine::Ref<TAVPet> m_pet;
    int32_t petID = 0;
    // Read for SetBattle only, and compared with TAVPlayer::MainBattlePosition.
    uint8_t position = 0;

private:
    void processRemovePet(CModel* model);
    void processSetMainPetBattle(CModel* model);
    void processUnSetBattle(TAVPlayer& player, CModel* model);
    void processSetPetBattle(TAVPlayer& player);
};
