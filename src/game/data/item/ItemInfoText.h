#pragma once

#include <string>

class TAVPlayerItem;

class ItemInfoText {
public:
    /// What the gem in socket 0 to 5 adds: "（+12物攻,+3%速度）".
    static std::string getGemText(const TAVPlayerItem* item, int socket);
};
