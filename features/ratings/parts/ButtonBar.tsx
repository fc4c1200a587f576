import { StyleSheet } from 'react-native';
import { space } from '@/common/theme';
import { Button, type ButtonProps } from '@/common/ui/Button';
import { BottomBar } from '@/common/ui/edges/BottomBar';

/** The one button under a form. */
export function ButtonBar(props: ButtonProps) {
  return (
    <BottomBar style={styles.bar}>
      <Button isBold {...props} />
    </BottomBar>
  );
}

const styles = StyleSheet.create({
  bar: { paddingHorizontal: space.medium, paddingVertical: space.small },
});
