/*
 * Shows a hanger animation, a short message and a button to the products for a closet without
 * wishes. Focus and app state together decide whether the animation is mounted, which is what
 * makes it start over. The title is optional, and the size and spacing of the rest follow from it.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { ListTitle } from '@/common/products/filters/header/TitleRow';
import { colors, fontSize, space } from '@/common/theme';
import { Button } from '@/common/ui/buttons/Button';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { appState } from '@/platform/device/appState';
import { VectorAnimation } from '@/platform/views/VectorAnimation';
import { emptyHanger } from './emptyHanger';

/** Invites her to make a first wish. The animation plays anew whenever she comes back. */
export function EmptyClosetView({ showTitle }: { showTitle?: boolean }) {
  const navigation = useNavigation<AppNavigation>();
  const isFocused = useIsFocused();
  // Listens to the app state, so going to the background draws the view again and takes the
  // animation out. Focus alone would not tell, as the screen keeps it then.
  const isActive = useSyncExternalStore(appState.listen, appState.current) === 'active';
  // With a title the picture is smaller, 170 against 200 design points, and the extra 80 of space
  // above it is left out.
  const side = scaleSize(showTitle ? 170 : 200);

  // The box around the animation keeps its size while the animation is out, so the text below does
  // not jump.
  return (
    <View style={[styles.view, !showTitle && styles.lowered]}>
      {showTitle && (
        <View style={styles.title}>
          <ListTitle>收藏单品</ListTitle>
        </View>
      )}
      <View style={{ width: side, height: side }}>
        {isFocused && isActive && <VectorAnimation source={emptyHanger} style={styles.animation} />}
      </View>
      <Text style={styles.message}>你还没收藏单品</Text>
      <View style={styles.rule} />
      <Text style={styles.hint}>{'喜爱的款式，收藏为「愿望」 \n 你的喜好至关重要'}</Text>
      <Button title="去逛逛" onPress={() => navigation.navigate('Products')} />
    </View>
  );
}

const styles = StyleSheet.create({
  view: { alignItems: 'center', paddingBottom: 40 },
  lowered: { paddingTop: scaleSize(80) },
  title: { alignSelf: 'stretch', paddingHorizontal: space.medium, paddingVertical: 12 },
  animation: { width: '100%', height: '100%' },
  message: {
    marginTop: space.small,
    fontSize: fontSize.large,
    fontWeight: '700',
    color: colors.text,
  },
  rule: { width: 24, height: 1, marginVertical: space.medium, backgroundColor: colors.accent },
  hint: {
    marginBottom: 28,
    fontSize: 13,
    lineHeight: 22,
    color: colors.textFaint,
    textAlign: 'center',
  },
});
