/*
 * Records the course of missions in the order of the calls, without checking that a mission which
 * ends was ever begun.
 */
#include "platform/analytics/TDCCMission.h"

#include "platform/analytics/AnalyticsCalls.h"

void TDCCMission::onBegin(const std::string& mission) {
    engine::recordAnalyticsCall("TDCCMission::onBegin", mission);
}

void TDCCMission::onCompleted(const std::string& mission) {
    engine::recordAnalyticsCall("TDCCMission::onCompleted", mission);
}

void TDCCMission::onFailed(const std::string& mission, const std::string& cause) {
    engine::recordAnalyticsCall("TDCCMission::onFailed", mission, cause);
}
