#pragma once

#include <cstdint>
#include <string>

/// Asks the phone's Java side for facts about the device and for services of its system. The result is "" or
/// 0 when the phone can't answer.
class QVAndroidUtil {
public:
    static std::string getSDRootPath();  ///< Where the game's files lie; without a "/" at its end.
    static std::string getHandset();     ///< The device's model.
    static std::string getIMEI();        ///< Identifies the device: not for the log.
    static int64_t getFreeSpace();       ///< Bytes of storage.

    static void openURL(const std::string& url);  ///< In the system's browser.
    static void exitApp();

    /// Layout files are found by their names without a folder. The first function searches for all of them,
    /// once; the second returns the path of one.
    static void initPanelFilePathMap();
    static std::string getPanelFilePath(const std::string& name);
};
