#pragma once

#include <algorithm>
#include <cstdint>
#include <functional>
#include <vector>

#include "game/view/list/ListLayer.h"

/// What has come of a list that the server sends page by page, and when to ask for more. The list's window
/// has it beside its ListLayer, and passes on what it hears:
///
///     PagedRecords<TAVGuildInfo> m_guilds{&TAVGuildInfo::id, GuildRequests::sendBrowseGuildList};
///
///     onEnter                m_guilds.browse();                   // the first page
///     scrollViewDidScroll    m_guilds.listMoved(offset == end);   // the next one, at the list's end
///     refreshGuildListView   m_guilds.show(page, *m_table);       // the server has answered
///     a row was deleted      m_guilds.browse();                   // what came behind it moves up
///
/// An answer that gets lost does no harm: the next time the list comes to its end, the same page is asked
/// for.
template <class Record>
class PagedRecords {
public:
    using Records = std::vector<engine::Ref<Record>>;
    using AskForPage = std::function<void(int32_t page)>;       ///< Pages count from 1.
    using AskBehind = std::function<void(const Record* last)>;  ///< Null for the first page.

    /// Records are told apart by this number of theirs. `ask` takes what the server goes by.
    PagedRecords(int32_t Record::*id, AskForPage ask)
        : m_id(id), m_ask([ask](int32_t page, const Record* /*last*/) { ask(page); }) {}
    PagedRecords(int32_t Record::*id, AskBehind ask)
        : m_id(id), m_ask([ask](int32_t /*page*/, const Record* last) { ask(last); }) {}

    // ---- Asking

    void browse() {  ///< Asks for the first page, which takes the place of all that is there.
        clear();
        browseNext();
    }
    void browseNext() {
        m_hasAsked = true;
        m_ask(m_pages + 1, m_all.empty() ? nullptr : m_all.back().get());
    }
    /// Asks for the next page, once each time the list comes to its end, until there is none.
    void listMoved(bool isAtItsEnd) {
        if (!isAtItsEnd) m_hasAsked = false;
        if (isAtItsEnd && !m_hasAsked && !m_isOver) browseNext();
    }

    // ---- The answer

    /// The first page fills the list, a further one goes below what is there. `arguments` is what the rows'
    /// data takes besides the record.
    template <class CellData, class... Arguments>
    void show(const Records& page, ListLayer<CellData>& list, const Arguments&... arguments) {
        const bool isFirst = m_pages == 0;
        const Records added = add(page);
        if (isFirst)
            list.showRecords(added, NullRecord::IsLeftOut, arguments...);
        else if (!added.empty())
            list.addRecords(added, NullRecord::IsLeftOut, arguments...);
    }
    /// The same without a list. Answers what wasn't there yet.
    Records add(const Records& page) {
        Records added;
        for (const engine::Ref<Record>& record : page) {
            if (isKnown(*record)) continue;
            m_all.push_back(record);
            added.push_back(record);
        }
        m_isOver = m_pages > 0 && added.empty() && !hasJustCome(page);
        if (added.empty()) return added;
        m_latest = page;
        ++m_pages;
        return added;
    }

    const Records& all() const { return m_all; }
    bool isOver() const { return m_isOver; }  ///< A page has come without anybody new.
    void clear() {                            ///< The next page to come is the first one.
        m_all.clear();
        m_latest.clear();
        m_pages = 0;
        m_isOver = false;
    }

private:
    bool isKnown(const Record& record) const {
        return std::ranges::any_of(m_all, [&](const Record* each) { return each->*m_id == record.*m_id; });
    }
    /// Whoever asks again, as the answer seems lost, may get two.
    bool hasJustCome(const Records& page) const {
        const auto idOf = [this](const Record* record) { return record->*m_id; };
        return std::ranges::equal(page, m_latest, {}, idOf, idOf);
    }

    int32_t Record::*m_id;
    std::function<void(int32_t page, const Record* last)> m_ask;
    Records m_all;
    Records m_latest;         // page that had somebody new
    int32_t m_pages = 0;      // that have come
    bool m_hasAsked = false;  // since the list has come to its end
    bool m_isOver = false;
};
