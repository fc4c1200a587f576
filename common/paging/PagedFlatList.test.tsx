/*
 * Renders the list inside a fake navigation object and reads from the spinner's `Keyframes`
 * whether it loops. Scroll events feed the list's `EndWatch` and the fake focus feeds `ListFoot`;
 * the spinner turns when both allow it.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import { Keyframes } from '@/platform/views/Keyframes';
import { Spinner } from '../ui/motion/Spinner';
import { PagedFlatList } from './PagedFlatList';

test('the spinner under a list turns near the end, while the screen is in front', () => {
  let isFocused = true;
  const listeners = new Set<() => void>();
  const navigation = {
    isFocused: () => isFocused,
    addListener(_: string, listener: () => void) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
  render(
    <NavigationContext value={navigation as never}>
      <PagedFlatList data={[1]} renderItem={() => null} ListFooterComponent={<Spinner />} />
    </NavigationContext>,
  );
  const list = screen.UNSAFE_getByType(FlatList);
  const turns = () => !!screen.UNSAFE_getByType(Keyframes).props.loop;
  const scrollTo = (y: number) =>
    fireEvent.scroll(list, {
      nativeEvent: {
        contentOffset: { y },
        contentSize: { height: 5000 },
        layoutMeasurement: { height: 800 },
      },
    });
  const focus = (next: boolean) => {
    // The new state must stand before the listeners run, as `ListFoot` asks `isFocused` again when
    // it is told.
    isFocused = next;
    act(() => {
      for (const tell of listeners) tell();
    });
  };

  scrollTo(0);
  expect(turns()).toBe(false);
  // 5000 - 800 - 3500 leaves 700 points below, within one screen of 800. At offset 0 it was 4200.
  scrollTo(3500);
  expect(turns()).toBe(true);
  focus(false);
  expect(turns()).toBe(false);
  focus(true);
  expect(turns()).toBe(true);
});
