#pragma once

#include <algorithm>
#include <cstdint>
#include <vector>

#include "engine/gui/QVCellDataGroupListener.h"
#include "platform/engine/base/Ref.h"
#include "platform/engine/base/Weak.h"
#include "platform/engine/tree/Layer.h"

/// A tab of the guild window that is one long list. The server sends it page by page: the first one each time
/// the tab opens, the next one whenever the list has been moved to its end.
template <class Table>
class GuildPage : public engine::Layer, public QVCellDataGroupListener {
public:
    void onEnter() override {
        Layer::onEnter();
        browse(FIRST_PAGE);
    }
    void cellSelected(QVCellDataGroup* /*group*/, QVBaseCellData* /*data*/) override {}  // rows have buttons
    void scrollEnd(const engine::Point& /*offset*/) override { browse(m_page + 1); }

protected:
    using Request = void (*)(int32_t page);
    static constexpr int32_t FIRST_PAGE = 1;

    explicit GuildPage(Request request) : m_request(request), m_table(engine::autoreleased(new Table)) {
        setContentSize({460, 655});
        m_table->setContentSize(contentSize());
        m_table->initTable();
        m_table->setListener(this);
        addChild(m_table);
    }

    void browse(int32_t page) {
        m_page = page;
        m_request(page);
    }

    /// Adds those that the list lacks, told apart by this number of theirs. False when it has them all.
    template <class Record>
    static bool addNew(std::vector<engine::Ref<Record>>& list, const std::vector<engine::Ref<Record>>& page,
                       int32_t Record::*id) {
        const size_t before = list.size();
        for (const engine::Ref<Record>& record : page) {
            const auto isSame = [&](const Record* other) { return other->*id == record->*id; };
            if (std::ranges::none_of(list, isSame)) list.push_back(record);
        }
        return list.size() > before;
    }

    Table& table() { return *m_table; }

    int32_t m_page = FIRST_PAGE;  // the last one that was asked for

private:
    Request m_request;
    engine::Ref<Table> m_table;
};
