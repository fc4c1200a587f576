/*
 * Checks which screen a tap on a topic opens and with which parameters. Each case compares the
 * whole list of navigate calls, so a second navigation would fail it too, and an unknown type must
 * cause none.
 */
import type { AppNavigation } from '../navigation/AppNavigation';
import { openTopic, type Topic, type TopicCampaign } from './openTopic';

const collection = { __typename: 'BrowseCollection', id: '7', sort_key: 'newest' };
const unsorted = { ...collection, sort_key: null };
/**
 * Has the same __typename as the plain collection: only collection_type sends it to the web page.
 * The campaign's occasion is passed along in that case to show that links get no button.
 */
const page = {
  ...collection,
  collection_type: 'link',
  title: '海岛指南',
  link: 'https://example.com/island',
  banner_photo_url: 'island.jpg',
  website_render_actions: ['share'],
};
/**
 * The expected call for a campaign with an occasion. The title varies: the default without a
 * button, "加入%26" where the characters are decoded but the escaped ampersand stays, and "立减50%"
 * kept whole because its percent sign starts no valid escape.
 */
const withButton = (title: string) => [
  ['Collection', { collection, sort: 'newest', displayButton: { title, occasion: 'beach' } }],
];

// biome-ignore format: one line a case
test.each<[string, object, TopicCampaign | undefined, unknown[]]>([
  ['a look theme', { __typename: 'LookTheme', id: '7' }, undefined, [['LookBooks', { id: '7', look_entrance: 'Home' }]]],
  ['a link', page, { occasion: 'beach' }, [['WebPage', { title: '海岛指南', uri: page.link, shareThumbImage: 'island.jpg', actions: ['share'], collection: page }]]],
  ['a collection without an order', unsorted, undefined, [['Collection', { collection: unsorted, sort: '' }]]],
  ['a button without an occasion', collection, { button: '加入' }, [['Collection', { collection, sort: 'newest' }]]],
  ['an occasion without a button', collection, { occasion: 'beach' }, withButton('会员免费穿')],
  ['an encoded button', collection, { occasion: 'beach', button: '%E5%8A%A0%E5%85%A5%26' }, withButton('加入%26')],
  ['a broken escape', collection, { occasion: 'beach', button: '立减50%' }, withButton('立减50%')],
  ['an unknown type', { __typename: 'Video', id: '7' }, undefined, []],
])('a tap on a topic: %s', (_name, topic, campaign, opened) => {
  const navigate = jest.fn();
  openTopic({ navigate } as unknown as AppNavigation, topic as Topic, campaign);
  expect(navigate.mock.calls).toEqual(opened);
});
