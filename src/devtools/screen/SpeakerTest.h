#pragma once

#include "devtools/screen/ScreenTest.h"
#include "platform/engine/base/Weak.h"

class PanelSpeaker;

/// The banner of the world horn. It lies over the display, so that it stays while it plays.
class SpeakerTest : public ScreenTest {
public:
    static const char* getName() { return "Speaker"; }
    static SpeakerTest* create() { return new SpeakerTest; }

    SpeakerTest();

private:
    void openBanner();
    void play();

    engine::Weak<PanelSpeaker> m_banner;
};
