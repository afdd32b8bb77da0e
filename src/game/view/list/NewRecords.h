#pragma once

#include <algorithm>
#include <cstddef>
#include <cstdint>
#include <vector>

#include "platform/engine/base/Ref.h"

/// For a list that the server sends page by page. Adds the records of a page to `all`, except those that
/// `all` already has: a record that moves down the list between two pages is sent twice. `id` is the field
/// that tells records apart. Returns the number of new records.
template <class Record>
size_t addNewRecords(std::vector<engine::Ref<Record>>& all, const std::vector<engine::Ref<Record>>& page,
                     int32_t Record::*id) {
    const size_t before = all.size();
    for (const engine::Ref<Record>& record : page) {
        const auto isSame = [&](const Record* each) { return each->*id == record->*id; };
        if (std::ranges::none_of(all, isSame)) all.push_back(record);
    }
    return all.size() - before;
}
