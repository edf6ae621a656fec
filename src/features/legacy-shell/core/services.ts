import { sendEventLog } from '@/core/analytics';
import { removeTouchIdKey, saveTouchIdKey } from '@/core/biometrics';
import { getFcmToken, getInitialNotification, listenBackgroundNotification, planReminder } from '@/core/push';
import { showAlert } from '@/platform/alert';
import { amplitude, appsFlyer } from '@/platform/analytics';
import type { BiometricError } from '@/platform/BiometricError';
import { authenticate, isBiometrySupported } from '@/platform/biometrics';
import { copyToClipboard } from '@/platform/clipboard';
import { crashReports } from '@/platform/crashReports';
import { isSimulator } from '@/platform/device';
import { homeScreenWidget } from '@/platform/homeScreenWidget';
import { readInitialLink } from '@/platform/incomingLinks';
import { keychain } from '@/platform/keychain';
import { cancelNotification, cancelPlanned, clearNotifications, setBadge } from '@/platform/notifications';
import { openURL } from '@/platform/openURL';
import { checkDevicePermission, requestDevicePermission } from '@/platform/permissions';
import type { PermissionStatus, RemoteSettings, SignInCompany } from '@/platform/records';
import { fetchFirebaseRemoteConfigs, getRemoteSetting } from '@/platform/remoteConfig';
import { rateInAppReview } from '@/platform/review';
import { signInApple, signInFacebook, signInGoogle } from '@/platform/socialSignIn';
import { appAsyncStorage } from '@/platform/storage';
import { handleIntercomPushMessage, initIntercom, logoutIntercom } from '@/platform/supportMessenger';
import { isProdEnv } from '@/platform/target';
import { restartApp } from '@/platform/updates';
import type { PageUser, PressedNotification, ScheduledNotification } from './records';
import { LegacyShellStore } from './store';

/** Nobody hears of a fault here but the developers: the shell goes on without what failed. */
async function orElse<Result>(instead: Result, ask: () => Promise<Result>): Promise<Result> {
  try {
    return await ask();
  } catch (error) {
    crashReports.exception(error);
    return instead;
  }
}

const signIn = { GOOGLE: signInGoogle, FACEBOOK: signInFacebook, APPLE: signInApple };

/** When the app last started anew by itself. */
const RESTARTED_AT = 'legacy-restarted-at';
const MOMENT = 60_000;

/** Whose conversation the support messenger has. */
let supportedUser: PageUser['id'];

/** Everything that the shell wants of the phone and of others. What is read or asked for here never breaks the shell. */
export const ShellNativeServices = {
  // Push messages and reminders.
  hasMessagingPermission: () => orElse(false, async () => (await checkDevicePermission('NOTIFICATION')) === 'granted'),
  requestMessagingPermission: () =>
    orElse(false, async () => (await requestDevicePermission('NOTIFICATION')) === 'granted'),
  getNotificationPermissionStatus: () =>
    orElse<PermissionStatus>('unavailable', () => checkDevicePermission('NOTIFICATION')),
  getFcmToken,
  isEmulator: async () => isSimulator,
  /** Its id belongs to its type: a new one takes the place of the last. Gives nothing when its time has passed. */
  setScheduleNotification: (reminder: Omit<ScheduledNotification, 'id'>) =>
    orElse(undefined, () => planReminder(reminder, 'schedule_notification')),
  cancelNotification,
  cancelPlanned: () => orElse(undefined, cancelPlanned),
  clearAllNotifications: () => orElse(undefined, clearNotifications),
  setBadgeNumber: (count: number) => orElse(undefined, () => setBadge(count)),
  getInitialNotification: getInitialNotification as () => Promise<PressedNotification | undefined>,
  /** Tells of each notification that somebody presses while the app runs, until the returned function is called. */
  listenNotificationForegroundEvent: listenBackgroundNotification as (
    handler: (notification: PressedNotification) => void,
  ) => () => void,

  // Fingerprint or face. The key of each user lies where only those bring it out.
  isTouchIdAvailableAndEnrolled: () => isBiometrySupported().then(Boolean, () => false),
  authenticateAsync: ({ promptMessage }: { promptMessage: string }) =>
    authenticate({ reason: promptMessage }).then(
      () => ({ success: true, error: undefined }),
      (error: BiometricError) => ({
        success: false,
        error: error.code === 'CANCELLED' ? 'user_cancel' : error.message,
      }),
    ),
  async setGenericPassword(_account: string, password: string, service: string) {
    await saveTouchIdKey(service, password);
    return true;
  },
  /** Whether there is a key. To use it, the phone asks for its owner: `readTouchIdKey`. */
  async hasGenericPassword(service: string) {
    return !!(await keychain.read(service));
  },
  async resetGenericPassword(service: string) {
    await removeTouchIdKey(service);
    return true;
  },

  // Other companies.
  authSocial: (provider: SignInCompany) => signIn[provider](),
  /** The messenger knows its user by the session. Somebody else's conversation is closed first. */
  updateIntercomUser: (user: PageUser | null | undefined) =>
    orElse(undefined, async () => {
      if (!user?.id) return;
      if (supportedUser && supportedUser !== user.id) await logoutIntercom();
      supportedUser = user.id;
      initIntercom();
    }),
  handleIntercomPushMessage,
  rateVantorix: rateInAppReview,

  // What is counted.
  sendLogEvent: sendEventLog,
  async setLoggerUserId(id: string | null, properties: Record<string, unknown> = {}) {
    if (!isProdEnv) return;
    for (const service of [amplitude, appsFlyer]) id ? service.setUserId(id) : service.clear();
    if (id) amplitude.setUserProperties({ betakiro_user: false, ...properties });
  },

  // The device.
  getAsyncStorageItem: appAsyncStorage.getItem,
  removeAsyncStorageItem: appAsyncStorage.removeItem,
  /** What the operator has set; nothing when that cannot be told. */
  getRemoteConfigValue: async <Name extends keyof RemoteSettings>(name: Name) => {
    try {
      await fetchFirebaseRemoteConfigs();
      return getRemoteSetting(name) ?? null;
    } catch {
      return null;
    }
  },
  /** The phone still names the link that once opened the app after the app has started anew: that link has been used. */
  async getInitialURL() {
    const restartedAt = Number(await orElse(null, () => appAsyncStorage.getItem(RESTARTED_AT)));
    return Date.now() - restartedAt < MOMENT ? undefined : readInitialLink();
  },
  openURL,
  copyToClipboard,
  showAlert,
  setWidgetExchangeRatesData(rates: unknown) {
    void homeScreenWidget
      .setItem('exchangeRates', JSON.stringify(rates), 'group.com.vantorix.app')
      .then(homeScreenWidget.reloadAllTimelines, crashReports.exception);
  },
  flushPersistData: () => LegacyShellStore.flush(),
  async restartApp() {
    await orElse(undefined, () => appAsyncStorage.setItem(RESTARTED_AT, String(Date.now())));
    await restartApp();
  },
};
