import { readFileSync } from 'node:fs';
import path from 'node:path';
import type { Area } from '../../core/Area';
import { ownAddress } from '../../core/ownAddress';
import { SVG_HEADERS } from '../app/pictures';

const SHARED_SHAPES = path.join(__dirname, '../../../assets/drawings/shared.svg');

const shape = (id: string, x: number, y: number, scale: number, fill = 'none') =>
  `<use href="#${id}" transform="translate(${x} ${y}) scale(${scale})" fill="${fill}" stroke-width="${1.3 / scale}"/>`;

const text = (words: string, x: number, y: number, size: number, fill: string, weight = 400) =>
  `<text x="${x}" y="${y}" font-size="${size}" fill="${fill}" font-weight="${weight}" text-anchor="middle" stroke="none">${words}</text>`;

const sparkles = (fill: string, ...spots: [x: number, y: number, scale: number][]) =>
  `<g stroke="none">${spots.map((spot) => shape('sparkle', ...spot, fill)).join('')}</g>`;

const STEPS: [label: string, draw: (x: number) => string][] = [
  ['在线选衣', (x) => shape('hanger', x, 18, 0.42) + shape('dress', x, 18, 0.42, '#f3cfc6')],
  ['快递到家', (x) => shape('box', x, 34, 0.36, '#fdf0ec')],
  ['免洗归还', (x) => shape('handbag', x, 22, 0.62, '#f3cfc6')],
  ['再换新衣', (x) => shape('hanger', x, 26, 0.5) + shape('blouse', x, 26, 0.5, '#fdf0ec')],
];

const PICTURES = {
  steps: {
    size: [343, 92],
    content: STEPS.map(([label, draw], place) => {
      const x = 46 + place * 84;
      const arrow = place > 0 ? `<path d="M${x - 44} 35l4 4-4 4" stroke="#cccccc"/>` : '';
      return arrow + draw(x) + text(label, x, 78, 11, '#5e5e5e');
    }).join(''),
  },
  gift: {
    size: [60, 60],
    content: `<circle cx="30" cy="30" r="28" fill="#fff" stroke="#f3cfc6" stroke-width="1.2"/>
      <g stroke-width="1.2"><path d="M21 25h18v11H21z" fill="#f3cfc6"/><path d="M19 20h22v5H19z" fill="#fff"/>
      <path d="M30 36V20q-3-8-7-5t7 5q11-2 7-5t-7 5" stroke="#e85c40"/></g>
      ${text('领好礼', 30, 49, 10, '#242424', 700)}`,
  },
  // The header's white texts lie on its upper part.
  activity: {
    size: [375, 280],
    content: `<path d="M0 0h375v280H0z" fill="#4a3b4f" stroke="none"/>
      <circle cx="290" cy="225" r="92" fill="#f3cfc6" stroke="none"/>
      ${shape('hanger', 290, 166, 1)}${shape('dress', 290, 166, 1, '#fff')}
      ${sparkles('#fbd98c', [186, 140, 1], [350, 128, 0.7], [36, 246, 0.7])}
      ${text('周年庆', 100, 186, 38, '#fff', 700)}${text('送给自己的小心意', 100, 216, 14, '#f3cfc6')}`,
  },
  // The app writes the topic's title in its middle.
  topic: {
    size: [343, 114],
    content: `<path d="M0 0h343v114H0z" fill="#5f7f78" stroke="none"/>
      <g fill="#739189" stroke="none"><circle cx="40" cy="74" r="54"/><circle cx="304" cy="52" r="50"/></g>
      ${shape('hanger', 46, 26, 0.7)}${shape('dress', 46, 26, 0.7, '#f3cfc6')}
      ${shape('hanger', 298, 38, 0.8)}${shape('blouse', 298, 38, 0.8, '#fff')}
      ${sparkles('#fbd98c', [96, 22, 0.6], [250, 94, 0.7])}`,
  },
  recall: {
    size: [375, 200],
    content: `<path d="M0 0h375v200H0z" fill="#d9432e" stroke="none"/>
      <g fill="#e85c40" stroke="none"><circle cx="24" cy="30" r="84"/><circle cx="366" cy="96" r="66"/></g>
      ${sparkles('#fbd98c', [62, 100, 1], [316, 72, 0.8], [300, 128, 0.5])}
      ${text('好久不见', 187.5, 104, 34, '#fff3e2', 700)}${text('你的回归礼包已到账', 187.5, 132, 15, '#fbd98c')}`,
  },
};

type Name = keyof typeof PICTURES;

const pathOf = (name: string) => `/pictures/home/${name}.svg`;

export const homePicture = (name: Name) => ownAddress(pathOf(name));

export const homePictures: Area = {
  routes(service) {
    for (const [name, { size, content }] of Object.entries(PICTURES)) {
      service.get(pathOf(name), async (_request, reply) => {
        reply.headers(SVG_HEADERS);
        return `<svg xmlns="http://www.w3.org/2000/svg" width="${size[0]}" height="${size[1]}" viewBox="0 0 ${size.join(' ')}" font-family="sans-serif">
          ${readFileSync(SHARED_SHAPES, 'utf8')}
          <g fill="none" stroke="#242424" stroke-linecap="round" stroke-linejoin="round">${content}</g></svg>`;
      });
    }
  },
};
