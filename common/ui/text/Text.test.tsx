/*
 * Checks the line height that is left after nested styles are flattened: the last one wins, so 24
 * becomes 23.99, and without one none is added.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Text } from './Text';

test.each([
  [[{ lineHeight: 20 }, [null, { lineHeight: 24 }]], 23.99],
  [{ lineHeight: 30 }, 29.99],
  [[{ fontSize: 12 }, undefined], undefined],
  [undefined, undefined],
])("an iPhone's text has room for its last line: %j", (style, lineHeight) => {
  render(<Text style={style}>text</Text>);
  expect(StyleSheet.flatten(screen.getByText('text').props.style).lineHeight).toBe(lineHeight);
});
