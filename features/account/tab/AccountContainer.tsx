import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { ChangeAvatarPanel } from '@/common/photos/ChangeAvatarPanel';
import { ScreenPlaceholder } from '@/common/placeholder/ScreenPlaceholder';
import { UnlinkedRouteList } from '@/common/placeholder/UnlinkedRouteList';
import { colors, fontSize, space } from '@/common/theme';
import { Avatar } from '@/common/ui/Avatar';
import { Button } from '@/common/ui/Button';
import { Text } from '@/common/ui/Text';
import { getCustomerName } from '@/common/validators';
import { rootStores } from '@/stores';
import { signOutToGuide } from './signOutToGuide';

function AccountContainer() {
  const { currentCustomerStore, panelStore } = rootStores;
  const { id, avatarUrl, nickname, telephone } = currentCustomerStore;
  const signIn = () => currentCustomerStore.setLoginModalVisible(true);
  const changeAvatar = () =>
    panelStore.show(<ChangeAvatarPanel cancel={() => panelStore.hide()} />);

  return (
    <ScreenPlaceholder>
      <View style={styles.customer}>
        <Avatar url={avatarUrl} size={72} onPress={id ? changeAvatar : signIn} />
        {!!id && <Text style={styles.name}>{getCustomerName(nickname, telephone)}</Text>}
        <Button title={id ? '退出登录' : '登入'} onPress={id ? signOutToGuide : signIn} />
      </View>
      <UnlinkedRouteList />
    </ScreenPlaceholder>
  );
}

export default observer(AccountContainer);

const styles = StyleSheet.create({
  customer: {
    padding: space.large,
    alignItems: 'center',
    gap: space.medium,
    borderBottomWidth: space.small,
    borderColor: colors.wash,
  },
  name: { fontSize: fontSize.title, fontWeight: '600', color: colors.text },
});
