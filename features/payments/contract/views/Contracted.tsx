/*
 * Shows a member with a contract her renewal terms, the benefits and the way to cancel. The terms
 * come from the store, the benefits and the agreement from the texts passed in, and both actions
 * are handed back to the parent. As an observer it redraws when the subscription changes.
 */
import { observer } from 'mobx-react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { Button } from '@/common/ui/buttons/Button';
import { SettingRow } from '@/common/ui/buttons/SettingRow';
import { Text } from '@/common/ui/text/Text';
import { rootStores } from '@/stores';
import type { ContractTexts } from '../contractTexts';
import { getRenewalDate } from '../getRenewalDate';
import { Segments } from '../Segments';
import { Bubble } from './Bubble';

interface Props {
  /**
   * Already loaded by the parent. Parts that the document lacks are empty or null here, and their
   * sections are left out.
   */
  texts: ContractTexts;
  openAgreement(): void;
  onCancel(): void;
}

export const Contracted = observer(({ texts, openAgreement, onCancel }: Props) => {
  const { subscription } = rootStores.currentCustomerStore;
  // Pairs of caption and value; the captions also serve as keys, so they must differ. Missing data
  // leaves a blank, not an error: without a price only the unit shows, and without a billing date
  // the renewal date is empty. A new-kind subscription billed on 2021-03-01 shows 2021.02.27.
  const terms = [
    ['每次续费金额', `${subscription?.subscription_type?.auto_renew_price_per_month ?? ''}/月`],
    ['支付方式', '微信免密支付'],
    ['预计续费时间', getRenewalDate(subscription)],
  ];

  // The bubble's pointer is 10 wide and shifted left by 5, so pointerAt 28 puts its centre 28 from
  // the bubble's left edge, under the first term. The agreement row appears only when the document
  // gives a url, as the agreement is null otherwise.
  return (
    <ScrollView>
      <View style={styles.section}>
        <View style={styles.row}>
          <Text style={styles.headline}>已开通免密支付</Text>
          <Button isOutlined title="取消" style={styles.cancel} onPress={onCancel} />
        </View>
        <View style={[styles.row, styles.terms]}>
          {terms.map(([caption, value]) => (
            <View key={caption} style={styles.term}>
              <Text style={styles.caption}>{caption}</Text>
              <Text style={styles.value}>{value}</Text>
            </View>
          ))}
        </View>
        <Bubble pointerAt={28}>
          <Text style={styles.caption}>*如有优惠券和奖励金将会自动抵扣</Text>
        </Bubble>
      </View>
      {texts.renewalWelfare.length > 0 && (
        <View style={styles.section}>
          <Text style={styles.value}>自动续费福利</Text>
          {texts.renewalWelfare.map((line, place) => (
            <Segments key={place} segments={line} />
          ))}
        </View>
      )}
      {texts.agreement && <SettingRow leftStr="免密支付服务协议" onPress={openAgreement} />}
    </ScrollView>
  );
});

/**
 * The thick bottom border of a section serves as the grey band between it and what follows.
 */
const styles = StyleSheet.create({
  section: { gap: space.small, padding: 20, borderBottomWidth: 8, borderColor: colors.wash },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  headline: { fontSize: fontSize.title, fontWeight: '600', color: colors.text },
  cancel: { minWidth: 0, height: 30, paddingHorizontal: 18, borderRadius: 15 },
  terms: { marginTop: space.medium },
  term: { gap: 6 },
  caption: { fontSize: fontSize.small, color: colors.textFaint },
  value: { fontSize: 15, fontWeight: '600', color: colors.text },
});
