/*
 * Supplies the Italian wording for the Artuvo pages: the landing text, the investment guide, the
 * questions with their answers, the QELTA token and press excerpts. Plain sentences are strings,
 * and texts with markup or computed addresses are functions without parameters, so the caller runs
 * them to get JSX or, for the _details entries, an address. A guide is spread over several
 * entries: a title, numbered steps and usually a _details address. Each step also states its
 * number in its own text, so key, wording and display order have to change together.
 */
import type { Translated } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { artuvoDocs, artuvoDomain, helpArticle } from '@/ui/markup/addresses';
import type { launchpadPages as english } from '../en/launchpadPages';

export const launchpadPages: Translated<typeof english> = {
  // Artuvo, the marketplace for NFTs
  artuvo_landing_page_header_description: () => (
    <VText>
      Partecipa ai guadagni di film, musica e arte. Scopri di più su{' '}
      <ExternalLink href={`https://${artuvoDomain()}`} variant="white">
        {artuvoDomain()}
      </ExternalLink>
    </VText>
  ),
  // First of three steps for opening an account. The space after the bold label survives because
  // label and text share a source line; moved to separate lines, they would need {' '} between
  // them.
  artuvo_register_an_account_in_vantorix_step_1: () => (
    <VText>
      <VText bold>Passo 1:</VText> Vai su Vantorix e inserisci il tuo indirizzo email.
    </VText>
  ),
  // Depends on the address entered in step 1, since the sign-in link is sent there.
  artuvo_register_an_account_in_vantorix_step_2: () => (
    <VText>
      <VText bold>Passo 2:</VText> Apri il link di accesso che ti inviamo per email.
    </VText>
  ),
  // Last step of this guide: the account counts as ready only once a user name is chosen.
  artuvo_register_an_account_in_vantorix_step_3: () => (
    <VText>
      <VText bold>Passo 3:</VText> Scegli un nome utente, e il tuo account è pronto.
    </VText>
  ),
  // Starts in the account settings, so the reader needs to have finished the account guide first.
  artuvo_kyc_process_step_1: () => (
    <VText>
      <VText bold>Passo 1:</VText> Apri le impostazioni del tuo account e scegli di verificare la tua identità.
    </VText>
  ),
  artuvo_kyc_process_step_2: () => (
    <VText>
      <VText bold>Passo 2:</VText> Verifica il tuo numero di telefono.
    </VText>
  ),
  // The text wraps in the source, but JSX joins the two lines with a single space, so it shows as
  // one sentence.
  artuvo_kyc_process_step_3: () => (
    <VText>
      <VText bold>Passo 3:</VText> Prepara la carta d'identità, il passaporto o la patente e segui i passaggi sulla
      pagina.
    </VText>
  ),
  // Ends the identity guide with a wait, as the reader has nothing more to do until the result is
  // announced.
  artuvo_kyc_process_step_4: () => (
    <VText>
      <VText bold>Passo 4:</VText> Aspetta mentre controlliamo i tuoi dati. Ti avviseremo appena la verifica è conclusa.
    </VText>
  ),
  // The deposit guide has five steps, and the third stands near the end of the table, away from
  // the other four. Look there as well before renumbering.
  artuvo_fiat_deposit_step_1: () => (
    <VText>
      <VText bold>Passo 1:</VText> Vai ai tuoi wallet e scegli la valuta che vuoi depositare.
    </VText>
  ),
  artuvo_fiat_deposit_step_2: () => (
    <VText>
      <VText bold>Passo 2:</VText> Inserisci quanto vuoi depositare.
    </VText>
  ),
  // Follows the choice of bank account in step 3. It names two actions in a fixed order: make the
  // transfer first, then confirm that the money was sent.
  artuvo_fiat_deposit_step_4: () => (
    <VText>
      <VText bold>Passo 4:</VText> Fai il bonifico esattamente con i dati che ti dà Vantorix, poi conferma di aver
      inviato i soldi.
    </VText>
  ),
  artuvo_fiat_deposit_step_5: () => (
    <VText>
      <VText bold>Passo 5:</VText> Aspetta che i soldi arrivino nel tuo wallet.
    </VText>
  ),
  // Completes the conversion route to USDT. Its step 1 is defined much further down, next to the
  // title of that guide.
  artuvo_how_to_buy_usdt_step_2: () => (
    <VText>
      <VText bold>Passo 2:</VText> Inserisci un importo, scegli USDT e conferma. I tuoi USDT sono comprati.
    </VText>
  ),
  // The link leads to a path inside the app, and its visible words are the name the reader should
  // look for.
  artuvo_buy_nft_from_launchpad_step_1: () => (
    <VText>
      <VText bold>Passo 1:</VText> Apri il <ExternalLink href="/nft/artuvo-projects">Trampolino di lancio</ExternalLink>
    </VText>
  ),
  artuvo_buy_nft_from_launchpad_step_2: () => (
    <VText>
      <VText bold>Passo 2:</VText> Scegli un progetto e leggi cosa offre.
    </VText>
  ),
  // The number has to be whole, which artuvo_whole_nfts tells the reader when it is not.
  artuvo_buy_nft_from_launchpad_step_3: () => (
    <VText>
      <VText bold>Passo 3:</VText> Inserisci quanti NFT vuoi comprare.
    </VText>
  ),
  // Payment comes from the USDT wallet, so this guide only works after USDT has been bought by one
  // of the routes described here.
  artuvo_buy_nft_from_launchpad_step_4: () => (
    <VText>
      <VText bold>Passo 4:</VText> Controlla il prezzo e conferma. Lo prendiamo dal tuo wallet USDT, e gli NFT sono
      subito tuoi.
    </VText>
  ),
  // Answers artuvo_faq_3_question, with four steps inside one entry instead of one entry each.
  // Line breaks in JSX source collapse to a space, so the breaks between steps are passed as '\n'
  // strings; without them the steps would run together.
  artuvo_faq_3_answer: () => (
    <VText>
      Quando la vendita iniziale di un progetto è finita, puoi vendere i tuoi NFT ad altre persone nella sua pagina:
      {'\n'}Passo 1: Apri il progetto e scegli di vendere.{'\n'}Passo 2: Inserisci quanti NFT vendi e il prezzo di
      ciascuno.{'\n'}Passo 3: Controlla quanto ricevi, e conferma.{'\n'}Passo 4: Segui il tuo ordine nella stessa
      pagina. Puoi annullarlo finché qualcuno non lo accetta.
    </VText>
  ),
  // The supply of 100,000,000 is repeated in artuvo_qelta_total, so both texts must keep the same
  // figure. The list is made of plain hyphens after '\n', not of list elements.
  artuvo_faq_15_answer: () => (
    <VText>
      QELTA è il token dell'ecosistema Artuvo.{'\n'}- Con QELTA, chi investe in Artuvo e chi ci lavora lo gestiscono e
      lo fanno crescere insieme.{'\n'}- QELTA è per Artuvo quello che le azioni sono per una società.{'\n'}In totale ci
      sono 100,000,000&nbsp;QELTA. Ecco a cosa serve QELTA:{'\n'}- QELTA premia chiunque possieda gli NFT dei progetti.
      {'\n'}- QELTA dà a chi lo possiede un voto su come si gestisce l'ecosistema.{'\n'}- QELTA dà a chi lo possiede una
      parte degli utili.{'\n'}- Ricevi QELTA possedendo gli NFT di Artuvo, oppure converti altre cripto in QELTA.
    </VText>
  ),
  // Opens with a plain "No." because artuvo_faq_18_question asks whether this is like saving in a
  // bank. The statements on possible loss need to stay in line with artuvo_faq_2_answer.
  artuvo_faq_18_answer: () => (
    <VText>
      No. Nessuno ti promette interessi, e quello che hai pagato non viene conservato per te:{'\n'}- Se il progetto
      guadagna bene, la tua quota può superare quello che hai pagato.{'\n'}- Se guadagna poco, riavrai meno di quello
      che hai pagato, o nulla.
      {'\n'}- Ricevi anche QELTA. Il suo valore può salire e scendere.
    </VText>
  ),
  artuvo_faq_20_answer: () => (
    <VText>
      Leggi di più su Artuvo, i suoi progetti e il suo token su{' '}
      <ExternalLink href={artuvoDocs()}>{artuvoDocs()}</ExternalLink>
    </VText>
  ),

  // A project and how to invest
  artuvo_coming_soon_title: 'In arrivo',
  artuvo_demo_video: 'Video dimostrativo',
  artuvo_exclusive_sale: 'Vendita esclusiva',
  artuvo_final_sale: 'Vendita finale',
  artuvo_coming_soon_at: 'Inizio della vendita:',
  artuvo_date_unknown: 'Da annunciare',
  artuvo_sale_begins_in: 'Tempo rimasto',
  artuvo_dont_know_how_to_invest: 'È la prima volta?',
  artuvo_guide: 'Ti spieghiamo ogni passo, dal tuo account al tuo primo NFT.',
  artuvo_read_instructions: 'Leggi la guida',
  artuvo_what_are_qelta_tokens: "Cos'è QELTA?",
  artuvo_qelta_description:
    'Il token di Artuvo. Chi lo possiede ha un voto su come si gestisce Artuvo, e una parte dei suoi utili.',
  artuvo_swap_qelta_at_vantorix: 'Su Vantorix puoi convertire altre cripto in QELTA.',
  artuvo_investment_guide: 'Come investire',
  artuvo_live_and_detailed_support: 'Ogni passo, e le risposte alle domande più frequenti.',
  artuvo_step_details_link: 'Di più su questo:',
  table_of_content: 'In questa pagina',
  artuvo_buy_order_placed: 'Il tuo ordine è stato inviato.',
  artuvo_bought: 'Hai comprato gli NFT.',
  artuvo_order_under_way:
    "Il tuo ultimo ordine è ancora in fase di invio, quindi questo non è stato inviato. Guarda com'è andato l'ultimo prima di ordinare di nuovo.",
  project: 'Progetto',
  total_price: 'Totale',
  closed: 'Chiuso',
  artuvo_whole_nfts: 'Si scambiano solo NFT interi. Inserisci un numero intero.',
  amount_exceeds_limit: 'Il massimo che puoi inserire',

  artuvo_launchpad_title: 'Partecipa ai guadagni di un film',
  artuvo_launchpad_note:
    'Compra NFT di un progetto creativo e partecipa ai suoi guadagni. Puoi anche perdere quello che hai pagato: nessuno sa come andrà un film.',
  artuvo_no_projects: 'Al momento nessun progetto. Il prossimo comparirà qui.',
  artuvo_still_unsure: 'Hai ancora dubbi?',
  artuvo_ask_support: 'Chiedi alla nostra assistenza prima di comprare. Risponde ogni giorno.',
  artuvo_qelta_shares: 'Come si distribuiscono i QELTA',
  artuvo_qelta_formula: 'I tuoi QELTA = QELTA del mese × i tuoi NFT ÷ tutti gli NFT',
  artuvo_qelta_total: 'Ci sono 100,000,000\u00a0QELTA. Non ne verranno creati altri.',

  // What newspapers write
  artuvo_in_the_press: 'Sulla stampa',
  artuvo_news_ferry_title: 'Un traghetto, un fiume e 2,300 proprietari',
  artuvo_news_ferry_text:
    'Traghetto 41 è stato girato su un traghetto che non ha mai smesso di lavorare. Lo paga chi possiede i suoi NFT, quasi sempre con meno di 50 dollari. Il nostro reporter ha attraversato il fiume con alcune di queste persone e ha chiesto cosa si aspettano. Quasi tutte hanno risposto: vedere il proprio nome alla fine del film.',
  artuvo_news_owners_title: 'Di chi è una canzone?',
  artuvo_news_owners_text:
    "Quando si ascolta l'album Radio Pioggia, i suoi proprietari vengono pagati. Quanto è poco per una canzone, e quanto è tanto per un anno intero.",
  artuvo_news_risk_title: 'Da leggere prima di comprare una parte di un film',
  artuvo_news_risk_text:
    'La maggior parte dei film guadagna meno di quanto costa. Cinque domande a cui ogni progetto dovrebbe saper rispondere, e cosa significa se non ci riesce.',

  // The guide: steps by their numbers, and where more can be read
  artuvo_how_to_invest: 'Dal tuo account al tuo primo NFT',
  artuvo_questions: 'Domande e risposte',
  artuvo_register_an_account_in_vantorix: 'Crea un account',
  // Those in _details are addresses.
  artuvo_register_an_account_in_vantorix_details: () => helpArticle(2203399, 'en'),
  artuvo_kyc_process: 'Verifica la tua identità',
  // The same article number is used for the identity links in the mining texts, so a replacement
  // has to be made there too.
  artuvo_kyc_process_details: () => helpArticle(2460994, 'en'),
  artuvo_fiat_deposit: 'Deposita soldi',
  // One address covers the whole deposit guide, not a single step.
  artuvo_fiat_deposit_details: () => helpArticle(2203415, 'en'),
  artuvo_how_to_buy_usdt: 'Compra USDT',
  artuvo_how_to_buy_usdt_details: () => helpArticle(2203420, 'en'),
  artuvo_buy_nft_from_launchpad: 'Compra NFT',
  artuvo_buy_nft_from_launchpad_details: () => helpArticle(7120035, 'en'),
  // Belongs between steps 2 and 4 of the deposit guide above; the transfer in step 4 is made from
  // the account picked here.
  artuvo_fiat_deposit_step_3: () => (
    <VText>
      <VText bold>Passo 3:</VText> Scegli il conto bancario da cui invii i soldi.
    </VText>
  ),
  // Comes before artuvo_how_to_buy_usdt_step_2 above. It presumes money in the wallet, which is
  // what the deposit guide achieves.
  artuvo_how_to_buy_usdt_step_1: () => (
    <VText>
      <VText bold>Passo 1:</VText> Apri la pagina delle conversioni e scegli i soldi che hai nel wallet.
    </VText>
  ),
  // Begins the other route to USDT, buying from a person instead of converting. It has two steps
  // and, in this table, neither a title nor a _details address of its own.
  artuvo_buy_usdt_from_people_step_1: () => (
    <VText>
      <VText bold>Passo 1:</VText> Apri il mercato di USDT e scegli un venditore.
    </VText>
  ),
  // The order matters to the reader: the USDT arrive only after the seller has confirmed the
  // payment, not at the moment of paying.
  artuvo_buy_usdt_from_people_step_2: () => (
    <VText>
      <VText bold>Passo 2:</VText> Paga il venditore come ti indica lo scambio. Quando conferma il tuo pagamento, gli
      USDT sono nel tuo wallet.
    </VText>
  ),
  artuvo_faq_1_question: 'Cosa possiedo quando possiedo un NFT di un progetto?',
  artuvo_faq_1_answer:
    'Una quota di quanto guadagna il progetto. Il film in sé non è tuo: cosa farne lo decide chi lo realizza.',
  artuvo_faq_2_question: 'Posso perdere soldi?',
  artuvo_faq_2_answer:
    'Sì. Molti progetti creativi guadagnano meno di quanto costano, e allora i tuoi NFT rendono meno di quanto hai pagato. Metti solo quello di cui puoi fare a meno.',
  artuvo_faq_3_question: 'Come vendo i miei NFT?',
  artuvo_faq_15_question: 'A cosa serve QELTA?',
  artuvo_faq_18_question: 'È come risparmiare in banca?',
  artuvo_faq_20_question: 'Dove posso leggere di più?',
};
