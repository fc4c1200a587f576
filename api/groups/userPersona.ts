import { graphql } from '../graphql';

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

export const MUTATION_CREATE_PORTRAINT_RESULTS = graphql(`
  mutation createPortraitResults($input: CreatePortraitResultsInput!) {
    CreatePortraitResults(input: $input) {
      portrait {
        id
        name
        experiments {
          virtual {
            ended_at
            group
            visible
          }
        }
      }
      customer {
        portrait {
          id
          name
          experiments {
            virtual {
              ended_at
              group
              visible
            }
          }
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
