/*
 * Pairs a closet button with one that calls joinMember, and renders ClosetGuide for the same
 * product after the bar.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { ClosetGuide } from '../banners/ClosetGuide';
import { BarClosetButton, type RentalBarProps } from './BarClosetButton';
import { Bar, BarButton } from './barParts';

interface Props extends RentalBarProps {
  style?: StyleProp<ViewStyle>;
  joinMember(): void;
  onChangeClosetStatus?(inCloset: boolean): void;
}

export function DetailsNonMemberBottomBar({ style, joinMember, ...closet }: Props) {
  // look stands after the spread, so nothing in closet can override it; onChangeClosetStatus
  // travels along in the spread.
  return (
    <>
      <Bar style={style}>
        <BarClosetButton {...closet} look="nonMember" />
        <BarButton title="会员免费穿" onPress={joinMember} />
      </Bar>
      <ClosetGuide product={closet.product} />
    </>
  );
}
