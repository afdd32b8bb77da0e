#pragma once

#include "platform/engine/text/Label.h"
#include "platform/engine/tree/ColorLayer.h"

namespace engine {
class Sprite;
}

/// An icon with a text beside it, on a colour: the title of icon buttons.
class QVIconLabelTTF : public engine::ColorLayer, public engine::TextHolder {
public:
    QVIconLabelTTF();
    ~QVIconLabelTTF() override;

    /// The icon may be null. `spare` has no effect.
    bool initWithString(const std::string& text, const std::string& fontName, float fontSize,
                        engine::HAlign alignment, engine::Texture* icon, const engine::Color4& background,
                        const engine::Point& anchor, int spare, const engine::Size& size);

    void setIcon(engine::Texture* icon);  ///< Null changes nothing.
    using TextHolder::setString;
    void setString(const std::string& text) override;
    std::string getString() const override;

private:
    void layOut();

    engine::Ref<engine::Sprite> m_icon;
    engine::Ref<engine::Label> m_label;
};
