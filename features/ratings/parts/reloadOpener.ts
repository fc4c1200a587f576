/** Reloads the screen that opened a rating. A push or a link brings plain data, no callback. */
export function reloadOpener({
  refreshRatingToteStatus: reload,
}: {
  refreshRatingToteStatus?: unknown;
}) {
  if (typeof reload === 'function') reload();
}
