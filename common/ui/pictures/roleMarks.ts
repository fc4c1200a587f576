/**
 * Maps a role's type to its name and its two pictures, the small icon for a badge and the wide
 * label for a tag. A role without an entry yields undefined, and the avatar's marks then draw
 * nothing.
 */
export interface Role {
  type?: string | null;
}

interface RoleMark {
  name: string;
  icon: number;
  label: number;
}

/**
 * The keys must match `type` exactly. The `Record` type promises an entry for any string, so the
 * undefined in the return type of `getRoleMark` is what makes callers check.
 */
const marks: Record<string, RoleMark> = {
  star: {
    name: '时尚达人',
    icon: require('@/assets/images/avatar/star_icon.svg'),
    label: require('@/assets/images/avatar/star_label.webp'),
  },
  platform_new_look: {
    name: '官方穿搭',
    icon: require('@/assets/images/avatar/style_icon.svg'),
    label: require('@/assets/images/avatar/style_label.webp'),
  },
  platform_stylist: {
    name: '官方搭配师',
    icon: require('@/assets/images/avatar/platform_stylist_icon.svg'),
    label: require('@/assets/images/avatar/platform_stylist_label.webp'),
  },
  stylist: {
    name: '搭配师',
    icon: require('@/assets/images/avatar/stylist_icon.svg'),
    label: require('@/assets/images/avatar/stylist_label.webp'),
  },
};

/** Most roles have none. */
export const getRoleMark = (role?: Role | null): RoleMark | undefined => marks[role?.type ?? ''];
