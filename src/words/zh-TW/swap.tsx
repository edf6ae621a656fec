/*
 * Supplies the Traditional Chinese wording for swapping coins, following orders and putting coins
 * into liquidity pools. Callers pass amounts, prices and percentages that are already computed and
 * formatted, and each function only sets them into Chinese word order, as a string for Values or
 * as markup for Nodes. Whether a unit or percent sign belongs to the value or to the sentence
 * differs from key to key, so the template has to be read before a call is written. Two terms run
 * through the legends, fee notes and confirmations, 以市價兌換 for a swap at the market price and
 * 以您的價格兌換 for one at the user's own price; renaming either means changing it throughout.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, P, VText } from '@/ui/markup';
import type { swap as english } from '../en/swap';

/**
 * Some keys hold the same words, such as swap_fee_info and destination_fee_amount, yet stay
 * separate entries, so rewording one leaves the other as it was. In swap_confirm_message the
 * non-breaking spaces keep an amount from being parted from its coin at a line end.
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
      用{' '}
      <VText bold>
        <VText color="primary">{sourceAmount}</VText>&nbsp;{sourceCoin}
      </VText>
      &nbsp;兌換{' '}
      <VText bold>
        <VText color="primary">{destinationAmount}</VText>&nbsp;{destinationCoin}
      </VText>
      ？
    </VText>
  ),
  // The sentence names what is given first and what is received second, the reverse of the
  // parameter list; arguments go by name, so this is harmless. Both values must include their
  // coin: "5,000 USDT" and "0.1 BTC" read as "用 5,000 USDT 兌換 0.1 BTC".
  you_swap_coin: ({
    formattedDestinationAmount,
    formattedSourceAmount,
  }: Values<'formattedDestinationAmount' | 'formattedSourceAmount'>) =>
    `您正在用 ${formattedSourceAmount} 兌換 ${formattedDestinationAmount}`,
  // The price is labelled source/destination, meaning source coins per one destination coin. For
  // example, 5,000 USDT at 50,000 USDT/BTC buys 0.1 BTC. Nothing is calculated here, so the caller
  // has to pass a price and two amounts that agree. Amounts and currencies are separate values
  // because only the amounts are bold.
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
      <VText bold>{source_coin_amount}</VText> {source_coin_currency} 的儲值已完成，用來以 {price}{' '}
      {source_coin_currency}/{destination_coin_currency} 的價格買入 <VText bold>{destination_coin_amount}</VText>{' '}
      {destination_coin_currency}。
    </VText>
  ),
  // Uses the same source/destination order for the price as expected_price_message. The new price
  // and the new amount stand side by side as one offer, so they need to come from the same quote.
  new_destination_coin_amount_warning: ({
    destination_coin_currency,
    new_destination_coin_amount,
    new_price,
    source_coin_currency,
  }: Nodes<'destination_coin_currency' | 'new_destination_coin_amount' | 'new_price' | 'source_coin_currency'>) => (
    <VText>
      現價為 <VText bold>{new_price}</VText> {source_coin_currency}/{destination_coin_currency}。如果繼續，您將得到{' '}
      <VText bold>{new_destination_coin_amount}</VText> {destination_coin_currency}。
    </VText>
  ),
  // The percent sign must come with the value, since the sentence adds none: pass "1.5%", not 1.5.
  // The swap_above_market text further down works the other way round.
  limit_order_price_warning: ({ formattedPercentage }: Values<'formattedPercentage'>) =>
    `您的價格比市價差 ${formattedPercentage}。`,
  // Being a maker is defined per part of an order, not per person. If an order for 10 coins at the
  // user's own price fills 4 at once, those 4 fall under the taker legend and the 6 left waiting
  // fall under this one.
  maker_swap_legend: () => (
    <VText>
      <VText bold>掛單方</VText>
      ：以優於市場的價格送出「以您的價格兌換」訂單的人，賣得更高或買得更低。指訂單中沒有立即成交的部分。
    </VText>
  ),
  // Counterpart of maker_swap_legend, covering the part that fills at once. A user's own price
  // leads here when it is worse than the market and to the maker side when it is better, so the
  // two definitions have to be edited together.
  taker_swap_legend: () => (
    <VText>
      <VText bold>吃單方</VText>
      ：送出「以市價兌換」訂單，或以差於市場的價格送出「以您的價格兌換」訂單的人。指訂單中立即成交的部分。
    </VText>
  ),
  // Both bounds bring their own percent sign, as in "0.1%" and "0.5%". The example is a finished
  // phrase that must not end in a full stop, because the sentence adds one.
  market_swap_fee_note: ({
    lowerBoundFeePercentage,
    pairFeeExample,
    upperBoundFeePercentage,
  }: Nodes<'lowerBoundFeePercentage' | 'pairFeeExample' | 'upperBoundFeePercentage'>) => (
    <VText>
      使用<VText bold>以市價兌換</VText>時，手續費為 {lowerBoundFeePercentage} 至 {upperBoundFeePercentage}
      ，因交易對而異。例如：{pairFeeExample}。
    </VText>
  ),
  // Takes the same three values as market_swap_fee_note but speaks of swaps at the user's own
  // price, so the bounds passed must be those of that kind. Mixing them up would still compile.
  limit_swap_fee_note: ({
    lowerBoundFeePercentage,
    pairFeeExample,
    upperBoundFeePercentage,
  }: Nodes<'lowerBoundFeePercentage' | 'pairFeeExample' | 'upperBoundFeePercentage'>) => (
    <VText>
      使用<VText bold>以您的價格兌換</VText>時，手續費為 {lowerBoundFeePercentage} 至 {upperBoundFeePercentage}
      ，因交易對而異。例如：{pairFeeExample}。
    </VText>
  ),
  // The link target is written into the sentence as a path without a host. If that post moves, the
  // path has to be changed here too.
  swap_fee_note: () => (
    <VText>
      兌換透過 <ExternalLink href="/post/24465-vantorix-launches-vantorix-liquidity">Vantorix Liquidity</ExternalLink>{' '}
      進行。確認之前，您就能看到手續費。
    </VText>
  ),
  // Here the fee varies by liquidity pool, not by trading pair, so the example must name a pool.
  // The full stop on its own line still sits directly after the example, because JSX drops line
  // breaks and indentation around text.
  swap_fee_note1: ({
    lowerLimitFee,
    poolFeeExample,
    upperLimitFee,
  }: Nodes<'lowerLimitFee' | 'poolFeeExample' | 'upperLimitFee'>) => (
    <VText>
      <VText bold>以市價兌換</VText>的手續費：{lowerLimitFee} 至 {upperLimitFee}，因流動性池而異。例如：{poolFeeExample}
      。
    </VText>
  ),

  // The form
  order_type_market_price: '市價',
  order_type_your_price: '您的價格',
  swap_market_price_label: '市價',
  swap_price_for_amount: '此數量的價格',
  more_information: '更多詳情',
  swap_fee_info: '手續費',
  swap_route: '路徑',
  destination_amount_notice: '這是估算：兌換完成之前，價格可能變動。',
  price_excluded_fee: '此價格不含手續費。',
  price_include_fee_display: '含手續費的價格',
  your_max_slippage: '允許的價格變動',
  min_received_amount: '您至少得到',
  slippage_tolerance_required: '請輸入允許的價格變動。',
  slippage_tolerance_invalid: '請輸入大於 0、不超過 50 的百分比。',
  slippage_tolerance_warning_fail: '您的兌換可能失敗：價格變動常常超過此值。',
  slippage_tolerance_warning_frontrun: '您得到的價格可能比現在看到的差很多。',
  agree_to_swap_with_worse_price: '我接受這個較差的價格',
  pair_not_supported_title: '此交易對不可用',
  pair_not_supported_introduction: '目前無法兌換這兩種幣。請選擇其他幣別。',
  swap_confirm_at_once: '市價優於您的價格，所以您的兌換應會立即以您的價格完成。',
  swap_confirm_at_market: '市價與您的價格相同，所以您的兌換應會立即完成。',
  swap_confirm_with_your_price: '您的兌換會等到市場達到您的價格。',
  swap_order_being_processed: '您的兌換已送出，但尚未完成。',
  chart_view_fullscreen: '全螢幕',
  forum_all_tab: '全部',
  top_coins: '熱門幣別',
  fiat_currencies: '貨幣',
  qbs_voucher_cash_back: '現金回饋',
  qbs_voucher_does_not_enough_minimun_volume: '這筆兌換金額太小，不能使用您的優惠券。',
  voucher: '優惠券',
  voucher_choose: '選擇優惠券',
  voucher_use: '使用',
  voucher_leave: '不使用',
  // The first value is the smallest swap the voucher accepts and the second caps the cash back.
  // With "100 USDT" and "5 USDT" it reads "100 USDT 起，最多返 5 USDT"; swapping them would still look
  // plausible.
  voucher_terms: ({ least, most }: Values<'least' | 'most'>) => `${least} 起，最多返 ${most}`,
  voucher_until: ({ time }: Values<'time'>) => `有效期至 ${time}`,
  swap_page_note: '把一種幣換成另一種，可用市價，也可用您的價格。',
  swap_price_chart: '價格走勢',
  swap_choose_coin: '選擇幣別',
  swap_kinds_explained: '市價：您的兌換會立即完成。您的價格：兌換會等到市場達到您指定的價格。',
  swap_chart_time: '時間範圍',
  day: '日',
  week: '週',
  month: '月',
  year: '年',
  swap_slippage_explained:
    '兌換進行期間，價格會變動。如果價格變差的幅度超過此值，兌換會停止，尚未兌換的部分留在您的錢包裡。',
  // The coin is named alone for the balance that falls short, while amount is the suggested
  // deposit and needs its own unit: coin "USDT" with amount "20 USDT".
  swap_deposit_first: ({ amount, coin }: Values<'amount' | 'coin'>) =>
    `您的 ${coin} 可用餘額不足以進行這筆兌換。先儲值 ${amount}？`,
  swap_from: '從',
  swap_other_coin: '選擇其他幣別',
  swap_you_have: ({ amount }: Values<'amount'>) => `可用：${amount}`,
  // Expects the shortfall, not the total. With 80 USDT available for a 100 USDT swap, the value is
  // "20 USDT".
  swap_you_lack: ({ amount }: Values<'amount'>) => `您還差 ${amount}。可以在下一步儲值。`,
  swap_turn_round: '反過來兌換',
  swap_about_fee_included: '估算，含手續費',
  swap_before_fee: '未扣手續費',
  swap_own_price: '您的價格',
  swap_use_market_price: '使用市價',
  // The percentage comes bare and the price comes with its currency: 2 and "50,000 USDT" give "比市價
  // 50,000 USDT 高 2%".
  swap_above_market: ({ percentage, price }: Values<'percentage' | 'price'>) => `比市價 ${price} 高 ${percentage}%`,
  // The word 低 already gives the direction, so pass 2 and not -2 for a price two percent under the
  // market.
  swap_below_market: ({ percentage, price }: Values<'percentage' | 'price'>) => `比市價 ${price} 低 ${percentage}%`,
  // Covers a price equal to the market, where either neighbouring text would speak of a 0%
  // difference.
  swap_at_market: ({ price }: Values<'price'>) => `與市價 ${price} 相同`,
  swap_fee_inside: '手續費，已包含',
  swap_price_may_move: '價格仍可能變動',
  swap_change_slippage: '變更允許的價格變動',
  swap_best_way: ({ amount }: Values<'amount'>) => `您 ${amount} 的最佳路徑`,
  swap_no_price: '目前沒有此數量的價格。請換個數量。',
  swap_least: ({ amount }: Values<'amount'>) => `最少兌換 ${amount}。`,
  // The wording is inclusive, "this amount or less", so the value has to be an amount that can
  // itself be swapped at present.
  swap_most: ({ amount }: Values<'amount'>) => `目前沒有人接受這麼多。請試試 ${amount} 或更少。`,
  swap_old_price: '沒有收到新價格，最後的價格已經過時。連線恢復後，我們會顯示新價格。',
  swap_check: '核對您的兌換',
  swap_check_order: '核對您的訂單',
  swap_get_about: '您約得',
  swap_given_for: ({ amount }: Values<'amount'>) => `您支付 ${amount}`,
  swap_now: ({ amount }: Values<'amount'>) => `兌換 ${amount}`,
  swap_price: '價格',
  // The coin is the one being given, since it is the unswapped rest that stays in the wallet. The
  // percentage comes bare, so 0.5 reads "0.5%". This makes the same promise as
  // swap_slippage_explained, and the two need to stay in agreement.
  swap_keeps_coins: ({ coin, percentage }: Values<'coin' | 'percentage'>) =>
    `如果價格變差超過 ${percentage}%，兌換會停止。尚未兌換的 ${coin} 會留在您的錢包裡。`,
  // For a price the market has not reached: the given coin is locked from the start, until the
  // price is met or the order is cancelled.
  swap_stays_locked: ({ coin }: Values<'coin'>) =>
    `您的 ${coin} 會一直鎖定，直到市場達到您的價格。您可以隨時取消訂單。`,
  // The conditional form of swap_stays_locked: locking happens only if the price moves away before
  // the swap completes.
  swap_locked_if_price_moves: ({ coin }: Values<'coin'>) =>
    `如果價格先變動，您的 ${coin} 會一直鎖定，直到價格回來。您可以隨時取消訂單。`,
  swap_show_order: '送出後顯示訂單',
  // The sentence already says 約 (about), so the new amount is passed without a mark of its own for
  // an estimate.
  swap_price_moved: ({ amount }: Values<'amount'>) => `價格已變動。您現在約得 ${amount}。`,
  swap_take_new_price: '核對新數量',

  // Orders
  type: '類型',
  amount_to_be_paid: '您支付',
  received_amount: '您得到',
  destination_amount_after_fee: '扣除手續費後您得到',
  destination_fee_amount: '手續費',
  executed_price: '價格',
  matched: '已成交',
  start_time: '送出時間',
  executed_time: '完成時間',
  changed: '變動',
  amount_changed_explanation: '如果現在換回來，您會賺或虧多少。',
  swap_back_now: '現在換回來',
  swap_open_orders: '進行中的訂單',
  swap_stop_order_confirm: '取消此訂單？尚未兌換的部分會退回您的錢包。',
  swap_keep_order: '保留訂單',
  // Unlike swap_you_lack, this takes the full amount needed to swap back. The second sentence then
  // asks only for the missing part, so passing the shortfall would understate what is needed.
  swap_back_deposit_first: ({ amount }: Values<'amount'>) =>
    `要換回來，您的錢包需要有 ${amount} 可用。請先儲值不足的部分。`,
  swap_limit_estimate_explanation: '以您的價格，扣除手續費後您得到的數量。',
  swap_order_usual_time: '通常一分鐘內完成。',
  swap_order_rest_waits: '一部分已兌換。其餘會等到市場達到您的價格。',
  // Names the received coin, now in the wallet. When that coin goes into a pool position instead,
  // swap_order_in_pool_note is the matching text.
  swap_order_filled_note: ({ coin }: Values<'coin'>) => `${coin} 已轉入您的錢包。`,
  swap_order_in_pool_note: ({ coin }: Values<'coin'>) => `這筆 ${coin} 用於您的倉位。`,
  swap_order_see_position: '查看您的倉位',
  swap_order_not_done: ({ amount }: Values<'amount'>) => `您兌換 ${amount} 沒有成功。`,
  // For an order that ended with only part swapped; swap_order_not_done covers no success at all.
  // The amount needs its coin, because the sentence names none.
  swap_order_partly_done: ({ amount }: Values<'amount'>) => `您兌換 ${amount}，只成功了一部分。`,
  // Here the coin is the one that was given, the opposite of swap_order_filled_note: swapping USDT
  // to BTC, the unswapped rest comes back as USDT.
  swap_order_returned_note: ({ coin }: Values<'coin'>) => `沒有兌換的 ${coin} 已退回您的錢包。`,
  swap_order_you_got: '您得到了',
  swap_order_you_get_about: '您將約得',
  swap_order_step_placed: '訂單已送出',
  swap_order_step_price: '等待您的價格',
  swap_order_step_swapping: '兌換中',
  swap_order_step_got: ({ coin }: Values<'coin'>) => `您得到 ${coin}`,
  swap_order_may_leave: '您可以離開此頁面。兌換會繼續進行。',
  close_order: '取消訂單',
  swap_detail_show_more: '展開',
  swap_detail_show_less: '收起',
  swap_history_open_at: '送出時間',
  swap_history_close_at: '完成時間',
  swap_history_opening: '進行中',
  swap_history_closed: '已結束',
  swap_history_followed: '已追蹤',
  swap_history_all_pairs: '全部交易對',
  swap_history_search_pair: '選擇交易對',
  status_placing: '送出中',
  status_executing: '進行中',
  status_filled: '已完成',
  status_stopping: '取消中',

  // Pools
  all_pools: '全部流動性池',
  pool: '流動性池',
  // The value carries its percent sign, so "0.3%" gives "0.3% 手續費".
  pool_fee: ({ fee }: Values<'fee'>) => `${fee} 手續費`,
  pool_liquidity: '池中資產',
  pool_volume: '24 小時交易量',
  pool_price_now: '現價',
  pool_price_lowest: '最低價',
  pool_price_highest: '最高價',
  pool_price_range: '價格區間',
  pool_usual_range: '使用常用區間',
  // The pair tells the reader in which direction the range is quoted. It must match the order used
  // for the lowest and highest price, or a bound such as 50,000 would be read the wrong way round.
  pool_range_note: ({ pair }: Values<'pair'>) => `以 ${pair} 計。價格在此區間內時，您賺取手續費。`,
  pool_range_backwards: '最高價必須高於最低價。',
  pool_choose_coin: '選擇幣別',
  pool_not_enough: ({ coin }: Values<'coin'>) => `您的 ${coin} 可用餘額不足。`,
  pool_no_price: '目前無法兌換此數量的一部分。請輸入其他數量，或同時新增兩種幣。',
  pool_leaves_wallet: '從您的錢包轉出',
  pool_swapped_first: '先行兌換',
  pool_rest_returns: '如果開始之前價格變動，流動性池不需要的部分會退回您的錢包。',
  amm_positions_open: '進行中',
  amm_positions_closed: '已關閉',
  amm_positions_log_in: '登入後查看您在流動性池中的資產。',
  amm_position_in_pool: '在流動性池中',
  amm_position_earned: '已賺手續費',
  amm_position_returned: '已退回您的錢包',
  amm_position_opened: '開啟時間',
  amm_position_closed: '關閉時間',
  amm_position_ref: '編號',
  amm_position_remove: '取出',
  amm_position_harvest: '領取手續費',
  apr: '年化報酬率（APR）',
  account_balance: '可用',
  add_liquidity_successfully: '您的幣正在進入流動性池。',
  amm_position_awaiting: '等待中',
  amm_position_starting: '開啟中',
  amm_position_started: '賺取中',
  amm_position_inactive: '未賺取',
  amm_position_stopping: '關閉中',
  amm_position_verifying: '核對中',
  amm_position_stopped: '已關閉',
  amm_position_aborted: '未開啟',
  amm_position_remove_confirm: '從此倉位取出您的全部幣？',
  amm_position_harvest_confirm: '領取您賺到的手續費？',
  you_will_receive: '您將約得',
  detailed: '了解更多',
  liquidity_question_1: '流動性池是什麼？',
  liquidity_answer_1: '由很多人一起放入兩種幣的資金池。兌換的人從中取出一種幣，放入另一種，並支付手續費。',
  liquidity_question_2: '如何用它賺錢？',
  liquidity_answer_2: '池中的每筆兌換都要付手續費。凡是價格區間包含目前價格的人，一起分得手續費。',
  liquidity_question_3: 'Vantorix Liquidity 是什麼？',
  liquidity_question_4: '價格區間是什麼？',
  liquidity_answer_4: '您的幣參與兌換的價格範圍。區間較窄時，價格在區間內賺得更多，離開區間後則沒有收入。',
  liquidity_question_5: '什麼時候可以取出我的幣？',
  liquidity_answer_5: '隨時可以。您會取回兩種幣中您的份額，以及賺到的手續費。它的價值可能低於您投入的。',
  liquidity_question_6: 'APR 是什麼意思？',
  liquidity_answer_6: '以流動性池最近幾天的手續費推算，一年會有多少。它一直在變動，不是承諾。',
  liquidity_question_7: '無常損失是什麼？',
  // No currency is added after the value despite the parameter's name, so it has to arrive with
  // its mark, such as "$1,200".
  you_are_providing_liquidity_to_pool: ({
    pool_name,
    position_value_usd,
  }: Nodes<'pool_name' | 'position_value_usd'>) => (
    <VText>
      <VText>
        您正在向 {pool_name} 流動性池提供 {position_value_usd} 的流動性。
      </VText>
    </VText>
  ),
  // This and the next four titles take the same pool name, so the position's state decides only
  // which key is used, not how it is called.
  started_position_title: ({ pool_name }: Values<'pool_name'>) => `您在 ${pool_name} 的倉位已開啟`,
  processing_position_title: ({ pool_name }: Values<'pool_name'>) => `正在開啟您在 ${pool_name} 的倉位`,
  stopping_position_title: ({ pool_name }: Values<'pool_name'>) => `正在關閉您在 ${pool_name} 的倉位`,
  stopped_position_title: ({ pool_name }: Values<'pool_name'>) => `您在 ${pool_name} 的倉位已關閉`,
  // Means the position never opened, matching 未開啟 in amm_position_aborted. A position that opened
  // and later ended uses stopped_position_title instead.
  aborted_position_title: ({ pool_name }: Values<'pool_name'>) => `您在 ${pool_name} 的倉位開啟失敗`,
  // The sentence adds the percent sign and says "per year", so pass the yearly rate as a bare
  // number: 5 for 5%.
  dual_bonus_info: ({ bonus_apr }: Values<'bonus_apr'>) => `活動期間，您每年可額外賺取 ${bonus_apr}%。`,
  // Answers liquidity_question_3, which stands with the plain strings above; the number in the key
  // links them, not their position. The currencies in brackets are examples fixed in the text.
  liquidity_answer_3: () => (
    <VText>
      <VText bold>Vantorix Liquidity</VText> 讓您把幣放入流動性池，<VText bold>賺取被動收入</VText>
      。每個池有兩種代幣：兩種幣，或一種幣和一種貨幣（VND/NGN/MYR/INR/…）。目的是提供平台上最好的價格，並在大額買賣時減少滑價。
    </VText>
  ),
  // JSX discards line breaks in the source, so the gap between the paragraphs is written out as
  // two newline strings. As an example of the loss, put 1 A and 100 B into a full-range
  // constant-product pool at 100 B per A. At 400 B per A the share holds 0.5 A and 200 B, worth
  // 400 B, while keeping the coins would give 500 B. The closing sentences promise no profit, in
  // line with liquidity_answer_5.
  liquidity_answer_7: () => (
    <VText>
      <P>
        無常損失是您提供流動性時承擔的風險。如果兩種幣在池中時匯率變動，您取出的價值可能低於一直放在錢包裡的價值。如果幣本身跌價，您也會承擔這部分損失。
      </P>
      {'\n'}
      {'\n'}
      <P>您從流動性池賺取的交易手續費可能彌補損失，並仍有獲利，但沒有人能保證。您拿回的可能少於投入的。</P>
    </VText>
  ),
};
