#pragma once

#include <cstdint>
#include <string>

#include "game/data/TAVIData.h"
#include "platform/engine/base/Object.h"

class QVDataBlock;

/// A buff on sale.
class TAVShopBuff : public TAVIData, public engine::Object {
public:
    std::string toString() override;
    void fromBytes(const uint8_t* bytes, uint32_t length) override;
    void fromBytes(QVDataBlock& in);  ///< Where the record lies inside another one.

    int32_t m_buffID = 0;
    int32_t m_money1 = 0;
    int32_t m_money2 = 0;
    int32_t m_money3 = 0;
};
