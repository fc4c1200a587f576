import { NavigationContext } from '@react-navigation/native';
import { observer } from 'mobx-react';
import { type ReactNode, use } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PageSpinner } from '../motion/PageSpinner';
import { PageFailure, PageNote } from './PageFailure';

interface Props {
  /** What `useNeededAnswer` returns, or a list. */
  answer: { status: 'asking' | 'found' | 'missing' | 'failing'; askAgain(): void };
  /** In place of the usual spinner. */
  waiting?: ReactNode;
  /** What she reads when there is no such thing. */
  gone?: string;
  style?: StyleProp<ViewStyle>;
}

function Gone({ text }: { text: string }) {
  // A panel stands outside the navigator, and has its own way out.
  const navigation = use(NavigationContext);
  return (
    <PageNote
      title={text}
      button={navigation?.canGoBack() ? { title: '返回', onPress: navigation.goBack } : undefined}
    />
  );
}

/** What a screen draws until it has found what it is empty without. */
export const Awaited = observer((props: Props) => {
  const { answer, waiting, gone = '内容已下架或不存在', style } = props;
  const { status, askAgain } = answer;
  if (status === 'asking' || status === 'found') {
    return waiting ?? <PageSpinner style={[styles.room, style]} />;
  }
  return (
    <View style={[styles.room, style]}>
      {status === 'failing' ? (
        <PageFailure onRetry={askAgain} style={styles.clear} />
      ) : (
        <Gone text={gone} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  clear: { backgroundColor: 'transparent' },
  // A list gives no height.
  room: { flex: 1, minHeight: 400 },
});
