import { observer } from 'mobx-react';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { ChangeAvatarPanel } from '@/common/photos/ChangeAvatarPanel';
import { requireSignIn } from '@/common/requireSignIn';
import { colors, space } from '@/common/theme';
import { SettingRow } from '@/common/ui/buttons/SettingRow';
import { Avatar } from '@/common/ui/pictures/Avatar';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { useAnswer } from '@/common/useAnswer';
import { BirthdayHintDot } from '@/features/onboarding/kit/birthday/BirthdayHintDot';
import { isBirthdayLocked } from '@/features/onboarding/kit/birthday/birthdayRules';
import { rootStores } from '@/stores';
import { session } from '@/stores/customer/session';
import { FootButton } from '../FootButton';
import { PageHeading } from '../PageHeading';
import { SettingSwitch } from '../settings/SettingSwitch';
import { signOutToGuide } from '../tab/signOutToGuide';
import { MODIFY_TYPE, type ModifyType } from './MODIFY_TYPE';
import { getRowValue, profileEdits } from './profileEdits';

function UserProfileContainer({ navigation, route }: ScreenProps<'UserProfile'>) {
  const { currentCustomerStore: customer, panelStore } = rootStores;
  const { navigate } = navigation;
  const me = useAnswer(SERVICE_TYPES.me.QUERY_ME_TERSE, {})?.me;
  useEffect(() => {
    if (me) customer.updateTerseMe(me);
  }, [me, customer]);

  const showOnHold = me?.subscription?.can_hold_subscription && !me.subscription.on_hold;
  const salesCode = customer.customerBindSalesman?.salesman?.raw_sales_code;
  const showSalesCode = salesCode || (!customer.isSubscriber && customer.telephone);
  const signOut = route.params?.signOutCustomer ?? signOutToGuide;

  const changeAvatar = () =>
    panelStore.show(<ChangeAvatarPanel cancel={() => panelStore.hide()} />);
  const editRow = (type: ModifyType) => ({
    leftStr: profileEdits[type].word,
    rightStr: getRowValue(type, customer.style),
    onPress: () => navigate('ModifyProfile', { type }),
  });

  return (
    <TitledScreen hasBottomLine={false}>
      <ScrollView contentContainerStyle={styles.content}>
        <PageHeading title="个人信息" note="PROFILE" />
        <SettingRow
          leftStr="头像"
          rightTipComponent={<Avatar url={customer.avatarUrl} size={40} />}
          onPress={() => requireSignIn() && changeAvatar()}
        />
        <SettingRow
          leftStr="我的昵称"
          rightStr={customer.nickname}
          onPress={() => navigate('ModifyName')}
        />
        <SettingRow {...editRow(MODIFY_TYPE.OCCUPATION)} />
        {customer.isSubscriber && <SettingRow {...editRow(MODIFY_TYPE.MARITAL_STATUS)} />}
        <SettingRow
          {...editRow(MODIFY_TYPE.BIRTHDAY)}
          rightTipComponent={<BirthdayHintDot />}
          disabled={isBirthdayLocked()}
        />
        {customer.creditScores.length > 0 && (
          <SettingRow disabled leftStr="芝麻信用" rightStr="已验证" />
        )}

        <View style={styles.gap} />
        <SettingRow
          leftStr="手机号"
          rightStr={customer.telephone}
          onPress={() => navigate('BindPhone')}
        />
        {!!showSalesCode && (
          <SettingRow
            leftStr="推荐码"
            rightStr={salesCode}
            disabled={!!salesCode}
            onPress={() => customer.canFillSalesCode && navigate('FillSalesCode')}
          />
        )}
        <SettingRow leftStr="动态展示商品" rightComponent={<SettingSwitch />} />
        {!!showOnHold && (
          <SettingRow leftStr="暂停会员服务" onPress={() => navigate('ServiceHold')} />
        )}

        {!!customer.id && (
          <>
            <View style={styles.gap} />
            <SettingRow hiddenLine leftStr="注销账号" onPress={() => navigate('DeleteAccount')} />
          </>
        )}
      </ScrollView>
      {customer.id ? (
        <FootButton
          isOutlined
          title="退出登入"
          isBusy={session.state === 'leaving'}
          onPress={signOut}
        />
      ) : (
        <FootButton title="登入/注册" onPress={() => customer.setLoginModalVisible(true)} />
      )}
    </TitledScreen>
  );
}

export default observer(UserProfileContainer);

const styles = StyleSheet.create({
  content: { paddingBottom: space.medium },
  // Covers the line of the row above.
  gap: { height: space.small, marginTop: -1, backgroundColor: colors.wash },
});
