/*
 * Draws one benefit as a card with icon, texts, an optional tag and a button. The task's state
 * alone decides whether the button works and how the tag looks, and a press hands the whole task
 * back to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, radius, space } from '@/common/theme';
import { SmallButton } from '@/common/ui/buttons/SmallButton';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import type { Benefit } from './openBenefit';

export function BenefitItem({ data, onClick }: { data: Benefit; onClick(task: Benefit): void }) {
  const { state, title, detail, icon_url, light_text, btn_text } = data;
  // 'finish' disables the button and greys the tag; 'pending' disables the button but leaves the
  // tag in the accent colour. Any other state can be pressed.
  const isFinished = state === 'finish';
  // The double negation before the tag matters: an empty light_text would otherwise be left as a
  // bare string inside a View, which React Native does not accept outside a Text.
  return (
    <View testID="benefit" style={styles.card}>
      <AppImage source={{ uri: icon_url }} style={styles.icon} />
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.detail}>{detail}</Text>
        {!!light_text && (
          <Text style={[styles.tag, isFinished && styles.greyTag]}>{light_text}</Text>
        )}
      </View>
      <SmallButton
        isRound
        look="filled"
        title={btn_text}
        disabled={isFinished || state === 'pending'}
        style={styles.button}
        onPress={() => onClick(data)}
      />
    </View>
  );
}

/**
 * The icon's radius is half its side, 24 of 48 before scaling, which makes it a circle. The texts
 * take the free width, so long ones wrap instead of pushing the button off the card.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: space.medium,
    marginBottom: 10,
    padding: space.medium,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderRadius: radius.large,
    backgroundColor: colors.white,
  },
  icon: { width: scaleSize(48), height: scaleSize(48), borderRadius: scaleSize(24) },
  texts: { flex: 1, alignItems: 'flex-start', gap: 4 },
  title: { fontSize: 15, fontWeight: '600', color: colors.text },
  detail: { fontSize: fontSize.small, lineHeight: 17, color: colors.textFaint },
  tag: {
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: radius.small,
    fontSize: 10,
    color: colors.accent,
    backgroundColor: '#fdeeea',
  },
  greyTag: { color: colors.textFaint, backgroundColor: colors.wash },
  button: { minWidth: 68 },
});
