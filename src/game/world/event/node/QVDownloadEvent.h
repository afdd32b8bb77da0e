#pragma once

#include "game/world/event/QVGameEvent.h"

/// Asks for more of the game's resources. Nothing happens yet.
class QVDownloadEvent final : public QVGameEvent {
public:
    QVDownloadEvent() : QVGameEvent(Download, "QVDownloadEvent") {}
};
