/*
 * Asks for page overlays, quiz links and a payment feed, each through a standalone GraphQL
 * document.
 */
import { graphql } from '../graphql';

export const QUERY_FLOAT_HOVER = graphql(`
  query QuizFloatHover($slug: String!) {
    float_hover(slug: $slug) {
      display_type
      float_image
      float_image_width
      float_image_height
      id
      pop_image
      pop_image_width
      pop_image_height
      routes
      url
    }
  }
`);

/**
 * Unlike the float hover query, this one is valid without a slug.
 */
export const QUERY_QUIZ = graphql(`
  query QueryQuiz($slug: String) {
    quiz(slug: $slug) {
      id
      url
    }
  }
`);

/**
 * Takes no variables: it asks for the first 50 feeds and no more.
 */
export const QUERY_PAY_FEEDS = graphql(`
  {
    subscription_pay_feeds(page: 1, per_page: 50) {
      nickname
      type
      title
      icon_url
    }
  }
`);

/** Marks a float hover as seen. */
export const MUTATION_FLOAT_HOVER = graphql(`
  mutation MarkFloatHover($input: MarkFloatHoverInput!) {
    MarkFloatHover(input: $input) {
      success
    }
  }
`);
