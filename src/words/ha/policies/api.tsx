/*
 * Holds the Hausa terms for using the API and hands them to LongText for layout. The text sits in
 * a module-local array built once on import, and the exported function wraps that same array in a
 * fresh element on each call.
 */
import { LongText, type Section } from '@/ui/markup/LongText';

/**
 * Headings carry typed numbers, so adding or moving an entry means renumbering the ones after it.
 */
const sections: Section[] = [
  [
    '1. Amfanin API',
    'Da API key, programs ɗinku za su iya karanta account ɗinku, su saka talla su yi ciniki a madadinku. Duk abin da program ya yi da key ɗinku, za a ɗauka ku ne kuka yi shi.',
  ],
  [
    '2. Key ɗinku',
    'Kada ku saka key ɗin a duk wani code da wasu za su iya karantawa. Ku ba kowane program key ɗinsa, kuma ku soke keys da ba kwa amfani da su. Key zai iya yin duk abin da ku kuke iya yi.',
    'Idan wataƙila wani ya samu key, ku soke shi a Saituna nan take.',
  ],
  [
    '3. Amfani yadda ya dace',
    'Ku zauna cikin iyakokin da aka bayar a takardun bayani. Programs da suke aika buƙatu da yawa ana rage musu gudu, kuma ana toshe su idan suka ci gaba.',
  ],
  [
    '4. Abin da ba a yarda ba',
    'Kada ku yi amfani da API don kwafar bayanan mutane, don motsa farashi da oda da ba ku da niyyar cikawa, don kauce wa duba shaida ko iyakoki, ko don sayar da damar amfani da key ɗinku.',
  ],
  [
    '5. Canje-canje da tsayawa',
    'API zai iya canjawa. Inda za mu iya, za mu gaya muku tun da wuri game da canje-canjen da za su iya ɓata aikin programs ɗinku. API zai kuma iya tsayawa saboda gyara, kuma ya kamata programs ɗinku su iya jure haka.',
  ],
  ['6. Sauran sharuɗɗa', "Sharuɗɗan amfani da Ƙa'idar cinikin P2P suna aiki kan duk abin da aka yi ta API."],
];

/**
 * Takes no values, because the whole text is fixed in sections.
 */
export const api_terms_of_service = () => <LongText sections={sections} />;
