import { analytics } from '@/platform/sdk/analytics';
import { RNBugly } from '@/platform/sdk/RNBugly';
import { vendors } from '@/platform/sdk/vendors';
import { weChat } from '@/platform/sdk/weChat';
import { settings } from '@/platform/settings';
import { rootStores } from '@/stores';
import { AnalyticsTracker } from '../analytics/AnalyticsTracker';
import { whenDownloadChannelIsRead } from '../analytics/downloadChannel';
import { CustomerService } from '../customerService/CustomerService';
import { postRecord } from '../viewability/viewabilityTracker';
import { readyOneClickSignIn } from './initJVerification';
import { watchSignIn } from './watchSignIn';

let hasStarted = false;

/** Starts what has to wait for the user agreement. Once, though a rebuilt app asks again. */
export function startAfterAgreement() {
  if (hasStarted) return;
  hasStarted = true;
  vendors.mayRun = true;

  startAnalytics();
  readyOneClickSignIn();
  // Whoever was signed in at the start needs it only now.
  watchSignIn(() => ({ onSignOut: readyOneClickSignIn }));
  RNBugly.initWithoutUpgrade();
  CustomerService.initUdeskManager();
  identifyCrashReports();
  startWeChat();
  postRecord();
  rootStores.daqStore.submitRecommendServiceViewability();
}

function startAnalytics() {
  const { sinkOrigin, token } = settings.analytics;
  const isStaging = settings.environment === 'staging';
  analytics.init({
    server_url: `${sinkOrigin}/sa?project=${isStaging ? 'default' : 'production'}&token=${token}`,
    show_log: isStaging,
  });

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
  weChat.registerApp(appId, universalLink);
  const isInstalled = await weChat.isInstalled().catch(() => false);
  rootStores.appStore.inApplication.WeChat = isInstalled;
}
