#pragma once

#include "game/data/social/TAVMail.h"
#include "game/view/list/ViewCellData.h"
#include "game/view/mail/PanelCellMail.h"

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
