#pragma once

#include <cstdint>
#include <string>

#include "platform/engine/base/Object.h"

/// What the player searches for in the trade house. An empty name and 0 mean any.
class SearchData : public engine::Object {
public:
    SearchData() = default;
    SearchData(const std::string& keyword, int32_t fromLevel, int32_t toLevel, int32_t grade) {
        setSearchData(keyword, fromLevel, toLevel, grade, 0);
    }

    void clear() { setSearchData("", 0, 0, 0, 0); }
    void setSearchData(const std::string& keyword, int32_t fromLevel, int32_t toLevel, int32_t grade,
                       int32_t type);
    std::string toString() const;

    std::string m_keyWord;
    int32_t m_fromSearchLevel = 0;
    int32_t m_toSearchLevel = 0;
    int32_t m_searchGrade = 0;  ///< The quality of an item.
    int32_t m_type = 0;         ///< 2 for equipment, 3 for blueprints, 4 for materials.
};
