/*
 * Holds two pages for when the service itself can't be shown, both set in the frame of
 * InformationPage. One covers the wait for the service and its absence, the other an app version
 * that is too old. Neither reads a store: the caller passes in the answer or the address.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, radius, space } from '@/common/theme';
import { Button } from '@/common/ui/buttons/Button';
import { Awaited } from '@/common/ui/layers/Awaited';
import { Spinner } from '@/common/ui/motion/Spinner';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Text } from '@/common/ui/text/Text';
import { openUrl } from '@/platform/device/openUrl';
import type { Maybe } from '@/stores/records';
import { InformationPage } from '../InformationPage';

/**
 * Leaves the choice of what to show to Awaited and supplies only the text for a service that isn't
 * there and the box for the wait. The type of answer is taken from the props of Awaited, so the
 * two can't drift apart.
 */
export function WaitingPage({ answer }: Pick<ComponentProps<typeof Awaited>, 'answer'>) {
  return (
    <InformationPage>
      <Awaited
        answer={answer}
        gone="暂时没有为你开放的搭配师选衣服务"
        style={styles.awaited}
        waiting={
          <View style={styles.box}>
            <Spinner type="circle" size={28} color={colors.white} />
            <Text style={styles.loading}>正在加载</Text>
          </View>
        }
      />
    </InformationPage>
  );
}

/**
 * The address may be null or empty. The page then looks the same, but a press on the button opens
 * nothing.
 */
export function UpgradePage({ address }: { address: Maybe<string> }) {
  return (
    <InformationPage>
      <AppImage
        source={require('@/assets/images/styling/low_version.svg')}
        style={styles.picture}
      />
      <Text style={styles.title}>搭配师已为你挑选好衣服</Text>
      <Text style={styles.line}>但你的版本较低</Text>
      <Text style={styles.line}>请到应用商店升级版本后查看</Text>
      <Button title="去升级" style={styles.button} onPress={() => address && openUrl(address)} />
    </InformationPage>
  );
}

/**
 * The stretch gives Awaited the full width, however the page around it aligns its children.
 */
const styles = StyleSheet.create({
  awaited: { alignSelf: 'stretch' },
  box: {
    width: 98,
    height: 98,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    borderRadius: radius.large,
    backgroundColor: colors.dim,
  },
  loading: { fontSize: 13, color: colors.white },
  picture: { width: 86, height: 110 },
  title: {
    marginTop: space.large,
    marginBottom: 12,
    fontSize: fontSize.title,
    fontWeight: '700',
    color: colors.text,
  },
  line: { fontSize: fontSize.body, lineHeight: 22, color: colors.textSoft },
  button: { marginTop: 32 },
});
