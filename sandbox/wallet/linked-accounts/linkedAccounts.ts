import type { P2pBankingClient } from '@/features/wallet/bank-accounts/linked-accounts/records';
import { said } from '../../core/languages';
import { missing } from '../../core/refuse';
import { secretCode } from '../../core/secrets';
import { service } from '../../core/service';
import type { SandboxUser } from '../../core/users';
import { isStopped } from '../../p2p/whoTrades';

/** What a bank tells of one of its customer's accounts, and lets us hear until the consent ends. */
export interface Consent {
  /** By which the bank's reports name it. */
  id: string;
  /** The whole number: buyers send their money there. */
  number: string;
  holder: string;
  /** In ms since the epoch. */
  until: number;
}

export interface LinkedAccount {
  id: number;
  owner: SandboxUser;
  bank: string;
  status: P2pBankingClient['status'];
  explanation?: string;
  /** The last one, also when it has ended. */
  consent?: Consent;
}

const DAY = 24 * 3600_000;
const CONSENT_LASTS = 90 * DAY;
const REMIND_BEFORE = 7 * DAY;

/** Where buyers pay. Of a linked account its bank says this, and nobody else. */
export const placeOf = ({ bank, consent }: LinkedAccount) => ({
  bank_name: bank,
  bank_account_number: consent?.number ?? '',
  bank_account_name: consent?.holder ?? '',
});

/** What an offer says that is paid there: to everybody, and to its buyers alone. */
export function offerPaidTo(account: LinkedAccount) {
  const place = placeOf(account);
  const { bank_name } = place;
  const payment_info = [{ payment_method: 'p2p_banking', options: [{ bank_name }] }];
  return {
    record: { payment_method: 'p2p_banking', payment_info, bank_name, payment_descriptions: bank_name },
    payment_details: { p2p_banking_client_id: String(account.id), ...place },
  };
}

/** Accounts whose payments their banks report to us. Everything that releases coins by itself asks here first. */
export const linkedAccounts = service(sandbox => {
  const { clock, notices, rooms } = sandbox;
  const accounts = new Map<number, LinkedAccount>();
  /** Of every account that was ever linked, by owner and bank: offers name it by this. */
  const ids = new Map<string, number>();
  const listeners: ((account: LinkedAccount) => void)[] = [];

  const holds = ({ consent }: LinkedAccount) => consent !== undefined && clock.now() < consent.until;
  const shown = (account: LinkedAccount): P2pBankingClient => ({
    id: account.id,
    bank_name: account.bank,
    bank_account_number: account.consent?.number.slice(-4) ?? '',
    account_holder: account.consent?.holder,
    status: account.status,
    status_explanation: account.explanation ?? null,
    otp_activated: holds(account),
    consent_expires_at_timestamp: account.consent ? Math.floor(account.consent.until / 1000) : null,
  });
  const changed = (account: LinkedAccount) => {
    if (accounts.has(account.id))
      rooms.send(`p2p-banking-client-${account.owner.id}-status`, 'update', { p2p_banking_client: shown(account) });
    for (const listener of listeners) listener(account);
  };
  const tell = ({ owner, id }: LinkedAccount, message: string) =>
    notices.notify(owner.id, { message, path: `/p2p-banking/${id}` });

  /** A consent that was renewed or withdrawn meanwhile is not spoken of. */
  const at = (account: LinkedAccount, time: number, act: () => void) => {
    const { consent } = account;
    const until = consent?.until;
    const isSame = () => accounts.has(account.id) && account.consent === consent && consent?.until === until;
    clock.after(time - clock.now(), () => isSame() && act());
  };
  const remind = (account: LinkedAccount) =>
    tell(
      account,
      said(
        `Your consent at ${account.bank} ends in 7 days. Renew it, and we keep releasing your coins for you.`,
        `Sự đồng ý của bạn tại ${account.bank} sẽ hết hạn sau 7 ngày. Hãy gia hạn để coin tiếp tục được mở khóa tự động.`,
      ),
    );
  const expire = (account: LinkedAccount) => {
    changed(account);
    tell(
      account,
      said(
        `Your consent at ${account.bank} has ended. Offers paid to this account are closed until you renew it.`,
        `Sự đồng ý của bạn tại ${account.bank} đã hết hạn. Quảng cáo nhận tiền vào tài khoản này tạm đóng cho đến khi bạn gia hạn.`,
      ),
    );
  };

  return {
    shown,
    changed,
    onChange: (listener: (account: LinkedAccount) => void) => void listeners.push(listener),
    of: (user: SandboxUser) => [...accounts.values()].filter(({ owner }) => owner === user),
    find(user: SandboxUser, id: number | string) {
      const account = accounts.get(Number(id));
      if (account?.owner !== user)
        missing('This bank account is no longer linked.', 'Tài khoản ngân hàng này không còn được liên kết.');
      return account;
    },
    /** What a report is about: nothing once the consent has ended. */
    byConsent: (id: string) => [...accounts.values()].find(one => one.consent?.id === id && holds(one)),
    /** Coins may go out upon the bank's word alone. */
    isTrusted: (account?: LinkedAccount) =>
      account !== undefined && account.status !== 'verify_failed' && holds(account) && !isStopped(account.owner),

    /** The one that an offer names as the place to pay at. */
    namedIn: (owner: SandboxUser, details: Record<string, unknown> | null) => {
      const account = accounts.get(Number(details?.p2p_banking_client_id));
      return account?.owner === owner ? account : undefined;
    },

    /** Whoever links a bank again gets the account's old id, and with it the offers that are paid there. */
    add(owner: SandboxUser, bank: string): LinkedAccount {
      const name = `${owner.id} ${bank}`;
      const id = ids.get(name) ?? ids.size + 1;
      ids.set(name, id);
      const account: LinkedAccount = { id, owner, bank, status: 'pending' };
      accounts.set(id, account);
      return account;
    },
    /** The bank's customer has allowed it. An earlier consent ends with that. */
    allow(account: LinkedAccount, facts: Pick<Consent, 'number' | 'holder'>): Consent {
      const until = clock.now() + CONSENT_LASTS;
      Object.assign(account, { status: 'verified', explanation: undefined });
      const consent = { ...facts, id: secretCode(24), until };
      account.consent = consent;
      at(account, until - REMIND_BEFORE, () => remind(account));
      at(account, until, () => expire(account));
      changed(account);
      return consent;
    },
    refuse(account: LinkedAccount, explanation: string) {
      Object.assign(account, { status: 'verify_failed', explanation, consent: undefined });
      changed(account);
    },
    /** Before its time. */
    end(account: LinkedAccount) {
      if (account.consent) account.consent.until = clock.now();
      expire(account);
    },
    /** Its owner withdraws the consent. It ends at once, and at the bank too. */
    remove(account: LinkedAccount) {
      accounts.delete(account.id);
      if (account.consent) account.consent.until = clock.now();
      changed(account);
    },
  };
});
