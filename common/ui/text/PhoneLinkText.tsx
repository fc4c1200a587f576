import { type StyleProp, StyleSheet, type TextProps, type TextStyle } from 'react-native';
import { openUrl } from '@/platform/device/openUrl';
import { splitLinks } from './splitLinks';
import { Text } from './Text';

type Words = string | number | null | undefined;

interface Props extends Omit<TextProps, 'children'> {
  children?: Words | readonly Words[];
  /** Replaces the style of the links. */
  textStyle?: StyleProp<TextStyle>;
  /** Runs when the name of the user agreement is tapped. */
  openWebPage?: () => void;
}

/** A text whose telephone numbers dial when they are tapped. */
export function PhoneLinkText({ children, textStyle, openWebPage, ...props }: Props) {
  return (
    <Text {...props}>
      {splitLinks([children].flat().join('')).map(({ text, at, link }) =>
        link ? (
          <Text
            key={at}
            role="link"
            style={textStyle ?? styles.link}
            onPress={() => (link === 'phone' ? openUrl(`tel:${text}`) : openWebPage?.())}
          >
            {text}
          </Text>
        ) : (
          text
        ),
      )}
    </Text>
  );
}

const styles = StyleSheet.create({
  link: { color: '#5299f8' },
});
