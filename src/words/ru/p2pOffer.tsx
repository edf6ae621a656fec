/*
 * Wording for an offer's page: its price, limits, protection, the reasons it cannot be taken, and
 * the trader behind it. Each entry is a string or a function returning one, with no markup, so the
 * results also fit places that accept only text. Amounts, dates and percentages are inserted as
 * given: nothing is rounded, formatted or checked here, so the caller prepares them. Several
 * protection texts differ only in who or what sets the coins free, and the caller has to pick the
 * one that matches how the trade is paid.
 */
import type { Translated, Values } from '@/i18n/table';
import type { p2pOffer as english } from '../en/p2pOffer';

/**
 * A few sentences appear twice, under snake_case and camelCase keys such as
 * profile_block_explanation and blockExplanation, so an edit to one has to be repeated in the
 * other.
 */
export const p2pOffer: Translated<typeof english> = {
  // An offer on its own page
  offer_price_with_fee: ({ coin }: Values<'coin'>) => `Цена за 1 ${coin} с комиссией`,
  // The price needs its currency already attached, while the percent comes bare: «9500 RUB» and 1
  // give «9500 RUB без учёта комиссии 1%».
  offer_price_without_fee: ({ price, percent }: Values<'price' | 'percent'>) =>
    `${price} без учёта комиссии ${percent}%`,
  // The direction has to be in the value: +5 gives «+5% к рынку», and a bare 5 would not say above
  // or below. A price equal to the market has its own wording in the next entry.
  offer_price_to_market: ({ percent }: Values<'percent'>) => `${percent}% к рынку`,
  offer_price_as_market: 'По рыночной цене',
  offer_you_pay_by: 'Вы платите через',
  offer_you_are_paid_by: 'Вам платят через',
  offer_whole_trade_takes: 'Вся сделка обычно занимает',
  // «мин» is an abbreviation that does not change with the number, so 1, 2 and 15 need no plural
  // forms.
  offer_minutes_to_pay: ({ minutes }: Values<'minutes'>) => `${minutes} мин`,
  offer_available: 'Доступно',
  offer_still_wanted: 'Покупателю ещё нужно',
  offer_see_profile: 'Профиль',
  // The coin is treated as plural throughout («которые», «переходят», «они»), which suits a code
  // such as BTC or USDT.
  explain: ({ coin }: Values<'coin'>) =>
    `Когда сделка начинается, ${coin}, которые вы покупаете, переходят из кошелька продавца в резерв Vantorix. Они остаются там, пока сделка не подтверждена или не отменена, поэтому продавец не может забрать их, пока вы платите.`,
  // General promise to a buyer. It does not say who confirms the payment, unlike the next entry,
  // which names the seller's bank.
  offer_buyer_protection: ({ coin }: Values<'coin'>) =>
    `Мы держим ${coin} продавца в резерве, пока оплата не подтверждена. Платите только тогда, когда вас попросит об этом сделка.`,
  // Only fits a seller whose bank reports payments, because it promises the coins without the
  // seller confirming anything.
  offer_automatic_buyer_protection: ({ coin }: Values<'coin'>) =>
    `Мы держим ${coin} продавца в резерве. Когда банк продавца сообщит о вашей оплате, вы получите их автоматически. Платите только тогда, когда вас попросит об этом сделка.`,
  // For a sale paid from wallet to wallet: coins and money change hands at one moment, so there is
  // no confirmation to mention.
  offer_wallet_seller_protection: ({ coin }: Values<'coin'>) =>
    `Ваши ${coin} переходят к покупателю только в тот момент, когда деньги поступают в ваш кошелёк.`,
  // For a payment made outside the wallet. It names the two who can confirm it, the seller and
  // support, and rules out release by anyone else.
  offer_seller_protection: ({ coin }: Values<'coin'>) =>
    `Покупатель получит ваши ${coin}, только когда оплату подтвердите вы или служба поддержки.`,

  // How much to trade
  offer_you_pay: 'Вы платите',
  offer_you_send: 'Вы отправляете',
  offer_you_receive: 'Вы получаете',
  // The currency is written once, after the upper limit: 500, 10000 and RUB give «От 500 до 10000
  // RUB за сделку».
  offer_limits_range: ({ min, max, currency }: Values<'min' | 'max' | 'currency'>) =>
    `От ${min} до ${max} ${currency} за сделку`,
  // Shown for an amount outside the limits; it should get the same min and max as the range above,
  // or the two texts would contradict each other.
  offer_amount_out_of_limits: ({ min, max, currency }: Values<'min' | 'max' | 'currency'>) =>
    `Введите сумму от ${min} до ${max} ${currency}.`,
  // The tax is described as already taken off. If 1000 RUB is due and 30 is withheld, the sum
  // shown beside it must be 970, or the reader would subtract twice.
  offer_tax_withheld: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `Налог ${amount} ${currency} уже вычтен из суммы, которую вы получите.`,
  offer_agree: 'Я принимаю условия',
  offer_agree_first: 'Примите условия, чтобы продолжить.',
  // The amount is the money spent, not the quantity of coin: «Купить на 5000 RUB».
  offer_buy_for: ({ amount, currency }: Values<'amount' | 'currency'>) => `Купить на ${amount} ${currency}`,
  // Here too the amount is in money, so a seller reads what the sale is worth, not how many coins
  // leave.
  offer_sell_for: ({ amount, currency }: Values<'amount' | 'currency'>) => `Продать на ${amount} ${currency}`,
  offer_login_keeps_amount: 'Дальше нужно войти в аккаунт. Вводить сумму ещё раз не придётся.',
  offer_price_warning: 'Проверьте цену',

  // Paying from the wallet
  offer_wallet_lacks_money: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `Для этой сделки в вашем кошельке ${currency} не хватает ${amount} ${currency}.`,
  // Takes the sum to add, not the new balance: with 3000 in the wallet and 5000 needed, pass 2000.
  offer_deposit_money: ({ amount, currency }: Values<'amount' | 'currency'>) => `Пополнить на ${amount} ${currency}`,
  offer_finish_deposit: 'Завершить пополнение',

  // Why an offer cannot be taken
  offer_gone: 'Этого объявления больше нет.',
  offer_not_loaded: 'Не удалось загрузить объявление. Проверьте соединение и попробуйте ещё раз.',
  offer_see_others: 'Другие объявления',
  offer_switched_off: 'Это объявление сейчас закрыто.',
  offer_user_barred: 'Сделки для вашего аккаунта сейчас недоступны. Служба поддержки объяснит почему.',
  offer_is_yours_off: 'Это ваше объявление. Оно выключено, поэтому открыть сделку по нему никто не может.',
  offer_asks_for_documents:
    'Сначала вы подтверждаете личность. Отправить документ – дело нескольких минут, затем мы его проверим.',
  offer_documents_in_review: 'Мы ещё проверяем ваши документы. Вы сможете заключать сделки, как только мы их примем.',
  // The buyer's side of a wallet trade. No reserve is mentioned, because payment and receipt are
  // one step.
  offer_wallet_buyer_protection: ({ coin }: Values<'coin'>) =>
    `Вы платите из кошелька и в тот же момент получаете ${coin}.`,
  offer_is_yours: 'Это ваше объявление, поэтому сами вы не можете открыть по нему сделку.',
  offer_change: 'Изменить объявление',

  // Who a trader is
  trader_about: ({ username }: Values<'username'>) => `О пользователе ${username}`,
  trader_country: 'Страна',
  trader_phone: 'Номер телефона',
  trader_documents: 'Личность',
  trader_bank: 'Банковский счёт',
  trader_peers: 'Доверие других пользователей',
  trader_bank_known: 'Указан',
  trader_verified: 'Подтверждено',
  trader_not_verified: 'Не подтверждено',
  trader_in_review: 'На проверке',
  trader_rejected: 'Отклонено',
  trader_vouched_for: 'Есть',
  trader_not_vouched_for: 'Пока нет',
  trader_good_reviews: 'Хорошие отзывы',
  trader_positive: 'Хорошо',
  trader_neutral: 'Нормально',
  trader_negative: 'Плохо',
  // Starts with a small letter, so it reads as a detail within a line and not as a sentence. The
  // date must arrive already formatted for Russian readers.
  trader_since: ({ date }: Values<'date'>) => `регистрация: ${date}`,
  trader_no_volume: 'Сделок пока нет',

  // Around an offer and its trader
  offer_title_v2: ({ giftCardType, currency }: Values<'giftCardType' | 'currency'>) =>
    `· ${giftCardType} · ${currency}`,
  // offerType follows «хочет», so it must be a Russian infinitive in lower case: «купить»,
  // Bitcoin, BTC, 9500 and RUB give «Пользователь хочет купить Bitcoin (BTC) на Vantorix, цена:
  // 9500 RUB».
  offer_sharing_text: ({
    offerType,
    coinName,
    coinCurrency,
    pricePerCoin,
    currency,
  }: Values<'offerType' | 'coinName' | 'coinCurrency' | 'pricePerCoin' | 'currency'>) =>
    `Пользователь хочет ${offerType} ${coinName} (${coinCurrency}) на Vantorix, цена: ${pricePerCoin} ${currency}`,
  // About an offer that is still open but has too little left: with a smallest trade of 0.01 and
  // 0.004 remaining, no permitted amount fits.
  offer_detail_total_smaller_than_min_amount: ({ coin_currency }: Values<'coin_currency'>) =>
    `В этом объявлении осталось меньше ${coin_currency}, чем нужно для самой маленькой сделки. Чтобы торговать ${coin_currency}, выберите другое объявление.`,
  // The gap is measured from the buyer's price. With a market price of 100 and a bid of 90 it is
  // about 11.1%, so the sentence holds for a percent of 10.
  low_bid_rate_confirmation: ({ percent }: Values<'percent'>) =>
    `Рыночная цена выше цены этого покупателя более чем на ${percent}%. Всё равно продать?`,
  // Here the gap is measured from the market price: 115 against 100 is 15% above, so the sentence
  // holds for 10 but not for 15, because it says «более чем».
  high_ask_rate_confirmation: ({ percent }: Values<'percent'>) =>
    `Цена этого продавца выше рыночной более чем на ${percent}%. Всё равно купить?`,
  profile_block: 'Заблокировать',
  profile_blocked: 'Этот пользователь у вас в чёрном списке.',
  profile_block_explanation: 'Вы больше не будете видеть объявления друг друга.',
  profile_unblock: 'Разблокировать',
  profile_unblock_explanation:
    'Вы снова будете видеть объявления друг друга, если только этот пользователь не заблокировал и вас.',
  profile_error_blocking: 'Не получилось. Попробуйте ещё раз.',
  unblock: 'Разблокировать',
  blockExplanation: 'Вы больше не будете видеть объявления друг друга.',
  unblockExplanation:
    'Вы снова будете видеть объявления друг друга, если только этот пользователь не заблокировал и вас.',
  tradeVolume: 'Объём сделок',
  tradeCount: 'Завершённые сделки',
  partnerCount: 'Участники сделок',
  // The noun «пользователе» carries the case ending, so the username can stay exactly as its owner
  // wrote it.
  feedbackFor: ({ username }: Values<'username'>) => `Отзывы о пользователе ${username}`,
  certify_this_account: 'Я знаю этого человека и доверяю ему',
  certified_this_account: 'Вы доверяете этому пользователю',
  certify_explanation: 'На это полагаются другие. Подтверждайте, только если действительно знаете этого человека.',
  offer_payment_time: 'Время на оплату',
  offers_out_of_sight: 'Ваши объявления никто не увидит, пока вы снова не сможете заключать сделки.',
  offers_all_paused:
    'Сейчас никто не может открыть сделку ни по одному вашему объявлению. Включите хотя бы одно, чтобы получать сделки.',
  offer_more: 'Ещё по этому объявлению',
  number_of_uncompleted_trade_tooltip: 'Сделки, которые начались, но ещё не завершены.',

  price_included_fee: 'Цены включают комиссию.',
  blockedAccounts: 'Чёрный список',
  profileErrorBlocking: 'Не получилось. Попробуйте ещё раз.',
};
