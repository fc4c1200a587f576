/*
 * Shows the measuring lessons as a page of folding sections, all closed at first. The bust lesson
 * comes first and is built apart, from steps with a small size table each and a worked example;
 * the others share one plain layout of picture and text. All the words and pictures come from
 * constants, and the only state is whether each section is open.
 */
import { type PropsWithChildren, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, fontSize, space } from '@/common/theme';
import { Touchable } from '@/common/ui/buttons/Touchable';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { Icon } from '@/common/ui/pictures/Icon';
import { scaleSize } from '@/common/ui/scaleSize';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Text } from '@/common/ui/text/Text';
import { BUST_EXAMPLE, BUST_STEPS, SECTIONS } from './tutorialContent';

/** How she takes her own measures. */
export default function ProductDetailsTutorialContainer() {
  // The lessons after the first are keyed by title, so their titles must differ. The bust steps
  // are keyed by place, which is enough for a list that never changes.
  return (
    <TitledScreen title="测量尺码教程">
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <Fold title="如何测量胸围？">
          {BUST_STEPS.map((step, place) => (
            <BustStep key={place} {...step} />
          ))}
          <Text style={[styles.text, styles.example]}>{BUST_EXAMPLE}</Text>
        </Fold>
        {SECTIONS.map(({ title, picture, content }) => (
          <Fold key={title} title={title}>
            <AppImage source={picture} style={styles.picture} />
            <Text style={styles.text}>{content}</Text>
          </Fold>
        ))}
      </ScrollView>
    </TitledScreen>
  );
}

function Fold({ title, children }: PropsWithChildren<{ title: string }>) {
  // Each section has its own state, so several can be open together and opening one doesn't close
  // another.
  const [isOpen, setIsOpen] = useState(false);
  // A closed section takes its content out of the tree, so its pictures are mounted only once it
  // is opened.
  return (
    <>
      <Touchable
        aria-expanded={isOpen}
        style={[styles.header, isOpen && styles.openHeader]}
        onPress={() => setIsOpen(!isOpen)}
      >
        <Text style={styles.title}>{title}</Text>
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={12} color={colors.textFaint} />
      </Touchable>
      {isOpen && <View style={styles.content}>{children}</View>}
    </>
  );
}

/**
 * What is left after the picture and the lines are taken out is the data of the two bands, kept
 * together as the table.
 */
function BustStep({ picture, lines, ...table }: (typeof BUST_STEPS)[number]) {
  // The bands match only by position: the third size, '75', stands above the third range, '73~77'.
  // Both lists of a step need the same length, or the columns no longer line up.
  return (
    <>
      <AppImage source={picture} style={styles.picture} />
      <View>
        {lines.map(({ title, text }) => (
          <Text key={title} style={styles.text}>
            <Text style={styles.dark}>{title}</Text>
            {text}
          </Text>
        ))}
      </View>
      <View style={styles.table}>
        <Band title={table.standardTitle} values={table.standard} unit="cm" />
        <Band title={table.rangeTitle} values={table.range} />
      </View>
    </>
  );
}

/**
 * The unit does two jobs: it is printed after each value, and its presence makes the values bold.
 * So the upper band stands out and the ranges below stay plain. The values serve as keys and must
 * differ within a band.
 */
function Band({ title, values, unit }: { title: string; values: string[]; unit?: string }) {
  return (
    <View style={styles.band}>
      <View style={styles.side}>
        <Text style={styles.sideTitle}>{title}</Text>
      </View>
      {values.map((value) => (
        <View key={value} style={styles.cell}>
          <Text style={[styles.value, !!unit && styles.dark]}>{value}</Text>
          {!!unit && <Text style={styles.unit}>{unit}</Text>}
        </View>
      ))}
    </View>
  );
}

/**
 * Spread into two styles below. The const assertion keeps 'center' a literal, as the style types
 * don't take any string there.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

/**
 * An open header makes its border transparent instead of removing it, so the row's layout stays
 * the same. The side column is narrow, and its titles bring their own line breaks to run
 * downwards. Equal flex gives the cells of a band the same width.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: space.medium, paddingBottom: 32 },
  header: {
    height: 60,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderBottomWidth: 1,
    borderBottomColor: '#f3f3f3',
  },
  openHeader: { borderBottomColor: 'transparent' },
  title: { fontSize: fontSize.body, fontWeight: '700', color: colors.text },
  content: { gap: 20, paddingBottom: space.medium },
  picture: { alignSelf: 'center', width: scaleSize(210), height: scaleSize(210) },
  text: { fontSize: fontSize.small, lineHeight: 22, color: colors.textFaint, textAlign: 'center' },
  dark: { fontWeight: '700', color: colors.text },
  example: { padding: 12, backgroundColor: '#4a5568', color: colors.white },
  table: { gap: 1 },
  band: { height: 54, flexDirection: 'row', backgroundColor: '#f7f8fa' },
  side: { ...centred, width: 32, backgroundColor: '#eceef1' },
  sideTitle: { fontSize: 11, lineHeight: 14, color: colors.text },
  cell: { ...centred, flex: 1 },
  value: { fontSize: fontSize.small, color: colors.textSoft },
  unit: { fontSize: 10, color: colors.textFaint },
});
