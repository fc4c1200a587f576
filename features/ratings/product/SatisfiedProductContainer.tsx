/*
 * Lets her tick the garments of a tote that she loved and then leads on to booking the return.
 * `WholeTote` supplies the tote, `SatisfiedProducts` holds the picked ids, and each tile merely
 * reports its press. Confirming sends the ids, announces the change to the rest of the app and
 * replaces this screen with the return.
 */
import xor from 'lodash/xor';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { emit } from '@/common/events/events';
import { totesChanged } from '@/common/events/facts';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useSender } from '@/common/requests/useSender';
import { space } from '@/common/theme';
import { Button } from '@/common/ui/buttons/Button';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { FormFields } from '@/common/ui/edges/FormFields';
import { Line } from '@/common/ui/Line';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Text } from '@/common/ui/text/Text';
import { WholeTote } from '@/features/totes/kit/WholeTote';
import { VectorAnimation } from '@/platform/views/VectorAnimation';
import type { CurrentTote } from '@/stores/orders/TotesStore';
import { ItemPhoto, tileGrid } from '../parts/ItemPhoto';
import { look } from '../parts/look';
import { rateableOf } from '../ratingRules';
import type { PicturedItem } from '../records';
import { perfectMark } from './perfectMark';

type Props = ScreenProps<'SatisfiedProduct'>;

/**
 * Shared by the `WholeTote` wrapper and the screen inside it, so the title stays the same once the
 * tote is there.
 */
const TITLE = '满分单品';

/** Before a return she marks what she loved. Going back leaves the return unbooked. */
export default ({ navigation, route }: Props) => (
  <WholeTote id={route.params.toteId} title={TITLE}>
    {(tote) => <SatisfiedProducts navigation={navigation} tote={tote} />}
  </WholeTote>
);

/**
 * Mounted with a tote already at hand, so the picks and the request can rely on its id.
 */
function SatisfiedProducts({
  navigation,
  tote,
}: Pick<Props, 'navigation'> & { tote: CurrentTote }) {
  const sender = useSender();
  // Ids in the order of picking. `xor` adds an id that is absent and removes one that is there: 4
  // pressed on [4, 9] leaves [9]. An empty list can be confirmed too, for when she loved nothing.
  const [picked, setPicked] = useState<number[]>([]);

  // After a failure her picks stand, and she can confirm again.
  const addPerfectClosets = () =>
    sender.mutate(
      SERVICE_TYPES.rating.MUTATION_ADD_PERFECT_CLOSETS,
      { input: { tote_id: tote.id, tote_product_ids: picked } },
      {
        // The changes are announced even if she has left meanwhile; only the navigation needs the
        // open screen. `replace` takes this screen off the stack, so going back from the return
        // doesn't lead here again.
        onAnswer() {
          totesChanged();
          emit('perfectClosetChanged');
          if (sender.isOpen) navigation.replace('ToteReturn', { toteId: tote.id });
        },
      },
    );

  // Back goes to the top of the stack, not to the screen before. Items without an id are skipped,
  // as they could be neither told apart nor sent.
  return (
    <TitledScreen title={TITLE} onBack={navigation.popToTop}>
      <Text style={[look.question, styles.question]}>本次有特别喜欢且合身的服饰吗？</Text>
      <Text style={[look.note, look.centred]}>收集后可在「愿望衣橱」查看</Text>
      <ScrollView bounces={false}>
        <FormFields sender={sender} style={[tileGrid, styles.tiles]}>
          {rateableOf(tote.tote_products).map(
            ({ id, ...item }) =>
              !!id && (
                <SatisfiedProductItem
                  key={id}
                  item={item}
                  isPicked={picked.includes(id)}
                  onPress={() => setPicked((held) => xor(held, [id]))}
                />
              ),
          )}
        </FormFields>
      </ScrollView>
      <View style={[look.row, styles.bar]}>
        <Line at="top" />
        <Text style={[look.text, look.grow, styles.found]}>
          已找到<Text style={[look.red, styles.count]}>{` ${picked.length} `}</Text>款满分单品
        </Text>
        <Button isBold title="确认" sender={sender} style={look.grow} onPress={addPerfectClosets} />
      </View>
    </TitledScreen>
  );
}

/**
 * One tile with its mark. It keeps no state, so the tick always follows the list of picks.
 */
function SatisfiedProductItem({
  item,
  isPicked,
  onPress,
}: {
  item: PicturedItem;
  isPicked: boolean;
  onPress(): void;
}) {
  // The key changes with `isPicked`, so the animation is mounted anew at each press: a picked tile
  // plays its mark from the start, and an unpicked one is held at progress 0.
  return (
    <Touchable role="checkbox" aria-checked={isPicked} onPress={onPress}>
      <ItemPhoto item={item} size="tile" />
      <VectorAnimation
        key={String(isPicked)}
        source={perfectMark}
        progress={isPicked ? undefined : 0}
        style={styles.mark}
      />
    </Touchable>
  );
}

/**
 * The mark hangs 20 over the tile's top and right edges. It takes no touches, so it can't catch
 * those meant for a neighbour, and the 32 of padding above the tiles leaves it room in the first
 * row.
 */
const styles = StyleSheet.create({
  question: { marginTop: 40, marginBottom: 8 },
  tiles: { rowGap: space.large, paddingVertical: 32 },
  mark: {
    position: 'absolute',
    top: -20,
    right: -20,
    width: 60,
    height: 60,
    pointerEvents: 'none',
  },
  bar: {
    paddingHorizontal: space.medium,
    paddingVertical: space.small,
    paddingTop: space.small + StyleSheet.hairlineWidth,
  },
  found: { lineHeight: 28 },
  count: { fontSize: 20, fontWeight: '700' },
});
