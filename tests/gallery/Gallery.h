#pragma once

#include <functional>
#include <initializer_list>
#include <string>
#include <vector>

#include "platform/engine/tree/Scene.h"

/// `bin/gallery FOLDER [NAME...]` shows what views are built of, each on a page of its own, with its real
/// layout and pictures, and saves a picture of each page; of those whose names hold one of NAME, if given.
///
/// A subject has a file here, with a table of its pages:
///
///     const GalleryPages kPages = {
///         {"popup-alert", [](engine::Scene* stage) {
///              stage->addChild(Popups::showPopupAlert(PopupType::Small, "获得", "烤苹果 x3",
///                                                            Popups::kHasCloseButton));
///          }},
///     };
///
/// Open every picture that you have changed, and look at it as a player would.
struct GalleryPage {
    std::string name;                          ///< Of the picture.
    std::function<void(engine::Scene*)> show;  ///< Adds the views to the running scene. Press.h presses them.
    float seconds = 1;                         ///< After which the picture is taken.
    int pictures =
        1;  ///< More are a film: NAME-00, NAME-01 …, the first one at once, then so many seconds apart.
};

class GalleryPages {
public:
    GalleryPages(std::initializer_list<GalleryPage> pages) { all().insert(all().end(), pages); }

    static std::vector<GalleryPage>& all() {
        static std::vector<GalleryPage> pages;
        return pages;
    }
};
