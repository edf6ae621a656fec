/*
 * Maps keys to English wording for swaps, their orders, the swap form and liquidity pools. Plain
 * strings cover fixed labels, functions with Values return strings, and functions with Nodes
 * return JSX with bold type around the details. The texts follow a swap from choosing an amount
 * through checking and confirming to its progress and result, with pools treated in the same way
 * after that. No entry does any arithmetic, so prices, shortfalls and percentages must be worked
 * out by the caller. Units are handled differently from entry to entry: some add a percent sign or
 * a coin, others expect it in the value.
 */
import type { Nodes, Values } from '@/i18n/table';
import { ExternalLink, P, VText } from '@/ui/markup';

/**
 * In the first entry, &nbsp; keeps each amount on the same line as its coin, so a narrow screen
 * can't part "0.5" from "BTC". The question mark stands on a line of its own, but JSX drops the
 * line break before it, so it follows the coin directly: "Swap 0.5 BTC for 30000 USDT?".
 */
export const swap = {
  // Swapping coins
  swap_confirm_message: ({
    destinationAmount,
    destinationCoin,
    sourceAmount,
    sourceCoin,
  }: Nodes<'destinationAmount' | 'destinationCoin' | 'sourceAmount' | 'sourceCoin'>) => (
    <VText>
      Swap{' '}
      <VText bold>
        <VText color="primary">{sourceAmount}</VText>&nbsp;{sourceCoin}
      </VText>{' '}
      for{' '}
      <VText bold>
        <VText color="primary">{destinationAmount}</VText>&nbsp;{destinationCoin}
      </VText>
      ?
    </VText>
  ),
  // Each amount has to include its coin, as the sentence adds none: "0.5 BTC" and "30000 USDT"
  // give "You're swapping 0.5 BTC for 30000 USDT". Being named, the values can be passed in either
  // order.
  you_swap_coin: ({
    formattedDestinationAmount,
    formattedSourceAmount,
  }: Values<'formattedDestinationAmount' | 'formattedSourceAmount'>) =>
    `You're swapping ${formattedSourceAmount} for ${formattedDestinationAmount}`,
  // The price is the amount of source coin for one destination coin. 600 USDT for 0.01 BTC is
  // therefore a price of 60000 USDT/BTC. The slash ends one line and the second coin starts the
  // next; JSX joins them without a space, as a pair should look.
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
      Your deposit of <VText bold>{source_coin_amount}</VText> {source_coin_currency} to buy{' '}
      <VText bold>{destination_coin_amount}</VText> {destination_coin_currency} at {price} {source_coin_currency}/
      {destination_coin_currency} is complete.
    </VText>
  ),
  // Uses the same direction as the price above, so a higher number means fewer coins for the user.
  // For 600 USDT, a rise from 50000 to 60000 USDT/BTC lowers the result from 0.012 to 0.01 BTC
  // before fees. The caller passes both the new price and the new amount, and they have to belong
  // together.
  new_destination_coin_amount_warning: ({
    destination_coin_currency,
    new_destination_coin_amount,
    new_price,
    source_coin_currency,
  }: Nodes<'destination_coin_currency' | 'new_destination_coin_amount' | 'new_price' | 'source_coin_currency'>) => (
    <VText>
      The price is now <VText bold>{new_price}</VText> {source_coin_currency}/{destination_coin_currency}. If you
      continue, you'll get <VText bold>{new_destination_coin_amount}</VText> {destination_coin_currency}.
    </VText>
  ),
  // The percentage must already contain its sign, unlike in swap_above_market. It is the size of
  // the difference, so "5%" fits and "-5%" would turn the meaning round. "Worse" holds for buyers
  // and sellers alike, so the caller has to know which side the user is on.
  limit_order_price_warning: ({ formattedPercentage }: Values<'formattedPercentage'>) =>
    `Your price is ${formattedPercentage} worse than the market price.`,
  // Better and worse are meant from the user's side: a maker asks for more when selling or offers
  // less when buying, which is why the order has to wait.
  maker_swap_legend: () => (
    <VText>
      <VText bold>Maker</VText>: someone who places a "Swap at your price" order at a better price than the market's,
      selling higher or buying lower. It's the part of the order that isn't matched right away.
    </VText>
  ),
  // One "Swap at your price" order can be both. If 4 of 10 coins are matched at once and 6 wait,
  // the 4 count as taker and the 6 as maker.
  taker_swap_legend: () => (
    <VText>
      <VText bold>Taker</VText>: someone who places a "Swap at market price" order, or a "Swap at your price" order at a
      worse price than the market's. It's the part of the order that is matched right away.
    </VText>
  ),
  // The two bounds need their percent signs, and the lower one goes first in the sentence whatever
  // order they are passed in. pairFeeExample is a finished piece of text that names a pair and its
  // fee; the full stop is added here.
  market_swap_fee_note: ({
    lowerBoundFeePercentage,
    pairFeeExample,
    upperBoundFeePercentage,
  }: Nodes<'lowerBoundFeePercentage' | 'pairFeeExample' | 'upperBoundFeePercentage'>) => (
    <VText>
      Fee of <VText bold>Swap at market price</VText>: from {lowerBoundFeePercentage} to {upperBoundFeePercentage},
      depending on the pair. For example: {pairFeeExample}.
    </VText>
  ),
  // Takes the same three values as the market version, so the two notes can be filled by the same
  // code with different fees.
  limit_swap_fee_note: ({
    lowerBoundFeePercentage,
    pairFeeExample,
    upperBoundFeePercentage,
  }: Nodes<'lowerBoundFeePercentage' | 'pairFeeExample' | 'upperBoundFeePercentage'>) => (
    <VText>
      Fee of <VText bold>Swap at your price</VText>: from {lowerBoundFeePercentage} to {upperBoundFeePercentage},
      depending on the pair. For example: {pairFeeExample}.
    </VText>
  ),
  // For places where no fee figures are at hand: it sends the reader to the confirmation step for
  // the actual fee. The link is a path without a host, so it stays on the site that shows it.
  swap_fee_note: () => (
    <VText>
      Swaps run on{' '}
      <ExternalLink href="/post/24465-vantorix-launches-vantorix-liquidity">Vantorix Liquidity</ExternalLink>. You see
      the fee before you confirm.
    </VText>
  ),
  // Also about swaps at market price, but here the range depends on the pool and not on the pair.
  // The names of its values differ from those of market_swap_fee_note, so changing the key alone
  // isn't enough to switch.
  swap_fee_note1: ({
    lowerLimitFee,
    poolFeeExample,
    upperLimitFee,
  }: Nodes<'lowerLimitFee' | 'poolFeeExample' | 'upperLimitFee'>) => (
    <VText>
      Fee of <VText bold>Swap at market price</VText>: from {lowerLimitFee} to {upperLimitFee}, depending on the pool.
      For example: {poolFeeExample}.
    </VText>
  ),

  // The form
  order_type_market_price: 'At market price',
  order_type_your_price: 'At your price',
  swap_market_price_label: 'Market price',
  swap_price_for_amount: 'Price for this amount',
  more_information: 'More details',
  swap_fee_info: 'Fee',
  swap_route: 'Route',
  destination_amount_notice: 'This is an estimate: the price can change until your swap is done.',
  price_excluded_fee: "This price doesn't include the fee.",
  price_include_fee_display: 'Price with fee',
  your_max_slippage: 'How far the price may move',
  min_received_amount: 'You get at least',
  slippage_tolerance_required: 'Enter how far the price may move.',
  slippage_tolerance_invalid: 'Enter a percentage above 0, and 50 at most.',
  slippage_tolerance_warning_fail: 'Your swap may fail: the price often moves more than this.',
  slippage_tolerance_warning_frontrun: 'You may get a much worse price than you see now.',
  agree_to_swap_with_worse_price: 'I accept this worse price',
  pair_not_supported_title: "This pair isn't available",
  pair_not_supported_introduction: "We can't swap these two right now. Choose another coin.",
  swap_confirm_at_once: 'The market is better than your price, so your swap should be done right away, at your price.',
  swap_confirm_at_market: 'The market is at your price, so your swap should be done right away.',
  swap_confirm_with_your_price: 'Your swap waits until the market reaches your price.',
  swap_order_being_processed: "Your swap has been placed, but isn't done yet.",
  chart_view_fullscreen: 'Full screen',
  forum_all_tab: 'All',
  top_coins: 'Top coins',
  fiat_currencies: 'Currencies',
  qbs_voucher_cash_back: 'Cashback',
  qbs_voucher_does_not_enough_minimun_volume: 'This swap is too small for your voucher.',
  voucher: 'Voucher',
  voucher_choose: 'Choose a voucher',
  voucher_use: 'Use',
  voucher_leave: "Don't use",
  // Both amounts need their units. The first is the smallest swap and the second the largest
  // cashback, so "From 50 USDT, up to 5 USDT back" isn't a range.
  voucher_terms: ({ least, most }: Values<'least' | 'most'>) => `From ${least}, up to ${most} back`,
  voucher_until: ({ time }: Values<'time'>) => `Until ${time}`,
  swap_page_note: 'One coin into another, at the market price or at yours.',
  swap_price_chart: 'Price chart',
  swap_choose_coin: 'Choose a coin',
  swap_kinds_explained:
    'At market price: your swap is done right away. At your price: it waits until the market reaches the price that you name.',
  swap_chart_time: 'How far back',
  day: 'Day',
  week: 'Week',
  month: 'Month',
  year: 'Year',
  swap_slippage_explained:
    "Prices move while your swap is on its way. If the price gets worse by more than this, the swap stops, and what hasn't been swapped stays in your wallet.",
  // The amount is what should be deposited and has to include the coin, while coin is passed again
  // by itself for the first sentence.
  swap_deposit_first: ({ amount, coin }: Values<'amount' | 'coin'>) =>
    `You don't have enough ${coin} available for this swap. Deposit ${amount} first?`,
  swap_from: 'From',
  swap_other_coin: 'Choose another one',
  // Shows what can be spent now. Coins locked in orders or trades don't belong in this number, or
  // the form would offer more than the swap can use.
  swap_you_have: ({ amount }: Values<'amount'>) => `Available: ${amount}`,
  // Expects the shortfall, not the whole amount. For a swap of 100 USDT with 60 available, pass
  // "40 USDT".
  swap_you_lack: ({ amount }: Values<'amount'>) => `You need ${amount} more. You can deposit it in the next step.`,
  swap_turn_round: 'Swap the other way round',
  swap_about_fee_included: 'About, fee included',
  swap_before_fee: 'Before the fee',
  swap_own_price: 'Your price',
  swap_use_market_price: 'Use the market price',
  // The percentage comes without sign or minus. With an own price of 103 and a market price of
  // 100, pass 3. The wording doesn't say whether this is good, as that depends on whether the user
  // buys or sells.
  swap_above_market: ({ percentage, price }: Values<'percentage' | 'price'>) =>
    `${percentage}% above the market price of ${price}`,
  // The word "below" carries the direction, so an own price of 97 against 100 is passed as 3 and
  // not as -3.
  swap_below_market: ({ percentage, price }: Values<'percentage' | 'price'>) =>
    `${percentage}% below the market price of ${price}`,
  // Keeps an equal price from showing as "0% above" or "0% below".
  swap_at_market: ({ price }: Values<'price'>) => `The same as the market price of ${price}`,
  swap_fee_inside: 'Fee, included',
  swap_price_may_move: 'The price may still move by',
  swap_change_slippage: 'Change how far the price may move',
  swap_best_way: ({ amount }: Values<'amount'>) => `The best way for your ${amount}`,
  swap_no_price: "There's no price for this amount right now. Try another one.",
  // The amount itself is still allowed: with "5 USDT", a swap of exactly 5 goes through and 4.99
  // is too small.
  swap_least: ({ amount }: Values<'amount'>) => `The least you can swap is ${amount}.`,
  // The upper limit comes from what others offer at the moment, so it can change between two
  // tries, and the wording says "right now" for that reason.
  swap_most: ({ amount }: Values<'amount'>) => `No one takes that much right now. Try ${amount} or less.`,
  swap_old_price:
    "No new prices are coming in, and the last ones are too old. We'll show new ones once the connection is back.",
  swap_check: 'Check your swap',
  swap_check_order: 'Check your order',
  swap_get_about: 'You get about',
  // Names the side that leaves the wallet and goes with "You get about", which has no amount of
  // its own.
  swap_given_for: ({ amount }: Values<'amount'>) => `You pay ${amount}`,
  swap_now: ({ amount }: Values<'amount'>) => `Swap ${amount}`,
  swap_price: 'Price',
  // For swaps at market price, which stop instead of waiting. If 4 of 10 coins have been swapped
  // when the price passes the limit, those 4 stay swapped and the other 6 stay in the wallet. The
  // percent sign is added here.
  swap_keeps_coins: ({ coin, percentage }: Values<'coin' | 'percentage'>) =>
    `If the price gets worse by more than ${percentage}%, the swap stops. Any ${coin} that hasn't been swapped stays in your wallet.`,
  // For an order whose price the market hasn't reached. Nothing stops it when the price moves
  // away, so the coins can stay locked for as long as the user leaves it open.
  swap_stays_locked: ({ coin }: Values<'coin'>) =>
    `Your ${coin} stays locked until the market reaches your price. You can cancel the order at any time.`,
  // For an order that should be filled at once because the market is at its price. Waiting is only
  // a possibility here, hence the "if" that swap_stays_locked doesn't have.
  swap_locked_if_price_moves: ({ coin }: Values<'coin'>) =>
    `If the price moves first, your ${coin} stays locked until it comes back. You can cancel the order at any time.`,
  swap_show_order: 'Show the order when it is placed',
  // Gives the new result, not the difference from the old one, so the reader can compare it with
  // the amount shown before.
  swap_price_moved: ({ amount }: Values<'amount'>) => `The price has changed. You'd now get about ${amount}.`,
  swap_take_new_price: 'Check the new amount',

  // Orders
  type: 'Type',
  amount_to_be_paid: 'You pay',
  received_amount: 'You get',
  destination_amount_after_fee: 'You get after the fee',
  destination_fee_amount: 'Fee',
  executed_price: 'Price',
  matched: 'Filled',
  start_time: 'Placed',
  executed_time: 'Completed',
  changed: 'Change',
  amount_changed_explanation: "What you'd gain or lose if you swapped back now.",
  swap_back_now: 'Swap back now',
  swap_open_orders: 'Open orders',
  swap_stop_order_confirm: "Cancel this order? What hasn't been swapped yet goes back to your wallet.",
  swap_keep_order: 'Keep it',
  // Takes the full amount needed, unlike swap_you_lack. With 100 needed and 60 available, this
  // still says 100 and leaves the reader to deposit the missing 40.
  swap_back_deposit_first: ({ amount }: Values<'amount'>) =>
    `To swap back you need ${amount} available in your wallet. Deposit what's missing first.`,
  swap_limit_estimate_explanation: 'What you get at your price, after the fee.',
  swap_order_usual_time: 'Usually done within a minute.',
  swap_order_rest_waits: 'A part has been swapped. The rest waits until the market reaches your price.',
  // Names the coin received, not the one given.
  swap_order_filled_note: ({ coin }: Values<'coin'>) => `The ${coin} went to your wallet.`,
  // Takes the place of the wallet note when the swap was made for a pool position. Saying "wallet"
  // here would send people looking for coins that aren't there.
  swap_order_in_pool_note: ({ coin }: Values<'coin'>) => `The ${coin} was for your position.`,
  swap_order_see_position: 'See your position',
  // For an order that swapped nothing. As soon as any part was swapped, swap_order_partly_done is
  // the true one.
  swap_order_not_done: ({ amount }: Values<'amount'>) => `Your swap of ${amount} didn't go through.`,
  swap_order_partly_done: ({ amount }: Values<'amount'>) => `Only a part of your swap of ${amount} went through.`,
  // Names the coin that was given, so after a partly filled order it differs from the coin in
  // swap_order_filled_note.
  swap_order_returned_note: ({ coin }: Values<'coin'>) => `The ${coin} that wasn't swapped is back in your wallet.`,
  swap_order_you_got: 'You got',
  swap_order_you_get_about: "You'll get about",
  swap_order_step_placed: 'Order placed',
  swap_order_step_price: 'Waiting for your price',
  swap_order_step_swapping: 'Swapping',
  // The last step in the progress of an order, in the present tense so that it reads right both
  // before and after it is reached.
  swap_order_step_got: ({ coin }: Values<'coin'>) => `You get ${coin}`,
  swap_order_may_leave: 'You can leave this page. The swap goes on.',
  close_order: 'Cancel order',
  swap_detail_show_more: 'Show more',
  swap_detail_show_less: 'Show less',
  swap_history_open_at: 'Placed',
  swap_history_close_at: 'Completed',
  swap_history_opening: 'Open',
  swap_history_closed: 'Closed',
  swap_history_followed: 'Followed',
  swap_history_all_pairs: 'All pairs',
  swap_history_search_pair: 'Choose a pair',
  status_placing: 'Being placed',
  status_executing: 'In progress',
  status_filled: 'Done',
  status_stopping: 'Being cancelled',

  // Pools
  all_pools: 'All pools',
  pool: 'Pool',
  // The fee must include its percent sign: "0.3%" gives "0.3% fee", while 0.3 would read as an
  // amount.
  pool_fee: ({ fee }: Values<'fee'>) => `${fee} fee`,
  pool_liquidity: 'In the pool',
  pool_volume: '24h volume',
  pool_price_now: 'Price now',
  pool_price_lowest: 'Lowest price',
  pool_price_highest: 'Highest price',
  pool_price_range: 'Price range',
  pool_usual_range: 'Use the usual range',
  // The pair says in which unit the lowest and highest price are given. Without it, a range of
  // 50000 to 60000 could be read in either direction.
  pool_range_note: ({ pair }: Values<'pair'>) => `In ${pair}. You earn fees while the price stays in this range.`,
  pool_range_backwards: 'The highest price must be above the lowest.',
  pool_choose_coin: 'Choose a coin',
  // Names one coin, so when both coins of a pool are short, the caller has to choose which to name
  // or show the text twice.
  pool_not_enough: ({ coin }: Values<'coin'>) => `You don't have enough ${coin} available.`,
  pool_no_price: "We can't swap a part of this amount right now. Enter another amount, or add both coins.",
  pool_leaves_wallet: 'Leaves your wallet',
  pool_swapped_first: 'Swapped first',
  pool_rest_returns: "If the price moves before you start, what the pool doesn't need goes back to your wallet.",
  amm_positions_open: 'Open',
  amm_positions_closed: 'Closed',
  amm_positions_log_in: 'Log in to see what you have in the pools.',
  amm_position_in_pool: 'In the pool',
  amm_position_earned: 'Fees earned',
  amm_position_returned: 'Back in your wallet',
  amm_position_opened: 'Opened',
  amm_position_closed: 'Closed',
  amm_position_ref: 'Reference',
  amm_position_remove: 'Take out',
  amm_position_harvest: 'Collect fees',
  apr: 'APR',
  account_balance: 'Available',
  add_liquidity_successfully: 'Your coins are on their way into the pool.',
  amm_position_awaiting: 'Waiting',
  amm_position_starting: 'Being opened',
  amm_position_started: 'Earning',
  amm_position_inactive: 'Not earning',
  amm_position_stopping: 'Being closed',
  amm_position_verifying: 'Being checked',
  amm_position_stopped: 'Closed',
  amm_position_aborted: 'Not opened',
  amm_position_remove_confirm: 'Take all your coins out of this position?',
  amm_position_harvest_confirm: 'Collect the fees that you have earned?',
  you_will_receive: "You'll get about",
  detailed: 'Learn more',
  liquidity_question_1: 'What is a liquidity pool?',
  liquidity_answer_1:
    'A pot of two coins that many people fill together. Whoever swaps takes one coin out, puts the other in and pays a fee.',
  liquidity_question_2: 'How do I earn with it?',
  liquidity_answer_2:
    'Every swap in the pool pays a fee. It is shared among everyone whose price range covers the current price.',
  liquidity_question_3: 'What is Vantorix Liquidity?',
  liquidity_question_4: 'What is a price range?',
  liquidity_answer_4:
    'The prices at which your coins take part in swaps. A narrow range earns more while the price stays inside, and nothing once it has left.',
  liquidity_question_5: 'When can I take my coins out?',
  liquidity_answer_5:
    'Any time. You get back your share of both coins, together with the fees you have earned. It can be worth less than what you put in.',
  liquidity_question_6: 'What does APR mean?',
  liquidity_answer_6:
    "What the pool's fees of the last days would come to in a year. It changes all the time and isn't a promise.",
  liquidity_question_7: 'What is impermanent loss?',
  // The value needs its currency sign from the caller, as the text adds none: "$250" works, 250
  // alone would say nothing about the unit.
  you_are_providing_liquidity_to_pool: ({
    pool_name,
    position_value_usd,
  }: Nodes<'pool_name' | 'position_value_usd'>) => (
    <VText>
      <VText>
        You're providing {position_value_usd} of liquidity to the {pool_name} pool.
      </VText>
    </VText>
  ),
  // This title and the four after it cover one position each in a different state: open, opening,
  // closing, closed and failed to open. They take the same pool_name, so only the key depends on
  // the state.
  started_position_title: ({ pool_name }: Values<'pool_name'>) => `Your position in ${pool_name} is open`,
  processing_position_title: ({ pool_name }: Values<'pool_name'>) => `Opening your position in ${pool_name}`,
  stopping_position_title: ({ pool_name }: Values<'pool_name'>) => `Closing your position in ${pool_name}`,
  stopped_position_title: ({ pool_name }: Values<'pool_name'>) => `Your position in ${pool_name} is closed`,
  // Says that the position never opened, which is different from one that was open and is now
  // closed.
  aborted_position_title: ({ pool_name }: Values<'pool_name'>) => `We couldn't open your position in ${pool_name}`,
  // The percentage is extra, on top of what the pool's fees bring. Pass 5 and not "5%", as the
  // sign is added here.
  dual_bonus_info: ({ bonus_apr }: Values<'bonus_apr'>) =>
    `While our campaign runs, you can earn an extra ${bonus_apr}% a year.`,
  // Answers 3 and 7 stand here, away from their questions, and are functions because they contain
  // JSX; the other answers are strings. Question and answer belong together by the number in their
  // keys, so renumbering one means renumbering both.
  liquidity_answer_3: () => (
    <VText>
      <VText bold>Vantorix Liquidity</VText> lets you <VText bold>earn passive income</VText> by adding liquidity to a
      pool. Each pool holds two tokens: two coins, or a coin and a currency (VND/NGN/MYR/INR/…). The aim is the best
      prices on the exchange, and less slippage when people buy or sell large amounts.
    </VText>
  ),
  // Separates two things that can lower the value: a change in the rate between the two coins, and
  // a fall in the price of the coins themselves. If one coin doubles against the other, taking out
  // can bring less than holding would have, even though both amounts grew in value. The two line
  // breaks between the paragraphs are part of the text, so removing them changes the spacing.
  liquidity_answer_7: () => (
    <VText>
      <P>
        Impermanent loss is a risk you take when you provide liquidity. If the exchange rate between the two coins
        changes while they're in the pool, what you take out can be worth less than if you had kept the coins in your
        wallet. If the coins themselves fall in price, you lose that as well.
      </P>
      {'\n'}
      {'\n'}
      <P>
        The trading fees you earn from the pool can make up for it and still leave you a profit, but nobody can promise
        that. You may get back less than you put in.
      </P>
    </VText>
  ),
};
