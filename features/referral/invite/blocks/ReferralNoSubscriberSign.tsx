/*
 * Offers membership below the referral introduction, on a card that overlaps the banner. The
 * introduction's props pass through untouched, and what joining means is left to the caller's
 * onJoin.
 */
import { StyleSheet } from 'react-native';
import { colors } from '@/common/theme';
import { Button } from '@/common/ui/buttons/Button';
import { scaleSize } from '@/common/ui/scaleSize';
import { OVER_BANNER, ReferralCard } from './ReferralCard';
import { type IntroProps, ReferralIntro } from './ReferralIntro';

/** For everybody who needs a plan before she may invite. */
export function ReferralNoSubscriberSign({ onJoin, ...intro }: IntroProps & { onJoin(): void }) {
  return (
    <ReferralCard style={OVER_BANNER}>
      <ReferralIntro {...intro} />
      <Button title="加入会员" style={styles.button} onPress={onJoin} />
    </ReferralCard>
  );
}

const styles = StyleSheet.create({
  button: { width: scaleSize(300), height: 48, backgroundColor: colors.highlight },
});
