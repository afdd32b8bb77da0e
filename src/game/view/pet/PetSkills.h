#pragma once

#include <cstdint>
#include <string>
#include <vector>

class SkillIconPressedListener;
class SkillPlaces;
class TAVPet;
class TAVSkill;

/// What all pages about the skills of a pet have in common.
class PetSkills {
public:
    /// The skills with these ids: as the pet has learned them, else at their first level; null for an empty
    /// place. Those that it uses on its own come first, in the order of this list.
    static std::vector<TAVSkill*> inOrder(const TAVPet& pet, const std::vector<int32_t>& ids,
                                          const std::vector<int32_t>& automatic = {});

    /// Those that the pet hasn't learned are locked, and say when they open.
    static void show(const std::vector<TAVSkill*>& skills, const TAVPet& pet, SkillPlaces& places,
                     SkillIconPressedListener* listener);

    /// What a next level takes, and how much of it the player has: "宠物的图画书3/5本".
    static std::string countOfBooks(int32_t itemID, int needed);
    /// Asks the server for the pet's next level, or tells the player why there is none. A null skill is one
    /// that the pet doesn't have.
    static void raise(const TAVPet* pet, const TAVSkill* skill);
};
