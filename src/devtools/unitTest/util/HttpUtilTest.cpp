/*
 * Downloads test files and a notice page over the network and logs what came back. The picture
 * cases make the work folder, download into it and log the answer through shared helpers; the text
 * case reads the page from the download's buffer instead. They need a server that answers at the
 * addresses from TestHelper and TAVConfig.
 */
#include <UnitTest++/UnitTest++.h>

#include <functional>

#include "devtools/TestHelper.h"
#include "engine/net/QVHttp.h"
#include "engine/resource/QVFileUtil.h"
#include "game/data/config/TAVConfig.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/base/Object.h"
#include "platform/engine/base/Ref.h"

using engine::log;

SUITE(HttpUtil) {
    class ProgressObject : public engine::Object {
    public:
        void progress(QVHttp& download, unsigned long total, unsigned long current, QVHttp::State state) {
            // The division is done in double: 50 of 200 gives 25 percent, where whole numbers
            // would give 0.
            if (state == QVHttp::Loading)
                log("Progress Selector: %ld / %ld  (%g)", current, total,
                    static_cast<double>(current) / static_cast<double>(total) * 100);
            else
                log("%s [%s] - completed!", download.getURL().c_str(), download.tag.c_str());
        }
    };

    // Makes the folder on each call, so a case can run on its own. The path ends in a slash and
    // callers append the file name directly.
    std::string makeFolder() {
        const std::string folder = TAVConfig::WORK_FULLPATH + "tav.temp/";
        QVFileUtil::makeDir(folder);
        return folder;
    }

    void logAnswer(const QVHttp& download) {
        log("info:\n%s", download.info().c_str());
        log("responseHeader:\n%s", download.getResponseHeader().c_str());
    }

    // The caller owns the download and passes it in, so it can set a tag or a listener before the
    // transfer starts.
    void downloadPicture(const std::string& testFile, const std::string& name, QVHttp& download) {
        log("Test Connect");
        const std::string file = makeFolder() + name;
        download.downloadToFile(TestHelper::getDownloadURL(testFile), file);
        logAnswer(download);
        log("dstFile: %s\n", file.c_str());
    }

    TEST(Hello) {
        log("Hello HttpUtilTest");
    }

    TEST(DownloadFile) {
        QVHttp download;
        downloadPicture("boa15_s.png", "test.png", download);
    }

    TEST(DownloadFileProgress) {
        QVHttp download;
        download.tag = "hello!!!";
        // The listener stores the counted reference itself, so the ProgressObject lives as long as
        // the listener does.
        download.listener = std::bind_front(&ProgressObject::progress, engine::adopt(new ProgressObject));
        downloadPicture("bg_battle3.png", "test-progress.jpg", download);  // a large one
    }

    /// The first run fetches the start of the picture, the next one the rest.
    TEST(DownloadFilePartial) {
        log("Test GetFileProgress");
        const std::string folder = makeFolder();
        const std::string file = folder + "test-partial.png";
        log("X path: %s\n", folder.c_str());
        log("X dstFile: %s\n", file.c_str());
        constexpr unsigned long kFirstPart = 20, kToTheEnd = 0;
        // The size of the file on disk is the offset to go on from. With no bytes there, start is
        // 0 and 20 bytes are asked for; once those are stored, the next run starts at 20 and
        // passes 0 as the length, meaning the rest. Delete the file to see the first step again.
        const auto start = static_cast<unsigned long>(QVFileUtil::fileSizeInWritePath(file));
        QVHttp download;
        download.downloadToFile(TestHelper::getDownloadURL("boa15_s.png"), start,
                                start == 0 ? kFirstPart : kToTheEnd, file);
        logAnswer(download);
    }

    TEST(DownloadToBufferText) {
        log("Test DownloadToBuffer");
        QVHttp download;
        download.downloadToBuffer(TAVConfig::NOTICE_URL);
        logAnswer(download);
        const std::vector<uint8_t>& page = download.getBuffer();
        // The buffer is plain bytes without a closing zero, so it is copied into a string before
        // %s can print it.
        log("Output:\n%s\n", std::string(page.begin(), page.end()).c_str());
    }
}
