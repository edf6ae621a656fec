import type { FastifyRequest } from 'fastify';
import type { DeviceRecord, UsedIp } from '@/features/account/settings/device-management/records';
import { clientNames } from '@/platform/clientNames';
import { said, saidCountry } from '../core/languages';
import { missing } from '../core/refuse';
import { service } from '../core/service';
import type { SandboxUser } from '../core/users';
import { accountSafety } from './accountSafety';
import { browserOf } from './sessions';

export interface Device {
  id: number;
  userId: number;
  name: string;
  /** How its browser is known; the name alone may be another one's too. */
  browser?: string;
  trusted: boolean;
  /** The last one that was opened there. */
  session?: string;
  /** When it asked for something last, in ms since the epoch. */
  usedAt?: number;
  /** Newest first. */
  logins: UsedIp[];
}

interface Devices {
  /** The one in hand first, then those that the user trusts. */
  of(user: SandboxUser, request: FastifyRequest): Device[];
  find(user: SandboxUser, id: string): Device;
  record(device: Device, request: FastifyRequest): DeviceRecord;
  add(user: SandboxUser, device: Pick<Device, 'name' | 'trusted' | 'logins'>): void;
  /** Money leaves from the device that asks without a code, until it is logged out. False if that was so already. */
  trust(request: FastifyRequest): boolean;
  isTrusted(request: FastifyRequest): boolean;
  /** Ends the session there. Whatever is open on it notices at once. */
  logOut(device: Device): void;
  /** Ends all sessions but the one that asks, also those that have done nothing yet. */
  logOutOthers(user: SandboxUser, request: FastifyRequest): void;
  /** If it is still logged in, it is met anew with its next request. */
  forget(device: Device): void;
}

const nameOf = ({ headers }: FastifyRequest) => {
  const { browser, os } = clientNames(headers['user-agent'] ?? '');
  return browser && os ? said(`${browser} on ${os}`, `${browser} trên ${os}`) : said('Other device', 'Thiết bị khác');
};

/** From where people open their accounts. Each session is one device; a browser that comes back is the one it was. */
export const devices = service((sandbox): Devices => {
  const { api, clock, users } = sandbox;
  let all: Device[] = [];
  let lastId = 0;

  const isActive = ({ session }: Device) => users.ofSession(session) !== undefined;
  const isCurrent = ({ session }: Device, request: FastifyRequest) => session === request.session;
  const add = ({ id }: SandboxUser, facts: Omit<Device, 'id' | 'userId'>) => {
    lastId += 1;
    const device: Device = { ...facts, id: lastId, userId: id };
    all.push(device);
    return device;
  };

  api.addHook('onRequest', async request => {
    if (request.user) meet(request.user, request);
  });
  function meet(user: SandboxUser, request: FastifyRequest) {
    const { session } = request;
    const known = all.find(one => one.session === session);
    if (known) known.usedAt = clock.now();
    if (known?.logins[0]?.ip === request.ip) return;
    const name = nameOf(request);
    const browser = browserOf(request);
    const own = all.filter(one => one.userId === user.id);
    const device =
      known ??
      own.find(one => one.browser === browser && one.name === name && !isActive(one)) ??
      add(user, { name, browser, trusted: false, logins: [] });
    // Trust ends with the session that it was given in.
    if (device.session !== session) device.trusted = false;
    if (own.length > 0 && !own.includes(device))
      accountSafety(sandbox).tell(user, `${said('New login', 'Đăng nhập mới')}: ${name}`);
    Object.assign(device, { session, usedAt: clock.now() });
    device.logins.unshift({
      ip: request.ip,
      country_name: saidCountry(user.record.country_code ?? 'vn'),
      created_at: new Date(clock.now()).toISOString(),
    });
  }

  return {
    of(user, request) {
      const rank = (one: Device) =>
        Number(isCurrent(one, request)) * 4 + Number(one.trusted) * 2 + Number(isActive(one));
      return all.filter(one => one.userId === user.id).sort((a, b) => rank(b) - rank(a));
    },
    find(user, id) {
      const device = all.find(one => one.userId === user.id && one.id === Number(id));
      if (!device) missing('This device is no longer listed.', 'Thiết bị này không còn trong danh sách.');
      return device;
    },
    record: (device, request) => ({
      id: device.id,
      displayed_name: device.name,
      trusted: device.trusted,
      is_active: isActive(device),
      current_device: isCurrent(device, request),
      last_used_at: device.usedAt ? new Date(device.usedAt).toISOString() : device.logins[0]?.created_at,
      country_name: device.logins[0]?.country_name,
    }),
    add,
    trust(request) {
      const device = all.find(one => isCurrent(one, request));
      if (!device || device.trusted) return false;
      device.trusted = true;
      return true;
    },
    isTrusted: request => all.some(one => one.trusted && isCurrent(one, request)),
    logOut(device) {
      if (device.session) users.signOut(device.session);
      device.trusted = false;
    },
    logOutOthers(user, request) {
      users.signOutEverywhere(user.id, request.session);
      for (const one of all) if (one.userId === user.id && !isCurrent(one, request)) one.trusted = false;
    },
    forget(device) {
      all = all.filter(one => one !== device);
    },
  };
});
