/*
 * Supplies the Turkish wording for the Artuvo launchpad: landing text, a guide from opening an
 * account to buying an NFT, questions with answers, and press notices. An entry is a plain string
 * where text is enough, a function returning markup where bold, links or line breaks are needed,
 * and for _details keys a function returning an address. The functions take no arguments, and the
 * address helpers run when an entry is called, not when the module loads. The English table is
 * imported as a type, so it serves compile-time checking and adds no run-time import.
 */
import type { Translated } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { artuvoDocs, artuvoDomain, helpArticle } from '@/ui/markup/addresses';
import type { launchpadPages as english } from '../en/launchpadPages';

export const launchpadPages: Translated<typeof english> = {
  // Artuvo, the marketplace for NFTs
  artuvo_landing_page_header_description: () => (
    <VText>
      Filmlerin, müziğin ve sanatın kazancından pay alın. Daha fazla bilgi:{' '}
      <ExternalLink href={`https://${artuvoDomain()}`} variant="white">
        {artuvoDomain()}
      </ExternalLink>
    </VText>
  ),
  // Turkish puts case endings on names after an apostrophe: Vantorix'e is "to Vantorix". The
  // ending follows the sound of the name, so replacing a name in these texts means checking its
  // endings too.
  artuvo_register_an_account_in_vantorix_step_1: () => (
    <VText>
      <VText bold>1. Adım:</VText> Vantorix'e gidip e-posta adresinizi girin.
    </VText>
  ),
  artuvo_register_an_account_in_vantorix_step_2: () => (
    <VText>
      <VText bold>2. Adım:</VText> E-postayla gönderdiğimiz giriş bağlantısını açın.
    </VText>
  ),
  artuvo_register_an_account_in_vantorix_step_3: () => (
    <VText>
      <VText bold>3. Adım:</VText> Bir kullanıcı adı seçin, hesabınız hazır.
    </VText>
  ),
  artuvo_kyc_process_step_1: () => (
    <VText>
      <VText bold>1. Adım:</VText> Hesap ayarlarınızı açıp kimliğinizi doğrulamayı seçin.
    </VText>
  ),
  artuvo_kyc_process_step_2: () => (
    <VText>
      <VText bold>2. Adım:</VText> Telefon numaranızı doğrulayın.
    </VText>
  ),
  artuvo_kyc_process_step_3: () => (
    <VText>
      <VText bold>3. Adım:</VText> Kimlik kartınızı, pasaportunuzu veya sürücü belgenizi hazırlayın ve sayfadaki
      adımları izleyin.
    </VText>
  ),
  artuvo_kyc_process_step_4: () => (
    <VText>
      <VText bold>4. Adım:</VText> Bilgilerinizi kontrol ederken bekleyin. Doğrulanır doğrulanmaz haber vereceğiz.
    </VText>
  ),
  artuvo_fiat_deposit_step_1: () => (
    <VText>
      <VText bold>1. Adım:</VText> Cüzdanlarınıza gidip yatırmak istediğiniz para birimini seçin.
    </VText>
  ),
  artuvo_fiat_deposit_step_2: () => (
    <VText>
      <VText bold>2. Adım:</VText> Ne kadar yatırmak istediğinizi girin.
    </VText>
  ),
  // Step 3 of this group stands near the end of the object, so the jump from 2 to 4 is one of
  // position, not of content. The reader makes the transfer first and then confirms it by hand.
  artuvo_fiat_deposit_step_4: () => (
    <VText>
      <VText bold>4. Adım:</VText> Banka havalesini tam olarak Vantorix'in verdiği bilgilerle yapın, sonra parayı
      gönderdiğinizi onaylayın.
    </VText>
  ),
  artuvo_fiat_deposit_step_5: () => (
    <VText>
      <VText bold>5. Adım:</VText> Paranın cüzdanınıza gelmesini bekleyin.
    </VText>
  ),
  // Continues artuvo_how_to_buy_usdt_step_1 further down, where the money to swap is chosen. The
  // USDT bought here is what artuvo_buy_nft_from_launchpad_step_4 says will be charged, so the
  // deposit, USDT and NFT groups build on each other in that order.
  artuvo_how_to_buy_usdt_step_2: () => (
    <VText>
      <VText bold>2. Adım:</VText> Bir tutar girin, USDT seçip onaylayın. USDT alımınız tamam.
    </VText>
  ),
  // JSX drops a line end next to a tag, so without the explicit space the colon would touch the
  // link. The page name comes after a colon and can therefore stay without a case ending.
  artuvo_buy_nft_from_launchpad_step_1: () => (
    <VText>
      <VText bold>1. Adım:</VText> Şu sayfayı açın:{' '}
      <ExternalLink href="/nft/artuvo-projects">Başlatma paneli</ExternalLink>
    </VText>
  ),
  artuvo_buy_nft_from_launchpad_step_2: () => (
    <VText>
      <VText bold>2. Adım:</VText> Bir proje seçip neler sunduğunu okuyun.
    </VText>
  ),
  artuvo_buy_nft_from_launchpad_step_3: () => (
    <VText>
      <VText bold>3. Adım:</VText> Kaç NFT almak istediğinizi girin.
    </VText>
  ),
  artuvo_buy_nft_from_launchpad_step_4: () => (
    <VText>
      <VText bold>4. Adım:</VText> Fiyatı kontrol edip onaylayın. Tutarı USDT cüzdanınızdan alırız ve NFT'ler hemen
      sizin olur.
    </VText>
  ),
  // Holds four steps in one entry, while the guide has an entry for each step. JSX folds line ends
  // inside text into single spaces, so the breaks come from the explicit '\n' before each step
  // number. The question is the plain string artuvo_faq_3_question near the end, paired by the
  // number in the key.
  artuvo_faq_3_answer: () => (
    <VText>
      Bir projenin kendi satışı bitince NFT'lerinizi onun sayfasında başkalarına satabilirsiniz:{'\n'}1. Adım: Projeyi
      açıp satmayı seçin.{'\n'}2. Adım: Kaç NFT satacağınızı ve her birinin fiyatını girin.{'\n'}3. Adım: Alacağınızı
      kontrol edip onaylayın.{'\n'}4. Adım: Emrinizi aynı sayfada izleyin. Biri kabul edene kadar iptal edebilirsiniz.
    </VText>
  ),
  artuvo_faq_15_answer: () => (
    <VText>
      QELTA, Artuvo ekosisteminin tokenidir.{'\n'}- Artuvo'ya yatırım yapanlar ve orada çalışanlar, QELTA ile onu
      birlikte yönetir ve büyütür.{'\n'}- Bir şirket için hisse senedi neyse Artuvo için QELTA odur.{'\n'}Toplam
      100,000,000&nbsp;QELTA vardır. QELTA ne işe yarar:{'\n'}- QELTA, projelerin NFT'lerini elinde tutan herkesi
      ödüllendirir.{'\n'}- QELTA, sahiplerine ekosistemin yönetiminde oy hakkı verir.{'\n'}- QELTA, sahiplerine kârdan
      pay verir.{'\n'}- QELTA'yı Artuvo'nun NFT'lerine sahip olarak alırsınız veya başka coinlerle takas edersiniz.
    </VText>
  ),
  // The last dash ends its source line on purpose of the fold: JSX turns that line end into one
  // space, and the text still reads "- Ayrıca".
  artuvo_faq_18_answer: () => (
    <VText>
      Hayır. Kimse size faiz vaat etmez ve ödediğiniz para sizin için saklanmaz:{'\n'}- Proje iyi kazanırsa payınız
      ödediğinizden fazla olabilir.{'\n'}- Az kazanırsa ödediğinizden azını geri alırsınız veya hiç alamazsınız.{'\n'}-
      Ayrıca QELTA alırsınız. Değeri artabilir de düşebilir de.
    </VText>
  ),
  artuvo_faq_20_answer: () => (
    <VText>
      Artuvo, projeleri ve tokeni hakkında daha fazlasını okuyun:{' '}
      <ExternalLink href={artuvoDocs()}>{artuvoDocs()}</ExternalLink>
    </VText>
  ),

  // A project and how to invest
  artuvo_coming_soon_title: 'Yakında',
  artuvo_demo_video: 'Tanıtım videosu',
  artuvo_exclusive_sale: 'Özel satış',
  artuvo_final_sale: 'Son satış',
  artuvo_coming_soon_at: 'Satışın başlangıcı:',
  artuvo_date_unknown: 'Açıklanacak',
  artuvo_sale_begins_in: 'Kalan süre',
  artuvo_dont_know_how_to_invest: 'Burada yeni misiniz?',
  artuvo_guide: "Hesabınızdan ilk NFT'nize kadar her adımı anlatıyoruz.",
  artuvo_read_instructions: 'Rehberi oku',
  artuvo_what_are_qelta_tokens: 'QELTA nedir?',
  artuvo_qelta_description: "Artuvo'nun tokeni. Elinde tutanın Artuvo'nun yönetiminde oy hakkı ve kârında payı vardır.",
  artuvo_swap_qelta_at_vantorix: "Vantorix'te başka coinleri QELTA ile takas edebilirsiniz.",
  artuvo_investment_guide: 'Nasıl yatırım yapılır',
  artuvo_live_and_detailed_support: 'Her adım ve en çok sorulanların yanıtları.',
  artuvo_step_details_link: 'Bunun hakkında daha fazlası:',
  table_of_content: 'Bu sayfada',
  artuvo_buy_order_placed: 'Emriniz verildi.',
  artuvo_bought: "NFT'leri satın aldınız.",
  artuvo_order_under_way:
    'Son emriniz hâlâ veriliyor, bu yüzden bu emir verilmedi. Yeniden emir vermeden önce sonuncunun ne olduğuna bakın.',
  project: 'Proje',
  total_price: 'Toplam',
  closed: 'Kapalı',
  artuvo_whole_nfts: "NFT'ler yalnızca tam olarak alınıp satılır. Bir tam sayı girin.",
  amount_exceeds_limit: 'Girebileceğiniz en yüksek tutar',

  artuvo_launchpad_title: 'Bir filmin kazancından pay alın',
  artuvo_launchpad_note:
    "Yaratıcı bir projenin NFT'lerini alın, kazancından pay alın. Ödediğinizi kaybedebilirsiniz de: Bir filmin nasıl gideceğini kimse bilemez.",
  artuvo_no_projects: 'Şu anda proje yok. Sıradaki burada görünecek.',
  artuvo_still_unsure: 'Hâlâ emin değil misiniz?',
  artuvo_ask_support: 'Almadan önce destek ekibimize sorun. Her gün yanıt verirler.',
  artuvo_qelta_shares: 'QELTA nasıl paylaştırılır',
  artuvo_qelta_formula: "QELTA payınız = ayın QELTA miktarı × NFT'leriniz ÷ tüm NFT'ler",
  artuvo_qelta_total: 'Toplam 100,000,000\u00a0QELTA vardır. Daha fazlası üretilmeyecek.',

  // What newspapers write
  artuvo_in_the_press: 'Basında',
  artuvo_news_ferry_title: 'Bir feribot, bir nehir ve 2,300 sahip',
  artuvo_news_ferry_text:
    'Feribot 41, hiç durmadan çalışan bir feribotta çekildi. Parasını, çoğu 50 dolardan az ödeyen NFT sahipleri karşıladı. Muhabirimiz nehri onlardan bazılarıyla geçti ve ne beklediklerini sordu. Çoğu şöyle dedi: filmin sonunda adını görmeyi.',
  artuvo_news_owners_title: 'Bir şarkı kimindir?',
  artuvo_news_owners_text:
    'Yağmur Radyosu albümü çalınınca sahiplerine ödeme yapılır. Tek bir şarkı ne kadar az, bir yılın şarkıları ne kadar çok kazandırıyor.',
  artuvo_news_risk_title: 'Bir filmin parçasını almadan önce bunu okuyun',
  artuvo_news_risk_text:
    'Çoğu film, maliyetinden az kazanır. Her projenin yanıtlayabilmesi gereken beş soru ve yanıtlayamıyorsa bunun anlamı.',

  // The guide: steps by their numbers, and where more can be read
  artuvo_how_to_invest: "Hesabınızdan ilk NFT'nize",
  artuvo_questions: 'Sorular ve yanıtlar',
  artuvo_register_an_account_in_vantorix: 'Hesap oluşturun',
  // Those in _details are addresses.
  artuvo_register_an_account_in_vantorix_details: () => helpArticle(2203399, 'en'),
  artuvo_kyc_process: 'Kimliğinizi doğrulayın',
  // Article number and language are fixed in each call. The language is 'en' in this Turkish table
  // too, so the address does not follow the language of the surrounding text. The part of the key
  // before _details matches the title and the steps it belongs to.
  artuvo_kyc_process_details: () => helpArticle(2460994, 'en'),
  artuvo_fiat_deposit: 'Para yatırın',
  artuvo_fiat_deposit_details: () => helpArticle(2203415, 'en'),
  artuvo_how_to_buy_usdt: 'USDT alın',
  artuvo_how_to_buy_usdt_details: () => helpArticle(2203420, 'en'),
  artuvo_buy_nft_from_launchpad: 'NFT alın',
  artuvo_buy_nft_from_launchpad_details: () => helpArticle(7120035, 'en'),
  artuvo_fiat_deposit_step_3: () => (
    <VText>
      <VText bold>3. Adım:</VText> Parayı gönderdiğiniz banka hesabını seçin.
    </VText>
  ),
  artuvo_how_to_buy_usdt_step_1: () => (
    <VText>
      <VText bold>1. Adım:</VText> Takas sayfasını açıp cüzdanınızdaki parayı seçin.
    </VText>
  ),
  // Describes another way to get USDT than artuvo_how_to_buy_usdt: paying a seller instead of
  // swapping money that is already in the wallet.
  artuvo_buy_usdt_from_people_step_1: () => (
    <VText>
      <VText bold>1. Adım:</VText> USDT pazarını açıp bir satıcı seçin.
    </VText>
  ),
  artuvo_buy_usdt_from_people_step_2: () => (
    <VText>
      <VText bold>2. Adım:</VText> Satıcıya işlemde gösterildiği gibi ödeme yapın. Satıcı ödemenizi onaylayınca USDT
      cüzdanınızda olur.
    </VText>
  ),
  artuvo_faq_1_question: "Bir projenin NFT'sine sahip olunca neye sahip olurum?",
  artuvo_faq_1_answer:
    'Projenin kazancından bir paya. Filmin kendisi sizin olmaz: Ondan ne çıkacağına onu yapanlar karar verir.',
  artuvo_faq_2_question: 'Para kaybedebilir miyim?',
  artuvo_faq_2_answer:
    "Evet. Birçok yaratıcı proje maliyetinden az kazanır; o zaman NFT'leriniz ödediğinizden azını getirir. Yalnızca kaybetmeyi göze alabileceğiniz parayı koyun.",
  artuvo_faq_3_question: "NFT'lerimi nasıl satarım?",
  artuvo_faq_15_question: 'QELTA ne işe yarar?',
  artuvo_faq_18_question: 'Bankada para biriktirmek gibi mi?',
  artuvo_faq_20_question: 'Daha fazlasını nerede okuyabilirim?',
};
