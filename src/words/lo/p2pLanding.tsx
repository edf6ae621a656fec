/*
 * Supplies Lao texts for the market's landing pages in three forms: plain strings, functions that
 * return a string, and functions that return markup. The markup entries mix words with bold text
 * and links, so a sentence keeps its Lao word order instead of being glued together from pieces by
 * its caller. Values types what goes into strings, and Nodes types what goes between tags.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Link, VText } from '@/ui/markup';
import { marketingEmail } from '@/ui/markup/addresses';
import type { p2pLanding as english } from '../en/p2pLanding';

/**
 * Markup entries are functions even where they take no values, as maker_legend does: their
 * elements are built when the entry is called, not when the module loads.
 */
export const p2pLanding: Translated<typeof english> = {
  // Coins and their prices
  hero_desc: ({ countryName, currency }: Values<'countryName' | 'currency'>) =>
    `ຊື້ຂາຍ Bitcoin ແລະ ຫຼຽນອື່ນໆ ກັບຄົນໃນ ${countryName}. ຈ່າຍດ້ວຍການໂອນຜ່ານທະນາຄານ ຫຼື ຈາກກະເປົາເງິນ ${currency} ຂອງທ່ານໃນ Vantorix.`,

  // The exchange's own tokens of currencies
  fiat_token_banner: ({ token, currency }: Values<'token' | 'currency'>) =>
    `1 ${token} ແທນ 1 ${currency} ໃນ Vantorix. ຊື້ ${token} ເພື່ອເອົາເງິນເຂົ້າກະເປົາເງິນ ${currency} ຂອງທ່ານ, ຂາຍເພື່ອເອົາເງິນອອກ.`,

  // Making offers and taking them
  maker_legend: () => (
    <VText>
      <VText bold>Maker (ຜູ້ລົງປະກາດ)</VText>: ຜູ້ທີ່
      <ExternalLink href="/forum/post/14209-creating-ads-p2">ລົງປະກາດ</ExternalLink>ຊື້ ຫຼື ຂາຍຫຼຽນໃນລາຄາທີ່ຕົນຕ້ອງການ.
      ຫຼຽນຂອງຜູ້ຂາຍຈະຖືກລັອກໄວ້ ເມື່ອເປີດການຊື້ຂາຍ.
    </VText>
  ),
  // JSX drops the line breaks next to the tags, so the sentence starts right at the bold term. The
  // colon stays outside the bold part.
  taker_legend: () => (
    <VText>
      <VText bold>Taker</VText>: ຜູ້ທີ່ເລືອກປະກາດ ແລ້ວຊື້ຂາຍຕາມລາຄາຂອງຜູ້ລົງປະກາດ.
    </VText>
  ),
  // The percent sign is part of the text, so 0.5 has to be passed, not '0.5%'. The &nbsp; keeps a
  // space after the bold name at which the line cannot break.
  wholesale_banner_msg: ({ minTradeAmount, tradingFeePercent }: Nodes<'minTradeAmount' | 'tradingFeePercent'>) => (
    <VText>
      <VText bold>Vantorix ຂາຍສົ່ງ</VText>&nbsp;ແມ່ນສຳລັບການຊື້ຂາຍແຕ່ {minTradeAmount} ຂຶ້ນໄປ, ຄ່າທຳນຽມຄົງທີ່ {tradingFeePercent}%.
    </VText>
  ),
  // Gives the same terms as wholesale_banner_msg as a plain string, for places that cannot hold
  // elements. An element passed in here would print as [object Object].
  wholesale_landing_msg: ({ minTradeAmount, tradingFeePercent }: Values<'minTradeAmount' | 'tradingFeePercent'>) =>
    `Vantorix ຂາຍສົ່ງ: ຊື້ຂາຍແຕ່ ${minTradeAmount} ຂຶ້ນໄປ, ຄ່າທຳນຽມຄົງທີ່ ${tradingFeePercent}%`,

  // News and press
  news_desc: () => (
    <VText>
      ຂ່າວຫຼ້າສຸດກ່ຽວກັບຫຼຽນ. ຢາກລົມກັນບໍ່? ເຂົ້າຮ່ວມ<ExternalLink href="/forum">ຊຸມຊົນ</ExternalLink>ຂອງພວກເຮົາ.
    </VText>
  ),
  // JSX drops a space at the end of a line, so {' '} is what separates the words from the address.
  // Link target and visible text both call marketingEmail, so the address is not typed here.
  for_all_media_inquiries_please_email_us: () => (
    <VText>
      ສື່ມວນຊົນທີ່ມີຄຳຖາມ ສົ່ງອີເມວຫາພວກເຮົາທີ່{' '}
      <Link href={`mailto:${marketingEmail()}`}>
        <VText color="purple">{marketingEmail()}</VText>
      </Link>
    </VText>
  ),

  // The market in its older drawings, and the one for gift cards
  landing_buy_sell_in_one_minute: ({ currency }: Nodes<'currency'>) => (
    <VText>ຊື້ຂາຍຫຼຽນດ້ວຍ {currency} ພາຍໃນບໍ່ເທົ່າໃດນາທີ</VText>
  ),
  brand_promise: ({ coinName }: Values<'coinName'>) => `ພວກເຮົາລັອກ ${coinName} ຂອງຜູ້ຂາຍໄວ້ ຈົນກວ່າຈະຢືນຢັນການຊຳລະເງິນ.`,
  buy_sell_crypto_with: 'ຊື້ຂາຍຫຼຽນດ້ວຍ',
  instant_buy_switch_label: 'ຊື້ທັນທີ',
  instant_buy_switch_title: 'ຊື້ທັນທີຈາກກະເປົາເງິນຂອງທ່ານ',
  instant_buy_switch_title_v2_1: 'ຊື້ຂາຍທັນທີຜ່ານກະເປົາເງິນຂອງທ່ານ',
  instant_buy_switch_description: 'ຈ່າຍຈາກກະເປົາເງິນ ແລ້ວໄດ້ຮັບຫຼຽນທັນທີ.',
  instant_sell_switch_label: 'ຂາຍທັນທີ',
  instant_sell_switch_title: 'ຂາຍແລ້ວຮັບເງິນເຂົ້າກະເປົາເງິນ',
  instant_sell_switch_description: 'ໄດ້ຮັບເງິນຈາກກະເປົາເງິນຂອງຜູ້ຊື້ເຂົ້າກະເປົາເງິນຂອງທ່ານ ໂດຍບໍ່ຕ້ອງໂອນຜ່ານທະນາຄານ.',
  instant_trade_switch_note:
    'ສະແດງສະເພາະປະກາດທີ່ຈ່າຍຈາກກະເປົາເງິນຫາກະເປົາເງິນໃນ Vantorix. ບໍ່ຕ້ອງລໍຖ້າການໂອນຜ່ານທະນາຄານ: ເມື່ອເງິນຢູ່ໃນກະເປົາເງິນຂອງຜູ້ຊື້ແລ້ວ, ການຊື້ຂາຍຈະສຳເລັດພາຍໃນບໍ່ເທົ່າໃດວິນາທີ.',
  // Here the coin is what the reader gets and the gift card what they give; gift_cards_sell turns
  // this round, so swapping the two keys would reverse the deal.
  gift_cards_buy: ({ coinName }: Values<'coinName'>) => `ຊື້ ${coinName} ດ້ວຍບັດຂອງຂວັນ`,
  gift_cards_sell: ({ coinName }: Values<'coinName'>) => `ຂາຍ ${coinName} ເອົາບັດຂອງຂວັນ`,
  quick_kyc_required: 'ຢືນຢັນຕົວຕົນ ເພື່ອຊື້ຂາຍກັບຄົນຢູ່ນີ້.',
  quick_kyc_in_review: 'ພວກເຮົາຍັງກວດເອກະສານຂອງທ່ານຢູ່. ທ່ານຈະຊື້ຂາຍໄດ້ທັນທີ ເມື່ອເອກະສານຜ່ານ.',
};
