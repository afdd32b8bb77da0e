#pragma once

namespace engine {

/// The thread that loaded the engine: it draws, owns the node tree and delivers every call to the game.
bool isMainThread();

}  // namespace engine
