/*
 * Lets her choose one body shape from a grid and saves it. The choice starts from her stored shape
 * and stays local until the save. The reply to `saveForIncentive` decides where she goes next: an
 * incentive is shown to her, and without one `followChain` takes over the navigation.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useSender } from '@/common/requests/useSender';
import { requireSignIn } from '@/common/requireSignIn';
import { colors, radius } from '@/common/theme';
import { ActionBar, ActionButton } from '@/common/ui/buttons/ActionBar';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Text } from '@/common/ui/text/Text';
import { rootStores } from '@/stores';
import { type BodyShape, SHAPE } from '@/stores/style/bodyShapes';
import { ProfileScroll } from '../kit/ProfileScroll';
import { StepTitle } from '../kit/StepTitle';
import { followChain } from './measureChain';
import { saveForIncentive, showIncentive } from './sizeRequests';

export default function MeStyleShapeContainer({ navigation }: ScreenProps<'MeStyleShape'>) {
  // The function form reads the store once, at mount, so a later change there doesn't replace her
  // choice.
  const [shape, setShape] = useState(() => rootStores.currentCustomerStore.style.shape);
  const sender = useSender();

  function save() {
    // Comes before the check of the shape, so somebody who isn't signed in meets that requirement
    // first, whether or not a shape is chosen.
    if (!requireSignIn()) return;
    // Reached when her style has no shape yet and she hasn't tapped one.
    if (!shape) return rootStores.appStore.showToastWithOpacity('请选择身型');
    sender.run(() => saveForIncentive({ shape }), {
      onAnswer: (incentive) =>
        incentive ? showIncentive(navigation, incentive) : followChain(navigation),
    });
  }

  // Taps on a shape are ignored while the sender is busy, so the marked shape remains the one
  // being saved.
  return (
    <TitledScreen hasBottomLine={false}>
      <ProfileScroll>
        <StepTitle titleText="身型" />
        <View role="radiogroup" aria-label="身型" style={styles.grid}>
          {SHAPE.map((item) => (
            <ShapeItem
              key={item.type}
              item={item}
              isSelected={item.type === shape}
              onSelect={() => sender.isBusy || setShape(item.type)}
            />
          ))}
        </View>
      </ProfileScroll>
      <ActionBar>
        <ActionButton title="保存" sender={sender} onPress={save} />
      </ActionBar>
    </TitledScreen>
  );
}

/**
 * The tile holds no state: the grid decides which one is selected, so choosing a shape unmarks the
 * one before.
 */
interface ShapeItemProps {
  item: BodyShape;
  isSelected: boolean;
  onSelect(): void;
}

/**
 * Its radio role belongs with the grid's radiogroup, and `aria-checked` tells a screen reader what
 * the gold label shows by colour alone.
 */
function ShapeItem({ item, isSelected, onSelect }: ShapeItemProps) {
  return (
    <Touchable
      role="radio"
      aria-label={item.title}
      aria-checked={isSelected}
      style={styles.tile}
      onPress={onSelect}
    >
      <AppImage source={item.image} resizeMode="contain" style={styles.picture} />
      <View style={[styles.label, isSelected && styles.chosenLabel]}>
        <Text style={[styles.title, isSelected && styles.chosenTitle]}>{item.title}</Text>
      </View>
    </Touchable>
  );
}

/**
 * Fills the chosen label and colours its border alike. The border keeps its width of 1, so
 * choosing a shape doesn't shift the layout.
 */
const GOLD = '#d9b878';

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: scaleSize(14),
    rowGap: 32,
  },
  tile: { alignItems: 'center', gap: 12 },
  picture: { width: scaleSize(96), height: scaleSize(140) },
  label: {
    width: scaleSize(80),
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '#dcdcdc',
    borderRadius: radius.small,
  },
  chosenLabel: { borderColor: GOLD, backgroundColor: GOLD },
  title: { fontSize: 13, color: colors.textSoft },
  chosenTitle: { fontWeight: '600', color: colors.white },
});
