/*
 * Runs a product's feed labels one after another through a small window, each rising into place,
 * resting and leaving upwards. The ticker mounts `Cycle` only while the card is in view, so
 * leaving the view drops the turn and coming back starts from the first label. Cards at odd
 * indexes get a reversed copy of the labels; a copy, because `reverse` works in place and would
 * change the product's own array.
 */
import { useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { device } from '@/platform/device/device';
import { clip } from '@/platform/views/clip';
import { rootStores } from '@/stores';
import type { CardProduct } from '@/stores/product/CardProduct';
import { colors, fontSize } from '../../theme';
import { AppImage } from '../../ui/pictures/AppImage';
import { Text } from '../../ui/text/Text';
import { glide } from './glide';
import { useStoreAnswer } from './useStoreAnswer';

const MOVE_MS = 600;
const HOLD_MS = 2000;
const RISE = 46;
const HEIGHT = 24;

type Feed = NonNullable<CardProduct['feed']>;

interface Props {
  id: string | null;
  data?: Feed | null;
  /** Of the card in its list. */
  index: number;
  abnormal?: boolean;
  style?: StyleProp<ViewStyle>;
}

const isInView = (id: Props['id']) =>
  rootStores.daqStore.viewableArray.some((item) => item.id === id);

/** Shows a product's feed labels in turn at the foot of its photo, while its card is in view. */
export function FeedLabelTicker({ id, data, index, abnormal, style }: Props) {
  const isSeen = useStoreAnswer(isInView, id);
  if (!isSeen || abnormal || !data?.items?.length) return null;
  // Neighbours often have the same labels, and shouldn't say the same at the same time.
  return <Cycle items={index % 2 ? [...data.items].reverse() : data.items} style={style} />;
}

function Cycle({ items, style }: { items: NonNullable<Feed['items']> } & Pick<Props, 'style'>) {
  // -1 is under the label's place, 0 in it, 1 above.
  const [place] = useState(() => new Animated.Value(-1));
  const [turn, setTurn] = useState(0);

  // Each pass begins by putting the label back under its place. `items` is no dependency: an odd
  // card's copy is new on every render and would restart the pass.
  useEffect(() => {
    place.setValue(-1);
    const pass = Animated.sequence([glide(place, 0, MOVE_MS), glide(place, 1, MOVE_MS, HOLD_MS)]);
    // A stopped pass reports `finished` as false, so only a completed one brings the next turn.
    pass.start(({ finished }) => finished && setTurn(turn + 1));
    return () => pass.stop();
  }, [place, turn]);

  // The turn keeps counting up and wraps here: with two labels, turn 3 shows the one at index 1.
  const item = items[turn % items.length];
  // The label is gone halfway up: at place 0.25 its opacity is 0.5, from 0.5 on it is 0.
  const opacity = place.interpolate({ inputRange: [-1, 0, 0.5, 1], outputRange: [0, 1, 0, 0] });
  // The window is 16 + 24 + 8 = 48 high, with the pill at 16 to 40. Moved by 46 it lies at 62 or
  // ends at -6, outside the window both ways.
  const translateY = place.interpolate({ inputRange: [-1, 1], outputRange: [RISE, -RISE] });
  return (
    <View testID="feed-label" style={[styles.window, clip, style]}>
      <Animated.View style={[styles.pill, { opacity, transform: [{ translateY }] }]}>
        <AppImage source={{ uri: item?.icon_url }} unCompress description="" style={styles.icon} />
        <Text numberOfLines={1} style={styles.title}>
          {item?.title}
        </Text>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { position: 'absolute', left: 4, right: 0, bottom: 0, padding: 8, paddingTop: 16 },
  pill: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 15,
    backgroundColor: colors.white,
    ...(device.os === 'ios'
      ? { boxShadow: '0 1px 4px rgba(0, 0, 0, 0.12)' }
      : { borderWidth: StyleSheet.hairlineWidth, borderColor: colors.line }),
  },
  icon: {
    width: HEIGHT,
    height: HEIGHT,
    borderRadius: HEIGHT / 2,
    borderWidth: 1,
    borderColor: colors.white,
  },
  title: {
    flexShrink: 1,
    marginLeft: 4,
    marginRight: 9,
    fontSize: fontSize.small,
    color: colors.text,
  },
});
