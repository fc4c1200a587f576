/*
 * Shows the home of the customer named in the route. The container turns the id into a number,
 * SomeHome asks for the customer and chooses between the home and a notice, and OtherHome loads
 * the home and joins both answers. The home is already mounted while the customer is being asked
 * for, so the two requests don't wait for each other.
 */
import type { ResultOf } from 'gql.tada';
import { observer } from 'mobx-react';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_CUSTOMER_BRIEF_INFO } from '@/api/groups/customerHome';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useSignInChange } from '@/common/signIn/useSignInChange';
import { Awaited } from '@/common/ui/layers/Awaited';
import { Avatar } from '@/common/ui/pictures/Avatar';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { useIsAfter } from '@/common/useIsAfter';
import { useNeededAnswer } from '@/common/useNeededAnswer';
import type { Maybe } from '@/stores/records';
import { FollowToggle } from '../kit/follow/FollowToggle';
import { CustomerHomeScreen } from './CustomerHomeScreen';
import { AVATAR_SIZE, HomeHeader } from './header/HomeHeader';
import { useCustomerHome } from './useCustomerHome';

/** As long as her words are waited for. */
const PATIENCE_MS = 3000;

/**
 * Stands outside the components, so it is the same function on every render.
 */
const readCustomer = ({ customer }: ResultOf<typeof QUERY_CUSTOMER_BRIEF_INFO>) => customer;
type Customer = ReturnType<typeof readCustomer>;

export default function OtherCustomerHomeContainer({ route }: ScreenProps<'OtherCustomerHome'>) {
  const { customerId, avatarUrl } = route.params ?? {};
  // The follow store tells a text from a number.
  const id = Number(customerId);
  // A missing id gives NaN and an empty one gives 0. Both are falsy and leave a bare titled
  // screen, so SomeHome's hooks run only with a usable id.
  return id ? <SomeHome id={id} avatarUrl={avatarUrl} /> : <TitledScreen />;
}

interface Props {
  id: number;
  avatarUrl: Maybe<string>;
}

function SomeHome(props: Props) {
  const { QUERY_CUSTOMER_BRIEF_INFO } = SERVICE_TYPES.customerHome;
  const answer = useNeededAnswer(QUERY_CUSTOMER_BRIEF_INFO, readCustomer, { id: String(props.id) });
  // Any other status goes on to the home, which accepts that the customer is still undefined.
  if (answer.status !== 'missing') return <OtherHome {...props} customer={answer.found} />;
  return (
    <TitledScreen hasBottomLine={false}>
      <Awaited answer={answer} gone="这位用户已经不在了" />
    </TitledScreen>
  );
}

const OtherHome = observer(({ id, avatarUrl, customer }: Props & { customer?: Customer }) => {
  // The home takes the id as a string, while the follow toggles below get the number.
  const home = useCustomerHome(String(id));
  // The waiting ends when the info is complete or after 3000 ms, whichever comes first. From then
  // on the tabs show even without her info.
  const isLate = useIsAfter(PATIENCE_MS);
  const { role, stats } = home;
  useSignInChange({ onSignIn: home.refresh });
  // Her role decides what may be shown.
  const info = role && customer ? { ...customer, role } : undefined;

  // The avatar from the stats wins. The one from the route stands in until they arrive, and also
  // when theirs is empty.
  return (
    <CustomerHomeScreen
      home={home}
      isAwaited={!info && !isLate}
      title={info?.nickname}
      barItem={<FollowToggle customerId={id} look="button" />}
      header={
        <HomeHeader
          customerId={id}
          avatar={
            <Avatar
              showTag
              url={stats?.avatar || avatarUrl}
              size={AVATAR_SIZE}
              customer={{ role }}
            />
          }
          button={<FollowToggle customerId={id} look="header" />}
          info={info}
        />
      }
    />
  );
});
