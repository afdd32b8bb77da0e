#pragma once

#include <cstdint>
#include <filesystem>
#include <string>
#include <vector>

#include "tools/pack/Database.h"

namespace services {

/// The tables of the packed world, which the client reads too: what things cost and what they give, who the
/// pets are, what the next level takes. The files in resources/tables/ explain the columns.
///
///     const Tables::Row sheep = tables.row("tbl_pet_model", 40210001);
///     pet.name = sheep.text("name");
class Tables {
public:
    /// Reads the file later, when the first row is asked for: a world that only has updates has no such file.
    explicit Tables(std::filesystem::path database) : m_database(std::move(database)) {}

    class Row {
    public:
        const std::string& text(const std::string& column) const;
        int32_t number(const std::string& column) const;  ///< 0 where the row says nothing.

    private:
        friend class Tables;
        Row(const pack::Table& table, const std::vector<std::string>& fields)
            : m_table(table), m_fields(fields) {}

        const pack::Table& m_table;
        const std::vector<std::string>& m_fields;
    };

    /// The first row that has this id in its first column. Throws when there is none.
    Row row(const std::string& table, int32_t id) const;
    std::vector<Row> rows(const std::string& table, int32_t id) const;  ///< All rows with this id.
    std::vector<Row> rows(const std::string& table) const;              ///< The whole table.

private:
    const pack::Table& tableNamed(const std::string& name) const;

    const std::filesystem::path m_database;
    mutable pack::Tables m_tables;
};

}  // namespace services
