#pragma once

#include <string>

#include "game/data/tables/TableRows.h"

/// Reads sample skills from a packaged test file: <skill_list><skill id="110" level="1" .../></skill_list>.
class TAVSkillMockDataReader {
public:
    /// Without a valid file, the list stays empty.
    void load(const std::string& file = "test/data/skill.xml");
    const TableRows<TAVSkill>& getSkillList() const { return m_skills; }

private:
    TableRows<TAVSkill> m_skills;
};
