/*
 * Checks on an iPhone that the field may show more than its limit while a word is being written,
 * and that its form doesn't get the excess.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { TextInput } from './TextInput';

const onChangeText = jest.fn();

/**
 * The mock passes each text on to the state and also records it, so a test can see what the form
 * got.
 */
function Nickname() {
  const [name, setName] = useState('春天的风吹过来了呀');
  onChangeText.mockImplementation(setName);
  return <TextInput aria-label="昵称" maxLength={10} value={name} onChangeText={onChangeText} />;
}

test.each([
  ['in a form', <Nickname />],
  ['by itself', <TextInput aria-label="昵称" maxLength={10} defaultValue="春天的风吹过来了呀" />],
])('an iPhone keeps a word that she is still writing, %s', (_, field) => {
  render(field);
  // Looked up anew each time, as the props change with every render.
  const input = () => screen.getByLabelText('昵称');
  const type = (text: string) => {
    fireEvent.changeText(input(), text);
    return input().props.value;
  };

  expect(input().props.maxLength).toBeUndefined();
  expect(type('春天的风吹过来了呀zhang')).toBe('春天的风吹过来了呀zhang');
  expect(type('春天的风吹过来了呀张')).toBe('春天的风吹过来了呀张');
  expect(type('春天的风吹过来了呀张san')).toBe('春天的风吹过来了呀张san');
  // The name already has ten signs with 张, so the unfinished "san" is dropped when editing ends.
  fireEvent(input(), 'endEditing');
  expect(input().props.value).toBe('春天的风吹过来了呀张');
});

test('its form never gets more than fits', () => {
  render(<Nickname />);
  fireEvent.changeText(screen.getByLabelText('昵称'), '春天的风吹过来了呀zhang');
  expect(onChangeText).toHaveBeenLastCalledWith('春天的风吹过来了呀z');
});
