#include "platform/analytics/AnalyticsCalls.h"

namespace engine {

namespace {

/// Never destroyed: managers may report while the program shuts down.
std::vector<std::string>& recordedCalls() {
    static std::vector<std::string>& calls = *new std::vector<std::string>;
    return calls;
}

}  // namespace

std::vector<std::string> analyticsCalls() {
    return recordedCalls();
}

void forgetAnalyticsCalls() {
    recordedCalls().clear();
}

void recordAnalyticsCall(const std::string& call) {
    recordedCalls().push_back(call);
}

}  // namespace engine
