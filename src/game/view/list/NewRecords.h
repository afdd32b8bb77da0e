#pragma once

#include <algorithm>
#include <cstddef>
#include <cstdint>
#include <vector>

#include "platform/engine/base/Ref.h"

/// For a list that the server sends page by page. Adds a page to `all`, without the records that are there
/// already: who moves down the list between two pages comes twice. `id` is the field that tells them apart.
/// Answers how many were new.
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
