/*
 * Gives the action its BattleResult type; setters add the rest.
 */
#include "game/battle/TAVUpdateBattleResultAction.h"

#include "game/data/TAVActionType.h"

TAVUpdateBattleResultAction::TAVUpdateBattleResultAction() : TAVAction(TAVActionType::BattleResult) {}
