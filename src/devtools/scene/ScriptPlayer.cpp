/*
 * Logs what a player does; an attack also lowers the monster's hp, as ScriptMonster::bite does the
 * player's.
 */
#include "devtools/scene/ScriptPlayer.h"

#include "devtools/scene/ScriptMonster.h"
#include "platform/engine/base/Log.h"

void ScriptPlayer::staticFunction() {
    engine::log("Player Static Function Test");
}

void ScriptPlayer::attack(ScriptMonster& monster) const {
    constexpr float kDamage = 10;
    engine::log("%s attack %s!", name.c_str(), monster.name.c_str());
    // The result may be negative: 5 hp become -5.
    monster.hp -= kDamage;
}

void ScriptPlayer::printAttributes() const {
    engine::log("Player Level:%i, HP:%f, Name:%s", level, hp, name.c_str());
}
