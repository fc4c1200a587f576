import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { pushWechatSubscribeMessage } from '../advisor/pushWechatSubscribeMessage';
import { AnalyticsTracker } from '../analytics/AnalyticsTracker';
import type { AppNavigation } from '../navigation/AppNavigation';
import { ask } from '../requests/ask';
import { useLoad } from '../requests/useLoad';
import { Touchable } from '../ui/buttons/Touchable';
import { AppImage, type PictureSource } from '../ui/pictures/AppImage';

export interface AdvisorBannerHandle {
  /** Asks for the picture again. */
  refresh(): void;
}

interface Props {
  navigation: AppNavigation;
  /** The display position of the banner group that has the picture. */
  bannerType?: string;
  /** Wins over the service's picture. */
  source?: PictureSource;
  channel?: string;
  /** Reports the banner as seen when it is built, with or without a picture. */
  hasStatisticsEvent?: boolean;
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ViewStyle>;
  /** Makes the top right corner a button. Its cross is part of the picture. */
  onClose?(): void;
  onQueryBannerSuccess?(): void;
  ref?: Ref<AdvisorBannerHandle>;
}

/** Invites her to add a fashion advisor. Without a picture it takes no room. */
export function AdvisorBanner(props: Props) {
  const { navigation, bannerType, channel, onClose } = props;
  const [uri, setUri] = useState<string | null>();

  const refresh = useLoad(async () => {
    if (!bannerType) return;
    const variables = { display_position: bannerType };
    const { banner_group } = await ask(SERVICE_TYPES.banner.QUERY_NEW_BANNER_GROUP, variables);
    setUri(banner_group?.banners?.[0]?.image_url);
    props.onQueryBannerSuccess?.();
  });

  const start = useEffectEvent(() => {
    refresh();
    if (!props.hasStatisticsEvent) return;
    AnalyticsTracker.onEvent({
      id: 'advisor_button_viewable',
      label: '添加时尚顾问入口显示',
      attributes: { channel },
    });
  });

  useEffect(() => start(), []);
  useImperativeHandle(props.ref, () => ({ refresh }));

  const source = props.source ?? (uri ? { uri } : undefined);
  if (!source) return null;
  return (
    <View style={props.style}>
      <View>
        <Touchable
          aria-label="添加时尚顾问"
          onPress={() => pushWechatSubscribeMessage(navigation, true, channel)}
        >
          <AppImage source={source} style={props.imageStyle} />
        </Touchable>
        {onClose && <Touchable aria-label="关闭时尚顾问" style={styles.corner} onPress={onClose} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', top: 0, right: 0, width: 35, height: 35 },
});
