#pragma once

class PanelcreatePlayerNew;

/// Told when the player has made up a character, or has given up.
class TAVCreatePlayerNewListener {
public:
    virtual ~TAVCreatePlayerNewListener() = default;
    virtual void onCreatePlayerPressed(PanelcreatePlayerNew* view) = 0;
    virtual void onCreatePlayerViewClose() = 0;
};
