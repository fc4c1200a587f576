/*
 * Draws the pictures that belong to the plans: the benefits card, the comparison table, the
 * partner cards and what a single plan holds. The last part of the address is the name that draw()
 * picks the drawing by, and each drawing is a Sheet with its size in points and its SVG content.
 * The route passes that sheet to sendPicture at three times its width. Some places in the drawings
 * must match where the app puts its own touch areas.
 */
import type { Answer } from '../../core/Answer';
import type { Area } from '../../core/Area';
import { HttpError } from '../../core/HttpError';
import { ownAddress } from '../../core/ownAddress';
import { SANS, SERIF } from '../../pictures/lettering';
import type { Sheet } from '../../pictures/Sheet';
import { sendPicture } from '../../pictures/sendPicture';
import { findPlan, PARTNERS, type Plan, planGroups } from './samplePlans';

/** "benefits", "comparison", a partner's name or a plan's id for what it holds. Three pixels to the point. */
export const planPicture = (name: string) => ownAddress(`/pictures/plans/${name}`);

export const comparisonBanner: Answer<'Banner'> = {
  title: '套餐服务对比',
  extra: 'subscription_type_change_rule_service_comparison_v2',
  image_url: planPicture('comparison'),
};

/**
 * The x is the middle of the words, because of text-anchor. They go into the markup as they are,
 * so a caller has to escape any < or & first.
 */
const text = (x: number, y: number, size: number, fill: string, words: unknown, more = '') =>
  `<text x="${x}" y="${y}" font-size="${size}" fill="${fill}" text-anchor="middle" font-family="${SANS}" ${more}>${words}</text>`;

const BOLD = 'font-weight="600"';
const GOLD = '#efd3a9';

/**
 * Each sign is a path drawn around the point 0,0, so that moving its group to a place centres it
 * in the circle.
 */
const BENEFITS = [
  ['包月换穿', 'M0-5a3 3 0 1 1 3-3M0-5v2l-11 8q-2 3 2 3H9q4 0 2-3L0-3'],
  ['往返包邮', 'M-10-4l3-5H7l3 5V9h-20zM-10-4h20M-3 1h6'],
  ['专业洗护', 'M0-10c5 6 8 9 8 13a8 8 0 0 1-16 0c0-4 3-7 8-13zM-4 3a4 4 0 0 0 4 4'],
  ['会员价购', 'M-9-9h8l11 11-8 8-11-11zM-4.5-4.5h.1'],
];

function drawBenefits(): Sheet {
  const items = BENEFITS.map(([name, sign], place) => {
    // Gives 57, 137, 217 and 297, which lie evenly about 177, the middle of the 354 points. A
    // fifth benefit would not fit in this width.
    const x = 57 + place * 80;
    return `<g transform="translate(${x} 124)" fill="none" stroke="${GOLD}" stroke-width="1.2" stroke-linecap="round" stroke-linejoin="round"><circle r="20" fill="#fff" fill-opacity=".08" stroke="none"/><path d="${sign}"/></g>${text(x, 164, 11.5, GOLD, name)}`;
  });
  // The rings reach beyond the card, the largest with a radius of 94 around 330,10, so the clip
  // path trims them to its rounded edge. The ids must stay unique within the picture, as the fills
  // and the clip refer to them.
  const content = `<linearGradient id="night" x2="1" y2="1"><stop stop-color="#4a4140"/><stop offset="1" stop-color="#242021"/></linearGradient>
    <clipPath id="card"><rect x="6" y="8" width="342" height="178" rx="10"/></clipPath>
    <g clip-path="url(#card)"><rect width="354" height="194" fill="url(#night)"/>
      <g fill="none" stroke="${GOLD}" opacity=".16"><circle cx="330" cy="10" r="50"/><circle cx="330" cy="10" r="72"/><circle cx="330" cy="10" r="94"/></g></g>
    <g fill="${GOLD}"><text x="34" y="54" font-size="22" font-weight="600" letter-spacing="2" font-family="${SERIF}">米沃衣箱会员</text>
      <text x="35" y="78" font-size="12" opacity=".75" font-family="${SANS}">一件衣服的价格，穿遍整个衣橱</text></g>${items.join('')}`;
  return { width: 354, height: 194, content };
}

