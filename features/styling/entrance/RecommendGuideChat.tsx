/*
 * Shows the invitation's message as a chat, with a button that starts the questionnaire. This page
 * exists only for the state 'invite'. In any other state RecommendEntrance is drawn within the
 * same route and picks the page itself.
 */
import { observer } from 'mobx-react';
import { ScrollView, StyleSheet } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { colors, space } from '@/common/theme';
import { Button } from '@/common/ui/buttons/Button';
import { BottomBar } from '@/common/ui/edges/BottomBar';
import { rootStores } from '@/stores';
import { AccentScreen } from '../AccentScreen';
import { ServiceErrorPage } from '../InformationPage';
import { RecommendChat } from '../RecommendChatBubble';
import RecommendEntrance from './RecommendEntrance';

function RecommendGuideChat({ navigation }: ScreenProps<'RecommendGuideChat'>) {
  const {
    state,
    invite_info: invitation,
    recommend_service_type: type,
  } = rootStores.recommendServiceStore;
  // A link may open it at any time, also before the service is known.
  if (state !== 'invite') return <RecommendEntrance />;
  // The state and the invitation are separate fields, so 'invite' alone doesn't prove that there
  // is a message to show.
  if (!invitation) return <ServiceErrorPage />;

  // The type may be missing, as it gives only the picture. The button replaces this route, so
  // going back from the questionnaire passes over the chat.
  return (
    <AccentScreen onBack={navigation.goBack}>
      <ScrollView contentContainerStyle={styles.chat}>
        <RecommendChat
          content={invitation.invite_message}
          recommender_image={type?.recommender_image}
        />
      </ScrollView>
      <BottomBar style={styles.bar}>
        <Button
          title="开始回答"
          isBold
          onPress={() => navigation.replace('RecommendQuestionnaire')}
        />
      </BottomBar>
    </AccentScreen>
  );
}

export default observer(RecommendGuideChat);

const styles = StyleSheet.create({
  chat: { paddingTop: space.large },
  bar: { padding: space.medium, backgroundColor: colors.white },
});
