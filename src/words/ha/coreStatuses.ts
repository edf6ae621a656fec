import type { Translated } from '@/i18n/table';
import type { coreStatuses as english } from '../en/coreStatuses';

/** How something stands: a deposit, a withdrawal, a check of documents. */
export const coreStatuses: Translated<typeof english> = {
  line_not_sent:
    'Ba ku da intanet a lokacin, don haka wannan bai iso gare mu ba. Ku sake dannawa idan intanet ya dawo.',
  line_no_money_moved:
    'Ba ku da intanet a lokacin: ba a tura komai ba, kuma babu kuɗi ko coin da ya motsa. Ku sake dannawa idan intanet ya dawo.',
  /** Where one of these already stands at the button. */
  line_told: 'Ba a tura komai ba.',
  line_lost: 'Intanet ya yanke, kuma ba a yi komai ba. Za ku iya sake gwadawa.',
  line_waiting: 'Ana jiran intanet. Za mu gaya muku a nan ko ya tafi.',
  status_pending: 'Ana jira',
  status_in_progress: 'Ana yi',
  status_running: 'Yana aiki',
  status_awaiting: 'Ana jira',
  status_fiat_awaiting: 'Ana jiran a tura',
  status_awaiting_unconfirmed: 'Ana jiran ku tabbatar',
  status_unconfirmed: 'Ana jiran ku tabbatar',
  status_confirmed: 'An tabbatar',
  status_ready: 'Ana jiran ku biya',
  status_scheduled: 'An saka lokaci',
  status_informed: 'An ce an biya',
  status_verifying: 'Ana dubawa',
  status_verified: 'An tabbatar',
  status_approved: 'An amince',
  status_processed: 'An gama',
  status_completed: 'An gama',
  status_partial_filled: 'An gama wani ɓangare',
  status_received: 'An karɓa',
  status_refunding: 'Ana mayar da kuɗin',
  status_refunded: 'An mayar da kuɗin',
  status_rejected: 'Ba a karɓa ba',
  status_expired: 'Lokaci ya ƙare',
  status_error: 'Bai yi ba',
  status_failed: 'Bai yi ba',
  status_illegal: 'Ba a karɓa ba',
  status_locked: 'An kulle',
  status_locked_due_to_unverified_ownership: 'Ana buƙatar shaida',
  status_ownership_verifying: 'Ana duba shaidarku',
  status_reflect_data_pending: 'Ana aiki a kai',
  status_removal_requested: 'An nemi a cire',
  status_verify_failed: 'Ba a iya tabbatarwa ba',
  status_unknown: 'Ba a sani ba',
  complete: 'An gama',

  // Documents and phone numbers
  status_empty: 'Ba a fara ba',
  status_not_uploaded: 'Ba a fara ba',
  status_uploading: 'Ba a gama ba',
  status_awaiting_review: 'Ana jiran dubawa',
  status_temporarily_verified: 'An tabbatar a yanzu',
  status_permanently_rejected: 'An ƙi gaba ɗaya',
  status_unverified: 'Tukuna',
  status_peer_certify_pending: 'Tukuna',
  status_peer_certified: 'Mutane sun amince',
  status_peer_uncertified: 'Mutane ba su amince ba tukuna',
};
