/*
 * Supplies the Lao wording for the Artuvo pages: the landing page, the projects and orders, the
 * press excerpts, and the guide with its questions. Plain wording is stored as strings, while
 * wording that needs bold text, links or line breaks is a function that builds its markup when
 * called. The functions take no arguments and share no state, so they can be called in any order.
 * Addresses come from the imported helpers at the moment of the call, not while the module loads.
 * The entries ending in _details return an address instead of wording.
 */
import type { Translated } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { artuvoDocs, artuvoDomain, helpArticle } from '@/ui/markup/addresses';
import type { launchpadPages as english } from '../en/launchpadPages';

/**
 * The annotation ties this table to the English one, so entries are checked against the English
 * names when the code is compiled. The English table is imported as a type only, which means this
 * module does not load the English wording at run time. Rename or add an entry on both sides
 * together.
 */
export const launchpadPages: Translated<typeof english> = {
  // Artuvo, the marketplace for NFTs
  artuvo_landing_page_header_description: () => (
    <VText>
      ຮ່ວມແບ່ງລາຍໄດ້ຈາກຮູບເງົາ, ດົນຕີ ແລະ ສິນລະປະ. ເບິ່ງເພີ່ມທີ່{' '}
      <ExternalLink href={`https://${artuvoDomain()}`} variant="white">
        {artuvoDomain()}
      </ExternalLink>
    </VText>
  ),
  // The step number is part of the wording, not computed, so moving a step means editing both its
  // key and its bold label. The space after the label survives because the sentence continues on
  // the same source line; JSX would drop it if the line broke right there.
  artuvo_register_an_account_in_vantorix_step_1: () => (
    <VText>
      <VText bold>ຂັ້ນຕອນທີ 1:</VText> ໄປທີ່ Vantorix ແລ້ວປ້ອນທີ່ຢູ່ອີເມວຂອງທ່ານ.
    </VText>
  ),
  artuvo_register_an_account_in_vantorix_step_2: () => (
    <VText>
      <VText bold>ຂັ້ນຕອນທີ 2:</VText> ເປີດລິ້ງເຂົ້າສູ່ລະບົບທີ່ພວກເຮົາສົ່ງໃຫ້ທ່ານທາງອີເມວ.
    </VText>
  ),
  artuvo_register_an_account_in_vantorix_step_3: () => (
    <VText>
      <VText bold>ຂັ້ນຕອນທີ 3:</VText> ເລືອກຊື່ຜູ້ໃຊ້, ແລ້ວບັນຊີຂອງທ່ານກໍພ້ອມ.
    </VText>
  ),
  // Identity checks form a sequence of four: open the settings, confirm the phone number, show a
  // document, wait for the result. Each step is its own entry, so a new step in between means
  // renumbering the later ones.
  artuvo_kyc_process_step_1: () => (
    <VText>
      <VText bold>ຂັ້ນຕອນທີ 1:</VText> ເປີດການຕັ້ງຄ່າບັນຊີ ແລ້ວເລືອກຢືນຢັນຕົວຕົນ.
    </VText>
  ),
  artuvo_kyc_process_step_2: () => (
    <VText>
      <VText bold>ຂັ້ນຕອນທີ 2:</VText> ຢືນຢັນເບີໂທຂອງທ່ານ.
    </VText>
  ),
  artuvo_kyc_process_step_3: () => (
    <VText>
      <VText bold>ຂັ້ນຕອນທີ 3:</VText> ກຽມບັດປະຈຳຕົວ, ໜັງສືຜ່ານແດນ ຫຼື ໃບຂັບຂີ່, ແລ້ວເຮັດຕາມຂັ້ນຕອນໃນໜ້ານັ້ນ.
    </VText>
  ),
  artuvo_kyc_process_step_4: () => (
    <VText>
      <VText bold>ຂັ້ນຕອນທີ 4:</VText> ລໍຖ້າພວກເຮົາກວດຂໍ້ມູນຂອງທ່ານ. ເມື່ອຢືນຢັນແລ້ວ, ພວກເຮົາຈະແຈ້ງໃຫ້ທ່ານຮູ້ທັນທີ.
    </VText>
  ),
  artuvo_fiat_deposit_step_1: () => (
    <VText>
      <VText bold>ຂັ້ນຕອນທີ 1:</VText> ໄປທີ່ກະເປົາເງິນຂອງທ່ານ ແລ້ວເລືອກສະກຸນເງິນທີ່ຢາກຝາກ.
    </VText>
  ),
  artuvo_fiat_deposit_step_2: () => (
    <VText>
      <VText bold>ຂັ້ນຕອນທີ 2:</VText> ປ້ອນວ່າທ່ານຢາກຝາກເທົ່າໃດ.
    </VText>
  ),
  // Step 3 of the deposit sequence stands near the end of this table. Entries are found by key, so
  // their place in the object does not affect the step a reader sees.
  artuvo_fiat_deposit_step_4: () => (
    <VText>
      <VText bold>ຂັ້ນຕອນທີ 4:</VText> ໂອນເງິນຜ່ານທະນາຄານໃຫ້ກົງກັບຂໍ້ມູນທີ່ Vantorix ບອກທຸກຢ່າງ, ແລ້ວຢືນຢັນວ່າທ່ານໂອນເງິນແລ້ວ.
    </VText>
  ),
  artuvo_fiat_deposit_step_5: () => (
    <VText>
      <VText bold>ຂັ້ນຕອນທີ 5:</VText> ລໍຖ້າເງິນເຂົ້າກະເປົາເງິນຂອງທ່ານ.
    </VText>
  ),
  // Completes the purchase begun in artuvo_how_to_buy_usdt_step_1, which is also defined further
  // down. The buyer has already chosen which money to spend there, so only the amount and the coin
  // remain.
  artuvo_how_to_buy_usdt_step_2: () => (
    <VText>
      <VText bold>ຂັ້ນຕອນທີ 2:</VText> ປ້ອນຈຳນວນ, ເລືອກ USDT ແລ້ວຢືນຢັນ. ທ່ານຊື້ USDT ແລ້ວ.
    </VText>
  ),
  // No space is written between the verb and the link, since Lao does not put spaces between
  // words. The path is relative, so it stays on whichever host serves the page.
  artuvo_buy_nft_from_launchpad_step_1: () => (
    <VText>
      <VText bold>ຂັ້ນຕອນທີ 1:</VText> ເປີດ<ExternalLink href="/nft/artuvo-projects">ໜ້າໂຄງການສ້າງສັນ</ExternalLink>
    </VText>
  ),
  artuvo_buy_nft_from_launchpad_step_2: () => (
    <VText>
      <VText bold>ຂັ້ນຕອນທີ 2:</VText> ເລືອກໂຄງການ ແລ້ວອ່ານວ່າມັນໃຫ້ຫຍັງ.
    </VText>
  ),
  // The number has to be a whole one: artuvo_whole_nfts is the message that says so, for instance
  // when someone enters 1.5.
  artuvo_buy_nft_from_launchpad_step_3: () => (
    <VText>
      <VText bold>ຂັ້ນຕອນທີ 3:</VText> ປ້ອນຈຳນວນ NFT ທີ່ທ່ານຢາກຊື້.
    </VText>
  ),
  // The price is taken from the USDT wallet, which is why the guide also explains how to buy USDT.
  // A change to the paying currency would affect both sequences.
  artuvo_buy_nft_from_launchpad_step_4: () => (
    <VText>
      <VText bold>ຂັ້ນຕອນທີ 4:</VText> ກວດລາຄາ ແລ້ວຢືນຢັນ. ພວກເຮົາຕັດຈາກກະເປົາເງິນ USDT ຂອງທ່ານ, ແລະ NFT ເປັນຂອງທ່ານທັນທີ.
    </VText>
  ),
  // Selling to others is possible only after the project has closed its own sale, and the price
  // entered is per NFT, not for the lot. JSX folds source line breaks, so each visible break is an
  // explicit '\n'. Where a sentence merely wraps in the source, as after the label of step 4, JSX
  // joins the two halves with one space.
  artuvo_faq_3_answer: () => (
    <VText>
      ເມື່ອໂຄງການປິດການຂາຍຂອງຕົນແລ້ວ, ທ່ານຂາຍ NFT ໃຫ້ຄົນອື່ນໄດ້ໃນໜ້າຂອງໂຄງການ:{'\n'}ຂັ້ນຕອນທີ 1: ເປີດໂຄງການ ແລ້ວເລືອກຂາຍ.{'\n'}
      ຂັ້ນຕອນທີ 2: ປ້ອນຈຳນວນ NFT ທີ່ຈະຂາຍ ແລະ ລາຄາຕໍ່ອັນ.{'\n'}ຂັ້ນຕອນທີ 3: ກວດວ່າທ່ານໄດ້ເທົ່າໃດ, ແລ້ວຢືນຢັນ.{'\n'}ຂັ້ນຕອນທີ 4:
      ຕິດຕາມຄຳສັ່ງຂອງທ່ານໃນໜ້າດຽວກັນ. ທ່ານຍົກເລີກໄດ້ຈົນກວ່າຈະມີຄົນຮັບ.
    </VText>
  ),
  // The total of 100,000,000 is written out here and again in artuvo_qelta_total, so both must
  // change together. The bullets are plain hyphens after a '\n', not list markup.
  artuvo_faq_15_answer: () => (
    <VText>
      QELTA ແມ່ນໂທເຄັນຂອງລະບົບ Artuvo.{'\n'}- QELTA ຊ່ວຍໃຫ້ຄົນທີ່ລົງທຶນໃນ Artuvo ແລະ ຄົນທີ່ເຮັດວຽກຢູ່ນັ້ນ ບໍລິຫານ ແລະ ພັດທະນາ Artuvo ນຳກັນ.
      {'\n'}- QELTA ປຽບຄືຮຸ້ນຂອງ Artuvo.{'\n'}ມີທັງໝົດ 100,000,000 QELTA. QELTA ໃຊ້ເຮັດຫຍັງ:{'\n'}- QELTA ໃຫ້ລາງວັນແກ່ທຸກຄົນທີ່ຖື NFT
      ຂອງໂຄງການ.{'\n'}- QELTA ໃຫ້ຜູ້ຖືມີສິດອອກສຽງກ່ຽວກັບການບໍລິຫານລະບົບ.{'\n'}- QELTA ໃຫ້ຜູ້ຖືໄດ້ສ່ວນແບ່ງກຳໄລ.{'\n'}- ທ່ານໄດ້ QELTA ເມື່ອມີ NFT
      ຂອງ Artuvo, ຫຼື ແລກຫຼຽນອື່ນເປັນ QELTA.
    </VText>
  ),
  // Answers no to the comparison with a bank deposit and spells out both outcomes, including
  // getting nothing back. The hyphen ending a source line still gets its space, because JSX turns
  // a line break inside running text into one space.
  artuvo_faq_18_answer: () => (
    <VText>
      ບໍ່ຄື. ບໍ່ມີໃຜສັນຍາດອກເບ້ຍໃຫ້ທ່ານ, ແລະ ເງິນທີ່ທ່ານຈ່າຍບໍ່ໄດ້ເກັບໄວ້ໃຫ້ທ່ານ:{'\n'}- ຖ້າໂຄງການມີລາຍໄດ້ດີ, ສ່ວນແບ່ງຂອງທ່ານອາດຫຼາຍກວ່າທີ່ຈ່າຍໄປ.{'\n'}-
      ຖ້າມີລາຍໄດ້ໜ້ອຍ, ທ່ານໄດ້ຄືນໜ້ອຍກວ່າທີ່ຈ່າຍໄປ, ຫຼື ບໍ່ໄດ້ຫຍັງເລີຍ.{'\n'}- ທ່ານຍັງໄດ້ QELTA ນຳ. ມູນຄ່າຂອງມັນຂຶ້ນ ແລະ ລົງໄດ້.
    </VText>
  ),
  // The same helper gives both the link target and the visible text, so what the reader sees is
  // where the link leads.
  artuvo_faq_20_answer: () => (
    <VText>
      ອ່ານເພີ່ມກ່ຽວກັບ Artuvo, ໂຄງການ ແລະ ໂທເຄັນຂອງມັນທີ່ <ExternalLink href={artuvoDocs()}>{artuvoDocs()}</ExternalLink>
    </VText>
  ),

  // A project and how to invest
  artuvo_coming_soon_title: 'ໄວໆນີ້',
  artuvo_demo_video: 'ວິດີໂອຕົວຢ່າງ',
  artuvo_exclusive_sale: 'ການຂາຍພິເສດ',
  artuvo_final_sale: 'ການຂາຍຮອບສຸດທ້າຍ',
  artuvo_coming_soon_at: 'ເລີ່ມຂາຍ:',
  artuvo_date_unknown: 'ຍັງບໍ່ກຳນົດ',
  artuvo_sale_begins_in: 'ເວລາທີ່ເຫຼືອ',
  artuvo_dont_know_how_to_invest: 'ຫາກໍເລີ່ມບໍ່?',
  artuvo_guide: 'ພວກເຮົາອະທິບາຍທຸກຂັ້ນຕອນ, ແຕ່ບັນຊີຈົນເຖິງ NFT ທຳອິດຂອງທ່ານ.',
  artuvo_read_instructions: 'ອ່ານຄູ່ມື',
  artuvo_what_are_qelta_tokens: 'QELTA ແມ່ນຫຍັງ?',
  artuvo_qelta_description: 'ໂທເຄັນຂອງ Artuvo. ຜູ້ທີ່ຖືມີສິດອອກສຽງກ່ຽວກັບການບໍລິຫານ Artuvo, ແລະ ໄດ້ສ່ວນແບ່ງກຳໄລ.',
  artuvo_swap_qelta_at_vantorix: 'ທ່ານແລກຫຼຽນອື່ນເປັນ QELTA ໄດ້ໃນ Vantorix.',
  artuvo_investment_guide: 'ວິທີລົງທຶນ',
  artuvo_live_and_detailed_support: 'ທຸກຂັ້ນຕອນ, ແລະ ຄຳຕອບຂອງຄຳຖາມທີ່ພົບເລື້ອຍ.',
  artuvo_step_details_link: 'ອ່ານເພີ່ມກ່ຽວກັບເລື່ອງນີ້:',
  table_of_content: 'ໃນໜ້ານີ້',
  artuvo_buy_order_placed: 'ວາງຄຳສັ່ງຂອງທ່ານແລ້ວ.',
  artuvo_bought: 'ທ່ານຊື້ NFT ແລ້ວ.',
  artuvo_order_under_way: 'ຄຳສັ່ງກ່ອນໜ້າຂອງທ່ານຍັງກຳລັງວາງຢູ່, ຄຳສັ່ງນີ້ຈຶ່ງບໍ່ໄດ້ວາງ. ເບິ່ງຜົນຂອງຄຳສັ່ງກ່ອນໜ້າ ກ່ອນສັ່ງອີກ.',
  project: 'ໂຄງການ',
  total_price: 'ລວມ',
  closed: 'ປິດແລ້ວ',
  artuvo_whole_nfts: 'ຊື້ຂາຍ NFT ໄດ້ເປັນອັນເຕັມເທົ່ານັ້ນ. ປ້ອນຈຳນວນເຕັມ.',
  amount_exceeds_limit: 'ປ້ອນໄດ້ບໍ່ເກີນ',

  artuvo_launchpad_title: 'ຮ່ວມແບ່ງລາຍໄດ້ຈາກຮູບເງົາ',
  artuvo_launchpad_note: 'ຊື້ NFT ຂອງໂຄງການສ້າງສັນ ແລ້ວຮ່ວມແບ່ງລາຍໄດ້. ທ່ານອາດເສຍເງິນທີ່ຈ່າຍໄປກໍໄດ້: ບໍ່ມີໃຜຮູ້ວ່າຮູບເງົາຈະໄປໄດ້ດີປານໃດ.',
  artuvo_no_projects: 'ຕອນນີ້ບໍ່ມີໂຄງການ. ໂຄງການຕໍ່ໄປຈະຢູ່ບ່ອນນີ້.',
  artuvo_still_unsure: 'ຍັງບໍ່ແນ່ໃຈບໍ່?',
  artuvo_ask_support: 'ຖາມທີມຊ່ວຍເຫຼືອກ່ອນຊື້. ທີມງານຕອບທຸກມື້.',
  artuvo_qelta_shares: 'QELTA ແບ່ງກັນແນວໃດ',
  artuvo_qelta_formula: 'QELTA ຂອງທ່ານ = QELTA ຂອງເດືອນ × NFT ຂອງທ່ານ ÷ NFT ທັງໝົດ',
  artuvo_qelta_total: 'ມີ 100,000,000 QELTA. ຈະບໍ່ສ້າງເພີ່ມອີກ.',

  // What newspapers write
  artuvo_in_the_press: 'ໃນຂ່າວ',
  artuvo_news_ferry_title: 'ເຮືອບັກ 1 ລຳ, ແມ່ນ້ຳ 1 ສາຍ ແລະ ເຈົ້າຂອງ 2,300 ຄົນ',
  artuvo_news_ferry_text:
    'ເຮືອບັກ 41 ຖ່າຍທຳໃນເຮືອບັກທີ່ບໍ່ເຄີຍຢຸດແລ່ນ. ເງິນສ້າງມາຈາກຄົນທີ່ຖື NFT ຂອງມັນ, ສ່ວນຫຼາຍຈ່າຍບໍ່ຮອດ 50 ໂດລາ. ນັກຂ່າວຂອງພວກເຮົາຂ້າມແມ່ນ້ຳໄປກັບບາງຄົນ ແລະ ຖາມວ່າເຂົາເຈົ້າຫວັງຫຍັງ. ສ່ວນຫຼາຍຕອບວ່າ: ຢາກເຫັນຊື່ຕົນເອງຢູ່ທ້າຍຮູບເງົາ.',
  artuvo_news_owners_title: 'ເພງໜຶ່ງເປັນຂອງໃຜ?',
  artuvo_news_owners_text: 'ເມື່ອມີຄົນເປີດອະລະບ້ຳວິທະຍຸສາຍຝົນ, ເຈົ້າຂອງກໍໄດ້ເງິນ. ໜຶ່ງເພງໄດ້ໜ້ອຍປານໃດ, ແລະ ໜຶ່ງປີໄດ້ຫຼາຍປານໃດ.',
  artuvo_news_risk_title: 'ອ່ານນີ້ກ່ອນຊື້ສ່ວນໜຶ່ງຂອງຮູບເງົາ',
  artuvo_news_risk_text: 'ຮູບເງົາສ່ວນຫຼາຍມີລາຍໄດ້ໜ້ອຍກວ່າຕົ້ນທຶນ. ຫ້າຄຳຖາມທີ່ທຸກໂຄງການຄວນຕອບໄດ້, ແລະ ມັນໝາຍຄວາມວ່າແນວໃດຖ້າຕອບບໍ່ໄດ້.',

  // The guide: steps by their numbers, and where more can be read
  artuvo_how_to_invest: 'ແຕ່ບັນຊີຈົນເຖິງ NFT ທຳອິດຂອງທ່ານ',
  artuvo_questions: 'ຄຳຖາມ ແລະ ຄຳຕອບ',
  artuvo_register_an_account_in_vantorix: 'ສ້າງບັນຊີ',
  // Those in _details are addresses.
  artuvo_register_an_account_in_vantorix_details: () => helpArticle(2203399, 'en'),
  artuvo_kyc_process: 'ຢືນຢັນຕົວຕົນ',
  // The language argument is fixed at 'en' even though this table is Lao, and the same holds for
  // the other _details entries. Translating the surrounding wording therefore does not change
  // which article is requested.
  artuvo_kyc_process_details: () => helpArticle(2460994, 'en'),
  artuvo_fiat_deposit: 'ຝາກເງິນ',
  artuvo_fiat_deposit_details: () => helpArticle(2203415, 'en'),
  artuvo_how_to_buy_usdt: 'ຊື້ USDT',
  artuvo_how_to_buy_usdt_details: () => helpArticle(2203420, 'en'),
  artuvo_buy_nft_from_launchpad: 'ຊື້ NFT',
  // Returns a bare address, not markup, so the caller has to build the link around it.
  // artuvo_step_details_link holds wording that leads into such a link.
  artuvo_buy_nft_from_launchpad_details: () => helpArticle(7120035, 'en'),
  // Fits between choosing the amount in step 2 and making the transfer in step 4: the account
  // picked here is the one the money is sent from.
  artuvo_fiat_deposit_step_3: () => (
    <VText>
      <VText bold>ຂັ້ນຕອນທີ 3:</VText> ເລືອກບັນຊີທະນາຄານທີ່ທ່ານໃຊ້ໂອນເງິນ.
    </VText>
  ),
  artuvo_how_to_buy_usdt_step_1: () => (
    <VText>
      <VText bold>ຂັ້ນຕອນທີ 1:</VText> ເປີດໜ້າແລກປ່ຽນ ແລ້ວເລືອກເງິນໃນກະເປົາເງິນຂອງທ່ານ.
    </VText>
  ),
  // Begins a second way to get USDT, from a seller instead of the exchange page. It has its own
  // numbering from 1 and does not continue artuvo_how_to_buy_usdt.
  artuvo_buy_usdt_from_people_step_1: () => (
    <VText>
      <VText bold>ຂັ້ນຕອນທີ 1:</VText> ເປີດຕະຫຼາດ USDT ແລ້ວເລືອກຜູ້ຂາຍ.
    </VText>
  ),
  // The coins arrive only after the seller confirms the payment, so the wording must not promise
  // them as soon as the buyer has paid.
  artuvo_buy_usdt_from_people_step_2: () => (
    <VText>
      <VText bold>ຂັ້ນຕອນທີ 2:</VText> ຈ່າຍເງິນໃຫ້ຜູ້ຂາຍຕາມທີ່ບອກໄວ້ໃນການຊື້ຂາຍ. ເມື່ອຜູ້ຂາຍຢືນຢັນວ່າໄດ້ຮັບເງິນແລ້ວ, USDT ຈະເຂົ້າກະເປົາເງິນຂອງທ່ານ.
    </VText>
  ),
  artuvo_faq_1_question: 'ຂ້ອຍເປັນເຈົ້າຂອງຫຍັງ ເມື່ອມີ NFT ຂອງໂຄງການ?',
  artuvo_faq_1_answer: 'ສ່ວນແບ່ງຂອງລາຍໄດ້ໂຄງການ. ທ່ານບໍ່ໄດ້ເປັນເຈົ້າຂອງຮູບເງົາເອງ: ຈະເອົາມັນໄປເຮັດຫຍັງແມ່ນຂຶ້ນກັບຜູ້ສ້າງ.',
  artuvo_faq_2_question: 'ຂ້ອຍອາດເສຍເງິນບໍ່?',
  artuvo_faq_2_answer:
    'ອາດເສຍ. ຫຼາຍໂຄງການສ້າງສັນມີລາຍໄດ້ໜ້ອຍກວ່າຕົ້ນທຶນ, ແລ້ວ NFT ຂອງທ່ານກໍໄດ້ຄືນໜ້ອຍກວ່າທີ່ຈ່າຍໄປ. ໃຊ້ສະເພາະເງິນເຫຼືອໃຊ້ເທົ່ານັ້ນ.',
  artuvo_faq_3_question: 'ຂ້ອຍຂາຍ NFT ແນວໃດ?',
  artuvo_faq_15_question: 'QELTA ມີປະໂຫຍດຫຍັງ?',
  artuvo_faq_18_question: 'ມັນຄືກັບຝາກເງິນກັບທະນາຄານບໍ່?',
  artuvo_faq_20_question: 'ຂ້ອຍອ່ານເພີ່ມໄດ້ຢູ່ໃສ?',
};
