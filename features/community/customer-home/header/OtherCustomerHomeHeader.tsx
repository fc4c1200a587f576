/*
 * Fills the shared header for another customer's home. The caller passes her role and avatar, a
 * query by id brings the rest, and the nickname is handed back up through `onNickname`.
 */
import type { ResultOf } from 'gql.tada';
import { useEffect } from 'react';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_CUSTOMER_BRIEF_INFO } from '@/api/groups/customerHome';
import { Avatar } from '@/common/ui/pictures/Avatar';
import type { Role } from '@/common/ui/pictures/roleMarks';
import { useNeededAnswer } from '@/common/useNeededAnswer';
import type { Maybe } from '@/stores/records';
import { FollowToggle } from '../../kit/follow/FollowToggle';
import { AVATAR_SIZE, HomeHeader } from './HomeHeader';

interface Props {
  customerId: number;
  role: Maybe<Role>;
  avatarUrl: Maybe<string>;
  onNickname(nickname: Maybe<string>): void;
}

/**
 * Kept outside the component, so that the hook gets the same function on every render.
 */
const readCustomer = ({ customer }: ResultOf<typeof QUERY_CUSTOMER_BRIEF_INFO>) => customer;

export function OtherCustomerHomeHeader({ customerId, role, avatarUrl, onNickname }: Props) {
  const { QUERY_CUSTOMER_BRIEF_INFO } = SERVICE_TYPES.customerHome;
  const { found: customer } = useNeededAnswer(QUERY_CUSTOMER_BRIEF_INFO, readCustomer, {
    id: String(customerId),
  });
  // Her role decides what may be shown.
  const info = role && customer ? { ...customer, role } : undefined;

  // Also called with undefined while the role or the customer is missing, so the caller must
  // accept that. It runs again whenever `onNickname` itself changes, hence a stable function saves
  // calls.
  useEffect(() => onNickname(info?.nickname), [onNickname, info?.nickname]);

  return (
    <HomeHeader
      customerId={customerId}
      avatar={<Avatar showTag url={avatarUrl} size={AVATAR_SIZE} customer={{ role }} />}
      button={<FollowToggle customerId={customerId} look="header" />}
      info={info}
    />
  );
}
