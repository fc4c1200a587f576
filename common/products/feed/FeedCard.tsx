import type { ReactNode } from 'react';
import { CardFrame, type CardPlace } from '../card/CardFrame';
import type { GetListReportData } from '../list/ListItem';

export interface FeedItemProps<Entry> extends CardPlace {
  data: Entry;
  didSelectedItem?(data: Entry, index: number): void;
  getReportData?: GetListReportData;
}

interface Props<Entry> extends FeedItemProps<Entry> {
  label?: string | null;
  testID: string;
  controls?: ReactNode;
  children: ReactNode;
}

/** The frame of an item that stands among the products and whose tap is the list's matter. */
export function FeedCard<Entry>({ data, didSelectedItem, index = 0, ...frame }: Props<Entry>) {
  return (
    <CardFrame
      {...frame}
      index={index}
      dimsWhenPressed={!!didSelectedItem}
      onPress={() => didSelectedItem?.(data, index)}
    />
  );
}
