#pragma once

#include <cstddef>
#include <string>
#include <vector>

class CSVReader {
public:
    /// Rows of cells, from `firstRow` on. Commas and line ends separate, nothing quotes them; a carriage
    /// return stays in its cell, and an empty line is a row without cells.
    static std::vector<std::vector<std::string>> dataTo2DArray(const unsigned char* bytes, size_t length,
                                                               int firstRow = 0);
};
