#pragma once

#include <cstddef>
#include <string>
#include <vector>

class CSVReader {
public:
    /// Rows of cells, from `firstRow` on. Every comma separates cells, and every line end separates rows:
    /// there are no quotes. A carriage return stays in its cell. An empty line is a row without cells.
    static std::vector<std::vector<std::string>> dataTo2DArray(const unsigned char* bytes, size_t length,
                                                               int firstRow = 0);
};
