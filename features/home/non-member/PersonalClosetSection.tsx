/*
 * Draws a personal closet section from picks that all such sections share through the feed.
 * FirstPersonalClosetSection loads them once and writes them there; the others just wait for them.
 */
import { when } from 'mobx';
import { observer } from 'mobx-react';
import { useEffect } from 'react';
import {
  askForPicks,
  PersonalCloset,
  type PersonalClosetType,
} from '@/features/tote-cart/kit/personal/PersonalCloset';
import { useFeed, useFirstAnswer, useSectionLoad } from '../feed/feedHooks';
import type { SectionProps } from '../feed/Section';

export const PersonalClosetSection = observer(({ navigation, type, onClick }: SectionProps) => {
  const feed = useFeed();
  const settle = useFirstAnswer();
  // `when` fires once, and at once if the picks are already there. It returns its disposer, which
  // serves as the effect's cleanup, so a section that unmounts early is not settled later.
  useEffect(
    () =>
      when(
        () => !!feed.picks,
        () => settle(),
      ),
    [feed, settle],
  );

  return (
    <PersonalCloset
      picks={feed.picks}
      type={type as PersonalClosetType}
      navigation={navigation}
      onClick={onClick}
    />
  );
});

/** The first of them, which asks for all. */
export function FirstPersonalClosetSection(props: SectionProps) {
  const feed = useFeed();
  useSectionLoad(askForPicks, (picks) => {
    feed.picks = picks;
  });
  return <PersonalClosetSection {...props} />;
}
