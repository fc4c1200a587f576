/*
 * Unfolds a compact table of climates into a flat list of cities, from which the hot cities and
 * the lookup by name are drawn. Cities of one row share a single temperatures object, so changing
 * it for one would change it for all of them.
 */
import type { Season } from '../catalogue/seasons';

/** The warmest that it gets on a usual day. */
// biome-ignore format: one line a climate
const ROWS: [temperatures: Record<Season, number>, cities: string][] = [
  [{ spring: 25, summer: 32, fall: 29, winter: 20 }, '深圳 shenzhen 广州 guangzhou 东莞 dongguan 佛山 foshan 珠海 zhuhai 惠州 huizhou 中山 zhongshan 汕头 shantou 江门 jiangmen 湛江 zhanjiang 南宁 nanning 北海 beihai'],
  [{ spring: 29, summer: 32, fall: 30, winter: 25 }, '海口 haikou 三亚 sanya'],
  [{ spring: 23, summer: 32, fall: 28, winter: 17 }, '厦门 xiamen 福州 fuzhou 泉州 quanzhou 漳州 zhangzhou 莆田 putian 柳州 liuzhou 桂林 guilin 赣州 ganzhou'],
  [{ spring: 23, summer: 25, fall: 22, winter: 16 }, '昆明 kunming 丽江 lijiang'],
  [{ spring: 21, summer: 33, fall: 25, winter: 11 }, '杭州 hangzhou 宁波 ningbo 温州 wenzhou 绍兴 shaoxing 金华 jinhua 台州 taizhou 嘉兴 jiaxing 湖州 huzhou 南昌 nanchang 九江 jiujiang 长沙 changsha 株洲 zhuzhou 衡阳 hengyang 岳阳 yueyang 重庆 chongqing'],
  [{ spring: 20, summer: 32, fall: 25, winter: 10 }, '上海 shanghai 苏州 suzhou 南京 nanjing 无锡 wuxi 常州 changzhou 南通 nantong 扬州 yangzhou 镇江 zhenjiang 合肥 hefei 芜湖 wuhu 安庆 anqing 武汉 wuhan 宜昌 yichang 鄂州 ezhou 襄阳 xiangyang'],
  [{ spring: 21, summer: 29, fall: 23, winter: 11 }, '成都 chengdu 绵阳 mianyang 乐山 leshan 宜宾 yibin 德阳 deyang 贵阳 guiyang 遵义 zunyi'],
  [{ spring: 20, summer: 31, fall: 23, winter: 5 }, '北京 beijing 天津 tianjin 石家庄 shijiazhuang 保定 baoding 唐山 tangshan 廊坊 langfang 秦皇岛 qinhuangdao 济南 jinan 青岛 qingdao 烟台 yantai 威海 weihai 潍坊 weifang 日照 rizhao 徐州 xuzhou 郑州 zhengzhou 洛阳 luoyang 开封 kaifeng 西安 xian 咸阳 xianyang 太原 taiyuan'],
  [{ spring: 17, summer: 28, fall: 20, winter: 0 }, '大连 dalian 沈阳 shenyang 鞍山 anshan 兰州 lanzhou 银川 yinchuan 大同 datong 包头 baotou 呼和浩特 huhehaote 鄂尔多斯 eerduosi'],
  [{ spring: 15, summer: 23, fall: 18, winter: 5 }, '西宁 xining 拉萨 lasa'],
  [{ spring: 14, summer: 28, fall: 17, winter: -8 }, '哈尔滨 haerbin 长春 changchun 吉林 jilin 大庆 daqing 齐齐哈尔 qiqihaer 牡丹江 mudanjiang 乌鲁木齐 wulumuqi 克拉玛依 kelamayi'],
];

/**
 * Tested against the start of the full name, so '深圳' matches '深圳市'. A city named here but missing
 * from ROWS is left out without an error.
 */
const HOT = /^(深圳|广州|杭州|上海|成都|北京|武汉|南京)/;

/**
 * Reads the row in pairs: '深圳 shenzhen 广州 guangzhou' gives 深圳市 with shenzhen, then 广州市 with
 * guangzhou. As \w matches no Chinese character, a name without its pinyin is skipped, not paired
 * with the next name.
 */
export const cities = ROWS.flatMap(([temperatures, row]) =>
  [...row.matchAll(/(\S+) (\w+)/g)].map(([, name, pinyin]) => ({
    name: `${name}市`,
    pinyin,
    temperatures,
  })),
);

export type City = (typeof cities)[number];

/**
 * Keeps the order of ROWS, not of the pattern: 深圳市 and 广州市 come first, and 北京市 comes last, after
 * 成都市.
 */
export const hotCities = cities.filter(({ name }) => HOT.test(name));

/** With or without the closing "市". */
export const findCity = (wanted: string | null | undefined) =>
  cities.find(({ name }) => name === wanted || name === `${wanted}市`);
