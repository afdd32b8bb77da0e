/*
 * Hands the skills used in a round to the pet and the player of the running battle. execute
 * doesn't touch the battle itself but posts an action that does it in its turn.
 */
#include "game/answers/response/TAVResponseBattlePlan.h"

#include "engine/util/QVDataBlock.h"
#include "game/battle/CBattleModel.h"
#include "game/battle/TAVBattle.h"
#include "game/data/TAVCallAction.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVResponseBattlePlan::toString() {
    return "BattlePlan " + TAVResponse::toString();
}

void TAVResponseBattlePlan::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in, true);
    playerSkillCD = in->readInt();
    petSkillCD = in->readInt();
}

void TAVResponseBattlePlan::execute() {
    log("ResponseBattlePlan::execute");
    // Posted, because the rounds are posted, too: this runs after the earlier rounds and before the one that
    // it belongs to.
    TAVCallAction::post([ofPlayer = playerSkillCD, ofPet = petSkillCD] {
        // The two values were copied into the action, so it doesn't depend on this response still
        // existing. The battle and its round are looked up only now, when the action runs.
        const TAVBattle* battle = TAVBattle::instance();
        const int round = battle->getRound();
        // Either model may be missing; its value is then skipped.
        if (CBattleModel* pet = battle->getModelWithType(TAVBattleActorType::Pet))
            pet->setSkillCD(round, ofPet);
        if (CBattleModel* player = battle->getModelWithType(TAVBattleActorType::Player))
            player->setSkillCD(round, ofPlayer);
    });
}
