/*
 * Plays short scripts against a `VideoManager` with two real controllers and compares what both
 * videos show at the end. A step acts on the top video unless it carries the suffix `.brand`, and
 * the expected state names the top video first. Only the player handle and the clock are faked, so
 * the cases cover manager and controllers together.
 */
import { VideoController } from './VideoController';
import { VideoManager } from './VideoManager';

jest.useFakeTimers();

/**
 * A paused video shows exactly one of the two, as `showPlayIcon` requires that `showLoading` is
 * false.
 */
const shown = ({ paused, showLoading, showPlayIcon }: VideoController) =>
  paused ? [showLoading && 'spinner', showPlayIcon && 'icon'].filter(Boolean).join() : 'plays';

/** Two loading videos, of which the top one starts by itself. */
function run(script: string) {
  const manager = new VideoManager();
  const [top, brand] = [new VideoController(), new VideoController()];
  const rewind = jest.fn();
  manager.registerVideo(top, { autoPlayDelay: 1500 });
  manager.registerVideo(brand);
  for (const video of [top, brand]) {
    // `playVideo` ignores a video without a player, so both need a handle. They share one
    // `rewind`, whose count doesn't tell which video was rewound.
    video.player.current = { rewind };
    video.onLoadStart();
  }
  // The countdown of 1500 ms starts while both videos are loading; the step `wait` moves the clock
  // by just that much.
  const close = manager.startTimer();

  const steps: Record<string, (video: VideoController) => unknown> = {
    wait: () => jest.advanceTimersByTime(1500),
    ready: (video) => video.onReadyForDisplay(),
    tap: (video) => manager.toggleVideo(video),
    fails: (video) => video.onFail(),
    starts: (video) => manager.onVideoStartPlay(video),
    stops: (video) => video.onPauseVideo(),
    ends: (video) => manager.onVideoEnd(video),
    away: (video) => manager.leaveVideo(video),
    back: (video) => manager.focusVideo(video),
    pageAway: (video) => manager.leaveVideo(video, { byPaging: true }),
    pageBack: (video) => manager.focusVideo(video, { byPaging: true }),
    background: () => manager.leavePlayingVideo(),
    foreground: () => manager.focusPendingVideo(),
    close,
  };
  for (const step of script.split(' ')) {
    // 'ready.brand' splits into 'ready' and 'brand' and acts on the second video; plain 'ready'
    // leaves `ofBrand` undefined and acts on the top one.
    const [name = '', ofBrand] = step.split('.');
    (steps[name] as (video: VideoController) => unknown)(ofBrand ? brand : top);
  }
  // Scripts with a `close` step close twice, so the second call has to be harmless. It comes
  // before the state is read, and 'wait' still expects a spinner: closing must not drop a play
  // that waits for its media.
  close();
  return { state: `${shown(top)} ${shown(brand)}`, rewind };
}

// In 'wait ready' the countdown ends while the top video is loading, so its play waits under a
// spinner until `ready` starts it: 'plays icon'. In the last case the second video's waiting play
// is given up once the top one starts, so its late `ready` leaves it paused.
test.each([
  ['ready', 'icon icon'],
  ['ready wait', 'plays icon'],
  ['wait', 'spinner icon'],
  ['wait ready', 'plays icon'],
  ['wait fails', 'icon icon'],
  ['ready close wait', 'icon icon'],

  ['ready wait away', 'icon icon'],
  ['ready wait away back', 'plays icon'],
  ['ready wait tap away back', 'icon icon'],
  ['ready wait ends away back', 'icon icon'],
  ['ready away wait back', 'icon icon'],
  ['ready away back wait', 'plays icon'],
  ['wait away ready', 'icon icon'],
  ['wait away ready back', 'plays icon'],
  ['ready wait background foreground', 'plays icon'],
  ['ready wait stops background foreground', 'icon icon'],

  ['ready wait tap pageAway pageBack', 'plays icon'],
  ['ready pageAway away back wait', 'icon icon'],
  ['ready pageAway background foreground pageBack wait', 'plays icon'],

  ['ready ready.brand wait tap.brand', 'icon plays'],
  ['ready ready.brand wait tap.brand ends.brand', 'icon icon'],
  ['ready wait starts.brand', 'icon plays'],
  ['ready wait starts.brand ends.brand', 'plays icon'],

  ['tap.brand', 'icon spinner'],
  ['tap.brand ready.brand', 'icon plays'],
  ['tap.brand away.brand ready.brand back.brand', 'icon icon'],
  ['tap.brand ready tap ready.brand', 'plays icon'],
])('%s: %s', (script, state) => {
  expect(run(script).state).toBe(state);
});

// Two taps pause and resume without rewinding. After `ends` the `ended` flag makes the next play
// rewind, and after `fails` the media state does. Each run has its own mock, so the counts don't
// add up.
test('only a video that has ended or failed starts again from its beginning', () => {
  expect(run('ready wait tap tap').rewind).not.toHaveBeenCalled();
  expect(run('ready wait ends tap').rewind).toHaveBeenCalledTimes(1);
  expect(run('wait fails tap').rewind).toHaveBeenCalledTimes(1);
});
