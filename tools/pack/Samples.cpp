/*
 * Translates a text description of binary records into files of named samples in hexadecimal
 * digits. Each top-level block becomes one file, and each block in it one sample, whose fields are
 * written recursively, as lists and records have fields of their own. The bytes of finished
 * samples are kept under their names, so later samples can contain them; this makes the order in
 * the source matter.
 */
#include "tools/pack/Samples.h"

#include <map>

#include "tools/pack/ByteWriter.h"
#include "tools/pack/Source.h"

namespace fs = std::filesystem;

namespace pack {

namespace {

// One writer serves all files of a source, so a sample can also use those of the files before.
class SampleWriter {
public:
    /// The text of one file with samples.
    std::string write(std::vector<SourceBlock>& samples) {
        std::string text;
        for (SourceBlock& sample : samples) {
            const std::string name = sample.line.word("a name");
            sample.line.end();
            const std::string bytes = fields(sample.inner).bytes();
            const size_t start = text.size();
            text += name + ":" + hexOf(bytes) + "~\n";
            // The self-checks take the first place with this name: "Player:" is also in "MapPlayer:".
            if (text.find(name + ":") != start) sample.line.refuse("a name above ends like this one");
            // Stored only after its fields are read, so a sample can't contain itself. A name that
            // comes again in a later file replaces the bytes for what follows.
            m_samples[name] = bytes;
        }
        return text;
    }

private:
    static std::string hexOf(const std::string& bytes) {
        constexpr const char* kDigits = "0123456789ABCDEF";
        std::string hex;
        // Unsigned, because a negative char would give an index below 0. The byte 0xAB becomes "A"
        // from its upper four bits and "B" from its lower ones.
        for (const unsigned char byte : bytes) {
            hex += kDigits[byte >> 4];
            hex += kDigits[byte & 15];
        }
        return hex;
    }

    // Calls itself through addField for lists and records. Each field must use up its line, or the
    // line is refused.
    ByteWriter fields(std::vector<SourceBlock>& blocks) {
        ByteWriter out;
        for (SourceBlock& block : blocks) {
            addField(out, block);
            block.line.end();
        }
        return out;
    }

    void addField(ByteWriter& out, SourceBlock& field) {
        SourceLine& line = field.line;
        // The name is there for people: it must be present, but it isn't written.
        line.word("what the field is");
        const std::string kind = line.word("how the field is written");
        if (kind != "list" && kind != "record" && !field.inner.empty())
            field.inner.front().line.refuse("only a list or a record has fields below it");

        if (kind == "byte") {
            // Allows both signed and unsigned notation, so -1 and 255 are accepted.
            out.byte(line.integer("a byte", -0x80, 0xFF));
        } else if (kind == "short") {
            out.shortInt(line.integer("a short", -0x8000, 0x7FFF));
        } else if (kind == "int") {
            out.integer(line.integer("an int", INT32_MIN, INT32_MAX));
        } else if (kind == "long") {
            out.longInt(line.longInteger("a long"));
        } else if (kind == "ints") {
            do out.integer(line.integer("an int", INT32_MIN, INT32_MAX));
            while (!line.atEnd());
        } else if (kind == "zeros") {
            out.raw(std::string(static_cast<size_t>(line.integer("a count", 1, 0xFFFF)), '\0'));
        } else if (kind == "map") {
            const int map = line.integer("a map", 1, 0x7FFF);
            // The number stands in the upper and in the lower 16 bits: map 1001 gives 1001 * 65536
            // + 1001 = 65602537.
            out.longInt(int64_t{map} << 16 | map);
        } else if (kind == "text") {
            // An empty text is allowed here, while rest would refuse the end of the line.
            out.text(line.atEnd() ? "" : line.rest("a text"));
        } else if (kind == "list") {
            // Counts only the fields directly below; what is nested deeper belongs to these.
            out.shortInt(static_cast<int>(field.inner.size()));
            out.raw(fields(field.inner).bytes());
        } else if (kind == "record") {
            // A name behind "record" means a sample from above; without one, the fields are those
            // indented below.
            out.section(line.atEnd() ? fields(field.inner) : sample(line));
        } else if (kind == "bytes") {
            out.raw(sample(line).bytes());
        } else {
            line.refuse("nothing is written as '" + kind + "'");
        }
    }

    // Returns a ByteWriter, as fields does, so that a record can be made from either.
    ByteWriter sample(SourceLine& line) const {
        const std::string name = line.word("a sample");
        const auto found = m_samples.find(name);
        if (found == m_samples.end()) line.refuse("there is no sample '" + name + "' above");
        ByteWriter out;
        out.raw(found->second);
        return out;
    }

    std::map<std::string, std::string> m_samples;  // the bytes of all so far
};

}  // namespace

void writeSamples(const fs::path& source, const fs::path& folder) {
    SampleWriter writer;
    for (SourceBlock& file : readBlocks(source)) {
        const std::string name = file.line.word("a file");
        file.line.end();
        writeFile(folder / (name + ".txt"), writer.write(file.inner));
    }
}

}  // namespace pack
