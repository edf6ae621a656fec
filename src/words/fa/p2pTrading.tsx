/*
 * Holds the Persian wording for peer-to-peer trading: opening a trade, cross-country requests,
 * quick trades, offers, chat and payment details. Entries that need no data are plain strings; the
 * others are functions that take one object of named values and place them in the sentence.
 * Functions typed with Values return a template string, while those that need bold text, a
 * tappable phrase or a button's name return VText markup. Nothing here formats, rounds or checks a
 * value, so amounts, percentages and names appear exactly as the caller passes them. The entries
 * share no state and can be read in any order.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ButtonName, VText } from '@/ui/markup';
import { openTradingPolicy } from '@/ui/markup/addresses';
import type { p2pTrading as english } from '../en/p2pTrading';

export const p2pTrading: Translated<typeof english> = {
  // Before a trade opens
  account_phone_is_required: 'برای باز کردن این معامله، شمارهٔ تلفن خود را تأیید کنید.',
  account_verification_is_required_to_buy: 'برای باز کردن این معامله، احراز هویت کنید.',
  trade_require_kyc_message: 'برای باز کردن این معامله، احراز هویت کنید.',
  buyer_sending_bank_name_label: 'از کدام بانک می‌پردازید؟',
  buyer_sending_bank_name_confirming_label:
    'بانک من با بانک فروشنده فرق دارد. می‌دانم که پول شاید تا روز کاری بعد نرسد.',
  other_bank: 'بانک دیگر',
  choose_transfer_bank: 'انتخاب بانک شما',
  choose_transfer_bank_description:
    'حسابی از فروشنده را نشان می‌دهیم که با بانک شما بهتر کار می‌کند تا پولتان زودتر برسد.',
  deposit_from_bank_name: 'پرداخت از',
  // Takes Nodes because the code is placed inside markup as a child, not joined into a string. The
  // {' '} keeps a space between the colon and the bold code; JSX drops whitespace that runs into a
  // line break, so without it the two would touch. The full stop directly after the closing tag
  // stays outside the bold, so it doesn't look like part of the code the user has to pass on.
  trade_created_error: ({ errorCode }: Nodes<'errorCode'>) => (
    <VText>
      هنگام پیدا کردن طرف معامله مشکلی پیش آمد. اگر باز هم تکرار شد، این شمارهٔ پیگیری را به تیم پشتیبانی بدهید:{' '}
      <VText bold>{errorCode}</VText>.
    </VText>
  ),

  trade_change_amount: 'تغییر مبلغ',
  // The buyer's heading, naming the seller. The next entry is the seller's version and swaps «از»
  // (from) for «به» (to), so the two can't share one text.
  trade_buying_from: ({ username }: Values<'username'>) => `خرید از ${username}`,
  trade_selling_to: ({ username }: Values<'username'>) => `فروش به ${username}`,
  trade_how_it_goes: 'مرحله‌های بعد',
  trade_ready_to_open: 'آمادهٔ باز کردن معامله',
  trade_open: 'باز کردن معامله',
  // Shown to the buyer: the seller's coin is locked as the trade starts, and payment should wait
  // until the trade asks for it. The word for seller comes right after the placeholder, so coin
  // must be a bare name or code that reads well before it.
  trade_coin_locked_for_you: ({ coin }: Values<'coin'>) =>
    `با شروع معامله، ${coin} فروشنده را برای شما قفل می‌کنیم. فقط وقتی بپردازید که معامله از شما بخواهد.`,
  // The seller's counterpart of the text above. It promises an order: lock first, then payment,
  // then release once the payment is confirmed, either by the seller or, after a dispute, by the
  // support team. If that flow changes, this sentence has to change with it.
  trade_your_coin_locked: ({ coin }: Values<'coin'>) =>
    `پیش از پرداخت خریدار، ${coin} شما را قفل می‌کنیم. خریدار فقط وقتی آن را می‌گیرد که پرداخت تأیید شده باشد: از طرف شما یا، اگر اعتراضی ثبت شود، از طرف تیم پشتیبانی.`,
  trade_pay_from_own_account: 'از حسابی به نام خودتان بپردازید و در شرح انتقال هیچ اسمی از رمزارز نبرید.',
  trade_do_not_explain_again: 'این را می‌دانم. دیگر نشان داده نشود.',
  // For payment from the wallet, where opening the trade is itself the payment. It therefore warns
  // before the button is pressed, unlike the bank texts, which tell the buyer to wait until asked.
  trade_wallet_pays_now: ({ money }: Values<'money'>) => `همین که معامله را باز کنید، ${money} از کیف پولتان می‌رود.`,
  // Follows from the immediate wallet payment: the coin arrives at the same moment, so the buyer
  // is told no further step remains.
  trade_wallet_gets_coin: ({ coin }: Values<'coin'>) => `${coin} را همان لحظه می‌گیرید. چیز دیگری برای پرداخت نمی‌ماند.`,
  // The exception to the immediate exchange: with too little in the wallet, the trade waits up to
  // the given minutes. It also says the coin isn't locked during that wait, the opposite of what
  // trade_coin_locked_for_you promises, so the two must not be shown for the same trade.
  trade_wallet_can_wait: ({ minutes }: Values<'minutes'>) =>
    `اگر موجودی کیف پولتان کافی نباشد، معامله تا ${minutes} دقیقه منتظر پول شما می‌ماند. تا آن موقع رمزارز برای شما قفل نیست.`,
  // The seller's side of a wallet trade. The coin is handed over automatically, whereas
  // trade_card_redeem_first tells a gift card seller to release it by hand.
  trade_wallet_coin_goes: ({ coin }: Values<'coin'>) =>
    `${coin} شما خودکار به خریدار می‌رسد. لازم نیست خودتان آن را تحویل دهید.`,
  trade_wallet_gets_money: ({ money }: Values<'money'>) => `${money} از کیف پول خریدار به کیف پول شما می‌آید.`,
  // Mirrors trade_wallet_can_wait for the seller. The coin remains the seller's until the money
  // arrives, which is the same rule the buyer reads as "not locked for you yet".
  trade_wallet_buyer_can_wait: ({ minutes, coin }: Values<'minutes' | 'coin'>) =>
    `اگر موجودی کیف پول خریدار کافی نباشد، معامله تا ${minutes} دقیقه منتظر پول می‌ماند. تا آن موقع ${coin} مال شما می‌ماند.`,
  trade_wallet_pay: ({ money }: Values<'money'>) => `پرداخت ${money}`,
  // The key here is coins, not coin as in most neighbouring entries. Passing coin would leave the
  // placeholder undefined, and a template string would print that word.
  trade_wallet_sell: ({ coins }: Values<'coins'>) => `فروش ${coins}`,
  trade_card_to_pay_with: 'با کدام کارت هدیه می‌پردازید؟',
  trade_card_to_get: 'کدام کارت هدیه را می‌خواهید؟',
  // Same lock promise as trade_coin_locked_for_you, but what the buyer holds back is the card's
  // code rather than a transfer.
  trade_card_coin_locked_for_you: ({ coin }: Values<'coin'>) =>
    `با شروع معامله، ${coin} فروشنده را برای شما قفل می‌کنیم. فقط وقتی کد را بفرستید که معامله از شما بخواهد.`,
  trade_card_send_code_there:
    'کد کارت هدیه را در صفحهٔ معامله بفرستید. تیم پشتیبانی هم آن را آنجا می‌بیند و می‌تواند کمکتان کند.',
  // Both steps, sending the code and confirming it, must fit in the one time limit; afterwards the
  // coin returns to the seller. With minutes 30 it opens with "30 دقیقه مهلت دارید".
  trade_card_time: ({ coin, minutes }: Values<'coin' | 'minutes'>) =>
    `${minutes} دقیقه مهلت دارید که کد را بفرستید و تأیید کنید. بعد از آن ${coin} به فروشنده برمی‌گردد.`,
  // The order is the point: the seller redeems the card, sees that its full value arrived, and
  // only then releases the coin, because the release can't be undone. Keep the warning about that
  // in the same message.
  trade_card_redeem_first: ({ coin }: Values<'coin'>) =>
    `اول کارت هدیه را مصرف کنید و ${coin} خود را فقط وقتی تحویل دهید که تمام ارزش آن به شما رسیده باشد. این کار برگشت‌پذیر نیست.`,
  trade_open_accepts_terms: 'با باز کردن معامله، این شرایط را می‌پذیرید.',
  trade_terms_of: ({ username }: Values<'username'>) => `شرایط ${username}`,
  trade_your_bank: 'بانک شما',
  trade_choose_bank: 'انتخاب بانک',
  trade_service_to_pay_with: 'با کدام‌یک می‌پردازید؟',
  trade_known_accounts: 'حساب‌های ذخیره‌شدهٔ شما:',
  trade_where_you_are_paid: 'می‌خواهید پول به کجا بیاید؟',
  // States who can see the payout details: the named trading partner and the support team, and
  // nobody else. The wording is only true while access to those details matches it.
  trade_where_you_are_paid_description: ({ username }: Values<'username'>) =>
    `فقط ${username} و تیم پشتیبانی این را می‌بینند.`,
  offer_publish_needs_phone: 'برای انتشار آگهی، شمارهٔ تلفن خود را تأیید کنید.',
  offer_publish_needs_documents: 'پیش از انتشار آگهی، احراز هویت کنید. هر چه نوشته‌اید می‌ماند.',
  trade_search: 'نام، مبلغ یا شمارهٔ معامله',
  trade_verify_phone: 'شمارهٔ تلفن شما',
  trade_opening: 'در حال باز کردن معامله',
  trade_opening_description: 'چند ثانیه طول می‌کشد. هنوز هیچ پولی پرداخت نکنید.',
  trade_none_prepared: 'هنوز معامله‌ای برای باز کردن نیست. اول یک آگهی انتخاب کنید.',
  trade_choose_offer: 'دیدن آگهی‌ها',

  // Trading across countries
  document_type: 'مدرک',
  note: 'یادداشت',
  submit_cross_country_trade_request_success: 'درخواستتان رسید. نتیجه را همین‌جا می‌بینید.',
  document_photo: 'عکس مدرک',
  document_photo_required: 'عکس مدرک را اضافه کنید.',
  passport: 'گذرنامه',
  driving_license: 'گواهینامهٔ رانندگی',
  national_id: 'کارت ملی',
  cross_country_request_title: ({ country }: Values<'country'>) => `معامله در ${country}`,
  // Explains that the country which issued the user's identity document is already open for buy
  // offers, and that the request adds this one to it. The word «هم» (also) after the country
  // carries that meaning and shouldn't be dropped.
  cross_country_request_description: ({ country }: Values<'country'>) =>
    `می‌توانید در کشوری که مدرک شناسایی شما را داده است آگهی خرید بگذارید. برای گذاشتن آگهی خرید در ${country} هم، یک مدرک برایمان بفرستید. آن را بررسی می‌کنیم و نتیجه را همین‌جا نشان می‌دهیم.`,
  // Used in place of the request when this country is already open to the user. A request concerns
  // the market the user is in, so asking for another country means going to its market first.
  cross_country_already_allowed: ({ country }: Values<'country'>) =>
    `همین حالا هم می‌توانید در ${country} معامله کنید. برای درخواست کشور دیگر، اول به بازار آن بروید.`,
  cross_country_request_send: 'ارسال درخواست',
  cross_country_request_pending: 'در حال بررسی',
  cross_country_request_pending_text: 'مدرک شما را بررسی می‌کنیم. می‌توانید از این صفحه بروید: خبرتان می‌کنیم.',
  cross_country_request_approved: 'پذیرفته شد',
  cross_country_request_approved_text: ({ country }: Values<'country'>) => `حالا می‌توانید در ${country} معامله کنید.`,
  cross_country_request_rejected: 'پذیرفته نشد',
  cross_country_request_rejected_text: 'این مدرک پذیرفته نشد. می‌توانید مدرک دیگری بفرستید.',
  cross_country_request_again: 'ارسال مدرک دیگر',
  cross_country_request_sent_at: 'ارسال',
  cross_country_request_none: ({ country }: Values<'country'>) => `هنوز درخواست معامله در ${country} نداده‌اید.`,
  cross_country_request_ask: 'درخواست',
  cross_country_request_not_loaded: 'درخواست شما باز نشد.',

  // Best offers for an amount
  noOffers: 'فعلاً آگهی‌ای نیست. خودتان آگهی بگذارید تا دیگران سراغتان بیایند.',
  // Amount and currency are separate values joined here by a space, so amount must come without a
  // currency. With amount 500 and currency USD it reads "500 USD"; an amount already formatted as
  // "500 USD" would show the currency twice.
  noOffersWithAmountAndCurrency: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `فعلاً آگهی‌ای برای ${amount} ${currency} نیست. مبلغ دیگری را امتحان کنید یا خودتان آگهی بگذارید.`,
  no_ads_text: 'هنوز آگهی‌ای اینجا نیست',
  create_advertisement: 'ثبت آگهی',
  menu_fiat_wallet: ({ currency }: Values<'currency'>) => `کیف پول ${currency}`,
  secure: 'فوری',
  upgrade_kyc_guide_message: 'برای خرید و فروش احراز هویت کنید.',
  price_impact: 'اثر بر قیمت',
  price_impact_warning: 'اثر زیاد بر قیمت',
  price_impact_explanation: 'سفارش‌های بزرگ قیمت را جابه‌جا می‌کنند. این نشان می‌دهد قیمت شما چقدر بدتر از قیمت بازار است.',
  // The percentage must arrive with its own percent sign, because none is added here. The
  // direction is in the word «بیشتر» (more), so the value should be unsigned: "3%" reads as paying
  // 3% more than the market.
  price_impact_buy_coin_warning: ({ formattedPriceImpactPercentage }: Values<'formattedPriceImpactPercentage'>) =>
    `${formattedPriceImpactPercentage} بیشتر از قیمت بازار می‌پردازید.`,
  // Same expectations as the buy warning, but a poor price for a seller means receiving less,
  // hence «کمتر».
  price_impact_sell_coin_warning: ({ formattedPriceImpactPercentage }: Values<'formattedPriceImpactPercentage'>) =>
    `${formattedPriceImpactPercentage} کمتر از قیمت بازار می‌گیرید.`,
  agree_to_buy_with_worse_price: 'می‌پذیرم که با این قیمت بخرم',
  agree_to_sell_with_worse_price: 'می‌پذیرم که با این قیمت بفروشم',
  // Reports that no other user is selling, while quick_no_offers says nobody accepts this amount
  // and suggests changing it or the payment method.
  quick_nobody_sells: ({ amount }: Values<'amount'>) => `فعلاً هیچ کاربر دیگری ${amount} نمی‌فروشد.`,
  quick_no_offers: ({ amount }: Values<'amount'>) =>
    `فعلاً کسی ${amount} را نمی‌پذیرد. مبلغ یا روش پرداخت دیگری را امتحان کنید.`,
  // For an amount that is too small: near is the closest one that would work, and the advice is
  // that or more. With amount 50 USD and near 100 USD, the user is told to try 100 USD or more.
  quick_try_more: ({ amount, near }: Values<'amount' | 'near'>) =>
    `فعلاً کسی ${amount} را نمی‌پذیرد. ${near} یا بیشتر را امتحان کنید.`,
  // The opposite case, where the amount is too large. With amount 900 USD and near 700 USD it
  // advises 700 USD or less, so swapping these two entries would send the user the wrong way.
  quick_try_less: ({ amount, near }: Values<'amount' | 'near'>) =>
    `فعلاً کسی ${amount} را نمی‌پذیرد. ${near} یا کمتر را امتحان کنید.`,
  amm_swap_quick_buy_order_created_successfully: ({ coinCurrency }: Values<'coinCurrency'>) =>
    `سفارش خرید ${coinCurrency} ثبت شد.`,
  amm_swap_quick_sell_order_created_successfully: ({ coinCurrency }: Values<'coinCurrency'>) =>
    `سفارش فروش ${coinCurrency} ثبت شد.`,
  // The deposit is registered but not finished: the text asks the user to send the money now,
  // unlike the order messages above it, which only confirm.
  fiat_deposit_created_successfully: ({ currency }: Values<'currency'>) =>
    `منتظر واریز ${currency} شما هستیم. پول را بفرستید تا کامل شود.`,

  // Quick trade: the last question
  you_buy_coin: ({ formattedCoinAmount, formattedFiatAmount }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `حدود ${formattedCoinAmount} به مبلغ ${formattedFiatAmount} می‌خرید.`,
  offer_buy_coin: ({ coin }: Values<'coin'>) => `خرید ${coin}`,
  offer_sell_coin: ({ coin }: Values<'coin'>) => `فروش ${coin}`,
  // The word «حدود» (about) stands before the fiat amount, because a seller fixes the coin and the
  // proceeds are an estimate. In you_buy_coin it stands before the coin amount, since there the
  // money is fixed. Moving it would present an estimate as a firm figure.
  you_sell_coin: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `${formattedCoinAmount} به مبلغ حدود ${formattedFiatAmount} می‌فروشید.`,
  quick_pool_fee: 'کارمزد، حساب‌شده',
  quick_pool_explanation:
    'با خود Vantorix معامله می‌کنید، نه با کاربر دیگر. همین که سفارش انجام شود، از کیف پولتان پرداخت می‌شود و دریافتی هم به آن می‌آید.',
  quick_see_offer: 'دیدن کامل آگهی',
  // The coin amount and its currency are joined here, so coinAmount must be a plain number such as
  // 0.5 beside BTC. The total gets nothing added and has to bring its own currency.
  quick_buy_confirmation: ({
    coinCurrency,
    user,
    coinAmount,
    totalAmountFormatted,
  }: Values<'coinCurrency' | 'user' | 'coinAmount' | 'totalAmountFormatted' | 'offerCurrency'>) =>
    `${coinAmount} ${coinCurrency} از ${user} به مبلغ ${totalAmountFormatted} می‌خرید؟`,
  // Differs from the buy question in «به» before the user and in the verb; the first «به» marks
  // the person who receives the coin, the second introduces the price.
  quick_sell_confirmation: ({
    coinCurrency,
    user,
    coinAmount,
    totalAmountFormatted,
  }: Values<'coinCurrency' | 'user' | 'coinAmount' | 'totalAmountFormatted' | 'offerCurrency'>) =>
    `${coinAmount} ${coinCurrency} به ${user} به مبلغ ${totalAmountFormatted} می‌فروشید؟`,
  // The user pays fiat to another person and receives the token amount in the wallet. Both amounts
  // are shown because they are separate values and needn't be equal.
  quick_deposit_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'user'>) =>
    `${fiatAmountFormatted} به ${user} می‌پردازید و ${fiatTokenAmountFormatted} در کیف پولتان می‌گیرید؟`,
  // Reverses the deposit: the token amount leaves the wallet first and the fiat amount comes back.
  // This version names a bank account as the destination, so it suits bank payouts only.
  quick_withdraw_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'user'>) =>
    `${fiatTokenAmountFormatted} از کیف پولتان به ${user} می‌فرستید و ${fiatAmountFormatted} در حساب بانکی خود می‌گیرید؟`,
  // The withdrawal question for payouts by other means: method takes the place of the bank account
  // in the sentence.
  quick_withdraw_by_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    method,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'method' | 'user'>) =>
    `${fiatTokenAmountFormatted} از کیف پولتان به ${user} می‌فرستید و ${fiatAmountFormatted} از طریق ${method} می‌گیرید؟`,
  // The question form of you_buy_coin, keeping «حدود» on the coin amount. No user is named, which
  // fits a trade made with the service itself rather than with another person.
  amm_swap_quick_buy_confirmation: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `حدود ${formattedCoinAmount} به مبلغ ${formattedFiatAmount} می‌خرید؟`,
  // Here the estimate is the money again, as in you_sell_coin. The final «؟» is what turns that
  // statement into a question.
  amm_swap_quick_sell_confirmation: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `${formattedCoinAmount} به مبلغ حدود ${formattedFiatAmount} می‌فروشید؟`,
  // A function even though it takes no values, so the element is built when the label is asked for
  // and not when the module loads. Only the middle phrase is tappable and opens the policy; the
  // words around it stay plain so that a tap on them doesn't leave the page. Persian puts the verb
  // last, so the link sits in mid-sentence, and each {' '} keeps a space that the line break would
  // otherwise swallow.
  agree_terms_checkbox_title: () => (
    <VText type="l2">
      من{' '}
      <VText color="primaryA" onPress={openTradingPolicy}>
        شرایط خدمات P2P
      </VText>{' '}
      را خوانده‌ام و می‌پذیرم
    </VText>
  ),
  insufficient_balance: 'موجودی کافی نیست',
  dont_have_enough_balance: ({ coin }: Values<'coin'>) => `موجودی ${coin} در دسترس شما کافی نیست`,
  // The deposit amount comes first and the coin to be bought second, so totalAmount is what to pay
  // in, not the quantity of coin. It needs its own currency, as none is added here.
  explain_deposit_not_enough_blance: ({ coin, totalAmount }: Values<'coin' | 'totalAmount'>) =>
    `${totalAmount} واریز کنید. وقتی موجودی کیف پولتان کافی شد، می‌توانید ${coin} بخرید.`,
  deposit_coin_title: ({ coin }: Values<'coin'>) => `واریز ${coin}`,
  kyc_required_notice: 'برای باز کردن این معامله، احراز هویت کنید.',

  // My trades
  dashboard_escrow_active_trades: 'معامله‌های باز',
  dashboard_escrow_disputed_trades: 'معامله‌های مورد اعتراض',
  dashboard_escrow_closed_trades: 'معامله‌های لغوشده',
  dashboard_escrow_completed_trades: 'معامله‌های انجام‌شده',
  reference: 'شمارهٔ معامله',
  tradesNotFound: 'هنوز معامله‌ای اینجا نیست',
  download_csv_button: 'ارسال این فهرست به ایمیل من',
  download_trade_history_notice: 'فهرست را آماده می‌کنیم. تا چند دقیقهٔ دیگر با ایمیل به دستتان می‌رسد.',
  download_trade_history_error: 'فهرست آماده نشد. بعداً دوباره تلاش کنید.',
  time_remaining: 'زمان مانده',
  // Written as a label followed by the number, so the same text fits 0, 1 or 25 without separate
  // singular and plural forms. The entry below does the same.
  trade_unread_messages: ({ count }: Values<'count'>) => `پیام‌های تازه: ${count}`,
  banker_open_trades: ({ count }: Values<'count'>) => `معامله‌های باز شما در نقش نماینده: ${count}`,
  banker_commission_now: 'پورسانت شما',
  banker_commission_next: 'پورسانت پس از معامله‌های بیشتر',
  value: 'مقدار',
  tradeValue: 'ارزش',
  time: 'زمان',
  tradePrefixBuyer: '(می‌خرید)',
  tradePrefixSeller: '(می‌فروشید)',

  // Followed trades
  follow: 'دنبال کردن',
  unfollow: 'دنبال نکردن',
  followed_trades: 'معامله‌ها',
  // Refers to the button by its key, follow, which is also defined in this table, so the label
  // isn't typed a second time here. The «» marks are outside ButtonName and belong to this
  // sentence.
  followed_none: () => (
    <VText>
      در معامله‌ای تمام‌شده «<ButtonName of="follow" />» را انتخاب کنید تا اینجا ببینید امروز چقدر می‌ارزید.
    </VText>
  ),
  followed_swaps: 'تبدیل‌ها',
  followed_bought: ({ value }: Values<'value'>) => `خرید: ${value}`,
  followed_sold: ({ value }: Values<'value'>) => `فروش: ${value}`,
  followed_worth_now: 'ارزش اکنون',
  followed_buys_now: 'با آن پول الان می‌خرید',
  trade_back_now: 'معاملهٔ برعکس',
  follow_trade_success: 'این معامله را دنبال می‌کنید.',
  follow_trade_not_success: 'این معامله به دنبال‌شده‌ها اضافه نشد. دوباره تلاش کنید.',
  unfollow_trade_success: 'دیگر این معامله را دنبال نمی‌کنید.',
  unfollow_trade_not_success: 'انجام نشد و هنوز این معامله را دنبال می‌کنید. دوباره تلاش کنید.',

  // Where the money of a trade goes
  trade_where_to_pay: 'به اینجا بپردازید',
  trade_where_you_paid: 'به اینجا پرداختید',
  trade_where_you_get_paid: 'پول شما به اینجا می‌آید',
  trade_where_partner_gets_paid: ({ partner }: Values<'partner'>) => `پول ${partner} به اینجا می‌آید`,
  trade_deposit_needs_details: 'از انتقال خود بیشتر بگویید تا آن را پیدا کنیم',
  trade_faster_next_time: 'معاملهٔ بعدی را سریع‌تر کنید',

  // Chat
  chat_with: 'گفتگو:',
  quick_our_offer: 'آگهی Vantorix',
  chat_system: 'سیستم',
  chat_auto_reply: '(پاسخ خودکار)',
  trade_status: 'معامله',
  opening: 'در جریان',
  trade_dispute: 'مورد اعتراض',
  unknown: 'نامشخص',
  view_file: 'باز کردن فایل',
  live_chat_enable_placeholder: 'پیام بنویسید',
  live_chat_disable_placeholder: 'این گفتگو بسته است',
  // The limit is printed first and the user's own length second. Values are matched by name, so
  // that order is free to differ from English: with most 1000 and length 1200, the text says at
  // most 1000 characters, yours has 1200.
  chat_too_long: ({ length, most }: Values<'length' | 'most'>) =>
    `هر پیام حداکثر ${most} نویسه دارد. پیام شما ${length} نویسه است. آن را کوتاه کنید یا در دو پیام بفرستید.`,
  chat_support_team: 'تیم پشتیبانی',
  chat_message_unreadable: 'این پیام نمایش داده نمی‌شود.',
  chat_unreadable: 'این گفتگو الان نمایش داده نمی‌شود. اثری روی معامله ندارد.',
  chat_empty: 'هنوز پیامی نیست',
  chat_new_messages: 'پیام‌های تازه',
  chat_earlier_messages: 'پیام‌های قبلی',
  today: 'امروز',
  yesterday: 'دیروز',
  chat_sending: 'در حال ارسال…',
  chat_not_sent: 'ارسال نشد',
  chat_send_again: 'ارسال دوباره',
  chat_picture: 'عکس گفتگو',
  chat_open_picture: 'دیدن عکس کامل',
  chat_add_picture: 'افزودن عکس',
  chat_another_picture: 'انتخاب عکس دیگر',
  chat_contact_warning:
    'این شمارهٔ تلفن، ایمیل یا برنامهٔ پیام‌رسان دیگری است؟ فقط در چیزی که همین‌جا توافق کنید می‌توانیم کمک کنیم.',
  chat_no_contact: 'نه، چیز دیگری است',

  // Paying for an offer
  deposit_at_partner: 'آنلاین، نزد همکار پرداخت ما',
  fiat_deposit_select_method: 'چطور می‌خواهید بپردازید؟',
  fiat_deposit_sum: ({ amount }: Values<'amount'>) => `${amount} واریز می‌کنید.`,
  no_deposit_methods_available: 'فعلاً راهی برای واریز این مبلغ نیست. مبلغ دیگری را امتحان کنید یا بعداً برگردید.',
  no_deposit_methods_available_or_pick_awaiting_fiat_withdrawal:
    'یا به کسی بپردازید که دارد همین مبلغ یا کمتر برداشت می‌کند',
  // Offers a way forward instead of a dead end: the user can post an offer and let others come.
  // The button is named by the key escrow_create_offer, so its label follows that button's own
  // text.
  no_deposit_methods_available_suggest_p2p_fiat: () => (
    <VText>
      فعلاً راهی برای واریز این مبلغ نیست. «<ButtonName of="escrow_create_offer" />» را بزنید تا دیگران سراغتان بیایند.
    </VText>
  ),
  no_deposit_methods_available_suggest_p2p_fiat_or_pick_awaiting_fiat_withdrawal:
    'یا به کسی بپردازید که دارد همین مبلغ یا کمتر برداشت می‌کند',
  or_pick_awaiting_fiat_withdrawal_to_get_bonus:
    'یا به کسی بپردازید که دارد برداشت می‌کند. بعضی از این پرداخت‌ها برایتان پاداش دارد.',
  link_an_account: 'اتصال حساب بانکی',
  deposit_pay_withdrawal: ({ amount, bankName }: Values<'amount' | 'bankName'>) => `انتقال ${amount} به ${bankName}`,
  deposit_withdrawal_bonus: ({ amount }: Values<'amount'>) => `${amount} پاداش می‌گیرید`,
  deposit_no_withdrawals: 'الان کسی این مبلغ یا کمتر از آن را برداشت نمی‌کند.',
  deposit_linked_accounts: 'حساب‌های متصل شما',
  // The bank names arrive as one finished piece of text, separators included; only the closing
  // full stop is added here.
  deposit_linkable_banks: ({ banks }: Values<'banks'>) => `می‌توانید حساب این بانک‌ها را متصل کنید: ${banks}.`,

  // Publishing an offer
  offer_offer_created_successfully: 'آگهی شما منتشر شد.',
  offer_offer_created_successfully_and_adjusted:
    'آگهی شما منتشر شد. مقدار آن را پایین آوردیم تا به سقف فعلی شما بخورد.',
  offer_offer_created_successfully_and_disabled_due_to_aml:
    'آگهی شما ذخیره شد اما خاموش است، چون به سقف سطح خود رسیده‌اید.',
  offer_offer_updated_successfully: 'آگهی شما ذخیره شد.',
  offer_offer_updated_successfully_and_adjusted:
    'آگهی شما ذخیره شد. مقدار آن را پایین آوردیم تا به سقف فعلی شما بخورد.',
  offer_offer_updated_successfully_and_disabled_due_to_aml:
    'آگهی شما ذخیره شد اما خاموش است، چون به سقف سطح خود رسیده‌اید.',
  offer_title_sell: ({ coin }: Values<'coin'>) => `آگهی فروش ${coin}`,
  offer_title_buy: ({ coin }: Values<'coin'>) => `آگهی خرید ${coin}`,
  offer_total_amount_sell: 'چقدر می‌فروشید',
  offer_total_amount_buy: 'چقدر می‌خرید',
  offer_fee: 'کارمزد',
  // The sum assumes two things, which the sentence states: the whole offer is sold, and the price
  // stays as it is now. Without them, a seller whose price follows the market would read it as a
  // guarantee.
  offer_sells_for: ({ amount }: Values<'amount'>) => `با قیمت فعلی شما، اگر همه فروش برود ${amount} می‌گیرید.`,
  offer_buys_for: ({ amount }: Values<'amount'>) => `با قیمت فعلی شما، اگر همه خریده شود ${amount} می‌پردازید.`,
  // The key is COIN in capitals, and names are case-sensitive: a caller passing coin would get
  // "undefined" in the label. The minimum-amount entries further down use the same spelling.
  offer_maximum_amount: ({ COIN }: Values<'COIN'>) => `حداکثر هر معامله به ${COIN}`,
  offer_largest_below_smallest: 'حداکثر از حداقل کمتر است. یکی از آن‌ها را تغییر دهید.',
  offer_total_below_smallest: 'این از حداقل معاملهٔ شما کمتر است. بیشتر وارد کنید یا حداقل را پایین بیاورید.',
  // The first of four price labels, split by offer type and by who reads the price. On a sell
  // offer the other party is the buyer, so this one says what the buyer pays; the maker's own
  // label for the same offer says what they receive. Despite btc in the key, the coin is whatever
  // the caller passes.
  offer_sell_taker_btc_price: ({ coin }: Values<'coin'>) => `خریدار برای هر ${coin} می‌پردازد`,
  // On a buy offer the roles turn round: the other party is the seller and the label says what
  // they get, while offer_buy_maker_btc_price says what the maker pays.
  offer_buy_taker_btc_price: ({ coin }: Values<'coin'>) => `فروشنده برای هر ${coin} می‌گیرد`,
  offer_sell_maker_btc_price: ({ coin }: Values<'coin'>) => `برای هر ${coin} می‌گیرید`,
  offer_buy_maker_btc_price: ({ coin }: Values<'coin'>) => `برای هر ${coin} می‌پردازید`,
  offer_dollar_rate: 'نرخ شما برای یک دلار آمریکا',
  // Explains why the offer's price moves even though the user's dollar rate stays put: the coin's
  // value in dollars changes. The word for US dollars follows rate here, so rate must be a bare
  // figure.
  offer_dollar_rate_help: ({ coin, rate }: Values<'coin' | 'rate'>) =>
    `هر ${coin} الان ${rate} دلار آمریکا می‌ارزد. قیمت شما با آن بالا و پایین می‌رود.`,
  offer_margin: 'درصد از قیمت بازار',
  offer_market_price: ({ price }: Values<'price'>) => `قیمت بازار: ${price}`,
  offer_seen_by_buyers: 'خریداران این را می‌بینند',
  offer_seen_by_sellers: 'فروشندگان این را می‌بینند',
  offer_fee_included: 'با احتساب کارمزد',
  offer_best_now: 'بهترین آگهی اکنون',
  offers_by_side: 'خرید یا فروش',
  offers_by_state: 'وضعیت',
  offer_column_offer: 'آگهی',
  offer_column_price: 'قیمت شما',
  offer_column_limits: 'هر معامله',
  offer_column_payment: 'پرداخت با',
  offer_column_seen: 'دیگران می‌بینند',
  // Place first, then the number of offers compared: place 2 and count 14 read as 2 of 14.
  // offer_place_far covers a low position in words, without figures.
  offer_place: ({ place, count }: Values<'place' | 'count'>) => `رتبهٔ قیمت: ${place} از ${count} آگهی`,
  offer_place_far: 'آگهی‌های زیادی قیمت بهتری دارند',
  // Consent given at a bank can lapse, and until it is renewed there nobody sees the offer. The
  // text names the bank because that is where the user has to act.
  offer_lacks_consent: ({ bank }: Values<'bank'>) => `تا رضایت خود را در ${bank} تمدید نکنید، کسی این آگهی را نمی‌بیند`,
  // Unlike the price impact warnings, this adds the % itself, so percent must be a bare number.
  // The question suits a mistyped price: one extra digit makes 100 into 1000, which is 900% above
  // the market.
  offer_price_far_above: ({ percent }: Values<'percent'>) =>
    `این ${percent}% بالاتر از قیمت بازار است. یک رقم زیادی نیست؟`,
  // The same check in the other direction, with percent passed unsigned because the wording
  // already says below. A digit left out turns 100 into 10, which is 90% below the market, hence
  // the question about a missing digit.
  offer_price_far_below: ({ percent }: Values<'percent'>) =>
    `این ${percent}% پایین‌تر از قیمت بازار است. یک رقم جا نیفتاده؟`,
  offer_look_again: 'بعضی از فیلدهای بالا را دوباره ببینید.',
  offer_publishing: 'در حال انتشار آگهی',
  offer_publishing_description: 'چند ثانیه طول می‌کشد.',
  offer_none_prepared: 'هنوز آگهی‌ای برای انتشار نیست. اول یکی بسازید.',
  offer_step_1_description: 'رمزارز و پرداخت',
  offer_step_2_description: 'قیمت و مقدار',
  offer_step_3_description: 'شرایط',
  offer_unit_price: 'قیمت هر واحد',
  offer_enter_your_price: 'قیمت شما',
  offer_order_limit: 'کوچک‌ترین و بزرگ‌ترین معامله',
  offer_currency: 'ارز قیمت',
  offer_unit_price_explain:
    'آنچه برای هر واحد رمزارز می‌گیرید یا می‌پردازید. اگر کارمزدی باشد، برای خریدار به آن اضافه و برای فروشنده از آن کم می‌شود؛ پس دیگران شاید قیمت کمی متفاوتی ببینند.',
  offer_payment_time_explain:
    'خریدار این مهلت را دارد که بپردازد و بگوید پرداخت کرده است. اگر بیشتر طول بکشد، معامله لغو می‌شود و رمزارز به فروشنده برمی‌گردد.',
  offer_payment_account: 'پول شما به کجا می‌آید',
  offer_choose_banks: 'انتخاب بانک‌ها',
  offer_bank_missing: 'دست‌کم یک بانک انتخاب کنید.',
  offer_choose_gift_cards: 'انتخاب کارت‌های هدیه',
  offer_gift_card_missing: 'دست‌کم یک کارت هدیه انتخاب کنید.',
  offer_choose_services: 'انتخاب سرویس‌ها',
  offer_service_missing: 'دست‌کم یک سرویس پرداخت انتخاب کنید.',
  offer_payment_account_missing: 'انتخاب کنید پول به کجا بیاید یا حساب جدیدی اضافه کنید.',
  offer_payment_account_forget: 'این حساب از فهرست شما حذف شود؟ در آگهی‌هایتان می‌ماند.',
  offer_payment_account_new: 'حساب جدید',
  offer_tags: 'برچسب‌ها',
  offer_auto_reply: 'پیام خودکار',
  offer_auto_reply_explain: 'همین که معامله‌ای باز شود، طرف معامله آن را می‌گیرد.',
  // The limit is the user's own available coin, so this fits an offer in which the user supplies
  // the coin, whatever side the key suggests. The remedies are to lower the amount or deposit
  // more.
  offer_validate_maximum_quantity_when_buying_coin: ({ coin }: Values<'coin'>) =>
    `این مقدار ${coin} در دسترس ندارید. مقدار را کم کنید یا بیشتر واریز کنید.`,
  // Here the limit is the user's fiat wallet, converted by the caller into the most coin it can
  // pay for. With fiat EUR, maxQuantity 0.5 and coin BTC, it says the EUR wallet is enough for 0.5
  // BTC; fiat then appears again in the advice to deposit more.
  offer_validate_maximum_quantity_when_selling_coin: ({
    coin,
    fiat,
    maxQuantity,
  }: Values<'coin' | 'fiat' | 'maxQuantity'>) =>
    `کیف پول ${fiat} شما برای ${maxQuantity} ${coin} کافی است. مقدار را کم کنید یا ${fiat} بیشتری واریز کنید.`,
  // Both bounds are shares of the market price and need their own percent signs, for example 80%
  // and 120%. The lower one is printed first, although max is listed first in the parameters.
  offer_validate_margin_limit: ({ max, min }: Values<'max' | 'min'>) =>
    `قیمتی میان ${min} و ${max} قیمت بازار انتخاب کنید.`,
  preview: 'پیش‌نمایش',
  offer_form_preview_text: 'آگهی خود را همان‌طور ببینید که دیگران می‌بینند.',
  offer_price_type_fixed: 'قیمت ثابت',
  offer_price_type_dynamic: 'همراه بازار',
  offer_max_coin_price: 'بالاترین قیمتی که می‌پردازید',
  offer_min_coin_price: 'پایین‌ترین قیمتی که می‌پذیرید',
  offer_reference_exchange: 'قیمت بازار از',
  offer_minimum_amount: ({ COIN }: Values<'COIN'>) => `حداقل هر معامله به ${COIN}`,
  offers_explain_min_amount: ({ COIN, amount }: Values<'COIN' | 'amount'>) => `دست‌کم ${amount} ${COIN}`,
  payment_time_limit: 'مهلت پرداخت',
  // Takes Nodes, since its values sit among styled parts, and uses exchange twice: once for the
  // current rate and once for the warning that the price moves with it. The line breaks beside the
  // brackets leave no space, so they close tightly around the bold rate, while the space before
  // the lighter sentence is on the same line as its tag and is kept.
  offer_maker_btc_price_explanation: ({ coin, exchange, rate }: Nodes<'coin' | 'exchange' | 'rate'>) => (
    <VText>
      این قیمت {coin} با نرخ فعلی {exchange} است (
      <VText bold color="primary">
        {rate}
      </VText>
      ). <VText color="base-light">هر وقت نرخ {exchange} عوض شود، این هم عوض می‌شود.</VText>
    </VText>
  ),
  offers_explain_terms: 'به طرف معامله بگویید چه چیزی برایتان مهم است، مثلاً کدام بانک‌ها را می‌پذیرید.',
  terms_of_trade_invalid: 'شرایط خود را برای این روش پرداخت بنویسید.',
  allow_user_level_from: 'حداقل سطح طرف معامله',
  not_set: 'هر سطحی',
  advertisements: 'آگهی‌ها',
  market_buy_price: 'قیمت خرید بازار',
  market_sell_price: 'قیمت فروش بازار',
  accept_bad_buy_price: 'می‌پذیرم که بالاتر از قیمت بازار بخرم',
  accept_bad_sell_price: 'می‌پذیرم که پایین‌تر از قیمت بازار بفروشم',

  // Payment details
  buy_more_than_missing: 'می‌توانید بیشتر از آن هم بخرید. هر چه بماند در کیف پولتان می‌ماند.',
  trade_payment_details: 'اطلاعات پرداخت',
  vantorix_wallet: 'کیف پول Vantorix',
  bank_name: 'بانک',
  bank_account_number: 'شمارهٔ حساب',
  bank_account_name: 'نام صاحب حساب',
  payment_method: 'روش پرداخت',
  ifsc_code: 'کد IFSC',
  document_id_number: 'شمارهٔ مدرک شناسایی',
  phone_number: 'شمارهٔ تلفن',
  account_holder_looking: 'از بانک می‌پرسیم این حساب به نام کیست…',
  account_holder_unknown: 'نتوانستیم بفهمیم این حساب به نام کیست. شماره را بررسی کنید و بعد نام را خودتان وارد کنید.',
  linked_account: 'حساب بانکی متصل',
  linked_accounts_none: 'اکنون هیچ حساب بانکی متصلی ندارید که بتوان از آن استفاده کرد.',
  // The sample number comes from the caller, so this message isn't tied to one country's phone
  // format.
  account_check_phone: ({ example }: Values<'example'>) => `شمارهٔ تلفن را کامل وارد کنید، مثل ${example}.`,
  account_check_email: 'یک ایمیل وارد کنید، مثل linh@example.com.',
  trade_check_account_number: 'این درست به نظر نمی‌رسد. آن را از برنامهٔ بانکتان کپی کنید.',
  invalid_bank_account_number: 'این شمارهٔ حساب درست به نظر نمی‌رسد. آن را بررسی کنید و دوباره تلاش کنید.',
  add_new: 'افزودن',
  p2p_banking_notice_info:
    'حساب بانکی متصلی را انتخاب کنید تا همین که بانکش پرداخت را اعلام کرد، رمزارز را از طرف شما تحویل دهیم.',
  alipay_email: 'حساب Alipay',
  alipay_qr_url: 'کد QR در Alipay',
  wechat_qr_url: 'کد QR در WeChat',
  offer_alipay_email: 'حساب Alipay',
  offer_alipay_email_explain: 'ایمیل یا شمارهٔ تلفن حساب Alipay شما',
  offer_alipay_qr_url: 'کد QR در Alipay',
  offer_alipay_qr_url_explain: 'عکس کدی که دیگران برای پرداخت به شما اسکن می‌کنند',
  offer_wechat_qr_url: 'کد QR در WeChat',
  offer_wechat_qr_url_explain: 'عکس کدی که دیگران برای پرداخت به شما اسکن می‌کنند',
};
