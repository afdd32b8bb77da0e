#pragma once

#include "game/view/popup/TAVBasePopupView.h"

/// The encyclopaedia of pets in a window of its own.
class TAVPetWikiPopupView : public TAVBasePopupView {
public:
    static TAVPetWikiPopupView* createView();
    TAVPetWikiPopupView();

    void onClose() override;  ///< Back to the map.
};
