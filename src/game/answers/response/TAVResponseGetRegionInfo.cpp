/*
 * Reads the list of regions, stores it in the login context and then queues RegionsReceived. The
 * list is stored before the action is added, so whoever handles the action finds the new regions
 * there.
 */
#include "game/answers/response/TAVResponseGetRegionInfo.h"

#include "engine/util/QVDataBlock.h"
#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/net/login/CLoginContext.h"

std::string TAVResponseGetRegionInfo::toString() {
    std::string text = "GetRegionInfo " + TAVResponse::toString() + " regionList:\n";
    for (const engine::Ref<TAVRegion>& region : regionList) text += "\t" + region->toString() + "\n";
    return text;
}

void TAVResponseGetRegionInfo::parseDataBlock(QVDataBlock* in) {
    type = in->readShort();
    // The loop ends at the announced count or when the block has nothing more to read, whichever
    // comes first.
    for (int left = in->readShort(); left > 0 && in->canReadNext(); --left) {
        int32_t length = 0;
        const uint8_t* bytes = in->readDataBlock(&length);
        auto region = engine::adopt(new TAVRegion);
        // An entry without bytes still adds a region, with its default values.
        if (bytes) region->fromBytes(bytes, static_cast<uint32_t>(length));
        regionList.push_back(region);
    }
}

void TAVResponseGetRegionInfo::execute() {
    engine::log("TAVResponseGetRegionInfo::execute");
    CLoginContext::instance()->setRegionList(regionList);
    TAVActionManager::instance()->addAction(TAVActionType::RegionsReceived);
}
