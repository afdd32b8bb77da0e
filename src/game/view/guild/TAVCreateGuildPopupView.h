/*
 * Puts the page for founding a guild into a small popup with a fixed title.
 */
#pragma once

#include "game/view/guild/PanelCreateGuild.h"
#include "game/view/popup/PagePopup.h"

/// Founds a guild.
class TAVCreateGuildPopupView : public PagePopup<TAVCreateGuildPopupView, PanelCreateGuild> {
public:
    TAVCreateGuildPopupView() : PagePopup(PopupType::Small, "创建公会") {}
};
