/*
 * Offers the style tags as a sideways row of pills and keeps the choice in the draft. A tap passes
 * the tag, the present choice and the limit to updateSelectedStyleTags, and its result becomes
 * draft.tags, which redraws the row. StyleTagButton holds no state of its own, so the topic's pill
 * in ContentContainer can use it too.
 */
import { observer } from 'mobx-react';
import { ScrollView, StyleSheet } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { Text } from '@/common/ui/text/Text';
import type { Maybe } from '@/stores/records';
import type { StyleTag } from '../DraftPhoto';
import { updateSelectedStyleTags } from '../postRules';
import { FormSection } from './FormSection';
import type { PostDraft } from './PostDraft';

interface Props {
  draft: PostDraft;
  tags: Maybe<readonly StyleTag[]>;
  /**
   * PostForm gives 2, or -1 for the roles without a limit.
   */
  most: number;
}

export const StyleTagList = observer(({ draft, tags, most }: Props) => {
  // No tags offered, no section, its heading included.
  if (!tags?.length) return null;

  return (
    <FormSection icon={require('@/assets/images/community/style.svg')} title="选择风格">
      <ScrollView
        horizontal
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      >
        {tags.map((tag, index) => (
          <StyleTagButton
            key={index}
            title={tag.name}
            isSelected={draft.tags.some(({ id }) => id === tag.id)}
            onPress={() => {
              // draft.tags is an observable.ref: only assigning another array is noticed, not a
              // change inside the old one.
              draft.tags = updateSelectedStyleTags(tag, draft.tags, most);
            }}
          />
        ))}
      </ScrollView>
    </FormSection>
  );
});

interface ButtonProps {
  title: Maybe<string>;
  isSelected: boolean;
  onPress(): void;
}

export function StyleTagButton({ title, isSelected, onPress }: ButtonProps) {
  return (
    <Touchable
      role="checkbox"
      aria-checked={isSelected}
      style={[styles.pill, isSelected && styles.selected]}
      onPress={onPress}
    >
      <Text numberOfLines={1} style={[styles.name, isSelected && styles.selectedName]}>
        {title}
      </Text>
    </Touchable>
  );
}

/**
 * flexShrink lets a long topic title beside its heading be cut to one line instead of widening the
 * row.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: space.medium, paddingBottom: space.medium, gap: 10 },
  pill: {
    flexShrink: 1,
    height: 30,
    paddingHorizontal: space.medium,
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 15,
    borderColor: colors.line,
  },
  selected: { borderColor: colors.accent, backgroundColor: colors.tint },
  name: { fontSize: fontSize.small, color: colors.textSoft },
  selectedName: { color: colors.accent },
});
