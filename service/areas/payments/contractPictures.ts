/*
 * Builds SVG pictures as strings once, when the module loads, and serves those same strings over
 * HTTP. `banner` and `badge` fill in a fixed drawing and pass it to `svg`, and the results are
 * kept in `PICTURES`. The keys of that record name both the routes and the addresses that other
 * modules ask for, so adding an entry there is enough to publish a picture.
 */
import type { FastifyInstance } from 'fastify';
import { ownAddress } from '../../core/ownAddress';
import { SVG_HEADERS } from '../app/pictures';

const svg = (width: number, height: number, body: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" stroke-linecap="round" stroke-linejoin="round">${body}</svg>`;

/**
 * In relative steps from its top point and back to it, 12 units wide and high, so it must follow
 * an `M` that sets the point: after `M252 30` it spans 246 to 258 across and 30 to 42 down.
 */
const SPARKLE = 'q1 5 6 6-5 1-6 6-1-5-6-6 5-1 6-6z';

const banner = (title: string, line: string) =>
  svg(
    375,
    120,
    `<linearGradient id="night" x2="1" y2="1"><stop stop-color="#45403c"/><stop offset="1" stop-color="#242424"/></linearGradient>
    <rect width="375" height="120" fill="url(#night)"/>
    <path d="M304 24l30 11v25q0 26-30 38-30-12-30-38V35zM291 60l10 10 17-19" fill="none" stroke="#e3c590" stroke-width="1.5"/>
    <path d="M252 30${SPARKLE}M348 78${SPARKLE}" fill="#e3c590"/>
    <g font-family="sans-serif" letter-spacing="2">
      <text x="24" y="56" font-size="22" font-weight="700" fill="#ecd3a4">${title}</text>
      <text x="24" y="82" font-size="12" fill="#cdbfa8">${line}</text>
    </g>`,
  );

const badge = (path: string) =>
  svg(
    48,
    48,
    `<circle cx="24" cy="24" r="24" fill="#f8f0e1"/><path d="${path}" fill="none" stroke="#b98f4e" stroke-width="1.5"/>`,
  );

const PICTURES = {
  banner: banner('开通免密支付', '会员不中断，衣箱先发出'),
  freeServiceBanner: banner('开通raz', '每个衣箱多选1或2件'),
  parcel: badge('M26 13l10 5v12l-10 5-10-5V18zM16 18l10 5 10-5M26 23v12M9 23h4M11 28h2'),
  saving: badge('M18 15l6 9 6-9M24 24v10M18 25h12M18 29.5h12'),
  toggle: badge('M19 17h10a7 7 0 0 1 0 14H19a7 7 0 0 1 0-14zM29 20.5a3.5 3.5 0 1 0 .01 0'),
  /** Dark enough for the white words that the app writes on it. */
  questionnaire: svg(
    250,
    84,
    `<rect width="250" height="84" fill="#ea6a4e"/>
    <g fill="#fff" opacity=".1"><circle cx="16" cy="84" r="46"/><circle cx="236" cy="4" r="36"/></g>`,
  ),
};

/**
 * Shared by the route and the address, which would otherwise drift apart.
 */
const pathOf = (name: string) => `/pictures/contract/${name}.svg`;

export const contractPicture = (name: keyof typeof PICTURES) => ownAddress(pathOf(name));

export function serveContractPictures(service: FastifyInstance) {
  for (const [name, picture] of Object.entries(PICTURES)) {
    service.get(pathOf(name), (_request, reply) => reply.headers(SVG_HEADERS).send(picture));
  }
}
