/*
 * Holds the terms of one search. The constructor with arguments and clear() both go through
 * setSearchData, which writes all five fields, so nothing of an earlier search remains.
 */
#include "game/world/trade/SearchData.h"

#include "platform/engine/base/Log.h"

void SearchData::setSearchData(const std::string& keyword, int32_t fromLevel, int32_t toLevel, int32_t grade,
                               int32_t type) {
    m_keyWord = keyword;
    m_fromSearchLevel = fromLevel;
    m_toSearchLevel = toLevel;
    m_searchGrade = grade;
    m_type = type;
}

std::string SearchData::toString() const {
    // The keyword is joined outside the format string, so a percent sign typed by the player stays
    // plain text.
    return " m_keyWord=" + m_keyWord +
           engine::formatted(" m_fromSearchLevel=%d m_toSearchLevel=%d m_searchGrade=%d m_type=%d",
                             m_fromSearchLevel, m_toSearchLevel, m_searchGrade, m_type);
}
