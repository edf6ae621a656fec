/*
 * Holds the Persian wording for a country's money in the wallet: ordering, paying and proving a
 * deposit, withdrawing to a bank, and the agents who help others do both. A deposit is described
 * by two sets of entries, a title for its state and a sentence on what happens next, so a new
 * state needs wording in both. Values entries return strings. Nodes entries, and the functions
 * without arguments, build elements from VText and the list tags when called. Some texts state
 * limits, fees or periods outright, and these have to be edited here when the rules change.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { Li, Ul, VText } from '@/ui/markup';
import type { walletMoney as english } from '../en/walletMoney';

/** The wallet for a country's money: what goes in, what comes out, and who helps with both. */
export const walletMoney: Translated<typeof english> = {
  // Depositing and withdrawing a country's money
  deposit_currency: ({ currency }: Values<'currency'>) => `واریز ${currency}`,
  // A choice for people whose bank isn't the one named. It makes sense only next to an option for
  // that bank.
  deposit_other_bank: ({ bankName }: Values<'bankName'>) => `بانکی غیر از ${bankName}`,
  // Begins with "instead", so it needs a message before it saying why the first amount won't do.
  // The amount carries its own unit.
  fiat_deposit_amount_suggested: ({ suggest_amount }: Values<'suggest_amount'>) =>
    `به جای آن ${suggest_amount} واریز کنید.`,
  // States outright that no fee is taken, so it fits only a currency for which that is true. The
  // rupee warning further down names a cost for each deposit, and the two would contradict each
  // other on one screen. The bank's own fee is kept apart, as something that may still be charged.
  fiat_deposit_fee_notice: ({ currency }: Values<'currency'>) =>
    `واریز ${currency} رایگان است: Vantorix برای واریز ${currency} کارمزد نمی‌گیرد. شاید بانکتان برای انتقال کارمزد کمی بگیرد.`,
  // The withdrawal twin, with the same promise of no fee. Where a withdrawal does cost something,
  // fiat_withdrawal_costs is the text to show.
  fiat_withdrawal_fee_notice: ({ currency }: Values<'currency'>) =>
    `برداشت ${currency} رایگان است: Vantorix برای برداشت ${currency} کارمزد نمی‌گیرد. شاید بانکتان برای انتقال کارمزد کمی بگیرد.`,
  // The fee comes out of the amount and isn't added to it: with a fee of 10, a withdrawal of 500
  // brings 490 to the bank. The fee has to be passed with its currency.
  fiat_withdrawal_costs: ({ fee }: Values<'fee'>) => `هزینهٔ برداشت ${fee} است. آن را از مبلغ کم می‌کنیم.`,
  // Takes no values but is still a function, so the element is built when it is asked for and not
  // when the table loads. JSX folds the line breaks of the source into spaces, so {'\n'} is what
  // starts a new line before the part about other people's accounts. The 2 months before money is
  // returned are also written in in_virtual_deposit_warning; keep the two alike.
  fiat_deposit_recommendation: () => (
    <VText>
      هر روز هزاران واریز به ما می‌رسد. دقیقاً همان مبلغ را با دقیقاً همان شرح انتقالی که نشان داده شده بفرستید تا بتوانیم
      پول شما را به حسابتان بنشانیم. یک اشتباه ممکن است به قیمت پولتان تمام شود.{'\n'}پولی که از حساب بانکی کس دیگری
      بیاید بررسی بیشتری لازم دارد. اگر نتوانیم واریزی را تأیید کنیم، پس از 2 ماه آن را پس می‌دهیم.
    </VText>
  ),
  exactly_transfer_displaying_amount: 'دقیقاً همان مبلغی را که می‌بینید انتقال دهید',
  // Goes on where the words above end.
  accurately_to_digits: ({ number_of_digits }: Values<'number_of_digits'>) => `تا ${number_of_digits} رقم آخر`,
  transaction_not_success_due_to_not_exact_fiat_amount:
    'مبلغ دقیق را با همهٔ رقم‌های خردش انتقال دهید تا بتوانیم واریز شما را به‌موقع انجام دهیم.',
  // Just the word for "automatically" is bold. The promise depends on the money arriving within
  // the set time, and the sentence says so first.
  fiat_deposit_trade_pre_completion_message: () => (
    <VText>
      همین که پول در مهلت تعیین‌شده به حساب بانکی برسد، معاملهٔ شما <VText bold>خودکار</VText> انجام می‌شود.
    </VText>
  ),
  // Only for Indian rupees: IMPS, NEFT and RTGS are Indian transfer systems, and the amounts are
  // written out in INR. The minimum of 200 and the cost of 10 rupees are fixed text with no gaps,
  // so a changed limit or fee won't show until it is edited here. By these rules somebody who
  // deposits the minimum of 200 bears a cost of 10 for it.
  in_virtual_deposit_warning: () => (
    <VText>
      <Ul>
        <Li>فقط با IMPS، NEFT یا RTGS به حساب بانکی زیر بپردازید.</Li>
        <Li>از حساب بانکی کس دیگری واریز نکنید. اگر نتوانیم واریزی را تأیید کنیم، پس از 2 ماه آن را پس می‌دهیم.</Li>
        <Li>دست‌کم 200 INR واریز یا برداشت کنید.</Li>
        <Li>هر واریز یا برداشت 10 روپیه هزینه دارد.</Li>
      </Ul>
    </VText>
  ),
  // Despite its name, address is shown as an account number, and content as the transfer note.
  // Both are nodes set in bold. They must be exactly what the reader is to type, because the
  // sentence makes automatic confirmation depend on the note being copied unchanged.
  dont_change_prefill_memo: ({ address, content }: Nodes<'address' | 'content'>) => (
    <VText>
      به حساب شمارهٔ <VText bold>{address}</VText> و دقیقاً با شرح <VText bold>{content}</VText> انتقال دهید تا واریزتان
      را خودکار تأیید کنیم.
    </VText>
  ),
  // Returns two paragraphs in a fragment, with no single VText around them, so the spacing between
  // the steps is up to whatever holds them. The space after each colon sits inside the bold
  // element; without it the step number would run into the instruction.
  pay_qr_code_instruction: () => (
    <>
      <VText>
        <VText bold>مرحلهٔ 1: </VText>برنامهٔ بانکتان را باز کنید
      </VText>
      <VText>
        <VText bold>مرحلهٔ 2: </VText>این کد یا اسکرین‌شات آن را اسکن کنید. همه چیز از پیش پر شده است.
      </VText>
    </>
  ),
  // The address follows.
  sending_this_amount: ({ amount }: Values<'amount'>) => `ارسال ${amount}`,
  // An explanation for people who meet this wallet during a trade. One currency fills both gaps,
  // the name of the wallet and what to deposit into it.
  trade_what_is_fiat_wallet_explain: ({ currency }: Values<'currency'>) =>
    `کیف پول ${currency} پول شما را در Vantorix نگه می‌دارد. یک بار ${currency} واریز کنید تا بتوانید فوری بپردازید و فوری پول بگیرید.`,
  // Covers two cases in turn: with enough money in the wallet the coin comes at once, and without
  // it the reader deposits first and gets the coin when the money arrives. The currency appears
  // twice and has to be the same one that the trade is paid in.
  trade_fiat_wallet_when_receive_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `اگر ${currency} کافی در Vantorix دارید، ${coin} را همان لحظه می‌گیرید. اگر ندارید، به کیف پول ${currency} خود در Vantorix واریز کنید: همین که پول برسد ${coin} را می‌گیرید.`,
  // Opens with "yes", so it works only as the answer to a question and has to stand right below
  // it. It tells a buyer that both sides are locked during the trade: the seller's coin and the
  // buyer's own money.
  trade_fiat_wallet_is_it_safe_to_buy_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `بله. در طول معامله، هم ${coin} فروشنده و هم ${currency} شما در Vantorix قفل است. پرداختتان را تأیید می‌کنیم و رمزارز را به کیف پولتان می‌رسانیم.`,
  // The seller's view of the same trade. It has no opening "yes", and it gives the order of
  // events: the buyer's money is there first, then the coin is delivered, then the money goes to
  // the seller's wallet.
  trade_fiat_wallet_is_it_safe_to_sell_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `${coin} شما فقط وقتی تحویل داده می‌شود که ${currency} خریدار در Vantorix باشد. بعد ${currency} مستقیم به کیف پول شما می‌رود.`,
  // The banks follow.
  fiat_wallet_sell_offer_info_description: ({ currency }: Values<'currency'>) =>
    `پول از کیف پول Vantorix خریدار به کیف پول شما می‌آید؛ اگر موجودی ${currency} خریدار کافی باشد، فوری. بعد می‌توانید آن را به حسابی در این بانک‌ها برداشت کنید:`,

  // A deposit, by how it stands
  initializing_fiat_deposit_title: ({ currency }: Values<'currency'>) => `در حال آماده کردن واریز ${currency} شما`,
  // The one title in this group that asks for something: the account is ready and the reader has
  // to pay. The titles after it only report.
  ready_fiat_deposit_title: ({ currency }: Values<'currency'>) => `حالا ${currency} خود را بفرستید`,
  // For a payment that is being looked at. The title names the deposit and not the money, so it
  // doesn't yet say that the money has arrived.
  verifying_fiat_deposit_title: ({ currency }: Values<'currency'>) => `واریز ${currency} شما را بررسی می‌کنیم`,
  // Says that the money is on its way to the wallet, a step short of completed_fiat_deposit_title,
  // which says that it has come.
  awaiting_fiat_deposit_title: ({ currency }: Values<'currency'>) => `${currency} شما در راه است`,
  completed_fiat_deposit_title: ({ currency }: Values<'currency'>) => `${currency} شما رسید`,
  // Says "held" and gives no reason. The sentence in fiat_deposit_next_locked adds that the team
  // has to check the money and that the reader needn't do anything.
  locked_fiat_deposit_title: ({ currency }: Values<'currency'>) => `واریز ${currency} شما نگه داشته شده است`,
  // The key says illegal, but the reader is told only that the deposit was rejected. Keep the
  // milder word, since the text accuses nobody.
  illegal_fiat_deposit_title: ({ currency }: Values<'currency'>) => `واریز ${currency} شما رد شد`,
  // Speaks of the deposit as cancelled, not of the money. Somebody who paid anyway needs
  // fiat_deposit_next_cancelled beside it, which sends them to support.
  cancelled_fiat_deposit_title: ({ currency }: Values<'currency'>) => `واریز ${currency} شما لغو شده است`,
  // In the present tense, because the money is still being sent back. The entry after it differs
  // only in tense, so mixing them up would tell people that a refund is finished when it isn't.
  refunding_fiat_deposit_title: ({ currency }: Values<'currency'>) => `${currency} شما را پس می‌فرستیم`,
  // Says that the money has been sent back, not that it has arrived. The matching sentence,
  // fiat_deposit_next_refunded, warns that this may take a few more days.
  refunded_fiat_deposit_title: ({ currency }: Values<'currency'>) => `${currency} شما را پس فرستادیم`,
  successful: 'انجام شد',
  creation_time: 'زمان ثبت',
  investment_ref: 'شمارهٔ پیگیری',
  reason: 'دلیل',
  trade_you_received: 'دریافت کردید',
  go_to_swap: 'رفتن به تبدیل',

  // Ordering a deposit
  fiat_deposit_how_much: 'چقدر می‌خواهید به کیف پولتان واریز کنید؟',
  fiat_deposit_fee: 'کارمزد واریز',
  fiat_deposit_you_send: 'می‌فرستید',
  fiat_deposit_step_pay: 'پرداخت',
  // The amount is what to pay, with its unit, and the currency names the wallet it ends up in.
  // "Usually within a few minutes" is counted from the payment, not from this step.
  fiat_deposit_method_explained: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `در مرحلهٔ بعد نشان می‌دهیم ${amount} را چطور بپردازید. بعد از آن، پول معمولاً تا چند دقیقه در کیف پول ${currency} شماست.`,
  // For an account number that belongs to one person. That is why this text can invite any payment
  // to it, where fiat_deposit_pre_credit_message asks for a new deposit each time.
  fiat_deposit_own_account: ({ currency }: Values<'currency'>) =>
    `این شمارهٔ حساب فقط مال شماست. پولی که به آن بفرستید معمولاً تا چند دقیقه در کیف پول ${currency} شماست.`,
  // A question with the bank's name inside it, so the bank has to be chosen before the account.
  fiat_deposit_from_account: ({ bankName }: Values<'bankName'>) => `از کدام حساب ${bankName} می‌پردازید؟`,
  fiat_deposit_choose_account: 'انتخاب حساب شما',
  // Names the reader's own account at the bank chosen for the deposit, in line with the question
  // in fiat_deposit_from_account.
  fiat_deposit_add_account_at: ({ bankName }: Values<'bankName'>) => `حساب شما در ${bankName}`,

  // A deposit: where the money is, what happens next, and when it is there
  fiat_deposit_next_pending: 'حسابی برای پرداختتان آماده می‌کنیم.',
  fiat_deposit_unfinished:
    'این واریز هنوز باز است. اگر هنوز پرداخت نکرده‌اید، پیش از شروع واریز دیگر آن را بپردازید یا لغو کنید.',
  fiat_deposit_next_ready:
    'آن را یک‌جا بفرستید و همین‌جا به ما بگویید که پرداخت کرده‌اید، تا 10 دقیقه پس از شروع یا تلاش دوباره. پول معمولاً چند دقیقه بعد در کیف پولتان است.',
  fiat_deposit_next_ready_online:
    'تا 10 دقیقه پس از شروع یا تلاش دوباره بپردازید. پول معمولاً چند دقیقه بعد در کیف پولتان است.',
  fiat_deposit_next_informed: 'در بانکمان دنبال پرداخت شما می‌گردیم. معمولاً تا چند دقیقه در کیف پولتان است.',
  fiat_deposit_next_verifying: 'پرداخت شما را بررسی می‌کنیم. معمولاً تا چند دقیقه در کیف پولتان است.',
  fiat_deposit_next_longer: 'پول نزد ماست و هنوز آن را بررسی می‌کنیم. لازم نیست کاری بکنید.',
  fiat_next_unknown:
    'این نسخهٔ Vantorix نمی‌تواند وضعیت این را نشان دهد. آخرین نسخه را باز کنید یا از تیم پشتیبانی بپرسید.',
  fiat_deposit_next_ownership:
    'پول نزد ماست. مدرک شما را بررسی می‌کنیم. اگر بتوانیم آن را بپذیریم، پول به کیف پولتان می‌رود.',
  fiat_deposit_next_locked: 'پول نزد ماست. تیم ما باید پیش از رفتن آن به کیف پولتان بررسی‌اش کند. لازم نیست کاری بکنید.',
  fiat_deposit_next_unproven:
    'پول نزد ماست. نشان دهید حسابی که از آن پرداختید مال شماست. همین که مدرکتان را بپذیریم، پول به کیف پولتان می‌رود.',
  fiat_deposit_next_arriving: 'پول نزد ماست و داریم آن را به کیف پولتان منتقل می‌کنیم.',
  fiat_deposit_next_cancelled: 'دیگر این پول را نفرستید. اگر فرستاده‌اید، با پشتیبانی تماس بگیرید.',
  fiat_deposit_next_failed: 'پولی به ما نرسیده است. اگر پرداخت کرده‌اید، پیش از تلاش دوباره با پشتیبانی تماس بگیرید.',
  fiat_deposit_next_illegal: 'نتوانستیم این پرداخت را بپذیریم. دربارهٔ پولتان با پشتیبانی تماس بگیرید.',
  fiat_deposit_next_refunding: 'پول دارد از همان راهی که پرداخت کردید برمی‌گردد. شاید چند روز طول بکشد تا برسد.',
  fiat_deposit_next_refunded: 'پول از همان راهی که پرداخت کردید برگردانده شد. شاید چند روز طول بکشد تا برسد.',
  fiat_deposit_step_check: 'بررسی ما',
  fiat_deposit_step_wallet: 'در کیف پول شما',
  fiat_deposit_time: 'زمان از شروع',
  fiat_deposit_over_at: 'پایان',
  fiat_deposit_try_less: 'شاید بانکتان برای هر پرداخت سقفی داشته باشد. می‌توانید مبلغ کمتری را هم امتحان کنید:',
  fiat_deposit_not_found: 'این واریز را پیدا نکردیم. همهٔ آن‌ها را در کیف پولتان می‌بینید.',

  // Where a deposit has to go
  fiat_deposit_details: 'پول را به کجا بفرستید',
  fiat_deposit_instruction: 'از حسابی به نام خودتان بپردازید.',
  deposit_stanbic_notice_message: 'انتقال از بانک دیگر به Stanbic Bank شاید تا یک روز طول بکشد.',
  account_managed_by_vantorix: 'حساب Vantorix',
  certified_bank_account: 'حساب بانکی تأییدشده',
  fiat_deposit_pre_credit_message:
    'این حساب مال Vantorix است. فقط برای همین واریز از آن استفاده کنید. هر بار که پول می‌ریزید واریز جدیدی شروع کنید تا بدانیم پول مال شماست.',
  fiat_deposit_amount: 'مبلغ',
  amount_must_be_exact: 'دقیقاً همین مبلغ',
  fiat_deposit_memo: 'شرح انتقال',
  transfer_with_this_content: 'فقط همین و نه چیز دیگر',
  fiat_deposit_confirm_amount_and_memo_instruction:
    'اول مبلغ و شرح انتقال را بررسی کنید. اگر یکی از آن‌ها فرق داشته باشد، شاید رسیدن پولتان چند روز طول بکشد، یا پول به همان حسابی برگردد که از آن آمده است.',
  fiat_deposit_confirm_amount_instruction:
    'اول مبلغ را بررسی کنید. اگر مبلغ دیگری بفرستید، شاید پول به همان حسابی برگردد که از آن آمده است.',
  fiat_deposit_banks_rest: 'انتقال به بانک دیگر در آخر شب شاید تا صبح روز بعد نرسد.',
  fiat_deposit_scan: 'یا اسکن کنید',
  fiat_deposit_show_code: 'نمایش کد',
  fiat_deposit_hide_code: 'پنهان کردن کد',
  pago_movil: 'Pago móvil',
  fee_details: 'کارمزدهای واریز',
  // One band of a fee table. With from "1", to "500" and fee "5" it reads "from 1 to 500: 5".
  // Nothing is added to the three values, so units have to be in them.
  fee_limit: ({ fee, from, to }: Values<'fee' | 'from' | 'to'>) => `از ${from} تا ${to}: ${fee}`,
  // The open band at the top of the table, for amounts with no upper limit. With from "500" and
  // fee "8" it reads "from 500 up: 8".
  fee_limit_and_more: ({ fee, from }: Values<'fee' | 'from'>) => `از ${from} به بالا: ${fee}`,

  // Saying that it is paid, and calling it off
  fiat_deposit_confirm_money_sent: 'پرداخت کردم',
  waiting_for_approval: 'پرداخت شما را بررسی می‌کنیم',
  deposit_informed: 'از پرداخت شما باخبریم و آن را بررسی می‌کنیم.',
  fiat_deposit_pay_at_partner: 'پرداخت در صفحهٔ همکار ما',
  fiat_deposit_cancel_now: 'لغو واریز',
  deposit_cancelled_successfully: 'واریز شما لغو شد.',
  fiat_deposit_cancel_warning: 'پول را فرستاده‌اید؟ پس لغو نکنید: اگر واریز باز بماند، پول زودتر می‌رسد.',
  fiat_deposit_cancel_reason: 'چرا می‌خواهید لغو کنید؟',
  // The first part is itself a phrase that the caller supplies, followed by a colon and the
  // condition that the account must be in the reader's own name. The phrase has to come without a
  // full stop.
  landing_explain_take_send_money: ({ send_money }: Values<'send_money'>) =>
    `${send_money}: فقط از حسابی به نام خودتان`,
  // The gap has the same name as the entry take_of_payment_proof below. Filled with that text, the
  // line tells the reader to photograph the receipt, and after the colon that it may be asked for.
  landing_explain_take_payment_proof: ({ take_of_payment_proof }: Values<'take_of_payment_proof'>) =>
    `${take_of_payment_proof}: شاید آن را از شما بخواهیم`,
  take_of_payment_proof: 'از رسید عکس بگیرید',
  sent_money: 'پول را بفرستید',

  // The proof of a payment
  trade_submit_appendix: 'رسید پرداخت',
  fiat_deposit_proof_helps: 'بگویید چطور پرداخت کردید تا پولتان را زودتر پیدا کنیم.',
  pay_via: 'روش پرداخت شما',
  deposit_mobile_banking: 'همراه‌بانک',
  deposit_ibank: 'اینترنت‌بانک',
  deposit_mpesa: 'M-PESA',
  deposit_ussd: 'کد USSD',
  offer_payment_method_cash_deposit: 'نقدی در شعبه',
  sending_account_number: 'حسابی که از آن پرداختید',
  sending_phone_number: 'شمارهٔ تلفنی که از آن پرداختید',
  image_need_to_be_crystal: 'همه چیز در عکس باید راحت خوانده شود.',

  // Paying through the bank itself
  stitch_payment_authorization: 'پرداخت با بانک شما',
  fiat_deposit_bank_asks: 'بانک از شما می‌خواهد این پرداخت را تأیید کنید. بعد به اینجا برمی‌گردید.',
  payment_authorization_has_been_successful: 'بانکتان پرداخت را تأیید کرد.',
  payment_authorization_has_failed:
    'بانکتان پرداخت تأییدشده‌ای اعلام نکرده است. پیش از پرداخت دوباره، ببینید پولی از حسابتان نرفته باشد.',

  // Withdrawals
  select_withdrawal_type: 'پول را چطور به شما بپردازیم؟',
  fiat_withdrawal_add_new_account: 'افزودن حساب بانکی',
  fiat_withdrawal_order_title: 'برداشت شما',
  fiat_withdrawal_awaiting_title: 'در انتظار پرداخت به شما',
  sub_payments: 'پرداخت در چند بخش',
  fiat_withdrawal_how_much: 'چقدر می‌خواهید برداشت کنید؟',
  fiat_withdrawal_to_account: 'به کدام حساب بپردازیم؟',
  fiat_withdrawal_choose_account: 'حسابی را که به آن بپردازیم انتخاب یا اضافه کنید.',
  // The colon and the label are included. This is the money that can be withdrawn now, so an
  // amount that is set aside shouldn't be counted in it.
  fiat_withdrawal_available: ({ amount }: Values<'amount'>) => `در دسترس: ${amount}`,
  fiat_withdrawal_check_note: 'پیش از رفتن پول می‌توانید یک بار دیگر همه چیز را بررسی کنید.',
  fiat_withdrawal_own_name: 'فقط به حساب‌هایی به نام خودتان می‌پردازیم.',
  // Takes the banks as one finished piece of text. A template would join an array with bare commas
  // and no spaces, so the caller puts the names together with the separators it wants. "Now" means
  // that the list can change, so it shouldn't be a fixed one.
  fiat_withdrawal_fastest_banks: ({ banks }: Values<'banks'>) => `سریع‌ترین‌ها الان: ${banks}`,
  fiat_withdrawal_more_accounts: 'حساب‌های بیشتر',
  fiat_withdrawal_confirm_account: 'برای استفاده از این حساب آن را تأیید کنید',
  fiat_withdrawal_delete_account: 'این حساب حذف شود؟',
  fiat_withdrawal_check: 'برداشت خود را بررسی کنید',
  fiat_withdrawal_you_get: 'می‌گیرید',
  // Repeats the amount in the wording of the action itself, so the value has to follow what is in
  // the form at that moment.
  fiat_withdrawal_submit: ({ amount }: Values<'amount'>) => `برداشت ${amount}`,
  fiat_withdrawal_by_user: 'کاربر دیگری به من بپردازد',
  fiat_withdrawal_by_user_explained:
    'او پول را از بانک خودش برایتان می‌فرستد. شما حساب بانکی خود را می‌بینید و بعد تأیید می‌کنید، و همان مبلغ از کیف پول شما به او می‌رسد.',
  fiat_withdrawal_next_unconfirmed:
    'پول در کیف پولتان کنار گذاشته شده است. وقتی برداشت را تأیید کنید، دنبال کسی می‌گردیم که به شما بپردازد.',
  fiat_withdrawal_next_awaiting:
    'پول در کیف پولتان کنار گذاشته شده است. دنبال کسی می‌گردیم که به شما بپردازد؛ شاید چند دقیقه طول بکشد.',
  fiat_withdrawal_next_trade:
    'کاربر دیگری دارد به شما می‌پردازد. حساب بانکی خود را ببینید: وقتی پول آنجا بود، آن را در معامله تأیید کنید.',
  fiat_withdrawal_next_processing: 'پول در کیف پولتان کنار گذاشته شده است. انتقال به بانکتان را آماده می‌کنیم.',
  fiat_withdrawal_next_pending: 'پول در راه بانک شماست.',
  fiat_withdrawal_next_delivered: 'پول را به حسابتان فرستادیم. شاید کمی طول بکشد تا بانکتان آن را نشان دهد.',
  fiat_withdrawal_next_paid_by_user: 'کاربر دیگری پول را به حسابتان فرستاده است.',
  fiat_withdrawal_next_cancelled: 'چیزی ارسال نشد. پول به کیف پولتان برگشت.',
  fiat_withdrawal_next_error:
    'نتوانستیم به این حساب بپردازیم. پول به کیف پولتان برگشت. برای تلاش دوباره حساب را تغییر دهید.',
  fiat_withdrawal_next_partly: 'همان‌طور که پایین می‌بینید، بخشی از پول ارسال شد. بقیه به کیف پولتان برگشت.',
  fiat_withdrawal_next_rest:
    'همان‌طور که پایین می‌بینید، بخشی از پول ارسال شد. بقیه به کیف پولتان برگشت. برای ارسال دوبارهٔ همان بقیه، حساب را تغییر دهید.',
  fiat_withdrawal_next_rest_prepared: 'همان‌طور که پایین می‌بینید، بخشی از پول ارسال شد. انتقال بقیه را آماده می‌کنیم.',
  fiat_withdrawal_next_rest_pending: 'همان‌طور که پایین می‌بینید، بخشی از پول ارسال شد. بقیه در راه بانک شماست.',
  // The duration closes the sentence before a full stop, so it is passed as finished words, with
  // its unit and without punctuation.
  fiat_withdrawal_usually: ({ duration }: Values<'duration'>) => `زمان معمول تا بانک شما: ${duration}.`,
  fiat_withdrawal_takes_longer: 'این بیش از معمول طول کشیده است. اگر نگرانید با پشتیبانی تماس بگیرید.',
  fiat_withdrawal_step_prepare: 'آماده‌سازی',
  fiat_withdrawal_step_send: 'در راه',
  fiat_withdrawal_step_bank: 'در بانک شما',
  fiat_withdrawal_time: 'زمان از شروع',
  fiat_withdrawal_open_trade: 'باز کردن معامله',
  fiat_withdrawal_not_found: 'این برداشت را پیدا نکردیم. همهٔ آن‌ها را در کیف پولتان می‌بینید.',

  // Agents
  deposit_ads: 'واریزها',
  withdrawal_ads: 'برداشت‌ها',
  total_bonus: 'کل پاداش',
  include: 'شامل این‌هاست:',
  volume_of_deposits: 'واریزها، بر پایهٔ مبلغ',
  volume_of_withdrawals: 'برداشت‌ها، بر پایهٔ مبلغ',
  number_of_deposits: 'واریزها، بر پایهٔ تعداد',
  number_of_withdrawals: 'برداشت‌ها، بر پایهٔ تعداد',
  transactions: 'پرداخت',
  // The ads through which others deposit. The entry after it is the same phrase for withdrawals,
  // and the two take the same currency.
  supporting_deposit_ads: ({ currency }: Values<'currency'>) => `آگهی‌های واریز ${currency}`,
  supporting_withdrawal_ads: ({ currency }: Values<'currency'>) => `آگهی‌های برداشت ${currency}`,
  // Names the token and not the currency, because an agent's ad buys or sells the token.
  please_create_fiat_ads_to_become_agent: ({ fiat_token }: Values<'fiat_token'>) =>
    `برای نماینده شدن، یک آگهی برای ${fiat_token} بگذارید`,
  // Reads in the order bonus, own rate, average, while the signature lists the average first. With
  // bonus "50 USD", your_rate "2%" and avg_rate "5%" it says 50 USD extra for cancelling fewer
  // trades, 2% against an average of 5%. The wording is true only when the reader's rate is the
  // lower one. No percent sign is added here, so it belongs in the values.
  cpl_commission_by_months_extra_bonus_reason_cancel_rate: ({
    avg_rate,
    bonus,
    your_rate,
  }: Values<'avg_rate' | 'bonus' | 'your_rate'>) =>
    `${bonus} اضافه، چون معامله‌های کمتری لغو می‌کنید: ${your_rate} در برابر میانگین ${avg_rate}`,
  // For a bonus given by the team and not worked out from a rate, so there are no figures to
  // compare. The bonus again brings its own unit.
  cpl_commission_by_months_extra_bonus_reason_manual_add: ({ bonus }: Values<'bonus'>) =>
    `${bonus} اضافه از تیم Vantorix`,
  agency_about: 'معرفی',
  agency_offers: 'آگهی‌های من',
  agency_today: 'امروز',
  agency_income: 'درآمد',
  agency_banks: 'بانک‌های من',
  agency_help_deposit: 'کمک به واریز دیگران',
  // Helping with a deposit means selling: the agent gives the token, and the buyer pays the agent
  // in the currency by bank transfer. The two gaps are different things, the token held in the
  // wallet and the money in the bank, and swapping them would turn the trade around.
  agency_help_deposit_how: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `${fiat_token} را به قیمت خودتان بفروشید. خریدار ${currency} را با انتقال بانکی به شما می‌پردازد.`,
  agency_help_withdraw: 'کمک به برداشت دیگران',
  // The reverse of agency_help_deposit_how: here the agent buys the token and is the one who pays
  // by bank transfer. A change to one text usually needs the mirrored change in the other.
  agency_help_withdraw_how: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `${fiat_token} را به قیمت خودتان بخرید. شما ${currency} را با انتقال بانکی به فروشنده می‌پردازید.`,
  agency_create_deposit_offer: 'ثبت آگهی واریز',
  agency_create_withdrawal_offer: 'ثبت آگهی برداشت',
  agency_landing_title: ({ currency }: Values<'currency'>) => `به دیگران کمک کنید ${currency} واریز و برداشت کنند`,
  // The rate of one to one is fixed in the text, so it fits only a token worth exactly one unit of
  // its currency in the wallet. The agent earns the difference from the price they set: buying at
  // 0.98 and selling at 1.01 leaves 0.03 for each token.
  agency_landing_text: ({ fiat_token, currency }: Values<'fiat_token' | 'currency'>) =>
    `نماینده‌ها ${fiat_token} می‌خرند و می‌فروشند. 1 ${fiat_token} در کیف پول Vantorix برابر 1 ${currency} است. قیمت را شما تعیین می‌کنید و تفاوتش مال شماست.`,
  agency_agents: 'نماینده‌ها',
  agency_deposits: 'واریزشده با نماینده‌ها',
  agency_withdrawals: 'برداشت‌شده با نماینده‌ها',
  // Ends with a colon, so the text of the step comes directly after it. The number is counted by
  // the caller, starting from 1 to agree with the three steps below.
  agency_step: ({ number }: Values<'number'>) => `مرحلهٔ ${number}:`,
  // First of three steps for helping with a deposit, to be shown in this order. The agent's own
  // bank account is named here because the buyer's money goes there.
  agency_deposit_step_1: ({ fiat_token }: Values<'fiat_token'>) =>
    `یک آگهی فروش ${fiat_token} بگذارید، با قیمت خودتان و حساب بانکی‌ای که می‌خواهید پول به آن بیاید.`,
  // It is the agent's token that is locked while the other person pays. In the withdrawal steps it
  // is the other person's.
  agency_deposit_step_2: ({ fiat_token }: Values<'fiat_token'>) =>
    `کسی با آگهی شما معامله می‌کند. تا وقتی پول را برایتان می‌فرستد، ${fiat_token} شما قفل است.`,
  // The order inside the sentence matters: first see the money in the bank account, then hand over
  // the token. Turning it around would have agents deliver before they are paid.
  agency_deposit_step_3: ({ fiat_token }: Values<'fiat_token'>) =>
    `ببینید پول در حساب بانکی شما باشد، بعد ${fiat_token} را تحویل دهید.`,
  // For a withdrawal the ad lists banks that the agent can pay to, not an account to be paid into,
  // because the money flows the other way.
  agency_withdrawal_step_1: ({ fiat_token }: Values<'fiat_token'>) =>
    `یک آگهی خرید ${fiat_token} بگذارید، با قیمت خودتان و بانک‌هایی که می‌توانید به آن‌ها بپردازید.`,
  // Here the other person's token is locked for the agent, so the agent can pay in the next step
  // knowing that it is set aside.
  agency_withdrawal_step_2: ({ fiat_token }: Values<'fiat_token'>) =>
    `کسی با آگهی شما معامله می‌کند. ${fiat_token} او برای شما قفل می‌شود.`,
  // The agent pays first and gets the token when the seller confirms. The confirming is done by
  // the seller, where in the deposit steps it is the agent who looks for the money.
  agency_withdrawal_step_3: ({ fiat_token }: Values<'fiat_token'>) =>
    `پول را از حساب بانکی خودتان برای فروشنده بفرستید. همین که تأیید کند، ${fiat_token} مال شماست.`,
  agency_what_you_get: 'چه به دست می‌آورید',
  // Gives both ways to earn: selling above 1 or buying below it. A token sold for 1.02 brings
  // 0.02, and one bought for 0.97 brings 0.03.
  agency_get_difference: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `تفاوت با 1 ${currency}، برای هر ${fiat_token} که گران‌تر بفروشید یا ارزان‌تر بخرید.`,
  agency_get_points: 'امتیاز برای هر واریز و برداشت. رتبهٔ شما میان نماینده‌ها را همین امتیازها تعیین می‌کند.',
  agency_get_bonus: 'پاداش اضافه در بعضی ماه‌ها، مثلاً برای اینکه کمتر از دیگران معامله لغو کنید.',
  agency_read_more: 'بیشتر بخوانید',
  agency_bonus_this_month: 'پاداش اضافهٔ این ماه',
  agency_no_bonus_yet: 'هنوز پاداش اضافه‌ای نیست.',
  // Goes with agency_bonus_this_month, and is only about the extra bonus, not the whole income of
  // the month.
  agency_bonus_last_month: ({ bonus }: Values<'bonus'>) => `ماه گذشته: ${bonus}`,
  agency_apr: 'برآورد بازده سالانه (APR)',
  agency_apr_needs_capital: 'پولی را که با آن کار می‌کنید وارد کنید تا برآورد را ببینید.',
  agency_apr_meaning: 'این درآمد یک سال شماست، اگر همهٔ روزها مثل روزهای زیر باشد. ممکن است بیشتر یا کمتر شود.',
  agency_capital: 'پولی که با آن کار می‌کنید',
  agency_earned: 'درآمد از آگهی‌هایتان',
  agency_days: 'روزها',
  agency_earned_today: 'درآمد امروز',
  agency_nothing_today: 'امروز هنوز معامله‌ای تمام نشده است.',
  // The place holds for today and among agents only, so a rank worked out over another period
  // doesn't fit this text.
  agency_rank: ({ rank }: Values<'rank'>) => `رتبهٔ امروز شما میان نماینده‌ها: ${rank}`,
  agency_points: ({ points }: Values<'points'>) => `امتیاز: ${points}`,
  // The part of the points that grows with the money moved. The amount is the step that earns
  // them, with its unit: "100 USD" and 2 read as 2 points for each 100 USD.
  agency_points_for: ({ amount, points }: Values<'amount' | 'points'>) => `امتیاز برای هر ${amount}: ${points}`,
  // The other part, given for the payment itself whatever its size. agency_points_meaning explains
  // that the two parts are earned together.
  agency_points_for_one: ({ points }: Values<'points'>) => `امتیاز برای هر پرداخت: ${points}`,
  agency_what_are_points: 'امتیاز چیست؟',
  agency_points_meaning:
    'برای هر واریز و برداشتی که به آن کمک کنید امتیاز می‌گیرید: بخشی برای مبلغ و بخشی برای خود پرداخت. رتبهٔ شما میان نماینده‌ها را همین امتیازها تعیین می‌کند.',
  agency_by_day: 'روزها',
  agency_by_week: 'هفته‌ها',
  agency_by_month: 'ماه‌ها',
  agency_no_income: 'هنوز درآمدی نیست. با اولین معاملهٔ تمام‌شده شروع می‌شود.',
  // Shown when nobody is buying the token, which is what a withdrawal through another user needs.
  // It offers two ways on, waiting or posting a sell ad, and names the token in both sentences.
  withdraw_p2p_error_message: ({ fiat_token }: Values<'fiat_token'>) =>
    `فعلاً کسی ${fiat_token} نمی‌خرد. بعداً دوباره تلاش کنید یا خودتان آگهی فروش ${fiat_token} بگذارید.`,

  // Before somebody uses their wallet for a country's money
  fiat_wallet_verify_phone: 'تأیید شمارهٔ تلفن',
  // Gives the reason for the phone check and promises that one text message is enough. It
  // therefore doesn't fit a wallet that also asks for documents.
  fiat_wallet_verify_phone_why: ({ currency }: Values<'currency'>) =>
    `فقط یک پیامک، و می‌توانید از کیف پول ${currency} خود استفاده کنید.`,
  fiat_wallet_verify_documents: 'به جای آن با مدرک شناسایی تأیید کنید',
};
