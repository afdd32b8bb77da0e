/*
 * Ends the text at its first zero byte, then cuts it into lines and each line into cells.
 */
#include "engine/resource/CSVReader.h"

#include <algorithm>

#include "engine/util/QVStringUtil.h"

std::vector<std::vector<std::string>> CSVReader::dataTo2DArray(const unsigned char* bytes, size_t length,
                                                               int firstRow) {
    if (!bytes) return {};
    const std::string text(bytes, std::find(bytes, bytes + length, '\0'));
    const std::vector<std::string> lines = QVStringUtil::splitString(text, '\n');
    std::vector<std::vector<std::string>> rows;
    // With 5 lines, a `firstRow` of -2 gives all 5 rows, 3 gives two and 9 gives none.
    for (size_t i = static_cast<size_t>(std::max(firstRow, 0)); i < lines.size(); ++i) {
        rows.push_back(QVStringUtil::splitString(lines[i], ','));
    }
    return rows;
}
