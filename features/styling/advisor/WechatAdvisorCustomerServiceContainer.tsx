import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import type { AdvisorChannel } from '@/common/advisor/WechatAdvisorContactChannels';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { space } from '@/common/theme';
import { GreyShape } from '@/common/ui/layers/GreyShape';
import { getImageSizes } from '@/common/ui/pictures/getImageSizes';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { useAnswer } from '@/common/useAnswer';
import { CachedImage } from '@/platform/views/CachedImage';
import type { PictureSize } from '@/platform/views/CachedImage.types';

/** How to add the fashion advisor on WeChat, in the pictures that the service has for a channel. */
export default function WechatAdvisorCustomerServiceContainer({
  route,
}: ScreenProps<'WechatAdvisor'>) {
  // A link may name a channel that only the service knows.
  const channel = (route.params?.channel || 'default_page') as AdvisorChannel;
  const contact = useAnswer(SERVICE_TYPES.me.QUERY_ME_ADVISOR_CONTACT_INFO, {
    channel,
  })?.advisor_contact_info;
  const images = contact?.json_config?.images;
  const [pictures, setPictures] = useState<(PictureSize & { url: string })[]>([]);

  useEffect(() => {
    let isWanted = true;
    const urls = images?.flatMap(({ url }) => url || []) ?? [];
    Promise.all(urls.map(async (url) => ({ url, ...(await getImageSizes(url)) }))).then(
      (sized) => isWanted && setPictures(sized.filter(({ width, height }) => width && height)),
    );
    return () => {
      isWanted = false;
    };
  }, [images]);

  return (
    <TitledScreen title={contact?.json_config?.title}>
      <ScrollView contentContainerStyle={styles.column}>
        {pictures.length === 0 && <GreyShape style={styles.waiting} />}
        {pictures.map(({ url, width, height }, place) => (
          <View key={place} style={{ aspectRatio: width / height }}>
            <CachedImage source={url} description="添加顾问" resizeMode="contain" />
          </View>
        ))}
      </ScrollView>
    </TitledScreen>
  );
}

const styles = StyleSheet.create({
  waiting: { height: 480, margin: space.medium },
  column: { paddingBottom: space.medium },
});
