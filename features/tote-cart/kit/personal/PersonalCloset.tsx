/*
 * Fetches the picks for a customer's portrait and draws them as carousels and a row of colours.
 * askForPicks reads the stores, sends the request and stamps the answer with a round number, in
 * the shape that PersonalCloset takes as picks. PersonalCloset draws the one part named by type,
 * or all three in a swap collection. The round goes into the carousel keys, so a new fetch mounts
 * them afresh.
 */
import uniq from 'lodash/uniq';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { getOwnSizes } from '@/common/products/getPersonaSizes';
import { ask } from '@/common/requests/ask';
import { colors, space } from '@/common/theme';
import { HomeCommonTitle } from '@/common/ui/text/HomeCommonTitle';
import { Text } from '@/common/ui/text/Text';
import { Column } from '@/common/viewability/Column';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import { CollectionCarousel } from './CollectionCarousel';
import { ColorMoodRow } from './ColorMoodRow';
import { getCollectionGroups, type PortraitCloset } from './getCollectionGroups';
import { PortraitTagBar } from './PortraitTagBar';

export type PersonalClosetType =
  'PersonalClosetMustHave' | 'PersonalClosetOccasion' | 'PersonalClosetColorList';

export interface PortraitPicks {
  closet: Maybe<PortraitCloset>;
  /** Another one puts every carousel back to its first collection. */
  round: number;
}

/**
 * Kept in the module and only ever raised, so no two fetches share a number, whichever screen
 * asks.
 */
let rounds = 0;

/** Of a visitor the service knows only the answers that come along. */
export async function askForPicks(): Promise<PortraitPicks> {
  const { currentCustomerStore, userPersonaStore } = rootStores;
  const variables = currentCustomerStore.id
    ? {}
    : { portrait_answers: userPersonaStore.reportAnswers };
  const data = await ask(SERVICE_TYPES.me.QUERY_PROTRAIT_CLOSET, variables);
  // Counted after the answer, so a failed request uses up no number. Of two requests under way,
  // the one answered later gets the higher round.
  rounds += 1;
  return { closet: data.portrait_closet_v1, round: rounds };
}

interface Props {
  /** Undefined until they have come. */
  picks?: PortraitPicks;
  /** Draws every part but the introduction. */
  inSwapCollection?: boolean;
  /** The one part to draw. */
  type?: PersonalClosetType;
  navigation: AppNavigation;
  /** Hears each tap on a picture or a colour. */
  onClick?(type?: PersonalClosetType): void;
}

/** Collections, occasions and colours that the service picks for her portrait. */
export const PersonalCloset = observer((props: Props) => {
  const { inSwapCollection, type, navigation } = props;
  const { closet, round } = props.picks ?? {};
  const occasions = closet?.occasion_collection_list ?? [];
  const moods = closet?.color_list ?? [];
  const mustHaves = closet?.must_have_collection_list ?? [];
  // Covers both picks that haven't come and a closet whose three lists are all empty; the
  // introduction then goes as well. Collections for dress code or styles are not counted here, so
  // they don't bring up the closet on their own.
  if (!closet || occasions.length + moods.length + mustHaves.length === 0) return null;

  // inSwapCollection wins over type and opens all three parts. With neither set, no part matches
  // and the View stays empty.
  const shows = (part: PersonalClosetType) => inSwapCollection || type === part;
  // Reports the type this closet was given, not the part that was tapped. In a swap collection
  // without a type, the listener gets undefined.
  const shared = { navigation, onClick: () => props.onClick?.(type) };

  // Several must-have carousels can stand side by side, so their keys join the round with the
  // group's key. There is only one carousel of occasions, and the round alone will do. The colour
  // row keeps no state and needs no key.
  return (
    <View>
      {type === 'PersonalClosetMustHave' && !inSwapCollection && (
        <>
          <HomeCommonTitle title="为你推荐" style={styles.title} />
          <Text style={styles.overview}>{closet.product_overview}</Text>
          <PortraitTagBar data={closet} sizes={uniq(getOwnSizes(2))} />
        </>
      )}
      {shows('PersonalClosetMustHave') &&
        getCollectionGroups(closet).map((group) => (
          <CollectionCarousel
            key={`${round} ${group.key}`}
            {...shared}
            title={group.display_name}
            subTitle={group.sub_display_name}
            data={group.collections}
            collectionKey={group.key}
            column={Column.PersonalClosetMustHaveCollection}
          />
        ))}
      {shows('PersonalClosetOccasion') && occasions.length > 0 && (
        <CollectionCarousel
          key={round}
          {...shared}
          title="重要场合"
          data={occasions}
          column={Column.PersonalClosetOccasionCollection}
        />
      )}
      {shows('PersonalClosetColorList') && moods.length > 0 && (
        <ColorMoodRow {...shared} data={moods} column={Column.PersonalClosetColors} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  title: { marginBottom: 12 },
  overview: {
    marginHorizontal: space.medium,
    fontSize: 13,
    lineHeight: 20,
    color: colors.textSoft,
  },
});
