/**
 * For a browser's endless animations, which would take their share of every frame, also scrolled away
 * or on a covered screen. Gives a function that ends the watch.
 */
export function restOutOfSight(
  view: Element,
  animation: { play(): void; pause(): void },
): () => void {
  const sight = new IntersectionObserver((changes) =>
    changes.at(-1)?.isIntersecting ? animation.play() : animation.pause(),
  );
  sight.observe(view);
  return () => sight.disconnect();
}
