#pragma once

#include <map>

#include "game/world/event/QVGameEvent.h"

/// Lets the player choose what happens: the open events below it are the options, numbered from 0.
class QVMultiChoiceEvent final : public QVGameEvent {
public:
    QVMultiChoiceEvent() : QVGameEvent(MultiChoice, "QVMultiChoiceEvent") {}
    void readData(QVDataBlock& in) override;

    const std::string& getPrompt() const { return m_prompt; }
    void setPrompt(const std::string& prompt) { m_prompt = prompt; }
    const std::string& getNoOptionText() const { return m_noOptionText; }
    void setNoOptionText(const std::string& text) { m_noOptionText = text; }

    std::map<int, std::string> getOptions();  ///< What can be chosen now: the text of each option.
    /// The player's answer to the last `getOptions`. An unknown option closes all of them.
    void setOptionWithIndex(int option);
    QVGameEvent* getOptionEvent(int option) const;  ///< What an option of the last `getOptions` leads to.

private:
    int getOptionChild(int option) const;

    std::string m_prompt;
    std::string m_noOptionText;
    std::vector<int> m_optionChildren;  // for each option, the index of its event
};
