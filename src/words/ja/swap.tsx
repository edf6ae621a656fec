/*
 * Holds the Japanese wording for swapping coins, for swap orders and for liquidity pools, as one
 * object read by key. Fixed sentences are plain strings; sentences that need a value or markup are
 * functions, so the caller has to know which kind a key is and call the second kind. Functions
 * typed with Values return a template string, and those typed with Nodes return JSX, where a value
 * may itself be an element. Nothing here calculates, rounds or formats: amounts, prices and fees
 * are placed in the sentence exactly as passed. The entries share no state and can be read in any
 * order.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, P, VText } from '@/ui/markup';
import type { swap as english } from '../en/swap';

/**
 * The literal is checked against a type derived from the English table, so keys or arguments
 * changed there may have to change here too. The English table comes in through a type-only
 * import, which is erased when the code is built, so its text is not loaded from here.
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
      <VText bold>
        <VText color="primary">{sourceAmount}</VText>&nbsp;{sourceCoin}
      </VText>
      &nbsp;を{' '}
      <VText bold>
        <VText color="primary">{destinationAmount}</VText>&nbsp;{destinationCoin}
      </VText>{' '}
      にスワップしますか？
    </VText>
  ),
  // The template adds no units, so both amounts must already name their coin: "1 BTC" and "60,000
  // USDT" give 1 BTCを60,000 USDTにスワップします. The source comes first in the sentence although it is
  // the second argument; arguments are matched by name, so that order is free.
  you_swap_coin: ({
    formattedDestinationAmount,
    formattedSourceAmount,
  }: Values<'formattedDestinationAmount' | 'formattedSourceAmount'>) =>
    `${formattedSourceAmount}を${formattedDestinationAmount}にスワップします`,
  // The price is in source coin for one destination coin. With price 60,000, source USDT,
  // destination BTC and a destination amount of 0.5, the sentence reads 60,000 USDT/BTC for 0.5
  // BTC and a completed deposit of 30,000 USDT. The product is not worked out here, so the caller
  // must pass three figures that agree.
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
      {price} {source_coin_currency}/{destination_coin_currency}で <VText bold>{destination_coin_amount}</VText>{' '}
      {destination_coin_currency}を購入するための、<VText bold>{source_coin_amount}</VText> {source_coin_currency}
      の入金が完了しました。
    </VText>
  ),
  // Uses the same source/destination order for the price unit as expected_price_message, so
  // new_price must be quoted the same way round. JSX drops the line breaks before です and になります,
  // which joins them to the coin name without a space.
  new_destination_coin_amount_warning: ({
    destination_coin_currency,
    new_destination_coin_amount,
    new_price,
    source_coin_currency,
  }: Nodes<'destination_coin_currency' | 'new_destination_coin_amount' | 'new_price' | 'source_coin_currency'>) => (
    <VText>
      現在の価格は <VText bold>{new_price}</VText> {source_coin_currency}/{destination_coin_currency}
      です。このまま続けると、受け取る額は <VText bold>{new_destination_coin_amount}</VText> {destination_coin_currency}
      になります。
    </VText>
  ),
  // No percent sign is added here, so it has to be part of formattedPercentage, unlike in
  // swap_above_market. The words already say "worse than the market", so a minus sign would be one
  // too many.
  limit_order_price_warning: ({ formattedPercentage }: Values<'formattedPercentage'>) =>
    `指定した価格は、市場価格より${formattedPercentage}不利です。`,
  // Maker and taker describe parts of an order, not kinds of people: if 4 of 10 coins fill at
  // once, those 4 count as taker and the waiting 6 as maker. Keep this text and taker_swap_legend
  // complementary, so that no part falls under both or neither.
  maker_swap_legend: () => (
    <VText>
      <VText bold>メイカー</VText>
      ：市場より有利な価格（より高い売値、より低い買値）で「指定価格でのスワップ」を注文する人です。注文のうち、すぐに成立しない部分がこれにあたります。
    </VText>
  ),
  taker_swap_legend: () => (
    <VText>
      <VText bold>テイカー</VText>
      ：「市場価格でのスワップ」を注文する人、または市場より不利な価格で「指定価格でのスワップ」を注文する人です。注文のうち、すぐに成立する部分がこれにあたります。
    </VText>
  ),
  // The percent signs must come with the bounds: "0.1%" and "0.5%" give 0.1%から0.5%まで. The full
  // stop after the example is in the text, so pairFeeExample should not end with one.
  market_swap_fee_note: ({
    lowerBoundFeePercentage,
    pairFeeExample,
    upperBoundFeePercentage,
  }: Nodes<'lowerBoundFeePercentage' | 'pairFeeExample' | 'upperBoundFeePercentage'>) => (
    <VText>
      手数料（<VText bold>市場価格でのスワップ</VText>）：ペアによって{lowerBoundFeePercentage}から
      {upperBoundFeePercentage}まで。例：{pairFeeExample}。
    </VText>
  ),
  // Differs from market_swap_fee_note only in the bold kind of swap, so a change of wording in one
  // belongs in the other as well.
  limit_swap_fee_note: ({
    lowerBoundFeePercentage,
    pairFeeExample,
    upperBoundFeePercentage,
  }: Nodes<'lowerBoundFeePercentage' | 'pairFeeExample' | 'upperBoundFeePercentage'>) => (
    <VText>
      手数料（<VText bold>指定価格でのスワップ</VText>）：ペアによって{lowerBoundFeePercentage}から
      {upperBoundFeePercentage}まで。例：{pairFeeExample}。
    </VText>
  ),
  // Takes no values but is still a function, because the link needs markup. Only the link text is
  // wording; the href is an address and must stay as it is when the sentence is reworded.
  swap_fee_note: () => (
    <VText>
      スワップは{' '}
      <ExternalLink href="/post/24465-vantorix-launches-vantorix-liquidity">Vantorixリクイディティ</ExternalLink>{' '}
      で行われます。手数料は、確定する前に表示されます。
    </VText>
  ),
  // Speaks of fees by pool where market_swap_fee_note speaks of fees by pair, and its arguments
  // have other names, so the two cannot be exchanged without changing the call.
  swap_fee_note1: ({
    lowerLimitFee,
    poolFeeExample,
    upperLimitFee,
  }: Nodes<'lowerLimitFee' | 'poolFeeExample' | 'upperLimitFee'>) => (
    <VText>
      手数料（<VText bold>市場価格でのスワップ</VText>）：プールによって{lowerLimitFee}から{upperLimitFee}まで。例：
      {poolFeeExample}。
    </VText>
  ),

  // The form
  order_type_market_price: '市場価格',
  order_type_your_price: '指定価格',
  swap_market_price_label: '市場価格',
  swap_price_for_amount: 'この数量での価格',
  more_information: '詳細',
  swap_fee_info: '手数料',
  swap_route: '経路',
  destination_amount_notice: '概算です。スワップが完了するまでに、価格が変わることがあります。',
  price_excluded_fee: 'この価格に手数料は含まれていません。',
  price_include_fee_display: '手数料込みの価格',
  your_max_slippage: '価格変動の許容幅',
  min_received_amount: '最低受取額',
  slippage_tolerance_required: '価格変動の許容幅を入力してください。',
  slippage_tolerance_invalid: '0を超え、50以下のパーセントを入力してください。',
  slippage_tolerance_warning_fail: 'スワップが失敗する可能性があります。価格はこれより大きく動くことがよくあります。',
  slippage_tolerance_warning_frontrun: '今の表示よりずっと不利な価格になる可能性があります。',
  agree_to_swap_with_worse_price: 'この不利な価格に同意します',
  pair_not_supported_title: 'このペアは利用できません',
  pair_not_supported_introduction: '現在、この二つはスワップできません。別のコインを選んでください。',
  swap_confirm_at_once: '市場価格が指定した価格より有利なため、スワップはすぐに、指定した価格で完了する見込みです。',
  swap_confirm_at_market: '市場価格が指定した価格と同じため、スワップはすぐに完了する見込みです。',
  swap_confirm_with_your_price: '市場価格が指定した価格になるまで、スワップは待機します。',
  swap_order_being_processed: 'スワップを注文しましたが、まだ完了していません。',
  chart_view_fullscreen: '全画面',
  forum_all_tab: 'すべて',
  top_coins: '人気のコイン',
  fiat_currencies: '通貨',
  qbs_voucher_cash_back: 'キャッシュバック',
  qbs_voucher_does_not_enough_minimun_volume: 'このスワップは、バウチャーを使うには金額が足りません。',
  voucher: 'バウチャー',
  voucher_choose: 'バウチャーを選ぶ',
  voucher_use: '使う',
  voucher_leave: '使わない',
  // least is the smallest swap that qualifies and most is the cap on the money returned, so they
  // measure different things: "100 USDT" and "5 USDT" mean swap 100 or more, get back up to 5.
  voucher_terms: ({ least, most }: Values<'least' | 'most'>) => `${least}以上で、最大${most}を還元`,
  voucher_until: ({ time }: Values<'time'>) => `${time}まで`,
  swap_page_note: 'コインを別のコインに、市場価格か指定した価格で。',
  swap_price_chart: '価格チャート',
  swap_choose_coin: 'コインを選択',
  swap_kinds_explained: '市場価格なら、スワップはすぐに完了します。指定価格なら、市場がその価格になるまで待機します。',
  swap_chart_time: '表示する期間',
  day: '日',
  week: '週',
  month: '月',
  year: '年',
  swap_slippage_explained:
    'スワップの処理中も価格は動きます。価格がこの幅を超えて不利になると、スワップは止まり、まだスワップされていない分はウォレットに残ります。',
  // amount is what to deposit, with its unit, while coin is only the name of the coin that is
  // short.
  swap_deposit_first: ({ amount, coin }: Values<'amount' | 'coin'>) =>
    `このスワップには、利用可能な${coin}が足りません。先に${amount}を入金しますか？`,
  swap_from: 'スワップ元',
  swap_other_coin: '別のコインを選ぶ',
  swap_you_have: ({ amount }: Values<'amount'>) => `利用可能：${amount}`,
  // amount is the shortfall, not the total: with 100 needed and 60 available, pass 40.
  swap_you_lack: ({ amount }: Values<'amount'>) => `あと${amount}必要です。次のステップで入金できます。`,
  swap_turn_round: '逆向きにスワップ',
  swap_about_fee_included: '約、手数料込み',
  swap_before_fee: '手数料の適用前',
  swap_own_price: '指定価格',
  swap_use_market_price: '市場価格を使う',
  // The direction is in the word 上 and the percent sign is in the text, so percentage is a bare,
  // unsigned number: a market price of 100 and an own price of 103 call for "3". An equal price
  // has its own sentence in swap_at_market.
  swap_above_market: ({ percentage, price }: Values<'percentage' | 'price'>) => `市場価格${price}より${percentage}%上`,
  swap_below_market: ({ percentage, price }: Values<'percentage' | 'price'>) => `市場価格${price}より${percentage}%下`,
  swap_at_market: ({ price }: Values<'price'>) => `市場価格${price}と同じ`,
  swap_fee_inside: '手数料（込み）',
  swap_price_may_move: 'この後の価格変動の許容幅',
  swap_change_slippage: '価格変動の許容幅を変更',
  swap_best_way: ({ amount }: Values<'amount'>) => `${amount}に最適な方法`,
  swap_no_price: '現在、この数量の価格がありません。別の数量をお試しください。',
  // The limit is inclusive: with "10 USDT", a swap of exactly 10 is allowed.
  swap_least: ({ amount }: Values<'amount'>) => `スワップできるのは${amount}からです。`,
  // Also inclusive, since 以下 covers the amount itself. The limit comes from what others are taking
  // at the moment, so the figure should be a current one.
  swap_most: ({ amount }: Values<'amount'>) =>
    `現在、これほど多くを受け付けている人はいません。${amount}以下でお試しください。`,
  swap_old_price: '新しい価格を取得できず、最後の価格は古くなっています。通信が回復すると、新しい価格を表示します。',
  swap_check: 'スワップ内容の確認',
  swap_check_order: '注文内容の確認',
  swap_get_about: '受け取る額（約）',
  swap_given_for: ({ amount }: Values<'amount'>) => `支払う額：${amount}`,
  swap_now: ({ amount }: Values<'amount'>) => `${amount}をスワップ`,
  swap_price: '価格',
  // The swap stops only beyond the percentage, so with 1 a price exactly 1% worse still goes
  // through. The percent sign is in the text.
  swap_keeps_coins: ({ coin, percentage }: Values<'coin' | 'percentage'>) =>
    `価格が${percentage}%を超えて不利になると、スワップは止まります。まだスワップされていない${coin}はウォレットに残ります。`,
  // For an order whose price the market has yet to reach. swap_locked_if_price_moves covers an
  // order that could fill now but may miss its price; both end with the same promise about
  // cancelling.
  swap_stays_locked: ({ coin }: Values<'coin'>) =>
    `市場が指定した価格になるまで、${coin}はロックされたままです。注文はいつでもキャンセルできます。`,
  swap_locked_if_price_moves: ({ coin }: Values<'coin'>) =>
    `先に価格が動いた場合は、戻るまで${coin}はロックされたままです。注文はいつでもキャンセルできます。`,
  swap_show_order: '注文後に注文を表示する',
  // 約 is already in the sentence, so an amount that brings its own "about" would say it twice.
  swap_price_moved: ({ amount }: Values<'amount'>) => `価格が変わりました。今の受取額は約${amount}です。`,
  swap_take_new_price: '新しい額を確認',

  // Orders
  type: '種類',
  amount_to_be_paid: '支払う額',
  received_amount: '受け取る額',
  destination_amount_after_fee: '手数料を引いた受取額',
  destination_fee_amount: '手数料',
  executed_price: '価格',
  matched: '成立',
  start_time: '注文日時',
  executed_time: '完了日時',
  changed: '変化',
  amount_changed_explanation: '今スワップして戻した場合の利益または損失です。',
  swap_back_now: '今すぐスワップして戻す',
  swap_open_orders: '未完了の注文',
  swap_stop_order_confirm: 'この注文をキャンセルしますか？まだスワップされていない分は、ウォレットに戻ります。',
  swap_keep_order: 'キャンセルしない',
  // amount is the whole sum needed to swap back, not the missing part as in swap_you_lack: with
  // 100 needed and 60 available, pass 100, and the second sentence asks for the rest.
  swap_back_deposit_first: ({ amount }: Values<'amount'>) =>
    `スワップして戻すには、ウォレットに利用可能な${amount}が必要です。先に不足分を入金してください。`,
  swap_limit_estimate_explanation: '指定した価格での、手数料を引いた受取額です。',
  swap_order_usual_time: '通常は1分以内に完了します。',
  swap_order_rest_waits: '一部がスワップされました。残りは、市場が指定した価格になるまで待機します。',
  swap_order_filled_note: ({ coin }: Values<'coin'>) => `${coin}はウォレットに入りました。`,
  swap_order_in_pool_note: ({ coin }: Values<'coin'>) => `この${coin}は、ポジションのためのものでした。`,
  swap_order_see_position: 'ポジションを見る',
  swap_order_not_done: ({ amount }: Values<'amount'>) => `${amount}のスワップは完了しませんでした。`,
  swap_order_partly_done: ({ amount }: Values<'amount'>) => `${amount}のスワップは、一部だけ完了しました。`,
  // Speaks only of the part that was not swapped, so it fits after both swap_order_not_done and
  // swap_order_partly_done.
  swap_order_returned_note: ({ coin }: Values<'coin'>) => `スワップされなかった${coin}は、ウォレットに戻りました。`,
  swap_order_you_got: '受け取った額',
  swap_order_you_get_about: '受け取る額（約）',
  swap_order_step_placed: '注文しました',
  swap_order_step_price: '指定価格を待っています',
  swap_order_step_swapping: 'スワップ中',
  // The verb is not in the past tense, so the step can be named before the coins have arrived.
  swap_order_step_got: ({ coin }: Values<'coin'>) => `${coin}を受け取る`,
  swap_order_may_leave: 'このページを閉じてもかまいません。スワップは続きます。',
  close_order: '注文をキャンセル',
  swap_detail_show_more: 'もっと見る',
  swap_detail_show_less: '閉じる',
  swap_history_open_at: '注文日時',
  swap_history_close_at: '完了日時',
  swap_history_opening: '未完了',
  swap_history_closed: '終了',
  swap_history_followed: 'フォロー中',
  swap_history_all_pairs: 'すべてのペア',
  swap_history_search_pair: 'ペアを選択',
  status_placing: '注文中',
  status_executing: '進行中',
  status_filled: '完了',
  status_stopping: 'キャンセル中',

  // Pools
  all_pools: 'すべてのプール',
  pool: 'プール',
  pool_fee: ({ fee }: Values<'fee'>) => `手数料${fee}`,
  pool_liquidity: 'プールの残高',
  pool_volume: '24時間の取引高',
  pool_price_now: '現在の価格',
  pool_price_lowest: '最低価格',
  pool_price_highest: '最高価格',
  pool_price_range: '価格帯',
  pool_usual_range: '通常の価格帯を使う',
  pool_range_note: ({ pair }: Values<'pair'>) => `${pair}の価格です。価格がこの範囲にある間、手数料収入が得られます。`,
  pool_range_backwards: '最高価格は最低価格より高くしてください。',
  pool_choose_coin: 'コインを選択',
  pool_not_enough: ({ coin }: Values<'coin'>) => `利用可能な${coin}が足りません。`,
  pool_no_price: '現在、この数量の一部をスワップできません。別の数量を入力するか、両方のコインを追加してください。',
  pool_leaves_wallet: 'ウォレットから出る額',
  pool_swapped_first: '先にスワップする額',
  pool_rest_returns: '始まる前に価格が動いた場合、プールに必要のない分はウォレットに戻ります。',
  amm_positions_open: '有効',
  amm_positions_closed: '終了',
  amm_positions_log_in: 'プールにあるコインを見るには、ログインしてください。',
  amm_position_in_pool: 'プールの中',
  amm_position_earned: '得た手数料',
  amm_position_returned: 'ウォレットに戻った額',
  amm_position_opened: '開始',
  amm_position_closed: '終了',
  amm_position_ref: '番号',
  amm_position_remove: '引き出す',
  amm_position_harvest: '手数料を受け取る',
  apr: 'APR',
  account_balance: '利用可能',
  add_liquidity_successfully: 'コインをプールに移しています。',
  amm_position_awaiting: '待機中',
  amm_position_starting: '開始中',
  amm_position_started: '収益あり',
  amm_position_inactive: '収益なし',
  amm_position_stopping: '終了処理中',
  amm_position_verifying: '確認中',
  amm_position_stopped: '終了',
  amm_position_aborted: '開始されず',
  amm_position_remove_confirm: 'このポジションからコインをすべて引き出しますか？',
  amm_position_harvest_confirm: '得た手数料を受け取りますか？',
  you_will_receive: '受け取る額（約）',
  detailed: '詳しく見る',
  liquidity_question_1: '流動性プールとは何ですか？',
  liquidity_answer_1:
    '多くの人が二種類のコインを出し合う、共同の入れ物です。スワップする人は、一方のコインを取り出し、もう一方を入れて、手数料を支払います。',
  liquidity_question_2: 'どのように収益が得られますか？',
  liquidity_answer_2:
    'プールでスワップが行われるたびに手数料が支払われます。手数料は、価格帯に現在の価格が含まれる全員で分け合います。',
  liquidity_question_3: 'Vantorixリクイディティとは何ですか？',
  liquidity_question_4: '価格帯とは何ですか？',
  liquidity_answer_4:
    'お客様のコインがスワップに使われる価格の範囲です。狭い価格帯は、価格が範囲内にある間は収益が多く、範囲を外れると収益はありません。',
  liquidity_question_5: 'コインはいつ引き出せますか？',
  liquidity_answer_5:
    'いつでも引き出せます。両方のコインの持ち分と、得た手数料が戻ります。戻る額の価値は、入れた額を下回ることがあります。',
  liquidity_question_6: 'APRとは何ですか？',
  liquidity_answer_6: 'ここ数日のプールの手数料を、1年分に換算した割合です。常に変わり、約束するものではありません。',
  liquidity_question_7: 'インパーマネントロスとは何ですか？',
  // The text names no currency, so position_value_usd must carry its own sign: "BTC/USDT" and
  // "$500" give BTC/USDTプールに$500の流動性. プール is added here and should not be part of pool_name.
  you_are_providing_liquidity_to_pool: ({
    pool_name,
    position_value_usd,
  }: Nodes<'pool_name' | 'position_value_usd'>) => (
    <VText>
      <VText>
        {pool_name}プールに{position_value_usd}の流動性を提供しています。
      </VText>
    </VText>
  ),
  started_position_title: ({ pool_name }: Values<'pool_name'>) => `${pool_name}のポジションを開始しました`,
  processing_position_title: ({ pool_name }: Values<'pool_name'>) => `${pool_name}のポジションを開始しています`,
  stopping_position_title: ({ pool_name }: Values<'pool_name'>) => `${pool_name}のポジションを終了しています`,
  stopped_position_title: ({ pool_name }: Values<'pool_name'>) => `${pool_name}のポジションを終了しました`,
  // For a position that never started; one that ran and then ended takes stopped_position_title.
  aborted_position_title: ({ pool_name }: Values<'pool_name'>) => `${pool_name}のポジションを開始できませんでした`,
  // Pass the bare number, as the percent sign is in the text: 5 gives 年5%. さらに makes it an extra
  // on top of the usual earnings, so a total rate would be wrong here.
  dual_bonus_info: ({ bonus_apr }: Values<'bonus_apr'>) =>
    `キャンペーン期間中は、さらに年${bonus_apr}%の収益を得られる場合があります。`,
  // Has to be called, like liquidity_answer_7, while answers 1, 2, 4, 5 and 6 are plain strings.
  // Code that goes through the questions must handle both kinds.
  liquidity_answer_3: () => (
    <VText>
      <VText bold>Vantorixリクイディティ</VText> では、プールに流動性を提供すると、
      <VText bold>スワップ手数料から収入を得られます</VText>
      。各プールには二つのトークンがあります。二種類のコインか、コインと通貨（VND/NGN/MYR/INR/…）の組み合わせです。取引所で最良の価格を実現し、大口の売買による価格のずれを小さくすることが目的です。
    </VText>
  ),
  // The loss is measured against holding the coins: if they would now be worth 500 in the wallet
  // and 400 comes out of the pool, the loss is 100 even if only 200 was put in. The line breaks
  // between the paragraphs are written as string expressions because JSX discards the ones in the
  // source.
  liquidity_answer_7: () => (
    <VText>
      <P>
        インパーマネントロスは、流動性を提供するときのリスクです。プールに入れている間に二つのコインの交換レートが変わると、引き出す額の価値が、コインをウォレットに持ち続けた場合より少なくなることがあります。コイン自体が値下がりした場合は、その分も損失になります。
      </P>
      {'\n'}
      {'\n'}
      <P>
        プールから得る取引手数料で損失を補い、利益が残ることもありますが、誰にも約束はできません。戻る額が、入れた額より少なくなることがあります。
      </P>
    </VText>
  ),
};
