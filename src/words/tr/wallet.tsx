/*
 * Supplies the Turkish wording for the wallet screens: balances, deposits, withdrawals, saved
 * addresses, history, fees and the complaints of amount forms. It is one constant object without
 * state, and its entries do not call one another. Fixed wording is a plain string, while wording
 * with inserts is an arrow function that takes a single object and picks its fields by name. Most
 * of those functions return a string; where the insert is a node, they return JSX wrapped in
 * VText. No entry formats, rounds or converts what it receives, so a caller hands over text that
 * is ready to show.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { VText } from '@/ui/markup';
import type { wallet as english } from '../en/wallet';

/**
 * The type is derived from the English table, which is imported for its type alone, so no English
 * wording is pulled in at run time. Two rules hold for the functions below. Turkish endings change
 * with the sound of a word, so inserts stand where they need no ending, often after a colon or
 * before the noun that takes it. And some entries print a currency after the number while others
 * print the insert bare, so check the template before deciding whether the caller's value should
 * include its unit.
 */
export const wallet: Translated<typeof english> = {
  // Wallets and their actions
  wallets: 'Cüzdanlar',
  dashboard_menu_wallet: 'Cüzdanlar',
  coin_name: 'Para birimi',
  action: 'Seçenek',
  available: 'Kullanılabilir',
  frozen: 'Kilitli',
  detail: 'Ayrıntılar',
  dashboard_swap: 'Takas et',
  supply: 'Borç ver',
  mine_kovra: 'KOVRA kaz',
  rewards: 'Ödüller',
  amount_other_coin: 'Başka bir coin seç',
  view_balance: 'Bakiyenizi görün',
  hide_zero_balances: 'Boşları gizle',
  swap_to: 'Şuna çevir',
  wallet_all_coins: 'Tüm coinler',
  wallet_total: 'Toplam bakiyeniz',
  wallet_own_offers: 'İlanlarım',
  wallet_other_coin: 'Başka bir coin cinsinden göster',
  wallet_show_balances: 'Bakiyeleri göster',
  wallet_hide_balances: 'Bakiyeleri gizle',
  wallet_last_day: 'Son 24 saat:',
  wallet_liability: 'Borcunuz',
  wallet_nothing_yet: 'Burada henüz bir şey yok. Aldığınız veya size gönderilen coinler burada görünür.',
  wallet_buy_first: 'İlk coinlerinizi alın',
  wallet_none_found: 'Eşleşen para birimi yok',
  wallet_not_loaded: 'Bakiyeleriniz yüklenemedi. Bağlantınızı kontrol edip tekrar deneyin.',
  wallet_partly_loaded:
    'Bakiyelerinizin tümü yüklenemedi, bu yüzden toplamı gösteremiyoruz. Bir dakika sonra tekrar deneyin.',
  wallet_prices_missing: 'Bazı güncel fiyatlar eksik, bu yüzden toplamı gösteremiyoruz.',
  // The time comes after a colon because a Turkish time inside the sentence would need an ending
  // that depends on how its last number is spoken. With time "14:30" the first sentence ends in
  // "zaman: 14:30." and stays correct for any other time.
  wallet_not_current: ({ time }: Values<'time'>) =>
    `Bu bakiyelerin alındığı zaman: ${time}. Daha yenileri yüklenemedi.`,
  // The coin goes in front of "adresleri", which carries the ending, so the coin's name is
  // inserted unchanged: BTC gives "Son BTC adresleri".
  recent_coin_addresses: ({ coin }: Values<'coin'>) => `Son ${coin} adresleri`,
  coin_detail_project: 'Projeye git',
  coin_detail_learn_and_earn: 'Öğren ve kazan:',
  // The object ending sits on "cüzdanınızı", not on the currency, so any code fits without change:
  // TRY gives "TRY cüzdanınızı kullanmak için kimliğinizi doğrulayın."
  account_verification_is_required_to_use_fiat: ({ currency }: Values<'currency'>) =>
    `${currency} cüzdanınızı kullanmak için kimliğinizi doğrulayın.`,
  // The insert is a node, so this returns JSX; a template string would turn an element into
  // "[object Object]". The user has to copy the inserted words by hand, which is why they are bold
  // and inside quotation marks. JSX joins the two source lines of text with one space, so the
  // break after "yazdığınız" can move without changing what is shown.
  request_unblock_balance_message: ({ handWrittenContent }: Nodes<'handWrittenContent'>) => (
    <VText>
      Bakiyenizin kilidini açmak için kimliğinizi ve üzerine elle "<VText bold>{handWrittenContent}</VText>" yazdığınız
      bir kâğıdı tutarak selfie çekin.
    </VText>
  ),
  unblock_title: 'Bakiyenizin kilidini açın',
  unblock_selfie_required: 'Selfie ekleyin.',
  unblock_note: 'Bilmemiz gereken başka bir şey var mı? (isteğe bağlı)',
  unblock_send: 'Talebi gönder',
  unblock_sent: 'Talebinizi aldık. Fotoğrafınıza bakıp size e-posta göndereceğiz.',

  // Money of countries
  money_vnd: 'Vietnam dongu',
  money_ngn: 'Nijerya nairası',
  money_zar: 'Güney Afrika randı',
  money_kes: 'Kenya şilini',
  money_ves: 'Venezuela bolivarı',
  money_inr: 'Hindistan rupisi',
  money_idr: 'Endonezya rupisi',
  money_php: 'Filipinler pesosu',
  money_khr: 'Kamboçya rieli',
  money_lak: 'Laos kipi',
  money_thb: 'Tayland bahtı',
  money_gbp: 'İngiliz sterlini',
  money_usd: 'ABD doları',

  // Deposit coins
  deposit_network_notice: 'Coinleri gönderdiğiniz ağı seçin. Başka bir ağdan gönderilen coinler kaybolur.',
  withdrawal_network_notice: 'Alıcı adresin desteklediği bir ağ seçin.',
  deposit_network_question: 'Hangi ağdan gönderiyorsunuz?',
  deposit_same_network: 'Gönderdiğiniz cüzdanda da bu ağı seçin. Başka bir ağdan gönderilen coinler kaybolur.',
  // The coin stands between "bir" and "adresiniz" and takes no ending. The sentence speaks of this
  // network alone, so it does not claim that the user has no address for the coin elsewhere.
  deposit_no_address: ({ coin }: Values<'coin'>) => `Bu ağda henüz bir ${coin} adresiniz yok.`,
  deposit_address_not_loaded: 'Adresiniz yüklenemedi. Biraz sonra tekrar deneyin.',
  // Shown before anything has arrived: it promises that the deposit will appear by itself, so the
  // user may leave the page. The two entries after it cover the later stages, first on its way and
  // then arrived.
  deposit_is_watched: ({ coin }: Values<'coin'>) =>
    `Göndereceğiniz ${coin} için ağı izliyoruz. Cüzdanınızda otomatik olarak görünür, bu sayfayı kapatabilirsiniz.`,
  // Nothing is printed after the amount except the verb, so the value must already contain its
  // coin: "0.5 BTC" gives "0.5 BTC yolda.", while a bare "0.5" would leave the coin out.
  deposit_on_its_way: ({ amount }: Values<'amount'>) => `${amount} yolda. Ağ onaylıyor.`,
  // Final stage of a deposit. As in the entry before it, the amount has to bring its own unit.
  deposit_has_arrived: ({ amount }: Values<'amount'>) => `${amount} cüzdanınıza ulaştı.`,
  your_deposits: 'Yatırdıklarınız',
  coin_address_of: ({ coin }: Values<'coin'>) => `${coin} adresiniz`,
  // Turkish names the network before the coin, the reverse of the parameter list. That is harmless
  // because the fields are matched by name: coin "BTC" and network "Bitcoin" give "Bitcoin
  // ağındaki BTC adresiniz".
  coin_address_on: ({ coin, network }: Values<'coin' | 'network'>) => `${network} ağındaki ${coin} adresiniz`,
  copy_address: 'Adresi kopyala',
  create_address: 'Adres oluştur',
  new_address: 'Yeni adres',
  old_addresses_work: 'Önceki adresleriniz çalışmaya devam eder.',
  scan_address_elsewhere: 'Başka bir cihazdan mı gönderiyorsunuz? Bu kodu orada tarayın.',
  destination_tag_needed:
    'Gönderdiğiniz cüzdanda bu numarayı Tag veya Memo olarak girin. Bu numara olmadan coinleriniz ulaşmaz.',
  // A short label with no unit of its own, so the minimum should arrive as a full amount such as
  // "0.001 BTC", which gives "En az 0.001 BTC".
  network_min_deposit: ({ min }: Values<'min'>) => `En az ${min}`,
  network_fee: ({ fee }: Values<'fee'>) => `Ücret: ${fee}`,
  network_closed: 'Şu anda kullanılamıyor',
  network_of_other_address: 'Adres bu ağda değil',
  your_coin_wallet: ({ coin }: Values<'coin'>) => `${coin} cüzdanınız`,
  // The same node is placed twice, once for the least amount to deposit and once for the warning
  // that anything below it is neither credited nor returned. The &nbsp; after each bold part keeps
  // the amount on one line with the word that follows. It also survives JSX trimming, whereas an
  // ordinary space next to a source line break would be dropped.
  deposit_min: ({ min }: Nodes<'min'>) => (
    <VText>
      En az <VText bold>{min}</VText>&nbsp;yatırın. <VText bold>{min}</VText>&nbsp;altında yatırılan tutar hesabınıza
      geçmez ve iade edilmez.
    </VText>
  ),
  cancel_withdrawal: 'Çekimi iptal et',
  cancel_withdrawal_question: 'Bu çekim iptal edilsin mi?',
  cancel_withdrawal_result: 'Henüz gönderilmemiş olan cüzdanınızda kalır ve yeniden kullanılabilir.',
  cancel_withdrawal_confirm: 'İptal et',
  cancel_withdrawal_keep: 'Sürdür',
  no_deposits: 'Henüz yatırılan bir şey yok',
  to: 'Aldığınız',
  created_at: 'Tarih',

  // Withdraw coins
  withdraw_to_address: 'Bir adrese',
  withdraw_to_address_description: 'Başka yerdeki cüzdanınıza veya başka birinin cüzdanına',
  withdraw_to_user: 'Bir Vantorix kullanıcısına',
  withdraw_to_user_description: 'Kullanıcı adıyla, anında ve ücretsiz',
  // The bare currency or coin followed by the verb reads as a title, and an indefinite object
  // needs no ending in Turkish. BTC gives "BTC çek".
  withdraw_coin_title: ({ coin }: Values<'coin'>) => `${coin} çek`,
  address: 'Adres',
  destination_tag: 'Memo/Tag',
  fee: 'Ücret',
  fees_free: 'ücretsiz',
  // The field is spelled in capitals, and names are case-sensitive, so a caller passing "coin"
  // would not fill it. The value is printed as given; nothing here turns it into capitals.
  withdrawal_fee: ({ COIN }: Values<'COIN'>) => `Çekme ücreti (${COIN})`,
  button_submit: 'Devam et',
  network_auto_match_notice: 'Bu adresin ağını bulduk.',
  network_manual_match_required: 'Bu adresin ağını seçin. Emin değilseniz alıcıya sorun.',
  network_restricted_messsage: 'Bu ağ şu anda kullanılamıyor. Başka bir ağ seçin veya daha sonra tekrar deneyin.',
  network_congestion_exclamation: 'Bu ağ yoğun',
  network_congestion_warning: 'Coinlerinizin ulaşması birkaç saat sürebilir.',
  i_got_it: 'Anladım',
  withdrawal_you_receive: 'Alıcıya ulaşan',
  withdraw_to: 'Nereye',
  receiver_name: 'Alıcı',
  receiver_name_not_found: 'Bu adreste kimse bulunamadı. Kontrol edip tekrar deneyin.',
  donate_message_title: 'Mesaj',
  donate_phone_number_warning: 'Telefon numarasını kontrol edin. Numara kiminse coinleri o alabilir.',
  do_not_withdraw_to_crowdfund_or_ico:
    'Coinleri doğrudan bir kitle fonlama kampanyasına veya token satışına göndermeyin. Tokenlerini alamazsınız.',
  dashboard_wallets_coin_withdraw_confirm_yes: 'Onayla',
  withdrawal_what_follows: 'Bundan sonra sizden bir kod isteyebiliriz. İstemezsek coinler hemen gönderilir.',
  disclaimer: 'Lütfen dikkat',
  derivative_disclaimer_body:
    'Coinleri dışarıdaki bir türev borsasına gönderiyorsunuz. Yatırdığınızın tamamını kaybedebilirsiniz ve Vantorix onu sizin için geri alamaz.',
  derivatives_disclaimer_read_and_agreed: 'Bunu okudum ve riski kabul ediyorum',
  give_coin_gift_req_success: 'Hediyeniz gönderildi.',
  lucky_gift_not_confirmed_warning: 'Bu hediyeyi henüz onaylamadınız',
  withdraw_to_any_address: 'Herhangi bir adres',
  withdraw_to_derivatives: 'Türev borsası',
  withdraw_lucky_money: 'Hediye',
  withdraw_voucher: 'Kupon',
  withdraw_voucher_description: 'Size e-postayla bir kod göndeririz. Kodu kim girerse coinleri o alır.',
  withdrawal_address_paste: 'Adresi yapıştırın veya tarayın',
  withdrawal_network_missing: 'Ağı seçin.',
  withdrawal_saved_address_missing: 'Kayıtlı adreslerinizden birini seçin.',
  // The coin is inserted without an ending, as the object of "gönderemiyoruz". The wording ties
  // the problem to this coin with this address, so the same address may still suit another coin.
  withdrawal_address_wrong: ({ coin }: Values<'coin'>) =>
    `Bu adrese ${coin} gönderemiyoruz. Adresin eksiksiz olduğunu kontrol edin veya başka bir adres kullanın.`,
  withdrawal_address_not_as_pasted: 'Bu, yapıştırdığınız adres değil. Yapıştırdığınız adres:',
  withdrawal_address_restore: 'Bunu kullan',
  withdrawal_other_address: 'Başka adres',
  withdrawal_save_address: 'Bu adresi kaydet',
  withdrawal_amount_too_large: ({ most, currency }: Values<'most' | 'currency'>) =>
    `En fazla ${most}\u00a0${currency} gönderebilirsiniz.`,
  // For the case where the most that can be sent is under the least allowed, so no amount would
  // pass and both figures are shown. The units differ in handling: currency is added after most,
  // but minimum is printed alone and must contain its own. For example, most "0.001", currency
  // "BTC" and minimum "0.002 BTC".
  withdrawal_most_below_minimum: ({ most, currency, minimum }: Values<'most' | 'currency' | 'minimum'>) =>
    `En fazla ${most}\u00a0${currency} gönderebilirsiniz. Çekebileceğiniz en düşük tutar ${minimum}.`,
  // The insert is what remains of the 24-hour allowance, not the whole limit. It is followed by
  // "değerinde coin", meaning coins worth that much, so it should be a value with its currency,
  // such as "100 USD", and not a count of coins.
  withdrawal_over_daily_limit: ({ left }: Values<'left'>) =>
    `Her 24 saat için bir limit var. Şu anda en fazla ${left} değerinde coin daha gönderebilirsiniz.`,
  withdrawal_least: ({ minimum }: Values<'minimum'>) => `Çekebileceğiniz en düşük tutar ${minimum}.`,
  withdrawal_needs_phone_number: 'Coin göndermek için gerekir. Bir dakika sürer.',
  withdrawal_left_today: '24 saatlik limitinizden kalan',
  receiver_is_you: 'Bu sizsiniz. Başka birini girin.',
  withdrawal_arrives: 'Ulaşma süresi',
  // The moment comes last, after "şu zamana kadar" and a colon, so that a date or time needs no
  // ending. The stop covers both withdrawing and sending, and the first sentence gives the cause
  // without saying which setting changed.
  money_stopped: ({ time }: Values<'time'>) =>
    `Hesabınızı koruyan bir şey değişti. Güvenliğiniz için şu zamana kadar hiçbir şey çekemez ve gönderemezsiniz: ${time}.`,
  withdrawal_checked_again: 'Gönderilmeden önce her şeyi bir kez daha kontrol edebilirsiniz.',
  withdrawal_limits: 'Limitler',
  withdrawal_limits_text: 'Bir adrese en az bu kadar göndermeniz gerekir. Kullanıcılara göndermede alt sınır yok.',
  destination_tag_wrong: 'Böyle bir Tag olamaz. En fazla 4294967295 olan bir sayıdır.',
  withdrawal_without_tag:
    'Memo/Tag girilmedi. Adresle birlikte size bir tane verildiyse geri dönüp girin, yoksa coinleriniz kaybolabilir.',
  scan_address: 'QR kodu tara',
  scan_address_guide: 'Kameranızı adresin QR koduna tutun.',
  // The name opens the sentence as its subject, the one position where a Turkish noun takes no
  // ending, so any username can be inserted as it is.
  receiver_found: ({ username }: Values<'username'>) => `${username} bir Vantorix kullanıcısı.`,
  receiver_username_unknown: 'Bu kullanıcı adı kimseye ait değil. Alıcıya sorup kontrol edin.',
  receiver_username_wrong: 'Alıcının kullanıcı adını girin.',
  receiver_phone_number_wrong: 'Telefon numarasını eksiksiz girin.',
  receiver_username_or_email: 'Kullanıcı adı veya e-posta',
  receiver_username_or_email_wrong: 'Alıcının kullanıcı adını veya e-postasını girin.',

  // Coins that were sent
  sent_coin_unconfirmed_note:
    'Siz onaylayana kadar cüzdanınızdan hiçbir şey çıkmaz. 30 dakika içinde onaylamazsanız iptal edilir.',
  sent_coin_signing: 'Gönderiliyor',
  sent_coin_signing_note: 'Coinlerinizi ağa iletiyoruz.',
  sent_coin_on_its_way: 'Yolda',
  sent_coin_on_its_way_note: 'Ağ onaylıyor. Bu sayfayı kapatabilirsiniz.',
  sent_coin_arrived: 'Gönderildi',
  sent_coin_back_note: 'Coinler cüzdanınıza geri döndü.',
  sent_gift_waits: 'Alınmayı bekliyor',
  sent_gift_waits_note: 'Gönderildikten sonra bir hafta içinde kimse almazsa coinler size geri döner.',
  sent_gift_claimed: 'Alındı',
  sent_gift_unclaimed: 'Alınmadı',
  sent_coin_total: 'Cüzdanınızdan çıkan',
  sent_coin_hash: 'Ağdaki kaydı',

  // Saved addresses
  manage_saved_addresses: 'Kayıtlı adresleri yönet',
  create_saved_address: 'Adresi kaydet',
  create_saved_address_successfully: 'Adres kaydedildi.',
  // This field is called address_name, while the question asked before deleting takes name. The
  // two are not interchangeable, although both hold what the user called the address.
  delete_saved_address_successfully: ({ address_name }: Values<'address_name'>) => `${address_name} silindi.`,
  saved_addresses_none: 'Bu coin için henüz adres kaydetmediniz.',
  saved_address_code: 'Adresi kaydetmek için doğrulama uygulamanızdaki kodu girin',
  saved_address_wrong_code: 'Kod doğru değildi, bu yüzden adres kaydedilmedi.',
  saved_address_failed:
    'Adres kaydedilemedi. Bu, gönderdiğiniz coinleri etkilemez. Kontrol etmek için Ayarlar > Kayıtlı adresler bölümüne gidin.',
  saved_address_coin: 'Coin',
  saved_address_choose_coin: 'Bir coin seçin',
  saved_address_name: 'Ad',
  saved_address_name_example: 'Örneğin, Diğer cüzdanım',
  saved_address_tag_info:
    'Adresle birlikte size Tag veya Memo verildi mi? Buraya girin, yoksa coinleriniz kaybolabilir.',
  saved_address_delete: 'Bu adres silinsin mi?',
  // Explains the effect of deleting: the entry leaves the list, but coins already on their way
  // still arrive, so removing an address does not cancel a transfer.
  saved_address_delete_text: ({ name }: Values<'name'>) =>
    `${name} artık listenizde olmayacak. Yoldaki coinler yine de ulaşır.`,
  saved_address_every_coin: 'Her coin',
  universal_address_title: 'Ağındaki her coin için tek adres',
  universal_address_content:
    'Bu adresi, ağındaki her coinde bulursunuz. Bir coin göndermeden önce orada alınabildiğinden emin olun.',
  withdrawal_whitelist: 'Yalnızca kayıtlı adreslere çek',
  withdrawal_whitelist_on:
    'Bunu açınca coinleri yalnızca kayıtlı adreslerinize çekebilirsiniz ve hediye gönderemezsiniz.',
  withdrawal_whitelist_off: 'Bunu kapatınca coinleriniz herhangi bir adrese gidebilir.',
  withdrawal_whitelist_reason: 'Bu açıkken hesabınıza giren biri bile coinlerinizi kendi adresine gönderemez.',
  withdrawal_whitelist_more: 'Ne değişir?',
  withdrawal_whitelist_setting_notice_title: 'Bu açıkken:',
  withdrawal_whitelist_setting_notice_message_1: 'Coinleri yalnızca kayıtlı adreslerinize çekebilirsiniz.',
  withdrawal_whitelist_setting_notice_message_2:
    'Yeni bir adres kaydettikten sonra 24 saat boyunca para veya coin çekemez ve gönderemezsiniz.',

  // History
  coin_wallet_deposit: 'Yatırılanlar',
  coin_wallet_withdrawal: 'Çekilenler',
  coin_withdrawal: 'Çekilenler',
  coin_gift: 'Hediyeler',
  changes: 'Hareketler',
  latest_deposits_and_withdrawals: 'Giriş ve çıkış',
  no_changes: 'Henüz hareket yok',
  // The insert is a node inside running text, hence VText and not a string. The comma and spaces
  // around it are on the same source line, so JSX keeps them: a node showing "CSV" reads "Tümü,
  // CSV olarak".
  download_all_withdrawals: ({ downloadType }: Nodes<'downloadType'>) => <VText>Tümü, {downloadType} olarak</VText>,
  // Counterpart of the entry above, limited to completed withdrawals. The line breaks just inside
  // the parentheses and around VText add no spaces to the result.
  download_completed_withdrawals: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>Yalnızca tamamlananlar, {downloadType} olarak</VText>
  ),
  withdrawal_completion_time: 'Toplam süre:',
  withdrawal_processing_time: 'Şu ana kadar geçen süre:',
  no_coin_withdrawals: 'Henüz çekim yok',
  no_coin_gifts: 'Henüz hediye yok',
  // Written as a label with a colon because "sent to" would put a direction ending on the
  // receiver, and that ending varies with the name or address inserted.
  history_sent_to: ({ receiver }: Values<'receiver'>) => `Alıcı: ${receiver}`,
  history_file_requested: 'Dosyayı e-postanıza gönderiyoruz.',
  history_change_account: 'Hesabı değiştir',
  fiat_deposit_ownership_proof_dialog_title: 'Bu hesabın size ait olduğunu kanıtlayın',
  fiat_deposit_ownership_proof_instruction:
    'Bankacılık uygulamanızın, adınızı ve bu ödemeyi gösteren kısa bir videosunu çekin.',
  add_ownership_proof_success_notice:
    'Videonuzu aldık, kontrol ediyoruz. Bundan sonrasını para yatırma sayfanızda görürsünüz.',
  transaction_trade_operation: 'P2P işlem',
  transaction_fiat_withdrawal_operation: 'Para çekme',
  transaction_deposit_fiat_operation: 'Cüzdanınıza giren',
  transaction_coin_withdrawal_operation: 'Coin çekme',
  transaction_coin_deposit_operation: 'Coin yatırma',
  transaction_coin_gift_operation: 'Coin hediyesi',
  transaction_amm_order_operation: 'Takas',
  transaction_instant_order_operation: 'Takas',
  transaction_limit_order_operation: 'Kendi fiyatınızdan takas',
  transaction_add_liquidity_operation: 'Havuza eklendi',
  transaction_remove_liquidity_operation: 'Havuzdan çekildi',
  transaction_lending_supply_operation: 'Kredi havuzuna verildi',
  transaction_lending_borrow_operation: 'Havuzdan borç alındı',
  transaction_lending_withdraw_operation: 'Kredi havuzundan çekildi',
  transaction_lending_repay_operation: 'Borç ödemesi',
  transaction_open_investment_operation: 'Yatırım açıldı',
  transaction_close_investment_operation: 'Yatırım kapandı',
  transaction_earn_deposit_operation: 'Fona giriş',
  transaction_earn_withdrawal_operation: 'Fondan çıkış',
  transaction_came_back: 'Cüzdanınıza dönen',
  transaction_fixed_loan_operation: 'Kredi',
  transaction_fixed_loan_collateral_operation: 'Kredi teminatı',
  transaction_fixed_loan_repayment_operation: 'Kredi geri ödemesi',
  transaction_fixed_loan_liquidation_operation: 'Teminat satıldı',
  transaction_agency_bonus_operation: 'Temsilci bonusu',
  transaction_cashback_operation: 'Para iadesi ödülü',
  transaction_nft_purchase_operation: 'NFT alımı',
  transaction_mining_operation: 'Kazılan KOVRA',
  transaction_mission_operation: 'Görev',
  transaction_referral_reward_operation: 'Davet ödülü',
  transaction_lae_course_operation: 'Kurs ödülü',
  transaction_lae_credit_operation: 'Takas edilen puanlar',
  received_charge: 'Ödeme alındı',
  paid_charge: 'Ödeme gönderildi',

  // Fees
  fees_of_trade: 'İşlem ücreti',
  fees_in_price: 'Gördüğünüz fiyatlara zaten dahildir.',
  fees_swap_at_market_price: 'Piyasa fiyatından takas',
  fees_swap_at_own_price: 'Kendi fiyatınızdan takas',
  fees_swap_note: 'Takası onaylamadan önce ücreti görürsünüz.',
  fees_minimum: 'En az',
  fees_none: 'Ücretsiz',
  deposit_or_withdraw_coin: 'Coin yatırma veya çekme',
  deposit_or_withdraw_fiat: 'Yatırma veya çekme –',
  deposit_fee_each_coin: 'Yatırma ücretleri',
  withdrawal_fee_each_coin: 'Çekme ücretleri',
  withdraw_fee: 'Çekme ücreti',
  withdrawal_fee_varies_by_blockchain_networks_status: 'Ücretler her ağın yoğunluğuna göre değişir.',
  // The fee mentioned is the bank's own, so the wording says it may be charged and gives no
  // figure. The currency stands before "gönderimi", which takes the ending.
  deposit_fee_note: ({ fiat }: Values<'fiat'>) => `Bankanız ${fiat} gönderimi için kendi ücretini alabilir.`,

  // The wallet for a country's money
  deposit_fiat_title: ({ currency }: Values<'currency'>) => `${currency} yatır`,
  withdraw_fiat_title: ({ currency }: Values<'currency'>) => `${currency} çek`,
  // The country is moved to the end after a colon, since "in" a country is an ending that differs
  // from name to name. With currency "NGN" and country "Kenya" it reads "NGN cüzdanı henüz şu
  // ülkede kullanılamıyor: Kenya."
  fiat_account_unsupported: ({ country, currency }: Values<'country' | 'currency'>) =>
    `${currency} cüzdanı henüz şu ülkede kullanılamıyor: ${country}.`,
  // Speaks of a temporary state and asks the user to try later, unlike the entry above, where the
  // country is the obstacle.
  fiat_account_cant_open: ({ currency }: Values<'currency'>) =>
    `Şu anda ${currency} yatıramazsınız. Daha sonra tekrar deneyin.`,
  link_account_unsuccessfully: 'Banka hesabınız bağlanamadı. Lütfen tekrar deneyin.',
  link_account_declined: 'Bu banka hesabı bağlanmadı. Bunu istediğiniz zaman yapabilirsiniz.',
  you_can_buy_currency_now: ({ currency }: Values<'currency'>) => `Artık ${currency} alabilirsiniz.`,
  you_can_sell_currency_now: ({ currency }: Values<'currency'>) => `Artık ${currency} satabilirsiniz.`,
  go_to_buy_and_sell: 'Pazara git',
  express_continue: 'Alıma devam et',
  // What a form with an amount says
  amount_exceeds_balance: ({ balance, currency }: Values<'balance' | 'currency'>) =>
    `Kullanılabilir bakiyeniz ${balance}\u00a0${currency}. En fazla bu tutarı girin.`,
  // For an empty available balance, so no figure is shown. The word "kullanılabilir" matters:
  // coins may still be present but locked.
  amount_none_in_wallet: ({ currency }: Values<'currency'>) => `Kullanılabilir ${currency} bakiyeniz yok.`,
  // Here the whole balance is under the least withdrawal, so a smaller or larger entry would not
  // help. Neither figure gets a unit from the template; pass both complete, such as "3 USD" and "5
  // USD".
  amount_balance_below_minimum: ({ balance, minimum }: Values<'balance' | 'minimum'>) =>
    `Kullanılabilir bakiyeniz ${balance}. Çekebileceğiniz en düşük tutar ${minimum}.`,
  // The limit itself is accepted: "en az" means at least, so with a minimum of 10 an entry of 10
  // is enough.
  amount_greater_equal_minimum_amount: ({ minimum }: Values<'minimum'>) => `En az ${minimum} girin.`,
  // The limit itself is not accepted: "üzerinde" means above, so with a minimum of 10 an entry of
  // 10 still fails. Choose between this entry and the one before it by whether the form's check
  // includes the limit.
  amount_greater_than_minimum_amount: ({ minimum }: Values<'minimum'>) => `${minimum} üzerinde bir tutar girin.`,
  // The upper limit is included, as "en fazla" means at most: with a maximum of 100, an entry of
  // 100 passes.
  amount_lower_equal_maximum_amount: ({ maximum }: Values<'maximum'>) => `En fazla ${maximum} girin.`,
  // Used when the limit is on what the amount is worth, not on the amount typed. One currency is
  // printed after both figures, so both must be expressed in it. With minimum "5", currentValue
  // "3" and currency "USD" the user is asked for at least 5 USD and told that the entry is worth 3
  // USD.
  amount_value_greater_equal_min_currency_amount: ({
    currency,
    currentValue,
    minimum,
  }: Values<'currency' | 'currentValue' | 'minimum'>) =>
    `En az ${minimum}\u00a0${currency} değerinde bir tutar girin. Girdiğinizin değeri ${currentValue}\u00a0${currency}.`,
  // Takes the same three fields as the entry above, but opens with "Takas için", so it suits a
  // swap and would mislead on a withdrawal or deposit form.
  amount_value_greater_than_min_currency_amount: ({
    currency,
    currentValue,
    minimum,
  }: Values<'currency' | 'currentValue' | 'minimum'>) =>
    `Takas için en az ${minimum}\u00a0${currency} değerinde bir tutar girin. Girdiğinizin değeri ${currentValue}\u00a0${currency}.`,
  // The upper side of the value checks, with maximum in place of minimum. The limit is included,
  // and the current value follows so the user can see how far over it is: maximum "100" against
  // currentValue "120", both in the one currency.
  amount_value_less_equal_max_currency_amount: ({
    currency,
    currentValue,
    maximum,
  }: Values<'currency' | 'currentValue' | 'maximum'>) =>
    `En fazla ${maximum}\u00a0${currency} değerinde bir tutar girin. Girdiğinizin değeri ${currentValue}\u00a0${currency}.`,
  // Judges the total and requires it to be above the limit, so an equal total does not pass. There
  // is no currency field; both values must come formatted with their unit, for example "10 USD"
  // and "8 USD".
  total_amount_value_greater_than_min_currency_amount: ({
    formatted_current_value,
    formatted_minimum_value,
  }: Values<'formatted_current_value' | 'formatted_minimum_value'>) =>
    `Toplam, ${formatted_minimum_value} üzerinde olmalı. Şu anda ${formatted_current_value}.`,
  // Besides stating the shortage, this tells the user to swap another coin for the missing one,
  // which is why the currency appears twice. Use the shorter entry after it where that advice does
  // not fit.
  insufficient_balance_to_perform_action: ({ currency }: Values<'currency'>) =>
    `Yeterli kullanılabilir ${currency} bakiyeniz yok. Önce başka bir coini takas edip ${currency} alın.`,
  // Same first sentence as the entry above without the advice to swap.
  insufficient_coin_balance: ({ currency }: Values<'currency'>) => `Yeterli kullanılabilir ${currency} bakiyeniz yok.`,
  // Serves as a field label. The coin precedes "miktarı", which takes the ending, so BTC gives
  // "BTC miktarı".
  amount_of_coin: ({ coinName }: Values<'coinName'>) => `${coinName} miktarı`,

  input_invalid_format: 'Bu doğru görünmüyor. Kontrol edip tekrar deneyin.',
};
