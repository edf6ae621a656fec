import type { Nodes, Values } from '@/i18n/table';
import { P, VText } from '@/ui/markup';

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
  you_swap_coin: ({
    formattedDestinationAmount,
    formattedSourceAmount,
  }: Values<'formattedDestinationAmount' | 'formattedSourceAmount'>) =>
    `You swap ${formattedSourceAmount} for ${formattedDestinationAmount}`,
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
      You swap <VText bold>{source_coin_amount}</VText> {source_coin_currency} for{' '}
      <VText bold>{destination_coin_amount}</VText> {destination_coin_currency} at {price} {source_coin_currency}/
      {destination_coin_currency}.
    </VText>
  ),
  new_destination_coin_amount_warning: ({
    destination_coin_currency,
    new_destination_coin_amount,
    new_price,
    source_coin_currency,
  }: Nodes<'destination_coin_currency' | 'new_destination_coin_amount' | 'new_price' | 'source_coin_currency'>) => (
    <VText>
      The price has changed to <VText bold>{new_price}</VText> {source_coin_currency}/{destination_coin_currency}. You
      now get <VText bold>{new_destination_coin_amount}</VText> {destination_coin_currency}.
    </VText>
  ),
  limit_order_price_warning: ({ formattedPercentage }: Values<'formattedPercentage'>) =>
    `Your price is ${formattedPercentage} worse than the market price.`,
  swap_fee_included: ({ destination_coin, source_coin }: Values<'destination_coin' | 'source_coin'>) =>
    `The fee for ${source_coin} to ${destination_coin} is included.`,
  swap_coin_pairs_not_count: ({ pairs }: Values<'pairs'>) => `Swaps between ${pairs} do not count.`,
  maker_swap_legend: () => (
    <VText>
      <VText bold>Maker</VText>: your order waits for somebody who accepts your price.
    </VText>
  ),
  taker_swap_legend: () => (
    <VText>
      <VText bold>Taker</VText>: you accept the price of an order that is already there.
    </VText>
  ),
  market_swap_fee_note: ({
    lowerBoundFeePercentage,
    pairFeeExample,
    upperBoundFeePercentage,
  }: Nodes<'lowerBoundFeePercentage' | 'pairFeeExample' | 'upperBoundFeePercentage'>) => (
    <VText>
      Fee of <VText bold>Swap at market price</VText>: {lowerBoundFeePercentage} to {upperBoundFeePercentage}, for
      example {pairFeeExample}.
    </VText>
  ),
  limit_swap_fee_note: ({
    lowerBoundFeePercentage,
    pairFeeExample,
    upperBoundFeePercentage,
  }: Nodes<'lowerBoundFeePercentage' | 'pairFeeExample' | 'upperBoundFeePercentage'>) => (
    <VText>
      Fee of <VText bold>Swap at your price</VText>: {lowerBoundFeePercentage} to {upperBoundFeePercentage}, for example{' '}
      {pairFeeExample}.
    </VText>
  ),
  swap_fee_note: () => (
    <VText>
      The fee is <VText bold>taken from what you receive</VText>. You see it before you confirm.
    </VText>
  ),
  swap_fee_note1: ({
    lowerLimitFee,
    poolFeeExample,
    upperLimitFee,
  }: Nodes<'lowerLimitFee' | 'poolFeeExample' | 'upperLimitFee'>) => (
    <VText>
      The fee is between <VText bold>{lowerLimitFee}</VText> and <VText bold>{upperLimitFee}</VText>, depending on the
      pool. Example: {poolFeeExample}.
    </VText>
  ),
  fee_limit: ({ fee, from, to }: Values<'fee' | 'from' | 'to'>) => `${fee}: ${from} to ${to}`,

  // Pools
  you_are_providing_liquidity_to_pool: ({
    pool_name,
    position_value_usd,
  }: Nodes<'pool_name' | 'position_value_usd'>) => (
    <VText>
      You have <VText bold>{position_value_usd}</VText> in the pool <VText bold>{pool_name}</VText>.
    </VText>
  ),
  started_position_title: ({ pool_name }: Values<'pool_name'>) => `${pool_name}: active`,
  processing_position_title: ({ pool_name }: Values<'pool_name'>) => `${pool_name}: being opened`,
  stopping_position_title: ({ pool_name }: Values<'pool_name'>) => `${pool_name}: being closed`,
  stopped_position_title: ({ pool_name }: Values<'pool_name'>) => `${pool_name}: closed`,
  aborted_position_title: ({ pool_name }: Values<'pool_name'>) => `${pool_name}: not opened`,
  dual_bonus_info: ({ bonus_apr }: Values<'bonus_apr'>) => `Extra reward: ${bonus_apr} a year`,
  liquidity_answer_3: () => (
    <VText>
      You earn a share of <VText bold>every swap fee</VText> of the pool, in proportion to what you put in.
    </VText>
  ),
  liquidity_answer_7: () => (
    <VText>
      <P>
        When prices move, the pool changes the mix of your two coins. You may then take out less value than if you had
        simply kept them.
      </P>
      {'\n'}
      {'\n'}
      <P>The fees that you earn make up for this, in part or in full. The longer you stay, the better the chances.</P>
    </VText>
  ),
  liquidity_risk_explanation: ({
    baseCoin,
    liquidatedLossPercentage,
    liquidatedPrice,
  }: Nodes<'baseCoin' | 'liquidatedLossPercentage' | 'liquidatedPrice'>) => (
    <VText>
      If you lose <VText bold>{liquidatedLossPercentage}%</VText> (~{liquidatedPrice}/{baseCoin}), your investment is
      closed to keep the rest.
    </VText>
  ),
};
