/*
 * Provides the Italian rules for trades between people, as section data plus a component that
 * gives the data to LongText. Nothing is computed: the component's output depends on the array
 * alone.
 */
import { LongText, type Section } from '@/ui/markup/LongText';

/**
 * These rules overlap with the terms of service: both ask for payment from an account in the
 * payer's own name, and both explain who receives locked coins. Edit the two texts together, or
 * they will contradict each other. Section 2 covers a trade that runs out of time and section 5
 * one that the buyer cancels, so a change to cancelling touches both.
 */
const sections: Section[] = [
  [
    '1. Prima di uno scambio',
    "Leggi le condizioni dell'annuncio, i suoi limiti e quanto tempo hai per pagare. Apri uno scambio solo se puoi pagare, o consegnare le cripto, in quel tempo.",
  ],
  [
    '2. Se compri',
    "Invia l'importo esatto in un solo pagamento, da un conto intestato a te, con la causale indicata nello scambio. Non nominarvi le cripto se lo scambio ti chiede di non farlo.",
    "Segna lo scambio come pagato appena hai pagato, e conserva la ricevuta. Uno scambio che non è segnato come pagato in tempo viene annullato, anche se hai inviato i soldi. Se succede, non pagare di nuovo: riapri subito lo scambio. Se non ci riesci, scrivi all'assistenza.",
  ],
  [
    '3. Se vendi',
    "Controlla il tuo conto bancario prima di confermare. Una schermata, un'email o un SMS non sono una prova. Assicurati che l'importo e il nome di chi ha pagato corrispondano allo scambio.",
    "Quando i soldi ci sono, consegna le cripto senza ritardo. Se li ha inviati un'altra persona, non consegnarle. Apri una contestazione, e l'assistenza ti aiuterà a restituire il pagamento.",
  ],
  [
    '4. La chat',
    'Parla di uno scambio solo nella sua chat. Non possiamo controllare quello che concordi altrove, e non conta in una contestazione. Non condividere mai link di accesso o codici.',
  ],
  [
    '5. Annullamento',
    "Quando le cripto sono bloccate, solo l'acquirente può annullare uno scambio. Non annullare mai dopo aver pagato. Chi annulla spesso viene mostrato di meno, o perde il diritto di pubblicare annunci.",
  ],
  [
    '6. Contestazioni',
    "Apri una contestazione se l'altra parte non risponde, se l'importo è sbagliato o se un pagamento sembra sospetto. Tieni pronti la ricevuta e un estratto della tua banca, e un breve video dell'app della banca se l'assistenza lo chiede.",
    'Chi invia prove false perde la contestazione e il proprio account.',
  ],
  [
    '7. Annunci',
    'Pubblica un prezzo che intendi davvero pagare o accettare, e conti di pagamento che siano tuoi. Disattiviamo gli annunci lontani dal prezzo di mercato o le cui condizioni violano queste regole.',
  ],
];

/**
 * The array is created outside the component, so its identity stays the same between renders and a
 * comparison of props by reference sees no change.
 */
export const trading_policy = () => <LongText sections={sections} />;
