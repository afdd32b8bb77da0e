#pragma once

#include "game/view/LayoutView.h"
#include "game/view/mail/PanelLetter.h"

/// A letter without goods. It can be answered, unless it comes from the game itself, and deleted.
class PanelReadMail : public LayoutView<PanelReadMail, PanelLetter> {
public:
    static constexpr const char* LAYOUT = "readMailView";
    static const LayoutBindings<PanelReadMail> s_bindings;

    void onLoadCompleted() override;
    void updateView() override;

private:
    void onDeletePressed();
    void onReplyPressed();

    engine::Weak<engine::Button> m_reply;
    engine::Weak<engine::Button> m_delete;
};
