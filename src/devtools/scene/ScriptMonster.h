#pragma once

#include <cstdint>
#include <memory>
#include <string>

class ScriptPlayer;

/// A sample for scripts, with a ScriptPlayer to bite.
class ScriptMonster {
public:
    static std::unique_ptr<ScriptMonster> create() { return std::make_unique<ScriptMonster>(); }

    void bite(ScriptPlayer& player) const;
    void printAttributes() const;

    int32_t level = 0;
    float hp = 0;
    std::string name;
};
