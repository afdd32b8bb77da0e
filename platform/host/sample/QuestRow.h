#pragma once

#include "platform/host/sample/SampleView.h"

struct Quest;

/// One slip on the board, with a button to take its quest.
class QuestRow : public SampleView {
public:
    static QuestRow* create(const Quest& quest, std::function<void()> onTaken);
    QuestRow();

    void showTaken();

private:
    std::function<void()> m_onTaken;
};
