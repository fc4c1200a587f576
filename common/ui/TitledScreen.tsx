import { useNavigation } from '@react-navigation/native';
import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '../theme';
import { BarButtonItem, NavigationBar, SafeAreaView } from './NavigationBar';

type Props = PropsWithChildren<{
  title?: string | null;
  hasBottomLine?: boolean;
  /** In place of going back one screen. */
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
  return (
    <SafeAreaView style={styles.screen}>
      <NavigationBar
        title={title}
        hasBottomLine={hasBottomLine}
        leftBarButtonItem={
          <BarButtonItem buttonType="back" onPress={onBack ?? navigation.goBack} />
        }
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
