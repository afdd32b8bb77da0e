/*
 * Lets the player put together a character and reports it to the listener. The state is m_job,
 * m_sex and the text of the name box; the buttons change it, and setJob and setSex then redraw
 * what depends on it. Jobs count from 1 to 4, while the arrays are indexed from 0, hence the "job
 * - 1" throughout. The server request is left to the listener, which reads the choice through the
 * getters.
 */
#include "game/view/login/PanelcreatePlayerNew.h"

#include "game/data/tables/NameManager.h"
#include "game/view/player/TAVInterRestrictionView.h"
#include "game/view/popup/Popups.h"
#include "game/view/widget/Pictures.h"
#include "game/view/widget/Texts.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/control/EditBox.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/draw/TextureCache.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/ColorLayer.h"

using engine::Weak;

const LayoutBindings<PanelcreatePlayerNew> PanelcreatePlayerNew::s_bindings = {
    members("but_job%d", 1, &PanelcreatePlayerNew::m_jobButtons),
    member("but_male", &PanelcreatePlayerNew::m_maleButton),
    member("but_female", &PanelcreatePlayerNew::m_femaleButton),
    member("job_info", &PanelcreatePlayerNew::m_jobInfo),
    member("job_desc", &PanelcreatePlayerNew::m_jobDesc),
    picture("img_male1", MALE, 1, &Pictures::plain),
    picture("img_male2", MALE, 2, &Pictures::plain),
    picture("img_male3", MALE, 3, &Pictures::plain),
    picture("img_male4", MALE, 4, &Pictures::plain),
    picture("img_male1_d", MALE, 1, &Pictures::dimmed),
    picture("img_male2_d", MALE, 2, &Pictures::dimmed),
    picture("img_male3_d", MALE, 3, &Pictures::dimmed),
    picture("img_male4_d", MALE, 4, &Pictures::dimmed),
    picture("img_female1", FEMALE, 1, &Pictures::plain),
    picture("img_female2", FEMALE, 2, &Pictures::plain),
    picture("img_female3", FEMALE, 3, &Pictures::plain),
    picture("img_female4", FEMALE, 4, &Pictures::plain),
    picture("img_female1_d", FEMALE, 1, &Pictures::dimmed),
    picture("img_female2_d", FEMALE, 2, &Pictures::dimmed),
    picture("img_female3_d", FEMALE, 3, &Pictures::dimmed),
    picture("img_female4_d", FEMALE, 4, &Pictures::dimmed),
    member("layerName", &PanelcreatePlayerNew::m_layerName),
    handler("onCreatePressed", &PanelcreatePlayerNew::onCreatePressed),
    handler("onClosePressed", &PanelcreatePlayerNew::onClosePressed),
    handler("onJobPressed", &PanelcreatePlayerNew::onJobPressed),
    handler("onSexPressed", &PanelcreatePlayerNew::onSexPressed),
    handler("onRandomPressed", &PanelcreatePlayerNew::onRandomPressed),
    handler("onRestrictionPressed", &PanelcreatePlayerNew::onRestrictionPressed),
};

namespace {

// In the order of the jobs, with job 1 at index 0. There must be one text for each of the JOBS,
// since setJobInfo doesn't check the index.
const char* const kJobDescriptions[] = {
    "将肉体锻炼至最强，近身攻击和防御无人可比。",
    "将东方哲学思想融入技能之中，速度奇快，技能多变。",
    "操控魔法的能手，太注重精神的锻炼，因此体质非常弱小。",
    "在与野兽的搏斗中成长，远程攻击无人能出其右。",
};

}  // namespace

// Makes a binding that stores a sprite in the table of pictures. For example, "img_female3_d" with
// FEMALE and job 3 ends up in m_pictures[1][2].dimmed.
LayoutBinding<PanelcreatePlayerNew> PanelcreatePlayerNew::picture(const char* name, int sex, int job,
                                                                  Weak<engine::Sprite> Pictures::*which) {
    return {name,
            [=](PanelcreatePlayerNew& view, engine::Node* node) {
                auto* sprite = dynamic_cast<engine::Sprite*>(node);
                view.m_pictures[sex][job - 1].*which = sprite;
                // False tells the caller that the node is missing or isn't a sprite. The slot is
                // then null, and setSex skips it.
                return sprite != nullptr;
            },
            {}};
}

