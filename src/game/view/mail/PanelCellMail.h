#pragma once

#include "game/data/social/TAVMail.h"
#include "game/view/LayoutView.h"
#include "game/view/list/ListLayer.h"
#include "game/view/list/ViewCellData.h"

/// A row of the list of the player's letters. It shows who wrote the letter, when, and how it begins.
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

class PanelCellMailListData : public ViewCellData<PanelCellMail> {
public:
    explicit PanelCellMailListData(TAVMail* mail) : m_mail(mail) {}

    TAVMail* getMail() const { return m_mail; }

    std::string toString() const override { return "toString"; }  ///< Not the letter, which is private.

private:
    void fill(PanelCellMail* view) override { view->setCellMailData(*m_mail); }

    engine::Ref<TAVMail> m_mail;
};

class PanelCellMailListTable : public ListLayer<PanelCellMailListData> {
public:
    void addMailList(const std::vector<engine::Ref<TAVMail>>& mails);  ///< Adds letters at the end.
    /// Replaces all letters, and doesn't scroll. Tells the player when the box is full.
    void updateMailList(const std::vector<engine::Ref<TAVMail>>& mails);
};
