#include "game/answers/push/TAVControlMove.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "game/view/scene/RunningScene.h"
#include "game/view/world/TAVWorldScene.h"
#include "game/world/CModel.h"
#include "game/world/CModelMover.h"
#include "game/world/CModelQueue.h"
#include "game/world/CModelQueueMgr.h"
#include "game/world/CWorld.h"
#include "platform/engine/base/Log.h"

using engine::log;

namespace {

/// Whether the character is put on its new cell without walking there: nobody sees it, or it is in a team,
/// whose leader moves it.
bool setMovePositionDirectly(CModel& model) {
    return !runningScene<TAVWorldScene>() || model.isTeamMember() || !model.isVisible();
}

}  // namespace

std::string TAVControlMove::toString() {
    return RecordText("Move " + TAVControl::toString())
        .add("m_playerID", m_playerID)
        .add("m_gx", m_gx)
        .add("m_gy", m_gy);
}

void TAVControlMove::parseDataBlock(QVDataBlock* in) {
    type = in->readShort();
    m_playerID = in->readInt();
    m_gx = in->readByte();
    m_gy = in->readByte();
}

void TAVControlMove::execute() {
    if (m_playerID == CWorld::instance()->getMyModelID()) return;
    CModel* model = CWorld::instance()->getModel(m_playerID);
    if (!model) {
        log("CHandlerMove, model is null, id = %d", m_playerID);
    } else if (!setMovePositionDirectly(*model)) {
        if (model->getMover()) model->getMover()->initMove(m_gx, m_gy);
    } else if (CModelQueue* queue = CModelQueueMgr::instance()->getModelQueueByModel(model)) {
        queue->resetAllModelPotionTo(m_gx, m_gy);
    } else {
        model->setPositionByGrid(m_gx, m_gy);  // a character without followers has no queue
    }
}
