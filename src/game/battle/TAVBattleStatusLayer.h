#pragma once

#include <map>
#include <string>
#include <vector>

#include "game/battle/CBattleModel.h"
#include "platform/engine/base/Ref.h"

namespace engine {
class Layer;
class Node;
class Sprite;
}  // namespace engine

/// Names, hit points and statuses over the fighters who stand on the stage, when the player wants to see
/// them.
class TAVBattleStatusLayer {
public:
    static TAVBattleStatusLayer* instance();

    bool isShowing() const { return m_layer; }
    void showLayer(engine::Node* parent);
    void showLayer();  ///< On the stage that is there.
    void hideLayer();
    void updateLayer();  ///< Once a frame: nobody has to tell what has changed.

    static std::string getBuffString(const CBattleModel& model);  ///< A character for each status.

private:
    struct Entry {
        engine::Ref<CBattleModel> fighter;  // null while nobody stands there
        std::vector<engine::Ref<engine::Node>> parts;
        engine::Ref<engine::Sprite> bar;
        engine::Ref<engine::Node> statusIcons;
        std::string statusText;  // what the icons show
    };

    TAVBattleStatusLayer();
    ~TAVBattleStatusLayer();

    void updateEntry(Entry& entry, int position) const;
    void createInfo(Entry& entry, int position) const;
    static engine::Node* createName(const CBattleModel& model, float x, float top);
    void updateStatusIcons(Entry& entry, const std::string& text) const;

    engine::Ref<engine::Layer> m_layer;
    std::map<int, Entry> m_entries;  // by position
};
