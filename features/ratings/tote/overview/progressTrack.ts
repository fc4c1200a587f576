/** Places along the reward's line, in percent: how far it is filled, and each garment's point. */
export function getProgressTrack(count: number, currentCount: number) {
  const centreOf = (place: number) => ((place + 0.5) * 100) / count;
  const rated = Math.min(currentCount, count);
  const filled = rated === 0 ? 0 : rated === count ? 100 : centreOf(rated - 1);
  const points = Array.from({ length: count }, (_, place) => ({
    at: centreOf(place),
    isReached: place < rated,
  }));
  return { filled, points };
}
