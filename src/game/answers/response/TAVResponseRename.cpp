/*
 * Confirms a new name with a toast chosen by the kind of thing that was renamed. Only a new player
 * name also changes a window: the title of each open player view is refreshed.
 */
#include "game/answers/response/TAVResponseRename.h"

#include "engine/util/QVDataBlock.h"
#include "game/net/msg/TAVMsgRename.h"
#include "game/view/player/TAVPlayerView.h"
#include "game/view/scene/OpenViews.h"
#include "game/view/widget/Toasts.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVResponseRename::toString() {
    return "Rename " + TAVResponse::toString();
}

void TAVResponseRename::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in, true);
    // Read after a failure too, though execute then stops before it looks at the kind.
    kind = in->readSignedByte();
}

void TAVResponseRename::execute() {
    log("ResponseRename::execute");
    if (toastFailure()) return;
    switch (kind) {
        case TAVMsgRename::Player:
            Toasts::showToastText("更改角色名成功!");
            for (auto* window : openViews<TAVPlayerView>()) window->refreshWindowTitle();
            break;
        case TAVMsgRename::Guild:
            Toasts::showToastText("更改公会名成功!");
            break;
        case TAVMsgRename::Pet:
            Toasts::showToastText("更改宠物名成功!");
            break;
        // A kind without a case here succeeds without a message.
        default:
            break;
    }
}
