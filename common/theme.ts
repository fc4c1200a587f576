/** Colours, spaces and text sizes that recur. What one screen alone uses stays in its styles. */
export const colors = {
  accent: '#e85c40',
  /** Of alerts and forms: a shade apart from the accent. */
  highlight: '#ea5c39',
  text: '#242424',
  textSoft: '#5e5e5e',
  textFaint: '#989898',
  line: '#ececec',
  /** Behind a hint or an offer in the accent colour. */
  tint: '#fdf3f0',
  wash: '#f7f7f7',
  /** Under the white cards of a list. */
  ground: '#f3f3f6',
  white: '#ffffff',
  dim: 'rgba(0, 0, 0, 0.7)',
} as const;

export const space = { small: 8, medium: 16, large: 24 } as const;

/** Of corners: buttons and tags, pictures and boxes, cards and sheets. Pills take half their height. */
export const radius = { small: 2, medium: 4, large: 8 } as const;

export const fontSize = { small: 12, body: 14, large: 16, title: 18 } as const;

/** What lies over the screens, back to front. */
export const layers = {
  panel: 990,
  picker: 995,
  modal: 1000,
  signIn: 1010,
  toast: 9999,
  alert: 10000,
} as const;
