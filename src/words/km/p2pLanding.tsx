/*
 * Gives the Khmer wording for the peer-to-peer market: landing texts, explanations of the two
 * sides of an offer, wholesale and gift card trading, and contact for the press. Sentences with
 * links, emphasis or inserted nodes return markup, while the others are strings or functions that
 * build one.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Link, VText } from '@/ui/markup';
import { marketingEmail } from '@/ui/markup/addresses';
import type { p2pLanding as english } from '../en/p2pLanding';

/**
 * Values are inserted by name and appear just as passed. In fiat_token_banner both figures 1 are
 * fixed words, so that text suits only a token worth exactly one unit of its currency.
 */
export const p2pLanding: Translated<typeof english> = {
  // Coins and their prices
  hero_desc: ({ countryName, currency }: Values<'countryName' | 'currency'>) =>
    `ទិញ និងលក់ Bitcoin និងកាក់ផ្សេងទៀត ជាមួយមនុស្សនៅ ${countryName}។ បង់ដោយផ្ទេរតាមធនាគារ ឬពីកាបូប ${currency} របស់អ្នកលើ Vantorix។`,

  // The exchange's own tokens of currencies
  fiat_token_banner: ({ token, currency }: Values<'token' | 'currency'>) =>
    `1 ${token} ស្មើនឹង 1 ${currency} លើ Vantorix។ ទិញ ${token} ដើម្បីដាក់ប្រាក់ចូលកាបូប ${currency} របស់អ្នក លក់វាដើម្បីដកប្រាក់ចេញ។`,

  // Making offers and taking them
  maker_legend: () => (
    <VText>
      <VText bold>អ្នកដាក់ប្រកាស</VText>៖ អ្នកដែល{' '}
      <ExternalLink href="/forum/post/14209-creating-ads-p2">ដាក់ប្រកាស</ExternalLink> ទិញ ឬលក់កាក់ តាមតម្លៃដែលខ្លួនចង់បាន។
      កាក់របស់អ្នកលក់ត្រូវបានចាក់សោ ពេលការជួញដូរបើក។
    </VText>
  ),
  // Counterpart of maker_legend: the maker sets the price and the taker accepts it. The two
  // definitions lean on each other's terms, so rename a role in both.
  taker_legend: () => (
    <VText>
      <VText bold>អ្នកទទួលប្រកាស</VText>៖ អ្នកដែលជ្រើសរើសប្រកាស ហើយជួញដូរតាមតម្លៃរបស់អ្នកដាក់ប្រកាស។
    </VText>
  ),
  // The percent sign is written here, so pass the bare number: 0.5 shows as 0.5%, while "0.5%"
  // would show the sign twice. The non-breaking space keeps the bold name on one line with the
  // word after it.
  wholesale_banner_msg: ({ minTradeAmount, tradingFeePercent }: Nodes<'minTradeAmount' | 'tradingFeePercent'>) => (
    <VText>
      <VText bold>Vantorix បោះដុំ</VText>&nbsp;សម្រាប់ការជួញដូរចាប់ពី {minTradeAmount} ឡើងទៅ ដោយមានថ្លៃសេវាថេរ{' '}
      {tradingFeePercent}%។
    </VText>
  ),
  // The plain string form of the banner above, for places that cannot take markup. It also adds
  // the percent sign itself.
  wholesale_landing_msg: ({ minTradeAmount, tradingFeePercent }: Values<'minTradeAmount' | 'tradingFeePercent'>) =>
    `Vantorix បោះដុំ៖ ជួញដូរចាប់ពី ${minTradeAmount} ឡើងទៅ ដោយមានថ្លៃសេវាថេរ ${tradingFeePercent}%`,

  // News and press
  news_desc: () => (
    <VText>
      ព័ត៌មានចុងក្រោយអំពីកាក់។ ចង់ជជែកអំពីវាទេ? ចូលរួម <ExternalLink href="/forum">សហគមន៍</ExternalLink> របស់យើង។
    </VText>
  ),
  // One helper supplies both the mailto target and the visible address, so they cannot drift
  // apart.
  for_all_media_inquiries_please_email_us: () => (
    <VText>
      សារព័ត៌មានដែលមានសំណួរ សូមផ្ញើអ៊ីមែលមកយើងតាម{' '}
      <Link href={`mailto:${marketingEmail()}`}>
        <VText color="purple">{marketingEmail()}</VText>
      </Link>
    </VText>
  ),

  // The market in its older drawings, and the one for gift cards
  landing_buy_sell_in_one_minute: ({ currency }: Nodes<'currency'>) => (
    <VText>ទិញ និងលក់កាក់ដោយប្រើ {currency} ក្នុងរយៈពេលប៉ុន្មាននាទី</VText>
  ),
  // States the same promise as the home page description, but names the seller's coin.
  brand_promise: ({ coinName }: Values<'coinName'>) => `យើងចាក់សោ ${coinName} របស់អ្នកលក់ រហូតដល់ការបង់ប្រាក់ត្រូវបានបញ្ជាក់។`,
  buy_sell_crypto_with: 'ទិញ និងលក់កាក់ដោយប្រើ',
  instant_buy_switch_label: 'ទិញភ្លាមៗ',
  instant_buy_switch_title: 'ទិញភ្លាមៗពីកាបូបរបស់អ្នក',
  instant_buy_switch_title_v2_1: 'ជួញដូរភ្លាមៗតាមកាបូបរបស់អ្នក',
  instant_buy_switch_description: 'បង់ពីកាបូបរបស់អ្នក ហើយទទួលកាក់ភ្លាមៗ។',
  instant_sell_switch_label: 'លក់ភ្លាមៗ',
  instant_sell_switch_title: 'លក់ ហើយទទួលប្រាក់ចូលកាបូបរបស់អ្នក',
  instant_sell_switch_description: 'ទទួលប្រាក់ពីកាបូបរបស់អ្នកទិញ ចូលកាបូបរបស់អ្នក ដោយមិនបាច់ផ្ទេរតាមធនាគារ។',
  instant_trade_switch_note:
    'បង្ហាញតែប្រកាសដែលបង់ពីកាបូបទៅកាបូបលើ Vantorix។ មិនបាច់ចាំការផ្ទេរតាមធនាគារទេ៖ ពេលប្រាក់មានក្នុងកាបូបអ្នកទិញ ការជួញដូរចប់ក្នុងរយៈពេលប៉ុន្មានវិនាទី។',
  // The coin is what the customer receives, and the gift card is the means of payment.
  gift_cards_buy: ({ coinName }: Values<'coinName'>) => `ទិញ ${coinName} ដោយប្រើកាតកាដូ`,
  // The reverse direction: the coin is given up and a gift card comes back.
  gift_cards_sell: ({ coinName }: Values<'coinName'>) => `លក់ ${coinName} យកកាតកាដូ`,
  quick_kyc_required: 'សូមផ្ទៀងផ្ទាត់អត្តសញ្ញាណ ដើម្បីជួញដូរជាមួយមនុស្សនៅទីនេះ។',
  quick_kyc_in_review: 'យើងនៅតែកំពុងពិនិត្យឯកសាររបស់អ្នក។ ពេលយើងទទួលយកហើយ អ្នកអាចជួញដូរបានភ្លាម។',
};
