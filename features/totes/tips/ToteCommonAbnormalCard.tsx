/*
 * Chooses the form of a single tip by its code. Banner codes become one picture that can be
 * pressed as a whole. Other codes share a card that holds the payment bar, the return card or a
 * notice, each given the same props. The notice is the fallback, so a code that no table knows
 * still shows its message.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize } from '@/common/theme';
import { SmallButton } from '@/common/ui/buttons/SmallButton';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { TextLink } from '../parts/TextLink';
import { CARD_PADDING, toteLook } from '../parts/toteLook';
import { isReturnTip, PrevToteReturnCard } from './PrevToteReturnCard';
import { type TipProps, TipTitle } from './TipTitle';

/**
 * The label is there for screen readers, as the tip's own message isn't shown with a banner.
 * Heights belong to a picture width of 319 and are scaled together with it.
 */
const BANNERS = new Map([
  [
    'errors_first_tote_gift',
    {
      label: '首个衣箱礼物',
      height: 93,
      source: require('@/assets/images/tote_tab/first_tote_gift.webp'),
    },
  ],
  [
    'errors_tote_free_purchase_help',
    {
      label: '了解vav',
      height: 84,
      source: require('@/assets/images/tote_tab/free_purchase_banner.webp'),
    },
  ],
]);

/**
 * An entry with a button is drawn without the info icon, one without a button gets the icon. A
 * code that gains a button here also needs a branch in `follow` of `ToteStateTips`, or pressing it
 * does nothing.
 */
const NOTICES = new Map([
  ['errors_subscription_disabled', { title: '会员已过期', button: '立即续费' }],
  ['errors_subscription_on_hold', { title: '会员期暂停中' }],
  ['error_subscription_requesting_resume', { title: '已申请恢复会员期' }],
  ['errors_subscription_hold_pending', { title: '已申请暂停会员期' }],
]);

/** One tip, in the form that its code asks for. */
export function ToteCommonAbnormalCard(props: TipProps) {
  const { code, onClick } = props;
  const banner = BANNERS.get(code);
  if (banner) {
    return (
      <Touchable
        aria-label={banner.label}
        style={[toteLook.card, styles.card, styles.frame]}
        onPress={onClick}
      >
        <AppImage
          source={banner.source}
          style={{ width: scaleSize(319), height: scaleSize(banner.height) }}
        />
      </Touchable>
    );
  }

  // This holds a component, not an element, so the card below is written once for all three. Their
  // codes don't overlap, and the order of the tests doesn't matter.
  const Content =
    code === 'errors_need_payment'
      ? CreditAccountBar
      : isReturnTip(code)
        ? PrevToteReturnCard
        : Notice;
  return (
    <View testID="tote-tip" style={[toteLook.card, styles.card]}>
      <Content {...props} />
    </View>
  );
}

/**
 * The text takes the width that the link leaves. Only the link can be pressed, unlike a banner.
 */
function CreditAccountBar({ message, onClick }: TipProps) {
  return (
    <View style={styles.row}>
      <Text style={styles.debt}>{message}</Text>
      <TextLink title="去付款" isAccented reach={20} onPress={onClick} />
    </View>
  );
}

function Notice({ code, message, onClick }: TipProps) {
  // An unknown code falls back to an empty object, which leaves title and button undefined and
  // only the message to show.
  const { title, button } = NOTICES.get(code) ?? {};
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        {!!title && <TipTitle title={title} hasIcon={!button} />}
        {!!message && <Text style={toteLook.note}>{message}</Text>}
      </View>
      {!!button && <SmallButton title={button} look="filled" onPress={onClick} />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 16, padding: CARD_PADDING },
  frame: { alignItems: 'center', padding: scaleSize(11), borderWidth: 1, borderColor: colors.wash },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 6 },
  debt: { flex: 1, fontSize: fontSize.body, lineHeight: 20, color: colors.text },
});
