/*
 * Gives the app its Hausa texts for exchanging coins: the swap form and its warnings, orders and
 * their states, and the pools that pay a share of the fees to those who fill them. Plain strings
 * are used as they are, functions taking Values return strings, and functions taking Nodes return
 * markup. Amounts and prices must arrive formatted, as no text rounds or converts. Where a percent
 * sign is typed into the sentence the number comes bare, and where it is not, the value has to
 * bring it.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, P, VText } from '@/ui/markup';
import type { swap as english } from '../en/swap';

/**
 * Two kinds of order run through the table: one at the market price, meant to be filled at once,
 * and one at the reader's price, which may wait with its coin locked. A text for one kind can
 * mislead about the other, so check which kind a key describes before using it again elsewhere.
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
      Za ku musanya{' '}
      <VText bold>
        <VText color="primary">{sourceAmount}</VText> {sourceCoin}
      </VText>{' '}
      zuwa{' '}
      <VText bold>
        <VText color="primary">{destinationAmount}</VText> {destinationCoin}
      </VText>
      ?
    </VText>
  ),
  // Each value holds number and coin together: '100 USDT' and '500 DOGE' give Kuna musanya 100
  // USDT zuwa 500 DOGE. The source comes first in the sentence though it is second in the
  // parameters; names decide, not order.
  you_swap_coin: ({
    formattedDestinationAmount,
    formattedSourceAmount,
  }: Values<'formattedDestinationAmount' | 'formattedSourceAmount'>) =>
    `Kuna musanya ${formattedSourceAmount} zuwa ${formattedDestinationAmount}`,
  // Confirms an order that has been placed, not one that is filled. The price is source coin per
  // one destination coin: 100 USDT at 0.2 USDT/DOGE buys 500 DOGE, since 100 / 0.2 = 500. JSX
  // drops the line break after the slash, so the pair still reads USDT/DOGE without a space.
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
      An gama saka <VText bold>{source_coin_amount}</VText> {source_coin_currency} ɗinku don sayen{' '}
      <VText bold>{destination_coin_amount}</VText> {destination_coin_currency} a {price} {source_coin_currency}/
      {destination_coin_currency}.
    </VText>
  ),
  // Shown before going on at a changed price. Price and amount must come from the same quote,
  // because neither is derived here: for 100 USDT, a new price of 0.25 USDT/DOGE belongs with 400
  // DOGE.
  new_destination_coin_amount_warning: ({
    destination_coin_currency,
    new_destination_coin_amount,
    new_price,
    source_coin_currency,
  }: Nodes<'destination_coin_currency' | 'new_destination_coin_amount' | 'new_price' | 'source_coin_currency'>) => (
    <VText>
      Yanzu farashin <VText bold>{new_price}</VText> {source_coin_currency}/{destination_coin_currency} ne. Idan kuka ci
      gaba, za ku samu <VText bold>{new_destination_coin_amount}</VText> {destination_coin_currency}.
    </VText>
  ),
  // The value brings its percent sign, so '5%' reads as da 5%. Muni already says "worse", so it is
  // the size of the gap without a minus, whether the reader's price is too high or too low.
  limit_order_price_warning: ({ formattedPercentage }: Values<'formattedPercentage'>) =>
    `Farashinku ya fi farashin kasuwa muni da ${formattedPercentage}.`,
  // The role belongs to a part of an order, not to a person. If 30 of an order for 100 are filled
  // at once, those 30 are taker and the waiting 70 are maker.
  maker_swap_legend: () => (
    <VText>
      <VText bold>Maker</VText>: wanda ya saka odar "Musaya a farashinku" a farashin da ya fi na kasuwa, yana sayarwa
      sama ko yana saye ƙasa. Shi ne ɓangaren odar da ba a cika nan take ba.
    </VText>
  ),
  // An order at the reader's own price counts here too when that price is less good for them than
  // the market, because it can then be filled at once.
  taker_swap_legend: () => (
    <VText>
      <VText bold>Taker</VText>: wanda ya saka odar "Musaya a farashin kasuwa", ko odar "Musaya a farashinku" a farashin
      da bai kai na kasuwa kyau ba. Shi ne ɓangaren odar da ake cikawa nan take.
    </VText>
  ),
  // The two bounds bring their own percent signs. The fee depends on the coin pair, so the example
  // should name one pair with its fee, such as BTC/USDT 0.1%.
  market_swap_fee_note: ({
    lowerBoundFeePercentage,
    pairFeeExample,
    upperBoundFeePercentage,
  }: Nodes<'lowerBoundFeePercentage' | 'pairFeeExample' | 'upperBoundFeePercentage'>) => (
    <VText>
      Cajin <VText bold>Musaya a farashin kasuwa</VText>: daga {lowerBoundFeePercentage} zuwa {upperBoundFeePercentage},
      ya danganta da coins biyun. Misali: {pairFeeExample}.
    </VText>
  ),
  // Has the same shape as the market note but names the other kind of order, so pass the bounds
  // that apply to orders at the reader's price.
  limit_swap_fee_note: ({
    lowerBoundFeePercentage,
    pairFeeExample,
    upperBoundFeePercentage,
  }: Nodes<'lowerBoundFeePercentage' | 'pairFeeExample' | 'upperBoundFeePercentage'>) => (
    <VText>
      Cajin <VText bold>Musaya a farashinku</VText>: daga {lowerBoundFeePercentage} zuwa {upperBoundFeePercentage}, ya
      danganta da coins biyun. Misali: {pairFeeExample}.
    </VText>
  ),
  // Gives no figure, so a change of fees does not touch it. What it does promise is that the fee
  // is visible before confirming, and the form has to keep that.
  swap_fee_note: () => (
    <VText>
      Ana musaya ta{' '}
      <ExternalLink href="/post/24465-vantorix-launches-vantorix-liquidity">Vantorix Liquidity</ExternalLink>. Kuna
      ganin cajin kafin ku tabbatar.
    </VText>
  ),
  // Ties the fee to the pool instead of the coin pair, so poolFeeExample should name a pool and
  // its fee.
  swap_fee_note1: ({
    lowerLimitFee,
    poolFeeExample,
    upperLimitFee,
  }: Nodes<'lowerLimitFee' | 'poolFeeExample' | 'upperLimitFee'>) => (
    <VText>
      Cajin <VText bold>Musaya a farashin kasuwa</VText>: daga {lowerLimitFee} zuwa {upperLimitFee}, ya danganta da pool
      ɗin. Misali: {poolFeeExample}.
    </VText>
  ),

  // The form
  order_type_market_price: 'A farashin kasuwa',
  order_type_your_price: 'A farashinku',
  swap_market_price_label: 'Farashin kasuwa',
  swap_price_for_amount: 'Farashin wannan adadi',
  more_information: 'Ƙarin bayani',
  swap_fee_info: 'Caji',
  swap_route: 'Hanya',
  destination_amount_notice: 'Wannan kiyasi ne: farashin zai iya canjawa kafin a gama musayarku.',
  price_excluded_fee: 'Wannan farashi ban da caji.',
  price_include_fee_display: 'Farashi har da caji',
  your_max_slippage: 'Nawa farashi zai iya motsawa',
  min_received_amount: 'Za ku samu aƙalla',
  slippage_tolerance_required: 'Ku rubuta nawa farashi zai iya motsawa.',
  slippage_tolerance_invalid: 'Ku rubuta adadin % sama da 0, amma kada ya wuce 50.',
  slippage_tolerance_warning_fail: 'Wataƙila musayarku ba za ta yi ba: farashi yakan motsa fiye da haka.',
  slippage_tolerance_warning_frontrun: 'Za ku iya samun farashin da ya fi wanda kuke gani yanzu muni sosai.',
  agree_to_swap_with_worse_price: 'Na yarda da wannan farashi mafi muni',
  pair_not_supported_title: 'Babu musayar waɗannan biyu',
  pair_not_supported_introduction: 'Ba ma iya musayar waɗannan biyu yanzu. Ku zaɓi wani coin.',
  swap_confirm_at_once: 'Kasuwa ta fi farashinku kyau, don haka ya kamata a gama musayarku nan take, a farashinku.',
  swap_confirm_at_market: 'Kasuwa tana kan farashinku, don haka ya kamata a gama musayarku nan take.',
  swap_confirm_with_your_price: 'Musayarku za ta jira har sai kasuwa ta kai farashinku.',
  swap_order_being_processed: 'An saka musayarku, amma ba a gama ba tukuna.',
  chart_view_fullscreen: 'Cika screen',
  forum_all_tab: 'Duka',
  top_coins: 'Manyan coins',
  fiat_currencies: 'Kuɗaɗen ƙasashe',
  qbs_voucher_cash_back: 'Cashback',
  qbs_voucher_does_not_enough_minimun_volume: 'Wannan musaya ba ta kai adadin voucher ɗinku ba.',
  voucher: 'Voucher',
  voucher_choose: 'Zaɓi voucher',
  voucher_use: 'Yi amfani',
  voucher_leave: 'Kada a yi amfani',
  // Least is the smallest swap the voucher accepts and most the ceiling on the money returned. '50
  // USDT' and '5 USDT' mean a swap of 50 or more, with no more than 5 back.
  voucher_terms: ({ least, most }: Values<'least' | 'most'>) => `Daga ${least}, za a mayar muku har zuwa ${most}`,
  // The words say "until", so time is the moment the voucher ends, not the hours left.
  voucher_until: ({ time }: Values<'time'>) => `Har zuwa ${time}`,
  swap_page_note: 'Coin ɗaya zuwa wani, a farashin kasuwa ko a farashinku.',
  swap_price_chart: 'Chart na farashi',
  swap_choose_coin: 'Zaɓi coin',
  swap_kinds_explained:
    'A farashin kasuwa: ana gama musayarku nan take. A farashinku: tana jira har sai kasuwa ta kai farashin da kuka faɗa.',
  swap_chart_time: 'Tun yaushe',
  day: 'Rana',
  week: 'Mako',
  month: 'Wata',
  year: 'Shekara',
  swap_slippage_explained:
    'Farashi yana motsawa yayin da ake musayarku. Idan farashin ya ƙara muni fiye da haka, musayar za ta tsaya, kuma abin da ba a musanya ba zai zauna a wallet ɗinku.',
  // Coin is the bare name, while amount is the deposit to make, with its unit. The text speaks of
  // coin that can be used now, so coin locked elsewhere does not count towards it.
  swap_deposit_first: ({ amount, coin }: Values<'amount' | 'coin'>) =>
    `${coin} da za ku iya amfani da shi yanzu bai isa wannan musaya ba. Za ku fara saka ${amount}?`,
  swap_from: 'Daga',
  swap_other_coin: 'Zaɓi wani',
  // An empty balance still needs a value, such as '0 USDT', or the label ends in a bare colon.
  swap_you_have: ({ amount }: Values<'amount'>) => `Akwai: ${amount}`,
  // Amount is the shortfall, not the whole: to swap 100 USDT with 30 at hand, pass '70 USDT'.
  swap_you_lack: ({ amount }: Values<'amount'>) => `Kuna buƙatar ƙarin ${amount}. Za ku iya saka shi a mataki na gaba.`,
  swap_turn_round: 'Juya musayar',
  swap_about_fee_included: 'Kusan, har da caji',
  swap_before_fee: 'Kafin caji',
  swap_own_price: 'Farashinku',
  swap_use_market_price: 'Yi amfani da farashin kasuwa',
  // Percentage is the size of the gap without a sign: a price of 105 against a market price of 100
  // gives 5, from (105 - 100) / 100. Price is the market's, not the reader's.
  swap_above_market: ({ percentage, price }: Values<'percentage' | 'price'>) =>
    `Sama da farashin kasuwa na ${price} da ${percentage}%`,
  // The word Ƙasa already says "below", so 95 against 100 is passed as 5; -5 would say it twice.
  swap_below_market: ({ percentage, price }: Values<'percentage' | 'price'>) =>
    `Ƙasa da farashin kasuwa na ${price} da ${percentage}%`,
  // The third case, a gap of zero, so neither text above has to show 0%.
  swap_at_market: ({ price }: Values<'price'>) => `Ɗaya yake da farashin kasuwa na ${price}`,
  swap_fee_inside: 'Caji (yana ciki)',
  swap_price_may_move: 'Farashi zai iya motsawa da',
  swap_change_slippage: 'Canja nawa farashi zai iya motsawa',
  // Amount is what the reader gives, with its unit, not what comes out of the swap.
  swap_best_way: ({ amount }: Values<'amount'>) => `Hanya mafi kyau don ${amount} ɗinku`,
  swap_no_price: 'Babu farashin wannan adadi yanzu. Ku gwada wani.',
  // Names the lower limit itself, so a swap of exactly this amount is allowed.
  swap_least: ({ amount }: Values<'amount'>) => `Mafi ƙarancin abin da za ku iya musanya ${amount} ne.`,
  // Offers an amount that can be swapped now. The limit moves with the market, so it should be as
  // fresh as the prices on the form.
  swap_most: ({ amount }: Values<'amount'>) =>
    `Babu mai karɓar haka da yawa yanzu. Ku gwada ${amount} ko ƙasa da haka.`,
  swap_old_price:
    'Babu sababbin farashi da suke shigowa, na ƙarshe kuma sun tsufa. Za mu nuna sababbi da zarar intanet ya dawo.',
  swap_check: 'Duba musayarku',
  swap_check_order: 'Duba odarku',
  swap_get_about: 'Za ku samu kusan',
  // Has no "about", unlike swap_get_about: what goes in is chosen by the reader, while what comes
  // out is an estimate.
  swap_given_for: ({ amount }: Values<'amount'>) => `Za ku biya ${amount}`,
  // Repeats the amount in the action itself, so it must match the one in swap_given_for.
  swap_now: ({ amount }: Values<'amount'>) => `Musanya ${amount}`,
  swap_price: 'Farashi',
  // Percentage is the allowed move without its sign: with 1, the swap stops once the price is more
  // than 1% worse. Part of the coin may be swapped by then, so the promise covers only the rest,
  // which stays in the wallet.
  swap_keeps_coins: ({ coin, percentage }: Values<'coin' | 'percentage'>) =>
    `Idan farashin ya ƙara muni fiye da ${percentage}%, musayar za ta tsaya. ${coin} da ba a musanya ba zai zauna a wallet ɗinku.`,
  // For an order whose price has not been reached. The coin stays locked meanwhile, and cancelling
  // the order is the way to free it early.
  swap_stays_locked: ({ coin }: Values<'coin'>) =>
    `${coin} ɗinku zai zauna a kulle har sai kasuwa ta kai farashinku. Za ku iya soke odar a kowane lokaci.`,
  // For an order that could be filled at once: if the price moves away first, the order waits and
  // its coin stays locked until the price returns.
  swap_locked_if_price_moves: ({ coin }: Values<'coin'>) =>
    `Idan farashin ya motsa kafin nan, ${coin} ɗinku zai zauna a kulle har sai farashin ya dawo. Za ku iya soke odar a kowane lokaci.`,
  swap_show_order: 'Nuna odar idan an saka ta',
  // Amount is the new estimate, not the difference: if 500 DOGE became 480, pass '480 DOGE'.
  swap_price_moved: ({ amount }: Values<'amount'>) => `Farashin ya canja. Yanzu za ku samu kusan ${amount}.`,
  swap_take_new_price: 'Duba sabon adadi',

  // Orders
  type: 'Iri',
  amount_to_be_paid: 'Za ku biya',
  received_amount: 'Za ku samu',
  destination_amount_after_fee: 'Za ku samu bayan caji',
  destination_fee_amount: 'Caji',
  executed_price: 'Farashi',
  matched: 'An cika',
  start_time: 'An saka',
  executed_time: 'An gama',
  changed: 'Canji',
  amount_changed_explanation: 'Ribar da za ku ci ko asarar da za ku yi idan kuka mayar da musayar yanzu.',
  swap_back_now: 'Mayar da musayar yanzu',
  swap_open_orders: 'Odar da take jira',
  swap_stop_order_confirm: 'A soke wannan oda? Abin da ba a musanya ba tukuna zai koma wallet ɗinku.',
  swap_keep_order: 'Kada a soke',
  // Amount is everything the way back needs, while swap_you_lack takes only what is missing.
  // Needing 500 DOGE and holding 200, pass '500 DOGE'; the sentence itself asks the reader to add
  // the rest.
  swap_back_deposit_first: ({ amount }: Values<'amount'>) =>
    `Don mayar da musayar kuna buƙatar ${amount} da za ku iya amfani da shi yanzu a wallet ɗinku. Ku fara saka abin da bai cika ba.`,
  swap_limit_estimate_explanation: 'Abin da za ku samu a farashinku, bayan caji.',
  swap_order_usual_time: 'Yawanci ana gamawa cikin minti ɗaya.',
  swap_order_rest_waits: 'An musanya wani ɓangare. Sauran suna jira har sai kasuwa ta kai farashinku.',
  // States that the coin has reached the wallet, so it fits only an order that is filled and paid
  // out.
  swap_order_filled_note: ({ coin }: Values<'coin'>) => `${coin} ɗin ya shiga wallet ɗinku.`,
  // For coin that went into the reader's pool share. The wallet text above would send them looking
  // in the wrong place.
  swap_order_in_pool_note: ({ coin }: Values<'coin'>) => `${coin} ɗin na kasonku ne.`,
  swap_order_see_position: 'Duba kasonku',
  // Nothing was swapped; amount is what the reader had meant to swap.
  swap_order_not_done: ({ amount }: Values<'amount'>) => `Musayarku ta ${amount} ba ta yi ba.`,
  // Amount is the whole order, not the part that went through: if 60 of 100 USDT were swapped,
  // pass '100 USDT'.
  swap_order_partly_done: ({ amount }: Values<'amount'>) => `Wani ɓangare ne kawai na musayarku ta ${amount} ya yi.`,
  // Can follow either text above. After a partial swap it speaks of the remainder, after a failed
  // one of the whole amount.
  swap_order_returned_note: ({ coin }: Values<'coin'>) => `${coin} da ba a musanya ba ya dawo wallet ɗinku.`,
  swap_order_you_got: 'Kun samu',
  swap_order_you_get_about: 'Za ku samu kusan',
  swap_order_step_placed: 'An saka oda',
  swap_order_step_price: 'Ana jiran farashinku',
  swap_order_step_swapping: 'Ana musaya',
  // Names a step, as the labels before it do, and does not claim that the coin has arrived.
  swap_order_step_got: ({ coin }: Values<'coin'>) => `Ku samu ${coin}`,
  swap_order_may_leave: 'Za ku iya barin wannan shafi. Musayar za ta ci gaba.',
  close_order: 'Soke oda',
  swap_detail_show_more: 'Nuna ƙari',
  swap_detail_show_less: 'Rage',
  swap_history_open_at: 'An saka',
  swap_history_close_at: 'An gama',
  swap_history_opening: 'Ana yi',
  swap_history_closed: 'An rufe',
  swap_history_followed: 'Ana bibiya',
  swap_history_all_pairs: 'Duk coins biyu-biyu',
  swap_history_search_pair: 'Zaɓi coins biyu',
  status_placing: 'Ana sakawa',
  status_executing: 'Ana yi',
  status_filled: 'An gama',
  status_stopping: 'Ana sokewa',

  // Pools
  all_pools: 'Duk pools',
  pool: 'Pool',
  // Fee brings its own percent sign: '0.3%' reads as Caji 0.3%.
  pool_fee: ({ fee }: Values<'fee'>) => `Caji ${fee}`,
  pool_liquidity: 'A cikin pool',
  pool_volume: 'Ciniki cikin awa 24',
  pool_price_now: 'Farashi yanzu',
  pool_price_lowest: 'Mafi ƙarancin farashi',
  pool_price_highest: 'Mafi yawan farashi',
  pool_price_range: 'Tsakanin farashi',
  pool_usual_range: 'Yi amfani da wanda aka saba',
  // Pair tells in what terms the price limits are given. Fees are paid only while the price lies
  // between them: with limits of 90 and 110, a price of 100 earns and one of 120 does not.
  pool_range_note: ({ pair }: Values<'pair'>) =>
    `A ${pair}. Ana biyan ku kaso na cajin musaya yayin da farashi yake cikin wannan tsakani.`,
  pool_range_backwards: 'Dole mafi yawan farashi ya fi mafi ƙaranci.',
  pool_choose_coin: 'Zaɓi coin',
  // Names the coin but not how much is missing. Like swap_deposit_first, it counts only coin that
  // can be used now.
  pool_not_enough: ({ coin }: Values<'coin'>) => `${coin} da za ku iya amfani da shi yanzu bai isa ba.`,
  pool_no_price: 'Ba ma iya musanya wani ɓangare na wannan adadi yanzu. Ku rubuta wani adadi, ko ku saka coins biyun.',
  pool_leaves_wallet: 'Zai fita daga wallet ɗinku',
  pool_swapped_first: 'Za a fara musanya',
  pool_rest_returns: 'Idan farashi ya motsa kafin ku fara, abin da pool ɗin ba ya buƙata zai koma wallet ɗinku.',
  amm_positions_open: 'Suna buɗe',
  amm_positions_closed: 'An rufe',
  amm_positions_log_in: 'Ku shiga account ɗinku don ganin abin da kuke da shi a pools.',
  amm_position_in_pool: 'A cikin pool',
  amm_position_earned: 'Kuɗin caji da kuka samu',
  amm_position_returned: 'Ya dawo wallet ɗinku',
  amm_position_opened: 'An buɗe',
  amm_position_closed: 'An rufe',
  amm_position_ref: 'Lambar bayani',
  amm_position_remove: 'Cire',
  amm_position_harvest: 'Karɓi kuɗin caji',
  apr: 'APR',
  account_balance: 'Akwai',
  add_liquidity_successfully: 'Coin ɗinku yana hanyar shiga pool.',
  amm_position_awaiting: 'Ana jira',
  amm_position_starting: 'Ana buɗewa',
  amm_position_started: 'Yana samun riba',
  amm_position_inactive: 'Ba ya samun riba',
  amm_position_stopping: 'Ana rufewa',
  amm_position_verifying: 'Ana dubawa',
  amm_position_stopped: 'An rufe',
  amm_position_aborted: 'Ba a buɗe ba',
  amm_position_remove_confirm: 'Za ku cire duk coin ɗinku daga wannan kaso?',
  amm_position_harvest_confirm: 'Za ku karɓi kuɗin caji da kuka samu?',
  you_will_receive: 'Za ku samu kusan',
  detailed: 'Ƙarin bayani',
  liquidity_question_1: 'Mene ne pool na liquidity?',
  liquidity_answer_1:
    'Tarin coins biyu ne da mutane da yawa suke cikawa tare. Duk mai musaya yana ɗaukar coin ɗaya, ya saka ɗayan, ya biya caji.',
  liquidity_question_2: 'Ta yaya zan samu riba da shi?',
  liquidity_answer_2:
    'Kowace musaya a pool ɗin tana biyan caji. Ana raba shi tsakanin duk waɗanda farashin yanzu yake cikin tsakanin farashinsu.',
  liquidity_question_3: 'Mene ne Vantorix Liquidity?',
  liquidity_question_4: 'Mene ne tsakanin farashi?',
  liquidity_answer_4:
    'Farashin da coin ɗinku yake shiga musaya. Ƙaramin tsakani yana samun fiye yayin da farashi yake ciki, kuma ba ya samun komai da zarar farashi ya fita.',
  liquidity_question_5: 'Yaushe zan iya cire coin ɗina?',
  liquidity_answer_5:
    'A kowane lokaci. Za ku samu kasonku na coins biyun, tare da kuɗin caji da kuka samu. Darajarsa za ta iya zama ƙasa da abin da kuka saka.',
  liquidity_question_6: 'Me APR yake nufi?',
  liquidity_answer_6:
    'Abin da cajin pool ɗin na kwanakin baya zai kai a shekara. Yana canjawa koyaushe, kuma ba alkawari ba ne.',
  liquidity_question_7: 'Mene ne impermanent loss?',
  // The sentence adds no currency sign, so position_value_usd must bring one, as in '$250'. Both
  // values are Nodes and may be elements.
  you_are_providing_liquidity_to_pool: ({
    pool_name,
    position_value_usd,
  }: Nodes<'pool_name' | 'position_value_usd'>) => (
    <VText>
      <VText>
        Kun saka coin mai darajar {position_value_usd} a pool na {pool_name}.
      </VText>
    </VText>
  ),
  // Five titles from here follow the life of a pool share: open, being opened, being closed,
  // closed, and failed to open. They take the same pool_name, so choosing by state changes only
  // the key.
  started_position_title: ({ pool_name }: Values<'pool_name'>) => `Kasonku a ${pool_name} a buɗe yake`,
  // Opening is still under way here, so no earnings should be shown as certain beside it.
  processing_position_title: ({ pool_name }: Values<'pool_name'>) => `Ana buɗe kasonku a ${pool_name}`,
  // Closing has begun but is not done, so the coin may not be back in the wallet yet.
  stopping_position_title: ({ pool_name }: Values<'pool_name'>) => `Ana rufe kasonku a ${pool_name}`,
  // Says closing is complete; showing it early would make the reader look for coin that is still
  // on its way.
  stopped_position_title: ({ pool_name }: Values<'pool_name'>) => `An rufe kasonku a ${pool_name}`,
  // The share never opened, so this does not fit one that was open and then closed.
  aborted_position_title: ({ pool_name }: Values<'pool_name'>) => `Mun kasa buɗe kasonku a ${pool_name}`,
  // A yearly rate on top of the usual earnings, passed without its sign. With 12, a campaign of 30
  // days adds about 1%, since 12 x 30 / 365 = 0.99.
  dual_bonus_info: ({ bonus_apr }: Values<'bonus_apr'>) =>
    `Yayin da ake wannan kamfen, za ku iya samun ƙarin ${bonus_apr}% a shekara.`,
  // Answers 3 and 7 are functions because they hold markup, while 1, 2, 4, 5 and 6 are plain
  // strings. A page listing all the questions has to call these two and print the others.
  liquidity_answer_3: () => (
    <VText>
      <VText bold>Vantorix Liquidity</VText> yana ba ku damar <VText bold>samun riba ba tare da aiki ba</VText> ta saka
      coin a pool. Kowane pool yana da tokens biyu: coins biyu, ko coin da kuɗin wata ƙasa (VND/NGN/MYR/INR/…). Ana so a
      samu farashi mafi kyau a kasuwar, kuma farashi ya rage motsawa idan mutane suna saye ko sayar da adadi mai yawa.
    </VText>
  ),
  // The loss is measured against leaving the coins in the wallet, not against the amount first put
  // in. If the coins kept there would now be worth 220 and the share gives 210, the loss is 10;
  // fees of 15 would cover it and leave 5. A fall in the coins' own prices comes on top, which is
  // why the text speaks of it separately.
  liquidity_answer_7: () => (
    <VText>
      <P>
        Impermanent loss haɗari ne da kuke ɗauka idan kun saka coin a pool. Idan farashin coins biyun a tsakaninsu ya
        canja yayin da suke cikin pool, abin da za ku cire zai iya zama ƙasa da darajar da za ku samu da kun bar coins
        ɗin a wallet ɗinku. Idan farashin coins ɗin kansu ya sauka, za ku rasa wannan ma.
      </P>
      {'\n'}
      {'\n'}
      <P>
        Kuɗin caji da kuke samu daga pool zai iya cike wannan ya bar muku riba, amma ba wanda zai iya yin alkawarin
        haka. Za ku iya samun ƙasa da abin da kuka saka.
      </P>
    </VText>
  ),
};
