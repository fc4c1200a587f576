/*
 * Answers queries for brands and fills in a brand's pictures, product count and product list. The
 * count and the list both start from rangeOf, so they agree until the list's own arguments narrow
 * it.
 */
import sortBy from 'lodash/sortBy';
import type { Area } from '../../core/Area';
import { type Paging, pageOf } from '../../core/pageOf';
import type { World } from '../../core/World';
import type { ListArguments } from '../listing/ListArguments';
import { listProducts } from '../listing/listProducts';
import { brands as allBrands, type Brand, findBrand } from './sampleBrands';
import { products, productsOf } from './sampleProducts';
import { showcase } from './showcase';

/**
 * Compares brand objects by identity. The own-label pieces of makeProduct carry a copied brand, so
 * they belong to no brand's range.
 */
const rangeOf = (brand: Brand, world: World) =>
  productsOf(world).filter((product) => product.brand === brand);

/**
 * Draws from the full product list, not from one world's, so the picture doesn't depend on the
 * request.
 */
export const brandPicture = (brand: Brand, width: number, height: number) =>
  showcase(
    products.filter((product) => product.brand === brand),
    { width, height, title: brand.name, variant: Number(brand.id) },
  );

export const brands: Area = {
  resolvers: {
    Query: {
      brands: (_root, paging: Paging) => pageOf(sortBy(allBrands, 'slug'), paging),
      brand: (_root, { id }: { id?: string }) => findBrand(id),
    },
    Brand: {
      image_url: (brand: Brand) => brandPicture(brand, 750, 426),
      image_medium_url: (brand: Brand) => brandPicture(brand, 375, 213),
      products_count: (brand: Brand, _args, { world }) => rangeOf(brand, world).length,
      products: (brand: Brand, args: ListArguments, request) =>
        listProducts(rangeOf(brand, request.world), args, request),
    },
  },
};
