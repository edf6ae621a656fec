/*
 * Provides the Persian texts of the trading market's landing pages, as strings, functions that
 * fill in strings, and functions that return markup. Entries typed with Values build text from
 * template strings, so an element passed there would be printed as an object. Entries typed with
 * Nodes place what they get inside markup and can show styled elements.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Link, VText } from '@/ui/markup';
import { marketingEmail } from '@/ui/markup/addresses';
import type { p2pLanding as english } from '../en/p2pLanding';

/**
 * Names in the braces are part of the contract with callers. Some entries want a coin, others a
 * currency, and the template strings print either one without checking it.
 */
export const p2pLanding: Translated<typeof english> = {
  // Coins and their prices
  hero_desc: ({ countryName, currency }: Values<'countryName' | 'currency'>) =>
    `بیت‌کوین و رمزارزهای دیگر را با مردم ${countryName} بخرید و بفروشید. با انتقال بانکی یا از کیف پول ${currency} خود در Vantorix بپردازید.`,

  // The exchange's own tokens of currencies
  fiat_token_banner: ({ token, currency }: Values<'token' | 'currency'>) =>
    `هر 1 ${token} در Vantorix برابر 1 ${currency} است. برای واریز به کیف پول ${currency} خود ${token} بخرید و برای برداشت آن را بفروشید.`,

  // Making offers and taking them
  maker_legend: () => (
    <VText>
      <VText bold>سازنده (آگهی‌دهنده)</VText>: کسی که برای خرید یا فروش رمزارز به قیمت دلخواه خود{' '}
      <ExternalLink href="/forum/post/14209-creating-ads-p2">آگهی می‌گذارد</ExternalLink>. همین که معامله باز شود، رمزارز
      فروشنده قفل می‌شود.
    </VText>
  ),
  // The counterpart of maker_legend: the maker sets the price, and the taker trades at it. Both
  // put the term in bold and explain it after a colon, so they read as a pair.
  taker_legend: () => (
    <VText>
      <VText bold>پذیرندهٔ آگهی</VText>: کسی که آگهی‌ای را انتخاب می‌کند و به قیمت آگهی‌دهنده معامله می‌کند.
    </VText>
  ),
  // The percent sign is in the text, so the fee comes as a bare number: 0.1 shows as 0.1%. The {'
  // '} at the end of the line is needed because JSX drops a space that sits next to a line break,
  // and the words would run into the number.
  wholesale_banner_msg: ({ minTradeAmount, tradingFeePercent }: Nodes<'minTradeAmount' | 'tradingFeePercent'>) => (
    <VText>
      <VText bold>معاملهٔ عمدهٔ Vantorix</VText>&nbsp;برای معامله‌های {minTradeAmount} و بیشتر است، با کارمزد ثابت{' '}
      {tradingFeePercent}%.
    </VText>
  ),
  // The same terms as the banner above, as a plain string for places that cannot hold markup.
  // Change the two together.
  wholesale_landing_msg: ({ minTradeAmount, tradingFeePercent }: Values<'minTradeAmount' | 'tradingFeePercent'>) =>
    `معاملهٔ عمدهٔ Vantorix: ${minTradeAmount} یا بیشتر، با کارمزد ثابت ${tradingFeePercent}%`,

  // News and press
  news_desc: () => (
    <VText>
      تازه‌ترین خبرهای رمزارز. می‌خواهید درباره‌اش حرف بزنید؟ به <ExternalLink href="/forum">انجمن ما</ExternalLink>{' '}
      بیایید.
    </VText>
  ),
  // The address is read when the text is drawn, not when the table is loaded. The link and the
  // visible words call the same function, so they show the same address.
  for_all_media_inquiries_please_email_us: () => (
    <VText>
      پرسش رسانه‌ای دارید؟ به ما ایمیل بزنید:{' '}
      <Link href={`mailto:${marketingEmail()}`}>
        <VText color="purple">{marketingEmail()}</VText>
      </Link>
    </VText>
  ),

  // The market in its older drawings, and the one for gift cards
  landing_buy_sell_in_one_minute: ({ currency }: Nodes<'currency'>) => (
    <VText>خرید و فروش رمزارز با {currency} در چند دقیقه</VText>
  ),
  // The coin opens the sentence and the word for "seller" follows it directly, which makes "the
  // seller's BTC". Only a coin name or code fits there.
  brand_promise: ({ coinName }: Values<'coinName'>) => `${coinName} فروشنده را تا تأیید پرداخت قفل می‌کنیم.`,
  buy_sell_crypto_with: 'خرید و فروش رمزارز با',
  instant_buy_switch_label: 'خرید فوری',
  instant_buy_switch_title: 'خرید فوری از کیف پول',
  instant_buy_switch_title_v2_1: 'معاملهٔ فوری با کیف پول',
  instant_buy_switch_description: 'از کیف پول خود بپردازید و رمزارز را همان لحظه بگیرید.',
  instant_sell_switch_label: 'فروش فوری',
  instant_sell_switch_title: 'فروش با دریافت پول در کیف پول',
  instant_sell_switch_description: 'پول از کیف پول خریدار به کیف پول شما می‌آید، بدون انتقال بانکی.',
  instant_trade_switch_note:
    'فقط آگهی‌هایی را نشان می‌دهد که در Vantorix از کیف پول به کیف پول پرداخت می‌شوند. منتظر انتقال بانکی نمی‌مانید: همین که پول در کیف پول خریدار باشد، معامله در چند ثانیه انجام می‌شود.',
  // The coin is what the reader gets, and the gift card is what they pay with.
  gift_cards_buy: ({ coinName }: Values<'coinName'>) => `خرید ${coinName} با کارت هدیه`,
  // The reverse of gift_cards_buy: the coin is given up in exchange for a gift card.
  gift_cards_sell: ({ coinName }: Values<'coinName'>) => `فروش ${coinName} در ازای کارت هدیه`,
  quick_kyc_required: 'برای معامله با مردم در اینجا احراز هویت کنید.',
  quick_kyc_in_review: 'هنوز مدارک شما را بررسی می‌کنیم. همین که پذیرفته شود، می‌توانید معامله کنید.',
};
