/*
 * Shows a topic as a banner with its title and, where the topic asks for it, the time left. A tap
 * opens the topic's page.
 */
import { StyleSheet } from 'react-native';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { colors, fontSize, radius } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { Text } from '@/common/ui/text/Text';
import type { ShareTopic } from '../Post';
import { getDaysLeftText } from './getDaysLeftText';

export function HomeTopic({ topic, navigation }: { topic: ShareTopic; navigation: AppNavigation }) {
  // Without a `url` the banner still shows, but a tap does nothing.
  const { title, url, banner_img, ended_at, expire_at_visible } = topic;
  // Two conditions must hold for this line: the topic makes its end visible, and `getDaysLeftText`
  // has something to say. An end 50 hours ahead gives two whole days, 剩余2天; one 5 hours ahead
  // gives zero, 活动今天截止.
  const daysLeft = expire_at_visible && getDaysLeftText(ended_at);

  return (
    <Touchable onPress={() => url && navigation.navigate('WebPage', { uri: url })}>
      <AppImage source={{ uri: banner_img }} description="" style={styles.banner}>
        <Text numberOfLines={1} style={[styles.text, styles.title]}>
          {title}
        </Text>
        {!!daysLeft && <Text style={styles.text}>{daysLeft}</Text>}
      </AppImage>
    </Touchable>
  );
}

/**
 * The faint background stands behind the white text until the picture is there.
 */
const styles = StyleSheet.create({
  banner: {
    width: scaleSize(343),
    height: scaleSize(114),
    paddingHorizontal: 16,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderRadius: radius.medium,
    backgroundColor: colors.textFaint,
  },
  text: { fontSize: fontSize.small, color: colors.white },
  title: { fontSize: fontSize.title, fontWeight: '700' },
});
