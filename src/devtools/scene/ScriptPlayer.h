/*
 * Holds a player's plain values, which other code reads and writes directly.
 */
#pragma once

#include <cstdint>
#include <memory>
#include <string>

class ScriptMonster;

/// A sample for scripts, with a ScriptMonster to fight.
class ScriptPlayer {
public:
    // The caller owns the player, which starts with level and hp 0 and an empty name.
    static std::unique_ptr<ScriptPlayer> create() { return std::make_unique<ScriptPlayer>(); }
    static void staticFunction();

    void setName(const std::string& text) { name = text; }
    void attack(ScriptMonster& monster) const;
    void printAttributes() const;

    int32_t level = 0;
    float hp = 0;
    std::string name;
};
