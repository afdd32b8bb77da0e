#pragma once

#include <atomic>
#include <cstdint>
#include <string>

/// What this run of the game knows about itself: its server set, folders and files, device, versions.
///
/// `setup` fills it at the launch, on the main thread; from then on any thread reads it. Workers may do so
/// until the process is gone, so the texts are never destroyed.
class TAVConfig {
public:
    static void setup();

    // Folders end in "/". None is created before something is written to it.
    static inline std::string& WORK_FULLPATH =
        *new std::string;  ///< On the device's storage, one for each server set.
    static inline std::string& RES_SHORT_PATH = *new std::string;
    static inline std::string& RES_FULLPATH = *new std::string;
    static inline std::string& TEST_FULLPATH = *new std::string;
    static inline std::string& SOUND_RAW = *new std::string;
    static inline std::string& SOUND_SFX = *new std::string;
    static inline std::string& DB_FILE_UPDATE = *new std::string;   ///< The database that updates deliver.
    static inline std::string& DB_FILE_RUNTIME = *new std::string;  ///< The copy of it that is opened.

    // Addresses. Each follows from the server set, unless an environment variable named TAV_ and the field
    // (TAV_REGION_URL) gives another.
    static inline std::string& CHECK_RES_URL = *new std::string;  ///< Says whether the resources are current.
    static inline std::string& REGION_URL = *new std::string;  ///< Where a player logs in and picks a region.
    static inline std::string& NOTICE_URL = *new std::string;  ///< The announcement, a page.

    // Device and seller
    static inline int32_t CHANNEL_ID = 1;
    static inline std::string& CP_ID = *new std::string("0");
    static inline std::string& HANDSET = *new std::string;
    static inline std::string& IMEI = *new std::string;
    static inline int64_t FREE_SPACE = 0;  ///< Bytes, at the launch.

    // Versions
    static inline int32_t RES_FULL_VERSION = 0;  ///< Of the resources inside the application; 0 without any.
    static inline std::atomic<int32_t> RES_VERSION = 0;  ///< Of the installed resources; 0 without any.
    static int refreshResVersion();                      ///< After an update: reads it again.
    static std::string getVersionString();               ///< For the title view.
    static inline std::string& COPYRIGHT_TEXT = *new std::string;

    static inline bool isDebug = false;           ///< Developer mode: the first server set only.
    static inline int32_t NOTICE_INTERVAL = 300;  ///< Seconds before the announcement shows again.
    /// When the game last came back from the background, in seconds; 0 before that. The key press that
    /// brought it back may still be on its way: screens ignore keys for one second.
    static inline double ENTER_BACKGROUND_TIME = 0;

    // For developers
    enum class ConfigType {
        WorkPath,
        ResShortPath,
        ResPath,
        ResVersion,
        ClientVersion,
        TestPath,
        CheckResUrl,
    };
    static std::string getString(ConfigType type, bool nameOnly);  ///< "" for an unknown type.
    static std::string toString();

private:
    static void initServerInfo();
};
