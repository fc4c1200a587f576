/*
 * Draws the head of the account tab: a picture that reaches under the status bar and, over its
 * lower part, a card for the customer or the visitor. UserProfileCard first works out the status
 * text and whether to offer renewal, since these decide on the bottom row and with it the
 * picture's size. CustomerRow or VisitorRow fills the card, and StatusRow goes below when needed.
 * The wording comes from membershipTexts, and each press goes to a callback from the props.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { SMALL_BUTTON_HEIGHT, SmallButton } from '@/common/ui/buttons/SmallButton';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { useInsets } from '@/common/ui/edges/useInsets';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Avatar } from '@/common/ui/pictures/Avatar';
import { Icon } from '@/common/ui/pictures/Icon';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { getCustomerName } from '@/common/validators';
import { BirthdayHintDot } from '@/features/onboarding/kit/birthday/BirthdayHintDot';
import type { Maybe } from '@/stores/records';
import { cardStyle } from './cardStyle';
import { canRenew, getStatusLine, getTotesLine, type Membership } from './membershipTexts';
import { StatusRow } from './StatusRow';

/**
 * The avatar's size and the gap after it also set where the join button starts in the styles,
 * which keeps that button in line with the name.
 */
const AVATAR_SIZE = 54;
const GAP = 12;

/**
 * Membership brings in what the text helpers read, so the props can be handed to getStatusLine as
 * they are.
 */
interface Props
  extends Membership,
    Record<'id' | 'role' | 'nickname' | 'telephone' | 'avatarUrl', Maybe<string>> {
  isSubscriber: boolean;
  signInCustomer(): void;
  joinMember(): void;
  toProfile(): void;
}

/** Who she is and how her membership stands, over the tab's header picture. */
export const UserProfileCard = observer((props: Props) => {
  const { top } = useInsets();
  const statusMessage = getStatusLine(props);
  const showRenewButton = canRenew(props.subscription);
  // The bottom row needs a customer id and something to show: the renew button, a text or both.
  // With the button alone, the message is empty.
  const showBottom = !!props.id && (showRenewButton || !!statusMessage);
  // The overlap becomes a negative bottom margin, which pulls the card up over the picture. With a
  // bottom row, 130 − 78 = 52 of the picture stay clear above it; without one, 100 − 40 = 60
  // before scaling. The top inset is added to the height but not to the overlap, so it moves the
  // card down: with an inset of 47, 177 − 78 = 99.
  const [height, overlap] = showBottom ? [130, 78] : [scaleSize(100), scaleSize(40)];

  return (
    <>
      <AppImage
        source={require('@/assets/images/account/group_card.svg')}
        style={{ height: height + top, marginBottom: -overlap }}
      />
      <View style={cardStyle}>
        {props.id ? <CustomerRow {...props} /> : <VisitorRow {...props} />}
        {showBottom && (
          <StatusRow
            message={statusMessage}
            buttonTitle={showRenewButton ? '立即续费' : undefined}
            joinMember={props.joinMember}
          />
        )}
      </View>
    </>
  );
});

/**
 * It depends on no props, so one element made at module level serves both rows.
 */
const arrow = <Icon name="arrow-forward" color="#ccc" />;

/**
 * The whole row is one button for signing in, and the Avatar gets no url.
 */
function VisitorRow({ signInCustomer }: Props) {
  return (
    <Touchable aria-label="登入/注册" style={styles.row} onPress={signInCustomer}>
      <Avatar size={AVATAR_SIZE} />
      <View style={styles.texts}>
        <Text style={styles.name}>登入/注册</Text>
      </View>
      {arrow}
    </Touchable>
  );
}

const CustomerRow = observer((props: Props) => {
  const { avatarUrl, role, nickname, telephone, isSubscriber, subscription } = props;
  // Without a subscription, a type or a name this is undefined, and the gold badge isn't drawn.
  const planName = subscription?.subscription_type?.display_name_v2;
  // For a customer who isn't a subscriber this is false, without a call to getTotesLine. The test
  // at its Text hides false and an empty line alike.
  const totesLine = isSubscriber && getTotesLine(subscription);

  return (
    <View>
      <Touchable testID="profile-row" style={styles.row} onPress={props.toProfile}>
        <Avatar url={avatarUrl} size={AVATAR_SIZE} customer={{ role: { type: role } }} />
        <View style={[styles.texts, !isSubscriber && styles.aboveJoin]}>
          <View style={styles.nameLine}>
            <Text numberOfLines={1} style={styles.name}>
              {getCustomerName(nickname, telephone)}
            </Text>
            {!!planName && (
              <LinearGradient colors={['#f6e3bd', '#e3c184']} end={[1, 0]} style={styles.badge}>
                <Text style={styles.plan}>{planName}</Text>
              </LinearGradient>
            )}
          </View>
          {!!totesLine && <Text style={styles.totes}>{totesLine}</Text>}
        </View>
        <BirthdayHintDot />
        {arrow}
      </Touchable>
      {/* Over the row, not in it: a screen reader wouldn't find a button inside a button. */}
      {!isSubscriber && (
        <SmallButton
          isRound
          look="filled"
          title="加入会员"
          style={styles.join}
          onPress={props.joinMember}
        />
      )}
    </View>
  );
});

/**
 * The join button lies outside the row's layout, so two styles have to make up for it. Its left
 * edge adds the row's padding, the avatar's 54 and the gap of 12, which is where texts begins.
 * aboveJoin keeps the button's height and 6 more free below the name; without that, the button
 * would cover the name.
 */
const styles = StyleSheet.create({
  row: {
    paddingVertical: 20,
    paddingLeft: space.medium,
    paddingRight: 10,
    flexDirection: 'row',
    alignItems: 'center',
  },
  texts: { flex: 1, marginLeft: GAP, gap: 6 },
  aboveJoin: { paddingBottom: SMALL_BUTTON_HEIGHT + 6 },
  join: { position: 'absolute', left: space.medium + AVATAR_SIZE + GAP, bottom: 18 },
  nameLine: { flexDirection: 'row', alignItems: 'center', gap: space.small },
  name: { flexShrink: 1, fontSize: fontSize.title, fontWeight: '600', color: colors.text },
  badge: { height: 18, paddingHorizontal: 8, justifyContent: 'center', borderRadius: 9 },
  plan: { fontSize: 10, fontWeight: '600', color: '#6b4a16' },
  totes: { fontSize: fontSize.small, color: colors.textFaint },
});
