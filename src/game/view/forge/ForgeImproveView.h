#pragma once

#include "game/view/forge/PanelForgeBase.h"
#include "game/view/forge/PanelForgeItemInfo.h"

/// Where the blacksmith makes equipment stronger.
class ForgeImproveView : public ForgePage<ForgeImproveView> {
public:
    ForgeImproveView() { m_kind = PanelForgeItemInfo::Improve; }
};
