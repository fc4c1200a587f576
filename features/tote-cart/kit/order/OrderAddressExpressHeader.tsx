/*
 * Shows the receiver's address and, if asked to, the way of delivery, each in a row above a
 * striped picture. What it shows comes in through its props and a tap only calls back, so the
 * screen that uses it decides what opens. Both rows follow one rule: without a handler a row is
 * disabled and its arrow turns transparent. That is how a missing `selectAddress` and `locked`
 * take effect.
 */
import { observer } from 'mobx-react';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Line } from '@/common/ui/Line';
import { Spinner } from '@/common/ui/motion/Spinner';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import { isValidCustomerName } from '@/common/validators';
import type { LocalShippingAddress } from '@/stores/customer/ShippingAddressRecord';
import type { Maybe } from '@/stores/records';
import { REAL_NAME_NOTICE } from '../addresses/addressForm';
import { WarningLine } from '../WarningLine';
import type { ExpressOption } from './ExpressOption';
import { ExpressTags } from './ExpressTags';

interface Props {
  /**
   * It counts as chosen only when `address_1` has text. An address without it gets the prompt to
   * choose one, even if a name is there.
   */
  shippingAddress?: Maybe<LocalShippingAddress>;
  /** Without it the address can't be changed. */
  selectAddress?(): void;
  /**
   * Unless it is true the whole delivery row is left out, and the other express props have no
   * effect.
   */
  showExpress?: boolean;
  /**
   * Goes before `isExpressLoading`: a known option stays on show while another load runs, and the
   * spinner appears only when there is none.
   */
  currentExpress?: Maybe<ExpressOption>;
  isExpressLoading?: boolean;
  predictDuration?: Maybe<string>;
  /** The express can't be changed. */
  locked?: boolean;
  /**
   * Left out, it disables the delivery row just as `locked` does.
   */
  showSelectExpressAlert?(): void;
}

/** The top of an order screen: where the parcel goes, and how. */
export const OrderAddressExpressHeader = observer((props: Props) => {
  // The fields of the address and the option are read inside the observer, so where they are
  // observable a change to them draws the header again.
  const { shippingAddress: address, currentExpress: express } = props;
  // The parts of the address are joined without a separator. `join` turns a null or undefined part
  // into an empty text, so a missing district leaves no trace. A name that fails the check only
  // adds a warning below the address; the row can still be tapped.
  return (
    <View>
      <Row onPress={props.selectAddress}>
        {address?.address_1 ? (
          <View style={styles.address}>
            <Text numberOfLines={1} style={styles.receiver}>
              {address.full_name} {address.telephone}
            </Text>
            <Text style={styles.place}>
              {[address.state, address.city, address.district, address.address_1].join('')}
            </Text>
            {!isValidCustomerName(address.full_name) && <WarningLine text={REAL_NAME_NOTICE} />}
          </View>
        ) : (
          <>
            <Text style={styles.label}>收件地址</Text>
            <Text style={styles.prompt}>选择收件地址</Text>
          </>
        )}
      </Row>
      {props.showExpress && (
        <Row hasLine onPress={props.locked ? undefined : props.showSelectExpressAlert}>
          <Text style={styles.label}>配送方式</Text>
          {express ? (
            <View style={styles.express}>
              <View style={styles.option}>
                <ExpressTags tags={express.btn_tags} borderWidth={StyleSheet.hairlineWidth} />
                <Text style={styles.title}>{express.express_title}</Text>
              </View>
              {/* It comes later: its line keeps the others in place. */}
              <Text style={styles.when}>{props.predictDuration || ' '}</Text>
            </View>
          ) : props.isExpressLoading ? (
            <Spinner type="circle" size={16} color={colors.textFaint} />
          ) : (
            <Text style={styles.prompt}>选择配送方式</Text>
          )}
        </Row>
      )}
      <AppImage
        source={require('@/assets/images/tote_cart/airmail_stripe.svg')}
        description=""
        resizeMode="stretch"
        style={styles.stripe}
      />
    </View>
  );
});

type RowProps = PropsWithChildren<{ hasLine?: boolean; onPress?(): void }>;

function Row({ hasLine, onPress, children }: RowProps) {
  return (
    <Touchable disabled={!onPress} style={[styles.row, hasLine && styles.line]} onPress={onPress}>
      {hasLine && <Line at="top" />}
      {children}
      {/* It keeps its room while she pays, so that the texts stay. */}
      <Icon name="arrow-forward" size={16} color={onPress ? colors.textFaint : 'transparent'} />
    </Touchable>
  );
}

/**
 * `label` grows and so pushes the value and the arrow to the right edge, while `express` may
 * shrink, so that a long option title gives way to the arrow. `line` adds the hairline's own width
 * to the top padding of 12, so the text keeps its distance from the line drawn there.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 68,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginHorizontal: space.medium,
    paddingVertical: 12,
  },
  line: { paddingTop: 12 + StyleSheet.hairlineWidth },
  address: { flex: 1, gap: 6, paddingVertical: 6 },
  receiver: { fontSize: fontSize.large, fontWeight: '600', color: colors.text },
  place: { fontSize: 13, lineHeight: 20, color: colors.textSoft },
  label: { flexGrow: 1, fontSize: fontSize.body, color: colors.text },
  prompt: { fontSize: fontSize.body, color: '#bbb' },
  express: { flexShrink: 1, alignItems: 'flex-end', gap: 4 },
  option: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { flexShrink: 1, fontSize: fontSize.body, color: colors.text },
  when: { fontSize: fontSize.small, color: colors.textFaint },
  stripe: { height: 3 },
});
