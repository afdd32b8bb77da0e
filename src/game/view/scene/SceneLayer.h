#pragma once

/// What lies over what in a scene: the z-orders of its own children, from the map up. Within a layer, what
/// came last lies on top.
///
///     scene->addChild(chat, SceneLayer::Chat);
namespace SceneLayer {

enum Z {
    Windows,     ///< Without a layer of its own: the map or a large window, popups, pages of a story.
    Chat,        ///< It stays open while others come up.
    Horn = 200,  ///< The banner with the texts of the world horn.
    Tutorial,    ///< It points at what lies in the windows.
    Foreground,  ///< What was won or has hatched, an item's card, the menu of a name in the chat.
    Toasts,
    Waiting,    ///< The spinner, which keeps the player from everything below.
    Questions,  ///< Without whose answer nothing goes on, and whether to end the game.
};

}  // namespace SceneLayer
