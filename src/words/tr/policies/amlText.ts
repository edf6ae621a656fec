import type { Section } from '@/ui/markup/LongText';

/** On its own, so that a server can read it too. */
export const amlText: Section[] = [
  [
    '1. Amacımız',
    "Çalıntı paranın, rüşvetin, başka herhangi bir suçtan elde edilen gelirin ve terör için ayrılmış paranın Vantorix'te yeri yoktur. Bu politika onları nasıl uzak tuttuğumuzu anlatır.",
  ],
  [
    '2. Müşterilerimizi tanırız',
    'Herkes başka biriyle işlem yapmadan önce kimliğini doğrular: ad, doğum tarihi, resmî bir belge ve yüzünün fotoğrafı. Doğrulamayanların bizden alabileceği veya bize satabileceği tutarlar sınırlıdır. Şirketler sahiplerini de bildirir.',
    'Müşterileri resmî yaptırım listeleriyle karşılaştırır, üst düzey kamu görevinde bulunanları daha yakından inceleriz.',
  ],
  [
    '3. Ödemeleri izleriz',
    'Sistemlerimiz olağan dışı tutarları, art arda gelen çok sayıda küçük ödemeyi, birden fazla kişinin kullandığı hesapları ve bilinen suçlarla bağlantılı coinleri işaretler. Sistemlerin bulduklarını sonra ekibimiz kontrol eder.',
    'Paranın nereden geldiğini sorabilir ve yanıtınızı beklerken ödemeyi bekletebiliriz. Yanıt alamazsak ödemeyi reddederiz.',
  ],
  [
    '4. Limitler',
    'Ne kadar işlem yapabileceğiniz, yatırabileceğiniz ve çekebileceğiniz doğrulama seviyenize bağlıdır. Limitlerinizi uygulamada bulursunuz.',
  ],
  [
    '5. Suçları bildiririz',
    'Bir suçtan şüphelenirsek yetkililere bildiririz. Yasa, bunu ilgili kişiye söylememize izin vermez.',
  ],
  [
    '6. Kayıt tutarız',
    'Kimlik kontrollerinin ve ödemelerin kayıtlarını, hesap kapandıktan sonra bile yasanın gerektirdiği süre boyunca saklarız.',
  ],
  [
    '7. Çalışanlarımız',
    'Müşterilerle veya ödemelerle çalışan herkes bu konuda her yıl eğitim alır. Bu politikadan sorumlu kişi doğrudan yönetime bağlıdır ve her ödemeyi durdurabilir.',
  ],
];
