#pragma once

#include <string>
#include <vector>

#include "platform/engine/base/Ref.h"
#include "platform/engine/text/TextHolder.h"
#include "platform/engine/tree/Node.h"

namespace engine {

class Texture;

/// A text whose characters are cut out of a picture: damage numbers, status icons. Its lower left corner
/// stands at its position.
class DigitLabel : public Node, public TextHolder {
public:
    /// The picture is a sheet of equal cells, in pixels, that hold the characters from `first` on, row by
    /// row. Null when it is missing.
    static DigitLabel* create(const std::string& text, const std::string& picture, int cellWidth,
                              int cellHeight, char first);
    DigitLabel();
    ~DigitLabel() override;

    using TextHolder::setString;
    /// Characters that the picture lacks take no place.
    void setString(const std::string& text) override;
    std::string getString() const override { return m_text; }

    void draw() override;

private:
    std::vector<int> shownCells() const;  ///< Numbers of cells, row by row.

    std::string m_text;
    Ref<Texture> m_texture;
    int m_cellWidth = 0;
    int m_cellHeight = 0;
    char m_first = 0;
};

}  // namespace engine
