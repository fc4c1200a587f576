/*
 * Draws the posting screen around the state from usePostForm: photos, words, style tags and
 * related products, with the submit button below. The fields appear once choices.found is there;
 * until then Awaited stands in their place. Photos, words and tags are written straight into the
 * shared draft, whose observable changes redraw whatever reads them. Submitting is left to the
 * caller's onSubmit, and leaving with unsaved input asks first.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { colors, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AboveKeyboard } from '@/common/ui/edges/AboveKeyboard';
import { FormFields } from '@/common/ui/edges/FormFields';
import { FormScrollView } from '@/common/ui/edges/FormScrollView';
import { Awaited } from '@/common/ui/layers/Awaited';
import { useLeaveQuestion } from '@/common/ui/layers/useLeaveQuestion';
import { Spinner } from '@/common/ui/motion/Spinner';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Text } from '@/common/ui/text/Text';
import { settings } from '@/platform/settings';
import { BottomButton } from '../../BottomButton';
import { Confirmation } from './Confirmation';
import { ContentContainer } from './ContentContainer';
import { PhotosContainer } from './PhotosContainer';
import { RelatedProducts } from './RelatedProducts';
import { StyleTagList } from './StyleTagList';
import type { PostFormState } from './usePostForm';

interface Props {
  form: PostFormState;
  /** For the platform's roles: 100 photos, and any number of tags. */
  isUnlimited: boolean;
  /** The placeholder's words before the amount of the reward. */
  rewardText: string;
  /**
   * Without it the picker gets no callback, and isPicking stays false.
   */
  showsPickerSpinner?: boolean;
  /**
   * Runs on the bottom button; this component doesn't call form.submit itself.
   */
  onSubmit(): void;
  onFocusText?(): void;
  onOpenGuide?(): void;
}

const PLACEHOLDER = '写下你的搭配技巧与心得';

/** The screen on which a post is written. */
export const PostForm = observer(({ form, isUnlimited, ...props }: Props) => {
  // isCreating stays true after publishing, so the fields and the button remain busy until the
  // screen goes.
  const { draft, subject, choices, isCreating } = form;
  const navigation = useNavigation<AppNavigation>();
  const [isPicking, setIsPicking] = useState(false);
  // With an amount of 5 the placeholder becomes PLACEHOLDER, a comma, rewardText and 5元奖励金;
  // without one it is PLACEHOLDER alone.
  const reward = choices.found?.share_incentive?.time_cash_amount;

  useLeaveQuestion(
    () => draft.isUnsaved,
    (leave) => (
      <Confirmation
        message="现在退出将会丢失已编辑的内容"
        onConfirm={() => {
          // Must come before leave: it makes isUnsaved false, and keepDraft then drops the stored
          // copy. Once the form is gone that reaction has stopped, and the post she gave up would
          // turn up in the next form.
          draft.isGivenUp = true;
          leave();
        }}
      />
    ),
  );

  function openGuide() {
    props.onOpenGuide?.();
    // Encoded as one query value, so that an ampersand or equals sign inside it can't split the
    // address.
    const config = encodeURIComponent(settings.postingGuideConfig);
    const uri = `${settings.productionOrigin}/promo/single_btn_page?config=${config}`;
    // Pushed on top, so the form stays mounted with its draft.
    navigation.push('WebPage', { uri });
  }

  const guideLink = (
    <Touchable style={styles.guide} onPress={openGuide}>
      <Text style={styles.guideText}>如何上首页?</Text>
    </Touchable>
  );

  return (
    <TitledScreen title="晒单" rightBarButtonItem={guideLink}>
      <AboveKeyboard style={styles.fill}>
        <FormScrollView keyboardDismissMode="on-drag" showsVerticalScrollIndicator={false}>
          {choices.found ? (
            <FormFields sender={{ isBusy: isCreating }}>
              <PhotosContainer
                draft={draft}
                subject={subject}
                limit={isUnlimited ? 100 : 6}
                showLoading={props.showsPickerSpinner ? setIsPicking : undefined}
              />
              <ContentContainer
                draft={draft}
                topic={choices.found.share_topics?.[0]}
                placeholder={
                  reward ? `${PLACEHOLDER}，${props.rewardText}${reward}元奖励金` : PLACEHOLDER
                }
                onFocus={props.onFocusText}
              />
              <StyleTagList
                draft={draft}
                tags={choices.found.style_tags}
                most={isUnlimited ? -1 : 2}
              />
              <RelatedProducts photos={draft.photos} lockProduct={subject.toteProduct?.product} />
            </FormFields>
          ) : (
            <Awaited answer={choices} />
          )}
          {isPicking && <Spinner style={[styles.loading, styles.floating]} />}
        </FormScrollView>
        <BottomButton
          title={isCreating ? '发布中' : '发布晒单赢好礼'}
          isBusy={isCreating}
          onPress={props.onSubmit}
        />
      </AboveKeyboard>
    </TitledScreen>
  );
});

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // Wider than the bar's slot.
  guide: {
    position: 'absolute',
    right: 0,
    width: 110,
    height: 44,
    paddingRight: space.medium,
    justifyContent: 'center',
  },
  guideText: { fontSize: 13, textAlign: 'right', color: colors.textSoft },
  loading: { alignSelf: 'center', marginVertical: 30 },
  floating: { position: 'absolute', top: 0 },
});
