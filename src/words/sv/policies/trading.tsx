/*
 * Renders the Swedish rules for trading with another person, in the order a trade runs: preparing,
 * buying, selling, chatting, cancelling and disputing, with advertisements last. The text is held
 * in a constant and handed to LongText by the exported component.
 */
import { LongText, type Section } from '@/ui/markup/LongText';

/**
 * The rules depend on each other. Section 2 says a trade not marked as paid in time is cancelled
 * even if the money was sent, while section 5 says that once crypto is locked only the buyer can
 * cancel by choice. Buyers are therefore told to mark payment at once, and to reopen the trade
 * rather than pay twice.
 */
const sections: Section[] = [
  [
    '1. Före en affär',
    'Läs annonsens villkor, dess gränser och hur lång tid du har på dig att betala. Starta en affär bara om du kan betala, eller lämna över kryptovalutan, inom den tiden.',
  ],
  [
    '2. Om du köper',
    'Skicka det exakta beloppet i en enda betalning, från ett konto i ditt eget namn, med det meddelande till mottagaren som visas i affären. Nämn inte krypto i det om affären ber dig att låta bli.',
    'Markera affären som betald så snart du har betalat, och spara kvittot. En affär som inte markeras som betald i tid avbryts, även om du har skickat pengarna. Om det händer, betala inte igen: öppna affären igen genast. Om det inte går, skriv till kundtjänst.',
  ],
  [
    '3. Om du säljer',
    'Kontrollera ditt eget bankkonto innan du bekräftar. En skärmbild, ett mejl eller ett sms är inget bevis. Se till att beloppet och avsändarens namn stämmer med affären.',
    'När pengarna finns där, lämna över kryptovalutan utan dröjsmål. Om någon annan har skickat dem, lämna inte över den. Öppna en tvist, så hjälper kundtjänst dig att skicka tillbaka betalningen.',
  ],
  [
    '4. Chatten',
    'Prata om en affär bara i dess egen chatt. Vi kan inte kontrollera det ni kommer överens om någon annanstans, och det räknas inte i en tvist. Dela aldrig inloggningslänkar eller koder.',
  ],
  [
    '5. Avbryta',
    'När kryptovalutan är låst kan bara köparen avbryta en affär. Avbryt aldrig efter att du har betalat. Användare som ofta avbryter visas mindre, eller förlorar rätten att publicera annonser.',
  ],
  [
    '6. Tvister',
    'Öppna en tvist om motparten inte svarar, om beloppet är fel eller om en betalning verkar misstänkt. Ha kvittot och ett utdrag från din bank redo, och en kort video av din bankapp om kundtjänst ber om det.',
    'Den som skickar falska bevis förlorar tvisten och sitt konto.',
  ],
  [
    '7. Annonser',
    'Publicera ett pris som du är beredd att betala eller godta, och betalkonton som är dina egna. Vi stänger av annonser som ligger långt från marknadspriset eller vars villkor bryter mot reglerna.',
  ],
];

/**
 * The policies table exposes this component under the key trading_policy.
 */
export const trading_policy = () => <LongText sections={sections} />;
