#pragma once

#include <cstdint>
#include <string>

/// Facts of the device and services of its system, asked of the phone's Java side. What the phone can't
/// answer is "" or 0.
class QVAndroidUtil {
public:
    static std::string getSDRootPath();  ///< Where the game's files lie; without a "/" at its end.
    static std::string getHandset();     ///< The device's model.
    static std::string getIMEI();        ///< Identifies the device: not for the log.
    static int64_t getFreeSpace();       ///< Bytes of storage.

    static void openURL(const std::string& url);  ///< In the system's browser.
    static void exitApp();

    /// Layout files are known by their bare names: the first call finds them all, once, the second tells
    /// where one of them lies.
    static void initPanelFilePathMap();
    static std::string getPanelFilePath(const std::string& name);
};
