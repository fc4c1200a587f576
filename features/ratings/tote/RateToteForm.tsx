import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { space } from '@/common/theme';
import { RatingStars } from '@/common/ui/buttons/RatingStars';
import { CountedTextInput } from '@/common/ui/text/CountedTextInput';
import { Text } from '@/common/ui/text/Text';
import { HeaderPanel } from '../parts/HeaderPanel';
import { look } from '../parts/look';
import { RatingButton } from '../parts/RatingButton';
import { isSatisfied } from '../ratingRules';
import { TOTE_RATING_REASONS, type ToteVerdict } from './ToteVerdict';

export const RateToteForm = observer(({ verdict }: { verdict: ToteVerdict }) => (
  <HeaderPanel>
    <Text style={look.question}>满意本次的衣箱体验吗？</Text>
    <RatingStars setRatingNum={verdict.rate} />
    {isSatisfied(verdict.rating) ? (
      <Text style={[look.text, look.centred]}>谢谢你的评价，我们会继续努力</Text>
    ) : (
      verdict.rating > 0 && (
        <View style={[look.wrap, styles.reasons]}>
          {TOTE_RATING_REASONS.map(({ text, value }) => (
            <RatingButton
              key={value}
              title={text}
              isSelected={verdict.chosen.includes(value)}
              style={styles.reason}
              onPress={() => verdict.toggle(value)}
            />
          ))}
        </View>
      )
    )}
    {verdict.chosen.includes('other') && (
      <CountedTextInput
        startsSmall
        maxLength={150}
        placeholder="请告诉我们具体原因"
        defaultValue={verdict.reason}
        onChangeText={verdict.write}
      />
    )}
  </HeaderPanel>
));

const styles = StyleSheet.create({
  reasons: { justifyContent: 'center', marginBottom: space.large },
  reason: { minWidth: 96 },
});
