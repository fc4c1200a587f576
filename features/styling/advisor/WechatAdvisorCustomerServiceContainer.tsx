/*
 * Shows the pictures on how to reach the advisor as a column, each in its own proportions. This
 * takes two stages: the answer brings the addresses, then measure finds the size of each picture,
 * and only those with a size are drawn. Until there is at least one, the state of the answer shows
 * in their place.
 */
import type { ResultOf } from 'gql.tada';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_ME_ADVISOR_CONTACT_INFO } from '@/api/groups/me';
import type { AdvisorChannel } from '@/common/advisor/WechatAdvisorContactChannels';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useLoad } from '@/common/requests/useLoad';
import { space } from '@/common/theme';
import { Awaited } from '@/common/ui/layers/Awaited';
import { GreyShape } from '@/common/ui/layers/GreyShape';
import { getImageSizes } from '@/common/ui/pictures/getImageSizes';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { useNeededAnswer } from '@/common/useNeededAnswer';
import { CachedImage } from '@/platform/views/CachedImage';
import type { PictureSize } from '@/platform/views/CachedImage.types';

/** Without a picture it's no page. */
function readPage({ advisor_contact_info: info }: ResultOf<typeof QUERY_ME_ADVISOR_CONTACT_INFO>) {
  const page = info?.json_config;
  // One image with an address is enough, so the list may still hold others without one.
  return page?.images?.some(({ url }) => url) ? page : null;
}

/** How to add the fashion advisor on WeChat, in the pictures that the service has for a channel. */
export default function WechatAdvisorCustomerServiceContainer({
  route,
}: ScreenProps<'WechatAdvisor'>) {
  // A link may name a channel that only the service knows.
  const channel = (route.params?.channel || 'default_page') as AdvisorChannel;
  // A channel that is absent or empty in the route has become default_page by now.
  const answer = useNeededAnswer(SERVICE_TYPES.me.QUERY_ME_ADVISOR_CONTACT_INFO, readPage, {
    channel,
  });
  const images = answer.found?.images;
  const [pictures, setPictures] = useState<(PictureSize & { url: string })[]>([]);

  const measure = useLoad(async () => {
    // A missing address becomes an empty list, which flatMap flattens away.
    const urls = images?.flatMap(({ url }) => url || []) ?? [];
    const sized = await Promise.all(
      urls.map(async (url) => ({ url, ...(await getImageSizes(url)) })),
    );
    // Width is divided by height below, so a picture without both can't be laid out.
    const readable = sized.filter(({ width, height }) => width && height);
    // Has to come before the throw, so that the readable pictures show even if others fail. Of
    // three pictures with one unreadable, two are drawn and the load still ends as a failure.
    setPictures(readable);
    if (readable.length < sized.length) throw 'Some can’t be read yet';
  });
  // The void keeps the result of measure from being returned, as an effect may return nothing but
  // a cleanup function.
  useEffect(() => void (images && measure()), [images, measure]);

  return (
    <TitledScreen title={answer.found?.title}>
      <ScrollView contentContainerStyle={styles.column}>
        {pictures.length === 0 && (
          <Awaited answer={answer} waiting={<GreyShape style={styles.waiting} />} />
        )}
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
