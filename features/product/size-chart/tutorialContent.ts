/** The lessons after the first, which is about the bust. */
export const SECTIONS = [
  {
    title: '如何测量肩宽？',
    picture: require('@/assets/images/measures/shoulder.svg'),
    content: '从一边肩骨到另一边肩骨的直线距离，测量时\n软尺要拉直，不能贴着身体',
  },
  {
    title: '如何测量腰围？',
    picture: require('@/assets/images/measures/waist.svg'),
    content: '测量腰围时，软尺贴着皮肤，在肚脐眼上方3cm\n的水平位置围上一圈',
  },
  {
    title: '如何测量臀围？',
    picture: require('@/assets/images/measures/hip.svg'),
    content: '双腿靠拢站直，将软尺经过臀部最高点水平测量\n一圈。要确保尺子所在地都是水平的',
  },
  {
    title: '如何测量内腿长？',
    picture: require('@/assets/images/measures/inseam.svg'),
    content: '双腿靠拢站直，测量裤裆到脚底的长度',
  },
];

/** The under bust gives the band, and what the upper bust has more gives the cup. */
export const BUST_STEPS = [
  {
    picture: require('@/assets/images/measures/under_bust.svg'),
    lines: [{ title: '下胸围：', text: '用软尺水平测量胸底部一周\n胸罩尺寸=下胸围尺寸' }],
    standardTitle: '尺\n码',
    standard: ['65', '70', '75', '80', '85', '90'],
    rangeTitle: '测\n量\n值',
    range: ['63~67', '68~72', '73~77', '78~82', '83~87', '88~89'],
  },
  {
    picture: require('@/assets/images/measures/bust.svg'),
    lines: [
      { title: '上胸围：', text: '用软尺紧贴着身体通过乳头的水平位置围上一圈' },
      { title: '罩杯尺寸=', text: '上胸围尺寸-下胸围尺寸' },
    ],
    standardTitle: '罩\n杯',
    standard: ['A', 'B', 'C', 'D', 'E', 'F'],
    rangeTitle: '差\n值',
    range: ['<8', '8-10', '10-13', '14-16', '17-19', '20-24'],
  },
];

/**
 * Follows the two tables above. The under bust of 75 lies in '73~77', the third range, which
 * belongs to band 75. The difference is 85 - 75 = 10, which is read from '8-10', the second range,
 * and gives cup B. Together they make 75B. The text is fixed and not worked out from the tables,
 * so a change to their ranges means checking these numbers by hand.
 */
export const BUST_EXAMPLE = '例如：你的上胸围为85cm，下胸围为75cm，\n那么你的胸围尺码为75B';
