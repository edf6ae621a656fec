/*
 * Builds the Turkish table for the whole page of a trade: status names, time limits, warnings,
 * disputes, addresses, proofs and ratings. It starts from the entries of p2pTradeNow and adds its
 * own, so one object holds both the sentences and the button labels they refer to by key. Entries
 * that return a string take Values, and entries here that return markup and take parameters use
 * Nodes, so that these can be elements too. Links and the site's name come from helper functions
 * that run when an entry is called.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ButtonName, ExternalLink, Li, Ol, Ul, VText } from '@/ui/markup';
import { helpArticle, siteName } from '@/ui/markup/addresses';
import type { p2pTradeRoom as english } from '../en/p2pTradeRoom';
import { p2pTradeNow } from './p2pTradeNow';

/**
 * The spread comes first, so a key written again below would replace the one from p2pTradeNow. The
 * copy is made once, when the module loads, which is why that table is imported as a value and the
 * English one only as a type.
 */
export const p2pTradeRoom: Translated<typeof english> = {
  ...p2pTradeNow,

  // Where a trade stands
  trade_initialize: 'Başlangıç',
  trade_seller_deposit: 'Coinler kilitli',
  trade_wait_for_buyer: 'Alıcı kabul eder',
  trade_seller_wait_for_payment: 'Alıcı öder',
  trade_seller_fiat_token_wait_for_payment: 'Ödemenizi alırsınız',
  // COIN and coin are two different parameters, since names are case-sensitive. An entry that asks
  // for COIN gets undefined in its text if only coin is passed.
  trade_seller_release: ({ COIN }: Values<'COIN'>) => `${COIN} teslimi`,
  status_aborted: 'Başlamadı',
  status_processing: 'Sürüyor',
  trade_status_stopped: 'Durduruldu',
  status_delivered: 'Ulaştı',
  statusAwaiting: 'Coinler bekleniyor',
  statusAwaitingFiat: 'Yatırılacak para bekleniyor',
  statusUnpaid: 'Ödeme bekleniyor',
  statusPaid: 'Ödendiği bildirildi',
  statusReleased: 'Tamamlandı',
  processing: 'Ödeme kontrol ediliyor',
  money_transfer: 'Parayı gönderin',
  buyer_notices_payment: 'Alıcı ödediğini söylüyor',
  trade_decided_by_support: 'Destek ekibimiz karar verdi',
  the_buyer_canceled: 'Alıcı iptal etti',
  trade_canceled_automatically: 'Otomatik iptal edildi',
  trade_cancelled_title: 'Bu işlem sona erdi',
  trade_cancelled_automatically_title: 'Süre doldu, bu işlem iptal edildi',
  invalid_recipient: 'alıcının hesabı yok',
  trade_disputed_title: 'İtiraz inceleniyor',
  trade_seller_unpaid: 'Ödeme bekleniyor',
  trade_seller_unpaid_fiat_token: 'Alıcının size ödeme yapması bekleniyor',
  fiat_deposit_step_complete_title: 'Tamamlandı',
  // The four titles without an amount differ only in the verb: a fiat token is deposited or
  // withdrawn ("yatırdınız", "çektiniz"), a coin is bought or sold ("aldınız", "sattınız").
  trade_deposit_fiat_token_released_title: ({ coin }: Values<'coin'>) => `${coin} yatırdınız`,
  trade_buy_coin_released_title: ({ coin }: Values<'coin'>) => `${coin} aldınız`,
  trade_sell_fiat_token_released_title: ({ coin }: Values<'coin'>) => `${coin} çektiniz`,
  trade_sell_coin_released_title: ({ coin }: Values<'coin'>) => `${coin} sattınız`,
  trade_deposited_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `${amount}\u00a0${coin} yatırdınız`,
  trade_bought_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `${amount}\u00a0${coin} aldınız`,
  trade_withdrawn_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `${amount}\u00a0${coin} çektiniz`,
  trade_sold_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `${amount}\u00a0${coin} sattınız`,
  transaction_successful: 'Tamamlandı',
  transaction_failed: 'İptal edildi',
  transaction_processing: 'Sürüyor',
  pickingBuyerStatusUnpaid: 'İşlemi kabul edin',
  pickingBuyerStatusPicked: 'Parayı gönderin',
  pickingBuyerStatusUnpicked: 'İşlemi kabul etmediniz',
  pickingSellerStatusUnpaid: 'Alıcının kabul etmesi bekleniyor',
  pickingSellerStatusPicked: 'Alıcı ödüyor',
  pickingSellerStatusUnpicked: 'Alıcı işlemi kabul etmedi',

  // What has to happen now, and how long there is
  trade_time_left: 'Ödemek için kalan süre',
  time_left_to_transfer: 'Parayı göndermek için kalan süre',
  time_left_to_pick: 'Kabul etmek için kalan süre',
  trade_receiving_time_left: 'Alıcının ödemesi için kalan süre',
  trade_receiving_time_left_fiat_token: 'Alıcının size ödemesi için kalan süre',
  trade_confirm_in_time: 'Ödemeyi kontrol etmek için kalan süre',
  trade_deposit_seller_message: 'Coinlerinizi yatırmak için kalan süre',
  // Only "kalan süre" is bold, so the phrase has its own VText inside the sentence. The element
  // starts on the same line as the words before it, which keeps the space between them.
  trade_waiting_seller_confirmation_payment: () => (
    <VText>
      Satıcının ödemenizi onaylaması için <VText bold>kalan süre</VText>
    </VText>
  ),
  trade_disputed_buyer_title_message: 'Destek ekibimiz bu işlemi inceliyor.',
  trade_disputed_seller_title_message: 'Destek ekibimiz bu işlemi inceliyor.',
  trade_disputed_buyer_warning:
    'Ödeme yaptıysanız dekontunuzun resmini şimdi sohbetten gönderin. Dekont olmazsa coinler satıcıya geri dönebilir. Bu sohbetin dışında hiçbir şey için anlaşmayın.',
  trade_disputed_only_here: 'Bu sohbetin dışında hiçbir şey için anlaşmayın.',
  // Tells the buyer that the coins stay locked although the seller can't act, so the pause doesn't
  // look like a loss.
  trade_seller_banned: ({ seller }: Values<'seller'>) =>
    `${seller} şu anda işlem yapamıyor, bu yüzden destek ekibimiz bu işlemi kontrol ediyor. Coinler kilitli kalır.`,
  // Without the {' '} the bold words would stick to "gelmez", because JSX drops the space before a
  // line break. The full stop follows the closing tag directly, so it stays against the last word
  // and outside the bold part.
  trade_seller_wait_for_buyer_to_deposit_fiat: ({ CURRENCY, coin }: Nodes<'CURRENCY' | 'coin'>) => (
    <VText>
      Alıcı, {coin} karşılığında {CURRENCY} yatırıyor. Para gelir gelmez{' '}
      <VText bold>ödemenizi otomatik olarak alırsınız</VText>. Bir şey yapmanız gerekmez.
    </VText>
  ),
  // The amount alone is bold, and &nbsp; ties the coin to it. The trade starts only when the
  // network confirms the deposit, not when the seller sends it, so the last sentence names that
  // moment.
  trade_deposit: ({ buyer_username, coin, coin_amount }: Nodes<'buyer_username' | 'coin' | 'coin_amount'>) => (
    <VText>
      Aşağıdaki adrese <VText bold>{coin_amount}</VText>&nbsp;{coin} gönderin, işlem için biz tutalım. Ağ yatırdığınız
      tutarı onaylar onaylamaz <VText bold>{buyer_username}</VText>&nbsp;ile işleminiz başlar.
    </VText>
  ),
  // Takes the same three values as trade_deposit and ends with the same sentence. Only the opening
  // differs: it gives starting the trade as the reason to send, where the other says that the
  // coins will be held.
  trade_deposit_time_left: ({
    buyer_username,
    coin,
    coin_amount,
  }: Nodes<'buyer_username' | 'coin' | 'coin_amount'>) => (
    <VText>
      İşlemi başlatabilmemiz için aşağıdaki adrese <VText bold>{coin_amount}</VText>&nbsp;{coin} gönderin. Ağ
      yatırdığınız tutarı onaylar onaylamaz <VText bold>{buyer_username}</VText>&nbsp;ile işleminiz başlar.
    </VText>
  ),
  // CURRENCY is used twice, for what to deposit and for the wallet that receives late money. Late
  // money cancels the trade but isn't lost, and the sentence has to keep both halves.
  trade_please_deposit: ({ CURRENCY }: Values<'CURRENCY'>) =>
    `${CURRENCY} tutarını aşağıda gösterildiği gibi yatırın. Para geç gelirse işlem iptal edilir ve para ${CURRENCY} cüzdanınıza geçer.`,
  // payment_window is a bare number of minutes, because the word "dakika" is in the sentence: 15
  // gives "15 dakikanız var". Paying and pressing the button must both happen within it. The
  // second sentence says what follows when only the payment was made: the coin returns to the
  // seller while the money is gone.
  mark_as_paid_on_time: ({ coin, payment_window }: Nodes<'coin' | 'payment_window'>) => (
    <VText>
      {payment_window} dakikanız var: Bu sürede satıcıya ödeme yapın ve <ButtonName of="trade_mark_as_paid" />
      &nbsp;düğmesine basın. Ödeme yapar ama <ButtonName of="trade_mark_as_paid" />
      &nbsp;düğmesine {payment_window} dakika içinde basmazsanız {coin} satıcıya geri döner ve paranızı
      kaybedebilirsiniz.
    </VText>
  ),
  // A line that starts with &nbsp; keeps its gap after the button name, where an ordinary space at
  // the start of a line would be dropped. The condition comes before the effect: press only when
  // the money has arrived, since the release is final.
  release_when_get_paid: ({ coin }: Nodes<'coin'>) => (
    <VText>
      <ButtonName of="trade_release" />
      &nbsp;düğmesine yalnızca para hesabınıza geçtikten sonra basın. Bu düğme {coin} tutarını alıcıya teslim eder ve
      bunun geri dönüşü yok.
    </VText>
  ),
  // Three steps in a fixed order: the full amount, the receipt, then the button. The label of
  // upload_proof is the noun "Ödeme dekontu", so the verb "ekleyin" stands outside the button name
  // and would be missing if the label were used alone.
  trade_unpaid_buyer_warning: () => (
    <VText>
      Önce tutarın tamamını gönderin. Sonra işlemin süresi içinde tamamlanması için <ButtonName of="upload_proof" />
      &nbsp;ekleyin ve <ButtonName of="trade_mark_as_paid" />
      &nbsp;düğmesine basın.
    </VText>
  ),
  // This entry and the next split the last two steps of trade_unpaid_buyer_warning into separate
  // sentences. "Ardından" at the start of the next one relies on this one being read first.
  trade_unpaid_buyer_warning_proof: () => (
    <VText>
      Ödedikten sonra <ButtonName of="upload_proof" /> ekleyin.
    </VText>
  ),
  trade_unpaid_buyer_warning_submit: () => (
    <VText>
      Ardından satıcının haberi olması için <ButtonName of="trade_mark_as_paid" /> düğmesine basın.
    </VText>
  ),
  // The label comes in as button_text here and isn't looked up by key. The 15 minutes are part of
  // the sentence, unlike in mark_as_paid_on_time, which receives its number.
  trade_warning_confirm_payment: ({ button_text }: Nodes<'button_text'>) => (
    <VText>
      Ödedikten sonra aşağıdaki <VText bold>{button_text}</VText>&nbsp;düğmesine basın. Yoksa işlem 15 dakika sonra
      otomatik olarak iptal edilir ve gönderdiğiniz parayı kaybedebilirsiniz.
    </VText>
  ),
  // Reopening has to come first, because the payment is marked in the reopened trade. Paying a
  // second time is ruled out before support is offered for the other cases.
  trade_reopen_alert: () => (
    <VText>
      Zaten ödeme yaptınız mı? Önce <ButtonName of="trade_reopen" />, sonra <ButtonName of="trade_mark_as_paid" />
      &nbsp;düğmesine basın. İkinci kez ödeme yapmayın. İşlem yeniden açılamıyorsa veya başka bir konu varsa{' '}
      <ButtonName of="contact_support" />
      &nbsp;düğmesine basın.
    </VText>
  ),
  trade_only_this_account:
    'Yalnızca bu işlemde gösterilen hesaba ödeme yapın. Bir mesajda veya şartlarda başka bir hesap yazıyorsa oraya ödeme yapmayın.',
  // Advises pressing the button right after sending, before the money has arrived, since a late
  // transfer may take until morning. The receipt covers that gap: without one the coins may go
  // back while the money is still on its way.
  trade_banks_rest_at_night: () => (
    <VText>
      Akşam geç saatte başka bir bankaya yapılan havale ertesi sabaha kadar ulaşmayabilir. Parayı gönderir göndermez{' '}
      <ButtonName of="trade_mark_as_paid" /> düğmesine basın ve dekontu ekleyin: Dekont yoksa coinler, paranız ulaşmadan
      satıcıya geri dönebilir.
    </VText>
  ),
  // The payment is found by its description, so the text must be copied unchanged. The bold part
  // is exactly that condition.
  trade_content_transfer_exactly: () => (
    <VText>
      Ödemenizin bulunabilmesi için havale açıklamasını <VText bold>olduğu gibi</VText> kopyalayın.
    </VText>
  ),
  // Bold and the danger colour apply to the word "Uyarı:" alone, and the sentence after it keeps
  // the normal style. The number goes in as it was passed, followed by a noun that carries the
  // ending.
  phone_number_warning: ({ phone_number }: Nodes<'phone_number'>) => (
    <VText>
      <VText bold color="danger">
        Uyarı:
      </VText>
      &nbsp;Dolandırılmamak için yalnızca {phone_number} telefon numarasına bağlı hesaptan gelen parayı kabul edin.
      Başka bir hesaptan gelen para tuzak olabilir.
    </VText>
  ),
  // Counting the zeros matters because one missing digit is easy to overlook: 100.000 instead of
  // 1.000.000 is a tenth of the price. The check comes before the release, after which it would be
  // of no use.
  warning_before_release_trade: () => (
    <VText>
      <VText bold>Dolandırıcılara dikkat edin.</VText>&nbsp;Bir dolandırıcı size anlaştığınızdan çok daha az para
      gönderebilir. Hiçbir şey teslim etmeden önce hesabınızdaki tutarı kontrol edin ve her "0" rakamını sayın.
    </VText>
  ),
  go_to_merchant_charge: 'Ödemenize dönün',
  go_to_investments: 'Yatırımlarınıza dönün',

  // Buttons and their questions
  trade_mark_as_paid: 'Satıcıya ödeme yaptım',
  trade_release: 'Ödemeyi aldım',
  trade_cancel: 'İşlemi iptal et',
  remittance_trade_cancel: 'Havaleyi iptal et',
  trade_reopen: 'İşlemi yeniden aç',
  boolean_yes: 'Evet',
  boolean_no: 'Hayır',
  other_confirmation: 'Lütfen onaylayın',
  trade_confirm_fully_paid: 'Tutarın tamamını gönderdiniz mi?',
  trade_not_yet_received_payment: 'Ödemeyi almadım',
  view_your_balance: 'Bakiyenizi görün',
  back_to_your_investment: 'Yatırımınıza dönün',
  // The page name follows a colon. "Sayfaya dön" style wording would need an ending on the name,
  // and the right ending depends on its last sounds.
  back_to_page: ({ page }: Values<'page'>) => `Geri dön: ${page}`,
  complete_your_order: 'Emrinizi tamamlayın',
  trade_remind: 'Hatırlat',
  // Reminding takes "kullanıcısına" and reporting, in the next entry, "kullanıcısını". The verb
  // decides the ending, so the two can't share one phrase.
  trade_remind_username_via: ({ username }: Values<'username'>) => `${username} kullanıcısına nasıl hatırlatalım?`,
  report_a_user: ({ username }: Values<'username'>) => `${username} kullanıcısını bildir`,
  reported: 'Bildirildi',
  // States who can read the report before anything is typed: support only, and not the person it
  // is about.
  report_dialog_desc: ({ username }: Values<'username'>) =>
    `${username} ne yaptı? Yazdıklarınızı yalnızca destek ekibimiz görür.`,
  DIALOGS_CLOSE: 'Kapat',
  DIALOGS_NOTIFICATION: 'Bildirim',
  fiat_agency_registration: 'Temsilci olun',

  // Disputes
  dispute_trade_dispute: 'İtiraz et',
  dispute_trade_confirm_have_problem: 'Sorun nedir?',
  dispute_trade_confirm_dont_see_deposit: 'Bana ödeme yapılmadı',
  dispute_trade_confirm_dont_see_depositor_name: 'Gönderenin adı yok veya farklı',
  dispute_trade_buyer_sent_incorrect_amount: 'Alıcı yanlış tutar gönderdi',
  dispute_trade_send_money_from_suspicious_account: 'Para şüpheli bir hesaptan geldi',
  dispute_trade_already_paid: 'Ödedim ama satıcı coinleri teslim etmedi',
  dispute_have_successful_remittance_receipt: 'Ödemenin gerçekleştiğini gösteren dekontum var',
  dispute_trade_already_paid_with_successful_remittance_receipt:
    'Ödedim ve dekontum var ama satıcı coinleri teslim etmedi',
  dispute_trade_information_payment_is_incorrect: 'Satıcının ödeme bilgileri yanlış',
  dispute_trade_dispute_not_to_negotiate:
    'Bu itirazı gerçek bir sorun olduğu için yapıyorum, fiyatı yeniden pazarlık etmek için değil',

  // The coin on its way
  btc_sent_internally: ({ coin }: Values<'coin'>) => `${coin} seçtiğiniz Vantorix cüzdanına gider.`,
  btc_credited: ({ coin }: Values<'coin'>) => `${coin} cüzdanınıza geldi.`,
  // Made to stand as a label above an address, so it has no verb and leaves the address itself
  // out.
  coin_withdrawal_will_be_sent_to: ({ coin }: Values<'coin'>) => `${coin} için adresiniz`,
  btc_will_be_sent_in: ({ coin }: Values<'coin'>) => `${coin} gönderilene kadar kalan süre`,
  trade_btc_withdrew_to: ({ coin }: Values<'coin'>) => `${coin} bu adrese gönderildi`,
  // The future counterpart of trade_btc_withdrew_to: the coin leaves only once the trade is
  // complete. The address is set apart in bold so that it can be compared character by character.
  trade_btc_will_be_withdrawn_to: ({ address, coin }: Nodes<'address' | 'coin'>) => (
    <VText>
      İşlem tamamlanınca {coin} <VText bold>{address}</VText> adresine gönderilecek.
    </VText>
  ),
  // For addresses that need a second value. A shared address receives coins for many people, and
  // the tag tells whose they are, so it is as bold as the address itself.
  trade_btc_will_be_withdrawn_to_with_destination_tag: ({
    address,
    coin,
    destination_tag,
  }: Nodes<'address' | 'coin' | 'destination_tag'>) => (
    <VText>
      İşlem tamamlanınca {coin} <VText bold>{address}</VText>&nbsp;adresine, <VText bold>{destination_tag}</VText>
      &nbsp;Memo/Tag değeriyle gönderilecek.
    </VText>
  ),
  // Price and amount arrive ready to show and the sentence adds no unit, so each has to bring its
  // own. The inner VText elements wrap the label and the second sentence, leaving the price
  // between them as a separate piece.
  trade_completed_price_receive_confirm: ({ currentPrice, receiveCoin }: Nodes<'currentPrice' | 'receiveCoin'>) => (
    <VText>
      <VText>Güncel fiyat:</VText> {currentPrice}. <VText>{receiveCoin} alacaksınız.</VText>
    </VText>
  ),
  your_coin_withdrawal_address: 'Coinlerinizin gideceği yer',
  // Asks for a comparison with the user's own address, because malware can swap a copied address
  // unnoticed and coins sent elsewhere can't be called back.
  coin_address_virus_warning: ({ COIN }: Values<'COIN'>) =>
    `Bunun sizin ${COIN} adresiniz olduğunu kontrol edin. Cihazınızda virüs varsa, kopyaladığınız adresi değiştirmiş olabilir.`,
  deposit_address: 'Yatırma adresi',
  choose_network: 'Ağı seçin',
  // Coin and network are both needed, since one coin can exist on several networks: coin "USDT"
  // and network "ETH" give "Yalnızca ETH ağından USDT gönderin". When the network isn't known, the
  // next entry takes over and forbids sending at all.
  trade_deposit_network_warning: ({ coin, network }: Values<'coin' | 'network'>) =>
    `Yalnızca ${network} ağından ${coin} gönderin. Başka bir ağdan gönderilen coinler kaybolur.`,
  trade_deposit_network_unknown:
    'Henüz hiçbir şey göndermeyin. Bu adresin hangi ağda olduğunu bilemiyoruz. Önce destek ekibimize yazın.',

  // Facts of a trade
  trade_ref: ({ ref }: Values<'ref'>) => `İşlem ${ref}`,
  trade_ref_title: 'İşlem numarası',
  trade_trade_with: 'Karşı taraf',
  trade_deposit_code: 'Yatırma numarası',
  // The same pattern as trade_ref with another first word, so a withdrawal and a trade with equal
  // numbers can be told apart.
  withdrawal_code: ({ ref }: Values<'ref'>) => `Çekme ${ref}`,
  quantity_sent: 'Sizden giden',
  quantity_received: 'Size gelen',
  deposit_fee: 'Yatırma ücreti',
  estimated_transfer_fee: 'Tahmini havale ücreti',
  transaction_tds_deduction_operation: 'Vergi (TDS)',
  p2p_trade_amount_before_tds_deduction: 'Vergiden önce',
  supported_fiat_point: 'Bonusunuz',
  copied_to_clipboard: 'Kopyalandı',
  live_chat: 'Sohbet',
  trade_to: 'şuraya',
  trade_to_fiat_token: 'cüzdanınıza',
  trade_fiat_amount_as_buyer: 'Ödeme tutarı',
  trade_fiat_amount_as_seller: 'Size gelen',
  trade_fiat_amount_as_maker_buyer: 'Sizden giden',
  trade_fiat_amount_as_taker_buyer: 'Yatırma tutarı',
  trade_fiat_amount_as_taker_seller: 'Çekme tutarı',
  similar_vtxes: 'Gelen ödemeler',
  transaction_amount: 'Tutar',
  transaction_description: 'Açıklama',

  // Paying
  bank_payment_ref: 'Havale açıklaması',
  // A suggestion and not a condition: the buyer is asked to pay from the same bank only if they
  // have an account there, because the money then usually arrives at once.
  notice_buyer_same_bank_required: ({ bank_name }: Values<'bank_name'>) =>
    `Satıcının bankası: ${bank_name}. Sizin de orada hesabınız varsa oradan ödeyin: Para genelde hemen ulaşır.`,
  // The two banks are not interchangeable: bank_name is the one with no account that can take this
  // payment, suggested_bank_name the one to pay to. Swapped, the text would send the money to the
  // bank that can't receive it.
  mesh_bank_name_failed_auto_suggestion: ({
    bank_name,
    suggested_bank_name,
  }: Values<'bank_name' | 'suggested_bank_name'>) =>
    `${bank_name} bankasında bu ödemeyi alabilecek bir hesap yok. Ödemeyi şu bankaya gönderin: ${suggested_bank_name}. Daha uzun sürebilir.`,
  // The link is built when the entry is called, with 'en' passed as the language although the
  // sentence is Turkish. The text covers both outcomes for a seller: an instant trade if the
  // buyer's balance is enough, and otherwise no lock, so the coins stay free for another sale.
  suggest_seller_use_fiat_wallet: ({ currency }: Nodes<'currency'>) => (
    <VText>
      <ExternalLink href={helpArticle(2203411, 'en')}>Vantorix {currency} Cüzdanı</ExternalLink>&nbsp;üzerinden
      sattığınızda, alıcının bakiyesi yeterliyse işlem anında tamamlanır. Yeterli değilse coinlerinizi kilitlemeyiz,
      böylece başkasına satabilirsiniz.
    </VText>
  ),
  // Points to the same help article as the seller's version, so a new article number has to be set
  // in both. Here late money is added to the buyer's balance and can serve the next trade.
  suggest_buyer_use_fiat_wallet: ({ currency }: Nodes<'currency'>) => (
    <VText>
      <ExternalLink href={helpArticle(2203411, 'en')}>Vantorix {currency} Cüzdanı</ExternalLink>&nbsp;üzerinden
      ödediğinizde, yatırdığınız para zamanında gelirse işleminiz anında tamamlanır. Geç gelirse {currency} bakiyenize
      ekleriz ve sonraki işleminiz anında tamamlanabilir.
    </VText>
  ),
  // Separates the trade, which is over, from the deposit, which isn't lost. The money is credited
  // when it arrives, so the text speaks of it in the future.
  deposit_will_be_post_processed: ({ currency }: Values<'currency'>) =>
    `Bu işlem sona erdi ama yatırdığınız ${currency} kaybolmadı. Para gelince cüzdanınıza ekleyeceğiz.`,
  ready_to_transfer: 'Ödemeye hazırım',
  i_will_input_amount: 'Tam olarak göndereceğim tutar',
  i_will_input_memo: 'Kullanacağım havale açıklaması',
  // The value is the name of what to type and needs no ending before "yazın": value "Tutar" gives
  // "Tutar yazın".
  please_input: ({ value }: Values<'value'>) => `${value} yazın`,
  // What to write comes first and in bold, and the words to leave out follow after the semicolon,
  // so that nobody copies the examples by mistake.
  notice_dont_mention_crypto: ({ memo }: Nodes<'memo'>) => (
    <VText>
      Havale açıklaması olarak <VText bold>{memo}</VText>&nbsp;yazın; Vantorix, BTC, USDT veya ETH gibi kripto parayla
      ilgili hiçbir şey yazmayın.
    </VText>
  ),
  // The list has a single item that names what the receipt must show: amount, date and both names.
  // Another requirement can be added as an Li of its own.
  bank_transfer_submission_instruction: () => (
    <VText>
      <Ul>
        <Li>Bankanızın havale dekontunu yükleyin. Dekontta tutar, tarih ve iki tarafın adı görünmeli.</Li>
      </Ul>
    </VText>
  ),
  // A numbered list because the order counts: the sentence must be on the receipt before it is
  // torn, and the photo must show both halves afterwards. The quoted sentence ties the paper to
  // this trade through site, seller, number and coin, and the seller compares it using the next
  // entry.
  cash_deposit_submission_instruction: ({ COIN, ref, seller }: Nodes<'COIN' | 'ref' | 'seller'>) => (
    <VText>
      <Ol>
        <Li>
          Dekontun üzerine şunu yazın: "{siteName()}'da {seller} {ref}'den {COIN} satın almak (GERİ DÖNÜŞMEZ)"
        </Li>
        <Li>Dekontu ortadan ikiye yırtın.</Li>
        <Li>HER İKİ yarının net bir fotoğrafını çekip buraya yükleyin.</Li>
      </Ol>
    </VText>
  ),
  // The seller's side of the instruction above. The quoted sentence has to stay the same in both
  // entries, or the seller would look for words the buyer was never told to write. "Herhangi bir
  // dilde" allows for a buyer who read the instruction in another language. A fragment keeps the
  // sentence and the list side by side instead of putting the list inside the text.
  cash_deposit_verification_instruction: ({ COIN, ref, seller }: Nodes<'COIN' | 'ref' | 'seller'>) => (
    <>
      <VText>Ödemeyi yalnızca dekontun fotoğrafında şunlar görünüyorsa onaylayın:</VText>
      <Ol>
        <Li>
          herhangi bir dilde "{siteName()}'da {seller} {ref}'den {COIN} satın almak (GERİ DÖNÜŞMEZ)" yazısı
        </Li>
        <Li>yırtılmış dekontun açıkça görünen iki yarısı</Li>
      </Ol>
    </>
  ),
  payment_receipt: 'Ödeme dekontu',

  // Messages and proofs
  message_send_message_to_s: ({ user }: Values<'user'>) => `${user} kullanıcısına mesaj yaz`,
  upload_proof: 'Ödeme dekontu',
  chat_picture_seen_by: 'Bu resmi alıcı görür; itiraz olursa destek ekibimiz de görür.',
  upload_proof_desc:
    'Dekontun veya fişin resmi, satıcının ödemenizi kontrol etmesine yardımcı olur ve itirazda kanıt sayılır.',
  // A heading and a warning in one: a picture may be forged, so it is no substitute for seeing the
  // money in the account.
  trade_proofs_of: ({ partner }: Values<'partner'>) =>
    `${partner} kullanıcısının gönderdiği resimler. Bir resim sahte olabilir, bu yüzden paranın gerçekten geldiğini kontrol edin.`,
  trade_no_proofs_of: ({ partner }: Values<'partner'>) => `${partner} henüz dekontun resmini eklemedi.`,
  check_receipt_proof: 'Bu, ödememin dekontu',
  other_proof: 'Bu başka bir şey',
  images_only: 'Yalnızca resim',
  card_code: 'Hediye kartı kodu ·',

  // What the two think of each other
  trade_feedback_from: ({ user }: Values<'user'>) => `${user} diyor ki`,
  // The partner is the subject, so the name needs no ending here. It stands for a rating still to
  // come, while trade_feedback_unrated is the bare label.
  trade_feedback_not_yet_rated: ({ user }: Values<'user'>) => `${user} bu işlemi henüz değerlendirmedi.`,
  trade_feedback_positive: 'İyi',
  trade_feedback_neutral: 'Orta',
  trade_feedback_negative: 'Kötü',
  trade_feedback_unrated: 'Değerlendirilmedi',
  trade_feedback_approved: 'Yayımlandı',
  trade_feedback_rejected: 'Kabul edilmedi',
  trade_feedback_pending: 'İnceleniyor',
  review_invitation_mobile_app: 'Vantorix hoşunuza gitti mi? Lütfen uygulamayı mağazada puanlayın.',

  // Ways to remind
  remind_via_app: 'Uygulamada',
  remind_via_phone: 'Telefonla arayarak',
};
