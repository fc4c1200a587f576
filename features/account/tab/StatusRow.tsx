/*
 * Draws a message with an optional button beside it, under a line at the top. It makes no decision
 * about the membership: text, title and handler come from the parent.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { SmallButton } from '@/common/ui/buttons/SmallButton';
import { Line } from '@/common/ui/Line';
import { Text } from '@/common/ui/text/Text';

interface Props {
  /**
   * May be empty. Its Text still takes the free width, so the button stays at the right edge.
   */
  message: string;
  /** No button without it. */
  buttonTitle?: string;
  joinMember(): void;
}

/** How her membership stands, and the way to the plans. */
export function StatusRow({ message, buttonTitle, joinMember }: Props) {
  return (
    <View style={styles.row}>
      <Line at="top" />
      <Text style={styles.message}>{message}</Text>
      {!!buttonTitle && (
        <SmallButton isRound look="filled" title={buttonTitle} onPress={joinMember} />
      )}
    </View>
  );
}

/**
 * The top padding is as thick as a hairline, so the content starts below the line drawn there.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    marginHorizontal: space.medium,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.small,
    paddingTop: StyleSheet.hairlineWidth,
  },
  message: { flex: 1, fontSize: fontSize.small, color: colors.textSoft },
});
