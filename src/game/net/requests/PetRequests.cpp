/*
 * Sends the requests for pets through the factories of TAVMsgPet, and those for the book of pets
 * as a TAVMsgWiki, which takes just an operation.
 */
#include "game/net/requests/PetRequests.h"

#include "game/net/msg/TAVMsgPet.h"
#include "game/net/msg/TAVMsgWiki.h"
#include "game/net/requests/Send.h"

void PetRequests::sendSetBattlePet(int8_t position, int32_t petID) {
    send(*TAVMsgPet::createSetBattlePet(position, petID));
}

void PetRequests::sendUnsetBattlePet(int32_t petID) {
    send(*TAVMsgPet::createUnsetBattlePet(petID));
}

void PetRequests::sendImprove(int32_t petID, int32_t targetModelID, const std::vector<int32_t>& materialIDs) {
    // The target is a model ID, while the pet and the materials are named by their own IDs.
    send(*TAVMsgPet::createImprove(petID, targetModelID, materialIDs));
}

void PetRequests::setPetRemove(int32_t petID) {
    // Sends the request at once, like the functions whose names start with send.
    send(*TAVMsgPet::createRemovePet(petID));
}

void PetRequests::sendAddPetCount() {
    send(*TAVMsgPet::createAddPetCount());
}

void PetRequests::sendBrowseWiki() {
    send(TAVMsgWiki(TAVMsgWiki::Browse));
}

void PetRequests::sendGetWikiReward() {
    send(TAVMsgWiki(TAVMsgWiki::GetReward));
}
