#pragma once

#include <functional>
#include <string>

#include "platform/engine/tree/GradientLayer.h"

/// Plays the part of the world below all views. It logs the touches that the views let through.
class ViewBahaviourWorldLayer : public engine::GradientLayer {
public:
    ViewBahaviourWorldLayer();

    bool onTouchBegan(engine::Touch* touch) override;
    void onTouchEnded(engine::Touch* touch) override;

private:
    void addButton(const std::string& name, float x, const std::function<void()>& action);
    void showFullView();
    void showPopupView();
    void showBaseView();
};
