/*
 * Supplies the Turkish wording for trading coins between users, from opening a trade and picking
 * an offer to publishing one, chatting and entering payment details. Fixed wording is a plain
 * string. Wording that depends on data is a function that takes one object of named values and
 * returns a finished sentence, or an element tree where part of the sentence is bold, coloured or
 * pressable. Nothing here holds state or fetches anything, so a function's result depends on its
 * arguments alone. Numbers and money go in as the caller prepared them, so each sentence settles
 * whether a value must bring its own unit.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ButtonName, VText } from '@/ui/markup';
import { openTradingPolicy } from '@/ui/markup/addresses';
import type { p2pTrading as english } from '../en/p2pTrading';

/**
 * The annotation ties this table to the shape of the English one, so keys and placeholder names
 * belong to that table and should be changed there as well. The English table is imported as a
 * type, which means it serves the compile-time check and is not loaded at run time through this
 * import.
 */
export const p2pTrading: Translated<typeof english> = {
  // Before a trade opens
  account_phone_is_required: 'Bu işlemi açmak için telefon numaranızı doğrulayın.',
  account_verification_is_required_to_buy: 'Bu işlemi açmak için kimliğinizi doğrulayın.',
  trade_require_kyc_message: 'Bu işlemi açmak için kimliğinizi doğrulayın.',
  buyer_sending_bank_name_label: 'Hangi bankadan ödeyeceksiniz?',
  buyer_sending_bank_name_confirming_label:
    'Bankam satıcınınkinden farklı. Paranın bir sonraki iş gününe kadar ulaşmayabileceğini anlıyorum.',
  other_bank: 'Başka bir banka',
  choose_transfer_bank: 'Bankanızı seçin',
  choose_transfer_bank_description:
    'Paranız daha çabuk ulaşsın diye, satıcının bankanızla en iyi çalışan hesabını göstereceğiz.',
  deposit_from_bank_name: 'Gönderen banka',
  // Returns elements rather than a string because the code is shown in bold in the middle of the
  // sentence. The values come in as Nodes and are placed as children; in a template string an
  // element would turn into "[object Object]". The explicit {' '} is needed because JSX drops the
  // line break before the nested VText, which would leave the colon touching the code.
  trade_created_error: ({ errorCode }: Nodes<'errorCode'>) => (
    <VText>
      İşlem yapacağınız birini ararken bir sorun oluştu. Sorun sürerse destek ekibimize şu numarayı verin:{' '}
      <VText bold>{errorCode}</VText>.
    </VText>
  ),

  trade_change_amount: 'Tutarı değiştir',
  // Turkish endings change with the vowels and last letter of a word, so an ending cannot be glued
  // to an unknown name. The case ending sits on "kullanıcısı" instead and the name stays
  // untouched: "mert42" gives "mert42 kullanıcısından alış". The other sentences that name a user
  // follow the same pattern.
  trade_buying_from: ({ username }: Values<'username'>) => `${username} kullanıcısından alış`,
  // Same construction as the buying title, but with the dative "kullanıcısına" (to) in place of
  // the ablative "kullanıcısından" (from). Mixing up the two endings would reverse who hands over
  // the coin.
  trade_selling_to: ({ username }: Values<'username'>) => `${username} kullanıcısına satış`,
  trade_how_it_goes: 'Bundan sonra ne olacak',
  trade_ready_to_open: 'İşlem açılmaya hazır',
  trade_open: 'İşlemi aç',
  // Shown to the buyer. The value must be an amount with its unit, such as "0,5 BTC", because no
  // unit is added here. The word "tutarını" after it carries the ending, so the sentence works for
  // whatever coin is inserted.
  trade_coin_locked_for_you: ({ coin }: Values<'coin'>) =>
    `İşlem başlayınca satıcının ${coin} tutarını sizin için kilitleriz. Yalnızca işlem sizden isteyince ödeme yapın.`,
  // The seller's side of the same lock. It states the rule the seller relies on: the coin moves
  // when the payment is confirmed, by the seller or, in a dispute, by support. Keep both cases if
  // the wording changes, since a text that names the seller alone would be wrong for a dispute.
  trade_your_coin_locked: ({ coin }: Values<'coin'>) =>
    `Alıcı ödeme yapmadan önce ${coin} tutarınızı kilitleriz. Alıcı onu ancak ödeme onaylanınca alır: Onayı siz, itiraz olursa destek ekibimiz verir.`,
  trade_pay_from_own_account:
    'Kendi adınıza olan bir hesaptan ödeyin ve havale açıklamasında coin veya kripto paradan söz etmeyin.',
  trade_do_not_explain_again: 'Bunu biliyorum, bir daha gösterme.',
  // Meant for trades paid from the wallet, where money leaves as the trade opens. This is the
  // opposite of the bank transfer texts above, which tell the buyer to wait until the trade asks
  // for payment.
  trade_wallet_pays_now: ({ money }: Values<'money'>) => `İşlemi açar açmaz cüzdanınızdan ${money} çıkar.`,
  trade_wallet_gets_coin: ({ coin }: Values<'coin'>) => `${coin} hemen sizin olur. Ödeyecek başka bir şey yok.`,
  // The minutes are an upper limit on waiting for wallet funds, not a time to pay by hand. The
  // second sentence matters most: while the trade waits, the coins are not locked for the buyer,
  // so the promise made in the other lock texts does not hold yet.
  trade_wallet_can_wait: ({ minutes }: Values<'minutes'>) =>
    `Cüzdanınızda yeterli para yoksa işlem paranızı en fazla ${minutes} dakika bekler. O zamana kadar coinler sizin için kilitli değildir.`,
  trade_wallet_coin_goes: ({ coin }: Values<'coin'>) =>
    `${coin} alıcıya otomatik olarak geçer. Sizin teslim etmeniz gerekmez.`,
  trade_wallet_gets_money: ({ money }: Values<'money'>) => `Alıcının cüzdanından sizinkine ${money} gelir.`,
  // What the seller reads about the same wait. With 30 minutes and "0,5 BTC" it says the trade
  // waits at most 30 minutes and that the 0,5 BTC stays with the seller until then. Both texts
  // should be given the same limit.
  trade_wallet_buyer_can_wait: ({ minutes, coin }: Values<'minutes' | 'coin'>) =>
    `Alıcının cüzdanında yeterli para yoksa işlem parayı en fazla ${minutes} dakika bekler. O zamana kadar ${coin} sizde kalır.`,
  trade_wallet_pay: ({ money }: Values<'money'>) => `Şimdi ${money} öde`,
  // Takes the complete amount, for example "0,5 BTC", giving "0,5 BTC sat". Turkish puts the verb
  // last, so the value opens the label.
  trade_wallet_sell: ({ coins }: Values<'coins'>) => `${coins} sat`,
  trade_card_to_pay_with: 'Hangi hediye kartıyla ödeyeceksiniz?',
  trade_card_to_get: 'Hangi hediye kartını istiyorsunuz?',
  trade_card_coin_locked_for_you: ({ coin }: Values<'coin'>) =>
    `İşlem başlayınca satıcının ${coin} tutarını sizin için kilitleriz. Kodu yalnızca işlem sizden isteyince gönderin.`,
  trade_card_send_code_there:
    'Hediye kartının kodunu işlemin sayfasından gönderin. Destek ekibimiz de onu orada görür ve size yardımcı olabilir.',
  // The time covers two actions, sending the code and confirming it, so the buyer must not read it
  // as time for sending alone. Once it runs out the coin returns to the seller. The minutes must
  // be a bare number because the word "dakikanız" follows it.
  trade_card_time: ({ coin, minutes }: Values<'coin' | 'minutes'>) =>
    `Kodu gönderip onaylamak için ${minutes} dakikanız var. Bu süre dolunca ${coin} satıcıya geri döner.`,
  // Warns the seller about order: load the card first, check that its full value arrived, then
  // release the coin. Releasing cannot be undone, so the sentence would mislead if the two steps
  // were swapped.
  trade_card_redeem_first: ({ coin }: Values<'coin'>) =>
    `Önce hediye kartını hesabınıza yükleyin ve ancak tam değerini aldıktan sonra ${coin} teslim edin. Bunun geri dönüşü yok.`,
  trade_open_accepts_terms: 'İşlemi açarak bu şartları kabul edersiniz.',
  trade_terms_of: ({ username }: Values<'username'>) => `${username} kullanıcısının şartları`,
  trade_your_bank: 'Bankanız',
  trade_choose_bank: 'Banka seçin',
  trade_service_to_pay_with: 'Hangisiyle ödeyeceksiniz?',
  trade_known_accounts: 'Kayıtlı hesaplarınız:',
  trade_where_you_are_paid: 'Ödemeyi nereye almak istersiniz?',
  // Tells the reader who can see their account details, namely the other side and support. The
  // name stands as the subject and so needs no ending, which is why "kullanıcısı" is left out
  // here.
  trade_where_you_are_paid_description: ({ username }: Values<'username'>) =>
    `Bunu yalnızca ${username} ve destek ekibimiz görebilir.`,
  offer_publish_needs_phone: 'İlanınızı yayımlamak için telefon numaranızı doğrulayın.',
  offer_publish_needs_documents:
    'İlanınız yayına girmeden önce kimliğinizi doğrulayın. Yazdığınız her şey yerinde kalır.',
  trade_search: 'Ad, tutar veya işlem numarası',
  trade_verify_phone: 'Telefon numaranız',
  trade_opening: 'İşlem açılıyor',
  trade_opening_description: 'Bu birkaç saniye sürer. Lütfen henüz hiçbir ödeme yapmayın.',
  trade_none_prepared: 'Henüz açılacak bir işlem yok. Önce bir ilan seçin.',
  trade_choose_offer: 'İlanları gör',

  // Trading across countries
  document_type: 'Belge',
  note: 'Not',
  submit_cross_country_trade_request_success: 'Talebinizi aldık. Sonucu burada göreceksiniz.',
  document_photo: 'Belgenin fotoğrafı',
  document_photo_required: 'Belgenin bir fotoğrafını ekleyin.',
  passport: 'Pasaport',
  driving_license: 'Sürücü belgesi',
  national_id: 'Kimlik kartı',
  // The country comes after a colon so that it needs no case ending. The sentences below reach the
  // same result by putting the ending on "pazarında" (in the market of).
  cross_country_request_title: ({ country }: Values<'country'>) => `İşlem yapılacak ülke: ${country}`,
  cross_country_request_description: ({ country }: Values<'country'>) =>
    `Kimliğinizi veren ülkede alış ilanı verebilirsiniz. ${country} pazarında da alış ilanı vermek için bize bir belge gönderin. Kontrol edip sonucu burada göstereceğiz.`,
  // Covers a reader who asks for a country they can already trade in. The country inserted is the
  // one currently selected, and the text explains that another market has to be chosen before
  // asking for it.
  cross_country_already_allowed: ({ country }: Values<'country'>) =>
    `${country} pazarında zaten işlem yapabilirsiniz. Başka bir ülke için talepte bulunmak isterseniz önce o ülkenin pazarına geçin.`,
  cross_country_request_send: 'Talebi gönder',
  cross_country_request_pending: 'İnceleniyor',
  cross_country_request_pending_text: 'Belgenizi kontrol ediyoruz. Bu sayfadan ayrılabilirsiniz, size haber vereceğiz.',
  cross_country_request_approved: 'Kabul edildi',
  cross_country_request_approved_text: ({ country }: Values<'country'>) =>
    `Artık ${country} pazarında işlem yapabilirsiniz.`,
  cross_country_request_rejected: 'Kabul edilmedi',
  cross_country_request_rejected_text: 'Bu belgeyi kabul edemedik. Başka bir belge gönderebilirsiniz.',
  cross_country_request_again: 'Başka belge gönder',
  cross_country_request_sent_at: 'Gönderildi',
  cross_country_request_none: ({ country }: Values<'country'>) =>
    `${country} pazarında işlem yapmak için henüz talepte bulunmadınız.`,
  cross_country_request_ask: 'Şimdi talep et',
  cross_country_request_not_loaded: 'Talebiniz yüklenemedi.',

  // Best offers for an amount
  noOffers: 'Şu anda ilan yok. Kendi ilanınızı verin, başkaları size gelsin.',
  // Amount and currency arrive separately and are joined with a no-break space, so a line wrap
  // cannot part the number from its currency: 500 and "TRY" become "500 TRY". Passing an already
  // formatted amount would show the currency twice.
  noOffersWithAmountAndCurrency: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `Şu anda ${amount}\u00a0${currency} için ilan yok. Başka bir tutar deneyin veya kendi ilanınızı verin.`,
  no_ads_text: 'Burada henüz ilan yok',
  create_advertisement: 'İlan ver',
  menu_fiat_wallet: ({ currency }: Values<'currency'>) => `${currency} cüzdanı`,
  secure: 'anında',
  upgrade_kyc_guide_message: 'Alıp satmak için kimliğinizi doğrulayın.',
  price_impact: 'Fiyat etkisi',
  price_impact_warning: 'Fiyat etkisi yüksek',
  price_impact_explanation:
    'Büyük emirler fiyatı oynatır. Bu, fiyatınızın piyasa fiyatından ne kadar kötü olduğunu gösterir.',
  // No percent sign is added, so the value must bring its own. It should also come without a minus
  // sign, because "fazla" (more) already gives the direction: "%3" reads as paying 3 percent above
  // the market.
  price_impact_buy_coin_warning: ({ formattedPriceImpactPercentage }: Values<'formattedPriceImpactPercentage'>) =>
    `Piyasa fiyatından ${formattedPriceImpactPercentage} fazla ödersiniz.`,
  // Counterpart for selling, where the direction is given by "az" (less). A negative value would
  // state the loss twice.
  price_impact_sell_coin_warning: ({ formattedPriceImpactPercentage }: Values<'formattedPriceImpactPercentage'>) =>
    `Piyasa fiyatından ${formattedPriceImpactPercentage} az alırsınız.`,
  agree_to_buy_with_worse_price: 'Bu fiyattan almayı kabul ediyorum',
  agree_to_sell_with_worse_price: 'Bu fiyattan satmayı kabul ediyorum',
  quick_nobody_sells: ({ amount }: Values<'amount'>) => `Şu anda ${amount} satan başka kullanıcı yok.`,
  quick_no_offers: ({ amount }: Values<'amount'>) =>
    `Şu anda ${amount} kabul eden yok. Başka bir tutar veya ödeme yöntemi deneyin.`,
  // Used when a larger amount would find an offer, so near must be above amount. With "500 TRY"
  // and "800 TRY" the reader is told that nobody takes 500 TRY and to try 800 TRY or more. Both
  // values must include their unit.
  quick_try_more: ({ amount, near }: Values<'amount' | 'near'>) =>
    `Şu anda ${amount} kabul eden yok. ${near} veya daha fazlasını deneyin.`,
  // The reverse case: near must lie below amount, since the text suggests that value "or less".
  // Choosing between the two depends on which side of the requested amount the nearest offer lies.
  quick_try_less: ({ amount, near }: Values<'amount' | 'near'>) =>
    `Şu anda ${amount} kabul eden yok. ${near} veya daha azını deneyin.`,
  // Says that the order was placed, not that it was filled, so it can be shown before the coins
  // arrive.
  amm_swap_quick_buy_order_created_successfully: ({ coinCurrency }: Values<'coinCurrency'>) =>
    `${coinCurrency} alış emriniz verildi.`,
  amm_swap_quick_sell_order_created_successfully: ({ coinCurrency }: Values<'coinCurrency'>) =>
    `${coinCurrency} satış emriniz verildi.`,
  // Despite the success in the key, the money is still expected at this point. The text asks the
  // reader to send it, because the deposit is not complete until then.
  fiat_deposit_created_successfully: ({ currency }: Values<'currency'>) =>
    `Yatıracağınız ${currency} bekleniyor. Tamamlamak için parayı gönderin.`,

  // Quick trade: the last question
  you_buy_coin: ({ formattedCoinAmount, formattedFiatAmount }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `${formattedFiatAmount} ödeyip yaklaşık ${formattedCoinAmount} alıyorsunuz.`,
  offer_buy_coin: ({ coin }: Values<'coin'>) => `${coin} al`,
  offer_sell_coin: ({ coin }: Values<'coin'>) => `${coin} sat`,
  // The coin amount is given as exact, while the money received is marked "yaklaşık" (about). When
  // buying it is the other way round: the money is exact and the coin amount is approximate.
  you_sell_coin: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `Yaklaşık ${formattedFiatAmount} karşılığında ${formattedCoinAmount} satıyorsunuz.`,
  quick_pool_fee: 'Ücret, dahil',
  quick_pool_explanation:
    'Başka bir kullanıcıyla değil, Vantorix ile işlem yaparsınız. Emir gerçekleşir gerçekleşmez cüzdanınızdan ödenir ve karşılığı cüzdanınıza gelir.',
  quick_see_offer: 'İlanın tamamını gör',
  // The coin amount is a bare number joined to its currency here, while the total arrives complete
  // with its unit. For "mert42", 0,5, "BTC" and "1.000.000 TRY" the question reads "mert42
  // kullanıcısından 1.000.000 TRY karşılığında 0,5 BTC almak istiyor musunuz?". The parameter type
  // also lists offerCurrency, which the sentence does not need because the total is inserted as it
  // stands.
  quick_buy_confirmation: ({
    coinCurrency,
    user,
    coinAmount,
    totalAmountFormatted,
  }: Values<'coinCurrency' | 'user' | 'coinAmount' | 'totalAmountFormatted' | 'offerCurrency'>) =>
    `${user} kullanıcısından ${totalAmountFormatted} karşılığında ${coinAmount}\u00a0${coinCurrency} almak istiyor musunuz?`,
  // Takes the same values as the buying question, so one caller can serve both. The differences
  // are the ending on "kullanıcısına" and the verb.
  quick_sell_confirmation: ({
    coinCurrency,
    user,
    coinAmount,
    totalAmountFormatted,
  }: Values<'coinCurrency' | 'user' | 'coinAmount' | 'totalAmountFormatted' | 'offerCurrency'>) =>
    `${user} kullanıcısına ${totalAmountFormatted} karşılığında ${coinAmount}\u00a0${coinCurrency} satmak istiyor musunuz?`,
  // Two amounts that are easy to confuse: fiatAmountFormatted is the money sent to the other user,
  // and fiatTokenAmountFormatted is what arrives in the wallet. They are shown separately and need
  // not be equal.
  quick_deposit_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'user'>) =>
    `${user} kullanıcısına ${fiatAmountFormatted} gönderip cüzdanınıza ${fiatTokenAmountFormatted} almak istiyor musunuz?`,
  // The same two amounts flow the other way: the wallet amount goes to the user, and the money
  // comes back to a bank account. Swapping them would make the reader agree to the wrong figures.
  quick_withdraw_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'user'>) =>
    `Cüzdanınızdan ${user} kullanıcısına ${fiatTokenAmountFormatted} gönderip banka hesabınıza ${fiatAmountFormatted} almak istiyor musunuz?`,
  // Variant for payouts that do not go to a bank account: the method's name replaces the fixed
  // mention of one. It is followed by the separate word "ile" (with), so the name needs no ending.
  quick_withdraw_by_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    method,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'method' | 'user'>) =>
    `Cüzdanınızdan ${user} kullanıcısına ${fiatTokenAmountFormatted} gönderip ${method} ile ${fiatAmountFormatted} almak istiyor musunuz?`,
  // Asks about an approximate coin amount and names no other user, unlike the confirmations above.
  // The money paid stays exact.
  amm_swap_quick_buy_confirmation: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `${formattedFiatAmount} ödeyip yaklaşık ${formattedCoinAmount} almak istiyor musunuz?`,
  amm_swap_quick_sell_confirmation: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `Yaklaşık ${formattedFiatAmount} karşılığında ${formattedCoinAmount} satmak istiyor musunuz?`,
  // A function, so the elements are built when the label is needed. onPress receives
  // openTradingPolicy itself, which runs on a press and not during rendering. JSX removes the line
  // breaks around the link, so {' '} restores the space before it, and &nbsp; restores the one
  // after it while keeping "okudum" on the same line as the end of the link.
  agree_terms_checkbox_title: () => (
    <VText type="l2">
      Vantorix'in{' '}
      <VText color="primaryA" onPress={openTradingPolicy}>
        P2P Hizmet Şartlarını
      </VText>
      &nbsp;okudum ve kabul ediyorum
    </VText>
  ),
  insufficient_balance: 'Bakiye yetersiz',
  dont_have_enough_balance: ({ coin }: Values<'coin'>) => `Yeterli kullanılabilir ${coin} bakiyeniz yok`,
  // The two values play different parts: totalAmount is what to deposit, with its unit, and coin
  // is what can be bought afterwards.
  explain_deposit_not_enough_blance: ({ coin, totalAmount }: Values<'coin' | 'totalAmount'>) =>
    `${totalAmount} yatırın. Cüzdanınızda yeterli bakiye olunca ${coin} alabilirsiniz.`,
  deposit_coin_title: ({ coin }: Values<'coin'>) => `${coin} yatır`,
  kyc_required_notice: 'Bu işlemi açmak için kimliğinizi doğrulayın.',

  // My trades
  dashboard_escrow_active_trades: 'Süren işlemler',
  dashboard_escrow_disputed_trades: 'İtirazlı işlemler',
  dashboard_escrow_closed_trades: 'İptal edilen işlemler',
  dashboard_escrow_completed_trades: 'Tamamlanan işlemler',
  reference: 'İşlem numarası',
  tradesNotFound: 'Burada henüz işlem yok',
  download_csv_button: 'Bu listeyi e-postayla gönder',
  download_trade_history_notice: 'Listenizi hazırlıyoruz. Birkaç dakika içinde e-postayla alacaksınız.',
  download_trade_history_error: 'Listeniz hazırlanamadı. Lütfen daha sonra tekrar deneyin.',
  time_remaining: 'Kalan süre',
  // The count follows a colon, so one wording fits any number: "Yeni mesaj: 1" and "Yeni mesaj:
  // 12" need no plural form.
  trade_unread_messages: ({ count }: Values<'count'>) => `Yeni mesaj: ${count}`,
  banker_open_trades: ({ count }: Values<'count'>) => `Temsilci olarak açık işlem: ${count}`,
  banker_commission_now: 'Komisyonunuz',
  banker_commission_next: 'İşlemleriniz artınca komisyonunuz',
  value: 'Tutar',
  tradeValue: 'Değer',
  time: 'Zaman',
  tradePrefixBuyer: '(alıyorsunuz)',
  tradePrefixSeller: '(satıyorsunuz)',

  // Followed trades
  follow: 'Takip et',
  unfollow: 'Takibi bırak',
  followed_trades: 'İşlemler',
  // The button is referred to by its key, follow, and its Turkish label is not repeated in the
  // sentence. Renaming that key therefore means changing it here too.
  followed_none: () => (
    <VText>
      Bitmiş bir işlemde <ButtonName of="follow" /> düğmesini seçin, bugün ne kadar edeceğini burada görün.
    </VText>
  ),
  followed_swaps: 'Takaslar',
  followed_bought: ({ value }: Values<'value'>) => `Alınan: ${value}`,
  followed_sold: ({ value }: Values<'value'>) => `Satılan: ${value}`,
  followed_worth_now: 'Şimdiki değeri',
  followed_buys_now: 'Parayla şimdi alınabilecek',
  trade_back_now: 'Şimdi geri çevir',
  follow_trade_success: 'Bu işlemi takip ediyorsunuz.',
  follow_trade_not_success: 'Bu işlem takibe alınamadı. Lütfen tekrar deneyin.',
  unfollow_trade_success: 'Bu işlemi artık takip etmiyorsunuz.',
  unfollow_trade_not_success: 'Olmadı, bu işlemi hâlâ takip ediyorsunuz. Lütfen tekrar deneyin.',

  // Where the money of a trade goes
  trade_where_to_pay: 'Buraya ödeyin',
  trade_where_you_paid: 'Buraya ödediniz',
  trade_where_you_get_paid: 'Ödemenizi buraya alırsınız',
  trade_where_partner_gets_paid: ({ partner }: Values<'partner'>) => `${partner} ödemesini buraya alır`,
  trade_deposit_needs_details: 'Bulabilmemiz için havaleniz hakkında daha fazla bilgi verin',
  trade_faster_next_time: 'Sonraki işleminizi hızlandırın',

  // Chat
  chat_with: 'Sohbet:',
  quick_our_offer: "Vantorix'in ilanı",
  chat_system: 'Sistem',
  chat_auto_reply: '(otomatik yanıt)',
  trade_status: 'İşlem',
  opening: 'sürüyor',
  trade_dispute: 'itirazlı',
  unknown: 'bilinmiyor',
  view_file: 'Dosyayı aç',
  live_chat_enable_placeholder: 'Mesaj yazın',
  live_chat_disable_placeholder: 'Bu sohbet kapalı',
  // Both values are bare character counts: length is the reader's message and most is the limit.
  // With 2100 and 2000 the text states the limit of 2000 first and then the reader's 2100. Both
  // must be counted in the same way, or the advice to shorten would not match the check.
  chat_too_long: ({ length, most }: Values<'length' | 'most'>) =>
    `Bir mesaj en fazla ${most} karakter olabilir. Sizinki ${length} karakter. Kısaltın veya iki parça hâlinde gönderin.`,
  chat_support_team: 'Destek ekibi',
  chat_message_unreadable: 'Bu mesaj gösterilemiyor.',
  chat_unreadable: 'Bu sohbet şu anda gösterilemiyor. İşlem bundan etkilenmez.',
  chat_empty: 'Henüz mesaj yok',
  chat_new_messages: 'Yeni mesajlar',
  chat_earlier_messages: 'Önceki mesajlar',
  today: 'Bugün',
  yesterday: 'Dün',
  chat_sending: 'Gönderiliyor…',
  chat_not_sent: 'Gönderilmedi',
  chat_send_again: 'Tekrar gönder',
  chat_picture: 'Sohbetteki resim',
  chat_open_picture: 'Resmin tamamını gör',
  chat_add_picture: 'Resim ekle',
  chat_another_picture: 'Başka resim seç',
  chat_contact_warning:
    'Bu bir telefon numarası, e-posta adresi veya başka bir sohbet uygulaması mı? Yalnızca burada anlaştığınız konularda yardımcı olabiliriz.',
  chat_no_contact: 'Hayır, başka bir şey',

  // Paying for an offer
  deposit_at_partner: 'İnternetten, ödeme ortağımızla',
  fiat_deposit_select_method: 'Nasıl ödemek istersiniz?',
  fiat_deposit_sum: ({ amount }: Values<'amount'>) => `${amount} yatırıyorsunuz.`,
  no_deposit_methods_available:
    'Şu anda bu tutarı yatırmanın bir yolu yok. Başka bir tutar deneyin veya daha sonra tekrar gelin.',
  no_deposit_methods_available_or_pick_awaiting_fiat_withdrawal:
    'Veya bu tutarı ya da daha azını çeken birine ödeme yapın',
  // The button name is an element inside the sentence, so this cannot be a plain string. The
  // &nbsp; supplies the space that JSX would drop at the line break, and keeps "düğmesine" next to
  // the button name.
  no_deposit_methods_available_suggest_p2p_fiat: () => (
    <VText>
      Şu anda bu tutarı yatırmanın bir yolu yok. Başkalarının size gelmesi için <ButtonName of="escrow_create_offer" />
      &nbsp;düğmesine basın.
    </VText>
  ),
  no_deposit_methods_available_suggest_p2p_fiat_or_pick_awaiting_fiat_withdrawal:
    'Veya bu tutarı ya da daha azını çeken birine ödeme yapın',
  or_pick_awaiting_fiat_withdrawal_to_get_bonus:
    'Veya para çeken birine ödeme yapın. Bazı ödemeler size bonus kazandırır.',
  link_an_account: 'Banka hesabı bağla',
  // A button label that joins whose bank is paid and how much. The ending is on "hesabına", so the
  // bank name can be inserted unchanged.
  deposit_pay_withdrawal: ({ amount, bankName }: Values<'amount' | 'bankName'>) =>
    `${bankName} hesabına ${amount} gönder`,
  deposit_withdrawal_bonus: ({ amount }: Values<'amount'>) => `${amount} bonus alırsınız`,
  deposit_no_withdrawals: 'Şu anda bu tutarı veya daha azını çeken kimse yok.',
  deposit_linked_accounts: 'Bağlı hesaplarınız',
  // The banks are inserted as one piece, so the names must already be joined with their
  // separators. The full stop is added here. With no banks the sentence would end in a bare colon
  // and full stop, so show it when there is at least one.
  deposit_linkable_banks: ({ banks }: Values<'banks'>) => `Hesap bağlayabileceğiniz bankalar: ${banks}.`,

  // Publishing an offer
  offer_offer_created_successfully: 'İlanınız yayında.',
  offer_offer_created_successfully_and_adjusted: 'İlanınız yayında. Tutarını şu anki limitinize göre düşürdük.',
  offer_offer_created_successfully_and_disabled_due_to_aml:
    'İlanınız kaydedildi ama seviyenizin limitine ulaştığınız için kapalı.',
  offer_offer_updated_successfully: 'İlanınız kaydedildi.',
  offer_offer_updated_successfully_and_adjusted: 'İlanınız kaydedildi. Tutarını şu anki limitinize göre düşürdük.',
  offer_offer_updated_successfully_and_disabled_due_to_aml:
    'İlanınız kaydedildi ama seviyenizin limitine ulaştığınız için kapalı.',
  offer_title_sell: ({ coin }: Values<'coin'>) => `${coin} satış ilanı`,
  offer_title_buy: ({ coin }: Values<'coin'>) => `${coin} alış ilanı`,
  offer_total_amount_sell: 'Satacağınız miktar',
  offer_total_amount_buy: 'Alacağınız miktar',
  offer_fee: 'Ücret',
  // An estimate with two conditions, the current price and the whole offer being sold. Dropping
  // either would turn it into a promise, since a price that follows the market can change.
  offer_sells_for: ({ amount }: Values<'amount'>) => `Şu anki fiyatınızla, tamamı satılınca elinize ${amount} geçer.`,
  offer_buys_for: ({ amount }: Values<'amount'>) => `Şu anki fiyatınızla, tamamı alınınca ${amount} ödersiniz.`,
  // The placeholder is spelled COIN in capitals, unlike coin in neighbouring entries. Property
  // names are case sensitive, so passing coin would leave the value undefined.
  offer_maximum_amount: ({ COIN }: Values<'COIN'>) => `En büyük işlem, ${COIN}`,
  offer_largest_below_smallest: 'En büyük tutar en küçükten düşük. Birini değiştirin.',
  offer_total_below_smallest: 'Bu, en küçük işleminizden az. Daha fazla girin veya en küçük işlemi düşürün.',
  // In this group of four, the taker labels describe what the other side pays or receives for one
  // coin, and the maker labels what the reader does. The keys mention btc, but the coin is a
  // parameter. The no-break space keeps the 1 beside the coin's name.
  offer_sell_taker_btc_price: ({ coin }: Values<'coin'>) => `Alıcıların 1\u00a0${coin} için ödediği`,
  offer_buy_taker_btc_price: ({ coin }: Values<'coin'>) => `Satıcıların 1\u00a0${coin} için aldığı`,
  offer_sell_maker_btc_price: ({ coin }: Values<'coin'>) => `1\u00a0${coin} için aldığınız`,
  offer_buy_maker_btc_price: ({ coin }: Values<'coin'>) => `1\u00a0${coin} için ödediğiniz`,
  offer_dollar_rate: 'Bir ABD doları için kurunuz',
  // The rate must be a bare figure, because "ABD doları" is written after it. For BTC and 60.000
  // it reads "1 BTC şu anda 60.000 ABD doları ediyor".
  offer_dollar_rate_help: ({ coin, rate }: Values<'coin' | 'rate'>) =>
    `1\u00a0${coin} şu anda ${rate} ABD doları ediyor. Fiyatınız onunla birlikte değişir.`,
  offer_margin: 'Piyasa fiyatının yüzdesi',
  offer_market_price: ({ price }: Values<'price'>) => `Piyasa fiyatı: ${price}`,
  offer_seen_by_buyers: 'Alıcılar bunu görür',
  offer_seen_by_sellers: 'Satıcılar bunu görür',
  offer_fee_included: 'ücret dahil',
  offer_best_now: 'Şu anki en iyi ilan',
  offers_by_side: 'Yön',
  offers_by_state: 'Durum',
  offer_column_offer: 'İlan',
  offer_column_price: 'Fiyatınız',
  offer_column_limits: 'İşlem başına',
  offer_column_payment: 'Ödeme',
  offer_column_seen: 'Başkaları görür',
  // The count comes first in Turkish although place is the main figure: place 3 of count 40 gives
  // "40 ilan içinde fiyat sıranız: 3". Swapping the two would still read as a sentence, so the
  // mistake would be easy to overlook.
  offer_place: ({ place, count }: Values<'place' | 'count'>) => `${count} ilan içinde fiyat sıranız: ${place}`,
  offer_place_far: 'Birçok ilanın fiyatı daha iyi',
  offer_lacks_consent: ({ bank }: Values<'bank'>) => `${bank} için onayınızı yenileyene kadar bu ilanı kimse göremez`,
  // Turkish writes the percent sign before the number, and it is added here, so percent must be
  // bare: 35 gives "%35 üstünde". It is the distance from the market price, not the ratio to it; a
  // price at 135 percent of the market is passed as 35.
  offer_price_far_above: ({ percent }: Values<'percent'>) =>
    `Bu, piyasa fiyatının %${percent} üstünde. Fazladan bir rakam mı yazdınız?`,
  // Takes the distance below the market as a positive number, since "altında" gives the direction.
  // A price at 10 percent of the market is passed as 90, which fits the question about a missing
  // digit.
  offer_price_far_below: ({ percent }: Values<'percent'>) =>
    `Bu, piyasa fiyatının %${percent} altında. Bir rakam eksik mi?`,
  offer_look_again: 'Yukarıdaki bazı alanlara yeniden bakın.',
  offer_publishing: 'İlanınız yayımlanıyor',
  offer_publishing_description: 'Bu birkaç saniye sürer.',
  offer_none_prepared: 'Henüz yayımlanacak bir ilan yok. Önce bir ilan hazırlayın.',
  offer_step_1_description: 'Coin ve ödeme',
  offer_step_2_description: 'Fiyat ve tutar',
  offer_step_3_description: 'Şartlar',
  offer_unit_price: 'Coin başına fiyat',
  offer_enter_your_price: 'Fiyatınız',
  offer_order_limit: 'En küçük ve en büyük işlem',
  offer_currency: 'Fiyatın para birimi',
  offer_unit_price_explain:
    'Bir coin için aldığınız veya ödediğiniz tutar. Ücret varsa alıcılarda üstüne eklenir, satıcılarda düşülür; bu yüzden başkaları biraz farklı bir fiyat görebilir.',
  offer_payment_time_explain:
    'Alıcıların ödeme yapmak ve ödediklerini bildirmek için bu kadar süresi vardır. Daha uzun sürerse işlem iptal edilir ve coinler satıcıya geri döner.',
  offer_payment_account: 'Ödemeyi aldığınız yer',
  offer_choose_banks: 'Bankaları seçin',
  offer_bank_missing: 'En az bir banka seçin.',
  offer_choose_gift_cards: 'Hediye kartlarını seçin',
  offer_gift_card_missing: 'En az bir hediye kartı seçin.',
  offer_choose_services: 'Hizmetleri seçin',
  offer_service_missing: 'En az bir ödeme hizmeti seçin.',
  offer_payment_account_missing: 'Ödemeyi nereye alacağınızı seçin veya yeni bir hesap ekleyin.',
  offer_payment_account_forget: 'Bu hesap listenizden kaldırılsın mı? İlanlarınızda kalır.',
  offer_payment_account_new: 'Yeni hesap',
  offer_tags: 'Etiketler',
  offer_auto_reply: 'Otomatik mesaj',
  offer_auto_reply_explain: 'Bir işlem açılır açılmaz karşı tarafa gider.',
  // Judge this entry by its text: it tells the reader that their available coin balance is too
  // small, so it suits someone who has to supply the coin, even though the key speaks of buying.
  offer_validate_maximum_quantity_when_buying_coin: ({ coin }: Values<'coin'>) =>
    `Bu kadar kullanılabilir ${coin} bakiyeniz yok. Tutarı düşürün veya daha fazla yatırın.`,
  // The matching message for someone who pays from a money wallet. maxQuantity is the largest coin
  // quantity that wallet can cover, not a sum of money; it is a bare number joined to the coin
  // here. With "TRY", 0,2 and "BTC" the reader learns that the TRY wallet is enough for 0,2 BTC.
  offer_validate_maximum_quantity_when_selling_coin: ({
    coin,
    fiat,
    maxQuantity,
  }: Values<'coin' | 'fiat' | 'maxQuantity'>) =>
    `${fiat} cüzdanınız ${maxQuantity}\u00a0${coin} için yeter. Tutarı düşürün veya daha fazla ${fiat} yatırın.`,
  // The bounds are ratios to the market price, unlike the distances in the two warnings above. No
  // percent sign is added, so min and max must be passed in the form in which they should appear,
  // with min the lower one.
  offer_validate_margin_limit: ({ max, min }: Values<'max' | 'min'>) =>
    `Piyasa fiyatına oranı ${min} ile ${max} arasında olan bir fiyat seçin.`,
  preview: 'Önizleme',
  offer_form_preview_text: 'İlanınızı başkalarının göreceği gibi görün.',
  offer_price_type_fixed: 'Sabit fiyat',
  offer_price_type_dynamic: 'Piyasayı izler',
  offer_max_coin_price: 'Ödeyeceğiniz en yüksek fiyat',
  offer_min_coin_price: 'Kabul edeceğiniz en düşük fiyat',
  offer_reference_exchange: 'Piyasa fiyatının kaynağı',
  offer_minimum_amount: ({ COIN }: Values<'COIN'>) => `En küçük işlem, ${COIN}`,
  offers_explain_min_amount: ({ COIN, amount }: Values<'COIN' | 'amount'>) => `En az ${amount}\u00a0${COIN}`,
  payment_time_limit: 'Ödeme süresi',
  // JSX trims the line breaks next to the brackets, so they close tightly around the bold rate,
  // while the space after the full stop survives because it shares a line with the next element.
  // The exchange name appears twice, each time followed by a noun that carries the ending. The
  // last sentence states that the price moves with that rate, so the text does not suit a fixed
  // price.
  offer_maker_btc_price_explanation: ({ coin, exchange, rate }: Nodes<'coin' | 'exchange' | 'rate'>) => (
    <VText>
      Bu, {exchange} borsasının şu anki kuruyla {coin} fiyatıdır (
      <VText bold color="primary">
        {rate}
      </VText>
      ). <VText color="base-light">{exchange} kuru her değiştiğinde bu fiyat da değişir.</VText>
    </VText>
  ),
  offers_explain_terms:
    'Sizin için neyin önemli olduğunu karşı tarafa yazın, örneğin hangi bankaları kabul ettiğinizi.',
  terms_of_trade_invalid: 'Bu ödeme yöntemi için şartlarınızı yazın.',
  allow_user_level_from: 'Karşı tarafın en düşük seviyesi',
  not_set: 'Her seviye',
  advertisements: 'İlanlar',
  market_buy_price: 'Piyasa alış fiyatı',
  market_sell_price: 'Piyasa satış fiyatı',
  accept_bad_buy_price: 'Piyasa fiyatının üstünde almayı kabul ediyorum',
  accept_bad_sell_price: 'Piyasa fiyatının altında satmayı kabul ediyorum',

  // Payment details
  buy_more_than_missing: 'Bundan fazlasını da alabilirsiniz. Kalanı cüzdanınızda durur.',
  trade_payment_details: 'Ödeme bilgileri',
  vantorix_wallet: 'Vantorix cüzdanı',
  bank_name: 'Banka',
  bank_account_number: 'Hesap numarası',
  bank_account_name: 'Hesap sahibinin adı',
  payment_method: 'Ödeme yöntemi',
  ifsc_code: 'IFSC kodu',
  document_id_number: 'Kimlik numarası',
  phone_number: 'Telefon numarası',
  account_holder_looking: 'Hesabın kime ait olduğu bankaya soruluyor…',
  account_holder_unknown: 'Hesabın kime ait olduğunu öğrenemedik. Numarayı kontrol edin, sonra adı kendiniz girin.',
  linked_account: 'Bağlı banka hesabı',
  linked_accounts_none: 'Şu anda kullanılabilecek bağlı bir banka hesabınız yok.',
  // The example is a parameter so that the caller can show a number in the format it expects,
  // whereas the email hint below has its example written in.
  account_check_phone: ({ example }: Values<'example'>) => `Telefon numarasını eksiksiz girin, örneğin ${example}.`,
  account_check_email: 'Bir e-posta adresi girin, örneğin linh@example.com.',
  trade_check_account_number: 'Bu doğru görünmüyor. Bankanızın uygulamasından kopyalayın.',
  invalid_bank_account_number: 'Bu hesap numarası doğru görünmüyor. Kontrol edip tekrar deneyin.',
  add_new: 'Yeni ekle',
  p2p_banking_notice_info:
    'Bağlı bir banka hesabı seçin; bankası ödemeyi bildirince coinlerinizi sizin yerinize teslim edelim.',
  alipay_email: 'Alipay hesabı',
  alipay_qr_url: 'Alipay QR kodu',
  wechat_qr_url: 'WeChat QR kodu',
  offer_alipay_email: 'Alipay hesabı',
  offer_alipay_email_explain: 'Alipay hesabınızın e-postası veya telefon numarası',
  offer_alipay_qr_url: 'Alipay QR kodu',
  offer_alipay_qr_url_explain: 'Size ödeme yapmak için taranan kodun resmi',
  offer_wechat_qr_url: 'WeChat QR kodu',
  offer_wechat_qr_url_explain: 'Size ödeme yapmak için taranan kodun resmi',
};
