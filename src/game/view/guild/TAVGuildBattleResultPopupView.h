#pragma once

#include "platform/engine/tree/Layer.h"

/// How the fight for a territory has ended.
class TAVGuildBattleResultPopupView : public engine::Layer {
public:
    static TAVGuildBattleResultPopupView* create();  ///< Null when it can't be made.
    void refreshView(int result1, int result2, int result3, int result4);
};
