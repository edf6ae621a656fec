/*
 * Gives the Traditional Chinese wording for linking a bank account, from the notice before the
 * user goes to the bank to the end of the consent and removal. Fixed sentences are plain strings,
 * while entries that need a value are functions that place it in the sentence. The linking results
 * return markup so that parts can be bold. The English table is imported as a type only, so it is
 * checked against at compile time and not loaded from here.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { VText } from '@/ui/markup';
import type { walletBanks as english } from '../en/walletBanks';

/** Bank accounts whose banks tell us of payments that come in. */
export const walletBanks: Translated<typeof english> = {
  p2p_banking_intro:
    '在您的廣告中選擇一個已綁定的銀行帳戶，銀行通知入帳後，我們就替您把幣轉給買家。在其他廣告中，由您自己把幣轉給買家。',
  p2p_banking_none: '您還沒有綁定銀行帳戶。',
  p2p_banking_no_invitation_message: '您目前還不能綁定銀行帳戶。',
  p2p_banking_not_found_title: '找不到此銀行帳戶。它可能已經解除綁定。',

  // Before somebody goes to their bank
  p2p_banking_add_bank_notice: '請選擇您的銀行。銀行會在自己的頁面上詢問您。您只在那裡登入，絕不在這裡登入。',
  p2p_banking_we_see: '我們能看到入帳款項的金額、時間、備註和付款人。',
  p2p_banking_we_cannot: '我們不能轉帳，不能變更任何內容，也看不到您的餘額。',
  p2p_banking_it_ends: '授權在 90 天後結束，您也可以隨時終止。',
  p2p_banking_go_to_bank: ({ bankName }: Values<'bankName'>) => `前往 ${bankName} 繼續`,
  p2p_banking_all_linked: '目前沒有其他可以綁定的銀行。',

  // How an account stands
  p2p_banking_verification_status: '狀態',
  p2p_banking_account_being_verification: '核對中',
  p2p_banking_account_pending_verification: '等待您授權',
  p2p_banking_account_succeed_verification: '已綁定',
  p2p_banking_account_failed_verification: '未綁定',
  p2p_banking_consent_ended: '授權已結束',
  p2p_banking_account_number: '帳號',
  p2p_banking_account_holder: '戶名',
  p2p_banking_consent_until: '授權截止',
  p2p_banking_not_answered: '您的銀行還沒有告知我們您已同意。請在銀行頁面繼續，或重新開始。',
  p2p_banking_ended: '您的授權已結束。延長之前，使用此帳戶收款的廣告會關閉。',
  // The date goes in exactly as given, so the caller has to format it for the reader first.
  p2p_banking_ends_soon: ({ date }: Values<'date'>) => `您的授權將於 ${date} 結束。延長後，我們會繼續自動替您放幣。`,

  // What can be done with it
  p2p_banking_renew: '延長授權',
  p2p_banking_withdraw: '撤回授權',
  p2p_banking_remove: '移除此帳戶',
  p2p_banking_withdraw_effect: '授權會立即結束。使用此帳戶收款的廣告會關閉，進行中的交易由您自己放幣。',
  auto_bank_accounts_notice_deleting_success: '已完成。您的銀行不再通知我們入帳的款項。',
  // The four asterisks are fixed text, so pass only the visible digits: 1234 shows as **** 1234.
  auto_bank_accounts_notice_verify_success: ({
    bankName,
    last4DigitAccountNumber,
  }: Nodes<'bankName' | 'last4DigitAccountNumber'>) => (
    <VText>
      您的 <VText bold>{bankName}</VText> 帳戶 <VText bold>**** {last4DigitAccountNumber}</VText> 已綁定。
    </VText>
  ),
  // The explanation comes straight after a full stop, so it has to be a complete sentence.
  auto_bank_accounts_notice_verify_failed: ({
    bankName,
    statusExplanation,
  }: Nodes<'bankName' | 'statusExplanation'>) => (
    <VText>
      您的 <VText bold>{bankName}</VText> 帳戶綁定失敗。{statusExplanation}
    </VText>
  ),
};
