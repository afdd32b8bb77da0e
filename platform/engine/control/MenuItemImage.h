#pragma once

#include <string>

#include "platform/engine/base/Ref.h"
#include "platform/engine/control/MenuItem.h"

namespace engine {

class Sprite;

/// A picture that is replaced by another one while the finger is on it.
class MenuItemImage : public MenuItem {
public:
    /// Null when the normal picture is missing. Without the selected picture, the normal one always shows.
    static MenuItemImage* create(const std::string& normal, const std::string& selected, Object* target,
                                 Handler handler);
    ~MenuItemImage() override;

protected:
    void underFingerChanged() override;

private:
    MenuItemImage(Sprite* normal, Sprite* selected);

    Ref<Sprite> m_normal;
    Ref<Sprite> m_selected;
};

}  // namespace engine
