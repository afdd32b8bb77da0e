/*
 * Shows one diamond offer: the amount, the price, a picture and, for some offers, a tag such as
 * "hot". The path of the picture is built from the offer's icon index and checked before use.
 */
#include "game/view/recharge/PanelCellRecharge.h"

#include "game/data/item/TAVPayInfo.h"
#include "platform/engine/base/Files.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelCellRecharge> PanelCellRecharge::s_bindings = {
    member("countLabel", &PanelCellRecharge::m_countLabel),
    member("priceLabel", &PanelCellRecharge::m_priceLabel),
    member("diamondIcon", &PanelCellRecharge::m_diamondIcon),
    member("tagIcon", &PanelCellRecharge::m_tagIcon),
    handler("onBuyDiamondPressed", &PanelCellRecharge::onBuyDiamondPressed),
};

void PanelCellRecharge::setPayInfo(const TAVPayInfo* offer) {
    constexpr const char* kWords[] = {"recommend", "hot", "new"};  // for the tags from 1 on
    if (!offer) return;
    setText(m_countLabel, engine::formatted("%d钻石", offer->diamond));
    setText(m_priceLabel, engine::formatted("价格:%d元", offer->price));

    const std::string picture = getPictureFile(*offer);
    // Without a picture file the method ends here: the texts are already new, but both icons stay
    // as they were.
    if (!engine::Files::exists(picture)) return;
    setPicture(m_diamondIcon, picture);
    // The check protects the array access below. Tag 1 gives "recommend" and 3 gives "new", while
    // 0 or 4 hides the icon.
    const bool hasWord = offer->tag >= 1 && offer->tag <= std::size(kWords);
    setShown(m_tagIcon, hasWord);
    if (hasWord)
        setPicture(m_tagIcon,
                   engine::formatted("game/gui/panelResources/word/word_%s.png", kWords[offer->tag - 1]));
}

std::string PanelCellRecharge::getPictureFile(const TAVPayInfo& offer) {
    return engine::formatted("game/gui/panelResources/diamond_icon/icon_diamond_%d.png", offer.iconIndex);
}
