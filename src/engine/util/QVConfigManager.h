#pragma once

#include <string>

#include "platform/engine/text/Label.h"

/// Settings of the engine layer.
class QVConfigManager {
public:
    static QVConfigManager* instance();

    const std::string& getFontName() const { return m_fontName; }
    void setFontName(const std::string& name) { m_fontName = name; }
    const int& getFontSize() const { return m_fontSize; }
    void setFontSize(const int& size) { m_fontSize = size; }
    /// Points of the design for each pixel of a resource; 0 until the start-up has set it.
    const float& getInverseContentScale() const { return m_inverseContentScale; }
    void setInverseContentScale(const float& scale) { m_inverseContentScale = scale; }
    /// Width by height of the device's frame; 0 until the start-up has set it.
    const float& getAspectRatio() const { return m_aspectRatio; }
    void setAspectRatio(const float& ratio) { m_aspectRatio = ratio; }

private:
    std::string m_fontName = engine::kGameFont;
    int m_fontSize = 28;
    float m_inverseContentScale = 0;
    float m_aspectRatio = 0;
};
