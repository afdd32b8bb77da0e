#pragma once

/// Is told when the player accepts the offer in a TAVShopConfirmPopupView.
class ShopConfirmListener {
public:
    virtual ~ShopConfirmListener() = default;
    virtual void confrimOkPressed() = 0;
};
