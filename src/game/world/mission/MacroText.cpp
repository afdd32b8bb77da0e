/*
 * Expands the macros in a text. `convert` collects them, has each one split into its letter and
 * argument, and puts the resulting value in place of the macro. An empty value means that there is
 * nothing to insert, so the macro stays. Highlights are turned into colour macros first, and both
 * end as a font tag.
 */
#include "game/world/mission/MacroText.h"

#include <algorithm>

#include "engine/util/QVStringUtil.h"
#include "game/data/battle/TAVSkill.h"
#include "game/data/item/TAVItem.h"
#include "game/data/player/OwnCharacter.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/tables/CGameData.h"
#include "game/world/MapAreaManager.h"
#include "game/world/mission/MissionMonsterManager.h"
#include "game/world/mission/TAVMission.h"
#include "game/world/mission/TAVMissionManager.h"

std::string MacroText::convert(const std::string& text, bool /*flag*/) {
    std::string result = text;
    // The macros are searched in the original text, not in the result, so slashes within an
    // inserted name don't start a new macro.
    for (const std::string& macro : findMatchPatterns(text)) {
        const std::string value = getValueFromCode(macro);
        if (!value.empty()) result = QVStringUtil::replaceStr(result, macro, value);
    }
    return result;
}

std::vector<std::string> MacroText::findMatchPatterns(const std::string& text) {
    // The match is the shortest one, so "/i1001/ and /p/" gives two macros and not a single long
    // one.
    return QVStringUtil::findMatchPatterns("\\/.*?\\/", text);
}

std::string MacroText::getValueFromCode(const std::string& macro) {
    if (macro.size() < 2 || macro.front() != '/') return "";
    // "/i1001/" splits into the letter i and the argument "1001". The size check above makes both
    // this and `macro[1]` valid, even for "//", which yields no value.
    std::string argument = macro.substr(2);
    if (argument.ends_with('/')) argument.pop_back();
    return convertMacro(macro[1], argument);
}

std::string MacroText::convertMacro(char letter, const std::string& argument) {
    const int id = QVStringUtil::intValue(argument.c_str());
    switch (letter) {
        case 'c':
            return convertColorText(argument);
        case 'h':
            return convertHighliText(argument);
        case 'i':
            return getItemName(id);
        case 'm':
            return getMapName(id);
        case 'n':
            return getNPCName(id);
        case 'o':
            return getMonsterName(id);
        case 'p':
            return getMyPlayerName();
        case 'q':
            return getMissionName(id);
        case 's':
            return getSkillName(id);
        default:
            return "";
    }
}

std::string MacroText::getSpecialMacro(const std::string& macro) {
    if (macro == "/br/") return "<BR/>";
    if (macro == "/a/") return "→ ";
    return "null";
}

std::string MacroText::convertColorText(const std::string& argument) {
    constexpr size_t COLOR_LENGTH = 3;
    if (argument.size() < COLOR_LENGTH) return argument;
    // "bf6word" gives the colour "bbff66" and the text "word".
    return createColorText(fixColorStr(argument.substr(0, COLOR_LENGTH)), argument.substr(COLOR_LENGTH));
}

std::string MacroText::convertHighliText(const std::string& argument) {
    if (argument.size() < 2) return argument;
    const auto color = [&] {
        switch (argument[0]) {
            case '2':
                return "f00";
            case '3':
                return "bf6";
            case '4':
                return "44f";
            default:
                // Level 1 and any unknown character. The first character is dropped in each case,
                // so "2word" becomes "f00word" and "xword" becomes "fc0word".
                return "fc0";
        }
    }();
    return convertColorText(color + argument.substr(1));
}

std::string MacroText::fixColorStr(std::string color) {
    // Must come before the limit below: 'Z' sorts before 'f' and would pass unchanged.
    QVStringUtil::toLowerCase(color);
    std::string doubled;
    for (const char character : color) {
        // The cast makes bytes of 128 and more negative on platforms with unsigned char too, so
        // parts of UTF-8 characters become '0'. Letters after f become 'f': "fz-" gives "ffff00".
        const bool isBelowDigits = static_cast<signed char>(character) < '0';  // or no ASCII
        doubled.append(2, isBelowDigits ? '0' : std::min(character, 'f'));
    }
    return doubled;
}

std::string MacroText::createColorText(const std::string& color, const std::string& text) {
    // The colour goes in first, so a "[COLOR]" within the text itself is left alone.
    const std::string colored =
        QVStringUtil::replaceStr("<font color=\"#[COLOR]\">[TEXT]</font>", "[COLOR]", color);
    return QVStringUtil::replaceStr(colored, "[TEXT]", text);
}

std::string MacroText::getItemName(int32_t id) {
    return CGameData::instance()->getItem(id)->name;
}

std::string MacroText::getMapName(int32_t id) {
    return MapAreaManager::instance()->getMapName(id);
}

std::string MacroText::getNPCName(int32_t id) {
    return TAVMissionManager::instance()->getNPCName(id);
}

std::string MacroText::getMonsterName(int32_t id) {
    return MissionMonsterManager::instance()->getMonsterName(id);
}

std::string MacroText::getMyPlayerName() {
    const TAVPlayer* player = OwnCharacter::record();
    return player ? player->m_name : "NULL";
}

std::string MacroText::getMissionName(int32_t id) {
    const TAVMission* mission = TAVMissionManager::instance()->getMission(id);
    // The substitute isn't empty, so `convert` inserts it: an unknown "/q53/" is shown as
    // "MISSION-53".
    return mission ? mission->getName() : "MISSION-" + std::to_string(id);
}

std::string MacroText::getSkillName(int32_t key) {
    const TAVSkill* skill = CGameData::instance()->getSkillByKey(key);
    return skill ? skill->name : "SKILL-" + std::to_string(key);
}
