#pragma once

#include "devtools/navigator/BaseTest.h"

enum class TAVCustomAnimation;

/// The banners over a fight, and a round between them.
class ControlProcessorTest : public BaseTest {
public:
    static const char* getName() { return "Battle.ControlProcessor"; }
    static ControlProcessorTest* create() { return new ControlProcessorTest; }
    ControlProcessorTest();
    void subTestSelected(const std::string& tag) override;  ///< The stages of earlier sub-tests stay.

private:
    void begin();
    void showBanner(TAVCustomAnimation banner);
    void playRound();
};
