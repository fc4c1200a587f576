/*
 * Searches the catalogue as she types and lets her add products to those already chosen. The
 * keyword and the chosen products live here, while `FoundProducts` gets both and calls back when
 * one is added. Each addition goes to this screen's own list and to the caller's function, and the
 * screen stays open for more.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { colors, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { BarButtonItem, SafeAreaView } from '@/common/ui/NavigationBar';
import { Icon, SearchIcon } from '@/common/ui/pictures/Icon';
import { scaleSize } from '@/common/ui/scaleSize';
import { TextInput } from '@/common/ui/text/TextInput';
import { touchSlop } from '@/platform/gestures/touchSlop';
import type { TaggedProduct } from './DraftPhoto';
import { FoundProducts } from './tagging/FoundProducts';

/** Finds any product of the catalogue for the tagging screen's bar. */
export default function SearchProductContainer({
  navigation,
  route,
}: ScreenProps<'SearchProduct'>) {
  const [keyword, setKeyword] = useState('');
  // The params only give the starting value. Later additions are kept here, so that the results
  // can follow them without new params.
  const [chosen, setChosen] = useState(route.params?.selectedProducts ?? []);

  // The caller gets just the added product, not the whole list, and must append it itself.
  function add(product: TaggedProduct) {
    setChosen((before) => [...before, product]);
    route.params?.onSelectedProductsChanged?.(product);
  }

  // The keyword is also the key of `FoundProducts`, so each edit mounts a new one and no state
  // from the former keyword remains. `chosen` outlives this because it is held above.
  return (
    <SafeAreaView style={styles.screen}>
      <View style={styles.header}>
        <View style={styles.back}>
          <BarButtonItem buttonType="back" onPress={navigation.goBack} />
        </View>
        <View style={styles.box}>
          <SearchIcon />
          <TextInput
            autoFocus
            autoCorrect={false}
            enablesReturnKeyAutomatically
            placeholder="输入商品款号或名称"
            placeholderTextColor={colors.textFaint}
            value={keyword}
            style={styles.input}
            onChangeText={setKeyword}
          />
          <Touchable aria-label="清除" {...touchSlop(14)} onPress={() => setKeyword('')}>
            <Icon name="close-circle" size={16} color={colors.textFaint} />
          </Touchable>
        </View>
      </View>
      <FoundProducts key={keyword} keyword={keyword} chosen={chosen} onAdd={add} />
    </SafeAreaView>
  );
}

/**
 * The box's size scales through `scaleSize`, and its radius is half its height to keep the ends
 * round. The back button's area takes the width that is left.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  header: { height: 44, paddingRight: space.medium, flexDirection: 'row', alignItems: 'center' },
  back: { flex: 1, height: 44, justifyContent: 'center' },
  box: {
    width: scaleSize(310),
    height: scaleSize(32),
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.small,
    borderRadius: scaleSize(16),
    backgroundColor: colors.wash,
  },
  input: {
    flex: 1,
    padding: 0,
    fontSize: 13,
    color: colors.text,
  },
});
