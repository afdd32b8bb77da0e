/*
 * Splits a small text into rows and cells, with limits on its length and rows to skip.
 */
#include "engine/resource/CSVReader.h"

#include <gtest/gtest.h>

TEST(CSVReader, SplitsRowsAndCells) {
    const char text[] = "id,sound\n5,,120\r\n\nlast\0,lost";
    const auto* bytes = reinterpret_cast<const unsigned char*>(text);
    using Rows = std::vector<std::vector<std::string>>;
    // Row 0 is skipped, a carriage return stays in its cell, an empty line is a row without cells,
    // and a zero byte ends the text.
    EXPECT_EQ(CSVReader::dataTo2DArray(bytes, sizeof text, 1), (Rows{{"5", "", "120\r"}, {}, {"last"}}));
    EXPECT_EQ(CSVReader::dataTo2DArray(bytes, 4), (Rows{{"id", "s"}}));
    EXPECT_EQ(CSVReader::dataTo2DArray(bytes, 4, 7), Rows{});
    EXPECT_EQ(CSVReader::dataTo2DArray(nullptr, 4), Rows{});
}
