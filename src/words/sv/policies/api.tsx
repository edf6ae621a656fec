/*
 * Renders the Swedish terms for API use as one long text. The wording sits in a constant that only
 * the component below reads, so other modules reach it by rendering api_terms_of_service.
 */
import { LongText, type Section } from '@/ui/markup/LongText';

/**
 * Each entry is a heading followed by one or more paragraphs. The numbers are typed into the
 * headings, so inserting or removing a section means renumbering the rest by hand. Section 6
 * brings in the user terms and the P2P trading rules.
 */
const sections: Section[] = [
  [
    '1. Vad API:et är till för',
    'Med en API-nyckel kan dina egna program läsa ditt konto, publicera annonser och handla åt dig. Allt som ett program gör med din nyckel räknas som gjort av dig.',
  ],
  [
    '2. Din nyckel',
    'Håll nyckeln borta från all kod som andra kan läsa. Ge varje program en egen nyckel, och återkalla nycklar som du inte längre använder. En nyckel kan göra allt som du kan.',
    'Om en nyckel kan ha läckt ut, återkalla den genast i inställningarna.',
  ],
  [
    '3. Rimlig användning',
    'Håll dig inom gränserna som anges i dokumentationen. Program som skickar för många förfrågningar bromsas, och blockeras om de fortsätter.',
  ],
  [
    '4. Vad som inte är tillåtet',
    'Du får inte använda API:et för att kopiera andras uppgifter, för att påverka priser med ordrar som du inte tänker fullfölja, för att kringgå identitetskontroller eller gränser, eller för att sälja åtkomst till din nyckel.',
  ],
  [
    '5. Ändringar och avbrott',
    'API:et kan ändras. Där vi kan meddelar vi dig i förväg om ändringar som kan få dina program att sluta fungera. API:et kan också ligga nere för underhåll, och dina program måste klara det.',
  ],
  ['6. Andra villkor', 'Användarvillkoren och reglerna för P2P-handel gäller för allt som görs via API:et.'],
];

export const api_terms_of_service = () => <LongText sections={sections} />;
