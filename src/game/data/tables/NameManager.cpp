/*
 * Draws random character names from three lists, which are read from text files. The constructor
 * loads them, so the first call of `instance` does the reading. After `cleanUp` the draws return
 * "" until `load` runs again.
 */
#include "game/data/tables/NameManager.h"

#include <cstdlib>
#include <memory>
#include <utility>

#include "engine/util/QVStringUtil.h"
#include "platform/engine/base/Files.h"

namespace {

/// A random name from index `first` on; "" when there is none.
std::string randomFrom(const std::vector<std::string>& names, size_t first) {
    // Also keeps the subtraction below from wrapping around and the remainder from dividing by
    // zero.
    if (names.size() <= first) return "";
    // With 5 names and `first` 1, the remainder is 0 to 3 and the index 1 to 4.
    return names[first + static_cast<size_t>(lrand48()) % (names.size() - first)];
}

}  // namespace

NameManager* NameManager::instance() {
    static NameManager manager;
    return &manager;
}

std::string NameManager::getRandomName(bool male) {
    // Joined without a space, the given name in front. An empty list just adds nothing.
    return (male ? getRandomMaleName() : getRandomFemaleName()) + getRandomLastName();
}

std::string NameManager::getRandomLastName() {
    return randomFrom(m_surnames, 0);
}

std::string NameManager::getRandomMaleName() {
    return randomFrom(m_maleNames, 1);
}

std::string NameManager::getRandomFemaleName() {
    return randomFrom(m_femaleNames, 1);
}

void NameManager::load() {
    loadNameFile("game/name/surname", m_surnames);
    loadNameFile("game/name/malename", m_maleNames);
    loadNameFile("game/name/femalename", m_femaleNames);
}

void NameManager::loadNameFile(const std::string& path, std::vector<std::string>& names) {
    names.clear();
    size_t size = 0;
    const std::unique_ptr<unsigned char[]> bytes(engine::Files::read(path, "r", size));
    if (!bytes) return;
    // Built from the byte count, so the buffer needs no terminating zero.
    const std::string text(bytes.get(), bytes.get() + size);
    for (std::string& line : QVStringUtil::splitString(text, std::string("\n"))) {
        // Drops blank lines, such as one after the last line break, so that no draw returns them.
        if (!line.empty()) names.push_back(std::move(line));
    }
}

void NameManager::cleanUp() {
    m_surnames.clear();
    m_maleNames.clear();
    m_femaleNames.clear();
}
