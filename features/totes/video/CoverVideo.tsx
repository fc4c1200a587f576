/*
 * Draws one video in layers: the player, over it the poster or a tap area, and on top the play
 * mark or the spinner. Loading, pausing and failing are reported to the video's own controller;
 * starting, ending and presses go to the manager, which also has the other videos to consider. The
 * controller's state comes back through the observer and sets `paused` and the layers, so the
 * component keeps no state itself.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Spinner } from '@/common/ui/motion/Spinner';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { VideoPlayer } from '@/platform/views/VideoPlayer';
import type { Maybe } from '@/stores/records';
import { PlayMark } from './PlayMark';
import type { VideoController } from './VideoController';
import type { VideoManager } from './VideoManager';

/**
 * Two by three in proportion, and exported so that other layouts can use the same measures.
 */
export const VIDEO_BOX = { width: scaleSize(342), height: scaleSize(513) };

interface Props {
  video: VideoController;
  manager: VideoManager;
  source: Maybe<string>;
  cover: Maybe<string>;
  testID: string;
}

/** A video under its poster, drawn from its controller's state. */
export const CoverVideo = observer(function CoverVideo({
  video,
  manager,
  source,
  cover,
  testID,
}: Props) {
  // Without a source there is no player, the ref stays null and `playVideo` returns at once,
  // leaving the poster in place. The handlers are arrow functions because the controller's methods
  // aren't bound to it. While the poster shows, the play mark is the only thing to press, since
  // the tap area takes the poster's place once playing has begun.
  return (
    <View testID={testID} style={styles.box}>
      {!!source && (
        <VideoPlayer
          ref={video.player}
          source={source}
          paused={video.paused}
          style={StyleSheet.absoluteFill}
          onLoadStart={() => video.onLoadStart()}
          onLoad={() => video.onReadyForDisplay()}
          onPlay={() => manager.onVideoStartPlay(video)}
          onPause={() => video.onPauseVideo()}
          onFail={() => video.onFail()}
          onEnd={() => manager.onVideoEnd(video)}
        />
      )}
      {video.showPoster ? (
        <AppImage source={{ uri: cover }} style={StyleSheet.absoluteFill} />
      ) : (
        <Touchable
          aria-label="播放或暂停"
          style={styles.tapArea}
          onPress={() => manager.toggleVideo(video)}
        />
      )}
      {video.showPlayIcon && (
        <Touchable aria-label="播放" onPress={() => manager.playVideo(video)}>
          <PlayMark />
        </Touchable>
      )}
      {video.showLoading && <Spinner type="circle" size={scaleSize(48)} color={colors.textSoft} />}
    </View>
  );
});

/**
 * The tap area ends at 80% of the height, so touches on the lowest fifth reach the player beneath.
 */
const styles = StyleSheet.create({
  box: {
    ...VIDEO_BOX,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.wash,
  },
  tapArea: { position: 'absolute', top: 0, left: 0, right: 0, height: '80%' },
});
