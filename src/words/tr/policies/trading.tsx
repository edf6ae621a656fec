/*
 * Renders the Turkish rules for trading between users through LongText. The constant array follows
 * a trade in time: before opening it, then the buyer's part, the seller's part, the chat,
 * cancelling and disputes, with rules for ads at the end. The component passes that array on as it
 * is.
 */
import { LongText, type Section } from '@/ui/markup/LongText';

/**
 * Two ways of ending a trade must stay apart when the wording changes. Section 2 speaks of a trade
 * cancelled because the payment wasn't reported in time, even if the money was sent; section 5
 * speaks of a user cancelling, which is left to the buyer once the coins are locked.
 */
const sections: Section[] = [
  [
    '1. İşlemden önce',
    'İlanın şartlarını, limitlerini ve ödeme için ne kadar süreniz olduğunu okuyun. Yalnızca o süre içinde ödeyebilecek veya coinleri teslim edebilecekseniz işlem açın.',
  ],
  [
    '2. Alıcıysanız',
    'Tam tutarı tek seferde, kendi adınıza olan bir hesaptan, işlemde gösterilen havale açıklamasıyla gönderin. İşlemde öyle yazıyorsa açıklamada coinlerden söz etmeyin.',
    'Öder ödemez işlemde ödediğinizi bildirin ve dekontu saklayın. Zamanında ödendiği bildirilmeyen işlem, parayı göndermiş olsanız bile iptal edilir. Böyle olursa tekrar ödemeyin: İşlemi hemen yeniden açın. Açamıyorsanız destek ekibine yazın.',
  ],
  [
    '3. Satıcıysanız',
    'Onaylamadan önce kendi banka hesabınıza bakın. Ekran görüntüsü, e-posta veya kısa mesaj kanıt değildir. Tutarın ve gönderenin adının işlemle uyuştuğundan emin olun.',
    'Para gelince coinleri gecikmeden teslim edin. Parayı başka biri gönderdiyse coinleri teslim etmeyin. İtiraz edin, destek ekibi ödemeyi iade etmenize yardımcı olur.',
  ],
  [
    '4. Sohbet',
    'Bir işlem hakkında yalnızca kendi sohbetinde konuşun. Başka yerde anlaştıklarınızı kontrol edemeyiz ve itirazda sayılmaz. Giriş bağlantılarını veya kodları asla paylaşmayın.',
  ],
  [
    '5. İptal',
    'Coinler kilitlendikten sonra işlemi yalnızca alıcı iptal edebilir. Ödedikten sonra asla iptal etmeyin. Sık iptal eden kullanıcılar daha az gösterilir veya ilan yayımlama hakkını kaybeder.',
  ],
  [
    '6. İtirazlar',
    'Karşı taraf yanıt vermiyorsa, tutar yanlışsa veya ödeme şüpheli görünüyorsa itiraz edin. Dekontu ve bankanızdan bir kaydı, destek ekibi isterse bankacılık uygulamanızın kısa bir videosunu hazır bulundurun.',
    'Sahte kanıt gönderen, itirazı ve hesabını kaybeder.',
  ],
  [
    '7. İlanlar',
    'Ödemeye veya kabul etmeye hazır olduğunuz bir fiyat ve size ait ödeme hesapları yayımlayın. Piyasa fiyatından çok uzak olan veya şartları bu kuralları çiğneyen ilanları kapatırız.',
  ],
];

/**
 * Reads no trade data, so the text can't name a particular trade's time limit; it refers the
 * reader to the ad.
 */
export const trading_policy = () => <LongText sections={sections} />;
