/*
 * The complaint screen of one tote: it loads the tote, shows the guide if needed, and then the
 * overview with its sheets. A single Complaint and its sender live as long as the screen. Sheets
 * write confirmed entries into the Complaint, submitting sends it, and its result opens the
 * RatingResults screen.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useSender } from '@/common/requests/useSender';
import { Awaited } from '@/common/ui/layers/Awaited';
import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';
import { BehindModals } from '@/common/ui/layers/ModalView';
import { useLeaveQuestion } from '@/common/ui/layers/useLeaveQuestion';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Text } from '@/common/ui/text/Text';
import { useNeededAnswer } from '@/common/useNeededAnswer';
import { getReturnRoute } from '@/features/totes/kit/getReturnRoute';
import { WholeTote } from '@/features/totes/kit/WholeTote';
import { rootStores } from '@/stores';
import type { CurrentTote } from '@/stores/orders/TotesStore';
import type { Maybe } from '@/stores/records';
import { ButtonBar } from '../parts/ButtonBar';
import { look } from '../parts/look';
import { rateableOf } from '../ratingRules';
import type { RatedItem, RatedTote } from '../records';
import { Complaint } from './Complaint';
import { ComplaintOverview } from './ComplaintOverview';
import { OtherSayModal } from './OtherSayModal';
import { PanelRateServiceItem } from './PanelRateServiceItem';
import { RateServiceGuide } from './RateServiceGuide';
import { SeePanelRateServiceItem } from './SeePanelRateServiceItem';
import { Sheet } from './Sheet';

type Props = ScreenProps<'RateService'>;

const TITLE = '商品投诉';

const readTote = ({ tote }: { tote: Maybe<RatedTote> }) => tote;

export default function RateServiceContainer({ navigation, route }: Props) {
  // The screen can be opened without params. With no tote id there is nothing to load, and a plain
  // text is shown.
  const { toteId, isReturnTote = false } = route.params ?? {};
  if (toteId)
    return (
      <WholeTote id={toteId} title={TITLE}>
        {(tote) => (
          <ToteComplaint navigation={navigation} tote={tote} isReturnTote={isReturnTote} />
        )}
      </WholeTote>
    );
  return (
    <TitledScreen title={TITLE}>
      <Text style={[look.question, styles.nothing]}>你本次衣箱暂无反馈</Text>
    </TitledScreen>
  );
}

/**
 * A component of its own because its hooks need a tote, which WholeTote supplies only once it
 * renders its child.
 */
const ToteComplaint = observer(
  ({
    navigation,
    tote,
    isReturnTote,
  }: Pick<Props, 'navigation'> & { tote: CurrentTote; isReturnTote: boolean }) => {
    const { appStore, guideStore, panelStore } = rootStores;
    const sender = useSender();
    // Created once with the first tote it gets, so later versions of the tote don't reach the
    // Complaint or disturb what has been entered. Its hasContent therefore stays true after
    // filing.
    const [complaint] = useState(
      () =>
        new Complaint(tote, sender, (feedback_result) =>
          navigation.navigate('RatingResults', { feedback_result }),
        ),
    );
    // Holds the garment being complained of, "otherFeedback" for the general text, or null for no
    // sheet.
    const [sheet, setSheet] = useState<RatedItem | 'otherFeedback' | null>(null);
    // The rated items come from this query, while progress_status and other_product_feedback are
    // read from the tote prop.
    const answer = useNeededAnswer(SERVICE_TYPES.rating.QUERY_RATINGS_FOR_TOTE, readTote, {
      id: tote.id,
    });
    const items = rateableOf(answer.found?.tote_products);
    // Open as long as one garment has no complaint: with one of two reported it is open, with both
    // reported or no items at all it is closed. A scheduled return closes it in any case.
    const isOpen =
      tote.progress_status?.status !== 'scheduled_return' &&
      items.some(({ service_feedback }) => !service_feedback);

    // The isFiled check is needed because a filed complaint still has content, and leaving it
    // loses nothing.
    useLeaveQuestion(
      () => complaint.hasContent && !complaint.isFiled,
      (leave) => (
        <CustomAlertView
          message="投诉还没提交，确定离开吗？"
          cancel={{ title: '离开', type: 'normal', onClick: leave }}
          other={[{ title: '留下', type: 'highLight' }]}
        />
      ),
    );

    // What she changed while the complaint is on its way would pass for sent.
    const openSheet = (content: typeof sheet) => sender.isBusy || setSheet(content);

    // A garment that the service already has a complaint for is shown read-only through
    // panelStore. It bypasses openSheet, so it can be looked at even while the complaint is being
    // sent.
    function openItem(item: RatedItem) {
      if (!item.service_feedback) openSheet(item);
      else
        panelStore.show(
          <SeePanelRateServiceItem toteProduct={item} hidePanel={() => panelStore.hide()} />,
        );
    }

    // With content this also continues a filed complaint whose result is still due. Without
    // content, someone returning the tote goes on to the return route, and anyone else is asked to
    // choose a garment. The empty tote_rating is in a copy used just to pick the route.
    function submit() {
      if (complaint.hasContent) complaint.send();
      else if (isReturnTote)
        navigation.navigate(getReturnRoute({ ...tote, tote_rating: {} }), { toteId: tote.id });
      else appStore.showToastWithOpacity('请选择商品');
    }

    // The answer comes first, then the guide until its flag is set, then the overview. The submit
    // button exists only while the tote is open. The sheet is a sibling of the screen, which is
    // told through isCovered that something lies above it. Ids are turned into numbers because the
    // map's keys are numbers, and a text "9" wouldn't find the key 9. Once the tote has other
    // feedback, setOtherSay is left undefined and the text can't be edited.
    return (
      <>
        <BehindModals isCovered={!!sheet}>
          <TitledScreen title={TITLE} onBack={navigation.popToTop}>
            {!answer.found ? (
              <Awaited answer={answer} />
            ) : !guideStore.rateToteGuideShowed ? (
              <RateServiceGuide />
            ) : (
              <>
                <ComplaintOverview
                  tote={tote}
                  items={items}
                  complaint={complaint}
                  isOpen={isOpen}
                  onPressItem={openItem}
                  onPressOtherFeedback={() => openSheet('otherFeedback')}
                />
                {isOpen && <ButtonBar title="确认提交" sender={sender} onPress={submit} />}
              </>
            )}
          </TitledScreen>
        </BehindModals>
        {!!sheet && (
          <Sheet onClosed={() => setSheet(null)}>
            {(controls) =>
              sheet === 'otherFeedback' ? (
                <OtherSayModal
                  otherSay={complaint.otherFeedback}
                  setOtherSay={
                    tote.other_product_feedback
                      ? undefined
                      : (text) => complaint.saveOtherFeedback(text)
                  }
                  {...controls}
                />
              ) : (
                <PanelRateServiceItem
                  toteProduct={sheet}
                  rating={complaint.choices.get(Number(sheet.id))}
                  didChangeRating={(choice) => complaint.saveChoice(Number(sheet.id), choice)}
                  {...controls}
                />
              )
            }
          </Sheet>
        )}
      </>
    );
  },
);

const styles = StyleSheet.create({
  nothing: { marginTop: 40 },
});
