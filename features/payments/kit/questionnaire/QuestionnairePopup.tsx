/*
 * Shows a questionnaire as a dialog whose title, picture and answers all come from a loosely typed
 * document. Each field is read through `asRecord`, `asRecords` or `asText`, as nothing has checked
 * its shape before. A tap on an answer or on the cross goes through `closeModal`, which is handed
 * the work to do: counting the tap and, for an answer, opening its target.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { openRouteByName } from '@/common/links/openRouteByName';
import { asRecord, asRecords, asText, type LooseRecord } from '@/common/looseJson';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { colors, fontSize, radius } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Backdrop } from '@/common/ui/layers/Backdrop';
import { useCloseModal } from '@/common/ui/layers/useCloseModal';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Icon } from '@/common/ui/pictures/Icon';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';

interface Props {
  /** The document, as it came. */
  data: unknown;
  /** Without it a row opens nothing. */
  navigation?: AppNavigation;
  /**
   * This also changes the rows' look: they become pills with centred words instead of lines that
   * fill the width.
   */
  hideChevronRight?: boolean;
}

/**
 * Adds to the analytics profile property of that name. A row or cross without an id is simply not
 * counted.
 */
function count(property: unknown) {
  if (asText(property)) AnalyticsTracker.profileIncrement(asText(property));
}

/** Asks why she leaves an offer. For `modalStore.show`; it closes itself. */
export function QuestionnairePopup({ data, navigation, hideChevronRight }: Props) {
  const closeModal = useCloseModal();
  const { popBackgroundImage, title, description, content, sensors_close_id } = asRecord(data);

  // The tap is counted even when nothing opens, as for `useExitQuestionnaire`, which passes no
  // `navigation`.
  function choose(row: LooseRecord) {
    const target = asText(row.route_name);
    // A target that contains "https" is shown as a web page; any other is taken as the name of a
    // route. Without `navigation` both branches do nothing.
    if (target.includes('https')) navigation?.navigate('WebPage', { uri: target });
    else if (navigation) openRouteByName(navigation, target);
    count(row.sensors_id);
  }

  // The header is 84 high with a description and 64 without, before scaling. The picture lies
  // first in it, so the words are drawn on top. The answers have no id that is sure to exist, so
  // their place serves as the key, which suits a list that isn't reordered while it is open.
  return (
    <Backdrop opacity={0.5}>
      <View role="dialog" style={styles.card}>
        <View style={[styles.header, { height: scaleSize(asText(description) ? 84 : 64) }]}>
          <AppImage source={{ uri: asText(popBackgroundImage) }} style={StyleSheet.absoluteFill} />
          <Text style={styles.title}>{asText(title)}</Text>
          {!!asText(description) && <Text style={styles.description}>{asText(description)}</Text>}
        </View>
        <View style={styles.rows}>
          {asRecords(content).map((row, place) => (
            <Touchable
              key={place}
              style={[styles.row, hideChevronRight && styles.pill]}
              onPress={() => closeModal(() => choose(row))}
            >
              {!!asText(row.icon_url) && (
                <AppImage source={{ uri: asText(row.icon_url) }} style={styles.icon} />
              )}
              <Text numberOfLines={1} style={[styles.answer, !hideChevronRight && styles.wide]}>
                {asText(row.sub_title)}
              </Text>
              {!hideChevronRight && <Icon name="arrow-forward" size={16} color="#ccc" />}
            </Touchable>
          ))}
        </View>
        <Touchable
          aria-label="关闭"
          hitSlop={{ top: 10, bottom: 10, left: 20, right: 20 }}
          style={styles.close}
          onPress={() => closeModal(() => count(sensors_close_id))}
        >
          <Icon name="close" size={18} color={colors.white} />
        </Touchable>
      </View>
    </Backdrop>
  );
}

/**
 * `overflow` clips the header's picture to the card's round corners. The cross is positioned
 * absolutely, so it takes no room from the header or the rows. `answer` may shrink, so a long text
 * is cut to its one line beside the icon, and `wide` makes it grow, which pushes the chevron to
 * the right edge.
 */
const styles = StyleSheet.create({
  card: {
    width: scaleSize(250),
    borderRadius: radius.large,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  // The white words stay readable without the picture.
  header: { alignItems: 'center', justifyContent: 'center', gap: 6, backgroundColor: '#ee8b72' },
  title: { fontSize: fontSize.large, fontWeight: '700', color: colors.white },
  description: { fontSize: 11, color: colors.white },
  close: { position: 'absolute', top: 0, right: 0, padding: 8 },
  rows: { alignItems: 'center', gap: 12, paddingVertical: 22 },
  row: {
    width: '80%',
    height: 40,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: radius.medium,
    borderColor: '#ddd',
  },
  pill: { justifyContent: 'center', borderRadius: 20 },
  icon: { width: 20, height: 20 },
  answer: { flexShrink: 1, fontSize: 13, color: colors.textSoft },
  wide: { flexGrow: 1 },
});
