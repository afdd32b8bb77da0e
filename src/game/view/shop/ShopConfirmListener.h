#pragma once

/// Hears that the player really wants what a TAVShopConfirmPopupView shows.
class ShopConfirmListener {
public:
    virtual ~ShopConfirmListener() = default;
    virtual void confrimOkPressed() = 0;
};
