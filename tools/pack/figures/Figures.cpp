/*
 * Draws the whole wardrobe and writes its piece files first, then turns each line of figures.txt
 * into a Figure and writes that as an .ani file. The wardrobe comes first because every figure's
 * bytes are worked out against it.
 */
#include "tools/pack/figures/Figures.h"

#include "tools/pack/Source.h"
#include "tools/pack/figures/Figure.h"
#include "tools/pack/figures/Wardrobe.h"

namespace fs = std::filesystem;

namespace figures {

namespace {

Figure readFigure(pack::SourceLine& line, const fs::path& sources) {
    Figure figure;
    while (!line.atEnd() && !line.startsWith('#')) {
        const std::string word = line.word("a text or what the figure wears");
        const size_t equals = word.find('=');
        // A word without '=' names a text in the figures folder; one with it, such as
        // "coat=10001", becomes wear("coat", 10001).
        if (equals == std::string::npos) {
            const fs::path text = sources / "figures" / (word + ".txt");
            if (!fs::exists(text)) line.refuse("there is no " + text.string());
            figure.read(text);
        } else {
            const std::string piece = word.substr(equals + 1);
            // An empty string has no wrong character either, so it needs its own test. Signs are
            // refused too.
            if (piece.empty() || piece.find_first_not_of("0123456789") != std::string::npos)
                line.refuse("'" + piece + "' is no number of a piece");
            figure.wear(word.substr(0, equals), std::stoi(piece));
        }
    }
    return figure;
}

}  // namespace

void drawFigures(const fs::path& sources, const fs::path& folder) {
    const Wardrobe wardrobe(sources / "wardrobe.txt");
    wardrobe.writeFiles(folder);
    for (pack::SourceLine& line : pack::readSource(sources / "figures.txt")) {
        const std::string name = line.word("a name");
        const Figure figure = readFigure(line, sources);
        try {
            pack::writeFile(folder / "ani" / (name + ".ani"), figure.file(wardrobe));
        } catch (const std::exception& error) {
            // Errors from composing or writing go through the line, so that they are reported
            // where the figure stands.
            line.refuse(error.what());
        }
    }
}

}  // namespace figures
