/*
 * Ends the summary with a button back and, if there are totes to rate, a prompt with a second
 * button. The first tote decides whether these appear and which amount the prompt names; the
 * number of totes decides where the second button leads.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import type { QUERY_PERSONAL_RECOMMEND_DETAILS } from '@/api/groups/recommendService';
import { colors, space } from '@/common/theme';
import { ActionBar, ActionButton } from '@/common/ui/buttons/ActionBar';
import { Text } from '@/common/ui/text/Text';
import type { Answer } from '@/stores/records';

export type UnratedTote = Answer<typeof QUERY_PERSONAL_RECOMMEND_DETAILS, 'totes'>;

/** The way home, and to the totes that she hasn't rated yet. */
export function RecommendRatingFooter({ totes }: { totes: readonly UnratedTote[] }) {
  const navigation = useNavigation();
  // Undefined for an empty list, which leaves the way back as the sole, filled button. A missing
  // amount appears as 0.
  const [tote] = totes;
  const reward = tote?.rating_incentive?.has_incentived_amount ?? 0;

  function navigateRating() {
    // Several totes open the list, so that she can choose; a single one opens directly by its id.
    if (totes.length > 1) navigation.navigate('TotePast');
    else if (tote) navigation.navigate('ToteRatingDetails', { toteId: tote.id });
  }

  return (
    <>
      {tote && (
        <Text
          style={styles.prompt}
        >{`为了更了解你对服装的偏好，\n你可以评价单品，我们有${reward}元奖励金奉上哦～`}</Text>
      )}
      <ActionBar>
        <ActionButton title="返回首页" isOutlined={!!tote} onPress={navigation.goBack} />
        {tote && <ActionButton title="前往评价" onPress={navigateRating} />}
      </ActionBar>
    </>
  );
}

const styles = StyleSheet.create({
  prompt: {
    padding: space.medium,
    fontSize: 13,
    lineHeight: 21,
    textAlign: 'center',
    color: colors.textSoft,
  },
});
