/**
 * What each service of the device, or of a company outside, gives to the app. The phone version (`<service>.ts`) and
 * the browser version (`<service>.web.ts`) are both typed by these records, so that they cannot drift apart.
 */

/** Texts kept on the device across restarts. Nothing secret belongs here: see the keychain. */
export interface DeviceStorage {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, text: string): Promise<void>;
  removeItem(key: string): Promise<void>;
  /** The pairs come in the order of the keys. */
  multiGet(keys: string[]): Promise<[string, string | null][]>;
  getAllKeys(): Promise<string[]>;
}

/** Secrets, each under the name of the service that it opens. In a browser they live as long as the page. */
export interface Keychain {
  write(account: string, secret: string, service: string): Promise<void>;
  read(service: string): Promise<{ account: string; secret: string } | undefined>;
  remove(service: string): Promise<void>;
}

/** Secrets that only a fingerprint or face brings out. `reason` is what the device says when it asks for one. */
export interface GuardedSecrets {
  write(name: string, secret: string, reason: string): Promise<void>;
  /** Nothing when there is none, or none any more: the device drops it when its fingerprints or faces change. */
  read(name: string, reason: string): Promise<string | undefined>;
  remove(name: string): Promise<void>;
}

export type AppStateName = 'active' | 'background' | 'inactive' | 'unknown';

export interface AppStateService {
  /** The state at this moment. The website is always active: its users pay in another tab and must miss nothing. */
  currentAppState(): AppStateName;
  /** Tells the state now and at each change, until the returned function is called. */
  listenAppState(handler: (state: AppStateName) => void): () => void;
}

export interface NetworkService {
  /** Tells whether the device has a connection, now and at each change, until the returned function is called. */
  listenNetworkAccess(handler: (connected: boolean) => void): () => void;
}

export interface AlertButton {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
}

export interface AlertService {
  /** The system's own dialog: it works before anything of the app is drawn. Each button closes it. */
  showAlert(title: string | null | undefined, message: string, buttons?: AlertButton[]): void;
}

export interface InstalledUpdate {
  label: string;
  /** The app version that the update is made for. */
  version: string;
  description: string;
}

export interface PendingUpdate {
  appVersion: string;
  label?: string;
}

/** New code that the app loads over the air. */
export interface UpdateService {
  /** Starts the app anew, with the downloaded update if there is one. */
  restartApp(): Promise<void>;
  /** Gives up the installed update; the reason is a word for the update server. */
  rollbackOldVersion(reason: string): Promise<void>;
  /** The update that is running; nothing when the app runs the code it was installed with. */
  getInstalledUpdate(): Promise<InstalledUpdate | undefined>;
  /** Tells of each update that is downloaded and waits for a restart, until the returned function is called. */
  listenPendingUpdate(handler: (update: PendingUpdate) => void): () => void;
  /** Whether this build can get updates at all. */
  hasUpdates: boolean;
}

interface DeviceFacts {
  bundleId: string;
  uniqueId: string;
  brand: string;
  /** The product's name with its maker. */
  device: string;
  modelId: string;
  /** The name that the owner gave the device. */
  deviceName: string;
  systemName: string;
  systemVersion: string;
  features: string[];
  installer: string;
  installReferrer: string;
}

export interface DeviceService {
  /** Known without waiting, for the headers of requests. */
  deviceModel: string;
  applicationName: string;
  systemVersion: string;
  hasNotch: boolean;
  /** Played by a developer's machine, which no push message reaches. */
  isSimulator: boolean;
  /** Stays the same as long as the app is installed. */
  getUniqueId(): string;
  /** Everything, for the device information screen; fails when one of the questions does. */
  getDeviceFacts(): Promise<DeviceFacts>;
}

export interface LinkService {
  /** The address that started the app. */
  readInitialLink(): Promise<string | undefined>;
  /** The handler hears of every link that is opened while the app runs. */
  addDeepLinkListener(handler: (event: { url: string }) => void): void;
  removeDeepLinkListener(handler: (event: { url: string }) => void): void;
  /** Where a link of the dynamic-link host leads; nothing when it cannot be told. */
  resolveDynamicLink(link: string): Promise<{ url: string } | undefined>;
}

export interface Shared {
  title?: string;
  message?: string;
  /** A page or a picture. */
  address?: string;
}

export interface ShareService {
  /** Hands something to whom the user chooses. */
  share(content: Shared): Promise<{ action: 'shared' | 'dismissed' | 'copied' }>;
}

export interface NetworkSecurity {
  /** Loads a client key and certificate, which every later request presents. */
  embedSslPrivateSsl(keyAddress: string, certificateAddress: string, alias: string, secret: string): Promise<void>;
  /** Sets the cookie for each of the domains. */
  injectCustomCookie(cookie: string, domains: string[] | undefined): Promise<void>;
}

