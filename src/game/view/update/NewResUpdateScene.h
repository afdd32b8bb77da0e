#pragma once

#include <mutex>
#include <optional>
#include <string>
#include <thread>

#include "game/data/login/TAVResInfo.h"
#include "game/net/update/TAVResLoaderListener.h"
#include "game/view/popup/PanelConfirmListener.h"
#include "game/view/scene/TAVBaseScene.h"

class PanelResUpdate;
class TAVHttpRequest;
class TAVResLoader;

/// The first scene at every start. It checks the installed resources, asks the server for newer ones,
/// downloads them if the player agrees, and opens the title.
///
/// A worker thread updates the resource files. There is never more than one worker. Its reports wait for the
/// next frame, which shows them and decides what comes next.
class NewResUpdateScene : public TAVBaseScene, public TAVResLoaderListener, public PanelConfirmListener {
public:
    NewResUpdateScene();
    ~NewResUpdateScene() override;

    void onEnter() override;
    void onExit() override;
    void update(float seconds) override;

    // The steps, in their order
    void verifyLocalResource();
    void checkResource();
    void onRespCheckRes(bool success, int code, TAVHttpRequest* request, TAVResInfo* reply);
    void downloadResource();
    void gotoDownloadClient();  ///< In the system's browser.

    // The answers to questions
    void confrimOkPressed(PanelConfirm* dialog) override;
    void confrimCancelPressed(PanelConfirm* dialog) override;

    // What the worker reports
    void onError(const char* text) override;
    void onVerifyError(const char* text) override;
    void onDownloadStart(const std::string& path) override;
    void onDownload(const std::string& name, unsigned long total, unsigned long done) override;
    void onDownloadComplete(const std::string& path) override;
    void onPatchStart(const std::string& path) override;
    void onPatchComplete(const std::string& path) override;
    void onSetupDBStart() override;
    void onSetupDBComplete() override;
    void onComplete() override;

private:
    struct Versions {
        int current;
        int newest;
    };
    struct Amount {
        float doneMB;
        float totalMB;
        int speed;  // KiB a second
    };
    /// What has happened since the last frame.
    struct News {
        std::optional<std::string> message;
        std::optional<Versions> versions;
        std::optional<int> progress;
        std::optional<Amount> size;
        std::optional<std::string> error;
        std::optional<std::string> verifyError;
        bool isDone = false;
    };

    // From any thread
    void setMessage(const std::string& text);
    void setVersion(int current, int newest);
    void setDone();

    void updateUI(const News& news);
    void ask(int question, const std::string& text, const char* ok = nullptr, const char* cancel = nullptr);
    void openTitle();
    void setupPatchThread();
    void cleanupPatchThread();

    const engine::Ref<TAVResLoader> m_loader;
    engine::Ref<PanelResUpdate> m_view;
    TAVResInfo m_reply;  ///< Of the last check.
    bool m_downloadsAtOnce = false;

    std::mutex m_mutex;  // guards the members below, except m_worker
    News m_news;
    std::optional<float> m_sampled;  // bytes at the last measurement of the speed; empty for a new archive
    float m_sampleTime = 0;          // seconds since then

    std::jthread m_worker;
};
