import type { Nodes, Translated, Values } from '@/i18n/table';
import { P, VText } from '@/ui/markup';
import type { swap as english } from '../en/swap';

export const swap: Translated<typeof english> = {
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
      </VText>
      &nbsp;cho{' '}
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
    `Bạn swap ${formattedSourceAmount} lấy ${formattedDestinationAmount}`,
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
      Bạn swap <VText bold>{source_coin_amount}</VText> {source_coin_currency} lấy{' '}
      <VText bold>{destination_coin_amount}</VText> {destination_coin_currency} với giá {price} {source_coin_currency}/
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
      Giá đã đổi thành <VText bold>{new_price}</VText> {source_coin_currency}/{destination_coin_currency}. Giờ bạn nhận{' '}
      <VText bold>{new_destination_coin_amount}</VText> {destination_coin_currency}.
    </VText>
  ),
  limit_order_price_warning: ({ formattedPercentage }: Values<'formattedPercentage'>) =>
    `Giá của bạn kém hơn giá thị trường ${formattedPercentage}.`,
  swap_fee_included: ({ destination_coin, source_coin }: Values<'destination_coin' | 'source_coin'>) =>
    `Đã gồm phí swap từ ${source_coin} sang ${destination_coin}.`,
  swap_coin_pairs_not_count: ({ pairs }: Values<'pairs'>) => `Không tính các lệnh swap giữa ${pairs}.`,
  maker_swap_legend: () => (
    <VText>
      <VText bold>Maker</VText>: lệnh của bạn chờ người chấp nhận giá bạn đặt.
    </VText>
  ),
  taker_swap_legend: () => (
    <VText>
      <VText bold>Taker</VText>: bạn chấp nhận giá của một lệnh có sẵn.
    </VText>
  ),
  market_swap_fee_note: ({
    lowerBoundFeePercentage,
    pairFeeExample,
    upperBoundFeePercentage,
  }: Nodes<'lowerBoundFeePercentage' | 'pairFeeExample' | 'upperBoundFeePercentage'>) => (
    <VText>
      Phí <VText bold>Swap theo giá thị trường</VText>: từ {lowerBoundFeePercentage} đến {upperBoundFeePercentage}, ví
      dụ {pairFeeExample}.
    </VText>
  ),
  limit_swap_fee_note: ({
    lowerBoundFeePercentage,
    pairFeeExample,
    upperBoundFeePercentage,
  }: Nodes<'lowerBoundFeePercentage' | 'pairFeeExample' | 'upperBoundFeePercentage'>) => (
    <VText>
      Phí <VText bold>Swap theo giá bạn đặt</VText>: từ {lowerBoundFeePercentage} đến {upperBoundFeePercentage}, ví dụ{' '}
      {pairFeeExample}.
    </VText>
  ),
  swap_fee_note: () => (
    <VText>
      Phí được <VText bold>trừ vào số coin bạn nhận</VText>. Bạn luôn thấy phí trước khi xác nhận.
    </VText>
  ),
  swap_fee_note1: ({
    lowerLimitFee,
    poolFeeExample,
    upperLimitFee,
  }: Nodes<'lowerLimitFee' | 'poolFeeExample' | 'upperLimitFee'>) => (
    <VText>
      Phí từ <VText bold>{lowerLimitFee}</VText> đến <VText bold>{upperLimitFee}</VText>, tùy bể thanh khoản. Ví dụ:{' '}
      {poolFeeExample}.
    </VText>
  ),
  fee_limit: ({ fee, from, to }: Values<'fee' | 'from' | 'to'>) => `${fee}: từ ${from} đến ${to}`,

  // Pools
  you_are_providing_liquidity_to_pool: ({
    pool_name,
    position_value_usd,
  }: Nodes<'pool_name' | 'position_value_usd'>) => (
    <VText>
      Bạn đang có <VText bold>{position_value_usd}</VText> trong bể <VText bold>{pool_name}</VText>.
    </VText>
  ),
  started_position_title: ({ pool_name }: Values<'pool_name'>) => `${pool_name}: đang hoạt động`,
  processing_position_title: ({ pool_name }: Values<'pool_name'>) => `${pool_name}: đang mở`,
  stopping_position_title: ({ pool_name }: Values<'pool_name'>) => `${pool_name}: đang đóng`,
  stopped_position_title: ({ pool_name }: Values<'pool_name'>) => `${pool_name}: đã đóng`,
  aborted_position_title: ({ pool_name }: Values<'pool_name'>) => `${pool_name}: chưa mở được`,
  dual_bonus_info: ({ bonus_apr }: Values<'bonus_apr'>) => `Thưởng thêm: ${bonus_apr} mỗi năm`,
  liquidity_answer_3: () => (
    <VText>
      Bạn nhận một phần của <VText bold>mọi khoản phí swap</VText> trong bể, theo tỷ lệ số coin bạn góp.
    </VText>
  ),
  liquidity_answer_7: () => (
    <VText>
      <P>
        Khi giá thay đổi, bể sẽ thay đổi tỷ lệ hai coin của bạn. Khi rút ra, giá trị có thể thấp hơn so với việc chỉ giữ
        coin.
      </P>
      {'\n'}
      {'\n'}
      <P>Phí bạn nhận được sẽ bù lại một phần hoặc toàn bộ. Tham gia càng lâu, khả năng bù càng cao.</P>
    </VText>
  ),
  liquidity_risk_explanation: ({
    baseCoin,
    liquidatedLossPercentage,
    liquidatedPrice,
  }: Nodes<'baseCoin' | 'liquidatedLossPercentage' | 'liquidatedPrice'>) => (
    <VText>
      Nếu lỗ <VText bold>{liquidatedLossPercentage}%</VText> (~{liquidatedPrice}/{baseCoin}), khoản đầu tư sẽ tự đóng để
      giữ lại phần còn lại.
    </VText>
  ),
};
