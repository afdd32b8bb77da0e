#pragma once

#include <concepts>
#include <functional>
#include <string>

#include "devtools/navigator/BaseTest.h"
#include "game/view/list/ListLayer.h"
#include "platform/engine/base/Geometry.h"
#include "platform/engine/base/Object.h"
#include "platform/engine/tree/ColorLayer.h"

/// The base of the scenes that open the game's views one by one. Such a scene is only a list of views. A view
/// can have a function that fills it, after it has been put on the stage:
///
///     PlayerViewTest::PlayerViewTest() {
///         createTestMenu({
///             opens<PanelMoneyBar>("testMoneyBar"),
///             opens<PanelPlayerBag>("playerBagView", &PanelPlayerBag::setMyBagView),
///             doesNothing("playSkillInfo"),
///         });
///     }
///
/// A view without its layout file isn't shown.
class ScreenTest : public BaseTest {
protected:
    static inline const engine::Rect LIST_AREA{50, 100, 400, 500};

    ScreenTest() { createDisplayLayer(); }

    struct LeaveAsItIs {
        void operator()(engine::Node* /*view*/) const {}
    };

    template <class View, class Fill = LeaveAsItIs>
    SubTest opens(const std::string& entry, Fill fill = {}) {
        return {entry, [this, fill] { open<View>(fill); }};
    }
    template <class List, class Fill>
    SubTest opensList(const std::string& entry, Fill fill, const engine::Rect& area = LIST_AREA) {
        return {entry, [this, fill, area] { openList<List>(fill, area); }};
    }
    // These put the view on the scene itself. It stays there when another view is opened
    template <class View, class Fill = LeaveAsItIs>
    SubTest opensOnScene(const std::string& entry, Fill fill = {}) {
        return {entry, [this, fill] { show(*this, create<View>(), fill); }};
    }
    template <class List, class Fill>
    SubTest opensListOnScene(const std::string& entry, Fill fill, const engine::Rect& area = LIST_AREA) {
        return {entry, [this, fill, area] { show(*this, createList<List>(area), fill); }};
    }
    static SubTest doesNothing(const std::string& entry) { return {entry, {}}; }

    // These open the view now, for sub-tests that show several views
    template <class View, class Fill = LeaveAsItIs>
    void open(Fill fill = {}) {
        show(*getDisplayLayer(), create<View>(), fill);
    }
    template <class List, class Fill>
    void openList(Fill fill, const engine::Rect& area = LIST_AREA) {
        show(*getDisplayLayer(), createList<List>(area), fill);
    }

private:
    template <class View, class Fill>
    static void show(engine::Node& parent, View* view, Fill fill) {
        if (!view) return;
        parent.addChild(view);
        std::invoke(fill, view);
    }

    template <class View>
    static View* create() {
        if constexpr (requires {
                          { View::createView() } -> std::same_as<View*>;
                      }) {
            return View::createView();
        } else if constexpr (requires {
                                 { View::create() } -> std::same_as<View*>;
                             }) {
            return View::create();
        } else {
            return engine::autoreleased(new View);
        }
    }
};
