/*
 * Looks up a login by its purpose in a packaged text file with one account to a line, and sends
 * the login request for the first line that fits.
 */
#include "devtools/console/TestAccounts.h"

#include <sstream>

#include "engine/resource/QVFileUtil.h"
#include "game/data/config/TAVConfig.h"
#include "game/net/requests/LoginRequests.h"
#include "platform/engine/base/Log.h"

// Without debug mode the text is empty, so the loop never runs and the answer is false. True only
// means that a request was sent.
bool TestAccounts::logIn(const std::string& purpose) {
    std::istringstream lines(TAVConfig::isDebug ? QVFileUtil::getContentFromRes("test/accounts.txt") : "");
    for (std::string line; std::getline(lines, line);) {
        std::istringstream words(line);
        std::string word, name, password;
        // A line needs three words: purpose, name, password. Shorter and blank lines are passed
        // over, and further words are ignored.
        if (!(words >> word >> name >> password) || word != purpose) continue;
        LoginRequests::sendLoginRegion(name, password);
        return true;
    }
    engine::log("TestAccounts: there is no account \"%s\"", purpose.c_str());
    return false;
}
