/*
 * Collects height, weight and bust, saves them and queues the sizer before it closes. What she
 * picks lies over her stored style and reaches the store's side only through `save`. The same
 * picks can be corrected on `OnlyStyle`, which receives them as a route parameter and reports back
 * through `pick`, so both screens work on one set of values.
 */
import { observer } from 'mobx-react';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useSender } from '@/common/requests/useSender';
import { colors } from '@/common/theme';
import { ActionBar, ActionButton } from '@/common/ui/buttons/ActionBar';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';
import { Icon } from '@/common/ui/pictures/Icon';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Text } from '@/common/ui/text/Text';
import { rootStores } from '@/stores';
import { ProfileScroll } from '../kit/ProfileScroll';
import { queueSizer, saveMeasures } from '../kit/profileService';
import { StepTitle } from '../kit/StepTitle';
import type { BasicSizes } from '../routes';
import { PickerField } from './PickerField';
import { braWheel, MEASURE_FIELDS, measureWheel } from './profileWheels';
import { basicSizeFields, toWholeMeasures } from './sizeFields';
import { useOnClose } from './useOnClose';

/** The three things without which no size can be recommended. */
export default observer(function BasicSizeContainer({
  navigation,
  route,
}: ScreenProps<'BasicSize'>) {
  const { isRecommend, onRefreshSizeChart } = route.params ?? {};
  const { currentCustomerStore, modalStore } = rootStores;
  const [picks, setPicks] = useState<BasicSizes>({});
  // Merges into the earlier picks, so a new weight leaves a height picked before it in place.
  // `OnlyStyle` may call it while this screen lies beneath.
  const pick = (picked: BasicSizes) => setPicks((earlier) => ({ ...earlier, ...picked }));
  // The order matters: a pick must win over the stored value of the same field.
  const shown = { ...currentCustomerStore.style, ...picks };
  const { bra_size, cup_size } = shown;
  const sender = useSender();
  // A ref, so that the callback at closing reads the latest value and setting it draws nothing.
  const hasSaved = useRef(false);
  useOnClose(() => hasSaved.current && onRefreshSizeChart?.());

  function save() {
    const measures = toWholeMeasures(shown);
    // The band and the cup are needed together; either one missing ends in the alert, and nothing
    // is sent.
    if (!measures || !bra_size || !cup_size) {
      return modalStore.show(
        <CustomAlertView message="请先填写身高，体重，胸围" cancel={{ title: '好' }} />,
      );
    }
    const saveAndReckon = async () => {
      const fields = basicSizeFields(currentCustomerStore.style, measures, { bra_size, cup_size });
      // Without fields to save the request is left out, but the sizer is still queued, so the
      // button also works with nothing to save.
      if (fields) {
        await saveMeasures(fields);
        // Set before the sizer is queued: if that fails, the measures are saved all the same, and
        // closing must still refresh the size chart.
        hasSaved.current = true;
      }
      await queueSizer();
    };
    // She goes back only when both requests have succeeded; a failure of the first also keeps the
    // second from starting.
    sender.run(saveAndReckon, { onDone: navigation.goBack });
  }

  function fillInMore() {
    // `picks` is a copy of the moment, taken along so that unsaved values show there too. Later
    // corrections return through `onPick`.
    navigation.navigate('OnlyStyle', {
      singlePage: true,
      picks,
      onPick: pick,
      onRefreshSizeChart,
    });
  }

  return (
    <TitledScreen hasBottomLine={false}>
      <ProfileScroll>
        <StepTitle titleText="尺码" />
        {MEASURE_FIELDS.map(({ key, title, unit, wheel }) => (
          <PickerField
            key={key}
            title={title}
            unit={unit}
            disabled={sender.isBusy}
            {...measureWheel(wheel, shown[key])}
            onConfirm={([value]) => pick({ [key]: Number(value) })}
          />
        ))}
        <PickerField
          title="胸围"
          disabled={sender.isBusy}
          {...braWheel(bra_size, cup_size)}
          onConfirm={([band, cup]) => pick({ bra_size: Number(band), cup_size: String(cup) })}
        />
        <Touchable style={styles.link} onPress={fillInMore}>
          <Text style={styles.linkText}>填写更多个人数据</Text>
          <Icon name="arrow-forward" size={14} color={colors.accent} />
        </Touchable>
      </ProfileScroll>
      <ActionBar>
        <ActionButton title={isRecommend ? '立即推荐' : '保存'} sender={sender} onPress={save} />
      </ActionBar>
    </TitledScreen>
  );
});

const styles = StyleSheet.create({
  link: { height: 44, alignSelf: 'center', flexDirection: 'row', alignItems: 'center', gap: 2 },
  linkText: { fontSize: 13, color: colors.accent },
});
