/*
 * Holds the Italian wording for converting coins, following orders and joining liquidity pools, as
 * one object keyed by message name. Fixed wording is a plain string; wording with gaps is a
 * function that returns a finished string, or JSX when parts need bold type, a link or paragraphs.
 * Amounts, percentages, dates and coin names are printed exactly as the caller passes them, so any
 * rounding and formatting has to happen before the call. The English table is imported as a type,
 * which ties this object to its shape without loading its text, and nothing here keeps state.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, P, VText } from '@/ui/markup';
import type { swap as english } from '../en/swap';

/**
 * Callers look messages up by key and pass arguments by name, so the Italian words can change
 * freely while keys and argument names have to stay in step with the English table. Functions that
 * build template strings take Values, and those that build JSX take Nodes. Keep that split when
 * editing: an element put into a template string would print as [object Object].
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
      Vuoi convertire{' '}
      <VText bold>
        <VText color="primary">{sourceAmount}</VText>&nbsp;{sourceCoin}
      </VText>
      &nbsp;in{' '}
      <VText bold>
        <VText color="primary">{destinationAmount}</VText>&nbsp;{destinationCoin}
      </VText>
      ?
    </VText>
  ),
  // Each argument has to bring its own coin name, because the sentence adds nothing but "in"
  // between them. The source comes first in the sentence although the destination is listed first
  // in the arguments: "Stai convertendo 2 ETH in 0.1 BTC".
  you_swap_coin: ({
    formattedDestinationAmount,
    formattedSourceAmount,
  }: Values<'formattedDestinationAmount' | 'formattedSourceAmount'>) =>
    `Stai convertendo ${formattedSourceAmount} in ${formattedDestinationAmount}`,
  // The unit after the price is source coin over destination coin, so price has to be the cost of
  // one destination coin in source coins. A deposit of 300 USDT that buys 2 ETH reads "a 150
  // USDT/ETH". The &nbsp; at the end of the price line is needed: JSX drops an ordinary space next
  // to a line break, and the number would then touch the unit.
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
      Il tuo deposito di <VText bold>{source_coin_amount}</VText>&nbsp;{source_coin_currency} per comprare{' '}
      <VText bold>{destination_coin_amount}</VText>&nbsp;{destination_coin_currency} a {price}&nbsp;
      {source_coin_currency}/{destination_coin_currency} è concluso.
    </VText>
  ),
  // The new price uses the same source/destination unit as expected_price_message, while the
  // amount that follows is in the destination coin. With 150 USDT/ETH the second figure is a
  // number of ETH, so passing a source amount there would still read well but be false.
  new_destination_coin_amount_warning: ({
    destination_coin_currency,
    new_destination_coin_amount,
    new_price,
    source_coin_currency,
  }: Nodes<'destination_coin_currency' | 'new_destination_coin_amount' | 'new_price' | 'source_coin_currency'>) => (
    <VText>
      Il prezzo ora è <VText bold>{new_price}</VText>&nbsp;{source_coin_currency}/{destination_coin_currency}. Se
      continui, riceverai <VText bold>{new_destination_coin_amount}</VText>&nbsp;{destination_coin_currency}.
    </VText>
  ),
  // No percent sign is added here, so formattedPercentage has to carry one: "2%" gives
  // "(differenza: 2%)". The messages swap_above_market and swap_below_market work the other way
  // round and add the sign themselves.
  limit_order_price_warning: ({ formattedPercentage }: Values<'formattedPercentage'>) =>
    `Il tuo prezzo è peggiore di quello di mercato (differenza: ${formattedPercentage}).`,
  // Better means better for the person placing the order. With the market at 100, an offer to sell
  // at 105 waits and is the maker's. The closing sentence speaks of a part of an order because one
  // order can be both: if 3 of 10 coins are converted at once, those 3 count as taker and the
  // waiting 7 as maker.
  maker_swap_legend: () => (
    <VText>
      <VText bold>Maker</VText>: chi inserisce un ordine "Conversione al tuo prezzo" a un prezzo migliore di quello di
      mercato, cioè vende più alto o compra più basso. È la parte dell'ordine che non viene eseguita subito.
    </VText>
  ),
  // Counterpart of maker_swap_legend, covering market orders and own-price orders that the market
  // can meet straight away, such as selling at 95 when the market is at 100. The two quoted order
  // names also appear in the fee notes below, so rename them everywhere together or readers can't
  // match a fee to its order.
  taker_swap_legend: () => (
    <VText>
      <VText bold>Taker</VText>: chi inserisce un ordine "Conversione al prezzo di mercato", o un ordine "Conversione al
      tuo prezzo" a un prezzo peggiore di quello di mercato. È la parte dell'ordine che viene eseguita subito.
    </VText>
  ),
  // The sentence runs lower bound, upper bound, example, while the arguments are listed
  // alphabetically with the example in the middle. The bounds need their own percent signs, and
  // the example should come without a final full stop because one is added.
  market_swap_fee_note: ({
    lowerBoundFeePercentage,
    pairFeeExample,
    upperBoundFeePercentage,
  }: Nodes<'lowerBoundFeePercentage' | 'pairFeeExample' | 'upperBoundFeePercentage'>) => (
    <VText>
      Commissione di <VText bold>Conversione al prezzo di mercato</VText>: da {lowerBoundFeePercentage} a{' '}
      {upperBoundFeePercentage}, a seconda della coppia. Per esempio: {pairFeeExample}.
    </VText>
  ),
  // Same sentence as market_swap_fee_note, for orders at the user's own price. Only the bold order
  // name differs, so a change of wording in one belongs in the other too.
  limit_swap_fee_note: ({
    lowerBoundFeePercentage,
    pairFeeExample,
    upperBoundFeePercentage,
  }: Nodes<'lowerBoundFeePercentage' | 'pairFeeExample' | 'upperBoundFeePercentage'>) => (
    <VText>
      Commissione di <VText bold>Conversione al tuo prezzo</VText>: da {lowerBoundFeePercentage} a{' '}
      {upperBoundFeePercentage}, a seconda della coppia. Per esempio: {pairFeeExample}.
    </VText>
  ),
  // Takes no arguments but is still a function, so its elements are built when it is called and
  // not while the module loads. Callers have to call it, unlike the plain strings around it.
  swap_fee_note: () => (
    <VText>
      Le conversioni funzionano con{' '}
      <ExternalLink href="/post/24465-vantorix-launches-vantorix-liquidity">Vantorix Liquidity</ExternalLink>. Vedi la
      commissione prima di confermare.
    </VText>
  ),
  // Covers the same market orders as market_swap_fee_note, but says the fee depends on the pool
  // instead of the pair. The argument names differ as well, so the two can't be exchanged without
  // changing the call.
  swap_fee_note1: ({
    lowerLimitFee,
    poolFeeExample,
    upperLimitFee,
  }: Nodes<'lowerLimitFee' | 'poolFeeExample' | 'upperLimitFee'>) => (
    <VText>
      Commissione di <VText bold>Conversione al prezzo di mercato</VText>: da {lowerLimitFee} a {upperLimitFee}, a
      seconda del pool. Per esempio: {poolFeeExample}.
    </VText>
  ),

  // The form
  order_type_market_price: 'Al prezzo di mercato',
  order_type_your_price: 'Al tuo prezzo',
  swap_market_price_label: 'Prezzo di mercato',
  swap_price_for_amount: 'Prezzo per questo importo',
  more_information: 'Altri dettagli',
  swap_fee_info: 'Commissione',
  swap_route: 'Percorso',
  destination_amount_notice: 'È una stima: il prezzo può cambiare finché la conversione non è conclusa.',
  price_excluded_fee: 'Questo prezzo non include la commissione.',
  price_include_fee_display: 'Prezzo con commissione',
  your_max_slippage: 'Quanto può muoversi il prezzo',
  min_received_amount: 'Ricevi almeno',
  slippage_tolerance_required: 'Inserisci quanto può muoversi il prezzo.',
  slippage_tolerance_invalid: 'Inserisci una percentuale maggiore di 0 e fino a 50.',
  slippage_tolerance_warning_fail: 'La conversione potrebbe non riuscire: il prezzo spesso si muove più di così.',
  slippage_tolerance_warning_frontrun: 'Potresti ottenere un prezzo molto peggiore di quello che vedi ora.',
  agree_to_swap_with_worse_price: 'Accetto questo prezzo peggiore',
  pair_not_supported_title: 'Questa coppia non è disponibile',
  pair_not_supported_introduction: "Al momento non possiamo convertire queste due. Scegli un'altra cripto.",
  swap_confirm_at_once:
    'Il mercato è migliore del tuo prezzo, quindi la conversione dovrebbe concludersi subito, al tuo prezzo.',
  swap_confirm_at_market: 'Il mercato è al tuo prezzo, quindi la conversione dovrebbe concludersi subito.',
  swap_confirm_with_your_price: 'La conversione aspetta finché il mercato non raggiunge il tuo prezzo.',
  swap_order_being_processed: 'La tua conversione è stata inviata, ma non è ancora conclusa.',
  chart_view_fullscreen: 'Schermo intero',
  forum_all_tab: 'Tutto',
  top_coins: 'Cripto principali',
  fiat_currencies: 'Valute',
  qbs_voucher_cash_back: 'Cashback',
  qbs_voucher_does_not_enough_minimun_volume: 'Questa conversione è troppo piccola per il tuo voucher.',
  voucher: 'Voucher',
  voucher_choose: 'Scegli un voucher',
  voucher_use: 'Usa',
  voucher_leave: 'Non usare',
  // The two values measure different things: least is the conversion size from which the voucher
  // counts, most is the cap on the cashback. So least can be the larger number, as in "Da 50 USDT,
  // fino a 5 USDT di cashback".
  voucher_terms: ({ least, most }: Values<'least' | 'most'>) => `Da ${least}, fino a ${most} di cashback`,
  // Putting the time after a colon avoids an Italian article, which would change with the day: "il
  // 3" but "l'8".
  voucher_until: ({ time }: Values<'time'>) => `Scadenza: ${time}`,
  swap_page_note: "Da una cripto a un'altra, al prezzo di mercato o al tuo.",
  swap_price_chart: 'Grafico dei prezzi',
  swap_choose_coin: 'Scegli una cripto',
  swap_kinds_explained:
    'Al prezzo di mercato: la conversione si fa subito. Al tuo prezzo: aspetta finché il mercato non raggiunge il prezzo che indichi.',
  swap_chart_time: 'Periodo',
  day: 'Giorno',
  week: 'Settimana',
  month: 'Mese',
  year: 'Anno',
  swap_slippage_explained:
    'I prezzi si muovono mentre la conversione è in corso. Se il prezzo peggiora più di così, la conversione si ferma, e quello che non è stato convertito resta nel tuo wallet.',
  // coin is a bare name and amount a figure with its unit. The amount is what should be deposited,
  // which needn't be the size of the whole conversion.
  swap_deposit_first: ({ amount, coin }: Values<'amount' | 'coin'>) =>
    `Non hai abbastanza ${coin} disponibili per questa conversione. Vuoi prima depositare ${amount}?`,
  swap_from: 'Da',
  swap_other_coin: "Scegline un'altra",
  // What can be spent now, with the coin name included in amount, since none is added.
  swap_you_have: ({ amount }: Values<'amount'>) => `Disponibile: ${amount}`,
  // amount is the shortfall, not the total: someone who needs 10 and has 4 should see 6. The
  // plural "mancano" and "depositarli" are fixed, so they don't adapt to the amount.
  swap_you_lack: ({ amount }: Values<'amount'>) => `Ti mancano ${amount}. Puoi depositarli nel prossimo passo.`,
  swap_turn_round: 'Converti al contrario',
  swap_about_fee_included: 'Circa, commissione inclusa',
  swap_before_fee: 'Prima della commissione',
  swap_own_price: 'Il tuo prezzo',
  swap_use_market_price: 'Usa il prezzo di mercato',
  // Add no percent sign to percentage, because the text supplies it: "1.5" reads "1.5% sopra il
  // prezzo di mercato di" and then the price.
  swap_above_market: ({ percentage, price }: Values<'percentage' | 'price'>) =>
    `${percentage}% sopra il prezzo di mercato di ${price}`,
  // The word "sotto" already gives the direction, so percentage has to be a size without a minus
  // sign. For an own price of 98 against a market of 100, pass "2", not "-2".
  swap_below_market: ({ percentage, price }: Values<'percentage' | 'price'>) =>
    `${percentage}% sotto il prezzo di mercato di ${price}`,
  // Used instead of the two messages above when there is no difference to state, which is why it
  // takes no percentage. The choice among the three is left to the caller.
  swap_at_market: ({ price }: Values<'price'>) => `Uguale al prezzo di mercato di ${price}`,
  swap_fee_inside: 'Commissione, inclusa',
  swap_price_may_move: 'Il prezzo può ancora muoversi di',
  swap_change_slippage: 'Cambia quanto può muoversi il prezzo',
  // amount is what the user gives, as "i tuoi" shows, not what they get back.
  swap_best_way: ({ amount }: Values<'amount'>) => `Il modo migliore per i tuoi ${amount}`,
  swap_no_price: "Al momento non c'è un prezzo per questo importo. Provane un altro.",
  // The limit itself is allowed: with a minimum of 10, exactly 10 can be converted. A rounded
  // figure should therefore be rounded up, or the message would suggest an amount that is too
  // small.
  swap_least: ({ amount }: Values<'amount'>) => `Il minimo che puoi convertire è ${amount}.`,
  // Also includes the limit, "o meno", so round this figure down. The cause given is that nobody
  // takes that much at the moment, which makes it a passing limit and not a fixed rule.
  swap_most: ({ amount }: Values<'amount'>) => `Al momento nessuno accetta così tanto. Prova con ${amount} o meno.`,
  swap_old_price:
    'Non arrivano nuovi prezzi, e gli ultimi sono troppo vecchi. Ne mostreremo di nuovi appena la connessione torna.',
  swap_check: 'Controlla la tua conversione',
  swap_check_order: 'Controlla il tuo ordine',
  swap_get_about: 'Ricevi circa',
  // Shows the source side of the conversion; its counterpart for the destination side is the label
  // swap_get_about.
  swap_given_for: ({ amount }: Values<'amount'>) => `Paghi ${amount}`,
  swap_now: ({ amount }: Values<'amount'>) => `Converti ${amount}`,
  swap_price: 'Prezzo',
  // Describes a conversion that stops by itself once the price worsens past the tolerance. Part
  // may already be converted by then, so the promise covers the coins not yet converted. The
  // percent sign is added here, and coin is the source coin.
  swap_keeps_coins: ({ coin, percentage }: Values<'coin' | 'percentage'>) =>
    `Se il prezzo peggiora di oltre ${percentage}%, la conversione si ferma. I tuoi ${coin} non ancora convertiti restano nel tuo wallet.`,
  // For an order that waits for the user's own price. The coins are locked, not spent, and
  // cancelling releases them, so this shouldn't be swapped with swap_keeps_coins, where the
  // conversion stops without the user doing anything.
  swap_stays_locked: ({ coin }: Values<'coin'>) =>
    `I tuoi ${coin} restano bloccati finché il mercato non raggiunge il tuo prezzo. Puoi annullare l'ordine in qualsiasi momento.`,
  // Milder form of swap_stays_locked for an order that could be converted at once: the coins stay
  // locked only if the price moves away first.
  swap_locked_if_price_moves: ({ coin }: Values<'coin'>) =>
    `Se il prezzo si muove prima, i tuoi ${coin} restano bloccati finché non torna. Puoi annullare l'ordine in qualsiasi momento.`,
  swap_show_order: "Mostra l'ordine quando è stato inviato",
  // amount is now the destination side, with "circa" because it is still an estimate.
  swap_price_moved: ({ amount }: Values<'amount'>) => `Il prezzo è cambiato. Ora riceveresti circa ${amount}.`,
  swap_take_new_price: 'Controlla il nuovo importo',

  // Orders
  type: 'Tipo',
  amount_to_be_paid: 'Paghi',
  received_amount: 'Ricevi',
  destination_amount_after_fee: 'Ricevi, tolta la commissione',
  destination_fee_amount: 'Commissione',
  executed_price: 'Prezzo',
  matched: 'Eseguito',
  start_time: 'Inviato',
  executed_time: 'Concluso',
  changed: 'Variazione',
  amount_changed_explanation: 'Quanto guadagneresti o perderesti se riconvertissi ora.',
  swap_back_now: 'Riconverti ora',
  swap_open_orders: 'Ordini aperti',
  swap_stop_order_confirm:
    'Vuoi annullare questo ordine? Quello che non è ancora stato convertito torna nel tuo wallet.',
  swap_keep_order: 'Non annullare',
  // Here amount is the whole sum needed to convert back, unlike in swap_you_lack. Someone who
  // needs 10 and has 4 should see 10; the second sentence then asks for what is missing.
  swap_back_deposit_first: ({ amount }: Values<'amount'>) =>
    `Per riconvertire ti servono ${amount} disponibili nel tuo wallet. Prima deposita quello che manca.`,
  swap_limit_estimate_explanation: 'Quanto ricevi al tuo prezzo, tolta la commissione.',
  swap_order_usual_time: 'Di solito si conclude entro un minuto.',
  swap_order_rest_waits:
    'Una parte è stata convertita. Il resto aspetta finché il mercato non raggiunge il tuo prezzo.',
  // coin is the destination coin, the one that was bought. Passing the source coin would announce
  // the arrival of what the user just gave away.
  swap_order_filled_note: ({ coin }: Values<'coin'>) => `I tuoi ${coin} sono arrivati nel tuo wallet.`,
  // Replaces swap_order_filled_note when the converted coins were meant for a pool position, so
  // nobody looks for them in the wallet.
  swap_order_in_pool_note: ({ coin }: Values<'coin'>) => `I tuoi ${coin} erano destinati alla tua posizione.`,
  swap_order_see_position: 'Vedi la tua posizione',
  swap_order_not_done: ({ amount }: Values<'amount'>) => `La tua conversione di ${amount} non è riuscita.`,
  // amount is the size of the whole conversion, not of the part that succeeded: when 4 of 10 coins
  // went through, pass 10.
  swap_order_partly_done: ({ amount }: Values<'amount'>) =>
    `È riuscita solo una parte della tua conversione di ${amount}.`,
  // coin is the source coin here, the reverse of swap_order_filled_note, since what returns is
  // what was not converted.
  swap_order_returned_note: ({ coin }: Values<'coin'>) => `I tuoi ${coin} non convertiti sono tornati nel tuo wallet.`,
  swap_order_you_got: 'Hai ricevuto',
  swap_order_you_get_about: 'Riceverai circa',
  swap_order_step_placed: 'Ordine inviato',
  swap_order_step_price: 'In attesa del tuo prezzo',
  swap_order_step_swapping: 'Conversione in corso',
  swap_order_step_got: ({ coin }: Values<'coin'>) => `Ricevi ${coin}`,
  swap_order_may_leave: 'Puoi uscire da questa pagina. La conversione continua.',
  close_order: 'Annulla ordine',
  swap_detail_show_more: 'Mostra di più',
  swap_detail_show_less: 'Mostra meno',
  swap_history_open_at: 'Inviato',
  swap_history_close_at: 'Concluso',
  swap_history_opening: 'Aperti',
  swap_history_closed: 'Chiusi',
  swap_history_followed: 'Seguiti',
  swap_history_all_pairs: 'Tutte le coppie',
  swap_history_search_pair: 'Scegli una coppia',
  status_placing: 'Invio in corso',
  status_executing: 'In corso',
  status_filled: 'Concluso',
  status_stopping: 'Annullamento in corso',

  // Pools
  all_pools: 'Tutti i pool',
  pool: 'Pool',
  pool_fee: ({ fee }: Values<'fee'>) => `Commissione: ${fee}`,
  pool_liquidity: 'Nel pool',
  pool_volume: 'Volume in 24 h',
  pool_price_now: 'Prezzo attuale',
  pool_price_lowest: 'Prezzo minimo',
  pool_price_highest: 'Prezzo massimo',
  pool_price_range: 'Fascia di prezzo',
  pool_usual_range: 'Usa la fascia abituale',
  // pair says which unit the price limits are in. Earnings depend on the range: with limits of 90
  // and 110, a price of 100 earns fees and a price of 115 doesn't.
  pool_range_note: ({ pair }: Values<'pair'>) =>
    `In ${pair}. Guadagni commissioni finché il prezzo resta in questa fascia.`,
  pool_range_backwards: 'Il prezzo massimo deve superare il minimo.',
  pool_choose_coin: 'Scegli una cripto',
  pool_not_enough: ({ coin }: Values<'coin'>) => `Non hai abbastanza ${coin} disponibili.`,
  pool_no_price:
    'Al momento non possiamo convertire una parte di questo importo. Inserisci un altro importo, o aggiungi entrambe le cripto.',
  pool_leaves_wallet: 'Esce dal tuo wallet',
  pool_swapped_first: 'Prima si converte',
  pool_rest_returns: 'Se il prezzo si muove prima che tu inizi, quello che non serve al pool torna nel tuo wallet.',
  amm_positions_open: 'Aperte',
  amm_positions_closed: 'Chiuse',
  amm_positions_log_in: 'Accedi per vedere cosa hai nei pool.',
  amm_position_in_pool: 'Nel pool',
  amm_position_earned: 'Commissioni guadagnate',
  amm_position_returned: 'Tornato nel tuo wallet',
  amm_position_opened: 'Aperta',
  amm_position_closed: 'Chiusa',
  amm_position_ref: 'Riferimento',
  amm_position_remove: 'Ritira',
  amm_position_harvest: 'Incassa commissioni',
  apr: 'APR',
  account_balance: 'Disponibile',
  add_liquidity_successfully: 'Le tue cripto stanno entrando nel pool.',
  amm_position_awaiting: 'In attesa',
  amm_position_starting: 'In apertura',
  amm_position_started: 'Guadagna',
  amm_position_inactive: 'Non guadagna',
  amm_position_stopping: 'In chiusura',
  amm_position_verifying: 'In verifica',
  amm_position_stopped: 'Chiusa',
  amm_position_aborted: 'Non aperta',
  amm_position_remove_confirm: 'Vuoi ritirare tutte le tue cripto da questa posizione?',
  amm_position_harvest_confirm: 'Vuoi incassare le commissioni che hai guadagnato?',
  you_will_receive: 'Riceverai circa',
  detailed: 'Scopri di più',
  liquidity_question_1: "Cos'è un pool di liquidità?",
  liquidity_answer_1:
    "Un fondo comune di due cripto che molte persone riempiono insieme. Chi converte prende una cripto, ci mette l'altra e paga una commissione.",
  liquidity_question_2: 'Come ci guadagno?',
  liquidity_answer_2:
    'Ogni conversione nel pool paga una commissione. Si divide fra tutti quelli la cui fascia di prezzo comprende il prezzo attuale.',
  liquidity_question_3: "Cos'è Vantorix Liquidity?",
  liquidity_question_4: "Cos'è una fascia di prezzo?",
  liquidity_answer_4:
    'I prezzi a cui le tue cripto partecipano alle conversioni. Una fascia stretta guadagna di più finché il prezzo ci resta dentro, e nulla quando ne esce.',
  liquidity_question_5: 'Quando posso ritirare le mie cripto?',
  liquidity_answer_5:
    'In qualsiasi momento. Riprendi la tua parte di entrambe le cripto, insieme alle commissioni che hai guadagnato. Può valere meno di quanto ci hai messo.',
  liquidity_question_6: 'Cosa significa APR?',
  liquidity_answer_6:
    'Quanto renderebbero in un anno le commissioni del pool degli ultimi giorni. Cambia di continuo e non è una promessa.',
  liquidity_question_7: "Cos'è la perdita impermanente?",
  // No currency sign is added, so position_value_usd has to bring one. The full stop follows the
  // pool name directly because both stand on the same line.
  you_are_providing_liquidity_to_pool: ({
    pool_name,
    position_value_usd,
  }: Nodes<'pool_name' | 'position_value_usd'>) => (
    <VText>
      <VText>
        Stai fornendo {position_value_usd} di liquidità al pool {pool_name}.
      </VText>
    </VText>
  ),
  started_position_title: ({ pool_name }: Values<'pool_name'>) => `La tua posizione in ${pool_name} è aperta`,
  // The titles for unfinished states begin with a noun, "Apertura" or "Chiusura", while the
  // finished ones say "è aperta" or "è chiusa". Keep the contrast, as it tells users whether they
  // still have to wait.
  processing_position_title: ({ pool_name }: Values<'pool_name'>) => `Apertura della tua posizione in ${pool_name}`,
  stopping_position_title: ({ pool_name }: Values<'pool_name'>) => `Chiusura della tua posizione in ${pool_name}`,
  stopped_position_title: ({ pool_name }: Values<'pool_name'>) => `La tua posizione in ${pool_name} è chiusa`,
  // For a position that did not open at all, in line with the status amm_position_aborted. One
  // that was open and then ended uses stopped_position_title.
  aborted_position_title: ({ pool_name }: Values<'pool_name'>) =>
    `Non siamo riusciti ad aprire la tua posizione in ${pool_name}`,
  // Both the plus and the percent sign are added here, so pass a bare number: "3" gives "+3%". It
  // is an extra yearly rate, not the total.
  dual_bonus_info: ({ bonus_apr }: Values<'bonus_apr'>) =>
    `Finché dura la nostra campagna, puoi guadagnare un extra annuo: +${bonus_apr}%.`,
  // Answers 3 and 7 are functions because they need bold type or paragraphs, while the other
  // answers are strings. Code that walks through the questions has to handle both kinds and match
  // them by number, since these two stand after the rest.
  liquidity_answer_3: () => (
    <VText>
      <VText bold>Vantorix Liquidity</VText>&nbsp;ti permette di <VText bold>guadagnare una rendita passiva</VText>
      &nbsp;aggiungendo liquidità a un pool. Ogni pool contiene due token: due cripto, o una cripto e una valuta
      (VND/NGN/MYR/INR/…). L'obiettivo è avere i prezzi migliori della piattaforma, e meno slippage quando si comprano o
      vendono grandi importi.
    </VText>
  ),
  // Keeps two losses apart. If both coins halve together, the rate between them is unchanged, so
  // that drop is not impermanent loss and needs the sentence of its own. The line breaks are
  // strings in braces because JSX throws away bare ones between elements.
  liquidity_answer_7: () => (
    <VText>
      <P>
        La perdita impermanente è un rischio che corri quando fornisci liquidità. Se il cambio tra le due cripto varia
        mentre sono nel pool, quello che ritiri può valere meno che se avessi tenuto le cripto nel tuo wallet. Se
        scendono di prezzo le cripto stesse, perdi anche quello.
      </P>
      {'\n'}
      {'\n'}
      <P>
        Le commissioni che guadagni dal pool possono compensarla e lasciarti comunque un guadagno, ma nessuno può
        prometterlo. Potresti riavere meno di quanto ci hai messo.
      </P>
    </VText>
  ),
};
