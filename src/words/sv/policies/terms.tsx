/*
 * Renders the Swedish user agreement, covering accounts, trades, disputes, wallets, fees and
 * closing an account. The sections are constant data with no placeholders, so figures such as the
 * 30 days before an account closes are written straight into the sentences. The component at the
 * end only passes them to LongText.
 */
import { LongText, type Section } from '@/ui/markup/LongText';

/**
 * Sections 4 and 5 describe one sequence: the seller's crypto is locked before the buyer pays,
 * goes to the buyer once the seller confirms, returns to the seller on cancellation, and is
 * awarded by support in a dispute. The trading policy gives users instructions built on the same
 * sequence, so a change to either text needs checking against the other. Section 10 asks users to
 * finish trades and withdraw before they request closure, because afterwards they may no longer be
 * able to. Section 12 points to a version and date at the top of the page, which this array does
 * not contain.
 */
const sections: Section[] = [
  [
    '1. Vad villkoren gäller',
    'De här villkoren är avtalet mellan dig och Vantorix om webbplatsen, mobilapparna och allt du gör med dem. När du öppnar ett konto godkänner du dem.',
    'Vantorix är en marknadsplats. Du köper och säljer krypto med andra och, i vissa länder, med oss. Vi låser kryptovalutan i varje affär tills betalningen är bekräftad, tar hand om dina plånböcker och löser tvister.',
  ],
  [
    '2. Vem som kan använda Vantorix',
    'Du måste vara myndig där du bor och få äga och handla krypto där. Varje person får ha ett konto, i sitt eget namn.',
    'Vi kan be dig att verifiera din identitet innan du handlar, sätter in eller tar ut, och igen senare om lagen eller säkerheten för ditt konto kräver det.',
  ],
  [
    '3. Ditt konto',
    'Ha din e-post, din autentiseringsapp och dina enheter för dig själv. Alla som har dem kan flytta dina pengar. Om du förlorar någon av dem, eller om någon annan kan ha den, lås genast ditt konto i inställningarna och skriv sedan till kundtjänst.',
    'Vi ber dig aldrig om en inloggningslänk eller en kod, varken per telefon eller i en chatt.',
  ],
  [
    '4. Affärer',
    'Om du publicerar en annons är du bunden av den, inom dess gränser och villkor. Säljarens krypto låses innan köparen betalar. Den går till köparen när säljaren bekräftar betalningen, och tillbaka till säljaren om affären avbryts.',
    'Betala bara från ett konto i ditt eget namn, och bara till kontot som visas i affären. Markera en affär som betald först när du har betalat, och bekräfta en betalning först när pengarna har kommit.',
    'När du har lämnat över krypto kan du inte få tillbaka den.',
  ],
  [
    '5. Tvister',
    'Båda sidor kan öppna en tvist. Då granskar kundtjänst betalningsuppgifterna, chatten och bevisen från båda sidor, och avgör vem som får den låsta kryptovalutan. Svara inom den tid som kundtjänst ger dig. Om du inte gör det avgör vi utifrån det vi har.',
  ],
  [
    '6. Plånböcker, insättningar och uttag',
    'Skicka krypto bara på det nätverk som visas med adressen. Krypto som skickas på ett annat nätverk eller till fel adress går förlorad, och vi kan inte få tillbaka den.',
    'När ett uttag har skickats till sitt nätverk går det inte att stoppa. Vi kan hålla kvar en insättning eller ett uttag medan vi kontrollerar varifrån pengarna kommer.',
  ],
  ['7. Avgifter', 'Du ser alla våra avgifter innan du bekräftar. Nätverk och banker kan ta ut egna.'],
  [
    '8. Risker',
    'Kryptopriser rör sig snabbt, och du kan förlora det du satsar. Inget på Vantorix är finansiell rådgivning. Handla bara för pengar som du har råd att förlora.',
  ],
  [
    '9. Vad som inte är tillåtet',
    'Du får inte använda Vantorix för vinning från brott, för bedrägeri, för någon annans räkning, för att angripa tjänsten eller för att kringgå dess gränser. Vi avslutar konton som gör det, och anmäler dem där lagen säger det.',
  ],
  [
    '10. Avsluta ett konto',
    'Du kan avsluta ditt konto i inställningarna. Avsluta först dina affärer, och ta ut alla dina pengar och all din krypto: när du har bett oss avsluta kontot är det inte säkert att du kan göra det. Vi avslutar det 30 dagar senare. Vi kan låsa eller avsluta ett konto som bryter mot villkoren. Det som är ditt förblir ditt, om inte en domstol eller lagen bestämmer något annat.',
  ],
  [
    '11. Vad vi ansvarar för',
    'Vi gör vårt bästa för att tjänsten ska fungera och dina pengar vara säkra. Vi ansvarar inte för förluster som beror på prisändringar, på andra användare, banker eller nätverk, eller på en enhet eller ett konto som du inte har skyddat.',
  ],
  [
    '12. Ändringar',
    'Om villkoren ändras på ett sätt som har betydelse ber vi dig att läsa och godkänna dem igen. Du hittar versionen och dess datum högst upp på sidan.',
  ],
];

/**
 * Takes no arguments, so nothing about the reader, such as country or verification level, alters
 * the terms shown.
 */
export const terms_of_service = () => <LongText sections={sections} />;
