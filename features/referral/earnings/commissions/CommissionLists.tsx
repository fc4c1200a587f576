/*
 * Shows two tabs of commissions, each with a total and a paged list. The screens using it supply
 * the request and the drawing of an item; this code adds the commission type and the paging. The
 * chosen tab and a tap counter live in the outer component, while the total and the list belong to
 * the inner one and are thrown away with it.
 */
import type { ReactElement } from 'react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Text } from '@/common/ui/text/Text';
import { fenText } from '@/common/yuan';
import type { Maybe } from '@/stores/records';
import { SalesmanList } from '../../parts/SalesmanList';
import { useListOf20 } from '../../parts/useListOf20';

const TYPES = [
  ['sales', '客户奖励'],
  ['mentor', '伯乐奖励'],
] as const;

/**
 * Derived from TYPES, so a tab added there widens the type and the request's variables along with
 * it.
 */
type CommissionType = (typeof TYPES)[number][0];

interface Props<Item> {
  request(variables: {
    commission_type: CommissionType;
    page: number;
    per_page: number;
  }): Promise<{ sum: Maybe<number>; items: Maybe<readonly Item[]> }>;
  renderItem(item: Item): ReactElement;
}

/** Her commissions of either type, with their total. */
export function CommissionLists<Item>(props: Props<Item>) {
  // Every tap starts a new list, one on the chosen half too.
  const [choice, setChoice] = useState({ type: 'sales' as CommissionType, taps: 0 });

  // The tap counter is the key of the inner list. A tap raises it, say from 0 to 1, so React
  // unmounts the old list and mounts a new one with no total and no items left over from the other
  // type.
  return (
    <View style={styles.page}>
      <View role="tablist" style={styles.filter}>
        {TYPES.map(([type, title]) => (
          <Touchable
            key={type}
            role="tab"
            aria-selected={type === choice.type}
            style={styles.half}
            onPress={() => setChoice({ type, taps: choice.taps + 1 })}
          >
            <Text style={[styles.title, type === choice.type && styles.chosen]}>{title}</Text>
            {type === choice.type && <View style={styles.underline} />}
          </Touchable>
        ))}
      </View>
      <CommissionList key={choice.taps} type={choice.type} {...props} />
    </View>
  );
}

function CommissionList<Item>({
  type,
  request,
  renderItem,
}: Props<Item> & { type: CommissionType }) {
  // The total arrives with the pages and not separately, so it is undefined at first. The heading
  // stays hidden as long as fenText gives an empty text for it.
  const [sum, setSum] = useState<Maybe<number>>();
  const list = useListOf20(
    (paging) => request({ ...paging, commission_type: type }),
    (page) => page.items,
    (page) => setSum(page.sum),
  );

  return (
    <SalesmanList
      list={list}
      heading={!!fenText(sum) && <Text style={styles.total}>合计：{fenText(sum)}</Text>}
      renderItem={({ item }) => renderItem(item)}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.wash },
  filter: { height: 44, flexDirection: 'row', backgroundColor: colors.white },
  half: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: fontSize.body, color: colors.textFaint },
  chosen: { fontWeight: '600', color: colors.highlight },
  underline: {
    position: 'absolute',
    bottom: 0,
    width: 24,
    height: 2,
    backgroundColor: colors.highlight,
  },
  total: {
    paddingVertical: 12,
    paddingHorizontal: space.medium,
    fontSize: fontSize.body,
    fontWeight: '700',
    color: colors.text,
    textAlign: 'right',
  },
});
