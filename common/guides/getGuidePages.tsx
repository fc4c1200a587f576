/*
 * Turns the name of a guide into a list of pages, each a picture, a copied control or both, with
 * the styles that place them. getGuidePages looks up the builder for the kind and calls it with
 * the setting, so positions follow the inset and the window's width at the time of the call. The
 * result is plain data and elements for a caller to draw; nothing is kept between calls.
 */
import type { ReactNode } from 'react';
import { Dimensions, type ViewStyle } from 'react-native';
import { scaleSize } from '../ui/scaleSize';
import {
  AddButton,
  DislikeButton,
  LikeButton,
  NextPhotoButton,
  ProductCodeRow,
  RelatedProductsCard,
  ToteCartEntry,
} from './controlCopies';

interface GuidePage {
  /**
   * A number, as React Native's require gives an asset id for a picture. Pages made only of a
   * copied control leave it out.
   */
  image?: number;
  /** The picture's box. */
  style?: ViewStyle;
  /** Without it the page stacks its content at the bottom. */
  contentStyle?: ViewStyle;
  /** Drawn under the picture. */
  customComponents?: ReactNode;
  useNativeImage?: boolean;
}

interface Setting {
  /**
   * Added to NAVIGATION_BAR_HEIGHT to find where the content under the bar begins.
   */
  topInset: number;
  hasPortrait: boolean;
}

const NAVIGATION_BAR_HEIGHT = 44;

/**
 * Scales the width only. A caller whose picture must keep its proportions scales the height
 * itself, as toteCartFreeService does.
 */
const fullWidth = (height: number) => ({ width: scaleSize(375), height });

/**
 * Shared by two guides: onboardingToteCart uses these three pages as they are, and defaultToteCart
 * puts one more before them.
 */
const toteCartSteps = ({ hasPortrait }: Setting): GuidePage[] => [
  {
    image: require('@/assets/images/guide/novice_guide2.webp'),
    style: fullWidth(125),
    customComponents: <ToteCartEntry hasPortrait={hasPortrait} />,
  },
  {
    image: require('@/assets/images/guide/novice_guide3.webp'),
    style: fullWidth(300),
    useNativeImage: true,
  },
  { image: require('@/assets/images/guide/novice_guide4.webp'), style: fullWidth(250) },
];

function taggingSteps({ topInset }: Setting): GuidePage[] {
  const photoTop = topInset + NAVIGATION_BAR_HEIGHT;
  // The photo is taken as 30 narrower than the window and four thirds as high as it is wide. A
  // window 375 wide gives 345 by 460; with an inset of 20 the photo starts at 64, so the first
  // page's padding is 64 + 230 - 6 = 288.
  const photoHeight = ((Dimensions.get('window').width - 30) * 4) / 3;
  return [
    {
      image: require('@/assets/images/guide/tagging_1.webp'),
      style: { width: scaleSize(300), height: 200 },
      contentStyle: { alignItems: 'center', paddingTop: photoTop + photoHeight / 2 - 6 },
    },
    {
      image: require('@/assets/images/guide/tagging_2.webp'),
      style: fullWidth(140),
      contentStyle: { alignItems: 'center', paddingTop: photoTop + photoHeight - 150 },
      customComponents: <RelatedProductsCard />,
    },
    {
      image: require('@/assets/images/guide/tagging_3.webp'),
      style: { width: scaleSize(300), height: 140 },
      contentStyle: { alignItems: 'flex-end', paddingTop: photoTop + photoHeight - 200 },
      customComponents: <NextPhotoButton />,
    },
  ];
}

/**
 * "satisfies" checks every builder but keeps the keys as literals. Annotated as a Record,
 * GuideKind would widen to any string.
 */
const GUIDES = {
  defaultToteCart: (setting) => [
    {
      image: require('@/assets/images/guide/novice_guide1.webp'),
      style: { flex: 1, width: '100%', height: 667 },
    },
    ...toteCartSteps(setting),
  ],
  onboardingToteCart: toteCartSteps,
  oldToteCart: ({ hasPortrait }) => [
    {
      image: require('@/assets/images/guide/guide_tote_cart_old.webp'),
      style: fullWidth(125),
      customComponents: <ToteCartEntry hasPortrait={hasPortrait} />,
    },
  ],
  // Top is an offset from where the picture would otherwise lie, so the content must start at the
  // page's top rather than its bottom. With an inset of 20 and sizes left unscaled it comes to 20
  // + 44 + 27 - 150 = -59, partly above the page.
  toteCartFreeService: ({ topInset }) => [
    {
      image: require('@/assets/images/guide/tote_cart_free_service.webp'),
      style: {
        ...fullWidth(scaleSize(370)),
        // Lays the picture's switch on the real one, in the header of the cart's first section.
        top: topInset + NAVIGATION_BAR_HEIGHT + 27 - scaleSize(150),
        left: 8,
      },
      contentStyle: { justifyContent: 'flex-start' },
    },
  ],
  cloest: ({ topInset }) => [
    {
      image: require('@/assets/images/guide/guide_closet.webp'),
      style: fullWidth(scaleSize(306)),
      contentStyle: { paddingTop: topInset + 230 },
    },
  ],
  productDetails: () => [
    {
      image: require('@/assets/images/guide/guide_product_details.webp'),
      style: fullWidth(195),
      customComponents: <AddButton />,
    },
  ],
  detialsProductCodeShareGuide: () => [{ customComponents: <ProductCodeRow /> }],
  TaggingCustomerPhotos: taggingSteps,
  personalRecommend: () => [
    { customComponents: <LikeButton /> },
    { customComponents: <DislikeButton /> },
  ],
} satisfies Record<string, (setting: Setting) => GuidePage[]>;

export type GuideKind = keyof typeof GUIDES;

/** An unknown kind has no pages. */
export function getGuidePages(kind: GuideKind, setting: Setting): GuidePage[] {
  // The type admits only known kinds, but a cast can bring in others. The call is then skipped,
  // and the caller still gets a list.
  return GUIDES[kind]?.(setting) ?? [];
}
