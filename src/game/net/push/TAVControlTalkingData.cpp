/*
 * Forwards analytics events that arrive as push messages to TalkingData. parseDataBlock reads a
 * kind and then just the fields of that kind; execute switches on the same kind and hands those
 * fields on. Parsing has to come first, and both switches must agree on which fields a kind fills.
 * An unknown kind reads nothing more and leaves only a log line.
 */
#include "game/net/push/TAVControlTalkingData.h"

#include "engine/util/QVDataBlock.h"
#include "game/phone/TalkingdataMgr.h"
#include "platform/analytics/TDCCItem.h"
#include "platform/analytics/TDCCMission.h"
#include "platform/analytics/TDCCTalkingDataGA.h"
#include "platform/engine/base/Log.h"

using engine::log;

std::string TAVControlTalkingData::toString() {
    return engine::formatted("ControlTalkingData:%s m_tdType=%d", TAVControl::toString().c_str(), m_tdType);
}

void TAVControlTalkingData::parseDataBlock(QVDataBlock* in) {
    type = in->readShort();
    m_tdType = in->readByte();
    switch (m_tdType) {
        case Level:
            m_level = in->readInt();
            break;
        case Purchase:
        case Use:
            m_itemName = in->readString();
            m_itemCount = in->readInt();
            // Purchase and Use share the name and the count. The price follows only for a
            // purchase, so reading it for Use would run past that kind's fields.
            if (m_tdType == Purchase) price = in->readInt();
            break;
        case MissionBegin:
        case MissionComplete:
        case MissionFail:
            m_missionName = in->readString();
            // Only a failed mission has a second string, its reason, after the name.
            if (m_tdType == MissionFail) m_failCase = in->readString();
            break;
        case Event:
            m_eventId = in->readString();
            // Stops at the announced count or at the end of the block, whichever comes first: a
            // count of 3 with data for two pairs stores two. A count of zero or less stores none.
            for (int left = in->readShort(); left > 0 && in->canReadNext(); --left) {
                // The key is read in a statement of its own, because C++ doesn't fix the order in
                // which arguments are evaluated. Two reads inside emplace could swap key and
                // value.
                const std::string key = in->readString();
                eventParams.emplace(key, in->readString());  // of two the first counts
            }
            break;
        case Reward:
            rewardID = in->readInt();
            rewardText = in->readString();
            break;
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
            TDCCTalkingDataGA::onEvent(m_eventId, &eventParams);
            break;
        case Reward:
            TalkingdataMgr::instance()->setGetReward(rewardID, rewardText);
            break;
        default:
            break;
    }
}
