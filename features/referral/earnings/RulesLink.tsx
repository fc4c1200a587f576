import { StyleSheet } from 'react-native';
import { ArrowLink } from '../parts/ArrowLink';

/** For the right side of the bar, whose slot is narrower than this text. */
export function RulesLink(props: { title: string; onPress(): void }) {
  return <ArrowLink {...props} style={styles.link} />;
}

const styles = StyleSheet.create({
  link: { position: 'absolute', right: 0, width: 84, height: 44 },
});
