/*
 * Shows a page with the route's name as its title and, unless children are given, a note that it
 * is under construction. The note is exported by itself too, and there its children go below the
 * text instead of replacing it.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { type PropsWithChildren, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '../theme';
import { BarButtonItem, NavigationBar, SafeAreaView } from '../ui/NavigationBar';
import { Text } from '../ui/Text';

/** Holds the place of a screen that isn't built yet. This folder goes with the last of them. */
export function ScreenPlaceholder({ children }: PropsWithChildren) {
  const navigation = useNavigation();
  const route = useRoute();
  // Decided once, at mount, so later changes to the stack don't make the back button come or go.
  const [isStacked] = useState(() => {
    const state = navigation.getState();
    // The first screen of a stack has nothing to go back to within it, and a tab isn't stacked at
    // all.
    return state?.type === 'stack' && state.routes[0]?.key !== route.key;
  });

  return (
    <SafeAreaView edges={['top']} style={styles.screen}>
      <NavigationBar
        title={route.name}
        leftBarButtonItem={
          isStacked && <BarButtonItem buttonType="back" onPress={navigation.goBack} />
        }
      />
      {children ?? <UnderConstruction />}
    </SafeAreaView>
  );
}

export function UnderConstruction({ children }: PropsWithChildren) {
  return (
    <View style={styles.body}>
      <Text style={styles.note}>页面建设中</Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  body: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: space.large },
  note: { fontSize: fontSize.body, color: colors.textFaint },
});
