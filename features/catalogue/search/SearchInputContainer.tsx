/*
 * Lets her type a keyword, or pick one from her earlier searches or the suggested ones. Typed text
 * passes through submit, which checks its length, while a picked keyword goes straight to search,
 * which records it and opens the results. The text is local state, and the history lives in
 * searchStore.
 */
import type { ResultOf } from 'gql.tada';
import { observer } from 'mobx-react';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import type { TOP_SEARCHES } from '@/api/groups/search';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { colors } from '@/common/theme';
import { SafeAreaView } from '@/common/ui/NavigationBar';
import { useNeededAnswer } from '@/common/useNeededAnswer';
import { keyboard } from '@/platform/device/keyboard';
import { rootStores } from '@/stores';
import { KeywordGroup } from './KeywordGroup';
import { SearchField } from './SearchField';
import { withKeyword } from './searchHistory';

const SHORTEST_KEYWORD = 2;

const readSearches = (data: ResultOf<typeof TOP_SEARCHES>) => data.top_searches;

function SearchInputContainer({ navigation, route }: ScreenProps<'SearchInput'>) {
  const { searchStore, appStore } = rootStores;
  const [searchText, setSearchText] = useState('');
  // A failure isn't shown: she can search without the suggestions.
  const { found: topSearchs } = useNeededAnswer(SERVICE_TYPES.search.TOP_SEARCHES, readSearches);

  function search(keyword: string) {
    keyboard.dismiss();
    // Assigns a new list, as withKeyword leaves the old one unchanged.
    searchStore.searchHistory = withKeyword(searchStore.searchHistory, keyword);
    // A picked keyword fills the field too, so it stands there when she comes back from the
    // results.
    setSearchText(keyword);
    // A route without a searchType leads to the 'product' results, and 'mall' is passed on.
    navigation.navigate('SearchProductResult', {
      keyword,
      searchType: route.params?.searchType || 'product',
    });
  }

  function submit() {
    // One character brings the toast and leaves the text in place; two are enough to search.
    if (searchText.length < SHORTEST_KEYWORD) appStore.showToastWithOpacity('至少输入两个字哦');
    else search(searchText);
  }

  // The ScrollView lets a keyword take its tap while the keyboard is open. By default the first
  // tap would only close the keyboard.
  return (
    <SafeAreaView edges={['top']} style={styles.screen}>
      <SearchField
        value={searchText}
        onChangeText={setSearchText}
        onSubmit={submit}
        onCancel={navigation.goBack}
      />
      <ScrollView keyboardShouldPersistTaps="handled">
        {searchStore.searchHistory.length > 0 && (
          <KeywordGroup
            title="历史搜索"
            keywords={searchStore.searchHistory.slice()}
            rows={2}
            onSelect={search}
            onClear={() => {
              searchStore.searchHistory = [];
            }}
          />
        )}
        {topSearchs && (
          <KeywordGroup
            title="热门搜索"
            keywords={topSearchs.flatMap(({ text }) => text || [])}
            rows={4}
            onSelect={search}
          />
        )}
      </ScrollView>
    </SafeAreaView>
  );
}

export default observer(SearchInputContainer);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
});
