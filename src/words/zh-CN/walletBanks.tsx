/*
 * Holds the Simplified Chinese words for linking a bank account, following the state of its
 * consent, and renewing or ending it. Most entries are fixed strings; the functions fill in a bank
 * name, a date or the end of an account number. The caller chooses the entry that matches the
 * account's state.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { VText } from '@/ui/markup';
import type { walletBanks as english } from '../en/walletBanks';

/** Bank accounts whose banks tell us of payments that come in. */
export const walletBanks: Translated<typeof english> = {
  p2p_banking_intro:
    '在您的广告中选择一个已绑定的银行账户，银行通知到账后，我们就替您把币转给买家。在其他广告中，由您自己把币转给买家。',
  p2p_banking_none: '您还没有绑定银行账户。',
  p2p_banking_no_invitation_message: '您暂时还不能绑定银行账户。',
  p2p_banking_not_found_title: '找不到此银行账户。它可能已经解除绑定。',

  // Before somebody goes to their bank
  p2p_banking_add_bank_notice: '请选择您的银行。银行会在自己的页面上询问您。您只在那里登录，绝不在这里登录。',
  p2p_banking_we_see: '我们能看到入账款项的金额、时间、附言和付款人。',
  p2p_banking_we_cannot: '我们不能转账，不能更改任何内容，也看不到您的余额。',
  p2p_banking_it_ends: '授权在 90 天后结束，您也可以随时终止。',
  // Meant for the step that leaves for the bank's own page, where the user signs in.
  p2p_banking_go_to_bank: ({ bankName }: Values<'bankName'>) => `前往 ${bankName} 继续`,
  p2p_banking_all_linked: '目前没有其他可以绑定的银行。',

  // How an account stands
  p2p_banking_verification_status: '状态',
  p2p_banking_account_being_verification: '核对中',
  p2p_banking_account_pending_verification: '等待您授权',
  p2p_banking_account_succeed_verification: '已绑定',
  p2p_banking_account_failed_verification: '未绑定',
  p2p_banking_consent_ended: '授权已结束',
  p2p_banking_account_number: '账号',
  p2p_banking_account_holder: '户名',
  p2p_banking_consent_until: '授权截止',
  p2p_banking_not_answered: '您的银行还没有告知我们您已同意。请在银行页面继续，或重新开始。',
  p2p_banking_ended: '您的授权已结束。续期之前，使用此账户收款的广告会关闭。',
  // Warns before the end; once the consent is over, p2p_banking_ended applies. date needs its
  // final display form.
  p2p_banking_ends_soon: ({ date }: Values<'date'>) => `您的授权将于 ${date} 结束。续期后，我们会继续自动替您放币。`,

  // What can be done with it
  p2p_banking_renew: '续期授权',
  p2p_banking_withdraw: '撤回授权',
  p2p_banking_remove: '移除此账户',
  p2p_banking_withdraw_effect: '授权会立即结束。使用此账户收款的广告会关闭，进行中的交易由您自己放币。',
  auto_bank_accounts_notice_deleting_success: '已完成。您的银行不再通知我们到账的款项。',
  // The four asterisks are fixed text, so pass only the last digits: 1234 shows “**** 1234”. A
  // full number would be displayed in full.
  auto_bank_accounts_notice_verify_success: ({
    bankName,
    last4DigitAccountNumber,
  }: Nodes<'bankName' | 'last4DigitAccountNumber'>) => (
    <VText>
      您的 <VText bold>{bankName}</VText> 账户 <VText bold>**** {last4DigitAccountNumber}</VText> 已绑定。
    </VText>
  ),
  // statusExplanation follows the full stop directly, so it should be a complete Chinese sentence
  // with its own punctuation.
  auto_bank_accounts_notice_verify_failed: ({
    bankName,
    statusExplanation,
  }: Nodes<'bankName' | 'statusExplanation'>) => (
    <VText>
      您的 <VText bold>{bankName}</VText> 账户绑定失败。{statusExplanation}
    </VText>
  ),
};
