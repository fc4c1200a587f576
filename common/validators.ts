type Maybe = string | null | undefined;

const NAME = /^[\p{Ideographic} ]{2,6}$/u;
/** As Uyghurs and Tibetans write theirs. Some keyboards offer only the second dot. */
const DOTTED_NAME = /^(?=.{3,15}$)[\p{Ideographic} ]+([·•][\p{Ideographic} ]+)+$/u;
const TITLE = /先生|女士|小姐|男士/;

// Region, year, month, day, sequence number, check character.
const RESIDENT_ID =
  /^[1-9]\d{5}(18|19|[23]\d)\d{2}(0[1-9]|1[0-2])(0[1-9]|[12]\d|3[01])\d{3}[\dXx]$/;

const EMOJI = new RegExp(
  [
    '[\u2700-\u27bf]',
    // A flag is two characters, and counts as one.
    '[\u{1f1e6}-\u{1f1ff}]{2}',
    '[\u{10000}-\u{10ffff}]',
    // A keycap.
    '[#-9]\ufe0f?\u20e3',
    '[\u00a9\u00ae\u203c\u2049\u2122\u2139\u2190-\u21ff\u231a\u231b\u2328\u23cf\u23e9-\u23f3]',
    '[\u23f8-\u23fa\u24c2\u25aa\u25ab\u25b6\u25c0\u25fb-\u25fe\u2600-\u26ff\u2934\u2935]',
    '[\u2b05-\u2b07\u2b1b\u2b1c\u2b50\u2b55\u3030\u303d\u3297\u3299]',
  ].join('|'),
  'gu',
);

/** A full name in Chinese characters; a form of address such as "王女士" is none. */
export function isValidCustomerName(text: Maybe) {
  const name = text ?? '';
  return (NAME.test(name) || DOTTED_NAME.test(name)) && !TITLE.test(name);
}

/** The form of a mainland resident ID number. Its check character is left to the service. */
export const isValidCustomerID = (text: Maybe) => RESIDENT_ID.test(text ?? '');

/** A mainland mobile number, without the country code. */
export const isValidCustomerTelephone = (text: Maybe) => /^1[3-9]\d{9}$/.test(text ?? '');

export const isValidVerificationCode = (text: Maybe) => /^\d{4,6}$/.test(text ?? '');

export const filterEmojiInNickname = (text: Maybe, replacement = '*') =>
  (text ?? '').replace(EMOJI, () => replacement);

/** Her nickname, else her number with its middle hidden. */
export function getCustomerName(nickname: Maybe, telephone: Maybe): string {
  if (nickname) return nickname;
  if (!telephone || telephone.length <= 10) return '';
  const number = telephone.replace('+86', '');
  return `${number.slice(0, -8)}****${number.slice(-4)}`;
}
