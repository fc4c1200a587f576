import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { PrefixedTextInput } from '@/common/ui/text/PrefixedTextInput';
import { Text } from '@/common/ui/text/Text';
import { MAX_LENGTH, readEditedText } from '../postRules';
import { FormSection } from './FormSection';
import type { PostDraft } from './PostDraft';
import { StyleTagButton } from './StyleTagList';

interface Props {
  draft: PostDraft;
  topic?: { id: string | null; title: string | null };
  placeholder: string;
  onFocus?(): void;
}

/** Her words, after the topic's title for as long as she takes part in it. */
export const ContentContainer = observer(({ draft, topic, placeholder, onFocus }: Props) => {
  const title = (draft.topicId && topic?.title) || '';

  function edit(text: string) {
    const { content, keepsTopic } = readEditedText(text, title, draft.content);
    draft.content = content;
    if (!keepsTopic) draft.topicId = null;
  }

  return (
    <>
      <View style={styles.box}>
        <PrefixedTextInput
          aria-label="晒单内容"
          prefix={title}
          prefixColor={colors.accent}
          text={draft.content}
          maxLength={MAX_LENGTH + title.length}
          placeholder={placeholder}
          placeholderTextColor="#b5b5b5"
          style={styles.input}
          onFocus={onFocus}
          onChangeText={edit}
        />
        <Text style={styles.counter}>{`${draft.content.length}/${MAX_LENGTH}`}</Text>
      </View>
      {!!topic?.title && (
        <FormSection
          icon={require('@/assets/images/community/topic.svg')}
          title="参与活动"
          beside={
            <StyleTagButton
              title={topic.title}
              isSelected={!!title}
              onPress={() => {
                draft.topicId = title ? null : topic.id;
              }}
            />
          }
        />
      )}
    </>
  );
});

const styles = StyleSheet.create({
  box: { height: 160, marginHorizontal: space.medium, paddingTop: 4, paddingBottom: 10 },
  input: { fontSize: fontSize.body, lineHeight: 21, color: colors.text },
  counter: { fontSize: fontSize.small, textAlign: 'right', color: colors.textFaint },
});
