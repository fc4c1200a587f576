export interface WebPageParams {
  uri: string | null | undefined;
  /** The page's own titles never replace it. */
  title?: string | null;
  /** Whoever made the link, it isn't the service: see `getBarTitle`. */
  isFromOutside?: boolean;
  hideShareButton?: boolean;
  /** A screen that a link names takes the page's place. */
  replace?: boolean;
  shareThumbImage?: string | null;
  /** A collection's `website_render_actions`. */
  actions?: readonly string[] | null;
  /** Runs after the page has closed on a finished questionnaire. */
  onFinishedQuiz?: () => void;
  /** Links load without being checked for screens. */
  disableIntercept?: boolean;
  /** The topic collection that the page shows, which may ask to be rated. */
  collection?: {
    id: string | null;
    title?: string | null;
    like_enable?: boolean | null;
    customer_ensemble?: object | null;
  } | null;
}