/** The app opens the plan's tips from the question mark. */
function drawContents(plan: Plan): Sheet {
  // The first number is each column's middle, with the count above its unit. With as const every
  // entry stays a tuple, so x, count and unit keep their own types.
  const figures = [
    [44, plan.max_totes, '个衣箱'],
    [150, plan.clothing_count, '件衣服/箱'],
    [240, plan.accessory_count, '件配饰/箱'],
  ] as const;
  const content = figures
    .map(
      ([x, count, unit]) =>
        text(x, 34, 22, '#e85c40', count, BOLD) + text(x, 56, 12, '#5e5e5e', unit),
    )
    .join('');
  // Stands between the first two columns, at 106. If it moves, it no longer lies where the app
  // opens the tips.
  const mark = `<circle cx="106" cy="52" r="6" fill="none" stroke="#aaa"/>${text(106, 55.6, 10, '#888', '?')}`;
  return { width: 284, height: 74, content: content + mark };
}

function drawComparison(): Sheet {
  // Takes the first plan of each of the first three groups. Slicing instead of indexing means that
  // an empty group adds no column, where [0] would add undefined.
  const levels = planGroups.slice(0, 3).flatMap((group) => group.slice(0, 1));
  // Each row pairs a label with a function that reads the cell from a plan. Another row also needs
  // 38 more points of height below.
  const rows: [string, (plan: Plan) => string][] = [
    ['套餐', (plan) => `${plan.display_name_v2}`],
    ['每月价格', (plan) => `${plan.month_original_price}元`],
    ['每箱衣服', (plan) => `${plan.clothing_count}件`],
    ['每箱配饰', (plan) => `${plan.accessory_count}件`],
    ['往返包邮', () => '✓'],
  ];
  const content = rows.map(([label, read], row) => {
    const y = row * 38;
    // The columns are centred on 145, 230 and 315. Row 0 is the heading, and being falsy it takes
    // the bold, coloured branch.
    const cells = levels.map((plan, column) =>
      text(145 + column * 85, y + 24, 13, row ? '#242424' : '#e85c40', read(plan), row ? '' : BOLD),
    );
    // After the heading the grounds alternate: row 1 is white, row 2 grey.
    const ground = row ? ['#f7f7f7', '#fff'][row % 2] : '#fdeeea';
    return `<rect x="16" y="${y}" width="343" height="38" rx="6" fill="${ground}"/>${text(59, y + 24, 12, '#5e5e5e', label)}${cells.join('')}`;
  });
  // Five rows of 38 points make the 190.
  return { width: 375, height: 190, content: content.join('') };
}

const PARTNER_COLORS = ['#8a5a4a', '#3f5a6b', '#9b5b62', '#55705a'];

/** The app opens the rules from the upper right corner. */
function drawPartnerCard(name: string): Sheet {
  // Colours go by the partner's place in PARTNERS, so reordering that list recolours the cards. A
  // place beyond the four colours falls back to gold.
  const ink = PARTNER_COLORS[PARTNERS.indexOf(name)] ?? GOLD;
  // The button's words are centred at 66, which is 24 plus half of its width of 84; move the two
  // together.
  const content = `<rect width="345" height="133" rx="10" fill="${ink}"/>
    <g fill="none" stroke="#fff" opacity=".16"><circle cx="270" cy="133" r="46"/><circle cx="270" cy="133" r="68"/></g>
    <text x="24" y="56" font-size="22" font-weight="600" fill="#fff" font-family="${SERIF}">${name}会员</text>
    <rect x="24" y="78" width="84" height="28" rx="14" fill="#fff"/>${text(66, 96, 12, ink, '立即领取', BOLD)}${text(320, 26, 11, '#fff', '规则 ›')}`;
  return { width: 345, height: 133, content };
}

/**
 * The fixed names and partners are tried before plan ids, so a plan whose id equals one of them
 * could not be drawn. What is left unmatched ends as a 404.
 */
function draw(name: string): Sheet {
  if (name === 'benefits') return drawBenefits();
  if (name === 'comparison') return drawComparison();
  if (PARTNERS.includes(name)) return drawPartnerCard(name);
  const plan = findPlan(name);
  if (!plan) throw new HttpError(404, 'No such picture.');
  return drawContents(plan);
}

export const planPictures: Area = {
  routes(service) {
    service.get<{ Params: { name: string } }>(
      '/pictures/plans/:name',
      async ({ params }, reply) => {
        // Drawn before sendPicture is called, so an unknown name fails with its 404 before any
        // sending begins.
        const sheet = draw(params.name);
        // The benefits card, 354 points wide, is asked for at 1062 pixels.
        return sendPicture(reply, 3 * sheet.width, () => sheet);
      },
    );
  },
};
