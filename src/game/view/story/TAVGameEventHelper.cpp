/*
 * Builds the dialogs of a story and puts them under a given parent. showDialog picks the view by
 * dialog type and passes only the arguments that this view needs. Every dialog except the mission
 * popup goes through replaceDialog, which keeps one dialog per parent by means of a shared tag.
 * Texts and callbacks are set after the dialog has been added. The bool result goes back to
 * StoryViewAction, where false resets the event system.
 */
#include "game/view/story/TAVGameEventHelper.h"

#include "game/net/msg/TAVMsgMission.h"
#include "game/net/requests/MissionRequests.h"
#include "game/view/mission/TAVMissionInfoPopupView.h"
#include "game/view/story/PanelBlackDialog.h"
#include "game/view/story/TAVBasicDialogPopupView.h"
#include "game/view/widget/Toasts.h"
#include "game/world/event/node/QVDialogEvent.h"
#include "game/world/mission/TAVMissionManager.h"
#include "platform/engine/base/Log.h"

using engine::Node;
using engine::NodeCall;

namespace {

/// Replaces the last dialog with the new one. False when the new one is null.
bool replaceDialog(Node* parent, Node* dialog) {
    // The old dialog goes before the new one gets the tag. In the reverse order two children would
    // share the tag, and the removal could hit the new one. The old one goes even when the new one
    // is null.
    parent->removeChildByTag(TAVGameEventHelper::getDialogTag());
    if (!dialog) return false;
    dialog->setTag(TAVGameEventHelper::getDialogTag());
    parent->addChild(dialog);
    return true;
}

// The part that showBasicDialog and showMCDialog share. They add the answers and the view type to
// the result, or return false when it is null.
TAVBasicDialogPopupView* openBasicDialog(Node* parent, const std::string& name, const std::string& message,
                                         const NodeCall& onSelect, const NodeCall& onClose) {
    TAVBasicDialogPopupView* dialog = TAVBasicDialogPopupView::create();
    if (!replaceDialog(parent, dialog)) return nullptr;
    dialog->setNPCName(name);
    dialog->setMessage(message);
    dialog->setOnOptionAction(onSelect);
    dialog->setOnCloseAction(onClose);
    return dialog;
}

}  // namespace

// Three types share the mugshot view, and showDialog tells them apart again by the type itself. A
// type not listed here gets the basic dialog, so an unknown number still shows its message.
TAVGameEventHelper::ViewType TAVGameEventHelper::getViewType(int32_t dialogType) {
    switch (dialogType) {
        case QVDialogEvent::NpcSpeaks:
        case QVDialogEvent::LeftPortrait:
        case QVDialogEvent::RightPortrait:
            return Mugshot;
        case QVDialogEvent::Narration:
            return BlackScreen;
        default:
            return Basic;
    }
}

bool TAVGameEventHelper::showDialog(Node* parent, int32_t dialogType, int32_t icon, const std::string& name,
                                    const std::string& message, const std::string& reply,
                                    const NodeCall& onSelect, const NodeCall& onClose) {
    // Right is also the result for types without a portrait. This does no harm, as only setMugshot
    // uses the side: NpcSpeaks goes to setSprite, and the other views don't take one.
    const auto side =
        dialogType == QVDialogEvent::LeftPortrait ? PanelMugshotDialog::Left : PanelMugshotDialog::Right;
    switch (getViewType(dialogType)) {
        case Mugshot:
            return showMugshotDialog(parent, dialogType == QVDialogEvent::NpcSpeaks, icon, name, message,
                                     side, onSelect);
        // The narration has no speaker, so name, icon, reply and onClose are dropped here.
        case BlackScreen:
            return showBlackScreen(parent, message, onSelect);
        default:
            return showBasicDialog(parent, name, message, reply, onSelect, onClose);
    }
}

// The icon number has two meanings: with asSprite it is the icon of a figure, otherwise the number
// of a portrait.
bool TAVGameEventHelper::showMugshotDialog(Node* parent, bool asSprite, int32_t icon, const std::string& name,
                                           const std::string& message, PanelMugshotDialog::Side side,
                                           const NodeCall& onSelect) {
    PanelMugshotDialog* dialog = PanelMugshotDialog::createView();
    if (!replaceDialog(parent, dialog)) return false;
    if (asSprite)
        dialog->setSprite(name, message, icon);
    else
        dialog->setMugshot(name, message, icon, side);
    // The panel calls this only if no event runs at the tap. During a story it completes the
    // current event instead.
    dialog->setOnTouchAction(onSelect);
    return true;
}

bool TAVGameEventHelper::showBlackScreen(Node* parent, const std::string& message, const NodeCall& onSelect) {
    PanelBlackDialog* dialog = PanelBlackDialog::createView();
    if (!replaceDialog(parent, dialog)) return false;
    dialog->setMessage(message);
    dialog->setOnTouchAction(onSelect);
    return true;
}

bool TAVGameEventHelper::showBasicDialog(Node* parent, const std::string& name, const std::string& message,
                                         const std::string& reply, const NodeCall& onSelect,
                                         const NodeCall& onClose) {
    TAVBasicDialogPopupView* dialog = openBasicDialog(parent, name, message, onSelect, onClose);
    if (!dialog) return false;
    dialog->setReplyMessage(reply);
    // Plain goes with the single reply set above, as Choice goes with the options in showMCDialog.
    dialog->setViewType(PanelBasicDialog::Plain);
    return true;
}

bool TAVGameEventHelper::showMCDialog(Node* parent, const std::string& name, const std::string& prompt,
                                      const TAVChoiceMenuParam& options, const NodeCall& onSelect,
                                      const NodeCall& onClose) {
    engine::log("TAVGameEventHelper::showMCDialog");
    TAVBasicDialogPopupView* dialog = openBasicDialog(parent, name, prompt, onSelect, onClose);
    if (!dialog) return false;
    dialog->setOptions(options);
    dialog->setViewType(PanelBasicDialog::Choice);
    return true;
}

// Ends in one of three ways: a toast and false for an unknown mission, a request to the server and
// true for one that completes at once, or a popup. The popup doesn't get the dialog tag, so it
// neither replaces an open dialog nor is replaced by the next one.
bool TAVGameEventHelper::showMissionDialog(Node* parent, int32_t missionID, int32_t npcID,
                                           const NodeCall& onOk) {
    TAVMissionManager* missions = TAVMissionManager::instance();
    TAVMission* mission = missions->getMission(missionID);
    if (!mission) {
        // For mission 12 the player reads "Fail to read mission-12".
        Toasts::showToastText(engine::formatted("Fail to read mission-%d", missionID));
        return false;
    }
    const int32_t status = missions->getPlayerMissionStatus(missionID);
    if (status == TAVMissionManager::CompletesAtOnce) {
        MissionRequests::sendMission(TAVMsgMission::Complete, missionID);
        // True although no view opened, so that StoryViewAction doesn't reset the story while the
        // request is under way.
        return true;
    }
    TAVMissionInfoPopupView* popup = TAVMissionInfoPopupView::create();
    if (!popup) return false;
    parent->addChild(popup);
    popup->setOnOkAction(onOk);
    popup->setMission(mission, npcID, status);
    return true;
}
