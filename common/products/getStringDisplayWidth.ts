/** A text's width in half-width cells: a Latin letter takes one, a Chinese character two. */
export const getStringDisplayWidth = (text: string) =>
  text.split('').reduce((width, unit) => width + (unit.charCodeAt(0) < 127 ? 1 : 2), 0);
