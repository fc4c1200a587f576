import { memo, useRef } from 'react';
import {
  PersonalCloset,
  type PersonalClosetHandle,
  type PersonalClosetType,
} from '@/features/tote-cart/kit/personal/PersonalCloset';
import { useFirstAnswer, useOnReload } from '../feed/feedHooks';
import type { SectionProps } from '../feed/Section';

export const PersonalClosetSection = memo(({ navigation, type, onClick }: SectionProps) => {
  const closet = useRef<PersonalClosetHandle>(null);
  useOnReload(() => closet.current?.refreshPersonalCloset());

  return (
    <PersonalCloset
      ref={closet}
      type={type as PersonalClosetType}
      navigation={navigation}
      onClick={onClick}
      onAnswer={useFirstAnswer()}
    />
  );
});
