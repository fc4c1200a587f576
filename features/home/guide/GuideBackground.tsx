/*
 * Fills the screen with a muted film under a dark veil, and covers it with a still picture until
 * the first frame can be shown. Two things pause it: the `isInFront` of its parent and the app's
 * own status.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLightStatusBar } from '@/common/navigation/useLightStatusBar';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { appState } from '@/platform/device/appState';
import { VideoPlayer } from '@/platform/views/VideoPlayer';

/** The looping film behind the guide. It rests while something covers it or the app is away. */
export function GuideBackground({ isInFront }: { isInFront: boolean }) {
  // Not set back to false, so the still picture doesn't return when the film pauses.
  const [isReady, setIsReady] = useState(false);
  // Taken as active until the first status is heard, so the film can start at once.
  const [isAppActive, setIsAppActive] = useState(true);

  useEffect(() => appState.listen((status) => setIsAppActive(status === 'active')), []);

  useLightStatusBar();

  return (
    <View aria-hidden style={StyleSheet.absoluteFill}>
      <VideoPlayer
        source={require('@/assets/videos/guide.mp4')}
        muted
        repeat
        resizeMode="cover"
        paused={!isInFront || !isAppActive}
        style={StyleSheet.absoluteFill}
        onReadyForDisplay={() => setIsReady(true)}
      />
      {!isReady && (
        <AppImage
          source={require('@/assets/videos/guide.webp')}
          useRNImage
          style={StyleSheet.absoluteFill}
        />
      )}
      <View style={[StyleSheet.absoluteFill, styles.veil]} />
    </View>
  );
}

const styles = StyleSheet.create({
  veil: { backgroundColor: 'rgba(0, 0, 0, 0.4)' },
});
