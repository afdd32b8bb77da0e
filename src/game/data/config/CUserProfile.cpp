/*
 * Keeps the player's settings as a map from key to text, and turns that map into a file of
 * "key=value" lines and back. The typed getters and setters all come down to valueForKey and
 * saveKeyValue, which touch only the map; readFromFile and writeToFile move the whole map between
 * memory and disk. Account, tutorials and announcement write the file at once, the other setters
 * leave that to the caller. A read replaces the map, so changes that were not written before it
 * are lost.
 */
#include "game/data/config/CUserProfile.h"

#include <ctime>

#include "engine/resource/QVFileUtil.h"
#include "engine/util/QVStringUtil.h"
#include "game/data/config/SealedText.h"
#include "game/data/config/TAVConfig.h"
#include "game/data/player/OwnCharacter.h"
#include "platform/engine/base/Log.h"

using engine::log;

namespace {

constexpr const char* kPassword = "password";
constexpr const char* kAnnounce = "announce";

/// Of the character in play; "" without one.
std::string tutorialKey() {
    // The id is part of the key, so characters on one device keep separate lists: id 42 uses
    // "tutorial_42". An id of 0 means that nobody plays.
    const int playerId = OwnCharacter::id();
    return playerId ? "tutorial_" + std::to_string(playerId) : std::string();
}

// Local time: 14:05:30 gives 5 * 60 + 30 = 330.
int secondOfHour() {
    const std::time_t now = std::time(nullptr);
    std::tm local = {};
    localtime_r(&now, &local);
    return local.tm_min * 60 + local.tm_sec;
}

}  // namespace

CUserProfile* CUserProfile::instance() {
    static CUserProfile profile;
    return &profile;
}

// The path is fixed here, for the shared profile at the first call of instance(). TAVConfig::setup
// must have filled WORK_FULLPATH by then, or the path is just ".profile".
CUserProfile::CUserProfile() : filePath(TAVConfig::WORK_FULLPATH + ".profile") {
    log("Fullpath=%s", TAVConfig::WORK_FULLPATH.c_str());
}

CUserProfile* CUserProfile::readFromFile() {
    parseContent(QVFileUtil::getContentFromSD(filePath));
    return this;
}

CUserProfile* CUserProfile::writeToFile() {
    // On a first run the working folder may not exist yet, so it is made before the file.
    QVFileUtil::makeDir(QVFileUtil::getParent(filePath));
    if (QVFileUtil::writeStringToFile(filePath, getContent().c_str()) == 0)
        log("userProfile saved. %s", filePath.c_str());
    return this;
}

// ---- Account

std::string CUserProfile::getUsername() {
    return valueForKey("username");
}

void CUserProfile::getUsernamePassword(std::string& name, std::string& password) {
    name = getUsername();
    // A password stored without a seal comes back unchanged, so old profiles still log in. One
    // that can't be opened comes back empty.
    password = SealedText::open(valueForKey(kPassword));
}

void CUserProfile::saveUsernamePassword(const std::string& name, const std::string& password) {
    saveKeyValue("username", name);
    // The sealed form has no "=" and no line break, so parseContent reads it back whole. When
    // sealing fails, an empty text is stored, not the bare password.
    saveKeyValue(kPassword, SealedText::seal(password));
    writeToFile();
}

// ---- Last character and region

int CUserProfile::getPlayerID() {
    return numberForKey("playerID");
}

void CUserProfile::savePlayerID(int id) {
    saveKeyValue("playerID", std::to_string(id));
}

std::string CUserProfile::getRegionCode() {
    return valueForKey("regionCode");
}

std::string CUserProfile::getRegionName() {
    return valueForKey("regionName");
}

void CUserProfile::saveRegion(const std::string& code, const std::string& name) {
    saveKeyValue("regionCode", code);
    saveKeyValue("regionName", name);
}

// ---- Settings

int CUserProfile::getBgMusic() {
    // Full volume until the player sets one. A stored "0" isn't empty, so silence is kept.
    return numberOr("backgroundMusic", 100);
}

void CUserProfile::saveBgMusic(float volume) {
    // The cast cuts off the fraction: 0.755 is stored as 75.
    saveKeyValue("backgroundMusic", std::to_string(static_cast<int>(volume * 100)));
}

int CUserProfile::getEffectMusic() {
    return numberOr("effectMusic", 1);
}

