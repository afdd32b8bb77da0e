/*
 * Logs a bite and lowers the player's hp by a fixed amount.
 */
#include "devtools/scene/ScriptMonster.h"

#include "devtools/scene/ScriptPlayer.h"
#include "platform/engine/base/Log.h"

void ScriptMonster::bite(ScriptPlayer& player) const {
    constexpr float kDamage = 10;
    engine::log("%s bite %s!", name.c_str(), player.name.c_str());
    // The result may be negative: 5 hp become -5.
    player.hp -= kDamage;
}

void ScriptMonster::printAttributes() const {
    engine::log("Monster Level:%i, HP:%f, Name:%s", level, hp, name.c_str());
}
