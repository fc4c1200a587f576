import type { PickerConfig, PickerData, PickerValue } from '@/stores/app/PickerConfig';

export interface WheelState {
  entries: readonly PickerValue[];
  /** Of the chosen entry. */
  index: number;
}

type Choose = (entries: readonly PickerValue[], position: number) => number;

function split(item: PickerData[number]): [entry: PickerValue, next: PickerData] {
  return typeof item === 'object' ? (Object.entries(item)[0] ?? ['', []]) : [item, []];
}

function walk(data: PickerData, choose: Choose, position = 0): WheelState[] {
  if (!data.length) return [];
  const items = data.map(split);
  const entries = items.map(([entry]) => entry);
  const index = Math.max(0, choose(entries, position));
  return [{ entries, index }, ...walk(items[index]?.[1] ?? [], choose, position + 1)];
}

const findByText = (entries: readonly PickerValue[], value: unknown) =>
  entries.findIndex((entry) => String(entry) === String(value));

/** The wheels at their preselected entries; for an unknown one, at the first. */
export function openWheels(data: PickerData, values: PickerConfig['defaultValue']): WheelState[] {
  return walk(data, (entries, position) => findByText(entries, values?.[position]));
}

/** The wheels after one was turned. Those behind it keep their entries where they still can. */
export function turnWheel(
  data: PickerData,
  wheels: readonly WheelState[],
  turned: number,
  index: number,
): WheelState[] {
  return walk(data, (entries, position) => {
    if (position === turned) return index;
    const before = wheels[position];
    if (!before) return 0;
    // The same list with another end, as the days of a month: the 31st becomes the 28th.
    if (entries.every((entry, at) => entry === before.entries[at])) {
      return Math.min(before.index, entries.length - 1);
    }
    return findByText(entries, before.entries[before.index]);
  });
}

export function chosenValues(wheels: readonly WheelState[]): PickerValue[] {
  return wheels.flatMap(({ entries, index }) => entries[index] ?? []);
}

/** Cuts a label to a length in Chinese characters, of which a digit or letter is half. */
export function shortenLabel(label: string, length = Infinity): string {
  let width = 0;
  const kept = [...label].filter((character) => {
    width += character > '\xff' ? 1 : 0.5;
    return width <= length;
  });
  return width > length ? `${kept.join('')}…` : label;
}
