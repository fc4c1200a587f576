// Stands in for expo-video, whose player can't even be loaded without its native side.
const player = { play() {}, pause() {}, addListener: () => ({ remove() {} }) };

module.exports = { useVideoPlayer: () => player, VideoView: () => null };
