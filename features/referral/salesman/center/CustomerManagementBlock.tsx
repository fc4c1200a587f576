/*
 * Shows two counts from the salesman's record side by side, registered customers without a
 * purchase and successfully referred members. Each half opens the screen that lists those
 * customers. It observes the record, so the counts follow changes to it.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Touchable } from '@/common/ui/buttons/Touchable';
import type { Salesman } from '@/stores/customer/SalesmanStore';
import type { Maybe } from '@/stores/records';
import { ReferralCard } from '../../invite/blocks/ReferralCard';
import { Figure } from '../../parts/Figure';
import { Halves } from '../../parts/Halves';

interface Props {
  salesman: Salesman;
  style: StyleProp<ViewStyle>;
}

export const CustomerManagementBlock = observer(({ salesman, style }: Props) => {
  const { navigate } = useNavigation();
  // Builds one half. A count that is missing reads as 0, so the figure has a number to show either
  // way. The whole column is the touch area, not the figure alone.
  const column = (caption: string, count: Maybe<number>, onPress: () => void) => (
    <Touchable style={styles.column} onPress={onPress}>
      <Figure value={count ?? 0} caption={caption} />
    </Touchable>
  );

  return (
    <ReferralCard title="客户管理" style={style}>
      <Halves
        left={column('注册未购买用户', salesman.registration_num, () =>
          navigate('SalesmanRegistrationCustomer'),
        )}
        right={column('成功推荐会员', salesman.subscribed_customer_num, () =>
          navigate('SalesmanSubscribedCustomer'),
        )}
        style={styles.columns}
      />
    </ReferralCard>
  );
});

const styles = StyleSheet.create({
  columns: { marginTop: 14 },
  column: { alignSelf: 'stretch' },
});
