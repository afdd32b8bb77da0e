#pragma once

#include <array>
#include <vector>

#include "game/view/LayoutView.h"
#include "game/world/trade/SearchData.h"

namespace engine {
class Button;
class EditBox;
}  // namespace engine

/// The search of the trade house: a name, and one choice each for type, level and grade.
class PanelItemSearch : public LayoutView<PanelItemSearch> {
public:
    static constexpr const char* LAYOUT = "itemSearch";
    static const LayoutBindings<PanelItemSearch> s_bindings;

    void setDefaultSearchData();  ///< Selects the first choice of each group, which means "any".
    void updateSearchData();      ///< Takes over the player's choices.
    void updateSearchData(int group, int index);

    void onLoadCompleted() override;

private:
    enum Group { Type = 1, Level = 2, Grade = 3 };

    std::vector<engine::Button*> allButtons() const;
    void buttonPressed(engine::Object* sender);
    void searchPressed();

    std::array<engine::Weak<engine::Button>, 4> m_types;
    std::array<engine::Weak<engine::Button>, 4> m_levels;
    std::array<engine::Weak<engine::Button>, 7> m_grades;
    engine::Weak<engine::EditBox> m_keywordBox;
    engine::Ref<SearchData> m_searchData = engine::adopt(new SearchData);
};
