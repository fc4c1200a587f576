/*
 * Checks the WeChat message that `buildShareMessage` makes from a content and an occasion. Each
 * case gives only what differs from a plain share to a chat, and names only the fields that it is
 * about.
 */
import type { WeChatMessage } from '@/platform/sdk/weChat';
import { buildShareMessage, type ShareOccasion } from './buildShareMessage';
import type { ShareContent } from './ShareContent';

const PHOTO = 'https://pictures.test/a.jpg';
/**
 * The address already has a query, so the referral code has to be joined with "&": `b?c=1` becomes
 * `b?c=1&referral_code=AB` before it is encoded into the card's path.
 */
const page = { url: 'https://a.test/b?c=1', thumbImage: PHOTO };
const poster = { ...page, type: 'imageFile' };
const moments = { scene: 'Timeline' } as const;

// biome-ignore format: one line a case
test.each<[string, ShareContent, Partial<ShareOccasion>, Partial<WeChatMessage>]>([
  ['a chat gets a card', page, {}, { type: 'miniProgram', webpageUrl: page.url, thumbImage: `${PHOTO}?imageView2/1/w/500/h/400` }],
  ['the card opens the link with her code', { ...page, route: 'Account' }, { referralUrl: '/r/AB' }, { miniProgramPath: 'pages/index/index?isShare=true&redirect_url=https%3A%2F%2Fa.test%2Fb%3Fc%3D1%26referral_code%3DAB' }],
  ['Moments get a page', page, moments, { type: 'webPage', thumbImage: `${PHOTO}?imageView2/1/w/200/h/200` }],
  ['Moments get another kind as it is', { ...page, type: 'news', imageUrl: PHOTO }, moments, { type: 'news', imageUrl: PHOTO }],
  ['a garment is cut from the top', { ...page, id: '7', product: { type: 'Clothing' } }, {}, { webpageUrl: 'https://app.mivora.test/products/7', thumbImage: `${PHOTO}?imageMogr2/thumbnail/500x/crop/!500x400a0a0` }],
  ['an accessory is not', { ...page, id: '7', product: { type: 'Accessory' } }, {}, { thumbImage: `${PHOTO}?imageView2/1/w/500/h/400` }],
  ['a sized thumbnail stays', { thumbImage: `${PHOTO}?imageMogr2/x` }, moments, { thumbImage: `${PHOTO}?imageMogr2/x` }],
  ['no thumbnail', { thumbImage: '' }, {}, { thumbImage: 'default' }],
  ['no link, so no code', {}, { referralUrl: '/r/AB' }, { webpageUrl: '' }],
  ['a poster is a picture in Moments', poster, { ...moments, posterPath: '/p.png' }, { type: 'imageFile', imageUrl: 'file:///p.png', thumbImage: 'file:///p.png' }],
  ['a poster is a card in a chat', poster, { posterPath: 'file:///p.png' }, { type: 'miniProgram', thumbImage: 'file:///p.png' }],
  ['a capture is a picture in a chat too', poster, { capturedPath: 'data:,c', posterPath: '/p.png' }, { type: 'imageFile', imageUrl: 'data:,c' }],
  ['a link ignores a poster', page, { ...moments, posterPath: '/p.png' }, { imageUrl: undefined }],
])('%s', (_, content, occasion, expected) => {
  // `occasion` is spread last so that a case can replace the chat scene.
  const message = buildShareMessage(content, { scene: 'Session', defaultThumbnail: 'default', ...occasion });
  // Compares the listed fields only; an `imageUrl` listed as undefined must really be undefined.
  expect(message).toMatchObject(expected);
});
