import type { TextProps } from 'react-native';
import { Text } from './Text';

type Size = string | number | null | undefined | false;

interface Props extends Omit<TextProps, 'children'> {
  children?: Size | readonly Size[];
  /** Puts "及以上" on a line of its own. */
  withLineBreak?: boolean;
}

export const toSizeWording = (size: string, withLineBreak = false) =>
  size
    .replaceAll('XXXL', withLineBreak ? '3XL\n及以上' : '3XL及以上')
    .replaceAll('XXL', '2XL')
    .replaceAll('OS', '均码');

/** A garment's size in the app's own wording. */
export function SizeText({ children, withLineBreak, ...props }: Props) {
  const size = [children]
    .flat()
    .filter((part) => part !== false)
    .join('');
  return <Text {...props}>{toSizeWording(size, withLineBreak)}</Text>;
}
