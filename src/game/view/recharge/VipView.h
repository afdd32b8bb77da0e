#pragma once

#include "game/view/popup/TAVBasePopupView.h"
#include "libs/uiExtension/PageScrollView.h"
#include "libs/uiExtension/PageScrollViewDelegate.h"

/// Shows the benefits of the VIP levels, one picture for each level. The player turns them like pages. The
/// view opens on the picture of his own level.
class VipView : public TAVBasePopupView, public PageScrollViewDelegate {
public:
    static VipView* create();
    VipView();

    void scrollViewChangePage(PageScrollView* view, int oldPage, int newPage) override;
    void scrollViewClickPage(PageScrollView* /*view*/, int /*page*/) override {}
    void scrollViewScroll(PageScrollView* /*view*/) override {}

private:
    void addArrow(engine::Weak<engine::Sprite>& arrow, const char* picture, const engine::Point& place,
                  float way);
    void showArrows(int page);

    engine::Weak<PageScrollView> m_pages;
    engine::Weak<engine::Sprite> m_leftArrow;
    engine::Weak<engine::Sprite> m_rightArrow;
};
