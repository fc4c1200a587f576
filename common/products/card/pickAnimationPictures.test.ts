/*
 * Runs pickAnimationPictures on short lists of addresses and compares its choice as one string:
 * the kind, then the addresses in playing order. Undefined stands for no animation.
 */
import { pickAnimationPictures } from './pickAnimationPictures';

const DRESS = { name: 'dresses', accessory: false };
const BAG = { name: 'handbags', accessory: true };
const HAT = { name: 'hats', accessory: true };

// Of several close-ups the first is taken, as c_CU is for the dress. A hat worn in its first
// picture uses that address twice.
test.each([
  ['a dress', DRESS, 'a b c_CU d_CU e', 'One: a c_CU e'],
  ['a bag', BAG, 'a b_CU c', 'Two: a b_CU c'],
  ['a hat', HAT, 'a b_CU c_OM d', 'Three: a c_OM'],
  ['a hat that is worn in its first picture', HAT, 'a_OM b', 'Three: a_OM a_OM'],
  ['a dress without a close-up', DRESS, 'a b c', undefined],
  ['a dress with two pictures', DRESS, 'a b_CU', undefined],
  ['a hat that is never worn', HAT, 'a b_CU c', undefined],
  ['a hat with one picture', HAT, 'a_OM', undefined],
])('the animation of %s', (_, category, addresses, expected) => {
  const pictures = addresses.split(' ').map((giant_url) => ({ giant_url }));
  const choice = pickAnimationPictures(pictures, category);
  expect(choice && `${choice.kind}: ${choice.addresses.join(' ')}`).toBe(expected);
});
