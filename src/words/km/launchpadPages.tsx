/*
 * Supplies the Khmer wording for Artuvo's landing page, its step-by-step investment guide, its
 * press teasers and its questions and answers. Titles and short answers are plain strings, while
 * text with bold labels, links or forced line breaks is a function returning JSX. The _details
 * functions return an address for a link instead of words. Addresses built by the helpers are
 * fetched when an entry is called, not when the table is created. No entry takes a value, so
 * figures such as step numbers and the QELTA total change only by editing the text.
 */
import type { Translated } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { artuvoDocs, artuvoDomain, helpArticle } from '@/ui/markup/addresses';
import type { launchpadPages as english } from '../en/launchpadPages';

/**
 * The order of keys does not give the order of steps: step 3 of the bank deposit and step 1 of
 * buying USDT stand near the end, away from their neighbours. A step's place is given by the
 * number in its key and again by the number in its bold label, so renumbering means changing both,
 * here and in the English table that the type refers to.
 */
export const launchpadPages: Translated<typeof english> = {
  // Artuvo, the marketplace for NFTs
  artuvo_landing_page_header_description: () => (
    <VText>
      ចែកចំណូលពីភាពយន្ត តន្ត្រី និងសិល្បៈ។ ស្វែងយល់បន្ថែមនៅ{' '}
      <ExternalLink href={`https://${artuvoDomain()}`} variant="white">
        {artuvoDomain()}
      </ExternalLink>
    </VText>
  ),
  // First of three steps for opening an account. They describe signing in by a link sent to the
  // user's email address, with no password mentioned, and end with the choice of a username.
  artuvo_register_an_account_in_vantorix_step_1: () => (
    <VText>
      <VText bold>ជំហានទី 1៖</VText> ទៅកាន់ Vantorix ហើយបញ្ចូលអាសយដ្ឋានអ៊ីមែលរបស់អ្នក។
    </VText>
  ),
  artuvo_register_an_account_in_vantorix_step_2: () => (
    <VText>
      <VText bold>ជំហានទី 2៖</VText> បើកតំណចូលគណនីដែលយើងផ្ញើតាមអ៊ីមែល។
    </VText>
  ),
  artuvo_register_an_account_in_vantorix_step_3: () => (
    <VText>
      <VText bold>ជំហានទី 3៖</VText> ជ្រើសរើសឈ្មោះអ្នកប្រើ រួចគណនីរបស់អ្នករួចរាល់ហើយ។
    </VText>
  ),
  // First of four steps for verifying identity: account settings, phone number, identity document,
  // then waiting for the check. The last one ends with a notice to the user, so it asks for no
  // further action.
  artuvo_kyc_process_step_1: () => (
    <VText>
      <VText bold>ជំហានទី 1៖</VText> បើកការកំណត់គណនីរបស់អ្នក ហើយជ្រើសរើសផ្ទៀងផ្ទាត់អត្តសញ្ញាណ។
    </VText>
  ),
  artuvo_kyc_process_step_2: () => (
    <VText>
      <VText bold>ជំហានទី 2៖</VText> ផ្ទៀងផ្ទាត់លេខទូរសព្ទរបស់អ្នក។
    </VText>
  ),
  artuvo_kyc_process_step_3: () => (
    <VText>
      <VText bold>ជំហានទី 3៖</VText> ត្រៀមអត្តសញ្ញាណប័ណ្ណ លិខិតឆ្លងដែន ឬប័ណ្ណបើកបរ រួចធ្វើតាមជំហាននៅលើទំព័រ។
    </VText>
  ),
  artuvo_kyc_process_step_4: () => (
    <VText>
      <VText bold>ជំហានទី 4៖</VText> រង់ចាំយើងពិនិត្យព័ត៌មានរបស់អ្នក។ យើងនឹងជូនដំណឹង ពេលអ្នកបានផ្ទៀងផ្ទាត់ភ្លាម។
    </VText>
  ),
  // First of five steps for a bank deposit. The currency is settled here, before the amount in
  // step 2 and the sending bank account in step 3.
  artuvo_fiat_deposit_step_1: () => (
    <VText>
      <VText bold>ជំហានទី 1៖</VText> ទៅកាន់កាបូបរបស់អ្នក ហើយជ្រើសរើសរូបិយប័ណ្ណដែលអ្នកចង់ដាក់។
    </VText>
  ),
  artuvo_fiat_deposit_step_2: () => (
    <VText>
      <VText bold>ជំហានទី 2៖</VText> បញ្ចូលចំនួនដែលអ្នកចង់ដាក់។
    </VText>
  ),
  // Two actions in a fixed order: transfer the money using exactly the details given, then confirm
  // that it was sent. Keep the stress on copying the details exactly when rewording this.
  artuvo_fiat_deposit_step_4: () => (
    <VText>
      <VText bold>ជំហានទី 4៖</VText> ផ្ទេរប្រាក់តាមធនាគារ ដោយប្រើព័ត៌មានដែល Vantorix ផ្ដល់ឱ្យដូចគ្នាបេះបិទ រួចបញ្ជាក់ថាអ្នកបានផ្ញើប្រាក់ហើយ។
    </VText>
  ),
  artuvo_fiat_deposit_step_5: () => (
    <VText>
      <VText bold>ជំហានទី 5៖</VText> រង់ចាំប្រាក់ចូលកាបូបរបស់អ្នក។
    </VText>
  ),
  // Completes the purchase of USDT with money already in the user's wallet, which step 1 has them
  // select. Buying from another person is a separate pair of steps, artuvo_buy_usdt_from_people.
  artuvo_how_to_buy_usdt_step_2: () => (
    <VText>
      <VText bold>ជំហានទី 2៖</VText> បញ្ចូលចំនួន ជ្រើសរើស USDT រួចបញ្ជាក់។ អ្នកបានទិញ USDT ហើយ។
    </VText>
  ),
  // First of four steps for buying in a project's own sale. The link is a path within the site, so
  // it stays on whatever host serves the page.
  artuvo_buy_nft_from_launchpad_step_1: () => (
    <VText>
      <VText bold>ជំហានទី 1៖</VText> បើកទំព័រ <ExternalLink href="/nft/artuvo-projects">គម្រោងច្នៃប្រឌិត</ExternalLink>
    </VText>
  ),
  artuvo_buy_nft_from_launchpad_step_2: () => (
    <VText>
      <VText bold>ជំហានទី 2៖</VText> ជ្រើសរើសគម្រោងមួយ ហើយអានថាវាផ្ដល់អ្វី។
    </VText>
  ),
  artuvo_buy_nft_from_launchpad_step_3: () => (
    <VText>
      <VText bold>ជំហានទី 3៖</VText> បញ្ចូលចំនួន NFT ដែលអ្នកចង់ទិញ។
    </VText>
  ),
  // Says that payment is taken from the USDT wallet and the NFT belongs to the buyer at once. The
  // entry project.presale.paid-from-wallet in launchpadMarket makes the same statement, so the two
  // have to change together.
  artuvo_buy_nft_from_launchpad_step_4: () => (
    <VText>
      <VText bold>ជំហានទី 4៖</VText> ពិនិត្យតម្លៃ រួចបញ្ជាក់។ យើងដកប្រាក់ពីកាបូប USDT របស់អ្នក ហើយ NFT ជារបស់អ្នកភ្លាម។
    </VText>
  ),
  // Selling to others is described as possible only after the project's own sale has ended. Each
  // {'\n'} puts in a real line break, since JSX would turn a break in the source into a space or
  // drop it. That is why the source can wrap after "4៖" without starting a new line in the text.
  // The last step says an order can be cancelled until someone takes it, as the market texts do.
  artuvo_faq_3_answer: () => (
    <VText>
      ពេលការលក់របស់គម្រោងខ្លួនវាបានបញ្ចប់ អ្នកអាចលក់ NFT របស់អ្នកឱ្យអ្នកដទៃ លើទំព័ររបស់វា៖{'\n'}ជំហានទី 1៖ បើកគម្រោង ហើយជ្រើសរើសលក់។{'\n'}
      ជំហានទី 2៖ បញ្ចូលចំនួន NFT ដែលអ្នកចង់លក់ និងតម្លៃក្នុងមួយៗ។{'\n'}ជំហានទី 3៖ ពិនិត្យអ្វីដែលអ្នកទទួលបាន រួចបញ្ជាក់។{'\n'}ជំហានទី 4៖
      តាមដានការបញ្ជារបស់អ្នកលើទំព័រដដែល។ អ្នកអាចបោះបង់វាបាន រហូតដល់មានអ្នកទទួលយក។
    </VText>
  ),
  // The dashes are typed characters that follow a {'\n'}, not list markup. Where the source wraps
  // right after a dash, JSX turns the wrap into one space, which gives the usual gap before the
  // word. The total of 100,000,000 QELTA is repeated in artuvo_qelta_total, so both have to be
  // edited together.
  artuvo_faq_15_answer: () => (
    <VText>
      QELTA ជាកាក់នៃប្រព័ន្ធ Artuvo។{'\n'}- ដោយមាន QELTA អ្នកវិនិយោគលើ Artuvo និងអ្នកធ្វើការនៅទីនោះ គ្រប់គ្រង និងពង្រីកវាជាមួយគ្នា។{'\n'}-
      QELTA សម្រាប់ Artuvo ប្រៀបដូចភាគហ៊ុនសម្រាប់ក្រុមហ៊ុន។{'\n'}មាន QELTA សរុប 100,000,000។ នេះជាអ្វីដែល QELTA ធ្វើ៖{'\n'}- QELTA
      ជារង្វាន់សម្រាប់អ្នកទាំងអស់ដែលកាន់ NFT នៃគម្រោង។
      {'\n'}- QELTA ឱ្យអ្នកកាន់វាមានសិទ្ធិបោះឆ្នោតអំពីការគ្រប់គ្រងប្រព័ន្ធ។{'\n'}- QELTA ឱ្យអ្នកកាន់វាទទួលចំណែកនៃប្រាក់ចំណេញ។{'\n'}- អ្នកទទួលបាន
      QELTA ដោយកាន់ NFT របស់ Artuvo ឬប្ដូរកាក់ផ្សេងយកវា។
    </VText>
  ),
  // Answers whether this is like saving at a bank with a plain no, then sets out the outcomes:
  // more than was paid, less, or nothing at all, plus QELTA whose value can rise or fall. It has
  // to stay consistent with artuvo_faq_2_answer, which says that money can be lost.
  artuvo_faq_18_answer: () => (
    <VText>
      ទេ។ គ្មាននរណាសន្យាការប្រាក់ដល់អ្នកទេ ហើយប្រាក់ដែលអ្នកបានបង់ មិនត្រូវបានរក្សាទុកឱ្យអ្នកទេ៖{'\n'}- បើគម្រោងរកបានច្រើន
      ចំណែករបស់អ្នកអាចលើសពីប្រាក់ដែលអ្នកបានបង់។{'\n'}- បើវារកបានតិច អ្នកបានមកវិញតិចជាងប្រាក់ដែលអ្នកបានបង់ ឬមិនបានអ្វីសោះ។
      {'\n'}- អ្នកក៏ទទួលបាន QELTA ដែរ។ តម្លៃរបស់វាអាចឡើង និងចុះ។
    </VText>
  ),
  artuvo_faq_20_answer: () => (
    <VText>
      អានបន្ថែមអំពី Artuvo គម្រោង និងកាក់របស់វានៅ <ExternalLink href={artuvoDocs()}>{artuvoDocs()}</ExternalLink>
    </VText>
  ),

  // A project and how to invest
  artuvo_coming_soon_title: 'ឆាប់ៗនេះ',
  artuvo_demo_video: 'វីដេអូគំរូ',
  artuvo_exclusive_sale: 'ការលក់ពិសេស',
  artuvo_final_sale: 'ការលក់ចុងក្រោយ',
  artuvo_coming_soon_at: 'ចាប់ផ្ដើមលក់៖',
  artuvo_date_unknown: 'មិនទាន់កំណត់',
  artuvo_sale_begins_in: 'ពេលនៅសល់',
  artuvo_dont_know_how_to_invest: 'ទើបមកថ្មី?',
  artuvo_guide: 'យើងពន្យល់គ្រប់ជំហាន ពីគណនីរបស់អ្នក ដល់ NFT ដំបូង។',
  artuvo_read_instructions: 'អានការណែនាំ',
  artuvo_what_are_qelta_tokens: 'តើ QELTA ជាអ្វី?',
  artuvo_qelta_description: 'កាក់របស់ Artuvo។ អ្នកដែលកាន់វា មានសិទ្ធិបោះឆ្នោតអំពីការគ្រប់គ្រង Artuvo និងមានចំណែកនៃប្រាក់ចំណេញ។',
  artuvo_swap_qelta_at_vantorix: 'អ្នកអាចប្ដូរកាក់ផ្សេងយក QELTA នៅលើ Vantorix។',
  artuvo_investment_guide: 'របៀបវិនិយោគ',
  artuvo_live_and_detailed_support: 'គ្រប់ជំហាន និងចម្លើយចំពោះសំណួរដែលគេសួរច្រើនបំផុត។',
  artuvo_step_details_link: 'ព័ត៌មានបន្ថែម៖',
  table_of_content: 'លើទំព័រនេះ',
  artuvo_buy_order_placed: 'ការបញ្ជារបស់អ្នកបានដាក់ហើយ។',
  artuvo_bought: 'អ្នកបានទិញ NFT ហើយ។',
  artuvo_order_under_way: 'ការបញ្ជាមុនរបស់អ្នកនៅកំពុងដាក់ ដូច្នេះការបញ្ជានេះមិនបានដាក់ទេ។ សូមមើលលទ្ធផលនៃការបញ្ជាមុន មុនពេលបញ្ជាម្ដងទៀត។',
  project: 'គម្រោង',
  total_price: 'សរុប',
  closed: 'បានបិទ',
  artuvo_whole_nfts: 'NFT ជួញដូរបានតែចំនួនគត់ប៉ុណ្ណោះ។ សូមបញ្ចូលចំនួនគត់។',
  amount_exceeds_limit: 'អ្នកអាចបញ្ចូលច្រើនបំផុត',

  artuvo_launchpad_title: 'ទទួលចំណែកនៃចំណូលពីភាពយន្ត',
  artuvo_launchpad_note:
    'ទិញ NFT នៃគម្រោងច្នៃប្រឌិត ហើយចែកចំណូលរបស់វា។ អ្នកក៏អាចបាត់ប្រាក់ដែលអ្នកបានបង់ដែរ៖ គ្មាននរណាដឹងថា ភាពយន្តមួយនឹងបានផលយ៉ាងណាទេ។',
  artuvo_no_projects: 'ឥឡូវគ្មានគម្រោងទេ។ គម្រោងបន្ទាប់នឹងបង្ហាញនៅទីនេះ។',
  artuvo_still_unsure: 'នៅស្ទាក់ស្ទើរ?',
  artuvo_ask_support: 'សូមសួរក្រុមជំនួយរបស់យើង មុនពេលទិញ។ គេឆ្លើយរាល់ថ្ងៃ។',
  artuvo_qelta_shares: 'QELTA ចែកគ្នាយ៉ាងណា',
  artuvo_qelta_formula: 'QELTA របស់អ្នក = QELTA ក្នុងខែ × NFT របស់អ្នក ÷ NFT ទាំងអស់',
  artuvo_qelta_total: 'មាន QELTA សរុប 100,000,000។ នឹងមិនបង្កើតបន្ថែមទៀតទេ។',

  // What newspapers write
  artuvo_in_the_press: 'ក្នុងសារព័ត៌មាន',
  artuvo_news_ferry_title: 'សាឡាងមួយ ទន្លេមួយ និងម្ចាស់ 2,300 នាក់',
  artuvo_news_ferry_text:
    '"សាឡាង 41" ថតលើសាឡាងដែលមិនដែលឈប់ដំណើរការ។ អ្នកដែលបង់ប្រាក់ឱ្យវា គឺម្ចាស់ NFT របស់វា ដែលភាគច្រើនមានតិចជាង 50 ដុល្លារ។ អ្នកយកព័ត៌មានរបស់យើងបានឆ្លងទន្លេជាមួយពួកគេខ្លះ ហើយសួរថាគេរំពឹងអ្វី។ ភាគច្រើនឆ្លើយថា៖ ចង់ឃើញឈ្មោះខ្លួននៅចុងបញ្ចប់នៃភាពយន្ត។',
  artuvo_news_owners_title: 'អ្នកណាជាម្ចាស់ចម្រៀងមួយបទ?',
  artuvo_news_owners_text:
    'ពេលគេចាក់អាល់ប៊ុម "វិទ្យុថ្ងៃភ្លៀង" ម្ចាស់របស់វាទទួលបានប្រាក់។ តិចប៉ុណ្ណាសម្រាប់ចម្រៀងមួយបទ ហើយច្រើនប៉ុណ្ណាសម្រាប់មួយឆ្នាំ។',
  artuvo_news_risk_title: 'អាននេះ មុនពេលទិញមួយផ្នែកនៃភាពយន្ត',
  artuvo_news_risk_text:
    'ភាពយន្តភាគច្រើនរកបានតិចជាងអ្វីដែលវាចំណាយ។ សំណួរប្រាំដែលគម្រោងនីមួយៗគួរឆ្លើយបាន ហើយបើឆ្លើយមិនបាន តើមានន័យដូចម្ដេច។',

  // The guide: steps by their numbers, and where more can be read
  artuvo_how_to_invest: 'ពីគណនីរបស់អ្នក ដល់ NFT ដំបូង',
  artuvo_questions: 'សំណួរ និងចម្លើយ',
  artuvo_register_an_account_in_vantorix: 'បង្កើតគណនី',
  // Those in _details are addresses.
  artuvo_register_an_account_in_vantorix_details: () => helpArticle(2203399, 'en'),
  artuvo_kyc_process: 'ផ្ទៀងផ្ទាត់អត្តសញ្ញាណ',
  // Points to the same help article as the identity links in launchpadMining, so the guide and the
  // mining pages send users to one explanation.
  artuvo_kyc_process_details: () => helpArticle(2460994, 'en'),
  artuvo_fiat_deposit: 'ដាក់ប្រាក់',
  // One address serves the whole five-step deposit guide; the steps have no addresses of their
  // own.
  artuvo_fiat_deposit_details: () => helpArticle(2203415, 'en'),
  artuvo_how_to_buy_usdt: 'ទិញ USDT',
  artuvo_how_to_buy_usdt_details: () => helpArticle(2203420, 'en'),
  artuvo_buy_nft_from_launchpad: 'ទិញ NFT',
  artuvo_buy_nft_from_launchpad_details: () => helpArticle(7120035, 'en'),
  // Belongs between entering the amount and making the transfer. It asks for the account the money
  // is sent from, not the one that receives it.
  artuvo_fiat_deposit_step_3: () => (
    <VText>
      <VText bold>ជំហានទី 3៖</VText> ជ្រើសរើសគណនីធនាគារដែលអ្នកផ្ញើប្រាក់ពីនោះ។
    </VText>
  ),
  // Starts the route that uses money already in the wallet, so the deposit steps have to be
  // finished before this one can be followed.
  artuvo_how_to_buy_usdt_step_1: () => (
    <VText>
      <VText bold>ជំហានទី 1៖</VText> បើកទំព័រប្ដូរកាក់ ហើយជ្រើសរើសប្រាក់ក្នុងកាបូបរបស់អ្នក។
    </VText>
  ),
  artuvo_buy_usdt_from_people_step_1: () => (
    <VText>
      <VText bold>ជំហានទី 1៖</VText> បើកទីផ្សារ USDT ហើយជ្រើសរើសអ្នកលក់ម្នាក់។
    </VText>
  ),
  // Ends the route of buying from another person. USDT arrives only after the seller confirms
  // having received the money, so paying alone does not complete the trade, and the wording should
  // not suggest that it does.
  artuvo_buy_usdt_from_people_step_2: () => (
    <VText>
      <VText bold>ជំហានទី 2៖</VText> បង់ប្រាក់ឱ្យអ្នកលក់ តាមការណែនាំក្នុងការជួញដូរ។ ពេលអ្នកលក់បញ្ជាក់ថាបានទទួលប្រាក់ហើយ USDT នឹងចូលកាបូបរបស់អ្នក។
    </VText>
  ),
  artuvo_faq_1_question: 'តើខ្ញុំជាម្ចាស់អ្វី ពេលខ្ញុំមាន NFT នៃគម្រោងមួយ?',
  artuvo_faq_1_answer: 'ចំណែកមួយនៃចំណូលរបស់គម្រោង។ អ្នកមិនមែនជាម្ចាស់ភាពយន្តខ្លួនវាទេ៖ គេធ្វើអ្វីពីវា គឺអ្នកផលិតជាអ្នកសម្រេច។',
  artuvo_faq_2_question: 'តើខ្ញុំអាចខាតប្រាក់ទេ?',
  artuvo_faq_2_answer:
    'អាច។ គម្រោងច្នៃប្រឌិតជាច្រើនរកបានតិចជាងអ្វីដែលវាចំណាយ ហើយពេលនោះ NFT របស់អ្នកឱ្យផលតិចជាងប្រាក់ដែលអ្នកបានបង់។ សូមដាក់តែប្រាក់ទំនេរប៉ុណ្ណោះ។',
  artuvo_faq_3_question: 'តើខ្ញុំលក់ NFT របស់ខ្ញុំយ៉ាងដូចម្ដេច?',
  artuvo_faq_15_question: 'តើ QELTA មានប្រយោជន៍អ្វី?',
  artuvo_faq_18_question: 'តើវាដូចការសន្សំនៅធនាគារទេ?',
  artuvo_faq_20_question: 'តើខ្ញុំអាចអានបន្ថែមនៅឯណា?',
};
