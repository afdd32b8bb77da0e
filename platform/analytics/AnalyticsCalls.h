#pragma once

#include <sstream>
#include <string>
#include <vector>

namespace engine {

/// What the game reported to the analytics SDK, oldest first, as "TDCCItem::onUse(item_5, 1)". Nothing leaves
/// the machine: the classes of this folder only write their calls down here.
std::vector<std::string> analyticsCalls();
void forgetAnalyticsCalls();

void recordAnalyticsCall(const std::string& call);

/// The arguments are texts and numbers.
template <class First, class... Rest>
void recordAnalyticsCall(const char* function, const First& first, const Rest&... rest) {
    std::ostringstream call;
    call.precision(15);
    call << function << '(' << first;
    ((call << ", " << rest), ...);
    call << ')';
    recordAnalyticsCall(call.str());
}

}  // namespace engine
