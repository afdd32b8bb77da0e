/*
 * Sends what a player or a pet learns, and which skills it uses automatically. Player and pet
 * share a message class for each purpose; the pet variants also take the `petID`.
 */
#include "game/net/requests/SkillRequests.h"

#include "game/net/msg/TAVMsgSetAutoSkill.h"
#include "game/net/msg/TAVMsgSkill.h"
#include "game/net/requests/Send.h"

void SkillRequests::sendPlayerLearnSkill(int32_t skillID) {
    send(*TAVMsgSkill::createPlayerLearnSkill(skillID));
}

void SkillRequests::sendPetLearnSkill(int32_t petID, int32_t skillID) {
    send(*TAVMsgSkill::createPetLearnSkill(petID, skillID));
}

// The whole list goes into one message, in the order given.
void SkillRequests::sendSetPlayerAutoSkill(const std::vector<int32_t>& skillIDs) {
    send(*TAVMsgSetAutoSkill::createPlayerSetAutoSkill(skillIDs));
}

void SkillRequests::sendSetPetAutoSkill(int32_t petID, const std::vector<int32_t>& skillIDs) {
    send(*TAVMsgSetAutoSkill::createPetSetAutoSkill(petID, skillIDs));
}
