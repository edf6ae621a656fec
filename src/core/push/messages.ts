import {
  displayNotification,
  getPushToken,
  listenMessages,
  listenOpened,
  listenPushToken,
  listenSilentMessages,
  readInitialMessage,
} from '@/platform/notifications';
import type { PushMessage } from '@/platform/records';
import { handleIntercomPushMessage } from '@/platform/supportMessenger';
import { isAndroid, isIos } from '@/platform/target';
import { createDefaultChannel } from './channels';
import { createNotification, showNotification } from './localNotifications';
import { soundPlayer } from './soundPlayer';

const textOf = (value: unknown) => (typeof value === 'string' && value !== '' ? value : undefined);

/** Some senders put the whole notification into the message's data, as a record or as its JSON. */
function innerNotification({ notification }: Record<string, unknown>): Record<string, unknown> {
  if (typeof notification !== 'string') return (notification ?? {}) as Record<string, unknown>;
  try {
    return JSON.parse(notification) ?? {};
  } catch {
    return {};
  }
}

/** Before the app has started, and while it is closed: any message becomes a notification with sound. */
export async function onMessageReceived({ data = {}, notification = {} }: PushMessage): Promise<void> {
  const inner = innerNotification(data);
  const body = textOf(data.message) ?? textOf(inner.body) ?? textOf(notification.body) ?? 'You have a notification';
  const title = textOf(data.title) ?? textOf(inner.title) ?? textOf(notification.title) ?? '';
  const spec = await createNotification({ title, body, data, remote: true });
  if (isIos) {
    await soundPlayer.play(textOf(inner.sound2) ?? textOf(inner.sound) ?? textOf(notification.sound));
    await displayNotification(spec);
  } else {
    const channelId = await createDefaultChannel();
    await displayNotification({ ...spec, android: { ...spec.android, channelId } });
  }
}

/** While the app is open: the message becomes a notification on the general channel. */
export async function fcmMessageCallback({ data = {}, notification = {} }: PushMessage): Promise<void> {
  if (isAndroid && data.receiver === 'intercom_sdk') return handleIntercomPushMessage();
  try {
    await showNotification({
      title: textOf(notification.title) ?? textOf(data.title) ?? '',
      body: textOf(notification.body) ?? textOf(data.body) ?? textOf(data.message) ?? '',
      data,
      sound: notification.sound,
    });
  } catch {
    // notifications are switched off: the list of notifications inside the app has the message too
  }
}

/** One handler at a time, so that nobody gets a message twice. */
let whileOpen: ((message: PushMessage) => Promise<void>) | undefined;
function handleWhileOpen(handler: (message: PushMessage) => Promise<void>) {
  if (!whileOpen) listenMessages(message => void whileOpen?.(message));
  whileOpen = handler;
}

/** Called once when the app's code starts, before anything is drawn. */
export function initFirebase() {
  handleWhileOpen(onMessageReceived);
  listenSilentMessages(onMessageReceived);
}

/** Called when the app has started: from now on messages follow the rules of the open app. */
export const listenFcmMessage = () => handleWhileOpen(fcmMessageCallback);

export const getFcmToken = (): Promise<string> => getPushToken();
export const listenFcmTokenRefresh = (handler: (token: string) => void) => listenPushToken(handler);

/** The message whose notification started the app. Never fails. */
export const getInitialNotification = (): Promise<PushMessage | undefined> =>
  readInitialMessage().catch(() => undefined);

/** The handler gets the message of each notification that the user opens while the app runs. */
export const listenBackgroundNotification = (handler: (message: PushMessage) => void) => listenOpened(handler);
