/**
 * The profile of a photo's author, to go inside a selection.
 */
export const PHOTO_AUTHOR_FIELDS = `
  id
  avatar
  nickname
  height_inches
  city
  role {
    type
  }
  description
  is_follow
` as const;
