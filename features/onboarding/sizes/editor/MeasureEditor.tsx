import { computed, observable } from 'mobx';
import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useSender } from '@/common/requests/useSender';
import { requireSignIn } from '@/common/requireSignIn';
import { colors, fontSize, radius } from '@/common/theme';
import { ActionBar, ActionButton } from '@/common/ui/buttons/ActionBar';
import { ChoiceMark } from '@/common/ui/buttons/ChoiceMark';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { useIsAfter } from '@/common/useIsAfter';
import { rootStores } from '@/stores';
import { BODY_SIZE } from '@/stores/style/BODY_SIZE';
import { ProfileScroll } from '../../kit/ProfileScroll';
import { queueSizer } from '../../kit/profileService';
import { StepTitle } from '../../kit/StepTitle';
import { followChain, SKIP_FLAGS } from '../measureChain';
import { saveForIncentive, showIncentive } from '../sizeRequests';
import { MEASURES, measureFields, predictionHint, startValue } from './measureRules';
import { SizeRuler } from './SizeRuler';
import { usePrediction } from './usePrediction';

const NO_HINT_MS = 500;
const TOAST_MS = 1500;

export const MeasureEditor = observer(({ navigation, route }: ScreenProps<'EditSize'>) => {
  const { type } = route.params;
  const { style, loginModalVisible } = rootStores.currentCustomerStore;
  const { range, instruction } = MEASURES[type];
  // Observable, so that a scroll draws nothing but the number again.
  const [value] = useState(() => observable.box(startValue(type, style)));
  const isAt = (number?: number) => computed(() => value.get() === number).get();
  // A strip that passes her stored number doesn't close the button.
  const [rested, setRested] = useState(() => value.get());
  const [isSkipped, setSkipped] = useState(false);
  const [showsHint, setShowsHint] = useState(false);
  const [saved, setSaved] = useState<{ measured: number; isSkipped: boolean }>();
  const isSaved = isAt(saved?.measured) && isSkipped === saved?.isSkipped;
  const prediction = usePrediction(type, route.params);
  const mayHint = useIsAfter(NO_HINT_MS);
  const sender = useSender();

  useEffect(() => {
    // A correction made during the toast stays, until she has saved it or taken it back.
    if (!isSaved) return;
    const timer = setTimeout(() => followChain(navigation, { asksForShape: true }), TOAST_MS);
    return () => clearTimeout(timer);
  }, [isSaved, navigation]);

  function rest() {
    const measured = value.get();
    setRested(measured);
    if (prediction && (measured < prediction.min || measured > prediction.max))
      setShowsHint(mayHint);
  }

  function save() {
    if (!requireSignIn()) return;
    const measured = value.get();
    setSaved(undefined);
    const saveAndReckon = async () => {
      const incentive = await saveForIncentive(measureFields(type, measured, isSkipped));
      await queueSizer();
      return incentive;
    };
    sender.run(saveAndReckon, {
      onAnswer(incentive) {
        if (incentive) return showIncentive(navigation, incentive);
        rootStores.appStore.showToastWithOpacity('保存成功', TOAST_MS);
        setSaved({ measured, isSkipped });
      },
    });
  }

  return (
    <>
      <ProfileScroll contentContainerStyle={styles.body}>
        <StepTitle titleText={BODY_SIZE[type].title} />
        <AppImage source={BODY_SIZE[type].imageUrl} style={styles.picture} />
        <Text style={styles.instruction}>
          {instruction.map((piece, place) => (
            <Text key={piece} style={place % 2 === 1 && styles.stressed}>
              {piece}
            </Text>
          ))}
        </Text>
        <SizeRuler
          range={range}
          value={value}
          isHeld={sender.isBusy || loginModalVisible}
          onRest={rest}
        />
        {showsHint && prediction && (
          <Text style={styles.hint}>{predictionHint(type, style, prediction)}</Text>
        )}
      </ProfileScroll>
      {SKIP_FLAGS[type] && !style[type] && (
        <Touchable
          role="checkbox"
          aria-checked={isSkipped}
          style={styles.skip}
          onPress={() => setSkipped(!isSkipped)}
        >
          <ChoiceMark isChosen={isSkipped} />
          <Text style={styles.skipText}>暂时跳过</Text>
        </Touchable>
      )}
      <ActionBar>
        <ActionButton
          title="保存"
          disabled={!isSkipped && rested === style[type] && isAt(rested)}
          sender={sender}
          onPress={save}
        />
      </ActionBar>
    </>
  );
});

const styles = StyleSheet.create({
  body: { alignItems: 'center' },
  picture: { marginTop: -12, width: scaleSize(228), height: scaleSize(228) },
  instruction: {
    marginTop: 20,
    marginBottom: 12,
    width: 240,
    minHeight: 44,
    fontSize: fontSize.body,
    lineHeight: 22,
    color: colors.textSoft,
    textAlign: 'center',
  },
  stressed: { color: colors.accent },
  hint: {
    marginTop: 16,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderWidth: 1,
    borderColor: '#f8cfc4',
    borderRadius: radius.medium,
    fontSize: fontSize.small,
    color: colors.accent,
    textAlign: 'center',
  },
  skip: { padding: 14, alignSelf: 'center', flexDirection: 'row', alignItems: 'center', gap: 8 },
  skipText: { fontSize: 13, color: colors.textSoft },
});
