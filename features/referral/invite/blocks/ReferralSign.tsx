/*
 * Offers two ways to invite, sending a link or sharing a poster, on one card. Sending is the
 * caller's share callback, while the poster way navigates by itself. The card can be preceded by
 * the referral introduction and followed by a link to the recruitment screen, so the same block
 * serves several layouts.
 */
import { useNavigation } from '@react-navigation/native';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Text } from '@/common/ui/text/Text';
import type { Maybe } from '@/stores/records';
import { ArrowLink } from '../../parts/ArrowLink';
import { Halves } from '../../parts/Halves';
import type { ReferralStats } from '../../records';
import { CardTitle, OVER_BANNER, ReferralCard } from './ReferralCard';
import { type IntroProps, ReferralIntro } from './ReferralIntro';

interface Props {
  /**
   * Called when the link way is pressed. The press event may be passed along, so an implementation
   * should not take an optional first argument without wrapping it.
   */
  share(): void;
  /**
   * Left out, the card starts with its title; given, the introduction stands above it. This is why
   * the title is drawn as a child here and not through ReferralCard's own title, which would come
   * first.
   */
  intro?: IntroProps;
  title?: string;
  /** With the way to become a salesman, whose room is kept until its address has come. */
  recruits?: boolean;
  /**
   * Needed just for the recruitment link. While it is null or undefined, the link is absent but
   * its 30 high row stays, so the card does not grow when the stats arrive.
   */
  referralStats?: Maybe<ReferralStats>;
  style?: StyleProp<ViewStyle>;
}

/** The two ways to invite, for a customer who may share with her code. */
export function ReferralSign({
  share,
  recruits,
  referralStats,
  title = '立即邀请得奖励',
  intro,
  style = OVER_BANNER,
}: Props) {
  const { navigate } = useNavigation();
  // Reads the address at the tap. The link is rendered once referralStats exists, though the
  // address inside may still be missing and is then passed on as it is.
  const recruit = () =>
    navigate('RecruitSalesman', { uri: referralStats?.recommender_landing_page_url });

  return (
    <ReferralCard style={style}>
      {!!intro && <ReferralIntro {...intro} />}
      <CardTitle title={title} />
      <Halves
        style={styles.ways}
        left={
          <Way
            title="发送链接"
            picture={require('@/assets/images/referral/send_link.svg')}
            onPress={share}
          />
        }
        right={
          <Way
            title="分享海报"
            picture={require('@/assets/images/referral/share_poster.svg')}
            onPress={() => navigate('ReferralShare')}
          />
        }
      />
      {recruits && (
        <View style={styles.recruitment}>
          {!!referralStats && (
            <ArrowLink title="推荐官招募 " hitSlop={8} style={styles.recruit} onPress={recruit} />
          )}
        </View>
      )}
    </ReferralCard>
  );
}

/**
 * One picture with its caption, pressable as a whole. The picture is a number because that is what
 * require gives for a bundled asset.
 */
function Way({ title, picture, onPress }: { title: string; picture: number; onPress(): void }) {
  return (
    <Touchable aria-label={title} style={styles.way} onPress={onPress}>
      <AppImage source={picture} style={styles.picture} />
      <Text style={styles.caption}>{title}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  ways: { marginTop: 18 },
  way: { alignSelf: 'stretch', alignItems: 'center', gap: space.small },
  picture: { width: 58, height: 58 },
  caption: { fontSize: 13, color: colors.textSoft },
  recruitment: { height: 30, marginTop: 20 },
  recruit: {
    height: 30,
    paddingLeft: 16,
    paddingRight: 10,
    borderWidth: 1,
    borderColor: '#dcdcdc',
    borderRadius: 15,
  },
});
