/** The parts of a product page. The code of each runs when it is first drawn. */
// biome-ignore format: one line a part
export const ProductDetailKit = {
  // A getter runs its require at each read. The module cache makes later reads cheap and gives the
  // same component, so React doesn't remount it. Read a part where it is drawn, as in Kit.Swiper:
  // destructuring the kit at the top of a module would load those parts at once. The cast with
  // typeof import is for types only and loads nothing. The path stays a literal, as the bundler
  // finds the module by it.
  get Swiper() { return (require('./photos/Swiper') as typeof import('./photos/Swiper')).Swiper; },
  get FullScreen() { return (require('./photos/FullScreen') as typeof import('./photos/FullScreen')).FullScreen; },
  get ProductDetailsTitleView() { return (require('./title/ProductDetailsTitleView') as typeof import('./title/ProductDetailsTitleView')).ProductDetailsTitleView; },
  get ProductDetailsSize() { return (require('./sizes/ProductDetailsSize') as typeof import('./sizes/ProductDetailsSize')).ProductDetailsSize; },
  get ProductSizeChart() { return (require('./sizes/ProductSizeChart') as typeof import('./sizes/ProductSizeChart')).ProductSizeChart; },
  get ProductSimplifiedSizeChart() { return (require('./sizes/ProductSimplifiedSizeChart') as typeof import('./sizes/ProductSimplifiedSizeChart')).ProductSimplifiedSizeChart; },
  // Its module imports the digest text, the photo strip and the attributes table directly, so they
  // load together with this part.
  get ProductDescription() { return (require('./description/ProductDescription') as typeof import('./description/ProductDescription')).ProductDescription; },
  get OtherProducts() { return (require('./sections/OtherProducts') as typeof import('./sections/OtherProducts')).OtherProducts; },
  get LookBook() { return (require('./sections/LookBook') as typeof import('./sections/LookBook')).LookBook; },
  get SimilarProducts() { return (require('./sections/SimilarProducts') as typeof import('./sections/SimilarProducts')).SimilarProducts; },
  get ProductDetailFreeservice() { return (require('./sections/ProductDetailFreeservice') as typeof import('./sections/ProductDetailFreeservice')).ProductDetailFreeservice; },
  get ServiceIntroduction() { return (require('./sections/ServiceIntroduction') as typeof import('./sections/ServiceIntroduction')).ServiceIntroduction; },
  get AddToCartAnimated() { return (require('./AddToCartAnimated') as typeof import('./AddToCartAnimated')).AddToCartAnimated; },
  // The bars live with the details page, so their paths climb out of the kit's folder.
  get DetailsBottomBar() { return (require('../details/bars/DetailsBottomBar') as typeof import('../details/bars/DetailsBottomBar')).DetailsBottomBar; },
  // Shares its module with DetailsBottomBar, so reading either one loads the code of both.
  get DetailsSingleBottomBar() { return (require('../details/bars/DetailsBottomBar') as typeof import('../details/bars/DetailsBottomBar')).DetailsSingleBottomBar; },
  get DetailsNonMemberBottomBar() { return (require('../details/bars/DetailsNonMemberBottomBar') as typeof import('../details/bars/DetailsNonMemberBottomBar')).DetailsNonMemberBottomBar; },
  get DetailsMallBottomBar() { return (require('../details/bars/DetailsMallBottomBar') as typeof import('../details/bars/DetailsMallBottomBar')).DetailsMallBottomBar; },
};
