/*
 * Draws the card of one gift: a tick to choose it, a chip for its colour and size, and a photo,
 * title and slug that open its page. The choice and the specification live in the mall store, so
 * the card reads them on render and keeps nothing itself. The gift rules decide whether it can be
 * had. If not, the tick and the chip turn grey and answer with a toast, while the page still
 * opens.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { colors, fontSize, radius } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { GiftSelectPanel } from '@/features/product/kit/mall/GiftSelectPanel';
import { rootStores } from '@/stores';
import { LinePhoto } from '../LinePhoto';
import { SpecChip, TickArea } from './cartControls';
import { type GiftEntry, getChosenColor, getRefusal, getSpecLabel, isGone } from './giftEntries';

interface Props {
  entry: GiftEntry;
  navigation: AppNavigation;
}

export const MallGiftPlanItem = observer(({ entry, navigation }: Props) => {
  const { appStore, mallStore, panelStore } = rootStores;
  const { giftId, planId, incentives, join_state } = entry;
  // Shows the chosen colour, or the first product while none is chosen. It is undefined for a gift
  // without products, and openGift then does nothing.
  const item = getChosenColor(mallStore.selectedGiftProducts, giftId) ?? entry.products[0];
  const isSelected = mallStore.selectedGiftId === giftId;
  // Null when she may take the gift; otherwise the very text that the toast shows.
  const refusal = getRefusal(entry);

  // Turns an action into a press handler that gives the reason instead when there is one. A tap on
  // the tick of a gift without stock thus shows "此款赠品已领完" and leaves the store alone.
  const unlessRefused = (act: () => void) => () =>
    refusal ? appStore.showToastWithOpacity(refusal) : act();

  // A gift is chosen together with its plan, as the id alone doesn't say which plan offers it. A
  // tap on the chosen one passes neither.
  const toggle = () =>
    isSelected ? mallStore.updateSelectedGiftId() : mallStore.updateSelectedGiftId(giftId, planId);

  // The entry's incentives hold just this gift, so the panel isn't given the plan's other ones.
  const specify = () =>
    panelStore.show(
      <GiftSelectPanel incentives={incentives} selectedGiftId={giftId} giftPlanId={planId} />,
    );

  // Not wrapped in unlessRefused, so she can look at a gift that she can't have.
  function openGift() {
    if (item)
      navigation.navigate('GiftProductDetail', { item, incentives, join_state, id: planId });
  }

  return (
    <View testID={`gift-${giftId}`} style={styles.card}>
      <TickArea
        label={`赠品${entry.title ?? ''}`}
        isChecked={isSelected}
        isGrey={!!refusal}
        style={styles.tick}
        onPress={unlessRefused(toggle)}
      />
      <View style={styles.body}>
        <View style={styles.top}>
          <Touchable aria-label="查看赠品" onPress={openGift}>
            <LinePhoto product={item} style={styles.photo}>
              {isGone(entry) && (
                <View style={styles.gone}>
                  <Text style={styles.goneText}>已领完</Text>
                </View>
              )}
            </LinePhoto>
          </Touchable>
          <View style={styles.beside}>
            <Touchable onPress={openGift}>
              <Text numberOfLines={1} style={styles.title}>
                {entry.title}
              </Text>
            </Touchable>
            <SpecChip
              label={getSpecLabel(mallStore.selectedGiftProducts, giftId)}
              isGrey={!!refusal}
              reach={4}
              style={styles.chip}
              onPress={unlessRefused(specify)}
            />
          </View>
        </View>
        <Touchable style={styles.strip} onPress={openGift}>
          <View style={styles.dot} />
          <Text numberOfLines={1} style={styles.slug}>
            {entry.slug}
          </Text>
        </Touchable>
      </View>
    </View>
  );
});

/**
 * The tick's width of 40 replaces the 48 of TickArea, which puts the caller's style last. Before
 * scaling, the photo's 32, the gap of 6 and the chip's 76 add up to the strip's 114, so the two
 * rows end at the same edge.
 */
const styles = StyleSheet.create({
  card: {
    width: scaleSize(167),
    height: scaleSize(106),
    flexDirection: 'row',
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: radius.medium,
  },
  tick: { width: scaleSize(40) },
  body: { justifyContent: 'center', gap: 10 },
  top: { flexDirection: 'row', gap: 6 },
  photo: { width: 32, height: 48, borderRadius: radius.small },
  gone: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#0008' },
  goneText: { fontSize: 9, color: colors.white },
  beside: { justifyContent: 'space-between' },
  title: { maxWidth: 80, fontSize: fontSize.small, color: colors.text },
  chip: { width: scaleSize(76) },
  strip: {
    width: scaleSize(114),
    height: 20,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 6,
    borderRadius: radius.small,
    backgroundColor: colors.wash,
  },
  dot: { width: 3, height: 3, borderRadius: 2, backgroundColor: colors.textFaint },
  slug: { flex: 1, fontSize: 10, color: colors.textFaint },
});
