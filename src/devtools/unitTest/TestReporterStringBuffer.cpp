/*
 * Turns the calls of the UnitTest++ runner into lines of the shared logger, failures and successes
 * alike at error level.
 */
#include "devtools/unitTest/TestReporterStringBuffer.h"

#include <UnitTest++/TestDetails.h>

#include <sstream>

#include "engine/util/QVLogger.h"

namespace {

void report(const std::ostringstream& line) {
    // Passed as an argument, the text may contain percent signs; as the format itself it would be
    // misread.
    QVLogger::error("%s", line.str().c_str());
}

}  // namespace

void TestReporterStringBuffer::ReportFailure(const UnitTest::TestDetails& test, const char* failure) {
    std::ostringstream place, reason;
    place << test.filename << "(" << test.lineNumber << ")";
    reason << "[Error]" << test.testName << ": " << failure;
    report(place);
    report(reason);
}

void TestReporterStringBuffer::ReportSummary(int totalTestCount, int failedTestCount, int failureCount,
                                             float secondsElapsed) {
    std::ostringstream summary, time;
    if (failureCount <= 0) {
        summary << "Success: " << totalTestCount << " tests passed.";
    } else {
        // Cases and checks are counted apart: one case with two failed checks gives 1 failed test
        // and 2 failures.
        summary << "FAILURE: " << failedTestCount << " out of " << totalTestCount << " test failed ("
                << failureCount << " failures).";
    }
    time << "Test time: " << secondsElapsed << " seconds.\n";
    report(summary);
    report(time);
}
