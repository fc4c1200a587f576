/*
 * Tests the phones' video player against a fake `expo-video`, mostly for what happens when the app
 * goes away and returns. The fake keeps the listeners that the component registers, and the tests
 * call them by event name to play the part of the phone. One player object serves all the tests,
 * and its status carries over from one to the next.
 */
import { act, render } from '@testing-library/react-native';
import sortBy from 'lodash/sortBy';
import { createRef } from 'react';
import { NativeModules } from 'react-native';
import { appState } from '../device/appState';
import type { AppStatus } from '../device/appState.types';
import { VideoPlayer } from './VideoPlayer';
import type { VideoPlayerHandle } from './VideoPlayer.types';

/**
 * By event name; a later mount replaces the listeners of an earlier one.
 */
const mockListeners: Record<string, (event: object) => void> = {};
/**
 * With 5 of 10 seconds left and a status other than "loading", a stop counts as a real stop and
 * not as the end, whose margin is 0.2 seconds.
 */
const mockPlayer = {
  status: 'readyToPlay',
  duration: 10,
  currentTime: 5,
  play: jest.fn(),
  pause: jest.fn(),
  addListener(name: string, listener: (event: object) => void) {
    mockListeners[name] = listener;
    return { remove() {} };
  },
};
const mockCreate = jest.fn(() => mockPlayer);
const mockDraw = jest.fn(() => null);
const mockRelease = jest.fn();
jest.mock('expo-video', () => ({
  useVideoPlayer(_source: string, setUp?: () => void) {
    const { useEffect, useState } = require('react') as typeof import('react');
    // Runs after the component's layout cleanups, as the real release has to. The copy keeps the
    // values of that moment, whatever is written to the shared player later.
    useEffect(() => () => mockRelease({ ...mockPlayer }), []);
    // State initializers run once per mount, in this order: the player is made, then `setUp` is
    // called. So the calls of `mockCreate` count the mounted films.
    const [player] = useState(mockCreate);
    useState(setUp);
    return player;
  },
  VideoView: () => mockDraw(),
}));

const stop = () => mockListeners.playingChange?.({ isPlaying: false });

/** Opens the app, and lets her leave it and return. */
function openApp() {
  let status: AppStatus = 'active';
  let tell = (_status: AppStatus) => {};
  jest.spyOn(appState, 'current').mockImplementation(() => status);
  jest.spyOn(appState, 'listen').mockImplementation((listener) => {
    tell = listener;
    return () => {};
  });
  // The status changes before the listener hears of it, because the component also asks
  // `appState.current()`.
  return (next: AppStatus) => {
    status = next;
    tell(next);
  };
}

// A stop is reported only if the app is still active 50 ms later. In the first two rows it is in
// the background by then, so nothing is told and the film goes on. In the fourth the 50 ms pass
// first: `onPause` runs once and the film stays still.
test.each<
  [string, (setStatus: (status: AppStatus) => void) => void, goesOn: boolean, told: number]
>([
  ['that an iPhone stopped', (set) => [set('inactive'), set('background'), stop()], true, 0],
  ['that Android stopped', (set) => [stop(), set('background')], true, 0],
  ['that was still loading', (set) => set('background'), true, 0],
  [
    'that she had stopped',
    (set) => [stop(), jest.advanceTimersByTime(50), set('background')],
    false,
    1,
  ],
  ['that had ended', (set) => [mockListeners.playToEnd?.({}), set('background')], false, 0],
])('back in the app, a film %s goes on: %4$p', (_, leave, goesOn, told) => {
  jest.useFakeTimers();
  const setStatus = openApp();
  const onPause = jest.fn();
  render(<VideoPlayer source="film.mp4" onPause={onPause} />);
  // Mounting has already called `play` once; only calls from here on count.
  mockPlayer.play.mockClear();

  act(() => leave(setStatus));
  // Outlasts the 50 ms, so that a pending stop is decided while the app is still away.
  act(() => jest.advanceTimersByTime(1000));
  act(() => setStatus('active'));
  expect(mockPlayer.play).toHaveBeenCalledTimes(goesOn ? 1 : 0);
  expect(onPause).toHaveBeenCalledTimes(told);
});

test('a film that loads, or is told to play, while she is away waits for her', () => {
  const setStatus = openApp();
  render(<VideoPlayer source="film.mp4" />);
  mockPlayer.pause.mockClear();
  act(() => setStatus('background'));
  expect(mockPlayer.pause).toHaveBeenCalledTimes(1);
  // A start in the background is answered with another pause, and doesn't count as a rest, so the
  // film plays on her return.
  act(() => mockListeners.playingChange?.({ isPlaying: true }));
  expect(mockPlayer.pause).toHaveBeenCalledTimes(2);

  mockPlayer.play.mockClear();
  act(() => setStatus('active'));
  expect(mockPlayer.play).toHaveBeenCalledTimes(1);
});

test('a film that has failed says so, and loads anew when it is rewound', () => {
  const player = createRef<VideoPlayerHandle>();
  const onFail = jest.fn();
  render(<VideoPlayer ref={player} source="film.mp4" onFail={onFail} />);
  const created = mockCreate.mock.calls.length;
  // A healthy film only goes back to 0 and keeps its player.
  act(() => player.current?.rewind());
  expect(mockCreate).toHaveBeenCalledTimes(created);

  mockPlayer.status = 'error';
  act(() => mockListeners.statusChange?.({ status: 'error' }));
  expect(onFail).toHaveBeenCalledTimes(1);
  // Now the status is "error", so the film is mounted under a new key, which creates a second
  // player.
  act(() => player.current?.rewind());
  expect(mockCreate).toHaveBeenCalledTimes(created + 1);
});

test('a film that an iPhone loads anew by itself goes on', () => {
  // Replaces the "error" that the test before left behind, so that mounting reports nothing yet.
  mockPlayer.status = 'loading';
  render(<VideoPlayer source="film.mp4" />);
  act(() => mockListeners.statusChange?.({ status: 'error' }));
  mockPlayer.play.mockClear();
  act(() => mockListeners.statusChange?.({ status: 'readyToPlay' }));
  expect(mockPlayer.play).toHaveBeenCalledTimes(1);
});

test('a film that goes while it sounds falls silent before, or her music would stay quiet', () => {
  const { unmount } = render(<VideoPlayer source="film.mp4" />);
  expect(mockPlayer).toMatchObject({ muted: false });
  // Forgets releases from earlier tests, so that the last call belongs to this unmount.
  mockRelease.mockClear();
  unmount();
  expect(mockRelease.mock.lastCall?.[0]).toMatchObject({ muted: true });
});

test('Android learns that the app never shrinks once there is a player, and before its view', () => {
  const neverShrink = jest.fn();
  NativeModules.MivoraFilms = { neverShrink };
  render(<VideoPlayer source="film.mp4" />);
  delete NativeModules.MivoraFilms;
  // Jest numbers calls across all mocks, so already sorted numbers mean: player, then
  // `neverShrink`, then view.
  const calls = [mockCreate, neverShrink, mockDraw].map(({ mock }) =>
    mock.invocationCallOrder.at(-1),
  );
  expect(calls).toEqual(sortBy(calls));
  expect(neverShrink).toHaveBeenCalledTimes(1);
});
