#pragma once

#include <cstdint>
#include <deque>
#include <string>
#include <vector>

#include "platform/engine/base/Ref.h"

class TAVMail;

/// The letters of the server's last answer, which the views show. The server keeps all letters of the player.
class MailMgr {
public:
    static MailMgr* instance();

    // Asking for letters. The answer replaces the letters that are here.
    void browseMail();                               ///< The latest ones.
    void browseMail(int count, int32_t lastMailID);  ///< The letters that follow this one; 0 for the latest.
    void browseNextMail(int count) { browseMail(count, lastMailId); }
    int32_t lastMailId = 0;

    void receiveMail(const std::vector<engine::Ref<TAVMail>>& mails);  ///< The open window shows them, too.
    void refreshMailView();  ///< The open window shows the letters as they are now.
    /// The start hands in what `refreshMailView` calls, as this class can't use views.
    static void setMailView(void (*refresh)()) { s_refreshMailView = refresh; }

    void setMailList(const std::vector<engine::Ref<TAVMail>>& mails);
    const std::vector<engine::Ref<TAVMail>>& getMailList() const { return m_mails; }
    TAVMail* getMail(int32_t mailID) const;  ///< Null when there is none.
    void removeMail(int32_t mailID);

    // Taking the attachment of a letter. When the server has handed it over, the letter is deleted. Several
    // requests may wait at the same time: the server answers them in order.
    void getMailAttachmentWithDelete(int32_t mailID);
    void attachmentGet();
    void attachmentRefused();

    /// The letter that the player has written last. It stays here until the server has accepted it, or until
    /// he closes its window: the receiver's box may be full, and a fight takes the window away.
    struct Unsent {
        std::string receiver;
        std::string text;
    } unsent;

    void clear();  ///< Forgets the letters, but keeps `newMailCount`.

    int newMailCount = 0;

    // In the log
    void infoMailListTest() const;
    void outputMailID() const;

private:
    static inline void (*s_refreshMailView)() = nullptr;

    std::vector<engine::Ref<TAVMail>> m_mails;
    std::deque<int32_t> m_wantedAttachments;  // the ids of their letters
};
