/*
 * Draws the bar in which a keyword is typed: a box with an icon, the text and a clear button, and
 * a cancel button beside it. The text belongs to the parent: typing and clearing both go out
 * through onChangeText, and the result comes back as value. The component itself holds only a
 * reference to its input.
 */
import { type ComponentRef, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useArrival } from '@/common/navigation/useArrival';
import { colors } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Icon, SearchIcon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import { TextInput } from '@/common/ui/text/TextInput';
import { device } from '@/platform/device/device';
import { touchSlop } from '@/platform/gestures/touchSlop';
import { searchBarStyles } from './searchBarStyles';

interface Props {
  value: string;
  onChangeText(text: string): void;
  onSubmit(): void;
  onCancel(): void;
}

/** Opens the keyboard whenever its screen comes to the front. */
export function SearchField({ value, onChangeText, onSubmit, onCancel }: Props) {
  const input = useRef<ComponentRef<typeof TextInput>>(null);
  // autoFocus works only when the input mounts. A screen that stayed mounted under another needs
  // this call to bring the keyboard back.
  useArrival(() => input.current?.focus());

  return (
    <View style={[searchBarStyles.bar, styles.bar]}>
      <View style={searchBarStyles.box}>
        <SearchIcon color={colors.textFaint} />
        <TextInput
          ref={input}
          autoFocus
          value={value}
          maxLength={60}
          placeholder="海量单品等你来搜"
          placeholderTextColor={colors.textFaint}
          enterKeyHint="search"
          // An iPhone would turn brands into ordinary words. Android takes it for "no suggestions", which
          // Chinese is typed with.
          autoCorrect={device.os === 'android' ? undefined : false}
          style={[searchBarStyles.keyword, styles.input]}
          onChangeText={onChangeText}
          onSubmitEditing={onSubmit}
        />
        {!!value && (
          <Touchable aria-label="clear button" {...touchSlop(8)} onPress={() => onChangeText('')}>
            <Icon name="close-circle" size={16} color={colors.textFaint} />
          </Touchable>
        )}
      </View>
      <Touchable style={styles.cancel} onPress={onCancel}>
        <Text style={styles.cancelText}>取消</Text>
      </Touchable>
    </View>
  );
}

/**
 * Without the input's own padding, the text fits a box only 30 high. A minWidth of 0 lets the
 * input shrink in its row, where a browser would otherwise keep it at its default width.
 */
const styles = StyleSheet.create({
  bar: { paddingLeft: 16 },
  input: { height: '100%', minWidth: 0, padding: 0 },
  cancel: { height: '100%', paddingHorizontal: 16, justifyContent: 'center' },
  cancelText: { fontSize: 14, color: colors.textSoft },
});
