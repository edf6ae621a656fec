/*
 * Holds the Hausa rules for behaving well in a trade and passes them to LongText for layout. The
 * advice is split by role and moment: before a trade, as buyer, as seller, in chat, then
 * cancelling, disputes and ads. The exported function puts the fixed array into an element and
 * takes no values.
 */
import { LongText, type Section } from '@/ui/markup/LongText';

/**
 * Two rules here protect money and must keep their sense when reworded. A buyer who paid but did
 * not say so in time must reopen the trade and not pay again. A seller must not release coin when
 * someone else sent the money.
 */
const sections: Section[] = [
  [
    '1. Kafin ciniki',
    'Ku karanta sharuɗɗan talla, iyakokinsa da lokacin da kuke da shi na biya. Kada ku buɗe ciniki sai idan za ku iya biya, ko ku miƙa coin ɗin, cikin wannan lokaci.',
  ],
  [
    '2. Idan kuna saye',
    'Ku tura daidai adadin a lokaci guda, daga account mai sunanku, da bayanin transfer da aka nuna a cinikin. Kada ku ambaci coin a ciki idan cinikin ya ce kada ku ambata.',
    'Ku ce kun biya a cinikin da zarar kun biya, kuma ku ajiye rasit. Ana soke cinikin da ba a ce an biya a kan lokaci ba, ko da kun tura kuɗin. Idan haka ta faru, kada ku sake biya: ku sake buɗe cinikin nan take. Idan ba za ku iya ba, ku rubuta wa customer care.',
  ],
  [
    '3. Idan kuna sayarwa',
    'Ku duba account ɗinku na banki kafin ku tabbatar. Screenshot, email ko SMS ba shaida ba ne. Ku tabbata adadin da sunan wanda ya tura sun dace da cinikin.',
    'Da zarar kuɗin suna ciki, ku miƙa coin ɗin ba tare da jinkiri ba. Idan wani dabam ne ya tura kuɗin, kada ku miƙa shi. Ku yi ƙorafi, customer care za su taimaka muku ku mayar da kuɗin.',
  ],
  [
    '4. Chat',
    'Ku yi magana game da ciniki a chat ɗinsa kawai. Ba za mu iya duba abin da kuka yarda a wani wuri ba, kuma ba ya aiki idan an yi ƙorafi. Kada ku taɓa ba kowa links na shiga ko codes.',
  ],
  [
    '5. Sokewa',
    'Da zarar an kulle coin ɗin, mai saye ne kawai zai iya soke ciniki. Kada ku taɓa sokewa bayan kun biya. Masu ciniki da suke yawan sokewa ana rage nuna su, ko su rasa damar saka talla.',
  ],
  [
    '6. Ƙorafi',
    'Ku yi ƙorafi idan ɗayan ɓangaren bai ba da amsa ba, adadin ba daidai ba ne ko kuɗin suna sa shakka. Ku shirya rasit da bayani daga bankinku, da gajeren bidiyo na app ɗin bankinku idan customer care sun nema.',
    'Duk wanda ya turo shaidar ƙarya zai rasa ƙorafin da account ɗinsa.',
  ],
  [
    '7. Talla',
    "Ku saka farashin da kuka shirya biya ko karɓa, da accounts na biyan kuɗi da suke naku. Muna kashe talla da farashinsa ya yi nisa da na kasuwa ko wanda sharuɗɗansa suka karya waɗannan ƙa'idoji.",
  ],
];

/**
 * Shares its array between calls, so an edit made to it while running would show everywhere.
 */
export const trading_policy = () => <LongText sections={sections} />;
