/*
 * Supplies the Turkish text that tells the buyer, the seller and the withdrawer of a trade where
 * it stands and who has to act next. Fixed texts are plain strings, texts with inserted values are
 * functions that return a template string, and texts that mention a button are functions that
 * return markup. In markup a button is named by its key through ButtonName, so the sentence
 * doesn't repeat the label. Some of those keys, such as trade_mark_as_paid, are defined in
 * p2pTradeRoom, which spreads this table into its own. The English table is imported as a type
 * only and adds nothing at run time.
 */
import type { Translated, Values } from '@/i18n/table';
import { ButtonName, VText } from '@/ui/markup';
import type { p2pTradeNow as english } from '../en/p2pTradeNow';

/**
 * The three values that recur in these sentences. An entry takes out only what its own sentence
 * uses, and takes it by name, so { coin, partner } and { partner, coin } mean the same. An entry
 * that needs something else, such as card or code, spells out its own Values type.
 */
type Facts = Values<'partner' | 'coin' | 'money'>;

/**
 * The annotation ties this table to the shape of the English one, so keys and parameters have to
 * change in step with it. The role in a key matters as much as its status: trade_now_buyer texts
 * say "siz" to the buyer and trade_now_seller texts to the seller, so a sentence moved across
 * would tell the wrong person to pay.
 */
