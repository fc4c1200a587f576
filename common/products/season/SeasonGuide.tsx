/*
 * Draws a dialog that greets the member and explains why the order of products has changed. The
 * server's prompt is turned into a picture and a first half of the message, and the second half is
 * fixed. The dialog holds no state: its button calls the handler it was given, and the caller has
 * to close the modal and remember that the guide was seen.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, radius } from '../../theme';
import { Touchable } from '../../ui/buttons/Touchable';
import { Backdrop } from '../../ui/layers/Backdrop';
import { AppImage } from '../../ui/pictures/AppImage';
import { Text } from '../../ui/text/Text';

interface Props {
  nickname?: string | null;
  seasonChangePrompt?: string | null;
  hideSeasonGuide: () => void;
}

/**
 * Only the direction of the change matters: spring and summer share the warming texts, fall and
 * winter the cooling ones.
 */
function getWeatherTurn(prompt: Props['seasonChangePrompt']) {
  if (prompt === 'transport_to_spring' || prompt === 'transport_to_summer') {
    // The message stops in mid-sentence on purpose: the bold line that follows it completes the
    // sentence, so the two have to be changed together.
    return {
      picture: require('@/assets/images/product_list/warming_background.svg'),
      message: '我们注意到未来一周\n将有明显升温，已为你',
    };
  }
  if (prompt === 'transport_to_fall' || prompt === 'transport_to_winter') {
    return {
      picture: require('@/assets/images/product_list/cooling_background.svg'),
      message: '我们注意到未来一周\n将有明显降温，已为你',
    };
  }
  // Any other prompt, or none, leaves out the picture and the first half, and the greeting and the
  // fixed half remain.
  return null;
}

/** For the modal layer: says that the weather turns, and that the lists follow it. */
export function SeasonGuide({ nickname, seasonChangePrompt, hideSeasonGuide }: Props) {
  const turn = getWeatherTurn(seasonChangePrompt);
  // The greeting falls back to "会员" for an empty nickname as well as a missing one.
  return (
    <Backdrop opacity={0.5}>
      <View role="dialog" aria-label="换季提醒" style={styles.card}>
        {turn && <AppImage source={turn.picture} style={styles.picture} />}
        <Text numberOfLines={1} style={styles.greeting}>
          亲爱的{nickname || '会员'}
        </Text>
        <View style={styles.rule} />
        <Text style={styles.message}>
          {turn?.message}
          <Text style={styles.outcome}>{'\n优先展示适合近期气温的商品'}</Text>
        </Text>
        <Touchable style={styles.button} onPress={hideSeasonGuide}>
          <Text style={styles.buttonText}>我知道啦</Text>
        </Touchable>
      </View>
    </Backdrop>
  );
}

/**
 * Shared by the card and its picture, so that the picture covers the card exactly. It is rendered
 * first and so lies behind the texts.
 */
const CARD = { width: 249, height: 286 };

const styles = StyleSheet.create({
  card: {
    ...CARD,
    alignItems: 'center',
    paddingTop: 55,
    paddingHorizontal: 35,
    borderRadius: radius.large,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  picture: { ...CARD, position: 'absolute', top: 0, left: 0 },
  greeting: { fontSize: 15, lineHeight: 22, fontWeight: '700', color: colors.text },
  rule: { width: 47, height: 1, marginVertical: 15, backgroundColor: colors.text },
  message: { fontSize: 13, lineHeight: 21, color: colors.textSoft, textAlign: 'center' },
  outcome: { fontWeight: '700', color: colors.text },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 173,
    height: 40,
    marginTop: 24,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: colors.accent,
    backgroundColor: colors.white,
  },
  buttonText: { fontSize: fontSize.body, color: colors.accent },
});
