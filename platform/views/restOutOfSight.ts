/**
 * Pauses an endless animation while nobody can see it: a browser would spend a share of every frame
 * on it, also scrolled away or on a covered screen. Returns the function that ends the watch.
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
