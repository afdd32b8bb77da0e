#pragma once

#include "game/view/popup/TAVBasePopupView.h"

class PanelUseItemCount;
class TAVPlayerItem;

/// Uses several pieces of a stack at once.
class TAVUseItemCountPopupView : public TAVBasePopupView {
public:
    static TAVUseItemCountPopupView* create();
    TAVUseItemCountPopupView();

    void setPlayerItem(const TAVPlayerItem* item);

private:
    engine::Weak<PanelUseItemCount> m_content;
};
