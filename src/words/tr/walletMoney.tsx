/*
 * Turkish wording for a wallet that holds a country's money: paying in, paying out, and the agents
 * who do both for others through offers. For a deposit or a withdrawal there are short titles or
 * step names for its state, and longer sentences that say where the money is and whether the user
 * has to act. Callers pick the text that fits the state and pass amounts, dates and names already
 * formatted, since the functions just place them in the sentence. Functions return a string, or
 * JSX where the text needs bold parts, lists or several paragraphs.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { Li, Ul, VText } from '@/ui/markup';
import type { walletMoney as english } from '../en/walletMoney';

/**
 * Some facts are written into more than one sentence and have to be changed together, such as the
 * 10 minutes in fiat_deposit_next_ready and fiat_deposit_next_ready_online. Parameter names are
 * part of the contract too: callers pass values by name, so the order in the sentence is free.
 */
export const walletMoney: Translated<typeof english> = {
  // Depositing and withdrawing a country's money
  deposit_currency: ({ currency }: Values<'currency'>) => `${currency} yatır`,
  // Stands for the choice of a bank other than the named one, so the name passed is the bank that
  // is being ruled out.
  deposit_other_bank: ({ bankName }: Values<'bankName'>) => `${bankName} dışında bir banka`,
  // The sentence adds no currency, so the value has to bring its own: "500 TRY" gives "Lütfen
  // bunun yerine 500 TRY yatırın."
  fiat_deposit_amount_suggested: ({ suggest_amount }: Values<'suggest_amount'>) =>
    `Lütfen bunun yerine ${suggest_amount} yatırın.`,
  // States outright that there is no deposit fee, so it fits only a currency without one. Where
  // fees depend on the amount, fee_limit and fee_limit_and_more word them.
  fiat_deposit_fee_notice: ({ currency }: Values<'currency'>) =>
    `${currency} yatırmak ücretsizdir: Vantorix ${currency} yatırma ücreti almaz. Bankanız havale için küçük bir ücret alabilir.`,
  // The counterpart for paying out, again only for a currency without a fee of ours;
  // fiat_withdrawal_costs is the wording when there is one.
  fiat_withdrawal_fee_notice: ({ currency }: Values<'currency'>) =>
    `${currency} çekmek ücretsizdir: Vantorix ${currency} çekme ücreti almaz. Bankanız havale için küçük bir ücret alabilir.`,
  // Tells the user that the fee comes out of the amount and is not added to it: with a fee of 10,
  // a withdrawal of 1000 pays out 990.
  fiat_withdrawal_costs: ({ fee }: Values<'fee'>) => `Çekme ücreti ${fee}. Bunu tutardan düşeriz.`,
  // JSX folds the line breaks of the source into single spaces, so the explicit '\n' is what
  // starts the second paragraph. The 2 months until a refund are also stated in
  // in_virtual_deposit_warning; keep both the same.
  fiat_deposit_recommendation: () => (
    <VText>
      Her gün binlerce ödeme alıyoruz. Sizinkini hesabınıza geçirebilmemiz için, gösterilen tutarı tam olarak ve
      gösterilen açıklamayla gönderin. Bir hata paranıza mal olabilir.{'\n'}Size ait olmayan bir banka hesabından gelen
      para ek kontrol gerektirir. Yatırılan parayı doğrulayamazsak 2 ay sonra iade ederiz.
    </VText>
  ),
  exactly_transfer_displaying_amount: 'Gösterilen tutarı tam olarak gönderin',
  // Goes on where the words above end.
  accurately_to_digits: ({ number_of_digits }: Values<'number_of_digits'>) => `son ${number_of_digits} hanesine kadar`,
  transaction_not_success_due_to_not_exact_fiat_amount:
    'Paranızı zamanında hesabınıza geçirebilmemiz için, küsuratı dahil tam tutarı gönderin.',
  // The capitals are typed out with the dotted İ. Upper-casing the words in code with plain
  // toUpperCase would give OTOMATIK, which is misspelled in Turkish.
  fiat_deposit_trade_pre_completion_message: () => (
    <VText>
      Para, verilen süre içinde banka hesabına ulaşınca işleminiz <VText bold>OTOMATİK OLARAK</VText>&nbsp;tamamlanır.
    </VText>
  ),
  // Written for India alone: IMPS, NEFT and RTGS are Indian transfer systems, and the minimum of
  // 200 INR and the fee of Rs 10 are fixed in the text. They don't follow any setting, so a change
  // of limit or fee has to be made here as well. The non-breaking spaces keep number and currency
  // on one line.
  in_virtual_deposit_warning: () => (
    <VText>
      <Ul>
        <Li>Aşağıdaki banka hesabına yalnızca IMPS, NEFT veya RTGS ile ödeyin.</Li>
        <Li>
          Başka birinin banka hesabından para yatırmayın. Yatırılan parayı doğrulayamazsak 2 ay sonra iade ederiz.
        </Li>
        <Li>En az 200&nbsp;INR yatırın veya çekin.</Li>
        <Li>Her yatırma veya çekme işleminin ücreti Rs&nbsp;10.</Li>
      </Ul>
    </VText>
  ),
  // The first value is read as an account number, the second as the transfer description to be
  // copied exactly; swapping them would send users to the wrong account. The line break before
  // &nbsp; is dropped by JSX, so one space remains after the bold part.
  dont_change_prefill_memo: ({ address, content }: Nodes<'address' | 'content'>) => (
    <VText>
      <VText bold>{address}</VText>&nbsp;numaralı hesaba, açıklamaya tam olarak <VText bold>{content}</VText>
      &nbsp;yazarak gönderin; yatırdığınız parayı otomatik olarak onaylayalım.
    </VText>
  ),
  // Returns a fragment with two separate paragraphs rather than one enclosing VText, so the place
  // that shows it has to lay out two siblings. The space after each "Adım:" is inside the bold
  // part, because the next word follows directly.
  pay_qr_code_instruction: () => (
    <>
      <VText>
        <VText bold>1. Adım: </VText>Bankacılık uygulamanızı açın
      </VText>
      <VText>
        <VText bold>2. Adım: </VText>Bu kodu veya ekran görüntüsünü tarayın. Her şey doldurulmuş gelir.
      </VText>
    </>
  ),
  // The address follows.
  sending_this_amount: ({ amount }: Values<'amount'>) => `${amount} gönderin`,
  // The ending in "Vantorix'teki" can be written out because that name is fixed. The currency
  // varies, so it is followed by whole words and carries no ending.
  trade_what_is_fiat_wallet_explain: ({ currency }: Values<'currency'>) =>
    `${currency} cüzdanınız, Vantorix'teki paranızın durduğu yerdir. Bir kez ${currency} yatırın, anında ödeyin ve ödeme alın.`,
  // Covers both cases in one text: enough balance means the coins come at once, otherwise they
  // come when the deposit arrives. With BTC and TRY it first speaks of the TRY balance, then of
  // receiving BTC.
  trade_fiat_wallet_when_receive_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `Vantorix'te yeterli ${currency} bakiyeniz varsa ${coin} hemen sizin olur. Yoksa Vantorix ${currency} cüzdanınıza para yatırın: Para gelir gelmez ${coin} sizin olur.`,
  // Opens with "Evet", so it works only as the answer to a yes-or-no question. Each value is
  // followed by "tutarı", which takes the possessive ending in its place.
  trade_fiat_wallet_is_it_safe_to_buy_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `Evet. İşlem sürerken satıcının ${coin} tutarı da sizin ${currency} tutarınız da Vantorix'te kilitlidir. Ödemenizi onaylar, coinleri cüzdanınıza aktarırız.`,
  // The seller's side of the same question, without a "yes" at the start. What it promises is an
  // order: the buyer's money arrives first, and the coins are handed over after that.
  trade_fiat_wallet_is_it_safe_to_sell_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `${coin} ancak alıcının ${currency} tutarı Vantorix'e geldikten sonra teslim edilir. Bu ödeme doğrudan cüzdanınıza geçer.`,
  // The banks follow.
  fiat_wallet_sell_offer_info_description: ({ currency }: Values<'currency'>) =>
    `Ödeme, alıcının Vantorix cüzdanından sizinkine gelir: Alıcının yeterli ${currency} bakiyesi varsa anında. Sonra paranızı şu bankalardaki bir hesaba çekebilirsiniz:`,

  // A deposit, by how it stands
  initializing_fiat_deposit_title: ({ currency }: Values<'currency'>) => `${currency} yatırma işleminiz hazırlanıyor`,
  // An instruction and not a status, since in this state the user has to act.
  // fiat_deposit_next_ready adds the time limit.
  ready_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Şimdi ${currency} gönderin`,
  // The money is spoken of as already paid in. fiat_deposit_next_longer is there for a check that
  // takes longer than the usual few minutes.
  verifying_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Yatırdığınız ${currency} kontrol ediliyor`,
  // Says that the money is on its way, so it claims neither arrival nor a check.
  awaiting_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Yatırdığınız ${currency} yolda`,
  // Says the money has arrived, so it must not be shown while a check or a hold is still open.
  completed_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Yatırdığınız ${currency} geldi`,
  // Held, not refused: fiat_deposit_next_locked says that the team has to look at it and that the
  // user need not do anything.
  locked_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Yatırdığınız ${currency} bekletiliyor`,
  // The user reads "refused", a milder word than the key suggests, and fiat_deposit_next_illegal
  // sends them to support about the money.
  illegal_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Yatırdığınız ${currency} reddedildi`,
  // Speaks of the deposit as an operation, not of money paid in, as in the title for a deposit
  // being prepared. In this state a payment may never have been sent.
  cancelled_fiat_deposit_title: ({ currency }: Values<'currency'>) => `${currency} yatırma işleminiz iptal edildi`,
  // Differs from the next title only in the verb form, "being returned" against "returned".
  refunding_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Yatırdığınız ${currency} iade ediliyor`,
  // Returned means sent back, not yet received: fiat_deposit_next_refunded still allows a few days
  // for it to arrive.
  refunded_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Yatırdığınız ${currency} iade edildi`,
  successful: 'Tamamlandı',
  creation_time: 'Oluşturulma',
  investment_ref: 'Numara',
  reason: 'Neden',
  trade_you_received: 'Aldığınız',
  go_to_swap: 'Takasa git',

  // Ordering a deposit
  fiat_deposit_how_much: 'Cüzdanınıza ne kadar eklemek istiyorsunuz?',
  fiat_deposit_fee: 'Yatırma ücreti',
  fiat_deposit_you_send: 'Göndereceğiniz',
  fiat_deposit_step_pay: 'Ödeme',
  // The amount needs its own currency, as in "1.000 TRY", because the second value serves only to
  // name the wallet. "tutarını" carries the case ending that the number would otherwise need.
  fiat_deposit_method_explained: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `Sonraki adımda ${amount} tutarını nasıl ödeyeceğinizi göstereceğiz. Para ondan sonra genelde birkaç dakika içinde ${currency} cüzdanınızda olur.`,
  // Only for an account number that belongs to this one user and can be paid into again.
  // fiat_deposit_pre_credit_message says the opposite, an account of ours for a single deposit, so
  // the two must never be shown together.
  fiat_deposit_own_account: ({ currency }: Values<'currency'>) =>
    `Bu hesap numarası yalnızca size ait. Oraya gönderilen para genelde birkaç dakika içinde ${currency} cüzdanınızda olur.`,
  // Asks for the account the user pays from, not the one that receives the money.
  fiat_deposit_from_account: ({ bankName }: Values<'bankName'>) => `Hangi ${bankName} hesabından ödüyorsunuz?`,
  fiat_deposit_choose_account: 'Hesabınızı seçin',
  // The same kind of account as in the question above, worded as a label for adding one at that
  // bank.
  fiat_deposit_add_account_at: ({ bankName }: Values<'bankName'>) => `${bankName} hesabınız`,

  // A deposit: where the money is, what happens next, and when it is there
  fiat_deposit_next_pending: 'Ödemeniz için bir hesap hazırlıyoruz.',
  fiat_deposit_unfinished:
    'Bu para yatırma hâlâ açık. Henüz ödemediyseniz, yenisini başlatmadan önce bunu ödeyin veya iptal edin.',
  fiat_deposit_next_ready:
    'Tek seferde gönderin ve başladıktan veya tekrar denedikten sonraki 10 dakika içinde ödediğinizi burada bildirin. Para genelde birkaç dakika sonra cüzdanınızda olur.',
  fiat_deposit_next_ready_online:
    'Başladıktan veya tekrar denedikten sonraki 10 dakika içinde ödeyin. Para genelde birkaç dakika sonra cüzdanınızda olur.',
  fiat_deposit_next_informed: 'Ödemenizi bankamızda arıyoruz. Para genelde birkaç dakika içinde cüzdanınızda olur.',
  fiat_deposit_next_verifying: 'Ödemenizi kontrol ediyoruz. Para genelde birkaç dakika içinde cüzdanınızda olur.',
  fiat_deposit_next_longer: 'Para bizde ve kontrolü hâlâ sürüyor. Bir şey yapmanız gerekmez.',
  fiat_next_unknown: "Vantorix'in bu sürümü son durumu gösteremiyor. En yeni sürümü açın veya destek ekibimize sorun.",
  fiat_deposit_next_ownership: 'Para bizde. Kanıtınızı kontrol ediyoruz. Kabul edebilirsek para cüzdanınıza geçer.',
  fiat_deposit_next_locked:
    'Para bizde. Cüzdanınıza geçmeden önce ekibimizin kontrol etmesi gerekiyor. Sizin bir şey yapmanız gerekmez.',
  fiat_deposit_next_unproven:
    'Para bizde. Ödeme yaptığınız hesabın size ait olduğunu gösterin. Kanıtınızı kabul ettikten sonra para cüzdanınıza geçer.',
  fiat_deposit_next_arriving: 'Para bizde, cüzdanınıza aktarıyoruz.',
  fiat_deposit_next_cancelled: 'Bu ödemeyi artık göndermeyin. Zaten gönderdiyseniz destek ekibine yazın.',
  fiat_deposit_next_failed: 'Bize hiçbir ödeme ulaşmadı. Zaten ödediyseniz tekrar denemeden önce destek ekibine yazın.',
  fiat_deposit_next_illegal: 'Bu ödemeyi kabul edemedik. Paranız için destek ekibine yazın.',
  fiat_deposit_next_refunding: 'Para, ödeme yaptığınız yolla geri gönderiliyor. Ulaşması birkaç gün sürebilir.',
  fiat_deposit_next_refunded: 'Para, ödeme yaptığınız yolla geri gönderildi. Ulaşması birkaç gün sürebilir.',
  fiat_deposit_step_check: 'Kontrolümüz',
  fiat_deposit_step_wallet: 'Cüzdanınızda',
  fiat_deposit_time: 'Başladığınızdan beri geçen süre',
  fiat_deposit_over_at: 'Bitiş',
  fiat_deposit_try_less: 'Bankanızın tek ödeme için bir limiti olabilir. Daha azını da deneyebilirsiniz:',
  fiat_deposit_not_found: 'Bu para yatırma bulunamadı. Tümünü cüzdanınızda görürsünüz.',

  // Where a deposit has to go
  fiat_deposit_details: 'Paranın gönderileceği yer',
  fiat_deposit_instruction: 'Kendi adınıza olan bir hesaptan ödeyin.',
  deposit_stanbic_notice_message: 'Başka bir bankadan Stanbic Bank hesabına yapılan havale bir güne kadar sürebilir.',
  account_managed_by_vantorix: 'Vantorix hesabı',
  certified_bank_account: 'Doğrulanmış banka hesabı',
  fiat_deposit_pre_credit_message:
    "Bu hesap Vantorix'e ait. Onu yalnızca bu kez para yatırmak için kullanın. Paranın sizin olduğunu bilebilmemiz için her seferinde yeni bir para yatırma işlemi başlatın.",
  fiat_deposit_amount: 'Tutar',
  amount_must_be_exact: 'Tam olarak bu tutar',
  fiat_deposit_memo: 'Havale açıklaması',
  transfer_with_this_content: 'Yalnızca bu, başka bir şey değil',
  fiat_deposit_confirm_amount_and_memo_instruction:
    'Önce tutarı ve havale açıklamasını kontrol edin. Biri farklıysa paranızın ulaşması günler sürebilir veya para, geldiği hesaba geri dönebilir.',
  fiat_deposit_confirm_amount_instruction:
    'Önce tutarı kontrol edin. Farklı bir tutar gönderirseniz para, geldiği hesaba geri dönebilir.',
  fiat_deposit_banks_rest: 'Akşam geç saatte başka bir bankaya yapılan havale ertesi sabaha kadar ulaşmayabilir.',
  fiat_deposit_scan: 'Veya tarayın',
  fiat_deposit_show_code: 'Kodu göster',
  fiat_deposit_hide_code: 'Kodu gizle',
  pago_movil: 'Pago móvil',
  fee_details: 'Yatırma ücretleri',
  // One band of a fee table. From "0 TRY", to "1.000 TRY" and a fee of "5 TRY" it makes "0 TRY ile
  // 1.000 TRY arası: 5 TRY".
  fee_limit: ({ fee, from, to }: Values<'fee' | 'from' | 'to'>) => `${from} ile ${to} arası: ${fee}`,
  // The last band, which has no upper end. "ve üzeri" includes the starting amount itself, so a
  // band from "1.000 TRY" also covers exactly 1.000 TRY.
  fee_limit_and_more: ({ fee, from }: Values<'fee' | 'from'>) => `${from} ve üzeri: ${fee}`,

  // Saying that it is paid, and calling it off
  fiat_deposit_confirm_money_sent: 'Ödedim',
  waiting_for_approval: 'Ödemeniz kontrol ediliyor',
  deposit_informed: 'Ödemenizden haberimiz var, kontrol ediyoruz.',
  fiat_deposit_pay_at_partner: 'Ortağımızın sayfasında öde',
  fiat_deposit_cancel_now: 'Yatırmayı iptal et',
  deposit_cancelled_successfully: 'Para yatırma iptal edildi.',
  fiat_deposit_cancel_warning:
    'Parayı zaten gönderdiniz mi? O zaman iptal etmeyin: Para yatırma açık kalırsa para daha çabuk ulaşır.',
  fiat_deposit_cancel_reason: 'Neden iptal etmek istiyorsunuz?',
  // The value is a whole phrase that opens the line, not an amount. With the words of sent_money
  // it reads "Parayı gönderin: yalnızca kendi adınıza olan bir hesaptan".
  landing_explain_take_send_money: ({ send_money }: Values<'send_money'>) =>
    `${send_money}: yalnızca kendi adınıza olan bir hesaptan`,
  // Built the same way: the text under the key take_of_payment_proof fits in front of the colon.
  // The rest says that proof may be asked for, not that it is always needed.
  landing_explain_take_payment_proof: ({ take_of_payment_proof }: Values<'take_of_payment_proof'>) =>
    `${take_of_payment_proof}: sizden isteyebiliriz`,
  take_of_payment_proof: 'Dekontun resmini çekin',
  sent_money: 'Parayı gönderin',

  // The proof of a payment
  trade_submit_appendix: 'Ödeme dekontu',
  fiat_deposit_proof_helps: 'Paranızı daha çabuk bulmamız için nasıl ödediğinizi yazın.',
  pay_via: 'Ödeme şekliniz',
  deposit_mobile_banking: 'Mobil bankacılık uygulaması',
  deposit_ibank: 'İnternet bankacılığı',
  deposit_mpesa: 'M-PESA',
  deposit_ussd: 'USSD kodu',
  offer_payment_method_cash_deposit: 'Şubede nakit',
  sending_account_number: 'Ödeme yaptığınız hesap',
  sending_phone_number: 'Ödeme yaptığınız telefon numarası',
  image_need_to_be_crystal: 'Resimdeki her şey kolayca okunmalı.',

  // Paying through the bank itself
  stitch_payment_authorization: 'Bankanızla ödeyin',
  fiat_deposit_bank_asks: 'Bankanız bu ödemeyi onaylamanızı ister. Sonra buraya dönersiniz.',
  payment_authorization_has_been_successful: 'Bankanız ödemeyi onayladı.',
  payment_authorization_has_failed:
    'Bankanız onaylanmış bir ödeme bildirmedi. Tekrar ödemeden önce hesabınızdan para çıkmadığını kontrol edin.',

  // Withdrawals
  select_withdrawal_type: 'Size nasıl ödeme yapalım?',
  fiat_withdrawal_add_new_account: 'Banka hesabı ekle',
  fiat_withdrawal_order_title: 'Para çekme',
  fiat_withdrawal_awaiting_title: 'Ödenmeyi bekliyor',
  sub_payments: 'Parça parça ödenen',
  fiat_withdrawal_how_much: 'Ne kadar çekmek istiyorsunuz?',
  fiat_withdrawal_to_account: 'Hangi hesaba ödeyelim?',
  fiat_withdrawal_choose_account: 'Ödeme yapacağımız hesabı seçin veya ekleyin.',
  // Shows what can be withdrawn; the amount has to include its currency.
  fiat_withdrawal_available: ({ amount }: Values<'amount'>) => `Kullanılabilir: ${amount}`,
  fiat_withdrawal_check_note: 'Para çıkmadan önce her şeyi bir kez daha kontrol edebilirsiniz.',
  fiat_withdrawal_own_name: 'Yalnızca kendi adınıza olan hesaplara ödeme yaparız.',
  // Takes the bank names already joined into one text. An array put into a template string would
  // come out as "A,B", without a space after the comma.
  fiat_withdrawal_fastest_banks: ({ banks }: Values<'banks'>) => `Şu anda en hızlısı: ${banks}`,
  fiat_withdrawal_more_accounts: 'Diğer hesaplar',
  fiat_withdrawal_confirm_account: 'Kullanmak için bu hesabı onaylayın',
  fiat_withdrawal_delete_account: 'Bu hesap kaldırılsın mı?',
  fiat_withdrawal_check: 'Para çekme bilgilerini kontrol edin',
  fiat_withdrawal_you_get: 'Alacağınız',
  // A command for a button. Repeating the amount lets the user see what the press will withdraw.
  fiat_withdrawal_submit: ({ amount }: Values<'amount'>) => `${amount} çek`,
  fiat_withdrawal_by_user: 'Bana başka bir kullanıcı ödesin',
  fiat_withdrawal_by_user_explained:
    'Başka bir kullanıcı parayı size kendi bankasından gönderir. Siz banka hesabınıza bakıp onaylarsınız, o da aynı tutarı cüzdanınızdan alır.',
  fiat_withdrawal_next_unconfirmed:
    'Para cüzdanınızda ayrıldı. Siz çekimi onayladıktan sonra size ödeme yapacak birini ararız.',
  fiat_withdrawal_next_awaiting:
    'Para cüzdanınızda ayrıldı. Size ödeme yapacak birini arıyoruz, bu birkaç dakika sürebilir.',
  fiat_withdrawal_next_trade:
    'Başka bir kullanıcı size ödeme yapıyor. Banka hesabınıza bakın: Para gelince işlemde onaylayın.',
  fiat_withdrawal_next_processing: 'Para cüzdanınızda ayrıldı. Bankanıza havaleyi hazırlıyoruz.',
  fiat_withdrawal_next_pending: 'Para bankanıza gidiyor.',
  fiat_withdrawal_next_delivered: 'Parayı hesabınıza gönderdik. Bankanızda görünmesi biraz sürebilir.',
  fiat_withdrawal_next_paid_by_user: 'Başka bir kullanıcı parayı hesabınıza gönderdi.',
  fiat_withdrawal_next_cancelled: 'Hiçbir şey gönderilmedi. Para cüzdanınıza geri döndü.',
  fiat_withdrawal_next_error:
    'Bu hesaba ödeme yapamadık. Para cüzdanınıza geri döndü. Tekrar denemek için hesabı değiştirin.',
  fiat_withdrawal_next_partly: 'Aşağıda gördüğünüz gibi paranın bir kısmı gönderildi. Kalanı cüzdanınıza geri döndü.',
  fiat_withdrawal_next_rest:
    'Aşağıda gördüğünüz gibi paranın bir kısmı gönderildi. Kalanı cüzdanınıza geri döndü. Yalnızca kalanı yeniden göndermek için hesabı değiştirin.',
  fiat_withdrawal_next_rest_prepared:
    'Aşağıda gördüğünüz gibi paranın bir kısmı gönderildi. Kalanın havalesini hazırlıyoruz.',
  fiat_withdrawal_next_rest_pending: 'Aşağıda gördüğünüz gibi paranın bir kısmı gönderildi. Kalanı bankanıza gidiyor.',
  // The duration follows a colon, so a phrase such as "2 saat" fits as it is. "genelde" keeps it
  // an estimate; fiat_withdrawal_takes_longer is the text for when it is exceeded.
  fiat_withdrawal_usually: ({ duration }: Values<'duration'>) =>
    `Bankanıza ulaşması genelde şu kadar sürer: ${duration}.`,
  fiat_withdrawal_takes_longer: 'Bu her zamankinden uzun sürüyor. Endişeleniyorsanız destek ekibine yazın.',
  fiat_withdrawal_step_prepare: 'Hazırlanıyor',
  fiat_withdrawal_step_send: 'Yolda',
  fiat_withdrawal_step_bank: 'Bankanızda',
  fiat_withdrawal_time: 'Başladığınızdan beri geçen süre',
  fiat_withdrawal_open_trade: 'İşlemi aç',
  fiat_withdrawal_not_found: 'Bu para çekme bulunamadı. Tümünü cüzdanınızda görürsünüz.',

  // Agents
  deposit_ads: 'Yatırma',
  withdrawal_ads: 'Çekme',
  total_bonus: 'Toplam bonus',
  include: 'Buna dahil olan:',
  volume_of_deposits: 'Tutara göre yatırma',
  volume_of_withdrawals: 'Tutara göre çekme',
  number_of_deposits: 'Sayıya göre yatırma',
  number_of_withdrawals: 'Sayıya göre çekme',
  transactions: 'ödeme',
  // Names offers by what they do for the other person: through these, somebody else pays money in.
  supporting_deposit_ads: ({ currency }: Values<'currency'>) => `${currency} yatırma ilanları`,
  // The opposite kind, through which somebody else gets money out.
  supporting_withdrawal_ads: ({ currency }: Values<'currency'>) => `${currency} çekme ilanları`,
  // Takes the token that is traded, not the currency it stands for; agency_landing_text explains
  // how the two relate.
  please_create_fiat_ads_to_become_agent: ({ fiat_token }: Values<'fiat_token'>) =>
    `Temsilci olmak için bir ${fiat_token} ilanı verin`,
  // Gives a lower cancellation rate as the reason, so it is true only when your_rate is below
  // avg_rate. The text has no percent sign: with "50 TRY", "%2" and "%5" it ends in "50 TRY ek
  // bonus: Sizinki %2, ortalama %5".
  cpl_commission_by_months_extra_bonus_reason_cancel_rate: ({
    avg_rate,
    bonus,
    your_rate,
  }: Values<'avg_rate' | 'bonus' | 'your_rate'>) =>
    `Daha az işlem iptal ettiğiniz için ${bonus} ek bonus: Sizinki ${your_rate}, ortalama ${avg_rate}`,
  // For a bonus granted by the team; it gives no rates, as no comparison lies behind it.
  cpl_commission_by_months_extra_bonus_reason_manual_add: ({ bonus }: Values<'bonus'>) =>
    `Vantorix ekibinden ${bonus} ek bonus`,
  agency_about: 'Hakkında',
  agency_offers: 'İlanlarım',
  agency_today: 'Bugün',
  agency_income: 'Gelir',
  agency_banks: 'Bankalarım',
  agency_help_deposit: 'Para yatıranlara yardım edin',
  // The direction is easily mixed up: to help somebody deposit, the agent sells the token and
  // receives the currency in their bank account.
  agency_help_deposit_how: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `Kendi fiyatınızdan ${fiat_token} satın. Alıcı size banka havalesiyle ${currency} öder.`,
  agency_help_withdraw: 'Para çekenlere yardım edin',
  // The mirror image: the agent buys the token and sends the currency, so the person withdrawing
  // is the seller.
  agency_help_withdraw_how: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `Kendi fiyatınızdan ${fiat_token} alın. Siz satıcıya banka havalesiyle ${currency} ödersiniz.`,
  agency_create_deposit_offer: 'Yatırma ilanı ver',
  agency_create_withdrawal_offer: 'Çekme ilanı ver',
  // One title for both directions, which the texts below it then treat separately.
  agency_landing_title: ({ currency }: Values<'currency'>) => `Başkalarının ${currency} yatırıp çekmesine yardım edin`,
  agency_landing_text: ({ fiat_token, currency }: Values<'fiat_token' | 'currency'>) =>
    `Temsilciler ${fiat_token} alıp satar. Bir Vantorix cüzdanında 1\u00a0${fiat_token}, 1\u00a0${currency} eder. Fiyatı siz belirlersiniz, fark sizin olur.`,
  agency_agents: 'Temsilciler',
  agency_deposits: 'Temsilcilerle yatırılan',
  agency_withdrawals: 'Temsilcilerle çekilen',
  // A number followed by a full stop is an ordinal in Turkish, so 2 becomes "2. Adım:", second
  // step. Pass the bare number, without a full stop.
  agency_step: ({ number }: Values<'number'>) => `${number}. Adım:`,
  // The agent's bank account is needed here because the buyer will pay into it.
  agency_deposit_step_1: ({ fiat_token }: Values<'fiat_token'>) =>
    `Fiyatınızı ve ödeme almak istediğiniz banka hesabını yazarak ${fiat_token} satış ilanı verin.`,
  // What is locked are the agent's own tokens, and they stay so while the other person sends the
  // money.
  agency_deposit_step_2: ({ fiat_token }: Values<'fiat_token'>) =>
    `Biri ilanınızı seçer. O size parayı gönderirken ${fiat_token} tutarınız kilitlidir.`,
  // The order matters: tokens are handed over only after the agent has seen the money in their own
  // account.
  agency_deposit_step_3: ({ fiat_token }: Values<'fiat_token'>) =>
    `Paranın banka hesabınıza geldiğini kontrol edin, sonra ${fiat_token} teslim edin.`,
  // Asks for the banks the agent can pay from, where the deposit side asks for the account to be
  // paid into.
  agency_withdrawal_step_1: ({ fiat_token }: Values<'fiat_token'>) =>
    `Fiyatınızı ve ödeme yapabileceğiniz bankaları yazarak ${fiat_token} alış ilanı verin.`,
  // Here the other person's tokens are locked in favour of the agent, who has not paid yet at this
  // point.
  agency_withdrawal_step_2: ({ fiat_token }: Values<'fiat_token'>) =>
    `Biri ilanınızı seçer. Onun ${fiat_token} tutarı sizin için kilitlenir.`,
  // The agent pays first and gets the tokens once the seller confirms, the reverse of the last
  // deposit step.
  agency_withdrawal_step_3: ({ fiat_token }: Values<'fiat_token'>) =>
    `Satıcıya parayı kendi banka hesabınızdan gönderin. Satıcı onaylayınca ${fiat_token} sizin olur.`,
  agency_what_you_get: 'Kazanacaklarınız',
  // The gain is measured against a rate of 1 to 1: selling a token at 1.02 earns 0.02, and buying
  // one at 0.99 earns 0.01.
  agency_get_difference: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `Daha pahalıya sattığınız veya daha ucuza aldığınız her ${fiat_token} için 1\u00a0${currency} ile aradaki fark.`,
  agency_get_points: 'Her yatırma ve çekme için puan. Temsilciler arasındaki sıranızı bu puanlar belirler.',
  agency_get_bonus: 'Bazı aylarda ek bonus, örneğin başkalarından daha az işlem iptal ettiğiniz için.',
  agency_read_more: 'Devamını oku',
  agency_bonus_this_month: 'Bu ayki ek bonus',
  agency_no_bonus_yet: 'Şimdiye kadar ek bonus yok.',
  // Has no wording for a month without a bonus; agency_no_bonus_yet is about the current one.
  agency_bonus_last_month: ({ bonus }: Values<'bonus'>) => `Geçen ay: ${bonus}`,
  agency_apr: 'Tahmini yıllık getiri (APR)',
  agency_apr_needs_capital: 'Tahmininizi görmek için kullandığınız sermayeyi girin.',
  agency_apr_meaning:
    'Her gün aşağıdaki günler gibi geçseydi bir yılda bunu kazanırdınız. Daha çok veya daha az olabilir.',
  agency_capital: 'Kullandığınız sermaye',
  agency_earned: 'İlanlarınızla kazanılan',
  agency_days: 'Gün',
  agency_earned_today: 'Bugün kazanılan',
  agency_nothing_today: 'Bugün henüz biten işlem yok.',
  // The rank stands after a colon as a plain number, so it needs no ordinal ending, which in
  // Turkish changes with the number.
  agency_rank: ({ rank }: Values<'rank'>) => `Bugün temsilciler arasındaki sıranız: ${rank}`,
  // A total with the label in front, which reads the same for 0, 1 or 500.
  agency_points: ({ points }: Values<'points'>) => `Puan: ${points}`,
  // The rate for the part that depends on the sum. With "100 TRY" and 5 it reads "Her 100 TRY için
  // puan: 5".
  agency_points_for: ({ amount, points }: Values<'amount' | 'points'>) => `Her ${amount} için puan: ${points}`,
  // The fixed part for a payment, whatever its size. Going by agency_points_meaning both parts
  // count: at 5 points per 100 TRY and 10 per payment, a payment of 300 TRY brings 15 + 10 = 25.
  agency_points_for_one: ({ points }: Values<'points'>) => `Her ödeme için puan: ${points}`,
  agency_what_are_points: 'Puanlar nedir?',
  agency_points_meaning:
    'Yardım ettiğiniz her yatırma ve çekme için puan alırsınız: bir kısmı tutar için, bir kısmı ödemenin kendisi için. Temsilciler arasındaki sıranızı bu puanlar belirler.',
  agency_by_day: 'Gün',
  agency_by_week: 'Hafta',
  agency_by_month: 'Ay',
  agency_no_income: 'Henüz gelir yok. İlk biten işleminizle başlar.',
  // Withdrawing this way needs somebody who buys the token, so when nobody does, the text offers
  // waiting or placing a sell offer of one's own.
  withdraw_p2p_error_message: ({ fiat_token }: Values<'fiat_token'>) =>
    `Şu anda ${fiat_token} alan yok. Daha sonra tekrar deneyin veya kendiniz ${fiat_token} satış ilanı verin.`,

  // Before somebody uses their wallet for a country's money
  fiat_wallet_verify_phone: 'Telefon numaranızı doğrulayın',
  // Says that one SMS is enough before the wallet can be used, so it doesn't fit where further
  // checks are still open.
  fiat_wallet_verify_phone_why: ({ currency }: Values<'currency'>) =>
    `Tek bir SMS, sonra ${currency} cüzdanınızı kullanabilirsiniz.`,
  fiat_wallet_verify_documents: 'Bunun yerine kimliğinizle doğrulayın',
};
