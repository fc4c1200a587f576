import { device } from '@/platform/device/device';
import { analytics } from '@/platform/sdk/analytics';
import { RNBugly } from '@/platform/sdk/RNBugly';
import { weChat } from '@/platform/sdk/weChat';
import { settings } from '@/platform/settings';
import { rootStores } from '@/stores';
import { AnalyticsTracker } from '../analytics/AnalyticsTracker';
import { whenDownloadChannelIsRead } from '../analytics/downloadChannel';
import { CustomerService } from '../customerService/CustomerService';
import { postRecord } from '../viewability/viewabilityTracker';
import { initJVerification } from './initJVerification';

let hasStarted = false;

/** Starts what has to wait for the user agreement. Once, though a rebuilt app asks again. */
export function startAfterAgreement() {
  if (hasStarted) return;
  hasStarted = true;

  // On iOS the shell and the launch start these.
  if (device.os !== 'ios') startAndroidSdks();
  CustomerService.initUdeskManager();
  identifyCrashReports();
  startWeChat();
  postRecord();
  rootStores.daqStore.submitRecommendServiceViewability();
}

function startAndroidSdks() {
  const { sinkOrigin, token } = settings.analytics;
  const isStaging = settings.environment === 'staging';
  analytics.init({
    server_url: `${sinkOrigin}/sa?project=${isStaging ? 'default' : 'production'}&token=${token}`,
    show_log: isStaging,
  });
  initJVerification();
  RNBugly.initWithoutUpgrade();

  whenDownloadChannelIsRead().then((channel) => {
    analytics.trackInstallation('AppInstall', { down_load_channel: channel });
    // Again, as the SDK may have had no id yet right after its start.
    identifyCrashReports();
  });
}

function identifyCrashReports() {
  AnalyticsTracker.getAnonymousId(RNBugly.setUserId);
}

async function startWeChat() {
  const { appId, universalLink } = settings.weChat;
  if (device.os === 'ios') weChat.registerApp(appId, universalLink);
  else weChat.registerApp(appId);

  const isInstalled = await weChat.isInstalled().catch(() => false);
  rootStores.appStore.inApplication.WeChat = isInstalled;
}
