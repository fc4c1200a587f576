/** A push or a link brings plain data in the callback's place. */
export function reloadOpener({
  refreshRatingToteStatus: reload,
}: {
  refreshRatingToteStatus?: unknown;
}) {
  if (typeof reload === 'function') reload();
}