// Draws the defaults, job 1 and female, before the player touches anything. The name box has to
// exist before onRandomPressed, which would otherwise have nowhere to put the first name.
void PanelcreatePlayerNew::onLoadCompleted() {
    setJob();
    setSex();
    addNameBox();
    Texts::setLabelTTFStroke(m_jobInfo, {0, 0, 0}, 1.5f);
    onRandomPressed();
}

void PanelcreatePlayerNew::onEnter() {
    LayoutView::onEnter();
    // Makes the view take part in touches, so that onTouchBegan can claim them.
    setTouchEnabled(true);
}

void PanelcreatePlayerNew::addNameBox() {
    if (!m_layerName) return;
    const engine::Size size = m_layerName->contentSize();
    m_nameBox = Texts::createEditBox("请输入名字(7个中文字)", TAVTextSize::Normal, size);
    // The middle of the layer: a layer of 200 by 40 puts the box at (100, 20).
    m_nameBox->setPosition({size.width / 2, size.height / 2});
    m_layerName->addChild(m_nameBox);
    // The layer only marks the place and size of the box, so its own colour is hidden.
    m_layerName->setOpacity(0);
}

// Sets every button, not just the pressed one, so that exactly the chosen job is highlighted.
void PanelcreatePlayerNew::setJob() {
    for (int job = 1; job <= JOBS; ++job) {
        if (m_jobButtons[job - 1]) m_jobButtons[job - 1]->setHighlighted(job == m_job);
    }
    setJobInfo();
}

void PanelcreatePlayerNew::setJobInfo() {
    if (m_jobDesc) {
        // Job 3 loads job_desc3.png and takes the text at index 2.
        const std::string path =
            engine::formatted("game/gui/panelResources/login/job_desc%d.png", static_cast<int>(m_job));
        m_jobDesc->setTexture(engine::TextureCache::instance()->load(path));
    }
    if (m_jobInfo) m_jobInfo->setString(kJobDescriptions[m_job - 1]);
}

// Goes through all 16 pictures and leaves two visible. With job 2 and male these are
// m_pictures[0][1].plain and m_pictures[1][1].dimmed: the chosen character, and the other sex of
// the same job.
void PanelcreatePlayerNew::setSex() {
    for (int sex : {MALE, FEMALE}) {
        for (int job = 1; job <= JOBS; ++job) {
            const Pictures& pictures = m_pictures[sex][job - 1];
            if (pictures.plain) pictures.plain->setVisible(job == m_job && sex == m_sex);
            if (pictures.dimmed) pictures.dimmed->setVisible(job == m_job && sex != m_sex);
        }
    }
}

std::string PanelcreatePlayerNew::getName() const {
    return m_nameBox ? m_nameBox->text() : "";
}

void PanelcreatePlayerNew::onCreatePressed() {
    engine::log("onCreatePressed");
    if (m_listener) m_listener->onCreatePlayerPressed(this);
}

void PanelcreatePlayerNew::onClosePressed() {
    engine::log("onClosePressed");
    if (m_listener) m_listener->onCreatePlayerViewClose();
}

void PanelcreatePlayerNew::onJobPressed(engine::Object* sender) {
    for (int job = 1; job <= JOBS; ++job) {
        if (sender == m_jobButtons[job - 1].get()) m_job = static_cast<int8_t>(job);
    }
    setJob();
    // The pictures depend on the job as well as on the sex, so both have to be redrawn. The name
    // stays.
    setSex();
}

void PanelcreatePlayerNew::onSexPressed(engine::Object* sender) {
    // Any sender other than the male button counts as female.
    m_sex = sender == m_maleButton.get() ? MALE : FEMALE;
    setSex();
    // Names are drawn by sex, so a new one is needed. It replaces whatever the player has typed.
    onRandomPressed();
}

void PanelcreatePlayerNew::onRandomPressed() {
    if (m_nameBox) m_nameBox->setText(NameManager::instance()->getRandomName(m_sex == MALE));
}

void PanelcreatePlayerNew::onRestrictionPressed() {
    Popups::open(TAVInterRestrictionView::create());
}
