import { useState } from 'react';
import { Platform, type TextInputProps } from 'react-native';
import { fitText } from './fitText';

const NOTHING = { text: '', fitting: '' };

/**
 * An iPhone's `maxLength` also counts the letters of a word that she is still writing: with 12 of 15
 * signs she couldn't write "zhang" for 张. So there the field may hold them until the word stands,
 * while its form gets only what fits.
 */
export function useLengthLimit(props: TextInputProps): TextInputProps {
  const { maxLength, defaultValue = '', ...others } = props;
  const { value, onChangeText, onEndEditing } = others;
  const [own, setOwn] = useState(defaultValue);
  const [unfinished, setUnfinished] = useState(NOTHING);
  if (Platform.OS !== 'ios' || !maxLength) return props;

  const known = value ?? own;
  return {
    ...others,
    value: unfinished.text && unfinished.fitting === known ? unfinished.text : known,
    onChangeText(text) {
      const { fitting, isUnfinished } = fitText(known, text, maxLength);
      setUnfinished(isUnfinished ? { text, fitting } : NOTHING);
      setOwn(fitting);
      onChangeText?.(fitting);
    },
    onEndEditing(event) {
      setUnfinished(NOTHING);
      onEndEditing?.(event);
    },
  };
}
