/*
 * Checks the resources when the scene opens, asks the player about updates, and goes on to the
 * login. The path is verifyLocalResource, checkResource, onRespCheckRes, then possibly
 * downloadResource, which starts a worker. The worker's reports don't touch the view: they fill
 * m_news under m_mutex, and update takes the news out once a frame and shows it. An error becomes
 * a question, and agreeing to it leads back to checkResource. setDone makes update call openTitle.
 */
#include "game/view/update/NewResUpdateScene.h"

#include <algorithm>
#include <functional>
#include <utility>

#include "engine/phone/QVAndroidUtil.h"
#include "engine/phone/QVPlatform.h"
#include "engine/resource/QVResourcePatcher.h"
#include "game/data/config/TAVConfig.h"
#include "game/data/config/TAVGameCfg.h"
#include "game/net/update/ResUpdateRunnable.h"
#include "game/net/update/TAVHttpClient.h"
#include "game/net/update/TAVResLoader.h"
#include "game/view/TAVLoadingBar.h"
#include "game/view/login/SDKHelper.h"
#include "game/view/popup/PanelConfirm.h"
#include "game/view/popup/Popups.h"
#include "game/view/popup/TAVConfirmPopupView.h"
#include "game/view/scene/TAVSceneManager.h"
#include "game/view/update/PanelResUpdate.h"
#include "game/world/ResourceSetup.h"
#include "platform/engine/tree/Director.h"

using engine::log;

namespace {

/// Special answers to the check. An answer of 1 or more means that the check has worked.
enum ResultCode {
    // onRespCheckRes compares rtCode with these. An unknown value below 1 ends in the question
    // CheckAgain.
    NewClientNeeded = -100,
    GameClosed = -101,
    NewClientOffered = -102,
};

/// The tags of the questions.
enum Question {
    // A dialog brings its tag back to confrimOkPressed or confrimCancelPressed, so the numbers
    // must differ.
    StartUpdate = 1,
    AcceptClosure = 2,
    ChooseNewClient = 3,
    FetchNewClient = 4,
    CheckAgain = 5,
    UpdateAgain = 6,
    UpdateFromScratch = 8,
};

constexpr const char* kChecking = "正在检查更新...";

void quit() {
    engine::Director::instance()->end();
}

}  // namespace

NewResUpdateScene::NewResUpdateScene()
    : m_loader(TAVResLoader::instance()), m_view(PanelResUpdate::createView()) {
    // An empty panel takes the place of a layout that couldn't be made, so the methods below can
    // use m_view without a check.
    if (!m_view) m_view = engine::adopt(new PanelResUpdate);
    m_view->setProgressLayerVisible(false);
    addChild(m_view);
    m_view->setVersion(TAVConfig::RES_VERSION, 0);
    m_view->setName(kChecking);
}

NewResUpdateScene::~NewResUpdateScene() {
    // The worker has to end first, while the mutex and the news that it writes to still exist.
    cleanupPatchThread();
    // Another listener may have taken over since, and must stay.
    if (m_loader->listener() == this) m_loader->setListener(nullptr);
}

void NewResUpdateScene::onEnter() {
    TAVBaseScene::onEnter();
    verifyLocalResource();
}

void NewResUpdateScene::onExit() {
    ResourceSetup::setupResource();
    TAVBaseScene::onExit();
}

void NewResUpdateScene::update(float seconds) {
    TAVBaseScene::update(seconds);
    News news;
    {
        // The lock covers just the exchange, so a worker doesn't wait while the view changes.
        // m_sampleTime is under it because onDownload reads and resets it.
        const std::lock_guard lock(m_mutex);
        m_sampleTime += seconds;
        news = std::exchange(m_news, {});
    }
    updateUI(news);
    if (news.isDone) openTitle();
}

void NewResUpdateScene::updateUI(const News& news) {
    if (news.message) m_view->setName(*news.message);
    if (news.versions) m_view->setVersion(news.versions->current, news.versions->newest);
    if (news.progress) m_view->setProgress(*news.progress);
    if (news.size) m_view->setSizeAndSpeed(news.size->doneMB, news.size->totalMB, news.size->speed);
    if (news.error || news.verifyError || news.isDone) TAVLoadingBar::hide();
    if (news.error) ask(UpdateAgain, *news.error, "重新更新", "不更新");
    if (news.verifyError) ask(UpdateFromScratch, *news.verifyError, "下载", "不下载");
}

// ---- The steps

