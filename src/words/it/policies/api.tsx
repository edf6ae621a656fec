/*
 * Supplies the Italian API terms as a component that takes no props. The wording sits in one
 * constant array, and the component hands that array to LongText, so changing the text never
 * touches the markup.
 */
import { LongText, type Section } from '@/ui/markup/LongText';

/**
 * In each entry the first string is the heading and the rest are its paragraphs. The numbers are
 * typed into the headings, so inserting an entry means renumbering those after it.
 */
const sections: Section[] = [
  [
    "1. A cosa serve l'API",
    'Con una chiave API, i tuoi programmi possono leggere il tuo account, pubblicare annunci e fare scambi per te. Qualsiasi cosa un programma faccia con la tua chiave vale come fatta da te.',
  ],
  [
    '2. La tua chiave',
    'Tieni la chiave fuori da qualsiasi codice che altri possono leggere. Dai a ogni programma la sua chiave, e revoca le chiavi che non usi più. Una chiave può fare tutto quello che puoi fare tu.',
    'Se una chiave potrebbe essere finita in altre mani, revocala subito in Impostazioni.',
  ],
  [
    '3. Uso corretto',
    'Resta entro i limiti indicati nella documentazione. I programmi che inviano troppe richieste vengono rallentati, e bloccati se continuano.',
  ],
  [
    '4. Cosa non è permesso',
    "Non puoi usare l'API per copiare i dati di altre persone, per muovere i prezzi con ordini che non intendi eseguire, per aggirare le verifiche di identità o i limiti, né per vendere l'accesso alla tua chiave.",
  ],
  [
    '5. Modifiche e interruzioni',
    "L'API può cambiare. Quando possiamo, ti avviseremo in anticipo delle modifiche che potrebbero bloccare i tuoi programmi. L'API può anche fermarsi per manutenzione, e i tuoi programmi devono saperlo gestire.",
  ],
  [
    '6. Altri termini',
    "I Termini di servizio e le Regole degli scambi P2P valgono per tutto quello che si fa tramite l'API.",
  ],
];

/**
 * JSX reads a lowercase tag as a host element, so render this through a capitalised alias or a
 * plain call.
 */
export const api_terms_of_service = () => <LongText sections={sections} />;
