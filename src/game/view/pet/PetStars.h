#pragma once

#include <array>

#include "engine/gui/LayoutBindings.h"
#include "platform/engine/draw/Sprite.h"

/// Shows a pet's quality with up to five stars of a layout. A view lists each star in its bindings:
///
///     PetStars::member("starIcon1", 1, &PanelCellPetSlot::m_stars),
class PetStars {
public:
    template <class View>
    static LayoutBinding<View> member(const char* name, size_t number, PetStars View::*stars) {
        const auto assign = [number, stars](View& view, engine::Node* node) {
            engine::Weak<engine::Sprite>& star = (view.*stars).m_stars.at(number - 1);
            star = dynamic_cast<engine::Sprite*>(node);
            return star != nullptr;
        };
        return {name, assign, {}};
    }

    void show(int quality) {
        for (engine::Sprite* star : m_stars)
            if (star) star->setVisible(quality-- > 0);
    }

private:
    std::array<engine::Weak<engine::Sprite>, 5> m_stars;
};
