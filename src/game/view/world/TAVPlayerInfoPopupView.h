#pragma once

#include "platform/engine/tree/Layer.h"

class TAVPlayerInfo;

/// The card of another player.
class TAVPlayerInfoPopupView : public engine::Layer {
public:
    static TAVPlayerInfoPopupView* create();
    void initViewByData(TAVPlayerInfo* info);
    void setViewType(int viewType);  ///< Who has asked for it, which decides its buttons.
};
