import { observer } from 'mobx-react';
import { type ComponentRef, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { Text } from '@/common/ui/text/Text';
import { TextInput } from '@/common/ui/text/TextInput';
import { FormSection } from './FormSection';
import type { PostDraft } from './PostDraft';
import { StyleTagButton } from './StyleTagList';

interface Props {
  draft: PostDraft;
  topic?: { id: string | null; title: string | null };
  placeholder: string;
  onFocus?(): void;
}

const MAX_LENGTH = 120;

/**
 * Her words, under the topic's title for as long as she takes part in it. The title is no part of the
 * field: a text that is changed while she composes Chinese in it comes out garbled.
 */
export const ContentContainer = observer(({ draft, topic, placeholder, onFocus }: Props) => {
  const field = useRef<ComponentRef<typeof TextInput>>(null);
  const title = (draft.topicId && topic?.title) || '';

  return (
    <>
      <View style={styles.box}>
        {!!title && (
          <Text
            numberOfLines={1}
            style={[styles.text, styles.topic]}
            onPress={() => field.current?.focus()}
          >
            {title}
          </Text>
        )}
        <TextInput
          ref={field}
          aria-label="晒单内容"
          multiline
          maxLength={MAX_LENGTH}
          placeholder={placeholder}
          placeholderTextColor="#b5b5b5"
          value={draft.content}
          style={[styles.text, styles.input]}
          onFocus={onFocus}
          onChangeText={(text) => {
            draft.content = text;
          }}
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
                draft.leftTopicId = title ? topic.id : null;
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
  text: { fontSize: fontSize.body, lineHeight: 21, color: colors.text },
  topic: { color: colors.accent },
  input: {
    flex: 1,
    padding: 0,
    // iOS gives a field of several lines a top padding of its own.
    paddingTop: 0,
    textAlignVertical: 'top',
  },
  counter: { fontSize: fontSize.small, textAlign: 'right', color: colors.textFaint },
});
