/*
 * Shows the salesman's own team as a striped table of four columns, fetched in pages through the
 * shared list hook. Above it stands a warning band when the stored record says that the salesman
 * is inactive. The screen observes the store, so the band follows a change of that state while the
 * screen is open. The rows depend on the fetched members alone.
 */
import { observer } from 'mobx-react';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { ask } from '@/common/requests/ask';
import { colors, fontSize, space } from '@/common/theme';
import { Avatar } from '@/common/ui/pictures/Avatar';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Text } from '@/common/ui/text/Text';
import { rootStores } from '@/stores';
import { Chip } from '../parts/Chip';
import { ColumnTitles } from '../parts/ColumnTitles';
import { formatWideTime } from '../parts/formatTime';
import { SalesmanList } from '../parts/SalesmanList';
import { stripeOf } from '../parts/stripeOf';
import { useListOf20 } from '../parts/useListOf20';
import { WarningSign } from '../parts/WarningSign';
import type { CrewMember } from '../records';

/**
 * Two states are in play here: the one in the store is the viewer's and decides the band, while
 * the one on each crew member decides only the badge in that row.
 */
export default observer(function SalesmanTeamContainer() {
  const list = useListOf20(
    (paging) => ask(SERVICE_TYPES.salesman.SALESMAN_CREW, paging),
    (data) => data.salesman_crew,
  );

  return (
    <TitledScreen title="我的团队">
      {rootStores.salesmanStore.salesman?.state === 'inactive' && (
        <View style={styles.band}>
          <WarningSign />
          <Text style={styles.warning}>你已被清退，不可再获得伯乐奖励</Text>
        </View>
      )}
      <SalesmanList
        list={list}
        heading={
          <ColumnTitles
            titles={['昵称', '加入时间', '推荐会员', '伯乐奖励']}
            first={styles.first}
          />
        }
        emptyText="邀请客户成为推荐官，可获得高至 10%的伯乐奖励"
        renderItem={({ item, index }) => <SalesmanCrewItem item={item} index={index} />}
      />
    </TitledScreen>
  );
});

/**
 * One member's row, with cells in the order of the titles: name, time of joining, referred
 * members, reward. The index serves only for the stripe. Memoised, so a row is drawn again only
 * when its item or its index changes.
 */
const SalesmanCrewItem = memo(({ item, index }: { item: CrewMember; index: number }) => (
  <View style={[styles.row, stripeOf(index)]}>
    <View style={[styles.first, styles.member]}>
      <View style={styles.portrait}>
        <Avatar url={item.other_customer?.avatar} size={30} />
        {item.state === 'inactive' && <Chip text="已清退" style={styles.badge} />}
      </View>
      <View style={styles.names}>
        <Text numberOfLines={1} style={styles.name}>
          {item.other_customer?.nickname}
        </Text>
        <Text numberOfLines={1} style={styles.telephone}>
          {item.other_customer?.masked_telephone}
        </Text>
      </View>
    </View>
    <Text style={styles.cell}>{formatWideTime(item.joined_at)}</Text>
    <Text style={styles.cell}>{item.subscribed_customer_num}</Text>
    <Text style={styles.cell}>{item.mentor_commission_sum}</Text>
  </View>
));

/**
 * The title row and the member cells both use `first`, which keeps the name column aligned.
 * Against three cells of flex 1 its 1.5 takes a third of the row (1.5 of 4.5). The badge's
 * negative margin pulls it up over the lower edge of the avatar.
 */
const styles = StyleSheet.create({
  band: {
    height: 40,
    paddingHorizontal: space.medium,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    backgroundColor: colors.tint,
  },
  warning: { fontSize: fontSize.small, color: colors.accent },
  row: { height: 64, flexDirection: 'row', alignItems: 'center' },
  first: { flex: 1.5 },
  member: { flexDirection: 'row', alignItems: 'center' },
  portrait: { width: 46, marginLeft: 4, alignItems: 'center' },
  badge: { marginTop: -6, paddingHorizontal: 2 },
  names: { flex: 1, gap: 2 },
  name: { fontSize: 13, color: colors.text },
  telephone: { fontSize: 10, color: colors.textFaint },
  cell: { flex: 1, fontSize: fontSize.small, color: colors.textSoft, textAlign: 'center' },
});
