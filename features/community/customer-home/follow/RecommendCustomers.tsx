/*
 * Draws a titled strip of suggested customers that scrolls sideways. The list comes from one query
 * without variables, and its entries are mapped to cards in the order they were sent. A card is as
 * a whole a link to that customer's home, with her picture, her name, a line about her and a
 * follow button inside.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_RECOMMEND_CUSTOMERS } from '@/api/groups/customerPhotos';
import { colors, fontSize, radius, space } from '@/common/theme';
import { Avatar } from '@/common/ui/pictures/Avatar';
import { Text } from '@/common/ui/text/Text';
import { useAnswer } from '@/common/useAnswer';
import type { Answer } from '@/stores/records';
import { CustomerHomeLink } from '../../kit/CustomerHomeLink';
import { FollowToggle } from '../../kit/follow/FollowToggle';
import { wholeDaysSince } from '../../wholeDaysSince';

type Recommended = Answer<typeof QUERY_RECOMMEND_CUSTOMERS, 'recommend_customers'>;

export function RecommendCustomers() {
  const answer = useAnswer(SERVICE_TYPES.customerPhotos.QUERY_RECOMMEND_CUSTOMERS, {});
  // Covers an answer that has not come, a missing list and an empty one alike, so the title does
  // not stand above an empty strip.
  if (!answer?.recommend_customers?.length) return null;

  return (
    <View>
      <Text style={styles.title}>猜你喜欢</Text>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      >
        {answer.recommend_customers.map((customer, index) => (
          <RecommendCustomerCard key={index} item={customer} />
        ))}
      </ScrollView>
    </View>
  );
}

function RecommendCustomerCard({ item }: { item: Recommended }) {
  // Only a fallback, since a description that is not empty wins. Null leaves the line blank, while
  // 0 days still gets its sentence, because the test is for null and not for a falsy number.
  const days = wholeDaysSince(item.first_subscribed_at);

  return (
    <CustomerHomeLink customer={item} wrapperStyle={styles.card}>
      <Avatar url={item.avatar} size={54} customer={item} />
      <Text numberOfLines={1} style={styles.nickname}>
        {item.nickname}
      </Text>
      <Text numberOfLines={2} style={styles.about}>
        {item.description || (days === null ? '' : `加入米沃衣箱${days}天`)}
      </Text>
      <FollowToggle customerId={item.id} look="card" disabled />
    </CustomerHomeLink>
  );
}

/**
 * `about` has a fixed height of 42, enough for two lines of 17, so the follow buttons stand level
 * across the cards whether the text fills two lines, one or none.
 */
const styles = StyleSheet.create({
  title: { margin: space.medium, fontSize: fontSize.large, fontWeight: '700', color: colors.text },
  row: { paddingHorizontal: space.medium, paddingBottom: space.small, gap: 12 },
  card: {
    width: 132,
    paddingTop: 18,
    paddingBottom: 16,
    alignItems: 'center',
    gap: 7,
    borderWidth: 1,
    borderRadius: radius.medium,
    borderColor: colors.line,
  },
  nickname: { maxWidth: 112, fontSize: fontSize.body, fontWeight: '700', color: colors.text },
  about: {
    width: 112,
    height: 42,
    fontSize: 11,
    lineHeight: 17,
    textAlign: 'center',
    color: colors.textFaint,
  },
});