void NewResUpdateScene::verifyLocalResource() {
    // Version 0 stands for a phone without resources, where there is nothing to verify. An error
    // found here goes through m_news like those of the worker, so its question opens in a later
    // frame.
    const bool areInstalled = TAVConfig::RES_VERSION > 0;
    if (areInstalled && QVResourcePatcher::verifyAllResFile(TAVConfig::RES_FULLPATH) != 0)
        onVerifyError("本地资源文件损坏，请重新下载完整资源包");
    else
        checkResource();
}

void NewResUpdateScene::checkResource() {
    TAVHttpClient::instance()->requestResInfo(TAVConfig::RES_VERSION, SDKHelper::getClientVersionCode(),
                                              TAVConfig::CHANNEL_ID, TAVConfig::CP_ID, this,
                                              std::bind_front(&NewResUpdateScene::onRespCheckRes, this));
    setMessage(kChecking);
}

void NewResUpdateScene::onRespCheckRes(bool /*success*/, int /*code*/, TAVHttpRequest* request,
                                       TAVResInfo* reply) {
    log("url=%s", request->address().c_str());
    log("onRespCheckRes resInfo = %s", reply->toString().c_str());
    cleanupPatchThread();  // the worker uses the last reply
    m_reply = *reply;
    setVersion(TAVConfig::RES_VERSION, m_reply.resVersion);
    m_loader->setup(m_reply);

    const bool hasNews = !m_reply.fileList.empty();
    // A reply without files counts as a success only if there are resources to play with;
    // otherwise it ends at CheckAgain. With rtCode 1, files lead to a question unless
    // m_downloadsAtOnce is set. No files and an outdated database lead straight to
    // downloadResource, and no files with a current database to the title.
    const bool isChecked = m_reply.rtCode >= 1 && (hasNews || TAVResLoader::hasResources());
    if (isChecked && !hasNews && !TAVResLoader::isDatabaseOutdated()) {
        setDone();
    } else if (isChecked && (!hasNews || std::exchange(m_downloadsAtOnce, false))) {
        downloadResource();
    } else if (isChecked) {
        ask(StartUpdate, "有新内容需要更新", "更新", "不更新");
    } else if (m_reply.rtCode == GameClosed) {
        ask(AcceptClosure, m_reply.rtText);
    } else if (m_reply.rtCode == NewClientNeeded) {
        ask(FetchNewClient, m_reply.rtText);
    } else if (m_reply.rtCode == NewClientOffered) {
        ask(ChooseNewClient, m_reply.rtText, "下载", "不下载");
    } else {
        ask(CheckAgain, "连接服务器超时", "重试", "退出");
    }
}

void NewResUpdateScene::downloadResource() {
    log("Download Resource");
    // Set before the worker starts, so that no early report is lost.
    m_loader->setListener(this);
    setupPatchThread();
    m_view->setProgressLayerVisible(true);
}

void NewResUpdateScene::setupPatchThread() {
    cleanupPatchThread();
    TAVConfig::FREE_SPACE = QVPlatform::getFreeSpace();  // a worker can't ask the phone
    TAVLoadingBar::show();
    m_worker = std::jthread([](const std::stop_token& stop) { ResUpdateRunnable().run(stop); });
}

void NewResUpdateScene::cleanupPatchThread() {
    // Assigning an empty std::jthread asks the running one to stop and waits for its end. So this
    // must not be called with m_mutex held: the worker may be waiting for the mutex in a report,
    // and both would hang.
    m_worker = {};
}

void NewResUpdateScene::gotoDownloadClient() {
    const std::string& url = m_reply.clientDownloadURL;
    log("gotoDownloadClient, url=%s", url.c_str());
    if (url.empty()) return;
    log("goto Android Browser, url=%s", url.c_str());
    QVAndroidUtil::openURL(url);
}

// Called from update, not from the worker's onComplete, so the scene changes in the thread that
// draws it.
void NewResUpdateScene::openTitle() {
    ResourceSetup::setupResReader();
    TAVGameCfg::init();
    TAVSceneManager::gotoLogin();
}

// ---- Questions

void NewResUpdateScene::ask(int question, const std::string& text, const char* ok, const char* cancel) {
    // Without a cancel text the dialog has one button. A null ok text leaves the dialog's own text
    // in place.
    const bool twoButtons = cancel != nullptr;
    TAVConfirmPopupView* dialog =
        Popups::showConfirm(this, question, text, !Popups::kHasCloseButton, twoButtons, !Popups::kRed, this);
    dialog->setMustBeAnswered();
    if (ok) dialog->setOkText(ok);
    if (cancel) dialog->setCancelText(cancel);
}

