/*
 * Renders the Turkish terms of service, the contract between the user and the marketplace, by
 * giving a fixed list of sections to LongText. The list is created once at module load and the
 * component adds nothing to it. The sections lean on each other's meaning: trades, disputes and
 * wallets all rest on coins being locked until a payment is confirmed, which the first section
 * introduces.
 */
import { LongText, type Section } from '@/ui/markup/LongText';

/**
 * Some rules here are told again in more detail by the trading policy, such as paying from an
 * account in one's own name and confirming a payment after the money has arrived. A change to one
 * of these rules has to reach both texts, or the user reads two different ones. Section 10 has the
 * closing period of 30 days written into its sentence, so it doesn't follow a setting. Section 12
 * says that the version and its date stand at the top of the page; neither is in this array, so
 * that sentence relies on the page around it.
 */
const sections: Section[] = [
  [
    '1. Bu şartlar neyi kapsar',
    'Bu şartlar; web sitesi, telefon uygulamaları ve onlarla yaptığınız her şey için sizinle Vantorix arasındaki sözleşmedir. Hesap açarak onları kabul edersiniz.',
    'Vantorix bir pazar yeridir. Başkalarıyla ve bazı ülkelerde bizimle coin alıp satarsınız. Her işlemde ödeme onaylanana kadar coinleri kilitli tutar, cüzdanlarınıza bakar ve itirazları çözeriz.',
  ],
  [
    '2. Vantorix kimler içindir',
    'Yaşadığınız yerde reşit olmanız, orada coin sahibi olmanıza ve coin alıp satmanıza izin verilmesi gerekir. Herkesin kendi adına tek bir hesabı olabilir.',
    'İşlem yapmadan, yatırmadan veya çekmeden önce kimliğinizi doğrulamanızı isteyebiliriz; yasa veya hesabınızın güvenliği gerektirirse sonradan yeniden isteyebiliriz.',
  ],
  [
    '3. Hesabınız',
    'E-postanızı, doğrulama uygulamanızı ve cihazlarınızı kimseyle paylaşmayın. Onlara sahip olan herkes paranızı hareket ettirebilir. Birini kaybederseniz veya başkasının eline geçmiş olabilirse hesabınızı hemen Ayarlar bölümünden kilitleyin, sonra destek ekibine yazın.',
    'Sizden telefonda veya sohbette asla giriş bağlantısı ya da kod istemeyiz.',
  ],
  [
    '4. İşlemler',
    'Bir ilan yayımlarsanız limitleri ve şartları içinde ona bağlısınız. Alıcı ödemeden önce satıcının coinleri kilitlenir. Satıcı ödemeyi onaylayınca alıcıya geçer, işlem iptal edilirse satıcıya geri döner.',
    'Yalnızca kendi adınıza olan bir hesaptan ve yalnızca işlemde gösterilen hesaba ödeme yapın. Ödediğinizi ancak ödedikten sonra bildirin, bir ödemeyi ancak para geldikten sonra onaylayın.',
    'Teslim edilen coinleri geri alamazsınız.',
  ],
  [
    '5. İtirazlar',
    'İki taraf da itiraz edebilir. Destek ekibimiz o zaman ödeme kayıtlarına, sohbete ve iki tarafın kanıtlarına bakar ve kilitli coinleri kimin alacağına karar verir. Lütfen destek ekibinin verdiği süre içinde yanıt verin. Vermezseniz elimizdekilere göre karar veririz.',
  ],
  [
    '6. Cüzdanlar, yatırma ve çekme',
    'Coinleri yalnızca adresle birlikte gösterilen ağdan gönderin. Başka bir ağdan veya yanlış bir adrese gönderilen coinler kaybolur ve onları geri alamayız.',
    'Bir çekim ağına gönderildikten sonra durdurulamaz. Paranın nereden geldiğini kontrol ederken yatırma veya çekmeyi bekletebiliriz.',
  ],
  ['7. Ücretler', 'Tüm ücretlerimizi onaylamadan önce görürsünüz. Ağlar ve bankalar kendi ücretlerini alabilir.'],
  [
    '8. Riskler',
    "Coin fiyatları hızlı oynar ve koyduğunuzu kaybedebilirsiniz. Vantorix'teki hiçbir şey yatırım tavsiyesi değildir. Yalnızca kaybetmeyi göze alabileceğiniz parayla işlem yapın.",
  ],
  [
    '9. Neler yasaktır',
    "Vantorix'i suç gelirleri için, dolandırıcılık için, başkası adına, hizmete saldırmak veya limitlerini aşmak için kullanamazsınız. Bunu yapan hesapları kapatır, yasa gerektiriyorsa bildiririz.",
  ],
  [
    '10. Hesabı kapatma',
    'Hesabınızı Ayarlar bölümünden kapatabilirsiniz. Önce işlemlerinizi bitirin, tüm paranızı ve coinlerinizi çekin: Hesabı kapatmamızı istedikten sonra çekemeyebilirsiniz. Hesabı 30 gün sonra kapatırız. Bu şartları çiğneyen bir hesabı kilitleyebilir veya kapatabiliriz. Mahkeme veya yasa başka türlü karar vermedikçe size ait olan sizin kalır.',
  ],
  [
    '11. Nelerden sorumluyuz',
    'Hizmeti çalışır, paranızı güvende tutmak için elimizden geleni yaparız. Fiyat değişikliklerinin, diğer kullanıcıların, bankaların veya ağların ya da korumadığınız bir cihazın veya hesabın yol açtığı kayıplardan sorumlu değiliz.',
  ],
  [
    '12. Değişiklikler',
    'Bu şartlar önemli ölçüde değişirse yeniden okuyup kabul etmenizi isteriz. Sürümü ve tarihini bu sayfanın başında bulursunuz.',
  ],
];

/**
 * Takes no props, so a version or date can't be handed in here; it renders the sections and
 * nothing else.
 */
export const terms_of_service = () => <LongText sections={sections} />;
