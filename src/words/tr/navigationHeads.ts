/*
 * Supplies Turkish titles and descriptions for the site's pages: the market, the forum sections,
 * lending, investing, swapping and the company's own pages. Entries that depend on a country, a
 * coin or a currency are functions that return a finished string; the rest are fixed text. Many
 * pages have a title and a description under matching keys, but some have just one of the two.
 */
import type { Translated, Values } from '@/i18n/table';
import type { navigationHeads as english } from '../en/navigationHeads';

/**
 * The promise that the seller's coins stay locked until payment is confirmed appears in the home,
 * landing and escrow descriptions, and must stay the same in each. Texts with an apostrophe are in
 * double quotes: Turkish puts one between a proper name and its ending, as in "Vantorix'te".
 */
export const navigationHeads: Translated<typeof english> = {
  // The currency is followed by the separate word "ile" and not by an attached ending, so any code
  // or name fits. With "TRY" the title is "Vantorix: TRY ile coin alın ve satın".
  cano_title_home: ({ country_currency }: Values<'country_currency'>) =>
    `Vantorix: ${country_currency} ile coin alın ve satın`,
  // Both values are needed: the country says who the other traders are, the currency what they pay
  // with. Each is followed by a separate word, so neither has to be inflected.
  cano_desc_home: ({ country_currency, country_name }: Values<'country_currency' | 'country_name'>) =>
    `${country_name} kullanıcılarıyla Bitcoin ve diğer coinleri ${country_currency} ile alıp satın. Ödeme onaylanana kadar satıcının coinlerini kilitli tutarız.`,
  // The currency comes before the coin, as Turkish word order wants. With "Bitcoin" and "TRY" it
  // gives "TRY ile Bitcoin alın ve satın", although the parameters are named in the other order.
  cano_title_root_landing: ({ coin, country_currency }: Values<'coin' | 'country_currency'>) =>
    `${country_currency} ile ${coin} alın ve satın`,
  cano_desc_root_landing:
    'Gerçek kişilerin ilanlarını karşılaştırın, istediğiniz gibi ödeyin. Ödeme onaylanana kadar satıcının coinlerini kilitli tutarız.',
  cano_title_gift_cards: 'Hediye kartıyla Bitcoin alın ve satın',
  cano_desc_gift_cards:
    'Hediye kartlarınızı, değerlendirmelerini okuyabildiğiniz kişilerle Bitcoin karşılığında değiştirin.',
  // The country stands after a colon because "in Türkiye" would need an ending that changes with
  // the name: "Türkiye'de", but "Fas'ta". The colon lets the name go in unchanged.
  cano_title_sublanding: ({ country_name }: Values<'country_name'>) => `Coin alın ve satın: ${country_name}`,
  // A shorter relative of the home description: it takes the same two values but leaves out the
  // promise about locked coins, so a change to that promise does not reach it.
  cano_desc_sublanding: ({ country_currency, country_name }: Values<'country_currency' | 'country_name'>) =>
    `${country_name} kullanıcılarıyla ${country_currency} üzerinden coin alıp satın.`,
  // With "EUR" this gives "EUR için coin hesaplayıcı". The separate word "için" again spares the
  // currency an ending.
  cano_title_converter_sublanding: ({ country_currency }: Values<'country_currency'>) =>
    `${country_currency} için coin hesaplayıcı`,
  // Speaks of the present value of the reader's coins, so it names no rate or amount that could go
  // stale in a stored description.
  cano_desc_converter_sublanding: ({ country_currency }: Values<'country_currency'>) =>
    `Coinlerinizin şu anda kaç ${country_currency} ettiğini görün.`,
  cano_title_forum_all: 'Vantorix forumu',
  cano_desc_forum_all: 'Vantorix topluluğundan coin haberleri, rehberler ve sorular.',
  cano_title_forum_news: 'Coin haberleri',
  cano_desc_forum_news: 'Coin piyasasında olup bitenler, sade bir dille.',
  cano_title_forum_knowledge: 'Coinleri öğrenin',
  cano_desc_forum_knowledge: 'Coinleri, cüzdanları ve güvenli işlemi anlatan kısa rehberler.',
  cano_title_forum_discussion: 'Coinler hakkında sorulanlar',
  cano_desc_forum_discussion: 'Her gün coin alan, satan ve kullananlardan sorular ve hikâyeler.',
  cano_title_forum_blog: 'Vantorix blogu',
  cano_desc_forum_blog: 'Burada işlerin nasıl yürüdüğünü, yapanlar anlatıyor.',
  cano_title_forum_announcement: 'Vantorix duyuruları',
  cano_desc_forum_announcement: 'Yenilikler, değişiklikler ve yanıt saatlerimiz.',
  cano_title_forum_game: 'Coin bulmacaları',
  cano_desc_forum_game: 'Coinler, adresler ve fiyatlar üzerine kısa bulmacalar. Tahmininizi altlarına yazın.',
  cano_title_forum_fendara: 'Fendara: yeni başlayanlar için coinler',
  cano_desc_forum_fendara: 'İlk alımınızdan ilk takasınıza, coinler hakkında kısa dersler.',
  cano_title_forum_artuvo: 'Artuvo: yaratıcı projelerin anlatımı',
  cano_desc_forum_artuvo: 'Bir filmin, şarkının veya resmin kazancına ortak olduğunuzda elinize geçenler.',
  cano_title_forum_go_solvira: 'Solvira',
  cano_desc_forum_go_solvira: 'Solvira haberleri.',
  cano_title_forum_go_spin_to_win: 'Çevir kazan',
  cano_desc_forum_go_spin_to_win: 'Çark nasıl işler ve bir ödül için sizden neler asla istenmez.',
  cano_title_forum_distributor: 'Distribütörler için',
  cano_desc_forum_distributor: 'Coinler başkalarına nasıl anlatılır, neler vaat edilir.',
  cano_desc_kovra_ref_link:
    'Telefonunuzda ücretsiz KOVRA kazın. Arkadaşlarınızı davet edin, birlikte daha çok kazanın.',
  cano_title_invest_landing: 'Coinlere yatırım yapın',
  cano_desc_invest_landing: 'Bir coin ve bir tutar seçin, yatırımınızı tek yerden izleyin.',
  cano_title_swap_landing: 'Coin takası',
  cano_desc_swap_landing: 'Bir coini saniyeler içinde başka bir coinle takas edin. Ücreti onaylamadan önce görürsünüz.',
  cano_title_pool: 'Likidite havuzları',
  cano_desc_pool: 'Coinlerinizi bir havuza ekleyin, takas ücretlerinden pay alın.',
  // Takes its value as "currency", unlike the page texts above, which call it "country_currency";
  // a caller cannot pass the same object to both kinds.
  fiat_agency_title: ({ currency }: Values<'currency'>) => `${currency} temsilcisi olun`,
  // Shares its parameter with the title before it, so one object serves both. The text states how
  // an agent earns: they set the price and keep the difference.
  fiat_agency_description: ({ currency }: Values<'currency'>) =>
    `Başkalarının ${currency} yatırıp çekmesine yardımcı olun. Fiyatı siz belirlersiniz, fark size kalır.`,
  cano_title_root_lending: 'Borç alın, borç verin',
  cano_desc_root_lending: 'Coinlerinizi satmadan, onları teminat göstererek borç alın ya da borç verip faiz kazanın.',
  cano_desc_root_careers: "Vantorix'teki açık pozisyonlar. Gelin, birlikte geliştirelim.",
  cano_desc_root_press: 'Basın için Vantorix haberleri, bilgileri ve görselleri.',
  cano_desc_root_postDetails: 'Vantorix forumundan bir yazı.',
  cano_seo_title_root_about: 'Vantorix hakkında: borsayı yönetenler',
  // The country goes before "kullanıcılarının", which carries the possessive ending in its place,
  // so "Türkiye" or "Fas" fits without change.
  cano_desc_root_about: ({ country_name }: Values<'country_name'>) =>
    `Vantorix, ${country_name} kullanıcılarının birbirinden coin alıp sattığı bir pazardır. Onu kimin yönettiğini ve bize nasıl ulaşacağınızı okuyun.`,
  cano_title_root_quick_buy_sell: 'Hızlı al-sat',
  cano_desc_root_quick_buy_sell: 'Bir tutar girin, sizin için en iyi ilanı bulalım.',
  cano_title_artuvo: 'Artuvo: yaratıcı projelere yatırım yapın',
  cano_desc_artuvo: "Artuvo'daki NFT'lerle filmlerin, müziğin ve sanatın kazancından pay alın.",
  cano_title_gamehub: 'Oyun merkezi: oyna ve kazan',
  cano_desc_gamehub: 'Küçük oyunlar oynayın, coin kazanın.',
  cano_desc_contact_us: "Vantorix'e nasıl ulaşılır: adres, e-posta ve telefon numarası.",
  cano_desc_root_partners: 'Vantorix ile çalışın: Kim olduğunuzu ve aklınızdakini anlatın.',
  cano_desc_root_apps_download: 'Vantorix uygulamasını telefonunuza indirin, nerede olursanız olun coin alıp satın.',
  cano_desc_root_escrowService:
    'Ödeme onaylanana kadar satıcının coinlerini kilitli tutarız. Bunun nasıl işlediğini ve bir sorun çıkarsa ne yapacağınızı okuyun.',
  vantorix_products_explain: "Vantorix'te coinlerinizle ve paranızla yapabilecekleriniz.",
  cano_title_aml: 'Kara para aklamayı önleme politikası',
  cano_desc_aml: 'Vantorix çalıntı ve yasa dışı parayı böyle uzak tutar.',
};
