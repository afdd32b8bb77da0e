#pragma once

class PanelcreatePlayerNew;

/// Told when the player has created a character, or has closed the view.
class TAVCreatePlayerNewListener {
public:
    virtual ~TAVCreatePlayerNewListener() = default;
    virtual void onCreatePlayerPressed(PanelcreatePlayerNew* view) = 0;
    virtual void onCreatePlayerViewClose() = 0;
};
