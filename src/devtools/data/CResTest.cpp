/*
 * Shows what the resource lookup returns for ranges of ids, one range for each menu item. The
 * display layer is made before the menu, as the items draw into it. Most items collect the
 * textures that exist and give them to a helper that lays them out, while the jobs are placed one
 * by one. Ids without a picture are skipped, so a gap in the resources doesn't stop the rest.
 */
#include "devtools/data/CResTest.h"

#include "devtools/TestHelper.h"
#include "devtools/mock/TAVMock.h"
#include "engine/util/VisibleRect.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/style/CRes.h"
#include "game/world/CPlayer.h"
#include "game/world/CWorld.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/draw/Texture.h"
#include "platform/engine/tree/ColorLayer.h"

using engine::log;
using engine::Sprite;
using engine::Texture;

CResTest::CResTest() {
    // These fix the second argument, so that both lookups fit the function of one id that
    // showIcons takes.
    const auto bagIcon = [](int id) { return CRes::getBagIconTexture(id, false); };
    const auto skillIcon = [](int id) { return CRes::getSkillIconTexture(id, false); };
    createDisplayLayer();
    // The icon items copy the two lambdas above, because those locals are gone when an item is
    // pressed. The other items need only this.
    createTestMenu({
        {"Job", [this] { showJobs(); }},
        {"MugshotID", [this] { showPortraits(); }},
        {"Mugshot", [this] { showOwnPortraits(); }},
        {"DialogIcon", [this] { showDialogIcons(); }},
        {"BagIcon", [=, this] { showIcons(1, 122, bagIcon); }},
        {"SkillIcon", [=, this] { showIcons(1, 1702, skillIcon); }},
        {"BattleIcon", [this] { showIcons(0, 8, CRes::getBattleTypeTexture); }},
        {"AttackIcon", [this] { showIcons(23, 25, CRes::getBattleTypeTexture); }},
        {"UseCode", [] {}},
    });
}

void CResTest::subTestSelected(const std::string& tag) {
    log("stringTag=%s", tag.c_str());
    BaseTest::subTestSelected(tag);
}

void CResTest::showJobs() {
    constexpr float kGap = 50;
    float y = VisibleRect::bottom().y + 20;
    for (int job = 1; job <= 4; job++) {
        Sprite* sprite = Sprite::create(CRes::getJobTexture(job));
        // A job without a sprite is skipped before y changes, so the next one takes its place.
        if (!sprite) continue;
        y += sprite->contentSize().height / 2 + kGap;
        sprite->setPosition(VisibleRect::center().x, y);
        addChildToDisplay(sprite);
    }
}

void CResTest::showPortraits() {
    std::vector<Texture*> portraits;
    // Both ends count, so 28 ids are tried. A missing one is logged with its id, because the
    // finished picture doesn't show which one was left out.
    for (int id = 0; id <= 27; id++) {
        if (Texture* portrait = CRes::getMugshotTextureWithID(id))
            portraits.push_back(portrait);
        else
            log("No texture for mugshot=%d", id);
    }
    TestHelper::drawTextureArray(getDisplayLayer(), portraits);
}

/// The own player's portrait, for each sex and job.
void CResTest::showOwnPortraits() {
    constexpr int kOwnPlayer = 1;
    // The world must be set up first, as the player whose data is changed below comes from it.
    TAVMock::setupWorld();
    TAVPlayer* player = CWorld::instance()->getMyPlayer()->getPlayerData();
    std::vector<Texture*> portraits;
    for (const int sex : {TAVMock::Male, TAVMock::Female}) {
        for (int job = 1; job <= 4; job++) {
            // The lookup gets only the player's id, not a job or sex, so both are written into the
            // player before each call. Two sexes with four jobs make up to eight portraits, the
            // male ones first. Afterwards the player keeps the last pair, female with job 4.
            player->set(TAVAttrID::Job, job);
            player->set(TAVAttrID::Sex, sex);
            if (Texture* portrait = CRes::getMugshotTexture(kOwnPlayer))
                portraits.push_back(portrait);
            else
                log("No texture for job=%d sex=%d", job, sex);
        }
    }
    TestHelper::drawTextureArray(getDisplayLayer(), portraits);
}

void CResTest::showDialogIcons() {
    std::vector<Texture*> icons;
    // Kinds 0 to 6 are tried, and a missing icon is left out without a line in the log.
    for (int kind = 0; kind <= 6; kind++)
        if (Texture* icon = CRes::getDialogIconTexture(kind)) icons.push_back(icon);
    TestHelper::drawTextureArray(getDisplayLayer(), icons);
}

void CResTest::showIcons(int first, int last, const std::function<Texture*(int id)>& textureOf) {
    // The layout helper used here takes nodes, so each texture is wrapped in a sprite. A range
    // from 23 to 25 asks for three textures, and an empty result simply adds no sprite.
    std::vector<engine::Node*> icons;
    for (int id = first; id <= last; id++)
        if (Texture* texture = textureOf(id)) icons.push_back(Sprite::create(texture));
    TestHelper::showNodeArray(getDisplayLayer(), icons);
}
