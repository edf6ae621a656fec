/*
 * Holds the Swedish wording for swapping coins: confirming a swap, choosing a price, following an
 * order and keeping liquidity in a pool. Short labels are plain strings, sentences with values are
 * template functions, and sentences with styling or links return VText trees. The table neither
 * calculates nor chooses: the caller decides which message fits the state of a swap or position
 * and passes values already formatted. Some entries add a percent sign or a coin themselves while
 * others expect it inside the value, so check the sentence before passing an argument.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, P, VText } from '@/ui/markup';
import type { swap as english } from '../en/swap';

/**
 * All keys share one flat object, and prefixes such as swap_, pool_ and amm_position_ are what
 * keep them apart. Short unprefixed keys such as type, day and voucher are easy to collide with
 * when adding entries.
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
      Vill du byta{' '}
      <VText bold>
        <VText color="primary">{sourceAmount}</VText>&nbsp;{sourceCoin}
      </VText>
      &nbsp;mot{' '}
      <VText bold>
        <VText color="primary">{destinationAmount}</VText>&nbsp;{destinationCoin}
      </VText>
      ?
    </VText>
  ),
  // Each amount must include its coin, unlike swap_confirm_message, which takes coins as separate
  // arguments. "100 USDT" as source and "4 SOL" as destination give "Du byter 100 USDT mot 4 SOL".
  you_swap_coin: ({
    formattedDestinationAmount,
    formattedSourceAmount,
  }: Values<'formattedDestinationAmount' | 'formattedSourceAmount'>) =>
    `Du byter ${formattedSourceAmount} mot ${formattedDestinationAmount}`,
  // The price is stated as source coin per destination coin. Paying 50 USDT for 2 SOL therefore
  // needs price 25, shown as "25 USDT/SOL"; passing the inverse, 0.04, would contradict the
  // printed unit.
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
      Din insättning av <VText bold>{source_coin_amount}</VText>&nbsp;{source_coin_currency} för att köpa{' '}
      <VText bold>{destination_coin_amount}</VText>&nbsp;{destination_coin_currency} till {price}&nbsp;
      {source_coin_currency}/{destination_coin_currency} är klar.
    </VText>
  ),
  // Price and amount must come from the same quote, because nothing here derives one from the
  // other. The price is again source per destination: for 50 USDT, a move from 25 to 26 USDT/SOL
  // cuts the result from 2 to about 1.92 SOL before any fee.
  new_destination_coin_amount_warning: ({
    destination_coin_currency,
    new_destination_coin_amount,
    new_price,
    source_coin_currency,
  }: Nodes<'destination_coin_currency' | 'new_destination_coin_amount' | 'new_price' | 'source_coin_currency'>) => (
    <VText>
      Priset är nu <VText bold>{new_price}</VText>&nbsp;{source_coin_currency}/{destination_coin_currency}. Om du
      fortsätter får du <VText bold>{new_destination_coin_amount}</VText>&nbsp;{destination_coin_currency}.
    </VText>
  ),
  // No percent sign is added, so formattedPercentage must contain one, as in "3%". This differs
  // from swap_above_market and swap_below_market, which add the sign themselves.
  limit_order_price_warning: ({ formattedPercentage }: Values<'formattedPercentage'>) =>
    `Ditt pris är ${formattedPercentage} sämre än marknadspriset.`,
  // Maker describes a part of an order, not a person or a whole order. If an order for 10 SOL has
  // 4 matched at once and 6 left waiting, the 6 are the maker part and the 4 fall under
  // taker_swap_legend.
  maker_swap_legend: () => (
    <VText>
      <VText bold>Maker</VText>: den som lägger en order av typen "Byte till ditt pris" till ett bättre pris än
      marknadens, det vill säga säljer dyrare eller köper billigare. Det är den del av ordern som inte matchas genast.
    </VText>
  ),
  // "Sämre" is seen from the user's side: buying above the market or selling below it, the reverse
  // of the maker case. An order at the user's own price can therefore still count as taker.
  taker_swap_legend: () => (
    <VText>
      <VText bold>Taker</VText>: den som lägger en order av typen "Byte till marknadspris", eller av typen "Byte till
      ditt pris" till ett sämre pris än marknadens. Det är den del av ordern som matchas genast.
    </VText>
  ),
  // Both bounds need their own percent sign, because the sentence adds none. pairFeeExample is a
  // finished phrase naming a pair and its fee, without a full stop, since one follows it here.
  market_swap_fee_note: ({
    lowerBoundFeePercentage,
    pairFeeExample,
    upperBoundFeePercentage,
  }: Nodes<'lowerBoundFeePercentage' | 'pairFeeExample' | 'upperBoundFeePercentage'>) => (
    <VText>
      Avgift för <VText bold>Byte till marknadspris</VText>: från {lowerBoundFeePercentage} till{' '}
      {upperBoundFeePercentage}, beroende på valutapar. Till exempel: {pairFeeExample}.
    </VText>
  ),
  // Same sentence as market_swap_fee_note but for swaps at the user's own price. The bounds are
  // passed separately to each note, so the two kinds of swap can show different fees.
  limit_swap_fee_note: ({
    lowerBoundFeePercentage,
    pairFeeExample,
    upperBoundFeePercentage,
  }: Nodes<'lowerBoundFeePercentage' | 'pairFeeExample' | 'upperBoundFeePercentage'>) => (
    <VText>
      Avgift för <VText bold>Byte till ditt pris</VText>: från {lowerBoundFeePercentage} till {upperBoundFeePercentage},
      beroende på valutapar. Till exempel: {pairFeeExample}.
    </VText>
  ),
  // The post's path is fixed in the text and must be edited here if the post moves. The {' '}
  // before the link keeps a space that JSX would otherwise drop with the line break.
  swap_fee_note: () => (
    <VText>
      Byten görs via{' '}
      <ExternalLink href="/post/24465-vantorix-launches-vantorix-liquidity">Vantorix Liquidity</ExternalLink>. Du ser
      avgiften innan du bekräftar.
    </VText>
  ),
  // Covers market-price swaps like market_swap_fee_note, but says the fee depends on the pool
  // rather than the currency pair. The argument names differ too, so changing the key means
  // changing the call.
  swap_fee_note1: ({
    lowerLimitFee,
    poolFeeExample,
    upperLimitFee,
  }: Nodes<'lowerLimitFee' | 'poolFeeExample' | 'upperLimitFee'>) => (
    <VText>
      Avgift för <VText bold>Byte till marknadspris</VText>: från {lowerLimitFee} till {upperLimitFee}, beroende på
      pool. Till exempel: {poolFeeExample}.
    </VText>
  ),

  // The form
  order_type_market_price: 'Till marknadspris',
  order_type_your_price: 'Till ditt pris',
  swap_market_price_label: 'Marknadspris',
  swap_price_for_amount: 'Pris för det här beloppet',
  more_information: 'Fler detaljer',
  swap_fee_info: 'Avgift',
  swap_route: 'Väg',
  destination_amount_notice: 'Det här är en uppskattning: priset kan ändras tills ditt byte är klart.',
  price_excluded_fee: 'Avgiften ingår inte i det här priset.',
  price_include_fee_display: 'Pris med avgift',
  your_max_slippage: 'Så mycket får priset röra sig',
  min_received_amount: 'Du får minst',
  slippage_tolerance_required: 'Ange hur mycket priset får röra sig.',
  slippage_tolerance_invalid: 'Ange en procentsats över 0 och högst 50.',
  slippage_tolerance_warning_fail: 'Ditt byte kan misslyckas: priset rör sig ofta mer än så här.',
  slippage_tolerance_warning_frontrun: 'Du kan få ett mycket sämre pris än det du ser nu.',
  agree_to_swap_with_worse_price: 'Jag godtar det här sämre priset',
  pair_not_supported_title: 'Valutaparet är inte tillgängligt',
  pair_not_supported_introduction: 'Vi kan inte byta de här två just nu. Välj en annan valuta.',
  swap_confirm_at_once: 'Marknaden är bättre än ditt pris, så ditt byte bör bli klart genast, till ditt pris.',
  swap_confirm_at_market: 'Marknaden ligger på ditt pris, så ditt byte bör bli klart genast.',
  swap_confirm_with_your_price: 'Ditt byte väntar tills marknaden når ditt pris.',
  swap_order_being_processed: 'Ditt byte är lagt men inte klart än.',
  chart_view_fullscreen: 'Helskärm',
  forum_all_tab: 'Alla',
  top_coins: 'Populära kryptovalutor',
  fiat_currencies: 'Valutor',
  qbs_voucher_cash_back: 'Återbäring',
  qbs_voucher_does_not_enough_minimun_volume: 'Bytet är för litet för din värdekod.',
  voucher: 'Värdekod',
  voucher_choose: 'Välj en värdekod',
  voucher_use: 'Använd',
  voucher_leave: 'Använd inte',
  // The two values are not ends of one range: least is the smallest swap that qualifies, while
  // most caps what is paid back. "100 USDT" and "5 USDT" read as "Från 100 USDT, upp till 5 USDT
  // tillbaka".
  voucher_terms: ({ least, most }: Values<'least' | 'most'>) => `Från ${least}, upp till ${most} tillbaka`,
  voucher_until: ({ time }: Values<'time'>) => `Till ${time}`,
  swap_page_note: 'En valuta mot en annan, till marknadspriset eller till ditt.',
  swap_price_chart: 'Prisdiagram',
  swap_choose_coin: 'Välj valuta',
  swap_kinds_explained:
    'Till marknadspris: ditt byte blir klart genast. Till ditt pris: det väntar tills marknaden når det pris du anger.',
  swap_chart_time: 'Hur långt tillbaka',
  day: 'Dag',
  week: 'Vecka',
  month: 'Månad',
  year: 'År',
  swap_slippage_explained:
    'Priser rör sig medan ditt byte är på väg. Om priset blir sämre med mer än så här stoppas bytet, och det som inte har bytts stannar i din plånbok.',
  // coin is a bare code, while amount is the sum to deposit and must name its coin, for example
  // "USDT" and "40 USDT".
  swap_deposit_first: ({ amount, coin }: Values<'amount' | 'coin'>) =>
    `Du har inte tillräckligt med ${coin} tillgängligt för bytet. Vill du sätta in ${amount} först?`,
  swap_from: 'Från',
  swap_other_coin: 'Välj en annan',
  swap_you_have: ({ amount }: Values<'amount'>) => `Tillgängligt: ${amount}`,
  // Pass the shortfall, not the total. A swap of 100 USDT with 60 available needs "40 USDT", since
  // "till" here means "more".
  swap_you_lack: ({ amount }: Values<'amount'>) => `Du behöver ${amount} till. Du kan sätta in det i nästa steg.`,
  swap_turn_round: 'Byt åt andra hållet',
  swap_about_fee_included: 'Ungefär, inklusive avgift',
  swap_before_fee: 'Före avgiften',
  swap_own_price: 'Ditt pris',
  swap_use_market_price: 'Använd marknadspriset',
  // The word "över" carries the direction and the percent sign is added here, so percentage must
  // be a positive bare number. A price of 103 against a market price of 100 gives percentage 3 and
  // price 100, because the price shown is the market's.
  swap_above_market: ({ percentage, price }: Values<'percentage' | 'price'>) =>
    `${percentage}% över marknadspriset på ${price}`,
  // Pass the size of the gap without a minus sign: a price of 97 against 100 is 3, not -3, as
  // "under" already says which way.
  swap_below_market: ({ percentage, price }: Values<'percentage' | 'price'>) =>
    `${percentage}% under marknadspriset på ${price}`,
  // Covers the case of no difference, so that neither neighbouring message has to show 0%.
  swap_at_market: ({ price }: Values<'price'>) => `Samma som marknadspriset på ${price}`,
  swap_fee_inside: 'Avgift, inräknad',
  swap_price_may_move: 'Priset kan fortfarande röra sig med',
  swap_change_slippage: 'Ändra hur mycket priset får röra sig',
  swap_best_way: ({ amount }: Values<'amount'>) => `Bästa vägen för dina ${amount}`,
  swap_no_price: 'Det finns inget pris för det här beloppet just nu. Prova ett annat.',
  // The limit is inclusive: a swap of exactly this amount is allowed by the wording.
  swap_least: ({ amount }: Values<'amount'>) => `Det minsta du kan byta är ${amount}.`,
  // Unlike the minimum, this limit is described as momentary, depending on who will take the other
  // side now. The suggested amount itself should be possible, since the text says that much or
  // less.
  swap_most: ({ amount }: Values<'amount'>) => `Ingen tar emot så mycket just nu. Prova ${amount} eller mindre.`,
  swap_old_price: 'Det kommer inga nya priser, och de senaste är för gamla. Vi visar nya när anslutningen är tillbaka.',
  swap_check: 'Kontrollera ditt byte',
  swap_check_order: 'Kontrollera din order',
  swap_get_about: 'Du får ungefär',
  swap_given_for: ({ amount }: Values<'amount'>) => `Du betalar ${amount}`,
  swap_now: ({ amount }: Values<'amount'>) => `Byt ${amount}`,
  swap_price: 'Pris',
  // States the same promise as swap_slippage_explained with the user's own limit filled in, so
  // keep the two in agreement. The percent sign is added here, and coin is the one being paid,
  // without an amount.
  swap_keeps_coins: ({ coin, percentage }: Values<'coin' | 'percentage'>) =>
    `Om priset blir sämre med mer än ${percentage}% stoppas bytet. De ${coin} som inte har bytts stannar i din plånbok.`,
  // For an order that waits at the user's price. The coin is the source coin, which stays locked
  // until the order fills or is cancelled.
  swap_stays_locked: ({ coin }: Values<'coin'>) =>
    `Dina ${coin} är låsta tills marknaden når ditt pris. Du kan avbryta ordern när som helst.`,
  // The conditional counterpart of swap_stays_locked, for an order expected to fill at once: the
  // coins are locked for longer only if the price moves away first.
  swap_locked_if_price_moves: ({ coin }: Values<'coin'>) =>
    `Om priset hinner röra sig är dina ${coin} låsta tills det kommer tillbaka. Du kan avbryta ordern när som helst.`,
  swap_show_order: 'Visa ordern när den är lagd',
  // The amount is the new estimate of what the user receives, so it names the destination coin,
  // not the one being paid.
  swap_price_moved: ({ amount }: Values<'amount'>) => `Priset har ändrats. Nu skulle du få ungefär ${amount}.`,
  swap_take_new_price: 'Kontrollera det nya beloppet',

  // Orders
  type: 'Typ',
  amount_to_be_paid: 'Du betalar',
  received_amount: 'Du får',
  destination_amount_after_fee: 'Du får efter avgiften',
  destination_fee_amount: 'Avgift',
  executed_price: 'Pris',
  matched: 'Utfört',
  start_time: 'Lagd',
  executed_time: 'Klar',
  changed: 'Ändring',
  amount_changed_explanation: 'Vad du skulle vinna eller förlora om du bytte tillbaka nu.',
  swap_back_now: 'Byt tillbaka nu',
  swap_open_orders: 'Öppna ordrar',
  swap_stop_order_confirm: 'Vill du avbryta ordern? Det som inte har bytts än går tillbaka till din plånbok.',
  swap_keep_order: 'Behåll den',
  // Here amount is the full sum needed to swap back, not the shortfall as in swap_you_lack. With
  // 100 USDT needed and 60 available, pass "100 USDT"; the second sentence asks for the missing
  // part without giving a figure.
  swap_back_deposit_first: ({ amount }: Values<'amount'>) =>
    `För att byta tillbaka behöver du ${amount} tillgängligt i din plånbok. Sätt först in det som saknas.`,
  swap_limit_estimate_explanation: 'Vad du får till ditt pris, efter avgiften.',
  swap_order_usual_time: 'Oftast klart inom en minut.',
  swap_order_rest_waits: 'En del har bytts. Resten väntar tills marknaden når ditt pris.',
  // Names the coin received. For a swap from USDT to SOL, pass "SOL".
  swap_order_filled_note: ({ coin }: Values<'coin'>) => `Dina ${coin} har kommit till din plånbok.`,
  // Replaces swap_order_filled_note when the swap was made for a pool position, where saying that
  // the coins reached the wallet would mislead.
  swap_order_in_pool_note: ({ coin }: Values<'coin'>) => `Bytet till ${coin} gjordes för din position.`,
  swap_order_see_position: 'Se din position',
  swap_order_not_done: ({ amount }: Values<'amount'>) => `Ditt byte av ${amount} gick inte igenom.`,
  // The amount is the whole swap as ordered, not the part that went through. If 40 of 100 USDT
  // were swapped, pass "100 USDT".
  swap_order_partly_done: ({ amount }: Values<'amount'>) => `Bara en del av ditt byte av ${amount} gick igenom.`,
  // Names the source coin, the opposite of swap_order_filled_note: after a partly filled swap from
  // USDT to SOL, the returned coin is "USDT".
  swap_order_returned_note: ({ coin }: Values<'coin'>) => `De ${coin} som inte byttes är tillbaka i din plånbok.`,
  swap_order_you_got: 'Du fick',
  swap_order_you_get_about: 'Du får ungefär',
  swap_order_step_placed: 'Order lagd',
  swap_order_step_price: 'Väntar på ditt pris',
  swap_order_step_swapping: 'Byter',
  swap_order_step_got: ({ coin }: Values<'coin'>) => `Du får ${coin}`,
  swap_order_may_leave: 'Du kan lämna sidan. Bytet fortsätter.',
  close_order: 'Avbryt ordern',
  swap_detail_show_more: 'Visa mer',
  swap_detail_show_less: 'Visa mindre',
  swap_history_open_at: 'Lagd',
  swap_history_close_at: 'Klar',
  swap_history_opening: 'Öppna',
  swap_history_closed: 'Avslutade',
  swap_history_followed: 'Följda',
  swap_history_all_pairs: 'Alla par',
  swap_history_search_pair: 'Välj ett par',
  status_placing: 'Läggs',
  status_executing: 'Pågår',
  status_filled: 'Klart',
  status_stopping: 'Avbryts',

  // Pools
  all_pools: 'Alla pooler',
  pool: 'Pool',
  // The fee needs its own percent sign: "0,3%" gives "0,3% i avgift".
  pool_fee: ({ fee }: Values<'fee'>) => `${fee} i avgift`,
  pool_liquidity: 'I poolen',
  pool_volume: 'Omsatt på 24 h',
  pool_price_now: 'Pris nu',
  pool_price_lowest: 'Lägsta pris',
  pool_price_highest: 'Högsta pris',
  pool_price_range: 'Prisintervall',
  pool_usual_range: 'Använd det vanliga intervallet',
  // The pair tells the user what the prices in the range are measured in, so its order must match
  // how those prices are quoted. Fees stop while the price is outside the range, the same rule
  // that liquidity_answer_2 and liquidity_answer_4 explain.
  pool_range_note: ({ pair }: Values<'pair'>) => `I ${pair}. Du tjänar avgifter så länge priset ligger i intervallet.`,
  pool_range_backwards: 'Det högsta priset måste vara högre än det lägsta.',
  pool_choose_coin: 'Välj valuta',
  // Names one coin, though a position can need two. If both are short, the caller has to choose
  // one or show the message twice.
  pool_not_enough: ({ coin }: Values<'coin'>) => `Du har inte tillräckligt med ${coin} tillgängligt.`,
  pool_no_price: 'Vi kan inte byta en del av beloppet just nu. Ange ett annat belopp, eller lägg till båda valutorna.',
  pool_leaves_wallet: 'Dras från din plånbok',
  pool_swapped_first: 'Byts först',
  pool_rest_returns: 'Om priset rör sig innan du börjar går det som poolen inte behöver tillbaka till din plånbok.',
  amm_positions_open: 'Öppna',
  amm_positions_closed: 'Avslutade',
  amm_positions_log_in: 'Logga in för att se vad du har i poolerna.',
  amm_position_in_pool: 'I poolen',
  amm_position_earned: 'Intjänade avgifter',
  amm_position_returned: 'Tillbaka i din plånbok',
  amm_position_opened: 'Öppnad',
  amm_position_closed: 'Avslutad',
  amm_position_ref: 'Referensnummer',
  amm_position_remove: 'Ta ut',
  amm_position_harvest: 'Hämta avgifter',
  apr: 'APR',
  account_balance: 'Tillgängligt',
  add_liquidity_successfully: 'Din krypto är på väg in i poolen.',
  amm_position_awaiting: 'Väntar',
  amm_position_starting: 'Öppnas',
  amm_position_started: 'Tjänar',
  amm_position_inactive: 'Tjänar inte',
  amm_position_stopping: 'Avslutas',
  amm_position_verifying: 'Kontrolleras',
  amm_position_stopped: 'Avslutad',
  amm_position_aborted: 'Inte öppnad',
  amm_position_remove_confirm: 'Vill du ta ut all din krypto ur positionen?',
  amm_position_harvest_confirm: 'Vill du hämta avgifterna du har tjänat?',
  you_will_receive: 'Du får ungefär',
  detailed: 'Läs mer',
  liquidity_question_1: 'Vad är en likviditetspool?',
  liquidity_answer_1:
    'En pott med två kryptovalutor som många fyller tillsammans. Den som byter tar ut den ena valutan, lägger in den andra och betalar en avgift.',
  liquidity_question_2: 'Hur tjänar jag på det?',
  liquidity_answer_2:
    'Varje byte i poolen kostar en avgift. Den delas mellan alla vars prisintervall täcker det aktuella priset.',
  liquidity_question_3: 'Vad är Vantorix Liquidity?',
  liquidity_question_4: 'Vad är ett prisintervall?',
  liquidity_answer_4:
    'De priser då din krypto deltar i byten. Ett smalt intervall ger mer så länge priset håller sig inom det, och inget när det har lämnat det.',
  liquidity_question_5: 'När kan jag ta ut min krypto?',
  liquidity_answer_5:
    'När som helst. Du får tillbaka din andel av båda valutorna, tillsammans med avgifterna du har tjänat. Det kan vara värt mindre än det du satte in.',
  liquidity_question_6: 'Vad betyder APR?',
  liquidity_answer_6:
    'Vad poolens avgifter från de senaste dagarna skulle bli på ett år. Det ändras hela tiden och är inget löfte.',
  liquidity_question_7: 'Vad är värdeförlust i en pool?',
  // No currency is added, despite the argument's name, so position_value_usd must arrive with its
  // symbol or code.
  you_are_providing_liquidity_to_pool: ({
    pool_name,
    position_value_usd,
  }: Nodes<'pool_name' | 'position_value_usd'>) => (
    <VText>
      <VText>
        Du bidrar med likviditet för {position_value_usd} till poolen {pool_name}.
      </VText>
    </VText>
  ),
  // The five position titles follow the states of a position: being opened, open, being closed and
  // closed, or not opened at all. The caller picks the title, which should agree with the
  // amm_position_ status label shown beside it.
  started_position_title: ({ pool_name }: Values<'pool_name'>) => `Din position i ${pool_name} är öppen`,
  processing_position_title: ({ pool_name }: Values<'pool_name'>) => `Din position i ${pool_name} öppnas`,
  stopping_position_title: ({ pool_name }: Values<'pool_name'>) => `Din position i ${pool_name} avslutas`,
  stopped_position_title: ({ pool_name }: Values<'pool_name'>) => `Din position i ${pool_name} är avslutad`,
  // Kept apart from the closed title because this position never opened and so never earned any
  // fees.
  aborted_position_title: ({ pool_name }: Values<'pool_name'>) => `Det gick inte att öppna din position i ${pool_name}`,
  // The percent sign is added here, so pass 5 for "5% extra per år". The figure is the campaign's
  // extra on its own, not the pool's APR with the bonus included.
  dual_bonus_info: ({ bonus_apr }: Values<'bonus_apr'>) =>
    `Så länge vår kampanj pågår kan du tjäna ${bonus_apr}% extra per år.`,
  // Answers 3 and 7 are functions returning markup, while the other liquidity answers are plain
  // strings. Code that lists the questions in order must call these two and print the rest
  // directly.
  liquidity_answer_3: () => (
    <VText>
      Med <VText bold>Vantorix Liquidity</VText>&nbsp;kan du <VText bold>tjäna passivt</VText>&nbsp;genom att lägga
      likviditet i en pool. Varje pool innehåller två tokens: två kryptovalutor, eller en kryptovaluta och en vanlig
      valuta (VND/NGN/MYR/INR/…). Målet är de bästa priserna på handelsplatsen, och att priset rör sig mindre när någon
      köper eller säljer stora belopp.
    </VText>
  ),
  // A worked case for a pool without a price range, holding equal values of both coins: put in 1
  // SOL and 100 USDT at 100 USDT/SOL. If the price rises to 400, the pool share becomes 0.5 SOL
  // and 200 USDT, worth 400 USDT before fees, while keeping the coins would give 500. The two '\n'
  // items make the gap between the paragraphs, since JSX discards line breaks in the source.
  liquidity_answer_7: () => (
    <VText>
      <P>
        Värdeförlust i en pool (impermanent loss) är en risk du tar när du bidrar med likviditet. Om växelkursen mellan
        de två kryptovalutorna ändras medan de ligger i poolen kan det du tar ut vara värt mindre än om du hade behållit
        dem i din plånbok. Om själva kryptovalutorna faller i pris förlorar du det också.
      </P>
      {'\n'}
      {'\n'}
      <P>
        Bytesavgifterna du tjänar från poolen kan väga upp det och ändå ge dig en vinst, men det kan ingen lova. Du kan
        få tillbaka mindre än du satte in.
      </P>
    </VText>
  ),
};
