/*
 * Holds the window with the guild shops and passes the server's answers on to it. The constructor
 * makes the window, so this happens before onEnter posts the first action.
 */
#pragma once

#include <vector>

#include "game/view/guild/TAVGuildShopView.h"
#include "game/view/scene/WindowScene.h"

/// The shops of a guild.
class TAVGuildShopScene : public WindowScene<TAVGuildShopView> {
public:
    TAVGuildShopScene() : WindowScene(!SYNCS_STEPS) { makeView(); }

    void onEnter() override;
    void actionDidExecute(TAVAction* action) override;

    // The server has answered
    void refreshShopItemList(const std::vector<engine::Ref<TAVShopItem>>& offers);
    void refreshPlayerPoint();
};
