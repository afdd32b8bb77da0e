#pragma once

#include <memory>
#include <string>
#include <vector>

#include "platform/engine/audio/Sound.h"

struct AVCodecContext;
struct AVFormatContext;
struct AVFrame;
struct AVPacket;
struct SwrContext;

namespace engine {

/// Decodes a sound file piece by piece.
class SoundFile {
public:
    static std::unique_ptr<SoundFile> open(const std::string& path);  ///< Null when it holds no sound.
    ~SoundFile();
    SoundFile(const SoundFile&) = delete;
    SoundFile& operator=(const SoundFile&) = delete;

    /// The next piece, a small part of a second; empty at the end.
    std::vector<SoundSample> read();

private:
    SoundFile() = default;

    bool openStream(const std::string& path);
    bool decodeFrame();                                ///< False at the end.
    std::vector<SoundSample> convert(AVFrame* frame);  ///< Null: the samples still in the converter.

    AVFormatContext* m_file = nullptr;
    AVCodecContext* m_decoder = nullptr;
    SwrContext* m_converter = nullptr;
    AVFrame* m_frame = nullptr;
    AVPacket* m_packet = nullptr;
    int m_stream = -1;
};

}  // namespace engine
