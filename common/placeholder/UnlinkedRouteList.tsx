/*
 * Lists the entries of `unlinkedRoutes` by name, and a tap navigates to the route with the params
 * stored beside it. The names also serve as the list's keys, so each may occur only once.
 */
import { CommonActions, useNavigation } from '@react-navigation/native';
import { useDeferredValue } from 'react';
import { FlatList, Pressable, StyleSheet } from 'react-native';
import { colors, fontSize, space } from '../theme';
import { Text } from '../ui/Text';
import { unlinkedRoutes } from './unlinkedRoutes';

/**
 * Used for both the row's style and `getItemLayout`, which must agree or the list would misplace
 * its rows: row 3 starts at 156.
 */
const ROW_HEIGHT = 52;

/** The way to the screens that nothing else leads to yet. */
export function UnlinkedRouteList() {
  const navigation = useNavigation();
  // The tabs show first, and the list a moment later.
  const isShown = useDeferredValue(true, false);
  // The first render gets the initial false and draws nothing; React then renders again with true
  // at low priority.
  if (!isShown) return null;

  return (
    <FlatList
      data={unlinkedRoutes}
      initialNumToRender={15}
      keyExtractor={({ name }) => name}
      getItemLayout={(_, index) => ({ index, length: ROW_HEIGHT, offset: ROW_HEIGHT * index })}
      renderItem={({ item: { name, params } }) => (
        <Pressable
          role="button"
          style={({ pressed }) => [styles.row, pressed && styles.pressed]}
          onPress={() => navigation.dispatch(CommonActions.navigate(name, params))}
        >
          <Text style={styles.name}>{name}</Text>
        </Pressable>
      )}
    />
  );
}

const styles = StyleSheet.create({
  row: {
    height: ROW_HEIGHT,
    paddingHorizontal: space.medium,
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderColor: colors.wash,
  },
  pressed: { backgroundColor: colors.wash },
  name: { fontSize: fontSize.body, color: colors.textSoft },
});
