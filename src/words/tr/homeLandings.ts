/*
 * Contains the Turkish wording of the landing pages: a general set that fits any country through
 * its inputs, a fixed set for South Africa, and two labels for the chain. The caller decides which
 * set to show and passes currency and country names ready for display.
 */
import type { Translated, Values } from '@/i18n/table';
import type { homeLandings as english } from '../en/homeLandings';

export const homeLandings: Translated<typeof english> = {
  // Any country
  landing_hero_title: ({ currency }: Values<'currency'>) => `${currency} ile Bitcoin alın ve satın`,
  // The country modifies "kullanıcılarıyla", so its plain name fits without an ending: 'Hindistan'
  // gives "Hindistan kullanıcılarıyla".
  landing_hero_text: ({ country }: Values<'country'>) =>
    `${country} kullanıcılarıyla doğrudan işlem yapın. Ödeme onaylanana kadar satıcının coinlerini kilitli tutarız.`,
  landing_points_title: 'Burada işlem yapmanın nedenleri',
  landing_points_text: 'Fiyatı en başta görürsünüz; paranızın nerede olduğunu her adımda bilirsiniz.',
  landing_locked_title: 'Coinler kilitli kalır',
  landing_locked_text:
    'Coin aldığınızda satıcının coinlerini kilitleriz. Satıcı ödemenizi onaylayınca coinler size teslim edilir.',
  landing_payment_title: 'Her zamanki gibi ödeyin',
  // Offers a wallet balance in this currency as a way to pay, so the input must be one that the
  // wallet can hold.
  landing_payment_text: ({ currency }: Values<'currency'>) =>
    `Banka havalesi yapın veya Vantorix cüzdanınızdaki ${currency} bakiyesiyle ödeyin.`,
  landing_support_title: 'Size yanıt veren biri var',
  landing_support_text: 'Destek ekibimiz gece gündüz burada. İki taraf anlaşamazsa kanıtlara bakar ve karar verir.',
  // The currency given comes first and the one received second. After a reversal of the direction
  // the caller has to swap both inputs.
  landing_swap_title: ({ currency, destination }: Values<'currency' | 'destination'>) => `${currency} → ${destination}`,
  landing_swap_text: 'Bir tutar girin, şu anda karşılığında ne alacağınızı görün.',
  landing_swap_give: 'Verdiğiniz',
  landing_swap_get: 'Yaklaşık alacağınız',
  landing_swap_turn: 'Tersine çevir',
  // Must get the same two values as the title: 'TRY' and 'BTC' give "TRY ver, BTC al".
  landing_swap_go: ({ currency, destination }: Values<'currency' | 'destination'>) =>
    `${currency} ver, ${destination} al`,
  landing_buy: 'Kullanıcılardan Bitcoin al',
  landing_reviews_title: 'Hakkımızda söylenenler',
  landing_reviews_text: 'Bizim söz hakkımızın olmadığı sitelerde yazıldı.',
  // The scale of 5 is fixed in the text, so a score out of 10 has to be converted first. A
  // fractional number would print with a dot, as in 4.5, where Turkish writes a comma.
  review_stars: ({ stars }: Values<'stars'>) => `5 üzerinden ${stars} yıldız`,
  landing_closing_text:
    'Hesap oluşturmak için bir e-posta adresi yeter. Kullanıcılarla işlem yapmadan önce telefon numaranızı ve kimliğinizi doğrularsınız.',

  // South Africa
  landing_za_support_title: '7/24 yanınızdayız',
  landing_za_news_title: 'Piyasayı daha yakından izlemek ister misiniz?',
  landing_za_news_button: 'Vantorix blogu',
  landing_za_community_title: 'Başkalarıyla konuşmak ister misiniz?',
  landing_za_community_button: 'Topluluğumuza katılın',
  landing_za_chat_title: 'Başka yardım gerekiyor mu?',
  landing_za_chat_button: '7/24 canlı sohbet',
  landing_za_one_click: 'Tek dokunuş uzağınızda',
  landing_za_join: 'Güney Afrika topluluğumuza katılın',

  // Our own chain
  chain_introduction: 'KOVRA hakkında',
  chain_mine: 'KOVRA kaz',
};
