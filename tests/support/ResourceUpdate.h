/*
 * Runs the update of a phone's resources against a server on this machine. UpdateServer packs
 * three small versions and the patches between them, and serves them from a temporary world
 * folder. The fixture gives each test its own PhoneFolder and points the client at that server. A
 * test can call install() for an old version, order trouble through the spoil methods, then call
 * start(), wait for the title and check the phone with expectNewest().
 */
#pragma once

#include <gtest/gtest.h>
#include <zlib.h>

#include <filesystem>
#include <memory>

#include "engine/resource/QVResourcePatcher.h"
#include "game/data/config/TAVConfig.h"
#include "game/net/update/TAVHttpClient.h"
#include "game/view/update/NewResUpdateScene.h"
#include "platform/engine/base/Files.h"
#include "platform/engine/phone/JavaSide.h"
#include "services/Services.h"
#include "tests/support/PhoneFolder.h"
#include "tests/support/Screen.h"
#include "tests/support/TemporaryFolder.h"
#include "tools/pack/ResourceFolder.h"
#include "tools/pack/Updates.h"

/// A server with version 3 of some small resources, and with the patches from version 1 to 2 and from 2 to 3.
class UpdateServer {
public:
    static constexpr int kNewest = 3;

    // Built at the first call and then shared by the tests of the program, so the packing happens
    // once.
    static UpdateServer& instance() {
        static UpdateServer server;
        return server;
    }

    std::string folderOf(int version) const { return m_folder.path("version" + std::to_string(version)); }
    std::string package() const { return m_folder.path("world/package"); }  ///< Layouts, but no pictures.
    std::string patch(const std::string& name) const { return m_folder.read("world/patches/" + name); }

    std::string checkUrl() const { return m_services->checkResUrl(); }
    std::string patchUrl() const {
        return "http://127.0.0.1:" + std::to_string(m_services->webPort()) + "/patch";
    }
    void spoilCheck(const services::Trouble& trouble, int times = 1) {
        m_services->order(trouble, "/res/check", times);
    }
    void spoilDownload(const services::Trouble& trouble, int times = 1) {
        m_services->order(trouble, "/patch/", times);
    }

private:
    UpdateServer() {
        std::filesystem::create_directories(m_folder.path("world/patches"));
        std::filesystem::create_directories(m_folder.path("world/package"));
        // Goes upwards, as each patch needs the folder of the version before it.
        for (int version = 1; version <= kNewest; ++version) packVersion(version);
        std::filesystem::copy(folderOf(kNewest), m_folder.path("world/res"),
                              std::filesystem::copy_options::recursive);
        pack::writeFullPackage(folderOf(kNewest), m_folder.path("world/package/res_c_3.zip"));
        // The target is absolute, because a relative one would be looked up from the link's own
        // folder. It depends on the working directory, which must hold resources/game.
        std::filesystem::create_directory_symlink(std::filesystem::absolute("resources/game"),
                                                  m_folder.path("world/package/game"));
        m_services = std::make_unique<services::Services>(
            services::Services::Settings{.world = m_folder.path("world")});
    }

    void packVersion(int version) const {
        const std::string number = std::to_string(version), before = std::to_string(version - 1);
        const std::string folder = "version" + number + "/";
        m_folder.write(folder + "map/story.txt", "A story that goes on for long enough, part " + number);
        // From version 1 to 2, only1 disappears and only2 is new, so the folders differ by more
        // than changed contents.
        m_folder.write(folder + "only" + number, number);
        m_folder.write(folder + "table.db", "tables of version " + number);
        const gzFile packed = gzopen(m_folder.path(folder + "packed.gz").c_str(), "wb1");
        gzputs(packed, ("A packed text that goes on for long enough, part " + number).c_str());
        // Closing writes out what zlib still buffers, so the file is whole before the folder is
        // sealed.
        gzclose(packed);
        pack::sealResources(m_folder.path(folder), version);
        // Version 1 has nothing before it. Version 3 goes on to write res_p_2_3.zip.
        if (version == 1) return;
        pack::writePatch(folderOf(version - 1), folderOf(version),
                         m_folder.path("world/patches/res_p_" + before + "_" + number + ".zip"));
    }

    const TemporaryFolder m_folder;
    // Declared after the folder, so that the services end before it does.
    std::unique_ptr<services::Services> m_services;
};

/// A phone that gets its resources from the server.
class ResourceUpdate : public testing::Test {
protected:
    static constexpr int kNewest = UpdateServer::kNewest;

    static void SetUpTestSuite() { ASSERT_TRUE(engine::JavaSide::start()); }

    ResourceUpdate() {
        engine::TestDriver::start(480, 800, engine::Window::Kind::NoGl);
        engine::Files::setPackageRoot(UpdateServer::instance().package());
        TAVConfig::CHECK_RES_URL = UpdateServer::instance().checkUrl();
        TAVHttpClient::instance()->setupURL();
    }
    // Runs before m_phone is destroyed, so the director is reset while the phone's folder and
    // paths still exist.
    ~ResourceUpdate() override {
        engine::Director::instance()->reset();
        engine::Files::setPackageRoot(".");
    }

    // Meant for an empty phone: the copy has no option to overwrite, so a second version on top
    // would throw.
    void install(int version) const {
        std::filesystem::copy(UpdateServer::instance().folderOf(version), m_phone.path("res"),
                              std::filesystem::copy_options::recursive);
        // The table at DB_FILE_RUNTIME starts out old too, so expectNewest() can tell whether the
        // update has reached it.
        std::filesystem::copy(m_phone.path("res/table.db"), m_phone.path("res/table_read.db"));
    }

    // Another Scene should derive from NewResUpdateScene, as isOver() is true at once for a class
    // that doesn't.
    template <class Scene = NewResUpdateScene>
    static void start() {
        TAVConfig::refreshResVersion();
        engine::Director::instance()->reset();
        engine::Director::instance()->runFirstScene(engine::adopt(new Scene));
        engine::TestDriver::frame();
    }

    static bool isOver() {
        return !dynamic_cast<NewResUpdateScene*>(engine::Director::instance()->runningScene());
    }
    static void waitForTitle() { Screen::waitUntil(isOver, "the title"); }

    void expectNewest() const {
        EXPECT_EQ(TAVConfig::RES_VERSION, kNewest);
        EXPECT_EQ(QVResourcePatcher::verifyAllResFile(TAVConfig::RES_FULLPATH), 0);
        EXPECT_EQ(m_phone.read("res/map/story.txt"), "A story that goes on for long enough, part 3");
        EXPECT_EQ(m_phone.read("res/table_read.db"), "tables of version 3");
    }

    const PhoneFolder m_phone;
};
