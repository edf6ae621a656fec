/*
 * Words an offer's page in Persian: its price and limits, the promises to buyer and seller, the
 * reasons it cannot be taken, and facts about the trader. The caller chooses among entries for the
 * same spot, such as the different protection texts, since no entry here makes that choice.
 * Functions insert their values unchanged, so rounding, digit grouping and signs must be settled
 * beforehand. Amounts are mostly passed apart from their currency, which the sentence adds after
 * them.
 */
import type { Translated, Values } from '@/i18n/table';
import type { p2pOffer as english } from '../en/p2pOffer';

/**
 * Value names are not uniform across the table: most entries say coin, while a few say coinName,
 * coinCurrency or coin_currency. Use the name each function asks for.
 */
export const p2pOffer: Translated<typeof english> = {
  // An offer on its own page
  offer_price_with_fee: ({ coin }: Values<'coin'>) => `قیمت هر ${coin} با احتساب کارمزد`,
  // Here the price must already carry its currency, because none is added. The percent is a bare
  // number: "100 USD" and 1 give "100 USD before the 1% fee".
  offer_price_without_fee: ({ price, percent }: Values<'price' | 'percent'>) => `${price} پیش از کارمزد ${percent}%`,
  // The words say only "relative to the market", so the sign has to come with the number. -2 reads
  // as below the market and +2 as above it, but a plain 2 leaves the direction open. An offer at
  // the market price has its own entry next.
  offer_price_to_market: ({ percent }: Values<'percent'>) => `${percent}% نسبت به بازار`,
  offer_price_as_market: 'به قیمت بازار',
  offer_you_pay_by: 'می‌پردازید با',
  offer_you_are_paid_by: 'پول می‌گیرید با',
  offer_whole_trade_takes: 'زمان معمول کل معامله',
  // Expects whole minutes as a number without a unit: 15 gives "15 minutes".
  offer_minutes_to_pay: ({ minutes }: Values<'minutes'>) => `${minutes} دقیقه`,
  offer_available: 'موجودی',
  offer_still_wanted: 'خریدار هنوز می‌خواهد',
  offer_see_profile: 'پروفایل',
  // Explains the order that protects the buyer: the coins leave the seller's wallet when the trade
  // starts, before any payment, and stay locked until it is confirmed or cancelled.
  explain: ({ coin }: Values<'coin'>) =>
    `با شروع معامله، ${coin} از کیف پول فروشنده به حساب امانی Vantorix می‌رود و تا تأیید یا لغو معامله همان‌جا قفل می‌ماند. پس وقتی دارید می‌پردازید، فروشنده نمی‌تواند آن را پس بگیرد.`,
  // For payment outside the wallet. The last sentence warns the buyer not to pay early, because
  // the coins are locked only once a trade is open.
  offer_buyer_protection: ({ coin }: Values<'coin'>) =>
    `${coin} فروشنده را تا تأیید پرداخت قفل می‌کنیم. فقط وقتی بپردازید که معامله از شما بخواهد.`,
  // Differs from the text above in what releases the coins: the seller's bank reporting the
  // payment, with no one pressing a button. Use it only for offers that work that way.
  offer_automatic_buyer_protection: ({ coin }: Values<'coin'>) =>
    `${coin} فروشنده را قفل می‌کنیم. وقتی بانک او پرداخت شما را اعلام کند، خودکار به شما می‌رسد. فقط وقتی بپردازید که معامله از شما بخواهد.`,
  // For a seller paid from wallet to wallet. Coins and money change hands at the same moment, so
  // nothing is said about confirming a payment.
  offer_wallet_seller_protection: ({ coin }: Values<'coin'>) =>
    `${coin} شما فقط همان لحظه‌ای به خریدار می‌رسد که پولش به کیف پول شما بیاید.`,
  // For a seller paid outside the wallet. It names the two who can release the coins, the seller
  // and the support team.
  offer_seller_protection: ({ coin }: Values<'coin'>) =>
    `خریدار فقط وقتی ${coin} شما را می‌گیرد که شما یا تیم پشتیبانی پرداخت را تأیید کنید.`,

  // How much to trade
  offer_you_pay: 'می‌پردازید',
  offer_you_send: 'می‌فرستید',
  offer_you_receive: 'می‌گیرید',
  // The currency is written once, after the upper limit, so both limits must be in it: 10, 500 and
  // USD give "each trade from 10 to 500 USD".
  offer_limits_range: ({ min, max, currency }: Values<'min' | 'max' | 'currency'>) =>
    `هر معامله از ${min} تا ${max} ${currency}`,
  // The same range as a request, for an amount outside it. Give it the limits that
  // offer_limits_range shows, or the two will disagree on the page.
  offer_amount_out_of_limits: ({ min, max, currency }: Values<'min' | 'max' | 'currency'>) =>
    `مبلغی از ${min} تا ${max} ${currency} وارد کنید.`,
  // The tax has already been taken from what the reader receives, so the received amount shown
  // with it must be the one after tax.
  offer_tax_withheld: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `مالیات ${amount} ${currency} از آنچه می‌گیرید کم شده است.`,
  offer_agree: 'شرایط را می‌پذیرم',
  offer_agree_first: 'برای ادامه، شرایط را بپذیرید.',
  // The amount is the money paid, not the quantity of coins: 50 and USD mean buying for 50 USD.
  offer_buy_for: ({ amount, currency }: Values<'amount' | 'currency'>) => `خرید به مبلغ ${amount} ${currency}`,
  // Again the amount is in money. For a seller it is the value of the trade, not the number of
  // coins sent.
  offer_sell_for: ({ amount, currency }: Values<'amount' | 'currency'>) => `فروش به مبلغ ${amount} ${currency}`,
  offer_login_keeps_amount: 'حالا وارد حسابتان می‌شوید. لازم نیست مبلغ را دوباره وارد کنید.',
  offer_price_warning: 'قیمت را بررسی کنید',

  // Paying from the wallet
  offer_wallet_lacks_money: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `برای این معامله ${amount} ${currency} دیگر در کیف پول ${currency} خود لازم دارید.`,
  // Goes with the message above, whose amount is what is still lacking and not the whole price.
  // For a trade of 100 with 30 in the wallet, both should say 70.
  offer_deposit_money: ({ amount, currency }: Values<'amount' | 'currency'>) => `واریز ${amount} ${currency}`,
  offer_finish_deposit: 'تکمیل واریز',

  // Why an offer cannot be taken
  offer_gone: 'این آگهی دیگر وجود ندارد.',
  offer_not_loaded: 'این آگهی باز نشد. اتصال اینترنت را بررسی کنید و دوباره تلاش کنید.',
  offer_see_others: 'دیدن آگهی‌های دیگر',
  offer_switched_off: 'این آگهی فعلاً بسته است.',
  offer_user_barred: 'حساب شما فعلاً نمی‌تواند معامله کند. تیم پشتیبانی دلیلش را به شما می‌گوید.',
  offer_is_yours_off: 'این آگهی خودتان است. خاموش است و هیچ‌کس نمی‌تواند با آن معامله کند.',
  offer_asks_for_documents: 'اول احراز هویت می‌کنید. فرستادن مدرک شناسایی چند دقیقه طول می‌کشد و بعد آن را بررسی می‌کنیم.',
  offer_documents_in_review: 'هنوز مدارک شما را بررسی می‌کنیم. همین که پذیرفته شود، می‌توانید معامله کنید.',
  // The buyer's side of offer_wallet_seller_protection: payment comes from the wallet and the
  // coins arrive at once.
  offer_wallet_buyer_protection: ({ coin }: Values<'coin'>) => `از کیف پول خود می‌پردازید و همان لحظه ${coin} می‌گیرید.`,
  offer_is_yours: 'این آگهی خودتان است و خودتان نمی‌توانید با آن معامله کنید.',
  offer_change: 'ویرایش آگهی',

  // Who a trader is
  trader_about: ({ username }: Values<'username'>) => `دربارهٔ ${username}`,
  trader_country: 'کشور',
  trader_phone: 'شمارهٔ تلفن',
  trader_documents: 'هویت',
  trader_bank: 'حساب بانکی',
  trader_peers: 'مورد اعتماد کاربران',
  trader_bank_known: 'ثبت‌شده',
  trader_verified: 'تأییدشده',
  trader_not_verified: 'تأییدنشده',
  trader_in_review: 'در حال بررسی',
  trader_rejected: 'ردشده',
  trader_vouched_for: 'بله',
  trader_not_vouched_for: 'هنوز نه',
  trader_good_reviews: 'نظرهای خوب',
  trader_positive: 'خوب',
  trader_neutral: 'معمولی',
  trader_negative: 'بد',
  // The date is printed as given, so it must arrive already formatted for Persian readers.
  trader_since: ({ date }: Values<'date'>) => `عضو از ${date}`,
  trader_no_volume: 'هنوز معامله‌ای نکرده',

  // Around an offer and its trader
  offer_title_v2: ({ giftCardType, currency }: Values<'giftCardType' | 'currency'>) =>
    `· ${giftCardType} · ${currency}`,
  // Builds one line for sharing: the type in brackets, the coin's name with its code, then the
  // price. The price is a bare number because the currency follows it, so 60000 and USD end the
  // line with "60000 USD".
  offer_sharing_text: ({
    offerType,
    coinName,
    coinCurrency,
    pricePerCoin,
    currency,
  }: Values<'offerType' | 'coinName' | 'coinCurrency' | 'pricePerCoin' | 'currency'>) =>
    `آگهی یک کاربر (${offerType}): ${coinName} (${coinCurrency}) در Vantorix، ${pricePerCoin} ${currency}`,
  // Covers an offer that still has coins, but fewer than its own smallest trade needs. The code
  // appears twice, for what is left and for what the reader should look for elsewhere.
  offer_detail_total_smaller_than_min_amount: ({ coin_currency }: Values<'coin_currency'>) =>
    `${coin_currency} باقی‌ماندهٔ این آگهی به کوچک‌ترین معامله‌اش هم نمی‌رسد. برای معاملهٔ ${coin_currency} آگهی دیگری انتخاب کنید.`,
  // The percentage is measured from the buyer's price, not from the market. A bid of 80 with the
  // market at 100 makes the market 25% higher, though the bid is only 20% below it. As the words
  // say "more than", a percent of 20 is true here and 25 is not.
  low_bid_rate_confirmation: ({ percent }: Values<'percent'>) =>
    `قیمت بازار بیش از ${percent}% بالاتر از قیمت این خریدار است. با این حال می‌فروشید؟`,
  // Here the market is the base: a price of 125 against 100 is 25% above it. The two warnings need
  // different sums, so one result cannot serve both.
  high_ask_rate_confirmation: ({ percent }: Values<'percent'>) =>
    `قیمت این فروشنده بیش از ${percent}% بالاتر از قیمت بازار است. با این حال می‌خرید؟`,
  profile_block: 'مسدود کردن',
  profile_blocked: 'این کاربر را مسدود کرده‌اید.',
  profile_block_explanation: 'دیگر آگهی‌های هم را نمی‌بینید.',
  profile_unblock: 'رفع مسدودی',
  profile_unblock_explanation: 'دوباره آگهی‌های هم را می‌بینید، مگر اینکه این کاربر هم شما را مسدود کرده باشد.',
  profile_error_blocking: 'انجام نشد. دوباره تلاش کنید.',
  unblock: 'رفع مسدودی',
  blockExplanation: 'دیگر آگهی‌های هم را نمی‌بینید.',
  unblockExplanation: 'دوباره آگهی‌های هم را می‌بینید، مگر اینکه این کاربر هم شما را مسدود کرده باشد.',
  tradeVolume: 'حجم معامله',
  tradeCount: 'معامله‌های انجام‌شده',
  partnerCount: 'طرف‌های معامله',
  // The name follows the word for "about" and ends the heading, as in trader_about, so a bare
  // username is enough.
  feedbackFor: ({ username }: Values<'username'>) => `نظرها دربارهٔ ${username}`,
  certify_this_account: 'این کاربر را می‌شناسم و به او اعتماد دارم',
  certified_this_account: 'به این کاربر اعتماد دارید',
  certify_explanation: 'دیگران روی حرف شما حساب می‌کنند. فقط اگر این کاربر را واقعاً می‌شناسید این را بگویید.',
  offer_payment_time: 'مهلت پرداخت',
  offers_out_of_sight: 'تا وقتی دوباره بتوانید معامله کنید، کسی آگهی‌های شما را نمی‌بیند.',
  offers_all_paused: 'الان هیچ‌کس نمی‌تواند با آگهی‌های شما معامله کند. برای معامله، یکی را روشن کنید.',
  offer_more: 'گزینه‌های دیگر این آگهی',
  number_of_uncompleted_trade_tooltip: 'معامله‌هایی که شروع شده اما هنوز تمام نشده است.',

  price_included_fee: 'قیمت‌ها با احتساب کارمزد است.',
  blockedAccounts: 'کاربران مسدودشده',
  profileErrorBlocking: 'انجام نشد. دوباره تلاش کنید.',
};
