/*
 * Asks for an upload token and the addresses that accompany it.
 */
import { graphql } from '../graphql';

export const UPLOAD_IMAGE_TOKEN = graphql(`
  {
    upload_token {
      bucket_url
      upload_host
      upload_token
    }
  }
`);
