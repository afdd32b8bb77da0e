#pragma once

#include <vector>

#include "game/answers/TAVResponse.h"
#include "game/data/item/TAVShopItem.h"
#include "platform/engine/base/Ref.h"

/// What a shop offers, or what has been bought there.
class TAVResponseBrowseItemShop : public TAVResponse {
public:
    std::string toString() override;
    void parseDataBlock(QVDataBlock* in) override;
    void execute() override;

    int m_op = 0;  ///< A TAVMsgItemShop::Op.
    int32_t m_shopID = 0;
    std::string shopName;
    std::vector<engine::Ref<TAVShopItem>> shopItems;

private:
    void showOffers();
};
