/*
 * Draws the pictures whose addresses the records carry. Each route reads its parameters from the
 * path or query, turns them into drawing options and, except for posters, hands `sendPicture` a
 * pixel width and a function that draws. Unknown products, views, framings and icon kinds all end
 * in `missing`, a 404.
 */
import type { Area } from '../../core/Area';
import { HttpError } from '../../core/HttpError';
import { ownAddress } from '../../core/ownAddress';
import type { PhotoSize, SceneOptions } from '../../pictures/addresses';
import { drawBrandMark } from '../../pictures/drawBrandMark';
import { drawCustomerPhoto, FRAMINGS, type Framing } from '../../pictures/drawCustomerPhoto';
import { drawDefaultPicture, drawFeedIcon, isFeedIconKind } from '../../pictures/drawIcons';
import { drawPoster } from '../../pictures/drawPoster';
import { drawScene } from '../../pictures/drawScene';
import { drawQrCode } from '../../pictures/qrCode';
import { askedWidth, sendPicture } from '../../pictures/sendPicture';
import type { View } from '../../wardrobe/Design';
import { findProduct } from '../catalogue/sampleProducts';

/** Of the sizes in which the records name their scenes. */
const PIXELS_PER_POINT = 2;
/**
 * In pixels. From this width up, the width asked for no longer affects the points of a scene.
 */
const SMALL_THUMBNAIL = 200;
/** In pixels. A smaller mark shows at 45 points or less, where its name couldn't be read. */
const LEAST_LETTERED_MARK = 150;

/** The address of a drawn card that bears this text. */
export const poster = (text: string, width: number, height = width) =>
  ownAddress(`/pictures/posters/${width}/${height}/${encodeURIComponent(text)}.svg`);

/**
 * Shared with the popup pictures. A client may keep a drawing for an hour, so a changed one can
 * show up late.
 */
