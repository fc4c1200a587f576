import range from 'lodash/range';
import { chinaNow } from '@/platform/clocks';

const LONGEST_PAUSE_DAYS = 30;
const LABEL = 'YYYY年MM月DD日';

export const PAUSE_REASONS = [
  { label: '暂时不需要用', code: 'save_money' },
  { label: '我搬家了', code: 'move' },
  { label: '我怀孕了', code: 'pregnancy' },
  { label: '我的衣服已经够多了', code: 'no_need' },
  { label: '我要去度假', code: 'vacation' },
  { label: '我换了工作', code: 'job_change' },
  { label: '我不喜欢现在的衣服', code: 'selection' },
];

export interface PauseEnd {
  /** The last day of the pause, as she reads it. */
  label: string;
  /** The same day as the service takes it: its midnight UTC. */
  toDate: string;
  /** The day after, on which her membership goes on. */
  resumeLabel: string;
}

/** The days on which a pause can end, from tomorrow on. */
export const getPauseEnds = (): PauseEnd[] =>
  range(1, LONGEST_PAUSE_DAYS + 1).map((days) => {
    const lastDay = chinaNow().add(days, 'day');
    return {
      label: lastDay.format(LABEL),
      toDate: lastDay.format('YYYY-MM-DD[T]00:00:00.000[Z]'),
      resumeLabel: lastDay.add(1, 'day').format(LABEL),
    };
  });
