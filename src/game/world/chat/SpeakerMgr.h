#pragma once

#include <deque>
#include <string>

/// The texts of the world horn that wait to be shown.
class SpeakerMgr {
public:
    static SpeakerMgr* instance();

    void addSpeakerContent(const std::string& text);
    void clear() { contentList.clear(); }

    std::deque<std::string> contentList;  ///< The oldest first. The banner removes each text that it shows.
};
