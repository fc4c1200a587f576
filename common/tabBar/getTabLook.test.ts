import { getTabLook, type TabButton } from './getTabLook';

const plain: TabButton = { title: '选衣', normalIcon: 1, selectedIcon: 2 };
const toTop: TabButton = { ...plain, title: '回顶部', normalTitle: '首页' };

const pictures = { image_url: 'off.png', image_2_url: 'on.png' };
const items = [
  { json_config: null },
  { ...pictures, json_config: { title: '选衣', color: 'red' } },
  { image_url: 'off.png', json_config: { title: '首页', color: 'red', light_color: 'gold' } },
  { json_config: { title: '回顶部', background_color: 'grey', light_background_color: 'pink' } },
] as unknown as Parameters<typeof getTabLook>[2];

// biome-ignore format: one line a case
test.each([
  ['built in, focused', plain, true, [], { label: '选衣', icon: 2, color: '#000' }],
  ['built in, not focused', plain, false, [], { label: '选衣', icon: 1, color: '#bbb' }],
  ['half a pair changes nothing', plain, true, items, { label: '选衣', icon: { uri: 'on.png' }, color: '#000' }],
  ['focused, back-to-top goes by its title alone', toTop, true, items, { label: '回顶部', icon: 2, color: '#000', backgroundColor: 'pink' }],
  ['not focused, by the first item of either title', toTop, false, items, { label: '首页', icon: 1, color: 'red' }],
])('%s', (_, button, isFocused, serverItems, expected) => {
  expect(getTabLook(button, isFocused, serverItems)).toEqual(expected);
});
