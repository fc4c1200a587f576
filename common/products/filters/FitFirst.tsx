import { makeAutoObservable } from 'mobx';
import { rootStores } from '@/stores';
import type { AppNavigation } from '../../navigation/AppNavigation';
import { FitFirstSizeAlert } from './FitFirstSizeAlert';

/** A list's switch that puts first what fits her. */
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

  /** False when she must give her measures first. `onMeasured` runs once that has switched it on. */
  toggle(isOn: boolean, navigation: AppNavigation, onMeasured: () => void): boolean {
    const { guideStore, modalStore } = rootStores;
    guideStore.fitFirstBubbleGuide = true;

    if (this.allows(isOn)) {
      this.isOn = isOn;
      this.isUnannounced = true;
      return true;
    }
    const switchOn = () => {
      this.isOn = true;
      onMeasured();
    };
    modalStore.show(<FitFirstSizeAlert navigation={navigation} callback={switchOn} />);
    return false;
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
