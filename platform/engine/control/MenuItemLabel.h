#pragma once

#include <string>

#include "platform/engine/base/Ref.h"
#include "platform/engine/control/MenuItem.h"

namespace engine {

/// Shows a node, mostly a label, and grows while the finger is on it.
class MenuItemLabel : public MenuItem {
public:
    static MenuItemLabel* create(Node* label, Object* target, Handler handler);  ///< Null without a label.
    ~MenuItemLabel() override;

    void setString(const std::string& text);  ///< Works when the node is a TextHolder.
    void setString(const char* text) {        ///< Null changes nothing.
        if (text) setString(std::string(text));
    }
    std::string getString() const;
    void setColor(const Color3& color) override;

protected:
    explicit MenuItemLabel(Node* label);

private:
    void layOut();

    Ref<Node> m_label;
};

}  // namespace engine
