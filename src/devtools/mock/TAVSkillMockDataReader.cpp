/*
 * Fills a list of skills from a packaged XML file. load() empties the list, parses the text and
 * passes each child element of the root to readSkill(), which takes every value from the element's
 * attributes through textOf(). Because the old list goes first, a failed parse never leaves skills
 * of an earlier load behind.
 */
#include "devtools/mock/TAVSkillMockDataReader.h"

#include <rapidxml/rapidxml.hpp>

#include "engine/resource/QVFileUtil.h"
#include "engine/util/QVStringUtil.h"
#include "game/data/battle/TAVSkill.h"
#include "platform/engine/base/Log.h"

namespace {

using Element = rapidxml::xml_node<>;

std::string textOf(const Element& element, const char* name) {
    const rapidxml::xml_attribute<>* attribute = element.first_attribute(name);
    return attribute ? std::string(attribute->value(), attribute->value_size()) : "";
}

engine::Ref<TAVSkill> readSkill(const Element& element) {
    engine::Ref<TAVSkill> skill = engine::adopt(new TAVSkill);
    // The type of `field` is deduced as a reference, so decay_t strips that to get a type for the
    // cast. One lambda can thus fill fields of different numeric or enum types.
    const auto read = [&element](const char* name, auto& field) {
        field =
            static_cast<std::decay_t<decltype(field)>>(QVStringUtil::intValue(textOf(element, name).c_str()));
    };
    read("id", skill->id);
    read("level", skill->level);
    read("icon", skill->icon);
    skill->name = textOf(element, "name");
    skill->info = textOf(element, "info");
    read("type", skill->type);
    read("atkType", skill->atkType);
    read("job", skill->job);
    read("reqLevel", skill->reqLevel);
    read("range", skill->range);
    read("bonus", skill->bonus);
    read("threat", skill->threat);
    read("actorReadyAniID", skill->actorReadyAniID);
    read("actorSkillReadySprID", skill->actorSkillReadySprID);
    read("actorMoveType", skill->actorMoveType);
    read("actorAttackAniID", skill->actorAttackAniID);
    read("atkEffSprID", skill->atkEffSprID);
    read("targetColSprID", skill->targetColSprID);
    read("actorAtkColType", skill->actorAtkColType);
    return skill;
}

}  // namespace

void TAVSkillMockDataReader::load(const std::string& file) {
    m_skills.clear();
    std::string text = QVFileUtil::getContentFromRes(file);
    rapidxml::xml_document<> document;
    try {
        // The parser writes into `text`, and the nodes point into it, so `text` must stay alive
        // and unchanged until the last skill is read. readSkill() copies its strings, so nothing
        // points there afterwards.
        document.parse<0>(text.data());  // in place, up to the zero behind it
    } catch (const rapidxml::parse_error& error) {
        return engine::log("TAVSkillMockDataReader::load: %s: %s", file.c_str(), error.what());
    }
    const Element* list = document.first_node("skill_list");
    // Without a skill_list root the loop doesn't run. The names of the children aren't checked:
    // any element counts as a skill, while other nodes, such as text, are skipped.
    for (const Element* skill = list ? list->first_node() : nullptr; skill; skill = skill->next_sibling())
        if (skill->type() == rapidxml::node_element) m_skills.push_back(readSkill(*skill));
}
