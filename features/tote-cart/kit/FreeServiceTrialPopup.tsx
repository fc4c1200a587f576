/*
 * Shows a dialog made of one remote picture with blank touch areas laid over it, which either
 * offers the trial or, with usedTrial, invites her to the service. Taking the trial sends a
 * request: once granted, the success card replaces the dialog inside the same modal, and a refusal
 * closes it. The ways out go through closeModal, which is handed whatever is to follow.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { sendInPassing } from '@/common/requests/inPassing';
import { useSender } from '@/common/requests/useSender';
import { colors, fontSize, radius } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Backdrop } from '@/common/ui/layers/Backdrop';
import { useCloseModal } from '@/common/ui/layers/useCloseModal';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { freeServiceChanged } from '@/features/payments/kit/accountQueries';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import { askToteCart } from './changeCart';
import { FreeServiceTrialSuccess } from './FreeServiceTrialSuccess';

interface Props {
  navigation: { navigate(route: 'OpenFreeService' | 'ShoppingCar'): void };
  /** The picture carries the dialog's look and the faces of its buttons. */
  data: { image_url?: Maybe<string> };
  /** She has had her trial, and is invited to the service itself. */
  usedTrial?: boolean;
  /** Opened while she books a return. */
  fromTote?: boolean;
  /** She closed an invitation without taking the trial. */
  onClose?(): void;
}

/**
 * Gives the number as text to be put into sentences: '1' for the type named
 * FreeServiceEnjoyLightly, '2' for any other. Without a type it is blank, and the sentences go
 * without a number.
 */
function getSlotCount() {
  const type = rootStores.currentCustomerStore.subscription?.subscription_type?.free_service_type;
  if (!type) return '';
  return type.name === 'FreeServiceEnjoyLightly' ? '1' : '2';
}

// A lost mark only shows the dialog once more.
const markSeen = () => sendInPassing(SERVICE_TYPES.freeService.POPUP_USED_FREE_SERVICE_TRIAL, {});

/** Offers a trial of the free selection. For the modal layer. */
export function FreeServiceTrialPopup({ navigation, data, usedTrial, fromTote, onClose }: Props) {
  const [isGranted, setIsGranted] = useState(false);
  // The texts are placed to fit the picture, so they wait for it; before that they would float on
  // the bare backdrop.
  const [hasPicture, setHasPicture] = useState(false);
  const closeModal = useCloseModal();
  const sender = useSender();
  const count = getSlotCount();

  useEffect(() => {
    // Just the trial offer counts as shown here; an invitation to the service sends no such event.
    if (!usedTrial) {
      AnalyticsTracker.onEvent({ id: 'free_service_trial_popup', label: 'raz试用弹框出现' });
    }
  }, [usedTrial]);

  function takeTrial() {
    // A second tap during the request would otherwise count another click and send the trial
    // again.
    if (sender.isBusy) return;
    AnalyticsTracker.onEvent({ id: 'free_service_trial_popup_click', label: 'raz试用弹框点击' });
    sender.mutate(
      SERVICE_TYPES.freeService.USE_FREE_SERVICE_TRIAL,
      {},
      {
        // Judges by the tote cart itself: the trial is done if the cart has with_free_service, and
        // a missing cart counts as not done.
        isDone: async () => !!(await askToteCart())?.with_free_service,
        onDone() {
          // The modal stays open; the next render shows the success card in it.
          setIsGranted(true);
          freeServiceChanged();
        },
        // The dialog closes even when there are no words to show, and the popup is marked as seen
        // either way.
        onRefusal(words) {
          closeModal();
          if (words) rootStores.appStore.showToastWithOpacity(words);
          markSeen();
        },
      },
    );
  }

  const openService = () =>
    closeModal(() => {
      navigation.navigate('OpenFreeService');
      markSeen();
    });
  // Closing an invitation to the service marks it as seen. Closing a trial offer calls onClose
  // instead, which may be absent. A picture that fails to load differs for the invitation: it
  // closes without the mark, so it may show again.
  const close = () => closeModal(usedTrial ? markSeen : onClose);

  if (isGranted) {
    // If she came from booking a return, the button takes her on to the tote once the card closes;
    // otherwise it just closes.
    const goOn = () => closeModal(fromTote ? () => navigation.navigate('ShoppingCar') : null);
    return <FreeServiceTrialSuccess count={count} fromTote={fromTote} onPress={goOn} />;
  }

  // With fromTote the picture carries the list of benefits. Without it a trial offer gets the pill
  // with the slot count, and an invitation gets no text. Both touch areas are there from the
  // start, before the picture has loaded.
  return (
    <Backdrop opacity={0.75}>
      <View style={styles.frame}>
        <AppImage
          source={{ uri: data.image_url }}
          useRNImage
          style={styles.picture}
          onLoad={() => setHasPicture(true)}
          // Without the picture she would see no way out.
          onError={() => closeModal(usedTrial ? null : onClose)}
        />
        {hasPicture && fromTote && <Benefits count={count} />}
        {hasPicture && !fromTote && !usedTrial && (
          <View style={styles.pill}>
            <Text style={styles.pillText}>
              免费添加<Text style={styles.count}>{count}</Text>个衣位
            </Text>
          </View>
        )}
        <Touchable aria-label="close alert" style={styles.close} onPress={close} />
        <Touchable
          aria-label="confirm button"
          style={styles.confirm}
          onPress={usedTrial ? openService : takeTrial}
        />
      </View>
    </Backdrop>
  );
}

function Benefits({ count }: { count: string }) {
  // Numbered 1 to 3 by their place, and keyed by their own words, so no two may read alike.
  const lines = [
    '收到新衣箱后再归还旧衣箱',
    `下单衣箱可多选${count}件作为备选`,
    '试穿不满意退回获得奖励金',
  ];
  return (
    <View style={styles.benefits}>
      {lines.map((line, place) => (
        <View key={line} style={styles.benefit}>
          <Text style={styles.number}>{place + 1}</Text>
          <Text style={styles.line}>{line}</Text>
        </View>
      ))}
    </View>
  );
}

// Android takes no touches outside a view's parent, so the frame holds the close area's overhang.
const OVERHANG = { top: 27, side: 13 };

/**
 * The padding pushes the picture down by OVERHANG.top, so places on it are written as that plus an
 * offset: the pill's top is 27 + 115 = 142 in the frame, 115 down the picture. From the frame's
 * bottom the confirm area reaches from 77 to 117 and the benefits begin at 120, so a change to one
 * has to leave the other its room.
 */
const styles = StyleSheet.create({
  frame: { alignItems: 'center', paddingVertical: OVERHANG.top, paddingHorizontal: OVERHANG.side },
  picture: { width: 267, height: 338, borderRadius: radius.large },
  close: { position: 'absolute', top: 0, right: 0, width: scaleSize(60), height: scaleSize(60) },
  confirm: { position: 'absolute', bottom: OVERHANG.top + 50, width: 178, height: 40 },
  pill: {
    position: 'absolute',
    top: OVERHANG.top + 115,
    width: 156,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.white,
  },
  pillText: { fontSize: 13, letterSpacing: 1, color: colors.white },
  count: { fontWeight: '700', color: '#fff2a8' },
  benefits: { position: 'absolute', bottom: OVERHANG.top + 93, gap: 8, paddingBottom: 10 },
  benefit: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  number: {
    width: 16,
    height: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.accent,
    fontSize: 10,
    lineHeight: 14,
    color: colors.accent,
    textAlign: 'center',
  },
  line: { fontSize: fontSize.small, color: colors.textSoft },
});
