import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RootStores } from '../../stores';
import { withStores } from '../../stores/withStores';
import { UnderConstruction } from '../placeholder/ScreenPlaceholder';
import { backKey } from '../platform/backKey';
import { colors, layers } from '../theme';
import { Button } from '../ui/Button';

/** The SMS sign-in form's layer: mounted while nobody is signed in, drawn when a screen asks. */
function LoginContainer({ currentCustomerStore }: Pick<RootStores, 'currentCustomerStore'>) {
  const { loginModalVisible } = currentCustomerStore;
  const _close = () => {
    currentCustomerStore.loginModalVisible = false;
    return true;
  };
  useEffect(() => (loginModalVisible ? backKey.listen(_close) : undefined));

  if (!loginModalVisible) return null;
  return (
    <View aria-modal style={[StyleSheet.absoluteFill, styles.layer]}>
      <UnderConstruction>
        <Button title="关闭" onPress={_close} />
      </UnderConstruction>
    </View>
  );
}

export default withStores('currentCustomerStore')(LoginContainer);

const styles = StyleSheet.create({
  layer: { zIndex: layers.signIn, backgroundColor: colors.white },
});
