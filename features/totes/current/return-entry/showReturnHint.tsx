import { StyleSheet } from 'react-native';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { colors } from '@/common/theme';
import { CustomAlertView, type CustomAlertViewProps } from '@/common/ui/layers/CustomAlertView';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { FreeServiceTrialPopup } from '@/features/tote-cart/kit/FreeServiceTrialPopup';
import { rootStores } from '@/stores';
import type { CurrentTote } from '@/stores/orders/TotesStore';
import type { ReturnHint } from './chooseReturnHint';

interface Ways {
  navigation: AppNavigation;
  /** On into the return: of the tote that she chose, unless another is given. */
  goOn(tote?: CurrentTote): void;
  declineRenewal(): void;
}

type Choice = [title: string, onClick?: () => void];

const choices = ([left, onLeft]: Choice, [right, onRight]: Choice): CustomAlertViewProps => ({
  cancel: { title: left, type: 'normal', onClick: onLeft },
  other: [{ title: right, type: 'highLight', onClick: onRight }],
});

function dialogOf(hint: Exclude<ReturnHint, { name: 'trial' }>, ways: Ways): CustomAlertViewProps {
  const { navigation, goOn, declineRenewal } = ways;
  const areYouSure: CustomAlertViewProps = {
    cancel: { title: '取消', type: 'highLight' },
    other: [{ title: '确定', type: 'highLight', onClick: goOn }],
  };
  const openFreeService = () => {
    navigation.navigate('OpenFreeService');
    AnalyticsTracker.onEvent({ id: 'freeservice_suitcase_reservation' });
  };
  const renew = () => navigation.navigate('JoinMember', { successRoute: 'Totes' });

  switch (hint.name) {
    case 'olderFirst':
      return {
        message: '你当前持有两个衣箱，请先预约归还上个衣箱',
        ...choices(['取消'], ['去归还', () => goOn(hint.older)]),
      };
    case 'plentyOfTime':
      return {
        messageComponent: (
          <Text style={styles.paragraph}>
            你的会员有效期还有<Text style={styles.bold}>{hint.days}天</Text>，当前剩余
            <Text style={styles.bold}>{hint.totesLeft}个</Text>衣箱，确定现在预约归还吗
          </Text>
        ),
        ...areYouSure,
      };
    case 'mayOrderFirst':
      return {
        message: '你已开通raz，可先下单新衣箱并\n等收到后再预约归还，确定要提前归还吗',
        ...areYouSure,
      };
    case 'offerFreeService':
      return {
        message: '现在开通raz，可先下单新衣箱并\n等收到后再预约归还',
        ...choices(['继续归还', goOn], ['去开通', openFreeService]),
      };
    case 'renew':
      return {
        message: '你已无剩余衣箱，现在续费可立即\n增加新衣箱，会员期可累积使用',
        ...choices(['暂不续费', declineRenewal], ['立即续费', renew]),
      };
    case 'newerUnderWay':
      return { message: '你可收到新衣箱后再预约归还，\n确定要提前归还吗', ...areYouSure };
  }
}

export function showReturnHint(hint: ReturnHint, ways: Ways) {
  const { modalStore } = rootStores;
  if (hint.name === 'trial') {
    modalStore.show(
      <FreeServiceTrialPopup
        navigation={ways.navigation}
        data={{ image_url: hint.picture }}
        fromTote
        onClose={() => ways.goOn()}
      />,
    );
    return;
  }
  modalStore.show(<CustomAlertView {...dialogOf(hint, ways)} />);
  if (hint.name === 'offerFreeService') {
    const attributes = { scene: '衣箱页预约归还对话框入口出现' };
    AnalyticsTracker.onEvent({ id: 'freeservice_appearance', attributes });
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
