#pragma once

#include <array>
#include <cstdint>
#include <string>

#include "game/view/LayoutView.h"
#include "game/view/login/TAVCreatePlayerNewListener.h"

namespace engine {
class Button;
class ColorLayer;
class EditBox;
class Label;
class Sprite;
}  // namespace engine

/// Lets the player create a character: one of four jobs, man or woman, and a name.
class PanelcreatePlayerNew : public LayoutView<PanelcreatePlayerNew> {
public:
    static constexpr const char* LAYOUT = "createPlayerNew";
    static const LayoutBindings<PanelcreatePlayerNew> s_bindings;

    std::string getName() const;
    int8_t getJob() const { return m_job; }  ///< 1 to 4.
    int8_t getSex() const { return m_sex; }
    void setListener(TAVCreatePlayerNewListener* listener) { m_listener = listener; }

    void onLoadCompleted() override;
    void onEnter() override;
    bool onTouchBegan(engine::Touch*) override { return true; }  // no touch gets through

private:
    static constexpr int JOBS = 4;
    static constexpr int8_t MALE = 0;
    static constexpr int8_t FEMALE = 1;

    /// The pictures of a character. `plain` shows when the character is chosen, and `dimmed` when the same
    /// job is chosen with the other sex.
    struct Pictures {
        engine::Weak<engine::Sprite> plain, dimmed;
    };
    static LayoutBinding<PanelcreatePlayerNew> picture(const char* name, int sex, int job,
                                                       engine::Weak<engine::Sprite> Pictures::*which);

    void onCreatePressed();
    void onClosePressed();
    void onJobPressed(engine::Object* sender);
    void onSexPressed(engine::Object* sender);
    void onRandomPressed();
    void onRestrictionPressed();

    void setJob();
    void setJobInfo();
    void setSex();
    void addNameBox();

    int8_t m_job = 1;
    int8_t m_sex = FEMALE;
    engine::Weak<TAVCreatePlayerNewListener> m_listener;
    engine::Weak<engine::EditBox> m_nameBox;

    std::array<engine::Weak<engine::Button>, JOBS> m_jobButtons;
    engine::Weak<engine::Button> m_maleButton;
    engine::Weak<engine::Button> m_femaleButton;
    engine::Weak<engine::Label> m_jobInfo;
    engine::Weak<engine::Sprite> m_jobDesc;
    engine::Weak<engine::ColorLayer> m_layerName;
    std::array<std::array<Pictures, JOBS>, 2> m_pictures;  ///< By sex, then by job.
};
