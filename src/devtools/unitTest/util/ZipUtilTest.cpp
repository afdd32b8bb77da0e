/*
 * Lists, unpacks and searches one test archive, newData.zip in the test folder, and logs the
 * results.
 */
#include <UnitTest++/UnitTest++.h>

#include "devtools/TestHelper.h"
#include "engine/resource/QVZipUtil.h"
#include "platform/engine/base/Log.h"

using engine::log;

SUITE(ZipUtil) {
    // Logs the folder and the archive on each call, so every case that uses them names its input
    // in the log.
    std::string getArchive() {
        const std::string& folder = TestHelper::instance()->getTestPath();
        const std::string archive = folder + "newData.zip";
        log("testPath=%s", folder.c_str());
        log("testFile=%s", archive.c_str());
        return archive;
    }

    TEST(Hello) {
        log("Hello ZipUtil");
    }

    TEST(ListZipFile) {
        log("List ZipFile ");
        std::vector<std::string> names;
        QVZipUtil::listZipFile(getArchive(), names);
        for (const std::string& name : names) log("file=%s", name.c_str());
    }

    TEST(unzipToFolder) {
        log("Test unzipFolder ");
        const std::string archive = getArchive();
        // Unpacks into a subfolder, which keeps the files apart from the test data beside the
        // archive.
        const std::string folder = TestHelper::instance()->getTestPath() + "unzip/";
        log("unzipDir=%s", folder.c_str());
        QVZipUtil::unzipToFolder(archive, folder);
    }

    TEST(hasFile) {
        // Each pair is a name and whether it must match exactly. "newData" is asked for both ways,
        // so the log shows what the flag changes.
        constexpr std::pair<const char*, bool> kProbes[] = {
            {"sfda", false}, {"newData", true}, {"newData", false}, {"update.png", false}};
        log("Test hasFile");
        const std::string archive = getArchive();
        for (const auto& [name, exact] : kProbes)
            log("result=%d name=%s exact=%d", QVZipUtil::hasFile(archive, name, exact), name, exact);
    }
}
