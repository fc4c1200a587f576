/*
 * Confirms that her answers have arrived and says by when the stylist will be done. The time of
 * submission stands at the top and the deadline in a card at the bottom, while the chat between
 * them scrolls. Message and times come from opened_info in recommendServiceStore, whereas the
 * bubble with her measures reads the customer store by itself.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react';
import { ScrollView, StyleSheet } from 'react-native';
import { colors, fontSize, radius, space } from '@/common/theme';
import { Button } from '@/common/ui/buttons/Button';
import { BottomBar } from '@/common/ui/edges/BottomBar';
import { Text } from '@/common/ui/text/Text';
import { formatDate } from '@/platform/clocks';
import { rootStores } from '@/stores';
import { AccentScreen } from '../AccentScreen';
import { ServiceErrorPage } from '../InformationPage';
import { RecommendChat } from '../RecommendChatBubble';
import { RecommendBodyInfoBubble } from './RecommendBodyInfoBubble';

/** Shows while the stylist is at work. */
export const RecommendOpenedPage = observer(() => {
  const navigation = useNavigation();
  const { opened_info: info, recommend_service_type: type } = rootStores.recommendServiceStore;
  // The info supplies the message and both times, the type the picture that the two bubbles share.
  // Without either, the error page takes over.
  if (!info || !type) return <ServiceErrorPage />;

  // The header is a single template string, so that its \n breaks the line after the time. A
  // submission on 5 March at 14:07:09 reads 03月05日 14:07:09. The deadline isn't formatted here,
  // since it arrives as finished text.
  return (
    <AccentScreen>
      <Text
        style={styles.header}
      >{`你在${formatDate(info.opened_at, 'MM月DD日 HH:mm:ss')}\n信息提交成功`}</Text>
      <ScrollView>
        <RecommendChat content={info.opened_message} recommender_image={type.recommender_image} />
        <RecommendBodyInfoBubble recommender_image={type.recommender_image} />
      </ScrollView>
      <BottomBar style={styles.card}>
        <Text style={styles.title}>搭配师正在为你选衣</Text>
        <Text style={styles.line}>
          将在 <Text style={styles.time}>{info.to_schedule_lock_time_str}</Text> 前完成
        </Text>
        <Button title="好的" isBold onPress={navigation.goBack} />
      </BottomBar>
    </AccentScreen>
  );
});

/**
 * The shadow of the card has a negative vertical offset, so it falls upward on the chat that
 * scrolls behind the edge.
 */
const styles = StyleSheet.create({
  header: {
    paddingBottom: space.medium,
    fontSize: fontSize.small,
    lineHeight: 19,
    textAlign: 'center',
    color: colors.white,
  },
  card: {
    padding: space.medium,
    paddingTop: 20,
    borderTopLeftRadius: radius.large,
    borderTopRightRadius: radius.large,
    backgroundColor: colors.white,
    boxShadow: '0 -2px 10px rgba(0, 0, 0, 0.1)',
  },
  title: { fontSize: fontSize.title, fontWeight: '700', textAlign: 'center', color: colors.text },
  line: {
    marginTop: 6,
    marginBottom: space.medium,
    fontSize: fontSize.body,
    textAlign: 'center',
    color: colors.textSoft,
  },
  time: { fontWeight: '700', color: colors.accent },
});
