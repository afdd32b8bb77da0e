#pragma once

#include <string>

namespace engine {
class Texture;
}

/// The pictures for the game's ids. The textures belong to the texture cache. A texture is null when its
/// picture is missing, unless the function then returns the default icon.
class CRes {
public:
    // Jobs and portraits
    static std::string getJobFilename(int job);
    static engine::Texture* getJobTexture(int job);
    static engine::Texture* getMugshotTexture(int id);  ///< 1 is the own player.
    static engine::Texture* getMugshotTextureWithID(int id);
    static engine::Texture* getMugshotTextureWithJobSex(int job, int sex);

    // The files of pictures. A file may be missing
    static std::string getItemFrameFile(int quality);
    static std::string getBagIconFile(int icon);
    static std::string getSkillIconFile(int icon);
    static std::string getTeamMarkFile(bool isLeader);

    // Icons. With `useDefault`, the default icon replaces a missing one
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
