#pragma once

#include <map>
#include <string>
#include <vector>

/// The few settings that outlive a run of the game, on the main thread: the last account, character and
/// region, volumes and switches, finished tutorials.
///
/// Each setting is a text with a key. The settings are kept in memory and in the file ".profile" of the
/// working folder, one "key=value" a line. Functions marked "memory only" change the file only with the next
/// `writeToFile`.
class CUserProfile {
public:
    static CUserProfile* instance();

    CUserProfile();  ///< Empty, for the working folder that TAVConfig names now.

    CUserProfile* readFromFile();  ///< Forgets what is in memory. Without a file the profile is empty.
    CUserProfile* writeToFile();

    // Account. The file holds the password in a form that only this installation can read.
    std::string getUsername();
    void getUsernamePassword(std::string& name, std::string& password);
    void saveUsernamePassword(const std::string& name, const std::string& password);  ///< Writes the file.

    // Last character and region; memory only
    int getPlayerID();  ///< 0 when there is none.
    void savePlayerID(int id);
    std::string getRegionCode();
    std::string getRegionName();
    void saveRegion(const std::string& code, const std::string& name);

    // Settings; memory only
    int getBgMusic();                ///< 0 to 100.
    void saveBgMusic(float volume);  ///< 0 to 1.
    int getEffectMusic();            ///< 1 or 0.
    void saveEffectMusic(bool on);
    int getPlayerNameState();  ///< 1 when the names of other players show, or 0.
    void saveShowPlayerNameState(bool on);

    // Finished tutorials of the character in play. While nobody plays, the list is empty and nothing is
    // saved.
    std::vector<int> loadTutorial();
    void saveTutorial(const std::vector<int>& ids);  ///< Writes the file.
    void resetTutorial();

    /// Whether the announcement is due: at most once a run, and not again within TAVConfig::NOTICE_INTERVAL.
    /// When this returns true, the announcement counts as shown, and the file is written.
    bool shouldNoticeShow();
    /// Both times are seconds since the last full hour. Which hour it was isn't stored.
    static bool isNoticeDue(int lastShown, int now);

    // By key; memory only. Asking for an absent key adds it, with an empty value.
    /// Leaves out line breaks and zero bytes: they would end the line, and the file.
    void saveKeyValue(const std::string& key, const std::string& value);
    std::string valueForKey(const std::string& key);
    void getValueForKey(const std::string& key, std::string& value);
    int numberForKey(const std::string& key, int defaultValue = 0);  ///< 0 for a value that is no number.

    // As text
    std::string getContent() const;  ///< What the file holds.
    void parseContent(const std::string& text);
    /// Ends a value at a second "=". Lines that start with "#" are comments.
    static void parseContent(const std::string& text, std::map<std::string, std::string>& entries);
    std::string toString() const;  ///< For the log: without the password.

    const std::string filePath;

private:
    int numberOr(const std::string& key, int whenEmpty);

    std::map<std::string, std::string> m_entries;
    bool m_hasShownNotice = false;
};
