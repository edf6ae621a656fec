/*
 * Renders the Turkish rules for using the API as one long text. The wording sits in a constant
 * built once when the module loads, and the exported component hands it to LongText unchanged.
 * Nothing is passed in and no state is read, so a change of wording happens in the array alone.
 */
import { LongText, type Section } from '@/ui/markup/LongText';

/**
 * In each entry the heading comes first and its paragraphs follow, so the order of strings
 * matters.
 */
const sections: Section[] = [
  [
    '1. API ne içindir',
    'API anahtarıyla kendi programlarınız hesabınızı okuyabilir, ilan yayımlayabilir ve sizin yerinize işlem yapabilir. Bir programın anahtarınızla yaptığı her şey sizin yaptığınız sayılır.',
  ],
  [
    '2. Anahtarınız',
    'Anahtarı, başkalarının okuyabileceği kodlara yazmayın. Her programa kendi anahtarını verin ve artık kullanmadığınız anahtarları geçersiz kılın. Bir anahtar, sizin yapabildiğiniz her şeyi yapabilir.',
    'Bir anahtar sızmış olabilirse onu hemen Ayarlar bölümünden geçersiz kılın.',
  ],
  [
    '3. Adil kullanım',
    'Belgelerde verilen sınırların içinde kalın. Çok fazla istek gönderen programlar yavaşlatılır, sürdürürlerse engellenir.',
  ],
  [
    '4. Neler yasaktır',
    "API'yi başkalarının verilerini kopyalamak, yerine getirmeye niyetiniz olmayan emirlerle fiyatları oynatmak, kimlik kontrollerini veya limitleri aşmak ya da anahtarınızın erişimini satmak için kullanamazsınız.",
  ],
  [
    '5. Değişiklikler ve kesintiler',
    'API değişebilir. Programlarınızı bozabilecek değişiklikleri, yapabildiğimiz durumlarda önceden bildiririz. API bakım için kapanabilir de; programlarınız bununla başa çıkabilmelidir.',
  ],
  ['6. Diğer şartlar', 'API ile yapılan her şey için Hizmet Şartları ve P2P işlem politikası geçerlidir.'],
];

/**
 * Every render passes the same array, so its reference stays stable.
 */
export const api_terms_of_service = () => <LongText sections={sections} />;
