/*
 * Checks which size the message is about and when that size is named: only for the recommended
 * one, whose message also gets brackets.
 */
import { getFitMessage } from './getFitMessage';

const size = (name: string) => ({ id: name, name, abbreviation: name });
const [small, medium, large] = [size('small'), size('medium'), size('large')];
/**
 * Small has an entry without a message and large has no entry, two different ways to an empty
 * text.
 */
const fits = [
  { size: small, realtime_fit_message: null },
  { size: medium, realtime_fit_message: '合身' },
];

test.each([
  // case, recommended, fits, selected, result
  ['no size at all', null, null, null, { fitMessage: '可能没有合适你的尺码' }],
  ['no fit messages', medium, null, medium, { fitMessage: '' }],
  ['none for the selected size', medium, fits, large, { fitMessage: '' }],
  ['the recommended size', medium, fits, null, { size: 'M码', fitMessage: '（合身）' }],
  ['the same, without a message', small, fits, small, { size: 'S码', fitMessage: '' }],
  ['another size', small, fits, medium, { fitMessage: '合身' }],
  ['no recommendation', null, fits, medium, { fitMessage: '合身' }],
])('%s', (_, recommended, messages, selected, result) => {
  // A null selection is passed on as null, which makes the recommended size count.
  expect(getFitMessage(recommended, messages, selected && { size: selected })).toEqual(result);
});
