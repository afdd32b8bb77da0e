/*
 * Declares one game server's record; the short constructor sets id and name and leaves both URLs
 * empty.
 */
#pragma once

#include <cstdint>
#include <string>

#include "game/data/WireRecord.h"

/// One game server of a region.
class TAVServerInfo : public WireRecord {
public:
    TAVServerInfo() = default;
    TAVServerInfo(uint8_t id, const std::string& name) : id(id), name(name) {}

    void fields(FieldVisitor& visit) override;

    uint8_t id = 0;
    std::string name;
    std::string httpURL;
    std::string socketURL;
};
