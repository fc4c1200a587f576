import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, space } from '@/common/theme';
import { SafeAreaView } from '@/common/ui/edges/SafeAreaView';
import { NavigationBar } from '@/common/ui/NavigationBar';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { useBackKey } from '@/common/useBackKey';

type Props = PropsWithChildren<{ rightBarButtonItem?: ReactNode }>;

/** Tells of a success. The form underneath is spent, so the back key doesn't lead there. */
export function ResultPage({ rightBarButtonItem, children }: Props) {
  useBackKey(() => {});
  return (
    <SafeAreaView style={styles.screen}>
      <NavigationBar title="结果详情" rightBarButtonItem={rightBarButtonItem} />
      <View style={styles.content}>
        <AppImage
          source={require('@/assets/images/referral/success.svg')}
          description="成功"
          style={styles.picture}
        />
        {children}
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { paddingTop: 64, paddingHorizontal: space.large, alignItems: 'center', gap: 10 },
  picture: { width: 120, height: 96, marginBottom: space.small },
});
