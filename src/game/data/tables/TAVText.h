#pragma once

#include <cstdint>
#include <map>
#include <string>
#include <vector>

#include "platform/engine/base/Color.h"
#include "platform/engine/base/Ref.h"

class TAVItem;
class TAVTextLoader;

/// The game's fixed labels, its table of texts, and the macros in texts of the data. On the main thread.
class TAVText {
public:
    static TAVText* instance();

    /// From the table of texts; null for an unknown key.
    static const char* getText(const std::string& key);

    // Labels. "" for a value without a label
    static std::string getItemClassText(const TAVItem* item);
    static std::string getSkillRangeText(int8_t range);  ///< Whom a skill reaches.
    static std::string getUseTypeText(int8_t useType);   ///< What a skill does: damage, healing, help.
    static std::string getGuildBuildingNameByID(int id);
    static std::string getHourMinTimeText(int minutes);  ///< "2小时5分钟"; a part that is 0 is left out.
    /// What a buff changes: "增加12物理攻击". The value of an even type is in 1/10000: "减少15%物理攻击".
    static std::string getBuffText(int16_t type, int value);

    // A macro such as "[NAME]" stands for a value that the caller knows. Keys include the brackets
    static std::vector<std::string> findMacroInDesc(const std::string& text);
    /// Removes macros that have no value.
    static std::string replaceMacro(const std::string& text,
                                    const std::map<std::string, std::string>& values);
    /// Replaces macros between slashes. `MacroText` does that on a higher floor; the launch hands it in.
    static std::string getAnalyzeText(const std::string& text) { return s_analyze(text); }
    static void setAnalyzer(std::string (*analyze)(const std::string&)) { s_analyze = analyze; }
    static bool doValueHighlight(const std::string& /*key*/) { return false; }
    static std::string addColor(const engine::Color3& /*color*/, const std::string& text) { return text; }

private:
    TAVText();

    static inline std::string (*s_analyze)(const std::string&) = [](const std::string& text) { return text; };
    engine::Ref<TAVTextLoader> m_loader;
};
