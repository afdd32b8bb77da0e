#pragma once

#include <sstream>
#include <string>
#include <vector>

namespace engine {

/// The game's calls to the analytics SDK, oldest first, as "TDCCItem::onUse(item_5, 1)". The classes of this
/// folder only record their calls here; nothing leaves the machine.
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
