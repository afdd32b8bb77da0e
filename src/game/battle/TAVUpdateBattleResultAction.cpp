#include "game/battle/TAVUpdateBattleResultAction.h"

#include "game/TAVActionType.h"

TAVUpdateBattleResultAction::TAVUpdateBattleResultAction() : TAVAction(TAVActionType::BattleResult) {}
