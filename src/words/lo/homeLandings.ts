/*
 * Supplies the Lao wording for landing pages, with general texts that fit any country, a set for
 * South Africa, and two labels for the KOVRA chain. The general texts leave gaps for a country or
 * a currency, so one wording serves many pages; the South African ones are fixed. The caller
 * passes names ready to print.
 */
import type { Translated, Values } from '@/i18n/table';
import type { homeLandings as english } from '../en/homeLandings';

/** Pages that greet strangers from one country, and those that introduce one product. */
export const homeLandings: Translated<typeof english> = {
  // Any country
  landing_hero_title: ({ currency }: Values<'currency'>) => `ຊື້ຂາຍ Bitcoin ດ້ວຍ ${currency}`,
  // Takes a country, while the title above it takes a currency, so a page needs both values, and
  // they should belong to the same place.
  landing_hero_text: ({ country }: Values<'country'>) =>
    `ຊື້ຂາຍໂດຍກົງກັບຄົນໃນ ${country}. ພວກເຮົາລັອກຫຼຽນຂອງຜູ້ຂາຍໄວ້ ຈົນກວ່າຈະຢືນຢັນການຊຳລະເງິນ.`,
  landing_points_title: 'ເປັນຫຍັງຄົນຈຶ່ງຊື້ຂາຍຢູ່ນີ້',
  landing_points_text: 'ທ່ານເຫັນລາຄາກ່ອນ ແລະ ຮູ້ວ່າເງິນຂອງທ່ານຢູ່ໃສໃນທຸກຂັ້ນຕອນ.',
  landing_locked_title: 'ຫຼຽນຖືກລັອກໄວ້',
  landing_locked_text: 'ເມື່ອທ່ານຊື້, ພວກເຮົາລັອກຫຼຽນຂອງຜູ້ຂາຍໄວ້. ຫຼຽນຈະຖືກມອບໃຫ້ທ່ານ ເມື່ອຜູ້ຂາຍຢືນຢັນວ່າໄດ້ຮັບເງິນແລ້ວ.',
  landing_payment_title: 'ຈ່າຍຄືທີ່ທ່ານເຄີຍຈ່າຍ',
  // The currency is named as money held in the reader's wallet here, beside a bank transfer as the
  // other way to pay.
  landing_payment_text: ({ currency }: Values<'currency'>) =>
    `ໂອນຜ່ານທະນາຄານ ຫຼື ຈ່າຍດ້ວຍ ${currency} ໃນກະເປົາເງິນ Vantorix ຂອງທ່ານ.`,
  landing_support_title: 'ມີຄົນຕອບທ່ານ',
  landing_support_text: 'ທີມຊ່ວຍເຫຼືອຂອງພວກເຮົາຢູ່ນີ້ທັງກາງເວັນ ແລະ ກາງຄືນ. ຖ້າສອງຝ່າຍບໍ່ຕົກລົງກັນ, ທີມຈະກວດຫຼັກຖານ ແລ້ວຕັດສິນ.',
  // Names the direction of a swap: currency "BTC" and destination "USDT" read as BTC into USDT.
  // When the reader turns the swap round, both values have to change places.
  landing_swap_title: ({ currency, destination }: Values<'currency' | 'destination'>) =>
    `${currency} ເປັນ ${destination}`,
  landing_swap_text: 'ປ້ອນຈຳນວນ ເພື່ອເບິ່ງວ່າຕອນນີ້ທ່ານຈະໄດ້ຮັບເທົ່າໃດ.',
  landing_swap_give: 'ທ່ານໃຫ້',
  landing_swap_get: 'ທ່ານໄດ້ຮັບປະມານ',
  landing_swap_turn: 'ສະຫຼັບກັນ',
  // The same pair with the verb "swap" in front, fit for a button. Give it the values
  // landing_swap_title has, or the button would promise another swap.
  landing_swap_go: ({ currency, destination }: Values<'currency' | 'destination'>) =>
    `ແລກ ${currency} ເປັນ ${destination}`,
  landing_buy: 'ຊື້ Bitcoin ຈາກຄົນ',
  landing_reviews_title: 'ຄົນເວົ້າເຖິງພວກເຮົາແນວໃດ',
  landing_reviews_text: 'ຂຽນໄວ້ໃນເວັບອື່ນ ທີ່ພວກເຮົາແຊກແຊງບໍ່ໄດ້.',
  // The scale of 5 is fixed in the text, so a rating out of 10 has to be halved first: 9 becomes
  // 4.5.
  review_stars: ({ stars }: Values<'stars'>) => `${stars} ຈາກ 5 ດາວ`,
  landing_closing_text: 'ມີພຽງອີເມວກໍສ້າງບັນຊີໄດ້. ກ່ອນຊື້ຂາຍກັບຄົນອື່ນ, ທ່ານຕ້ອງຢືນຢັນເບີໂທ ແລະ ເອກະສານປະຈຳຕົວຂອງທ່ານ.',

  // South Africa
  landing_za_support_title: 'ພວກເຮົາພ້ອມຊ່ວຍທ່ານ 24/7!',
  landing_za_news_title: 'ຢາກຮູ້ຂ່າວຕະຫຼາດເພີ່ມບໍ່?',
  landing_za_news_button: 'ບລັອກຂອງ Vantorix',
  landing_za_community_title: 'ຢາກລົມກັບຄົນອື່ນບໍ່?',
  landing_za_community_button: 'ເຂົ້າຮ່ວມຊຸມຊົນຂອງພວກເຮົາ',
  landing_za_chat_title: 'ຕ້ອງການຄວາມຊ່ວຍເຫຼືອເພີ່ມບໍ່?',
  landing_za_chat_button: 'ແຊັດ 24/7',
  landing_za_one_click: 'ກົດເທື່ອດຽວເທົ່ານັ້ນ!',
  landing_za_join: 'ເຂົ້າຮ່ວມຊຸມຊົນຜູ້ຊື້ຂາຍໃນອາຟຣິກາໃຕ້',

  // Our own chain
  chain_introduction: 'ກ່ຽວກັບ KOVRA',
  chain_mine: 'ຂຸດ KOVRA',
};
