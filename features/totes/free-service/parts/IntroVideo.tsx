/*
 * Shows a still picture with a play mark and swaps it for a video player when tapped. One flag
 * picks between the two; the film's end, its failure and the loss of screen focus each clear it,
 * which brings the picture back.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { device } from '@/platform/device/device';
import { settings } from '@/platform/settings';
import { VideoPlayer } from '@/platform/views/VideoPlayer';
import { PlayMark } from '../../video/PlayMark';

/** A banner that turns into the service's film, from its start at each tap. */
export function IntroVideo() {
  const [isPlaying, setIsPlaying] = useState(false);
  // It must not go on sounding under another screen.
  useFocusEffect(useCallback(() => () => setIsPlaying(false), []));

  // The player is mounted only while the flag is set, so clearing it discards the player together
  // with its position. Both branches use the same area style, so the swap doesn't change the
  // height.
  if (isPlaying) {
    return (
      <VideoPlayer
        source={{ uri: `${settings.staticOrigin}/free_service/vedio/free_service.mp4` }}
        controls={device.os === 'ios'}
        style={styles.area}
        onFail={() => setIsPlaying(false)}
        onEnd={() => setIsPlaying(false)}
      />
    );
  }
  return (
    <Touchable aria-label="raz开通视频播放点击" onPress={() => setIsPlaying(true)}>
      <AppImage
        source={require('@/assets/videos/free_service/service.webp')}
        resizeMode="contain"
        style={styles.area}
      >
        <PlayMark />
      </AppImage>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  area: {
    height: scaleSize(211),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#f9efed',
  },
});
