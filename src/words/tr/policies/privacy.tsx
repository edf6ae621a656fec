/*
 * Renders the Turkish privacy policy through LongText, from a constant that is filled when the
 * module loads. The component takes no input, so each reader of this language gets the same
 * wording whatever their account or country. The array order is the reading order.
 */
import { LongText, type Section } from '@/ui/markup/LongText';

/**
 * Several sentences describe how the product behaves, so they must change along with it. Section 3
 * lists what a public profile shows and says the trading volume can be hidden; section 2 says news
 * and offers go to people who agreed to them. The heading numbers are plain text: a section
 * inserted after the third means retyping the numbers 4 to 8.
 */
const sections: Section[] = [
  [
    '1. Ne topluyoruz',
    'Bize verdikleriniz: e-posta adresiniz, kullanıcı adınız, telefon numaranız, kimlik belgeleriniz, ödeme hesaplarınız, sohbetlerde ve destek ekibine yazdıklarınız.',
    "Vantorix'i kullanırken oluşanlar: işlemleriniz, yatırdıklarınız ve çektikleriniz, giriş yaptığınız cihazlar ve IP adresleri, uygulamadaki hatalar.",
  ],
  [
    '2. Neden gerekiyor',
    'Hesabınızı ve işlemlerinizi yürütmek, paranızı korumak, dolandırıcılığı fark etmek, itirazları çözmek, size yardım etmek ve yasanın bir borsadan istediklerini yapmak için.',
    'Haberleri ve özel teklifleri yalnızca kabul ettiyseniz göndeririz. Durdurmak için bu e-postalardan herhangi birindeki bağlantıyı kullanın.',
  ],
  [
    '3. Kimler görür',
    'Profilinizi herkes görebilir: kullanıcı adınız, eklediğiniz ad, ülkeniz, ne zaman katıldığınız, çevrimiçi olup olmadığınız, değerlendirmeleriniz, kaç işlemi kaç kişiyle ve ne kadar hızlı tamamladığınız, telefon numaranızın, kimliğinizin ve banka hesabınızın doğrulanıp doğrulanmadığı. Gizlemezseniz işlem hacminizi de görürler.',
    'İşlem yaptığınız kişi ayrıca yazdıklarınızı ve işlem için gereken ödeme bilgilerini görür.',
    'Belgeleri kontrol edenler veya mesajları iletenler gibi bizim için çalışan şirketler yalnızca işleri için gerekeni alır. Yetkililer, yasa gerektirdiğinde veri alır. Verilerinizi satmayız.',
  ],
  [
    '4. Nasıl koruyoruz',
    'Verileriniz bize gelirken şifrelenir. Belgeler ve ödeme hesapları ayrıca şifreli saklanır ve onları yalnızca işi için ihtiyaç duyanlar açabilir.',
  ],
  [
    '5. Ne kadar saklıyoruz',
    'Hesabınız olduğu sürece, sonrasında da yasanın ödeme ve kimlik kontrolü kayıtlarını saklamamızı istediği süre boyunca. Sonra sileriz.',
  ],
  [
    '6. Haklarınız',
    'Verilerinizi Ayarlar bölümünde görebilir ve düzeltebilirsiniz. Bir kopyasını isterseniz veya saklamak zorunda olmadığımız bir şeyi silmemizi isterseniz destek ekibine yazın.',
  ],
  [
    '7. Çerezler',
    'Web sitesi, oturumunuzun açık kalması ve dilinizin hatırlanması için tarayıcınızda küçük bir dosya tutar. Ziyaretleri sayan dosyaları yalnızca siz veya yasa izin veriyorsa kullanırız.',
  ],
  ['8. Çocuklar', 'Vantorix yetişkinler içindir. Reşit olmayanların hesaplarını kapatır, verilerini sileriz.'],
];

/**
 * The constant it passes is private to this module, so this component is the way other modules
 * reach the policy.
 */
export const privacy_policy = () => <LongText sections={sections} />;
