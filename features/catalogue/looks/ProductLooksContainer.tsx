/*
 * Asks for the sub-theme that a given look belongs to and lists its looks under the sub-theme's
 * name. As long as none is found, the state of the request takes the place of the list. A single
 * set of actions serves all the cards and reports under this screen's column.
 */
import type { ResultOf } from 'gql.tada';
import { FlatList } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import type { LOOK_SUB_THEME_BY_LOOK } from '@/api/groups/lookbook';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { Awaited } from '@/common/ui/layers/Awaited';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { useNeededAnswer } from '@/common/useNeededAnswer';
import { Column } from '@/common/viewability/Column';
import { RelatedLookCard } from './RelatedLookCard';
import { useLookActions } from './useLookActions';

/**
 * A sub-theme without looks counts as not found, so she gets the message instead of an empty list.
 */
const readSubTheme = ({
  look_sub_theme_by_look: found,
}: ResultOf<typeof LOOK_SUB_THEME_BY_LOOK>) => (found?.looks?.length ? found : null);

/** The looks of the sub-theme that holds a given look. */
export default function ProductLooksContainer({ navigation, route }: ScreenProps<'ProductLooks'>) {
  const answer = useNeededAnswer(SERVICE_TYPES.lookbook.LOOK_SUB_THEME_BY_LOOK, readSubTheme, {
    id: route.params.id ?? '',
  });
  const subTheme = answer.found;
  const actions = useLookActions(navigation, route.params, Column.ProductLooks);

  // The keys are places, which works as the looks are shown in the order they came and are not
  // moved.
  return (
    <TitledScreen title={subTheme?.name} hasBottomLine={false}>
      {subTheme ? (
        <FlatList
          testID="look-list"
          data={subTheme.looks}
          keyExtractor={(_look, index) => String(index)}
          renderItem={({ item, index }) => (
            <RelatedLookCard look={item} index={index} actions={actions} />
          )}
          initialNumToRender={3}
          windowSize={5}
        />
      ) : (
        <Awaited answer={answer} gone="这组搭配已经不在了" />
      )}
    </TitledScreen>
  );
}
