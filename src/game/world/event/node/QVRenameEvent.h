#pragma once

#include "game/world/event/QVGameEvent.h"

/// Lets the player take another name. Nothing happens yet.
class QVRenameEvent final : public QVGameEvent {
public:
    QVRenameEvent() : QVGameEvent(Rename, "QVRenameEvent") {}
    void readData(QVDataBlock& in) override;

    const std::string& getNewName() const { return m_newName; }
    void setNewName(const std::string& name) { m_newName = name; }

private:
    std::string m_newName;
};
