/*
 * Passes pushed events on to the analytics library. parseDataBlock reads the fields that belong to
 * m_tdType, and execute hands the same fields to the matching call, so the switches here have to
 * agree: a new type needs a case in parsing, execution and the log text. Level and Reward go
 * through TalkingdataMgr, the others straight to the TDCC classes.
 */
#include "game/answers/push/TAVControlTalkingData.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/RecordText.h"
#include "game/data/phone/TalkingdataMgr.h"
#include "platform/analytics/TDCCItem.h"
#include "platform/analytics/TDCCMission.h"
#include "platform/analytics/TDCCTalkingDataGA.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVControlTalkingData::toString() {
    RecordText text("ControlTalkingData:" + TAVControl::toString());
    text.add("m_tdType", m_tdType);
    // Only the fields that this type uses are printed, as the others still hold their defaults.
    switch (m_tdType) {
        case Level:
            return text.add("m_level", m_level);
        case Purchase:
            return text.add("m_itemName", m_itemName).add("m_itemCount", m_itemCount).add("price", price);
        case Use:
            return text.add("m_itemName", m_itemName).add("m_itemCount", m_itemCount);
        case MissionBegin:
        case MissionComplete:
            return text.add("m_missionName", m_missionName);
        case MissionFail:
            return text.add("m_missionName", m_missionName).add("m_failCase", m_failCase);
        case Event:
            text.add("m_eventId", m_eventId);
            for (const auto& [key, value] : eventParams) text.add(key.c_str(), value);
            return text;
        case Reward:
            return text.add("rewardID", rewardID).add("rewardText", rewardText);
        default:
            return text;
    }
}

void TAVControlTalkingData::parseDataBlock(QVDataBlock* in) {
    type = in->readShort();
    m_tdType = in->readByte();
    switch (m_tdType) {
        case Level:
            m_level = in->readInt();
            break;
        // Both types start with a name and a count; a purchase has a price after them, which must
        // be read here to keep the block in step.
        case Purchase:
        case Use:
            m_itemName = in->readString();
            m_itemCount = in->readInt();
            if (m_tdType == Purchase) price = in->readInt();
            break;
        case MissionBegin:
        case MissionComplete:
        // The three mission types share the name, and only a failed one adds its cause.
        case MissionFail:
            m_missionName = in->readString();
            if (m_tdType == MissionFail) m_failCase = in->readString();
            break;
        case Event:
            m_eventId = in->readString();
            // Two limits end the loop, the announced count and the end of the data: with 3
            // announced but only 2 pairs in the block, 2 are stored. A count of zero or less reads
            // nothing.
            for (int left = in->readShort(); left > 0 && in->canReadNext(); --left) {
                // Read in a statement of its own, because C++ doesn't fix the order in which
                // arguments are evaluated; with both reads inside the emplace call, key and value
                // could change places.
                const std::string key = in->readString();
                eventParams.emplace(key, in->readString());  // if a key comes twice, its first value counts
            }
            break;
        case Reward:
            rewardID = in->readInt();
            rewardText = in->readString();
            break;
        // An unknown type reads nothing more, and execute does nothing for it.
        default:
            break;
    }
}

void TAVControlTalkingData::execute() {
    log("TAVControlTalkingData: execute m_tdType=%d", m_tdType);
    switch (m_tdType) {
        case Level:
            TalkingdataMgr::instance()->setLevel(m_level);
            break;
        case Purchase:
            TDCCItem::onPurchase(m_itemName, m_itemCount, price);
            break;
        case Use:
            TDCCItem::onUse(m_itemName, m_itemCount);
            break;
        case MissionBegin:
            TDCCMission::onBegin(m_missionName);
            break;
        case MissionComplete:
            TDCCMission::onCompleted(m_missionName);
            break;
        case MissionFail:
            TDCCMission::onFailed(m_missionName, m_failCase);
            break;
        case Event:
            // Hands over the address of this object's own map, without giving up ownership.
            TDCCTalkingDataGA::onEvent(m_eventId, &eventParams);
            break;
        case Reward:
            TalkingdataMgr::instance()->setGetReward(rewardID, rewardText);
            break;
        default:
            break;
    }
}
