/*
 * Turns the game's ids into picture files and loads them through the texture cache. The file
 * functions only build paths and don't check that a picture exists. The texture functions load
 * such a path, and some of them put the default icon in place of a missing picture. The own
 * player's portrait depends on his current record, and the dialog icons take their files from
 * CStyle.
 */
#include "game/data/style/CRes.h"

#include "game/data/player/AttackType.h"
#include "game/data/player/OwnCharacter.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/style/CStyle.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/draw/TextureCache.h"

using engine::formatted;
using engine::Texture;

namespace {

const std::string kFolder = "game/gui/panelResources/";

Texture* load(const std::string& file) {
    return engine::TextureCache::instance()->load(file);
}

Texture* textureOf(const std::string& name) {
    return load(kFolder + name);
}

// The default icon is loaded only when needed; if its file is missing as well, the result is still
// null.
Texture* orDefault(Texture* texture) {
    return texture ? texture : textureOf("misc/default_icon.png");
}

// An empty name means that there is no picture for the id, and it leads to the default icon
// without a load of the bare folder path.
Texture* textureOrDefault(const std::string& name) {
    return orDefault(name.empty() ? nullptr : textureOf(name));
}

}  // namespace

std::string CRes::getJobFilename(int job) {
    static constexpr const char* kJobs[] = {"unknow", "warrior", "kungfufighter", "sorcerer", "hunter"};
    // Entry 0 serves every job outside 1 to 4: job 2 gives icon_kungfufighter.png, job 7 gives
    // icon_unknow.png.
    const bool isKnown = job >= 1 && job <= 4;
    return kFolder + "job/icon_" + kJobs[isKnown ? job : 0] + ".png";
}

Texture* CRes::getJobTexture(int job) {
    return load(getJobFilename(job));
}

Texture* CRes::getMugshotTexture(int id) {
    constexpr int kOwnPlayer = 1;
    if (id != kOwnPlayer) return getMugshotTextureWithID(id);
    // Without a record of the own player there is no job or sex to go by, so portrait 0 is used.
    const TAVPlayer* player = OwnCharacter::record();
    return player ? getMugshotTextureWithJobSex(player->getJob(), player->getSex())
                  : getMugshotTextureWithID(0);
}

Texture* CRes::getMugshotTextureWithID(int id) {
    return textureOf(formatted("mugshot/head_%d.png", id));
}

Texture* CRes::getMugshotTextureWithJobSex(int job, int sex) {
    // Each job has two neighbouring portraits, for sex 0 and 1: job 3 with sex 1 gives 3 * 2 + 1,
    // so head_7.png.
    return getMugshotTextureWithID(job * 2 + sex);
}

std::string CRes::getItemFrameFile(int quality) {
    return kFolder + formatted("item_frame/item_bg_%d.png", quality);
}

std::string CRes::getBagIconFile(int icon) {
    return kFolder + formatted("item_icon/item_%d.png", icon);
}

std::string CRes::getSkillIconFile(int icon) {
    return kFolder + formatted("skill_icon/skill_%d.png", icon);
}

std::string CRes::getTeamMarkFile(bool isLeader) {
    return kFolder + (isLeader ? "icon/word_captain.png" : "icon/word_teammate.png");
}

Texture* CRes::getBagIconTexture(int icon, bool useDefault) {
    Texture* texture = load(getBagIconFile(icon));
    // Without the default, null tells the caller that the icon is missing.
    return useDefault ? orDefault(texture) : texture;
}

Texture* CRes::getSkillIconTexture(int id, bool useDefault) {
    Texture* texture = load(getSkillIconFile(id));
    return useDefault ? orDefault(texture) : texture;
}

Texture* CRes::getBattleTypeTexture(int kind) {
    static constexpr const char* kCommands[] = {"action1", "skillist1", "bag1", "seize1",
                                                "attck1",  "defense1",  "flee1"};
    const bool isKnown = kind >= 1 && kind <= 7;
    // Kinds start at 1 and the array at 0: kind 1 gives icon_action1.png and kind 7
    // icon_flee1.png, while 0 or 8 gives the default icon.
    return textureOrDefault(isKnown ? formatted("battle/icon_%s.png", kCommands[kind - 1]) : "");
}

Texture* CRes::getAttackTypeTexture(int type) {
    if (type == MeleeAttack) return textureOrDefault("icon/icon_attack_sword.png");
    if (type == MagicAttack) return textureOrDefault("icon/icon_attack_magic.png");
    return textureOrDefault("");
}

Texture* CRes::getUseCodeTexture(int code) {
    // Codes other than 2 give the default icon, not null.
    return textureOrDefault(code == 2 ? "battle/word_wrongweapon.png" : "");
}

Texture* CRes::getIconTexture(int category, int id) {
    // Within a known category, an unknown id still gives the default icon; only an unknown
    // category gives null at once.
    switch (category) {
        case 0:
            return getBagIconTexture(id);
        case 1:
            return getSkillIconTexture(id);
        case 2:
            return getBattleTypeTexture(id);
        case 3:
            return getAttackTypeTexture(id);
        default:
            return nullptr;
    }
}

std::string CRes::getDialogIconFile(int kind) {
    const CStyle* style = CStyle::instance();
    // The kinds don't follow the numbers in the sign names: kind 3 is sign 2, kind 4 is sign 0.
    // Unlisted kinds get the chat icon.
    switch (kind) {
        case 1:
            return style->shopIcon;
        case 2:
            return style->battleIcon;
        case 3:
            return style->questSign2Icon;
        case 4:
            return style->questSign0Icon;
        case 5:
            return style->questSign4Icon;
        case 6:
            return style->questSign5Icon;
        default:
            return style->chatIcon;
    }
}

Texture* CRes::getDialogIconTexture(int kind) {
    // The style's path is used as it is, without kFolder, and a missing picture gives null.
    return load(getDialogIconFile(kind));
}

Texture* CRes::getHintBgTexture() {
    return textureOf("misc/bg_hintnum34.png");
}
