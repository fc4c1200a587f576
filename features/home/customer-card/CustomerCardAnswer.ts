/** In whole seconds since 1970. */
export interface CallbackTime {
  start_time: number;
  end_time: number;
}

/** One tap, as the service reads it. `id` is a question's key, or the card's code. */
export interface CustomerCardAnswer {
  id: string;
  answers: [{ value: string | CallbackTime }];
}

export const toAnswer = (id: string, value: string | CallbackTime): CustomerCardAnswer => ({
  id,
  answers: [{ value }],
});
