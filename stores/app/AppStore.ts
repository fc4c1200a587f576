import type { QUERY_ROOT_TABBAR_ITEMS } from '@/api/groups/banner';
import { version } from '@/package.json';
import { defineStore } from '../defineStore';
import type { Answer, Maybe, Member, SavedTime } from '../records';
import { TOAST_MS, type ToastKind, type ToastMessage, ToastStyles } from './ToastStyles';

export type TabbarItem = Member<Answer<typeof QUERY_ROOT_TABBAR_ITEMS, 'banner_group'>, 'banners'>;

export interface PlatformVersion {
  version: string;
  min_version?: string;
  url?: string;
  link?: string;
}

interface VersionData {
  ios?: PlatformVersion;
  android?: PlatformVersion;
}

const OPACITY_TOAST_MS = 1500;

const nothingOwed = () => ({ beginning: false, fillSalesCode: false });

/** What belongs to the installation rather than to a customer. */
export class AppStore {
  /** The app has been started before. */
  isInstall = false;
  /** Which other apps are installed. */
  inApplication = { WeChat: false };
  /** One-click sign-in by the phone's own number is in use. */
  isOpenJverification = true;
  isPreLoginSuccess = false;
  /** The launch guide is done: the main stack shows instead of the guide stack. */
  isGuided = false;
  userAgreementAccepted = false;
  lastShowNotifycationDialogTime: SavedTime | null = null;
  /** The steps that the home tab still owes after a sign-in. */
  finishedLoginStatus = nothingOwed();
  guid: string | null = null;
  currentVersion = version;
  versionData: VersionData | null = null;
  /** When the new-version dialog was last shown. */
  latestCheckVersionTime: SavedTime | null = null;
  toastMessage: ToastMessage | null = null;
  /** Only a member of the saved document; the history is in `searchStore`. */
  searchHistory: string[] = [];
  /** The setting "动态展示商品": product lists play animated pictures. */
  dynamicSwitch = true;
  /** The analytics SDK's id of this device. */
  anonymousId = '';
  tabbarItems: readonly TabbarItem[] = [];
  /** The setting "个性化推荐". */
  directionalPush = true;

  constructor() {
    defineStore<AppStore>(this, {
      changeInside: ['inApplication', 'finishedLoginStatus'],
      keeps: [
        'isInstall',
        'inApplication',
        'isOpenJverification',
        'isPreLoginSuccess',
        'isGuided',
        'userAgreementAccepted',
        'lastShowNotifycationDialogTime',
        'guid',
        'currentVersion',
        'versionData',
        'latestCheckVersionTime',
        'searchHistory',
        'dynamicSwitch',
        'anonymousId',
        'tabbarItems',
        'directionalPush',
      ],
      opaque: ['toastMessage'],
      saved: {
        key: 'app',
        fields: {
          isInstall: 'plain',
          isGuided: 'plain',
          userAgreementAccepted: 'plain',
          lastShowNotifycationDialogTime: 'whole',
          guid: 'plain',
          versionData: 'whole',
          latestCheckVersionTime: 'whole',
          searchHistory: 'list',
          dynamicSwitch: 'plain',
          anonymousId: 'plain',
          tabbarItems: 'list',
          directionalPush: 'plain',
        },
      },
    });
  }

  showToast(text: string, kind?: ToastKind | null, duration?: number): void {
    if (!kind) {
      this.toastMessage = { text };
      return;
    }
    const { styles, icon } = ToastStyles[kind] ?? ToastStyles.info;
    this.toastMessage = { text, styles, icon, duration: duration || TOAST_MS };
  }

  /** The translucent toast in the lower part of the screen. */
  showToastWithOpacity(text: string, duration?: number): void {
    this.toastMessage = { text, showType: 'opacity', duration: duration || OPACITY_TOAST_MS };
  }

  /** The visitor id of this installation, made at the first call. */
  getGUID(): string {
    this.guid ||= makeGuid();
    return this.guid;
  }

  onToggleDynamicSwitch(): void {
    this.dynamicSwitch = !this.dynamicSwitch;
  }

  setAppAnonymousId(id: string): void {
    this.anonymousId = id;
  }

  updateRootTabbarItems(items?: Maybe<readonly TabbarItem[]>): void {
    this.tabbarItems = items ?? [];
  }

  onToggleDirectionalPush(): void {
    this.directionalPush = !this.directionalPush;
  }
}

function makeGuid(): string {
  return 'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (place) => {
    const digits = place === 'x' ? '0123456789ABCDEF' : '89AB';
    return digits.charAt(Math.floor(Math.random() * digits.length));
  });
}
