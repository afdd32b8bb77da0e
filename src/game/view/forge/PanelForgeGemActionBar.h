#pragma once

#include <array>

#include "game/data/item/TAVPlayerItem.h"
#include "game/view/LayoutView.h"
#include "game/view/item/PlayerItemClickListener.h"

namespace engine {
class Label;
class Sprite;
}  // namespace engine

/// The six sockets of a piece of equipment. When the player presses a socket, he can choose a gem from his
/// bag.
class PanelForgeGemActionBar : public LayoutView<PanelForgeGemActionBar>, public PlayerItemClickListener {
public:
    static constexpr const char* LAYOUT = "forgeGemActionBar";
    static const LayoutBindings<PanelForgeGemActionBar> s_bindings;

    void refreshByData(TAVPlayerItem* item);  ///< Null changes nothing.
    TAVPlayerItem* getPlayerItem() const { return m_item; }
    void setPlayerItem(TAVPlayerItem* item) { m_item = item; }

    void onPlayerItemClick(TAVPlayerItem* chosen) override;

private:
    void onGemPressed(engine::Object* sender);
    void refreshSocket(int socket);

    template <class Kind>
    using OfSockets = std::array<engine::Weak<Kind>, TAVPlayerItem::GEM_SLOTS>;

    OfSockets<engine::Sprite> m_gems;
    OfSockets<engine::Sprite> m_frames;
    OfSockets<engine::Label> m_levels;
    engine::Ref<TAVPlayerItem> m_item;
    int m_socket = 0;  // the last one pressed
};
