/** An option like "winter_spring" is the turn from one season to the next: the next comes first. */
export function seasonPriorityLabel(option: string): string {
  return LABELS[option] ?? '';
}

const LABELS: Record<string, string> = {
  winter_spring: '春装优先',
  spring: '春装优先',
  spring_summer: '夏装优先',
  summer: '夏装优先',
  summer_fall: '秋装优先',
  fall: '秋装优先',
  fall_winter: '冬装优先',
  winter: '冬装优先',
};
