import { type PropsWithChildren, useDeferredValue } from 'react';
import { View } from 'react-native';
import { idleUnseen } from '@/platform/views/idleUnseen';
import { getPhotoFrame } from './post/photoFrame';

/** What usually stands around a post's photos. */
const TEXTS_HEIGHT = 280;

type Props = PropsWithChildren<{
  /** Of the posts that were drawn before, by their keys. */
  heights: Map<string, number>;
  postKey: string;
  isFirst: boolean;
}>;

/**
 * Drawing a full post takes longer than a frame. So all but the first are drawn in the pauses between
 * frames, and until then have the height that they had, or are likely to have.
 */
export function PostRoom({ heights, postKey, isFirst, children }: Props) {
  const isDue = useDeferredValue(true, isFirst);
  const height = heights.get(postKey) ?? getPhotoFrame().height + TEXTS_HEIGHT;

  return (
    <View
      style={isDue ? idleUnseen(height) : { height }}
      onLayout={({ nativeEvent: { layout } }) => {
        // A browser reports no size for a screen that is covered.
        if (isDue && layout.height) heights.set(postKey, layout.height);
      }}
    >
      {isDue && children}
    </View>
  );
}
