/*
 * Shows the privacy settings: a row with the recommendations switch, for customers who aren't
 * subscribers, and a row that opens the policy. As an observer it reads isSubscriber from the
 * store while rendering, so the first row follows that flag.
 */
import { observer } from 'mobx-react';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { SettingRow } from '@/common/ui/buttons/SettingRow';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { rootStores } from '@/stores';
import { SettingSwitch } from './SettingSwitch';

function PrivacyContainer({ navigation }: ScreenProps<'Privacy'>) {
  return (
    <TitledScreen title="隐私设置">
      {!rootStores.currentCustomerStore.isSubscriber && (
        <SettingRow
          type="push"
          leftStr="个性化推荐"
          rightComponent={<SettingSwitch type="push" />}
        />
      )}
      <SettingRow leftStr="隐私政策" onPress={() => navigation.navigate('AppAuthority')} />
    </TitledScreen>
  );
}

export default observer(PrivacyContainer);
