#pragma once

/// The z-orders of the direct children of a scene, from the bottom to the top. Within a layer, the newest
/// child is on top.
///
///     scene->addChild(chat, SceneLayer::Chat);
namespace SceneLayer {

enum Z {
    Windows,     ///< The default layer: the map or a large window, popups, pages of a story.
    Chat,        ///< The chat stays open when windows open.
    Horn = 200,  ///< The banner with the texts of the world horn.
    Tutorial,    ///< A tutorial points at buttons in the windows.
    Foreground,  ///< Prizes, hatched pets, the card of an item, the menu for a name in the chat.
    Toasts,
    Waiting,    ///< The spinner, which keeps the player from everything below.
    Questions,  ///< Questions that the player must answer, and the question whether to end the game.
};

}  // namespace SceneLayer
