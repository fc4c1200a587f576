/*
 * Shows every free-purchase item with a grid of reasons to tick, and nothing at all when there are
 * no items. The ticks belong to the parent, in a Reasons map keyed by item id. A tap runs toggle,
 * which changes that map through setReasons, and the new map comes back as a prop to redraw the
 * buttons.
 */
import chunk from 'lodash/chunk';
import xor from 'lodash/xor';
import type { Dispatch, SetStateAction } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Text } from '@/common/ui/text/Text';
import { toteLook } from '../../parts/toteLook';
import { returnLook } from '../parts/returnLook';
import { FreePurchasePhoto } from '../parts/returnPictures';
import type { OpenReturn, Reasons } from './returnInput';

/**
 * Two rows of three. Each string is label, React key and stored value at once, so they must stay
 * unique, and rewording one changes the stored value too.
 */
const REASON_ROWS = chunk(['尺码', '款式', '面料', '做工', '颜色', '价格'], 3);

interface Props {
  open: OpenReturn;
  reasons: Reasons;
  setReasons: Dispatch<SetStateAction<Reasons>>;
}

/** Asks of each free-purchase item why she doesn't buy it. She need not answer. */
export function FreePurchaseReturnReasons({ open, reasons, setReasons }: Props) {
  if (open.freePurchaseItems.length === 0) return null;
  // xor adds a reason that is absent and drops one that is present: ['尺码'] and 价格 give ['尺码',
  // '价格'], and a second tap on 价格 gives ['尺码'] again. An item without an entry starts from
  // nothing, since lodash skips arguments that are not arrays. The updater works on the latest
  // map, so two quick taps both count, and the spread keeps the other items' reasons.
  const toggle = (id: string, reason: string) =>
    setReasons((before) => ({ ...before, [id]: xor(before[id], [reason]) }));

  // The id is turned into a string both for looking up a tick and for toggling it, so the two
  // always meet at the same key.
  return (
    <>
      <View style={returnLook.section}>
        <View>
          <Text style={returnLook.heading}>{open.isFreeOnly ? '归还vav' : '新衣箱vav'}</Text>
          <Text style={returnLook.hint}>请保持吊牌和包装完整</Text>
        </View>
        {open.freePurchaseItems.map(({ id, product }) => (
          <View key={id} testID={`reasons-${id}`} style={[toteLook.row, styles.item]}>
            <FreePurchasePhoto product={product} />
            <View style={styles.question}>
              <Text style={toteLook.note}>请说说不购买的原因</Text>
              {REASON_ROWS.map((row) => (
                <View key={row[0]} style={styles.row}>
                  {row.map((reason) => (
                    <ReturnReasonButton
                      key={reason}
                      reason={reason}
                      isChosen={!!reasons[String(id)]?.includes(reason)}
                      onPress={() => toggle(String(id), reason)}
                    />
                  ))}
                </View>
              ))}
            </View>
          </View>
        ))}
      </View>
      <View style={returnLook.gap} />
    </>
  );
}

/**
 * Keeps no state of its own: the checked mark for screen readers and the colours both follow
 * isChosen, so a tap shows only after the parent's map has changed.
 */
function ReturnReasonButton(props: { reason: string; isChosen: boolean; onPress(): void }) {
  const { reason, isChosen, onPress } = props;
  return (
    <Touchable
      role="checkbox"
      aria-checked={isChosen}
      style={[styles.reason, isChosen && styles.chosen]}
      onPress={onPress}
    >
      <Text style={[toteLook.note, isChosen && styles.chosenText]}>{reason}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  item: { gap: space.medium },
  question: { flex: 1, gap: 12 },
  row: { flexDirection: 'row', gap: 10 },
  reason: {
    flex: 1,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 16,
    borderColor: '#d9d9d9',
  },
  chosen: { borderColor: colors.accent, backgroundColor: colors.tint },
  chosenText: { color: colors.accent },
});
