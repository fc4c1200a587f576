/*
 * Tells the app what to show on the page for adding an advisor, and serves the card with her QR
 * code. The query chooses the words by channel and gives only the card's address; the card is
 * drawn through its own route.
 */
import type { Area } from '../../core/Area';
import { ownAddress } from '../../core/ownAddress';
import { SANS } from '../../pictures/lettering';
import { drawQrCode } from '../../pictures/qrCode';
import type { Sheet } from '../../pictures/Sheet';
import { sendPicture } from '../../pictures/sendPicture';
import { at, box } from '../../wardrobe/accessories/pen';
import { clothes } from '../catalogue/sampleProducts';
import { showcase } from '../catalogue/showcase';

const CARD = '/pictures/advisors/card.webp';

const USUAL_PAGE = { title: '添加时尚顾问', subtitle: '尺码、搭配，随时问她' };
const PAGES = new Map([
  ['faq_page', { title: '联系专属顾问', subtitle: '没找到答案？问问她' }],
  ['benefit_centers', { title: '添加顾问领福利', subtitle: '会员活动第一时间知道' }],
  ['exit_payment_page', { title: '咨询时尚顾问', subtitle: '帮你选最合适的套餐' }],
]);

/**
 * The code is scaled to a width of 200 and starts at 87.5, which centres it on the 375 wide card.
 */
function drawCard(link: string): Sheet {
  const code = drawQrCode(link);
  const line = (y: number, size: number, color: string, text: string) =>
    `<text x="187.5" y="${y}" text-anchor="middle" font-family="${SANS}" font-size="${size}" fill="${color}">${text}</text>`;
  // Later parts are painted over earlier ones, so the white ground has to come first.
  const content = [
    box(0, 0, 375, 400, '#fff'),
    line(62, 18, '#242424', '时尚顾问 安然'),
    at(87.5, 90, code.content, 200 / code.width),
    line(326, 14, '#5e5e5e', '截图保存二维码'),
    line(350, 14, '#5e5e5e', '打开微信扫一扫，从相册选取'),
  ];
  return { width: 375, height: 400, content: content.join('') };
}

export const advisorPages: Area = {
  resolvers: {
    Query: {
      // Without a channel the id is default_page, which isn't in PAGES and so gets the usual
      // words.
      advisor_contact_info(_root, { channel = 'default_page' }: { channel?: string }) {
        const { title, subtitle } = PAGES.get(channel) ?? USUAL_PAGE;
        const head = showcase(clothes, { width: 1080, height: 560, title: '你的顾问', subtitle });
        const images = [head, ownAddress(CARD)].map((url) => ({ url }));
        return { id: channel, json_config: { title, images } };
      },
    },
  },

  routes(service) {
    // The link uses the protocol and host of the request, so the code leads back to the address
    // the card was loaded from.
    service.get(CARD, async ({ protocol, host }, reply) =>
      sendPicture(reply, 750, () => drawCard(`${protocol}://${host}/pages/advisor`)),
    );
  },
};
