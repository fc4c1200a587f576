export interface AddressBookParams {
  isSelectAddress?: boolean;
  /** Runs after a selection, and before an edit is stored. */
  selectAddress?(): void;
  onConfirmAdd?(): void;
  /** The selected address is about to move to another city. */
  resetReturnTime?(): void;
}

export interface AddressFormParams {
  edit?: boolean;
  /** Names the entry. */
  mark?: string;
  /** These two run before the edit is stored. */
  cityChange?(): void;
  updateCurrentAddress?(): void;
  /** These two run after the book has changed. */
  onConfirmEdit?(): void;
  onConfirmAdd?(): void;
}
