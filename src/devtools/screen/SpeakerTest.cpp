/*
 * Opens the speaker banner on the scene, and queues three lines for it to play.
 */
#include "devtools/screen/SpeakerTest.h"

#include "game/view/PanelSpeaker.h"
#include "game/world/chat/SpeakerMgr.h"

SpeakerTest::SpeakerTest() {
    createTestMenu({
        {"SpeakerView", [this] { openBanner(); }},
        {"play", [this] { play(); }},
    });
}

void SpeakerTest::openBanner() {
    // A banner from an earlier click goes first, so the scene has one at most.
    if (m_banner) m_banner->removeFromParent();
    m_banner = PanelSpeaker::createView();
    if (m_banner) addChild(m_banner);
}

void SpeakerTest::play() {
    for (const char* text :
         {"自20世纪60年代机器臂步入汽车生产线", "机器人已在愈来愈多的领域替代人类成为主要劳动力",
          "无可置疑，机器劳力有益于产能和经济的提升"})
        SpeakerMgr::instance()->addSpeakerContent(text);
    // The lines are queued even when no banner is open.
    if (m_banner) m_banner->play();
}
