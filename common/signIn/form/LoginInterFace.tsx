/*
 * Draws the row of alternative sign-in ways under a divider with a title. Each way appears only
 * when its flag in the props is set, and a tap goes back to the parent through the matching
 * callback, so nothing here starts a sign-in itself. Both ways share one button component, which
 * drops taps that follow too soon upon another.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '../../theme';
import { Touchable } from '../../ui/buttons/Touchable';
import { AppImage, type PictureSource } from '../../ui/pictures/AppImage';
import { Text } from '../../ui/text/Text';

const QUIET_MS = 2000;

interface Props {
  /**
   * With this flag and the next both unset, the heading still shows above an empty row.
   */
  isWechatInstalled?: boolean;
  visibleLocalTelephone?: boolean;
  onClickWeChat(type: 'WeChat'): void;
  onClickLocalTelephone?(type: 'LocalNumber'): void;
}

/** The other ways to sign in. */
export function LoginInterFace(props: Props) {
  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <View style={styles.line} />
        <Text style={styles.title}>其他登入方式</Text>
        <View style={styles.line} />
      </View>
      <View style={styles.ways}>
        {props.visibleLocalTelephone && (
          <Way
            label="本机号登入"
            picture={require('@/assets/images/sign_in/local_number.svg')}
            onPress={() => props.onClickLocalTelephone?.('LocalNumber')}
          />
        )}
        {props.isWechatInstalled && (
          <Way
            label="微信登入"
            picture={require('@/assets/images/sign_in/wechat.svg')}
            onPress={() => props.onClickWeChat('WeChat')}
          />
        )}
      </View>
    </View>
  );
}

interface WayProps {
  label: string;
  picture: PictureSource;
  onPress(): void;
}

function Way({ label, picture, onPress }: WayProps) {
  // Every button has its own time, so a tap on one way does not silence the other. Starting from 0
  // lets the very first tap through.
  const lastTapAt = useRef(0);
  // What it opens takes a while to show: of a quick series of taps only the first counts.
  const onTap = () => {
    // The pause is measured from the last tap, not from the last one that counted, as the next
    // line also runs for ignored taps. Taps at 0, 1500 and 3000 ms call onPress once; one at 5000
    // ms would count again.
    const isFirst = Date.now() - lastTapAt.current >= QUIET_MS;
    lastTapAt.current = Date.now();
    if (isFirst) onPress();
  };

  return (
    <Touchable activeOpacity={0.6} aria-label={label} style={styles.way} onPress={onTap}>
      <AppImage source={picture} style={styles.picture} />
      <Text style={styles.label}>{label}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  // At the foot of the page.
  section: { marginTop: 'auto', marginHorizontal: 36, paddingTop: 40, paddingBottom: 24 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: space.medium },
  line: { flex: 1, height: 1, backgroundColor: '#f3f3f3' },
  title: { fontSize: fontSize.small, lineHeight: 18, color: colors.textFaint },
  ways: { marginTop: 20, flexDirection: 'row', justifyContent: 'space-evenly' },
  way: { minWidth: 72, alignItems: 'center', gap: space.small },
  picture: { width: 36, height: 36 },
  label: { fontSize: fontSize.small, color: colors.textSoft },
});
