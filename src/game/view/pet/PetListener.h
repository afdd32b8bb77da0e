#pragma once

#include <cstdint>

/// A view that shows pets of the player, or things to give them. It hears what has changed while it is open:
///
///     for (auto* view : openViews<PetListener>()) view->onPetsChanged();
class PetListener {
public:
    virtual ~PetListener() = default;
    virtual void onPetsChanged() {}  ///< One has gone, has learned, or has been given something of the bag.
    virtual void onPetEvolved(int32_t /*petID*/) { onPetsChanged(); }  ///< For other pets, which are gone.
};
