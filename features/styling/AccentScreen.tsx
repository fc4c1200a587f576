import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { useLightStatusBar } from '@/common/navigation/useLightStatusBar';
import { colors } from '@/common/theme';
import { BarButtonItem, NavigationBar, SafeAreaView } from '@/common/ui/NavigationBar';

export const SERVICE_TITLE = '搭配师选衣服务';

type Props = PropsWithChildren<{
  title?: string | null;
  /** Without it the bar has no button. */
  onBack?(): void;
}>;

/** A page of the styling service in the accent colour. Its content makes room for the bottom edge. */
export function AccentScreen({ title = SERVICE_TITLE, onBack, children }: Props) {
  useLightStatusBar();
  return (
    <SafeAreaView edges={['top']} style={styles.screen}>
      <NavigationBar
        title={title}
        titleColor={styles.title}
        hasBottomLine={false}
        style={styles.bar}
        leftBarButtonItem={
          onBack && <BarButtonItem buttonType="back" arrowColor={colors.white} onPress={onBack} />
        }
      />
      {children}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.accent },
  bar: { backgroundColor: colors.accent },
  title: { color: colors.white },
});
