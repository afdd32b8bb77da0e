/*
 * Checks source texts and hands the approved ones on byte for byte, so a mistake is reported while
 * packing. A table pairs each source with the name it gets among the resources and with a check,
 * which runs before the file is stored. Layouts are only parsed here and not stored.
 */
#include "tools/pack/TextFiles.h"

#include <tinyxml2.h>

#include "tools/pack/Source.h"

namespace fs = std::filesystem;

namespace pack {

namespace {

void checkConstants(const fs::path& file) {
    for (SourceLine& line : readSource(file)) {
        const std::string text = line.rest("a constant");
        const size_t sign = text.find('=');
        // A missing '=' gives npos, the largest size_t, so the comparison with the length refuses
        // it together with an empty value: "A=" has its sign at 1 and size 2.
        if (line.indent() > 0 || sign == 0 || sign >= text.size() - 1 || text.find(' ') != std::string::npos)
            line.refuse("the game reads only KEY=VALUE, without blanks");
    }
}

void checkSounds(const fs::path& file) {
    bool isHeading = true;
    for (SourceLine& line : readSource(file)) {
        // Called only for its refusal; the numbers aren't kept.
        if (!isHeading) line.pair("a row", ',', 0, INT32_MAX);
        isHeading = false;
    }
}

struct TextFile {
    const char* source;
    const char* resource;
    void (*check)(const fs::path& file);
};

constexpr TextFile textFiles[] = {
    {"game.cfg", "game.cfg", checkConstants},
    {"sounds/effects.csv", "common/sound_effect/sound_effect_sp.csv", checkSounds},
    {"sounds/attacks.csv", "common/sound_effect/sound_attack_sp.csv", checkSounds},
};

}  // namespace

void addTextFiles(const fs::path& sources, Resources& resources) {
    for (const TextFile& file : textFiles) {
        file.check(sources / file.source);
        resources[file.resource] = readFile(sources / file.source);
    }
}

void checkLayouts(const fs::path& folder) {
    for (const fs::path& file : sourcesIn(folder, ".paneli")) {
        tinyxml2::XMLDocument layout;
        if (layout.LoadFile(file.c_str()) != tinyxml2::XML_SUCCESS)
            throw SourceError(file, layout.ErrorLineNum(),
                              std::string("no readable XML, ") + layout.ErrorName());
    }
}

}  // namespace pack
