#pragma once

#include <string>
#include <vector>

namespace engine {

/// The phone's Java side, for the host program and for checks: a real VM with the classes of platform/java.
/// These classes answer the game from settings, and record its calls.
class JavaSide {
public:
    /// Starts the VM, once in a process. False when Java is missing: the game still runs, but finds no Java
    /// method.
    static bool start();
    /// Lets Java call the game: the library with the native methods of `com.tav.SDKHelper`, by absolute path.
    static bool setGameLibrary(const std::string& path);

    // Set what Java answers. The names are those in platform/java/com/tav/answers.properties. False when
    // there is no such answer or file, with a log line.
    static bool setAnswer(const std::string& name, const std::string& value);
    static bool loadAnswers(const std::string& file);
    static void resetAnswers();  ///< Back to the answers of that file.

    /// The game's calls to Java, oldest first, as "SDKHelper.callPay({"orderID":"7"})".
    static std::vector<std::string> calls();
    static void forgetCalls();

    /// The player logs out in the platform's own window, outside the game.
    static void logOut();
};

}  // namespace engine
