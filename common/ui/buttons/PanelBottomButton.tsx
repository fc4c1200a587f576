/*
 * Sets a single `ActionButton` in a padded row and passes the title and both states on unchanged.
 */
import { StyleSheet, View } from 'react-native';
import { space } from '../../theme';
import { ActionButton } from './ActionBar';

interface Props {
  buttonTitle: string;
  disabled?: boolean;
  isBusy?: boolean;
  /**
   * Runs as the button's `onPress`. It is given no size, so the caller must know the choice
   * already.
   */
  didSelectedSize(): void;
}

export function PanelBottomButton({ buttonTitle, disabled, isBusy, didSelectedSize }: Props) {
  return (
    <View style={styles.row}>
      <ActionButton
        title={buttonTitle}
        disabled={disabled}
        isBusy={isBusy}
        onPress={didSelectedSize}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: space.medium, paddingVertical: space.small },
});
