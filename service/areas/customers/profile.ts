/*
 * Changes the profile of a signed-in customer. A new telephone is handed to bindTelephone, which
 * then gives the whole answer; otherwise the nickname and avatar are checked and written to the
 * customer herself. A refused nickname or picture comes back as text in errors.
 */
import type { Area } from '../../core/Area';
import { bindTelephone } from '../account/identity';
import { publishFile } from '../app/uploads';
import { measures } from './customers';
import { forSignedIn } from './sessions';

interface Changes {
  nickname?: string | null;
  /** A picture as base64 text. */
  avatar?: string | null;
  telephone?: string | null;
  verification_code?: string;
}

const RESERVED_NICKNAME = '米沃官方';

/** The first bytes of each kind of picture, as hexadecimal text. */
const SIGNATURES = { 'image/jpeg': 'ffd8ff', 'image/png': '89504e47' };

/**
 * Goes by the leading bytes, not by a declared type. Four bytes make eight hex digits: 'ffd8ffe0'
 * starts with 'ffd8ff' and counts as JPEG. Without a match the result is undefined.
 */
function readPicture(base64: string) {
  const content = Buffer.from(base64, 'base64');
  const head = content.toString('hex', 0, 4);
  const [type] = Object.entries(SIGNATURES).find(([, start]) => head.startsWith(start)) ?? [];
  return type && { type, content };
}

export const profile: Area = {
  flags: [measures],

  resolvers: {
    Mutation: {
      UpdateCustomer: forSignedIn((customer, { input }: { input: Changes }, world) => {
        if (input.telephone)
          return bindTelephone(customer, input.telephone, input.verification_code);
        // Both refusals come before the first write, so a refused change leaves the customer as
        // she was.
        if (input.nickname === RESERVED_NICKNAME) return { errors: ['该昵称不可使用，请换一个'] };
        if (typeof input.avatar === 'string') {
          const picture = readPicture(input.avatar);
          if (!picture) return { errors: ['头像图片无法识别'] };
          customer.avatar_url = publishFile(world, picture);
        }
        // An empty or null nickname keeps the old one.
        if (input.nickname) customer.nickname = input.nickname;
        return { customer, errors: [] };
      }),
    },
  },
};
