/*
 * Serves two routes with one list of perfect scores; the route's name decides whether the ordinary
 * or the swap kind is used.
 */
import { observer } from 'mobx-react';
import { useEvent } from '@/common/events/useEvent';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { ClosetList } from './ClosetList';
import { closetLists } from './closetLists';
import { useClosetList } from './useClosetList';

export type SatisfiedClosetProps = Pick<
  ScreenProps<'SatisfiedClosetController' | 'SwapSatisfiedClosetController'>,
  'route'
>;

/** The garments that she wore and gave full marks. */
export default observer(function MySatisfiedClosetContainer({ route }: SatisfiedClosetProps) {
  const kind = closetLists[route.name === 'SatisfiedClosetController' ? 'perfect' : 'swapPerfect'];
  const closet = useClosetList(kind, { type: route.params?.type });
  // A change to the perfect closet makes the list load on, without the screen being opened anew.
  useEvent('perfectClosetChanged', closet.list.loadNext);

  return <ClosetList closet={closet} />;
});
