/*
 * Draws a titled card with a picture and a line of step captions, chosen by name from a fixed
 * table. The caller picks the flow and may add a style; the texts and pictures are kept here.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { ReferralCard } from './ReferralCard';

/**
 * Each step text also serves as its React key, so the texts within one flow must differ.
 */
const FLOWS = {
  invitation: {
    title: '邀请流程',
    picture: require('@/assets/images/referral/invitation_flow.svg') as number,
    steps: ['分享给好友', '好友加入会员', '获得奖励金'],
  },
  recommendation: {
    title: '推荐流程',
    picture: require('@/assets/images/referral/salesman_flow.svg') as number,
    steps: ['分享给客户', '客户购买会员', '获得佣金'],
  },
};

/** The three steps to a member's reward, or to a salesman's commission. */
export function FlowCard({
  flow,
  style,
}: {
  /**
   * Follows the table's keys, so a flow added there is accepted here without another change.
   */
  flow: keyof typeof FLOWS;
  style?: StyleProp<ViewStyle>;
}) {
  const { title, picture, steps } = FLOWS[flow];
  return (
    <ReferralCard title={title} style={style}>
      <AppImage source={picture} description={title} resizeMode="contain" style={styles.picture} />
      <View style={styles.steps}>
        {steps.map((step) => (
          <Text key={step} style={styles.step}>
            {step}
          </Text>
        ))}
      </View>
    </ReferralCard>
  );
}

/**
 * Shared by the picture and the captions: three steps of equal flex each get a third of the
 * picture's width, which keeps them lined up beneath it.
 */
const WIDTH = scaleSize(290);

const styles = StyleSheet.create({
  picture: { width: WIDTH, height: scaleSize(60), marginTop: 14 },
  steps: { width: WIDTH, flexDirection: 'row' },
  step: {
    flex: 1,
    fontSize: fontSize.small,
    lineHeight: scaleSize(20),
    color: colors.textSoft,
    textAlign: 'center',
  },
});