/** What the operator changes without a new build, by the names that the remote service uses. */
export interface RemoteSettings {
  api_domains?: string[];
  webview_app_enabled?: boolean;
  real_time_cookie_enabled?: boolean;
  cloudflare_key_alias?: string;
  cloudflare_key_secret?: string;
  new_relic_token?: string;
  new_relic_max_event_buffer_time_secs?: number;
  new_relic_max_event_pool_size?: number;
  /** For the older app, as JSON text: `domains` are those of the website, `health_check_domains` tell whether they answer. */
  service_domains?: string;
  /** In ms: after so long away the older app starts anew. */
  background_time_to_expired_ms?: number;
}

/** A message from outside, or a notification of the app itself, as the user's tap hands it over. */
export interface PushMessage {
  title?: string;
  data?: Record<string, unknown>;
  notification?: { title?: string; body?: string; sound?: string };
}

/** Where Android files a notification; the user can switch each channel off. What is not set keeps the phone's default. */
export interface NotificationChannel {
  id: string;
  name: string;
  badge?: boolean;
  bypassDnd?: boolean;
  lightColor?: string;
  sound?: string;
  /** Ms of buzzing and quiet in turn. */
  vibrationPattern?: number[];
  /** Shown whole on a locked screen. */
  isPublic?: boolean;
}

export interface LocalNotificationSpec {
  id?: string;
  title: string;
  body: string;
  /** Comes back with the tap. */
  data?: Record<string, unknown>;
  android: {
    channelId: string;
    category: string;
    importance: 'default';
    /** Colour, ms on, ms off. */
    lights: [string, number, number];
    sound: string;
    vibrationPattern?: number[];
    defaults: 'all';
    pressAction: { id: string };
    badgeCount?: number;
  };
  ios: { critical: boolean; badgeCount?: number; sound?: string };
  /** Whether it stands for a message from outside. */
  remote: boolean;
}

export interface NotificationTrigger {
  type: 'timestamp';
  /** Ms since the epoch. */
  timestamp: number;
  alarmManager: { allowWhileIdle: boolean };
  repeatFrequency?: 'daily' | 'weekly';
}

/** Push messages from outside and notifications of the app's own. */
export interface NotificationService {
  /** Gives the id of the channel; one that exists stays as it is. */
  createChannel(channel: NotificationChannel): Promise<string>;
  /** Shows it now, or when the trigger says; in place of one with the same id that was not shown yet. */
  displayNotification(spec: LocalNotificationSpec, trigger?: NotificationTrigger): Promise<void>;
  /** One that waits for its time is not shown any more. */
  cancelNotification(id: string): Promise<void>;
  /** Nothing that waits for its time is shown any more. */
  cancelPlanned(): Promise<void>;
  /** Takes away what is shown already. */
  clearNotifications(): Promise<void>;
  /** The number beside the app's name on the phone's first screen; 0 takes it away. */
  setBadge(count: number): Promise<void>;
  /** The name under which this installation gets messages. */
  getPushToken(): Promise<string>;
  listenPushToken(handler: (token: string) => void): () => void;
  /** Messages that arrive while the app is open; the phone itself shows none of these. */
  listenMessages(handler: (message: PushMessage) => void): () => void;
  /** Messages without a text of their own that arrive while the app is closed. Must be called while the app starts. */
  listenSilentMessages(handler: (message: PushMessage) => Promise<void>): void;
  /** The message whose notification started the app. */
  readInitialMessage(): Promise<PushMessage | undefined>;
  /** Notifications that the user opens while the app runs. */
  listenOpened(handler: (message: PushMessage) => void): () => void;
}

export type SoundName = 'ding' | 'exorcist';

export interface SoundService {
  /** Plays beside other audio, never in its place; fails when the device cannot. */
  playSound(name: SoundName): Promise<void>;
}

interface BiometricPrompt {
  reason: string;
  title?: string;
  cancelText?: string;
}

export interface BiometricService {
  /** The kind of recognition that is set up; fails with the code "NOT_ENROLLED" or "NOT_AVAILABLE". */
  isBiometrySupported(): Promise<'FaceID' | 'TouchID'>;
  /** Asks the user to show face or finger, without the way out of the phone's passcode; fails when refused. */
  authenticate(prompt: BiometricPrompt): Promise<void>;
}

export type PermissionType = 'NOTIFICATION' | 'CAMERA' | 'PHOTO';
/** "denied" can still be asked for; "blocked" only the user can change, in the phone's settings. */
export type PermissionStatus = 'denied' | 'granted' | 'blocked' | 'unavailable';

