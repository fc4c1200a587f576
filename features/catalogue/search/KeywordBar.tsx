/*
 * Draws the current keyword in a bar that shares its styles with the search bar, and passes a
 * press on to its owner.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Icon, SearchIcon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import { searchBarStyles } from './searchBarStyles';

/** Looks like the search field, and leads back to it. */
export function KeywordBar({ keyword, onPress }: { keyword: string; onPress(): void }) {
  // The whole bar is one button, so the arrow and the keyword box do the same. A long keyword is
  // cut to one line.
  return (
    <Touchable aria-label="返回按钮" style={[searchBarStyles.bar, styles.bar]} onPress={onPress}>
      <Icon name="chevron-left" />
      <View style={searchBarStyles.box}>
        <SearchIcon color={colors.textFaint} />
        <Text numberOfLines={1} style={searchBarStyles.keyword}>
          {keyword}
        </Text>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  bar: { paddingHorizontal: 16, gap: 10 },
});
