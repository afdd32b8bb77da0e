/*
 * Lets a developer connect the game to a typed address, send a series of requests and watch the
 * log. The buttons start the work, and update follows it in each frame: it takes received data out
 * of the network manager, rebuilds the log and keeps the connect button's title in step with the
 * connection. Sending runs on a timer of its own, which counts down the requests left. Leaving the
 * scene takes the game offline if a connection was tried here.
 */
#include "devtools/data/NetworTestkLayer.h"

#include "BuildSettings.h"
#include "devtools/navigator/BaseTest.h"
#include "engine/net/QVNetworkManager.h"
#include "engine/util/QVLogger.h"
#include "engine/util/QVStringUtil.h"
#include "game/data/style/CStyle.h"
#include "game/net/TAVNetwork.h"
#include "game/net/msg/TAVMsgGetRegionInfo.h"
#include "platform/engine/control/EditBox.h"
#include "platform/engine/control/Menu.h"
#include "platform/engine/control/MenuItemLabel.h"
#include "platform/engine/control/ScrollView.h"
#include "platform/engine/draw/NineSliceSprite.h"
#include "platform/engine/text/Label.h"

using engine::EditBox;
using engine::MenuItemLabel;

namespace {

constexpr const char* kFont = "Arial";
constexpr float kFontSize = 18;

// The middle of a name, the middle of its box, and the left edge of the log, whose lines are centred
constexpr float kNameX = 40, kBoxX = 120, kLogX = 80;

bool areTimeoutEventsOn = false;  // they outlive the scene, as the connection does

const char* timeoutTitle() {
    return areTimeoutEventsOn ? "Disable timeout event" : "Enable timeout event";
}

}  // namespace

NetworTestkLayer::NetworTestkLayer() {
    setTouchEnabled(true);
    m_hostBox = addBox("IP", 620, TAV_DEVELOPMENT_SERVER);
    m_portBox = addBox("Port", 575, "13101");
    addBox("Msg", 380, "");

    engine::Menu* menu = engine::Menu::create();
    menu->setPosition(0, 0);
    m_connectItem = addItem(menu, "Connect", 530, &NetworTestkLayer::onConnectPressed);
    // The title comes from the flag, which may already be on from an earlier visit to the scene.
    m_timeoutItem = addItem(menu, timeoutTitle(), 455, &NetworTestkLayer::onTimeoutPressed);
    addItem(menu, "Send", 305, &NetworTestkLayer::onSendPressed);
    addChild(menu);

    showLog();
    scheduleUpdate();
}

NetworTestkLayer::~NetworTestkLayer() = default;

EditBox* NetworTestkLayer::addBox(const std::string& name, float y, const std::string& text) {
    constexpr engine::Size kSize{200, 30};
    constexpr engine::Point kBelowTheText{0.5F, -0.45F};
    EditBox* box = EditBox::create(kSize, engine::NineSliceSprite::create("test/buttonBackground.png"));
    box->setFont(kFont, kFontSize);
    box->setFontColor(CStyle::INK);
    box->setText(text);
    box->setPosition(kBoxX, y);
    addChild(box);
    engine::Label* label = engine::Label::create(name, kFont, kFontSize);
    label->setAnchor(kBelowTheText);  // so it stands on the box's upper edge
    label->setPosition(kNameX, y);
    addChild(label);
    return box;
}

MenuItemLabel* NetworTestkLayer::addItem(engine::Menu* menu, const char* title, float y,
                                         void (NetworTestkLayer::*press)()) {
    // The method pointer is bound to this layer, so one function can build all the items.
    MenuItemLabel* item = MenuItemLabel::create(engine::Label::create(title, kFont, kFontSize), this,
                                                [this, press](engine::Object*) { (this->*press)(); });
    item->setPosition(120, y);
    menu->addChild(item);
    return item;
}

void NetworTestkLayer::showLog() {
    constexpr float kLineSize = 20;
    constexpr size_t kLineLength = 19;
    constexpr int kBehindTheBoxes = -1;  // it is as wide as the screen
    // The list is built anew from the whole log each time, so the old one must go first or the two
    // would lie over each other. On the first call there is none.
    if (m_log) m_log->removeFromParent();
    m_log = BaseTest::createScrollStringList(QVLogger::instance()->getStringList(), kLineSize, kLineLength);
    m_log->setPosition(kLogX, 0);
    addChild(m_log, kBehindTheBoxes);
}

void NetworTestkLayer::update(float /*seconds*/) {
    QVNetworkManager* network = QVNetworkManager::instance();
    // At most one piece of data is removed in a frame, so three waiting pieces take three frames.
    // The log is rebuilt only then, not in every frame.
    if (network->hasData()) {
        network->removeFirstData();
        showLog();
    }
    // The title is touched only when the state has changed. Past this line the two values differ,
    // so flipping the stored one makes it equal to the current one.
    if (network->isConnected() == m_wasConnected) return;
    m_wasConnected = !m_wasConnected;
    m_connectItem->setString(m_wasConnected ? "Disconnect" : "Connect");
}

/// The next scenes must not send their requests to this server.
void NetworTestkLayer::onExit() {
    // When nobody pressed the connect button, the game's network is left as it was.
    if (m_hasConnected) TAVNetwork::instance()->goOffline();
    Layer::onExit();
}

void NetworTestkLayer::onConnectPressed() {
    TAVNetwork::instance()->initSocket(m_hostBox->text(), QVStringUtil::intValue(m_portBox->text().c_str()));
    // This is set whether or not the connection comes about, so onExit also ends an attempt that
    // is still under way.
    m_hasConnected = true;
    showLog();
}

void NetworTestkLayer::onTimeoutPressed() {
    QVSocketConnector* connector = QVNetworkManager::instance()->getConnector();
    // Without a connector nothing is switched, so the flag and the title stay as they are.
    if (!connector) return;
    if (areTimeoutEventsOn)
        connector->disableTimeoutEvent();
    else
        connector->enableTimeoutEvent();
    // The flag changes after the call that it selects, and before the title is read from it.
    areTimeoutEventsOn = !areTimeoutEventsOn;
    m_timeoutItem->setString(timeoutTitle());
}

void NetworTestkLayer::onSendPressed() {
    constexpr int kRequests = 100;
    constexpr float kSecond = 1;
    // A press adds to what is left. With 40 requests still to go, another press makes it 140.
    m_requestsLeft += kRequests;
    schedule("send", kSecond, [this](float) { sendNext(); });
}

void NetworTestkLayer::sendNext() {
    TAVNetwork::instance()->sendMsg(TAVMsgGetRegionInfo(), TAVNetwork::Socket);
    // The timer ends with the last request. At one request a second, a single press keeps it going
    // for about 100 seconds.
    if (--m_requestsLeft == 0) unschedule("send");
}
