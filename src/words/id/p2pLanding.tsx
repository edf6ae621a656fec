/*
 * Provides the Indonesian texts of the trading landing page, from the introduction and the maker
 * and taker legends to the instant trade switches and gift cards. Entries come in three forms:
 * fixed strings, functions returning a string, and functions returning JSX where the text needs
 * bold type, links or colour. The caller has to handle each form and pass the values in, as
 * nothing is computed here.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Link, VText } from '@/ui/markup';
import { marketingEmail } from '@/ui/markup/addresses';
import type { p2pLanding as english } from '../en/p2pLanding';

export const p2pLanding: Translated<typeof english> = {
  // Coins and their prices
  hero_desc: ({ countryName, currency }: Values<'countryName' | 'currency'>) =>
    `Jual beli Bitcoin dan koin lain dengan pengguna di ${countryName}. Bayar lewat transfer bank atau dari dompet ${currency} Anda di Vantorix.`,

  // The exchange's own tokens of currencies
  fiat_token_banner: ({ token, currency }: Values<'token' | 'currency'>) =>
    `1\u00a0${token} mewakili 1\u00a0${currency} di Vantorix. Beli ${token} untuk mengisi dompet ${currency} Anda, jual untuk menarik uangnya.`,

  // Making offers and taking them
  maker_legend: () => (
    <VText>
      <VText bold>Maker (pengiklan)</VText>: orang yang{' '}
      <ExternalLink href="/forum/post/14209-creating-ads-p2">memasang iklan</ExternalLink>&nbsp;untuk membeli atau
      menjual koin dengan harga yang diinginkannya. Koin penjual dikunci begitu transaksi dibuka.
    </VText>
  ),
  // Builds on the maker legend before it: "maker" is used here without being explained, so the two
  // belong together.
  taker_legend: () => (
    <VText>
      <VText bold>Taker</VText>: orang yang memilih iklan dan bertransaksi dengan harga dari maker.
    </VText>
  ),
  // The values are set as JSX children, so they are typed as Nodes, not Values. The explicit {' '}
  // keeps the space before the fee, because JSX drops whitespace around a line break. The percent
  // sign is added here: 0.1 shows as 0.1%.
  wholesale_banner_msg: ({ minTradeAmount, tradingFeePercent }: Nodes<'minTradeAmount' | 'tradingFeePercent'>) => (
    <VText>
      <VText bold>Vantorix Wholesale</VText>&nbsp;khusus untuk transaksi {minTradeAmount} atau lebih, dengan biaya tetap{' '}
      {tradingFeePercent}%.
    </VText>
  ),
  // Says the same as the banner above, but as a plain string. An element passed into this template
  // would come out as "[object Object]".
  wholesale_landing_msg: ({ minTradeAmount, tradingFeePercent }: Values<'minTradeAmount' | 'tradingFeePercent'>) =>
    `Vantorix Wholesale: transaksi ${minTradeAmount} atau lebih dengan biaya tetap ${tradingFeePercent}%`,

  // News and press
  news_desc: () => (
    <VText>
      Kabar terbaru tentang koin. Ingin membahasnya? Bergabunglah dengan{' '}
      <ExternalLink href="/forum">komunitas</ExternalLink> kami.
    </VText>
  ),
  // Calls marketingEmail() for both the mailto target and the visible text, so the two cannot
  // drift apart. The call happens when the entry is used, not when the module loads.
  for_all_media_inquiries_please_email_us: () => (
    <VText>
      Untuk pertanyaan media, kirim email ke{' '}
      <Link href={`mailto:${marketingEmail()}`}>
        <VText color="purple">{marketingEmail()}</VText>
      </Link>
    </VText>
  ),

  // The market in its older drawings, and the one for gift cards
  landing_buy_sell_in_one_minute: ({ currency }: Nodes<'currency'>) => (
    <VText>Jual beli koin dengan {currency} dalam hitungan menit</VText>
  ),
  // The word "penjual" after the coin makes it the seller's: BTC gives "Kami mengunci BTC
  // penjual", so the lock is on the seller's coins, not the reader's.
  brand_promise: ({ coinName }: Values<'coinName'>) =>
    `Kami mengunci ${coinName} penjual sampai pembayaran dikonfirmasi.`,
  buy_sell_crypto_with: 'Jual beli koin dengan',
  instant_buy_switch_label: 'Beli instan',
  instant_buy_switch_title: 'Beli seketika dari dompet Anda',
  instant_buy_switch_title_v2_1: 'Transaksi seketika lewat dompet Anda',
  instant_buy_switch_description: 'Bayar dari dompet dan langsung terima koin Anda.',
  instant_sell_switch_label: 'Jual instan',
  instant_sell_switch_title: 'Jual dan terima uangnya di dompet Anda',
  instant_sell_switch_description: 'Uangnya masuk dari dompet pembeli ke dompet Anda, tanpa transfer bank.',
  instant_trade_switch_note:
    'Hanya menampilkan iklan yang dibayar dari dompet ke dompet di Vantorix. Tidak perlu menunggu transfer bank: begitu uangnya ada di dompet pembeli, transaksi selesai dalam hitungan detik.',
  gift_cards_buy: ({ coinName }: Values<'coinName'>) => `Beli ${coinName} dengan kartu hadiah`,
  // Not a mirror of the buying label: the gift card is what the seller receives, so a comma and
  // "terima" replace "dengan".
  gift_cards_sell: ({ coinName }: Values<'coinName'>) => `Jual ${coinName}, terima kartu hadiah`,
  quick_kyc_required: 'Verifikasi identitas Anda untuk bertransaksi dengan pengguna lain di sini.',
  quick_kyc_in_review: 'Kami masih memeriksa dokumen Anda. Anda bisa bertransaksi begitu dokumennya kami terima.',
};
