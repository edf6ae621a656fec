/*
 * Supplies the Portuguese wording for linking a bank account to P2P adverts, so that coins are
 * handed over once the bank reports a payment. The texts follow the life of an authorization:
 * choosing a bank, waiting for consent, being linked, nearing the end, and renewal, withdrawal or
 * expiry. Entries are independent of each other; those with Nodes return elements so that bank
 * names can be set in bold.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { VText } from '@/ui/markup';
import type { walletBanks as english } from '../en/walletBanks';

export const walletBanks: Translated<typeof english> = {
  p2p_banking_intro:
    'Escolha uma conta bancária vinculada no seu anúncio, e entregamos suas criptos ao comprador por você assim que o banco dela informar o pagamento. Nos seus outros anúncios, é você quem entrega as criptos.',
  p2p_banking_none: 'Você ainda não vinculou uma conta bancária.',
  p2p_banking_no_invitation_message: 'Você ainda não pode vincular uma conta bancária.',
  p2p_banking_not_found_title: 'Não encontramos esta conta bancária. Talvez ela não esteja mais vinculada.',

  // Before somebody goes to their bank
  p2p_banking_add_bank_notice:
    'Escolha seu banco. Ele vai pedir sua autorização na página dele. Você só digita seus dados de acesso lá, nunca aqui.',
  p2p_banking_we_see: 'Vemos os pagamentos que entram: valor, horário, descrição e quem enviou.',
  p2p_banking_we_cannot: 'Não podemos enviar dinheiro, alterar nada nem ver seu saldo.',
  p2p_banking_it_ends: 'Termina depois de 90 dias ou quando você quiser.',
  // Marks the step to the bank's own page, the only place where p2p_banking_add_bank_notice tells
  // users to type their login details.
  p2p_banking_go_to_bank: ({ bankName }: Values<'bankName'>) => `Continuar no ${bankName}`,
  p2p_banking_all_linked: 'Não há outro banco que você possa vincular no momento.',

  // How an account stands
  p2p_banking_verification_status: 'Status',
  p2p_banking_account_being_verification: 'Em verificação',
  p2p_banking_account_pending_verification: 'Aguardando sua autorização',
  p2p_banking_account_succeed_verification: 'Vinculada',
  p2p_banking_account_failed_verification: 'Não vinculada',
  p2p_banking_consent_ended: 'Autorização encerrada',
  p2p_banking_account_number: 'Número da conta',
  p2p_banking_account_holder: 'Titular da conta',
  p2p_banking_consent_until: 'Sua autorização termina',
  p2p_banking_not_answered: 'Seu banco ainda não nos informou que você autorizou. Continue por lá ou comece de novo.',
  p2p_banking_ended: 'Sua autorização terminou. Os anúncios pagos nesta conta ficam fechados até você renová-la.',
  // For the time before consent runs out; afterwards p2p_banking_ended applies. The date follows
  // "em", so pass a calendar date, not a number of days left.
  p2p_banking_ends_soon: ({ date }: Values<'date'>) =>
    `Sua autorização termina em ${date}. Renove, e continuamos entregando suas criptos automaticamente.`,

  // What can be done with it
  p2p_banking_renew: 'Renovar autorização',
  p2p_banking_withdraw: 'Retirar autorização',
  p2p_banking_remove: 'Remover esta conta',
  p2p_banking_withdraw_effect:
    'Isto termina na hora. Os anúncios pagos nesta conta são fechados, e é você quem entrega as criptos das negociações abertas.',
  auto_bank_accounts_notice_deleting_success: 'Pronto. Seu banco não nos informa mais sobre pagamentos.',
  // The asterisks are literal text, so pass only the closing digits: 1234 shows as ****1234,
  // whereas a full account number would be displayed whole.
  auto_bank_accounts_notice_verify_success: ({
    bankName,
    last4DigitAccountNumber,
  }: Nodes<'bankName' | 'last4DigitAccountNumber'>) => (
    <VText>
      Sua conta <VText bold>{bankName}</VText>
      <VText bold>****{last4DigitAccountNumber}</VText>&nbsp;está vinculada.
    </VText>
  ),
  // The explanation follows a full stop, so it must be a complete sentence with its own capital
  // and punctuation.
  auto_bank_accounts_notice_verify_failed: ({
    bankName,
    statusExplanation,
  }: Nodes<'bankName' | 'statusExplanation'>) => (
    <VText>
      Não conseguimos vincular sua conta <VText bold>{bankName}</VText>. {statusExplanation}
    </VText>
  ),
};
