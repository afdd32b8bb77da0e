/*
 * Works out at launch which server set the game belongs to, and derives from it the folders, file
 * names and addresses that the rest of the game reads. The order in setup matters: the server set
 * gives the working folder, the resource paths are built on that folder, and the installed version
 * is read last, from a file below them. Three addresses can be replaced through the environment.
 * For developers, selected values can be listed as text.
 */
#include "game/data/config/TAVConfig.h"

#include <cstdlib>
#include <iterator>

#include "BuildSettings.h"
#include "engine/phone/QVAndroidUtil.h"
#include "engine/phone/QVPlatform.h"
#include "engine/resource/QVFileUtil.h"
#include "engine/util/QVStringUtil.h"
#include "game/data/phone/AndroidSDKHelper.h"
#include "platform/engine/base/Log.h"

using engine::log;

// These are references to strings on the heap, so no destructor runs for them at exit, while a
// worker may still be reading.
std::string& TAVConfig::WORK_FULLPATH = *new std::string;
std::string& TAVConfig::RES_SHORT_PATH = *new std::string;
std::string& TAVConfig::RES_FULLPATH = *new std::string;
std::string& TAVConfig::TEST_FULLPATH = *new std::string;
std::string& TAVConfig::SOUND_RAW = *new std::string;
std::string& TAVConfig::SOUND_SFX = *new std::string;
std::string& TAVConfig::DB_FILE_UPDATE = *new std::string;
std::string& TAVConfig::DB_FILE_RUNTIME = *new std::string;
std::string& TAVConfig::CHECK_RES_URL = *new std::string;
std::string& TAVConfig::REGION_URL = *new std::string;
std::string& TAVConfig::NOTICE_URL = *new std::string;
// "0" until setup asks AndroidSDKHelper for the real value.
std::string& TAVConfig::CP_ID = *new std::string("0");
std::string& TAVConfig::HANDSET = *new std::string;
std::string& TAVConfig::IMEI = *new std::string;
std::string& TAVConfig::COPYRIGHT_TEXT = *new std::string;

namespace {

// Holds only pointers to literals and plain numbers, so the table below can be built at compile
// time.
struct ServerSet {
    const char* folder;
    const char* checkResUrl;
    const char* regionUrl;
    const char* noticeUrl;
    bool isDebug;
    int noticeInterval;  // seconds
};

/// In the order of the server types: development 1 and 2, demonstration, release.
constexpr ServerSet kServerSets[] = {
    {"/vind_dev1/", "http://" TAV_DEVELOPMENT_SERVER ":13100/res/check",
     "http://" TAV_DEVELOPMENT_SERVER ":13100/e/h", "http://" TAV_PAGE_SERVER "/notice_dev1.html", true, 10},
    {"/vind_dev2/", "http://" TAV_DEVELOPMENT_SERVER ":13200/res/check",
     "http://" TAV_DEVELOPMENT_SERVER ":13200/e/h", "http://" TAV_PAGE_SERVER "/notice_dev2.html", false, 10},
    {"/vind_demo/", "http://" TAV_DEMONSTRATION_SERVER ":13300/res/check",
     "http://" TAV_DEMONSTRATION_SERVER ":13300/e/h", "http://" TAV_PAGE_SERVER "/notice_demo.html", false,
     300},
    {"/vind/", "http://" TAV_RESOURCE_SERVER ":9100/res/check", "http://" TAV_LOGIN_SERVER ":9100/e/h",
     "http://" TAV_PAGE_SERVER "/notice.html", false, 300},
};

// An empty variable counts as unset, so it can't blank an address.
std::string environmentOr(const char* name, const char* otherwise) {
    const char* value = std::getenv(name);
    return value && *value ? value : otherwise;
}

}  // namespace

