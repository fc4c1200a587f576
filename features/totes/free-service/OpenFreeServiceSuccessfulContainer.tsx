/*
 * Confirms that the service is open and offers its help page. The title bar's back and the button
 * below both go to the top of the stack, past the steps that led here. The help type is read when
 * the link is tapped, not when the screen is drawn.
 */
import { StyleSheet } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { ActionBar, ActionButton } from '@/common/ui/buttons/ActionBar';
import { Outcome } from '@/common/ui/layers/Outcome';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { TextLink } from '../parts/TextLink';
import { getHelpType } from './parts/freeServiceTypes';

export default function OpenFreeServiceSuccessfulContainer({
  navigation,
}: ScreenProps<'OpenFreeServiceSuccessful'>) {
  return (
    <TitledScreen title="raz" onBack={navigation.popToTop}>
      <Outcome title="已开通raz" />
      <TextLink
        title="使用帮助"
        style={styles.help}
        onPress={() => navigation.navigate('FreeServiceHelp', { type: getHelpType() })}
      />
      <ActionBar>
        <ActionButton title="返回" isOutlined onPress={navigation.popToTop} />
      </ActionBar>
    </TitledScreen>
  );
}

const styles = StyleSheet.create({
  help: { alignSelf: 'center', marginBottom: 36 },
});
