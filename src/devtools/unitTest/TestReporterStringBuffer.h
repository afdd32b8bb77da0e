#pragma once

#include <UnitTest++/TestReporter.h>

/// Writes the results of self-checks into the shared logger: two lines for each failure, and two at the end.
class TestReporterStringBuffer : public UnitTest::TestReporter {
public:
    void ReportTestStart(const UnitTest::TestDetails& /*test*/) override {}
    void ReportFailure(const UnitTest::TestDetails& test, const char* failure) override;
    void ReportTestFinish(const UnitTest::TestDetails& /*test*/, float /*secondsElapsed*/) override {}
    void ReportSummary(int totalTestCount, int failedTestCount, int failureCount,
                       float secondsElapsed) override;
};
