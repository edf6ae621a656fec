/*
 * Supplies the Turkish wording for card purchases, quick trades, direct trades with Vantorix and
 * recurring buys, in an object typed against its English counterpart. Fixed labels are strings;
 * the rest are functions that fill in amounts, coins or times and return either text or markup.
 * The card texts also get their link targets from cardPartner at the moment they are called, so
 * the addresses are kept out of the wording. Amounts and times arrive ready for display, as no
 * formatting happens here.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { cardPartner } from '@/ui/markup/addresses';
import type { buy as english } from '../en/buy';

/**
 * Because its type follows the English table, keys and parameter names have to change on both
 * sides together. The parameter names are not uniform (coin, coinCurrency, coin_currency), so
 * check the entry before passing a value.
 */
export const buy: Translated<typeof english> = {
  // Buying with a card
  simplex_confirm_payment_redirect_simplex_body: () => (
    <VText>
      Onayladıktan sonra ödeme için şu adrese gidersiniz:{' '}
      <ExternalLink href={cardPartner()} variant="simplex">
        simplex.com
      </ExternalLink>
      .{'\n'}Kartla ödemeyi <VText color="simplex">Simplex</VText>&nbsp;sağlar. Bu, üçüncü bir tarafa ait ayrı bir
      platformdur.
    </VText>
  ),
  // The ending after Simplex is written outside the coloured element and touches its closing tag,
  // so the name alone gets the colour. The explicit space after the colon keeps the link from
  // sticking to it.
  you_will_receive_detail_simplex_email: () => (
    <VText>
      <VText color="simplex">Simplex</VText>'ten ayrıntıları içeren bir e-posta alırsınız (ödeme yaptıysanız). Kontrol
      edin:{' '}
      <ExternalLink href={cardPartner('payment-status')} variant="simplex">
        ödemenizin durumu
      </ExternalLink>
    </VText>
  ),
  // Asks cardPartner for the support address, while the status text above asks for the payment
  // status. The link comes after a colon, so its label needs no ending.
  you_can_contact_simplex: () => (
    <VText>
      Sorunuz mu var? Şuraya yazın:{' '}
      <ExternalLink href={cardPartner('support')} variant="simplex">
        Simplex müşteri desteği
      </ExternalLink>
    </VText>
  ),

  // Quick buying and selling
  buy_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `${coin_currency} al`,
  // Mirrors buy_specific_coin with the other verb. The coin stands before it as a bare object, so
  // "BTC" gives "BTC sat".
  sell_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `${coin_currency} sat`,
  // The amount to deposit comes first and the coins second, whatever order the caller lists them
  // in, since both are matched by name. Swapping them would ask for a deposit in coins.
  qbs_deposit_to_complete_buy_order: ({ coin_amount, fiat_amount }: Nodes<'coin_amount' | 'fiat_amount'>) => (
    <VText>
      <VText bold>{fiat_amount}</VText>&nbsp;yatırın, <VText bold>{coin_amount}</VText>&nbsp;alış emriniz tamamlansın
    </VText>
  ),
  // Here the fiat amount is what the user receives, not what they deposit as in the buy text. It
  // is called approximate because it rests on the current price.
  qbs_deposit_to_complete_sell_order: ({ fiat_amount }: Nodes<'fiat_amount'>) => (
    <VText>
      Eksik coinleri yatırın, sonra satmak için buraya dönün. Şu anki fiyatla yaklaşık <VText bold>{fiat_amount}</VText>{' '}
      alırsınız.
    </VText>
  ),
  // The number is followed by the noun "numarasına", which carries the ending, so the digits stay
  // untouched. The no-break space keeps the two on one line.
  qbs_phone_number_otp_verification: ({ userPhoneNumber }: Nodes<'userPhoneNumber'>) => (
    <VText>
      <VText bold>{userPhoneNumber}</VText>&nbsp;numarasına bir kod gönderdik. Numaranızı doğrulamak için aşağıya girin.
    </VText>
  ),
  // The bold covers "yeterli" together with the currency, so the stress falls on the shortage and
  // not just on the coin.
  qbs_vantorix_wallet_not_enough: ({ currency }: Nodes<'currency'>) => (
    <VText>
      Vantorix cüzdanınızda <VText bold>yeterli {currency}</VText> yok.
    </VText>
  ),
  // Neither value is emphasised, yet both are nodes, so a caller may pass styled elements. In a
  // template string such an element would turn into "[object Object]".
  you_have_deposited_to_buy_coin: ({
    coinCurrency,
    formattedFiatAmount,
  }: Nodes<'coinCurrency' | 'formattedFiatAmount'>) => (
    <VText>
      {coinCurrency} almak için {formattedFiatAmount} yatırdınız.
    </VText>
  ),
  // The source is named first and the destination second. The nouns after them carry the from and
  // to endings, so exchanging the two values would reverse the transfer while still reading
  // correctly.
  transfer_to_complete_purchase: ({ destination, source }: Nodes<'destination' | 'source'>) => (
    <VText>
      Alımınızı tamamlamak için parayı <VText bold>{source}</VText> hesabından <VText bold>{destination}</VText>{' '}
      hesabına gönderin.
    </VText>
  ),
  // A warning about which coin to send, so the coin must be the one this transaction expects.
  // "yalnızca" carries the restriction and should survive any rewording.
  transaction_only_accept_coin_currency: ({ coin }: Nodes<'coin'>) => (
    <VText>
      Bu işlem için yalnızca <VText bold>{coin}</VText> gönderin.
    </VText>
  ),
  // The coin is the one that pays for the buys, not the one being bought. The second sentence
  // gives the rule for a low balance: nothing is bought and the schedule pauses.
  recurring_buy_payment_info: ({ sourceCoin }: Values<'sourceCoin'>) =>
    `Her alım ${sourceCoin} cüzdanınızdan ödenir. Cüzdanda yeterli bakiye yoksa hiçbir şey alınmaz ve düzenli alımınız duraklar.`,

  // Buying and selling in one step
  buy_sell_crypto_directly_with_vantorix: 'Coinleri doğrudan Vantorix ile alıp satın',
  excellent_speed_secured_transaction: 'Saniyeler içinde tamamlanır, fiyatı önce siz kontrol edersiniz',
  trade_directly_with_vantorix: 'Doğrudan Vantorix ile işlem yapın.',
  vantorix_express_recent_orders: 'Son emirler',
  no_orders: 'Henüz emir yok.',
  express_note: 'Cüzdanınızdakiyle, saniyeler içinde doğrudan Vantorix ile işlem yaparsınız.',
  express_history: 'Geçmiş',
  // The escape is a no-break space, which keeps "1" and the coin on the same line. For "BTC" this
  // is the price at which the user buys one BTC.
  express_buy_at: ({ coin }: Values<'coin'>) => `1\u00a0${coin} alış fiyatı`,
  // The selling side of the same label. The price belongs to one whole coin, whatever amount the
  // user has entered.
  express_sell_at: ({ coin }: Values<'coin'>) => `1\u00a0${coin} satış fiyatı`,
  express_pay: 'Ödemek istediğim',
  express_give: 'Satmak istediğim',
  express_get: 'Yaklaşık alacağım',
  // Names the coin that was returned, which fits a trade whose input went back to the wallet.
  express_returned: ({ coin }: Values<'coin'>) => `${coin} cüzdanınıza geri döndü.`,
  // The amount has to include its unit, as the text adds none.
  express_in_wallet: ({ amount }: Values<'amount'>) => `Kullanılabilir: ${amount}.`,
  express_deposit_rest: 'Yetmiyor mu? Kalanı sonraki adımda yatırın.',
  // States that the fee is included, so pass a price that already contains it.
  express_price: ({ price }: Values<'price'>) => `${price}, ücret dahil`,
  // The amount is what the user spends: "100 USDT ile al" buys for 100 USDT.
  express_buy_for: ({ amount }: Values<'amount'>) => `${amount} ile al`,
  // In contrast, this amount is what the user gives up: "0,5 BTC sat" sells half a coin.
  express_sell_amount: ({ amount }: Values<'amount'>) => `${amount} sat`,
  express_before_confirm: 'Onaylamadan önce fiyatı yeniden görürsünüz.',
  // Turkish writes the percent sign before the number, so pass the bare figure: "2" gives "%2". A
  // value with its own sign would show it twice.
  express_price_impact: ({ percentage }: Values<'percentage'>) =>
    `Bu tutar fiyatı %${percentage} kötüleştirir. Daha düşük bir tutar daha iyi fiyat alır.`,
  express_quota: 'Limitleriniz',
  express_quota_day: '24 saatte',
  express_quota_month: '30 günde',
  express_quota_verify:
    'Bu, kim olduğunuzu bilmeden önce yapabileceğiniz işlemden fazla. Limitlerinizi artırmak için kimliğinizi doğrulayın.',
  express_quota_waiting:
    'Bu, kimliğinizi kontrol ederken yapabileceğiniz işlemden fazla. Daha düşük bir tutar seçin veya kimliğiniz doğrulanınca tekrar gelin.',
  express_quota_reached: 'Bu, limitlerinizin şu anda izin verdiğinden fazla. Daha düşük bir tutar seçin.',
  express_change_amount: 'Tutarı değiştir',
  express_price_with_fee: 'Fiyat, ücret dahil',
  qbs_document_verification: 'Kimliğinizi doğrulayın',

  // The card partner's form
  simplex_form_info_title: 'Bu alım hakkında',
  simplex_seller: 'Satıcı',
  // The lower limit is printed first although max is listed first in the parameters. With min "50"
  // and max "500" it reads "50 ile 500 arası".
  simplex_limit_range: ({ max, min }: Values<'max' | 'min'>) => `${min} ile ${max} arası`,
  simplex_you_pay: 'Ödeyeceğiniz',
  simplex_you_get: 'Alacağınız',
  simplex_confirm_title: 'Alımınızı kontrol edin',
  simplex_email: 'E-postanız',
  limit_amount: 'Sınır',
  payment_methods: 'Ödeme yöntemleri',
  what_you_can_do_next: 'Bundan sonra ne olacak',
  back_to_home: 'Ana sayfaya dön',

  // Recurring buys
  create_recurring_buy: 'Düzenli alım kur',
  edit_recurring_buy: 'Düzenli alımı değiştir',
  confirm_to_create_recurring_buy_schedule: 'Bu düzenli alım kurulsun mu?',
  confirm_to_edit_recurring_buy_schedule: 'Bu değişiklikler kaydedilsin mi?',
  create_recurring_buy_schedule_success: 'Düzenli alımınız kuruldu.',
  edit_recurring_buy_schedule_success: 'Düzenli alımınız değiştirildi.',
  amount_per_period: 'Her alımın tutarı',
  minimum: 'En az:',
  frequency: 'Ne sıklıkla',
  daily: 'Her gün',
  weekly: 'Her hafta',
  monthly: 'Her ay',
  day_of_week: 'Haftanın günü',
  monday: 'Pazartesi',
  tuesday: 'Salı',
  wednesday: 'Çarşamba',
  thursday: 'Perşembe',
  friday: 'Cuma',
  saturday: 'Cumartesi',
  sunday: 'Pazar',
  local_time: 'yerel saatiniz',
  recurring_buy_time_warning: 'Alımınız saat başından birkaç dakika sonra yapılabilir.',
  recurring_buy_price_note:
    'Her alım, o anki piyasa fiyatından yapılır. Ücret tutara dahildir ve o zamana kadar değişebilir.',
  buying_history: 'Geçmiş alımlar',
  recurring_buy_schedule_history_empty: 'Henüz bir şey alınmadı. Her alım, yapıldıktan sonra burada görünür.',

  // What a recurring buy does
  recurring_buy_intro:
    'Her gün, hafta veya ay sizin için alırız. İstediğiniz zaman duraklatabilir veya durdurabilirsiniz.',
  recurring_buy_none_ongoing: 'Süren düzenli alım yok. Duraklatılanlar "Duraklatıldı" altında.',
  recurring_buy_none_paused: 'Duraklatılmış düzenli alım yok.',
  recurring_buy_none_cancelled: 'Hiçbir düzenli alımı durdurmadınız.',
  recurring_buy_coin: 'Coin',
  // The time follows "saat" without an ending, so "09:00" gives "Her gün, saat 09:00".
  recurring_buy_every_day: ({ time }: Values<'time'>) => `Her gün, saat ${time}`,
  // Here day is the name of a weekday, such as "Pazartesi", set after a colon so it needs no
  // ending.
  recurring_buy_every_week: ({ day, time }: Values<'day' | 'time'>) => `Her hafta: ${day}, ${time}`,
  // Here day is a number within the month. The full stop after it is the Turkish ordinal mark, so
  // 15 becomes "15. günü"; passing a weekday name would break the phrase.
  recurring_buy_every_month: ({ day, time }: Values<'day' | 'time'>) => `Her ayın ${day}. günü, saat ${time}`,
  recurring_buy_next: 'Sonraki alım',
  recurring_buy_spent: 'Şu ana kadar harcanan',
  recurring_buy_bought: 'Şu ana kadar alınan',

  // How it stands, and what can be done about it
  recurring_buy_ongoing: 'Sürüyor',
  recurring_buy_paused: 'Duraklatıldı',
  recurring_buy_cancelled: 'Durduruldu',
  recurring_buy_pause: 'Duraklat',
  recurring_buy_resume: 'Yeniden başlat',
  recurring_buy_cancel: 'Durdur',
  recurring_buy_leave: 'Olduğu gibi bırak',
  recurring_buy_pause_question: 'Bu düzenli alım duraklatılsın mı?',
  recurring_buy_resume_question: 'Bu düzenli alım yeniden başlasın mı?',
  recurring_buy_cancel_question: 'Bu düzenli alım durdurulsun mu?',
  recurring_buy_pause_effect: 'Siz yeniden başlatana kadar hiçbir şey alınmaz.',
  recurring_buy_resume_effect: 'Sonraki tarihten itibaren yeniden alırız. Kaçırılanlar sonradan alınmaz.',
  recurring_buy_cancel_effect: 'Artık hiçbir şey alınmaz. Elinizdekiler cüzdanınızda kalır. Bunun geri dönüşü yok.',
  confirm_to_pause_recurring_buy_schedule_success: 'Düzenli alımınız duraklatıldı',
  confirm_to_resume_recurring_buy_schedule_success: 'Düzenli alımınız yeniden başladı',
  confirm_to_cancel_recurring_buy_schedule_success: 'Düzenli alımınız durduruldu',
};
