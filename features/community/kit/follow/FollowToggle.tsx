/*
 * Draws the follow button for one customer and lets a tap flip the state. Whether she is followed
 * is read from the follow store during rendering, so under observer each change of the followed
 * ids redraws it, whoever made the change. The tap goes to toggleFollowCustomer, which writes to
 * that same store; nothing is held in the component itself.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, radius } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Text } from '@/common/ui/text/Text';
import { LineDrawing } from '@/platform/views/LineDrawing';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import { isCurrentCustomer } from '../isCurrentCustomer';
import { checkIsFollow, toggleFollowCustomer } from './toggleFollowCustomer';

const ORANGE = '#f26043';

interface Props {
  customerId: Maybe<number>;
  look: 'button' | 'header' | 'card';
  /** Only shows the state: a touch goes to whatever lies around it. */
  disabled?: boolean;
}

/** Draws nothing for her own posts, nor for a visitor: only subscribers follow others. */
export const FollowToggle = observer(({ customerId: id, look, disabled }: Props) => {
  // An id of 0, null or undefined draws nothing either. The checks use no hooks, so returning
  // early here is fine.
  if (!id || !rootStores.currentCustomerStore.isSubscriber || isCurrentCustomer({ id }))
    return null;

  const isFollowed = checkIsFollow(id);
  // Three faces result: followed is faint text in a grey border, without the plus; not followed is
  // white on orange for 'button' and 'header', but orange on a bare background for 'card'.
  const isFilled = !isFollowed && look !== 'card';
  const color = isFollowed ? colors.textFaint : isFilled ? colors.white : ORANGE;
  const followedTitle = look === 'header' ? '取消关注' : '已关注';

  const face = (
    <View
      style={[styles.face, styles[look], isFilled && styles.filled, isFollowed && styles.followed]}
    >
      {!isFollowed && (
        <LineDrawing path="M6 1v10M1 6h10" grid={12} size={12} color={color} lineWidth={2} />
      )}
      <Text style={[styles.title, { color }, isFilled && styles.bold]}>
        {isFollowed ? followedTitle : '关注'}
      </Text>
    </View>
  );
  // The bare face has no touch handler, so the parent's one gets the tap.
  if (disabled) return face;

  return (
    <Touchable activeOpacity={1} testID={`follow-${look}`} onPress={() => toggleFollowCustomer(id)}>
      {face}
    </Touchable>
  );
});

const styles = StyleSheet.create({
  face: {
    height: 26,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    borderWidth: 1,
    borderRadius: radius.small,
    borderColor: ORANGE,
  },
  button: { width: 69 },
  header: { height: 32, borderRadius: 16 },
  card: { width: 76 },
  filled: { backgroundColor: ORANGE },
  followed: { borderColor: '#ccc' },
  title: { fontSize: fontSize.small },
  bold: { fontWeight: '700' },
});
