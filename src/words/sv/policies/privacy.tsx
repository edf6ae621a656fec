/*
 * Renders the Swedish privacy policy, from what is collected through to cookies and minors. The
 * text is plain data in a module constant, and the exported component passes it to LongText
 * without taking props. A change of wording therefore touches only the array.
 */
import { LongText, type Section } from '@/ui/markup/LongText';

/**
 * The first string of an entry is its numbered heading and the rest are paragraphs. Several
 * promises here mirror other policies: section 5 keeps payment and identity records for as long as
 * the law requires, as section 6 of amlText does, even after an account closes. Section 3 lists
 * what a public profile shows, so it has to change whenever the visible profile does.
 */
const sections: Section[] = [
  [
    '1. Vad vi samlar in',
    'Det du ger oss: din e-postadress, ditt användarnamn och telefonnummer, dina id-handlingar och betalkonton, och det du skriver i chattar och till kundtjänst.',
    'Det som uppstår när du använder Vantorix: dina affärer, insättningar och uttag, enheterna och IP-adresserna du loggar in från, och fel i appen.',
  ],
  [
    '2. Varför vi behöver det',
    'För att sköta ditt konto och dina affärer, hålla dina pengar säkra, upptäcka bedrägerier, lösa tvister, hjälpa dig och göra det som lagen kräver av en handelsplats.',
    'Vi skickar nyheter och erbjudanden bara om du har sagt ja till det. För att slippa dem, använd länken i något av mejlen.',
  ],
  [
    '3. Vem som ser det',
    'Alla kan se din profil: ditt användarnamn, namnet du har lagt till, ditt land, när du gick med, om du är online, dina omdömen, hur många affärer du har slutfört, med hur många personer och hur snabbt, och om ditt telefonnummer, din identitet och ditt bankkonto är verifierade. De ser också hur mycket du har handlat för, om du inte döljer det.',
    'Den du gör en affär med ser också det du skriver och de betalningsuppgifter som affären kräver.',
    'Företag som arbetar åt oss, till exempel de som granskar dokument eller levererar meddelanden, får bara det de behöver för uppgiften. Myndigheter får uppgifter när lagen kräver det. Vi säljer inte dina uppgifter.',
  ],
  [
    '4. Hur vi skyddar det',
    'Dina uppgifter krypteras på väg till oss. Dokument och betalkonton lagras också krypterade, och bara de som behöver dem i sitt arbete kan öppna dem.',
  ],
  [
    '5. Hur länge vi sparar det',
    'Så länge du har ett konto, och därefter så länge lagen kräver att vi sparar uppgifter om betalningar och identitetskontroller. Sedan raderar vi dem.',
  ],
  [
    '6. Dina rättigheter',
    'Du kan se och rätta dina uppgifter i inställningarna. Fråga kundtjänst om du vill ha en kopia, eller om du vill att vi raderar något som vi inte måste spara.',
  ],
  [
    '7. Kakor',
    'Webbplatsen sparar en liten fil i din webbläsare för att hålla dig inloggad och komma ihåg ditt språk. Filer som räknar besök använder vi bara där du eller lagen tillåter det.',
  ],
  ['8. Barn', 'Vantorix är för vuxna. Vi avslutar minderårigas konton och raderar deras uppgifter.'],
];

/**
 * The array is built once when the module loads, so every render passes the same sections.
 */
export const privacy_policy = () => <LongText sections={sections} />;
