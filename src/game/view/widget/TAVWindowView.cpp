/*
 * Builds a window out of a container that holds the background, title, close button, tabs and
 * content. The background gives the container its size and its place in the middle of the visible
 * area. The other parts read sizes when they are made or placed and don't follow later changes, so
 * the background should be set first and the content rectangle before any content node.
 */
#include "game/view/widget/TAVWindowView.h"

#include "engine/util/QVConfigManager.h"
#include "engine/util/VisibleRect.h"
#include "game/data/style/CStyle.h"
#include "game/view/widget/Buttons.h"
#include "game/view/widget/PanelMoneyBar.h"
#include "game/view/widget/TAVTabViewContainer.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/draw/Sprite.h"

using engine::Node;
using engine::Size;

TAVWindowView::TAVWindowView()
    : m_titleHeightOffset(static_cast<float>(QVConfigManager::instance()->getFontSize())) {
    m_container = Node::create();
    addChild(m_container);
    m_tabContainer = TAVTabViewContainer::create();
    m_container->addChild(m_tabContainer);
}

// A window 400 wide in a visible width of 480 starts at x = 40. If the picture is missing, the old
// background is gone but the container keeps its size and position.
void TAVWindowView::setBackgoundImage(const std::string& path) {
    constexpr int kBehindEverything = -1;
    if (m_background) m_background->removeFromParent();
    engine::Sprite* background = engine::Sprite::create(path);
    m_background = background;
    if (!background) {
        engine::log("TAVWindowView:setBackgroundImage: image is NULL [%s]", path.c_str());
        return;
    }
    const Size size = background->contentSize();
    background->setPosition(size.width / 2, size.height / 2);
    m_container->setContentSize(size);
    m_container->setPosition((VisibleRect::width() - size.width) / 2,
                             (VisibleRect::height() - size.height) / 2);
    m_container->addChild(background, kBehindEverything);
}

void TAVWindowView::setTitle(const std::string& text) {
    // An existing label only gets the new text; its horizontal position was worked out when it was
    // made.
    if (m_title) return m_title->setString(text);
    const QVConfigManager* config = QVConfigManager::instance();
    m_title = engine::Label::create(text, config->getFontName(), static_cast<float>(config->getFontSize()));
    m_title->setX(contentSize().width / 2);
    m_container->addChild(m_title);
    setTitleLabelHeightOffset(m_titleHeightOffset);
}

// The offset counts from the top down. It is stored even without a title, and `setTitle` applies
// it when it makes the label.
void TAVWindowView::setTitleLabelHeightOffset(float offset) {
    m_titleHeightOffset = offset;
    if (m_title) m_title->setY(contentSize().height - offset);
}

// Hiding drops the button, and showing makes a new one, which is placed by the container's size at
// that time. Showing it twice changes nothing.
void TAVWindowView::setShowCloseButton(bool show) {
    if (!show) {
        if (m_closeButton) m_closeButton->removeFromParent();
        m_closeButton = nullptr;
        return;
    }
    if (m_closeButton) return;
    m_closeButton = Buttons::createCloseButton(this, [this](auto*, auto) { onCloseClicked(); });
    const Size window = m_container->contentSize(), button = m_closeButton->preferredSize();
    m_closeButton->setPosition(window.width - button.width / 2, window.height - button.height / 2);
    m_container->addChild(m_closeButton);
}

void TAVWindowView::setShowMoneyBar(bool show) {
    if (show && !m_moneyBar) {
        m_moneyBar = PanelMoneyBar::createView();
        if (!m_moneyBar) return;
        // The bar is a child of this view and not of the container, so this position isn't
        // relative to the window's corner.
        m_moneyBar->setPosition(0, 0);
        addChild(m_moneyBar);
    } else {
        if (m_moneyBar) m_moneyBar->removeFromParent();
        m_moneyBar = nullptr;
    }
}

void TAVWindowView::setContentRect(const engine::Rect& rect) {
    m_contentRect = rect;
    m_tabContainer->setPosition(rect.origin);
    m_tabContainer->setContentSize(rect.size);
}

// The node takes the rectangle as it is now. A later `setContentRect` moves only the tab
// container.
void TAVWindowView::addContentNode(Node* node) {
    if (!node) return;
    node->setPosition(m_contentRect.origin);
    node->setContentSize(m_contentRect.size);
    m_container->addChild(node);
}

// Null when there is no parent, or when the parent isn't a layer.
engine::Layer* TAVWindowView::getParentLayer() const {
    return dynamic_cast<engine::Layer*>(parent());
}
