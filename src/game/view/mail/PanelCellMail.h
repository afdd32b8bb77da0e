#pragma once

#include "game/data/social/TAVMail.h"
#include "game/view/LayoutView.h"
#include "game/view/list/ListLayer.h"
#include "game/view/list/ViewCellData.h"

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

/// A letter in the list of the player's.
class PanelCellMailListData : public ViewCellData<PanelCellMail> {
public:
    explicit PanelCellMailListData(TAVMail* mail) : m_mail(mail) {}

    TAVMail* getMail() const { return m_mail; }

    std::string toString() const override { return "toString"; }  ///< Letters are private.

private:
    void fill(PanelCellMail* view) override { view->setCellMailData(*m_mail); }

    engine::Ref<TAVMail> m_mail;
};

/// The player's letters.
class PanelCellMailListTable : public ListLayer<PanelCellMailListData> {
public:
    void addMailList(const std::vector<engine::Ref<TAVMail>>& mails);     ///< Behind those that are there.
    void updateMailList(const std::vector<engine::Ref<TAVMail>>& mails);  ///< Warns when the box is full.
};
