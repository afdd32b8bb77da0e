#include <UnitTest++/UnitTest++.h>

#include <memory>

#include "devtools/TestHelper.h"
#include "devtools/mock/TAVMock.h"
#include "engine/resource/QVFileUtil.h"
#include "engine/resource/QVResourcePatcher.h"
#include "platform/engine/base/Files.h"
#include "platform/engine/base/Log.h"

using engine::log;

SUITE(ResPatcher) {
    namespace {

    void applyArchive(const std::string& name) {
        const std::string base = TestHelper::instance()->getTestPath() + "test.res/";
        const std::string resources = base + "res/";
        const std::string archive = base + "patch/" + name;
        log("resPath=[%s]", resources.c_str());
        log("patchFile=[%s] exists=[%d]", archive.c_str(), QVFileUtil::isFileExist(archive));
        QVResourcePatcher(base + "temp/").patch(archive, resources);
    }

    /// Also fills `changes` with the sample changes, for the steps of the patcher.
    QVResourcePatcher createPatcher(std::vector<QVDiffInfo>& changes) {
        const std::string folder = TestHelper::instance()->getTestPath() + "resTemp/";
        QVFileUtil::makeDir(folder);
        log("tempPath=%s", folder.c_str());
        TAVMock::makeSampleDiffList(changes);
        for (const QVDiffInfo& change : changes) log("info=%s", change.info().c_str());
        QVResourcePatcher patcher(folder);
        patcher.setResourceFolder(folder + "finalResult/");
        return patcher;
    }

    }  // namespace

    TEST(Hello) {
        log("Hello ResPatcher");
    }

    TEST(DiffInfo) {
        QVDiffInfo change;
        TAVMock::makeDiffInfo(change, QVDiffInfo::Add, "key", "sourcePath", "targetPath");
        log("diffInfo=%s", change.info().c_str());
    }

    TEST(DiffInfoRead) {
        const char* path = "test/patch/patch";
        size_t size = 0;
        const std::unique_ptr<unsigned char[]> bytes(engine::Files::read(path, "rb", size));
        if (!bytes) return log("DiffInfoRead: fail to read [%s]", path);
        log("File read! size=%ld", size);
        std::vector<QVDiffInfo> changes;
        QVDiffInfo::readDiffList(bytes.get(), static_cast<int>(size), changes);
    }

    TEST(PatchPartial) {
        log("Testing PatchPartial ");
        applyArchive("res_c_patch_446_458.zip");
    }

    // Not registered: the full archive and the files of the sample changes don't exist.

    void _donTestPatchFull() {
        log("Testing Full patch");
        applyArchive("res_c_446.zip");
    }

    void _donTestUpdateOp() {
        std::vector<QVDiffInfo> changes;
        createPatcher(changes).handleOp(changes);
    }

    void _donTestcommitChange() {
        std::vector<QVDiffInfo> changes;
        createPatcher(changes).commitChange(changes);
    }
}
