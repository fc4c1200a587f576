/*
 * Cycles through the items in two phases, steered by one state: `hasArrived` tells whether the
 * pill slides in or fades out, and `turn` which item it shows. The end of either animation calls
 * `goOn`, which starts the next phase.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { closetHeart } from '@/common/products/card/closetHeart';
import type { FeedItem } from '@/common/products/ProductDetail';
import { colors } from '@/common/theme';
import { Keyframes } from '@/platform/views/Keyframes';
import { VectorAnimation } from '@/platform/views/VectorAnimation';
import { FeedPill } from './FeedPill';
import { perfectStar } from './perfectStar';

const ARRIVING = { track: { at: [0, 1], translateX: [-200, 0] }, duration: 1000, delay: 500 };
const FADING = { track: { at: [0, 1], opacity: [1, 0] }, duration: 500, delay: 1500 };

/** One item at a time slides in, is cheered by a little picture and fades. */
export function FeedStatTicker({ data }: { data: readonly FeedItem[] }) {
  const [{ turn, hasArrived }, setStep] = useState({ turn: 0, hasArrived: false });
  // The steps run: turn 0 arriving, turn 0 fading, turn 1 arriving. The item thus changes after a
  // fade, when nothing of it is visible. With the delays one item takes 1500 + 2000 = 3500 ms.
  const goOn = () => setStep({ turn: hasArrived ? turn + 1 : turn, hasArrived: !hasArrived });

  // `turn` just keeps growing and the remainder wraps it: with 3 items, turn 3 shows the first
  // again.
  const { type, title, icon_url } = data[turn % data.length] ?? {};
  const isPerfect = type?.startsWith('perfect');
  return (
    <Keyframes isEased {...(hasArrived ? FADING : ARRIVING)} style={styles.item} onEnd={goOn}>
      <FeedPill
        title={title}
        iconUrl={type?.endsWith('action') ? icon_url : null}
        color={colors.white}
        style={isPerfect ? styles.perfect : styles.favorite}
      />
      {hasArrived && (
        <VectorAnimation source={isPerfect ? perfectStar : closetHeart} style={styles.picture} />
      )}
    </Keyframes>
  );
}

const styles = StyleSheet.create({
  item: { alignSelf: 'flex-start', maxWidth: '100%' },
  perfect: { backgroundColor: '#ffbc56' },
  favorite: { backgroundColor: '#f497a9' },
  picture: { position: 'absolute', right: -20, bottom: '100%', width: 40, height: 40 },
});
