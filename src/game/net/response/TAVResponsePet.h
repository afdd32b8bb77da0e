/*
 * Tells with `m_op` what was done and with `m_petID` to which pet; 0 is no operation.
 */
#pragma once

#include "game/net/TAVResponse.h"

/// Something has been done with a pet.
class TAVResponsePet : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    enum Op : int8_t { Remove = 1, SetBattle = 2, UnsetBattle = 3, BuySlot = 4, Improve = 5 };

    int8_t m_op = 0;
    int32_t m_petID = 0;
};
