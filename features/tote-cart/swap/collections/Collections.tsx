/*
 * Shows the suggestions as the header of a product list, so that both scroll together.
 * `useSections` gives the sections, and `renderSection` picks a view for each by its name. The
 * slots of the stylist's section also go to `useStylistPicks`, whose products fill the list below.
 * Choosing a theme in the header changes the place kept there, and with it the list. Until the
 * sections are found, the header shows the state of their request instead.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { observer } from 'mobx-react';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { AllLoadedFooter, ProductList } from '@/common/products/ProductListKit';
import { colors } from '@/common/theme';
import { Awaited } from '@/common/ui/layers/Awaited';
import { Spinner } from '@/common/ui/motion/Spinner';
import { useNeeded } from '@/common/useNeededAnswer';
import { Column } from '@/common/viewability/Column';
import { askForPicks, PersonalCloset } from '../../kit/personal/PersonalCloset';
import { CollocationRecommended } from './CollocationRecommended';
import { SectionHeading } from './SectionHeading';
import { SECTIONS, type Section, type Slot, useSections } from './useSections';
import { useStylistPicks } from './useStylistPicks';
import { NextWeekWearing, PeopleWearing } from './WearingTiles';

/**
 * Shared by the details screen and the reports, so that both name the same column.
 */
const column = Column.ToteSwapCollectionRecommend;

/** Suggestions for her next tote, section by section, and the stylist's products at the end. */
export const Collections = observer(() => {
  const navigation = useNavigation<AppNavigation>();
  const route = useRoute();
  const { answer, sections } = useSections();
  const stylistSection = sections.find(({ name }) => name === SECTIONS.stylist);
  // Before the answer, or when her personal closet replaces the section, there are no slots. Then
  // nothing is asked for and the list stays empty.
  const picks = useStylistPicks(stylistSection?.product_search_slots ?? []);
  const hasPicks = picks.products.length > 0;

  function openSlot({ id, ...slot }: Slot) {
    // A slot without an id can't be opened, so pressing it does nothing. Taking the id out first
    // lets this check prove to the compiler that the item has one.
    if (id) navigation.push('SelectionProducts', { item: { id, ...slot } });
  }

  function renderSection({ name, product_search_slots }: Section) {
    const data = product_search_slots ?? [];
    // A name that isn't handled here draws nothing, so the service can add sections without
    // breaking the screen.
    switch (name) {
      case SECTIONS.peopleWearing:
        return <PeopleWearing data={data} onPressItem={openSlot} />;
      case SECTIONS.nextWeek:
        return <NextWeekWearing data={data} onPressItem={openSlot} />;
      case SECTIONS.stylist:
        // The theme buttons wait for the first products.
        return (
          hasPicks && (
            <CollocationRecommended data={data} selected={picks.place} onSelect={picks.choose} />
          )
        );
      case SECTIONS.personal:
        return (
          <>
            <SectionHeading title={name} />
            <HerCloset navigation={navigation} />
          </>
        );
      default:
        return null;
    }
  }

  // The closing footer needs more than four products: with 4 there is none, with 5 it appears.
  return (
    <ProductList
      data={picks.products}
      route={route}
      didSelectedItem={(item) => navigation.push('Details', { item, inSwap: true, column })}
      getReportData={(index) => ({
        variables: { id: picks.id },
        column,
        index,
        router: route.name,
      })}
      style={!hasPicks && styles.bare}
      ListHeaderComponent={
        answer.found ? (
          <View>
            {sections.map((section, place) => (
              <Fragment key={place}>{renderSection(section)}</Fragment>
            ))}
          </View>
        ) : (
          <Awaited
            answer={answer}
            gone="暂无相关内容"
            waiting={<Spinner style={styles.spinner} />}
          />
        )
      }
      ListFooterComponent={picks.products.length > 4 ? <AllLoadedFooter /> : null}
    />
  );
});

/**
 * A component of its own because a hook can't be called conditionally: in `Collections` it would
 * run for members without this section too.
 */
function HerCloset({ navigation }: { navigation: AppNavigation }) {
  const { found } = useNeeded(askForPicks);
  return <PersonalCloset inSwapCollection picks={found} navigation={navigation} />;
}

const styles = StyleSheet.create({
  spinner: { alignSelf: 'center', marginTop: 120 },
  bare: { backgroundColor: colors.white },
});
