/*
 * Supplies the Russian wording for swapping coins, following swap orders and putting coins into
 * liquidity pools. Fixed labels are strings, while functions insert amounts, coins, prices and
 * percentages that the caller has already calculated and formatted; nothing is computed, rounded
 * or checked here. Several messages describe one situation from different sides, such as a price
 * above, below or equal to the market, or a position that is opening, open, closing or closed, and
 * the caller has to pick the one that matches. Which side supplies the unit varies between
 * entries, so the sentence has to be read before a value is passed.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, P, VText } from '@/ui/markup';
import type { swap as english } from '../en/swap';

/**
 * Percent signs are not handled uniformly. The messages about a price above or below the market,
 * about a swap that stops and about the pool bonus write the sign themselves, while the fee notes,
 * pool_fee and limit_order_price_warning expect it inside the value. Passing "5%" to the first
 * group would print two signs.
 */
export const swap: Translated<typeof english> = {
  // Swapping coins
  swap_confirm_message: ({
    destinationAmount,
    destinationCoin,
    sourceAmount,
    sourceCoin,
  }: Nodes<'destinationAmount' | 'destinationCoin' | 'sourceAmount' | 'sourceCoin'>) => (
    <VText>
      Обменять{' '}
      <VText bold>
        <VText color="primary">{sourceAmount}</VText>&nbsp;{sourceCoin}
      </VText>
      &nbsp;на{' '}
      <VText bold>
        <VText color="primary">{destinationAmount}</VText>&nbsp;{destinationCoin}
      </VText>
      ?
    </VText>
  ),
  // Both amounts must already contain their coin, unlike in swap_confirm_message, which takes
  // amount and coin apart to colour them separately. "100 USDT" and "0.001 BTC" give «Вы меняете
  // 100 USDT на 0.001 BTC».
  you_swap_coin: ({
    formattedDestinationAmount,
    formattedSourceAmount,
  }: Values<'formattedDestinationAmount' | 'formattedSourceAmount'>) =>
    `Вы меняете ${formattedSourceAmount} на ${formattedDestinationAmount}`,
  // The price is quoted as source coin per destination coin. With 100 USDT spent on 0.001 BTC the
  // price is 100 / 0.001 = 100000, shown as «100000 USDT/BTC». The line break after the slash
  // leaves no gap, because JSX drops it, so the pair stays in one piece.
  expected_price_message: ({
    destination_coin_amount,
    destination_coin_currency,
    price,
    source_coin_amount,
    source_coin_currency,
  }: Nodes<
    'destination_coin_amount' | 'destination_coin_currency' | 'price' | 'source_coin_amount' | 'source_coin_currency'
  >) => (
    <VText>
      Ваше пополнение на <VText bold>{source_coin_amount}</VText> {source_coin_currency} для покупки{' '}
      <VText bold>{destination_coin_amount}</VText> {destination_coin_currency} по цене {price} {source_coin_currency}/
      {destination_coin_currency} завершено.
    </VText>
  ),
  // Keeps the same price direction as expected_price_message, source over destination, so the two
  // can be compared. The amount is what the user receives at the new price, in the destination
  // coin.
  new_destination_coin_amount_warning: ({
    destination_coin_currency,
    new_destination_coin_amount,
    new_price,
    source_coin_currency,
  }: Nodes<'destination_coin_currency' | 'new_destination_coin_amount' | 'new_price' | 'source_coin_currency'>) => (
    <VText>
      Теперь цена – <VText bold>{new_price}</VText> {source_coin_currency}/{destination_coin_currency}. Если вы
      продолжите, то получите <VText bold>{new_destination_coin_amount}</VText> {destination_coin_currency}.
    </VText>
  ),
  // «Хуже» covers both a seller asking too little and a buyer offering too much, so the value is
  // the size of the gap without a minus sign. It brings its own percent sign.
  limit_order_price_warning: ({ formattedPercentage }: Values<'formattedPercentage'>) =>
    `Ваша цена хуже рыночной на ${formattedPercentage}.`,
  // Maker and taker describe parts of an order rather than kinds of people. One order at the
  // user's own price can be both: the part that fills at once falls under the taker text, and the
  // part left waiting falls under this one. The two explanations have to be changed together.
  maker_swap_legend: () => (
    <VText>
      <VText bold>Мейкер</VText>: тот, кто подаёт заявку «Обмен по вашей цене» с ценой лучше рыночной, то есть продаёт
      дороже или покупает дешевле. Это та часть заявки, которая не исполняется сразу.
    </VText>
  ),
  // The counterpart of the maker text. It names two cases: a market order, and an order at the
  // user's own price when that price is worse than the market's.
  taker_swap_legend: () => (
    <VText>
      <VText bold>Тейкер</VText>: тот, кто подаёт заявку «Обмен по рыночной цене» или заявку «Обмен по вашей цене» с
      ценой хуже рыночной. Это та часть заявки, которая исполняется сразу.
    </VText>
  ),
  // The bounds go in as finished texts with their percent signs, for example "0.1%" and "0.3%".
  // The example value is a whole phrase naming a pair and its fee, and the sentence adds the final
  // full stop.
  market_swap_fee_note: ({
    lowerBoundFeePercentage,
    pairFeeExample,
    upperBoundFeePercentage,
  }: Nodes<'lowerBoundFeePercentage' | 'pairFeeExample' | 'upperBoundFeePercentage'>) => (
    <VText>
      Комиссия за <VText bold>обмен по рыночной цене</VText>: от {lowerBoundFeePercentage} до {upperBoundFeePercentage},
      в зависимости от пары. Например: {pairFeeExample}.
    </VText>
  ),
  // Takes the same three values as the market note and differs only in the kind of order it names,
  // so a caller can switch between the two without preparing other data.
  limit_swap_fee_note: ({
    lowerBoundFeePercentage,
    pairFeeExample,
    upperBoundFeePercentage,
  }: Nodes<'lowerBoundFeePercentage' | 'pairFeeExample' | 'upperBoundFeePercentage'>) => (
    <VText>
      Комиссия за <VText bold>обмен по вашей цене</VText>: от {lowerBoundFeePercentage} до {upperBoundFeePercentage}, в
      зависимости от пары. Например: {pairFeeExample}.
    </VText>
  ),
  // The link target is a path without a host, so it resolves against the site on which the page is
  // open. The full stop sits outside the link so that it isn't part of the clickable text.
  swap_fee_note: () => (
    <VText>
      Обмены проходят через{' '}
      <ExternalLink href="/post/24465-vantorix-launches-vantorix-liquidity">пулы ликвидности Vantorix</ExternalLink>. Вы
      видите комиссию до подтверждения.
    </VText>
  ),
  // Reads like market_swap_fee_note, but the fee depends on the pool instead of the pair, and the
  // values have other names. Replacing one entry with the other therefore means renaming what is
  // passed.
  swap_fee_note1: ({
    lowerLimitFee,
    poolFeeExample,
    upperLimitFee,
  }: Nodes<'lowerLimitFee' | 'poolFeeExample' | 'upperLimitFee'>) => (
    <VText>
      Комиссия за <VText bold>обмен по рыночной цене</VText>: от {lowerLimitFee} до {upperLimitFee}, в зависимости от
      пула. Например: {poolFeeExample}.
    </VText>
  ),

  // The form
  order_type_market_price: 'По рыночной цене',
  order_type_your_price: 'По вашей цене',
  swap_market_price_label: 'Рыночная цена',
  swap_price_for_amount: 'Цена для этой суммы',
  more_information: 'Подробности',
  swap_fee_info: 'Комиссия',
  swap_route: 'Маршрут',
  destination_amount_notice: 'Это оценка: цена может измениться, пока обмен не завершён.',
  price_excluded_fee: 'Эта цена не включает комиссию.',
  price_include_fee_display: 'Цена с комиссией',
  your_max_slippage: 'Насколько цена может измениться',
  min_received_amount: 'Вы получите не меньше',
  slippage_tolerance_required: 'Введите, насколько цена может измениться.',
  slippage_tolerance_invalid: 'Введите процент больше 0 и не больше 50.',
  slippage_tolerance_warning_fail: 'Обмен может не состояться: цена часто меняется сильнее.',
  slippage_tolerance_warning_frontrun: 'Вы можете получить гораздо худшую цену, чем видите сейчас.',
  agree_to_swap_with_worse_price: 'Меня устраивает эта худшая цена',
  pair_not_supported_title: 'Эта пара недоступна',
  pair_not_supported_introduction: 'Сейчас обменять эти две монеты нельзя. Выберите другую.',
  swap_confirm_at_once: 'Рыночная цена лучше вашей, поэтому обмен должен пройти сразу, по вашей цене.',
  swap_confirm_at_market: 'Рыночная цена совпадает с вашей, поэтому обмен должен пройти сразу.',
  swap_confirm_with_your_price: 'Обмен подождёт, пока рынок не достигнет вашей цены.',
  swap_order_being_processed: 'Заявка на обмен принята, но ещё не исполнена.',
  chart_view_fullscreen: 'На весь экран',
  forum_all_tab: 'Все',
  top_coins: 'Главные монеты',
  fiat_currencies: 'Валюты',
  qbs_voucher_cash_back: 'Кешбэк',
  qbs_voucher_does_not_enough_minimun_volume: 'Сумма обмена слишком мала для вашего ваучера.',
  voucher: 'Ваучер',
  voucher_choose: 'Выбрать ваучер',
  voucher_use: 'Применить',
  voucher_leave: 'Не применять',
  // The first value is the smallest swap for which the voucher counts, the second the highest sum
  // paid back. "100 USDT" and "5 USDT" give «От 100 USDT, вернётся до 5 USDT»; exchanging them
  // would turn the offer round.
  voucher_terms: ({ least, most }: Values<'least' | 'most'>) => `От ${least}, вернётся до ${most}`,
  // The time follows «до», so a date spelled out in words needs the genitive, as in "5 мая".
  voucher_until: ({ time }: Values<'time'>) => `До ${time}`,
  swap_page_note: 'Одна монета на другую, по рыночной цене или по вашей.',
  swap_price_chart: 'График цены',
  swap_choose_coin: 'Выберите монету',
  swap_kinds_explained:
    'По рыночной цене: обмен проходит сразу. По вашей цене: он ждёт, пока рынок не достигнет указанной цены.',
  swap_chart_time: 'За какое время',
  day: 'День',
  week: 'Неделя',
  month: 'Месяц',
  year: 'Год',
  swap_slippage_explained:
    'Пока обмен выполняется, цены меняются. Если цена ухудшится сильнее, обмен остановится, а то, что не обменяно, останется в кошельке.',
  // The coin is a bare code, while the amount includes its coin and is the sum to bring in, not
  // the size of the whole swap. The text ends as a question, so it needs a way to answer next to
  // it.
  swap_deposit_first: ({ amount, coin }: Values<'amount' | 'coin'>) =>
    `Для этого обмена у вас не хватает доступных ${coin}. Сначала внести ${amount}?`,
  swap_from: 'Обменять',
  swap_other_coin: 'Выбрать другую',
  // Shows what can be spent now. The amount carries its coin, since the label adds none.
  swap_you_have: ({ amount }: Values<'amount'>) => `Доступно: ${amount}`,
  // The amount is the shortfall: someone who wants to swap 100 USDT and has 70 available should
  // see 30 USDT here.
  swap_you_lack: ({ amount }: Values<'amount'>) => `Не хватает ${amount}. Внести их можно на следующем шаге.`,
  swap_turn_round: 'Обменять в обратную сторону',
  swap_about_fee_included: 'Примерно, с комиссией',
  swap_before_fee: 'Без учёта комиссии',
  swap_own_price: 'Ваша цена',
  swap_use_market_price: 'Взять рыночную цену',
  // The percent sign is written here, so the value is a bare number. An own price of 105 against a
  // market price of 100 calls for 5 and gives «На 5% выше рыночной цены 100».
  swap_above_market: ({ percentage, price }: Values<'percentage' | 'price'>) =>
    `На ${percentage}% выше рыночной цены ${price}`,
  // The word «ниже» already carries the direction, so the percentage stays positive: 95 against
  // 100 is passed as 5, because -5 would read as a double negative.
  swap_below_market: ({ percentage, price }: Values<'percentage' | 'price'>) =>
    `На ${percentage}% ниже рыночной цены ${price}`,
  // Completes the set of three for a price equal to the market's. It takes no percentage, which
  // spares the user a line saying 0% above or below.
  swap_at_market: ({ price }: Values<'price'>) => `Равна рыночной цене ${price}`,
  swap_fee_inside: 'Комиссия, уже включена',
  swap_price_may_move: 'Цена ещё может измениться на',
  swap_change_slippage: 'Изменить допустимое изменение цены',
  // The amount follows «ваших», so it reads best as a number with a coin code, such as "100 USDT",
  // which needs no Russian ending.
  swap_best_way: ({ amount }: Values<'amount'>) => `Лучший путь для ваших ${amount}`,
  swap_no_price: 'Для этой суммы сейчас нет цены. Попробуйте другую.',
  // The limit itself is allowed, as «не меньше» means at least this much.
  swap_least: ({ amount }: Values<'amount'>) => `Обменять можно не меньше ${amount}.`,
  // For an amount that can't be filled now, as opposed to one that is too small. The value is a
  // sum that would still work, not the one just entered.
  swap_most: ({ amount }: Values<'amount'>) => `Столько сейчас никто не берёт. Попробуйте ${amount} или меньше.`,
  swap_old_price: 'Новые цены не приходят, а последние слишком старые. Мы покажем новые, когда связь восстановится.',
  swap_check: 'Проверить обмен',
  swap_check_order: 'Проверить заявку',
  swap_get_about: 'Вы получите около',
  // States the cost of the swap, so it takes the source amount with its coin.
  swap_given_for: ({ amount }: Values<'amount'>) => `Вы платите ${amount}`,
  swap_now: ({ amount }: Values<'amount'>) => `Обменять ${amount}`,
  swap_price: 'Цена',
  // The coin is the one being given away, since it is the part not yet swapped that stays in the
  // wallet. The percentage is a bare number: 1 gives «больше чем на 1%». The text allows for a
  // swap that has been carried out in part before it stops.
  swap_keeps_coins: ({ coin, percentage }: Values<'coin' | 'percentage'>) =>
    `Если цена ухудшится больше чем на ${percentage}%, обмен остановится. Необменянные ${coin} останутся в вашем кошельке.`,
  // For an order that waits for the user's price. Its coins stay in the wallet's reserve and can't
  // be spent elsewhere meanwhile, which is why the sentence about cancelling belongs to the
  // message.
  swap_stays_locked: ({ coin }: Values<'coin'>) =>
    `Ваши ${coin} остаются в резерве, пока рынок не достигнет вашей цены. Заявку можно отменить в любой момент.`,
  // For an order expected to go through at once. It describes the less likely outcome, in which
  // the price moves first and the order ends up waiting like the one in swap_stays_locked.
  swap_locked_if_price_moves: ({ coin }: Values<'coin'>) =>
    `Если цена изменится раньше, ваши ${coin} останутся в резерве, пока она не вернётся. Заявку можно отменить в любой момент.`,
  swap_show_order: 'Показать заявку, когда она будет подана',
  // «Около» marks the amount as an estimate that can still change. The value should be the newly
  // calculated sum to receive, not the earlier one.
  swap_price_moved: ({ amount }: Values<'amount'>) => `Цена изменилась. Теперь вы получите около ${amount}.`,
  swap_take_new_price: 'Проверить новую сумму',

  // Orders
  type: 'Вид',
  amount_to_be_paid: 'Вы платите',
  received_amount: 'Вы получаете',
  destination_amount_after_fee: 'Вы получите после комиссии',
  destination_fee_amount: 'Комиссия',
  executed_price: 'Цена',
  matched: 'Исполнено',
  start_time: 'Подана',
  executed_time: 'Завершена',
  changed: 'Изменение',
  amount_changed_explanation: 'Сколько вы выиграете или потеряете, если обменяете обратно сейчас.',
  swap_back_now: 'Обменять обратно',
  swap_open_orders: 'Открытые заявки',
  swap_stop_order_confirm: 'Отменить эту заявку? То, что ещё не обменяно, вернётся в ваш кошелёк.',
  swap_keep_order: 'Не отменять',
  // The amount here is the full sum that has to be available, and the user is told to add what is
  // missing. This is the opposite of swap_you_lack, where the amount is the missing part itself.
  swap_back_deposit_first: ({ amount }: Values<'amount'>) =>
    `Чтобы обменять обратно, в кошельке должно быть доступно ${amount}. Сначала внесите недостающее.`,
  swap_limit_estimate_explanation: 'Сколько вы получите по своей цене, после комиссии.',
  swap_order_usual_time: 'Обычно занимает меньше минуты.',
  swap_order_rest_waits: 'Часть обменяна. Остальное ждёт, пока рынок не достигнет вашей цены.',
  // For coins that reached the wallet, so it takes the coin received, not the one given.
  swap_order_filled_note: ({ coin }: Values<'coin'>) => `${coin} поступили в ваш кошелёк.`,
  // Takes the place of the wallet message when the swap served to fill a pool position, since the
  // user would look in vain for these coins in the wallet.
  swap_order_in_pool_note: ({ coin }: Values<'coin'>) => `${coin} предназначались для вашей позиции.`,
  swap_order_see_position: 'Открыть позицию',
  // For a swap that failed entirely. The amount names the swap as it was requested.
  swap_order_not_done: ({ amount }: Values<'amount'>) => `Ваш обмен ${amount} не состоялся.`,
  // For a swap that ended with only a part exchanged. It gives no figure for that part, so the
  // result has to be shown separately.
  swap_order_partly_done: ({ amount }: Values<'amount'>) => `Ваш обмен ${amount} прошёл только частично.`,
  // Explains what happened to the remainder after a failed or partial swap. It names the source
  // coin, because that is what was held back and released.
  swap_order_returned_note: ({ coin }: Values<'coin'>) => `Необменянные ${coin} снова в вашем кошельке.`,
  swap_order_you_got: 'Вы получили',
  swap_order_you_get_about: 'Вы получите около',
  swap_order_step_placed: 'Заявка подана',
  swap_order_step_price: 'Ждём вашу цену',
  swap_order_step_swapping: 'Обмен',
  // Written in the present tense because it labels a step of the order, so it reads correctly
  // before that step is reached as well as during it.
  swap_order_step_got: ({ coin }: Values<'coin'>) => `Вы получаете ${coin}`,
  swap_order_may_leave: 'Страницу можно закрыть. Обмен продолжится.',
  close_order: 'Отменить заявку',
  swap_detail_show_more: 'Показать больше',
  swap_detail_show_less: 'Свернуть',
  swap_history_open_at: 'Подана',
  swap_history_close_at: 'Завершена',
  swap_history_opening: 'Открытые',
  swap_history_closed: 'Закрытые',
  swap_history_followed: 'Отслеживаемые',
  swap_history_all_pairs: 'Все пары',
  swap_history_search_pair: 'Выберите пару',
  status_placing: 'Подаётся',
  status_executing: 'В процессе',
  status_filled: 'Готово',
  status_stopping: 'Отменяется',

  // Pools
  all_pools: 'Все пулы',
  pool: 'Пул',
  // The value brings its own percent sign: "0.3%" gives «Комиссия 0.3%».
  pool_fee: ({ fee }: Values<'fee'>) => `Комиссия ${fee}`,
  pool_liquidity: 'В пуле',
  pool_volume: 'Объём за 24 ч',
  pool_price_now: 'Цена сейчас',
  pool_price_lowest: 'Нижняя цена',
  pool_price_highest: 'Верхняя цена',
  pool_price_range: 'Диапазон цен',
  pool_usual_range: 'Взять обычный диапазон',
  // States the condition on which a position earns: fees come in only while the price stays
  // between the two bounds. The later answers about price ranges rely on the same rule.
  pool_range_note: ({ pair }: Values<'pair'>) =>
    `В ${pair}. Вы получаете комиссии, пока цена остаётся в этом диапазоне.`,
  pool_range_backwards: 'Верхняя цена должна быть больше нижней.',
  pool_choose_coin: 'Выберите монету',
  // The coin stays a bare code, so one sentence serves either coin of the pair. It gives no figure
  // for what is missing.
  pool_not_enough: ({ coin }: Values<'coin'>) => `У вас не хватает доступных ${coin}.`,
  pool_no_price: 'Сейчас обменять часть этой суммы нельзя. Введите другую сумму или внесите обе монеты.',
  pool_leaves_wallet: 'Спишется из кошелька',
  pool_swapped_first: 'Сначала обменяем',
  pool_rest_returns: 'Если цена изменится до начала, лишнее для пула вернётся в ваш кошелёк.',
  amm_positions_open: 'Открытые',
  amm_positions_closed: 'Закрытые',
  amm_positions_log_in: 'Войдите, чтобы увидеть, что у вас в пулах.',
  amm_position_in_pool: 'В пуле',
  amm_position_earned: 'Заработанные комиссии',
  amm_position_returned: 'Снова в кошельке',
  amm_position_opened: 'Открыта',
  amm_position_closed: 'Закрыта',
  amm_position_ref: 'Номер',
  amm_position_remove: 'Забрать',
  amm_position_harvest: 'Забрать комиссии',
  apr: 'APR',
  account_balance: 'Доступно',
  add_liquidity_successfully: 'Ваша криптовалюта на пути в пул.',
  amm_position_awaiting: 'Ожидает',
  amm_position_starting: 'Открывается',
  amm_position_started: 'Приносит доход',
  amm_position_inactive: 'Не приносит дохода',
  amm_position_stopping: 'Закрывается',
  amm_position_verifying: 'Проверяется',
  amm_position_stopped: 'Закрыта',
  amm_position_aborted: 'Не открыта',
  amm_position_remove_confirm: 'Забрать из этой позиции всю криптовалюту?',
  amm_position_harvest_confirm: 'Забрать заработанные комиссии?',
  you_will_receive: 'Вы получите около',
  detailed: 'Подробнее',
  liquidity_question_1: 'Что такое пул ликвидности?',
  liquidity_answer_1:
    'Общий запас двух монет, который вместе пополняют многие люди. Кто меняет, тот берёт одну монету, кладёт другую и платит комиссию.',
  liquidity_question_2: 'Как на этом зарабатывают?',
  liquidity_answer_2:
    'За каждый обмен в пуле платят комиссию. Её делят между всеми, в чей диапазон цен попадает текущая цена.',
  liquidity_question_3: 'Что такое пулы ликвидности Vantorix?',
  liquidity_question_4: 'Что такое диапазон цен?',
  liquidity_answer_4:
    'Цены, при которых ваша криптовалюта участвует в обменах. Узкий диапазон приносит больше, пока цена внутри него, и ничего, когда она из него вышла.',
  liquidity_question_5: 'Когда можно забрать криптовалюту?',
  liquidity_answer_5:
    'В любое время. Вы получите свою долю обеих монет вместе с заработанными комиссиями. Она может стоить меньше, чем вы внесли.',
  liquidity_question_6: 'Что значит APR?',
  liquidity_answer_6:
    'Сколько составили бы за год комиссии пула, полученные за последние дни. Это число всё время меняется и ничего не обещает.',
  liquidity_question_7: 'Что такое непостоянные потери?',
  // The text writes no currency, so a value of 500 dollars has to arrive with its sign, as "$500".
  // The verb is in the past tense, so the message suits coins that are already in the pool.
  you_are_providing_liquidity_to_pool: ({
    pool_name,
    position_value_usd,
  }: Nodes<'pool_name' | 'position_value_usd'>) => (
    <VText>
      <VText>
        Вы внесли {position_value_usd} ликвидности в пул {pool_name}.
      </VText>
    </VText>
  ),
  // The five position titles take the same value and differ only in the state they report. This
  // one and the closed title state a finished result.
  started_position_title: ({ pool_name }: Values<'pool_name'>) => `Ваша позиция в ${pool_name} открыта`,
  // The verb form «открываем» says the work is still going on. It must not be used for a position
  // that already earns.
  processing_position_title: ({ pool_name }: Values<'pool_name'>) => `Открываем вашу позицию в ${pool_name}`,
  // Covers the time between the request to withdraw and the return of the coins, so it makes no
  // promise that they are already back.
  stopping_position_title: ({ pool_name }: Values<'pool_name'>) => `Закрываем вашу позицию в ${pool_name}`,
  stopped_position_title: ({ pool_name }: Values<'pool_name'>) => `Ваша позиция в ${pool_name} закрыта`,
  // For a position that never opened, which differs from a closed one: a closed position may have
  // earned fees, this one could not.
  aborted_position_title: ({ pool_name }: Values<'pool_name'>) => `Не удалось открыть вашу позицию в ${pool_name}`,
  // «Ещё» makes the bonus an addition to what the pool yields. If a pool brings 10% and the bonus
  // is 5%, the value is 5, not 15, and without a percent sign.
  dual_bonus_info: ({ bonus_apr }: Values<'bonus_apr'>) =>
    `Пока идёт наша акция, вы можете заработать ещё ${bonus_apr}% годовых.`,
  // Belongs to liquidity_question_3, which stands apart as a plain string while this answer needs
  // markup for its bold phrases. The currencies in brackets are fixed examples ending in an
  // ellipsis, not a complete list.
  liquidity_answer_3: () => (
    <VText>
      <VText bold>Пулы ликвидности Vantorix</VText> позволяют <VText bold>получать пассивный доход</VText>, внося
      ликвидность в пул. В каждом пуле два токена: две монеты или монета и валюта (VND/NGN/MYR/INR/…). Цель – лучшие
      цены на бирже и меньшее проскальзывание при покупке и продаже крупных сумм.
    </VText>
  ),
  // The line breaks between the paragraphs are written as string expressions, because JSX would
  // discard ordinary ones. The first paragraph separates two losses, one from a shift in the rate
  // between the coins and one from the coins themselves losing value; the second says that fees
  // may or may not cover them. Dropping either half would make the risk sound smaller than it is.
  liquidity_answer_7: () => (
    <VText>
      <P>
        Непостоянные потери – это риск, на который вы идёте, внося ликвидность. Если курс между двумя монетами
        изменится, пока они в пуле, то, что вы заберёте, может стоить меньше, чем если бы монеты оставались в вашем
        кошельке. Если подешевеют сами монеты, вы потеряете и на этом.
      </P>
      {'\n'}
      {'\n'}
      <P>
        Комиссии за обмен, которые приносит пул, могут покрыть эти потери и даже оставить вам прибыль, но обещать этого
        никто не может. Вы можете получить обратно меньше, чем внесли.
      </P>
    </VText>
  ),
};
