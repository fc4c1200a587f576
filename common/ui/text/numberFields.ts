import type { TextInputProps } from 'react-native';
import { isValidCustomerID, isValidCustomerTelephone } from '../../validators';
import { countSameEnd, countSameStart, fitText } from './fitText';

export interface NumberField extends Pick<TextInputProps, 'keyboardType' | 'autoComplete'> {
  length: number;
  /** Takes away what doesn't belong to the number. */
  strip(text: string): string;
  /** Tells a whole number from as many other digits. */
  isValid?(text: string): boolean;
}

/** The numbers that she may have copied from elsewhere, with blanks, hyphens or a country code. */
export const numberFields = {
  telephone: {
    keyboardType: 'number-pad',
    autoComplete: 'tel',
    length: 11,
    strip: (text) => text.replace(/\D/g, '').replace(/^(00)?86(?=1)/, ''),
    isValid: isValidCustomerTelephone,
  },
  smsCode: {
    keyboardType: 'number-pad',
    autoComplete: 'one-time-code',
    length: 6,
    strip: (text) => text.replace(/\D/g, ''),
  },
  identity: {
    length: 18,
    strip: (text) => text.replace(/[^\dXx]/g, ''),
    isValid: isValidCustomerID,
  },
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
 * What a field holds after she has changed it. A whole number that she pastes replaces what stood there.
 * Else what she puts in gets the room that is left, and a full field ignores it: she may type the right
 * digit first and delete the wrong one afterwards.
 */
export function changeNumber(kind: NumberKind, before: string, after: string) {
  return (
    findPasted(kind, before, after) ??
    fitText(cleanNumber(kind, before), numberFields[kind].strip(after), numberFields[kind].length)
      .fitting
  );
}

/** Where the new part begins or ends like its neighbours, it may lie in two places. */
function findPasted(kind: NumberKind, before: string, after: string) {
  const { strip, length, isValid }: NumberField = numberFields[kind];
  const start = countSameStart(before, after);
  const end = countSameEnd(before, after);
  return [
    after.slice(Math.min(start, before.length - end), after.length - end),
    after.slice(start, after.length - Math.min(end, before.length - start)),
  ]
    .map(strip)
    .find((part) => part.length === length && (!isValid || isValid(part)));
}
