/*
 * Loads the FAQ document when the screen mounts, shows a loading layer until it is there and then
 * lets `FaqAccordion` draw it. The chosen category is kept here, above the accordion. The button
 * to the advisor stands outside that switch, so it can be used while the document is still
 * loading.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { pushWechatSubscribeMessage } from '@/common/advisor/pushWechatSubscribeMessage';
import { WechatAdvisorContactChannels } from '@/common/advisor/WechatAdvisorContactChannels';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { colors } from '@/common/theme';
import { LoadingLayer } from '@/common/ui/layers/LoadingLayer';
import { TitledScreen } from '@/common/ui/TitledScreen';
import type { FaqData } from '@/stores/app/FaqStore';
import { FootButton } from '../FootButton';
import { FaqAccordion } from './FaqAccordion';
import { getFaqData } from './getFaqData';

/** The help centre. */
export default function HelperContainner({ navigation }: ScreenProps<'Helper'>) {
  const [faqData, setFaqData] = useState<FaqData>();
  // Chosen before the document is known. If that has no category of this type, no tab is marked
  // until she presses one.
  const [onFocusType, setOnFocusType] = useState('rent');
  // `getFaqData` calls back once at most, so a finished download doesn't swap the text while she
  // reads.
  useEffect(() => getFaqData(setFaqData), []);

  const askAdvisor = () =>
    pushWechatSubscribeMessage(navigation, true, WechatAdvisorContactChannels.faq_page);

  return (
    <TitledScreen title="常见问题">
      <View style={styles.content}>
        {faqData === undefined ? (
          <LoadingLayer />
        ) : (
          <FaqAccordion
            faqData={faqData}
            onFocusType={onFocusType}
            didSelectedItem={setOnFocusType}
          />
        )}
      </View>
      <FootButton title="联系专属顾问" style={styles.dark} onPress={askAdvisor} />
    </TitledScreen>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  dark: { backgroundColor: colors.text },
});
