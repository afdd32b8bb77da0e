#pragma once

#include <cstdint>
#include <string>
#include <vector>

class SkillIconPressedListener;
class SkillPlaces;
class TAVPet;
class TAVSkill;

/// Functions that all pages about the skills of a pet share.
class PetSkills {
public:
    /// The skills with these ids. A skill has the level that the pet has learned, or level 1 when the pet
    /// hasn't learned it. An empty place is null. The skills in `automatic` come first, in that order.
    static std::vector<TAVSkill*> inOrder(const TAVPet& pet, const std::vector<int32_t>& ids,
                                          const std::vector<int32_t>& automatic = {});

    /// Skills that the pet hasn't learned are locked, and show the level that the pet needs.
    static void show(const std::vector<TAVSkill*>& skills, const TAVPet& pet, SkillPlaces& places,
                     SkillIconPressedListener* listener);

    /// The books that the next level needs, and how many of them the player has: "宠物的图画书3/5本".
    static std::string countOfBooks(int32_t itemID, int needed);
    /// Asks the server to raise the skill by one level, or tells the player why that isn't possible. Null
    /// means a skill that the pet doesn't have.
    static void raise(const TAVPet* pet, const TAVSkill* skill);
};
