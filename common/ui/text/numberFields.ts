import type { TextInputProps } from 'react-native';

interface NumberField extends Pick<TextInputProps, 'keyboardType' | 'autoComplete'> {
  /** What stays of what she types or pastes. */
  clean(text: string): string;
}

/**
 * The numbers that she may have copied from elsewhere, with blanks, hyphens or a country code. They are
 * cut to their length last: a field's `maxLength` would take their end, before it could be cleaned.
 */
export const numberFields = {
  telephone: {
    keyboardType: 'number-pad',
    autoComplete: 'tel',
    clean: (text) =>
      text
        .replace(/\D/g, '')
        .replace(/^(00)?86(?=1)/, '')
        .slice(0, 11),
  },
  smsCode: {
    keyboardType: 'number-pad',
    autoComplete: 'one-time-code',
    clean: (text) => text.replace(/\D/g, '').slice(0, 6),
  },
  identity: { clean: (text) => text.replace(/[^\dXx]/g, '').slice(0, 18) },
  parcel: {
    keyboardType: 'ascii-capable',
    clean: (text) => text.replace(/[^\dA-Za-z]/g, '').slice(0, 15),
  },
} satisfies Record<string, NumberField>;
