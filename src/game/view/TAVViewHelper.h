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

/// What views are made of, and what shows over any scene. Each subject has a class of its own: name that one,
/// and include no more.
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
