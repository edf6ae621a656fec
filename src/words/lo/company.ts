/*
 * Supplies the Lao wording for the public pages about the marketplace: its story, how a trade is
 * protected, the products, the apps, the press, partnership and Bitcoin prices by currency. Fixed
 * sentences are plain strings, while a sentence with a gap is a function that takes one object of
 * named values and returns the finished string. The table is typed from the English one, so its
 * keys and gap names follow that table. The imports are types and vanish at build time, so loading
 * this table runs no other module. Values go into the sentences exactly as the caller passes them.
 */
import type { Translated, Values } from '@/i18n/table';
import type { company as english } from '../en/company';

/** Who we are, what we offer, and how to reach us. */
export const company: Translated<typeof english> = {
  // Who we are
  canoTitle: 'ຄົນຊື້ຂາຍກັບຄົນ',
  // The coin appears twice, first as what the market trades and then as what is locked for the
  // seller, so one value has to read well in both places. With coin "Bitcoin" the text speaks of a
  // Bitcoin market and of the seller's Bitcoin being held until the payment is confirmed. A plain
  // coin name fits; an amount such as "0.5 BTC" would break the first half.
  vantorixDetail: ({ coin }: Values<'coin'>) =>
    `Vantorix ແມ່ນຕະຫຼາດ ${coin} ລະຫວ່າງຄົນກັບຄົນ: ຜູ້ຊື້ ແລະ ຜູ້ຂາຍຊື້ຂາຍກັນໂດຍກົງ, ແລະ ພວກເຮົາລັອກ ${coin} ຂອງຜູ້ຂາຍໄວ້ຈົນກວ່າຈະຢືນຢັນການຊຳລະເງິນ.`,
  vantorixGrowth:
    'ພວກເຮົາເລີ່ມໃນປີ 2014. ມື້ນີ້ຄົນໃນຫວຽດນາມ, ໄນຈີເຣຍ, ອາຟຣິກາໃຕ້, ອິນເດຍ ແລະ ປະເທດອື່ນໆ ຊື້ຂາຍຢູ່ນີ້, ແຕ່ລະຄົນດ້ວຍເງິນຂອງປະເທດຕົນ.',
  about_contact: 'ທ່ານຂຽນຫາພວກເຮົາໄດ້:',
  about_assistance: 'ເມື່ອທ່ານຕ້ອງການຄວາມຊ່ວຍເຫຼືອ',
  about_law_enforcement: 'ສຳລັບຕຳຫຼວດ ແລະ ສານ',
  about_marketing: 'ສຳລັບສື່ມວນຊົນ ແລະ ຄູ່ຮ່ວມງານ',
  about_us_title: 'ເງິນຂອງທ່ານ, ຈາກຄົນຫາຄົນ',
  about_us_text: 'Vantorix ແມ່ນຕະຫຼາດທີ່ຄົນຊື້ ແລະ ຂາຍຫຼຽນໃຫ້ກັນ, ດ້ວຍເງິນ ແລະ ທະນາຄານທີ່ໃຊ້ຢູ່ແລ້ວ.',
  about_us_between_title: 'ພວກເຮົາຢູ່ລະຫວ່າງຜູ້ຊື້ ແລະ ຜູ້ຂາຍ',
  about_us_between_text:
    'ຫຼຽນຂອງຜູ້ຂາຍຖືກລັອກໄວ້ກ່ອນຜູ້ຊື້ຈ່າຍເງິນ. ຜູ້ຊື້ໄດ້ຮັບຫຼຽນເມື່ອຜູ້ຂາຍຢືນຢັນການຊຳລະເງິນ. ຖ້າມີບັນຫາ, ທີມຊ່ວຍເຫຼືອຈະເບິ່ງຫຼັກຖານຂອງທັງສອງຝ່າຍ ແລ້ວຕັດສິນ.',
  our_story_in_number: 'ເລື່ອງຂອງພວກເຮົາເປັນຕົວເລກ',
  years_in_business: 'ປີທີ່ໃຫ້ບໍລິການ',
  trading_volume: 'ຊື້ຂາຍແລ້ວ',
  supported_countries: 'ປະເທດ',
  our_core_values: 'ສິ່ງທີ່ພວກເຮົາຍຶດໝັ້ນ',
  value_clear: 'ຊັດເຈນ',
  value_clear_text: 'ທ່ານເຫັນລາຄາ, ຄ່າທຳນຽມ ແລະ ສິ່ງທີ່ຈະໄດ້ກ່ອນຢືນຢັນ.',
  value_fair: 'ຍຸຕິທຳ',
  value_fair_text: 'ທຸກຄົນໃຊ້ກົດດຽວກັນ, ແລະ ເມື່ອມີການຮ້ອງຮຽນ ພວກເຮົາຟັງທັງສອງຝ່າຍ.',
  value_careful: 'ລະມັດລະວັງ',
  value_careful_text: 'ທ່ານຢືນຢັນການຖອນທຸກຄັ້ງກ່ອນມັນອອກຈາກກະເປົາເງິນ.',
  value_near: 'ຢູ່ໃກ້ທ່ານ',
  value_near_text: 'ສະກຸນເງິນຂອງທ່ານ, ວິທີຊຳລະເງິນໃນທ້ອງຖິ່ນ, ແລະ ແອັບທີ່ໃຊ້ໄດ້ໃນໂທລະສັບທຳມະດາ.',
  about_us_fees_title: 'ພວກເຮົາມີລາຍໄດ້ແນວໃດ',
  about_us_fees_text: 'ພວກເຮົາເກັບຄ່າທຳນຽມຈາກບາງຢ່າງທີ່ທ່ານເຮັດຢູ່ນີ້. ທ່ານເຫັນກ່ອນຢືນຢັນ, ແລະ ຄ່າທຳນຽມທັງໝົດຢູ່ໃນໜ້າດຽວ.',
  about_us_fees_link: 'ເບິ່ງຄ່າທຳນຽມທັງໝົດ',
  about_us_rules_title: 'ກົດທີ່ອ່ານເຂົ້າໃຈ',
  about_us_rules_text: 'ພວກເຮົາສັນຍາຫຍັງ, ຂໍຫຍັງຈາກທ່ານ, ເຮັດຫຍັງກັບຂໍ້ມູນຂອງທ່ານ, ແລະ ກັນເງິນທີ່ຖືກລັກອອກແນວໃດ.',
  cano_h1_careers: 'ຮ່ວມງານກັບພວກເຮົາ',
  join_our_team: 'ເຂົ້າທີມຂອງພວກເຮົາ',
  join_our_team_description: 'ພວກເຮົາສ້າງຕະຫຼາດແລກປ່ຽນທີ່ຄົນໄວ້ໃຈເອົາເງິນຂອງຕົນມາໃຊ້. ເບິ່ງວ່າທ່ານຊ່ວຍຫຍັງໄດ້.',

  // How a trade is protected
  escrowedCanoTitle: 'ການປົກປ້ອງການຊື້ຂາຍ',
  escrow_intro: 'ໃນຂະນະທີ່ຜູ້ຊື້ຈ່າຍເງິນ, ພວກເຮົາເກັບຫຼຽນໄວ້, ແລະ ບໍ່ມີຝ່າຍໃດແຕະຕ້ອງໄດ້.',
  escrow_lock: 'ຫຼຽນຖືກລັອກໄວ້',
  escrow_lock_text: 'ພວກເຮົາລັອກຫຼຽນຂອງຜູ້ຂາຍກ່ອນ, ຈາກນັ້ນຜູ້ຊື້ຈຶ່ງເຫັນວ່າຕ້ອງຈ່າຍໃສ່ບ່ອນໃດ. ຜູ້ຂາຍໃຊ້ ຫຼື ຖອນຫຼຽນນັ້ນບໍ່ໄດ້.',
  escrow_pay: 'ຜູ້ຊື້ຈ່າຍເງິນໃຫ້ຜູ້ຂາຍ',
  escrow_pay_text: 'ເງິນໄປຫາຜູ້ຂາຍໂດຍກົງ, ດ້ວຍວິທີທີ່ບອກໃນປະກາດ. ໜ້າການຊື້ຂາຍບອກບັນຊີ, ຈຳນວນທີ່ແນ່ນອນ ແລະ ເວລາທີ່ມີໃຫ້ຈ່າຍ.',
  escrow_release: 'ຜູ້ຂາຍມອບຫຼຽນໃຫ້ຜູ້ຊື້',
  escrow_release_text: 'ເມື່ອເງິນມາຮອດແລ້ວ, ຜູ້ຂາຍຢືນຢັນ, ແລະ ຫຼຽນກໍຢູ່ໃນກະເປົາເງິນຂອງຜູ້ຊື້.',
  escrow_trouble: 'ຖ້າມີບັນຫາ',
  escrow_unpaid: 'ຜູ້ຊື້ບໍ່ຈ່າຍເງິນ',
  escrow_unpaid_text: 'ເມື່ອໝົດເວລາ ການຊື້ຂາຍຈະຖືກຍົກເລີກ, ແລະ ຜູ້ຂາຍໄດ້ຫຼຽນຄືນ. ສະນັ້ນ ຖ້າທ່ານເປັນຜູ້ຊື້, ໃຫ້ໝາຍວ່າຈ່າຍແລ້ວທັນທີທີ່ໂອນເງິນ.',
  escrow_unreleased: 'ຜູ້ຂາຍບໍ່ມອບຫຼຽນໃຫ້',
  escrow_unreleased_text: 'ໃຫ້ຮ້ອງຮຽນ. ຫຼຽນຍັງຖືກລັອກໄວ້ໃນຂະນະທີ່ທີມຊ່ວຍເຫຼືອເບິ່ງຫຼັກຖານຂອງທັງສອງຝ່າຍ ແລ້ວຕັດສິນ.',
  escrow_limits: 'ສິ່ງທີ່ພວກເຮົາປົກປ້ອງບໍ່ໄດ້',
  escrow_limits_text:
    'ຫຼຽນທີ່ມອບໃຫ້ຜູ້ຊື້ແລ້ວເອົາຄືນບໍ່ໄດ້. ສະນັ້ນ ໃຫ້ກວດບັນຊີທະນາຄານຂອງທ່ານເອງກ່ອນມອບຫຼຽນ: ຮູບໜ້າຈໍ ຫຼື ຂໍ້ຄວາມບໍ່ແມ່ນຫຼັກຖານ. ແລະ ສິ່ງທີ່ຕົກລົງກັນນອກແຊັດຂອງການຊື້ຂາຍ ບໍ່ນັບໃນການຮ້ອງຮຽນ.',
  escrow_rules: 'ອ່ານກົດການຊື້ຂາຍ',

  // What we offer
  product_market_title: 'ຊື້ ແລະ ຂາຍ',
  product_market_tagline: 'ຈາກຄົນແທ້ໆ, ດ້ວຍເງິນຂອງປະເທດທ່ານ',
  // The gap is the money in which advertisements are compared, not the coin being bought. The last
  // clause makes the same promise as the escrow texts above: the buyer gets the coins once the
  // seller has confirmed the payment. If that order ever changes, this sentence has to change with
  // escrow_release_text and about_us_between_text.
  product_market_text: ({ currency }: Values<'currency'>) =>
    `ທຽບປະກາດເປັນ ${currency}, ຈ່າຍດ້ວຍວິທີທີ່ທ່ານມັກ, ແລະ ໄດ້ຫຼຽນເມື່ອຜູ້ຂາຍຢືນຢັນການຊຳລະເງິນແລ້ວ.`,
  explore_now: 'ເຂົ້າໄປເບິ່ງ',
  explore_more: 'ເບິ່ງເພີ່ມ',
  convert_everything_instantly: 'ແລກຫຼຽນໜຶ່ງເປັນອີກຫຼຽນໜຶ່ງ',
  swap_product_description: 'ທ່ານເຫັນລາຄາ ແລະ ຄ່າທຳນຽມກ່ອນຢືນຢັນ.',
  liquidity: 'ກອງສະພາບຄ່ອງ',
  boost_your_passive_income: 'ໄດ້ສ່ວນແບ່ງຈາກຄ່າທຳນຽມການແລກ',
  liquidity_product_description: 'ໃສ່ຫຼຽນເຂົ້າກອງ. ຄົນແລກໃນກອງຫຼາຍເທົ່າໃດ, ທ່ານກໍໄດ້ຫຼາຍເທົ່ານັ້ນ. ລາຄາກໍອາດປ່ຽນໄປໃນທາງທີ່ທ່ານເສຍໄດ້.',
  borrow_and_lend_crypto_in_a_second: 'ປ່ອຍກູ້ຫຼຽນ, ຫຼື ໃຊ້ຫຼຽນຄ້ຳປະກັນເພື່ອກູ້',
  lending_product_description: 'ປ່ອຍກູ້ສິ່ງທີ່ທ່ານມີແລ້ວໄດ້ດອກເບ້ຍ, ຫຼື ໃຊ້ເປັນຫຼັກຊັບຄ້ຳປະກັນເງິນກູ້.',
  wallet: 'ກະເປົາເງິນ',
  safely_store_your_crypto: 'ເກັບຫຼຽນທັງໝົດໄວ້ບ່ອນດຽວ',
  wallet_product_description: 'ຝາກ, ຖອນ ແລະ ສົ່ງຫຼຽນ, ແລະ ຕິດຕາມມູນຄ່າຂອງມັນ.',

  // The apps
  vantorix_apps: 'Vantorix ໃນໂທລະສັບຂອງທ່ານ',
  trade_anytime_anywhere: 'ຊື້ຂາຍໄດ້ບໍ່ວ່າທ່ານຢູ່ໃສ',

  apps_scan: 'ໃຊ້ໂທລະສັບສະແກນລະຫັດນີ້',
  apps_google_play: 'ດາວໂຫຼດຈາກ Google Play',
  apps_app_store: 'ດາວໂຫຼດຈາກ App Store',
  apps_already_here: 'ທ່ານກຳລັງໃຊ້ແອັບຢູ່ແລ້ວ.',

  // The press
  canoTitleMedia: 'ສື່ມວນຊົນຂຽນຫຍັງກ່ຽວກັບ Vantorix',
  exchangesListedOn: 'ລາຄາຂອງພວກເຮົາສະແດງຢູ່ໃສ',
  press_none: 'ຍັງບໍ່ມີບົດຄວາມ. ເມື່ອສື່ມວນຊົນຂຽນກ່ຽວກັບພວກເຮົາ, ທ່ານອ່ານໄດ້ຢູ່ນີ້.',
  media_contact: 'ສຳລັບສື່ມວນຊົນ',
  media_contact_text: 'ທ່ານມີຄຳຖາມ, ຫຼື ຢາກລົມກັບພວກເຮົາບໍ່? ຂຽນຫາພວກເຮົາ:',
  vantorix_in_the_news: 'Vantorix ໃນຂ່າວ',
  vantorix_in_media: 'ສື່ມວນຊົນຂຽນຫຍັງ',
  vantorix_in_media_description: 'ອ່ານວ່າຄົນອື່ນເວົ້າຫຍັງກ່ຽວກັບພວກເຮົາ.',

  // Reaching us
  love_to_hear_from_you: 'ພວກເຮົາດີໃຈທີ່ໄດ້ຍິນຈາກທ່ານ.',
  contact_address: 'ທີ່ຢູ່',
  email: 'ອີເມວ',
  contact_phone_number: 'ເບີໂທ',

  // Partners
  partners_intro: 'ຢາກເຮັດວຽກຮ່ວມກັບພວກເຮົາບໍ່? ບອກພວກເຮົາວ່າທ່ານແມ່ນໃຜ ແລະ ມີແນວຄິດຫຍັງ.',
  partners_name: 'ຊື່ຂອງທ່ານ',
  partners_name_missing: 'ປ້ອນຊື່ຂອງທ່ານ.',
  partners_company: 'ບໍລິສັດ (ບໍ່ບັງຄັບ)',
  partners_message: 'ແນວຄິດຂອງທ່ານ',
  partners_message_missing: 'ບອກພວກເຮົາວ່າກ່ຽວກັບຫຍັງ.',
  'Thanks for your message. We will contact you shortly for further discussion.':
    'ຂອບໃຈສຳລັບຂໍ້ຄວາມຂອງທ່ານ. ພວກເຮົາຈະຕິດຕໍ່ທ່ານໃນໄວໆນີ້ເພື່ອລົມລາຍລະອຽດ.',
  'Internal server error': 'ລະບົບຂອງພວກເຮົາມີບັນຫາ',
  partner_program_title: 'ພາຄົນມາ Vantorix',
  partner_program_text: 'ທ່ານຂຽນ, ສອນ ຫຼື ດູແລຊຸມຊົນບໍ່? ເຂົ້າໂຄງການນີ້, ແລ້ວທີມຄູ່ຮ່ວມງານຈະສົ່ງອີເມວຫາທ່ານວ່າພວກເຮົາເຮັດຫຍັງນຳກັນໄດ້.',
  partner_program_join: 'ເຂົ້າໂຄງການ',
  partner_program_joined: 'ທ່ານເປັນຄູ່ຮ່ວມງານແລ້ວ',
  partner_program_joined_text: 'ທີມຄູ່ຮ່ວມງານມີທີ່ຢູ່ອີເມວຂອງທ່ານ ແລະ ຈະຂຽນຫາທ່ານ.',

  // A country's own page
  register_enjoy_0_fees: 'ສ້າງບັນຊີ',
  country_pay_with: 'ຊື້ດ້ວຍ:',
  country_others: 'ປະເທດອື່ນ:',
  converter_note: 'ຕາມອັດຕາມື້ນີ້. ແຕ່ລະປະກາດມີລາຄາຂອງຕົນ.',

  // What Bitcoin costs
  converter_head: ({ currency }: Values<'currency'>) => `Bitcoin ເປັນ ${currency}`,
  // The currency fills three gaps, because the text names both directions of the calculator: with
  // "VND" it mentions VND into Bitcoin and Bitcoin into VND. Bitcoin is written into the sentence,
  // so this entry can't serve a converter for another coin. The wording promises the current rate,
  // which holds only if the page showing it uses one.
  converter_desc: ({ currency }: Values<'currency'>) =>
    `ເບິ່ງວ່າ ${currency} ຂອງທ່ານມີມູນຄ່າເທົ່າໃດເປັນ Bitcoin. ເຄື່ອງຄິດໄລ່ຂອງພວກເຮົາຄິດ ${currency} ເປັນ Bitcoin ແລະ Bitcoin ເປັນ ${currency} ຕາມອັດຕາປັດຈຸບັນ.`,
  // Heading for a list of ready-made conversions. Bitcoin is fixed and the currency alone varies,
  // so it has to be given the same currency as popular_price_conversions_desc below, or the
  // heading and its explanation would speak of different money.
  popular_price_conversions_head: ({ currency }: Values<'currency'>) => `ລາຄາ Bitcoin ເປັນ ${currency}`,
  // Explains that the list covers the amounts people look up most and uses today's rate. The
  // sentence names no amounts itself, so the list can grow or shrink without a new translation.
  popular_price_conversions_desc: ({ currency }: Values<'currency'>) =>
    `Bitcoin ມີມູນຄ່າເທົ່າໃດເປັນ ${currency} ຕາມອັດຕາມື້ນີ້, ສຳລັບຈຳນວນທີ່ຄົນຊອກເບິ່ງຫຼາຍທີ່ສຸດ.`,
  // Both sides are free here, unlike in the headings around it, so one entry serves either
  // direction. The order carries the meaning: from "BTC" and to "VND" gives "BTC ເປັນ VND", and
  // exchanging the two values turns the conversion round.
  popular_conversion_sub_head: ({ from, to }: Values<'from' | 'to'>) => `${from} ເປັນ ${to}`,
  // Title for a row of daily prices of one whole Bitcoin. The 1 and BTC are part of the text, so
  // the figures shown with it have to be prices for a single coin. The Lao wording says "each day"
  // and names no length, so it stays true for any number of days.
  converter_week: ({ currency }: Values<'currency'>) => `1 BTC ເປັນ ${currency}, ແຕ່ລະມື້`,
};
