/*
 * Turns the open children into numbered options, and an answer back into a child. `getOptions` has
 * to run first, as it rebuilds the table that the other methods use.
 */
#include "game/world/event/node/QVMultiChoiceEvent.h"

#include "engine/util/QVDataBlock.h"

void QVMultiChoiceEvent::readData(QVDataBlock& in) {
    m_prompt = in.readUTF8wL();
    m_noOptionText = in.readUTF8wL();
}

std::map<int, std::string> QVMultiChoiceEvent::getOptions() {
    std::map<int, std::string> options;
    m_optionChildren.clear();
    for (int i = 0; i < getSubEventCount(); ++i) {
        const QVGameEvent* child = getSubEvent(i);
        if (!child->isValid()) continue;
        // Options have no gaps: if only children 0 and 2 are open, option 1 stands for child 2.
        const int option = static_cast<int>(m_optionChildren.size());
        const std::string title = child->getTitle();
        options[option] = title.empty() ? "Option-" + std::to_string(option) : title;
        m_optionChildren.push_back(i);
    }
    return options;
}

void QVMultiChoiceEvent::setOptionWithIndex(int option) {
    setOneSubEventValid(getOptionChild(option));
}

QVGameEvent* QVMultiChoiceEvent::getOptionEvent(int option) const {
    return getSubEvent(getOptionChild(option));
}

int QVMultiChoiceEvent::getOptionChild(int option) const {
    const bool isOffered = option >= 0 && static_cast<size_t>(option) < m_optionChildren.size();
    // With -1, `setOneSubEventValid` closes all children and `getSubEvent` finds none.
    return isOffered ? m_optionChildren[static_cast<size_t>(option)] : -1;
}
