import type { Section } from '@/ui/markup/LongText';

/** On its own, so that a server can read it too. */
export const amlText: Section[] = [
  [
    '1. Il nostro obiettivo',
    'Denaro rubato, tangenti, proventi di qualsiasi altro reato e denaro destinato al terrorismo non hanno posto su Vantorix. Questa politica spiega come li teniamo fuori.',
  ],
  [
    '2. Conosciamo i nostri clienti',
    "Tutti verificano la propria identità prima di fare scambi con un'altra persona: nome, data di nascita, un documento ufficiale e una foto del viso. Senza verifica, ci sono limiti a quanto si può comprare da noi o venderci. Le società indicano anche i loro titolari.",
    'Confrontiamo i clienti con gli elenchi ufficiali delle sanzioni ed esaminiamo con più attenzione chi ricopre alte cariche pubbliche.',
  ],
  [
    '3. Sorvegliamo i pagamenti',
    'I nostri sistemi segnalano importi insoliti, molti piccoli pagamenti di seguito, account usati da più di una persona e cripto legate a reati noti. Il nostro team controlla poi quello che i sistemi trovano.',
    'Possiamo chiedere da dove viene il denaro e trattenere un pagamento mentre aspettiamo la tua risposta. Se non la riceviamo, rifiutiamo il pagamento.',
  ],
  [
    '4. Limiti',
    "Quanto puoi scambiare, depositare e prelevare dipende dal tuo livello di verifica. Trovi i tuoi limiti nell'app.",
  ],
  [
    '5. Segnaliamo i reati',
    'Se sospettiamo un reato, lo segnaliamo alle autorità. La legge non ci permette di dirlo alla persona interessata.',
  ],
  [
    '6. Conserviamo i dati',
    'Conserviamo i dati delle verifiche di identità e dei pagamenti per il tempo richiesto dalla legge, anche dopo la chiusura di un account.',
  ],
  [
    '7. Le nostre persone',
    'Chi lavora con i clienti o con i pagamenti riceve ogni anno una formazione su questo tema. La persona responsabile di questa politica riferisce direttamente alla direzione e può fermare qualsiasi pagamento.',
  ],
];
