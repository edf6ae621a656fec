/*
 * Supplies the Turkish texts for a single offer and the trader behind it: price, limits, payment,
 * the reasons an offer can't be taken, and profile, blocking and trust labels. Functions join
 * prices, amounts and names into strings, and no entry returns markup. Which protection text
 * applies depends on the reader's side and on how payment is confirmed, so those entries are
 * alternatives to one another. Amounts are inserted as given, so rounding and digit grouping have
 * to be done before the call.
 */
import type { Translated, Values } from '@/i18n/table';
import type { p2pOffer as english } from '../en/p2pOffer';

/**
 * In the price compared with the market, the pattern matches an optional leading sign and puts the
 * percent sign after it: "+0.3" becomes "+%0.3", "-1.2" becomes "-%1.2". Without a sign the match
 * is empty but still replaced, so 0.3 becomes "%0.3". A positive number therefore shows a plus
 * just when the caller passes a string that has one, and a typographic minus is not recognised as
 * a sign.
 */
export const p2pOffer: Translated<typeof english> = {
  // An offer on its own page
  offer_price_with_fee: ({ coin }: Values<'coin'>) => `1\u00a0${coin} fiyatı, ücret dahil`,
  // The price must bring its own currency, since the text adds none. With "100 USD" and 0.5 it
  // reads "%0.5 ücret hariç 100 USD".
  offer_price_without_fee: ({ price, percent }: Values<'price' | 'percent'>) => `%${percent} ücret hariç ${price}`,
  // The sign comes first: "+%0.3".
  offer_price_to_market: ({ percent }: Values<'percent'>) =>
    `piyasaya göre ${String(percent).replace(/^[-+]?/, '$&%')}`,
  offer_price_as_market: 'Piyasa fiyatından',
  offer_you_pay_by: 'Ödeme yönteminiz',
  offer_you_are_paid_by: 'Ödeme alma yöntemi',
  offer_whole_trade_takes: 'İşlemin olağan süresi',
  // The unit is the abbreviation "dk", so 30 gives "30 dk"; an hour or more still has to arrive as
  // minutes.
  offer_minutes_to_pay: ({ minutes }: Values<'minutes'>) => `${minutes} dk`,
  offer_available: 'Mevcut miktar',
  offer_still_wanted: 'Alıcının hâlâ istediği',
  offer_see_profile: 'Profil',
  // Addresses the buyer and covers both ways the lock can end: the trade is confirmed or it is
  // cancelled. The buyer protection texts below name confirmation alone.
  explain: ({ coin }: Values<'coin'>) =>
    `İşlem başlayınca aldığınız ${coin}, satıcının cüzdanından Vantorix emanet hesabına geçer. İşlem onaylanana veya iptal edilene kadar orada kilitli kalır; siz öderken satıcı geri alamaz.`,
  // The buyer's text for a payment confirmed by a person. Its closing advice matters because the
  // lock exists from the start of the trade, so money sent earlier would not be covered by it.
  offer_buyer_protection: ({ coin }: Values<'coin'>) =>
    `Satıcının sattığı ${coin}, ödeme onaylanana kadar bizde kilitli kalır. Yalnızca işlem sizden isteyince ödeme yapın.`,
  // For trades where the seller's bank reports the payment: release then waits for that notice and
  // not for the seller. The advice not to pay early is the same as in the ordinary text.
  offer_automatic_buyer_protection: ({ coin }: Values<'coin'>) =>
    `Satıcının ${coin} tutarını kilitleriz. Satıcının bankası ödemenizi bildirince otomatik olarak sizin olur. Yalnızca işlem sizden isteyince ödeme yapın.`,
  // For a seller paid from the buyer's wallet. The arrival of the money is itself the trigger, so
  // no confirmation is asked of the seller.
  offer_wallet_seller_protection: ({ coin }: Values<'coin'>) =>
    `${coin} ancak alıcının parası cüzdanınıza geldiği anda alıcıya geçer.`,
  // For a seller paid outside the wallet. It names support beside the seller, because a disputed
  // payment can also be confirmed by them.
  offer_seller_protection: ({ coin }: Values<'coin'>) =>
    `${coin} ancak siz veya destek ekibimiz ödemeyi onaylayınca alıcıya geçer.`,

  // How much to trade
  offer_you_pay: 'Ödeyeceğiniz',
  offer_you_send: 'Göndereceğiniz',
  offer_you_receive: 'Alacağınız',
  // The currency is given once, after the upper limit, and a non-breaking space ties it to that
  // number. With 500, 20000 and "TRY" it reads "İşlem başına 500 ile 20000 TRY arası".
  offer_limits_range: ({ min, max, currency }: Values<'min' | 'max' | 'currency'>) =>
    `İşlem başına ${min} ile ${max}\u00a0${currency} arası`,
  // Takes the same three values as the limits text, so passing the same object keeps the error in
  // step with the range on display.
  offer_amount_out_of_limits: ({ min, max, currency }: Values<'min' | 'max' | 'currency'>) =>
    `${min} ile ${max}\u00a0${currency} arasında bir tutar girin.`,
  // The amount is the tax and not what remains, and the text says it has already been taken off.
  // The sum shown as receivable must therefore be the net one: 1000 less 10 tax is shown as 990.
  offer_tax_withheld: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `Alacağınız tutardan ${amount}\u00a0${currency} vergi zaten düşüldü.`,
  offer_agree: 'Şartları kabul ediyorum',
  offer_agree_first: 'Devam etmek için şartları kabul edin.',
  // With 500 and "TRY" this gives "500 TRY ile al": the amount is the money paid, not the quantity
  // of coins.
  offer_buy_for: ({ amount, currency }: Values<'amount' | 'currency'>) => `${amount}\u00a0${currency} ile al`,
  // The selling counterpart: the amount is again money, this time what the seller gets in return.
  offer_sell_for: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `${amount}\u00a0${currency} karşılığında sat`,
  offer_login_keeps_amount: 'Şimdi giriş yapacaksınız. Tutarı yeniden girmeniz gerekmeyecek.',
  offer_price_warning: 'Fiyatı kontrol edin',

  // Paying from the wallet
  offer_wallet_lacks_money: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `Bu işlem için ${currency} cüzdanınızda ${amount}\u00a0${currency} daha olmalı.`,
  // The amount is what to pay in. The text before it speaks of money still lacking in the wallet,
  // so the shortfall fits here, not the whole price of the trade.
  offer_deposit_money: ({ amount, currency }: Values<'amount' | 'currency'>) => `${amount}\u00a0${currency} yatır`,
  offer_finish_deposit: 'Para yatırmayı tamamlayın',

  // Why an offer cannot be taken
  offer_gone: 'Bu ilan artık yok.',
  offer_not_loaded: 'Bu ilan yüklenemedi. Bağlantınızı kontrol edip tekrar deneyin.',
  offer_see_others: 'Diğer ilanları gör',
  offer_switched_off: 'Bu ilan şimdilik kapalı.',
  offer_user_barred: 'Hesabınız şu anda işlem yapamıyor. Nedenini destek ekibimiz söyleyebilir.',
  offer_is_yours_off: 'Bu sizin kendi ilanınız. Kapalı olduğu için kimse onunla işlem yapamaz.',
  offer_asks_for_documents:
    'Önce kimliğinizi doğrulayın. Kimliğinizi göndermek birkaç dakika sürer, sonra biz kontrol ederiz.',
  offer_documents_in_review: 'Belgelerinizi hâlâ kontrol ediyoruz. Kabul eder etmez işlem yapabilirsiniz.',
  // The buyer's side of a wallet trade. Payment and receipt happen together, so it leaves out the
  // advice about when to pay.
  offer_wallet_buyer_protection: ({ coin }: Values<'coin'>) =>
    `Cüzdanınızdan ödersiniz ve aynı anda ${coin} sizin olur.`,
  offer_is_yours: 'Bu sizin kendi ilanınız, bu yüzden onunla kendiniz işlem yapamazsınız.',
  offer_change: 'İlanı düzenle',

  // Who a trader is
  trader_about: ({ username }: Values<'username'>) => `${username} hakkında`,
  trader_country: 'Ülke',
  trader_phone: 'Telefon numarası',
  trader_documents: 'Kimlik',
  trader_bank: 'Banka hesabı',
  trader_peers: 'Kullanıcıların güveni',
  trader_bank_known: 'Kayıtlı',
  trader_verified: 'Doğrulandı',
  trader_not_verified: 'Doğrulanmadı',
  trader_in_review: 'İnceleniyor',
  trader_rejected: 'Reddedildi',
  trader_vouched_for: 'Var',
  trader_not_vouched_for: 'Henüz yok',
  trader_good_reviews: 'Memnun kalan',
  trader_positive: 'İyi',
  trader_neutral: 'Orta',
  trader_negative: 'Kötü',
  // Starts in lower case, so it reads as a detail beside other text. The colon lets a date in any
  // format follow without a Turkish ending.
  trader_since: ({ date }: Values<'date'>) => `katılım: ${date}`,
  trader_no_volume: 'Henüz işlem yok',

  // Around an offer and its trader
  offer_title_v2: ({ giftCardType, currency }: Values<'giftCardType' | 'currency'>) =>
    `· ${giftCardType} · ${currency}`,
  // The offer type is put in brackets as it comes, so the caller has to pass a Turkish word. With
  // "satış", "Bitcoin", "BTC", 100 and "USD" the text ends "Vantorix'te Bitcoin (BTC), 100 USD".
  // The price is for one coin and not for the whole offer.
  offer_sharing_text: ({
    offerType,
    coinName,
    coinCurrency,
    pricePerCoin,
    currency,
  }: Values<'offerType' | 'coinName' | 'coinCurrency' | 'pricePerCoin' | 'currency'>) =>
    `Bir kullanıcının ilanı (${offerType}): Vantorix'te ${coinName} (${coinCurrency}), ${pricePerCoin}\u00a0${currency}`,
  // Covers an offer that still holds some coins but fewer than its smallest trade needs: with a
  // minimum worth 0.01 BTC and 0.004 BTC left, no amount would be valid.
  offer_detail_total_smaller_than_min_amount: ({ coin_currency }: Values<'coin_currency'>) =>
    `Bu ilanda en küçük işlem için bile yeterli ${coin_currency} kalmadı. ${coin_currency} işlemi için başka bir ilan seçin.`,
  // Warns a seller whose buyer bids below the market. The percentage is the threshold that was
  // passed, not the actual gap: with 5 the text says the difference exceeds 5 percent, so a gap of
  // 8 still passes 5.
  low_bid_rate_confirmation: ({ percent }: Values<'percent'>) =>
    `Piyasa fiyatı bu alıcının fiyatının üstünde ve fark %${percent} oranını aşıyor. Yine de satmak istiyor musunuz?`,
  // The mirror case for a buyer, where the seller asks more than the market. The percentage is
  // again the threshold, and the word "oranını" carries the case ending so that the number needs
  // none.
  high_ask_rate_confirmation: ({ percent }: Values<'percent'>) =>
    `Bu satıcının fiyatı piyasa fiyatının üstünde ve fark %${percent} oranını aşıyor. Yine de almak istiyor musunuz?`,
  profile_block: 'Engelle',
  profile_blocked: 'Bu kullanıcıyı engellediniz.',
  profile_block_explanation: 'Artık birbirinizin ilanlarını görmeyeceksiniz.',
  profile_unblock: 'Engeli kaldır',
  profile_unblock_explanation: 'Bu kullanıcı da sizi engellemediyse birbirinizin ilanlarını yeniden göreceksiniz.',
  profile_error_blocking: 'Olmadı. Lütfen tekrar deneyin.',
  unblock: 'Engeli kaldır',
  blockExplanation: 'Artık birbirinizin ilanlarını görmeyeceksiniz.',
  unblockExplanation: 'Bu kullanıcı da sizi engellemediyse birbirinizin ilanlarını yeniden göreceksiniz.',
  tradeVolume: 'İşlem hacmi',
  tradeCount: 'Tamamlanan işlemler',
  partnerCount: 'İşlem yaptığı kişiler',
  // Uses "hakkında" after the bare username, as the trader heading does, so no ending has to be
  // fitted to the name.
  feedbackFor: ({ username }: Values<'username'>) => `${username} hakkında değerlendirmeler`,
  certify_this_account: 'Bu kullanıcıyı tanıyorum ve güveniyorum',
  certified_this_account: 'Bu kullanıcıya güveniyorsunuz',
  certify_explanation:
    'Başkaları buna güvenerek hareket eder. Yalnızca bu kullanıcıyı gerçekten tanıyorsanız söyleyin.',
  offer_payment_time: 'Ödeme süresi',
  offers_out_of_sight: 'Yeniden işlem yapabilene kadar ilanlarınızı kimse göremez.',
  offers_all_paused: 'Şu anda hiçbir ilanınızla işlem yapılamıyor. İşlem gelmesi için birini açın.',
  offer_more: 'Bu ilan için diğer seçenekler',
  number_of_uncompleted_trade_tooltip: 'Başlamış ama henüz bitmemiş işlemler.',

  price_included_fee: 'Fiyatlara ücret dahildir.',
  blockedAccounts: 'Engellenen kullanıcılar',
  profileErrorBlocking: 'Olmadı. Lütfen tekrar deneyin.',
};
