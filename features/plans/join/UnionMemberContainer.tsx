/*
 * Shows the partner memberships that belong to the customer as a list of pictures, each leading to
 * a web page, with a corner that leads to its rules. The query's answer passes through
 * readActivities, which decides between waiting and showing. Until it gives a list, Awaited takes
 * the place of the content; an empty list gets a picture and a line of text instead.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_UNION_MEMBER_ACTIVITIES } from '@/api/groups/me';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { colors, fontSize } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Awaited } from '@/common/ui/layers/Awaited';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Text } from '@/common/ui/text/Text';
import { useNeededAnswer } from '@/common/useNeededAnswer';
import type { Answer } from '@/stores/records';

/**
 * Null means that there is no customer in the answer, and keeps the page waiting. A customer
 * without a list gives an empty one, which counts as found.
 */
const readActivities = ({
  me,
}: {
  me: Answer<typeof QUERY_UNION_MEMBER_ACTIVITIES, 'me'> | null;
}) => me && (me.extend_member_redivurav_list ?? []);

/** The memberships of partners that came with her plan. */
export default function UnionMemberContainer({ navigation }: ScreenProps<'UnionMember'>) {
  const answer = useNeededAnswer(SERVICE_TYPES.me.QUERY_UNION_MEMBER_ACTIVITIES, readActivities);
  const activities = answer.found;
  // Without an address the tap does nothing, so the picture and its corner need no check of their
  // own.
  const open = (uri: string | null) =>
    uri && navigation.navigate('WebPage', { uri, hideShareButton: true });

  // An empty array is truthy, so it passes the first check and reaches the notice for no
  // memberships.
  return (
    <TitledScreen title="联合会员">
      {!activities ? (
        <Awaited answer={answer} />
      ) : (
        <ScrollView contentContainerStyle={styles.list}>
          {activities.map(({ image_url, web_url, rules }, place) => (
            <View key={place}>
              <Touchable aria-label="联合会员权益" onPress={() => open(web_url)}>
                <AppImage source={{ uri: image_url }} resizeMode="contain" style={styles.picture} />
              </Touchable>
              <Touchable aria-label="领取规则" style={styles.rules} onPress={() => open(rules)} />
            </View>
          ))}
          {activities.length === 0 && (
            <>
              <AppImage
                source={require('@/assets/images/plans/no_union_member.svg')}
                style={styles.empty}
              />
              <Text style={styles.emptyText}>你还没购买联合会员</Text>
            </>
          )}
        </ScrollView>
      )}
    </TitledScreen>
  );
}

/**
 * The rules area has no content of its own: it is a 50 by 50 touch field over the top right corner
 * of the picture. It comes after the picture in the tree and so gets the taps there.
 */
const styles = StyleSheet.create({
  list: { alignItems: 'center', gap: 15, paddingVertical: 15 },
  picture: { width: scaleSize(345), height: scaleSize(133) },
  rules: { position: 'absolute', top: 0, right: 0, width: 50, height: 50 },
  empty: { width: 139, height: 93, marginTop: 85 },
  emptyText: { fontSize: fontSize.body, color: colors.textFaint },
});
