/*
 * Applies a binary patch to an old text file, reads the new file back and logs its text.
 */
#include <UnitTest++/UnitTest++.h>

#include "devtools/TestHelper.h"
#include "engine/resource/QVFileUtil.h"
#include "engine/resource/QVVcDiffUtil.h"
#include "platform/engine/base/Log.h"

using engine::log;

SUITE(VcDiffUtil) {
    TEST(Hello) {
        log("Hello VcDiffUtil");
    }

    TEST(patch) {
        // The names are appended directly, so the path has to end in a slash.
        const std::string& folder = TestHelper::instance()->getTestPath();
        const std::string source = folder + "xdelta/text_old.txt";
        const std::string delta = folder + "xdelta/text_patch.bin";
        const std::string output = folder + "patch-out.txt";
        log("srcFile=%s", source.c_str());
        log("patchFile=%s", delta.c_str());
        log("outFile=%s", output.c_str());
        QVVcDiffUtil::patch(source, delta, output);
        const std::string text = QVFileUtil::getContentFromRes(output);
        // Success is judged by the output alone: no text read back is reported as a failed patch.
        if (text.empty()) return log("Fail to patch the new file");
        log("Output:\n%s\n", text.c_str());
    }
}
