import { useNavigation } from '@react-navigation/native';
import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '../theme';
import { useBackKey } from '../useBackKey';
import { BarButtonItem, NavigationBar, SafeAreaView } from './NavigationBar';

type Props = PropsWithChildren<{
  title?: string | null;
  hasBottomLine?: boolean;
  /** In place of going back one screen, whether by the arrow or by the back key. */
  onBack?(): void;
  rightBarButtonItem?: ReactNode;
}>;

/** The usual screen of the stack: a bar with a title and the back button, over its content. */
export function TitledScreen({
  title,
  hasBottomLine,
  onBack,
  rightBarButtonItem,
  children,
}: Props) {
  const navigation = useNavigation();
  const goBack = onBack ?? navigation.goBack;
  useBackKey(goBack, !!onBack);
  return (
    <SafeAreaView style={styles.screen}>
      <NavigationBar
        title={title}
        hasBottomLine={hasBottomLine}
        leftBarButtonItem={<BarButtonItem buttonType="back" onPress={goBack} />}
        rightBarButtonItem={rightBarButtonItem}
      />
      <View style={styles.content}>{children}</View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { flex: 1 },
});
