import { makeAutoObservable } from 'mobx';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { rootStores } from '@/stores';
import { FitFirstSizeAlert } from '../kit/filters/FitFirstSizeAlert';

/** The clothing list's switch that puts first what fits her. */
export class FitFirst {
  isOn = false;
  /** The next answer follows a change of the switch. */
  private isUnannounced = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  /** The service can't sort by fit without all of her measures. */
  allows(isOn: boolean) {
    return !isOn || rootStores.currentCustomerStore.hasCompleteSizesForFitFirst();
  }

  toggle(isOn: boolean, navigation: AppNavigation, reload: () => void) {
    const { guideStore, modalStore, productsClothingStore } = rootStores;
    guideStore.fitFirstBubbleGuide = true;

    if (this.allows(isOn)) {
      this.isOn = isOn;
      this.isUnannounced = true;
    } else {
      const onMeasured = () => {
        this.isOn = true;
        productsClothingStore.cleanFilterSize();
        reload();
      };
      modalStore.show(<FitFirstSizeAlert navigation={navigation} callback={onMeasured} />);
    }
    reload();
  }

  announce() {
    if (!this.isUnannounced) return;
    this.isUnannounced = false;
    rootStores.appStore.showToastWithOpacity(this.isOn ? '已优先展示合身商品' : '已关闭合身优先');
  }

  dropAnnouncement() {
    this.isUnannounced = false;
  }

  reset() {
    this.isOn = false;
    this.isUnannounced = false;
  }
}
