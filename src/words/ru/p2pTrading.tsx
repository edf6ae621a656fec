/*
 * Supplies the Russian wording around a trade: opening it, quick buying and selling, requests for
 * another country, the trade list, chat, deposits, and publishing an offer with its payment
 * details. Each entry is looked up by key and is either a fixed string or a function that places
 * the caller's values into a sentence. Most of these functions return plain text; the ones with
 * JSX are used where a button label, a link or emphasis sits inside the sentence. Limits, prices
 * and fees are computed elsewhere, so a value has to arrive in the form in which it should be
 * read.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ButtonName, VText } from '@/ui/markup';
import { openTradingPolicy } from '@/ui/markup/addresses';
import type { p2pTrading as english } from '../en/p2pTrading';

/**
 * Unlike p2pTradeRoom, this table spreads in no other one, so the wording for its keys is written
 * out below. Its annotation comes from the type of the English table, which makes that table the
 * reference when a key is added or renamed.
 */
export const p2pTrading: Translated<typeof english> = {
  // Before a trade opens
  account_phone_is_required: 'Подтвердите номер телефона, чтобы открыть сделку.',
  account_verification_is_required_to_buy: 'Подтвердите личность, чтобы открыть сделку.',
  trade_require_kyc_message: 'Подтвердите личность, чтобы открыть сделку.',
  buyer_sending_bank_name_label: 'Из какого банка вы заплатите?',
  buyer_sending_bank_name_confirming_label:
    'У меня не тот банк, что у продавца. Я понимаю, что деньги могут прийти только на следующий рабочий день.',
  other_bank: 'Другой банк',
  choose_transfer_bank: 'Выберите свой банк',
  choose_transfer_bank_description:
    'Мы покажем счёт продавца, который лучше всего подходит к вашему банку, чтобы деньги пришли быстрее.',
  deposit_from_bank_name: 'Оплата из банка',
  // The user is asked to quote this number to support, so it is bold and stands apart from the
  // sentence. errorCode goes in as a node and is shown as given.
  trade_created_error: ({ errorCode }: Nodes<'errorCode'>) => (
    <VText>
      Что-то пошло не так, пока мы искали вторую сторону сделки. Если это повторяется, сообщите службе поддержки этот
      номер: <VText bold>{errorCode}</VText>.
    </VText>
  ),

  trade_change_amount: 'Изменить сумму',
  // The noun carries the case («у пользователя», and «пользователю» in the next entry), which lets
  // the username stay unchanged and selectable by sight.
  trade_buying_from: ({ username }: Values<'username'>) => `Покупка у пользователя ${username}`,
  trade_selling_to: ({ username }: Values<'username'>) => `Продажа пользователю ${username}`,
  trade_how_it_goes: 'Что будет дальше',
  trade_ready_to_open: 'Всё готово к открытию сделки',
  trade_open: 'Открыть сделку',
  // Addressed to the buyer. The order it describes is the protection: the trade starts, the
  // seller's coin is reserved, and only then does the trade ask for money. Paying earlier would
  // mean paying with nothing held.
  trade_coin_locked_for_you: ({ coin }: Values<'coin'>) =>
    `Когда сделка начнётся, мы возьмём ${coin} продавца в резерв для вас. Платите только тогда, когда вас попросит об этом сделка.`,
  // The seller's counterpart of trade_coin_locked_for_you. It names the two ways the coin can
  // leave the reserve: the seller confirms the payment, or support does so in a dispute.
  trade_your_coin_locked: ({ coin }: Values<'coin'>) =>
    `Мы берём ваши ${coin} в резерв до того, как покупатель заплатит. Он получит их, только когда оплату подтвердите вы или, при споре, служба поддержки.`,
  trade_pay_from_own_account: 'Платите со счёта на своё имя и не упоминайте криптовалюту в назначении платежа.',
  trade_do_not_explain_again: 'Я это знаю. Больше не показывать.',
  // money must contain its currency, because the text adds none. The charge happens on opening the
  // trade, so this has to be read before the button is pressed.
  trade_wallet_pays_now: ({ money }: Values<'money'>) =>
    `${money} спишется из вашего кошелька, как только вы откроете сделку.`,
  trade_wallet_gets_coin: ({ coin }: Values<'coin'>) => `Вы сразу получите ${coin}. Больше ничего платить не нужно.`,
  // The buyer is told that nothing is reserved while the wallet is short of money.
  // trade_wallet_buyer_can_wait tells the seller the same fact from the other side: the coin is
  // still theirs during the wait. minutes is a plain number, as «мин» is in the text.
  trade_wallet_can_wait: ({ minutes }: Values<'minutes'>) =>
    `Если в кошельке не хватает денег, сделка ждёт их до ${minutes} мин. Всё это время криптовалюта не в резерве для вас.`,
  // In a wallet trade the coin moves by itself. It says so outright because sellers in other
  // trades have to release the coin by hand after checking the payment.
  trade_wallet_coin_goes: ({ coin }: Values<'coin'>) =>
    `Ваши ${coin} перейдут к покупателю автоматически. Передавать их самостоятельно не нужно.`,
  trade_wallet_gets_money: ({ money }: Values<'money'>) => `${money} из кошелька покупателя поступит в ваш.`,
  trade_wallet_buyer_can_wait: ({ minutes, coin }: Values<'minutes' | 'coin'>) =>
    `Если в кошельке покупателя не хватает денег, сделка ждёт их до ${minutes} мин. Всё это время ${coin} остаются вашими.`,
  trade_wallet_pay: ({ money }: Values<'money'>) => `Заплатить ${money} сейчас`,
  // The parameter is coins, not coin, and is printed right after the verb, so it should hold the
  // full quantity, such as "0.5 BTC".
  trade_wallet_sell: ({ coins }: Values<'coins'>) => `Продать ${coins}`,
  trade_card_to_pay_with: 'Какой подарочной картой вы заплатите?',
  trade_card_to_get: 'Какую подарочную карту вы хотите?',
  // Same promise as trade_coin_locked_for_you, but the thing held back is the gift card code. A
  // code can be used by whoever sees it, so sending it before the coin is reserved would be like
  // paying early.
  trade_card_coin_locked_for_you: ({ coin }: Values<'coin'>) =>
    `Когда сделка начнётся, мы возьмём ${coin} продавца в резерв для вас. Отправляйте код только тогда, когда вас попросит об этом сделка.`,
  trade_card_send_code_there:
    'Отправьте код подарочной карты на странице сделки. Там его увидит и служба поддержки и сможет вам помочь.',
  // The time covers two actions, sending the code and confirming it. With minutes "30" and coin
  // "BTC", a code that was sent but not confirmed within 30 minutes still leads to the BTC
  // returning to the seller.
  trade_card_time: ({ coin, minutes }: Values<'coin' | 'minutes'>) =>
    `У вас ${minutes} мин, чтобы отправить код и подтвердить это. После этого ${coin} вернутся к продавцу.`,
  // Tells the seller to redeem the card first and compare the full face value, because handing
  // over the coin cannot be reversed.
  trade_card_redeem_first: ({ coin }: Values<'coin'>) =>
    `Сначала активируйте подарочную карту и передавайте ${coin}, только когда получите весь номинал. Отменить это нельзя.`,
  trade_open_accepts_terms: 'Открывая сделку, вы принимаете эти условия.',
  trade_terms_of: ({ username }: Values<'username'>) => `Условия пользователя ${username}`,
  trade_your_bank: 'Ваш банк',
  trade_choose_bank: 'Выберите банк',
  trade_service_to_pay_with: 'Чем вы заплатите?',
  trade_known_accounts: 'Ваши сохранённые счета:',
  trade_where_you_are_paid: 'Куда вам заплатить?',
  // The verb «увидят» is plural and covers both the named user and support, so it stays correct
  // for any username.
  trade_where_you_are_paid_description: ({ username }: Values<'username'>) =>
    `Это увидят только ${username} и служба поддержки.`,
  offer_publish_needs_phone: 'Подтвердите номер телефона, чтобы опубликовать объявление.',
  offer_publish_needs_documents: 'Перед публикацией подтвердите личность. Всё, что вы ввели, сохранится.',
  trade_search: 'Имя, сумма или номер сделки',
  trade_verify_phone: 'Ваш номер телефона',
  trade_opening: 'Открываем сделку',
  trade_opening_description: 'Это займёт несколько секунд. Пока ничего не платите.',
  trade_none_prepared: 'Открывать пока нечего. Сначала выберите объявление.',
  trade_choose_offer: 'Смотреть объявления',

  // Trading across countries
  document_type: 'Документ',
  note: 'Примечание',
  submit_cross_country_trade_request_success: 'Ваша заявка получена. Результат появится здесь.',
  document_photo: 'Фото документа',
  document_photo_required: 'Добавьте фото документа.',
  passport: 'Паспорт',
  driving_license: 'Водительские права',
  national_id: 'Удостоверение личности',
  // Country names change their ending in Russian («в Индии», but «Индия»). The colon here, and the
  // brackets or colons in the entries below, let the name be inserted in its basic form, giving
  // «Объявления в другой стране: Индия».
  cross_country_request_title: ({ country }: Values<'country'>) => `Объявления в другой стране: ${country}`,
  // Explains the rule behind the request: buying offers are open in the country that issued the
  // document, and any further country needs a document to be checked first.
  cross_country_request_description: ({ country }: Values<'country'>) =>
    `Вы можете создавать объявления о покупке в стране, которая выдала ваш документ. Чтобы создавать их и в другой стране (${country}), отправьте нам документ. Мы проверим его и покажем результат здесь.`,
  // Shown for a country that is already open. The request form works for the market being viewed,
  // so asking for another country means switching to its market first.
  cross_country_already_allowed: ({ country }: Values<'country'>) =>
    `Вам уже доступна страна: ${country}. Чтобы запросить другую, сначала перейдите на её рынок.`,
  cross_country_request_send: 'Отправить заявку',
  cross_country_request_pending: 'На проверке',
  cross_country_request_pending_text: 'Мы проверяем ваш документ. Страницу можно закрыть: мы сообщим вам.',
  cross_country_request_approved: 'Одобрено',
  cross_country_request_approved_text: ({ country }: Values<'country'>) => `Теперь вам доступна страна: ${country}.`,
  cross_country_request_rejected: 'Не одобрено',
  cross_country_request_rejected_text: 'Мы не смогли принять этот документ. Можно отправить другой.',
  cross_country_request_again: 'Отправить другой документ',
  cross_country_request_sent_at: 'Отправлено',
  // Covers the state before any request exists, next to the pending, approved and rejected texts
  // above. A failed load has its own message, so that it is not mistaken for having sent nothing.
  cross_country_request_none: ({ country }: Values<'country'>) =>
    `Вы ещё не отправляли заявку на эту страну: ${country}.`,
  cross_country_request_ask: 'Отправить сейчас',
  cross_country_request_not_loaded: 'Не удалось загрузить вашу заявку.',

  // Best offers for an amount
  noOffers: 'Сейчас объявлений нет. Создайте своё, и к вам придут другие.',
  // Takes the amount and the currency apart and joins them with a space. quick_no_offers further
  // down has only amount, which therefore has to include the currency itself.
  noOffersWithAmountAndCurrency: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `Сейчас нет объявлений на ${amount} ${currency}. Попробуйте другую сумму или создайте своё объявление.`,
  no_ads_text: 'Объявлений здесь пока нет',
  create_advertisement: 'Создать объявление',
  menu_fiat_wallet: ({ currency }: Values<'currency'>) => `Кошелёк ${currency}`,
  secure: 'мгновенно',
  upgrade_kyc_guide_message: 'Подтвердите личность, чтобы покупать и продавать.',
  price_impact: 'Влияние на цену',
  price_impact_warning: 'Сильное влияние на цену',
  price_impact_explanation: 'Крупные заявки сдвигают цену. Здесь показано, насколько ваша цена хуже рыночной.',
  // The percentage comes ready formatted, sign included, because the text adds no «%»: "3%" gives
  // «на 3% больше рыночной цены». offer_price_far_above works the other way and adds the sign
  // itself, so the two values are not interchangeable.
  price_impact_buy_coin_warning: ({ formattedPriceImpactPercentage }: Values<'formattedPriceImpactPercentage'>) =>
    `Вы заплатите на ${formattedPriceImpactPercentage} больше рыночной цены.`,
  // For a seller a worse price means receiving less, so the direction word is «меньше». The value
  // has to be positive in both entries; "-3%" would read as a double negation.
  price_impact_sell_coin_warning: ({ formattedPriceImpactPercentage }: Values<'formattedPriceImpactPercentage'>) =>
    `Вы получите на ${formattedPriceImpactPercentage} меньше рыночной цены.`,
  agree_to_buy_with_worse_price: 'Меня устраивает покупка по этой цене',
  agree_to_sell_with_worse_price: 'Меня устраивает продажа по этой цене',
  quick_nobody_sells: ({ amount }: Values<'amount'>) => `Сейчас никто из других пользователей не продаёт ${amount}.`,
  // The way out is a different amount or payment method. When a workable amount is known,
  // quick_try_more or quick_try_less gives a concrete hint instead.
  quick_no_offers: ({ amount }: Values<'amount'>) =>
    `Сейчас никто не принимает ${amount}. Попробуйте другую сумму или другой способ оплаты.`,
  // near is the boundary that would work and is itself included. With amount "$10" and near "$50"
  // the text says that nobody accepts $10 and suggests $50 or more.
  quick_try_more: ({ amount, near }: Values<'amount' | 'near'>) =>
    `Сейчас никто не принимает ${amount}. Попробуйте ${near} или больше.`,
  // The upper side of the same hint: amount is too large, and near is the highest sum worth
  // trying. Mixing up these two entries would send the user further away from an available offer.
  quick_try_less: ({ amount, near }: Values<'amount' | 'near'>) =>
    `Сейчас никто не принимает ${amount}. Попробуйте ${near} или меньше.`,
  // Says that the order was accepted, not that it was filled. Keep that distinction, since
  // quick_pool_explanation promises the exchange of money only once the order is executed.
  amm_swap_quick_buy_order_created_successfully: ({ coinCurrency }: Values<'coinCurrency'>) =>
    `Заявка на покупку ${coinCurrency} принята.`,
  amm_swap_quick_sell_order_created_successfully: ({ coinCurrency }: Values<'coinCurrency'>) =>
    `Заявка на продажу ${coinCurrency} принята.`,
  // Creating the deposit moves no money yet; the user still has to make the transfer, so the
  // message ends with that step.
  fiat_deposit_created_successfully: ({ currency }: Values<'currency'>) =>
    `Ждём ваше пополнение ${currency}. Переведите деньги, чтобы завершить его.`,

  // Quick trade: the last question
  you_buy_coin: ({ formattedCoinAmount, formattedFiatAmount }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `Вы покупаете около ${formattedCoinAmount} за ${formattedFiatAmount}.`,
  offer_buy_coin: ({ coin }: Values<'coin'>) => `Купить ${coin}`,
  offer_sell_coin: ({ coin }: Values<'coin'>) => `Продать ${coin}`,
  // The word for "about" sits on the estimated side. When buying, the money is exact and the coin
  // amount approximate; when selling, the coin is exact and the money approximate. The two
  // amm_swap confirmations below follow the same pattern.
  you_sell_coin: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `Вы продаёте ${formattedCoinAmount} примерно за ${formattedFiatAmount}.`,
  quick_pool_fee: 'Комиссия, уже включена',
  quick_pool_explanation:
    'Вы заключаете сделку с Vantorix, а не с другим пользователем. Деньги спишутся и поступят в кошелёк, как только заявка исполнится.',
  quick_see_offer: 'Открыть объявление целиком',
  // totalAmountFormatted must bring its own currency, as nothing is printed after it, while
  // coinAmount is a bare figure followed by coinCurrency. "0.5", "BTC", "anna" and "$300" give
  // «Купить 0.5 BTC у пользователя anna за $300?».
  quick_buy_confirmation: ({
    coinCurrency,
    user,
    coinAmount,
    totalAmountFormatted,
  }: Values<'coinCurrency' | 'user' | 'coinAmount' | 'totalAmountFormatted' | 'offerCurrency'>) =>
    `Купить ${coinAmount} ${coinCurrency} у пользователя ${user} за ${totalAmountFormatted}?`,
  quick_sell_confirmation: ({
    coinCurrency,
    user,
    coinAmount,
    totalAmountFormatted,
  }: Values<'coinCurrency' | 'user' | 'coinAmount' | 'totalAmountFormatted' | 'offerCurrency'>) =>
    `Продать ${coinAmount} ${coinCurrency} пользователю ${user} за ${totalAmountFormatted}?`,
  // Two sums with different roles: the fiat amount is what the user transfers to the other person,
  // and the token amount is what arrives in the wallet. They can differ, so neither may stand in
  // for the other.
  quick_deposit_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'user'>) =>
    `Перевести ${fiatAmountFormatted} пользователю ${user} и получить ${fiatTokenAmountFormatted} в кошелёк?`,
  // The reverse of quick_deposit_confirmation: the token amount leaves the wallet and the fiat
  // amount arrives in a bank account.
  quick_withdraw_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'user'>) =>
    `Отправить ${fiatTokenAmountFormatted} из кошелька пользователю ${user} и получить ${fiatAmountFormatted} на банковский счёт?`,
  // Same question for payouts that do not go to a bank account. method follows «через» unchanged,
  // so it should be a name that reads well there.
  quick_withdraw_by_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    method,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'method' | 'user'>) =>
    `Отправить ${fiatTokenAmountFormatted} из кошелька пользователю ${user} и получить ${fiatAmountFormatted} через ${method}?`,
  // Names no other user, unlike quick_buy_confirmation, because these orders are described above
  // as a trade with Vantorix itself. The coin amount is marked with «около» since it is an
  // estimate.
  amm_swap_quick_buy_confirmation: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `Купить около ${formattedCoinAmount} за ${formattedFiatAmount}?`,
  amm_swap_quick_sell_confirmation: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `Продать ${formattedCoinAmount} примерно за ${formattedFiatAmount}?`,
  // openTradingPolicy is passed as a function and runs when the words are pressed, not while the
  // text is drawn. Only the name of the terms is pressable, which leaves the start of the sentence
  // as ordinary checkbox text.
  agree_terms_checkbox_title: () => (
    <VText type="l2">
      Я знаю и принимаю{' '}
      <VText color="primaryA" onPress={openTradingPolicy}>
        условия сервиса P2P
      </VText>
    </VText>
  ),
  insufficient_balance: 'Недостаточно средств',
  // «доступных» limits the statement to coin that can be used now, so a user with a larger total,
  // part of it in reserve, is not told something false.
  dont_have_enough_balance: ({ coin }: Values<'coin'>) => `У вас не хватает доступных ${coin}`,
  // totalAmount is money to pay in and coin is what it will buy. The purchase becomes possible
  // once the wallet holds enough, so the deposit alone does not complete it.
  explain_deposit_not_enough_blance: ({ coin, totalAmount }: Values<'coin' | 'totalAmount'>) =>
    `Внесите ${totalAmount}. Вы сможете купить ${coin}, как только в кошельке будет достаточно денег.`,
  deposit_coin_title: ({ coin }: Values<'coin'>) => `Внести ${coin}`,
  kyc_required_notice: 'Подтвердите личность, чтобы открыть сделку.',

  // My trades
  dashboard_escrow_active_trades: 'Активные сделки',
  dashboard_escrow_disputed_trades: 'Сделки со спором',
  dashboard_escrow_closed_trades: 'Отменённые сделки',
  dashboard_escrow_completed_trades: 'Завершённые сделки',
  reference: 'Номер сделки',
  tradesNotFound: 'Сделок здесь пока нет',
  download_csv_button: 'Прислать список на почту',
  download_trade_history_notice: 'Мы готовим ваш список. Он придёт на почту через несколько минут.',
  download_trade_history_error: 'Не удалось подготовить список. Попробуйте позже.',
  time_remaining: 'Осталось времени',
  // Putting the count after a colon avoids Russian number agreement: 1, 2 and 5 would each need a
  // different form of «сообщение», while «Новых сообщений: 1» is correct for any count.
  // banker_open_trades uses the same form.
  trade_unread_messages: ({ count }: Values<'count'>) => `Новых сообщений: ${count}`,
  banker_open_trades: ({ count }: Values<'count'>) => `Открытых сделок как агент: ${count}`,
  banker_commission_now: 'Ваше вознаграждение',
  banker_commission_next: 'Вознаграждение, когда сделок станет больше',
  value: 'Сумма',
  tradeValue: 'Стоимость',
  time: 'Время',
  tradePrefixBuyer: '(вы покупаете)',
  tradePrefixSeller: '(вы продаёте)',

  // Followed trades
  follow: 'Следить',
  unfollow: 'Не следить',
  followed_trades: 'Сделки',
  // Names the button by its key, so the sentence quotes the label «Следить» defined just above. It
  // is the text for an empty list and doubles as the instruction for filling it.
  followed_none: () => (
    <VText>
      Нажмите <ButtonName of="follow" /> у завершённой сделки, и здесь будет видно, сколько она стоила бы сегодня.
    </VText>
  ),
  followed_swaps: 'Обмены',
  // The neuter forms «Куплено» and «Продано» with a colon agree with any coin or amount, so value
  // can be a complete phrase such as "0.5 BTC".
  followed_bought: ({ value }: Values<'value'>) => `Куплено: ${value}`,
  followed_sold: ({ value }: Values<'value'>) => `Продано: ${value}`,
  followed_worth_now: 'Стоит сейчас',
  followed_buys_now: 'На эти деньги сейчас можно купить',
  trade_back_now: 'Обратная сделка',
  follow_trade_success: 'Вы следите за этой сделкой.',
  follow_trade_not_success: 'Не удалось начать следить за сделкой. Попробуйте ещё раз.',
  unfollow_trade_success: 'Вы больше не следите за этой сделкой.',
  unfollow_trade_not_success: 'Не получилось, вы всё ещё следите за этой сделкой. Попробуйте ещё раз.',

  // Where the money of a trade goes
  trade_where_to_pay: 'Платите сюда',
  trade_where_you_paid: 'Вы платили сюда',
  trade_where_you_get_paid: 'Вам платят сюда',
  // Shown to someone other than the payee, hence the name. The three labels above it speak
  // directly to the reader as the one who pays, has paid or is being paid.
  trade_where_partner_gets_paid: ({ partner }: Values<'partner'>) => `Счёт получателя ${partner}`,
  trade_deposit_needs_details: 'Расскажите подробнее о переводе, чтобы мы могли его найти',
  trade_faster_next_time: 'Ускорить следующую сделку',

  // Chat
  chat_with: 'Чат:',
  quick_our_offer: 'Предложение Vantorix',
  chat_system: 'Система',
  chat_auto_reply: '(автоответ)',
  trade_status: 'Сделка',
  opening: 'в процессе',
  trade_dispute: 'открыт спор',
  unknown: 'неизвестно',
  view_file: 'Открыть файл',
  live_chat_enable_placeholder: 'Напишите сообщение',
  live_chat_disable_placeholder: 'Этот чат закрыт',
  // most is the allowed maximum and length the size of the message as typed. With 500 and 620 the
  // user reads that up to 500 characters are allowed and theirs has 620. The comparison is made by
  // the caller; this text only reports it, and a length of exactly 500 is still within the stated
  // limit.
  chat_too_long: ({ length, most }: Values<'length' | 'most'>) =>
    `Длина сообщения – до ${most} знаков, а в вашем ${length}. Сократите его или отправьте двумя частями.`,
  chat_support_team: 'Служба поддержки',
  chat_message_unreadable: 'Не удалось показать это сообщение.',
  chat_unreadable: 'Сейчас не удаётся показать чат. На сделку это не влияет.',
  chat_empty: 'Сообщений пока нет',
  chat_new_messages: 'Новые сообщения',
  chat_earlier_messages: 'Предыдущие сообщения',
  today: 'Сегодня',
  yesterday: 'Вчера',
  chat_sending: 'Отправляется…',
  chat_not_sent: 'Не отправлено',
  chat_send_again: 'Отправить снова',
  chat_picture: 'Фото из чата',
  chat_open_picture: 'Открыть фото целиком',
  chat_add_picture: 'Добавить фото',
  chat_another_picture: 'Выбрать другое фото',
  chat_contact_warning:
    'Это номер телефона, адрес почты или другой мессенджер? Мы сможем помочь только с тем, о чём вы договорились здесь.',
  chat_no_contact: 'Нет, это другое',

  // Paying for an offer
  deposit_at_partner: 'Онлайн, через нашего платёжного партнёра',
  fiat_deposit_select_method: 'Как вы хотите заплатить?',
  fiat_deposit_sum: ({ amount }: Values<'amount'>) => `Вы вносите ${amount}.`,
  no_deposit_methods_available: 'Сейчас внести эту сумму нельзя. Попробуйте другую сумму или зайдите позже.',
  no_deposit_methods_available_or_pick_awaiting_fiat_withdrawal: 'Или заплатите тому, кто выводит эту сумму или меньше',
  // Offers a way forward when no deposit method fits: publish an offer and let others come. The
  // button is named by key so that the sentence follows its label.
  no_deposit_methods_available_suggest_p2p_fiat: () => (
    <VText>
      Сейчас внести эту сумму нельзя. Нажмите <ButtonName of="escrow_create_offer" />, и другие люди найдут вас сами.
    </VText>
  ),
  no_deposit_methods_available_suggest_p2p_fiat_or_pick_awaiting_fiat_withdrawal:
    'Или заплатите тому, кто выводит эту сумму или меньше',
  or_pick_awaiting_fiat_withdrawal_to_get_bonus:
    'Или заплатите тому, кто выводит деньги. Некоторые платежи приносят бонус.',
  link_an_account: 'Привязать банковский счёт',
  // Describes paying another person's withdrawal, which works as a deposit for the payer. The
  // money goes to that person's bank, so bankName is the receiving bank and not the user's own.
  deposit_pay_withdrawal: ({ amount, bankName }: Values<'amount' | 'bankName'>) => `Перевести ${amount} в ${bankName}`,
  deposit_withdrawal_bonus: ({ amount }: Values<'amount'>) => `Ваш бонус – ${amount}`,
  deposit_no_withdrawals: 'Сейчас никто не выводит эту сумму или меньше.',
  deposit_linked_accounts: 'Ваши привязанные счета',
  // banks is one string with the names already joined, for example "A, B, C". The closing full
  // stop is in the text, so the list should not end with one.
  deposit_linkable_banks: ({ banks }: Values<'banks'>) => `Можно привязать счета в этих банках: ${banks}.`,

  // Publishing an offer
  offer_offer_created_successfully: 'Объявление опубликовано.',
  offer_offer_created_successfully_and_adjusted:
    'Объявление опубликовано. Мы уменьшили сумму, чтобы она не превышала ваш текущий лимит.',
  offer_offer_created_successfully_and_disabled_due_to_aml:
    'Объявление сохранено, но выключено, потому что лимит вашего уровня исчерпан.',
  offer_offer_updated_successfully: 'Объявление сохранено.',
  offer_offer_updated_successfully_and_adjusted:
    'Объявление сохранено. Мы уменьшили сумму, чтобы она не превышала ваш текущий лимит.',
  offer_offer_updated_successfully_and_disabled_due_to_aml:
    'Объявление сохранено, но выключено, потому что лимит вашего уровня исчерпан.',
  // Sell and buy are seen from the author of the offer. For someone who answers it the direction
  // is reversed, which matters for the price labels further down.
  offer_title_sell: ({ coin }: Values<'coin'>) => `Объявление о продаже ${coin}`,
  offer_title_buy: ({ coin }: Values<'coin'>) => `Объявление о покупке ${coin}`,
  offer_total_amount_sell: 'Сколько вы продаёте',
  offer_total_amount_buy: 'Сколько вы покупаете',
  offer_fee: 'Комиссия',
  // Holds only at today's price and for the whole quantity. An offer that follows the market, or
  // sells only in part, will bring a different sum, so the wording must not become a promise.
  offer_sells_for: ({ amount }: Values<'amount'>) =>
    `По вашей текущей цене вы получите ${amount}, когда всё будет продано.`,
  offer_buys_for: ({ amount }: Values<'amount'>) =>
    `По вашей текущей цене вы заплатите ${amount}, когда всё будет куплено.`,
  // The limit applies to one trade, not to the offer as a whole, and is expressed in COIN. Its
  // lower counterpart is offer_minimum_amount; a maximum below that minimum has its own message in
  // the next line.
  offer_maximum_amount: ({ COIN }: Values<'COIN'>) => `Максимум за сделку в ${COIN}`,
  offer_largest_below_smallest: 'Максимум меньше минимума. Измените одно из значений.',
  offer_total_below_smallest: 'Это меньше вашей минимальной сделки. Введите больше или снизьте минимум.',
  // Four labels for two views of one price. The taker entries show what the other side pays or
  // receives, the maker entries what the author does. As offer_unit_price_explain says, a fee is
  // added for buyers and taken off for sellers: with a price of 100 and a fee of 1, a buyer sees
  // 101 on a selling offer and a seller sees 99 on a buying one.
  offer_sell_taker_btc_price: ({ coin }: Values<'coin'>) => `Покупатели платят за 1 ${coin}`,
  offer_buy_taker_btc_price: ({ coin }: Values<'coin'>) => `Продавцы получают за 1 ${coin}`,
  // The author's own side of the price, before the difference made by the fee. Sell goes with
  // receiving and buy with paying, the opposite of the verbs used for the other side above.
  offer_sell_maker_btc_price: ({ coin }: Values<'coin'>) => `Вы получаете за 1 ${coin}`,
  offer_buy_maker_btc_price: ({ coin }: Values<'coin'>) => `Вы платите за 1 ${coin}`,
  offer_dollar_rate: 'Ваш курс доллара США',
  // rate is the current dollar price of one coin, printed with «долларов США» after it, so it
  // should come without a dollar sign. The author's price is tied to it and moves when it moves.
  offer_dollar_rate_help: ({ coin, rate }: Values<'coin' | 'rate'>) =>
    `1 ${coin} сейчас стоит ${rate} долларов США. Ваша цена меняется вместе с этим курсом.`,
  offer_margin: 'Процент от рыночной цены',
  offer_market_price: ({ price }: Values<'price'>) => `Рыночная цена: ${price}`,
  offer_seen_by_buyers: 'Это видят покупатели',
  offer_seen_by_sellers: 'Это видят продавцы',
  offer_fee_included: 'с комиссией',
  offer_best_now: 'Лучшее объявление сейчас',
  offers_by_side: 'Покупка или продажа',
  offers_by_state: 'Состояние',
  offer_column_offer: 'Объявление',
  offer_column_price: 'Ваша цена',
  offer_column_limits: 'За сделку',
  offer_column_payment: 'Оплата',
  offer_column_seen: 'Видно другим',
  // place counts from the best price, so a lower number is better: place 3 and count 12 give
  // «место 3 из 12». Where the rank is far down, offer_place_far says so without a number.
  offer_place: ({ place, count }: Values<'place' | 'count'>) => `По цене: место ${place} из ${count}`,
  offer_place_far: 'У многих объявлений цена лучше',
  // An offer can be published and still be invisible: it stays hidden until the consent at this
  // bank is renewed. The name follows «в» and is used as given.
  offer_lacks_consent: ({ bank }: Values<'bank'>) =>
    `Это объявление никто не видит, пока вы не продлите согласие в ${bank}`,
  // percent is a bare number, since the sign is added here; "40%" would print two signs. The
  // question fits a typing slip: 1000 entered for a market price of 100 is 900% above it, which is
  // exactly one digit too many.
  offer_price_far_above: ({ percent }: Values<'percent'>) =>
    `Это на ${percent}% выше рыночной цены. Нет ли лишней цифры?`,
  // The opposite slip, a lost digit: 10 entered for a market price of 100 is 90% below it. Pass
  // the distance as a positive number, because «ниже» already gives the direction.
  offer_price_far_below: ({ percent }: Values<'percent'>) =>
    `Это на ${percent}% ниже рыночной цены. Не пропущена ли цифра?`,
  offer_look_again: 'Проверьте ещё раз некоторые поля выше.',
  offer_publishing: 'Публикуем объявление',
  offer_publishing_description: 'Это займёт несколько секунд.',
  offer_none_prepared: 'Публиковать пока нечего. Сначала создайте объявление.',
  offer_step_1_description: 'Монета и оплата',
  offer_step_2_description: 'Цена и сумма',
  offer_step_3_description: 'Условия',
  offer_unit_price: 'Цена за монету',
  offer_enter_your_price: 'Ваша цена',
  offer_order_limit: 'Самая маленькая и самая большая сделка',
  offer_currency: 'Валюта цены',
  offer_unit_price_explain:
    'Сколько вы получаете или платите за одну монету. Если есть комиссия, для покупателей она прибавляется, а для продавцов вычитается, поэтому другие могут видеть немного другую цену.',
  offer_payment_time_explain:
    'Столько времени есть у покупателя, чтобы заплатить и сообщить об оплате. Если он не успеет, сделка отменится, а криптовалюта вернётся к продавцу.',
  offer_payment_account: 'Куда вам платят',
  offer_choose_banks: 'Выберите банки',
  offer_bank_missing: 'Выберите хотя бы один банк.',
  offer_choose_gift_cards: 'Выберите подарочные карты',
  offer_gift_card_missing: 'Выберите хотя бы одну подарочную карту.',
  offer_choose_services: 'Выберите сервисы',
  offer_service_missing: 'Выберите хотя бы один платёжный сервис.',
  offer_payment_account_missing: 'Выберите, куда вам платить, или добавьте новый счёт.',
  offer_payment_account_forget: 'Убрать этот счёт из списка? В ваших объявлениях он останется.',
  offer_payment_account_new: 'Новый счёт',
  offer_tags: 'Метки',
  offer_auto_reply: 'Автоматическое сообщение',
  offer_auto_reply_explain: 'Вторая сторона получит его, как только откроется сделка.',
  // Go by the text and not by the key: it speaks to someone who lacks the coin and suggests a
  // smaller amount or a top-up of the wallet. The entry after it is for someone who lacks the
  // money.
  offer_validate_maximum_quantity_when_buying_coin: ({ coin }: Values<'coin'>) =>
    `У вас нет столько доступных ${coin}. Уменьшите сумму или пополните кошелёк.`,
  // maxQuantity is how much coin the wallet's money can cover, not how much money there is. With
  // fiat "USD", maxQuantity "0.2" and coin "BTC", the text says the USD wallet is enough for 0.2
  // BTC and suggests lowering the amount or adding more USD.
  offer_validate_maximum_quantity_when_selling_coin: ({
    coin,
    fiat,
    maxQuantity,
  }: Values<'coin' | 'fiat' | 'maxQuantity'>) =>
    `В вашем кошельке ${fiat} хватает денег на ${maxQuantity} ${coin}. Уменьшите сумму или внесите ещё ${fiat}.`,
  // Both bounds are shares of the market price and need their own percent sign: "90%" and "110%"
  // give «от 90% до 110% рыночной». Values are matched by name, so the order max, min in the
  // parameter does not affect the sentence, which puts min first.
  offer_validate_margin_limit: ({ max, min }: Values<'max' | 'min'>) => `Выберите цену от ${min} до ${max} рыночной.`,
  preview: 'Предпросмотр',
  offer_form_preview_text: 'Посмотрите, как объявление увидят другие.',
  offer_price_type_fixed: 'Фиксированная цена',
  offer_price_type_dynamic: 'Следует за рынком',
  offer_max_coin_price: 'Самая высокая цена, которую вы заплатите',
  offer_min_coin_price: 'Самая низкая цена, которую вы примете',
  offer_reference_exchange: 'Источник рыночной цены',
  offer_minimum_amount: ({ COIN }: Values<'COIN'>) => `Минимум за сделку в ${COIN}`,
  // A hint for the field of the smallest trade. Here amount and COIN are separate, so amount must
  // come without a unit.
  offers_explain_min_amount: ({ COIN, amount }: Values<'COIN' | 'amount'>) => `Не меньше ${amount} ${COIN}`,
  payment_time_limit: 'Время на оплату',
  // The brackets sit right against the rate because JSX removes the line breaks around it; adding
  // {' '} there would leave gaps inside them. The exchange is named twice, as the source of the
  // price and as the reason it keeps changing, so the figure is a snapshot and not a fixed price.
  offer_maker_btc_price_explanation: ({ coin, exchange, rate }: Nodes<'coin' | 'exchange' | 'rate'>) => (
    <VText>
      Это цена {coin} по текущему курсу {exchange} (
      <VText bold color="primary">
        {rate}
      </VText>
      ). <VText color="base-light">Она меняется при каждом изменении курса {exchange}.</VText>
    </VText>
  ),
  offers_explain_terms: 'Напишите второй стороне, что для вас важно, например какие банки вам подходят.',
  terms_of_trade_invalid: 'Напишите свои условия для этого способа оплаты.',
  allow_user_level_from: 'Минимальный уровень второй стороны',
  not_set: 'Любой уровень',
  advertisements: 'Объявления',
  market_buy_price: 'Рыночная цена покупки',
  market_sell_price: 'Рыночная цена продажи',
  accept_bad_buy_price: 'Меня устраивает покупка выше рыночной цены',
  accept_bad_sell_price: 'Меня устраивает продажа ниже рыночной цены',

  // Payment details
  buy_more_than_missing: 'Можно купить и больше. Остаток останется в вашем кошельке.',
  trade_payment_details: 'Платёжные реквизиты',
  vantorix_wallet: 'Кошелёк Vantorix',
  bank_name: 'Банк',
  bank_account_number: 'Номер счёта',
  bank_account_name: 'Имя владельца счёта',
  payment_method: 'Способ оплаты',
  ifsc_code: 'Код IFSC',
  document_id_number: 'Номер документа',
  phone_number: 'Номер телефона',
  account_holder_looking: 'Спрашиваем у банка, чей это счёт…',
  account_holder_unknown: 'Не удалось узнать, чей это счёт. Проверьте номер, а затем введите имя сами.',
  linked_account: 'Привязанный банковский счёт',
  linked_accounts_none: 'Сейчас у вас нет привязанного банковского счёта, которым можно пользоваться.',
  // The example number comes from the caller, so the expected format can suit the user's country
  // without a change to this text. The comma and full stop around it are already in place.
  account_check_phone: ({ example }: Values<'example'>) => `Введите номер телефона полностью, например ${example}.`,
  account_check_email: 'Введите адрес почты, например linh@example.com.',
  trade_check_account_number: 'Похоже на ошибку. Скопируйте номер из приложения банка.',
  invalid_bank_account_number: 'Похоже, в номере счёта ошибка. Проверьте его и попробуйте ещё раз.',
  add_new: 'Добавить',
  p2p_banking_notice_info:
    'Выберите привязанный банковский счёт, и мы передадим криптовалюту за вас, как только банк сообщит об оплате.',
  alipay_email: 'Счёт Alipay',
  alipay_qr_url: 'QR-код Alipay',
  wechat_qr_url: 'QR-код WeChat',
  offer_alipay_email: 'Счёт Alipay',
  offer_alipay_email_explain: 'Почта или номер телефона вашего счёта Alipay',
  offer_alipay_qr_url: 'QR-код Alipay',
  offer_alipay_qr_url_explain: 'Изображение кода, который сканируют, чтобы вам заплатить',
  offer_wechat_qr_url: 'QR-код WeChat',
  offer_wechat_qr_url_explain: 'Изображение кода, который сканируют, чтобы вам заплатить',
};
