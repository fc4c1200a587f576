import { observer } from 'mobx-react';
import { useState } from 'react';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useSignInChange } from '@/common/signIn/useSignInChange';
import { TitledScreen } from '@/common/ui/TitledScreen';
import type { Maybe } from '@/stores/records';
import { FollowToggle } from '../kit/follow/FollowToggle';
import { CustomerHomeScreen } from './CustomerHomeScreen';
import { OtherCustomerHomeHeader } from './header/OtherCustomerHomeHeader';
import { useCustomerHome } from './useCustomerHome';

export default function OtherCustomerHomeContainer({ route }: ScreenProps<'OtherCustomerHome'>) {
  const { customerId, avatarUrl } = route.params ?? {};
  // The follow store tells a text from a number.
  const id = Number(customerId);
  return id ? <OtherHome key={id} id={id} avatarUrl={avatarUrl} /> : <TitledScreen />;
}

const OtherHome = observer(({ id, avatarUrl }: { id: number; avatarUrl: Maybe<string> }) => {
  const home = useCustomerHome(String(id));
  const [nickname, setNickname] = useState<Maybe<string>>();
  useSignInChange({ onSignIn: home.refresh });

  return (
    <CustomerHomeScreen
      home={home}
      title={nickname}
      barItem={<FollowToggle customerId={id} look="button" />}
      header={
        <OtherCustomerHomeHeader
          customerId={id}
          role={home.role}
          avatarUrl={home.stats?.avatar || avatarUrl}
          onNickname={setNickname}
        />
      }
    />
  );
});
