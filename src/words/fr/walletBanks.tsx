/*
 * Supplies the French wording for linking a bank account: asking for the bank's consent, showing
 * how the link stands, and renewing, withdrawing or removing it. Fixed sentences are plain
 * strings, while wording with a value inside is a function that takes named arguments and returns
 * a string or markup. The table keeps no state and makes no choice: the code that reads it picks
 * the entry that fits the account.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { VText } from '@/ui/markup';
import type { walletBanks as english } from '../en/walletBanks';

/**
 * The annotation checks this object against a type built from the English table, so keys and
 * argument names have to change together with that table. The English module is imported as a type
 * only and adds nothing at run time.
 */
export const walletBanks: Translated<typeof english> = {
  p2p_banking_intro:
    "Dans votre annonce, choisissez un compte bancaire associé : dès que la banque nous informe du paiement, nous remettons vos cryptos à l'acheteur. Pour vos autres annonces, vous les remettez vous-même.",
  p2p_banking_none: "Vous n'avez pas encore associé de compte bancaire.",
  p2p_banking_no_invitation_message: 'Vous ne pouvez pas encore associer de compte bancaire.',
  p2p_banking_not_found_title: "Compte bancaire introuvable. Il n'est peut-être plus associé.",

  // Before somebody goes to their bank
  p2p_banking_add_bank_notice:
    'Choisissez votre banque. Elle vous demandera votre accord sur sa propre page. Connectez-vous uniquement là-bas, jamais ici.',
  p2p_banking_we_see: 'Nous voyons les paiements reçus : montant, heure, motif et expéditeur.',
  p2p_banking_we_cannot: "Nous ne pouvons ni envoyer d'argent, ni modifier quoi que ce soit, ni voir votre solde.",
  p2p_banking_it_ends: 'Cela prend fin après 90 jours, ou quand vous le voulez.',
  p2p_banking_go_to_bank: ({ bankName }: Values<'bankName'>) => `Continuer chez ${bankName}`,
  p2p_banking_all_linked: "Il n'y a pas d'autre banque à associer pour le moment.",

  // How an account stands
  p2p_banking_verification_status: 'État',
  p2p_banking_account_being_verification: 'Vérification en cours',
  p2p_banking_account_pending_verification: 'En attente de votre accord',
  p2p_banking_account_succeed_verification: 'Associé',
  p2p_banking_account_failed_verification: 'Non associé',
  p2p_banking_consent_ended: 'Accord terminé',
  p2p_banking_account_number: 'Numéro de compte',
  p2p_banking_account_holder: 'Titulaire du compte',
  p2p_banking_consent_until: 'Votre accord prend fin le',
  p2p_banking_not_answered:
    'Votre banque ne nous a pas encore transmis votre accord. Continuez sur sa page, ou recommencez.',
  p2p_banking_ended:
    "Votre accord a pris fin. Les annonces payées sur ce compte sont fermées jusqu'à ce que vous le renouveliez.",
  // The date sits between "le" and a full stop, so it should read like "3 mai", with no article or
  // closing stop of its own.
  p2p_banking_ends_soon: ({ date }: Values<'date'>) =>
    `Votre accord prend fin le ${date}. Renouvelez-le, et nous continuerons à remettre vos cryptos aux acheteurs automatiquement.`,

  // What can be done with it
  p2p_banking_renew: "Renouveler l'accord",
  p2p_banking_withdraw: "Retirer l'accord",
  p2p_banking_remove: 'Supprimer ce compte',
  p2p_banking_withdraw_effect:
    "L'accord prend fin tout de suite. Les annonces payées sur ce compte se ferment, et vous remettez vous-même les cryptos des transactions ouvertes.",
  auto_bank_accounts_notice_deleting_success: "C'est fait. Votre banque ne nous informe plus des paiements reçus.",
  // The four asterisks are fixed text and only the last digits are passed in, so 1234 shows as
  // ****1234. The no-break space keeps "est" on the same line as the number.
  auto_bank_accounts_notice_verify_success: ({
    bankName,
    last4DigitAccountNumber,
  }: Nodes<'bankName' | 'last4DigitAccountNumber'>) => (
    <VText>
      Votre compte <VText bold>{bankName}</VText>
      <VText bold>****{last4DigitAccountNumber}</VText>&nbsp;est associé.
    </VText>
  ),
  // The explanation comes after a full stop, so it has to be a whole sentence with its own
  // punctuation.
  auto_bank_accounts_notice_verify_failed: ({
    bankName,
    statusExplanation,
  }: Nodes<'bankName' | 'statusExplanation'>) => (
    <VText>
      Nous n'avons pas pu associer votre compte <VText bold>{bankName}</VText>. {statusExplanation}
    </VText>
  ),
};
