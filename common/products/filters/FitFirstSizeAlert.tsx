/*
 * Says that measures are missing and offers two ways on: dismiss the alert, or go to the OnlyStyle
 * screen to fill them in. Neither button runs the callback; it travels to that screen as the
 * parameter openFitFirstSuccess, so fit-first stays off when the alert is merely dismissed.
 */
import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '../../navigation/AppNavigation';
import { colors, fontSize, space } from '../../theme';
import { CustomAlertView } from '../../ui/layers/CustomAlertView';
import { AppImage } from '../../ui/pictures/AppImage';
import { scaleSize } from '../../ui/scaleSize';
import { Text } from '../../ui/text/Text';

interface Props {
  /**
   * Only navigate is used, so a caller needs no full navigation object.
   */
  navigation: Pick<AppNavigation, 'navigate'>;
  /** Switches fit-first on, once she has saved her measures. */
  callback: () => void;
  onClickCancel?: () => void;
}

/** For `modalStore.show`, when fit-first can't come on because measures are missing. */
export function FitFirstSizeAlert({ navigation, callback, onClickCancel }: Props) {
  // openFitFirstSuccess carries a function, so these parameters can't be turned into JSON without
  // losing it.
  const completeMeasures = () =>
    navigation.navigate('OnlyStyle', {
      styleIncomplete: true,
      openProductsSizeFilter: true,
      openFitFirstSuccess: callback,
    });

  return (
    <CustomAlertView
      title="请先完善尺码"
      messageComponent={
        <View style={styles.message}>
          <View style={styles.warning}>
            <AppImage
              source={require('@/assets/images/product_list/warning.svg')}
              style={styles.sign}
            />
            <Text style={styles.warningText}>你的个人尺码不全，无法开启</Text>
          </View>
          <Text style={styles.reason}>
            我们会综合尺码、版型和面料弹性等因素，为你优先展示合身商品
          </Text>
        </View>
      }
      cancel={{ title: '我知道了', type: 'normal', onClick: onClickCancel }}
      other={[{ title: '去填写', type: 'highLight', onClick: completeMeasures }]}
    />
  );
}

const styles = StyleSheet.create({
  message: { alignItems: 'center', gap: 12, paddingHorizontal: 10, paddingBottom: space.large },
  warning: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  sign: { width: 15, height: 15 },
  warningText: { fontSize: 13, color: colors.highlight },
  reason: {
    fontSize: scaleSize(fontSize.body),
    lineHeight: 22,
    color: colors.textSoft,
    textAlign: 'center',
  },
});
