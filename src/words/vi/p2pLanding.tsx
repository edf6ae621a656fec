/*
 * Supplies Vietnamese text for the trading landing page, including the maker and taker legends,
 * the wholesale banner, press contact and instant trade switches. Entries come in three forms:
 * fixed strings, functions returning a string, and functions returning JSX where the sentence
 * needs bold text or links. String builders take Values and JSX builders with placeholders take
 * Nodes.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Link, VText } from '@/ui/markup';
import { marketingEmail } from '@/ui/markup/addresses';
import type { p2pLanding as english } from '../en/p2pLanding';

/**
 * The form of an entry decides where it can go. One that returns JSX cannot serve as a page title
 * or attribute, and an element passed into a template string would print as '[object Object]'. In
 * the JSX entries, the {' '} pieces keep a space that JSX would otherwise drop at a line break.
 */
export const p2pLanding: Translated<typeof english> = {
  // Coins and their prices
  hero_desc: ({ countryName, currency }: Values<'countryName' | 'currency'>) =>
    `Mua bán Bitcoin và các coin khác với người dùng tại ${countryName}. Thanh toán bằng chuyển khoản ngân hàng hoặc từ ví ${currency} trên Vantorix.`,

  // The exchange's own tokens of currencies
  fiat_token_banner: ({ token, currency }: Values<'token' | 'currency'>) =>
    `Trên Vantorix, 1 ${token} tương ứng với 1 ${currency}. Mua ${token} để nạp tiền vào ví ${currency}, bán để rút tiền.`,

  // Making offers and taking them
  maker_legend: () => (
    <VText>
      <VText bold>Maker (Advertiser)</VText>: người{' '}
      <ExternalLink href="/forum/post/14209-creating-ads-p2">đăng quảng cáo</ExternalLink> để mua hoặc bán coin theo giá
      mình muốn. Coin của người bán được khóa khi giao dịch mở.
    </VText>
  ),
  // Takes no values but is still a function, so the markup is built when it is called. The taker
  // accepts the price the maker set, which mirrors the maker legend above.
  taker_legend: () => (
    <VText>
      <VText bold>Taker</VText>: người chọn một quảng cáo và giao dịch theo giá của maker.
    </VText>
  ),
  // The percent sign is part of the text, so pass 0.1 for 0.1%, not a fraction such as 0.001. No
  // currency is added to minTradeAmount, so it must carry its own unit. The &nbsp; keeps the space
  // after the bold name and stops a line break there.
  wholesale_banner_msg: ({ minTradeAmount, tradingFeePercent }: Nodes<'minTradeAmount' | 'tradingFeePercent'>) => (
    <VText>
      <VText bold>Vantorix Wholesale</VText>&nbsp;dành cho giao dịch từ {minTradeAmount} trở lên, với phí cố định{' '}
      {tradingFeePercent}%.
    </VText>
  ),
  // The same offer as the banner above in plain text, for places that cannot take markup. Change
  // the terms in both together.
  wholesale_landing_msg: ({ minTradeAmount, tradingFeePercent }: Values<'minTradeAmount' | 'tradingFeePercent'>) =>
    `Vantorix Wholesale: giao dịch từ ${minTradeAmount} trở lên với phí cố định ${tradingFeePercent}%`,

  // News and press
  news_desc: () => (
    <VText>
      Tin mới nhất về coin. Bạn muốn trao đổi thêm? Hãy tham gia <ExternalLink href="/forum">cộng đồng</ExternalLink>{' '}
      của chúng tôi.
    </VText>
  ),
  // The address is read from marketingEmail() for both the mailto link and the visible label, so
  // the two cannot drift apart through an edit here.
  for_all_media_inquiries_please_email_us: () => (
    <VText>
      Mọi yêu cầu từ báo chí, vui lòng gửi email đến{' '}
      <Link href={`mailto:${marketingEmail()}`}>
        <VText color="purple">{marketingEmail()}</VText>
      </Link>
    </VText>
  ),

  // The market in its older drawings, and the one for gift cards
  landing_buy_sell_in_one_minute: ({ currency }: Nodes<'currency'>) => (
    <VText>Mua bán coin bằng {currency} trong vài phút</VText>
  ),
  // States the locking promise for one named coin: 'Bitcoin' gives 'Chúng tôi khóa Bitcoin của
  // người bán' and then the condition for release.
  brand_promise: ({ coinName }: Values<'coinName'>) =>
    `Chúng tôi khóa ${coinName} của người bán cho đến khi thanh toán được xác nhận.`,
  buy_sell_crypto_with: 'Mua bán coin bằng',
  instant_buy_switch_label: 'Mua ngay',
  instant_buy_switch_title: 'Mua ngay bằng tiền trong ví',
  instant_buy_switch_title_v2_1: 'Giao dịch ngay qua ví',
  instant_buy_switch_description: 'Trả từ ví và nhận coin ngay.',
  instant_sell_switch_label: 'Bán ngay',
  instant_sell_switch_title: 'Bán và nhận tiền vào ví',
  instant_sell_switch_description: 'Tiền chuyển từ ví của người mua sang ví của bạn, không cần chuyển khoản ngân hàng.',
  instant_trade_switch_note:
    'Chỉ hiện những người trả và nhận tiền từ ví sang ví trên Vantorix. Không phải chờ chuyển khoản ngân hàng: khi tiền đã có trong ví của người mua, giao dịch hoàn tất trong vài giây.',
  // Here gift cards are what the user pays with, hence 'bằng'.
  gift_cards_buy: ({ coinName }: Values<'coinName'>) => `Mua ${coinName} bằng thẻ quà tặng`,
  // Here gift cards are what the user gets, hence 'lấy'. Swapping the two words would reverse the
  // meaning.
  gift_cards_sell: ({ coinName }: Values<'coinName'>) => `Bán ${coinName} lấy thẻ quà tặng`,
  quick_kyc_required: 'Xác minh danh tính để giao dịch với người dùng ở đây.',
  quick_kyc_in_review: 'Chúng tôi đang kiểm tra giấy tờ của bạn. Bạn giao dịch được ngay khi giấy tờ được chấp nhận.',
};
