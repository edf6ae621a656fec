/*
 * Holds the Hausa privacy text and passes it to LongText for layout. Entries run from what is
 * collected, through why, who sees it and how it is kept, to the reader's rights. The array is
 * local to the module and nothing here changes it; the exported function turns it into an element.
 */
import { LongText, type Section } from '@/ui/markup/LongText';

/**
 * The first string of an entry is its numbered heading and the rest are its paragraphs, so a new
 * paragraph is one more string. Section 8 has a single paragraph and section 3 has three. Text
 * with an apostrophe, such as na'urori, stands in double quotes, because the apostrophe would end
 * a single-quoted string.
 */
const sections: Section[] = [
  [
    '1. Abin da muke karɓa',
    'Abin da kuke ba mu: adireshin email ɗinku, username, lambar waya, takardun shaida, accounts na biyan kuɗi, da abin da kuke rubutawa a chat da ga customer care.',
    "Abin da yake fitowa daga amfani da Vantorix: cinikinku, abin da kuka saka da kuka cire, na'urori da adiresoshin IP da kuke shiga daga gare su, da matsalolin da app ɗin ya samu.",
  ],
  [
    '2. Me ya sa muke buƙatar su',
    'Don tafiyar da account ɗinku da cinikinku, kare kuɗinku, gano damfara, yanke hukunci kan ƙorafi, taimaka muku, da yin abin da doka take buƙata daga kasuwar coins.',
    'Muna turo muku labarai da tayi na musamman ne kawai idan kun yarda. Don dakatar da su, ku yi amfani da link ɗin da ke cikin kowane ɗaya daga waɗannan emails.',
  ],
  [
    '3. Wa yake ganin su',
    "Kowa yana iya ganin profile ɗinku: username ɗinku, sunan da kuka saka, ƙasarku, lokacin da kuka shigo, ko kuna online, ra'ayoyin mutane game da ku, yawan cinikin da kuka gama, da mutane nawa da kuma saurinsa, da ko an tabbatar da lambar wayarku, shaidarku da account ɗinku na banki. Suna kuma ganin yawan kuɗin cinikin da kuka yi, sai dai idan kun ɓoye shi.",
    'Wanda kuke ciniki da shi yana kuma ganin abin da kuke rubutawa da bayanan biya da cinikin yake buƙata.',
    'Kamfanonin da suke yi mana aiki, kamar masu duba takardu ko masu kai saƙonni, suna samun abin da aikinsu yake buƙata ne kawai. Hukumomi suna samun bayanai idan doka ta ce. Ba ma sayar da bayananku.',
  ],
  [
    '4. Yadda muke kare su',
    'Ana ɓoye bayananku (encryption) a hanyarsu ta zuwa wurinmu. Takardu da accounts na biyan kuɗi ma ana ajiye su a ɓoye, kuma waɗanda aikinsu yake buƙatar su ne kawai za su iya buɗe su.',
  ],
  [
    '5. Tsawon lokacin da muke ajiye su',
    'Iya tsawon lokacin da kuke da account, kuma bayan haka iya tsawon lokacin da doka ta sa mu ajiye bayanan biyan kuɗi da na duba shaida. Sannan mu goge su.',
  ],
  [
    '6. Haƙƙinku',
    'Za ku iya gani da gyara bayananku a Saituna. Ku ce wa customer care idan kuna son kwafi, ko idan kuna so mu goge duk abin da ba dole mu ajiye ba.',
  ],
  [
    '7. Cookies',
    'Website ɗin yana ajiye ƙaramin fayil a browser ɗinku don ku ci gaba da kasancewa a account ɗinku kuma ya tuna harshenku. Muna amfani da fayiloli masu ƙirga ziyara ne kawai inda ku ko doka ta yarda.',
  ],
  ['8. Yara', 'Vantorix na manya ne. Muna rufe accounts na yara mu goge bayanansu.'],
];

/**
 * Hands over the array by reference, so repeated calls share one copy of the text.
 */
export const privacy_policy = () => <LongText sections={sections} />;
