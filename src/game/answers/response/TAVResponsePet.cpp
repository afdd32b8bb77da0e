/*
 * Handles the results of pet requests. The reply has no pet data, only the op and sometimes a pet
 * id, so execute tells the open views to refresh themselves. Changes to the collection go to every
 * PetListener, and changes to the battle pet only to the pet windows.
 */
#include "game/answers/response/TAVResponsePet.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "game/net/msg/TAVMsgPet.h"
#include "game/view/pet/PetListener.h"
#include "game/view/pet/TAVPetView.h"
#include "game/view/scene/OpenViews.h"
#include "game/view/widget/Toasts.h"
#include "platform/engine/base/Log.h"

using engine::log;

namespace {

void refreshPets() {
    for (auto* view : openViews<PetListener>()) view->onPetsChanged();
}

void refreshBattleSetting() {
    for (auto* window : openViews<TAVPetView>()) window->refreshBattleSetting();
}

}  // namespace

std::string TAVResponsePet::toString() {
    return RecordText("Pet " + TAVResponse::toString()).add("m_op", m_op).add("m_petID", m_petID);
}

void TAVResponsePet::parseDataBlock(QVDataBlock* in) {
    TAVResponse::parseDataBlock(in, true);
    engine::log("TAVResponsePet parseDataBlock, m_rt = %d, m_rtText = %s", rc, rcText.c_str());
    m_op = in->readSignedByte();
    engine::log("TAVResponsePet parseDataBlock, m_op = %d", m_op);
    // This range relies on the numeric order of the ops: each op from RemovePet to Improve has a
    // pet id in the block. A new op placed between them would be read as having one too.
    if (m_op >= TAVMsgPet::RemovePet && m_op <= TAVMsgPet::Improve) m_petID = in->readInt();
}

void TAVResponsePet::execute() {
    log("ResponsePet::execute, op=%d", m_op);
    if (toastFailure()) return;
    // Of the successful ops only a removal shows the server's text; the others are seen through
    // the refreshed views.
    if (m_op == TAVMsgPet::RemovePet) Toasts::showToastText(rcText);
    switch (m_op) {
        case TAVMsgPet::RemovePet:
            log("TAVMsgPet::OP_REMOVE");
            refreshPets();
            break;
        case TAVMsgPet::SetBattlePet:
            log("OP_SET_BATTLE");
            refreshBattleSetting();
            break;
        case TAVMsgPet::UnsetBattlePet:
            log("TAVMsgPet::OP_SET_BATTLE / OP_UNSET_BATTLE");
            refreshBattleSetting();
            break;
        case TAVMsgPet::AddPetCount:
            log("TAVMsgPet::OP_BUY_PET_SLOT");
            refreshPets();
            break;
        case TAVMsgPet::Improve:
            log("TAVMsgPet::OP_IMPROVE");
            // An improvement has its own callback with the id, so a view can tell which pet has
            // changed.
            for (auto* view : openViews<PetListener>()) view->onPetEvolved(m_petID);
            break;
        default:
            break;
    }
}
