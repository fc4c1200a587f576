/*
 * Shows a styling service in one vertical scroll, a header and then a row for each product, above
 * a bar of two buttons. A tapped tile opens `RecommendedResult` at that page, while the outlined
 * button opens the same route with no page chosen. The scroll offset lives in one animated value,
 * which fades in a title bar over the header.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useLightStatusBar } from '@/common/navigation/useLightStatusBar';
import { colors } from '@/common/theme';
import { ActionBar, ActionButton } from '@/common/ui/buttons/ActionBar';
import { useInsets } from '@/common/ui/edges/useInsets';
import { useNativeDriver } from '@/common/ui/motion/fadeTo';
import { BarButtonItem, NavigationBar } from '@/common/ui/NavigationBar';
import type { StylingService } from '@/stores/catalogue/RecommendServiceStore';
import { SERVICE_TITLE } from '../../AccentScreen';
import { follow } from '../resultLayout';
import { ViewedProductRow } from './ViewedProductRow';
import { ViewedServiceHeader } from './ViewedServiceHeader';

export function ViewedResults({ run }: { run: StylingService }) {
  const navigation = useNavigation();
  const { top } = useInsets();
  // Made once by the state initialiser. A new value on each render would start at 0 again and lose
  // the offset reached so far.
  const [scrollY] = useState(() => new Animated.Value(0));
  // Also kept for the life of the screen. It writes the offset straight into `scrollY`, so
  // scrolling causes no render here.
  const [onScroll] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], { useNativeDriver }),
  );
  useLightStatusBar();

  // Later siblings are drawn above earlier ones: the title bar covers the scrolled content, and
  // the back button comes last so that it shows whether the bar is clear or opaque. The bar's
  // opacity goes from 0 to 1 between the offsets 50 and 200. With `bounces` off, a pull at the top
  // does not bare the white screen above the header's coloured band.
  return (
    <View style={styles.screen}>
      <Animated.ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        contentContainerStyle={styles.content}
        onScroll={onScroll}
      >
        <ViewedServiceHeader run={run} topInset={top} />
        {run.recommend_styling_products?.map((entry, place) => (
          <ViewedProductRow
            key={place}
            entry={entry}
            onOpen={(initConfig) => navigation.navigate('RecommendedResult', { initConfig })}
          />
        ))}
      </Animated.ScrollView>
      <ActionBar>
        <ActionButton
          title="重新查看"
          isOutlined
          style={styles.again}
          onPress={() => navigation.navigate('RecommendedResult')}
        />
        <ActionButton
          title="去收藏夹下单"
          onPress={() => navigation.navigate('RecommendStylingServiceFavorite')}
        />
      </ActionBar>
      <Animated.View
        style={[styles.top, { paddingTop: top, opacity: follow(scrollY, [50, 200], [0, 1]) }]}
      >
        <NavigationBar
          title={SERVICE_TITLE}
          titleColor={styles.title}
          hasBottomLine={false}
          style={styles.bar}
        />
      </Animated.View>
      <BarButtonItem
        buttonType="back"
        arrowColor={colors.white}
        style={[styles.back, { top }]}
        onPress={navigation.goBack}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { paddingBottom: 20 },
  again: { borderColor: colors.accent },
  top: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: colors.accent },
  bar: { backgroundColor: colors.accent },
  title: { color: colors.white },
  back: { position: 'absolute', left: 0 },
});
