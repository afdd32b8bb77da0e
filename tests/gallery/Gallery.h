#pragma once

#include <functional>
#include <initializer_list>
#include <string>
#include <vector>

#include "platform/engine/tree/Scene.h"

/// `bin/gallery FOLDER [NAME...]` shows each view on a page of its own, with its real layout and pictures,
/// and saves a picture of each page. With NAMEs, it only takes the pages whose names contain one of them.
///
/// Each subject has a file in this folder, with a table of its pages:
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
    float seconds = 1;                         ///< The picture is taken after this time.
    /// With more than one, the first picture, NAME-00, is taken at once, and the others `seconds` apart.
    int pictures = 1;
};

class GalleryPages {
public:
    GalleryPages(std::initializer_list<GalleryPage> pages) { all().insert(all().end(), pages); }

    static std::vector<GalleryPage>& all() {
        static std::vector<GalleryPage> pages;
        return pages;
    }
};
