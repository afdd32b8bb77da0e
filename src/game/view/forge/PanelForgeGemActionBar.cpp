/*
 * Draws the gem sockets of one item and lets the player change a socket in two steps. A press
 * remembers the socket and opens a popup with the choices, and the chosen entry comes back through
 * onPlayerItemClick. That sends a request to load or unload a gem and leaves the item itself
 * alone, so the sockets look the same until refreshByData is called again.
 */
#include "game/view/forge/PanelForgeGemActionBar.h"

#include "game/data/item/TAVBag.h"
#include "game/data/item/TAVItem.h"
#include "game/data/style/CRes.h"
#include "game/net/requests/ForgeRequests.h"
#include "game/view/item/PlayerItemPopup.h"
#include "game/view/list/PanelCellItem.h"
#include "game/view/widget/Toasts.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelForgeGemActionBar> PanelForgeGemActionBar::s_bindings = {
    members("gem%d", 1, &PanelForgeGemActionBar::m_gems),
    members("gem%dBg", 1, &PanelForgeGemActionBar::m_frames),
    members("gem%dLv", 1, &PanelForgeGemActionBar::m_levels),
    handler("onGemPressed", &PanelForgeGemActionBar::onGemPressed),
};

void PanelForgeGemActionBar::refreshByData(TAVPlayerItem* item) {
    // Null keeps the former item, so the sockets can still be pressed.
    if (!item) return;
    m_item = item;
    for (int socket = 0; socket < TAVPlayerItem::GEM_SLOTS; ++socket) refreshSocket(socket);
}

void PanelForgeGemActionBar::refreshSocket(int socket) {
    constexpr int kFrameOfEmptySocket = 1;
    const TAVItem* gem = m_item->getGemObj(socket);
    setShown(m_gems[socket], gem);
    setShown(m_levels[socket], gem);
    // An empty socket still has a frame, the one for quality 1, while its gem and level are
    // hidden.
    setPicture(m_frames[socket], CRes::getItemFrameFile(gem ? gem->quality : kFrameOfEmptySocket));
    if (!gem) return;
    setPicture(m_gems[socket], CRes::getBagIconFile(gem->bagIcon));
    setText(m_levels[socket], "Lv" + std::to_string(gem->reqLevel));
}

void PanelForgeGemActionBar::onGemPressed(engine::Object* sender) {
    const auto* button = dynamic_cast<engine::Button*>(sender);
    if (!button || !m_item) return;
    // The tags count from 1 and the sockets from 0, so the button with tag 3 stands for socket 2.
    // The member keeps the number until the popup answers.
    m_socket = button->tag() - 1;

    TAVBag::ItemList choice;
    // A filled socket gets an extra entry ahead of the bag's gems. It is no real item, just a
    // marker ID for taking the gem out, and it lets the player do so even when he has no gems in
    // his bag.
    if (m_item->getGemObj(m_socket)) {
        choice.push_back(engine::adopt(new TAVPlayerItem));
        choice.back()->itemID = PanelCellItem::TAKE_GEM_OUT;
    }
    TAVBag::instance()->getItemListByTypeInBag(TAVItem::Gem, choice);
    if (choice.empty()) return Toasts::showToastText("你没有任何宝石");
    PlayerItemPopup::open("宝石", {choice.begin(), choice.end()}, this);
}

void PanelForgeGemActionBar::onPlayerItemClick(TAVPlayerItem* chosen) {
    if (!chosen || !m_item) return;
    const auto socket = static_cast<uint8_t>(m_socket);
    // The marker has to be told apart first, because it has no place in the bag that could be
    // sent. Loading needs the places of both the equipment and the gem.
    if (chosen->itemID == PanelCellItem::TAKE_GEM_OUT)
        ForgeRequests::sendGemUnload(m_item->slotPos, socket);
    else
        ForgeRequests::sendGemLoad(m_item->slotPos, chosen->slotPos, socket);
}
