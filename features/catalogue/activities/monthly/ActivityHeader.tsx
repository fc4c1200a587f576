/*
 * Draws what scrolls above the products: a poster with a transparent button for the rules on it,
 * then the category strip. The styles and `getStripTop` use the same constants, so the screen
 * knows the strip's position without measuring it.
 */
import { StyleSheet, View } from 'react-native';
import { radius } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { ActivityCategoryStrip } from './ActivityCategoryStrip';
import type { Categories } from './Categories';

export const ACTIVITY_ORANGE = '#ea9857';

const POSTER_TOP = 8;
const POSTER_HEIGHT = scaleSize(446);
const STRIP_GAP = 16;

/**
 * Without a poster this is 0 + 16 = 16; with one, 8 and the scaled poster height are added. Any
 * new space above the strip has to be counted here too.
 */
export const getStripTop = (hasPoster: boolean) =>
  (hasPoster ? POSTER_TOP + POSTER_HEIGHT : 0) + STRIP_GAP;

interface Props {
  /**
   * Null, undefined or empty leaves out the poster, and the rules button with it.
   */
  banner?: string | null;
  categories?: Categories;
  onOpenRules(): void;
  onOpenPanel(): void;
}

export function ActivityHeader({ banner, categories, onOpenRules, onOpenPanel }: Props) {
  return (
    <View style={styles.header}>
      {!!banner && (
        <View>
          <AppImage source={{ uri: banner }} style={styles.poster} />
          {/* The poster itself draws the button. */}
          <Touchable aria-label="活动规则" style={styles.rules} onPress={onOpenRules} />
        </View>
      )}
      {categories && (
        <ActivityCategoryStrip
          categories={categories}
          onOpenPanel={onOpenPanel}
          style={styles.strip}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: scaleSize(16), backgroundColor: ACTIVITY_ORANGE },
  poster: { height: POSTER_HEIGHT, marginTop: POSTER_TOP, borderRadius: radius.medium },
  rules: { position: 'absolute', top: 30, right: 0, width: 40, height: 70 },
  strip: { marginTop: STRIP_GAP, marginBottom: 4, borderRadius: radius.medium },
});