export interface PermissionService {
  checkDevicePermission(type: PermissionType): Promise<PermissionStatus>;
  requestDevicePermission(type: PermissionType): Promise<PermissionStatus>;
}

export interface ReviewService {
  /** Lets the phone ask for a review, where it does that. It decides how often. Never fails. */
  askForReview(): Promise<void>;
  /** Asks for a review of the app in its store. Never fails. */
  rateInAppReview(): Promise<void>;
  /** Opens the app's page in its store. */
  openStorePage(): Promise<void>;
}

/** A page shown over the app, with a way back. */
export interface PageOverAppService {
  /** Ends when the user has closed the page. */
  openPageOverApp(address: string, title: string): Promise<void>;
}

export type SignInCompany = 'GOOGLE' | 'FACEBOOK' | 'APPLE';
/** What a company was asked, with what the app wants to know again afterwards. */
export interface SignInQuestion {
  company: SignInCompany;
  details?: object;
}

/**
 * Sign-in with an account at another company; each gives the token that our server checks. All fail with a record whose
 * `error` says why: "CANCELLED" when the user went back.
 */
export interface SocialSignIn {
  /** Whether the company knows this build. */
  canSignInWith(company: SignInCompany): boolean;
  /**
   * On the website the company's page takes the place of ours. When it has led back, this tells from what stands behind
   * the "#" which question that answers; asked once more, the company's function gives the token.
   */
  cameBackFrom(fragment: string): SignInQuestion | undefined;
  /** Makes ready what Google's page needs to open at once. Never fails. */
  prepareGoogle(): Promise<void>;
  signInGoogle(details?: object): Promise<{ google_token: string }>;
  /** On phones Facebook gives a code, which our server trades for the token. */
  signInFacebook(details?: object): Promise<{ facebook_token: string } | FacebookCode>;
  signInApple(details?: object): Promise<AppleAccount>;
}

interface FacebookCode {
  facebook_code: string;
  facebook_redirect_uri: string;
  facebook_code_verifier: string;
}

/** Apple tells the address only at the first sign-in, and has proven it. */
interface AppleAccount {
  apple_token: string;
  apple_user_id: string;
  sub: string;
  email?: string;
  email_verified: 1;
}

export interface PickedFile {
  name: string;
  /** The kind, such as "image/jpeg": what its first bytes say, whatever it is called. */
  type: string;
  size: number;
  /** Where the app can show it from. */
  address: string;
  /** What a form for an upload takes. */
  part: Blob;
  /** How bright it was around the camera, as photographers count: a dim room is 0. Only some phones note it. */
  light?: number;
}

/** What a phone's form holds in place of a file. */
export interface LocalFile {
  uri: string;
  type: string;
  name: string;
  /** For forms with several files; a single one leaves without being held in memory. */
  bytes(): Promise<Uint8Array>;
}

/** Told the share of a request that has left, from 0 to 1. */
export type OnProgress = (share: number) => void;

export interface FilePicker {
  /**
   * Lets the user choose; an empty list when they go back. "camera" takes a new picture, "film" a new video; both fail
   * where the camera can't be used. Of documents only those of the given types are offered.
   */
  pickFiles(
    from: 'images' | 'videos' | 'camera' | 'film' | 'documents',
    options?: { several?: boolean; types?: string[] },
  ): Promise<PickedFile[]>;
  /** Removes the app's own copy of a file that is no longer shown or sent. What the user chose it from stays. */
  forgetFile(file: Pick<PickedFile, 'address'>): void;
}

export interface PictureFacts {
  width: number;
  height: number;
  /** Hardly anything can be made out. */
  isDark: boolean;
  /** Nothing in it has an edge. Phones can't tell. */
  isBlurred?: boolean;
  /** Its end is missing. Phones write a chosen picture anew, whole. */
  isCutOff?: boolean;
}

export interface PictureService {
  /** What can be told of a picture before anybody sees it; nothing where the device can't read the file. */
  lookAtPicture(file: Pick<PickedFile, 'address' | 'light'> & Partial<PickedFile>): Promise<PictureFacts | undefined>;
}

/** The cookies that the app's requests carry. A browser keeps them to itself. */
export interface Cookies {
  /** `cookie` is what a server would send: name, value and what else belongs to it. */
  set(address: string, cookie: string): Promise<void>;
  /** Names and values of all that go to the address, as one text. */
  get(address: string): Promise<string>;
}

/** The older phone app, which shows the website in a web view. */
export interface PhoneShellService {
  /** The address says that the shell opened this page. */
  isPageOfShell: boolean;
  /** Tells each text that the shell says to the page. */
  listenShell(handler: (text: string) => void): void;
}
