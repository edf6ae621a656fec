/*
 * Holds the Italian privacy policy as data and shows it through LongText. The component reads
 * nothing but the array above it, which is built once when the module loads, so each render passes
 * the same reference and the text cannot vary by user or country.
 */
import { LongText, type Section } from '@/ui/markup/LongText';

/**
 * Order in the array is order on the page, and the heading numbers must follow it by hand. Section
 * 3 spells out which profile details everybody can see, so a change to the public profile needs a
 * matching change in that paragraph. The last entry is written on one line but has the same shape
 * as the others: a heading, then one paragraph.
 */
const sections: Section[] = [
  [
    '1. Cosa raccogliamo',
    "Quello che ci dai tu: indirizzo email, nome utente, numero di telefono, documenti d'identità, conti di pagamento, e quello che scrivi nelle chat e all'assistenza.",
    "Quello che nasce dall'uso di Vantorix: i tuoi scambi, depositi e prelievi, i dispositivi e gli indirizzi IP da cui accedi, e gli errori nell'app.",
  ],
  [
    '2. Perché ci serve',
    'Per gestire il tuo account e i tuoi scambi, proteggere i tuoi soldi, individuare le frodi, risolvere le contestazioni, aiutarti, e fare quello che la legge richiede a una piattaforma di scambio.',
    'Ti inviamo notizie e offerte speciali solo se hai detto di sì. Per non riceverle più, usa il link in una qualsiasi di queste email.',
  ],
  [
    '3. Chi lo vede',
    'Tutti possono vedere il tuo profilo: il nome utente, il nome che hai aggiunto, il paese, da quando hai un account, se sei online, le tue recensioni, quanti scambi hai concluso, con quante persone e in quanto tempo, e se il tuo numero di telefono, la tua identità e il tuo conto bancario sono verificati. Vedono anche quanto hai scambiato, a meno che tu non lo nasconda.',
    'La persona con cui fai uno scambio vede anche quello che scrivi e i dati di pagamento che servono allo scambio.',
    'Le aziende che lavorano per noi, come quelle che controllano i documenti o recapitano i messaggi, ricevono solo quello che serve per il loro lavoro. Le autorità ricevono dati quando la legge lo richiede. Non vendiamo i tuoi dati.',
  ],
  [
    '4. Come lo proteggiamo',
    'I tuoi dati viaggiano cifrati fino a noi. Documenti e conti di pagamento sono anche conservati cifrati, e può aprirli solo chi ne ha bisogno per il proprio lavoro.',
  ],
  [
    '5. Per quanto tempo lo conserviamo',
    'Finché hai un account, e dopo per il tempo in cui la legge ci obbliga a conservare i dati dei pagamenti e delle verifiche di identità. Poi li cancelliamo.',
  ],
  [
    '6. I tuoi diritti',
    "Puoi vedere e correggere i tuoi dati in Impostazioni. Scrivi all'assistenza se ne vuoi una copia, o se vuoi che cancelliamo qualcosa che non siamo obbligati a conservare.",
  ],
  [
    '7. Cookie',
    'Il sito conserva un piccolo file nel tuo browser per mantenere attivo il tuo accesso e ricordare la tua lingua. Usiamo file che contano le visite solo dove tu o la legge lo permettete.',
  ],
  ['8. Minori', 'Vantorix è per adulti. Chiudiamo gli account dei minori e ne cancelliamo i dati.'],
];

/**
 * Takes no arguments, so a value that differs per reader would have to become a parameter here
 * before the text could mention it.
 */
export const privacy_policy = () => <LongText sections={sections} />;
