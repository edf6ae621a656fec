/*
 * Holds the Spanish wording for linking a bank account, so that an ad can hand over crypto once
 * the bank reports the payment. Entries are plain strings, functions that put values into a
 * template string, or functions that return markup with bold parts. Nothing runs on load and no
 * state is kept: a caller picks a key and, for a function entry, passes its named values. The
 * English table is imported as a type, so it shapes this object without being loaded at runtime.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { VText } from '@/ui/markup';
import type { walletBanks as english } from '../en/walletBanks';

export const walletBanks: Translated<typeof english> = {
  p2p_banking_intro:
    'Elige una cuenta bancaria vinculada en tu anuncio y entregaremos tus criptos por ti cuando el banco informe el pago. En tus otros anuncios, las entregas tú.',
  p2p_banking_none: 'Todavía no has vinculado una cuenta bancaria.',
  p2p_banking_no_invitation_message: 'Todavía no puedes vincular una cuenta bancaria.',
  p2p_banking_not_found_title: 'No encontramos esta cuenta bancaria. Puede que ya no esté vinculada.',

  // Before somebody goes to their bank
  p2p_banking_add_bank_notice:
    'Elige tu banco. Te pedirá autorización en su propia página. Solo inicias sesión allí, nunca aquí.',
  p2p_banking_we_see: 'Vemos los pagos que entran: monto, hora, concepto y quién los envía.',
  p2p_banking_we_cannot: 'No podemos enviar dinero, cambiar nada ni ver tu saldo.',
  p2p_banking_it_ends: 'Termina a los 90 días o cuando quieras.',
  // The bank name is joined into a string, so it has to arrive as text and not as an element.
  p2p_banking_go_to_bank: ({ bankName }: Values<'bankName'>) => `Continuar en ${bankName}`,
  p2p_banking_all_linked: 'Por ahora no hay otro banco que puedas vincular.',

  // How an account stands
  p2p_banking_verification_status: 'Estado',
  p2p_banking_account_being_verification: 'En revisión',
  p2p_banking_account_pending_verification: 'Falta tu autorización',
  p2p_banking_account_succeed_verification: 'Vinculada',
  p2p_banking_account_failed_verification: 'No vinculada',
  p2p_banking_consent_ended: 'Autorización terminada',
  p2p_banking_account_number: 'Número de cuenta',
  p2p_banking_account_holder: 'Titular de la cuenta',
  p2p_banking_consent_until: 'Tu autorización termina',
  p2p_banking_not_answered: 'Tu banco todavía no nos ha dicho que lo autorizas. Continúa allí o empieza de nuevo.',
  p2p_banking_ended:
    'Tu autorización terminó. Los anuncios que se pagan a esta cuenta están cerrados hasta que la renueves.',
  // The date lands unchanged after "el", so the caller formats it for Spanish readers first.
  p2p_banking_ends_soon: ({ date }: Values<'date'>) =>
    `Tu autorización termina el ${date}. Renuévala y seguiremos entregando tus criptos automáticamente.`,

  // What can be done with it
  p2p_banking_renew: 'Renovar autorización',
  p2p_banking_withdraw: 'Revocar autorización',
  p2p_banking_remove: 'Quitar esta cuenta',
  p2p_banking_withdraw_effect:
    'Esto termina de inmediato. Los anuncios que se pagan a esta cuenta se cierran, y tendrás que entregar tú las criptos de las operaciones abiertas.',
  auto_bank_accounts_notice_deleting_success: 'Listo. Tu banco ya no nos avisa de los pagos.',
  // The mask is typed here and the caller supplies the digits: 1234 shows as ****1234. A full
  // account number passed in would be printed in full.
  auto_bank_accounts_notice_verify_success: ({
    bankName,
    last4DigitAccountNumber,
  }: Nodes<'bankName' | 'last4DigitAccountNumber'>) => (
    <VText>
      Tu cuenta bancaria <VText bold>{bankName}</VText>
      <VText bold>****{last4DigitAccountNumber}</VText> está vinculada.
    </VText>
  ),
  // The full stop after the bank name ends the first sentence, so the explanation has to be a
  // complete sentence with its own punctuation.
  auto_bank_accounts_notice_verify_failed: ({
    bankName,
    statusExplanation,
  }: Nodes<'bankName' | 'statusExplanation'>) => (
    <VText>
      No pudimos vincular tu cuenta de <VText bold>{bankName}</VText>. {statusExplanation}
    </VText>
  ),
};
