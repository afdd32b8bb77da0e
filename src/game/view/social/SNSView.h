#pragma once

#include "game/view/social/FriendsPopup.h"

class PanelCellMailListTable;
class TAVMail;

/// The player's letters and friends, each in a tab. It asks the server for both when it opens.
class SNSView : public FriendsPopup {
public:
    static SNSView* create();
    SNSView();
    ~SNSView() override;

    // Answers of the server. The friends come with refreshRelationList.
    void refreshMailList();
    void addMailList(const std::vector<engine::Ref<TAVMail>>& mails);  ///< A further page.

    void onEnter() override;
    void cellSelected(QVCellDataGroup* group, QVBaseCellData* data) override;

private:
    void open(TAVMail* mail);

    engine::Ref<PanelCellMailListTable> m_mails;
};
