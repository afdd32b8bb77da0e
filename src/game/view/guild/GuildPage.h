#pragma once

#include <cstdint>
#include <vector>

#include "engine/gui/QVCellDataGroupListener.h"
#include "game/view/list/PagedRecords.h"

/// A tab of the guild window that is one long list. The server sends it page by page, from the first one each
/// time the tab opens.
template <class Table, class Record>
class GuildPage : public engine::Layer, public QVCellDataGroupListener {
public:
    void onEnter() override {
        Layer::onEnter();
        m_records.browse();
    }
    void cellSelected(QVCellDataGroup* /*group*/, QVBaseCellData* /*data*/) override {}  // rows have buttons
    void scrollViewDidScroll(engine::ScrollView* /*view*/, const engine::Point& end,
                             const engine::Point& offset) override {
        m_records.listMoved(offset == end);
    }

protected:
    using Page = std::vector<engine::Ref<Record>>;

    GuildPage(int32_t Record::*id, void (*ask)(int32_t page)) : m_records(id, ask) {
        setContentSize({460, 655});
        m_table = addListTo<Table>(this, this);
    }

    PagedRecords<Record> m_records;
    engine::Ref<Table> m_table;
};