void TAVConfig::setup() {
    // Must come first, because every path below starts with the WORK_FULLPATH that it sets.
    initServerInfo();

    CHANNEL_ID = AndroidSDKHelper::getChannelID();
    CP_ID = AndroidSDKHelper::getCPID();
    HANDSET = QVAndroidUtil::getHandset();
    IMEI = QVAndroidUtil::getIMEI();
    RES_FULL_VERSION = AndroidSDKHelper::getResVersionCode();
    // The log only tells whether there is an IMEI, not which one.
    log("CP_ID=%s ,HANDSET=%s ,IMEI=%s", CP_ID.c_str(), HANDSET.c_str(), IMEI.empty() ? "" : "***");
    FREE_SPACE = QVPlatform::getFreeSpace();
    log("FREE_SPACE: %lld", static_cast<long long>(FREE_SPACE));

    RES_SHORT_PATH = "res/";
    // Paths are joined without adding a separator, so each folder has to end in "/": "/data/vind/"
    // becomes "/data/vind/res/".
    RES_FULLPATH = WORK_FULLPATH + RES_SHORT_PATH;
    TEST_FULLPATH = WORK_FULLPATH + "test/";
    DB_FILE_UPDATE = RES_FULLPATH + "table.db";
    DB_FILE_RUNTIME = RES_FULLPATH + "table_read.db";
    log("DB_FILE_UPDATE=%s", DB_FILE_UPDATE.c_str());
    SOUND_RAW = RES_FULLPATH + "/sound/raw/";
    SOUND_SFX = RES_FULLPATH + "/sound/sfx/";

    COPYRIGHT_TEXT = TAV_OWNERSHIP " ";
    // Needs RES_FULLPATH; run any earlier, it would look for ".version" outside the resource
    // folder.
    refreshResVersion();
}

/// With an unknown type the game has no folders and no addresses. The resource check then fails and tells the
/// player.
void TAVConfig::initServerInfo() {
    // As an unsigned number a negative type becomes huge, -1 for instance 4294967295, so the one
    // comparison below rejects it together with types above 3.
    const auto type = static_cast<uint32_t>(AndroidSDKHelper::getServerType());
    if (type >= std::size(kServerSets)) return;
    const ServerSet& set = kServerSets[type];
    // Each set has its own folder, so the profile and resources of a test server don't mix with
    // those of the release.
    WORK_FULLPATH = QVFileUtil::getWritableRoot() + set.folder;
    // Only the addresses can be replaced from outside; folder, developer mode and interval stay
    // those of the set.
    CHECK_RES_URL = environmentOr("TAV_CHECK_RES_URL", set.checkResUrl);
    REGION_URL = environmentOr("TAV_REGION_URL", set.regionUrl);
    NOTICE_URL = environmentOr("TAV_NOTICE_URL", set.noticeUrl);
    isDebug = set.isDebug;
    NOTICE_INTERVAL = set.noticeInterval;
}

std::string TAVConfig::getResVersionFile() {
    return RES_FULLPATH + ".version";
}

int TAVConfig::readResVersion() {
    // The file holds the version as text.
    return QVStringUtil::intValue(QVFileUtil::getContentFromSD(getResVersionFile()).c_str());
}

int TAVConfig::refreshResVersion() {
    // RES_VERSION is atomic, so a thread that reads it meanwhile gets either the old number or the
    // new one.
    return RES_VERSION = readResVersion();
}

std::string TAVConfig::getVersionString() {
    // The load is needed because an atomic can't be copied into a variable argument list.
    return engine::formatted("资源包版本：%d 客户端版本：%s", RES_VERSION.load(),
                             AndroidSDKHelper::getClientVersionName().c_str());
}

std::string TAVConfig::getString(ConfigType type, bool nameOnly) {
    // Picks the name or the value in one place, so that the two can't drift apart in the cases
    // below.
    const auto item = [nameOnly](const char* name, const std::string& value) {
        return nameOnly ? name : value;
    };
    switch (type) {
        case ConfigType::WorkPath:
            return item("WORK_FULLPATH", WORK_FULLPATH);
        case ConfigType::ResShortPath:
            return item("RES_SHORT_PATH", RES_SHORT_PATH);
        case ConfigType::ResPath:
            return item("RES_FULLPATH", RES_FULLPATH);
        case ConfigType::ResVersion:
            return item("RES_VERSION", std::to_string(RES_VERSION));
        case ConfigType::ClientVersion:
            return item("CLIENT_VERSION", std::to_string(AndroidSDKHelper::getClientVersionCode()));
        case ConfigType::TestPath:
            return item("TEST_FULLPATH", TEST_FULLPATH);
        case ConfigType::CheckResUrl:
            return item("CHECK_RES_URL", CHECK_RES_URL);
    }
    // Reached only with a number outside the enum. The switch has no default, which lets the
    // compiler warn when a new type lacks its case.
    return {};
}

std::string TAVConfig::toString() {
    std::string text = "TAVConfig:\n";
    // Relies on the enum counting up from 0 without gaps and ending with CheckResUrl. A type added
    // after that one would be missing from the text.
    for (int i = 0; i <= static_cast<int>(ConfigType::CheckResUrl); ++i) {
        const auto type = static_cast<ConfigType>(i);
        text += getString(type, true) + "=" + getString(type, false) + "\n";
    }
    return text;
}
