import { FlatList } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { LoadingLayer } from '@/common/ui/layers/LoadingLayer';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { useAnswer } from '@/common/useAnswer';
import { Column } from '@/common/viewability/Column';
import { RelatedLookCard } from './RelatedLookCard';
import { useLookActions } from './useLookActions';

/** The looks of the sub-theme that holds a given look. */
export default function ProductLooksContainer({ navigation, route }: ScreenProps<'ProductLooks'>) {
  // A failure isn't shown: the spinner stays, and she leaves by the back button.
  const answer = useAnswer(SERVICE_TYPES.lookbook.LOOK_SUB_THEME_BY_LOOK, {
    id: route.params.id ?? '',
  });
  const subTheme = answer?.look_sub_theme_by_look;
  const actions = useLookActions(navigation, route.params, Column.ProductLooks);

  return (
    <TitledScreen title={subTheme?.name} hasBottomLine={false}>
      {subTheme?.looks?.length ? (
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
        <LoadingLayer />
      )}
    </TitledScreen>
  );
}
