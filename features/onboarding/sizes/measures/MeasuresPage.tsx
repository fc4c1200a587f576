import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { Sender } from '@/common/requests/Sender';
import { ActionBar, ActionButton } from '@/common/ui/buttons/ActionBar';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { rootStores } from '@/stores';
import { BODY_SIZE, type MeasureKey } from '@/stores/style/BODY_SIZE';
import { SHAPELARGE } from '@/stores/style/bodyShapes';
import { ProfileScroll } from '../../kit/ProfileScroll';
import { StepTitle } from '../../kit/StepTitle';
import type { HeightAndWeight } from '../../routes';
import { MEASURE_FIELDS, measureWheel } from '../profileWheels';
import { SizeCard, SizePicker } from './MeasureRows';
import type { MeasuresTexts } from './measuresTexts';

const FROM_TOP_DOWN: MeasureKey[] = [
  'shoulder_size',
  'bust_size_number',
  'waist_size',
  'hip_size_inches',
  'inseam',
];

interface Props extends MeasuresTexts {
  shown: HeightAndWeight;
  onPick(picked: HeightAndWeight): void;
  /** What the editors' hints rest on, in place of her stored height and weight. */
  hintBasis?: HeightAndWeight;
  hasTape: boolean;
  isNextDisabled?: boolean;
  sender?: Sender;
  onNext(): void;
}

/** Her figure, and beside it all her measures. */
export const MeasuresPage = observer(function MeasuresPage(props: Props) {
  const { shown, onPick, hintBasis, hasTape } = props;
  const navigation = useNavigation();
  const { style } = rootStores.currentCustomerStore;
  const shape = SHAPELARGE.find(({ type }) => type === style.shape);

  return (
    <>
      <ProfileScroll>
        <StepTitle titleText={props.title} descriptText={props.description} />
        <View style={styles.body}>
          <AppImage
            source={(shape ?? SHAPELARGE[0])?.image}
            resizeMode="contain"
            style={styles.figure}
          />
          <View style={styles.rows}>
            {MEASURE_FIELDS.map(({ key, title, unit, wheel }) => (
              <SizePicker
                key={key}
                title={title}
                text={shown[key] ? `${shown[key]}${unit}` : ''}
                disabled={props.sender?.isBusy}
                {...measureWheel(wheel, shown[key])}
                onConfirm={([value]) => onPick({ [key]: Number(value) })}
              />
            ))}
            <SizeCard
              title="体型"
              text={shape?.title ?? ''}
              onPress={() => navigation.navigate('MeStyleShape', { isModifyShape: true })}
            />
            {FROM_TOP_DOWN.map((type) => (
              <SizeCard
                key={type}
                title={BODY_SIZE[type].title}
                text={style[type] ? `${style[type]}cm` : ''}
                isLocked={!hasTape}
                onPress={() => navigation.navigate('EditSize', { type, ...hintBasis })}
              />
            ))}
          </View>
        </View>
      </ProfileScroll>
      <ActionBar>
        <ActionButton
          title={props.confirmButtonText}
          disabled={props.isNextDisabled}
          sender={props.sender}
          onPress={props.onNext}
        />
      </ActionBar>
    </>
  );
});

const styles = StyleSheet.create({
  body: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(16) },
  figure: { width: scaleSize(140), height: 410 },
  rows: { flex: 1 },
});
