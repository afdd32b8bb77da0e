#include <sys/mount.h>

#include <algorithm>
#include <map>
#include <set>

#include "engine/resource/QVFileUtil.h"
#include "game/net/update/TAVResLoader.h"
#include "game/net/update/TAVResLoaderListener.h"
#include "tests/support/ResourceUpdate.h"

namespace {

/// Logs the steps that say nothing themselves.
struct Steps : TAVResLoaderListener {
    void onPatchComplete(const std::string&) override { engine::log("patched"); }
    void onSetupDBStart() override { engine::log("database"); }
};

/// A player who quits when there is something to install.
struct Leaver : TAVResLoaderListener {
    void onPatchStart(const std::string&) override { stop.request_stop(); }

    std::stop_source stop;
};

/// A disk of its own for a folder, as long as this lives.
class Disk {
public:
    Disk(const std::string& folder, int kilobytes) : m_folder(folder) {
        m_isMounted = mount("none", folder.c_str(), "tmpfs", 0, sizeOf(kilobytes).c_str()) == 0;
    }
    ~Disk() {
        if (m_isMounted) umount2(m_folder.c_str(), MNT_DETACH);
    }
    Disk(const Disk&) = delete;
    Disk& operator=(const Disk&) = delete;

    bool isMounted() const { return m_isMounted; }  ///< False when this machine doesn't allow it.
    void leave(int kilobytes) const {               ///< So much is free from now on.
        const std::filesystem::space_info space = std::filesystem::space(m_folder);
        const auto used = static_cast<int>((space.capacity - space.free) / 1024);
        mount("none", m_folder.c_str(), "tmpfs", MS_REMOUNT, sizeOf(used + kilobytes).c_str());
    }

private:
    static std::string sizeOf(int kilobytes) { return "size=" + std::to_string(kilobytes) + "k"; }

    const std::string m_folder;
    bool m_isMounted;
};

/// The digests of all files by their paths.
std::map<std::string, std::string> stateOf(const std::string& folder) {
    std::map<std::string, std::string> digests;
    for (const auto& entry : std::filesystem::recursive_directory_iterator(folder)) {
        const std::string path = entry.path();
        if (entry.is_regular_file()) digests[path] = QVFileUtil::getMD5(path.c_str());
    }
    return digests;
}

/// What work leaves in a folder when its process is killed: at each line that it logs, and at its end.
class Remains {
public:
    template <class Work>
    Remains(const std::string& folder, Work work) : m_folder(folder) {
        g_current = this;
        engine::setLogSink([](const engine::LogLine& line) {
            if (line.fromMainThread) g_current->keep();
        });
        work();
        engine::setLogSink(nullptr);
        keep();
    }

    size_t count() const { return m_known.size(); }  ///< Those that differ.
    void bringBack(size_t number) const {            ///< From 1.
        std::filesystem::remove_all(m_folder);
        std::filesystem::copy(m_copies.path(std::to_string(number)), m_folder,
                              std::filesystem::copy_options::recursive);
    }

private:
    void keep() {
        if (!m_known.insert(stateOf(m_folder)).second) return;
        std::filesystem::copy(m_folder, m_copies.path(std::to_string(count())),
                              std::filesystem::copy_options::recursive);
    }

    inline static Remains* g_current = nullptr;

    const std::string m_folder;
    const TemporaryFolder m_copies;
    std::set<std::map<std::string, std::string>> m_known;
};

/// An update breaks off somewhere. The next start brings the player into a game that is whole.
class BrokenOffUpdate : public ResourceUpdate {
protected:
    static constexpr const char* kQuestion = "有新内容需要更新";

    void expectNextStartWorks() const {
        start();
        Screen::waitUntil([] { return isOver() || Screen::shows(kQuestion); }, "an answer");
        if (!isOver()) Screen::press("更新");
        waitForTitle();
        expectNewest();
    }

    /// Applies the archive over what is there, and starts anew from each state that a kill can leave.
    void killEverywhere(int installed, const std::string& archive) const {
        const Disk fast(m_phone.path(), kPlenty);  // a real one takes its time for each flush
        std::filesystem::remove_all(m_phone.path("res"));
        std::filesystem::create_directory(m_phone.path("res"));
        if (installed > 0) install(installed);
        const Remains remains(m_phone.path("res"), [&] {
            Steps steps;
            TAVResLoader* loader = TAVResLoader::instance();
            loader->setListener(&steps);
            if (loader->install(archive) == 0) loader->updateDB();
            loader->setListener(nullptr);
        });
        EXPECT_GT(remains.count(), 4u) << "it never stops half way";
        for (size_t number = 1; number <= remains.count() && !HasFatalFailure(); ++number) {
            SCOPED_TRACE("killed in state " + std::to_string(number));
            remains.bringBack(number);
            expectNextStartWorks();
        }
    }

    /// Updates on disks with ever more room, until all fits.
    void fillDisks(int installed) const {
        constexpr const char* kFailures[] = {"重新更新", "本地资源损坏，请重新下载完整资源包"};
        const auto hasFailed = [&] { return std::ranges::any_of(kFailures, Screen::shows); };
        bool isFull = true;
        for (int kilobytes = 4; isFull && !HasFatalFailure(); kilobytes += 4) {
            SCOPED_TRACE("a disk with room for " + std::to_string(kilobytes) + " KB more");
            const Disk disk(m_phone.path(), kPlenty);
            if (!disk.isMounted()) GTEST_SKIP() << "nothing can be mounted here";
            if (installed > 0) install(installed);
            disk.leave(kilobytes);
            start();
            Screen::waitFor(kQuestion);
            Screen::press("更新");
            Screen::waitUntil([&] { return isOver() || hasFailed(); }, "the end");
            isFull = !isOver();
            disk.leave(kPlenty);
            expectNextStartWorks();
        }
    }

    static constexpr int kPlenty = 4096;  // KB
};

}  // namespace

TEST_F(BrokenOffUpdate, KilledWhileAPackageIsInstalled) {
    const std::string package = UpdateServer::instance().package() + "/res_c_3.zip";
    killEverywhere(0, package);
    killEverywhere(1, package);
}

TEST_F(BrokenOffUpdate, KilledWhileAPatchIsApplied) {
    killEverywhere(1, UpdateServer::instance().package() + "/../patches/res_p_1_2.zip");
}

TEST_F(BrokenOffUpdate, ThePlayerQuits) {
    for (const char* archive : {"res_p_1_2.zip", "res_c_3.zip"}) {
        std::filesystem::remove_all(m_phone.path("res"));
        install(1);
        Leaver player;
        TAVResLoader* loader = TAVResLoader::instance();
        loader->setListener(&player);
        loader->setDownloadURL(UpdateServer::instance().patchUrl());
        loader->setFileList({archive});
        TAVConfig::FREE_SPACE = 1 << 30;
        loader->handlePatchList(player.stop.get_token());
        loader->setListener(nullptr);
        EXPECT_TRUE(std::filesystem::exists(m_phone.path("patch_zip/") + archive)) << "to be fetched again";
        EXPECT_EQ(m_phone.read("res/map/story.txt"), "A story that goes on for long enough, part 1");
        expectNextStartWorks();
    }
}

TEST_F(BrokenOffUpdate, FullDisk) {
    fillDisks(0);
    fillDisks(1);
}
