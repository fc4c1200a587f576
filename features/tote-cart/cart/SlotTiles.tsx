/*
 * Draws the two tiles that stand after the cart's items: a free slot, which can be filled and, if
 * bought, given back, and the tile that buys one more. Whether a change is running comes from the
 * parent. The free slot reports its taps upward, while the add tile calls `addToteCartSlot`
 * itself.
 */
import { StyleSheet, View } from 'react-native';
import { guideTarget } from '@/common/guides/guideTargets';
import { colors, radius } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Spinner } from '@/common/ui/motion/Spinner';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import { SLOT_NAMES, type SlotKind } from '../kit/slotPools';
import { addToteCartSlot } from './cartEdits';
import { tileStyles } from './tileStyles';

const PICTURES = {
  clothing: require('@/assets/images/tote_cart/empty_clothing.svg'),
  accessory: require('@/assets/images/tote_cart/empty_accessory.svg'),
};

interface Props {
  kind: SlotKind;
  /**
   * Shows the strip for giving the slot back; a slot that was not bought can only be filled.
   */
  isBought: boolean;
  isLeaving: boolean;
  /** The guide to a new tote points at it. */
  isExplained: boolean;
  onDrop(): void;
  onFill(): void;
}

export function EmptySlotTile({ kind, isBought, isLeaving, isExplained, onDrop, onFill }: Props) {
  // `collapsable={false}` keeps React Native from flattening this plain wrapper away, so the guide
  // has a real view to point at. When `isExplained` is false, the spread adds no props. The strip
  // lies beside the tile's button and not inside it, so cancelling does not also open the closet.
  return (
    <View collapsable={false} {...(isExplained && guideTarget('empty slot'))}>
      <Touchable aria-label={`空${SLOT_NAMES[kind]}`} onPress={onFill}>
        <AppImage source={PICTURES[kind]} description="" style={tileStyles.tile} />
      </Touchable>
      {isBought && (
        <Touchable
          aria-label="取消加购"
          disabled={isLeaving}
          style={[tileStyles.foot, styles.strip]}
          onPress={onDrop}
        >
          {isLeaving ? (
            <Spinner type="circle" size={14} />
          ) : (
            <Text style={tileStyles.caption}>取消加购</Text>
          )}
        </Touchable>
      )}
    </View>
  );
}

/**
 * `isBusy` is looked up under the same `more` key that `addToteCartSlot` checks, so a tap before
 * the tile has redrawn as disabled is still ignored there.
 */
export function AddSlotTile({ kind, isBusy }: { kind: SlotKind; isBusy: boolean }) {
  return (
    <Touchable
      disabled={isBusy}
      style={[tileStyles.tile, styles.add]}
      onPress={() => addToteCartSlot(kind)}
    >
      {isBusy ? (
        <Spinner type="circle" size={28} color={colors.accent} />
      ) : (
        <Icon name="plus" size={28} color={colors.accent} />
      )}
      <Text style={[tileStyles.caption, styles.offer]}>加购{SLOT_NAMES[kind]}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  strip: { height: 30, backgroundColor: colors.line },
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderRadius: radius.small,
    backgroundColor: colors.tint,
  },
  offer: { color: colors.accent },
});
