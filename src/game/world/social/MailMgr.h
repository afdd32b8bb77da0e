#pragma once

#include <cstdint>
#include <deque>
#include <string>
#include <vector>

#include "platform/engine/base/Ref.h"

class TAVMail;

/// The player's letters, as far as the server has told them. It keeps them; this is what the views show.
class MailMgr {
public:
    static MailMgr* instance();

    // Asking for letters: the answer takes the place of those that are here.
    void browseMail();                               ///< The latest ones.
    void browseMail(int count, int32_t lastMailID);  ///< Those behind this one; 0: the latest.
    void browseNextMail(int count) { browseMail(count, lastMailId); }
    int32_t lastMailId = 0;

    void receiveMail(const std::vector<engine::Ref<TAVMail>>& mails) { setMailList(mails); }

    void setMailList(const std::vector<engine::Ref<TAVMail>>& mails);
    const std::vector<engine::Ref<TAVMail>>& getMailList() const { return m_mails; }
    TAVMail* getMail(int32_t mailID) const;  ///< Null when there is none.
    void removeMail(int32_t mailID);

    // Taking what lies in a letter. When the server has handed it over, the letter goes. Several may be asked
    // for at once: the server answers in the same order.
    void getMailAttachmentWithDelete(int32_t mailID);
    void attachmentGet();
    void attachmentRefused();

    /// What the player has written last, until the server has taken it: the receiver's box may be full.
    struct Unsent {
        std::string receiver;
        std::string text;
    } unsent;

    void clear();  ///< The letters; how many are new stays known.

    int newMailCount = 0;

    // In the log
    void infoMailListTest() const;
    void outputMailID() const;

private:
    std::vector<engine::Ref<TAVMail>> m_mails;
    std::deque<int32_t> m_wantedAttachments;  // the letters in which they lie
};
