/** The parts of a product page. The code of each runs when it is first drawn. */
// biome-ignore format: one line a part
export const ProductDetailKit = {
  // Each entry is a getter, so its require runs when the property is read, not when the kit is
  // imported. Spreading or destructuring the kit reads the getters and so loads those modules
  // early. A module is cached after its first require, so later reads give the same component and
  // React keeps its state between redraws.
  get Swiper() { return (require('../kit/photos/Swiper') as typeof import('../kit/photos/Swiper')).Swiper; },
  // The path stands twice in an entry: require needs it as a literal for the bundler to find,
  // while typeof import gives only the type and is gone at run time. Change both together, as the
  // cast would hide a mismatch.
  get FullScreen() { return (require('../kit/photos/FullScreen') as typeof import('../kit/photos/FullScreen')).FullScreen; },
  get ProductDetailsTitleView() { return (require('../kit/title/ProductDetailsTitleView') as typeof import('../kit/title/ProductDetailsTitleView')).ProductDetailsTitleView; },
  get ProductDetailsSize() { return (require('../kit/sizes/ProductDetailsSize') as typeof import('../kit/sizes/ProductDetailsSize')).ProductDetailsSize; },
  get ProductSizeChart() { return (require('../kit/sizes/ProductSizeChart') as typeof import('../kit/sizes/ProductSizeChart')).ProductSizeChart; },
  get ProductSimplifiedSizeChart() { return (require('../kit/sizes/ProductSimplifiedSizeChart') as typeof import('../kit/sizes/ProductSimplifiedSizeChart')).ProductSimplifiedSizeChart; },
  get ProductDescription() { return (require('../kit/description/ProductDescription') as typeof import('../kit/description/ProductDescription')).ProductDescription; },
  get OtherProducts() { return (require('../kit/sections/OtherProducts') as typeof import('../kit/sections/OtherProducts')).OtherProducts; },
  get LookBook() { return (require('../kit/sections/LookBook') as typeof import('../kit/sections/LookBook')).LookBook; },
  get SimilarProducts() { return (require('../kit/sections/SimilarProducts') as typeof import('../kit/sections/SimilarProducts')).SimilarProducts; },
  get ProductDetailFreeservice() { return (require('../kit/sections/ProductDetailFreeservice') as typeof import('../kit/sections/ProductDetailFreeservice')).ProductDetailFreeservice; },
  get ServiceIntroduction() { return (require('../kit/sections/ServiceIntroduction') as typeof import('../kit/sections/ServiceIntroduction')).ServiceIntroduction; },
  get AddToCartAnimated() { return (require('../kit/AddToCartAnimated') as typeof import('../kit/AddToCartAnimated')).AddToCartAnimated; },
  get DetailsBottomBar() { return (require('./bars/DetailsBottomBar') as typeof import('./bars/DetailsBottomBar')).DetailsBottomBar; },
  // Comes from the same module as the entry above, so reading either one runs the code of both.
  get DetailsSingleBottomBar() { return (require('./bars/DetailsBottomBar') as typeof import('./bars/DetailsBottomBar')).DetailsSingleBottomBar; },
  get DetailsNonMemberBottomBar() { return (require('./bars/DetailsNonMemberBottomBar') as typeof import('./bars/DetailsNonMemberBottomBar')).DetailsNonMemberBottomBar; },
  // BottomArea reads only the bar that it draws, so a mall page doesn't load the members' bars on
  // its account.
  get DetailsMallBottomBar() { return (require('./bars/DetailsMallBottomBar') as typeof import('./bars/DetailsMallBottomBar')).DetailsMallBottomBar; },
};
