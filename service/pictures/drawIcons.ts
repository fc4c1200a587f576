/*
 * Draws small square pictures as sheets: white signs on a colored ground for the feed, and a
 * fallback picture.
 */
import type { FeedIconKind } from './addresses';
import type { Sheet } from './Sheet';

/**
 * The Record type makes the compiler ask for an entry whenever a kind is added.
 */
const FEED_ICONS: Record<FeedIconKind, [ground: string, sign: string]> = {
  new: ['#e85c40', 'M12 5Q13 11 19 12Q13 13 12 19Q11 13 5 12Q11 11 12 5Z'],
  hot: [
    '#ee8a4c',
    'M12 5C13 9 17 10 17 14A5 4.8 0 0 1 7 14Q7 11.5 9 9.5Q9.3 11.5 10.4 11.8Q10 8 12 5Z',
  ],
  star: [
    '#dcae4f',
    'M12 5.5L14 9.7L18.5 10.3L15.2 13.4L16 17.9L12 15.7L8 17.9L8.8 13.4L5.5 10.3L10 9.7Z',
  ],
  sale: ['#b5566a', 'M6.5 6.5H12L18.5 13L13 18.5L6.5 12ZM9.5 8.3a1.2 1.2 0 1 0 .01 0Z'],
  heart: ['#e48a8f', 'M12 18C3 12 6 5 12 9.3C18 5 21 12 12 18Z'],
  leaf: ['#7f9f86', 'M17.5 6.5C8 6 5 11 7.5 15.5L13 11L8.5 16.5C13 19 18 16 17.5 6.5Z'],
};

/**
 * Looks at own keys only, so an inherited name such as "toString" is refused.
 */
export const isFeedIconKind = (kind: string): kind is FeedIconKind =>
  Object.hasOwn(FEED_ICONS, kind);

export function drawFeedIcon(kind: FeedIconKind): Sheet {
  const [ground, sign] = FEED_ICONS[kind];
  // With "evenodd" a shape inside another becomes a hole, as the small circle in the "sale" sign
  // does.
  const content = `<rect width="24" height="24" fill="${ground}"/>
    <path d="${sign}" fill="#fff" fill-rule="evenodd"/>`;
  return { width: 24, height: 24, content };
}

/** An empty hanger. */
export function drawDefaultPicture(): Sheet {
  const content = `<rect width="100" height="100" fill="#f4f2ef"/>
    <path d="M44 39a6 6 0 1 1 9 5q-3 2-3 6L25 64q-2 3 2 3h46q4 0 2-3L50 50" fill="none" stroke="#c9c4bd" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>`;
  return { width: 100, height: 100, content };
}
