import { reloadAppAsync } from 'expo';
import { Dimensions } from 'react-native';
import { startInHost } from './startInHost';

jest.mock('expo', () => ({ reloadAppAsync: jest.fn() }));

test('the app starts anew for a folded phone, not for a turned one', () => {
  const turnTo = (width: number, height: number) => {
    const window = { width, height, scale: 2, fontScale: 1 };
    Dimensions.set({ window, screen: window });
    return jest.mocked(reloadAppAsync).mock.calls.length;
  };
  turnTo(700, 800);
  startInHost('app');
  expect([turnTo(800, 700), turnTo(700, 800), turnTo(360, 800)]).toEqual([0, 0, 1]);
});
