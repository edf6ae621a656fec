/*
 * Maps text keys to the Italian wording for linking a bank account, from choosing a bank through
 * consent to renewal, withdrawal and removal. Fixed texts are plain strings, while entries that
 * need a bank name, a date or an explanation are functions the caller invokes with named values.
 * Nothing is decided here: the caller picks the key that fits the state of the account. The
 * English table is imported as a type, so it adds no code at run time.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { VText } from '@/ui/markup';
import type { walletBanks as english } from '../en/walletBanks';

/** Bank accounts whose banks tell us of payments that come in. */
export const walletBanks: Translated<typeof english> = {
  p2p_banking_intro:
    "Nel tuo annuncio, scegli un conto bancario collegato: appena la banca ci segnala il pagamento, consegniamo noi le tue cripto all'acquirente. Per gli altri tuoi annunci, le consegni tu.",
  p2p_banking_none: 'Non hai ancora collegato un conto bancario.',
  p2p_banking_no_invitation_message: 'Non puoi ancora collegare un conto bancario.',
  p2p_banking_not_found_title: 'Non troviamo questo conto bancario. Forse non è più collegato.',

  // Before somebody goes to their bank
  p2p_banking_add_bank_notice:
    'Scegli la tua banca. Ti chiederà il consenso sulla sua pagina. Accedi solo lì, mai qui.',
  p2p_banking_we_see: 'Vediamo i pagamenti in arrivo: importo, ora, causale e chi li ha inviati.',
  p2p_banking_we_cannot: 'Non possiamo inviare soldi, cambiare nulla né vedere il tuo saldo.',
  p2p_banking_it_ends: 'Finisce dopo 90 giorni, o quando vuoi tu.',
  // The name is used exactly as passed, after "su" with no article, so it should be the bare name
  // of the bank.
  p2p_banking_go_to_bank: ({ bankName }: Values<'bankName'>) => `Continua su ${bankName}`,
  p2p_banking_all_linked: "Al momento non c'è nessun'altra banca che puoi collegare.",

  // How an account stands
  p2p_banking_verification_status: 'Stato',
  p2p_banking_account_being_verification: 'In verifica',
  p2p_banking_account_pending_verification: 'In attesa del tuo consenso',
  p2p_banking_account_succeed_verification: 'Collegato',
  p2p_banking_account_failed_verification: 'Non collegato',
  p2p_banking_consent_ended: 'Consenso scaduto',
  p2p_banking_account_number: 'Numero di conto',
  p2p_banking_account_holder: 'Intestatario',
  p2p_banking_consent_until: 'Il tuo consenso scade',
  p2p_banking_not_answered:
    'La tua banca non ci ha ancora detto che dai il consenso. Continua sulla sua pagina, o ricomincia.',
  p2p_banking_ended: 'Il tuo consenso è scaduto. Gli annunci pagati su questo conto sono chiusi finché non lo rinnovi.',
  // The date stands after a colon, so no article has to agree with it: Italian needs "l'8 marzo"
  // but "il 9 marzo". It must arrive already formatted for Italian readers.
  p2p_banking_ends_soon: ({ date }: Values<'date'>) =>
    `Scadenza del tuo consenso: ${date}. Rinnovalo, e continueremo a consegnare le tue cripto automaticamente.`,

  // What can be done with it
  p2p_banking_renew: 'Rinnova il consenso',
  p2p_banking_withdraw: 'Revoca il consenso',
  p2p_banking_remove: 'Rimuovi questo conto',
  p2p_banking_withdraw_effect:
    'Finisce subito. Gli annunci pagati su questo conto si chiudono, e le cripto degli scambi aperti le consegni tu.',
  auto_bank_accounts_notice_deleting_success: 'Fatto. La tua banca non ci segnala più i pagamenti.',
  // The asterisks are literal text and nothing is cut off here, so the caller must pass just the
  // final digits: "1234" shows as "****1234".
  auto_bank_accounts_notice_verify_success: ({
    bankName,
    last4DigitAccountNumber,
  }: Nodes<'bankName' | 'last4DigitAccountNumber'>) => (
    <VText>
      Il tuo conto <VText bold>{bankName}</VText>
      <VText bold>****{last4DigitAccountNumber}</VText>&nbsp;è collegato.
    </VText>
  ),
  // The full stop after the bank name closes the first sentence, so statusExplanation has to be a
  // complete sentence with its own punctuation.
  auto_bank_accounts_notice_verify_failed: ({
    bankName,
    statusExplanation,
  }: Nodes<'bankName' | 'statusExplanation'>) => (
    <VText>
      Non siamo riusciti a collegare il tuo conto <VText bold>{bankName}</VText>. {statusExplanation}
    </VText>
  ),
};
