import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { VectorAnimation } from '@/common/platform/views/VectorAnimation';
import { colors } from '@/common/theme';
import { closetHeart } from '@/features/catalogue/kit/card/closetHeart';
import { glide } from '@/features/catalogue/kit/card/glide';
import type { FeedItem } from '../ShownProduct';
import { FeedPill } from './FeedPill';
import { perfectStar } from './perfectStar';

/** One item at a time slides in, is cheered by a little picture and fades. */
export function FeedStatTicker({ data }: { data: readonly FeedItem[] }) {
  const [{ turn, hasArrived }, setStep] = useState({ turn: 0, hasArrived: false });
  const [progress] = useState(() => new Animated.Value(0));
  const [motion] = useState(() => {
    const over = (...outputRange: number[]) =>
      progress.interpolate({ inputRange: [0, 1, 2], outputRange });
    return { opacity: over(1, 1, 0), transform: [{ translateX: over(-200, 0, 0) }] };
  });

  useEffect(() => {
    if (!hasArrived) progress.setValue(0);
    const step = hasArrived ? glide(progress, 2, 500, 1500) : glide(progress, 1, 1000, 500);
    step.start(({ finished }) => {
      if (finished) setStep({ turn: hasArrived ? turn + 1 : turn, hasArrived: !hasArrived });
    });
    return () => step.stop();
  }, [progress, turn, hasArrived]);

  const { type, title, icon_url } = data[turn % data.length] ?? {};
  const isPerfect = type?.startsWith('perfect');
  return (
    <Animated.View style={[styles.item, motion]}>
      <FeedPill
        title={title}
        iconUrl={type?.endsWith('action') ? icon_url : null}
        color={colors.white}
        style={isPerfect ? styles.perfect : styles.favorite}
      />
      {hasArrived && (
        <VectorAnimation source={isPerfect ? perfectStar : closetHeart} style={styles.picture} />
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  item: { alignSelf: 'flex-start', maxWidth: '100%' },
  perfect: { backgroundColor: '#ffbc56' },
  favorite: { backgroundColor: '#f497a9' },
  picture: { position: 'absolute', right: -20, bottom: '100%', width: 40, height: 40 },
});
