/*
 * Holds the Spanish wording for swapping coins: the form with its prices, fees and warnings, the
 * life of an order, and liquidity pools with their positions. The entries only put values into
 * sentences; amounts, prices and percentages are calculated and formatted by the caller. Template
 * strings serve where plain text is enough, and markup functions where part of a sentence is bold,
 * coloured or linked. Units are the main thing to watch, because some entries add a percent sign
 * themselves and others expect it inside the value. No state is shared, and entries can be used in
 * any order.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, P, VText } from '@/ui/markup';
import type { swap as english } from '../en/swap';

/**
 * Placeholders are matched by property name, not by position, so a Spanish sentence may use them
 * in a different order from the English one. In the first entry the closing question mark sits on
 * its own line in the source, yet it follows the coin directly, because JSX removes whitespace
 * around a line break: "¿Cambiar 100 USDT por 0.05 ETH?".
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
      ¿Cambiar{' '}
      <VText bold>
        <VText color="primary">{sourceAmount}</VText> {sourceCoin}
      </VText>{' '}
      por{' '}
      <VText bold>
        <VText color="primary">{destinationAmount}</VText> {destinationCoin}
      </VText>
      ?
    </VText>
  ),
  // Both values need their coin included. The source comes first in the sentence although it is
  // second in the parameter list: "100 USDT" and "0.05 ETH" give "Estás cambiando 100 USDT por
  // 0.05 ETH".
  you_swap_coin: ({
    formattedDestinationAmount,
    formattedSourceAmount,
  }: Values<'formattedDestinationAmount' | 'formattedSourceAmount'>) =>
    `Estás cambiando ${formattedSourceAmount} por ${formattedDestinationAmount}`,
  // The price is labelled source/destination, so it must be the cost of one destination coin in
  // source coins. A deposit of 2000 USDT that buys 0.8 ETH needs the price 2500, shown as "2500
  // USDT/ETH"; the inverse, 0.0004, would carry the wrong label. The line break after the slash
  // leaves no space in the output.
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
      Se completó tu depósito de <VText bold>{source_coin_amount}</VText> {source_coin_currency} para comprar{' '}
      <VText bold>{destination_coin_amount}</VText> {destination_coin_currency} a {price} {source_coin_currency}/
      {destination_coin_currency}.
    </VText>
  ),
  // Price and amount are shown as given and not checked against each other, so both must come from
  // the same quote. For 2000 USDT, a move from 2000 to 2500 USDT/ETH means passing 2500 together
  // with 0.8, not with the earlier 1.
  new_destination_coin_amount_warning: ({
    destination_coin_currency,
    new_destination_coin_amount,
    new_price,
    source_coin_currency,
  }: Nodes<'destination_coin_currency' | 'new_destination_coin_amount' | 'new_price' | 'source_coin_currency'>) => (
    <VText>
      El precio ahora es <VText bold>{new_price}</VText> {source_coin_currency}/{destination_coin_currency}. Si
      continúas, recibirás <VText bold>{new_destination_coin_amount}</VText> {destination_coin_currency}.
    </VText>
  ),
  // The value brings its own percent sign, unlike in swap_above_market and swap_below_market. It
  // is also a size without a minus, since "peor" already gives the direction: "5%" becomes "un 5%
  // peor".
  limit_order_price_warning: ({ formattedPercentage }: Values<'formattedPercentage'>) =>
    `Tu precio es un ${formattedPercentage} peor que el precio de mercado.`,
  // Maker and taker describe parts of an order, so one order can be both. If 4 of 10 coins are
  // exchanged at once and 6 wait for the price, the 6 are the maker part and the 4 the taker part.
  maker_swap_legend: () => (
    <VText>
      <VText bold>Maker</VText>: quien pone una orden "Swap a tu precio" a un precio mejor que el de mercado, para
      vender más caro o comprar más barato. Es la parte de la orden que no se ejecuta de inmediato.
    </VText>
  ),
  // Complements the maker text: together the two must cover an order without overlap, so the split
  // between immediate and waiting has to stay the same in both.
  taker_swap_legend: () => (
    <VText>
      <VText bold>Taker</VText>: quien pone una orden "Swap a precio de mercado", o una orden "Swap a tu precio" a un
      precio peor que el de mercado. Es la parte de la orden que se ejecuta de inmediato.
    </VText>
  ),
  // The comma at the start of a source line still follows the upper bound without a space, because
  // JSX trims the line break before it. The bounds need their percent signs, and pairFeeExample
  // should not end in a period, as one is added.
  market_swap_fee_note: ({
    lowerBoundFeePercentage,
    pairFeeExample,
    upperBoundFeePercentage,
  }: Nodes<'lowerBoundFeePercentage' | 'pairFeeExample' | 'upperBoundFeePercentage'>) => (
    <VText>
      Comisión de <VText bold>Swap a precio de mercado</VText>: de {lowerBoundFeePercentage} a {upperBoundFeePercentage}
      , según el par. Por ejemplo: {pairFeeExample}.
    </VText>
  ),
  // Takes the same three placeholders as market_swap_fee_note, so a caller that mixes up the two
  // keys gets no type error, only the fees of one kind of swap under the name of the other.
  limit_swap_fee_note: ({
    lowerBoundFeePercentage,
    pairFeeExample,
    upperBoundFeePercentage,
  }: Nodes<'lowerBoundFeePercentage' | 'pairFeeExample' | 'upperBoundFeePercentage'>) => (
    <VText>
      Comisión de <VText bold>Swap a tu precio</VText>: de {lowerBoundFeePercentage} a {upperBoundFeePercentage}, según
      el par. Por ejemplo: {pairFeeExample}.
    </VText>
  ),
  // The link is a path within the site, so it resolves against the host the page runs on. Its slug
  // is part of the address and must stay as it is when the sentence is translated.
  swap_fee_note: () => (
    <VText>
      Los swaps funcionan con{' '}
      <ExternalLink href="/post/24465-vantorix-launches-vantorix-liquidity">Vantorix Liquidity</ExternalLink>. Ves la
      comisión antes de confirmar.
    </VText>
  ),
  // Says the same as market_swap_fee_note, but per pool instead of per pair and with other
  // placeholder names. The values object of one does not fit the other: a name that is not found
  // arrives as undefined, which React renders as nothing.
  swap_fee_note1: ({
    lowerLimitFee,
    poolFeeExample,
    upperLimitFee,
  }: Nodes<'lowerLimitFee' | 'poolFeeExample' | 'upperLimitFee'>) => (
    <VText>
      Comisión de <VText bold>Swap a precio de mercado</VText>: de {lowerLimitFee} a {upperLimitFee}, según el pool. Por
      ejemplo: {poolFeeExample}.
    </VText>
  ),

  // The form
  order_type_market_price: 'A precio de mercado',
  order_type_your_price: 'A tu precio',
  swap_market_price_label: 'Precio de mercado',
  swap_price_for_amount: 'Precio para este monto',
  more_information: 'Más detalles',
  swap_fee_info: 'Comisión',
  swap_route: 'Ruta',
  destination_amount_notice: 'Es un estimado: el precio puede cambiar hasta que se complete tu swap.',
  price_excluded_fee: 'Este precio no incluye la comisión.',
  price_include_fee_display: 'Precio con comisión',
  your_max_slippage: 'Cuánto puede moverse el precio',
  min_received_amount: 'Recibes al menos',
  slippage_tolerance_required: 'Escribe cuánto puede moverse el precio.',
  slippage_tolerance_invalid: 'Escribe un porcentaje mayor que 0 y de 50 como máximo.',
  slippage_tolerance_warning_fail: 'Tu swap puede fallar: el precio suele moverse más que esto.',
  slippage_tolerance_warning_frontrun: 'Puedes recibir un precio mucho peor que el que ves ahora.',
  agree_to_swap_with_worse_price: 'Acepto este precio peor',
  pair_not_supported_title: 'Este par no está disponible',
  pair_not_supported_introduction: 'No podemos cambiar una por otra en este momento. Elige otra cripto.',
  swap_confirm_at_once:
    'El mercado está mejor que tu precio, así que tu swap debería hacerse de inmediato, a tu precio.',
  swap_confirm_at_market: 'El mercado está en tu precio, así que tu swap debería hacerse de inmediato.',
  swap_confirm_with_your_price: 'Tu swap espera hasta que el mercado llegue a tu precio.',
  swap_order_being_processed: 'Tu swap quedó registrado, pero aún no se completa.',
  chart_view_fullscreen: 'Pantalla completa',
  forum_all_tab: 'Todo',
  top_coins: 'Criptos principales',
  fiat_currencies: 'Monedas',
  qbs_voucher_cash_back: 'Cashback',
  qbs_voucher_does_not_enough_minimun_volume: 'Este swap es demasiado pequeño para tu cupón.',
  voucher: 'Cupón',
  voucher_choose: 'Elegir un cupón',
  voucher_use: 'Usar',
  voucher_leave: 'No usar',
  // The two amounts measure different things: least is the smallest swap the voucher accepts, most
  // is the cap on the money returned. "Desde 100 USDT, hasta 5 USDT de vuelta" is therefore
  // correct although the second figure is smaller.
  voucher_terms: ({ least, most }: Values<'least' | 'most'>) => `Desde ${least}, hasta ${most} de vuelta`,
  // No article stands before the time, unlike in the lucky draw texts, so the value has to read
  // well directly after "Hasta".
  voucher_until: ({ time }: Values<'time'>) => `Hasta ${time}`,
  swap_page_note: 'Una cripto por otra, a precio de mercado o al tuyo.',
  swap_price_chart: 'Gráfico de precios',
  swap_choose_coin: 'Elige una cripto',
  swap_kinds_explained:
    'A precio de mercado: tu swap se hace de inmediato. A tu precio: espera hasta que el mercado llegue al precio que indicas.',
  swap_chart_time: 'Periodo',
  day: 'Día',
  week: 'Semana',
  month: 'Mes',
  year: 'Año',
  swap_slippage_explained:
    'Los precios se mueven mientras tu swap está en camino. Si el precio empeora más que esto, el swap se detiene, y lo que no se haya cambiado se queda en tu cartera.',
  // coin is a bare name, while amount is a figure with its coin and states what to deposit, not
  // the size of the swap.
  swap_deposit_first: ({ amount, coin }: Values<'amount' | 'coin'>) =>
    `No tienes suficientes ${coin} disponibles para este swap. ¿Quieres depositar primero ${amount}?`,
  swap_from: 'De',
  swap_other_coin: 'Elegir otra',
  swap_you_have: ({ amount }: Values<'amount'>) => `Disponible: ${amount}`,
  // Expects the shortfall, not the total. For a swap of 100 USDT with 70 available the value is
  // "30 USDT".
  swap_you_lack: ({ amount }: Values<'amount'>) => `Te faltan ${amount}. Puedes depositarlos en el siguiente paso.`,
  swap_turn_round: 'Invertir el swap',
  swap_about_fee_included: 'Estimado, comisión incluida',
  swap_before_fee: 'Antes de la comisión',
  swap_own_price: 'Tu precio',
  swap_use_market_price: 'Usar el precio de mercado',
  // The percent sign is in the template, so a bare positive number is needed. With a market price
  // of 2000 and an own price of 2100 the difference is 100 / 2000, so percentage is 5.
  swap_above_market: ({ percentage, price }: Values<'percentage' | 'price'>) =>
    `${percentage}% por encima del precio de mercado de ${price}`,
  // Direction lies in the choice of key, not in the sign. An own price of 1900 against a market
  // price of 2000 is passed as 5; with -5 the text would read "-5% por debajo".
  swap_below_market: ({ percentage, price }: Values<'percentage' | 'price'>) =>
    `${percentage}% por debajo del precio de mercado de ${price}`,
  // Covers the equal case, which would otherwise read as 0% above or below. A caller that rounds
  // should choose the key after rounding, or a tiny difference still shows as 0%.
  swap_at_market: ({ price }: Values<'price'>) => `Igual al precio de mercado de ${price}`,
  swap_fee_inside: 'Comisión, incluida',
  swap_price_may_move: 'Variación posible del precio',
  swap_change_slippage: 'Cambiar cuánto puede moverse el precio',
  swap_best_way: ({ amount }: Values<'amount'>) => `La mejor opción para tus ${amount}`,
  swap_no_price: 'No hay precio para este monto en este momento. Prueba con otro.',
  // The minimum itself is allowed, so this belongs to amounts strictly below it.
  swap_least: ({ amount }: Values<'amount'>) => `Lo mínimo que puedes cambiar es ${amount}.`,
  // The suggested amount must be one that does find a price, because the text tells the user to
  // try exactly that much or less.
  swap_most: ({ amount }: Values<'amount'>) => `Nadie toma tanto en este momento. Prueba con ${amount} o menos.`,
  swap_old_price:
    'No llegan precios nuevos y los últimos son demasiado antiguos. Mostraremos otros cuando vuelva la conexión.',
  swap_check: 'Revisar tu swap',
  swap_check_order: 'Revisar tu orden',
  swap_get_about: 'Recibes aproximadamente',
  swap_given_for: ({ amount }: Values<'amount'>) => `Pagas ${amount}`,
  swap_now: ({ amount }: Values<'amount'>) => `Cambiar ${amount}`,
  swap_price: 'Precio',
  // Adds the percent sign itself and takes a bare number: 0.5 gives "más de un 0.5%". coin is the
  // one being paid with, because what stays in the wallet is the part that was not exchanged.
  swap_keeps_coins: ({ coin, percentage }: Values<'coin' | 'percentage'>) =>
    `Si el precio empeora más de un ${percentage}%, el swap se detiene. Los ${coin} que no se hayan cambiado se quedan en tu cartera.`,
  // For an order that has to wait for its price. The coin is again the one being given, which
  // stays locked until the order fills or is cancelled.
  swap_stays_locked: ({ coin }: Values<'coin'>) =>
    `Tus ${coin} quedan bloqueados hasta que el mercado llegue a tu precio. Puedes cancelar la orden en cualquier momento.`,
  // For an order that could fill right now but may miss its price; the lock is therefore
  // conditional here, where swap_stays_locked states it as a fact.
  swap_locked_if_price_moves: ({ coin }: Values<'coin'>) =>
    `Si el precio se mueve antes, tus ${coin} quedan bloqueados hasta que vuelva. Puedes cancelar la orden en cualquier momento.`,
  swap_show_order: 'Mostrar la orden cuando esté registrada',
  // Needs the newly calculated amount in the destination coin. swap_take_new_price is worded to go
  // with it, asking the user to look at that new amount.
  swap_price_moved: ({ amount }: Values<'amount'>) => `El precio cambió. Ahora recibirías cerca de ${amount}.`,
  swap_take_new_price: 'Revisar el nuevo monto',

  // Orders
  type: 'Tipo',
  amount_to_be_paid: 'Pagas',
  received_amount: 'Recibes',
  destination_amount_after_fee: 'Recibes después de la comisión',
  destination_fee_amount: 'Comisión',
  executed_price: 'Precio',
  matched: 'Ejecutado',
  start_time: 'Registrada',
  executed_time: 'Completada',
  changed: 'Cambio',
  amount_changed_explanation: 'Lo que ganarías o perderías si hicieras ahora el swap inverso.',
  swap_back_now: 'Hacer el swap inverso',
  swap_open_orders: 'Órdenes abiertas',
  swap_stop_order_confirm: '¿Cancelar esta orden? Lo que todavía no se ha cambiado vuelve a tu cartera.',
  swap_keep_order: 'Mantenerla',
  // States the full amount needed for the reverse swap, not the missing part. With 0.05 ETH needed
  // and 0.02 available the value is "0.05 ETH", and the user is told to deposit what is missing.
  swap_back_deposit_first: ({ amount }: Values<'amount'>) =>
    `Para hacer el swap inverso necesitas ${amount} disponibles en tu cartera. Deposita primero lo que falta.`,
  swap_limit_estimate_explanation: 'Lo que recibes a tu precio, ya descontada la comisión.',
  swap_order_usual_time: 'Suele completarse en un minuto.',
  swap_order_rest_waits: 'Una parte ya se cambió. El resto espera hasta que el mercado llegue a tu precio.',
  // coin is the one received. swap_order_in_pool_note takes the same placeholder for coins that
  // were meant for a pool position, where a claim that they reached the wallet would mislead.
  swap_order_filled_note: ({ coin }: Values<'coin'>) => `Los ${coin} llegaron a tu cartera.`,
  swap_order_in_pool_note: ({ coin }: Values<'coin'>) => `Los ${coin} eran para tu posición.`,
  swap_order_see_position: 'Ver tu posición',
  // For an order of which nothing was exchanged; amount is the full size of the order.
  swap_order_not_done: ({ amount }: Values<'amount'>) => `Tu swap de ${amount} no se realizó.`,
  // Also takes the full size, not the part that was done. An order of 100 USDT that stopped after
  // 60 is passed as "100 USDT".
  swap_order_partly_done: ({ amount }: Values<'amount'>) => `Solo se realizó una parte de tu swap de ${amount}.`,
  // Accounts for the rest after a partial or failed swap. coin is the one paid with and no figure
  // is given, so the 40 USDT left of 100 are described only as the USDT that were not exchanged.
  swap_order_returned_note: ({ coin }: Values<'coin'>) =>
    `Los ${coin} que no se cambiaron están de vuelta en tu cartera.`,
  swap_order_you_got: 'Recibiste',
  swap_order_you_get_about: 'Recibirás aproximadamente',
  swap_order_step_placed: 'Orden registrada',
  swap_order_step_price: 'Esperando tu precio',
  swap_order_step_swapping: 'Cambiando',
  swap_order_step_got: ({ coin }: Values<'coin'>) => `Recibes ${coin}`,
  swap_order_may_leave: 'Puedes salir de esta página. El swap continúa.',
  close_order: 'Cancelar orden',
  swap_detail_show_more: 'Ver más',
  swap_detail_show_less: 'Ver menos',
  swap_history_open_at: 'Registrada',
  swap_history_close_at: 'Completada',
  swap_history_opening: 'Abierta',
  swap_history_closed: 'Cerrada',
  swap_history_followed: 'Seguida',
  swap_history_all_pairs: 'Todos los pares',
  swap_history_search_pair: 'Elegir un par',
  status_placing: 'Registrando',
  status_executing: 'En curso',
  status_filled: 'Completada',
  status_stopping: 'Cancelando',

  // Pools
  all_pools: 'Todos los pools',
  pool: 'Pool',
  // The fee needs its percent sign, since nothing follows the placeholder.
  pool_fee: ({ fee }: Values<'fee'>) => `Comisión de ${fee}`,
  pool_liquidity: 'En el pool',
  pool_volume: 'Volumen 24 h',
  pool_price_now: 'Precio ahora',
  pool_price_lowest: 'Precio más bajo',
  pool_price_highest: 'Precio más alto',
  pool_price_range: 'Rango de precios',
  pool_usual_range: 'Usar el rango habitual',
  // The pair tells the reader the unit of the range's prices, so it must be written in the same
  // direction as the prices shown beside it.
  pool_range_note: ({ pair }: Values<'pair'>) =>
    `En ${pair}. Ganas comisiones mientras el precio esté dentro de este rango.`,
  pool_range_backwards: 'El precio más alto debe ser mayor que el más bajo.',
  pool_choose_coin: 'Elige una cripto',
  pool_not_enough: ({ coin }: Values<'coin'>) => `No tienes suficientes ${coin} disponibles.`,
  pool_no_price:
    'No podemos cambiar una parte de este monto en este momento. Escribe otro monto o agrega las dos criptos.',
  pool_leaves_wallet: 'Sale de tu cartera',
  pool_swapped_first: 'Se cambia primero',
  pool_rest_returns: 'Si el precio se mueve antes de que empieces, lo que el pool no necesite vuelve a tu cartera.',
  amm_positions_open: 'Abiertas',
  amm_positions_closed: 'Cerradas',
  amm_positions_log_in: 'Inicia sesión para ver lo que tienes en los pools.',
  amm_position_in_pool: 'En el pool',
  amm_position_earned: 'Comisiones ganadas',
  amm_position_returned: 'De vuelta en tu cartera',
  amm_position_opened: 'Abierta',
  amm_position_closed: 'Cerrada',
  amm_position_ref: 'Referencia',
  amm_position_remove: 'Retirar todo',
  amm_position_harvest: 'Cobrar comisiones',
  apr: 'APR',
  account_balance: 'Disponible',
  add_liquidity_successfully: 'Tus criptos van en camino al pool.',
  amm_position_awaiting: 'En espera',
  amm_position_starting: 'Abriendo',
  amm_position_started: 'Ganando',
  amm_position_inactive: 'Sin ganar',
  amm_position_stopping: 'Cerrando',
  amm_position_verifying: 'En revisión',
  amm_position_stopped: 'Cerrada',
  amm_position_aborted: 'No se abrió',
  amm_position_remove_confirm: '¿Retirar todas tus criptos de esta posición?',
  amm_position_harvest_confirm: '¿Cobrar las comisiones que ganaste?',
  you_will_receive: 'Recibirás aproximadamente',
  detailed: 'Más información',
  liquidity_question_1: '¿Qué es un pool de liquidez?',
  liquidity_answer_1:
    'Un fondo común de dos criptos que muchas personas llenan juntas. Quien hace un swap saca una cripto, pone la otra y paga una comisión.',
  liquidity_question_2: '¿Cómo gano con él?',
  liquidity_answer_2:
    'Cada swap en el pool paga una comisión. Se reparte entre todos los que tienen el precio actual dentro de su rango.',
  liquidity_question_3: '¿Qué es Vantorix Liquidity?',
  liquidity_question_4: '¿Qué es un rango de precios?',
  liquidity_answer_4:
    'Los precios a los que tus criptos participan en los swaps. Un rango estrecho gana más mientras el precio esté dentro, y nada cuando sale de él.',
  liquidity_question_5: '¿Cuándo puedo retirar mis criptos?',
  liquidity_answer_5:
    'En cualquier momento. Recibes tu parte de las dos criptos, junto con las comisiones que ganaste. Puede valer menos que lo que pusiste.',
  liquidity_question_6: '¿Qué significa APR?',
  liquidity_answer_6:
    'Lo que sumarían en un año las comisiones del pool de los últimos días. Cambia todo el tiempo y no es una promesa.',
  liquidity_question_7: '¿Qué es la pérdida impermanente?',
  // The text adds no currency, so position_value_usd must be formatted with its sign or code.
  you_are_providing_liquidity_to_pool: ({
    pool_name,
    position_value_usd,
  }: Nodes<'pool_name' | 'position_value_usd'>) => (
    <VText>
      <VText>
        Estás aportando {position_value_usd} de liquidez al pool {pool_name}.
      </VText>
    </VText>
  ),
  // One of five titles for the stages of a position. The usual path is processing, started,
  // stopping, stopped; aborted replaces started when the opening fails. All five take only
  // pool_name, so a caller can choose the key by status and pass the same object.
  started_position_title: ({ pool_name }: Values<'pool_name'>) => `Tu posición en ${pool_name} está abierta`,
  processing_position_title: ({ pool_name }: Values<'pool_name'>) => `Abriendo tu posición en ${pool_name}`,
  stopping_position_title: ({ pool_name }: Values<'pool_name'>) => `Cerrando tu posición en ${pool_name}`,
  stopped_position_title: ({ pool_name }: Values<'pool_name'>) => `Tu posición en ${pool_name} está cerrada`,
  aborted_position_title: ({ pool_name }: Values<'pool_name'>) => `No pudimos abrir tu posición en ${pool_name}`,
  // A bare number is expected because the percent sign is added. It is a yearly rate, not the gain
  // of the campaign: 12 on a position of 1000 held for 30 days comes to about 1000 × 0.12 × 30 /
  // 365, or 9.86.
  dual_bonus_info: ({ bonus_apr }: Values<'bonus_apr'>) =>
    `Mientras dure la campaña, puedes ganar un ${bonus_apr}% extra al año.`,
  // Answers 3 and 7 are functions that return markup, while 1, 2, 4, 5 and 6 are plain strings.
  // Code that lists the questions with their answers has to call these two.
  liquidity_answer_3: () => (
    <VText>
      <VText bold>Vantorix Liquidity</VText> te permite <VText bold>ganar ingresos pasivos</VText> agregando liquidez a
      un pool. Cada pool tiene dos tokens: dos criptos, o una cripto y una moneda (VND/NGN/MYR/INR/…). El objetivo es
      dar los mejores precios de la plataforma y que el precio se mueva menos cuando alguien compra o vende montos
      grandes.
    </VText>
  ),
  // A worked case for this text: in a plain constant-product pool, put in 1 ETH and 100 USDT at a
  // price of 100. If the price rises to 400, the share becomes 0.5 ETH and 200 USDT, worth 400,
  // while the untouched coins would be worth 500. The wording must keep this comparison with
  // holding apart from the loss when the coins themselves fall.
  liquidity_answer_7: () => (
    <VText>
      <P>
        La "pérdida impermanente" es un riesgo que asumes cuando aportas liquidez. Si la tasa de cambio entre las dos
        criptos cambia mientras están en el pool, lo que retiras puede valer menos que si hubieras dejado las criptos en
        tu cartera. Si las criptos mismas bajan de precio, también pierdes eso.
      </P>
      {'\n'}
      {'\n'}
      <P>
        Las comisiones que ganas del pool pueden compensarla y aun así dejarte una ganancia, pero nadie puede
        prometerlo. Puedes recibir menos de lo que pusiste.
      </P>
    </VText>
  ),
};
