/**
 * Selects a tote with its swap questionnaire, whose options are pairs of key and value, and its
 * free purchase type.
 */
export const PLACED_TOTE_FIELDS = `
  id
  is_first_tote
  first_locked_at
  tote_swap_questionnaire {
    options {
      key
      value
    }
    theme_question
    improvement_question
  }
  can_free_purchase
  free_purchase_type {
    abort_part_one
    abort_part_one_image_url
    abort_part_two
    abort_part_two_image_url
    clothing_slot_count
    accessory_slot_count
    play_description_text
  }
` as const;
