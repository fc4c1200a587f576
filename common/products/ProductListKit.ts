/** The product grid and its companions, for the list screens of every area. */
export { ButtonFilters } from './filters/ButtonFilters';
export { NonMemberProductListHeader } from './filters/NonMemberProductListHeader';
export { ProductClothingHeader } from './filters/ProductClothingHeader';
export { ProductListHeader } from './filters/ProductListHeader';
export { AllLoadedFooter } from './list/AllLoadedFooter';
export { ClosetFloatButton } from './list/ClosetFloatButton';
export { EmptyProduct } from './list/EmptyProduct';
export { ProductList } from './list/ProductList';
export { ProductsListCollection } from './list/ProductsListCollection';
export { ScrollToTopButton } from './list/ScrollToTopButton';
export { SeasonGuide } from './season/SeasonGuide';
