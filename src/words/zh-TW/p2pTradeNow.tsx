/*
 * Tells the buyer or the seller what is happening in a trade and who has to act next. A key names
 * the reader and then the trade's state, with endings that set apart trades paid from a wallet, to
 * a bank that reports payments, or by gift card. Buyer and seller entries for one state describe
 * the same event from two sides, so a changed rule has to be changed in both. The table picks
 * nothing itself: the caller chooses the key and supplies the blanks, and some entries are strings
 * while others are functions.
 */
import type { Translated, Values } from '@/i18n/table';
import { ButtonName, VText } from '@/ui/markup';
import type { p2pTradeNow as english } from '../en/p2pTradeNow';

/**
 * One shape for the trade's facts, so that entries can be handed the same object and take from it
 * what they print. The sentences add no currency to money, so it must include one, as in '100
 * USD'.
 */
type Facts = Values<'partner' | 'coin' | 'money'>;

/** What goes on in a trade at this moment, by who reads it and where the trade stands. */
export const p2pTradeNow: Translated<typeof english> = {
  // Titles where a status has no other
  trade_title_buyer_awaiting: '請先不要付款',
  trade_title_buyer_stopped: '請勿付款',
  trade_title_buyer_aborted: '這筆交易沒有開始',
  trade_title_buyer_awaiting_fiat: '請為錢包儲值',
  trade_title_buyer_aborted_fiat: '這筆交易沒有開始',
  // The one title in this group that is a function, because it names the coin.
  trade_title_seller_awaiting: ({ coin }: Facts) => `請轉入您要賣的 ${coin}`,
  trade_title_seller_aborted: '這筆交易沒有開始',
  trade_title_seller_awaiting_fiat: '等待買家的錢到位',
  trade_title_seller_paid: '請確認款項是否入帳',
  trade_title_seller_card_given: '請兌換禮品卡',
  trade_title_seller_aborted_fiat: '這筆交易沒有開始',

  // What happens next, and who has to act
  trade_now_buyer_awaiting: ({ partner, coin }: Facts) =>
    `${partner} 還沒有轉入 ${coin}。${coin} 為您鎖定後，我們會立即告訴您如何付款。`,
  // The wallet is charged when the coin arrives, not when the trade is opened. That is why the
  // buyer is asked to have enough available at that later time.
  trade_now_buyer_awaiting_from_wallet: ({ partner, coin, money }: Facts) =>
    `${partner} 還沒有轉入 ${coin}。${coin} 一入帳就會轉給您，同時從您的錢包扣除 ${money}。請確保屆時可用餘額足夠。`,
  trade_now_buyer_aborted: ({ coin }: Facts) => `${coin} 從未為您鎖定，請勿付款。`,
  // Two things must hold before the coin is delivered: enough available balance, and a partner who
  // still has the coin. Nothing is promised as locked in the meantime;
  // trade_now_seller_awaiting_fiat tells the seller the same.
  trade_now_buyer_awaiting_fiat: ({ partner, coin, money }: Facts) =>
    `您用錢包支付 ${money}，但可用餘額還不夠。可用餘額足夠後，只要 ${partner} 屆時仍有 ${coin}，您就會收到。`,
  trade_now_buyer_aborted_fiat: '我們沒有從您的錢包扣款。如果您已經匯出儲值款項，它會進入您的錢包。',
  // The button is named by the key of its label instead of by its words. JSX drops the line breaks
  // around the element, so the brackets 「 and 」 close directly on the name without spaces.
  // trade_now_buyer_picked has the same sentence for another state.
  trade_now_buyer_unpaid: () => (
    <VText>
      請向下方帳戶準確轉入此金額，然後點選「
      <ButtonName of="trade_mark_as_paid" />
      」。
    </VText>
  ),
  // Speaks first to a buyer who paid before the trade was reopened, since the usual request to pay
  // could lead to a second transfer.
  trade_now_buyer_reopened: () => (
    <VText>
      如果您已經付款，請勿再次付款，只需點選「
      <ButtonName of="trade_mark_as_paid" />
      」。如果還沒有付款，請先準確支付此金額。
    </VText>
  ),
  trade_now_buyer_terms: ({ partner }: Facts) => `請先閱讀 ${partner} 的交易條款。然後我們會告訴您如何付款。`,
  trade_now_buyer_to_confirm: '請先填寫下方的表單。然後我們會告訴您如何付款。',
  trade_now_buyer_picked: () => (
    <VText>
      請向下方帳戶準確轉入此金額，然後點選「
      <ButtonName of="trade_mark_as_paid" />
      」。
    </VText>
  ),
  trade_now_buyer_pickable: '請確定您現在就能轉出這筆金額，再接受交易。接受後，我們會告訴您付到哪裡。',
  // Covers both buyers: one who has not paid owes nothing, and one who has must say so before the
  // time runs out, which brings in support. The button it names takes its words from
  // trade_paid_already.
  trade_now_buyer_stopped: ({ partner }: Facts) => (
    <VText>
      我們已停止您與 {partner} 的這筆交易，您不用付任何錢。已經付款了？請在時間結束前點選「
      <ButtonName of="trade_paid_already" />
      」，由我們的客服裁決。
    </VText>
  ),
  trade_paid_already: '我已經付款了',
  trade_now_buyer_unpicked: '幣已不再為您鎖定，請勿付款。',
  trade_now_buyer_paid: ({ partner, coin }: Facts) =>
    `${partner} 需要確認款項入帳，然後把 ${coin} 轉給您。在此之前，請保留付款證明。如果逾時，我們的客服會介入查證。`,
  trade_now_buyer_disputed: ({ coin }: Facts) =>
    `我們的客服正在查證這筆交易並會作出裁決。在此之前，${coin} 會一直鎖定。如果客服有疑問，請在聊天中回答。`,
  trade_now_buyer_released: ({ coin }: Facts) => `${coin} 已歸您所有。`,
  // This and the entry for investments say 如果 because neither is told whether the shop payment or
  // the investment is still waiting for the coin.
  trade_now_buyer_released_for_shop: ({ coin }: Facts) =>
    `${coin} 已入帳。如果您還有未完成的商家付款，我們會用它來支付。`,
  trade_now_buyer_released_for_investment: ({ coin }: Facts) =>
    `${coin} 已入帳。如果您的投資還在等這筆幣，我們會用它來投資。`,
  trade_now_buyer_decided_released: ({ coin }: Facts) => `我們的客服查到了您的付款。${coin} 已歸您所有。`,
  // The coin goes back to the seller by decision, so a buyer who did pay is sent to support with
  // proof. The seller's counterpart asks for word if money arrived after all.
  trade_now_buyer_decided_cancelled: ({ partner, coin }: Facts) =>
    `我們的客服決定將 ${coin} 退回 ${partner}。如果您已付款但沒有收到退款，請把付款證明傳給客服。`,
  trade_now_buyer_cancelled: ({ partner, coin }: Facts) => `現在請勿付款。${coin} 已退回 ${partner}。`,
  // Gives the missed deadline as the reason, which trade_now_buyer_cancelled leaves out. Both warn
  // against paying now, because the coin is no longer held for this buyer.
  trade_now_buyer_cancelled_automatically: ({ coin, partner }: Facts) =>
    `您沒有在期限內確認付款，${coin} 已退回 ${partner}。現在請勿付款。`,

  trade_now_seller_awaiting: ({ partner }: Facts) =>
    `請把這筆幣轉到下方地址。我們會將其鎖定，然後由 ${partner} 向您付款。`,
  // Shown when the wallet already has enough; the first thing said is not to send the coin again.
  // The button is a way on if the trade still does not start.
  trade_now_seller_covered: () => (
    <VText>
      您的錢包餘額現已足夠，請勿再轉入。如果交易稍後仍未開始，請點選「
      <ButtonName of="trade_try_start" />
      」。
    </VText>
  ),
  // A deposit that arrives after the trade failed to start is credited to the seller's wallet, so
  // the coin is not described as lost.
  trade_now_seller_aborted: ({ coin }: Facts) => `${coin} 仍歸您所有。如果您已經轉到這筆交易的地址，它會進入您的錢包。`,
  trade_now_seller_awaiting_fiat: ({ partner, coin }: Facts) =>
    `${partner} 還需要為自己的錢包儲值。錢到位後，只要您屆時仍有 ${coin}，就會立即收到付款。在此之前，${coin} 仍歸您所有。`,
  trade_now_seller_aborted_fiat: ({ coin }: Facts) => `您沒有收到付款，我們也沒有從您那裡扣除 ${coin}。`,
  trade_now_seller_unpaid: ({ partner, coin }: Facts) =>
    `${partner} 需要向您轉這筆金額。您或我們的客服確認款項已付後，對方才會收到您的 ${coin}。`,
  // Warns that the buyer may have paid already, then repeats the rule from
  // trade_now_seller_unpaid: the coin moves after the seller or support confirms the payment.
  trade_now_seller_reopened: ({ partner, coin }: Facts) =>
    `${partner} 重新開啟了此交易，可能已經付款。您或我們的客服確認款項已付後，對方才會收到您的 ${coin}。`,
  trade_now_seller_picked: ({ partner, coin }: Facts) =>
    `${partner} 已接受交易，正在向您轉這筆金額。您或我們的客服確認款項已付後，對方才會收到您的 ${coin}。`,
  trade_now_seller_pickable: ({ partner }: Facts) => `${partner} 需要先接受交易，然後向您轉這筆金額。`,
  // The return of the coin depends on the buyer not having paid. It must stay conditional, since
  // the buyer's text for this state lets them claim a payment and have support decide.
  trade_now_seller_stopped: ({ partner, coin }: Facts) =>
    `我們已停止這筆交易，並請 ${partner} 不要付款。如果 ${partner} 尚未付款，您的 ${coin} 會退回錢包。`,
  trade_now_seller_unpicked: ({ coin }: Facts) => `您的 ${coin} 已退回錢包。`,
  // The buyer's claim is not proof, so the seller is asked to find the exact amount in the account
  // before confirming.
  trade_now_seller_paid: ({ partner }: Facts) =>
    `${partner} 表示已經轉出款項。請查看您的收款帳戶，看到金額完全一致的款項後再確認。如果逾時，我們的客服會介入查證。`,
  trade_now_seller_disputed: ({ coin }: Facts) =>
    `我們的客服正在查證這筆交易並會作出裁決。在此之前，您的 ${coin} 會一直鎖定。如果您沒有收到付款，請在聊天中說明，並在那裡回答客服的問題。`,
  trade_now_seller_released: ({ partner, coin }: Facts) => `您已收到款項，${partner} 已收到 ${coin}。`,
  trade_now_seller_decided_released: ({ partner, coin }: Facts) =>
    `我們的客服查到了付款，${coin} 已轉給 ${partner}。如果款項沒有到您的帳戶，請聯絡客服。`,
  trade_now_seller_decided_cancelled: ({ coin }: Facts) =>
    `我們的客服決定將您的 ${coin} 退回您的錢包。如果您收到了付款，請告訴客服。`,
  trade_now_seller_cancelled: ({ coin }: Facts) => `您的 ${coin} 已退回錢包。如果您還是收到了付款，請告訴客服。`,
  trade_now_seller_cancelled_automatically: ({ partner, coin }: Facts) =>
    `${partner} 沒有在期限內確認付款，您的 ${coin} 已退回錢包。如果您還是收到了付款，請告訴客服。`,
  trade_now_withdrawer_unpaid: '後續進展請查看您的提領。如果您還是收到了這筆交易的付款，請告訴客服。',
  trade_now_withdrawer_stopped: ({ partner }: Facts) =>
    `我們已停止這筆交易，並請 ${partner} 不要付款。後續進展請查看您的提領。`,
  trade_see_withdrawal: '查看提領',

  // Paid to an account whose bank tells us of payments
  trade_title_arrived: '款項已入帳',
  trade_title_paid_to_bank: '等待銀行通知',
  // Asks for an account in the buyer's own name, the exact amount and the transfer note. After
  // that the seller's bank report, rather than the seller, leads to the coin being delivered.
  trade_now_buyer_unpaid_to_bank: ({ partner, coin }: Facts) => (
    <VText>
      請用您本人名下的帳戶，向下方帳戶準確轉入此金額，並填寫轉帳備註。然後點選「
      <ButtonName of="trade_mark_as_paid" />
      」。{partner} 的銀行通知收到您的付款後，您會立即收到 {coin}。
    </VText>
  ),
  trade_now_buyer_paid_to_bank: ({ coin, partner }: Facts) =>
    `${partner} 的銀行通知收到您的付款後，您會立即收到 ${coin}。在此之前，請保留付款證明。`,
  trade_now_buyer_arrived: ({ partner, coin }: Facts) =>
    `${partner} 的銀行已通知收到您的付款。幾秒鐘後，${coin} 就歸您所有。`,
  trade_now_seller_unpaid_to_bank: ({ partner, coin }: Facts) =>
    `${partner} 需要向您轉這筆金額。您的銀行一通知入帳，我們就替您把 ${coin} 轉給買家。`,
  // The seller may also release by hand on seeing the exact amount before the bank reports it, so
  // a slow report need not hold up the trade.
  trade_now_seller_paid_to_bank: ({ partner, coin }: Facts) =>
    `${partner} 表示已經轉出款項。您的銀行一通知入帳，我們就把 ${coin} 轉給買家。如果在此之前您已在帳戶中看到金額完全一致的款項，也可以自己把幣轉給買家。`,
  trade_now_seller_arrived: ({ partner, coin }: Facts) =>
    `您的銀行已通知收到金額完全一致的款項。幾秒鐘後，${partner} 就會收到 ${coin}。`,
  // Keeps a buyer whose money may have arrived from transferring it twice. The trade is still open
  // here, so marking it as paid is enough; trade_now_buyer_paid_after_end asks for the trade to be
  // reopened instead.
  trade_now_buyer_may_have_paid: ({ partner }: Facts) => (
    <VText>
      {partner} 收到了一筆款項，可能是您付的。如果是，請勿再次轉帳：點選「
      <ButtonName of="trade_mark_as_paid" />
      」，並在聊天中向 {partner} 確認。
    </VText>
  ),
  trade_now_buyer_paid_after_end: ({ partner }: Facts) => (
    <VText>
      {partner} 收到了一筆款項，可能是您付的。如果是，請勿再次轉帳：點選「
      <ButtonName of="trade_reopen" />
      」。如果已經無法重新開啟，請聯絡客服。
    </VText>
  ),
  // The buyer has not yet said they paid, so the seller is told to ask in the chat first. In
  // trade_now_seller_may_be_paid the seller is told to check the account and confirm.
  trade_now_seller_may_have_paid: ({ partner, coin }: Facts) =>
    `您的銀行通知有一筆款項入帳，可能是 ${partner} 付的，請在聊天中詢問對方。對方在這裡確認付款後，由您決定是否把 ${coin} 轉給對方。`,
  trade_now_seller_may_be_paid: ({ partner }: Facts) =>
    `您的銀行通知有一筆款項入帳，可能是 ${partner} 付的。請查看您的銀行帳戶，看到金額完全一致的款項後再確認。如果逾時，我們的客服會介入查證。`,
  similar_vtxes_buyer: ({ partner }: Facts) =>
    `這筆款項已到 ${partner} 的帳戶。我們無法確定它就是這筆交易的付款，需要由 ${partner} 確認。`,
  similar_vtxes_seller: ({ partner }: Facts) => `這可能是 ${partner} 的付款。請與這筆交易對照，並在您的帳戶中確認。`,
  similar_vtxes_sender: ({ name }: Values<'name'>) => `付款人：${name}`,
  // A differing name is treated as a possible fraud, so the advice is to hold the coin and ask
  // support first.
  similar_vtxes_other_sender: ({ partner }: Values<'partner'>) =>
    `付款人的姓名與 ${partner} 的不符，可能是詐騙。如有疑問，請先洽詢客服，不要轉出任何幣。`,

  // The same for gift cards
  trade_now_buyer_card_reopened: () => (
    <VText>
      如果您已經傳送序號，請勿再傳其他序號，只需點選「
      <ButtonName of="trade_mark_as_paid" />
      」。如果還沒有傳送，請先在下方輸入。
    </VText>
  ),
  // Takes Values although it returns markup, since card is plain text. The card's face value has
  // to equal the amount of the trade.
  trade_now_buyer_card: ({ card }: Values<'card'>) => (
    <VText>
      請在下方輸入您的 {card} 禮品卡序號。卡的面額必須等於此金額。然後點選「
      <ButtonName of="trade_mark_as_paid" />
      」。
    </VText>
  ),
  trade_now_buyer_card_pickable: ({ card }: Values<'card'>) =>
    `請先確認您已有面額等於此金額的 ${card} 禮品卡，再接受交易。接受後，您可以在這裡輸入序號。`,
  trade_now_seller_card: ({ partner, card, coin }: Values<'partner' | 'card' | 'coin'>) =>
    `${partner} 需要把一張等於此金額的 ${card} 禮品卡序號傳給您。您或我們的客服確認付款有效後，對方才會收到您的 ${coin}。`,
  // The order matters: redeem first, confirm afterwards. A code that was merely sent does not show
  // that the full value can be had.
  trade_now_seller_card_given: ({ partner, card }: Values<'partner' | 'card'>) =>
    `${partner} 表示已經傳送 ${card} 禮品卡的序號。請先兌換，拿到全部面額後再確認。`,
  trade_now_buyer_card_given: ({ partner, coin }: Facts) =>
    `${partner} 需要兌換禮品卡，然後把 ${coin} 轉給您。在此之前，請保留禮品卡和購卡證明。如果逾時，我們的客服會介入查證。`,
  trade_now_seller_card_released: ({ partner, coin }: Facts) => `禮品卡歸您，${partner} 已收到 ${coin}。`,
  trade_card_confirm_code: ({ partner, code, money }: Values<'partner' | 'code' | 'money'>) =>
    `您傳給 ${partner} 的序號是 ${code}。這張禮品卡的面額是否滿 ${money}？`,
  trade_card_cancel_not_when_sent: '如果您已經傳送序號，請勿取消。',
  // Cancelling cannot take back a code that the partner has already read, so the buyer is pointed
  // to a dispute instead.
  trade_card_cancel_after_paying: ({ partner }: Facts) =>
    `如果您傳送的序號正確，請勿取消：取消後，${partner} 仍可兌換禮品卡。請提出申訴，我們的客服會幫助您。`,
  trade_card_why_unused: '禮品卡怎麼了？',
  trade_card_not_sent: '我從未傳送正確的序號。',
  trade_card_not_redeemed: '序號沒有被兌換。',
  trade_card_still_full: ({ money }: Facts) => `我已確認，禮品卡裡仍有全額的 ${money}`,
  trade_card_payment: '用禮品卡付款',
  trade_card_send_code: '傳送序號',
  trade_card_code_sent: ({ code }: Values<'code'>) => `已傳送的序號：${code}`,
  trade_card_is_redeemed: ({ money }: Values<'money'>) => `我已兌換禮品卡，面額為 ${money}`,

  // Steps of the buyer
  trade_buyer_step_locked: ({ coin }: Values<'coin'>) => `${coin} 已鎖定`,
  trade_buyer_step_money: '錢已備好',
  trade_buyer_step_accept: '您接受',
  trade_buyer_step_pay: '您付款',
  trade_buyer_step_get: ({ coin }: Values<'coin'>) => `您收到 ${coin}`,

  // Around the coin
  trade_locked_for_you: '已為您鎖定',
  trade_buyer_is_safe: ({ partner, coin }: Facts) => `我們已鎖定 ${coin}，${partner} 無法在您付款期間收回。`,
  trade_disputed_buyer_is_safe: ({ partner, coin }: Facts) => `客服裁決期間，${partner} 無法收回 ${coin}。`,
  // Promises the coin stays locked past the deadline: a late confirmation brings in support rather
  // than undoing the trade.
  trade_paid_buyer_is_safe: ({ coin }: Facts) => `${coin} 會一直鎖定。如果付款沒有準時確認，我們的客服會介入。`,
  trade_time_seller_deposits: ({ partner }: Facts) => `${partner} 轉入幣的剩餘時間`,
  trade_time_bank_reports: ({ partner }: Facts) => `${partner} 的銀行通知入帳的剩餘時間`,
  trade_time_own_bank_reports: '您的銀行通知入帳的剩餘時間',
  trade_buyer_time_to_add_money: '買家儲值的剩餘時間',
  trade_buyer_time_to_accept: '買家接受交易的剩餘時間',
  trade_go_on_to_coin: ({ money, coin }: Values<'money' | 'coin'>) => `${money} 已在您的錢包裡。現在用它買入 ${coin}？`,
  trade_add_money: '儲值',
  trade_time_add_money: '儲值的剩餘時間',
  trade_given_for_it: ({ given, time }: Values<'given' | 'time'>) => `您付出了 ${given}，花了 ${time}。`,

  // The money of somebody who took it out of their wallet
  trade_payout_delivered: '已到您的銀行帳戶',
  trade_payout_cancelled: '已退回您的錢包',
  trade_payout_failed: '被拒，已退回您的錢包',
  trade_payout_on_its_way: '正在轉往您的銀行',

  // Depositing a coin for a trade
  trade_try_start: '立即檢查',

  // Questions before something final
  trade_something_wrong: '有問題？',
  trade_do_not_accept: '我現在無法付款',
  trade_command_under_way: '這次花的時間比平常久。我們仍在處理，不用再次點選。',
  trade_keep: '保留交易',
  trade_open_buyer: ({ partner, coin }: Values<'partner' | 'coin'>) => `您正在向 ${partner} 買 ${coin}`,
  trade_open_seller: ({ partner, coin }: Values<'partner' | 'coin'>) => `您正在賣 ${coin} 給 ${partner}`,
  // Announces the next trade in a row; the comma and the order are fixed here, as in '下一筆：amy，100
  // USD'.
  trade_next: ({ partner, money }: Facts) => `下一筆：${partner}，${money}`,
  trade_not_released: ({ coin }: Facts) => `${coin} 沒有轉給買家，仍處於鎖定狀態。`,
  trade_open_money_buyer: ({ amount, partner }: Values<'amount' | 'partner'>) => `付 ${amount} 給 ${partner}`,
  trade_open_money_seller: ({ amount, partner }: Values<'amount' | 'partner'>) => `收 ${partner} 付的 ${amount}`,
  // count is the number of trades left over, not the total: with 5 open and 2 listed, 3 gives '還有
  // 3 筆'.
  trade_open_more: ({ count }: Values<'count'>) => `還有 ${count} 筆`,
  trade_task_pay: '立即付款',
  trade_task_say_paid: '確認您已付款',
  trade_task_release: '確認款項，然後放幣',
  trade_task_redeem: '兌換禮品卡，然後放幣',
  trade_task_deposit: '轉入您的幣',
  trade_task_prove: '新增付款證明',
  trade_may_be_old: '目前無法連線到伺服器，這裡的內容可能已有變化。我們會繼續嘗試。',
  trade_not_found: '您的帳戶中沒有這筆交易。請檢查交易編號。',
  trade_confirm_sent_to: ({ money, account }: Values<'money' | 'account'>) =>
    `您已經把 ${money} 轉到 ${account} 了嗎？`,
  trade_cancel_explanation: ({ partner, coin }: Facts) => `${coin} 會退回 ${partner}，您不會得到任何東西。`,
  trade_cancel_before_start: '目前沒有鎖定任何幣。交易會結束，雙方各自保留原有的錢和幣。',
  trade_cancel_not_when_paid: '如果您已經轉出款項，請勿取消。',
  // Marked as paid does not mean received, hence the condition. If the partner has the money,
  // cancelling would hand back the coin as well, so a dispute is advised.
  trade_cancel_after_paying: ({ partner }: Facts) =>
    `此交易已標記付款。如果錢在 ${partner} 那裡，請勿取消。請提出申訴，我們的客服會幫助您。`,
  trade_cancel_in_dispute: ({ partner }: Facts) => `如果 ${partner} 已收到付款，請勿取消。我們的客服正在查證這筆交易。`,
  trade_where_is_money: '您的錢現在在哪裡？',
  trade_money_not_sent: '在我的帳戶裡。我從未轉出。',
  trade_money_returned: '已經退回我的帳戶。',
  trade_see_full_amount: ({ money }: Facts) => `我在帳戶中看到了全額的 ${money}`,
  trade_looked_for_message: ({ memo }: Values<'memo'>) => `我找過備註為 ${memo} 的轉帳`,
  trade_release_question: ({ coin }: Facts) => `把 ${coin} 轉給買家？`,
  trade_release_later: '還沒',
  trade_release_confirm: ({ coin }: Facts) => `把 ${coin} 轉給買家`,
  // Goes with the question and the button above it as the last warning, because a release cannot
  // be undone.
  trade_release_is_final: ({ partner, coin }: Facts) => `${partner} 會立即收到 ${coin}。轉出後無法收回。`,
  trade_money_is_there: ({ money }: Facts) => `我已查看收款帳戶，${money} 已入帳`,
  trade_remind_partner: ({ username }: Values<'username'>) => `提醒 ${username}`,
  trade_what_happened: '發生了什麼？',

  // What they think of each other
  trade_feedback_question: ({ user }: Values<'user'>) => `您與 ${user} 的交易如何？`,
  trade_feedback_words: '您的意見，所有人都看得到（選填）',
  trade_feedback_send: '傳送',
  survey: '問卷',
};
