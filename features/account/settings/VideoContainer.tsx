/*
 * Fills a black screen with one video, under a transparent bar with a close button. The player
 * reports through its callbacks, and state turns these reports into what lies over it: a spinner
 * while loading, nothing once it can be shown, a replay button after a failure. In the other
 * direction, the ref lets tryAgain command the player.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { colors } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Spinner } from '@/common/ui/motion/Spinner';
import { BarButtonItem, NavigationBar, SafeAreaView } from '@/common/ui/NavigationBar';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { VideoPlayer } from '@/platform/views/VideoPlayer';
import type { VideoPlayerHandle } from '@/platform/views/VideoPlayer.types';

/** Plays the video that a link or a push names, and closes when it ends. Without one it closes again. */
export default function VideoContainer({ navigation, route }: ScreenProps<'Video'>) {
  const url = route.params?.url;
  // The declared type of the params doesn't bind what arrives at run time, so the type is tested
  // here too. An empty string counts as no video.
  const hasFilm = !!url && typeof url === 'string';
  // Drives the player's paused: the video halts while another screen has the focus and goes on
  // when this one has it again.
  const isFocused = useIsFocused();
  const player = useRef<VideoPlayerHandle>(null);
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');

  // Going back is a side effect, so it waits for an effect instead of happening during render.
  // Until then the screen shows the spinner, as no player is drawn and state is still "loading".
  useEffect(() => {
    if (!hasFilm) navigation.goBack();
  }, [hasFilm, navigation]);

  // Works on the same player, which a failure leaves mounted because it is drawn on hasFilm alone.
  // The spinner replaces the button first, and the next onReadyForDisplay or onFail settles the
  // state again.
  function tryAgain() {
    setState('loading');
    player.current?.rewind();
  }

  return (
    <SafeAreaView style={styles.screen}>
      <View style={[StyleSheet.absoluteFill, styles.stage]}>
        {hasFilm && (
          <VideoPlayer
            ref={player}
            source={{ uri: url }}
            resizeMode="contain"
            paused={!isFocused}
            style={StyleSheet.absoluteFill}
            onReadyForDisplay={() => setState('shown')}
            onFail={() => setState('failed')}
            onEnd={navigation.goBack}
          />
        )}
        {state === 'loading' && <Spinner type="circle" color={colors.white} />}
        {state === 'failed' && (
          <Touchable aria-label="重新播放" onPress={tryAgain}>
            <AppImage
              source={require('@/assets/images/product/play_icon.svg')}
              description=""
              style={styles.play}
            />
          </Touchable>
        )}
      </View>
      <NavigationBar
        hasBottomLine={false}
        style={styles.bar}
        leftBarButtonItem={
          <BarButtonItem buttonType="close" arrowColor={colors.white} onPress={navigation.goBack} />
        }
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#000' },
  stage: { alignItems: 'center', justifyContent: 'center' },
  play: { width: 48, height: 48 },
  bar: { backgroundColor: 'transparent' },
});
