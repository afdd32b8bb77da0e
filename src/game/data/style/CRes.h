#pragma once

#include <string>

namespace engine {
class Texture;
}

/// The pictures for the game's ids. A texture belongs to the cache; it is null where the picture is missing
/// and nothing stands in for it. What stands in is the default icon.
class CRes {
public:
    // Jobs and portraits
    static std::string getJobFilename(int job);
    static engine::Texture* getJobTexture(int job);
    static engine::Texture* getMugshotTexture(int id);  ///< 1 is the own player, whatever they look like.
    static engine::Texture* getMugshotTextureWithID(int id);
    static engine::Texture* getMugshotTextureWithJobSex(int job, int sex);

    // Files of what items and skills look like; they may be missing
    static std::string getItemFrameFile(int quality);
    static std::string getBagIconFile(int icon);
    static std::string getSkillIconFile(int icon);
    static std::string getTeamMarkFile(bool isLeader);

    // Icons, with the default one in their place if wanted
    static engine::Texture* getBagIconTexture(int icon, bool useDefault = true);
    static engine::Texture* getSkillIconTexture(int id, bool useDefault = true);
    static engine::Texture* getBattleTypeTexture(int kind);  ///< Of a battle command, 1 to 7.
    static engine::Texture* getAttackTypeTexture(int type);  ///< An AttackType.
    static engine::Texture* getUseCodeTexture(int code);     ///< 2: the wrong weapon.
    /// One of the four above: 0 bag, 1 skill, 2 command, 3 attack. Null for other categories.
    static engine::Texture* getIconTexture(int category, int id);

    // Conversations and hints
    static std::string getDialogIconFile(int kind);
    static engine::Texture* getDialogIconTexture(int kind);
    static engine::Texture* getHintBgTexture();
};
