/*
 * Holds the Swedish wording for the Artuvo pages: the landing page, the guide from account to
 * first NFT, questions with answers, sale states and press items. Related entries belong together
 * through their key names alone: a guide topic has a title and numbered steps, and a question
 * shares its number with its answer. Entries with bold text, links or line breaks are functions
 * returning VText, those ending in _details return an address, and the rest are strings. The
 * functions take no arguments and ask for their addresses when called. The order of the keys is
 * not the reading order, since some steps stand far below their neighbours.
 */
import type { Translated } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { artuvoDocs, artuvoDomain, helpArticle } from '@/ui/markup/addresses';
import type { launchpadPages as english } from '../en/launchpadPages';

/**
 * A step has its number twice, in its key and in its visible text, so inserting or moving a step
 * means changing both. The answers come in two forms: artuvo_faq_1_answer is a string and
 * artuvo_faq_3_answer a function, so code that shows them has to handle either.
 */
export const launchpadPages: Translated<typeof english> = {
  // Artuvo, the marketplace for NFTs
  artuvo_landing_page_header_description: () => (
    <VText>
      Ta del av det film, musik och konst tjänar. Läs mer på{' '}
      <ExternalLink href={`https://${artuvoDomain()}`} variant="white">
        {artuvoDomain()}
      </ExternalLink>
    </VText>
  ),
  // The space after the bold label is kept because the sentence goes on in the same source line.
  // If the line is broken there, an explicit space is needed, or the text becomes "Steg 1:Gå".
  artuvo_register_an_account_in_vantorix_step_1: () => (
    <VText>
      <VText bold>Steg 1:</VText> Gå till Vantorix och ange din e-postadress.
    </VText>
  ),
  artuvo_register_an_account_in_vantorix_step_2: () => (
    <VText>
      <VText bold>Steg 2:</VText> Öppna inloggningslänken som vi mejlar dig.
    </VText>
  ),
  artuvo_register_an_account_in_vantorix_step_3: () => (
    <VText>
      <VText bold>Steg 3:</VText> Välj ett användarnamn, så är ditt konto klart.
    </VText>
  ),
  artuvo_kyc_process_step_1: () => (
    <VText>
      <VText bold>Steg 1:</VText> Öppna dina kontoinställningar och välj att verifiera din identitet.
    </VText>
  ),
  // The telephone number comes before the identity document of step 3. In the merchant table,
  // pg_faq_2_answer names this same check as the way to level 1.
  artuvo_kyc_process_step_2: () => (
    <VText>
      <VText bold>Steg 2:</VText> Verifiera ditt telefonnummer.
    </VText>
  ),
  artuvo_kyc_process_step_3: () => (
    <VText>
      <VText bold>Steg 3:</VText> Ha ditt id-kort, pass eller körkort redo och följ stegen på sidan.
    </VText>
  ),
  artuvo_kyc_process_step_4: () => (
    <VText>
      <VText bold>Steg 4:</VText> Vänta medan vi kontrollerar dina uppgifter. Vi hör av oss så snart du är verifierad.
    </VText>
  ),
  // Steps 1, 2, 4 and 5 of the deposit stand in this group, and step 3 is further down. A page has
  // to ask for them by number, because running through the object in key order would put step 3
  // last.
  artuvo_fiat_deposit_step_1: () => (
    <VText>
      <VText bold>Steg 1:</VText> Gå till dina plånböcker och välj den valuta du vill sätta in.
    </VText>
  ),
  artuvo_fiat_deposit_step_2: () => (
    <VText>
      <VText bold>Steg 2:</VText> Ange hur mycket du vill sätta in.
    </VText>
  ),
  // The order inside the step counts: the transfer is made first, and the confirmation then states
  // that the money has been sent.
  artuvo_fiat_deposit_step_4: () => (
    <VText>
      <VText bold>Steg 4:</VText> Gör banköverföringen med exakt de uppgifter du får av Vantorix, och bekräfta sedan att
      du har skickat pengarna.
    </VText>
  ),
  artuvo_fiat_deposit_step_5: () => (
    <VText>
      <VText bold>Steg 5:</VText> Vänta på att pengarna kommer till din plånbok.
    </VText>
  ),
  // Completes artuvo_how_to_buy_usdt_step_1, which stands near the end of the table. Together they
  // describe swapping money already in the wallet, so a deposit has to come first.
  artuvo_how_to_buy_usdt_step_2: () => (
    <VText>
      <VText bold>Steg 2:</VText> Ange ett belopp, välj USDT och bekräfta. Nu har du köpt dina USDT.
    </VText>
  ),
  // The target is a path within the site, written out as text. If the route for the projects page
  // changes, this link has to be changed by hand.
  artuvo_buy_nft_from_launchpad_step_1: () => (
    <VText>
      <VText bold>Steg 1:</VText> Öppna <ExternalLink href="/nft/artuvo-projects">Launchpad</ExternalLink>
    </VText>
  ),
  artuvo_buy_nft_from_launchpad_step_2: () => (
    <VText>
      <VText bold>Steg 2:</VText> Välj ett projekt och läs vad det erbjuder.
    </VText>
  ),
  artuvo_buy_nft_from_launchpad_step_3: () => (
    <VText>
      <VText bold>Steg 3:</VText> Ange hur många NFT du vill köpa.
    </VText>
  ),
  // Holds for a project's own sale, where the NFTs change hands at once. An order between users
  // may have to wait for a taker, as artuvo_faq_3_answer and the order texts in launchpadMarket
  // explain.
  artuvo_buy_nft_from_launchpad_step_4: () => (
    <VText>
      <VText bold>Steg 4:</VText> Kontrollera priset och bekräfta. Vi drar det från din USDT-plånbok, och dina NFT är
      dina genast.
    </VText>
  ),
  // Four steps in one text. The explicit newlines start the new rows, because a line break typed
  // in JSX text becomes a plain space. The rows depend on VText showing newline characters as line
  // breaks.
  artuvo_faq_3_answer: () => (
    <VText>
      När projektets egen försäljning är över kan du sälja dina NFT till andra på dess sida:{'\n'}Steg 1: Öppna
      projektet och välj att sälja.{'\n'}Steg 2: Ange hur många NFT du säljer och priset för var och en.{'\n'}Steg 3:
      Kontrollera vad du får, och bekräfta.{'\n'}Steg 4: Följ din order på samma sida. Du kan avbryta den tills någon
      tar den.
    </VText>
  ),
  // The points are ordinary text with a hyphen in front, not list items, so a new point needs its
  // own explicit newline. The total of 100,000,000 also stands in artuvo_qelta_total and has to be
  // changed in both.
  artuvo_faq_15_answer: () => (
    <VText>
      QELTA är token för Artuvos ekosystem.{'\n'}- Med QELTA driver och utvecklar investerare och medarbetare
      ekosystemet tillsammans.{'\n'}- QELTA är för Artuvo vad aktier är för ett företag.{'\n'}Det finns totalt
      100,000,000&nbsp;QELTA. Det här gör QELTA:{'\n'}- QELTA belönar alla som har projektens NFT.{'\n'}- QELTA ger
      innehavarna en röst i hur ekosystemet drivs.{'\n'}- QELTA ger innehavarna en del av vinsten.{'\n'}- Du får QELTA
      genom att äga NFT från Artuvo, eller så byter du till dig dem mot andra kryptovalutor.
    </VText>
  ),
  // Someone who paid 100 may get 140 in the first case, and 60 or nothing in the second. The
  // newline that has a source line to itself still gives a single break, since JSX drops the typed
  // breaks around it.
  artuvo_faq_18_answer: () => (
    <VText>
      Nej. Ingen lovar dig ränta, och det du har betalat hålls inte kvar åt dig:{'\n'}- Om projektet tjänar bra kan din
      del bli mer än du betalade.{'\n'}- Om det tjänar lite får du tillbaka mindre än du betalade, eller ingenting.
      {'\n'}- Du får också QELTA. Deras värde kan stiga och falla.
    </VText>
  ),
  artuvo_faq_20_answer: () => (
    <VText>
      Läs mer om Artuvo, dess projekt och dess token på <ExternalLink href={artuvoDocs()}>{artuvoDocs()}</ExternalLink>
    </VText>
  ),

  // A project and how to invest
  artuvo_coming_soon_title: 'Kommer snart',
  artuvo_demo_video: 'Demovideo',
  artuvo_exclusive_sale: 'Exklusiv försäljning',
  artuvo_final_sale: 'Sista försäljningen',
  artuvo_coming_soon_at: 'Försäljningen börjar:',
  artuvo_date_unknown: 'Meddelas senare',
  artuvo_sale_begins_in: 'Tid kvar',
  artuvo_dont_know_how_to_invest: 'Är det här nytt för dig?',
  artuvo_guide: 'Vi förklarar varje steg, från ditt konto till din första NFT.',
  artuvo_read_instructions: 'Läs guiden',
  artuvo_what_are_qelta_tokens: 'Vad är QELTA?',
  artuvo_qelta_description: 'Artuvos token. Den som har den får en röst i hur Artuvo drivs och en del av vinsten.',
  artuvo_swap_qelta_at_vantorix: 'Du kan byta andra kryptovalutor mot QELTA på Vantorix.',
  artuvo_investment_guide: 'Så investerar du',
  artuvo_live_and_detailed_support: 'Varje steg, och svar på det som flest undrar.',
  artuvo_step_details_link: 'Mer om det här:',
  table_of_content: 'På den här sidan',
  artuvo_buy_order_placed: 'Din order är lagd.',
  artuvo_bought: 'Du har köpt dina NFT.',
  artuvo_order_under_way:
    'Din förra order håller fortfarande på att läggas, så den här lades inte. Se hur det gick med den förra innan du lägger en ny.',
  project: 'Projekt',
  total_price: 'Totalt',
  closed: 'Avslutat',
  artuvo_whole_nfts: 'Det går bara att handla hela NFT. Ange ett heltal.',
  amount_exceeds_limit: 'Det mesta du kan ange',

  artuvo_launchpad_title: 'Ta del av det en film tjänar',
  artuvo_launchpad_note:
    'Köp NFT i ett kreativt projekt och ta del av det projektet tjänar. Du kan också förlora det du har betalat: ingen vet hur det går för en film.',
  artuvo_no_projects: 'Inga projekt just nu. Nästa visas här.',
  artuvo_still_unsure: 'Fortfarande osäker?',
  artuvo_ask_support: 'Fråga kundtjänst innan du köper. De svarar varje dag.',
  artuvo_qelta_shares: 'Så fördelas QELTA',
  artuvo_qelta_formula: 'Dina QELTA = månadens QELTA × dina NFT ÷ alla NFT',
  artuvo_qelta_total: 'Det finns 100,000,000\u00a0QELTA. Det kommer inte att skapas fler.',

  // What newspapers write
  artuvo_in_the_press: 'I pressen',
  artuvo_news_ferry_title: 'En färja, en flod och 2,300 ägare',
  artuvo_news_ferry_text:
    'Färja 41 spelades in på en färja som aldrig slutade gå. Den betalas av människor som äger dess NFT, de flesta för mindre än 50 dollar. Vår reporter åkte över floden med några av dem och frågade vad de förväntar sig. De flesta svarade: att få se sitt namn i slutet av filmen.',
  artuvo_news_owners_title: 'Vem äger en låt?',
  artuvo_news_owners_text:
    'När albumet Regnradio spelas får ägarna betalt. Hur lite det blir för en låt, och hur mycket för ett år av dem.',
  artuvo_news_risk_title: 'Läs det här innan du köper en del av en film',
  artuvo_news_risk_text:
    'De flesta filmer tjänar mindre än de kostar. Fem frågor som varje projekt bör kunna svara på, och vad det betyder när det inte kan det.',

  // The guide: steps by their numbers, and where more can be read
  artuvo_how_to_invest: 'Från ditt konto till din första NFT',
  artuvo_questions: 'Frågor och svar',
  artuvo_register_an_account_in_vantorix: 'Skapa ett konto',
  // Those in _details are addresses.
  artuvo_register_an_account_in_vantorix_details: () => helpArticle(2203399, 'en'),
  artuvo_kyc_process: 'Verifiera din identitet',
  // Returns an address and not wording, so the result belongs in a link target. It is the article
  // that the identity texts in launchpadMining open too.
  artuvo_kyc_process_details: () => helpArticle(2460994, 'en'),
  artuvo_fiat_deposit: 'Sätt in pengar',
  artuvo_fiat_deposit_details: () => helpArticle(2203415, 'en'),
  artuvo_how_to_buy_usdt: 'Köp USDT',
  artuvo_how_to_buy_usdt_details: () => helpArticle(2203420, 'en'),
  artuvo_buy_nft_from_launchpad: 'Köp NFT',
  // Goes with the four artuvo_buy_nft_from_launchpad steps further up, which share the key up to
  // its ending.
  artuvo_buy_nft_from_launchpad_details: () => helpArticle(7120035, 'en'),
  // Belongs between the amount in step 2 and the transfer in step 4: the sending account is chosen
  // before any money is moved.
  artuvo_fiat_deposit_step_3: () => (
    <VText>
      <VText bold>Steg 3:</VText> Välj bankkontot som du skickar pengarna från.
    </VText>
  ),
  artuvo_how_to_buy_usdt_step_1: () => (
    <VText>
      <VText bold>Steg 1:</VText> Öppna sidan för byten och välj pengarna i din plånbok.
    </VText>
  ),
  // Starts a second way to get USDT, from another person instead of by a swap. It has its own key
  // prefix and its own numbering from 1, so the steps of the two ways must not be mixed in one
  // list.
  artuvo_buy_usdt_from_people_step_1: () => (
    <VText>
      <VText bold>Steg 1:</VText> Öppna marknaden för USDT och välj en säljare.
    </VText>
  ),
  // Paying does not finish the purchase: the USDT arrive once the seller has confirmed the
  // payment. The guide therefore names the two events in that order.
  artuvo_buy_usdt_from_people_step_2: () => (
    <VText>
      <VText bold>Steg 2:</VText> Betala säljaren på det sätt som visas i affären. När säljaren har bekräftat din
      betalning finns dina USDT i plånboken.
    </VText>
  ),
  artuvo_faq_1_question: 'Vad äger jag när jag äger en NFT i ett projekt?',
  artuvo_faq_1_answer:
    'En andel av det projektet tjänar. Du äger inte själva filmen: vad det blir av den avgör de som gör den.',
  artuvo_faq_2_question: 'Kan jag förlora pengar?',
  artuvo_faq_2_answer:
    'Ja. Många kreativa projekt tjänar mindre än de kostar, och då ger dina NFT mindre än du betalade. Satsa bara det du klarar dig utan.',
  artuvo_faq_3_question: 'Hur säljer jag mina NFT?',
  artuvo_faq_15_question: 'Vad är QELTA bra för?',
  artuvo_faq_18_question: 'Är det som att spara på banken?',
  artuvo_faq_20_question: 'Var kan jag läsa mer?',
};
