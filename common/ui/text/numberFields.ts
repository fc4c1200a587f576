import type { TextInputProps } from 'react-native';

export interface NumberField extends Pick<TextInputProps, 'keyboardType' | 'autoComplete'> {
  length: number;
  /** Takes away what doesn't belong to the number. */
  strip(text: string): string;
}

/** The numbers that she may have copied from elsewhere, with blanks, hyphens or a country code. */
export const numberFields = {
  telephone: {
    keyboardType: 'number-pad',
    autoComplete: 'tel',
    length: 11,
    strip: (text) => text.replace(/\D/g, '').replace(/^(00)?86(?=1)/, ''),
  },
  smsCode: {
    keyboardType: 'number-pad',
    autoComplete: 'one-time-code',
    length: 6,
    strip: (text) => text.replace(/\D/g, ''),
  },
  identity: { length: 18, strip: (text) => text.replace(/[^\dXx]/g, '') },
  parcel: {
    keyboardType: 'ascii-capable',
    length: 15,
    strip: (text) => text.replace(/[^\dA-Za-z]/g, ''),
  },
} satisfies Record<string, NumberField>;

export type NumberKind = keyof typeof numberFields;

/** Cut last: a field's `maxLength` would take the end of a number that has yet to be cleaned. */
export function cleanNumber(kind: NumberKind, text: string) {
  const { strip, length } = numberFields[kind];
  return strip(text).slice(0, length);
}

/**
 * What a field holds after she has changed it. A full one ignores what she types into it, as she may put
 * the right digit first and delete the wrong one afterwards. A whole number that she pastes there replaces it.
 */
export function changeNumber(kind: NumberKind, before: string, after: string) {
  const isFull = cleanNumber(kind, before).length === numberFields[kind].length;
  if (!isFull || !isInsertion(before, after)) return cleanNumber(kind, after);

  const inserted = after.includes(before) ? cleanNumber(kind, after.replace(before, '')) : '';
  return inserted.length === numberFields[kind].length ? inserted : before;
}

function isInsertion(before: string, after: string) {
  let start = 0;
  while (start < before.length && before[start] === after[start]) start++;
  return after.length > before.length && after.endsWith(before.slice(start));
}
