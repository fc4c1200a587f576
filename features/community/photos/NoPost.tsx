import type { ComponentProps } from 'react';
import { Awaited } from '@/common/ui/layers/Awaited';
import { EmptyView, NO_POSTS_PICTURE } from '../EmptyView';

const PICTURE = { source: NO_POSTS_PICTURE, width: 180, height: 171 };

/** In place of a post that is on its way, or that its author has taken back. */
export const NoPost = ({
  isGone,
  answer,
}: Pick<ComponentProps<typeof Awaited>, 'answer'> & { isGone: boolean }) =>
  isGone ? (
    <EmptyView picture={PICTURE} text="这篇晒单已经不在了" style={{ marginTop: 120 }} />
  ) : (
    <Awaited answer={answer} />
  );
