/*
 * Provides the Hausa wording of the marketplace's landing pages: what makers and takers are,
 * wholesale trades, news and press contacts, instant trades and gift cards. Entries come in three
 * shapes: fixed strings, functions that return a string, and functions that return elements
 * because part of the text is bold, linked or coloured. The caller has to use each in its own way,
 * so changing an entry's shape also affects the place that shows it.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Link, VText } from '@/ui/markup';
import { marketingEmail } from '@/ui/markup/addresses';
import type { p2pLanding as english } from '../en/p2pLanding';

/**
 * Values are for entries that build a string, and Nodes for entries that place what they get
 * between tags. Keep that pairing when adding one, since an element put into a template string
 * would come out as "[object Object]".
 */
export const p2pLanding: Translated<typeof english> = {
  // Coins and their prices
  hero_desc: ({ countryName, currency }: Values<'countryName' | 'currency'>) =>
    `Ku saya ku sayar da Bitcoin da sauran coins tare da mutane a ${countryName}. Ku biya ta transfer ɗin banki ko daga wallet ɗinku na ${currency} a Vantorix.`,

  // The exchange's own tokens of currencies
  fiat_token_banner: ({ token, currency }: Values<'token' | 'currency'>) =>
    `1 ${token} yana wakiltar 1 ${currency} a Vantorix. Ku sayi ${token} don saka kuɗi a wallet ɗinku na ${currency}, ku sayar da shi don cire kuɗi.`,

  // Making offers and taking them
  maker_legend: () => (
    <VText>
      <VText bold>Maker (mai talla)</VText>: wanda{' '}
      <ExternalLink href="/forum/post/14209-creating-ads-p2">ya saka talla</ExternalLink> don saye ko sayar da coin a
      farashin da yake so. Ana kulle coin ɗin mai sayarwa da zarar an buɗe ciniki.
    </VText>
  ),
  // A counterpart to maker_legend: the maker names the price and the taker accepts it. It takes no
  // values but is still a function, so it has to be called to get its element.
  taker_legend: () => (
    <VText>
      <VText bold>Taker</VText>: wanda ya zaɓi talla ya yi ciniki a farashin maker.
    </VText>
  ),
  // The percent sign is part of the text, so pass the bare number: 1 gives "1%". The explicit {'
  // '} keeps a space before the number, because JSX drops the line break there.
  wholesale_banner_msg: ({ minTradeAmount, tradingFeePercent }: Nodes<'minTradeAmount' | 'tradingFeePercent'>) => (
    <VText>
      <VText bold>Vantorix Wholesale</VText> na ciniki ne da ya kai {minTradeAmount} ko fiye, da tsayayyen caji na{' '}
      {tradingFeePercent}%.
    </VText>
  ),
  // Says as a plain string nearly what wholesale_banner_msg says with markup. Both state the
  // minimum amount and the fixed fee, so their wording and values should be kept in step.
  wholesale_landing_msg: ({ minTradeAmount, tradingFeePercent }: Values<'minTradeAmount' | 'tradingFeePercent'>) =>
    `Vantorix Wholesale: ku yi cinikin ${minTradeAmount} ko fiye, da tsayayyen caji na ${tradingFeePercent}%`,

  // News and press
  news_desc: () => (
    <VText>
      Sababbin labaran coin. Kuna son tattaunawa? Ku shigo <ExternalLink href="/forum">dandalinmu</ExternalLink>.
    </VText>
  ),
  // The address is fetched twice, once for the mailto target and once for the visible text. Both
  // must come from the same call, or a reader would see one address and write to another.
  for_all_media_inquiries_please_email_us: () => (
    <VText>
      Tambayoyin ƴan jarida, ku turo mana email a{' '}
      <Link href={`mailto:${marketingEmail()}`}>
        <VText color="purple">{marketingEmail()}</VText>
      </Link>
    </VText>
  ),

  // The market in its older drawings, and the one for gift cards
  landing_buy_sell_in_one_minute: ({ currency }: Nodes<'currency'>) => (
    <VText>Ku saya ku sayar da coin da {currency} cikin mintuna</VText>
  ),
  // The coin's name is followed by the separate word "ɗin", so a bare name such as Bitcoin fits
  // without any ending.
  brand_promise: ({ coinName }: Values<'coinName'>) =>
    `Muna kulle ${coinName} ɗin mai sayarwa har sai an tabbatar da biyan kuɗin.`,
  buy_sell_crypto_with: 'Ku saya ku sayar da coin da',
  instant_buy_switch_label: 'Saye nan take',
  instant_buy_switch_title: 'Ku saya nan take daga wallet ɗinku',
  instant_buy_switch_title_v2_1: 'Ku yi ciniki nan take ta wallet ɗinku',
  instant_buy_switch_description: 'Ku biya daga wallet ɗinku, ku samu coin ɗinku nan take.',
  instant_sell_switch_label: 'Sayarwa nan take',
  instant_sell_switch_title: 'Ku sayar, kuɗin su shigo wallet ɗinku',
  instant_sell_switch_description: 'A biya ku daga wallet ɗin mai saye zuwa naku, ba tare da transfer ɗin banki ba.',
  instant_trade_switch_note:
    'Za a nuna tallan da ake biya daga wallet zuwa wallet a Vantorix kawai. Ba sai an jira transfer ɗin banki ba: da zarar kuɗi suna wallet ɗin mai saye, ana gama cinikin cikin sakan kaɗan.',
  // Despite its key, this is about buying the coin and paying with gift cards, not about buying
  // cards: Bitcoin gives "Sayi Bitcoin da gift cards".
  gift_cards_buy: ({ coinName }: Values<'coinName'>) => `Sayi ${coinName} da gift cards`,
  // The opposite direction: the reader gives up the coin and receives gift cards. Swapping these
  // two would reverse the trade being offered.
  gift_cards_sell: ({ coinName }: Values<'coinName'>) => `Sayar da ${coinName} ku samu gift cards`,
  quick_kyc_required: 'Ku tabbatar da shaidarku don yin ciniki da mutane a nan.',
  quick_kyc_in_review: 'Har yanzu muna duba takardunku. Za ku iya yin ciniki da zarar mun karɓe su.',
};
