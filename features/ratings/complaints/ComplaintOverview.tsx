/*
 * Draws the garments of a tote as tiles, with a badge on each one complained of, and below them
 * the row for other feedback. It combines what the service has stored, from the tote and the
 * items, with what the complaint still holds. Presses are handed to the parent, and nothing is
 * changed here.
 */
import { observer } from 'mobx-react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Icon } from '@/common/ui/pictures/Icon';
import { Text } from '@/common/ui/text/Text';
import { touchSlop } from '@/platform/gestures/touchSlop';
import type { CurrentTote } from '@/stores/orders/TotesStore';
import { ItemPhoto, tileGrid } from '../parts/ItemPhoto';
import { look } from '../parts/look';
import type { RatedItem } from '../records';
import type { Complaint } from './Complaint';

interface Props {
  tote: CurrentTote;
  items: readonly RatedItem[];
  complaint: Complaint;
  /**
   * While false, a garment without stored feedback can't be pressed, the row shows only if the
   * tote has other feedback, and a note points to customer service.
   */
  isOpen: boolean;
  onPressItem(item: RatedItem): void;
  onPressOtherFeedback(): void;
}

/**
 * As an observer it redraws when a choice is saved or the complaint becomes filed, because it
 * reads choices, isFiled and otherFeedback while rendering.
 */
export const ComplaintOverview = observer(({ tote, items, complaint, isOpen, ...props }: Props) => {
  const hasComplained = tote.tote_products?.some(({ service_feedback }) => service_feedback);
  // Shown only when the tote is closed. A tote without a garment list gets the second text, as for
  // no feedback.
  const closedHeading = hasComplained ? '我们会尽快核查你所投诉的商品问题' : '你本次衣箱暂无反馈';

  // A saved garment reads "待提交" until the complaint is filed, then "已投诉". If 9 is filed and 10 is
  // saved afterwards, both read "待提交" unless their items carry service_feedback, because saving
  // clears the filed state for the whole complaint. The other feedback counts as submitted either
  // when the complaint is filed or when its text equals the one stored in the tote. The veil comes
  // before the badge, so that the badge is drawn above it and isn't faded.
  return (
    <ScrollView>
      <Text role="heading" style={[look.question, styles.heading]}>
        {isOpen ? '请选择要投诉的商品' : closedHeading}
      </Text>
      <View style={tileGrid}>
        {items.map((item) => (
          <Touchable
            key={item.id}
            testID="complaint-item"
            disabled={!isOpen && !item.service_feedback}
            onPress={() => props.onPressItem(item)}
          >
            <ItemPhoto item={item} size="tile">
              {!!item.service_feedback && <View style={[StyleSheet.absoluteFill, styles.veil]} />}
              {(!!item.service_feedback || complaint.choices.has(Number(item.id))) && (
                <Text style={styles.badge}>
                  {item.service_feedback || complaint.isFiled ? '已投诉' : '待提交'}
                </Text>
              )}
            </ItemPhoto>
          </Touchable>
        ))}
      </View>
      {(isOpen || !!tote.other_product_feedback) && (
        <Touchable
          {...touchSlop(20)}
          style={[look.row, styles.other]}
          onPress={props.onPressOtherFeedback}
        >
          <Text style={look.text}>
            {!complaint.otherFeedback
              ? '我还有其他反馈'
              : complaint.isFiled || complaint.otherFeedback === tote.other_product_feedback
                ? '已提交其他反馈'
                : '已填写其他反馈，待提交'}
          </Text>
          <Icon name="arrow-forward" size={14} color={colors.textFaint} />
        </Touchable>
      )}
      {!isOpen && (
        <View style={[look.greyBox, styles.closed]}>
          <Text style={[look.note, look.centred]}>如需反馈更多商品问题，请联系客服</Text>
        </View>
      )}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  heading: { marginTop: 40, marginBottom: 32 },
  veil: { backgroundColor: 'rgba(255, 255, 255, 0.5)' },
  badge: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    fontSize: 11,
    lineHeight: 22,
    textAlign: 'center',
    color: colors.white,
    backgroundColor: colors.accent,
  },
  other: { alignSelf: 'center', marginTop: 40 },
  closed: { margin: space.large, marginTop: 32 },
});
