/*
 * Fills the record of a guild battle from a message and prints it for logs. fromBytes reads the
 * fields in the fixed order in which the message holds them. The pointsChanged flag, resultReady
 * and the four results aren't in it, so they keep their values.
 */
#include "game/data/guild/TAVGTerritory.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"

// Prints each field except showNPCList.
std::string TAVGTerritory::toString() {
    return RecordText()
        .add("guildID1", guildID1)
        .add("guildID2", guildID2)
        .add("guildName1", guildName1)
        .add("guildName2", guildName2)
        .add("points1", points1)
        .add("points2", points2)
        .add("extraValue", extraValue)
        .add("pointsChanged", pointsChanged)
        .add("resultReady", resultReady)
        .add("result1", result1)
        .add("result2", result2)
        .add("result3", result3)
        .add("result4", result4);
}

void TAVGTerritory::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    guildID1 = in.readInt();
    guildID2 = in.readInt();
    guildName1 = in.readUTF8wL();
    guildName2 = in.readUTF8wL();
    points1 = in.readInt();
    points2 = in.readInt();
    // No NPC of an earlier message may stay in the list.
    showNPCList.clear();
    in.readIntList(showNPCList);
    extraValue = in.readLong();
}
