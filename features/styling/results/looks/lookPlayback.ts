export interface LookSetting {
  /** Its page is the one at rest in the pager. */
  isCurrent: boolean;
  shopwindowVisible: boolean;
  favoritesHidden: boolean;
  isInBackground: boolean;
}

interface LookProgress {
  loaded: boolean;
  /** The start delay has run out. */
  isTimeToplay: boolean;
  /** It has played to its end. */
  onCompleted: boolean;
}

/** What a look's video does now: wait for its start delay, show from behind its poster, play. */
export function getLookPlayback(state: LookSetting & LookProgress) {
  const isWatched = state.isCurrent && !state.shopwindowVisible && !state.isInBackground;
  const isUncovered = state.isCurrent && state.loaded && state.isTimeToplay && !state.onCompleted;
  return {
    isCountingDown: isWatched && !state.isTimeToplay,
    isUncovered,
    isPlaying: isWatched && isUncovered && state.favoritesHidden,
  };
}
