/*
 * Lays out one page of the guide: a muted clip above a title, a line and a text. The parent
 * decides which page is current and which one plays; this page only obeys and reports the clip's
 * end through onEnd.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { Text } from '@/common/ui/text/Text';
import { device } from '@/platform/device/device';
import { VideoPlayer } from '@/platform/views/VideoPlayer';
import type { VideoPlayerHandle } from '@/platform/views/VideoPlayer.types';
import type { GuidePage } from './guidePages';

interface Props extends GuidePage {
  width: number;
  /**
   * Apart from isPlaying, because the current page is paused while the guide isn't being watched.
   */
  isCurrent: boolean;
  /** Each time the clip starts from its beginning. */
  isPlaying: boolean;
  onEnd(): void;
}

export function GuideVideoPage({ clip, title, text, width, isCurrent, isPlaying, onEnd }: Props) {
  const player = useRef<VideoPlayerHandle>(null);
  // Runs after the commit, when the ref is already set, even if the player was mounted in that
  // same render. Turning isPlaying off leaves the position alone, since the rewind happens as it
  // turns on again.
  useEffect(() => {
    if (isPlaying) player.current?.rewind();
  }, [isPlaying]);

  // Android phones have few decoders.
  const hasPlayer = isCurrent || device.os !== 'android';
  // The box around the clip keeps its height without a player, so the text doesn't jump: a width
  // of 375 gives 375 * 9 / 15 = 225.
  return (
    <View collapsable={false} aria-hidden={!isCurrent} style={[styles.page, { width }]}>
      <View style={{ width, height: (width * 9) / 15 }}>
        {hasPlayer && (
          <VideoPlayer
            ref={player}
            source={clip}
            muted
            paused={!isPlaying}
            style={styles.clip}
            onEnd={onEnd}
          />
        )}
      </View>
      <Text style={styles.title}>{title}</Text>
      <View style={styles.line} />
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center' },
  clip: { flex: 1 },
  title: {
    marginTop: 24,
    fontSize: fontSize.large,
    lineHeight: 22,
    fontWeight: '700',
    color: colors.text,
  },
  line: {
    width: 200,
    height: StyleSheet.hairlineWidth,
    marginVertical: 14,
    backgroundColor: colors.accent,
  },
  text: {
    paddingHorizontal: 24,
    fontSize: fontSize.body,
    lineHeight: 24,
    textAlign: 'center',
    color: colors.textFaint,
  },
});
