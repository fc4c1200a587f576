import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { parseRichText } from './parseRichText';
import { Text } from './Text';

interface Props {
  html: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** By tag name. */
  tagStyles?: Record<string, StyleProp<TextStyle>>;
}

/** Draws a fragment of HTML as text: no pictures, no links. Newlines break lines too. */
export function RichText({ html, style, textStyle, tagStyles }: Props) {
  return (
    <View style={style}>
      <Text style={textStyle}>
        {parseRichText(html).map(({ text, tags }, place) => (
          <Text key={place} style={tags.map((tag) => tagStyles?.[tag])}>
            {text}
          </Text>
        ))}
      </Text>
    </View>
  );
}
