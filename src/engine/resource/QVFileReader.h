#pragma once

#include <cstddef>
#include <memory>
#include <string>
#include <vector>

/// Hands out the bytes of resources, and keeps them until the next `cleanup`.
class QVFileReader {
public:
    virtual ~QVFileReader() = default;
    QVFileReader(const QVFileReader&) = delete;
    QVFileReader& operator=(const QVFileReader&) = delete;

    /// Null, and a length of 0, when there is no such resource.
    virtual const unsigned char* read(const std::string& name, size_t& length) = 0;
    virtual void cleanup() { m_buffers.clear(); }

    void setPrefix(const std::string& prefix) { m_prefix = prefix; }  ///< Goes in front of every file name.

protected:
    using Buffer = std::unique_ptr<unsigned char[]>;

    QVFileReader() = default;
    const unsigned char* keep(Buffer buffer) { return m_buffers.emplace_back(std::move(buffer)).get(); }

    std::string m_prefix;

private:
    std::vector<Buffer> m_buffers;
};
