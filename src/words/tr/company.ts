/*
 * Holds the Turkish wording of the pages that present the business: who is behind it, how a trade
 * is protected, what is offered, the apps, the press, partners, and the country and Bitcoin price
 * pages. An entry is either a finished string or a small function that puts the caller's values
 * into a template. Nothing is fetched, formatted or stored, so entries can be read in any order.
 * Several of them tell the same story, though, and have to keep agreeing: the coins are locked,
 * the buyer pays, the seller confirms, the coins are released.
 */
import type { Translated, Values } from '@/i18n/table';
import type { company as english } from '../en/company';

/**
 * The annotation checks this object against a type derived from the English table, so keys and
 * function inputs are settled there and not here. Both imports are type-only and vanish at run
 * time, which means that no English text is loaded along with the Turkish. The quoted keys further
 * down are whole English messages; a lookup goes by the key, so its spelling and punctuation must
 * stay as they are even when the Turkish beside it is reworded.
 */
export const company: Translated<typeof english> = {
  // Who we are
  canoTitle: 'Kişiden kişiye alım satım',
  // The coin is named twice, once before "pazarıdır" and once before "bizde kilitli kalır". Both
  // places take the bare name, because the Turkish endings sit on the words around it: 'Bitcoin'
  // gives "bir Bitcoin pazarıdır" and "satılan Bitcoin bizde kilitli kalır". A name that arrives
  // with a case ending of its own would break both halves.
  vantorixDetail: ({ coin }: Values<'coin'>) =>
    `Vantorix, kişiden kişiye bir ${coin} pazarıdır: İnsanlar doğrudan birbirinden alır ve satar, ödeme onaylanana kadar satılan ${coin} bizde kilitli kalır.`,
  vantorixGrowth:
    '2014 yılında başladık. Bugün Vietnam, Nijerya, Güney Afrika, Hindistan ve başka ülkelerden insanlar burada kendi paralarıyla işlem yapıyor.',
  about_contact: 'Bize yazabilirsiniz:',
  about_assistance: 'Yardım gerektiğinde',
  about_law_enforcement: 'Polis ve mahkemeler için',
  about_marketing: 'Basın ve iş ortakları için',
  about_us_title: 'Paranız, kişiden kişiye',
  about_us_text:
    'Vantorix, insanların zaten kullandıkları para ve bankayla birbirinden coin alıp sattığı bir pazardır.',
  about_us_between_title: 'Alıcı ile satıcının arasında dururuz',
  about_us_between_text:
    'Alıcı ödemeden önce satıcının coinleri kilitlenir. Satıcı ödemeyi onaylayınca alıcıya geçer. Bir sorun çıkarsa destek ekibimiz iki tarafın kanıtlarına bakar ve karar verir.',
  our_story_in_number: 'Rakamlarla hikâyemiz',
  years_in_business: 'Faaliyet yılı',
  trading_volume: 'Şimdiye kadarki işlem hacmi',
  supported_countries: 'Ülke',
  our_core_values: 'Nelere önem veriyoruz',
  value_clear: 'Şeffaf',
  value_clear_text: 'Fiyatı, ücretimizi ve alacağınızı onaylamadan önce görürsünüz.',
  value_fair: 'Adil',
  value_fair_text: 'Herkes için aynı kurallar geçerlidir ve itirazda iki taraf da dinlenir.',
  value_careful: 'Dikkatli',
  value_careful_text: 'Her çekimi, cüzdanınızdan çıkmadan önce siz onaylarsınız.',
  value_near: 'Size yakın',
  value_near_text: 'Kendi para biriminiz, çevrenizdeki ödeme yöntemleri ve basit bir telefonda çalışan bir uygulama.',
  about_us_fees_title: 'Parayı nasıl kazanıyoruz',
  about_us_fees_text:
    'Burada yaptıklarınızın bazılarından ücret alırız. Onaylamadan önce görürsünüz ve tüm ücretlerimiz tek sayfadadır.',
  about_us_fees_link: 'Tüm ücretleri gör',
  about_us_rules_title: 'Okuyabileceğiniz kurallar',
  about_us_rules_text:
    'Size ne söz veriyoruz, sizden ne istiyoruz, verilerinizle ne yapıyoruz ve çalıntı parayı nasıl uzak tutuyoruz.',
  cano_h1_careers: 'Bizimle çalışın',
  join_our_team: 'Ekibimize katılın',
  join_our_team_description:
    'İnsanların kendi paralarını emanet ettiği bir borsa geliştiriyoruz. Nerede katkı verebileceğinize bakın.',

  // How a trade is protected
  escrowedCanoTitle: 'İşlem koruması',
  escrow_intro: 'Alıcı öderken coinleri biz tutarız, iki taraf da onlara dokunamaz.',
  escrow_lock: 'Coinler kilitlenir',
  escrow_lock_text:
    'Önce satıcının coinlerini kilitleriz, alıcı nereye ödeyeceğini ancak ondan sonra görür. Satıcı onları harcayamaz ve çekemez.',
  escrow_pay: 'Alıcı satıcıya ödeme yapar',
  escrow_pay_text:
    'Para, ilanda yazdığı şekilde doğrudan birinden diğerine gider. Hesabı, tam tutarı ve ödeme için kalan süreyi işlem gösterir.',
  escrow_release: 'Satıcı coinleri teslim eder',
  escrow_release_text: 'Para gelince satıcı onaylar ve coinler alıcının cüzdanına geçer.',
  escrow_trouble: 'Bir sorun çıkarsa',
  escrow_unpaid: 'Alıcı ödemezse',
  escrow_unpaid_text:
    'Süresi dolunca işlem iptal edilir ve coinler satıcıya geri döner. Bu yüzden alıcıysanız parayı gönderir göndermez işlemde ödediğinizi bildirin.',
  escrow_unreleased: 'Satıcı coinleri teslim etmezse',
  escrow_unreleased_text:
    'İtiraz edin. Destek ekibimiz iki tarafın kanıtlarına bakıp karar verirken coinler kilitli kalır.',
  escrow_limits: 'Koruyamadıklarımız',
  escrow_limits_text:
    'Teslim edilen coinler geri çağrılamaz. Bu yüzden teslim etmeden önce kendi banka hesabınıza bakın: Ekran görüntüsü veya mesaj kanıt değildir. İşlemin sohbeti dışında anlaştığınız hiçbir şey de itirazda sayılmaz.',
  escrow_rules: 'İşlem kurallarını okuyun',

  // What we offer
  product_market_title: 'Al-sat',
  product_market_tagline: 'Gerçek kişilerden, kendi paranızla',
  // Here the currency opens the sentence as a modifier of "ilanlarını", so a bare code or name
  // reads correctly: 'TRY' gives "TRY ilanlarını karşılaştırın". The input is the money paid with,
  // not the coin bought; the coins are mentioned without a name.
  product_market_text: ({ currency }: Values<'currency'>) =>
    `${currency} ilanlarını karşılaştırın, istediğiniz gibi ödeyin ve satıcı ödemeyi onaylayınca coinlerinizi alın.`,
  explore_now: 'Göz atın',
  explore_more: 'Daha fazlası',
  convert_everything_instantly: 'Bir coini diğerine çevirin',
  swap_product_description: 'Fiyatı ve ücreti onaylamadan önce görürsünüz.',
  liquidity: 'Havuzlar',
  boost_your_passive_income: 'Takas ücretlerinden pay alın',
  liquidity_product_description:
    'Bir havuza coin koyun. Orada ne kadar çok takas yapılırsa o kadar çok kazanırsınız. Fiyatlar aleyhinize de dönebilir.',
  borrow_and_lend_crypto_in_a_second: 'Coin borç verin veya teminat gösterip borç alın',
  lending_product_description: 'Elinizdekini borç verip faiz kazanın veya borç almak için teminat olarak kullanın.',
  wallet: 'Cüzdan',
  safely_store_your_crypto: 'Tüm coinleriniz tek yerde dursun',
  wallet_product_description: 'Coin yatırın, çekin, gönderin ve ne kadar ettiklerini izleyin.',

  // The apps
  vantorix_apps: 'Telefonunuzda Vantorix',
  trade_anytime_anywhere: 'Nerede olursanız olun işlem yapın',

  apps_scan: 'Bunu telefonunuzla tarayın',
  apps_google_play: 'Google Play üzerinden indirin',
  apps_app_store: 'App Store üzerinden indirin',
  apps_already_here: 'Uygulamayı zaten kullanıyorsunuz.',

  // The press
  canoTitleMedia: 'Basın Vantorix hakkında ne yazıyor',
  exchangesListedOn: 'Fiyatlarımızın yayımlandığı yerler',
  press_none: 'Henüz yazı yok. Basın hakkımızda yazınca burada okuyabilirsiniz.',
  media_contact: 'Basın için',
  media_contact_text: 'Sorunuz mu var, bizden biriyle konuşmak mı istiyorsunuz? Bize yazın:',
  vantorix_in_the_news: 'Haberlerde Vantorix',
  vantorix_in_media: 'Basında yazılanlar',
  vantorix_in_media_description: 'Başkalarının hakkımızda söylediklerini okuyun.',

  // Reaching us
  love_to_hear_from_you: 'Sizden haber almak bizi mutlu eder.',
  contact_address: 'Adres',
  email: 'E-posta',
  contact_phone_number: 'Telefon numarası',

  // Partners
  partners_intro: 'Bizimle çalışmak ister misiniz? Kim olduğunuzu ve aklınızdakini anlatın.',
  partners_name: 'Adınız',
  partners_name_missing: 'Adınızı girin.',
  partners_company: 'Şirket (isteğe bağlı)',
  partners_message: 'Öneriniz',
  partners_message_missing: 'Konunun ne olduğunu yazın.',
  'Thanks for your message. We will contact you shortly for further discussion.':
    'Mesajınız için teşekkürler. Görüşmek için kısa sürede size ulaşacağız.',
  'Internal server error': 'Sunucu hatası',
  partner_program_title: "İnsanları Vantorix'e getirin",
  partner_program_text:
    'Yazıyor, ders veriyor veya bir topluluk mu yönetiyorsunuz? Programa katılın, birlikte neler yapabileceğimizi ortaklık ekibimiz size e-postayla yazsın.',
  partner_program_join: 'Programa katıl',
  partner_program_joined: 'Artık iş ortağımızsınız',
  partner_program_joined_text: 'E-posta adresiniz ortaklık ekibimizde, size yazacaklar.',

  // A country's own page
  register_enjoy_0_fees: 'Hesap oluştur',
  country_pay_with: 'Şununla al:',
  country_others: 'Diğer ülkeler:',
  converter_note: 'Bugünün kuruyla. Her ilanın kendi fiyatı vardır.',

  // What Bitcoin costs
  converter_head: ({ currency }: Values<'currency'>) => `Bitcoin kaç ${currency}`,
  // The same currency appears in both sentences. The second uses the separate word "ile" instead
  // of an attached ending, so no vowel harmony has to be worked out for a code: 'TRY' gives "TRY
  // ile Bitcoin arasında". It promises conversion in both directions, which has to stay true of
  // the calculator shown with it.
  converter_desc: ({ currency }: Values<'currency'>) =>
    `${currency} tutarınızın kaç Bitcoin ettiğini görün. Hesaplayıcımız ${currency} ile Bitcoin arasında iki yönde de güncel kurla çevirir.`,
  // "cinsinden" (in terms of) carries the grammar, so the code in front of it needs no ending:
  // 'TRY' gives "TRY cinsinden Bitcoin fiyatları".
  popular_price_conversions_head: ({ currency }: Values<'currency'>) => `${currency} cinsinden Bitcoin fiyatları`,
  // Speaks of today's rate, as converter_note does, so the amounts listed under it have to be
  // worked out with a current rate and not a stored one.
  popular_price_conversions_desc: ({ currency }: Values<'currency'>) =>
    `En çok bakılan tutarlar için, bugünün kuruyla Bitcoin kaç ${currency} ediyor.`,
  // The arrow carries the direction and there are no words to correct it, so the order of the two
  // inputs is the whole meaning: from 'BTC' and to 'TRY' gives "BTC → TRY", and swapping them
  // states the opposite conversion.
  popular_conversion_sub_head: ({ from, to }: Values<'from' | 'to'>) => `${from} → ${to}`,
  converter_week: ({ currency }: Values<'currency'>) => `Gün gün 1\u00a0BTC kaç ${currency}`,
};
