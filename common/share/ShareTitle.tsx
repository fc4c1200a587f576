/*
 * Chooses the heading of the share panel: a plain one, none, the text from `copyWritingStore`, or
 * a built-in sentence with the amount. As an observer it redraws when the stores' values change.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { rootStores } from '@/stores';
import { colors, fontSize, space } from '../theme';
import { Text } from '../ui/text/Text';
import { priceText } from '../yuan';
import { hasPermission } from './hasPermission';

/** Names the reward to a customer who can earn it. */
export const ShareTitle = observer(({ isPlain }: { isPlain?: boolean }) => {
  const { copyWritingStore, currentCustomerStore } = rootStores;
  const { referral } = copyWritingStore;
  // Checked before the permission, so a plain title appears even for someone who can't earn the
  // reward.
  if (isPlain) return <Text style={styles.title}>分享给好友</Text>;
  if (!hasPermission()) return null;

  if (referral) {
    return (
      <View>
        <Text style={styles.title}>分享给朋友</Text>
        <Text style={styles.tips}>{referral.share_tips}</Text>
      </View>
    );
  }
  // While there is no amount to print, the sentence ends in the general word for a reward.
  return (
    <Text style={styles.title}>
      分享给好友，好友加入会员各得
      <Text style={styles.amount}>
        {priceText(currentCustomerStore.referralSenderAmount) || '奖励金'}
      </Text>
    </Text>
  );
});

/**
 * `as const` keeps "center" a literal, which the style types require.
 */
const line = { paddingHorizontal: space.medium, paddingBottom: 4, textAlign: 'center' } as const;

const styles = StyleSheet.create({
  title: {
    ...line,
    paddingTop: 12,
    fontSize: fontSize.large,
    fontWeight: '600',
    color: colors.text,
  },
  tips: { ...line, fontSize: fontSize.small, color: colors.textFaint },
  amount: { color: colors.accent },
});
