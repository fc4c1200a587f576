/*
 * Plays a film in a box that starts as a poster alone. One state value decides what is drawn: the
 * player in any state but 'untouched', the poster before the first play and after the end, and the
 * play icon whenever nothing plays. Taps, the player's own callbacks and the loss of focus all go
 * through that state, which keeps the icon, the label and the player in step.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { colors } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { device } from '@/platform/device/device';
import { settings } from '@/platform/settings';
import { VideoPlayer } from '@/platform/views/VideoPlayer';
import type { VideoPlayerHandle } from '@/platform/views/VideoPlayer.types';

const SOURCE = { uri: `${settings.staticOrigin}/kol_activity/promo_video/video.mp4` };

interface Props {
  /** What a screen reader says of the poster. */
  description: string;
  style?: StyleProp<ViewStyle>;
}

/** The film about how the clothes are cleaned. Nothing of it loads before she taps it. */
export function CareVideo({ description, style }: Props) {
  const player = useRef<VideoPlayerHandle>(null);
  const [state, setState] = useState<'untouched' | 'playing' | 'paused' | 'ended'>('untouched');
  const hasEnded = useRef(false);
  const isPlaying = state === 'playing';

  // Changes only a playing film. A pause that comes from the player or the screen at another time
  // leaves 'ended' and 'untouched' as they are, so the poster isn't taken away.
  const pause = useCallback(() => setState((now) => (now === 'playing' ? 'paused' : now)), []);
  // The effect does nothing on focus and returns pause as its cleanup, which runs when the screen
  // loses focus or unmounts. Coming back doesn't resume the film.
  useFocusEffect(useCallback(() => pause, [pause]));

  function toggle() {
    if (hasEnded.current) player.current?.rewind();
    setState(isPlaying ? 'paused' : 'playing');
  }

  // The player stays mounted under the poster, so its handle is there when the next tap rewinds
  // it.
  function end() {
    hasEnded.current = true;
    setState('ended');
  }

  // A failure leads back to 'untouched', which unmounts the player and shows the poster; the next
  // tap mounts a new one.
  return (
    <Touchable
      activeOpacity={1}
      aria-label={isPlaying ? '暂停视频' : '播放视频'}
      style={[styles.frame, style]}
      onPress={toggle}
    >
      {state !== 'untouched' && (
        <VideoPlayer
          ref={player}
          source={SOURCE}
          paused={!isPlaying}
          controls={device.os === 'ios'}
          resizeMode="cover"
          style={StyleSheet.absoluteFill}
          onPlay={() => setState('playing')}
          onPause={pause}
          onFail={() => setState('untouched')}
          onEnd={end}
        />
      )}
      {(state === 'untouched' || state === 'ended') && (
        <AppImage
          source={require('@/assets/videos/product/care.webp')}
          description={description}
          style={StyleSheet.absoluteFill}
        />
      )}
      {!isPlaying && (
        <AppImage
          source={require('@/assets/images/product/play_icon.svg')}
          description=""
          style={styles.play}
        />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  frame: {
    width: scaleSize(342),
    height: scaleSize(193),
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: colors.wash,
  },
  play: { width: scaleSize(48), height: scaleSize(48) },
});
