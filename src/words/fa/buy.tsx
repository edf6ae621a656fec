/*
 * Holds the Persian wording for buying and selling: paying by card through an outside partner,
 * topping up an order, trading in one step and buying on a schedule. Entries are plain strings,
 * functions that build a string from Values, or functions that return JSX where a sentence carries
 * a link, bold text or a passed node. The card links call cardPartner inside the entry's function,
 * so an address is worked out when the sentence is built, not when the module loads. The English
 * table is imported as a type only and adds nothing at run time.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { cardPartner } from '@/ui/markup/addresses';
import type { buy as english } from '../en/buy';

/**
 * The annotation is derived from the English table, so a key added or renamed here has to match it
 * there. In the JSX entries a source line break beside a tag leaves no space behind, which is why
 * spaces and new lines are written as explicit strings; without them a link would stick to the
 * word before it. The text of recurring_buy_none_ongoing quotes the label stored in
 * recurring_buy_paused, so those two change together.
 */
export const buy: Translated<typeof english> = {
  // Buying with a card
  simplex_confirm_payment_redirect_simplex_body: () => (
    <VText>
      پس از تأیید، برای پرداخت به{' '}
      <ExternalLink href={cardPartner()} variant="simplex">
        simplex.com
      </ExternalLink>
      &nbsp;می‌روید.{'\n'}پرداخت با کارت را <VText color="simplex">Simplex</VText> انجام می‌دهد، پلتفرمی جداگانه از شرکتی
      دیگر.
    </VText>
  ),
  // The argument to cardPartner picks the partner's payment status page; the redirect sentence
  // above calls it with no argument. The opening condition matters: the email is promised only to
  // someone who has already paid.
  you_will_receive_detail_simplex_email: () => (
    <VText>
      اگر پرداخت کرده‌اید، ایمیلی با جزئیات از <VText color="simplex">Simplex</VText> می‌گیرید.{' '}
      <ExternalLink href={cardPartner('payment-status')} variant="simplex">
        دیدن وضعیت پرداخت
      </ExternalLink>
    </VText>
  ),
  // Same helper as the status link, this time with 'support'. The explicit space after the opening
  // words keeps them apart from the link on the next source line.
  you_can_contact_simplex: () => (
    <VText>
      پرسشی دارید؟ تماس با{' '}
      <ExternalLink href={cardPartner('support')} variant="simplex">
        پشتیبانی مشتریان Simplex
      </ExternalLink>
    </VText>
  ),

  // Quick buying and selling
  buy_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `خرید ${coin_currency}`,
  sell_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `فروش ${coin_currency}`,
  // Money comes first and the coin last, the reverse of the parameter list. That is harmless
  // because the values are matched by name, so a translation may reorder them freely.
  qbs_deposit_to_complete_buy_order: ({ coin_amount, fiat_amount }: Nodes<'coin_amount' | 'fiat_amount'>) => (
    <VText>
      مبلغ <VText bold>{fiat_amount}</VText> را واریز کنید تا سفارشتان کامل شود: خرید <VText bold>{coin_amount}</VText>
    </VText>
  ),
  // Tells the user to deposit the crypto that is missing, yet the only value shown is the money
  // expected from the sale. The words call it approximate and tie it to the current price, so an
  // estimate is the right thing to pass.
  qbs_deposit_to_complete_sell_order: ({ fiat_amount }: Nodes<'fiat_amount'>) => (
    <VText>
      رمزارزی را که کم است واریز کنید، بعد برای فروش به اینجا برگردید. با قیمت الان حدود{' '}
      <VText bold>{fiat_amount}</VText> می‌گیرید.
    </VText>
  ),
  // The sentence says the code is entered below, so it has to stand above the input field.
  qbs_phone_number_otp_verification: ({ userPhoneNumber }: Nodes<'userPhoneNumber'>) => (
    <VText>
      کدی به <VText bold>{userPhoneNumber}</VText> فرستادیم. برای تأیید شماره، آن را پایین وارد کنید.
    </VText>
  ),
  // Bold covers the currency together with the word for "enough", so the stressed phrase reads
  // "enough BTC" and not the coin alone.
  qbs_vantorix_wallet_not_enough: ({ currency }: Nodes<'currency'>) => (
    <VText>
      در کیف پول Vantorix خود <VText bold>{currency} کافی</VText> ندارید.
    </VText>
  ),
  // Neither value is made bold here, unlike in the neighbouring sentences; any emphasis has to
  // come with the nodes passed in.
  you_have_deposited_to_buy_coin: ({
    coinCurrency,
    formattedFiatAmount,
  }: Nodes<'coinCurrency' | 'formattedFiatAmount'>) => (
    <VText>
      مبلغ {formattedFiatAmount} را برای خرید {coinCurrency} واریز کردید.
    </VText>
  ),
  // Persian names the source first and the destination second. Swapping the two nodes would still
  // read well but would send the money the wrong way.
  transfer_to_complete_purchase: ({ destination, source }: Nodes<'destination' | 'source'>) => (
    <VText>
      برای تکمیل خرید، پول را از <VText bold>{source}</VText> به <VText bold>{destination}</VText> انتقال دهید.
    </VText>
  ),
  transaction_only_accept_coin_currency: ({ coin }: Nodes<'coin'>) => (
    <VText>
      برای این تراکنش فقط <VText bold>{coin}</VText> بفرستید.
    </VText>
  ),
  // States what happens on a short balance: that purchase is skipped and the schedule stops. The
  // word used is the one in recurring_buy_paused, not the one for an ended schedule, and the texts
  // further down say that a pause can be resumed while an ending cannot be undone.
  recurring_buy_payment_info: ({ sourceCoin }: Values<'sourceCoin'>) =>
    `هر خرید از کیف پول ${sourceCoin} شما پرداخت می‌شود. اگر موجودی کافی نباشد، چیزی خریده نمی‌شود و خرید دوره‌ای متوقف می‌شود.`,

  // Buying and selling in one step
  buy_sell_crypto_directly_with_vantorix: 'خرید و فروش رمزارز مستقیم با Vantorix',
  excellent_speed_secured_transaction: 'در چند ثانیه انجام می‌شود و قیمت را از پیش بررسی می‌کنید',
  trade_directly_with_vantorix: 'مستقیم با Vantorix معامله کنید.',
  vantorix_express_recent_orders: 'سفارش‌های اخیر',
  no_orders: 'هنوز سفارشی نیست.',
  express_note: 'مستقیم با Vantorix معامله می‌کنید، در چند ثانیه و با آنچه در کیف پولتان دارید.',
  express_history: 'تاریخچه',
  // The digit 1 is part of the text, so the price shown beside it must be for one whole coin:
  // 'BTC' gives "قیمت خرید 1 BTC".
  express_buy_at: ({ coin }: Values<'coin'>) => `قیمت خرید 1 ${coin}`,
  express_sell_at: ({ coin }: Values<'coin'>) => `قیمت فروش 1 ${coin}`,
  express_pay: 'می‌خواهم بپردازم',
  express_give: 'می‌خواهم بفروشم',
  express_get: 'حدوداً می‌گیرم',
  express_returned: ({ coin }: Values<'coin'>) => `${coin} به کیف پولتان برگشت.`,
  // No unit is added, so the amount must bring its own, as in "0.5 BTC". The full stop is already
  // here.
  express_in_wallet: ({ amount }: Values<'amount'>) => `در دسترس: ${amount}.`,
  express_deposit_rest: 'کافی نیست؟ بقیه را در مرحلهٔ بعد واریز کنید.',
  // The words claim that the fee is included, so the price passed in must already contain it.
  express_price: ({ price }: Values<'price'>) => `${price}، با احتساب کارمزد`,
  // Buying is worded by the money spent, while express_sell_amount is worded by what is sold. Both
  // insert the amount as given, unit included.
  express_buy_for: ({ amount }: Values<'amount'>) => `خرید به مبلغ ${amount}`,
  express_sell_amount: ({ amount }: Values<'amount'>) => `فروش ${amount}`,
  express_before_confirm: 'قیمت را پیش از تأیید دوباره می‌بینید.',
  // The percent sign belongs to the template, so pass a bare number: '2.5' gives "2.5%", while
  // '2.5%' would show the sign twice. The words already say "worse", so the number carries no
  // minus sign.
  express_price_impact: ({ percentage }: Values<'percentage'>) =>
    `این مقدار قیمت را ${percentage}% بدتر می‌کند. با مقدار کمتر قیمت بهتری می‌گیرید.`,
  express_quota: 'سقف‌های شما',
  express_quota_day: 'در 24 ساعت',
  express_quota_month: 'در 30 روز',
  express_quota_verify:
    'این بیشتر از مقداری است که پیش از شناختن شما می‌توانید معامله کنید. برای بالا بردن سقف، احراز هویت کنید.',
  express_quota_waiting:
    'این بیشتر از مقداری است که تا پایان بررسی مدرک شناسایی می‌توانید معامله کنید. مقدار کمتری انتخاب کنید یا پس از تأیید آن برگردید.',
  express_quota_reached: 'این الان از سقف‌های شما بیشتر است. مقدار کمتری انتخاب کنید.',
  express_change_amount: 'تغییر مقدار',
  express_price_with_fee: 'قیمت با احتساب کارمزد',
  qbs_document_verification: 'احراز هویت',

  // The card partner's form
  simplex_form_info_title: 'دربارهٔ این خرید',
  simplex_seller: 'فروشنده',
  // The lower bound is printed first although max is destructured first: min '50' and max '20000'
  // give "50 تا 20000".
  simplex_limit_range: ({ max, min }: Values<'max' | 'min'>) => `${min} تا ${max}`,
  simplex_you_pay: 'می‌پردازید',
  simplex_you_get: 'می‌گیرید',
  simplex_confirm_title: 'خرید خود را بررسی کنید',
  simplex_email: 'ایمیل شما',
  limit_amount: 'محدوده',
  payment_methods: 'روش‌های پرداخت',
  what_you_can_do_next: 'مرحله‌های بعد',
  back_to_home: 'بازگشت به خانه',

  // Recurring buys
  create_recurring_buy: 'تنظیم خرید دوره‌ای',
  edit_recurring_buy: 'تغییر خرید دوره‌ای',
  confirm_to_create_recurring_buy_schedule: 'این خرید دوره‌ای تنظیم شود؟',
  confirm_to_edit_recurring_buy_schedule: 'این تغییرها ذخیره شود؟',
  create_recurring_buy_schedule_success: 'خرید دوره‌ای شما تنظیم شد.',
  edit_recurring_buy_schedule_success: 'خرید دوره‌ای شما تغییر کرد.',
  amount_per_period: 'مبلغ هر بار',
  minimum: 'حداقل:',
  frequency: 'هر چند وقت',
  daily: 'هر روز',
  weekly: 'هر هفته',
  monthly: 'هر ماه',
  day_of_week: 'روز هفته',
  monday: 'دوشنبه',
  tuesday: 'سه‌شنبه',
  wednesday: 'چهارشنبه',
  thursday: 'پنجشنبه',
  friday: 'جمعه',
  saturday: 'شنبه',
  sunday: 'یکشنبه',
  local_time: 'به وقت محلی شما',
  recurring_buy_time_warning: 'شاید خرید چند دقیقه پس از این ساعت انجام شود.',
  recurring_buy_price_note:
    'هر خرید به قیمت بازار در همان لحظه انجام می‌شود. کارمزد در مبلغ حساب شده است و تا آن زمان ممکن است تغییر کند.',
  buying_history: 'خریدهای گذشته',
  recurring_buy_schedule_history_empty: 'هنوز چیزی خریده نشده است. هر خرید پس از انجام اینجا دیده می‌شود.',

  // What a recurring buy does
  recurring_buy_intro: 'هر روز، هفته یا ماه برایتان می‌خریم. هر وقت بخواهید می‌توانید آن را متوقف کنید یا پایان دهید.',
  recurring_buy_none_ongoing: 'خرید دوره‌ای در جریانی نیست. متوقف‌شده‌ها زیر «متوقف» هستند.',
  recurring_buy_none_paused: 'هیچ خرید دوره‌ای متوقف نیست.',
  recurring_buy_none_cancelled: 'هیچ خرید دوره‌ای را پایان نداده‌اید.',
  recurring_buy_coin: 'رمزارز',
  recurring_buy_every_day: ({ time }: Values<'time'>) => `هر روز ساعت ${time}`,
  // Here day is the name of a weekday, such as the value of monday in this table.
  recurring_buy_every_week: ({ day, time }: Values<'day' | 'time'>) => `هر هفته: ${day}، ${time}`,
  // Here day is a number within the month, so '15' reads "day 15 of each month". A weekday name
  // would make no sense in this sentence, although the parameter has the same name as in the
  // weekly one.
  recurring_buy_every_month: ({ day, time }: Values<'day' | 'time'>) => `روز ${day} هر ماه، ساعت ${time}`,
  recurring_buy_next: 'خرید بعدی',
  recurring_buy_spent: 'پرداخت تا الان',
  recurring_buy_bought: 'خرید تا الان',

  // How it stands, and what can be done about it
  recurring_buy_ongoing: 'در جریان',
  recurring_buy_paused: 'متوقف',
  recurring_buy_cancelled: 'پایان‌یافته',
  recurring_buy_pause: 'توقف',
  recurring_buy_resume: 'ادامه',
  recurring_buy_cancel: 'پایان',
  recurring_buy_leave: 'همین‌طور بماند',
  recurring_buy_pause_question: 'این خرید دوره‌ای متوقف شود؟',
  recurring_buy_resume_question: 'این خرید دوره‌ای ادامه پیدا کند؟',
  recurring_buy_cancel_question: 'این خرید دوره‌ای پایان یابد؟',
  recurring_buy_pause_effect: 'تا ادامه‌اش ندهید چیزی خریده نمی‌شود.',
  recurring_buy_resume_effect: 'از تاریخ بعدی دوباره می‌خریم. آنچه جا مانده بعداً خریده نمی‌شود.',
  recurring_buy_cancel_effect: 'دیگر چیزی خریده نمی‌شود. آنچه دارید در کیف پولتان می‌ماند. این کار برگشت‌پذیر نیست.',
  confirm_to_pause_recurring_buy_schedule_success: 'خرید دوره‌ای شما متوقف شد',
  confirm_to_resume_recurring_buy_schedule_success: 'خرید دوره‌ای شما دوباره در جریان است',
  confirm_to_cancel_recurring_buy_schedule_success: 'خرید دوره‌ای شما پایان یافت',
};
