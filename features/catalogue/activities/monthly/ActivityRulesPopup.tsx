/*
 * Shows an activity's rules as a titled card over a dimmed backdrop, with a close button below the
 * card. The rules come in as lines of text, each drawn as a paragraph of its own in a scrolling
 * area, and the button closes the modal through useCloseModal.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, fontSize, radius } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Backdrop } from '@/common/ui/layers/Backdrop';
import { useCloseModal } from '@/common/ui/layers/useCloseModal';
import { Icon } from '@/common/ui/pictures/Icon';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { ACTIVITY_ORANGE } from './ActivityHeader';

export function ActivityRulesPopup({ rule }: { rule?: readonly string[] | null }) {
  const close = useCloseModal();
  // The !! turns a missing or empty rule into false. A bare length of 0 would be rendered as text,
  // which React Native refuses outside a Text.
  return (
    <Backdrop opacity={0.6}>
      <View style={styles.card}>
        <Text role="heading" style={styles.title}>
          活动规则
        </Text>
        {!!rule?.length && (
          <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.rules}>
            {rule.map((line, index) => (
              <Text key={index} style={styles.line}>
                {line}
              </Text>
            ))}
          </ScrollView>
        )}
      </View>
      <Touchable aria-label="关闭" style={styles.close} onPress={close}>
        <Icon name="close-circle" size={40} color={colors.white} />
      </Touchable>
    </Backdrop>
  );
}

/**
 * maxHeight caps the card, so long rules scroll below the title; overflow cuts the title's orange
 * to the rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    width: scaleSize(267),
    maxHeight: scaleSize(460),
    overflow: 'hidden',
    borderRadius: radius.large,
    backgroundColor: colors.white,
  },
  title: {
    paddingVertical: 14,
    fontSize: fontSize.large,
    fontWeight: '700',
    textAlign: 'center',
    color: colors.white,
    backgroundColor: ACTIVITY_ORANGE,
  },
  rules: { gap: 12, padding: 20 },
  line: { fontSize: 13, lineHeight: 21, color: colors.textSoft },
  close: { marginTop: 24 },
});
