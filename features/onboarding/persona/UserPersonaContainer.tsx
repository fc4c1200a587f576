/*
 * Leads her through the persona questions one page at a time and ends with a summary. The fetched
 * pages become pager items, and each page hands its answers to `nextFrom`, which merges them into
 * one record and moves on. Leaving the last question page also saves that record. The move guard
 * is shared by forward and back, so a quick second tap in either direction is ignored. The ways
 * out differ by whether she is signed in, has passed the guide, or came with `completed`.
 */
import { observer } from 'mobx-react';
import { type ComponentType, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { colors } from '@/common/theme';
import { Awaited } from '@/common/ui/layers/Awaited';
import { BarButtonItem, NavigationBar, SafeAreaView } from '@/common/ui/NavigationBar';
import { useBackKey } from '@/common/useBackKey';
import { rootStores } from '@/stores';
import { StepPager } from '../kit/StepPager';
import { useMoveGuard } from '../kit/useMoveGuard';
import { useStepIndex } from '../kit/useStepIndex';
import { PersonaAgePage } from './pages/PersonaAgePage';
import { PersonaDressCodePage } from './pages/PersonaDressCodePage';
import { PersonaEndPage } from './pages/PersonaEndPage';
import { PersonaOccasionPage } from './pages/PersonaOccasionPage';
import { PersonaPictureGroupPage } from './pages/PersonaPictureGroupPage';
import { PersonaSourcePage } from './pages/PersonaSourcePage';
import { PersonaStylePage } from './pages/PersonaStylePage';
import { PersonaSizePage } from './pages/sizes/PersonaSizePage';
import type { PersonaPage, PersonaPageProps, PersonaRecord } from './personaRecord';
import { savePersona } from './savePersona';
import { usePersonaPages } from './usePersonaPages';

/**
 * Keyed by `page_no`. Numbers without an entry go to the picture group page.
 */
const SINGLE_PAGES: Record<number, ComponentType<PersonaPageProps>> = {
  1: PersonaStylePage,
  2: PersonaAgePage,
  3: PersonaOccasionPage,
  4: PersonaDressCodePage,
  5: PersonaSizePage,
  16: PersonaSourcePage,
};

/** The pages before this one jump to the next, where a quote takes the stage. */
const FIRST_SLIDING_PAGE = 5;

/** Opens with its quote, which she reads while the questions are on their way. */
const AWAITED_PAGE: PersonaPage = {
  id: null,
  page_no: 1,
  title: null,
  portrait_questions: null,
};

/**
 * What the pager shows before its end page. The picture questions share one place. A page that has
 * lost its number has that of its place in the list.
 */
function toItems(answered: readonly PersonaPage[]): PersonaPage[][] {
  // Numbered before any filtering, while the place in the list still tells the number: a third
  // page without one becomes page 3.
  const pages = answered.map((page, place) => ({ ...page, page_no: page.page_no ?? place + 1 }));
  const numbered = (from: number, to: number) =>
    pages.filter(({ page_no }) => page_no >= from && page_no <= to);
  // Pages 1 to 16 make seven items: five single ones, one group of ten and page 16. Empty groups
  // are dropped, so each item has a first page.
  return [...numbered(1, 5).map((page) => [page]), numbered(6, 15), numbered(16, 16)].filter(
    ({ length }) => length > 0,
  );
}

function UserPersonaContainer({ navigation, route }: ScreenProps<'UserPersona'>) {
  const { appStore, currentCustomerStore } = rootStores;
  const answer = usePersonaPages();
  // The awaited page takes place 0. If the real list starts with page 1, key and component stay
  // the same, so a quote already read isn't started again. With nothing found and nothing being
  // asked, the list is empty and `Awaited` shows instead.
  const items = toItems(answer.found ?? (answer.status === 'asking' ? [AWAITED_PAGE] : []));
  // One more than the items, for the end page.
  const { index, isShown, forward, back } = useStepIndex(items.length + 1);
  const [record, setRecord] = useState<PersonaRecord>({});
  const [isSliding, setIsSliding] = useState(false);
  const mayMove = useMoveGuard();
  useBackKey(() => {});

  const nextFrom = (place: number, pageNumber: number) => (answers: PersonaRecord) => {
    // The place is checked first, because `mayMove` starts a new pause when it says yes. A late
    // call from another page must not use that up.
    if (!isShown(place) || !mayMove()) return;
    // Kept in a variable because `setRecord` shows up in the next render, while the save below
    // needs the new answers now. A key given as undefined overwrites the earlier answer.
    const merged = { ...record, ...answers };
    setRecord(merged);
    setIsSliding(pageNumber >= FIRST_SLIDING_PAGE);
    forward();
    if (place === items.length - 1) savePersona(merged);
  };

  const goBack = () => {
    if (!mayMove()) return;
    // On the first page there is nothing to step back to, so the whole screen closes.
    if (index === 0) return navigation.goBack();
    setIsSliding(false);
    back();
  };

  const enterTabs = (close: () => void) => {
    // The guide's stack needs no closing: the main stack takes its place.
    if (appStore.isGuided) close();
    // Set after the check above, which must still see whether the guide was done before. Set
    // earlier, it would make every call close.
    appStore.isGuided = true;
  };

  const skip = () => {
    rootStores.userPersonaStore.isSkipped = true;
    // After a sign-in they lie over what she signed in for. Their introduction closes with them.
    const below = navigation.getState().routes.at(-2)?.name;
    // True when she came with `completed` and the screen beneath isn't the introduction. Then one
    // `goBack` is enough; otherwise `popToTop` takes the introduction away as well.
    const isAfterSignIn = route.params?.completed && below !== 'SigninedPersonaIntroduction';
    enterTabs(isAfterSignIn ? navigation.goBack : navigation.popToTop);
  };

  // The order matters: `leave` acts on this screen first, and the introduction's
  // `completeOnboarding` then goes back from its own.
  const leaveBy = (leave: () => void) => () => {
    leave();
    if (route.params?.completed) route.params.completeOnboarding?.();
  };

  const signIn = () => currentCustomerStore.setLoginModalVisible(true, () => navigation.goBack());

  const pages = items.map((item, place) => {
    const page = item[0] as PersonaPage;
    // A picture group goes by its first page, so with page 6 in front the move to the next item
    // slides.
    const onNext = nextFrom(place, page.page_no ?? 0);
    const Page = SINGLE_PAGES[page.page_no ?? 0];
    if (!Page) return <PersonaPictureGroupPage key={place} pages={item} onNext={onNext} />;
    return <Page key={place} page={page} isInView={place === index} onNext={onNext} />;
  });
  // Without items both index and length are 0, which the first condition keeps from passing for
  // the end.
  const isAtEnd = index > 0 && index === items.length;
  const endPage = (
    <PersonaEndPage
      key="end"
      record={record}
      isInView={isAtEnd}
      isSignedIn={!!currentCustomerStore.id}
      onOpenCloset={leaveBy(() => navigation.goBack())}
      onSignIn={leaveBy(signIn)}
      onBrowse={leaveBy(() => enterTabs(navigation.goBack))}
    />
  );
  // On the first page a visitor can still go back, but a signed-in customer gets no button there.
  // The end page has none for either.
  const hasBack = !isAtEnd && (index > 0 || !currentCustomerStore.id);

  return (
    <SafeAreaView style={styles.screen}>
      <NavigationBar
        hasBottomLine={false}
        leftBarButtonItem={hasBack && <BarButtonItem buttonType="back" onPress={goBack} />}
        rightBarButtonItem={<BarButtonItem title="跳过" onPress={skip} />}
      />
      {pages.length > 0 ? (
        <StepPager index={index} isAnimated={isSliding}>
          {[...pages, endPage]}
        </StepPager>
      ) : (
        <Awaited answer={answer} />
      )}
    </SafeAreaView>
  );
}

export default observer(UserPersonaContainer);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
});
