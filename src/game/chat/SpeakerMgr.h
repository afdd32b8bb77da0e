#pragma once

#include <string>

/// The texts of the world horn that wait to be shown.
class SpeakerMgr {
public:
    static SpeakerMgr* instance();

    void addSpeakerContent(const std::string& text);
};
