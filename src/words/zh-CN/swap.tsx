/*
 * Supplies the Simplified Chinese wording for the whole course of a swap: entering amounts,
 * checking the price, following the order, and providing liquidity to pools. Short labels are
 * strings, templates with Values return strings, and sentences with bold parts or links are
 * functions returning markup. The texts calculate nothing, so amounts, prices and percentages must
 * agree with one another before they arrive. Whether a percent sign is added differs between
 * entries, as does whether an amount means a total or a shortfall; both need checking before an
 * entry is reused.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, P, VText } from '@/ui/markup';
import type { swap as english } from '../en/swap';

/**
 * In the confirmation question, non-breaking spaces tie each amount to its coin so that a line
 * cannot end between them. The ordinary spaces written as expressions survive the source line
 * breaks, which JSX would otherwise swallow.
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
      &nbsp;兑换{' '}
      <VText bold>
        <VText color="primary">{destinationAmount}</VText>&nbsp;{destinationCoin}
      </VText>
      ？
    </VText>
  ),
  // The sentence names the source first and the destination second, the reverse of the order in
  // the input list. Both values bring their coin, since the text adds none.
  you_swap_coin: ({
    formattedDestinationAmount,
    formattedSourceAmount,
  }: Values<'formattedDestinationAmount' | 'formattedSourceAmount'>) =>
    `您正在用 ${formattedSourceAmount} 兑换 ${formattedDestinationAmount}`,
  // The price is quoted as source per destination. For 3000 USDT at 1500 USDT/ETH the amount
  // bought is 2 ETH; the three figures are passed separately, so they must come from the same
  // calculation.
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
      <VText bold>{source_coin_amount}</VText> {source_coin_currency} 的充值已完成，用于按 {price}{' '}
      {source_coin_currency}/{destination_coin_currency} 的价格买入 <VText bold>{destination_coin_amount}</VText>{' '}
      {destination_coin_currency}。
    </VText>
  ),
  // Price and amount change together: 3000 USDT buys 2 ETH at 1500 but 1.875 ETH at 1600. Passing
  // a new price with the old amount would tell the reader something untrue before continuing.
  new_destination_coin_amount_warning: ({
    destination_coin_currency,
    new_destination_coin_amount,
    new_price,
    source_coin_currency,
  }: Nodes<'destination_coin_currency' | 'new_destination_coin_amount' | 'new_price' | 'source_coin_currency'>) => (
    <VText>
      现价为 <VText bold>{new_price}</VText> {source_coin_currency}/{destination_coin_currency}。如果继续，您将得到{' '}
      <VText bold>{new_destination_coin_amount}</VText> {destination_coin_currency}。
    </VText>
  ),
  // The value is already formatted and brings its own percent sign, unlike the percentage inputs
  // further down. The sentence says the reader's price is worse, so the figure is a size without a
  // minus.
  limit_order_price_warning: ({ formattedPercentage }: Values<'formattedPercentage'>) =>
    `您的价格比市场价差 ${formattedPercentage}。`,
  // Maker describes a part of an order and not a kind of person: the part that did not fill at
  // once.
  maker_swap_legend: () => (
    <VText>
      <VText bold>挂单方</VText>:
      以优于市场的价格提交“按您的价格兑换”订单的人，卖得更高或买得更低。指订单中没有立即成交的部分。
    </VText>
  ),
  // The counterpart to the maker text. If an order at the reader's price for 10 coins fills 4 at
  // once, those 4 count as taker and the waiting 6 as maker.
  taker_swap_legend: () => (
    <VText>
      <VText bold>吃单方</VText>
      ：提交“按市场价兑换”订单，或以差于市场的价格提交“按您的价格兑换”订单的人。指订单中立即成交的部分。
    </VText>
  ),
  // The two bounds are shown as given, so they carry their percent signs. The range varies by coin
  // pair, and the example should name a pair with its fee.
  market_swap_fee_note: ({
    lowerBoundFeePercentage,
    pairFeeExample,
    upperBoundFeePercentage,
  }: Nodes<'lowerBoundFeePercentage' | 'pairFeeExample' | 'upperBoundFeePercentage'>) => (
    <VText>
      使用<VText bold>按市场价兑换</VText>时，手续费为 {lowerBoundFeePercentage} 至 {upperBoundFeePercentage}
      ，因币对而异。例如：{pairFeeExample}。
    </VText>
  ),
  // Has the same inputs as the market note, but its bounds must be those for orders at the
  // reader's own price. Only the bold name tells the two notes apart on screen.
  limit_swap_fee_note: ({
    lowerBoundFeePercentage,
    pairFeeExample,
    upperBoundFeePercentage,
  }: Nodes<'lowerBoundFeePercentage' | 'pairFeeExample' | 'upperBoundFeePercentage'>) => (
    <VText>
      使用<VText bold>按您的价格兑换</VText>时，手续费为 {lowerBoundFeePercentage} 至 {upperBoundFeePercentage}
      ，因币对而异。例如：{pairFeeExample}。
    </VText>
  ),
  // States no rate, which is why it needs no inputs; it refers the reader to the fee shown before
  // confirming.
  swap_fee_note: () => (
    <VText>
      兑换通过 <ExternalLink href="/post/24465-vantorix-launches-vantorix-liquidity">Vantorix Liquidity</ExternalLink>{' '}
      进行。确认之前，您就能看到手续费。
    </VText>
  ),
  // Here the range varies by liquidity pool, not by coin pair, so the example should be a pool's
  // fee.
  swap_fee_note1: ({
    lowerLimitFee,
    poolFeeExample,
    upperLimitFee,
  }: Nodes<'lowerLimitFee' | 'poolFeeExample' | 'upperLimitFee'>) => (
    <VText>
      <VText bold>按市场价兑换</VText>的手续费：{lowerLimitFee} 至 {upperLimitFee}，因流动性池而异。例如：
      {poolFeeExample}。
    </VText>
  ),

  // The form
  order_type_market_price: '按市场价',
  order_type_your_price: '按您的价格',
  swap_market_price_label: '市场价',
  swap_price_for_amount: '此数量的价格',
  more_information: '更多详情',
  swap_fee_info: '手续费',
  swap_route: '路径',
  destination_amount_notice: '这是估算：兑换完成之前，价格可能变动。',
  price_excluded_fee: '此价格不含手续费。',
  price_include_fee_display: '含手续费的价格',
  your_max_slippage: '允许的价格变动',
  min_received_amount: '您至少得到',
  slippage_tolerance_required: '请输入允许的价格变动。',
  slippage_tolerance_invalid: '请输入大于 0、不超过 50 的百分比。',
  slippage_tolerance_warning_fail: '您的兑换可能失败：价格变动常常超过此值。',
  slippage_tolerance_warning_frontrun: '您得到的价格可能比现在看到的差很多。',
  agree_to_swap_with_worse_price: '我接受这个较差的价格',
  pair_not_supported_title: '此币对不可用',
  pair_not_supported_introduction: '目前无法兑换这两种币。请选择其他币种。',
  swap_confirm_at_once: '市场价优于您的价格，所以您的兑换应会立即按您的价格完成。',
  swap_confirm_at_market: '市场价与您的价格相同，所以您的兑换应会立即完成。',
  swap_confirm_with_your_price: '您的兑换会等到市场达到您的价格。',
  swap_order_being_processed: '您的兑换已提交，但尚未完成。',
  chart_view_fullscreen: '全屏',
  forum_all_tab: '全部',
  top_coins: '热门币种',
  fiat_currencies: '货币',
  qbs_voucher_cash_back: '返现',
  qbs_voucher_does_not_enough_minimun_volume: '这笔兑换金额太小，不能使用您的优惠券。',
  voucher: '优惠券',
  voucher_choose: '选择优惠券',
  voucher_use: '使用',
  voucher_leave: '不使用',
  // Least is the smallest swap the voucher accepts and most is the cap on what it returns; both
  // bring their unit.
  voucher_terms: ({ least, most }: Values<'least' | 'most'>) => `${least} 起，最多返 ${most}`,
  voucher_until: ({ time }: Values<'time'>) => `有效期至 ${time}`,
  swap_page_note: '把一种币换成另一种，按市场价，或按您的价格。',
  swap_price_chart: '价格走势',
  swap_choose_coin: '选择币种',
  swap_kinds_explained: '按市场价：您的兑换会立即完成。按您的价格：兑换会等到市场达到您指定的价格。',
  swap_chart_time: '时间范围',
  day: '日',
  week: '周',
  month: '月',
  year: '年',
  swap_slippage_explained:
    '兑换进行期间，价格会变动。如果价格变差的幅度超过此值，兑换会停止，尚未兑换的部分留在您的钱包里。',
  // The amount is the deposit being suggested, not the size of the swap. With 60 USDT available
  // for a swap of 100, it would be "40 USDT".
  swap_deposit_first: ({ amount, coin }: Values<'amount' | 'coin'>) =>
    `您的 ${coin} 可用余额不足以进行这笔兑换。先充值 ${amount}？`,
  swap_from: '从',
  swap_other_coin: '选择其他币种',
  swap_you_have: ({ amount }: Values<'amount'>) => `可用：${amount}`,
  // Also a shortfall, so it makes sense for a value above zero.
  swap_you_lack: ({ amount }: Values<'amount'>) => `您还差 ${amount}。可以在下一步充值。`,
  swap_turn_round: '反过来兑换',
  swap_about_fee_included: '估算，含手续费',
  swap_before_fee: '未扣手续费',
  swap_own_price: '您的价格',
  swap_use_market_price: '使用市场价',
  // The direction is in the word 高, so the percentage is a positive size. A price of 105 against a
  // market price of 100 gives 5.
  swap_above_market: ({ percentage, price }: Values<'percentage' | 'price'>) => `比市场价 ${price} 高 ${percentage}%`,
  // The mirror case with 低: 95 against 100 is passed as 5, since -5 would read as a double
  // negative.
  swap_below_market: ({ percentage, price }: Values<'percentage' | 'price'>) => `比市场价 ${price} 低 ${percentage}%`,
  // Equality has its own wording, which avoids a line saying 0% above or below.
  swap_at_market: ({ price }: Values<'price'>) => `与市场价 ${price} 相同`,
  swap_fee_inside: '手续费，已包含',
  swap_price_may_move: '价格仍可能变动',
  swap_change_slippage: '更改允许的价格变动',
  swap_best_way: ({ amount }: Values<'amount'>) => `您 ${amount} 的最佳路径`,
  swap_no_price: '目前没有此数量的价格。请换个数量。',
  swap_least: ({ amount }: Values<'amount'>) => `最少兑换 ${amount}。`,
  // The amount is the largest that can be taken now, because the text advises trying it or less.
  // The entry before it gives the opposite limit, the smallest swap.
  swap_most: ({ amount }: Values<'amount'>) => `目前没有人接受这么多。请试试 ${amount} 或更少。`,
  swap_old_price: '没有收到新价格，最后的价格已经过时。连接恢复后，我们会显示新价格。',
  swap_check: '核对您的兑换',
  swap_check_order: '核对您的订单',
  swap_get_about: '您约得',
  swap_given_for: ({ amount }: Values<'amount'>) => `您支付 ${amount}`,
  swap_now: ({ amount }: Values<'amount'>) => `兑换 ${amount}`,
  swap_price: '价格',
  // The percentage is the allowed price movement and gets its sign here. A stop does not undo what
  // was swapped: if 30 of 100 coins have gone through, the other 70 stay in the wallet.
  swap_keeps_coins: ({ coin, percentage }: Values<'coin' | 'percentage'>) =>
    `如果价格变差超过 ${percentage}%，兑换会停止。尚未兑换的 ${coin} 会留在您的钱包里。`,
  // For an order that waits at the reader's price, so the coin named is the one being paid, which
  // stays locked until the price is reached or the order is cancelled.
  swap_stays_locked: ({ coin }: Values<'coin'>) =>
    `您的 ${coin} 会一直锁定，直到市场达到您的价格。您可以随时取消订单。`,
  // For an order expected to fill at once: the lock is described as a possibility, if the price
  // moves away first.
  swap_locked_if_price_moves: ({ coin }: Values<'coin'>) =>
    `如果价格先变动，您的 ${coin} 会一直锁定，直到价格回来。您可以随时取消订单。`,
  swap_show_order: '提交后显示订单',
  // The amount is the new estimate, not the difference from the old one.
  swap_price_moved: ({ amount }: Values<'amount'>) => `价格已变动。您现在约得 ${amount}。`,
  swap_take_new_price: '核对新数量',

  // Orders
  type: '类型',
  amount_to_be_paid: '您支付',
  received_amount: '您得到',
  destination_amount_after_fee: '扣除手续费后您得到',
  destination_fee_amount: '手续费',
  executed_price: '价格',
  matched: '已成交',
  start_time: '提交时间',
  executed_time: '完成时间',
  changed: '变动',
  amount_changed_explanation: '如果现在换回来，您会赚或亏多少。',
  swap_back_now: '现在换回来',
  swap_open_orders: '进行中的订单',
  swap_stop_order_confirm: '取消此订单？尚未兑换的部分会退回您的钱包。',
  swap_keep_order: '保留订单',
  // Unlike the deposit hint in the form, this amount is the whole sum needed in the wallet, and
  // the reader is told to top up what is missing. Passing the shortfall would understate the need.
  swap_back_deposit_first: ({ amount }: Values<'amount'>) =>
    `要换回来，您的钱包需要有 ${amount} 可用。请先充值不足的部分。`,
  swap_limit_estimate_explanation: '按您的价格，扣除手续费后您得到的数量。',
  swap_order_usual_time: '通常一分钟内完成。',
  swap_order_rest_waits: '一部分已兑换。其余会等到市场达到您的价格。',
  // For an ordinary swap whose result goes to the wallet.
  swap_order_filled_note: ({ coin }: Values<'coin'>) => `${coin} 已转入您的钱包。`,
  // For a swap made as part of opening a position: the coin goes into that position, so the wallet
  // wording above would be wrong.
  swap_order_in_pool_note: ({ coin }: Values<'coin'>) => `这笔 ${coin} 用于您的仓位。`,
  swap_order_see_position: '查看您的仓位',
  swap_order_not_done: ({ amount }: Values<'amount'>) => `您兑换 ${amount} 没有成功。`,
  // For an order that filled in part; the entry before it covers a swap that did not succeed. Both
  // take the amount the reader set out to swap.
  swap_order_partly_done: ({ amount }: Values<'amount'>) => `您兑换 ${amount}，只成功了一部分。`,
  // The coin here is the one being paid, because what comes back is the part that was not swapped.
  swap_order_returned_note: ({ coin }: Values<'coin'>) => `没有兑换的 ${coin} 已退回您的钱包。`,
  swap_order_you_got: '您得到了',
  swap_order_you_get_about: '您将约得',
  swap_order_step_placed: '订单已提交',
  swap_order_step_price: '等待您的价格',
  swap_order_step_swapping: '兑换中',
  swap_order_step_got: ({ coin }: Values<'coin'>) => `您得到 ${coin}`,
  swap_order_may_leave: '您可以离开此页面。兑换会继续进行。',
  close_order: '取消订单',
  swap_detail_show_more: '展开',
  swap_detail_show_less: '收起',
  swap_history_open_at: '提交时间',
  swap_history_close_at: '完成时间',
  swap_history_opening: '进行中',
  swap_history_closed: '已结束',
  swap_history_followed: '已关注',
  swap_history_all_pairs: '全部币对',
  swap_history_search_pair: '选择币对',
  status_placing: '提交中',
  status_executing: '进行中',
  status_filled: '已完成',
  status_stopping: '取消中',

  // Pools
  all_pools: '全部流动性池',
  pool: '流动性池',
  // The fee brings its own percent sign; the text adds just the word for fee.
  pool_fee: ({ fee }: Values<'fee'>) => `${fee} 手续费`,
  pool_liquidity: '池中资产',
  pool_volume: '24 小时交易量',
  pool_price_now: '现价',
  pool_price_lowest: '最低价',
  pool_price_highest: '最高价',
  pool_price_range: '价格区间',
  pool_usual_range: '使用常用区间',
  // Pair gives the unit of the range prices. With a range of 1400 to 1600, a current price of 1500
  // earns fees and one of 1700 does not.
  pool_range_note: ({ pair }: Values<'pair'>) => `以 ${pair} 计。价格在此区间内时，您赚取手续费。`,
  pool_range_backwards: '最高价必须高于最低价。',
  pool_choose_coin: '选择币种',
  pool_not_enough: ({ coin }: Values<'coin'>) => `您的 ${coin} 可用余额不足。`,
  pool_no_price: '目前无法兑换此数量的一部分。请输入其他数量，或同时添加两种币。',
  pool_leaves_wallet: '从您的钱包转出',
  pool_swapped_first: '先行兑换',
  pool_rest_returns: '如果开始之前价格变动，流动性池不需要的部分会退回您的钱包。',
  amm_positions_open: '进行中',
  amm_positions_closed: '已关闭',
  amm_positions_log_in: '登录后查看您在流动性池中的资产。',
  amm_position_in_pool: '在流动性池中',
  amm_position_earned: '已赚手续费',
  amm_position_returned: '已退回您的钱包',
  amm_position_opened: '开启时间',
  amm_position_closed: '关闭时间',
  amm_position_ref: '编号',
  amm_position_remove: '取出',
  amm_position_harvest: '领取手续费',
  apr: '年收益率（APR）',
  account_balance: '可用',
  add_liquidity_successfully: '您的币正在进入流动性池。',
  amm_position_awaiting: '等待中',
  amm_position_starting: '开启中',
  amm_position_started: '赚取中',
  amm_position_inactive: '未赚取',
  amm_position_stopping: '关闭中',
  amm_position_verifying: '核对中',
  amm_position_stopped: '已关闭',
  amm_position_aborted: '未开启',
  amm_position_remove_confirm: '从此仓位取出您的全部币？',
  amm_position_harvest_confirm: '领取您赚到的手续费？',
  you_will_receive: '您将约得',
  detailed: '了解更多',
  liquidity_question_1: '流动性池是什么？',
  liquidity_answer_1: '由很多人一起放入两种币的资金池。兑换的人从中取出一种币，放入另一种，并支付手续费。',
  liquidity_question_2: '怎样用它赚钱？',
  liquidity_answer_2: '池中的每笔兑换都要付手续费。凡是价格区间包含当前价格的人，一起分得手续费。',
  liquidity_question_3: 'Vantorix Liquidity 是什么？',
  liquidity_question_4: '价格区间是什么？',
  liquidity_answer_4: '您的币参与兑换的价格范围。区间较窄时，价格在区间内赚得更多，离开区间后则没有收入。',
  liquidity_question_5: '什么时候可以取出我的币？',
  liquidity_answer_5: '随时可以。您会取回两种币中您的份额，以及赚到的手续费。它的价值可能低于您投入的。',
  liquidity_question_6: 'APR 是什么意思？',
  liquidity_answer_6: '按流动性池最近几天的手续费推算，一年会有多少。它一直在变动，不是承诺。',
  liquidity_question_7: '无常损失是什么？',
  // The value is shown without any currency mark added, so it must bring one. Both inputs may be
  // elements, as they are placed inside markup.
  you_are_providing_liquidity_to_pool: ({
    pool_name,
    position_value_usd,
  }: Nodes<'pool_name' | 'position_value_usd'>) => (
    <VText>
      <VText>
        您正在向 {pool_name} 流动性池提供 {position_value_usd} 的流动性。
      </VText>
    </VText>
  ),
  // These five titles follow a position: opening, open, closing, closed, or failed to open. Each
  // takes just the pool name, so the caller's choice of entry is what conveys the state.
  started_position_title: ({ pool_name }: Values<'pool_name'>) => `您在 ${pool_name} 的仓位已开启`,
  processing_position_title: ({ pool_name }: Values<'pool_name'>) => `正在开启您在 ${pool_name} 的仓位`,
  stopping_position_title: ({ pool_name }: Values<'pool_name'>) => `正在关闭您在 ${pool_name} 的仓位`,
  stopped_position_title: ({ pool_name }: Values<'pool_name'>) => `您在 ${pool_name} 的仓位已关闭`,
  // Means the position did not open. It must not be used for one that ran and was then closed,
  // which has its own title above.
  aborted_position_title: ({ pool_name }: Values<'pool_name'>) => `您在 ${pool_name} 的仓位开启失败`,
  // The text adds the percent sign to a yearly rate, although it is earned only during the
  // campaign. At 12, thirty days bring about 1% and not 12%.
  dual_bonus_info: ({ bonus_apr }: Values<'bonus_apr'>) => `活动期间，您每年可额外赚取 ${bonus_apr}%。`,
  // Answers question 3 from the list above. It is a function because of its bold parts, while most
  // of the other answers are strings, so code that walks through the questions must accept both.
  liquidity_answer_3: () => (
    <VText>
      <VText bold>Vantorix Liquidity</VText> 让您把币放入流动性池，<VText bold>赚取被动收入</VText>
      。每个池有两种代币：两种币，或一种币和一种货币（VND/NGN/MYR/INR/…）。目的是提供平台上最好的价格，并在大额买卖时减少滑点。
    </VText>
  ),
  // Answers question 7. The explicit newlines separate the two paragraphs, since line breaks in
  // JSX source are not rendered. As an example of the loss, a full-range constant-product pool
  // share starting as 1 ETH and 100 USDT becomes 0.5 ETH and 200 USDT when ETH rises from 100 to
  // 400: worth 400, against 500 if simply held. Fees may or may not make up the gap, and the
  // wording must keep that uncertainty.
  liquidity_answer_7: () => (
    <VText>
      <P>
        无常损失是您提供流动性时承担的风险。如果两种币在池中时汇率变动，您取出的价值可能低于一直放在钱包里的价值。如果币本身跌价，您也会承担这部分损失。
      </P>
      {'\n'}
      {'\n'}
      <P>您从流动性池赚取的交易手续费可能弥补损失，并仍有盈利，但没有人能保证。您拿回的可能少于投入的。</P>
    </VText>
  ),
};
