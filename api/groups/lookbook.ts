/*
 * Reads looks at three depths: a paged list of themes, one theme with its sub-themes and looks,
 * and a single look. A further query goes upwards, from a look to the sub-theme around it. The
 * shared product strings are pasted into these selections, so editing one changes several queries.
 */
import { graphql } from '../graphql';

const LOOK_PRODUCT_FIELDS = `
  id
  type
  title
  brand {
    id
    name
  }
  catalogue_photos(limit: 1) {
    giant_url
  }
  category {
    id
    name
    accessory
  }
  full_price
  swappable
  look_photo {
    url
  }
` as const;

/**
 * `look_main_photo_v2` is asked for on the primary product alone. `as const` matters because of
 * the insertions: without it the type would be plain `string` and lose the field text.
 */
const LOOK_FIELDS = `
  id
  description
  image_url
  name
  primary_product {
    ${LOOK_PRODUCT_FIELDS}
    look_main_photo_v2
  }
  first_binding_products {
    ${LOOK_PRODUCT_FIELDS}
  }
  second_binding_products {
    ${LOOK_PRODUCT_FIELDS}
  }
` as const;

/**
 * Same as LOOK_PRODUCT_FIELDS but without `swappable`.
 */
const SUB_THEME_PRODUCT_FIELDS = `
  id
  type
  title
  brand {
    id
    name
  }
  catalogue_photos(limit: 1) {
    giant_url
  }
  category {
    id
    name
    accessory
  }
  full_price
  look_photo {
    url
  }
` as const;

export const QUERY_LOOKTHEMES = graphql(`
  query LookThemes($page: Int, $per_page: Int) {
    look_themes(page: $page, per_page: $per_page) {
      id
      description
      image_url
      name
    }
  }
`);

export const QUERY_LOOKTHEME = graphql(`
  query LookTheme($id: ID!) {
    look_theme(id: $id) {
      id
      description
      image_url
      name
      look_sub_themes {
        id
        description
        image_url
        image_height
        image_width
        name
        looks {
          ${LOOK_FIELDS}
        }
      }
    }
  }
`);

export const QUERY_LOOK = graphql(`
  query Look($id: ID!) {
    look(id: $id) {
      ${LOOK_FIELDS}
    }
  }
`);

/**
 * `$id` is the id of a look, passed as `look_id`, and not that of the sub-theme returned.
 */
export const LOOK_SUB_THEME_BY_LOOK = graphql(`
  query lookSubThemeByLook($id: ID!) {
    look_sub_theme_by_look(look_id: $id) {
      id
      description
      name
      looks {
        id
        description
        image_url
        name
        primary_product {
          look_main_photo_v2
          id
          type
          title
          brand {
            id
            name
          }
          catalogue_photos(limit: 1) {
            giant_url
          }
          category {
            id
            name
            accessory
          }
          full_price
          look_photo {
            url
          }
          look_main_photo_v2
        }
        first_binding_products {
          ${SUB_THEME_PRODUCT_FIELDS}
        }
        second_binding_products {
          ${SUB_THEME_PRODUCT_FIELDS}
        }
      }
    }
  }
`);
