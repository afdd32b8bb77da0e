#pragma once

#include "game/view/popup/TAVBasePopupView.h"

class TAVPlayerRelation;

/// Where the player writes a letter.
class TAVWriteMailPopupView : public TAVBasePopupView {
public:
    static TAVWriteMailPopupView* create();  ///< Null when it can't be made.

    void refreshReceiver(TAVPlayerRelation* receiver);
    void setIsGmMail(bool isGmMail);  ///< It goes to customer service, whoever the receiver is.
};
