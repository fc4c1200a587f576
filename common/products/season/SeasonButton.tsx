/*
 * Shows a picture, the label of the season that comes first and an arrow, all as one button that
 * calls the caller's handler. The season is read from the store during render, so the observer can
 * follow a new choice.
 */
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { colors } from '../../theme';
import { Touchable } from '../../ui/buttons/Touchable';
import { AppImage } from '../../ui/pictures/AppImage';
import { Icon } from '../../ui/pictures/Icon';
import { Text } from '../../ui/text/Text';
import { getChangeableSeason } from './getChangeableSeason';
import { seasonPriorityLabel } from './seasonPriorityLabel';

/** At the end of the weather row: the season that comes first, and the way to change it. */
export const SeasonButton = observer(
  ({ selectedSeasonView }: { selectedSeasonView: () => void }) => {
    const season = getChangeableSeason();
    // There is no season when the list of options is empty, and then the weather row gets no
    // button at all.
    if (!season) return null;
    return (
      <Touchable style={styles.button} onPress={selectedSeasonView}>
        <AppImage
          source={require('@/assets/images/product_list/season_tips.webp')}
          style={styles.tip}
        />
        <Text style={styles.label}>{seasonPriorityLabel(season)}</Text>
        <Icon name="arrow-down" size={18} color={colors.textFaint} />
      </Touchable>
    );
  },
);

/**
 * The label is empty for a season without a text of its own, but the picture and the arrow keep
 * their sizes, so the button can still be pressed.
 */
const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', paddingLeft: 6, paddingRight: 12 },
  tip: { width: 51, height: 20, marginRight: 4 },
  label: { fontSize: 13, color: colors.textSoft },
});
