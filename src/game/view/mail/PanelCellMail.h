#pragma once

#include "game/view/LayoutView.h"

class TAVMail;

/// A row of the player's letters: who has written it, when, and how it begins.
class PanelCellMail : public LayoutView<PanelCellMail> {
public:
    static constexpr const char* LAYOUT = "cellMail";
    static constexpr engine::Size ROW_SIZE{390, 70};
    static const LayoutBindings<PanelCellMail> s_bindings;

    void setCellMailData(const TAVMail& mail);

    void onLoadCompleted() override;

private:
    engine::Weak<engine::Sprite> m_mailIcon;
    engine::Weak<engine::Sprite> m_attachmentIcon;
    engine::Weak<engine::Label> m_sendTimeLabel;
    engine::Weak<engine::Label> m_senderLabel;
    engine::Weak<engine::Label> m_summaryLabel;
};
