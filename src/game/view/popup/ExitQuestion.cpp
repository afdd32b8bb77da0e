/*
 * Turns a released back key into one exit question, asked by the SDK's own dialog if there is one
 * and by a confirm popup otherwise.
 */
#include "game/view/popup/ExitQuestion.h"

#include "game/data/config/TAVConfig.h"
#include "game/view/login/SDKHelper.h"
#include "game/view/popup/ClosePopMgr.h"
#include "game/view/popup/Popups.h"
#include "game/view/popup/TAVConfirmPopupView.h"
#include "game/view/scene/SceneLayer.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/input/KeyListener.h"

using engine::log;

void ExitQuestion::onKeyReleased(int code, engine::Node* parent, int tag, PanelConfirmListener* listener,
                                 const std::string& question) {
    constexpr double kPatience = 1;  // seconds
    // Drops keys that arrive within a second of the recorded background time.
    if (!ClosePopMgr::hasPassed(kPatience, TAVConfig::ENTER_BACKGROUND_TIME)) return;
    if (code != engine::kBackKey) return;
    // Comes after the check of the key code, so that other keys do not use up the shared interval.
    if (!ClosePopMgr::instance()->takeKey(kPatience)) {
        log("Ignore!");
    } else if (SDKHelper::hasSDKExitDialog()) {
        log("do SDK EXIT");
        SDKHelper::showSDKExitDialog();
    } else {
        Popups::showConfirm(parent, tag, question, listener)->setZOrder(SceneLayer::Questions);
    }
}
