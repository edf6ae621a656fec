/*
 * Holds the Persian wording for linking a bank account, so that coin can be delivered once the
 * bank reports a payment. The entries follow the life of a link: what the reader agrees to, how
 * the account stands, and renewing, withdrawing or removing it. Those with Values return strings,
 * while the two notices about a finished attempt take Nodes and return elements.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { VText } from '@/ui/markup';
import type { walletBanks as english } from '../en/walletBanks';

/** Bank accounts whose banks tell us of payments that come in. */
export const walletBanks: Translated<typeof english> = {
  p2p_banking_intro:
    'در آگهی‌تان حساب بانکی متصلی را انتخاب کنید تا همین که بانکش پرداخت را اعلام کرد، رمزارز را از طرف شما به خریدار تحویل دهیم. در آگهی‌های دیگرتان، رمزارز را خودتان تحویل می‌دهید.',
  p2p_banking_none: 'هنوز حساب بانکی متصل نکرده‌اید.',
  p2p_banking_no_invitation_message: 'هنوز نمی‌توانید حساب بانکی متصل کنید.',
  p2p_banking_not_found_title: 'این حساب بانکی را پیدا نکردیم. شاید دیگر متصل نباشد.',

  // Before somebody goes to their bank
  p2p_banking_add_bank_notice:
    'بانک خود را انتخاب کنید. بانک در صفحهٔ خودش از شما می‌پرسد. فقط آنجا وارد حساب بانکی شوید، هرگز اینجا.',
  p2p_banking_we_see: 'پول‌های ورودی را می‌بینیم: مبلغ، زمان، شرح و فرستنده.',
  p2p_banking_we_cannot: 'نمی‌توانیم پول بفرستیم، چیزی را تغییر دهیم یا موجودی شما را ببینیم.',
  p2p_banking_it_ends: 'پس از 90 روز تمام می‌شود، یا هر وقت که بخواهید.',
  p2p_banking_go_to_bank: ({ bankName }: Values<'bankName'>) => `ادامه در ${bankName}`,
  p2p_banking_all_linked: 'الان بانک دیگری نیست که بتوانید متصل کنید.',

  // How an account stands
  p2p_banking_verification_status: 'وضعیت',
  p2p_banking_account_being_verification: 'در حال بررسی',
  p2p_banking_account_pending_verification: 'در انتظار رضایت شما',
  p2p_banking_account_succeed_verification: 'متصل',
  p2p_banking_account_failed_verification: 'متصل نشد',
  p2p_banking_consent_ended: 'رضایت تمام شده',
  p2p_banking_account_number: 'شمارهٔ حساب',
  p2p_banking_account_holder: 'صاحب حساب',
  p2p_banking_consent_until: 'پایان رضایت شما',
  p2p_banking_not_answered: 'بانکتان هنوز به ما نگفته که اجازه داده‌اید. کار را آنجا ادامه دهید یا از نو شروع کنید.',
  p2p_banking_ended: 'رضایت شما تمام شده است. آگهی‌هایی که پولشان به این حساب می‌آید تا تمدید آن بسته است.',
  // No word such as "on" is put before the date, so the value itself has to fit between "your
  // consent" and "ends".
  p2p_banking_ends_soon: ({ date }: Values<'date'>) =>
    `رضایت شما ${date} تمام می‌شود. آن را تمدید کنید تا رمزارزتان را همچنان خودکار تحویل دهیم.`,

  // What can be done with it
  p2p_banking_renew: 'تمدید رضایت',
  p2p_banking_withdraw: 'پس گرفتن رضایت',
  p2p_banking_remove: 'حذف این حساب',
  p2p_banking_withdraw_effect:
    'این همان لحظه تمام می‌شود. آگهی‌هایی که پولشان به این حساب می‌آید بسته می‌شوند و رمزارز معامله‌های باز را خودتان تحویل می‌دهید.',
  auto_bank_accounts_notice_deleting_success: 'انجام شد. بانکتان دیگر پرداخت‌ها را به ما خبر نمی‌دهد.',
  // The four asterisks are part of the text, so the caller passes only the last digits: "1234"
  // shows as ****1234. The &nbsp; keeps the number and the verb after it on one line.
  auto_bank_accounts_notice_verify_success: ({
    bankName,
    last4DigitAccountNumber,
  }: Nodes<'bankName' | 'last4DigitAccountNumber'>) => (
    <VText>
      حساب <VText bold>{bankName}</VText> شما به شمارهٔ <VText bold>****{last4DigitAccountNumber}</VText>&nbsp;متصل شد.
    </VText>
  ),
  // The explanation follows a full stop, so it has to be a whole sentence with its own
  // punctuation. If it is empty, the notice still reads as complete.
  auto_bank_accounts_notice_verify_failed: ({
    bankName,
    statusExplanation,
  }: Nodes<'bankName' | 'statusExplanation'>) => (
    <VText>
      حساب <VText bold>{bankName}</VText> شما متصل نشد. {statusExplanation}
    </VText>
  ),
};
