/*
 * Draws a section's title in the shared home heading, with 4 above it and 14 below.
 */
import { StyleSheet } from 'react-native';
import { HomeCommonTitle } from '@/common/ui/text/HomeCommonTitle';

export function SectionHeading({ title }: { title: string }) {
  return <HomeCommonTitle title={title} style={styles.heading} />;
}

const styles = StyleSheet.create({
  heading: { marginTop: 4, marginBottom: 14 },
});
