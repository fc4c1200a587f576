/** The page this many steps on, where the first follows the last. */
export const turnPage = (page: number, steps: number, count: number) =>
  (page + steps + count) % count;

/** The page in view and the two that a swipe can bring in: no other needs to be drawn. */
export const getReachablePages = (page: number, count: number) =>
  [-1, 0, 1].map((steps) => turnPage(page, steps, count));
