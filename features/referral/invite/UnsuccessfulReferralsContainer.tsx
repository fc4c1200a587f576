/*
 * Lists invited users who haven't bought yet, loading more as the end is reached. `useListOf20`
 * keeps the list and its status; this component supplies the request and picks the array out of
 * the answer.
 */
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { PagedFlatList } from '@/common/paging/PagedFlatList';
import { ask } from '@/common/requests/ask';
import { space } from '@/common/theme';
import { Awaited } from '@/common/ui/layers/Awaited';
import { Spinner } from '@/common/ui/motion/Spinner';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { RegisteredCustomerItem, RegisteredCustomerTitles } from '../parts/RegisteredCustomerItem';
import { useListOf20 } from '../parts/useListOf20';

export default observer(function UnsuccessfulReferralsContainer() {
  const list = useListOf20(
    (paging) => ask(SERVICE_TYPES.me.QUERY_UNSUCCESSFUL_REFERRALS, paging),
    (data) => data.unsuccessful_referrals,
  );

  // Once an answer is found, an empty list shows the column titles alone; before that, `Awaited`
  // fills the place. The spinner needs both loaded items and a further page, so it doesn't appear
  // beside `Awaited`.
  return (
    <TitledScreen title="邀请未购买用户">
      <PagedFlatList
        data={list.items}
        keyExtractor={(_item, index) => String(index)}
        renderItem={({ item, index }) => <RegisteredCustomerItem item={item} index={index} />}
        ListHeaderComponent={RegisteredCustomerTitles}
        ListEmptyComponent={list.status === 'found' ? null : <Awaited answer={list} />}
        ListFooterComponent={
          list.items.length > 0 && list.isMore ? <Spinner style={styles.spinner} /> : null
        }
        onEndReached={list.loadMore}
      />
    </TitledScreen>
  );
});

const styles = StyleSheet.create({
  spinner: { alignSelf: 'center', marginVertical: space.medium },
});
