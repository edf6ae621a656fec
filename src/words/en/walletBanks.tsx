/*
 * Supplies English wording for linking a bank account, following its status, and renewing or
 * withdrawing consent. Fixed wording is a plain string; wording with a value in it is a function
 * that the caller has to call with that value. Functions typed with Values return a finished
 * string, while those typed with Nodes return JSX, because parts of their sentence are bold.
 * Nothing here checks a status or a date, so the caller picks the entry that fits.
 */
import type { Nodes, Values } from '@/i18n/table';
import { VText } from '@/ui/markup';

/** Bank accounts whose banks tell us of payments that come in. */
export const walletBanks = {
  p2p_banking_intro:
    'Choose a linked bank account in your offer, and we release your coins for you once its bank reports the payment. In your other offers, you release them yourself.',
  p2p_banking_none: "You haven't linked a bank account yet.",
  p2p_banking_no_invitation_message: "You can't link a bank account yet.",
  p2p_banking_not_found_title: "We can't find this bank account. It may no longer be linked.",

  // Before somebody goes to their bank
  p2p_banking_add_bank_notice: 'Choose your bank. It will ask you on its own page. You only log in there, never here.',
  p2p_banking_we_see: 'We see payments that come in: amount, time, message and sender.',
  p2p_banking_we_cannot: "We can't send money, change anything or see your balance.",
  p2p_banking_it_ends: 'It ends after 90 days, or whenever you want.',
  // The name lands right after "at", so it has to read well there: "Example Bank" gives "Continue
  // at Example Bank".
  p2p_banking_go_to_bank: ({ bankName }: Values<'bankName'>) => `Continue at ${bankName}`,
  p2p_banking_all_linked: "There's no other bank that you can link right now.",

  // How an account stands
  p2p_banking_verification_status: 'Status',
  p2p_banking_account_being_verification: 'Being checked',
  p2p_banking_account_pending_verification: 'Waiting for your consent',
  p2p_banking_account_succeed_verification: 'Linked',
  p2p_banking_account_failed_verification: 'Not linked',
  p2p_banking_consent_ended: 'Consent ended',
  p2p_banking_account_number: 'Account number',
  p2p_banking_account_holder: 'Account holder',
  p2p_banking_consent_until: 'Your consent ends',
  p2p_banking_not_answered: "Your bank hasn't told us yet that you allow it. Continue there, or start again.",
  p2p_banking_ended: 'Your consent has ended. Offers paid to this account are closed until you renew it.',
  // For a consent that still runs; once it is over, p2p_banking_ended takes its place. The date
  // arrives already formatted and is followed by a full stop.
  p2p_banking_ends_soon: ({ date }: Values<'date'>) =>
    `Your consent ends on ${date}. Renew it, and we keep releasing your coins automatically.`,

  // What can be done with it
  p2p_banking_renew: 'Renew consent',
  p2p_banking_withdraw: 'Withdraw consent',
  p2p_banking_remove: 'Remove this account',
  p2p_banking_withdraw_effect:
    'This ends right away. Offers paid to this account close, and you release the coins of open trades yourself.',
  auto_bank_accounts_notice_deleting_success: 'Done. Your bank no longer tells us of payments.',
  // The four stars are fixed text and nothing is cut off here, so pass only the last digits: 6789
  // shows as ****6789, but a whole number would appear in full.
  auto_bank_accounts_notice_verify_success: ({
    bankName,
    last4DigitAccountNumber,
  }: Nodes<'bankName' | 'last4DigitAccountNumber'>) => (
    <VText>
      Your <VText bold>{bankName}</VText> account <VText bold>****{last4DigitAccountNumber}</VText> is linked.
    </VText>
  ),
  // The explanation comes after a finished sentence, so it has to be a sentence of its own, with
  // its own full stop.
  auto_bank_accounts_notice_verify_failed: ({
    bankName,
    statusExplanation,
  }: Nodes<'bankName' | 'statusExplanation'>) => (
    <VText>
      We couldn't link your <VText bold>{bankName}</VText> account. {statusExplanation}
    </VText>
  ),
};
