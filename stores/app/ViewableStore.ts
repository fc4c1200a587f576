import { defineStore } from '../defineStore';

export class ViewableStore {
  /** Despite its name, the id of the product whose animated picture may play; -1 for none. */
  onFocusIndex: string | number = 0;

  constructor() {
    defineStore<ViewableStore>(this, { keeps: 'all' });
  }

  updateOnfocusIndex(productId: string | number): void {
    this.onFocusIndex = productId;
  }
}
