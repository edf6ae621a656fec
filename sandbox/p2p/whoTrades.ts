import { refuse } from '../core/refuse';
import { service } from '../core/service';
import type { SandboxUser } from '../core/users';

const hasAccount = ({ record }: SandboxUser) => record.status === 'active';
const hasPhoneNumber = ({ record }: SandboxUser) => record.phone_number_status === 'verified';
const hasDocuments = ({ record }: SandboxUser) =>
  ['verified', 'temporarily_verified'].includes(record.doc_status ?? '');

/** Whose account is locked, or who was refused for good. Nobody should send them money, in a trade under way neither. */
export const isStopped = ({ record }: SandboxUser) =>
  record.status === 'banned' || record.doc_status === 'permanently_rejected' || Boolean(record.is_in_blacklist);

/** Money leaves a wallet without documents. */
export const mayBePaidOut = (user: SandboxUser) => hasAccount(user) && !isStopped(user);

/** Whether others may trade with somebody: the same is asked of who writes an offer as of who takes one. */
export const mayTrade = (user: SandboxUser) => mayBePaidOut(user) && hasPhoneNumber(user) && hasDocuments(user);

/** Says what is missing, by a code for what the app can ask for right there. */
export function checkMayTrade(user: SandboxUser) {
  if (!mayBePaidOut(user))
    refuse(
      "You can't trade with this account. If you don't know why, write to our support team.",
      'Tài khoản này không thể giao dịch. Nếu bạn không rõ lý do, hãy liên hệ bộ phận hỗ trợ.',
    );
  if (!hasPhoneNumber(user))
    refuse('Verify your phone number to trade.', 'Xác minh số điện thoại để giao dịch.', 'verified_phone_required');
  if (!hasDocuments(user))
    refuse(
      'Verify your identity to trade with other people.',
      'Xác minh danh tính để giao dịch với người khác.',
      'verified_documents_required',
    );
}

interface Standing {
  /** Somebody's account or documents have changed: others may no longer trade with them, or may again. */
  changed(user: SandboxUser): void;
  onChange(listener: (user: SandboxUser) => void): void;
}

export const standing = service((): Standing => {
  const listeners: ((user: SandboxUser) => void)[] = [];
  return {
    changed(user) {
      for (const listener of listeners) listener(user);
    },
    onChange: listener => void listeners.push(listener),
  };
});
