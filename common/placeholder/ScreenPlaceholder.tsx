import { useNavigation, useRoute } from '@react-navigation/native';
import { type PropsWithChildren, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { colors, fontSize, space } from '../theme';
import { Text } from '../ui/Text';

/** Holds the place of a screen that isn't built yet. This folder goes with the last of them. */
export function ScreenPlaceholder({ children }: PropsWithChildren) {
  const navigation = useNavigation();
  const route = useRoute();
  const [isStacked] = useState(() => {
    const state = navigation.getState();
    return state?.type === 'stack' && state.routes[0]?.key !== route.key;
  });

  return (
    <SafeAreaView edges={['top']} style={styles.screen}>
      <View style={styles.bar}>
        <Text role="heading" numberOfLines={1} style={styles.title}>
          {route.name}
        </Text>
        {isStacked && (
          <Pressable
            role="button"
            aria-label="返回"
            style={styles.back}
            onPress={navigation.goBack}
          >
            <View style={styles.arrow} />
          </Pressable>
        )}
      </View>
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
  bar: { height: 44, justifyContent: 'center', borderBottomWidth: 1, borderColor: colors.line },
  title: {
    marginHorizontal: 44,
    fontSize: fontSize.large,
    color: colors.text,
    textAlign: 'center',
  },
  back: { position: 'absolute', width: 44, height: 44, paddingLeft: 20, justifyContent: 'center' },
  arrow: {
    width: 11,
    height: 11,
    borderLeftWidth: 1.5,
    borderBottomWidth: 1.5,
    borderColor: colors.text,
    transform: [{ rotate: '45deg' }],
  },
  body: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: space.large },
  note: { fontSize: fontSize.body, color: colors.textFaint },
});
