#pragma once

#include <vector>

#include "devtools/screen/ScreenTest.h"
#include "platform/engine/base/Ref.h"

class TAVShopItem;

/// Shops, and the recharge.
class ShopTest : public ScreenTest {
public:
    static const char* getName() { return "Shop"; }
    static ShopTest* create() { return new ShopTest; }

    ShopTest();
    ~ShopTest() override;

private:
    const std::vector<engine::Ref<TAVShopItem>> m_offers;  // lists don't own them
};
