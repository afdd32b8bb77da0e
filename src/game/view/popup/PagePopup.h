#pragma once

#include <string>

#include "game/view/popup/TAVBasePopupView.h"

/// The base of popups that hold one view with a layout of its own. PopupType tells how large that has to be.
///
///     class TAVCreateGuildPopupView : public PagePopup<TAVCreateGuildPopupView, PanelCreateGuild> {
///     public:
///         TAVCreateGuildPopupView() : PagePopup(PopupType::Small, "创建公会") {}
///     };
template <class Popup, class Page>
class PagePopup : public TAVBasePopupView {
public:
    static Popup* create() { return engine::createWithInit<Popup>(); }

protected:
    PagePopup(PopupType type, const std::string& title) : TAVBasePopupView(type), m_page(createPage()) {
        setTitle(title);
        getContentLayer()->addChild(m_page);
    }
    Page* getPage() const { return m_page; }  ///< Never null. When its layout is missing, the page is empty.

private:
    static Page* createPage() {
        Page* page = Page::createView();
        return page ? page : engine::createWithInit<Page>();
    }

    engine::Ref<Page> m_page;
};
