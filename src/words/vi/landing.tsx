/*
 * Supplies the Vietnamese wording of the landing page, from coin prices and trading offers to
 * press contact and gift cards. A caller picks an entry by key: strings are ready to show, while
 * functions take one object of named values, or nothing, and return a template string or a VText
 * element. Functions that build strings type their argument with Values, those that build elements
 * with Nodes. No entry calls another or keeps state.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Link, VText } from '@/ui/markup';
import { forumPost, marketingEmail } from '@/ui/markup/addresses';
import type { landing as english } from '../en/landing';

/**
 * The English table is imported as a type, so it shapes this one during type checking and adds no
 * runtime import of the English text.
 */
export const landing: Translated<typeof english> = {
  // Coins and their prices
  hero_desc: ({ countryName, currency }: Values<'countryName' | 'currency'>) =>
    `Mua bán coin bằng ${currency} với người dùng tại ${countryName}.`,
  vantorixDetail: ({ coin }: Values<'coin'>) => `Mua bán ${coin} trên Vantorix`,
  converter_desc: ({ currency }: Values<'currency'>) => `Xem giá trị của coin bằng ${currency}.`,
  popular_price_conversions_head: ({ currency }: Values<'currency'>) => `Giá coin bằng ${currency}`,
  popular_price_conversions_desc: ({ currency }: Values<'currency'>) =>
    `Các mức ${currency} được tra cứu nhiều nhất. Mọi giá đều theo thị trường ${currency}.`,
  // Direction matters: from 'BTC' and to 'VND' give 'BTC sang VND'.
  popular_conversion_sub_head: ({ from, to }: Values<'from' | 'to'>) => `${from} sang ${to}`,
  // The sentence adds no currency, so value must arrive with its unit, as in '10 USD'.
  get_amount_of_dollar_in_coin_for_both: ({ coin, value }: Values<'coin' | 'value'>) =>
    `${value} bằng ${coin} cho bạn và người bạn mời`,
  // send_money opens the sentence, so it has to be a finished phrase with its capital letter.
  landing_explain_take_send_money: ({ send_money }: Values<'send_money'>) =>
    `${send_money} bằng ngân hàng bạn vẫn dùng`,
  landing_explain_take_payment_proof: ({ take_of_payment_proof }: Values<'take_of_payment_proof'>) =>
    `${take_of_payment_proof} và tải lên`,

  // The exchange's own tokens of currencies
  fiat_token_banner: ({ token, currency }: Values<'token' | 'currency'>) =>
    `1 ${token} luôn có giá trị 1 ${currency}. Mua để nạp tiền vào ví ${currency}, bán để rút tiền.`,

  // Making offers and taking them
  maker_legend: () => (
    <VText>
      <VText bold>Maker (Advertiser)</VText>: đăng quảng cáo và chờ.{' '}
      <ExternalLink href={forumPost('good_offers')}>Thế nào là quảng cáo tốt?</ExternalLink>
    </VText>
  ),
  taker_legend: () => (
    <VText>
      <VText bold>Taker</VText>: chọn quảng cáo và giao dịch ngay.
    </VText>
  ),
  // The percent sign belongs to the text: pass 0.1 to show '0.1%'. The non-breaking space keeps
  // the bold name on one line with the word after it.
  wholesale_banner_msg: ({ minTradeAmount, tradingFeePercent }: Nodes<'minTradeAmount' | 'tradingFeePercent'>) => (
    <VText>
      <VText bold>Vantorix Wholesale</VText>&nbsp;dành cho giao dịch từ {minTradeAmount}, phí chỉ {tradingFeePercent}%.
    </VText>
  ),
  // Says the same as wholesale_banner_msg as a plain string. An element passed here would print as
  // '[object Object]'.
  wholesale_landing_msg: ({ minTradeAmount, tradingFeePercent }: Values<'minTradeAmount' | 'tradingFeePercent'>) =>
    `Giao dịch từ ${minTradeAmount}, phí chỉ ${tradingFeePercent}%`,

  // News and press
  news_desc: () => (
    <VText>
      Tin tức về coin từ <ExternalLink href="/forum">cộng đồng</ExternalLink> của chúng tôi.
    </VText>
  ),
  // The link target and the visible text both call marketingEmail, so the address shown is the
  // address written to.
  for_all_media_inquiries_please_email_us: () => (
    <VText>
      Bạn muốn viết về chúng tôi? Hãy liên hệ{' '}
      <Link href={`mailto:${marketingEmail()}`}>
        <VText color="purple">{marketingEmail()}</VText>
      </Link>
    </VText>
  ),
  intercom_message_with_ref: ({ ref }: Values<'ref'>) => `Tôi có câu hỏi về ${ref}.`,
  redirect_to: ({ url }: Values<'url'>) => `Bạn đang rời Vantorix để đến ${url}`,

  // The market in its older drawings, and the one for gift cards
  landing_buy_sell_in_one_minute: ({ currency }: Nodes<'currency'>) => (
    <VText>Mua bán coin bằng {currency} trong một phút</VText>
  ),
  brand_promise: ({ coinName }: Values<'coinName'>) =>
    `Vantorix khóa ${coinName} của người bán cho đến khi thanh toán được xác nhận.`,
  buy_sell_crypto_with: 'Mua bán coin bằng',
  instant_buy_switch_label: 'Mua ngay',
  instant_buy_switch_title: 'Mua ngay từ Vantorix',
  instant_buy_switch_title_v2_1: 'Giao dịch ngay với Vantorix',
  instant_buy_switch_description: 'Bạn nhận coin mà không phải chờ người bán.',
  instant_sell_switch_label: 'Bán ngay',
  instant_sell_switch_title: 'Bán ngay cho Vantorix',
  instant_sell_switch_description: 'Bạn nhận tiền mà không phải chờ người mua.',
  instant_trade_switch_note:
    'Bạn giao dịch trực tiếp với Vantorix theo giá hiển thị. Giao dịch hoàn tất trong vài giây.',
  gift_cards_buy: ({ coinName }: Values<'coinName'>) => `Mua ${coinName} bằng thẻ quà tặng`,
  gift_cards_sell: ({ coinName }: Values<'coinName'>) => `Bán ${coinName} lấy thẻ quà tặng`,
  quick_kyc_required: 'Hãy xác minh danh tính trước. Sau đó bạn có thể giao dịch với mọi người ở đây.',
};
