/*
 * Adds or replaces the rows, in both cases up to the first null letter; replacing also tells the
 * player when 30 or more arrive.
 */
#include "game/view/mail/PanelCellMailListTable.h"

#include "game/view/widget/Toasts.h"

void PanelCellMailListTable::addMailList(const std::vector<engine::Ref<TAVMail>>& mails) {
    addRecords(mails, NullRecord::EndsTheList);
}

void PanelCellMailListTable::updateMailList(const std::vector<engine::Ref<TAVMail>>& mails) {
    constexpr size_t kFull = 30;
    refreshRecords(mails, NullRecord::EndsTheList);
    if (mails.size() >= kFull) Toasts::showToastText("邮箱已满!");
}
