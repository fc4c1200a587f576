/*
 * Checks the wording of sizes, given alone or in parts.
 */
import { render, screen } from '@testing-library/react-native';
import { SizeText } from './SizeText';

// Were `XXL` replaced before `XXXL`, the first row would read `X2XL`.
test.each([
  ['XXXL', false, '3XL及以上'],
  ['XXXL', true, '3XL\n及以上'],
  ['XL/XXL/XXL', false, 'XL/2XL/2XL'],
  [['尺码 ', 'OS', null, false], false, '尺码 均码'],
  [36, false, '36'],
  [undefined, false, ''],
] as const)('%j with line break %p reads %j', (size, withLineBreak, expected) => {
  render(<SizeText withLineBreak={withLineBreak}>{size}</SizeText>);
  expect(screen.root.props.children).toBe(expected);
});
