/*
 * Supplies the Swedish words for linking a bank account, from the introduction through the
 * account's status to renewing, withdrawing or removing it. Its shape is tied to the English
 * table, which is imported as a type alone, so no English text is loaded from here. Entries with
 * nothing to fill in are plain strings. The others are functions of one object and return a
 * string, or markup where part of the sentence is bold.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { VText } from '@/ui/markup';
import type { walletBanks as english } from '../en/walletBanks';

/** Bank accounts whose banks tell us of payments that come in. */
export const walletBanks: Translated<typeof english> = {
  p2p_banking_intro:
    'Välj ett kopplat bankkonto i din annons, så lämnar vi över din krypto åt dig när banken har rapporterat betalningen. I dina andra annonser lämnar du själv över den.',
  p2p_banking_none: 'Du har inte kopplat något bankkonto än.',
  p2p_banking_no_invitation_message: 'Du kan inte koppla ett bankkonto än.',
  p2p_banking_not_found_title: 'Vi hittar inte bankkontot. Det kanske inte är kopplat längre.',

  // Before somebody goes to their bank
  p2p_banking_add_bank_notice: 'Välj din bank. Den frågar dig på sin egen sida. Du loggar bara in där, aldrig här.',
  p2p_banking_we_see: 'Vi ser betalningar som kommer in: belopp, tid, meddelande och avsändare.',
  p2p_banking_we_cannot: 'Vi kan inte skicka pengar, ändra något eller se ditt saldo.',
  p2p_banking_it_ends: 'Det upphör efter 90 dagar, eller när du vill.',
  // The name ends the phrase with no full stop after it, so "Bank A" gives "Fortsätt hos Bank A".
  p2p_banking_go_to_bank: ({ bankName }: Values<'bankName'>) => `Fortsätt hos ${bankName}`,
  p2p_banking_all_linked: 'Det finns ingen annan bank som du kan koppla just nu.',

  // How an account stands
  p2p_banking_verification_status: 'Status',
  p2p_banking_account_being_verification: 'Kontrolleras',
  p2p_banking_account_pending_verification: 'Väntar på ditt samtycke',
  p2p_banking_account_succeed_verification: 'Kopplat',
  p2p_banking_account_failed_verification: 'Inte kopplat',
  p2p_banking_consent_ended: 'Samtycket har upphört',
  p2p_banking_account_number: 'Kontonummer',
  p2p_banking_account_holder: 'Kontohavare',
  p2p_banking_consent_until: 'Ditt samtycke upphör',
  p2p_banking_not_answered: 'Din bank har inte meddelat oss än att du tillåter det. Fortsätt där, eller börja om.',
  p2p_banking_ended:
    'Ditt samtycke har upphört. Annonser som betalas till det här kontot är stängda tills du förnyar det.',
  // The date goes in exactly as given, so the caller has to format it for Swedish readers first. A
  // full stop follows it directly.
  p2p_banking_ends_soon: ({ date }: Values<'date'>) =>
    `Ditt samtycke upphör ${date}. Förnya det, så fortsätter vi att lämna över din krypto automatiskt.`,

  // What can be done with it
  p2p_banking_renew: 'Förnya samtycket',
  p2p_banking_withdraw: 'Återkalla samtycket',
  p2p_banking_remove: 'Ta bort kontot',
  p2p_banking_withdraw_effect:
    'Det här upphör genast. Annonser som betalas till kontot stängs, och i pågående affärer lämnar du själv över din krypto.',
  auto_bank_accounts_notice_deleting_success: 'Klart. Din bank meddelar oss inte längre om betalningar.',
  // Takes nodes and returns markup because the two values are set in bold, which a template string
  // could not do. The four asterisks are fixed text and the caller passes just the last digits:
  // 1234 shows as ****1234. The non-breaking spaces keep each bold value on the same line as the
  // word after it.
  auto_bank_accounts_notice_verify_success: ({
    bankName,
    last4DigitAccountNumber,
  }: Nodes<'bankName' | 'last4DigitAccountNumber'>) => (
    <VText>
      Ditt konto <VText bold>****{last4DigitAccountNumber}</VText>&nbsp;hos <VText bold>{bankName}</VText>&nbsp;är
      kopplat.
    </VText>
  ),
  // The explanation comes after the full stop, so it must be a complete sentence with its own
  // capital and punctuation.
  auto_bank_accounts_notice_verify_failed: ({
    bankName,
    statusExplanation,
  }: Nodes<'bankName' | 'statusExplanation'>) => (
    <VText>
      Det gick inte att koppla ditt konto hos <VText bold>{bankName}</VText>. {statusExplanation}
    </VText>
  ),
};
