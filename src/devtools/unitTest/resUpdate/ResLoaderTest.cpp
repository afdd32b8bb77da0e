/*
 * Gives the shared TAVResLoader a sample answer from the mock and logs what it makes of it. The
 * registered cases show the loader's setup and the resource version. The other functions go on to
 * download and apply archives. The usual path is to fill a TAVResInfo, pass it to setup, and then
 * let the loader handle its list or a single archive.
 */
#include <UnitTest++/UnitTest++.h>

#include <algorithm>

#include "devtools/mock/TAVMock.h"
#include "engine/resource/QVFileUtil.h"
#include "game/data/config/TAVConfig.h"
#include "game/data/login/TAVResInfo.h"
#include "game/net/update/TAVResLoader.h"
#include "game/net/update/TAVResLoaderListener.h"
#include "platform/engine/base/Log.h"

using engine::log;

SUITE(ResLoader) {
    // Turns each report of the loader into a log line, so the order of the steps can be followed.
    class TestLoaderListener : public TAVResLoaderListener {
    public:
        void onDownloadStart(const std::string& name) override { log("%s - download start", name.c_str()); }
        void onDownload(const std::string& name, unsigned long total, unsigned long current) override {
            // A total of 0 counts as 1, which avoids a division by zero. 50 of 200 bytes gives
            // 25.00, and 0 of 0 gives 0.00.
            const auto whole = static_cast<float>(std::max(total, 1UL));
            log("%s - progress %4.2f", name.c_str(), static_cast<float>(current) / whole * 100);
        }
        void onDownloadComplete(const std::string& name) override { log("%s - complete", name.c_str()); }
        void onPatchStart(const std::string& name) override { log("%s - patch start", name.c_str()); }
        void onPatchComplete(const std::string& name) override { log("%s - patch complete", name.c_str()); }
        void onSetupDBStart() override { log("database start"); }
        void onSetupDBComplete() override { log("database complete"); }
    };

    /// Makes a loader with the addresses and archives of the sample answer.
    TAVResLoader* getPreparedLoader() {
        TAVResInfo reply;
        TAVMock::makeSampleResInfo(reply);
        // Runs on each call, so a caller always gets a loader that was just set up with the
        // sample.
        TAVResLoader::instance()->setup(reply);
        return TAVResLoader::instance();
    }

    TEST(Hello) {
        log("Hello TAVResLoader");
    }

    TEST(Setup) {
        log("Hello Setup");
        log("%s", getPreparedLoader()->info().c_str());
    }

    TEST(getResVersion) {
        // A static call, so no prepared loader is needed.
        log("version=%d", TAVResLoader::getResVersion());
    }

    // Not registered: these need a server that has the sample's archives, and change the installed resources.

    void update() {
        TAVResInfo reply;
        TAVMock::makeSampleResInfo(reply);
        // Without a version file, the whole archive goes to the front of the list, before the
        // sample's own entries: a, b becomes res_c_354.zip, a, b. This has to happen before setup
        // gets the list.
        if (!QVFileUtil::isFileExistInSD(TAVConfig::RES_FULLPATH + ".version"))
            reply.fileList.insert(reply.fileList.begin(), "res_c_354.zip");
        log("ResInfo:\n%s\n", reply.toString().c_str());
        TAVResLoader::instance()->setup(reply);
        TAVResLoader::instance()->handlePatchList();
    }

    void download(const std::string& name) {
        // Needed as the second argument of downloadPatch; its content isn't used afterwards.
        std::string path;
        getPreparedLoader()->downloadPatch(name, path);
    }

    void _donTestHandlePatchList() {
        log("Hello HandlePatchList");
        update();
    }

    void _donTestListener() {
        log("Hello Listener");
        TestLoaderListener listener;
        // The listener is a local object and the loader outlives it, so the pointer is set back to
        // null before the function ends.
        TAVResLoader::instance()->setListener(&listener);
        update();
        TAVResLoader::instance()->setListener(nullptr);
    }

    void _donTestDownload() {
        log("Hello Download");
        download("res_c_patch_356_357.zip");
    }

    void _donTestDownloadBig() {
        log("Hello DownloadBig");
        download("res_c_357.zip");
    }

    void _donTestHandlePatch() {
        log("Hello HandlePatch");
        // Works on the loader as it is, without the setup that download does first. The names
        // follow on from each other, 356 to 357 and 357 to 358, so the order matters.
        TAVResLoader::instance()->handlePatch("res_c_patch_356_357.zip");
        TAVResLoader::instance()->handlePatch("res_c_patch_357_358.zip");
    }
}
