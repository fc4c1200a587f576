/*
 * Loads the pages of a style questionnaire and submits the answers, which yield a portrait.
 */
import { graphql } from '../graphql';
import { PORTRAIT_FIELDS } from '../selections/PORTRAIT_FIELDS';

/**
 * The version is fixed in the text, so callers pass no variables; `v4` is unquoted because it's an
 * enum value and not a string.
 */
export const PORTRAIT_PAGE = graphql(`
  {
    portrait_pages_v2(version_tag: v4) {
      id
      title
      page_no
      portrait_questions {
        id
        key
        sensor_event_key
        content
        max_optional_count
        image
        portrait_options {
          id
          image
          content
          sub_content
        }
      }
    }
  }
`);

/**
 * Both portraits use `PORTRAIT_FIELDS`, so they have the same shape.
 */
export const MUTATION_CREATE_PORTRAINT_RESULTS = graphql(`
  mutation createPortraitResults($input: CreatePortraitResultsInput!) {
    CreatePortraitResults(input: $input) {
      portrait {
        ${PORTRAIT_FIELDS}
      }
      customer {
        portrait {
          ${PORTRAIT_FIELDS}
        }
        style {
          id
          top_size
          dress_size
        }
        customer_portrait_styles {
          portrait_option_id
        }
      }
      analysis_events {
        key
      }
      errors
    }
  }
`);
