import { clearBanners, showBanner } from './banner.web';
import { getUniqueId } from './device';
import type { LocalNotificationSpec, NotificationService, PushMessage } from './records';
import { settings } from './settings';

const messageHandlers = new Set<(message: PushMessage) => void>();
const openedHandlers = new Set<(message: PushMessage) => void>();
/** A browser's timers take no longer time than this. */
const LONGEST_TIMER = 2 ** 31 - 1;
/** By the id of the notification that waits. */
const planned = new Map<string, ReturnType<typeof setTimeout>>();

let isConnected = false;
/** The server of the page plays the push service: what it sends to this browser's room arrives as a push message. */
async function connect() {
  if (isConnected || !settings.SERVICES_URL) return;
  isConnected = true;
  const { io } = await import('socket.io-client');
  const socket = io(new URL(settings.SERVICES_URL).origin, { transports: ['websocket'] });
  const room = `push_${getUniqueId()}`;
  socket.on('connect', () => socket.emit('subscribe', { room }));
  socket.on(`socket:${room}:message`, ({ message }: { message: PushMessage }) => {
    for (const handler of messageHandlers) handler(message);
  });
}

const show = ({ title, body, data }: LocalNotificationSpec) =>
  showBanner(title, body, () => {
    for (const handler of openedHandlers) handler({ title, data, notification: { title, body } });
  });

/** Puts the handler among the others and gives back what takes it away. */
const join = <Handler>(handlers: Set<Handler>, handler: Handler) => {
  handlers.add(handler);
  return () => void handlers.delete(handler);
};

/** Notifications are banners on the page; a tap on one does what a tap on a phone's notification does. */
export const {
  createChannel,
  displayNotification,
  cancelNotification,
  cancelPlanned,
  clearNotifications,
  setBadge,
  getPushToken,
  listenPushToken,
  listenMessages,
  listenSilentMessages,
  readInitialMessage,
  listenOpened,
}: NotificationService = {
  createChannel: async ({ id }) => id,
  async displayNotification(spec, trigger) {
    const wait = trigger ? trigger.timestamp - Date.now() : 0;
    const { id } = spec;
    if (id) clearTimeout(planned.get(id));
    if (wait <= 0) return show(spec);
    const timer = wait < LONGEST_TIMER ? setTimeout(() => show(spec), wait) : undefined;
    if (id && timer) planned.set(id, timer);
  },
  async cancelNotification(id) {
    clearTimeout(planned.get(id));
    planned.delete(id);
  },
  async cancelPlanned() {
    for (const timer of planned.values()) clearTimeout(timer);
    planned.clear();
  },
  clearNotifications: async () => clearBanners(),
  /** A page has its number in the title, where tabs are told apart. */
  async setBadge(count) {
    const title = document.title.replace(/^\(\d+\) /, '');
    document.title = count > 0 ? `(${count}) ${title}` : title;
  },
  getPushToken: async () => getUniqueId(),
  listenPushToken: () => () => {},
  listenMessages(handler) {
    void connect();
    return join(messageHandlers, handler);
  },
  listenSilentMessages: () => {},
  /** `/phone?push=<message as JSON>` opens the app as a tap on that notification does. */
  async readInitialMessage() {
    const text = new URLSearchParams(window.location.search).get('push');
    return text ? JSON.parse(text) : undefined;
  },
  listenOpened: handler => join(openedHandlers, handler),
};
