/*
 * Offers a way back to the bottom screen of the stack, either at once or, for long waits, only
 * after thirty seconds.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Text } from '@/common/ui/text/Text';
import { useIsAfter } from '@/common/useIsAfter';

const PATIENCE_MS = 30_000;

/**
 * Takes navigation from the context and dispatches a stack action, so a view deep inside a screen
 * can use it without being handed the navigation prop.
 */
export function HomeButton() {
  const navigation = useNavigation();
  return (
    <Touchable style={styles.button} onPress={() => navigation.dispatch(StackActions.popToTop())}>
      <Text style={styles.title}>返回首页</Text>
    </Touchable>
  );
}

/** For a wait that has no bar. It keeps its room, so that nothing jumps when it appears. */
export function DelayedHomeButton() {
  // The room is 100 points high from the start, and the button sits at its lower edge when it
  // comes.
  return <View style={styles.room}>{useIsAfter(PATIENCE_MS) && <HomeButton />}</View>;
}

const styles = StyleSheet.create({
  room: { height: 100, justifyContent: 'flex-end' },
  button: { alignSelf: 'center', padding: 16 },
  title: { fontSize: fontSize.body, color: colors.textSoft },
});
