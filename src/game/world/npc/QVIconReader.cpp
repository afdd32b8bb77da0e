/*
 * Decodes icon records into QVNPCIcon values. readFromFile fetches the block, readIconList counts
 * off the records, and readIcon takes one from the shared cursor, in the order in which the fields
 * are stored.
 */
#include "game/world/npc/QVIconReader.h"

#include "engine/resource/QVResourceReader.h"
#include "engine/util/QVDataBlock.h"

std::vector<QVNPCIcon> QVIconReader::readFromFile(const std::string& resourceName) {
    const auto in = QVResourceReader::instance()->readBlock(resourceName);
    return in ? readIconList(*in) : std::vector<QVNPCIcon>();
}

std::vector<QVNPCIcon> QVIconReader::readIconList(QVDataBlock& in) {
    std::vector<QVNPCIcon> icons;
    for (int32_t left = in.readInt(); left > 0 && in.canReadNext(); --left) icons.push_back(readIcon(in));
    return icons;
}

QVNPCIcon QVIconReader::readIcon(QVDataBlock& in) {
    QVNPCIcon icon;
    icon.iconID = in.readInt();
    icon.set(QVIcon::Sex, in.readByte());
    icon.label = in.readUTF8wL();
    constexpr int kSlotsInFile = 12;
    // Slots count from 1 here: the first of the twelve ints goes to slot 1, the last to slot 12.
    for (int slot = 1; slot <= kSlotsInFile; ++slot) icon.set(slot, in.readInt());
    return icon;
}
