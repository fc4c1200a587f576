/*
 * Serves the questionnaire dialogs as JSON, one address for each. `dialog` turns a short list of
 * choices into the shape sent, numbering the tracking ids by position.
 */
import type { Area } from '../../core/Area';
import { contractPicture } from '../payments/contractPictures';

type Choice = [label: string, routeName: string];

/** The dialog that asks why she leaves a purchase unfinished. */
const dialog = (id: string, title: string, choices: Choice[]) => ({
  popBackgroundImage: contractPicture('questionnaire'),
  title,
  description: '告诉我们原因，帮我们做得更好',
  sensors_close_id: `${id}_close`,
  content: choices.map(([sub_title, route_name], index) => ({
    sub_title,
    route_name,
    sensors_id: `${id}_${index + 1}`,
  })),
});

/**
 * The key is the file name in the address, while the first argument is the prefix of the tracking
 * ids. `quit_plans_v2` thus reports `quit_plans_1` to `quit_plans_3` and `quit_plans_close`.
 */
const DIALOGS = {
  quit_plans_v2: dialog('quit_plans', '还在犹豫吗？', [
    ['想先了解怎么租', 'Helper'],
    ['想再看看衣服', 'Products'],
    ['暂时不需要', ''],
  ]),
  free_service_question_a: dialog('free_service_a', '不开通raz了吗？', [
    ['不清楚规则', 'Helper'],
    ['现在的衣位够用了', ''],
  ]),
  free_service_question_b: dialog('free_service_b', '不开通免密支付了吗？', [
    ['担心自动扣款', 'Helper'],
    ['以后再说', ''],
  ]),
};

export const questionnaires: Area = {
  routes(service) {
    for (const [name, content] of Object.entries(DIALOGS)) {
      service.get(`/hps/questionnaire/app/${name}.json`, async () => content);
    }
  },
};
