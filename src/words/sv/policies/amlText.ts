import type { Section } from '@/ui/markup/LongText';

/** On its own, so that a server can read it too. */
export const amlText: Section[] = [
  [
    '1. Vårt mål',
    'Stulna pengar, mutor, vinning från alla andra brott och pengar avsedda för terrorism hör inte hemma på Vantorix. Den här policyn förklarar hur vi håller dem borta.',
  ],
  [
    '2. Vi känner våra kunder',
    'Alla verifierar sin identitet innan de handlar med en annan person: namn, födelsedatum, en officiell handling och ett foto av ansiktet. Utan det finns gränser för hur mycket de kan köpa av oss eller sälja till oss. Företag uppger också sina ägare.',
    'Vi jämför kunder med officiella sanktionslistor och granskar dem som har höga offentliga uppdrag närmare.',
  ],
  [
    '3. Vi bevakar betalningar',
    'Våra system flaggar ovanliga belopp, många små betalningar i rad, konton som används av mer än en person och krypto med koppling till kända brott. Sedan granskar vårt team det som systemen hittar.',
    'Vi kan fråga varifrån pengar kommer och hålla kvar en betalning medan vi väntar på ditt svar. Om vi inte får något svar nekar vi betalningen.',
  ],
  [
    '4. Gränser',
    'Hur mycket du kan handla för, sätta in och ta ut beror på din verifieringsnivå. Du hittar dina gränser i appen.',
  ],
  [
    '5. Vi anmäler brott',
    'Om vi misstänker ett brott anmäler vi det till myndigheterna. Lagen tillåter inte att vi berättar det för den det gäller.',
  ],
  [
    '6. Vi sparar uppgifter',
    'Vi sparar uppgifter om identitetskontroller och betalningar så länge lagen kräver, även efter att ett konto har avslutats.',
  ],
  [
    '7. Våra medarbetare',
    'Alla som arbetar med kunder eller betalningar utbildas i detta varje år. Den som ansvarar för policyn rapporterar direkt till ledningen och kan stoppa vilken betalning som helst.',
  ],
];
