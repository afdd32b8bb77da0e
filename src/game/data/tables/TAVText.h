#pragma once

#include <cstdint>
#include <map>
#include <string>
#include <vector>

#include "platform/engine/base/Color.h"
#include "platform/engine/base/Ref.h"

class TAVItem;
class TAVTextLoader;

/// The game's fixed labels, its table of texts, and the names that texts of the data leave open. On the main
/// thread.
class TAVText {
public:
    static TAVText* instance();

    /// From the table of texts; null for an unknown key.
    static const char* getText(const std::string& key);

    // Labels. What has none gives ""
    static std::string getItemClassText(const TAVItem* item);
    static std::string getSkillRangeText(int8_t range);  ///< Whom a skill reaches.
    static std::string getUseTypeText(int8_t useType);   ///< What a skill does: damage, healing, help.
    static std::string getGuildBuildingNameByID(int id);
    static std::string getHourMinTimeText(int minutes);  ///< "2小时5分钟", without what is 0.
    /// What a buff changes: "增加12物理攻击". The value of an even type is in 1/10000: "减少15%物理攻击".
    static std::string getBuffText(int16_t type, int value);

    // "[NAME]" in a text stands for a value that the caller knows. Keys have their brackets
    static std::vector<std::string> findMacroInDesc(const std::string& text);
    /// A macro without a value goes.
    static std::string replaceMacro(const std::string& text,
                                    const std::map<std::string, std::string>& values);
    static bool doValueHighlight(const std::string& /*key*/) { return false; }
    static std::string addColor(const engine::Color3& /*color*/, const std::string& text) { return text; }

private:
    TAVText();

    engine::Ref<TAVTextLoader> m_loader;
};
