/*
 * Shows the season that comes first as the list's title, next to a small button that calls the
 * caller's handler. The season is read from the store during render, so the observer can follow a
 * change of it.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { colors, radius, space } from '../../theme';
import { Touchable } from '../../ui/buttons/Touchable';
import { Text } from '../../ui/text/Text';
import { ListTitle } from '../filters/header/TitleRow';
import { Triangle } from '../filters/header/Triangle';
import { getChangeableSeason } from './getChangeableSeason';
import { seasonPriorityLabel } from './seasonPriorityLabel';

/** The title of a member's clothing list: the season that comes first, and the way to change it. */
export const SeasonTitle = observer(
  ({ selectedSeasonView }: { selectedSeasonView: () => void }) => {
    const season = getChangeableSeason();
    // With no season to choose, the title is rendered without a text from here, and the button
    // goes with it, since there would be nothing to pick.
    if (!season) return <ListTitle />;
    return (
      <>
        <ListTitle>{seasonPriorityLabel(season)}</ListTitle>
        <Touchable style={styles.button} onPress={selectedSeasonView}>
          <View style={styles.box}>
            <Text style={styles.text}>换季</Text>
          </View>
          <Triangle color={colors.accent} />
        </Touchable>
      </>
    );
  },
);

/**
 * The button stretches over the space its parent gives it, so the area that takes a press can be
 * larger than the outlined box of 18 points.
 */
const styles = StyleSheet.create({
  button: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: space.small,
  },
  box: {
    justifyContent: 'center',
    height: 18,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderRadius: radius.small,
    borderColor: colors.accent,
  },
  text: { fontSize: 11, color: colors.accent },
});
