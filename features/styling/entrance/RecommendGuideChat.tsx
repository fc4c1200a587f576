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
import { useStylingService } from '../useStylingService';
import { WaitingPage } from './informationPages';

/** The chat takes the entrance's place, and may be the first that a start opens. */
const UnknownService = () => <WaitingPage answer={useStylingService()} />;

function RecommendGuideChat({ navigation }: ScreenProps<'RecommendGuideChat'>) {
  const { invite_info: invitation, recommend_service_type: type } =
    rootStores.recommendServiceStore;
  if (!type) return <UnknownService />;
  if (!invitation) return <ServiceErrorPage />;

  return (
    <AccentScreen onBack={navigation.goBack}>
      <ScrollView contentContainerStyle={styles.chat}>
        <RecommendChat
          content={invitation.invite_message}
          recommender_image={type.recommender_image}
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
