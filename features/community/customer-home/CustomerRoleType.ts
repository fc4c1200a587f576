/*
 * Translates the role type that the server sends into the one used in the app.
 */
import type { Role } from '@/common/ui/pictures/roleMarks';
import type { Maybe } from '@/stores/records';

/**
 * The const assertion keeps the values literal, and the type of the same name is derived from
 * them, so a new entry extends both.
 */
export const CustomerRoleType = {
  member: 'member',
  toteStar: 'toteStar',
  stylist: 'stylist',
  style: 'style',
  platformStylist: 'platform_stylist',
} as const;
export type CustomerRoleType = (typeof CustomerRoleType)[keyof typeof CustomerRoleType];

/**
 * A type that isn't listed here, such as 'abc', makes her a member.
 */
const BY_SERVER_TYPE = new Map<Maybe<string>, CustomerRoleType>([
  ['star', CustomerRoleType.toteStar],
  ['stylist', CustomerRoleType.stylist],
  ['platform_new_look', CustomerRoleType.style],
  ['platform_stylist', CustomerRoleType.platformStylist],
]);

/** Without a role record she has no type at all. */
export const calCustomerRoleType = (role: Maybe<Role>) =>
  role ? (BY_SERVER_TYPE.get(role.type) ?? CustomerRoleType.member) : undefined;
