/*
 * Fills the shared header for the signed-in customer's own home. Avatar, nickname and style come
 * from `currentCustomerStore`, and a query adds the other facts. The avatar and the button below
 * the numbers open the same panel for changing the picture. An ordinary member also gets a banner,
 * which loads on its own.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { ChangeAvatarPanel } from '@/common/photos/ChangeAvatarPanel';
import { colors, fontSize, radius, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { GreyShape } from '@/common/ui/layers/GreyShape';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Avatar } from '@/common/ui/pictures/Avatar';
import type { Role } from '@/common/ui/pictures/roleMarks';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import { useAnswer } from '@/common/useAnswer';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import { CustomerRoleType, calCustomerRoleType } from '../CustomerRoleType';
import { AVATAR_SIZE, HomeHeader } from './HomeHeader';

function changeAvatar() {
  const { panelStore } = rootStores;
  panelStore.show(<ChangeAvatarPanel cancel={() => panelStore.hide()} />);
}

/**
 * `observer` draws the header again when a store field read here changes, so a new avatar or
 * nickname shows without another request.
 */
export const MyCustomerHomeHeader = observer(({ role }: { role: Maybe<Role> }) => {
  const { avatarUrl, nickname, style } = rootStores.currentCustomerStore;
  const me = useAnswer(SERVICE_TYPES.customerHome.QUERY_ME_BRIEF_INFO, {})?.me;

  // The store's values come after `...me` and so win over the query's. `{ ...style }` reads the
  // fields during this render, where MobX can track them; handing on the object itself would leave
  // the reading to `HomeHeader`, which is no observer. Without a role no info is passed, so the
  // name stays blank while the avatar already shows.
  return (
    <HomeHeader
      avatar={
        <Avatar
          showTag
          url={avatarUrl}
          size={AVATAR_SIZE}
          customer={{ role }}
          onPress={changeAvatar}
        />
      }
      button={
        <Touchable style={styles.button} onPress={changeAvatar}>
          <Text style={styles.buttonText}>更换头像</Text>
        </Touchable>
      }
      info={role ? { ...me, nickname, style: { ...style }, role } : undefined}
    >
      {calCustomerRoleType(role) === CustomerRoleType.member && <ApplyToteStarBanner />}
    </HomeHeader>
  );
});

/**
 * A component of its own, so that the banner query runs only when `calCustomerRoleType` gives
 * `member`.
 */
function ApplyToteStarBanner() {
  const navigation = useNavigation();
  const { QUERY_NEW_BANNER_GROUP } = SERVICE_TYPES.banner;
  const answer = useAnswer(QUERY_NEW_BANNER_GROUP, { display_position: 'customer_star' });
  // The tabs under it would move.
  if (!answer) return <GreyShape style={styles.banner} />;
  // Only the first banner of the group is drawn. An answer without one ends the wait: the grey
  // shape goes away and nothing takes its room.
  const banner = answer.banner_group?.banners?.[0];
  if (!banner) return null;

  return (
    <Touchable
      aria-label={banner.title || '活动'}
      onPress={() => banner.link && navigation.navigate('WebPage', { uri: banner.link })}
    >
      <AppImage source={{ uri: banner.image_url }} unCompress style={styles.banner} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 16,
    borderColor: '#ccc',
  },
  buttonText: { fontSize: fontSize.small, color: colors.textSoft },
  banner: {
    alignSelf: 'center',
    width: scaleSize(343),
    height: scaleSize(86),
    marginBottom: space.large,
    borderRadius: radius.medium,
  },
});
