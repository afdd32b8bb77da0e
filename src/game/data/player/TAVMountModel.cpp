/*
 * Ties the column names of the mount table to the members that hold their values. The table code
 * reaches the list through `columns`.
 */
#include "game/data/player/TAVMountModel.h"

std::span<const TableColumn<TAVMountModel>> TAVMountModel::columns() {
    // Static, because the returned span only points at the list and copies nothing; an ordinary
    // local array would be gone after the return.
    static constexpr TableColumn<TAVMountModel> list[] = {
        {"id", &TAVMountModel::id},
        {"name", &TAVMountModel::name},
        {"info", &TAVMountModel::info},
        {"icon", &TAVMountModel::icon},
        {"speed", &TAVMountModel::speed},
        {"enableFly", &TAVMountModel::enableFly, TableColumn<TAVMountModel>::Byte},
        {"quality", &TAVMountModel::quality},
        {"reqLevel", &TAVMountModel::reqLevel},
        {"power1", &TAVMountModel::power1},
        {"powerValue1", &TAVMountModel::powerValue1},
        {"power2", &TAVMountModel::power2},
        {"powerValue2", &TAVMountModel::powerValue2},
        {"power3", &TAVMountModel::power3},
        {"powerValue3", &TAVMountModel::powerValue3},
        {"expireMinutes", &TAVMountModel::expireMinutes},
        {"expireDate", &TAVMountModel::expireDate},
    };
    return list;
}
