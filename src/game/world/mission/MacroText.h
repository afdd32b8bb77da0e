#pragma once

#include <cstdint>
#include <string>
#include <vector>

/// Replaces the macros in the texts of missions and dialogs. A macro is a letter and an argument between
/// slashes. It stands for a name that the client knows, or for coloured text:
///
///     /i1001/ item   /m12/ map       /n52/ NPC     /o7/ monster       /p/ own player
///     /q53/ mission  /s769/ skill    /h2word/ highlighted word        /cbf6word/ word in the colour #bbff66
///
/// An unknown macro stays as it is written.
class MacroText {
public:
    /// The flag changes nothing.
    static std::string convert(const std::string& text, bool flag = false);
    /// The macros of a text, with their slashes.
    static std::vector<std::string> findMatchPatterns(const std::string& text);
    static std::string getValueFromCode(const std::string& macro);  ///< "" when it has no value.
    static std::string convertMacro(char letter, const std::string& argument);
    static std::string getSpecialMacro(const std::string& macro);  ///< "/br/" and "/a/"; "null" for others.

    // Colours
    static std::string convertColorText(const std::string& argument);   ///< Three digits and the text.
    static std::string convertHighliText(const std::string& argument);  ///< A level, 1 to 4, and the text.
    static std::string fixColorStr(std::string color);                  ///< "f00" becomes "ff0000".
    static std::string createColorText(const std::string& color, const std::string& text);

    // Names. For an unknown id they return a text that can be shown all the same
    static std::string getItemName(int32_t id);
    static std::string getMapName(int32_t id);
    static std::string getNPCName(int32_t id);
    static std::string getMonsterName(int32_t id);
    static std::string getMyPlayerName();
    static std::string getMissionName(int32_t id);
    static std::string getSkillName(int32_t key);  ///< Only finds skills that CGameData has cached.
};
