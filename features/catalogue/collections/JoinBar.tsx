/*
 * Pins a bar with one button below a collection and shows the offer's title on it. A tap goes
 * through `openSignedIn`, which gets the target route, the offer's occasion and a way to open
 * routes.
 */
import { StyleSheet } from 'react-native';
import { openRouteByName } from '@/common/links/openRouteByName';
import { openSignedIn } from '@/common/links/openSignedIn';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { colors, fontSize, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { BottomBar } from '@/common/ui/edges/BottomBar';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import type { JoinOffer } from './CollectionParams';

interface Props {
  offer: JoinOffer;
  navigation: AppNavigation;
}

/** Leads from a campaign's collection to its plans. */
export function JoinBar({ offer: { title, occasion }, navigation }: Props) {
  // Binds `navigation`, so that `openSignedIn` can open a route from its name and params alone.
  const open = (name: string, params?: object) => openRouteByName(navigation, name, params);
  const join = () =>
    openSignedIn({ navigation, open, isFromWebPage: false }, 'JoinMemberList', {
      occasion_filter: occasion,
    });

  return (
    <BottomBar style={styles.bar}>
      <Touchable style={styles.button} onPress={join}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      </Touchable>
    </BottomBar>
  );
}

/**
 * `flex: 1` stretches the button over the whole bar, so a tap beside the title counts too.
 */
const styles = StyleSheet.create({
  bar: { height: scaleSize(60), backgroundColor: colors.highlight },
  button: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: space.medium,
  },
  title: { fontSize: fontSize.large, fontWeight: '700', color: colors.white },
});