void CUserProfile::saveEffectMusic(bool on) {
    saveKeyValue("effectMusic", on ? "1" : "0");
}

int CUserProfile::getPlayerNameState() {
    log("palyerNameStr=%s", valueForKey("showPlayerName").c_str());
    return numberOr("showPlayerName", 1);
}

void CUserProfile::saveShowPlayerNameState(bool on) {
    saveKeyValue("showPlayerName", on ? "1" : "0");
}

// ---- Finished tutorials

std::vector<int> CUserProfile::loadTutorial() {
    const std::string key = tutorialKey();
    // An empty key isn't looked up, because valueForKey would add an entry for it to the map.
    const std::string text = key.empty() ? std::string() : valueForKey(key);
    std::vector<int> ids;
    if (text.empty()) return ids;
    for (const std::string& id : QVStringUtil::splitString(text, std::string(",")))
        ids.push_back(QVStringUtil::intValue(id.c_str()));
    return ids;
}

void CUserProfile::saveTutorial(const std::vector<int>& ids) {
    const std::string key = tutorialKey();
    if (key.empty()) return;
    const std::string text = QVStringUtil::joinInt(ids, ",");
    log("saveTutorial TEXT=%s", text.c_str());
    saveKeyValue(key, text);
    writeToFile();
}

void CUserProfile::resetTutorial() {
    // Stores an empty text, which loadTutorial reads as no finished tutorials, and writes the
    // file.
    saveTutorial({});
}

// ---- Announcement

bool CUserProfile::shouldNoticeShow() {
    const int now = secondOfHour();
    if (m_hasShownNotice || !isNoticeDue(numberForKey(kAnnounce), now)) return false;
    // Stored before the announcement is reported as due, so that the next run of the game sees the
    // time too.
    saveKeyValue(kAnnounce, std::to_string(now));
    writeToFile();
    // An assignment, not a comparison: it sets the flag that blocks further announcements in this
    // run, and returns true.
    return m_hasShownNotice = true;
}

bool CUserProfile::isNoticeDue(int lastShown, int now) {
    // With an interval of 300 and a last time of 1000, the announcement isn't due at 1299 but is
    // at 1300. A last time of 0 stands for never, which is what numberForKey gives for an absent
    // key.
    const bool isRecent = now >= lastShown && now - lastShown < TAVConfig::NOTICE_INTERVAL;
    return lastShown == 0 || !isRecent;
}

// ---- By key

void CUserProfile::saveKeyValue(const std::string& key, const std::string& value) {
    std::string line = value;
    std::erase_if(line, [](char c) { return c == '\n' || c == '\0'; });
    m_entries[key] = line;
}

std::string CUserProfile::valueForKey(const std::string& key) {
    return m_entries[key];
}

void CUserProfile::getValueForKey(const std::string& key, std::string& value) {
    value = valueForKey(key);
}

int CUserProfile::numberForKey(const std::string& key, int defaultValue) {
    return QVStringUtil::intValue(valueForKey(key).c_str(), defaultValue);
}

int CUserProfile::numberOr(const std::string& key, int whenEmpty) {
    // Tells a missing setting from a stored 0, which numberForKey alone would both report as 0.
    // Switches that are on by default rely on this.
    return valueForKey(key).empty() ? whenEmpty : numberForKey(key);
}

// ---- As text

std::string CUserProfile::getContent() const {
    // The "#" makes parseContent skip this line when the file is read back.
    std::string text = "# User Profile of generate\n";
    for (const auto& [key, value] : m_entries) text += key + "=" + value + "\n";
    return text;
}

void CUserProfile::parseContent(const std::string& text) {
    m_entries.clear();
    parseContent(text, m_entries);
}

void CUserProfile::parseContent(const std::string& text, std::map<std::string, std::string>& entries) {
    for (const std::string& line : QVStringUtil::splitString(text, '\n')) {
        if (line.empty() || line.front() == '#') continue;
        std::vector<std::string> parts = QVStringUtil::splitString(line, '=');
        // Makes parts[1] exist for a line without "=", which gets an empty value, and drops what
        // follows a second "=": "a=b=c" sets a to "b".
        parts.resize(2);
        entries[parts[0]] = parts[1];
    }
}

std::string CUserProfile::toString() const {
    std::string text = "CUserProfile:\n";
    for (const auto& [key, value] : m_entries) {
        if (key != kPassword) text += key + "=" + value + "\n";
    }
    return text;
}
