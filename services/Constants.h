#pragma once

#include <cstdint>
#include <filesystem>
#include <map>
#include <string>
#include <vector>

namespace services {

/// The constants of resources/game.cfg. The client reads them too, so it shows the prices and limits that the
/// servers use. When a name isn't in the file, the client has a value built in: callers pass the same one.
///
///     const int32_t price = world.constants.number("COST_PRAYER_ONE_MONEY1", 250);
class Constants {
public:
    /// Throws when the file can't be read, or a value is neither a number nor a list of them.
    explicit Constants(const std::filesystem::path& file);

    int32_t number(const std::string& name, int32_t builtIn) const;
    std::vector<int32_t> numbers(const std::string& name, const std::vector<int32_t>& builtIn) const;

    // What several requests ask for
    int32_t mostDiamonds() const { return number("MAX_MONEY1", 1'000'000); }
    int32_t mostEnergy() const { return number("MAX_ENERGY", 80); }
    int32_t firstBagSize() const { return number("DEFAULT_BAG_GRID_COUNT", 48); }
    int32_t highestLevelOfPets() const { return number("MAX_PET_LEVEL", 120); }

private:
    std::map<std::string, std::vector<int32_t>> m_values;
};

}  // namespace services
