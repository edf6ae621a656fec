/*
 * Keeps the Italian terms of service as a list of numbered sections and passes them to LongText
 * for display. The text is fixed when the module loads: no amounts, dates or names are filled in
 * at render time. Every figure a reader sees is therefore part of a sentence, and has to be edited
 * there when the rule behind it changes.
 */
import { LongText, type Section } from '@/ui/markup/LongText';

/**
 * Each entry starts with its heading, and every further string is a paragraph of its own, so
 * splitting a string in two also splits the paragraph. Sections 3 and 10 send the reader to
 * Impostazioni to block or close an account, so those sentences depend on the settings keeping
 * both actions. Section 10 states the closing delay as a literal 30 days; changing a setting
 * elsewhere leaves this sentence as it is. Section 12 tells readers that the version and its date
 * stand at the top of the page; neither is in this array, so the sentence relies on the
 * surrounding page.
 */
const sections: Section[] = [
  [
    '1. Cosa regolano questi termini',
    "Questi termini sono l'accordo tra te e Vantorix per il sito, le app e tutto quello che fai con essi. Aprendo un account, li accetti.",
    'Vantorix è un mercato. Compri e vendi cripto con altre persone e, in alcuni paesi, con noi. Blocchiamo le cripto di ogni scambio finché il pagamento non è confermato, custodiamo i tuoi wallet e risolviamo le contestazioni.',
  ],
  [
    '2. Chi può usare Vantorix',
    'Devi avere la maggiore età dove vivi, e lì deve esserti permesso possedere e scambiare cripto. Ogni persona può avere un solo account, a proprio nome.',
    'Possiamo chiederti di verificare la tua identità prima di fare scambi, depositare o prelevare, e di nuovo più avanti se lo richiedono la legge o la sicurezza del tuo account.',
  ],
  [
    '3. Il tuo account',
    "Tieni per te la tua email, la tua app di autenticazione e i tuoi dispositivi. Chiunque li abbia può spostare i tuoi soldi. Se ne perdi uno, o potrebbe averlo qualcun altro, blocca subito il tuo account in Impostazioni, poi scrivi all'assistenza.",
    'Non ti chiederemo mai un link di accesso o un codice, né al telefono né in una chat.',
  ],
  [
    '4. Scambi',
    "Se pubblichi un annuncio, ti impegni a rispettarlo, entro i suoi limiti e le sue condizioni. Le cripto del venditore vengono bloccate prima che l'acquirente paghi. Vanno all'acquirente quando il venditore conferma il pagamento, e tornano al venditore se lo scambio viene annullato.",
    'Paga solo da un conto intestato a te, e solo sul conto indicato nello scambio. Segna uno scambio come pagato solo quando hai pagato, e conferma un pagamento solo quando i soldi sono arrivati.',
    'Una volta consegnate, le cripto non si possono riavere.',
  ],
  [
    '5. Contestazioni',
    "Ognuna delle due parti può aprire una contestazione. La nostra assistenza esamina allora i dati dei pagamenti, la chat e le prove di entrambe le parti, e decide chi riceve le cripto bloccate. Rispondi entro il tempo indicato dall'assistenza. Se non rispondi, decideremo in base a quello che abbiamo.",
  ],
  [
    '6. Wallet, depositi e prelievi',
    "Invia cripto solo sulla rete indicata con l'indirizzo. Le cripto inviate su qualsiasi altra rete o a un indirizzo sbagliato andranno perse, e non possiamo recuperarle.",
    'Quando un prelievo è stato inviato alla sua rete, non si può più fermare. Possiamo trattenere un deposito o un prelievo mentre controlliamo da dove viene il denaro.',
  ],
  [
    '7. Commissioni',
    'Vedrai tutte le nostre commissioni prima di confermare. Reti e banche possono applicare le proprie.',
  ],
  [
    '8. Rischi',
    'I prezzi delle cripto si muovono in fretta, e puoi perdere quello che ci metti. Nulla su Vantorix è consulenza finanziaria. Scambia solo con soldi che puoi permetterti di perdere.',
  ],
  [
    '9. Cosa non è permesso',
    'Non puoi usare Vantorix per i proventi di un reato, per frodi, per conto di qualcun altro, per attaccare il servizio né per aggirarne i limiti. Chiudiamo gli account che lo fanno, e li segnaliamo quando lo dice la legge.',
  ],
  [
    '10. Chiusura di un account',
    "Puoi chiudere il tuo account in Impostazioni. Prima concludi i tuoi scambi, e preleva tutti i tuoi soldi e le tue cripto: dopo averci chiesto di chiudere l'account, potresti non riuscirci più. Lo chiudiamo 30 giorni dopo. Possiamo bloccare o chiudere un account che viola questi termini. Quello che è tuo resta tuo, a meno che un tribunale o la legge non decidano altrimenti.",
  ],
  [
    '11. Di cosa rispondiamo',
    'Facciamo del nostro meglio per mantenere attivo il servizio e protetti i tuoi soldi. Non rispondiamo delle perdite causate da variazioni di prezzo, da altri utenti, banche o reti, o da un dispositivo o un account che non hai protetto.',
  ],
  [
    '12. Modifiche',
    'Se questi termini cambiano in modo importante, ti chiederemo di leggerli e accettarli di nuovo. Trovi la versione e la sua data in cima a questa pagina.',
  ],
];

/**
 * The exported name is in snake case, which JSX would take for an HTML tag if written directly as
 * an element. The array goes in whole and in order, with no filtering by country, although section
 * 1 speaks of some countries only.
 */
export const terms_of_service = () => <LongText sections={sections} />;
