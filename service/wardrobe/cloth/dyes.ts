/*
 * One table from a dye's name to its colour family and its two colours, which the catalogue and
 * the drawing both read. The order of the entries matters too: restyle walks through the names in
 * steps of 7. There are 40 entries, and 7 shares no factor with 40, so the walk visits every dye
 * before it repeats. With 42 entries it would be back at its start after 6 steps. Entries of one
 * family stand together, at most five in a row, so a single step leaves the family.
 */
import type { ColorFamily } from '../Design';

/**
 * Read by position: designOf takes the family from index 0.
 */
type Dye = [family: ColorFamily, color: string, accent: string];

/** By the name that a title begins with. The accent colours prints and contrasting parts. */
export const DYES = {
  黑色: ['black', '#35333a', '#f3ece0'],
  曜石黑: ['black', '#2f3138', '#d9bd8a'],
  烟灰: ['gray', '#9b9ca3', '#f3f1ee'],
  炭灰: ['gray', '#62636b', '#dcd9d4'],
  浅灰: ['gray', '#cdcdd0', '#5f6470'],
  珍珠白: ['white', '#fffdf9', '#45557c'],
  纯白: ['white', '#ffffff', '#d4705e'],
  月白: ['white', '#f3f7f8', '#6f93b5'],
  奶油色: ['cream', '#f1e4c8', '#b9794f'],
  米色: ['cream', '#e2d5bd', '#6b5646'],
  象牙色: ['cream', '#f7efdf', '#3b3940'],
  燕麦色: ['cream', '#dccdb8', '#8c6b52'],
  驼色: ['brown', '#cfab7e', '#6a4a36'],
  焦糖色: ['brown', '#b97c4b', '#f5e6cd'],
  咖啡色: ['brown', '#77584a', '#ead8bf'],
  卡其色: ['brown', '#bfa984', '#fbf5e8'],
  姜黄: ['yellow', '#dcae4f', '#fff7e4'],
  鹅黄: ['yellow', '#f5e19c', '#7f9fbe'],
  柠檬黄: ['yellow', '#f2d468', '#fffdf6'],
  南瓜橘: ['orange', '#dd8749', '#fcefd9'],
  珊瑚橘: ['orange', '#ee9678', '#fff6ec'],
  杏橙: ['orange', '#f3bd92', '#a8583f'],
  砖红: ['red', '#c4614c', '#f9e9d8'],
  酒红: ['red', '#8d3847', '#efd5c4'],
  正红: ['red', '#c73e3e', '#fff5ea'],
  樱粉: ['pink', '#ebc3c1', '#b25f6b'],
  豆沙粉: ['pink', '#d3979a', '#fcf0e8'],
  蜜桃粉: ['pink', '#f6d3c8', '#cf6f62'],
  香芋紫: ['purple', '#bfaed2', '#fffaf3'],
  葡萄紫: ['purple', '#72557f', '#ecd9e4'],
  丁香紫: ['purple', '#dacde6', '#7d639b'],
  雾蓝: ['blue', '#b3c7da', '#fffdf9'],
  藏蓝: ['blue', '#46567d', '#f6f0e4'],
  天蓝: ['blue', '#c3dbee', '#4c6f9f'],
  靛蓝: ['blue', '#56759f', '#f1e6d0'],
  水洗蓝: ['blue', '#93b1d0', '#f8f4ea'],
  墨绿: ['green', '#4c7362', '#f0e5cb'],
  豆绿: ['green', '#b7c8a8', '#fffcf2'],
  橄榄绿: ['green', '#8a8f62', '#f4ecd6'],
  薄荷绿: ['green', '#c2e0d3', '#4f8676'],
} satisfies Record<string, Dye>;

/**
 * Taken from the table itself, so a new entry is a valid name at once and a mistyped one in a
 * clothing row fails to compile. This works because satisfies checks the entries without widening
 * their keys to string.
 */
export type DyeName = keyof typeof DYES;
