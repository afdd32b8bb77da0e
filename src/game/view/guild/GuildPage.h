#pragma once

#include <cstdint>

#include "engine/gui/QVCellDataGroupListener.h"
#include "game/view/list/ListLayer.h"

/// A tab of the guild window that is one long list. The server sends it page by page: the first one when the
/// tab opens, and the next one each time the list comes to its end.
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
    static constexpr int32_t FIRST_PAGE = 1;

    explicit GuildPage(void (*ask)(int32_t page)) : m_ask(ask) {
        setContentSize({460, 655});
        m_table = addListTo<Table>(this, this);
    }

    void browse(int32_t page) {
        m_page = page;
        m_ask(page);
    }

    engine::Ref<Table> m_table;
    int32_t m_page = FIRST_PAGE;  // the page that was asked for most recently

private:
    void (*m_ask)(int32_t page);
};