void NewResUpdateScene::confrimOkPressed(PanelConfirm* dialog) {
    log("TAG=%d", dialog->tag());
    switch (dialog->tag()) {
        case StartUpdate:
            downloadResource();
            break;
        case AcceptClosure:
            quit();
            break;
        case ChooseNewClient:
        case FetchNewClient:
            gotoDownloadClient();
            checkResource();  // asks again: the player may come back without the new client
            break;
        case CheckAgain:
        case UpdateAgain:
            checkResource();
            break;
        case UpdateFromScratch:
            // The player has just agreed, so onRespCheckRes starts the download of the listed
            // files without another question, and clears the flag as it does so. Version 0 makes
            // the request look like that of a phone without resources.
            m_downloadsAtOnce = true;
            TAVConfig::RES_VERSION = 0;
            checkResource();
            break;
        default:
            break;
    }
}

void NewResUpdateScene::confrimCancelPressed(PanelConfirm* dialog) {
    // This is the one refusal that lets the player go on, with the client that is already there.
    if (dialog->tag() == ChooseNewClient)
        downloadResource();
    else
        quit();
}

// ---- What the worker reports

void NewResUpdateScene::onError(const char* text) {
    const std::lock_guard lock(m_mutex);
    m_news.error = text;
}

void NewResUpdateScene::onVerifyError(const char* text) {
    const std::lock_guard lock(m_mutex);
    m_news.verifyError = text;
}

void NewResUpdateScene::onDownloadStart(const std::string& path) {
    // For a path without a slash, rfind gives npos, and adding 1 makes it 0, so the whole path is
    // shown. setMessage takes m_mutex itself and so must come before the lock below.
    setMessage("下载: " + path.substr(path.rfind('/') + 1));
    const std::lock_guard lock(m_mutex);
    m_sampled.reset();
}

void NewResUpdateScene::onDownload(const std::string& /*name*/, unsigned long total, unsigned long done) {
    constexpr float kSampleSeconds = 1;
    constexpr float kKilobyte = 1 << 10;
    constexpr float kMegabyte = 1 << 20;
    constexpr float kMostPercent = 1e9F;  // a number can't hold much more
    const auto there = static_cast<float>(done);
    const auto whole = static_cast<float>(std::max(total, 1UL));  // 0 before the server has said it
    const std::lock_guard lock(m_mutex);
    // While total is 0, whole is 1: 50,000,000 bytes would give 5e9 percent, more than an int
    // holds, and are cut to 1e9.
    m_news.progress = static_cast<int>(std::min(there / whole * 100, kMostPercent));
    if (!m_sampled) m_sampled = there;  // bytes from an earlier run don't count for the speed
    if (m_sampleTime <= kSampleSeconds) return;
    // 3 MB in 1.5 seconds give 3072 / 1.5 = 2048 KB per second. The return above keeps the divisor
    // greater than 1.
    const auto speed = static_cast<int>((there - *m_sampled) / kKilobyte / m_sampleTime);
    m_news.size = {there / kMegabyte, whole / kMegabyte, speed};
    m_sampled = there;
    m_sampleTime = 0;
}

void NewResUpdateScene::onDownloadComplete(const std::string& /*path*/) {
    setMessage("下载完成");
}

void NewResUpdateScene::onPatchStart(const std::string& /*path*/) {
    setMessage("正在更新数据...");
}

void NewResUpdateScene::onPatchComplete(const std::string& /*path*/) {
    // Read again after each patch, so the view shows the installed version coming closer to the
    // newest one.
    setVersion(TAVConfig::refreshResVersion(), m_reply.resVersion);
}

void NewResUpdateScene::onSetupDBStart() {
    log("database start");
}

void NewResUpdateScene::onSetupDBComplete() {
    log("database complete");
}

void NewResUpdateScene::onComplete() {
    log("resource is updated!");
    setMessage("更新完毕");
    setVersion(TAVConfig::refreshResVersion(), m_reply.resVersion);
    // Comes last, because isDone makes update leave the scene: a text or version set after it
    // might not be shown any more.
    setDone();
}

// ---- News for the next frame

void NewResUpdateScene::setMessage(const std::string& text) {
    const std::lock_guard lock(m_mutex);
    // A second text before the next frame replaces the first, so the message of a very short step
    // may not be seen.
    m_news.message = text;
}

void NewResUpdateScene::setVersion(int current, int newest) {
    const std::lock_guard lock(m_mutex);
    m_news.versions = {current, newest};
}

void NewResUpdateScene::setDone() {
    const std::lock_guard lock(m_mutex);
    m_news.isDone = true;
}
