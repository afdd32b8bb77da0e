#pragma once

#include "game/view/list/ListLayer.h"
#include "game/view/mail/PanelCellMailListData.h"

/// The player's letters.
class PanelCellMailListTable : public ListLayer<PanelCellMailListData> {
public:
    void addMailList(const std::vector<engine::Ref<TAVMail>>& mails);     ///< Behind those that are there.
    void updateMailList(const std::vector<engine::Ref<TAVMail>>& mails);  ///< Warns when the box is full.
};
