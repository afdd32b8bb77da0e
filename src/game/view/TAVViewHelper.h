#pragma once

#include "game/view/Layouts.h"
#include "game/view/popup/Popups.h"
#include "game/view/widget/Buttons.h"
#include "game/view/widget/Effects.h"
#include "game/view/widget/Menus.h"
#include "game/view/widget/Pictures.h"
#include "game/view/widget/Placement.h"
#include "game/view/widget/Texts.h"
#include "game/view/widget/Toasts.h"
#include "game/view/widget/Touches.h"

/// All helpers for views in one class. Each helper also stands alone: use and include only the one that you
/// need.
class TAVViewHelper : public Buttons,
                      public Effects,
                      public Layouts,
                      public Menus,
                      public Pictures,
                      public Placement,
                      public Popups,
                      public Texts,
                      public Toasts,
                      public Touches {
public:
    static void backToPreviousScene();
};
