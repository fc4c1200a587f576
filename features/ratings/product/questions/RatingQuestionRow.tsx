import { StyleSheet, View } from 'react-native';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import type { Maybe } from '@/stores/records';
import { look } from '../../parts/look';
import { RatingButton } from '../../parts/RatingButton';
import type { Question } from '../../records';

interface Props {
  title?: Maybe<string>;
  options: Maybe<Question['options']>;
  /** One value where she chooses one, a list where she may choose several. */
  value: Maybe<string> | readonly string[];
  isSubQuestion?: boolean;
  onPress(value: string): void;
}

export function RatingQuestionRow({
  title,
  options,
  value: chosen,
  isSubQuestion,
  onPress,
}: Props) {
  if (!options) return null;
  const isMultiple = Array.isArray(chosen);
  return (
    <View role="group" aria-label={title ?? undefined} style={look.row}>
      {!!title && (
        <Text style={[isSubQuestion ? look.text : look.title, styles.title]}>{title}</Text>
      )}
      <View style={[look.wrap, look.grow]}>
        {options.map(
          ({ display, value }) =>
            !!value && (
              <RatingButton
                key={value}
                title={display}
                role={isMultiple ? 'checkbox' : 'radio'}
                isSelected={isMultiple ? chosen.includes(value) : chosen === value}
                style={isSubQuestion ? styles.small : styles.large}
                onPress={() => onPress(value)}
              />
            ),
        )}
      </View>
    </View>
  );
}

export const TITLE_WIDTH = 68;

const styles = StyleSheet.create({
  title: { minWidth: TITLE_WIDTH, paddingRight: 8 },
  large: { minWidth: scaleSize(72, { maxLock: true }) },
  small: { minWidth: scaleSize(56, { maxLock: true }), minHeight: 26 },
});
