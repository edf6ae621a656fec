/*
 * Gives the Lao titles and descriptions of pages as one object, in which an entry is either a
 * finished string or a function that takes one object of named values and returns a string. The
 * annotation Translated<typeof english> ties its keys and their values to the English table. That
 * table comes in through import type, so it serves the compiler alone and is not loaded at run
 * time. Code that wants a text picks it by key and, where the entry is a function, calls it with
 * the values that Values lists. Nothing here keeps state or depends on an order of calls.
 */
import type { Translated, Values } from '@/i18n/table';
import type { navigationHeads as english } from '../en/navigationHeads';

/** What search engines and link previews are told. It is loaded with the code that tells them. */
export const navigationHeads: Translated<typeof english> = {
  // The currency is the last word of the title and goes in unchanged: 'LAK' gives a title that
  // ends in LAK, and an empty string would leave it ending in a space.
  cano_title_home: ({ country_currency }: Values<'country_currency'>) => `Vantorix: ຊື້ຂາຍຫຼຽນດ້ວຍ ${country_currency}`,
  // Values are taken by name, so their order in the argument does not matter. The closing promise,
  // that the seller's coin stays locked until payment is confirmed, also stands word for word in
  // cano_desc_root_landing and opens cano_desc_root_escrowService; a new wording belongs in all
  // three.
  cano_desc_home: ({ country_currency, country_name }: Values<'country_currency' | 'country_name'>) =>
    `ຊື້ຂາຍ Bitcoin ແລະ ຫຼຽນອື່ນໆ ດ້ວຍ ${country_currency} ໃນ ${country_name}. ພວກເຮົາລັອກຫຼຽນຂອງຜູ້ຂາຍໄວ້ ຈົນກວ່າຈະຢືນຢັນການຊຳລະເງິນ.`,
  // With coin 'BTC' and country_currency 'LAK' this reads 'ຊື້ຂາຍ BTC ດ້ວຍ LAK'. The description
  // that goes with it names no coin, which lets one fixed sentence serve whatever coin the title
  // names.
  cano_title_root_landing: ({ coin, country_currency }: Values<'coin' | 'country_currency'>) =>
    `ຊື້ຂາຍ ${coin} ດ້ວຍ ${country_currency}`,
  cano_desc_root_landing:
    'ທຽບປະກາດຈາກຄົນແທ້ໆ ແລ້ວຈ່າຍດ້ວຍວິທີທີ່ທ່ານມັກ. ພວກເຮົາລັອກຫຼຽນຂອງຜູ້ຂາຍໄວ້ ຈົນກວ່າຈະຢືນຢັນການຊຳລະເງິນ.',
  cano_title_gift_cards: 'ຊື້ຂາຍ Bitcoin ດ້ວຍບັດຂອງຂວັນ',
  cano_desc_gift_cards: 'ແລກບັດຂອງຂວັນເປັນ Bitcoin ກັບຄົນທີ່ທ່ານອ່ານຣີວິວໄດ້.',
  // The country's name is inserted as given. Nothing here translates it, so it has to arrive in
  // the language the reader should see.
  cano_title_sublanding: ({ country_name }: Values<'country_name'>) => `ຊື້ຂາຍຫຼຽນໃນ ${country_name}`,
  // Needs the currency as well as the country, although the title above gets by with the country
  // alone.
  cano_desc_sublanding: ({ country_currency, country_name }: Values<'country_currency' | 'country_name'>) =>
    `ຊື້ຂາຍຫຼຽນດ້ວຍ ${country_currency} ໃນ ${country_name}.`,
  cano_title_converter_sublanding: ({ country_currency }: Values<'country_currency'>) =>
    `ເຄື່ອງຄິດໄລ່ຫຼຽນເປັນ ${country_currency}`,
  // Says what a coin is worth "now" but quotes no rate, so the sentence does not go stale when
  // prices move.
  cano_desc_converter_sublanding: ({ country_currency }: Values<'country_currency'>) =>
    `ເບິ່ງວ່າຫຼຽນຂອງທ່ານມີມູນຄ່າເທົ່າໃດເປັນ ${country_currency} ໃນຕອນນີ້.`,
  cano_title_forum_all: 'ເວທີສົນທະນາ Vantorix',
  cano_desc_forum_all: 'ຂ່າວ, ຄຳແນະນຳ ແລະ ຄຳຖາມກ່ຽວກັບຫຼຽນ ຈາກຊຸມຊົນ Vantorix.',
  cano_title_forum_news: 'ຂ່າວຫຼຽນ',
  cano_desc_forum_news: 'ມີຫຍັງເກີດຂຶ້ນໃນຕະຫຼາດຫຼຽນ, ບອກດ້ວຍຄຳເວົ້າງ່າຍໆ.',
  cano_title_forum_knowledge: 'ຮຽນຮູ້ກ່ຽວກັບຫຼຽນ',
  cano_desc_forum_knowledge: 'ຄຳແນະນຳສັ້ນໆ ກ່ຽວກັບຫຼຽນ, ກະເປົາເງິນ ແລະ ການຊື້ຂາຍຢ່າງປອດໄພ.',
  cano_title_forum_discussion: 'ຄົນຖາມຫຍັງກ່ຽວກັບຫຼຽນ',
  cano_desc_forum_discussion: 'ຄຳຖາມ ແລະ ເລື່ອງລາວຈາກຄົນທີ່ຊື້, ຂາຍ ແລະ ໃຊ້ຫຼຽນທຸກມື້.',
  cano_title_forum_blog: 'ບລັອກຂອງ Vantorix',
  cano_desc_forum_blog: 'ສິ່ງຕ່າງໆຢູ່ນີ້ເຮັດວຽກແນວໃດ, ເລົ່າໂດຍຄົນທີ່ສ້າງມັນ.',
  cano_title_forum_announcement: 'ແຈ້ງການຂອງ Vantorix',
  cano_desc_forum_announcement: 'ມີຫຍັງໃໝ່, ມີຫຍັງປ່ຽນ ແລະ ພວກເຮົາຕອບຕອນໃດ.',
  cano_title_forum_game: 'ປິດສະໜາກ່ຽວກັບຫຼຽນ',
  cano_desc_forum_game: 'ປິດສະໜາສັ້ນໆ ກ່ຽວກັບຫຼຽນ, ທີ່ຢູ່ ແລະ ລາຄາ. ຂຽນຄຳຕອບຂອງທ່ານໄວ້ຂ້າງລຸ່ມ.',
  cano_title_forum_fendara: 'Fendara: ຫຼຽນສຳລັບຜູ້ເລີ່ມຕົ້ນ',
  cano_desc_forum_fendara: 'ບົດຮຽນສັ້ນໆ ກ່ຽວກັບຫຼຽນ, ແຕ່ການຊື້ຄັ້ງທຳອິດ ຈົນເຖິງການແລກປ່ຽນຄັ້ງທຳອິດ.',
  cano_title_forum_artuvo: 'Artuvo: ອະທິບາຍໂຄງການສ້າງສັນ',
  cano_desc_forum_artuvo: 'ທ່ານໄດ້ຫຍັງ ເມື່ອຮ່ວມແບ່ງລາຍໄດ້ຈາກຮູບເງົາ, ເພງ ຫຼື ພາບ.',
  cano_title_forum_go_solvira: 'Solvira',
  cano_desc_forum_go_solvira: 'ຂ່າວກ່ຽວກັບ Solvira.',
  cano_title_forum_go_spin_to_win: 'ໝຸນວົງລໍ້ລຸ້ນລາງວັນ',
  cano_desc_forum_go_spin_to_win: 'ວົງລໍ້ເຮັດວຽກແນວໃດ ແລະ ລາງວັນບໍ່ເຄີຍໃຫ້ທ່ານເສຍຫຍັງ.',
  cano_title_forum_distributor: 'ສຳລັບຜູ້ຈັດຈຳໜ່າຍ',
  cano_desc_forum_distributor: 'ວິທີອະທິບາຍຫຼຽນໃຫ້ຄົນອື່ນ ແລະ ສິ່ງທີ່ສັນຍາໄດ້.',
  cano_desc_kovra_ref_link: 'ຂຸດ KOVRA ໃນໂທລະສັບຂອງທ່ານໂດຍບໍ່ເສຍເງິນ. ຊວນໝູ່ ແລ້ວໄດ້ຫຼາຍຂຶ້ນນຳກັນ.',
  cano_title_invest_landing: 'ລົງທຶນໃນຫຼຽນ',
  cano_desc_invest_landing: 'ເລືອກຫຼຽນ, ເລືອກຈຳນວນ ແລະ ຕິດຕາມການລົງທຶນຂອງທ່ານໃນບ່ອນດຽວ.',
  cano_title_swap_landing: 'ແລກປ່ຽນຫຼຽນ',
  cano_desc_swap_landing: 'ແລກຫຼຽນໜຶ່ງເປັນອີກຫຼຽນໜຶ່ງພາຍໃນບໍ່ເທົ່າໃດວິນາທີ. ທ່ານເຫັນຄ່າທຳນຽມກ່ອນຢືນຢັນ.',
  cano_title_pool: 'ກອງສະພາບຄ່ອງ',
  cano_desc_pool: 'ເອົາຫຼຽນຂອງທ່ານໃສ່ກອງ ແລ້ວໄດ້ຮັບສ່ວນແບ່ງຈາກຄ່າທຳນຽມການແລກປ່ຽນ.',
  // The value is called currency here, not country_currency as in the entries above. The name has
  // to match: a template literal prints the word undefined for a property that is absent.
  fiat_agency_title: ({ currency }: Values<'currency'>) => `ເປັນຕົວແທນ ${currency}`,
  fiat_agency_description: ({ currency }: Values<'currency'>) =>
    `ຊ່ວຍຄົນຝາກ ແລະ ຖອນ ${currency}. ທ່ານຕັ້ງລາຄາເອງ ແລະ ໄດ້ສ່ວນຕ່າງ.`,
  cano_title_root_lending: 'ກູ້ ແລະ ປ່ອຍກູ້',
  cano_desc_root_lending: 'ກູ້ເງິນໂດຍໃຊ້ຫຼຽນຄ້ຳປະກັນ ບໍ່ຕ້ອງຂາຍຫຼຽນ, ຫຼື ປ່ອຍກູ້ແລ້ວໄດ້ດອກເບ້ຍ.',
  cano_desc_root_careers: 'ຕຳແໜ່ງງານທີ່ເປີດຮັບຢູ່ Vantorix. ມາສ້າງນຳກັນ.',
  cano_desc_root_press: 'ຂ່າວ, ຂໍ້ມູນ ແລະ ຮູບກ່ຽວກັບ Vantorix ສຳລັບສື່ມວນຊົນ.',
  cano_desc_root_postDetails: 'ບົດຄວາມຈາກເວທີສົນທະນາ Vantorix.',
  cano_seo_title_root_about: 'ກ່ຽວກັບ Vantorix: ໃຜເປັນຜູ້ດຳເນີນງານ',
  // Takes the country in mid-sentence, while its title, cano_seo_title_root_about, is a plain
  // string that must not be called.
  cano_desc_root_about: ({ country_name }: Values<'country_name'>) =>
    `Vantorix ແມ່ນຕະຫຼາດທີ່ຄົນໃນ ${country_name} ຊື້ຂາຍຫຼຽນກັນເອງ. ອ່ານວ່າໃຜເປັນຜູ້ດຳເນີນງານ ແລະ ຕິດຕໍ່ພວກເຮົາແນວໃດ.`,
  cano_title_root_quick_buy_sell: 'ຊື້ຂາຍດ່ວນ',
  cano_desc_root_quick_buy_sell: 'ປ້ອນຈຳນວນ ແລ້ວພວກເຮົາຈະຊອກປະກາດທີ່ດີທີ່ສຸດໃຫ້ທ່ານ.',
  cano_title_artuvo: 'Artuvo: ລົງທຶນໃນໂຄງການສ້າງສັນ',
  cano_desc_artuvo: 'ຮ່ວມແບ່ງລາຍໄດ້ຈາກຮູບເງົາ, ດົນຕີ ແລະ ສິນລະປະ ດ້ວຍ NFT ໃນ Artuvo.',
  cano_title_gamehub: 'ສູນເກມ: ຫຼິ້ນແລ້ວໄດ້ລາງວັນ',
  cano_desc_gamehub: 'ຫຼິ້ນເກມນ້ອຍໆ ແລ້ວລຸ້ນຮັບຫຼຽນ.',
  cano_desc_contact_us: 'ວິທີຕິດຕໍ່ Vantorix: ທີ່ຢູ່, ອີເມວ ແລະ ເບີໂທ.',
  cano_desc_root_partners: 'ຮ່ວມງານກັບ Vantorix: ບອກພວກເຮົາວ່າທ່ານແມ່ນໃຜ ແລະ ມີແນວຄິດຫຍັງ.',
  cano_desc_root_apps_download: 'ດາວໂຫຼດແອັບ Vantorix ໃສ່ໂທລະສັບຂອງທ່ານ ແລ້ວຊື້ຂາຍຫຼຽນໄດ້ທຸກບ່ອນ.',
  cano_desc_root_escrowService:
    'ພວກເຮົາລັອກຫຼຽນຂອງຜູ້ຂາຍໄວ້ ຈົນກວ່າຈະຢືນຢັນການຊຳລະເງິນ. ມັນເຮັດວຽກແນວໃດ ແລະ ຄວນເຮັດຫຍັງເມື່ອມີບັນຫາ.',
  vantorix_products_explain: 'ສິ່ງທີ່ທ່ານເຮັດໄດ້ກັບຫຼຽນ ແລະ ເງິນຂອງທ່ານໃນ Vantorix.',
  cano_title_aml: 'ນະໂຍບາຍຕ້ານການຟອກເງິນ',
  cano_desc_aml: 'Vantorix ກັນເງິນທີ່ຖືກລັກ ແລະ ເງິນຜິດກົດໝາຍອອກແນວໃດ.',
};
