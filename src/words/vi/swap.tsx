import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, P, VText } from '@/ui/markup';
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
    `Bạn đang swap ${formattedSourceAmount} lấy ${formattedDestinationAmount}`,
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
      Lệnh nạp <VText bold>{source_coin_amount}</VText> {source_coin_currency} để mua{' '}
      <VText bold>{destination_coin_amount}</VText> {destination_coin_currency} với giá {price} {source_coin_currency}/
      {destination_coin_currency} đã hoàn tất.
    </VText>
  ),
  new_destination_coin_amount_warning: ({
    destination_coin_currency,
    new_destination_coin_amount,
    new_price,
    source_coin_currency,
  }: Nodes<'destination_coin_currency' | 'new_destination_coin_amount' | 'new_price' | 'source_coin_currency'>) => (
    <VText>
      Giá hiện tại là <VText bold>{new_price}</VText> {source_coin_currency}/{destination_coin_currency}. Nếu tiếp tục,
      bạn sẽ nhận <VText bold>{new_destination_coin_amount}</VText> {destination_coin_currency}.
    </VText>
  ),
  limit_order_price_warning: ({ formattedPercentage }: Values<'formattedPercentage'>) =>
    `Giá của bạn kém hơn giá thị trường ${formattedPercentage}.`,
  swap_fee_included: ({ destination_coin, source_coin }: Values<'destination_coin' | 'source_coin'>) =>
    `đã gồm phí swap từ ${source_coin} sang ${destination_coin}`,
  swap_coin_pairs_not_count: ({ pairs }: Values<'pairs'>) => `Không tính các lệnh swap của những cặp này: ${pairs}.`,
  maker_swap_legend: () => (
    <VText>
      <VText bold>Maker</VText>: người đặt lệnh "Swap theo giá bạn đặt" với giá tốt hơn giá thị trường, bán cao hơn hoặc
      mua thấp hơn. Đó là phần chưa khớp ngay của lệnh.
    </VText>
  ),
  taker_swap_legend: () => (
    <VText>
      <VText bold>Taker</VText>: người đặt lệnh "Swap theo giá thị trường", hoặc lệnh "Swap theo giá bạn đặt" với giá
      kém hơn giá thị trường. Đó là phần khớp ngay của lệnh.
    </VText>
  ),
  market_swap_fee_note: ({
    lowerBoundFeePercentage,
    pairFeeExample,
    upperBoundFeePercentage,
  }: Nodes<'lowerBoundFeePercentage' | 'pairFeeExample' | 'upperBoundFeePercentage'>) => (
    <VText>
      Phí <VText bold>Swap theo giá thị trường</VText>: từ {lowerBoundFeePercentage} đến {upperBoundFeePercentage}, tùy
      cặp giao dịch. Ví dụ: {pairFeeExample}.
    </VText>
  ),
  limit_swap_fee_note: ({
    lowerBoundFeePercentage,
    pairFeeExample,
    upperBoundFeePercentage,
  }: Nodes<'lowerBoundFeePercentage' | 'pairFeeExample' | 'upperBoundFeePercentage'>) => (
    <VText>
      Phí <VText bold>Swap theo giá bạn đặt</VText>: từ {lowerBoundFeePercentage} đến {upperBoundFeePercentage}, tùy cặp
      giao dịch. Ví dụ: {pairFeeExample}.
    </VText>
  ),
  swap_fee_note: () => (
    <VText>
      Lệnh swap chạy trên{' '}
      <ExternalLink href="/post/24465-vantorix-launches-vantorix-liquidity">Vantorix Liquidity</ExternalLink>. Bạn thấy
      phí trước khi xác nhận.
    </VText>
  ),
  swap_fee_note1: ({
    lowerLimitFee,
    poolFeeExample,
    upperLimitFee,
  }: Nodes<'lowerLimitFee' | 'poolFeeExample' | 'upperLimitFee'>) => (
    <VText>
      Phí <VText bold>Swap theo giá thị trường</VText>: từ {lowerLimitFee} đến {upperLimitFee}, tùy bể thanh khoản. Ví
      dụ: {poolFeeExample}.
    </VText>
  ),

  // Pools
  you_are_providing_liquidity_to_pool: ({
    pool_name,
    position_value_usd,
  }: Nodes<'pool_name' | 'position_value_usd'>) => (
    <VText>
      <VText>
        Bạn đang góp {position_value_usd} thanh khoản vào bể {pool_name}.
      </VText>
    </VText>
  ),
  started_position_title: ({ pool_name }: Values<'pool_name'>) => `Vị thế của bạn trong ${pool_name} đang mở`,
  processing_position_title: ({ pool_name }: Values<'pool_name'>) => `Đang mở vị thế trong ${pool_name}`,
  stopping_position_title: ({ pool_name }: Values<'pool_name'>) => `Đang đóng vị thế trong ${pool_name}`,
  stopped_position_title: ({ pool_name }: Values<'pool_name'>) => `Vị thế của bạn trong ${pool_name} đã đóng`,
  aborted_position_title: ({ pool_name }: Values<'pool_name'>) => `Không mở được vị thế trong ${pool_name}`,
  dual_bonus_info: ({ bonus_apr }: Values<'bonus_apr'>) => `Nhận thêm ${bonus_apr}% mỗi năm.`,
  liquidity_answer_3: () => (
    <VText>
      <VText bold>Vantorix Liquidity</VText> giúp bạn <VText bold>kiếm thu nhập thụ động</VText> bằng cách góp thanh
      khoản vào một bể. Mỗi bể có hai token: hai coin, hoặc một coin và một loại tiền (VND/NGN/MYR/INR/…). Mục tiêu là
      giá tốt nhất trên sàn và ít trượt giá hơn khi mua hoặc bán số lượng lớn.
    </VText>
  ),
  liquidity_answer_7: () => (
    <VText>
      <P>
        Tổn thất tạm thời là rủi ro của người cung cấp thanh khoản. Đó là phần giá trị coin bị giảm từ lúc bạn góp vào
        bể đến lúc rút ra, và chỉ xảy ra khi tỷ giá giữa hai coin thay đổi trong thời gian đó.
      </P>
      {'\n'}
      {'\n'}
      <P>
        Phí giao dịch bạn nhận được từ bể thường bù được khoản này mà vẫn có lãi. Tuy vậy, cung cấp thanh khoản không
        phải là không có rủi ro, và không ai bảo đảm bạn sẽ lấy lại đủ vốn.
      </P>
    </VText>
  ),
  liquidity_risk_explanation: ({
    baseCoin,
    liquidatedLossPercentage,
    liquidatedPrice,
  }: Nodes<'baseCoin' | 'liquidatedLossPercentage' | 'liquidatedPrice'>) => (
    <VText>
      Nếu giá coin giảm khoảng <VText bold>{liquidatedLossPercentage}%</VText> (~{liquidatedPrice}/{baseCoin}), chúng
      tôi sẽ đóng khoản đầu tư để trả nợ và lãi, rồi hoàn phần còn lại vào ví của bạn.
    </VText>
  ),
};
