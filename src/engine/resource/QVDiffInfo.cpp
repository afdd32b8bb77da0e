/*
 * Turns the bytes of a patch list into entries and appends them to `list`, which keeps what it
 * already held.
 */
#include "engine/resource/QVDiffInfo.h"

#include "engine/util/QVDataBlock.h"

int QVDiffInfo::readDiffList(const uint8_t* bytes, int size, std::vector<QVDiffInfo>& list) {
    QVDataBlock block(bytes, static_cast<uint32_t>(size));
    int count = 0;
    for (QVDiffInfo entry; block.canReadNext() && entry.read(block) > 0; ++count) list.push_back(entry);
    return count;
}

int QVDiffInfo::read(QVDataBlock& block) {
    const uint32_t start = block.index();
    op = block.readByte();
    // An `op` of 0 or 4 ends the list here, before any text is read; its byte is already taken.
    if (op != Add && op != Delete && op != Update) return -1;
    key = block.readUTF8wL();
    sourceMD5 = block.readUTF8wL();
    targetMD5 = block.readUTF8wL();
    return static_cast<int>(block.index() - start);
}

std::string QVDiffInfo::info() const {
    return "op=" + std::to_string(op) + " key=" + key;
}
