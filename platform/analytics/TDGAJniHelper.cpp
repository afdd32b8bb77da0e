/*
 * Records only whether there was a VM, not its address.
 */
#include "platform/analytics/TDGAJniHelper.h"

#include "platform/analytics/AnalyticsCalls.h"

void TDGAJniHelper::setJavaVM(JavaVM* vm) {
    engine::recordAnalyticsCall("TDGAJniHelper::setJavaVM", vm ? "vm" : "null");
}