export const p2pTradeNow: Translated<typeof english> = {
  // Titles where a status has no other
  trade_title_buyer_awaiting: 'Henüz ödeme yapmayın',
  trade_title_buyer_stopped: 'Ödeme yapmayın',
  trade_title_buyer_aborted: 'Bu işlem başlamadı',
  trade_title_buyer_awaiting_fiat: 'Cüzdanınıza para ekleyin',
  trade_title_buyer_aborted_fiat: 'Bu işlem başlamadı',
  // The case ending sits on "tutarını", not on the coin, because a Turkish ending depends on the
  // sounds of the word before it and the coin is known only at run time. With coin "BTC" the title
  // reads "Sattığınız BTC tutarını yatırın". Names of people are handled the same way below, with
  // "kullanıcısına" or "kullanıcısından" after them.
  trade_title_seller_awaiting: ({ coin }: Facts) => `Sattığınız ${coin} tutarını yatırın`,
  trade_title_seller_aborted: 'Bu işlem başlamadı',
  trade_title_seller_awaiting_fiat: 'Alıcının parası bekleniyor',
  trade_title_seller_paid: 'Paranın geldiğini kontrol edin',
  trade_title_seller_card_given: 'Hediye kartını hesabınıza yükleyin',
  trade_title_seller_aborted_fiat: 'Bu işlem başlamadı',

  // What happens next, and who has to act
  trade_now_buyer_awaiting: ({ partner, coin }: Facts) =>
    `${partner} henüz ${coin} yatırmadı. ${coin} sizin için kilitlenir kilitlenmez nasıl ödeyeceğinizi göstereceğiz.`,
  // Here the buyer pays from the wallet, so the text asks for no transfer. The money is taken only
  // when the coin arrives, which is why it has to stay available until then.
  trade_now_buyer_awaiting_from_wallet: ({ partner, coin, money }: Facts) =>
    `${partner} henüz ${coin} yatırmadı. ${coin} gelir gelmez sizin olur ve cüzdanınızdan ${money} alınır. O zamana kadar cüzdanınızda bu kadar kullanılabilir para olduğundan emin olun.`,
  // Nothing was ever locked in this case, so the warning not to pay follows from the first
  // sentence and both have to stay together.
  trade_now_buyer_aborted: ({ coin }: Facts) => `${coin} sizin için hiç kilitlenmedi. Bu yüzden hiçbir ödeme yapmayın.`,
  // The mirror of the case above: the coin may be there but the wallet is short. The promise stays
  // conditional ("hâlâ varsa"), because the text doesn't claim that the seller's coin is locked in
  // the meantime.
  trade_now_buyer_awaiting_fiat: ({ partner, coin, money }: Facts) =>
    `Cüzdanınızdan ${money} ödüyorsunuz, ama cüzdanınızda henüz bu kadar kullanılabilir para yok. Para tamamlanır tamamlanmaz, ${partner} kullanıcısında hâlâ varsa ${coin} sizin olur.`,
  trade_now_buyer_aborted_fiat:
    'Cüzdanınızdan hiçbir şey almadık. Para yatırmak için havale yaptıysanız, para cüzdanınıza ulaşacak.',
  // A function even though it takes no values, because its elements are created when it is called
  // and not when the module loads. The order is pay first, then press the button.
  // trade_now_buyer_picked has the same sentence, so a change to one usually belongs in both.
  trade_now_buyer_unpaid: () => (
    <VText>
      Aşağıdaki hesaba tam olarak bu tutarı gönderin, sonra <ButtonName of="trade_mark_as_paid" /> düğmesine basın.
    </VText>
  ),
  // The buyer may have paid before the trade was reopened, so the sentence against paying twice
  // comes first and sends that buyer straight to the button. Only somebody who hasn't paid reads
  // on to the amount.
  trade_now_buyer_reopened: () => (
    <VText>
      Daha önce ödediyseniz tekrar ödemeyin: Yalnızca <ButtonName of="trade_mark_as_paid" /> düğmesine basın.
      Ödemediyseniz önce tam olarak bu tutarı ödeyin.
    </VText>
  ),
  // Shown before the payment details, so it promises them only after the terms have been read and
  // mentions no account yet.
  trade_now_buyer_terms: ({ partner }: Facts) =>
    `Önce ${partner} kullanıcısının şartlarını okuyun. Sonra nasıl ödeyeceğinizi göstereceğiz.`,
  trade_now_buyer_to_confirm: 'Önce aşağıdaki formu doldurun. Sonra nasıl ödeyeceğinizi göstereceğiz.',
  trade_now_buyer_picked: () => (
    <VText>
      Aşağıdaki hesaba tam olarak bu tutarı gönderin, sonra <ButtonName of="trade_mark_as_paid" /> düğmesine basın.
    </VText>
  ),
  trade_now_buyer_pickable:
    'Yalnızca bu tutarı hemen şimdi gönderebilecekseniz kabul edin. Sonra nereye ödeyeceğinizi göstereceğiz.',
  // The {' '} at the end of the line keeps the gap before the button name, since JSX drops a space
  // that touches a line break. The button's label, trade_paid_already, is the next entry below.
  // The buyer owes nothing now, but one who has already paid must say so before the time runs out,
  // and support then decides.
  trade_now_buyer_stopped: ({ partner }: Facts) => (
    <VText>
      {partner} ile olan bu işlemi durdurduk, bu yüzden hiçbir borcunuz yok. Zaten ödeme yaptınız mı? Süre dolmadan{' '}
      <ButtonName of="trade_paid_already" /> düğmesine basın, destek ekibimiz karar versin.
    </VText>
  ),
  trade_paid_already: 'Zaten ödedim',
  trade_now_buyer_unpicked: 'Coinler artık sizin için kilitli değil. Bu yüzden ödeme yapmayın.',
  // After the payment the next move is the partner's, so the buyer is only told to keep the
  // receipt. If the time runs out first, the trade goes to support and isn't described as
  // cancelled.
  trade_now_buyer_paid: ({ partner, coin }: Facts) =>
    `${partner} paranın geldiğini kontrol etmeli, sonra size ${coin} teslim etmeli. O zamana kadar dekontunuzu saklayın. Süre daha önce dolarsa destek ekibimiz konuyu inceler.`,
  trade_now_buyer_disputed: ({ coin }: Facts) =>
    `Destek ekibimiz bu işlemi inceliyor ve karar verecek. O zamana kadar ${coin} kilitli kalır. Soruları olursa sohbette yanıtlayın.`,
  trade_now_buyer_released: ({ coin }: Facts) => `${coin} artık sizin.`,
  // The coin was bought for a purpose that may have lapsed meanwhile, so its use is promised only
  // if the shop's payment is still open. The investment entry below keeps the same condition.
  trade_now_buyer_released_for_shop: ({ coin }: Facts) =>
    `${coin} geldi. Mağazaya ödemeniz hâlâ açıksa onun için kullanırız.`,
  trade_now_buyer_released_for_investment: ({ coin }: Facts) =>
    `${coin} geldi. Yatırımınız hâlâ bunu bekliyorsa onun için kullanırız.`,
  trade_now_buyer_decided_released: ({ coin }: Facts) => `Destek ekibimiz ödemenizi buldu. ${coin} artık sizin.`,
  // The comma after the coin keeps two inserted values apart: "BTC, user7 kullanıcısına geri
  // döndü" instead of "BTC user7 kullanıcısına". The cancelled entries below use it for the same
  // reason. Unlike those, this one gives support as the cause and tells a buyer who paid and
  // wasn't refunded what to send.
  trade_now_buyer_decided_cancelled: ({ partner, coin }: Facts) =>
    `Destek ekibimizin kararıyla ${coin}, ${partner} kullanıcısına geri döndü. Ödeme yaptıysanız ve paranızı geri almadıysanız dekontunuzu destek ekibimize gönderin.`,
  trade_now_buyer_cancelled: ({ partner, coin }: Facts) =>
    `Artık hiçbir ödeme yapmayın. ${coin}, ${partner} kullanıcısına geri döndü.`,
  // Gives the cause, the buyer's missing confirmation, before the result. The last sentence still
  // forbids paying, because the coin has already gone back and money sent now would buy nothing.
  trade_now_buyer_cancelled_automatically: ({ coin, partner }: Facts) =>
    `Siz ödemenizi onaylamadan süre doldu, bu yüzden ${coin}, ${partner} kullanıcısına geri döndü. Artık hiçbir ödeme yapmayın.`,

  trade_now_seller_awaiting: ({ partner }: Facts) =>
    `Bu tutarı aşağıdaki adrese gönderin. Biz onu kilitleriz, sonra ${partner} size ödeme yapar.`,
  // The opposite of trade_now_seller_awaiting: the wallet already covers the trade, so sending
  // more is ruled out. The button is a fallback for a trade that doesn't start by itself, and its
  // label, trade_try_start, stands further down in this table.
  trade_now_seller_covered: () => (
    <VText>
      Cüzdanınızda artık yeterli coin var, bu yüzden hiçbir şey göndermeyin. İşlem kısa süre içinde başlamazsa{' '}
      <ButtonName of="trade_try_start" /> düğmesine basın.
    </VText>
  ),
  // Covers a deposit that was sent before the trade ended: it isn't lost but goes to the seller's
  // wallet.
  trade_now_seller_aborted: ({ coin }: Facts) =>
    `${coin} hâlâ sizin. Bu işlemin adresine zaten gönderdiyseniz cüzdanınıza ulaşacak.`,
  // Neither side is bound yet. The seller is paid only if the coin is still there when the buyer's
  // money comes in, and keeps it until then.
  trade_now_seller_awaiting_fiat: ({ partner, coin }: Facts) =>
    `${partner} henüz cüzdanına para eklemedi. Para gelir gelmez, sizde hâlâ ${coin} varsa, ödemenizi alırsınız. O zamana kadar ${coin} sizde kalır.`,
  trade_now_seller_aborted_fiat: ({ coin }: Facts) => `Size ödeme yapılmadı, biz de sizden hiç ${coin} almadık.`,
  // The last sentence is the rule for a trade without bank reports: the coin moves only when the
  // seller or support confirms the payment. It returns word for word in the reopened, picked and
  // gift card entries for the seller, so the four should stay alike.
  trade_now_seller_unpaid: ({ partner, coin }: Facts) =>
    `${partner} size bu tutarı göndermeli. ${coin} ancak siz veya destek ekibimiz ödemeyi onaylayınca ${partner} kullanıcısına geçer.`,
  // Differs from the unpaid text in its first sentence, which warns that the payment may already
  // have been made, so the seller looks for it instead of just waiting.
  trade_now_seller_reopened: ({ partner, coin }: Facts) =>
    `${partner} bu işlemi yeniden açtı ve ödemeyi zaten yapmış olabilir. ${coin} ancak siz veya destek ekibimiz ödemeyi onaylayınca ${partner} kullanıcısına geçer.`,
  trade_now_seller_picked: ({ partner, coin }: Facts) =>
    `${partner} işlemi kabul etti ve size bu tutarı gönderiyor. ${coin} ancak siz veya destek ekibimiz ödemeyi onaylayınca ${partner} kullanıcısına geçer.`,
  trade_now_seller_pickable: ({ partner }: Facts) =>
    `${partner} önce işlemi kabul etmeli, sonra size bu tutarı gönderir.`,
  // The return of the coin depends on the buyer not having paid before the stop. The buyer's text
  // for the same status offers a button for exactly that case.
  trade_now_seller_stopped: ({ partner, coin }: Facts) =>
    `Bu işlemi durdurduk ve ${partner} kullanıcısından ödeme yapmamasını istedik. ${partner} daha önce ödeme yapmadıysa ${coin} cüzdanınıza geri döner.`,
  trade_now_seller_unpicked: ({ coin }: Facts) => `${coin} cüzdanınıza geri döndü.`,
  // The buyer's word alone is not enough: the seller has to see the exact amount in the receiving
  // account before confirming, because a release can't be undone, as trade_release_is_final says.
  trade_now_seller_paid: ({ partner }: Facts) =>
    `${partner} parayı gönderdiğini söylüyor. Ödeme aldığınız hesaba bakın ve yalnızca orada tam olarak bu tutarı gördükten sonra onaylayın. Süre daha önce dolarsa destek ekibimiz konuyu inceler.`,
  // The coin stays locked for both sides during a dispute. The seller's version also asks for a
  // message in the chat if no payment came, while the buyer's only asks for answers.
  trade_now_seller_disputed: ({ coin }: Facts) =>
    `Destek ekibimiz bu işlemi inceliyor ve karar verecek. O zamana kadar ${coin} kilitli kalır. Ödeme almadıysanız bunu sohbete yazın ve ekibimizin sorularını orada yanıtlayın.`,
  trade_now_seller_released: ({ partner, coin }: Facts) => `Para sizde, ${partner} kullanıcısı da ${coin} aldı.`,
  trade_now_seller_decided_released: ({ partner, coin }: Facts) =>
    `Destek ekibimiz ödemeyi buldu, bu yüzden ${partner} kullanıcısı ${coin} aldı. Ödeme size ulaşmadıysa destek ekibimize yazın.`,
  trade_now_seller_decided_cancelled: ({ coin }: Facts) =>
    `Destek ekibimizin kararıyla ${coin} cüzdanınıza geri döndü. Size ödeme yapıldıysa destek ekibimize bildirin.`,
  trade_now_seller_cancelled: ({ coin }: Facts) =>
    `${coin} cüzdanınıza geri döndü. Buna rağmen size ödeme yapıldıysa destek ekibimize bildirin.`,
  // The partner let the time run out, so the name opens the sentence. A payment can still have
  // crossed with the cancellation, and the seller is then asked to report it.
  trade_now_seller_cancelled_automatically: ({ partner, coin }: Facts) =>
    `${partner} süresi içinde ödeme onaylamadı, bu yüzden ${coin} cüzdanınıza geri döndü. Buna rağmen size ödeme yapıldıysa destek ekibimize bildirin.`,
  trade_now_withdrawer_unpaid:
    'Bundan sonra ne olacağını para çekme kaydınızda görürsünüz. Bu işlemde size yine de ödeme yapıldıysa destek ekibimize bildirin.',
  // A withdrawer follows the money in the withdrawal record, so this points there and doesn't say
  // that the coin returns to the wallet, as the seller's text does.
  trade_now_withdrawer_stopped: ({ partner }: Facts) =>
    `Bu işlemi durdurduk ve ${partner} kullanıcısından ödeme yapmamasını istedik. Bundan sonra ne olacağını para çekme kaydınızda görürsünüz.`,
  trade_see_withdrawal: 'Para çekme kaydını gör',

  // Paid to an account whose bank tells us of payments
  trade_title_arrived: 'Para geldi',
  trade_title_paid_to_bank: 'Banka bekleniyor',
  // Two conditions come on top of the ordinary text: the given description and an account in the
  // buyer's own name. A report from the seller's bank then completes the trade, so this text
  // doesn't mention a confirmation by the seller.
  trade_now_buyer_unpaid_to_bank: ({ partner, coin }: Facts) => (
    <VText>
      Aşağıdaki hesaba, verilen açıklamayla ve kendi adınıza olan bir hesaptan tam olarak bu tutarı gönderin. Sonra{' '}
      <ButtonName of="trade_mark_as_paid" /> düğmesine basın. {partner} kullanıcısının bankası ödemenizi bildirir
      bildirmez {coin} sizin olur.
    </VText>
  ),
  trade_now_buyer_paid_to_bank: ({ coin, partner }: Facts) =>
    `${partner} kullanıcısının bankası ödemenizi bildirir bildirmez ${coin} sizin olur. O zamana kadar dekontunuzu saklayın.`,
  trade_now_buyer_arrived: ({ partner, coin }: Facts) =>
    `${partner} kullanıcısının bankası ödemenizi bildirdi. ${coin} birkaç saniye içinde sizin.`,
  trade_now_seller_unpaid_to_bank: ({ partner, coin }: Facts) =>
    `${partner} size bu tutarı göndermeli. Bankanız ödemeyi bildirir bildirmez sizin yerinize ${coin} teslim ederiz.`,
  // The bank's report releases the coin, but the seller needn't wait for it: whoever sees the
  // exact amount earlier may release by hand.
  trade_now_seller_paid_to_bank: ({ partner, coin }: Facts) =>
    `${partner} parayı gönderdiğini söylüyor. Bankanız ödemeyi bildirir bildirmez ${coin} teslim ederiz. Daha önce hesabınızda tam olarak bu tutarı görürseniz kendiniz de teslim edebilirsiniz.`,
  trade_now_seller_arrived: ({ partner, coin }: Facts) =>
    `Bankanız tam olarak bu tutarı bildirdi. ${partner} birkaç saniye içinde ${coin} alacak.`,
  // For a trade in which the buyer can still mark the payment. The payment is only possibly
  // theirs, so each step depends on "Ödeme sizinse", and not sending the money again comes before
  // the button.
  trade_now_buyer_may_have_paid: ({ partner }: Facts) => (
    <VText>
      {partner} size ait olabilecek bir ödeme aldı. Ödeme sizinse parayı tekrar göndermeyin:{' '}
      <ButtonName of="trade_mark_as_paid" /> düğmesine basın ve sohbette {partner} kullanıcısına sorun.
    </VText>
  ),
  // The same doubt after the trade has ended. There is nothing left to mark as paid, so the button
  // is trade_reopen, with support as the way out when reopening is no longer possible.
  trade_now_buyer_paid_after_end: ({ partner }: Facts) => (
    <VText>
      {partner} size ait olabilecek bir ödeme aldı. Ödeme sizinse parayı tekrar göndermeyin:{' '}
      <ButtonName of="trade_reopen" /> düğmesine basın. Bu artık mümkün değilse destek ekibimize yazın.
    </VText>
  ),
  // The buyer hasn't said that they paid, so the seller is told to ask in the chat first. The
  // seller decides about the coin only after the buyer confirms here.
  trade_now_seller_may_have_paid: ({ partner, coin }: Facts) =>
    `Bankanız ${partner} kullanıcısına ait olabilecek bir ödeme bildirdi. Sohbette kendisine sorun. Ödeme yaptığını burada onaylarsa ${coin} alıp almayacağına siz karar verirsiniz.`,
  trade_now_seller_may_be_paid: ({ partner }: Facts) =>
    `Bankanız ${partner} kullanıcısına ait olabilecek bir ödeme bildirdi. Banka hesabınıza bakın ve yalnızca orada tam olarak bu tutarı gördükten sonra onaylayın. Süre daha önce dolarsa destek ekibimiz konuyu inceler.`,
  similar_vtxes_buyer: ({ partner }: Facts) =>
    `Bu ödeme ${partner} kullanıcısının hesabına ulaştı. Bu işleme ait olduğundan emin olamıyoruz, bu yüzden ${partner} kontrol etmeli.`,
  similar_vtxes_seller: ({ partner }: Facts) =>
    `Bu, ${partner} kullanıcısının ödemesi olabilir. Bu işlemle karşılaştırın ve hesabınızdan kontrol edin.`,
  // Takes a name of its own instead of partner, since the sender may be somebody else. The colon
  // keeps the name free of endings.
  similar_vtxes_sender: ({ name }: Values<'name'>) => `Gönderen: ${name}`,
  // The partner's name is inserted, not the sender's: the text says whose name this is not. It
  // sends a doubtful seller to support before anything is released.
  similar_vtxes_other_sender: ({ partner }: Values<'partner'>) =>
    `Bu, ${partner} kullanıcısının adı değil; dolandırıcılık olabilir. Emin değilseniz hiçbir şey teslim etmeden önce destek ekibimize sorun.`,

  // The same for gift cards
  trade_now_buyer_card_reopened: () => (
    <VText>
      Kodu daha önce gönderdiyseniz başka kod göndermeyin: Yalnızca <ButtonName of="trade_mark_as_paid" /> düğmesine
      basın. Göndermediyseniz önce aşağıya girin.
    </VText>
  ),
  // Facts has no card, so the gift card entries list their own values. The code takes the place of
  // the transfer, but the same trade_mark_as_paid button ends the step.
  trade_now_buyer_card: ({ card }: Values<'card'>) => (
    <VText>
      {card} hediye kartınızın kodunu aşağıya girin. Kartın değeri bu tutar olmalı. Sonra{' '}
      <ButtonName of="trade_mark_as_paid" /> düğmesine basın.
    </VText>
  ),
  trade_now_buyer_card_pickable: ({ card }: Values<'card'>) =>
    `Yalnızca elinizde zaten bu tutarda bir ${card} hediye kartı varsa kabul edin. Sonra kodunu buraya girebilirsiniz.`,
  trade_now_seller_card: ({ partner, card, coin }: Values<'partner' | 'card' | 'coin'>) =>
    `${partner} size bu tutar değerinde bir ${card} hediye kartının kodunu göndermeli. ${coin} ancak siz veya destek ekibimiz ödemeyi onaylayınca ${partner} kullanıcısına geçer.`,
  // Redeeming comes before confirming, and only the full value counts, because a code that was
  // merely received proves nothing about what the card is worth.
  trade_now_seller_card_given: ({ partner, card }: Values<'partner' | 'card'>) =>
    `${partner}, ${card} hediye kartının kodunu gönderdiğini söylüyor. Önce kartı hesabınıza yükleyin ve yalnızca tam değerini aldıktan sonra onaylayın.`,
  trade_now_buyer_card_given: ({ partner, coin }: Facts) =>
    `${partner} hediye kartını hesabına yüklemeli, sonra size ${coin} teslim etmeli. O zamana kadar kartı ve fişini saklayın. Süre daha önce dolarsa destek ekibimiz konuyu inceler.`,
  trade_now_seller_card_released: ({ partner, coin }: Facts) =>
    `Hediye kartı sizin, ${partner} kullanıcısı da ${coin} aldı.`,
  trade_card_confirm_code: ({ partner, code, money }: Values<'partner' | 'code' | 'money'>) =>
    `${partner} kullanıcısına ${code} kodunu gönderdiniz. Bu hediye kartı tam ${money} değerinde mi?`,
  trade_card_cancel_not_when_sent: 'Kodu zaten gönderdiyseniz iptal etmeyin.',
  // A correct code can still be redeemed after a cancellation, which would leave the buyer with
  // neither card nor coin. The text therefore points to a dispute.
  trade_card_cancel_after_paying: ({ partner }: Facts) =>
    `Doğru kodu gönderdiyseniz iptal etmeyin: ${partner} hediye kartını daha sonra da hesabına yükleyebilir. Bunun yerine itiraz edin, destek ekibimiz size yardımcı olur.`,
  trade_card_why_unused: 'Hediye kartına ne oldu?',
  trade_card_not_sent: 'Doğru kodu hiç göndermedim.',
  trade_card_not_redeemed: 'Kod kullanılmadı.',
  trade_card_still_full: ({ money }: Facts) => `Kontrol ettim, hediye kartında hâlâ ${money} tutarının tamamı var`,
  trade_card_payment: 'Hediye kartıyla ödeme',
  trade_card_send_code: 'Kodu gönderin',
  // The code follows a colon, so it is shown exactly as it was passed in, with no ending attached.
  trade_card_code_sent: ({ code }: Values<'code'>) => `Gönderilen kod: ${code}`,
  trade_card_is_redeemed: ({ money }: Values<'money'>) => `Kartı hesabıma yükledim, ${money} değerindeydi`,

  // Steps of the buyer
  trade_buyer_step_locked: ({ coin }: Values<'coin'>) => `${coin} kilitli`,
  trade_buyer_step_money: 'Para hazır',
  trade_buyer_step_accept: 'Kabul edin',
  trade_buyer_step_pay: 'Ödeyin',
  trade_buyer_step_get: ({ coin }: Values<'coin'>) => `${coin} alın`,

  // Around the coin
  trade_locked_for_you: 'Sizin için kilitli',
  // Explains why the buyer can pay first: the locked coin is out of the seller's reach meanwhile.
  // It is true only once the coin is locked, so it doesn't suit the awaiting statuses.
  trade_buyer_is_safe: ({ partner, coin }: Facts) =>
    `${coin} kilitlendi, bu yüzden ${partner} siz ödeme yaparken onu geri alamaz.`,
  trade_disputed_buyer_is_safe: ({ partner, coin }: Facts) =>
    `Destek ekibimiz karar verirken ${partner} kilitli ${coin} tutarını geri alamaz.`,
  trade_paid_buyer_is_safe: ({ coin }: Facts) =>
    `${coin} kilitli kalır. Ödeme süresi içinde onaylanmazsa destek ekibimiz devreye girer.`,
  trade_time_seller_deposits: ({ partner }: Facts) => `${partner} kullanıcısının coinleri yatırması için kalan süre`,
  trade_time_bank_reports: ({ partner }: Facts) =>
    `${partner} kullanıcısının bankasının ödemenizi bildirmesi için kalan süre`,
  trade_time_own_bank_reports: 'Bankanızın ödemeyi bildirmesi için kalan süre',
  trade_buyer_time_to_add_money: 'Alıcının parayı eklemesi için kalan süre',
  trade_buyer_time_to_accept: 'Alıcının kabul etmesi için kalan süre',
  trade_go_on_to_coin: ({ money, coin }: Values<'money' | 'coin'>) =>
    `${money} cüzdanınızda. Şimdi bununla ${coin} almak ister misiniz?`,
  trade_add_money: 'Para ekle',
  trade_time_add_money: 'Parayı eklemek için kalan süre',
  // Joins two ready-made texts and adds no units. With given "50 USD" and time "3 dk" it reads
  // "Gönderdiğiniz: 50 USD. Geçen süre: 3 dk."
  trade_given_for_it: ({ given, time }: Values<'given' | 'time'>) => `Gönderdiğiniz: ${given}. Geçen süre: ${time}.`,

  // The money of somebody who took it out of their wallet
  trade_payout_delivered: 'Banka hesabınızda',
  trade_payout_cancelled: 'Cüzdanınıza geri döndü',
  trade_payout_failed: 'Reddedildi, cüzdanınıza geri döndü',
  trade_payout_on_its_way: 'Bankanıza gidiyor',

  // Depositing a coin for a trade
  trade_try_start: 'Şimdi kontrol et',

  // Questions before something final
  trade_something_wrong: 'Bir sorun mu var?',
  trade_do_not_accept: 'Şu anda ödeyemem',
  trade_command_under_way: 'Bu her zamankinden uzun sürüyor. Hâlâ üzerinde çalışıyoruz, tekrar basmanız gerekmez.',
  trade_keep: 'İşlemi sürdür',
  // The ending of the noun carries the direction: "kullanıcısından" buys from the partner, and
  // "kullanıcısına" in the next entry sells to them.
  trade_open_buyer: ({ partner, coin }: Values<'partner' | 'coin'>) => `${partner} kullanıcısından ${coin} alıyorsunuz`,
  trade_open_seller: ({ partner, coin }: Values<'partner' | 'coin'>) => `${partner} kullanıcısına ${coin} satıyorsunuz`,
  trade_next: ({ partner, money }: Facts) => `Sıradaki: ${partner}, ${money}`,
  trade_not_released: ({ coin }: Facts) => `${coin} teslim edilmedi ve hâlâ kilitli.`,
  // The money runs against the coin, so the endings are swapped: the buyer's amount goes to the
  // partner and the seller's comes from them.
  trade_open_money_buyer: ({ amount, partner }: Values<'amount' | 'partner'>) => `${partner} kullanıcısına ${amount}`,
  trade_open_money_seller: ({ amount, partner }: Values<'amount' | 'partner'>) =>
    `${partner} kullanıcısından ${amount}`,
  // Turkish keeps the noun singular after a number, so one form serves every count: 1 gives "+1
  // işlem daha" and 5 gives "+5 işlem daha".
  trade_open_more: ({ count }: Values<'count'>) => `+${count} işlem daha`,
  trade_task_pay: 'Şimdi ödeyin',
  trade_task_say_paid: 'Ödediğinizi onaylayın',
  trade_task_release: 'Paranın geldiğini kontrol edin, sonra teslim edin',
  trade_task_redeem: 'Hediye kartını hesabınıza yükleyin, sonra teslim edin',
  trade_task_deposit: 'Coinlerinizi yatırın',
  trade_task_prove: 'Dekontunuzu ekleyin',
  trade_may_be_old: 'Şu anda sunucularımıza ulaşılamıyor, bu bilgiler değişmiş olabilir. Denemeye devam ediyoruz.',
  trade_not_found: 'Hesabınızda böyle bir işlem yok. Numarasını kontrol edin.',
  trade_confirm_sent_to: ({ money, account }: Values<'money' | 'account'>) =>
    `${account} hesabına ${money} gönderdiniz mi?`,
  trade_cancel_explanation: ({ partner, coin }: Facts) =>
    `${coin}, ${partner} kullanıcısına geri dönecek ve siz hiçbir şey almayacaksınız.`,
  trade_cancel_before_start: 'Henüz hiçbir şey kilitli değil. İşlem sona erer, ikinizin de elindeki kendisinde kalır.',
  trade_cancel_not_when_paid: 'Parayı zaten gönderdiyseniz iptal etmeyin.',
  // The payment has been reported here, so cancelling is discouraged while the partner holds the
  // money, and a dispute is offered instead. In the next entry a dispute is already running, so
  // that offer is left out.
  trade_cancel_after_paying: ({ partner }: Facts) =>
    `Bu işlemin ödendiği bildirildi. Paranız ${partner} kullanıcısındaysa iptal etmeyin. Bunun yerine itiraz edin, destek ekibimiz size yardımcı olur.`,
  trade_cancel_in_dispute: ({ partner }: Facts) =>
    `${partner} ödemeyi aldıysa iptal etmeyin. Destek ekibimiz bu işlemi zaten inceliyor.`,
  trade_where_is_money: 'Paranız şimdi nerede?',
  trade_money_not_sent: 'Hesabımda. Hiç göndermedim.',
  trade_money_returned: 'Hesabıma geri döndü.',
  trade_see_full_amount: ({ money }: Facts) => `${money} tutarının tamamını orada görüyorum`,
  trade_looked_for_message: ({ memo }: Values<'memo'>) => `${memo} açıklamalı bir havale aradım`,
  trade_release_question: ({ coin }: Facts) => `${coin} alıcıya teslim edilsin mi?`,
  trade_release_later: 'Henüz değil',
  trade_release_confirm: ({ coin }: Facts) => `${coin} teslim et`,
  // Said before the last step because the coin moves at once and the seller can't take it back.
  trade_release_is_final: ({ partner, coin }: Facts) =>
    `${coin} hemen ${partner} kullanıcısına geçecek. Bunun geri dönüşü yok.`,
  trade_money_is_there: ({ money }: Facts) => `Ödeme aldığım hesabı kontrol ettim, ${money} orada`,
  trade_remind_partner: ({ username }: Values<'username'>) => `${username} kullanıcısına hatırlat`,
  trade_what_happened: 'Ne oldu?',

  // What they think of each other
  trade_feedback_question: ({ user }: Values<'user'>) => `${user} ile işleminiz nasıldı?`,
  trade_feedback_words: 'Herkesin okuyabileceği yorumunuz (isteğe bağlı)',
  trade_feedback_send: 'Gönder',
  survey: 'Anket',
};
