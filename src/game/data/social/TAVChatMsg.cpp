/*
 * Reads a chat line, turns it into text and tells whether it is a world horn.
 */
#include "game/data/social/TAVChatMsg.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"

namespace {

// A world line with this receiverID counts as a horn, whatever its chatMsgType.
constexpr int32_t kHornReceiver = 11;

}  // namespace

bool TAVChatMsg::isSpeakMsg() const {
    return type == World && (receiverID == kHornReceiver || chatMsgType == Horn);
}

std::string TAVChatMsg::toString() {
    return RecordText()
        .add("type", type)
        .add("senderID", senderID)
        .add("senderName", senderName)
        .add("senderSex", senderSex)
        .add("message", message)
        .add("receiverID", receiverID)
        .add("chatMsgType", chatMsgType);
}

void TAVChatMsg::fromBytes(const uint8_t* bytes, uint32_t length) {
    QVDataBlock in(bytes, length);
    type = in.readSignedByte();
    senderID = in.readInt();
    senderName = in.readUTF8wL();
    senderSex = in.readSignedByte();
    message = in.readUTF8wL();
    // Only a private line carries a receiver, so type must be known by now; for other types
    // receiverID keeps its value, 0 in a new object.
    if (type == Private) receiverID = in.readInt();
    chatMsgType = in.readSignedByte();
}
