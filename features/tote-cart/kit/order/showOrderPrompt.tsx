/*
 * Opens an alert through the shared modal store, with a plain button to cancel and a highlighted
 * one for the caller's step. It returns nothing, so whatever depends on her answer belongs in
 * `onClick`.
 */
import { StyleSheet } from 'react-native';
import { colors } from '@/common/theme';
import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';
import { rootStores } from '@/stores';

/** Says what an order still lacks, with a button that leads there. */
export function showOrderPrompt(message: string, title: string, onClick: () => void) {
  rootStores.modalStore.show(
    <CustomAlertView
      message={message}
      messageTextStyle={styles.prompt}
      cancel={{ title: '取消', type: 'normal' }}
      other={[{ title, type: 'highLight', onClick }]}
    />,
  );
}

const styles = StyleSheet.create({
  prompt: { fontSize: 15, fontWeight: '700', color: colors.text },
});
