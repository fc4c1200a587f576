import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/common/theme';
import { useBirthday } from './useBirthday';

/** Invites her to fill in her birthday, for as long as the service wants it. */
export const BirthdayHintDot = observer(function BirthdayHintDot() {
  if (!useBirthday().isWanted) return null;
  return <View testID="birthday-hint-dot" style={styles.dot} />;
});

const styles = StyleSheet.create({
  dot: { width: 6, height: 6, margin: 9, borderRadius: 3, backgroundColor: colors.accent },
});
