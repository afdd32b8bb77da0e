#include "game/answers/push/TAVControlBattleNextGroup.h"

#include "engine/util/QVDataBlock.h"
#include "game/battle/TAVBattle.h"
#include "game/data/RecordText.h"
#include "game/data/TAVCallAction.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVControlBattleNextGroup::toString() {
    std::string text =
        RecordText("BattleNextGroup " + TAVControl::toString()).add("numModel", modelList.size());
    for (const auto& model : modelList) text += model->toString() + "\n";
    return text;
}

void TAVControlBattleNextGroup::parseDataBlock(QVDataBlock* in) {
    type = in->readShort();
    modelList = in->readObjectList<TAVBattleModel>();
}

void TAVControlBattleNextGroup::execute() {
    log("TAVControlBattleNextGroup::execute");
    // Posted like the rounds, so that all keep their order. After a phone call many of them may arrive at
    // once.
    TAVCallAction::post([models = modelList] { TAVBattle::instance()->setNextGroup(models); });
}
