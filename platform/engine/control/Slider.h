#pragma once

#include <string>

#include "platform/engine/base/Ref.h"
#include "platform/engine/control/Control.h"

namespace engine {

class Sprite;

/// A thumb on a track. A finger anywhere on the track moves the thumb.
class Slider : public Control {
public:
    /// Three pictures; the progress covers the track up to the thumb. Null when one of them is missing.
    static Slider* create(const std::string& track, const std::string& progress, const std::string& thumb);
    ~Slider() override;

    // The value goes from 0 to the maximum, which is 1 at first. Every change sends `ValueChanged`, also a
    // change by code.
    void setMaximum(float maximum);
    void setValue(float value);  ///< Limited to 0 and the maximum.
    float value() const { return m_value; }

protected:
    bool canAnswer() const override { return isEnabled(); }
    void pressBegan(Touch* touch) override;
    void pressMoved(Touch* touch) override;

private:
    Slider(Sprite* track, Sprite* progress, Sprite* thumb);

    void followFinger(Touch* touch);
    void showValue();

    Ref<Sprite> m_progress;
    Ref<Sprite> m_thumb;
    Size m_progressSize;
    float m_maximum = 1;
    float m_value = 0;
};

}  // namespace engine
