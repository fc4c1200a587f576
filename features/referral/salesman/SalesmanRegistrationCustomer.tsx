/*
 * Lists the customers who registered without buying, fetched in pages through the shared list
 * hook. The first callback asks for a page and the second picks the rows out of its answer.
 */
import { SERVICE_TYPES } from '@/api';
import { ask } from '@/common/requests/ask';
import { TitledScreen } from '@/common/ui/TitledScreen';
import {
  REGISTERED_ROW_HEIGHT,
  RegisteredCustomerItem,
  RegisteredCustomerTitles,
} from '../parts/RegisteredCustomerItem';
import { SalesmanList } from '../parts/SalesmanList';
import { useListOf20 } from '../parts/useListOf20';

/**
 * Lets the list compute positions without measuring: row 3 starts at three row heights. This holds
 * only while each row is exactly REGISTERED_ROW_HEIGHT tall.
 */
const getItemLayout = (_rows: unknown, index: number) => ({
  length: REGISTERED_ROW_HEIGHT,
  offset: REGISTERED_ROW_HEIGHT * index,
  index,
});

export default function SalesmanRegistrationCustomer() {
  const list = useListOf20(
    (paging) => ask(SERVICE_TYPES.salesman.SALESMAN_REGISTERED_CUSTOMERS, paging),
    (data) => data.salesman_registered_customers,
  );

  return (
    <TitledScreen title="注册未购买用户">
      <SalesmanList
        list={list}
        heading={<RegisteredCustomerTitles />}
        getItemLayout={getItemLayout}
        renderItem={({ item, index }) => <RegisteredCustomerItem item={item} index={index} />}
      />
    </TitledScreen>
  );
}
