import omit from 'lodash/omit';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { useEvent } from '@/common/events/useEvent';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { storePages } from '@/common/paging/storePages';
import type { ListScroll } from '@/common/paging/useListScroll';
import { usePagedLoader } from '@/common/paging/usePagedLoader';
import { FitFirst } from '@/common/products/filters/FitFirst';
import { useSignInChange } from '@/common/signIn/useSignInChange';
import { rootStores } from '@/stores';
import { askClothing, getClothingVariables } from './tabQueries';

type Page = NonNullable<Awaited<ReturnType<typeof askClothing>>>;

/** All that a page is asked with but its number, and what she has looked at since. */
const describeQuestion = (isFitFirst: boolean) =>
  JSON.stringify(omit(getClothingVariables(1, isFitFirst), 'input_back_product_ids'));

/** Loads the clothing list, and again whenever something changes that it depends on. */
export function useClothingList(navigation: AppNavigation, scroll: ListScroll) {
  const { productsClothingStore: store, currentCustomerStore: customer } = rootStores;
  const [fitFirst] = useState(() => new FitFirst());
  const question = describeQuestion(fitFirst.isOn);
  const listedQuestion = useRef(question);
  /** She may be looking at the preloaded garments: unless she asks for others, they stay. */
  const isPreload = useRef(false);

  useLayoutEffect(() => {
    store.resetProducts();
    // They are a visitor's: a customer's garments, and her sizes, are others.
    if (customer.id || store.initialProducts.length === 0) return;
    store.addPreProducts(store.initialProducts);
    store.updateInitialProducts([]);
    isPreload.current = true;
    // A short preload would have ended a list that hasn't begun.
    store.refreshProducts();
  }, [store, customer]);

  const pages = storePages(
    store,
    () => store.productHybird,
    ({ hybrid, products }: Page) =>
      products ? store.addPreProducts(products) : store.addProducts(hybrid),
    () => isPreload.current,
  );
  const list = usePagedLoader(pages, {
    request(page) {
      if (page === 1) listedQuestion.current = describeQuestion(fitFirst.isOn);
      if (list.refreshing || list.filtersRefresh) isPreload.current = false;
      return askClothing(getClothingVariables(page, fitFirst.isOn));
    },
    scroll,
    onReplace: () => isPreload.current || scroll.returnToTop(),
    onAnswer() {
      isPreload.current = false;
      fitFirst.announce();
    },
    onFailure: fitFirst.dropAnnouncement,
  });

  function toggleFitFirst(isOn: boolean) {
    fitFirst.toggle(isOn, navigation, () => {
      store.cleanFilterSize();
      list.startOver();
    });
    list.startOver();
  }

  useEvent('filtersSaved', ({ list: saved, filters, isOnFitFirstSwitch: isOn = fitFirst.isOn }) => {
    if (saved !== 'clothing') return;
    // The panel empties the sizes for fit-first. Where that is refused, she keeps them.
    const { in_stock_in_sizes: _sizes, ...allButSizes } = filters;
    store.applyPanelFilters(fitFirst.allows(isOn) ? filters : allButSizes);
    if (isOn === fitFirst.isOn) list.startOver();
    else toggleFitFirst(isOn);
  });
  useEvent('cityChanged', list.startOver);
  // A member's lists are other ones than a visitor's.
  useEvent('planBought', ({ isNewMember }) => isNewMember && list.startOver());

  // Later pages of another list would skip and repeat.
  useEffect(() => {
    if (question !== listedQuestion.current) list.startOver();
  }, [question, list]);

  function startOver() {
    store.resetProducts();
    isPreload.current = false;
    list.startOver();
  }
  useSignInChange({
    onSignIn: startOver,
    onSignOut() {
      fitFirst.reset();
      startOver();
    },
  });

  return { list, fitFirst, toggleFitFirst };
}
