#pragma once

#include <string>

#include "game/data/item/TAVPower.h"

class TAVItem;
class TAVPlayerItem;

class ItemInfoText {
public:
    using PowerFormat = std::string (*)(int32_t power);
    /// The bonuses that all items of a kind have, one a line: "物攻: +14". The format is one of TAVPower's.
    static std::string getPowerText(const TAVItem& item,
                                    PowerFormat format = &TAVPower::getPowerInfoNoImproveText);
    /// The bonuses of this item and of its improvement, one a line: "物攻: +14(强化： + 2)".
    static std::string getPowerText(const TAVPlayerItem* item);
    /// The same, with the bonuses of the next level of improvement.
    static std::string getPowerTextWithNextLevel(const TAVPlayerItem* item);

    /// What the gem in socket 0 to 5 adds: "（+12物攻,+3%速度）".
    static std::string getGemText(const TAVPlayerItem* item, int socket);
    static std::string getAllGemsText(const TAVPlayerItem* item);  ///< Of all sockets, with a caption.
};
