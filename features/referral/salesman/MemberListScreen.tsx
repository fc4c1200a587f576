import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { ask } from '@/common/requests/ask';
import { colors, fontSize, space } from '@/common/theme';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Text } from '@/common/ui/text/Text';
import type { Maybe } from '@/stores/records';
import { SalesmanList } from '../parts/SalesmanList';
import { useListOf20 } from '../parts/useListOf20';
import { SalesmanCustomerItem } from './SalesmanCustomerItem';

interface Props {
  state: 'all' | 'inactive';
  /** How many more she brought through the outside shop. */
  youzanCount?: Maybe<number>;
}

/** The members whom she has brought. */
export const MemberListScreen = observer(({ state, youzanCount }: Props) => {
  const list = useListOf20(
    (paging) => ask(SERVICE_TYPES.salesman.SALESMAN_CUSTOMERS, { ...paging, state }),
    (data) => data.salesman_customers,
  );
  const hasRows = list.items.length > 0;
  const band = youzanCount ? (
    <View style={styles.band}>
      <Text style={styles.text}>有赞平台成功推荐会员数</Text>
      <Text style={styles.text}>{youzanCount}</Text>
    </View>
  ) : null;

  return (
    <TitledScreen title="成功推荐会员">
      <SalesmanList
        list={list}
        style={styles.list}
        renderItem={({ item }) => <SalesmanCustomerItem item={item} />}
        ListHeaderComponent={hasRows ? null : band}
        ListFooterComponent={hasRows ? band : null}
      />
    </TitledScreen>
  );
});

const styles = StyleSheet.create({
  list: { backgroundColor: colors.wash },
  band: {
    padding: space.medium,
    flexDirection: 'row',
    justifyContent: 'space-between',
    backgroundColor: colors.white,
  },
  text: { fontSize: fontSize.body, color: colors.text },
});
