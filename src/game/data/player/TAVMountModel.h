#pragma once

#include "game/data/tables/TableRow.h"

/// A kind of mount.
class TAVMountModel : public TableRecord<TAVMountModel> {
public:
    int32_t id = 0;
    std::string name;
    std::string info;
    int32_t icon = 0;
    int8_t speed = 0;
    bool enableFly = false;
    int8_t quality = 0;
    int8_t reqLevel = 0;
    int16_t power1 = 0;  ///< A bonus for its rider, a TAVPowerType.
    int32_t powerValue1 = 0;
    int16_t power2 = 0;
    int32_t powerValue2 = 0;
    int16_t power3 = 0;
    int32_t powerValue3 = 0;
    int64_t expireMinutes = 0;  ///< How long a player keeps it; 0 for ever.
    int64_t expireDate = 0;     ///< Its fixed end, in milliseconds since 1970; 0 for never.

    static std::span<const TableColumn<TAVMountModel>> columns();
};
