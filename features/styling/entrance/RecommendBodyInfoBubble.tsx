/*
 * Shows her body data in a chat bubble, in one of two forms. The result of describeBody decides:
 * null gives a request to complete the data, anything else fills two columns with its lines. Both
 * forms lead to the StyleAndSize screen. The data is read from the customer store during render,
 * under observer, so the bubble can follow changes made there.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Icon } from '@/common/ui/pictures/Icon';
import { SizeText } from '@/common/ui/text/SizeText';
import { Text } from '@/common/ui/text/Text';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import { chatText, RecommendChatBubble } from '../RecommendChatBubble';
import { describeBody } from './describeBody';

/** Asks her to check her measures and sizes, or to complete them. */
export const RecommendBodyInfoBubble = observer((adviser: { recommender_image: Maybe<string> }) => {
  const navigation = useNavigation();
  const body = describeBody(rootStores.currentCustomerStore.style);
  const edit = () => navigation.navigate('StyleAndSize');

  // One missing field is enough to get here, as describeBody gives no partial result. The whole
  // bubble can be pressed in this form, while the complete one has only its bottom line for that.
  if (!body) {
    return (
      <Touchable onPress={edit}>
        <RecommendChatBubble
          {...adviser}
          content="你的身材和尺码信息还不完整，系统可以根据完整的信息推荐出你适合的尺码，"
        >
          <Link title="现在去完善尺码信息吧 " />
        </RecommendChatBubble>
      </Touchable>
    );
  }
  return (
    <RecommendChatBubble
      {...adviser}
      content="以下是你的身材信息，请确认。系统会根据你给出的身材信息为你推荐合身的尺码。"
    >
      <View style={styles.columns}>
        <Column title="身材信息" lines={body.measures} />
        <Column title="常穿尺码" lines={body.sizes} />
      </View>
      <Touchable style={styles.edit} onPress={edit}>
        <Link title="信息不对，去编辑 " />
      </Touchable>
    </RecommendChatBubble>
  );
});

/**
 * The text of a line is also its key, so no two lines of a column may be equal. The different
 * labels that describeBody puts in front ensure this, even when two sizes are the same.
 */
function Column({ title, lines }: { title: string; lines: string[] }) {
  return (
    <View style={styles.column}>
      <Text style={[chatText, styles.heading]}>{title}</Text>
      {lines.map((line) => (
        <SizeText key={line} style={styles.line}>
          {line}
        </SizeText>
      ))}
    </View>
  );
}

/**
 * Has no press handler of its own and only looks like a link. It must stand inside a Touchable, as
 * in both uses above.
 */
function Link({ title }: { title: string }) {
  return (
    <View style={styles.link}>
      <Text style={[chatText, styles.linkTitle]}>{title}</Text>
      <Icon name="arrow-forward" size={14} color={colors.accent} />
    </View>
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', gap: space.small, marginVertical: 12 },
  column: { flex: 1 },
  heading: { fontWeight: '700' },
  line: { fontSize: fontSize.small, lineHeight: 21, color: colors.textSoft },
  edit: { alignItems: 'center', paddingTop: 12, borderTopWidth: 1, borderColor: colors.line },
  link: { flexDirection: 'row', alignItems: 'center' },
  linkTitle: { color: colors.accent },
});
