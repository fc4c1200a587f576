/*
 * Shows the invitation as a letter signed with the recommender's name and picture, and tells the
 * service that it has been opened. The content comes from recommendServiceStore. Closing and
 * joining are left to the two callbacks, so the letter itself knows nothing of navigation.
 */
import { observer } from 'mobx-react';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { sendInPassing } from '@/common/requests/inPassing';
import { colors, fontSize, space } from '@/common/theme';
import { Button } from '@/common/ui/buttons/Button';
import { BarButtonItem, NavigationBar, SafeAreaView } from '@/common/ui/NavigationBar';
import { Avatar } from '@/common/ui/pictures/Avatar';
import { Text } from '@/common/ui/text/Text';
import { formatDate } from '@/platform/clocks';
import { rootStores } from '@/stores';
import { ServiceErrorPage } from '../InformationPage';

interface Props {
  onClose(): void;
  /**
   * Called by the button below the letter. The press itself sends nothing to the service from
   * here.
   */
  onJoin(): void;
}

/**
 * Goes out when the letter appears, although the mutation's name speaks of accepting. She needn't
 * press the button for it.
 */
const tellThatSheReadsIt = () =>
  sendInPassing(SERVICE_TYPES.recommendService.MUTATION_ACCEPT_RECOMMEND_SERVICE, {});

export const RecommendInviteLetter = observer(({ onClose, onJoin }: Props) => {
  const { invite_info: letter, recommend_service_type: type } = rootStores.recommendServiceStore;
  // The empty list makes it run once per mount, not again when the store changes. As a hook it
  // must stand above the early return, so it also runs when the error page is shown.
  useEffect(tellThatSheReadsIt, []);

  // The letter gives the text and date, the type the signature, so neither can be missing.
  if (!letter || !type) return <ServiceErrorPage />;
  // The button stands outside the ScrollView, so it stays in view under a letter of any length.
  return (
    <SafeAreaView style={styles.screen}>
      <NavigationBar
        hasBottomLine={false}
        leftBarButtonItem={<BarButtonItem buttonType="close" onPress={onClose} />}
      />
      <ScrollView contentContainerStyle={styles.letter}>
        <Text role="heading" style={styles.title}>
          {letter.recommend_title}
        </Text>
        <View style={styles.rule} />
        <Text style={styles.body}>{letter.recommend_message}</Text>
        <View style={styles.signature}>
          <Avatar url={type.recommender_image} size={32} />
          <View style={styles.signer}>
            <Text style={styles.name}>搭配顾问{type.recommender}</Text>
            <Text style={styles.date}>{formatDate(letter.invite_at, 'YYYY.MM.DD')}</Text>
          </View>
        </View>
      </ScrollView>
      <Button title="免费参与" isBold style={styles.button} onPress={onJoin} />
    </SafeAreaView>
  );
});

/**
 * The flexShrink of signer lets a long name wrap beside the avatar; without it, the name could
 * push the row beyond its width.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  letter: { padding: 32 },
  title: { fontSize: 24, lineHeight: 34, fontWeight: '700', color: colors.text },
  rule: { width: 32, height: 3, marginVertical: space.large, backgroundColor: colors.accent },
  body: { fontSize: 15, lineHeight: 27, color: colors.textSoft },
  signature: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 10,
    marginTop: 40,
  },
  signer: { flexShrink: 1 },
  name: { fontSize: fontSize.body, color: colors.text },
  date: { fontSize: fontSize.small, color: colors.textFaint },
  button: { marginHorizontal: 32, marginTop: space.small, marginBottom: space.large },
});
