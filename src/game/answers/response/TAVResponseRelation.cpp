/*
 * Applies a reply about friends to RelationMgr and then to the open SNSView windows. The
 * operation, read first, decides which fields follow it and what execute does with them.
 */
#include "game/answers/response/TAVResponseRelation.h"

#include "engine/util/QVDataBlock.h"
#include "game/net/msg/TAVMsgRelation.h"
#include "game/view/scene/OpenViews.h"
#include "game/view/social/SNSView.h"
#include "game/view/widget/Toasts.h"
#include "game/world/social/RelationMgr.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVResponseRelation::toString() {
    return "Relation " + TAVResponse::toString();
}

void TAVResponseRelation::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in, true);
    m_op = in->readSignedByte();
    // Only Remove carries an ID and only Browse carries a list; for the other operations both
    // fields keep their defaults.
    if (m_op == TAVMsgRelation::Remove) playerID = in->readInt();
    if (m_op == TAVMsgRelation::Browse) relationList = in->readObjectList<TAVPlayerRelation>();
}

void TAVResponseRelation::execute() {
    log("ResponseRelation::execute");
    if (toastFailure()) return;
    RelationMgr* friends = RelationMgr::instance();
    switch (m_op) {
        case TAVMsgRelation::Add:
            Toasts::showToastText("添加成功");
            // Adding changes nothing in RelationMgr here, so the windows are not refreshed.
            return;
        case TAVMsgRelation::Remove:
            Toasts::showToastText("删除成功");
            friends->remove(playerID);
            break;
        case TAVMsgRelation::Browse:
            friends->setRelationList(relationList);
            friends->infoRelationList();
            break;
        default:
            return;
    }
    // Reached after Remove and Browse only, once RelationMgr has its new state. The call passes no
    // list along.
    for (auto* window : openViews<SNSView>()) window->refreshRelationList();
}
