#pragma once

#include <string>

#include "platform/engine/base/Color.h"
#include "platform/engine/base/Geometry.h"
#include "platform/engine/control/Control.h"
#include "platform/engine/control/ScrollView.h"
#include "platform/engine/draw/Quad.h"
#include "platform/engine/layout/LayoutElement.h"
#include "platform/engine/text/Label.h"

namespace engine {

/// The path of a picture.
struct Picture {
    std::string path;
};

/// Two factors. A file may give one number for both.
struct Factors {
    float x = 1;
    float y = 1;
};

/// Distances from the four edges.
struct Edges {
    float left = 0;
    float top = 0;
    float right = 0;
    float bottom = 0;
};

/// A number and its variance, which is 0 unless given.
struct Spread {
    float value = 0;
    float variance = 0;
};

struct ColorSpread {
    Color4 value;
    Color4 variance;
};

// How the text of an attribute becomes a value. False when it isn't one.
bool readValue(const std::string& text, std::string& value);
bool readValue(const std::string& text, Picture& value);
bool readValue(const std::string& text, int& value);
bool readValue(const std::string& text, float& value);
bool readValue(const std::string& text, bool& value);
bool readValue(const std::string& text, Point& value);
bool readValue(const std::string& text, Size& value);
bool readValue(const std::string& text, Factors& value);
bool readValue(const std::string& text, Edges& value);
bool readValue(const std::string& text, Spread& value);
bool readValue(const std::string& text, Color3& value);
bool readValue(const std::string& text, Color4& value);
bool readValue(const std::string& text, ColorSpread& value);
bool readValue(const std::string& text, HAlign& value);
bool readValue(const std::string& text, VAlign& value);
bool readValue(const std::string& text, ScrollDirection& value);
bool readValue(const std::string& text, BlendFunc& value);
bool readValue(const std::string& text, ControlState& value);
bool readValue(const std::string& text, ControlEvent& value);
bool readValue(const std::string& text, LayoutElement::Target& value);

}  // namespace engine
