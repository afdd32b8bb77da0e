#pragma once

#include <string>
#include <vector>

/// Proposes names for new characters.
class NameManager {
public:
    static NameManager* instance();

    std::string getRandomName(bool male);  ///< A given name and a surname.
    std::string getRandomLastName();
    std::string getRandomMaleName();
    std::string getRandomFemaleName();

    void load();
    /// One name a line. The list is cleared first, and stays empty without such a file.
    static void loadNameFile(const std::string& path, std::vector<std::string>& names);
    void cleanUp();

private:
    NameManager() { load(); }

    std::vector<std::string> m_surnames;
    std::vector<std::string> m_maleNames;  ///< Given names; the first line of their files is no name.
    std::vector<std::string> m_femaleNames;
};
