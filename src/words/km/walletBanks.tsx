/*
 * Supplies Khmer wording for linking a bank account, following the consent given at the bank, and
 * renewing or withdrawing it. Fixed sentences are plain strings, while entries with gaps are
 * functions that the caller runs with the missing pieces. Functions taking Values build strings,
 * and those taking Nodes return JSX, so a caller must be ready to render either. The English table
 * is imported as a type, so it shapes this object at compile time without being loaded from here.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { VText } from '@/ui/markup';
import type { walletBanks as english } from '../en/walletBanks';

/** Bank accounts whose banks tell us of payments that come in. */
export const walletBanks: Translated<typeof english> = {
  p2p_banking_intro:
    'ក្នុងប្រកាសរបស់អ្នក សូមជ្រើសរើសគណនីធនាគារដែលបានភ្ជាប់ ហើយយើងប្រគល់កាក់ជំនួសអ្នក ពេលធនាគារនោះប្រាប់ថាប្រាក់បានចូល។ សម្រាប់ប្រកាសផ្សេងទៀត អ្នកត្រូវប្រគល់កាក់ដោយខ្លួនឯង។',
  p2p_banking_none: 'អ្នកមិនទាន់បានភ្ជាប់គណនីធនាគារទេ។',
  p2p_banking_no_invitation_message: 'អ្នកមិនទាន់អាចភ្ជាប់គណនីធនាគារបានទេ។',
  p2p_banking_not_found_title: 'រកគណនីធនាគារនេះមិនឃើញទេ។ វាប្រហែលជាលែងបានភ្ជាប់ហើយ។',

  // Before somebody goes to their bank
  p2p_banking_add_bank_notice:
    'ជ្រើសរើសធនាគាររបស់អ្នក។ ធនាគារនឹងសួរអ្នកលើទំព័ររបស់ខ្លួន។ អ្នកចូលគណនីធនាគារតែនៅទីនោះប៉ុណ្ណោះ មិនមែននៅទីនេះទេ។',
  p2p_banking_we_see: 'យើងឃើញប្រាក់ដែលចូល៖ ចំនួន ពេលវេលា កំណត់សម្គាល់ និងអ្នកផ្ទេរ។',
  p2p_banking_we_cannot: 'យើងមិនអាចផ្ទេរប្រាក់ កែអ្វី ឬមើលសមតុល្យរបស់អ្នកបានទេ។',
  p2p_banking_it_ends: 'វាចប់ក្រោយ 90 ថ្ងៃ ឬពេលណាក៏បានដែលអ្នកចង់។',
  // The bank's name comes last, so "Bank A" gives "បន្តនៅ Bank A".
  p2p_banking_go_to_bank: ({ bankName }: Values<'bankName'>) => `បន្តនៅ ${bankName}`,
  p2p_banking_all_linked: 'ឥឡូវគ្មានធនាគារផ្សេងដែលអ្នកអាចភ្ជាប់បានទេ។',

  // How an account stands
  p2p_banking_verification_status: 'ស្ថានភាព',
  p2p_banking_account_being_verification: 'កំពុងពិនិត្យ',
  p2p_banking_account_pending_verification: 'កំពុងរង់ចាំការយល់ព្រមរបស់អ្នក',
  p2p_banking_account_succeed_verification: 'បានភ្ជាប់',
  p2p_banking_account_failed_verification: 'មិនបានភ្ជាប់',
  p2p_banking_consent_ended: 'ការយល់ព្រមផុតកំណត់',
  p2p_banking_account_number: 'លេខគណនី',
  p2p_banking_account_holder: 'ម្ចាស់គណនី',
  p2p_banking_consent_until: 'ការយល់ព្រមរបស់អ្នកផុតកំណត់',
  p2p_banking_not_answered: 'ធនាគាររបស់អ្នកមិនទាន់ប្រាប់យើងថាអ្នកអនុញ្ញាតទេ។ សូមបន្តនៅទីនោះ ឬចាប់ផ្ដើមឡើងវិញ។',
  p2p_banking_ended: 'ការយល់ព្រមរបស់អ្នកផុតកំណត់ហើយ។ ប្រកាសដែលទទួលប្រាក់ចូលគណនីនេះត្រូវបានបិទ រហូតដល់អ្នកបន្តការយល់ព្រម។',
  // The date goes in exactly as passed and the Khmer full stop follows it directly, so it must
  // arrive already formatted for the reader.
  p2p_banking_ends_soon: ({ date }: Values<'date'>) =>
    `ការយល់ព្រមរបស់អ្នកផុតកំណត់នៅ ${date}។ សូមបន្តវា ហើយយើងនៅតែប្រគល់កាក់ជំនួសអ្នកដោយស្វ័យប្រវត្តិ។`,

  // What can be done with it
  p2p_banking_renew: 'បន្តការយល់ព្រម',
  p2p_banking_withdraw: 'ដកការយល់ព្រម',
  p2p_banking_remove: 'ដកគណនីនេះចេញ',
  p2p_banking_withdraw_effect: 'វាចប់ភ្លាមៗ។ ប្រកាសដែលទទួលប្រាក់ចូលគណនីនេះត្រូវបានបិទ ហើយអ្នកត្រូវប្រគល់កាក់នៃការជួញដូរដែលនៅបើកដោយខ្លួនឯង។',
  auto_bank_accounts_notice_deleting_success: 'រួចរាល់។ ធនាគាររបស់អ្នកលែងប្រាប់យើងអំពីប្រាក់ចូលហើយ។',
  // The four asterisks are literal text and nothing is cut here: passing 6789 shows ****6789, but
  // passing a whole account number would show all of it. The no-break space keeps the number on
  // one line with the word after it.
  auto_bank_accounts_notice_verify_success: ({
    bankName,
    last4DigitAccountNumber,
  }: Nodes<'bankName' | 'last4DigitAccountNumber'>) => (
    <VText>
      គណនី <VText bold>{bankName}</VText> លេខ <VText bold>****{last4DigitAccountNumber}</VText>&nbsp;របស់អ្នកបានភ្ជាប់ហើយ។
    </VText>
  ),
  // The explanation follows a finished sentence, so it has to read as a sentence of its own, with
  // its own full stop.
  auto_bank_accounts_notice_verify_failed: ({
    bankName,
    statusExplanation,
  }: Nodes<'bankName' | 'statusExplanation'>) => (
    <VText>
      មិនអាចភ្ជាប់គណនី <VText bold>{bankName}</VText> របស់អ្នកបានទេ។ {statusExplanation}
    </VText>
  ),
};
