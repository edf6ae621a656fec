import type { CurrentUserRecord } from '@/core/session/records';
import { NOTIFICATION_SETTINGS } from '@/features/account/settings/notification/records';
import type { Language } from './languages';
import { atLevel } from './levels';
import { missing } from './refuse';
import { secretCode } from './secrets';

/** Somebody with an account: a person at a browser, or one of the sandbox's own traders. */
export interface SandboxUser {
  id: number;
  /** What `/api/v1/users/me` answers. */
  record: CurrentUserRecord & { email: string };
  /** What a bank account or long trading has brought. It comes back with a new phone number. */
  provenLevel: number;
  /**
   * The name on their documents, in which their bank accounts have to be; what `record.name` says they choose. Without
   * documents it is the name on the first account of theirs that they confirmed for withdrawals.
   */
  realName?: string;
  /** They have chosen the name that others see. */
  showsName?: boolean;
  /** For good: nobody logs in there any more. */
  isClosed?: boolean;
  /** Set for traders that the sandbox plays. */
  played?: boolean;
  /** What one comes to see as them, for the operator page. */
  about?: string;
  /** What they read at present. */
  language?: Language;
  /** What the authenticator app on their phone shows now, for the operator page. */
  authenticatorCode?: () => string;
  /** Stands in every mail from us, so that they know it is ours. */
  antiPhishingCode?: string;
}

export interface Users {
  all(): SandboxUser[];
  byId(id: number): SandboxUser | undefined;
  byName(username: string): SandboxUser | undefined;
  byEmail(email: string): SandboxUser | undefined;
  /** The same for switches and tools, which say a wrong name. */
  named(username?: string): SandboxUser;
  add(record: Partial<CurrentUserRecord> & { email: string; username: string }, played?: boolean): SandboxUser;
  /** Opens a session and gives its cookie value. */
  signIn(user: SandboxUser): string;
  ofSession(session: string | undefined): SandboxUser | undefined;
  /** What opens the user's own rooms to whoever has this session. Each has its own, which ends with it. */
  roomKeyOf(session: string): string | undefined;
  ofRoomKey(key: string): SandboxUser | undefined;
  /** Told the room key of each session that has ended. */
  onEnd(listener: (roomKey: string) => void): void;
  /** A person plays them now. */
  isSignedIn(user: SandboxUser): boolean;
  signOut(session: string): void;
  /** `except` names the session that goes on. */
  signOutEverywhere(userId: number, except?: string): void;
}

export function makeUsers(): Users {
  const users: SandboxUser[] = [];
  const sessions = new Map<string, { user: SandboxUser; roomKey: string }>();
  const listeners: ((roomKey: string) => void)[] = [];
  const end = (session: string) => {
    const ended = sessions.get(session);
    sessions.delete(session);
    if (ended) for (const listener of listeners) listener(ended.roomKey);
  };

  return {
    all: () => users,
    byId: id => users.find(user => user.id === id),
    byName: username => users.find(user => user.record.username === username),
    byEmail: email => users.find(user => user.record.email.toLowerCase() === email.trim().toLowerCase()),
    named(username = '') {
      const user = users.find(one => one.record.username === username);
      if (!user) missing(`There is no user "${username}".`, `Không có người dùng "${username}".`);
      return user;
    },
    add(record, played) {
      const id = users.length + 1;
      const user: SandboxUser = {
        id,
        played,
        realName: record.name,
        provenLevel: record.level ?? 2,
        record: {
          country_code: 'vn',
          status: 'active',
          ...atLevel(record.level ?? 2),
          doc_country: record.country_code ?? 'vn',
          policy_agreed: true,
          can_buy: true,
          can_sell: true,
          p2p_v2_enabled: true,
          p2p_offer_list_v2_1_enabled: true,
          testing_features: {},
          settings: {},
          notification_settings: Object.fromEntries(NOTIFICATION_SETTINGS.map(name => [name, true])),
          account_closeable: true,
          can_remind_friend_kyc: true,
          default_referral_link: { id, code: record.username },
          ...record,
          id,
        },
      };
      users.push(user);
      return user;
    },
    signIn(user) {
      const session = secretCode(32);
      sessions.set(session, { user, roomKey: secretCode(24) });
      return session;
    },
    ofSession: session => (session ? sessions.get(session)?.user : undefined),
    roomKeyOf: session => sessions.get(session)?.roomKey,
    ofRoomKey: key => [...sessions.values()].find(({ roomKey }) => roomKey === key)?.user,
    onEnd: listener => void listeners.push(listener),
    isSignedIn: user => [...sessions.values()].some(session => session.user === user),
    signOut: end,
    signOutEverywhere(userId, except) {
      for (const [session, { user }] of sessions) if (user.id === userId && session !== except) end(session);
    },
  };
}
