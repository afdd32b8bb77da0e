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

    // Folders end in "/". A folder is created when something is first written to it.
    static std::string& WORK_FULLPATH;  ///< On the device's storage, one for each server set.
    static std::string& RES_SHORT_PATH;
    static std::string& RES_FULLPATH;
    static std::string& TEST_FULLPATH;
    static std::string& SOUND_RAW;
    static std::string& SOUND_SFX;
    static std::string& DB_FILE_UPDATE;   ///< The database that updates deliver.
    static std::string& DB_FILE_RUNTIME;  ///< The copy of it that is opened.

    // Addresses. The server set decides them. An environment variable with TAV_ before the field's name
    // replaces one of them: TAV_REGION_URL.
    static std::string& CHECK_RES_URL;  ///< Says whether the resources are current.
    static std::string& REGION_URL;     ///< Where a player logs in and picks a region.
    static std::string& NOTICE_URL;     ///< The announcement, a page.

    // Device and seller
    static inline int32_t CHANNEL_ID = 1;
    static std::string& CP_ID;
    static std::string& HANDSET;
    static std::string& IMEI;
    static inline int64_t FREE_SPACE = 0;  ///< Bytes, at the last check.

    // Versions
    static inline int32_t RES_FULL_VERSION = 0;  ///< Of the resources inside the application; 0 without any.
    static inline std::atomic<int32_t> RES_VERSION = 0;  ///< Of the installed resources; 0 without any.
    static int refreshResVersion();                      ///< After an update: reads it again.
    static int readResVersion();                         ///< Reads it from the installed resources.
    static std::string getResVersionFile();
    static std::string getVersionString();  ///< For the title view.
    static std::string& COPYRIGHT_TEXT;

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
