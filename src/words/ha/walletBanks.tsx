/*
 * Supplies the Hausa wording for linking a bank account that reports incoming payments. Fixed
 * texts are plain strings, while a text that carries a bank name or a date is a function the
 * caller runs with named values. Functions typed with Values return a finished string; those typed
 * with Nodes return JSX, so their slots can hold elements. The table keeps no state and runs from
 * linking, through how an account stands, to renewing or withdrawing consent.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { VText } from '@/ui/markup';
import type { walletBanks as english } from '../en/walletBanks';

/** Bank accounts whose banks tell us of payments that come in. */
export const walletBanks: Translated<typeof english> = {
  p2p_banking_intro:
    'A tallanku, ku zaɓi account ɗin banki da kuka haɗa. Da zarar bankin ya sanar da mu cewa an biya, za mu miƙa coin ɗinku a madadinku. A sauran tallanku, ku ne za ku miƙa coin ɗin da kanku.',
  p2p_banking_none: 'Ba ku haɗa account ɗin banki ba tukuna.',
  p2p_banking_no_invitation_message: 'Ba za ku iya haɗa account ɗin banki ba tukuna.',
  p2p_banking_not_found_title: 'Ba mu ga wannan account ɗin banki ba. Wataƙila ba a haɗe yake ba yanzu.',

  // Before somebody goes to their bank
  p2p_banking_add_bank_notice:
    'Ku zaɓi bankinku. Zai tambaye ku a shafinsa. A can kawai za ku shiga account ɗinku na banki, ba a nan ba.',
  p2p_banking_we_see: 'Muna ganin kuɗin da suke shigowa: adadi, lokaci, bayanin transfer da wanda ya tura.',
  p2p_banking_we_cannot: 'Ba ma iya tura kuɗi, ko canja wani abu, ko ganin balance ɗinku.',
  p2p_banking_it_ends: 'Yana ƙarewa bayan kwana 90, ko duk lokacin da kuke so.',
  // The name closes the label and no full stop is added: 'Banki A' gives "Ci gaba a Banki A".
  p2p_banking_go_to_bank: ({ bankName }: Values<'bankName'>) => `Ci gaba a ${bankName}`,
  p2p_banking_all_linked: 'Babu wani banki kuma da za ku iya haɗawa yanzu.',

  // How an account stands
  p2p_banking_verification_status: 'Matsayi',
  p2p_banking_account_being_verification: 'Ana dubawa',
  p2p_banking_account_pending_verification: 'Ana jiran izininku',
  p2p_banking_account_succeed_verification: 'An haɗa',
  p2p_banking_account_failed_verification: 'Ba a haɗa ba',
  p2p_banking_consent_ended: 'Izini ya ƙare',
  p2p_banking_account_number: 'Lambar account',
  p2p_banking_account_holder: 'Mai account',
  p2p_banking_consent_until: 'Izininku zai ƙare',
  p2p_banking_not_answered:
    'Bankinku bai gaya mana cewa kun ba da izini ba tukuna. Ku ci gaba a can, ko ku sake farawa.',
  p2p_banking_ended: 'Izininku ya ƙare. An rufe tallan da ake biya a wannan account sai kun sabunta izinin.',
  // Pass the date already written for the reader, because a template literal turns a raw Date into
  // JavaScript's long English form. This text is for consent that still runs; p2p_banking_ended
  // speaks once it is over.
  p2p_banking_ends_soon: ({ date }: Values<'date'>) =>
    `Izininku zai ƙare ranar ${date}. Ku sabunta shi, mu ci gaba da miƙa coin ɗinku kai tsaye.`,

  // What can be done with it
  p2p_banking_renew: 'Sabunta izini',
  p2p_banking_withdraw: 'Janye izini',
  p2p_banking_remove: 'Cire wannan account',
  p2p_banking_withdraw_effect:
    'Wannan zai ƙare nan take. Za a rufe tallan da ake biya a wannan account, kuma ku ne za ku miƙa wa masu saye coin na cinikin da ake yi.',
  auto_bank_accounts_notice_deleting_success: 'An gama. Bankinku ba zai ƙara gaya mana kuɗin da suke shigowa ba.',
  // The four asterisks belong to the text, so pass the bare digits: 1234 shows as ****1234. A
  // number that is already masked would show the mask twice.
  auto_bank_accounts_notice_verify_success: ({
    bankName,
    last4DigitAccountNumber,
  }: Nodes<'bankName' | 'last4DigitAccountNumber'>) => (
    <VText>
      An haɗa account ɗinku na <VText bold>{bankName}</VText> <VText bold>****{last4DigitAccountNumber}</VText>.
    </VText>
  ),
  // statusExplanation lands after the full stop, so it has to be a whole sentence with its own
  // punctuation.
  auto_bank_accounts_notice_verify_failed: ({
    bankName,
    statusExplanation,
  }: Nodes<'bankName' | 'statusExplanation'>) => (
    <VText>
      Mun kasa haɗa account ɗinku na <VText bold>{bankName}</VText>. {statusExplanation}
    </VText>
  ),
};
