/*
 * Gives the Thai wording for the peer-to-peer market's landing pages, keyed as in the English
 * table. Fixed text is a plain string, while text with values in it or markup around it is a
 * function that the page calls. Functions that return a template literal take `Values`; those that
 * take `Nodes` return `VText`, where an element can stand inside the sentence.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Link, VText } from '@/ui/markup';
import { marketingEmail } from '@/ui/markup/addresses';
import type { p2pLanding as english } from '../en/p2pLanding';

export const p2pLanding: Translated<typeof english> = {
  // Coins and their prices
  hero_desc: ({ countryName, currency }: Values<'countryName' | 'currency'>) =>
    `ซื้อขาย Bitcoin และเหรียญอื่นกับคนใน${countryName} จ่ายด้วยการโอนผ่านธนาคารหรือจากกระเป๋า Vantorix ${currency} ของคุณ`,

  // The exchange's own tokens of currencies
  fiat_token_banner: ({ token, currency }: Values<'token' | 'currency'>) =>
    `1 ${token} แทน 1 ${currency} บน Vantorix ซื้อ ${token} เพื่อเติมเงินเข้ากระเป๋า ${currency} ของคุณ ขายเพื่อนำเงินออก`,

  // Making offers and taking them
  maker_legend: () => (
    <VText>
      <VText bold>ผู้ลงประกาศ (Maker)</VText>: คนที่{' '}
      <ExternalLink href="/forum/post/14209-creating-ads-p2">ลงประกาศ</ExternalLink> ซื้อหรือขายเหรียญในราคาที่ตัวเองต้องการ
      เหรียญของผู้ขายจะล็อกไว้เมื่อรายการซื้อขายเปิด
    </VText>
  ),
  // Takes no values but is still a function, so the markup is created when a page asks for it and
  // not when the module loads.
  taker_legend: () => (
    <VText>
      <VText bold>ผู้รับประกาศ (Taker)</VText>: คนที่เลือกประกาศแล้วซื้อขายในราคาของผู้ลงประกาศ
    </VText>
  ),
  // The `{' '}` before the line break keeps a space in front of the fee, since JSX drops
  // whitespace that contains a newline. The percent sign is added here: a fee of 0.5 reads 'คงที่
  // 0.5%'.
  wholesale_banner_msg: ({ minTradeAmount, tradingFeePercent }: Nodes<'minTradeAmount' | 'tradingFeePercent'>) => (
    <VText>
      <VText bold>Vantorix Wholesale</VText>&nbsp;สำหรับการซื้อขายตั้งแต่ {minTradeAmount} ขึ้นไป ค่าธรรมเนียมคงที่{' '}
      {tradingFeePercent}%
    </VText>
  ),
  // The same offer as the banner above, as a string for places that cannot hold markup. An element
  // passed in here would print as '[object Object]'.
  wholesale_landing_msg: ({ minTradeAmount, tradingFeePercent }: Values<'minTradeAmount' | 'tradingFeePercent'>) =>
    `Vantorix Wholesale: ซื้อขายตั้งแต่ ${minTradeAmount} ขึ้นไป ค่าธรรมเนียมคงที่ ${tradingFeePercent}%`,

  // News and press
  news_desc: () => (
    <VText>
      ข่าวล่าสุดเกี่ยวกับเหรียญ อยากคุยเรื่องนี้? มาร่วม <ExternalLink href="/forum">ชุมชน</ExternalLink> ของเรา
    </VText>
  ),
  // The address is asked for twice, once for the mailto link and once for the visible text, so
  // what the reader sees is also where the message goes.
  for_all_media_inquiries_please_email_us: () => (
    <VText>
      สำหรับสื่อมวลชน ติดต่อเราทางอีเมลที่{' '}
      <Link href={`mailto:${marketingEmail()}`}>
        <VText color="purple">{marketingEmail()}</VText>
      </Link>
    </VText>
  ),

  // The market in its older drawings, and the one for gift cards
  landing_buy_sell_in_one_minute: ({ currency }: Nodes<'currency'>) => <VText>ซื้อขายเหรียญด้วย {currency} ในไม่กี่นาที</VText>,
  // `offer_buyer_protection` in the offer texts opens with this same promise, so a change to one
  // belongs in the other.
  brand_promise: ({ coinName }: Values<'coinName'>) => `เราล็อก ${coinName} ของผู้ขายไว้จนกว่าการชำระเงินจะได้รับการยืนยัน`,
  buy_sell_crypto_with: 'ซื้อขายเหรียญด้วย',
  instant_buy_switch_label: 'ซื้อทันที',
  instant_buy_switch_title: 'ซื้อทันทีจากกระเป๋าของคุณ',
  instant_buy_switch_title_v2_1: 'ซื้อขายทันทีผ่านกระเป๋าของคุณ',
  instant_buy_switch_description: 'จ่ายจากกระเป๋าของคุณแล้วรับเหรียญทันที',
  instant_sell_switch_label: 'ขายทันที',
  instant_sell_switch_title: 'ขายแล้วรับเงินเข้ากระเป๋าของคุณ',
  instant_sell_switch_description: 'รับเงินจากกระเป๋าของผู้ซื้อเข้ากระเป๋าของคุณ โดยไม่ต้องโอนผ่านธนาคาร',
  instant_trade_switch_note:
    'แสดงเฉพาะประกาศที่จ่ายจากกระเป๋าถึงกระเป๋าบน Vantorix ไม่ต้องรอการโอนผ่านธนาคาร: เมื่อเงินอยู่ในกระเป๋าของผู้ซื้อแล้ว รายการจะเสร็จในไม่กี่วินาที',
  // The gift card is what the user pays with here; in the sell text below it is what they receive.
  gift_cards_buy: ({ coinName }: Values<'coinName'>) => `ซื้อ ${coinName} ด้วยบัตรของขวัญ`,
  gift_cards_sell: ({ coinName }: Values<'coinName'>) => `ขาย ${coinName} รับบัตรของขวัญ`,
  quick_kyc_required: 'ยืนยันตัวตนเพื่อซื้อขายกับคนที่นี่',
  quick_kyc_in_review: 'เรายังตรวจสอบเอกสารของคุณอยู่ คุณจะซื้อขายได้ทันทีที่เอกสารผ่าน',
};
