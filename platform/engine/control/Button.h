#pragma once

#include <functional>
#include <map>
#include <string>

#include "platform/engine/base/Ref.h"
#include "platform/engine/control/Control.h"

namespace engine {

class NineSliceSprite;

/// A title on a background. Each state can have its own title and background; without them, it has those of
/// the normal state. Children added to a button lie above both.
class Button : public Control {
public:
    static Button* create();
    static Button* create(const std::string& title, const std::string& font, float size);
    static Button* create(Node* title, NineSliceSprite* background);
    Button();
    ~Button() override;

    /// Changes the text of the title's label. A new title is cream with a dark outline. The first change for
    /// a state copies the normal title, and changes the copy.
    void setTitle(const std::string& title, ControlState state = ControlState::Normal);
    void setTitle(const char* title, ControlState state = ControlState::Normal) {  ///< Null changes nothing.
        if (title) setTitle(std::string(title), state);
    }
    void setTitleColor(const Color3& color, ControlState state = ControlState::Normal);
    void setTitleFont(const std::string& font, ControlState state = ControlState::Normal);
    void setTitleFontSize(float size, ControlState state = ControlState::Normal);
    /// The title may be any node; its position is the button's centre. `setTitle` also works when the node is
    /// a TextHolder.
    void setTitleNode(Node* title, ControlState state = ControlState::Normal);
    void setBackground(NineSliceSprite* background, ControlState state = ControlState::Normal);

    std::string title(ControlState state = ControlState::Normal) const;
    Color3 titleColor(ControlState state = ControlState::Normal) const;
    Node* titleNode(ControlState state = ControlState::Normal) const;
    NineSliceSprite* background(ControlState state = ControlState::Normal) const;

    /// The size of the area for touches, which the zoom doesn't change. Until it is set, width and height are
    /// the larger ones of the normal title and the normal background.
    void setPreferredSize(const Size& size);
    Size preferredSize() const { return contentSize(); }
    void setContentSize(const Size& size) override { setPreferredSize(size); }

    using Control::setZoomOnTouch;  ///< On at first.

    void setOpacity(uint8_t opacity) override;             ///< Fades title and background too.
    void removeAllChildren(bool cleanup = true) override;  ///< All but title and background.

protected:
    void stateChanged() override { layOut(); }

private:
    enum TitleValue : uint8_t { TitleText = 1, TitleColor = 2, TitleFont = 4, TitleFontSize = 8 };

    struct Look {
        Ref<Node> title;
        uint8_t ownTitleValues = 0;  // the others follow the normal title
        Ref<NineSliceSprite> background;
    };

    void changeTitle(ControlState state, TitleValue value, const std::function<void(Node*)>& change);
    Node* titleToChange(ControlState state);
    void layOut();
    void show(Ref<Node>& shown, Node* wanted, int z);

    std::map<ControlState, Look> m_looks;
    Ref<Node> m_shownTitle;
    Ref<Node> m_shownBackground;
    Size m_backgroundSize;  // of the normal picture, before the button stretched it
    Size m_preferredSize;
};

}  // namespace engine
