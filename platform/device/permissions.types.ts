/** "storage" is the right to write into shared storage. */
export type Permission = 'camera' | 'storage';

/** Android's runtime permissions. On iOS both answer true: each facility asks for itself there. */
export interface Permissions {
  isGranted(permission: Permission): Promise<boolean>;
  /** Asks the customer where needed, and answers whether it is granted now. */
  request(permission: Permission): Promise<boolean>;
}
