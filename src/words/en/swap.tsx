import type { Nodes, Values } from '@/i18n/table';
import { ExternalLink, P, VText } from '@/ui/markup';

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
    `You're swapping ${formattedSourceAmount} for ${formattedDestinationAmount}`,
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
  limit_order_price_warning: ({ formattedPercentage }: Values<'formattedPercentage'>) =>
    `Your price is ${formattedPercentage} worse than the market price.`,
  swap_fee_included: ({ destination_coin, source_coin }: Values<'destination_coin' | 'source_coin'>) =>
    `including the fee for swapping ${source_coin} to ${destination_coin}`,
  swap_coin_pairs_not_count: ({ pairs }: Values<'pairs'>) => `Swaps in these pairs don't count: ${pairs}.`,
  maker_swap_legend: () => (
    <VText>
      <VText bold>Maker</VText>: someone who places a "Swap at your price" order at a better price than the market's,
      selling higher or buying lower. It's the part of the order that isn't matched right away.
    </VText>
  ),
  taker_swap_legend: () => (
    <VText>
      <VText bold>Taker</VText>: someone who places a "Swap at market price" order, or a "Swap at your price" order at a
      worse price than the market's. It's the part of the order that is matched right away.
    </VText>
  ),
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
  swap_fee_note: () => (
    <VText>
      Swaps run on{' '}
      <ExternalLink href="/post/24465-vantorix-launches-vantorix-liquidity">Vantorix Liquidity</ExternalLink>. You see
      the fee before you confirm.
    </VText>
  ),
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

  // Pools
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
  started_position_title: ({ pool_name }: Values<'pool_name'>) => `Your position in ${pool_name} is open`,
  processing_position_title: ({ pool_name }: Values<'pool_name'>) => `Opening your position in ${pool_name}`,
  stopping_position_title: ({ pool_name }: Values<'pool_name'>) => `Closing your position in ${pool_name}`,
  stopped_position_title: ({ pool_name }: Values<'pool_name'>) => `Your position in ${pool_name} is closed`,
  aborted_position_title: ({ pool_name }: Values<'pool_name'>) => `We couldn't open your position in ${pool_name}`,
  dual_bonus_info: ({ bonus_apr }: Values<'bonus_apr'>) => `Earn an extra ${bonus_apr}% a year.`,
  liquidity_answer_3: () => (
    <VText>
      <VText bold>Vantorix Liquidity</VText> lets you <VText bold>earn passive income</VText> by adding liquidity to a
      pool. Each pool holds two tokens: two coins, or a coin and a currency (VND/NGN/MYR/INR/…). The aim is the best
      prices on the exchange, and less slippage when people buy or sell large amounts.
    </VText>
  ),
  liquidity_answer_7: () => (
    <VText>
      <P>
        Impermanent loss is a risk you take when you provide liquidity. It's the drop in the value of your coins between
        adding them to the pool and taking them out, and it only happens if the exchange rate between the two coins
        changes in that time.
      </P>
      {'\n'}
      {'\n'}
      <P>
        The trading fees you earn from the pool often make up for it and still leave you a profit. But providing
        liquidity isn't free of risk, and there's no guarantee that you'll get back what you put in.
      </P>
    </VText>
  ),
  liquidity_risk_explanation: ({
    baseCoin,
    liquidatedLossPercentage,
    liquidatedPrice,
  }: Nodes<'baseCoin' | 'liquidatedLossPercentage' | 'liquidatedPrice'>) => (
    <VText>
      If the coin's price drops by about <VText bold>{liquidatedLossPercentage}%</VText> (~{liquidatedPrice}/{baseCoin}
      ), we'll close your investment to pay off the debt and interest, and return the rest to your wallet.
    </VText>
  ),
};
