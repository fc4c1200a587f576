import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { rootStores } from '@/stores';

export const SinglePlansBanner = observer(() => {
  const uri = rootStores.copyWritingStore.subscriber_benefit_image_url;
  if (!uri) return null;
  return (
    <AppImage source={{ uri }} description="会员权益" resizeMode="contain" style={styles.picture} />
  );
});

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: scaleSize(354), height: scaleSize(194) },
});
