/*
 * Holds the Japanese wording for linking a bank account, from choosing the bank and giving consent
 * to renewing, withdrawing or removing it. The texts rest on one rule: while consent lasts, a
 * payment reported by the bank lets coins go to the buyer automatically, and once it ends, offers
 * paid into that account pause. Most entries are fixed strings; the two results of linking return
 * markup, because bank names stand in bold there.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { VText } from '@/ui/markup';
import type { walletBanks as english } from '../en/walletBanks';

/** Bank accounts whose banks tell us of payments that come in. */
export const walletBanks: Translated<typeof english> = {
  p2p_banking_intro:
    'オファーで、連携済みの銀行口座を選んでおくと、その銀行が入金を知らせたときに、Vantorixが代わりにコインを買い手に渡します。ほかのオファーでは、ご自身でコインを渡します。',
  p2p_banking_none: '連携した銀行口座はまだありません。',
  p2p_banking_no_invitation_message: 'まだ銀行口座を連携できません。',
  p2p_banking_not_found_title: 'この銀行口座が見つかりません。すでに連携が終わっている可能性があります。',

  // Before somebody goes to their bank
  p2p_banking_add_bank_notice:
    '銀行を選んでください。手続きは銀行のページで行います。ログインするのはそのページだけで、ここではありません。',
  p2p_banking_we_see: 'Vantorixが見るのは、入金の金額、時刻、メッセージ、送金者です。',
  p2p_banking_we_cannot: 'Vantorixは、送金や変更をすることも、残高を見ることもできません。',
  p2p_banking_it_ends: '90日後に終了します。いつでも終了できます。',
  p2p_banking_go_to_bank: ({ bankName }: Values<'bankName'>) => `${bankName}で続ける`,
  p2p_banking_all_linked: '現在、ほかに連携できる銀行はありません。',

  // How an account stands
  p2p_banking_verification_status: '状況',
  p2p_banking_account_being_verification: '確認中',
  p2p_banking_account_pending_verification: 'お客様の同意待ち',
  p2p_banking_account_succeed_verification: '連携済み',
  p2p_banking_account_failed_verification: '連携されていません',
  p2p_banking_consent_ended: '同意の期限切れ',
  p2p_banking_account_number: '口座番号',
  p2p_banking_account_holder: '口座名義',
  p2p_banking_consent_until: '同意の期限',
  p2p_banking_not_answered:
    '銀行から、同意の連絡がまだ届いていません。銀行のページで続けるか、最初からやり直してください。',
  p2p_banking_ended: '同意の期限が切れました。更新するまで、この口座で受け取るオファーは受け付けを停止します。',
  // date is the last day of consent and is followed directly by です, so it needs no closing words
  // of its own. The sentence after it tells what renewing preserves, the automatic release of
  // coins.
  p2p_banking_ends_soon: ({ date }: Values<'date'>) =>
    `同意の期限は${date}です。更新すると、引き続きコインを自動的に買い手に渡せます。`,

  // What can be done with it
  p2p_banking_renew: '同意を更新',
  p2p_banking_withdraw: '同意を取り消す',
  p2p_banking_remove: 'この口座を外す',
  p2p_banking_withdraw_effect:
    'すぐに終了します。この口座で受け取るオファーは受け付けを停止し、進行中の取引のコインはご自身で渡すことになります。',
  auto_bank_accounts_notice_deleting_success: '完了しました。今後、銀行からVantorixに入金の連絡は届きません。',
  // The four asterisks are literal text, so pass only the last digits: 1234 shows as ****1234. A
  // full account number would be printed whole behind them.
  auto_bank_accounts_notice_verify_success: ({
    bankName,
    last4DigitAccountNumber,
  }: Nodes<'bankName' | 'last4DigitAccountNumber'>) => (
    <VText>
      <VText bold>{bankName}</VText> の口座 <VText bold>****{last4DigitAccountNumber}</VText>&nbsp;を連携しました。
    </VText>
  ),
  // statusExplanation comes after a finished sentence, so it should be a complete sentence itself.
  // If it renders nothing, the message still reads correctly.
  auto_bank_accounts_notice_verify_failed: ({
    bankName,
    statusExplanation,
  }: Nodes<'bankName' | 'statusExplanation'>) => (
    <VText>
      <VText bold>{bankName}</VText> の口座を連携できませんでした。{statusExplanation}
    </VText>
  ),
};
