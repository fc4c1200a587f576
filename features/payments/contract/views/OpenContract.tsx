/*
 * Presents password-free payment and offers to open it. Banner, intros and agreement link scroll,
 * while the button that starts the signing stays below them. All that it shows comes from `texts`,
 * and each tap goes straight to a callback, so the page keeps no state of its own.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { fontSize, space } from '@/common/theme';
import { ActionBar, ActionButton } from '@/common/ui/buttons/ActionBar';
import type { ButtonProps } from '@/common/ui/buttons/Button';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import type { ContractTexts } from '../contractTexts';
import { GOLD } from '../Segments';
import { ContractIntroItem } from './ContractIntroItem';

interface Props {
  texts: ContractTexts;
  openFreeService: boolean;
  openAgreement(): void;
  enableContract(): void;
  /**
   * Goes to the button together with `enableContract`; the page does nothing else with it.
   */
  sender: ButtonProps['sender'];
}

export function OpenContract({ texts, openFreeService, openAgreement, ...signing }: Props) {
  // Each case has its own banner and doesn't fall back on the other's. Where the chosen URL is
  // empty or absent, the `!!banner` below leaves the picture out.
  const banner = openFreeService ? texts.bannerUrlFreeService : texts.bannerUrl;
  return (
    <>
      <ScrollView>
        {!!banner && <AppImage source={{ uri: banner }} style={styles.banner} />}
        <View style={styles.intros}>
          {texts.intros.map(({ logoUrl, ...intro }, place) => (
            <ContractIntroItem key={place} logo={{ uri: logoUrl }} {...intro} />
          ))}
        </View>
        {texts.agreement && (
          <Touchable style={styles.link} onPress={openAgreement}>
            <Text style={styles.linkTitle}>《免密支付协议》</Text>
          </Touchable>
        )}
      </ScrollView>
      <ActionBar>
        <ActionButton title="去开通" sender={signing.sender} onPress={signing.enableContract} />
      </ActionBar>
    </>
  );
}

const styles = StyleSheet.create({
  banner: { height: scaleSize(120) },
  intros: { paddingVertical: space.medium },
  link: { alignSelf: 'center', padding: space.medium },
  linkTitle: { fontSize: fontSize.small, color: GOLD },
});
