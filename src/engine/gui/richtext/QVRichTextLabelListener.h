#pragma once

#include <string>

/// Told which link of a rich text the player presses.
class QVRichTextLabelListener {
public:
    virtual ~QVRichTextLabelListener() = default;
    virtual void onLinkPressed(const std::string& link) = 0;
};
