#pragma once

#include <map>
#include <span>
#include <string>
#include <variant>

#include "engine/util/QVDataUtil.h"
#include "engine/util/QVStringUtil.h"
#include "game/data/RecordText.h"
#include "game/data/TAVIData.h"
#include "platform/engine/base/Object.h"

/// One column of a static table and the field that it fills: `{"itemCount", &TAVLoginReward::itemCount}`.
///
/// Numbers too wide for their field keep the low bits; a flag is set by any number but 0.
template <class Row>
struct TableColumn {
    enum Width { OfField, Byte };  ///< Byte: only the number's low 8 bits count, with their sign.

    void read(const std::string& text, Row& row) const {
        std::visit([&](auto member) { convert(text, row.*member); }, field);
    }
    void write(const Row& row, RecordText& out) const {
        std::visit([&](auto member) { out.add(name, row.*member); }, field);
    }

    const char* name;
    std::variant<int32_t Row::*, int16_t Row::*, int8_t Row::*, int64_t Row::*, bool Row::*,
                 std::string Row::*>
        field;
    Width width = OfField;

private:
    void convert(const std::string& text, std::string& out) const { out = text; }
    void convert(const std::string& text, int64_t& out) const { out = QVStringUtil::longValue(text.c_str()); }
    template <class Number>
    void convert(const std::string& text, Number& out) const {
        const int number = QVStringUtil::intValue(text.c_str());
        out = static_cast<Number>(width == Byte ? static_cast<int8_t>(number) : number);
    }
};

/// A row of one of the static tables of the game database. TAVGameDB makes rows, CGameData keeps those that
/// are needed again and again.
///
/// A row class lists its columns in its .cpp. Rows are filled and printed by this list:
///
///     std::span<const TableColumn<TAVVip>> TAVVip::columns() {
///         static constexpr TableColumn<TAVVip> list[] = {{"level", &TAVVip::level}, {"rmb", &TAVVip::rmb}};
///         return list;
///     }
template <class Row>
class TableRow : public engine::Object {
public:
    static void setWithData(Row* row, int columns, char** names, char** values) {
        std::map<std::string, std::string> texts;
        QVDataUtil::dataToMap(texts, columns, names, values);
        Row::setWithMap(row, texts);
    }
    /// Reads every column. If the map lacks one, the field becomes 0, false or "", and the map gets an empty
    /// entry.
    static void setWithMap(Row* row, std::map<std::string, std::string>& texts) {
        if (!row) return;
        for (const TableColumn<Row>& column : Row::columns()) column.read(texts[column.name], *row);
    }

    std::string toString() const {
        RecordText text;
        for (const TableColumn<Row>& column : Row::columns())
            column.write(static_cast<const Row&>(*this), text);
        return text;
    }
};

/// A row that can be used where a record is needed. The server never sends one, so it reads no bytes.
template <class Row>
class TableRecord : public TAVIData, public TableRow<Row> {
public:
    std::string toString() override { return TableRow<Row>::toString(); }
    void fromBytes(const uint8_t* /*bytes*/, uint32_t /*length*/) override {}
};
