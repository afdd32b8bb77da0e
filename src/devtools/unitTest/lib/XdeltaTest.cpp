/*
 * Logs two text files, the input and the output of a patch, so that a person can compare them.
 */
#include <UnitTest++/UnitTest++.h>

#include "devtools/TestHelper.h"
#include "engine/resource/QVFileUtil.h"
#include "platform/engine/base/Log.h"

using engine::log;

SUITE(Xdelta) {
    TEST(Hello) {
        log("Hello xDelta Test");
    }

    /// Doesn't apply a patch: it shows the result of an earlier run.
    TEST(patch) {
        const std::string& folder = TestHelper::instance()->getTestPath();
        log("SrcContent:\n%s\n", QVFileUtil::getContentFromRes(folder + "/xdelta/text_old.txt").c_str());
        const std::string output = QVFileUtil::getContentFromRes(folder + "/patch-out.txt");
        // The body of a case is a void function, so this form of return compiles only as long as
        // log returns void.
        if (output.empty()) return log("Fail to patch the new file");
        log("Output:\n%s\n", output.c_str());
    }
}
