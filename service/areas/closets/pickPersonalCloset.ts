/*
 * Turns portrait answers into a personal closet: a headline, age range, dress code, and
 * collections grouped by style, work, must-have and occasion. Styles found in the answers lead the
 * groups and favourites fill the remaining places, so without answers the favourites alone make up
 * the groups. The must-have and occasion lists do not depend on the answers.
 */
import union from 'lodash/union';
import { collections } from '../catalogue/sampleCollections';
import { colourMoods } from '../catalogue/sampleSelections';
import { favouriteStyles } from './favouriteStyles';
import { chosenOn, type PortraitResult, stylesIn } from './personaPages';

const AGE_PAGE = 2;
const DRESS_CODE_PAGE = 4;
const STYLE_GROUPS = 3;

/**
 * Keeps the order of the ids and drops those without a collection, since flatMap flattens the
 * empty array to nothing.
 */
const withIds = (ids: number[]) =>
  ids.flatMap((id) => collections.find((collection) => collection.id === String(id)) ?? []);

/** Her styles come first, and others fill up. Some collections stand in several groups. */
export function pickPersonalCloset(answers: readonly PortraitResult[]) {
  const styles = stylesIn(answers);
  // With one chosen style, two favourites follow. Union compares by identity, so a style object in
  // both lists stands once, in its earlier place.
  const groups = union(styles, favouriteStyles).slice(0, STYLE_GROUPS);
  const age = chosenOn(AGE_PAGE, answers)[0]?.content ?? '25-30岁';
  const dressCode = chosenOn(DRESS_CODE_PAGE, answers)[0]?.content ?? '商务休闲';
  // The key none also turns the work collection below into null.
  const dress_code = { key: dressCode.includes('没有') ? 'none' : 'work', display_name: dressCode };

  const names = groups.map(({ content }) => content).join('、');

  return {
    product_overview:
      styles.length > 0
        ? `根据你的喜好，我们从${names}里为你挑出了这些单品。`
        : `先从大家喜欢的${names}看起吧。`,
    age_range: { key: 'age', display_name: age },
    dress_code,
    portrait_styles: chosenOn(1, answers).map(({ id, content }) => ({
      key: id,
      display_name: content,
    })),
    dress_code_collection:
      dress_code.key === 'none'
        ? null
        : { ...dress_code, sub_display_name: '职场必备', collections: withIds([1, 12, 17, 16]) },
    style_collection_list: groups.map((style) => ({
      key: style.key,
      display_name: style.content,
      sub_display_name: styles.includes(style) ? '你喜欢的' : '不妨试试',
      collections: withIds(style.collections),
    })),
    must_have_collection_list: withIds([2, 3, 7, 12, 10]),
    occasion_collection_list: withIds([11, 21, 5, 15, 10]),
    color_list: colourMoods,
  };
}
