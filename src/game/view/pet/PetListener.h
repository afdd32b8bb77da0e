#pragma once

#include <cstdint>

/// A view that shows the player's pets, or items for them. While it is open, it is told about changes:
///
///     for (auto* view : openViews<PetListener>()) view->onPetsChanged();
class PetListener {
public:
    virtual ~PetListener() = default;
    /// A pet has left, has learned a skill or has got an item from the bag, or there is a place for one more.
    virtual void onPetsChanged() {}
    /// The pet with this id has evolved. The pets that it used up are gone.
    virtual void onPetEvolved(int32_t /*petID*/) { onPetsChanged(); }
};
