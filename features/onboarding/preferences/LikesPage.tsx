/*
 * Shows the garment grid with the choices held by useLikes and passes each new selection back to
 * it.
 */
import { StyleSheet } from 'react-native';
import { AttributePreferences } from '../kit/AttributePreferences';
import { ProfileScroll } from '../kit/ProfileScroll';
import type { useLikes } from './useLikes';

interface Props {
  likes: ReturnType<typeof useLikes>;
  disabled: boolean;
}

export const LikesPage = ({ likes, disabled }: Props) => (
  <ProfileScroll>
    <AttributePreferences
      defaultTypes={likes.chosen}
      didSelectedType={likes.choose}
      style={[styles.grid, disabled && styles.locked]}
    />
  </ProfileScroll>
);

/**
 * The grid is given no disabled property, so while a save runs the locked style keeps touches away
 * from it.
 */
const styles = StyleSheet.create({
  grid: { marginTop: 12 },
  locked: { pointerEvents: 'none' },
});
