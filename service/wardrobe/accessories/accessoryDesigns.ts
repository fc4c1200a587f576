import type { ColorFamily, Design } from '../Design';
import type { Accessory, AccessoryDesign } from './Accessory';
import {
  basketBag,
  bucketBag,
  cloudBag,
  crescentBag,
  flapBag,
  quiltedBag,
  roundBag,
  saddleBag,
} from './bags';
import { leatherBelt, plaitedBelt } from './belts';
import { charmBracelet, cuff, jadeBangle, stackedBangles } from './bracelets';
import { butterflyBrooch, ginkgoBrooch } from './brooches';
import { drawAccessory } from './drawAccessory';
import {
  dropEarrings,
  fanEarrings,
  hoopEarrings,
  pearlEarrings,
  starEarrings,
  tasselEarrings,
} from './earrings';
import { catEyeGlasses, roundGlasses, squareGlasses } from './glasses';
import { knittedGloves, leatherGloves } from './gloves';
import { beret, bucketHat, fedora, sunHat } from './hats';
import { coinNecklace, gemNecklace, heartNecklace, moonNecklace, pearlNecklace } from './necklaces';
import { GOLD, ROSE_GOLD, SILVER } from './pen';
import { flowerRing, gemRing, pearlRing } from './rings';
import { checkedScarf, silkSquare, woollenScarf } from './scarves';

type Row = [
  title: string,
  slotId: number,
  color: ColorFamily,
  price: number,
  sketch: () => Accessory,
  season?: 'cold' | 'warm',
];

const ROWS: Row[] = [
  ['焦糖色翻盖手提包', 986, 'brown', 1680, () => flapBag('#bd7f4e')],
  ['金色水滴耳环', 983, 'gold', 360, () => dropEarrings(GOLD)],
  ['宽檐度假草帽', 987, 'cream', 420, () => sunHat('#ecd9ab'), 'warm'],
  ['酒红羊毛围巾', 991, 'red', 560, () => woollenScarf('#9a4552'), 'cold'],
  ['经典珍珠短项链', 984, 'white', 980, () => pearlNecklace()],
  ['玳瑁色猫眼墨镜', 988, 'brown', 780, () => catEyeGlasses('#b9793f')],
  ['雾蓝半月腋下包', 986, 'blue', 1280, () => crescentBag('#a9bfd4')],
  ['金色宽版开口手镯', 982, 'gold', 620, () => cuff(GOLD)],
  ['祖母绿方糖戒指', 985, 'green', 860, () => gemRing('#2f8a68')],
  ['玫瑰金双圈耳环', 983, 'rose_gold', 320, () => hoopEarrings(ROSE_GOLD)],
  ['黑色金扣皮腰带', 990, 'black', 480, () => leatherBelt('#3d393c')],
  ['金色银杏叶胸针', 989, 'gold', 390, () => ginkgoBrooch(GOLD)],
  ['黑色菱格链条包', 986, 'black', 2680, () => quiltedBag('#3d393c')],
  ['砖红羊毛贝雷帽', 987, 'red', 360, () => beret('#bd5b48'), 'cold'],
  ['银色新月锁骨链', 984, 'silver', 460, () => moonNecklace(SILVER)],
  ['棕色小羊皮手套', 992, 'brown', 580, () => leatherGloves('#93603f'), 'cold'],
  ['橘色印花真丝方巾', 991, 'orange', 680, () => silkSquare('#e88a4a')],
  ['珍珠白垂坠耳环', 983, 'white', 420, () => pearlEarrings()],
  ['草编度假托特包', 986, 'cream', 760, () => basketBag('#e9d5a6'), 'warm'],
  ['银色星星链条手镯', 982, 'silver', 380, () => charmBracelet(SILVER)],
  ['金色细框圆眼镜', 988, 'gold', 640, () => roundGlasses(GOLD)],
  ['金色双层钱币项链', 984, 'gold', 580, () => coinNecklace(GOLD)],
  ['墨绿抽绳水桶包', 986, 'green', 1480, () => bucketBag('#4b7261')],
  ['朱红流苏耳环', 983, 'red', 260, () => tasselEarrings('#d24d3e')],
  ['玫瑰金花朵戒指', 985, 'rose_gold', 520, () => flowerRing(ROSE_GOLD)],
  ['驼色羊毛礼帽', 987, 'brown', 520, () => fedora('#c9a276'), 'cold'],
  ['樱粉云朵手拿包', 986, 'pink', 1180, () => cloudBag('#f0c8c8')],
  ['青玉圆条手镯', 982, 'green', 1380, () => jadeBangle('#9cc7ab')],
  ['银色星芒耳环', 983, 'silver', 340, () => starEarrings(SILVER)],
  ['灰色格纹羊绒围巾', 991, 'gray', 880, () => checkedScarf('#b9b9bd'), 'cold'],
  ['玫瑰金爱心项链', 984, 'rose_gold', 480, () => heartNecklace(ROSE_GOLD)],
  ['姜黄马鞍斜挎包', 986, 'yellow', 1380, () => saddleBag('#dcaa48')],
  ['奶油色方框墨镜', 988, 'cream', 720, () => squareGlasses('#f5ead2')],
  ['银色蝴蝶胸针', 989, 'silver', 420, () => butterflyBrooch(SILVER)],
  ['焦糖色圆扣编织腰带', 990, 'brown', 380, () => plaitedBelt('#bd7f4e')],
  ['孔雀蓝扇形耳环', 983, 'blue', 380, () => fanEarrings('#27799a')],
  ['雾蓝棉布渔夫帽', 987, 'blue', 280, () => bucketHat('#9fb7cf'), 'warm'],
  ['玫瑰金三环手镯', 982, 'rose_gold', 680, () => stackedBangles(ROSE_GOLD)],
  ['香芋紫竹节圆饼包', 986, 'purple', 980, () => roundBag('#bfaed6')],
  ['银色珍珠戒指', 985, 'silver', 360, () => pearlRing(SILVER)],
  ['紫水晶水滴项链', 984, 'purple', 760, () => gemNecklace('#9470bd')],
  ['奶油色针织手套', 992, 'cream', 260, () => knittedGloves('#f5ead2'), 'cold'],
];

export const accessoryDesigns: Design[] = ROWS.map(
  ([title, slotId, colorFamily, price, sketch, season], seed) => {
    const design: AccessoryDesign = {
      title,
      slotId,
      styleSlotIds: [],
      colorFamily,
      temperatures: season ? [season, 'mild'] : ['cold', 'mild', 'warm'],
      price,
      sketch,
      draw: (view) => drawAccessory(design, view, seed),
    };
    return design;
  },
);
