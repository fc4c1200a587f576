/*
 * Turns a hint into its dialog and ties the buttons to the ways on that the caller hands over.
 * Nothing is returned by these dialogs themselves: they call `goOn`, take the detour of
 * `declineRenewal`, or navigate elsewhere and leave the return undone.
 */
import { StyleSheet } from 'react-native';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { colors } from '@/common/theme';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { FreeServiceTrialPopup } from '@/features/tote-cart/kit/FreeServiceTrialPopup';
import { rootStores } from '@/stores';
import type { CurrentTote } from '@/stores/orders/TotesStore';
import { mainButton, plainButton, showAlert, showChoice } from '../../parts/alerts';
import type { ReturnHint } from './chooseReturnHint';

interface Ways {
  navigation: AppNavigation;
  /** On into the return: of the tote that she chose, unless another is given. */
  goOn(tote?: CurrentTote): void;
  /**
   * May lead through the quiz page first. The return then opens once the quiz is finished, or
   * directly if there is no address to show.
   */
  declineRenewal(): void;
}

export function showReturnHint(hint: ReturnHint, { navigation, goOn, declineRenewal }: Ways) {
  // Shared by the hints that merely ask for confirmation. Cancelling them starts no return.
  const areYouSure = { cancel: mainButton('取消'), other: [mainButton('确定', goOn)] };

  function openFreeService() {
    navigation.navigate('OpenFreeService');
    AnalyticsTracker.onEvent({ id: 'freeservice_suitcase_reservation' });
  }

  // A new name in `ReturnHint` needs a case here. The caller leaves it to this function to go on,
  // so without a case the tap would do nothing.
  switch (hint.name) {
    case 'trial':
      // Closing the popup counts as going on with the return.
      return rootStores.modalStore.show(
        <FreeServiceTrialPopup
          navigation={navigation}
          data={{ image_url: hint.picture }}
          fromTote
          onClose={() => goOn()}
        />,
      );
    // The one hint that swaps the tote: agreeing opens the return of the older one, not of the one
    // she chose.
    case 'olderFirst':
      return showChoice('你当前持有两个衣箱，请先预约归还上个衣箱', '去归还', () =>
        goOn(hint.older),
      );
    case 'plentyOfTime':
      return showAlert({
        messageComponent: (
          <Text style={styles.paragraph}>
            你的会员有效期还有<Text style={styles.bold}>{hint.days}天</Text>，当前剩余
            <Text style={styles.bold}>{hint.totesLeft}个</Text>衣箱，确定现在预约归还吗
          </Text>
        ),
        ...areYouSure,
      });
    case 'mayOrderFirst':
      return showAlert({
        message: '你已开通raz，可先下单新衣箱并\n等收到后再预约归还，确定要提前归还吗',
        ...areYouSure,
      });
    // Here the plain button carries on with the return, while the main one leaves for the free
    // selection. The appearance is reported once the dialog has been asked for.
    case 'offerFreeService':
      showAlert({
        message: '现在开通raz，可先下单新衣箱并\n等收到后再预约归还',
        cancel: plainButton('继续归还', goOn),
        other: [mainButton('去开通', openFreeService)],
      });
      return AnalyticsTracker.onEvent({
        id: 'freeservice_appearance',
        attributes: { scene: '衣箱页预约归还对话框入口出现' },
      });
    // Declining isn't cancelling: it still ends in the return, by way of `declineRenewal`.
    case 'renew':
      return showAlert({
        message: '你已无剩余衣箱，现在续费可立即\n增加新衣箱，会员期可累积使用',
        cancel: plainButton('暂不续费', declineRenewal),
        other: [
          mainButton('立即续费', () =>
            navigation.navigate('JoinMember', { successRoute: 'Totes' }),
          ),
        ],
      });
    case 'newerUnderWay':
      return showAlert({
        message: '你可收到新衣箱后再预约归还，\n确定要提前归还吗',
        ...areYouSure,
      });
  }
}

const styles = StyleSheet.create({
  paragraph: {
    marginHorizontal: 10,
    marginVertical: scaleSize(26),
    fontSize: scaleSize(14),
    lineHeight: scaleSize(24),
    letterSpacing: 0.4,
    textAlign: 'center',
    color: colors.textSoft,
  },
  bold: { fontWeight: '700', color: colors.text },
});
