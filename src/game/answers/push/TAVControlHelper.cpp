/*
 * Adds a helper to a player's model or removes one, and keeps the other models informed through
 * the world. The op decides which fields the block holds, and execute relies on the same op to
 * pick them. After a change the owner's model queue is rebuilt.
 */
#include "game/answers/push/TAVControlHelper.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "game/world/CModel.h"
#include "game/world/CModelMover.h"
#include "game/world/CWorld.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVControlHelper::toString() {
    return RecordText("Helper " + TAVControl::toString())
        .add("op", op)
        .add("owner", owner)
        .add("helperID", helperID);
}

void TAVControlHelper::parseDataBlock(QVDataBlock* in) {
    type = in->readShort();
    op = in->readByte();
    owner = in->readInt();
    switch (op) {
        case AddFull:
            helper = in->readObject<TAVHelper>();
            break;
        case AddBase:
            // The short form brings just an id and a sprite id, so the helper's other fields keep
            // their initial values.
            helper = engine::adopt(new TAVHelper);
            helper->m_id = in->readInt();
            helper->m_spriteID = in->readInt();
            break;
        case Remove:
            helperID = in->readInt();
            break;
        default:
            break;
    }
}

void TAVControlHelper::execute() {
    log("TAVControlHelper::execute");
    CModel* model = CWorld::instance()->getModel(owner);
    if (!model) return;
    if (op == Remove) {
        model->removeHelperByID(helperID);
        CWorld::instance()->removeHelperFromAllModel(helperID, owner);
    } else if (!helper || !addTo(*model)) {
        // An unknown op ends here too, because parsing left the helper null. The queue is then not
        // reset.
        return;
    }
    if (model->getMover()) model->getMover()->resetModelQueue(true);
}

/// The server sends the own player's helpers in full, and those of other players in short. False for a short
/// record of an own helper, which isn't added.
bool TAVControlHelper::addTo(CModel& model) {
    const bool isOwn = owner == CWorld::instance()->getMyModelID();
    if (op == AddBase && isOwn) return false;
    log(op == AddFull ? "Add Helper full" : "Add Helper base");
    // True for an own helper in full or another player's in short. Another player's full record
    // gives false == true, so it skips addHelper but still reaches addHelperToAllModel.
    if (isOwn == (op == AddFull)) model.addHelper(helper);
    CWorld::instance()->addHelperToAllModel(helper, &model);
    return true;
}
