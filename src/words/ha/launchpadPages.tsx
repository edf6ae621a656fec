/*
 * Supplies the Hausa wording for Artuvo: the labels of projects and their sales, the guide for a
 * first purchase, questions with answers, and press pieces. A guide topic is spread over several
 * keys that share a stem: a title, numbered `_step_` entries and, for some, a `_details` address.
 * Steps are functions returning markup, while the answers are mixed: 1 and 2 are plain strings,
 * and 3, 15, 18 and 20 are functions. Code that shows an answer therefore has to cope with both
 * shapes. Nothing here takes a value from the caller or keeps state.
 */
import type { Translated } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { artuvoDocs, artuvoDomain, helpArticle } from '@/ui/markup/addresses';
import type { launchpadPages as english } from '../en/launchpadPages';

/**
 * The type comes from the English table through `import type`, which TypeScript erases, so no
 * English text is loaded at run time because of it. Parts that belong together can stand far
 * apart: step 3 of the deposit is near the end, and question 3 comes long after its answer. Search
 * by key stem before changing a topic.
 */
export const launchpadPages: Translated<typeof english> = {
  // Artuvo, the marketplace for NFTs
  artuvo_landing_page_header_description: () => (
    <VText>
      Ku samu kaso a abin da fina-finai, waƙoƙi da zane suke samu. Ƙarin bayani a{' '}
      <ExternalLink href={`https://${artuvoDomain()}`} variant="white">
        {artuvoDomain()}
      </ExternalLink>
    </VText>
  ),
  // The step number appears twice, in the key and in the bold label, and the two must stay equal.
  // Since the label is part of the text, a list that numbers its own items would show the number
  // twice.
  artuvo_register_an_account_in_vantorix_step_1: () => (
    <VText>
      <VText bold>Mataki 1:</VText> Ku je Vantorix ku rubuta adireshin email ɗinku.
    </VText>
  ),
  // Relies on step 1: the sign-in link goes to the email address entered there, so these two
  // cannot change places.
  artuvo_register_an_account_in_vantorix_step_2: () => (
    <VText>
      <VText bold>Mataki 2:</VText> Ku buɗe link ɗin shiga da muka turo muku ta email.
    </VText>
  ),
  artuvo_register_an_account_in_vantorix_step_3: () => (
    <VText>
      <VText bold>Mataki 3:</VText> Ku zaɓi username, shi ke nan account ɗinku a shirye yake.
    </VText>
  ),
  // First of four steps for proving one's identity. Inserting a step means renumbering the keys
  // and the labels of those that follow.
  artuvo_kyc_process_step_1: () => (
    <VText>
      <VText bold>Mataki 1:</VText> Ku buɗe saitunan account ɗinku, ku zaɓi tabbatar da shaidarku.
    </VText>
  ),
  artuvo_kyc_process_step_2: () => (
    <VText>
      <VText bold>Mataki 2:</VText> Ku tabbatar da lambar wayarku.
    </VText>
  ),
  artuvo_kyc_process_step_3: () => (
    <VText>
      <VText bold>Mataki 3:</VText> Ku shirya katin shaidarku, fasfo ko lasisin tuƙi, sannan ku bi matakan da ke shafin.
    </VText>
  ),
  // The last step asks for nothing but patience: checking the details takes time, and the reader
  // is told when it is done.
  artuvo_kyc_process_step_4: () => (
    <VText>
      <VText bold>Mataki 4:</VText> Ku jira yayin da muke duba bayananku. Za mu sanar da ku da zarar an tabbatar da ku.
    </VText>
  ),
  // Steps 1, 2, 4 and 5 of the deposit stand here together; step 3, choosing the bank account, is
  // further down under its own key.
  artuvo_fiat_deposit_step_1: () => (
    <VText>
      <VText bold>Mataki 1:</VText> Ku je wallets ɗinku, ku zaɓi kuɗin da kuke so ku saka.
    </VText>
  ),
  artuvo_fiat_deposit_step_2: () => (
    <VText>
      <VText bold>Mataki 2:</VText> Ku rubuta nawa kuke so ku saka.
    </VText>
  ),
  // Two actions in a fixed order: the transfer with exactly the details given, and only then the
  // confirmation that the money was sent.
  artuvo_fiat_deposit_step_4: () => (
    <VText>
      <VText bold>Mataki 4:</VText> Ku yi transfer ɗin banki da daidai bayanan da Vantorix ya ba ku, sannan ku tabbatar
      da cewa kun tura kuɗin.
    </VText>
  ),
  artuvo_fiat_deposit_step_5: () => (
    <VText>
      <VText bold>Mataki 5:</VText> Ku jira kuɗin su shiga wallet ɗinku.
    </VText>
  ),
  // Follows `artuvo_how_to_buy_usdt_step_1` near the end of the table, where the reader picks the
  // currency to pay with; the amount entered here depends on that choice.
  artuvo_how_to_buy_usdt_step_2: () => (
    <VText>
      <VText bold>Mataki 2:</VText> Ku rubuta adadi, ku zaɓi USDT, ku tabbatar. An sayi USDT ɗinku.
    </VText>
  ),
  // The `{' '}` keeps a space between the sentence and the link, which JSX would otherwise lose at
  // the line break. This link sets `rel` itself, which the other links in the table leave to
  // `ExternalLink`.
  artuvo_buy_nft_from_launchpad_step_1: () => (
    <VText>
      <VText bold>Mataki 1:</VText> Ku buɗe{' '}
      <ExternalLink href="/nft/artuvo-projects" rel="noopener noreferrer">
        Launchpad
      </ExternalLink>
    </VText>
  ),
  artuvo_buy_nft_from_launchpad_step_2: () => (
    <VText>
      <VText bold>Mataki 2:</VText> Ku zaɓi wani aiki ku karanta abin da yake bayarwa.
    </VText>
  ),
  artuvo_buy_nft_from_launchpad_step_3: () => (
    <VText>
      <VText bold>Mataki 3:</VText> Ku rubuta yawan NFTs da kuke so ku saya.
    </VText>
  ),
  // Describes buying in the project's own sale, where USDT is taken and the NFTs are handed over
  // at once. Orders between people, as in answer 3, can wait for a taker, so the wording of one
  // does not suit the other.
  artuvo_buy_nft_from_launchpad_step_4: () => (
    <VText>
      <VText bold>Mataki 4:</VText> Ku duba farashin ku tabbatar. Za mu cire shi daga wallet ɗinku na USDT, kuma NFTs
      ɗin za su zama naku nan take.
    </VText>
  ),
  // JSX folds the line breaks of the source into single spaces, so "Mataki" and "3:" on two source
  // lines still read "Mataki 3:". The breaks wanted between steps are therefore written as
  // `{'\n'}`, and whether they show as new lines is up to `VText`. All four steps live in this one
  // entry, unlike the guide's, which have a key each.
  artuvo_faq_3_answer: () => (
    <VText>
      Da zarar sayarwar aikin kansa ta ƙare, za ku iya sayar wa wasu mutane NFTs ɗinku a shafinsa:{'\n'}Mataki 1: Ku
      buɗe aikin ku zaɓi sayarwa.{'\n'}Mataki 2: Ku rubuta yawan NFTs da kuke sayarwa da farashin kowanne.{'\n'}Mataki
      3: Ku duba abin da za ku samu, ku tabbatar.{'\n'}Mataki 4: Ku bi odarku a wannan shafi. Za ku iya soke ta har sai
      wani ya karɓe ta.
    </VText>
  ),
  // The dashes are ordinary text after a `{'\n'}`, not a markup list, so a new point needs both.
  // The total of 100,000,000 is also written in `artuvo_qelta_total`, and the two have to agree.
  artuvo_faq_15_answer: () => (
    <VText>
      QELTA shi ne token na Artuvo.{'\n'}- Da QELTA, masu zuba jari a Artuvo da masu aiki a can suna tafiyar da shi suna
      haɓaka shi tare.{'\n'}- QELTA a Artuvo kamar hannun jari ne a kamfani.{'\n'}Jimlar QELTA 100,000,000 ce. Ga abin
      da QELTA yake yi:{'\n'}- QELTA yana ba da lada ga duk masu NFTs na ayyukan.{'\n'}- QELTA yana ba masu shi ƙuri'a
      kan yadda ake tafiyar da Artuvo.{'\n'}- QELTA yana ba masu shi kaso na riba.{'\n'}- Kuna samun QELTA idan kuna da
      NFTs na Artuvo, ko ku musanya wasu coins zuwa gare shi.
    </VText>
  ),
  // Answers "no" to the question whether this is like a bank deposit, then gives the good case,
  // the bad case and the extra QELTA. Keep the loss as plain as the gain: `artuvo_faq_2_answer`
  // and `artuvo_launchpad_note` tell the reader the same.
  artuvo_faq_18_answer: () => (
    <VText>
      A'a. Ba wanda ya yi muku alkawarin kuɗin ruwa, kuma ba a ajiye muku abin da kuka biya ba:{'\n'}- Idan aikin ya
      samu sosai, kasonku zai iya fin abin da kuka biya.{'\n'}- Idan ya samu kaɗan, za ku samu ƙasa da abin da kuka
      biya, ko ba komai.{'\n'}- Za ku kuma samu QELTA. Darajarsa za ta iya hawa ko sauka.
    </VText>
  ),
  // The address serves as both link target and visible text, so the reader sees where the link
  // leads, and a change in `artuvoDocs` reaches both.
  artuvo_faq_20_answer: () => (
    <VText>
      Ku ƙara karantawa game da Artuvo, ayyukansa da token ɗinsa a{' '}
      <ExternalLink href={artuvoDocs()}>{artuvoDocs()}</ExternalLink>
    </VText>
  ),

  // A project and how to invest
  artuvo_coming_soon_title: 'Yana zuwa nan ba da daɗewa ba',
  artuvo_demo_video: 'Bidiyon gwaji',
  artuvo_exclusive_sale: 'Sayarwa ta musamman',
  artuvo_final_sale: 'Sayarwa ta ƙarshe',
  artuvo_coming_soon_at: 'Farkon sayarwa:',
  artuvo_date_unknown: 'Za a sanar',
  artuvo_sale_begins_in: 'Sauran lokaci',
  artuvo_dont_know_how_to_invest: 'Ku sababbi ne a wannan?',
  artuvo_guide: 'Muna bayanin kowane mataki, daga account ɗinku zuwa NFT ɗinku na farko.',
  artuvo_read_instructions: 'Karanta bayanin',
  artuvo_what_are_qelta_tokens: 'Mene ne QELTA?',
  artuvo_qelta_description:
    "Token na Artuvo. Duk wanda yake da shi yana da ƙuri'a kan yadda ake tafiyar da Artuvo, da kaso na ribarsa.",
  artuvo_swap_qelta_at_vantorix: 'Za ku iya musanya wasu coins zuwa QELTA a Vantorix.',
  artuvo_investment_guide: 'Yadda ake zuba jari',
  artuvo_live_and_detailed_support: 'Kowane mataki, da amsoshin abin da mutane suka fi tambaya.',
  artuvo_step_details_link: 'Ƙari kan wannan:',
  table_of_content: 'A wannan shafi',
  artuvo_buy_order_placed: 'An saka odarku.',
  artuvo_bought: 'Kun sayi NFTs ɗin.',
  artuvo_order_under_way:
    'Har yanzu ana saka odarku ta baya, don haka ba a saka wannan ba. Ku ga yadda ta baya ta kasance kafin ku sake yin oda.',
  project: 'Aiki',
  total_price: 'Jimla',
  closed: 'An rufe',
  artuvo_whole_nfts: 'Ana cinikin cikakkun NFTs kawai. Ku rubuta cikakkiyar lamba.',
  amount_exceeds_limit: 'Mafi yawan abin da za ku iya rubutawa',

  artuvo_launchpad_title: 'Ku samu kaso a abin da fim yake samu',
  artuvo_launchpad_note:
    'Ku sayi NFTs na wani aikin fasaha, ku samu kaso a abin da yake samu. Za ku kuma iya rasa abin da kuka biya: ba wanda ya san yadda fim zai kasance.',
  artuvo_no_projects: 'Babu aiki yanzu. Na gaba zai fito a nan.',
  artuvo_still_unsure: 'Har yanzu kuna shakka?',
  artuvo_ask_support: 'Ku tambayi customer care kafin ku saya. Suna amsawa kowace rana.',
  artuvo_qelta_shares: 'Yadda ake raba QELTA',
  artuvo_qelta_formula: 'QELTA ɗinku = QELTA na watan × NFTs ɗinku ÷ duk NFTs',
  artuvo_qelta_total: 'Jimlar QELTA 100,000,000 ce. Ba za a ƙara yin wani ba.',

  // What newspapers write
  artuvo_in_the_press: 'A jaridu',
  artuvo_news_ferry_title: 'Jirgin fito, kogi da masu shi 2,300',
  artuvo_news_ferry_text:
    'An ɗauki fim ɗin Jirgin Fito 41 a kan jirgin fito da bai taɓa daina aiki ba. Masu NFTs ɗinsa ne suka biya kuɗinsa, yawancinsu da ƙasa da dala 50. Ɗan jaridarmu ya ƙetare kogin da wasu daga cikinsu ya tambayi abin da suke tsammani. Yawancinsu sun ce: su ga sunansu a ƙarshen fim ɗin.',
  artuvo_news_owners_title: 'Wa yake da waƙa?',
  artuvo_news_owners_text:
    'Idan aka kunna album ɗin Rediyon Ruwan Sama, ana biyan masu shi. Ga yadda kuɗin waƙa ɗaya suke kaɗan, da yadda na shekara suke da yawa.',
  artuvo_news_risk_title: 'Ku karanta wannan kafin ku sayi kaso a fim',
  artuvo_news_risk_text:
    'Yawancin fina-finai suna samun ƙasa da abin da aka kashe. Ga tambayoyi biyar da ya kamata kowane aiki ya iya amsawa, da abin da ake nufi idan bai iya ba.',

  // The guide: steps by their numbers, and where more can be read
  artuvo_how_to_invest: 'Daga account ɗinku zuwa NFT ɗinku na farko',
  artuvo_questions: 'Tambayoyi da amsoshi',
  artuvo_register_an_account_in_vantorix: 'Buɗe account',
  // Those in _details are addresses.
  artuvo_register_an_account_in_vantorix_details: () => helpArticle(2203399, 'en'),
  artuvo_kyc_process: 'Tabbatar da shaidarku',
  // Returns what `helpArticle` gives, for use as a link target, not markup like the step entries.
  // The `'en'` is passed in this Hausa table too, so readers are sent to the English article.
  artuvo_kyc_process_details: () => helpArticle(2460994, 'en'),
  artuvo_fiat_deposit: 'Saka kuɗi',
  artuvo_fiat_deposit_details: () => helpArticle(2203415, 'en'),
  artuvo_how_to_buy_usdt: 'Sayi USDT',
  artuvo_how_to_buy_usdt_details: () => helpArticle(2203420, 'en'),
  artuvo_buy_nft_from_launchpad: 'Sayi NFTs',
  artuvo_buy_nft_from_launchpad_details: () => helpArticle(7120035, 'en'),
  // Belongs between steps 2 and 4 of the deposit above: the account chosen here is the one the
  // transfer in step 4 is sent from.
  artuvo_fiat_deposit_step_3: () => (
    <VText>
      <VText bold>Mataki 3:</VText> Ku zaɓi account ɗin bankin da kuke tura kuɗin daga gare shi.
    </VText>
  ),
  // Opens the route through the exchange page, using money already in the wallet, so the deposit
  // steps come before it for a reader whose wallet is empty.
  artuvo_how_to_buy_usdt_step_1: () => (
    <VText>
      <VText bold>Mataki 1:</VText> Ku buɗe shafin musaya, ku zaɓi kuɗin da ke wallet ɗinku.
    </VText>
  ),
  // A second way to get USDT, from another person, with its own numbering from 1. Its steps must
  // not be mixed with those of `artuvo_how_to_buy_usdt`, which go through the exchange page.
  artuvo_buy_usdt_from_people_step_1: () => (
    <VText>
      <VText bold>Mataki 1:</VText> Ku buɗe kasuwar USDT, ku zaɓi mai sayarwa.
    </VText>
  ),
  // Payment alone does not complete this route: the USDT arrives once the seller has confirmed the
  // payment, so the text must not promise it at once as the project sale does.
  artuvo_buy_usdt_from_people_step_2: () => (
    <VText>
      <VText bold>Mataki 2:</VText> Ku biya mai sayarwa yadda cinikin ya nuna muku. Da zarar mai sayarwa ya tabbatar da
      biyanku, USDT ɗin zai shiga wallet ɗinku.
    </VText>
  ),
  artuvo_faq_1_question: 'Me nake da shi idan ina da NFT na wani aiki?',
  artuvo_faq_1_answer:
    'Kaso na abin da aikin yake samu. Ba ku mallaki fim ɗin kansa ba: masu yin sa ne suke yanke abin da za a yi da shi.',
  artuvo_faq_2_question: 'Zan iya rasa kuɗi?',
  artuvo_faq_2_answer:
    'Eh. Yawancin ayyukan fasaha suna samun ƙasa da abin da aka kashe, sannan NFTs ɗinku za su kawo ƙasa da abin da kuka biya. Ku saka abin da za ku iya haƙura da shi kawai.',
  artuvo_faq_3_question: 'Ta yaya zan sayar da NFTs ɗina?',
  artuvo_faq_15_question: 'Mene ne amfanin QELTA?',
  artuvo_faq_18_question: 'Kamar ajiya a banki yake?',
  artuvo_faq_20_question: 'A ina zan ƙara karantawa?',
};
