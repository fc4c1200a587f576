/*
 * Lets her pick one wallet entry and confirm it. A tap on an entry only changes the local choice;
 * the caller hears of it through `onUse` when the foot button is pressed.
 */
import { useState } from 'react';
import type { Sender } from '@/common/requests/Sender';
import { CouponCard } from '@/features/payments/kit/coupons/CouponCard';
import { CouponTail } from '@/features/payments/kit/coupons/CouponTail';
import type { Maybe } from '@/stores/records';
import { FootButton } from '../FootButton';
import { CouponList } from './CouponList';
import { SalesCodeCouponItem } from './SalesCodeCouponItem';
import type { WalletEntry } from './WalletEntry';

/**
 * Entries with these type names are drawn as code items, the rest as coupon cards.
 */
const PREVIEW_CODES = ['SalesCodeType', 'ReferralCodeType'];

interface Props {
  entries: readonly WalletEntry[];
  /** Chosen as the screen opens. */
  first: Maybe<WalletEntry>;
  sender?: Sender;
  onUse(entry: WalletEntry): void;
}

export function CouponChooser({ entries, first, sender, onUse }: Props) {
  // `first` only sets the starting choice; a later change of the prop does not move it.
  const [chosen, setChosen] = useState(first);

  const renderEntry = (entry: WalletEntry) =>
    PREVIEW_CODES.includes(entry.__typename ?? '') ? (
      <SalesCodeCouponItem
        item={entry}
        isChosen={chosen?.__typename === entry.__typename}
        onPress={setChosen}
      />
    ) : (
      <CouponCard
        item={entry}
        onPress={setChosen}
        renderTailContainer={() => (
          <CouponTail isUse item={entry} nowPromoCode={chosen} onPress={setChosen} />
        )}
      />
    );

  // Without a choice there is no button, so `onUse` is never called with null.
  return (
    <>
      <CouponList entries={entries} renderEntry={renderEntry} />
      {!!chosen && <FootButton title="确定使用" sender={sender} onPress={() => onUse(chosen)} />}
    </>
  );
}
