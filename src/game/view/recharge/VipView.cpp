/*
 * Builds a popup with a strip of twelve pictures side by side, which the player turns page by
 * page, and two arrows that show where more pages follow. The constructor fills the strip, opens
 * it on the player's page and places the arrows. After that the scroll view reports each page
 * change to scrollViewChangePage, which only updates the arrows. Pictures are numbered from 1,
 * pages from 0.
 */
#include "game/view/recharge/VipView.h"

#include "game/data/player/TAVPlayer.h"
#include "game/view/widget/Effects.h"
#include "game/world/CWorld.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/draw/Sprite.h"

namespace {

constexpr int kPages = 12;
constexpr int kPageWidth = 400;

engine::Layer* createPages() {
    constexpr float kMargin = 45;  // to the right of each picture
    constexpr float kHighPagesFoot = 35, kLowPagesMiddle = 200;
    constexpr int kLastLowPage = 6;
    engine::Layer* pages = engine::Layer::create();
    for (int page = 1; page <= kPages; ++page) {
        engine::Sprite* picture =
            engine::Sprite::create(engine::formatted("game/gui/panelResources/vip/vip%d.png", page));
        // A missing picture leaves its page empty; the others keep their places, which follow from
        // the page number alone.
        if (!picture) continue;
        // Page 1 ends at 400, so a picture 300 wide gets x = 400 - 150 - 45 = 205 and its right
        // edge lies at 355. Pages 1 to 6 are centred at height 200; from 7 on, half the height is
        // added to 35, so pictures of different heights share one foot line.
        const engine::Size size = picture->contentSize();
        picture->setPosition(static_cast<float>(page * kPageWidth) - size.width / 2 - kMargin,
                             page <= kLastLowPage ? kLowPagesMiddle : kHighPagesFoot + size.height / 2);
        pages->addChild(picture);
    }
    return pages;
}

/// The page of the player's own VIP level, or the first page when he has no VIP level yet.
int firstShownPage() {
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    // Level 3 gives index 2, which is vip3.png. Level 0 would give -1 and is raised to 0.
    return player ? std::max(0, player->getRealVipLevel() - 1) : 0;
}

}  // namespace

VipView* VipView::create() {
    return engine::createWithInit<VipView>();
}

VipView::VipView() : TAVBasePopupView(PopupType::Middle), m_pages(PageScrollView::create()) {
    constexpr float kWay = 10;
    setTitle("VIP");
    m_pages->setViewSize(getContentLayer()->contentSize());
    m_pages->setContainer(createPages(), kPages, kPageWidth);
    m_pages->setCurPage(firstShownPage());
    // Set after the first page is chosen; the constructor calls showArrows itself at the end, when
    // both arrows exist.
    m_pages->setDelegate(this);
    getContentLayer()->addChild(m_pages);
    addArrow(m_leftArrow, "game/gui/panelResources/arrow/arrow_left.png", {5, 220}, -kWay);
    addArrow(m_rightArrow, "game/gui/panelResources/arrow/arrow_right.png", {385, 220}, kWay);
    showArrows(m_pages->getCurPage());
}

void VipView::addArrow(engine::Weak<engine::Sprite>& arrow, const char* picture, const engine::Point& place,
                       float way) {
    // The reference is to the member, so showArrows can reach the arrow later. It stays null when
    // the picture is missing, and showArrows checks for that.
    arrow = engine::Sprite::create(picture);
    if (!arrow) return;
    arrow->setPosition(place);
    getContentLayer()->addChild(arrow);
    Effects::createArrowMoveAction(arrow, way, 0);
}

void VipView::scrollViewChangePage(PageScrollView* /*view*/, int /*oldPage*/, int newPage) {
    showArrows(newPage);
}

void VipView::showArrows(int page) {
    if (m_leftArrow) m_leftArrow->setVisible(page > 0);
    // Pages count from 0, so with 12 pages the right arrow disappears at page 11.
    if (m_rightArrow) m_rightArrow->setVisible(page + 1 != m_pages->getMaxPage());
}
