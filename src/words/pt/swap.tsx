/*
 * Supplies the Portuguese wording for swapping coins, from the form and its warnings through the
 * life of an order to liquidity pools and their questions and answers. Simple texts are strings or
 * functions that build strings; those with bold figures, links or paragraphs are functions that
 * return markup. Prices, amounts and percentages come in ready to show, and comparing a price with
 * the market or judging an order's state is left to the caller, who picks the entry that fits. The
 * table holds no state, so entries can be read in any order.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, P, VText } from '@/ui/markup';
import type { swap as english } from '../en/swap';

/**
 * Whether a value needs its own unit differs by entry, so read the text before passing one. Where
 * a coin or percent sign follows the placeholder, the value must be bare; elsewhere it must bring
 * its unit along, or the reader sees a number without meaning.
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
      Converter{' '}
      <VText bold>
        <VText color="primary">{sourceAmount}</VText>&nbsp;{sourceCoin}
      </VText>
      &nbsp;em{' '}
      <VText bold>
        <VText color="primary">{destinationAmount}</VText>&nbsp;{destinationCoin}
      </VText>
      ?
    </VText>
  ),
  // The values are named, so their order in the parameter list does not matter: the text puts the
  // source first. Both carry their coin, as in 'Você está convertendo 100 USDT em 0.05 ETH'.
  you_swap_coin: ({
    formattedDestinationAmount,
    formattedSourceAmount,
  }: Values<'formattedDestinationAmount' | 'formattedSourceAmount'>) =>
    `Você está convertendo ${formattedSourceAmount} em ${formattedDestinationAmount}`,
  // The price is quoted as source coin per destination coin. Paying 100 USDT for 0.05 ETH is 100 /
  // 0.05, shown as '2000 USDT/ETH'; passing the inverse, 0.0005, would contradict the unit printed
  // beside it.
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
      Seu depósito de <VText bold>{source_coin_amount}</VText>&nbsp;{source_coin_currency} para comprar{' '}
      <VText bold>{destination_coin_amount}</VText>&nbsp;{destination_coin_currency} a {price}&nbsp;
      {source_coin_currency}/{destination_coin_currency} foi concluído.
    </VText>
  ),
  // Uses the same price direction as the entry above, so a higher new_price means fewer coins:
  // leaving fees aside, 100 USDT buys 0.05 ETH at 2000 but 0.04 at 2500.
  new_destination_coin_amount_warning: ({
    destination_coin_currency,
    new_destination_coin_amount,
    new_price,
    source_coin_currency,
  }: Nodes<'destination_coin_currency' | 'new_destination_coin_amount' | 'new_price' | 'source_coin_currency'>) => (
    <VText>
      O preço agora é <VText bold>{new_price}</VText>&nbsp;{source_coin_currency}/{destination_coin_currency}. Se
      continuar, você recebe <VText bold>{new_destination_coin_amount}</VText>&nbsp;{destination_coin_currency}.
    </VText>
  ),
  // The text adds no percent sign, so pass '5%', not 5. 'Pior' already gives the direction, so the
  // figure should be unsigned.
  limit_order_price_warning: ({ formattedPercentage }: Values<'formattedPercentage'>) =>
    `Seu preço é ${formattedPercentage} pior que o preço de mercado.`,
  // Maker and taker describe parts of an order, so one order can be both. If 60 of 100 coins are
  // executed at once and 40 wait, the 60 fall under the taker text below and the 40 under this
  // one.
  maker_swap_legend: () => (
    <VText>
      <VText bold>Maker</VText>: quem cria uma ordem de "Conversão pelo seu preço" com um preço melhor que o do mercado,
      vendendo mais caro ou comprando mais barato. É a parte da ordem que não é executada na hora.
    </VText>
  ),
  taker_swap_legend: () => (
    <VText>
      <VText bold>Taker</VText>: quem cria uma ordem de "Conversão a preço de mercado", ou de "Conversão pelo seu preço"
      com um preço pior que o do mercado. É a parte da ordem que é executada na hora.
    </VText>
  ),
  // The fee bounds need their own percent signs, and pairFeeExample is a finished phrase. The
  // comma that starts a source line still renders directly after the upper bound, because JSX
  // removes the line break and indentation before it.
  market_swap_fee_note: ({
    lowerBoundFeePercentage,
    pairFeeExample,
    upperBoundFeePercentage,
  }: Nodes<'lowerBoundFeePercentage' | 'pairFeeExample' | 'upperBoundFeePercentage'>) => (
    <VText>
      Taxa da <VText bold>Conversão a preço de mercado</VText>: de {lowerBoundFeePercentage} a {upperBoundFeePercentage}
      , dependendo do par. Por exemplo: {pairFeeExample}.
    </VText>
  ),
  // Takes the same three values as the market-price note, but they must be the fees of own-price
  // orders.
  limit_swap_fee_note: ({
    lowerBoundFeePercentage,
    pairFeeExample,
    upperBoundFeePercentage,
  }: Nodes<'lowerBoundFeePercentage' | 'pairFeeExample' | 'upperBoundFeePercentage'>) => (
    <VText>
      Taxa da <VText bold>Conversão pelo seu preço</VText>: de {lowerBoundFeePercentage} a {upperBoundFeePercentage},
      dependendo do par. Por exemplo: {pairFeeExample}.
    </VText>
  ),
  // The link target is a fixed path on the same site, and {' '} keeps a space before the link
  // across the line break.
  swap_fee_note: () => (
    <VText>
      As conversões usam o{' '}
      <ExternalLink href="/post/24465-vantorix-launches-vantorix-liquidity">Vantorix Liquidity</ExternalLink>. Você vê a
      taxa antes de confirmar.
    </VText>
  ),
  // Says the same as the market fee note, but by pool instead of by pair, and under different
  // parameter names.
  swap_fee_note1: ({
    lowerLimitFee,
    poolFeeExample,
    upperLimitFee,
  }: Nodes<'lowerLimitFee' | 'poolFeeExample' | 'upperLimitFee'>) => (
    <VText>
      Taxa da <VText bold>Conversão a preço de mercado</VText>: de {lowerLimitFee} a {upperLimitFee}, dependendo do
      pool. Por exemplo: {poolFeeExample}.
    </VText>
  ),

  // The form
  order_type_market_price: 'A preço de mercado',
  order_type_your_price: 'Pelo seu preço',
  swap_market_price_label: 'Preço de mercado',
  swap_price_for_amount: 'Preço para esta quantidade',
  more_information: 'Mais detalhes',
  swap_fee_info: 'Taxa',
  swap_route: 'Rota',
  destination_amount_notice: 'Isto é uma estimativa: o preço pode mudar até a conversão terminar.',
  price_excluded_fee: 'Este preço não inclui a taxa.',
  price_include_fee_display: 'Preço com taxa',
  your_max_slippage: 'Quanto o preço pode variar',
  min_received_amount: 'Você recebe no mínimo',
  slippage_tolerance_required: 'Digite quanto o preço pode variar.',
  slippage_tolerance_invalid: 'Digite uma porcentagem acima de 0 e de no máximo 50.',
  slippage_tolerance_warning_fail: 'Sua conversão pode não dar certo: o preço costuma variar mais que isto.',
  slippage_tolerance_warning_frontrun: 'Você pode receber um preço muito pior do que vê agora.',
  agree_to_swap_with_worse_price: 'Aceito este preço pior',
  pair_not_supported_title: 'Este par não está disponível',
  pair_not_supported_introduction: 'Não podemos converter entre estas duas no momento. Escolha outra cripto.',
  swap_confirm_at_once:
    'O mercado está melhor que seu preço, então a conversão deve ser feita na hora, pelo seu preço.',
  swap_confirm_at_market: 'O mercado está no seu preço, então a conversão deve ser feita na hora.',
  swap_confirm_with_your_price: 'Sua conversão espera até o mercado chegar ao seu preço.',
  swap_order_being_processed: 'Sua conversão foi pedida, mas ainda não terminou.',
  chart_view_fullscreen: 'Tela cheia',
  forum_all_tab: 'Tudo',
  top_coins: 'Principais criptos',
  fiat_currencies: 'Moedas',
  qbs_voucher_cash_back: 'Cashback',
  qbs_voucher_does_not_enough_minimun_volume: 'Esta conversão é pequena demais para seu cupom.',
  voucher: 'Cupom',
  voucher_choose: 'Escolher um cupom',
  voucher_use: 'Usar',
  voucher_leave: 'Não usar',
  // least is the smallest swap the voucher accepts and most the largest refund, not the largest
  // swap. Both include their coin.
  voucher_terms: ({ least, most }: Values<'least' | 'most'>) => `A partir de ${least}, até ${most} de volta`,
  voucher_until: ({ time }: Values<'time'>) => `Até ${time}`,
  swap_page_note: 'Uma cripto em outra, a preço de mercado ou pelo seu.',
  swap_price_chart: 'Gráfico de preço',
  swap_choose_coin: 'Escolha uma cripto',
  swap_kinds_explained:
    'A preço de mercado: a conversão é feita na hora. Pelo seu preço: ela espera até o mercado chegar ao preço que você definir.',
  swap_chart_time: 'Período',
  day: 'Dia',
  week: 'Semana',
  month: 'Mês',
  year: 'Ano',
  swap_slippage_explained:
    'Os preços variam enquanto sua conversão está em andamento. Se o preço piorar mais que isto, a conversão para, e o que não foi convertido fica na sua carteira.',
  // amount is what to deposit, with its coin, while coin alone names the balance that is too low.
  swap_deposit_first: ({ amount, coin }: Values<'amount' | 'coin'>) =>
    `Você não tem saldo disponível suficiente em ${coin} para esta conversão. Depositar ${amount} primeiro?`,
  swap_from: 'De',
  swap_other_coin: 'Escolher outra',
  swap_you_have: ({ amount }: Values<'amount'>) => `Disponível: ${amount}`,
  // amount is the shortfall, not the size of the swap: with 30 USDT available and 100 needed, pass
  // '70 USDT'.
  swap_you_lack: ({ amount }: Values<'amount'>) => `Faltam ${amount}. Você pode depositar no próximo passo.`,
  swap_turn_round: 'Inverter a conversão',
  swap_about_fee_included: 'Estimativa, taxa incluída',
  swap_before_fee: 'Antes da taxa',
  swap_own_price: 'Seu preço',
  swap_use_market_price: 'Usar o preço de mercado',
  // price is the market price, not the user's, and percentage is the unsigned distance from it.
  // With the market at 2000, an own price of 2100 is 100 / 2000, so '5% acima'; 1900 uses the next
  // entry and reads '5% abaixo'.
  swap_above_market: ({ percentage, price }: Values<'percentage' | 'price'>) =>
    `${percentage}% acima do preço de mercado de ${price}`,
  swap_below_market: ({ percentage, price }: Values<'percentage' | 'price'>) =>
    `${percentage}% abaixo do preço de mercado de ${price}`,
  // Covers the equal case, so the two entries above need not show a distance of 0%.
  swap_at_market: ({ price }: Values<'price'>) => `Igual ao preço de mercado de ${price}`,
  swap_fee_inside: 'Taxa, já incluída',
  swap_price_may_move: 'O preço ainda pode variar',
  swap_change_slippage: 'Alterar quanto o preço pode variar',
  swap_best_way: ({ amount }: Values<'amount'>) => `O melhor caminho para seus ${amount}`,
  swap_no_price: 'Não há preço para esta quantidade no momento. Tente outra.',
  swap_least: ({ amount }: Values<'amount'>) => `O mínimo que você pode converter é ${amount}.`,
  // The upper counterpart of swap_least. 'Ou menos' makes the limit itself acceptable, so pass the
  // largest amount that can still be swapped.
  swap_most: ({ amount }: Values<'amount'>) => `Ninguém aceita tanto no momento. Tente ${amount} ou menos.`,
  swap_old_price:
    'Não estão chegando preços novos, e os últimos são antigos demais. Mostramos os novos assim que a conexão voltar.',
  swap_check: 'Conferir sua conversão',
  swap_check_order: 'Conferir sua ordem',
  swap_get_about: 'Você recebe cerca de',
  swap_given_for: ({ amount }: Values<'amount'>) => `Você paga ${amount}`,
  swap_now: ({ amount }: Values<'amount'>) => `Converter ${amount}`,
  swap_price: 'Preço',
  // coin is the one being paid with, since the unconverted rest stays in the wallet. The limit is
  // exceeded, not just reached: with 1 and a buying price of 2000, the swap goes on at 2020 and
  // stops above it.
  swap_keeps_coins: ({ coin, percentage }: Values<'coin' | 'percentage'>) =>
    `Se o preço piorar mais de ${percentage}%, a conversão para. Os ${coin} que não foram convertidos ficam na sua carteira.`,
  // For an order that starts out waiting for its price, so the lock is stated as certain.
  swap_stays_locked: ({ coin }: Values<'coin'>) =>
    `Seus ${coin} ficam bloqueados até o mercado chegar ao seu preço. Você pode cancelar a ordem a qualquer momento.`,
  // For an order expected to execute at once: the coins are locked only if the price moves away
  // first. Using the text above here would announce a wait that may not happen.
  swap_locked_if_price_moves: ({ coin }: Values<'coin'>) =>
    `Se o preço mudar antes, seus ${coin} ficam bloqueados até ele voltar. Você pode cancelar a ordem a qualquer momento.`,
  swap_show_order: 'Mostrar a ordem quando for criada',
  // amount is the new estimate of what is received, coin included, not the new price.
  swap_price_moved: ({ amount }: Values<'amount'>) => `O preço mudou. Agora você receberia cerca de ${amount}.`,
  swap_take_new_price: 'Conferir o novo valor',

  // Orders
  type: 'Tipo',
  amount_to_be_paid: 'Você paga',
  received_amount: 'Você recebe',
  destination_amount_after_fee: 'Você recebe, descontada a taxa',
  destination_fee_amount: 'Taxa',
  executed_price: 'Preço',
  matched: 'Executado',
  start_time: 'Criada em',
  executed_time: 'Concluída em',
  changed: 'Variação',
  amount_changed_explanation: 'O que você ganharia ou perderia se desfizesse a conversão agora.',
  swap_back_now: 'Converter de volta agora',
  swap_open_orders: 'Ordens abertas',
  swap_stop_order_confirm: 'Cancelar esta ordem? O que ainda não foi convertido volta para sua carteira.',
  swap_keep_order: 'Manter a ordem',
  // Unlike swap_you_lack, amount is the full sum needed to swap back. If 100 USDT is needed and 30
  // is there, pass '100 USDT'; the reader is asked to deposit the missing part.
  swap_back_deposit_first: ({ amount }: Values<'amount'>) =>
    `Para converter de volta, você precisa de ${amount} disponíveis na sua carteira. Deposite primeiro o que falta.`,
  swap_limit_estimate_explanation: 'O que você recebe pelo seu preço, descontada a taxa.',
  swap_order_usual_time: 'Costuma terminar em um minuto.',
  swap_order_rest_waits: 'Uma parte já foi convertida. O resto espera até o mercado chegar ao seu preço.',
  // coin is the destination coin here, but the source coin in swap_order_returned_note.
  swap_order_filled_note: ({ coin }: Values<'coin'>) => `Os ${coin} entraram na sua carteira.`,
  swap_order_in_pool_note: ({ coin }: Values<'coin'>) => `Os ${coin} eram para sua posição.`,
  swap_order_see_position: 'Ver sua posição',
  // For an order of which nothing was converted; the next entry is for a partial one. In both,
  // amount is the size of the whole order.
  swap_order_not_done: ({ amount }: Values<'amount'>) => `Sua conversão de ${amount} não foi feita.`,
  swap_order_partly_done: ({ amount }: Values<'amount'>) => `Só uma parte da sua conversão de ${amount} foi feita.`,
  swap_order_returned_note: ({ coin }: Values<'coin'>) =>
    `Os ${coin} que não foram convertidos voltaram para sua carteira.`,
  swap_order_you_got: 'Você recebeu',
  swap_order_you_get_about: 'Você vai receber cerca de',
  swap_order_step_placed: 'Ordem criada',
  swap_order_step_price: 'Aguardando seu preço',
  swap_order_step_swapping: 'Convertendo',
  swap_order_step_got: ({ coin }: Values<'coin'>) => `Você recebe ${coin}`,
  swap_order_may_leave: 'Você pode sair desta página. A conversão continua.',
  close_order: 'Cancelar ordem',
  swap_detail_show_more: 'Mostrar mais',
  swap_detail_show_less: 'Mostrar menos',
  swap_history_open_at: 'Criada em',
  swap_history_close_at: 'Concluída em',
  swap_history_opening: 'Abertas',
  swap_history_closed: 'Fechadas',
  swap_history_followed: 'Seguidas',
  swap_history_all_pairs: 'Todos os pares',
  swap_history_search_pair: 'Escolha um par',
  status_placing: 'Sendo criada',
  status_executing: 'Em andamento',
  status_filled: 'Concluída',
  status_stopping: 'Sendo cancelada',

  // Pools
  all_pools: 'Todos os pools',
  pool: 'Pool',
  // fee brings its own percent sign: '0.3%' gives 'Taxa de 0.3%'.
  pool_fee: ({ fee }: Values<'fee'>) => `Taxa de ${fee}`,
  pool_liquidity: 'No pool',
  pool_volume: 'Volume em 24h',
  pool_price_now: 'Preço agora',
  pool_price_lowest: 'Menor preço',
  pool_price_highest: 'Maior preço',
  pool_price_range: 'Faixa de preço',
  pool_usual_range: 'Usar a faixa normal',
  // pair tells the reader which unit the price bounds are in, so it must match the direction of
  // the prices shown.
  pool_range_note: ({ pair }: Values<'pair'>) => `Em ${pair}. Você ganha taxas enquanto o preço ficar nesta faixa.`,
  pool_range_backwards: 'O maior preço precisa estar acima do menor.',
  pool_choose_coin: 'Escolha uma cripto',
  pool_not_enough: ({ coin }: Values<'coin'>) => `Você não tem saldo disponível suficiente em ${coin}.`,
  pool_no_price:
    'Não podemos converter uma parte desta quantidade no momento. Digite outra ou adicione as duas criptos.',
  pool_leaves_wallet: 'Sai da sua carteira',
  pool_swapped_first: 'Convertido antes',
  pool_rest_returns: 'Se o preço mudar antes de você começar, o que o pool não precisar volta para sua carteira.',
  amm_positions_open: 'Abertas',
  amm_positions_closed: 'Fechadas',
  amm_positions_log_in: 'Entre para ver o que você tem nos pools.',
  amm_position_in_pool: 'No pool',
  amm_position_earned: 'Taxas ganhas',
  amm_position_returned: 'De volta à sua carteira',
  amm_position_opened: 'Aberta em',
  amm_position_closed: 'Fechada em',
  amm_position_ref: 'Referência',
  amm_position_remove: 'Retirar',
  amm_position_harvest: 'Receber taxas',
  apr: 'APR',
  account_balance: 'Disponível',
  add_liquidity_successfully: 'Suas criptos estão a caminho do pool.',
  amm_position_awaiting: 'Aguardando',
  amm_position_starting: 'Sendo aberta',
  amm_position_started: 'Rendendo',
  amm_position_inactive: 'Sem render',
  amm_position_stopping: 'Sendo fechada',
  amm_position_verifying: 'Em conferência',
  amm_position_stopped: 'Fechada',
  amm_position_aborted: 'Não aberta',
  amm_position_remove_confirm: 'Retirar todas as suas criptos desta posição?',
  amm_position_harvest_confirm: 'Receber as taxas que você ganhou?',
  you_will_receive: 'Você vai receber cerca de',
  detailed: 'Saiba mais',
  liquidity_question_1: 'O que é um pool de liquidez?',
  liquidity_answer_1:
    'Uma reserva de duas criptos que muitas pessoas enchem juntas. Quem converte tira uma cripto, coloca a outra e paga uma taxa.',
  liquidity_question_2: 'Como ganho com isso?',
  liquidity_answer_2:
    'Cada conversão no pool paga uma taxa. Ela é dividida entre todos cuja faixa de preço inclui o preço atual.',
  liquidity_question_3: 'O que é o Vantorix Liquidity?',
  liquidity_question_4: 'O que é uma faixa de preço?',
  liquidity_answer_4:
    'Os preços em que suas criptos participam das conversões. Uma faixa estreita rende mais enquanto o preço fica dentro dela, e nada quando ele sai.',
  liquidity_question_5: 'Quando posso retirar minhas criptos?',
  liquidity_answer_5:
    'A qualquer momento. Você recebe sua parte das duas criptos, junto com as taxas que ganhou. Pode valer menos do que você colocou.',
  liquidity_question_6: 'O que significa APR?',
  liquidity_answer_6:
    'Quanto as taxas do pool dos últimos dias dariam em um ano. Isso muda o tempo todo e não é uma promessa.',
  liquidity_question_7: 'O que é perda impermanente?',
  // The text adds no currency mark, so position_value_usd has to include one.
  you_are_providing_liquidity_to_pool: ({
    pool_name,
    position_value_usd,
  }: Nodes<'pool_name' | 'position_value_usd'>) => (
    <VText>
      <VText>
        Você tem {position_value_usd} de liquidez no pool {pool_name}.
      </VText>
    </VText>
  ),
  // The five titles follow a position's state, and the caller chooses by it. Aborted is worded as
  // a position that could not be opened, which sets it apart from stopped, one that is now closed.
  started_position_title: ({ pool_name }: Values<'pool_name'>) => `Sua posição em ${pool_name} está aberta`,
  processing_position_title: ({ pool_name }: Values<'pool_name'>) => `Abrindo sua posição em ${pool_name}`,
  stopping_position_title: ({ pool_name }: Values<'pool_name'>) => `Fechando sua posição em ${pool_name}`,
  stopped_position_title: ({ pool_name }: Values<'pool_name'>) => `Sua posição em ${pool_name} está fechada`,
  aborted_position_title: ({ pool_name }: Values<'pool_name'>) => `Não conseguimos abrir sua posição em ${pool_name}`,
  // bonus_apr is a bare number, as the percent sign is in the text.
  dual_bonus_info: ({ bonus_apr }: Values<'bonus_apr'>) =>
    `Durante nossa campanha, você pode ganhar ${bonus_apr}% a mais por ano.`,
  // Answers 3 and 7 are markup functions, while the other answers are plain strings beside their
  // questions. Code that lists questions with answers has to accept both forms.
  liquidity_answer_3: () => (
    <VText>
      Com o <VText bold>Vantorix Liquidity</VText>, você pode <VText bold>ter uma renda passiva</VText>&nbsp;colocando
      liquidez em um pool. Cada pool tem dois tokens: duas criptos, ou uma cripto e uma moeda (VND/NGN/MYR/INR/…). O
      objetivo é ter os melhores preços da plataforma e menos variação quando alguém compra ou vende muito.
    </VText>
  ),
  // Line breaks in JSX source do not reach the output, so the gap between the two paragraphs comes
  // from the explicit '\n' expressions.
  liquidity_answer_7: () => (
    <VText>
      <P>
        A perda impermanente é um risco que você corre ao fornecer liquidez. Se a cotação entre as duas criptos mudar
        enquanto elas estão no pool, o que você retira pode valer menos do que se tivesse deixado as criptos na
        carteira. Se as próprias criptos caírem de preço, você perde isso também.
      </P>
      {'\n'}
      {'\n'}
      <P>
        As taxas que você ganha no pool podem compensar essa perda e ainda deixar lucro, mas ninguém pode prometer isso.
        Você pode receber menos do que colocou.
      </P>
    </VText>
  ),
};
