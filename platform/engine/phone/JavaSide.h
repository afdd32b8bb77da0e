#pragma once

#include <string>
#include <vector>

namespace engine {

/// The phone's Java side, for the host program and for checks: a real VM with the classes of platform/java.
/// They answer the game from settings and remember what they were asked.
class JavaSide {
public:
    /// Starts the VM, once in a process. False where Java is missing: the game then runs on, and finds no
    /// Java method.
    static bool start();
    /// Lets Java call the game: the library with the native methods of `com.tav.SDKHelper`, by absolute path.
    static bool setGameLibrary(const std::string& path);

    // The answers, by the names in platform/java/com/tav/answers.properties. False when there is no such
    // answer or file, with a log line.
    static bool setAnswer(const std::string& name, const std::string& value);
    static bool loadAnswers(const std::string& file);
    static void resetAnswers();  ///< Back to those of that file.

    /// What Java was asked, oldest first, as "SDKHelper.callPay({"orderID":"7"})".
    static std::vector<std::string> calls();
    static void forgetCalls();

    /// The player logs out in the platform's own window, outside the game.
    static void logOut();
};

}  // namespace engine
