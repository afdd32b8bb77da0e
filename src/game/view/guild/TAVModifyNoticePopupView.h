#pragma once

#include "game/view/popup/TAVBasePopupView.h"

namespace engine {
class EditBox;
}

/// Lets the leader of a guild write its notice.
class TAVModifyNoticePopupView : public TAVBasePopupView {
public:
    static TAVModifyNoticePopupView* create();
    TAVModifyNoticePopupView();

private:
    void addNoticeBox();
    void addOkButton();
    void okPressed();

    engine::Weak<engine::EditBox> m_noticeBox;
};
