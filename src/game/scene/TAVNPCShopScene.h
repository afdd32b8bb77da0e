/*
 * Ties a shop's number to the scene that lists its offers.
 */
#pragma once

#include <cstdint>
#include <vector>

#include "game/scene/TAVBaseScene.h"
#include "platform/engine/base/Ref.h"

class TAVShopItem;

/// The shop of an NPC.
class TAVNPCShopScene : public TAVBaseScene {
public:
    int32_t getshopID() const { return m_shopID; }
    // Takes any number unchecked; setting -1 again means no shop.
    void setshopID(int32_t id) { m_shopID = id; }

    void updateShopList(const std::vector<engine::Ref<TAVShopItem>>& offers);

private:
    int32_t m_shopID = -1;  // none
};