export const SVG_HEADERS = { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=3600' };

/**
 * The keys must match the sizes in `PHOTO_NAME`, because the matched text is cast to `PhotoSize`
 * unchecked.
 */
const PHOTO_WIDTHS: Record<PhotoSize, number> = { thumb: 160, medium: 320, giant: 500, zoom: 1200 };
/**
 * `medium_detail_OM.webp` gives the size `medium`, 320 pixels wide, and the view `detail`. The
 * suffix is accepted but not used, so the name without it draws the same.
 */
const PHOTO_NAME = /^(thumb|medium|giant|zoom)_(front|detail|figure|cutout)(_CU|_OM)?\.webp$/;
/**
 * A route pattern for 1 to 9999 without leading zeros. It keeps zero out, which matters where a
 * scene's width is divided by its height.
 */
const LENGTH = '(^[1-9]\\d{0,3}$)';
const MOST_PIECES = 8;

type Texts<Name extends string> = Record<Name, string>;

/**
 * Typed `never`, so that it can stand wherever a value is expected, after `??` or in a
 * conditional.
 */
function missing(): never {
  throw new HttpError(404, 'No such picture.');
}

const designOf = (id: string) => findProduct(id)?.design ?? missing();
/**
 * Blank parts are dropped, so an empty text gives no designs, but they count towards the limit,
 * which is applied first. A single unknown id makes the whole picture a 404.
 */
const designsOf = (ids: string) => ids.split('-', MOST_PIECES).filter(Boolean).map(designOf);
/**
 * Text that isn't a number gives 0, and "-3.7" gives 3. Values beyond 32 bits wrap round.
 */
const wholeNumber = (text: unknown) => Math.abs(Number(text) | 0);

export const pictures: Area = {
  routes(service) {
    service.get<{ Params: Texts<'width' | 'height' | 'file'> }>(
      '/pictures/posters/:width(^\\d+$)/:height(^\\d+$)/:file',
      async ({ params: { width, height, file } }, reply) => {
        reply.headers(SVG_HEADERS);
        return drawPoster(file.replace(/\.svg$/, ''), Number(width), Number(height));
      },
    );

    service.get<{ Params: Texts<'id' | 'file'> }>(
      '/pictures/products/:id/:file',
      async ({ params: { id, file } }, reply) => {
        const [, size, view] = file.match(PHOTO_NAME) ?? missing();
        return sendPicture(reply, PHOTO_WIDTHS[size as PhotoSize], () => ({
          width: 200,
          height: 300,
          content: designOf(id).draw(view as View),
        }));
      },
    );

    service.get<{ Params: Texts<'width' | 'height'> }>(
      `/pictures/scenes/:width${LENGTH}/:height${LENGTH}`,
      async ({ params, url }, reply) => {
        // Cuts off all before the question mark; an address without one leaves nothing, hence no
        // options.
        const query = new URLSearchParams(url.replace(/^[^?]*/, ''));
        // An absent option is an empty text. The switches below only test for that, so
        // `dusk=false` would turn dusk on.
        const option = (name: keyof SceneOptions) => query.get(name) ?? '';
        const width = Number(params.width);
        // A small size is meant in points, and the app loads some scenes without naming a width.
        const sharpWidth = Math.max(width, Math.min(3 * width, 750));
        // A thumbnail is asked for in a phone's three pixels a point.
        const asked = askedWidth(url) ?? width;
        // A scene 144 wide with no width asked for counts as 48 points, less than its own 72, so
        // 48 is used. One 332 wide asked for at 332 keeps its own 166.
        const askedPoints = asked < SMALL_THUMBNAIL ? asked / 3 : width;
        // The 144 scene is sent 432 pixels wide, the 332 one 750, and one of 1065 stays as it is.
        return sendPicture(reply, sharpWidth, () =>
          drawScene(designsOf(query.get('products') ?? ''), {
            ratio: width / Number(params.height),
            points: Math.min(width / PIXELS_PER_POINT, askedPoints),
            isIcon: width <= 200 && params.width === params.height,
            title: option('title'),
            subtitle: option('subtitle'),
            variant: wholeNumber(option('variant')),
            closeMark: Boolean(option('closeMark')),
            dusk: Boolean(option('dusk')),
            priceRoom: Boolean(option('priceRoom')),
            rulesTab: Boolean(option('rulesTab')),
          }),
        );
      },
    );

    service.get<{ Params: Texts<'variant' | 'ids'> }>(
      '/pictures/customers/:variant/:ids.webp',
      async ({ params }, reply) => {
        // `101-113_portrait` names two products and a framing; without the underscore the framing
        // is `tall`.
        const [ids = '', framing = 'tall'] = params.ids.split('_');
        // Looks at own keys only, so that an inherited name such as `toString` is refused too.
        if (!Object.hasOwn(FRAMINGS, framing)) missing();
        return sendPicture(reply, framing === 'portrait' ? 240 : 600, () =>
          drawCustomerPhoto(designsOf(ids), wholeNumber(params.variant), framing as Framing),
        );
      },
    );

    // The file name without `.svg` is the text of the mark. A variant of "0" is kept as 0, while
    // an empty or absent one is passed as undefined.
    service.get<{ Params: Texts<'size' | 'file'>; Querystring: { variant?: string } }>(
      `/pictures/brands/:size${LENGTH}/:file`,
      async ({ params: { size, file }, query: { variant } }, reply) =>
        sendPicture(reply, Number(size), () =>
          drawBrandMark(
            file.replace(/\.svg$/, ''),
            variant ? wholeNumber(variant) : undefined,
            Number(size) < LEAST_LETTERED_MARK,
          ),
        ),
    );

    service.get<{ Params: Texts<'kind'> }>(
      '/pictures/icons/:kind.webp',
      async ({ params: { kind } }, reply) =>
        sendPicture(reply, 72, () => (isFeedIconKind(kind) ? drawFeedIcon(kind) : missing())),
    );

    service.get<{ Querystring: { text?: string } }>(
      '/pictures/codes/code.webp',
      async ({ query, protocol, host }, reply) => {
        // The app appends its instruction to the image service.
        const text = String(query.text ?? missing()).replace(/\?image(Mogr2|View2).*/, '');
        // A path such as `/referral` gets the host by which this request came, so that the code
        // leads back to the same service. Other text is encoded unchanged.
        const origin = text.startsWith('/') ? `${protocol}://${host}` : '';
        return sendPicture(reply, 360, () => drawQrCode(origin + text));
      },
    );

    service.get('/pictures/default.webp', async (_request, reply) =>
      sendPicture(reply, 200, drawDefaultPicture),
    );

    // Keeps an unknown picture address from falling through to the catch-all page, which would
    // answer with HTML.
    service.get('/pictures/*', async () => missing());
  },
};
