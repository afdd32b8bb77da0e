#pragma once

#include "game/view/forge/PanelForgeBase.h"
#include "game/view/forge/PanelForgeItemInfo.h"

/// Where the blacksmith puts gems into equipment, and takes them out.
class ForgeGemView : public ForgePage<ForgeGemView> {
public:
    ForgeGemView() { m_kind = PanelForgeItemInfo::Gems; }
};
