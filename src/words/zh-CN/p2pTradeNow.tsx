/*
 * Tells each side of a trade what is happening now and what to do next, for bank transfers, wallet
 * money, automatic bank notices and gift cards. Keys combine the reader, buyer or seller, with the
 * state of the trade, and the caller picks one by both. Most of the longer texts take the partner,
 * the coin and the money as ready-made text and keep no state. Sentences that mention a button
 * return JSX and refer to it by key through ButtonName, while the rest are strings. The wording
 * follows the lock on the coin: before it, nobody should pay; after it, the seller's coin waits
 * for the payment.
 */
import type { Translated, Values } from '@/i18n/table';
import { ButtonName, VText } from '@/ui/markup';
import type { p2pTradeNow as english } from '../en/p2pTradeNow';

/**
 * One object with these three facts can serve many entries, as each destructures just what its
 * sentence uses. Facts outside the set, such as card, code or memo, are typed at the entry that
 * needs them.
 */
type Facts = Values<'partner' | 'coin' | 'money'>;

/** What goes on in a trade at this moment, by who reads it and where the trade stands. */
export const p2pTradeNow: Translated<typeof english> = {
  // Titles where a status has no other
  trade_title_buyer_awaiting: '请先不要付款',
  trade_title_buyer_stopped: '请勿付款',
  trade_title_buyer_aborted: '这笔交易没有开始',
  trade_title_buyer_awaiting_fiat: '请给钱包充值',
  trade_title_buyer_aborted_fiat: '这笔交易没有开始',
  trade_title_seller_awaiting: ({ coin }: Facts) => `请充值您要卖的 ${coin}`,
  trade_title_seller_aborted: '这笔交易没有开始',
  trade_title_seller_awaiting_fiat: '等待买家的钱到位',
  trade_title_seller_paid: '请核实款项是否到账',
  trade_title_seller_card_given: '请兑换礼品卡',
  trade_title_seller_aborted_fiat: '这笔交易没有开始',

  // What happens next, and who has to act
  trade_now_buyer_awaiting: ({ partner, coin }: Facts) =>
    `${partner} 还没有充值 ${coin}。${coin} 为您锁定后，我们会立即告诉您怎样付款。`,
  // The wallet variant of trade_now_buyer_awaiting: no payment step follows, because the money is
  // taken the moment the coin arrives. The buyer is therefore asked to keep enough available
  // balance until then.
  trade_now_buyer_awaiting_from_wallet: ({ partner, coin, money }: Facts) =>
    `${partner} 还没有充值 ${coin}。${coin} 一到账就会转给您，同时从您的钱包扣除 ${money}。请确保届时可用余额足够。`,
  trade_now_buyer_aborted: ({ coin }: Facts) => `${coin} 从未为您锁定，请勿付款。`,
  // Two conditions must hold together: the buyer's balance has to suffice, and the partner must
  // still have the coin at that time. Nothing is promised as locked yet.
  trade_now_buyer_awaiting_fiat: ({ partner, coin, money }: Facts) =>
    `您用钱包支付 ${money}，但可用余额还不够。可用余额足够后，只要 ${partner} 届时仍有 ${coin}，您就会收到。`,
  trade_now_buyer_aborted_fiat: '我们没有从您的钱包扣款。如果您已经汇出充值款项，它会进入您的钱包。',
  trade_now_buyer_unpaid: () => (
    <VText>
      请向下方账户准确转入此金额，然后点击“
      <ButtonName of="trade_mark_as_paid" />
      ”。
    </VText>
  ),
  // A reopened trade may already have been paid, so the text puts that case first and forbids a
  // second transfer. The quotation marks close tightly around the button's name because JSX trims
  // the line breaks between them.
  trade_now_buyer_reopened: () => (
    <VText>
      如果您已经付款，请勿再次付款，只需点击“
      <ButtonName of="trade_mark_as_paid" />
      ”。如果还没有付款，请先准确支付此金额。
    </VText>
  ),
  trade_now_buyer_terms: ({ partner }: Facts) => `请先阅读 ${partner} 的交易条款。然后我们会告诉您怎样付款。`,
  trade_now_buyer_to_confirm: '请先填写下面的表单。然后我们会告诉您怎样付款。',
  trade_now_buyer_picked: () => (
    <VText>
      请向下方账户准确转入此金额，然后点击“
      <ButtonName of="trade_mark_as_paid" />
      ”。
    </VText>
  ),
  trade_now_buyer_pickable: '请确定您现在就能转出这笔金额，再接受交易。接受后，我们会告诉您付到哪里。',
  // An unpaid buyer has nothing to do here. One who has already paid must press the button before
  // time runs out, so that support decides. The button's words stand in this table under
  // trade_paid_already.
  trade_now_buyer_stopped: ({ partner }: Facts) => (
    <VText>
      我们已停止您与 {partner} 的这笔交易，您不用付任何钱。已经付款了？请在时间结束前点击“
      <ButtonName of="trade_paid_already" />
      ”，由我们的客服裁定。
    </VText>
  ),
  trade_paid_already: '我已经付款了',
  trade_now_buyer_unpicked: '币已不再为您锁定，请勿付款。',
  trade_now_buyer_paid: ({ partner, coin }: Facts) =>
    `${partner} 需要核实款项到账，然后把 ${coin} 转给您。在此之前，请保留付款凭证。如果超时，我们的客服会介入核查。`,
  trade_now_buyer_disputed: ({ coin }: Facts) =>
    `我们的客服正在核查这笔交易并会作出裁定。在此之前，${coin} 会一直锁定。如果客服有疑问，请在聊天中回答。`,
  trade_now_buyer_released: ({ coin }: Facts) => `${coin} 已归您所有。`,
  // The coin has arrived in any case, but it goes on to a merchant only if a payment is still
  // open. The condition keeps the sentence true when that payment has closed meanwhile.
  trade_now_buyer_released_for_shop: ({ coin }: Facts) =>
    `${coin} 已到账。如果您还有未完成的商户付款，我们会用它来支付。`,
  trade_now_buyer_released_for_investment: ({ coin }: Facts) =>
    `${coin} 已到账。如果您的投资还在等这笔币，我们会用它来投资。`,
  trade_now_buyer_decided_released: ({ coin }: Facts) => `我们的客服查到了您的付款。${coin} 已归您所有。`,
  // Support has decided against the buyer, who may still have paid; so, unlike a plain
  // cancellation, the text asks for proof of payment if no refund came.
  trade_now_buyer_decided_cancelled: ({ partner, coin }: Facts) =>
    `我们的客服决定将 ${coin} 退回 ${partner}。如果您已付款但没有收到退款，请把付款凭证发给客服。`,
  trade_now_buyer_cancelled: ({ partner, coin }: Facts) => `现在请勿付款。${coin} 已退回 ${partner}。`,
  // The cause is the missed deadline for confirming payment. The result is that of
  // trade_now_buyer_cancelled: the coin is back with the partner, and paying now would buy
  // nothing.
  trade_now_buyer_cancelled_automatically: ({ coin, partner }: Facts) =>
    `您没有在时限内确认付款，${coin} 已退回 ${partner}。现在请勿付款。`,

  trade_now_seller_awaiting: ({ partner }: Facts) =>
    `请把这笔币转到下方地址。我们会将其锁定，然后由 ${partner} 向您付款。`,
  // Used once the balance is sufficient, so the first advice is to send no more. trade_try_start
  // is the key of the button's label, whose words are further down in this table.
  trade_now_seller_covered: () => (
    <VText>
      您的钱包余额现已足够，请勿再转入。如果交易稍后仍未开始，请点击“
      <ButtonName of="trade_try_start" />
      ”。
    </VText>
  ),
  trade_now_seller_aborted: ({ coin }: Facts) => `${coin} 仍归您所有。如果您已经转到这笔交易的地址，它会进入您的钱包。`,
  // The coin is not locked while the buyer is still filling the wallet. The trade goes through
  // when the money is there and the seller still has the coin, so spending it before then would
  // break the second condition.
  trade_now_seller_awaiting_fiat: ({ partner, coin }: Facts) =>
    `${partner} 还需要给自己的钱包充值。钱到位后，只要您届时仍有 ${coin}，就会立即收到付款。在此之前，${coin} 仍归您所有。`,
  trade_now_seller_aborted_fiat: ({ coin }: Facts) => `您没有收到付款，我们也没有从您那里扣除 ${coin}。`,
  trade_now_seller_unpaid: ({ partner, coin }: Facts) =>
    `${partner} 需要向您转这笔金额。您或我们的客服确认款项已付后，对方才会收到您的 ${coin}。`,
  // Warns the seller that money may already be under way from before the reopening. The coin still
  // moves only after the seller or support confirms.
  trade_now_seller_reopened: ({ partner, coin }: Facts) =>
    `${partner} 重新开启了此交易，可能已经付款。您或我们的客服确认款项已付后，对方才会收到您的 ${coin}。`,
  trade_now_seller_picked: ({ partner, coin }: Facts) =>
    `${partner} 已接受交易，正在向您转这笔金额。您或我们的客服确认款项已付后，对方才会收到您的 ${coin}。`,
  trade_now_seller_pickable: ({ partner }: Facts) => `${partner} 需要先接受交易，然后向您转这笔金额。`,
  // The coin's return depends on the partner not having paid, so the text does not promise it
  // outright; a buyer who did pay can still say so.
  trade_now_seller_stopped: ({ partner, coin }: Facts) =>
    `我们已停止这笔交易，并请 ${partner} 不要付款。如果 ${partner} 尚未付款，您的 ${coin} 会退回钱包。`,
  trade_now_seller_unpicked: ({ coin }: Facts) => `您的 ${coin} 已退回钱包。`,
  // The partner's word is not proof. The seller is to confirm after seeing the exact amount in the
  // account, because the coin cannot be taken back once it is released.
  trade_now_seller_paid: ({ partner }: Facts) =>
    `${partner} 表示已经转出款项。请查看您的收款账户，看到金额完全一致的款项后再确认。如果超时，我们的客服会介入核查。`,
  trade_now_seller_disputed: ({ coin }: Facts) =>
    `我们的客服正在核查这笔交易并会作出裁定。在此之前，您的 ${coin} 会一直锁定。如果您没有收到付款，请在聊天中说明，并在那里回答客服的问题。`,
  trade_now_seller_released: ({ partner, coin }: Facts) => `您已收到款项，${partner} 已收到 ${coin}。`,
  trade_now_seller_decided_released: ({ partner, coin }: Facts) =>
    `我们的客服查到了付款，${coin} 已转给 ${partner}。如果款项没有到您的账户，请联系客服。`,
  trade_now_seller_decided_cancelled: ({ coin }: Facts) =>
    `我们的客服决定将您的 ${coin} 退回您的钱包。如果您收到了付款，请告诉客服。`,
  trade_now_seller_cancelled: ({ coin }: Facts) => `您的 ${coin} 已退回钱包。如果您还是收到了付款，请告诉客服。`,
  // Names the missed deadline as the cause, where trade_now_seller_cancelled gives none. Both
  // cover money that arrives all the same.
  trade_now_seller_cancelled_automatically: ({ partner, coin }: Facts) =>
    `${partner} 没有在时限内确认付款，您的 ${coin} 已退回钱包。如果您还是收到了付款，请告诉客服。`,
  trade_now_withdrawer_unpaid: '后续进展请查看您的提现。如果您还是收到了这笔交易的付款，请告诉客服。',
  trade_now_withdrawer_stopped: ({ partner }: Facts) =>
    `我们已停止这笔交易，并请 ${partner} 不要付款。后续进展请查看您的提现。`,
  trade_see_withdrawal: '查看提现',

  // Paid to an account whose bank tells us of payments
  trade_title_arrived: '款项已到账',
  trade_title_paid_to_bank: '等待银行通知',
  // The buyer needs three things right: an account in their own name, the exact amount and the
  // transfer's message. Together they let the payment be told apart from others. The coin then
  // follows the bank's notice, not the press of the button.
  trade_now_buyer_unpaid_to_bank: ({ partner, coin }: Facts) => (
    <VText>
      请用您本人名下的账户，向下方账户准确转入此金额，并填写转账附言。然后点击“
      <ButtonName of="trade_mark_as_paid" />
      ”。{partner} 的银行通知收到您的付款后，您会立即收到 {coin}。
    </VText>
  ),
  trade_now_buyer_paid_to_bank: ({ coin, partner }: Facts) =>
    `${partner} 的银行通知收到您的付款后，您会立即收到 ${coin}。在此之前，请保留付款凭证。`,
  trade_now_buyer_arrived: ({ partner, coin }: Facts) =>
    `${partner} 的银行已通知收到您的付款。几秒钟后，${coin} 就归您所有。`,
  trade_now_seller_unpaid_to_bank: ({ partner, coin }: Facts) =>
    `${partner} 需要向您转这笔金额。您的银行一通知到账，我们就替您把 ${coin} 转给买家。`,
  // The bank's notice releases the coin by itself, but the seller need not wait for it: having
  // seen the exact amount, they can release by hand.
  trade_now_seller_paid_to_bank: ({ partner, coin }: Facts) =>
    `${partner} 表示已经转出款项。您的银行一通知到账，我们就把 ${coin} 转给买家。如果在此之前您已在账户中看到金额完全一致的款项，也可以自己把币转给买家。`,
  trade_now_seller_arrived: ({ partner, coin }: Facts) =>
    `您的银行已通知收到金额完全一致的款项。几秒钟后，${partner} 就会收到 ${coin}。`,
  // For a trade still running: the possible payment is claimed with the button for marking it as
  // paid, then settled with the partner in the chat. Paying again is ruled out first.
  trade_now_buyer_may_have_paid: ({ partner }: Facts) => (
    <VText>
      {partner} 收到了一笔款项，可能是您付的。如果是，请勿再次转账：点击“
      <ButtonName of="trade_mark_as_paid" />
      ”，并在聊天中向 {partner} 确认。
    </VText>
  ),
  // The same discovery after the trade has ended. Marking as paid no longer fits, so the button
  // named is the one that reopens the trade, with support as the way out when that is impossible.
  trade_now_buyer_paid_after_end: ({ partner }: Facts) => (
    <VText>
      {partner} 收到了一笔款项，可能是您付的。如果是，请勿再次转账：点击“
      <ButtonName of="trade_reopen" />
      ”。如果已经无法重新开启，请联系客服。
    </VText>
  ),
  // Here the buyer has not yet confirmed paying, so the order is: ask in the chat, wait for the
  // confirmation, then decide. trade_now_seller_may_be_paid leaves out the asking and sends the
  // seller to the bank account.
  trade_now_seller_may_have_paid: ({ partner, coin }: Facts) =>
    `您的银行通知有一笔款项到账，可能是 ${partner} 付的，请在聊天中询问对方。对方在这里确认付款后，由您决定是否把 ${coin} 转给对方。`,
  trade_now_seller_may_be_paid: ({ partner }: Facts) =>
    `您的银行通知有一笔款项到账，可能是 ${partner} 付的。请查看您的银行账户，看到金额完全一致的款项后再确认。如果超时，我们的客服会介入核查。`,
  similar_vtxes_buyer: ({ partner }: Facts) =>
    `这笔款项已到 ${partner} 的账户。我们无法确定它就是这笔交易的付款，需要由 ${partner} 核实。`,
  similar_vtxes_seller: ({ partner }: Facts) => `这可能是 ${partner} 的付款。请与这笔交易对照，并在您的账户中核实。`,
  similar_vtxes_sender: ({ name }: Values<'name'>) => `付款人：${name}`,
  // Shown when the payer's name and the partner's differ. The advice is to hold the coins back
  // until support has answered, since a release is final.
  similar_vtxes_other_sender: ({ partner }: Values<'partner'>) =>
    `付款人的姓名与 ${partner} 的不符，可能是诈骗。如有疑问，请先咨询客服，不要转出任何币。`,

  // The same for gift cards
  trade_now_buyer_card_reopened: () => (
    <VText>
      如果您已经发出卡密，请勿再发其他卡密，只需点击“
      <ButtonName of="trade_mark_as_paid" />
      ”。如果还没有发出，请先在下方输入。
    </VText>
  ),
  // The card's face value must equal the amount: for 100 USD, neither a card of 50 nor one of 200
  // will do. The card's name isn't one of the Facts, so the entry has its own type.
  trade_now_buyer_card: ({ card }: Values<'card'>) => (
    <VText>
      请在下方输入您的 {card} 礼品卡卡密。卡的面值必须等于此金额。然后点击“
      <ButtonName of="trade_mark_as_paid" />
      ”。
    </VText>
  ),
  trade_now_buyer_card_pickable: ({ card }: Values<'card'>) =>
    `请先确认您已有面值等于此金额的 ${card} 礼品卡，再接受交易。接受后，您可以在这里输入卡密。`,
  trade_now_seller_card: ({ partner, card, coin }: Values<'partner' | 'card' | 'coin'>) =>
    `${partner} 需要把一张等于此金额的 ${card} 礼品卡卡密发给您。您或我们的客服确认付款有效后，对方才会收到您的 ${coin}。`,
  // Redeeming comes before confirming. A code that merely looks right proves nothing about the
  // value left on the card.
  trade_now_seller_card_given: ({ partner, card }: Values<'partner' | 'card'>) =>
    `${partner} 表示已经发出 ${card} 礼品卡的卡密。请先兑换，拿到全部面值后再确认。`,
  trade_now_buyer_card_given: ({ partner, coin }: Facts) =>
    `${partner} 需要兑换礼品卡，然后把 ${coin} 转给您。在此之前，请保留礼品卡和购卡凭证。如果超时，我们的客服会介入核查。`,
  trade_now_seller_card_released: ({ partner, coin }: Facts) => `礼品卡归您，${partner} 已收到 ${coin}。`,
  // Repeats the code just as it was entered, so the sender can spot a typing error, and asks
  // whether the card holds the full amount.
  trade_card_confirm_code: ({ partner, code, money }: Values<'partner' | 'code' | 'money'>) =>
    `您发给 ${partner} 的卡密是 ${code}。这张礼品卡的面值是否满 ${money}？`,
  trade_card_cancel_not_when_sent: '如果您已经发出卡密，请勿取消。',
  // Cancelling returns the coin but does not undo a code already sent: the partner could still
  // redeem the card. That is why the text points to a dispute instead.
  trade_card_cancel_after_paying: ({ partner }: Facts) =>
    `如果您发出的卡密正确，请勿取消：取消后，${partner} 仍可兑换礼品卡。请提交申诉，我们的客服会帮助您。`,
  trade_card_why_unused: '礼品卡怎么了？',
  trade_card_not_sent: '我从未发出正确的卡密。',
  trade_card_not_redeemed: '卡密没有被兑换。',
  // The buyer's declaration that the card is unspent; trade_card_is_redeemed is the seller's
  // opposite claim about the same sum.
  trade_card_still_full: ({ money }: Facts) => `我已核实，礼品卡里仍有足额的 ${money}`,
  trade_card_payment: '用礼品卡付款',
  trade_card_send_code: '发送卡密',
  trade_card_code_sent: ({ code }: Values<'code'>) => `已发送的卡密：${code}`,
  trade_card_is_redeemed: ({ money }: Values<'money'>) => `我已兑换礼品卡，面值为 ${money}`,

  // Steps of the buyer
  trade_buyer_step_locked: ({ coin }: Values<'coin'>) => `${coin} 已锁定`,
  trade_buyer_step_money: '钱已备好',
  trade_buyer_step_accept: '您接受',
  trade_buyer_step_pay: '您付款',
  trade_buyer_step_get: ({ coin }: Values<'coin'>) => `您收到 ${coin}`,

  // Around the coin
  trade_locked_for_you: '已为您锁定',
  trade_buyer_is_safe: ({ partner, coin }: Facts) => `我们已锁定 ${coin}，${partner} 无法在您付款期间收回。`,
  // During a dispute the assurance rests on support's decision; trade_buyer_is_safe gives it for
  // the time in which the buyer pays.
  trade_disputed_buyer_is_safe: ({ partner, coin }: Facts) => `客服裁定期间，${partner} 无法收回 ${coin}。`,
  trade_paid_buyer_is_safe: ({ coin }: Facts) => `${coin} 会一直锁定。如果付款没有按时得到确认，我们的客服会介入。`,
  trade_time_seller_deposits: ({ partner }: Facts) => `${partner} 充币的剩余时间`,
  trade_time_bank_reports: ({ partner }: Facts) => `${partner} 的银行通知到账的剩余时间`,
  trade_time_own_bank_reports: '您的银行通知到账的剩余时间',
  trade_buyer_time_to_add_money: '买家充值的剩余时间',
  trade_buyer_time_to_accept: '买家接受交易的剩余时间',
  trade_go_on_to_coin: ({ money, coin }: Values<'money' | 'coin'>) => `${money} 已在您的钱包里。现在用它买入 ${coin}？`,
  trade_add_money: '充值',
  trade_time_add_money: '充值的剩余时间',
  // Sums up a finished trade. Both values arrive formatted, the duration with its unit, such as
  // '12 分钟'.
  trade_given_for_it: ({ given, time }: Values<'given' | 'time'>) => `您付出了 ${given}。用时 ${time}。`,

  // The money of somebody who took it out of their wallet
  trade_payout_delivered: '已到您的银行账户',
  trade_payout_cancelled: '已退回您的钱包',
  trade_payout_failed: '被拒，已退回您的钱包',
  trade_payout_on_its_way: '正在转往您的银行',

  // Depositing a coin for a trade
  trade_try_start: '立即检查',

  // Questions before something final
  trade_something_wrong: '有问题？',
  trade_do_not_accept: '我现在无法付款',
  trade_command_under_way: '这次用时比平时长。我们仍在处理，不用再次点击。',
  trade_keep: '保留交易',
  trade_open_buyer: ({ partner, coin }: Values<'partner' | 'coin'>) => `您正在向 ${partner} 买 ${coin}`,
  trade_open_seller: ({ partner, coin }: Values<'partner' | 'coin'>) => `您正在卖 ${coin} 给 ${partner}`,
  trade_next: ({ partner, money }: Facts) => `下一笔：${partner}，${money}`,
  trade_not_released: ({ coin }: Facts) => `${coin} 没有转给买家，仍处于锁定状态。`,
  trade_open_money_buyer: ({ amount, partner }: Values<'amount' | 'partner'>) => `付给 ${partner} ${amount}`,
  trade_open_money_seller: ({ amount, partner }: Values<'amount' | 'partner'>) => `收 ${partner} 付的 ${amount}`,
  // The count is the remainder, not the total: with 5 open trades and 2 listed, pass 3. Chinese
  // has no plural form, so 1 and 3 share this wording.
  trade_open_more: ({ count }: Values<'count'>) => `还有 ${count} 笔`,
  trade_task_pay: '立即付款',
  trade_task_say_paid: '确认您已付款',
  trade_task_release: '核实款项，然后放币',
  trade_task_redeem: '兑换礼品卡，然后放币',
  trade_task_deposit: '充入您的币',
  trade_task_prove: '添加付款凭证',
  trade_may_be_old: '目前无法连接服务器，这里的内容可能已有变化。我们会继续尝试。',
  trade_not_found: '您的账户中没有这笔交易。请检查交易编号。',
  trade_confirm_sent_to: ({ money, account }: Values<'money' | 'account'>) =>
    `您已经把 ${money} 转到 ${account} 了吗？`,
  trade_cancel_explanation: ({ partner, coin }: Facts) => `${coin} 会退回 ${partner}，您不会得到任何东西。`,
  trade_cancel_before_start: '目前没有锁定任何币。交易会结束，双方各自保留原有的钱和币。',
  trade_cancel_not_when_paid: '如果您已经转出款项，请勿取消。',
  // The trade is already marked as paid, so cancelling could leave the buyer without money and
  // coin. The way offered is a dispute; trade_cancel_in_dispute omits that advice because support
  // is already looking.
  trade_cancel_after_paying: ({ partner }: Facts) =>
    `此交易已标记付款。如果钱在 ${partner} 那里，请勿取消。请提交申诉，我们的客服会帮助您。`,
  trade_cancel_in_dispute: ({ partner }: Facts) => `如果 ${partner} 已收到付款，请勿取消。我们的客服正在核查这笔交易。`,
  trade_where_is_money: '您的钱现在在哪里？',
  trade_money_not_sent: '在我的账户里。我从未转出。',
  trade_money_returned: '已经退回我的账户。',
  trade_see_full_amount: ({ money }: Facts) => `我在账户中看到了足额的 ${money}`,
  // The seller states that they searched for the transfer by its message, which identifies it
  // better than the amount alone.
  trade_looked_for_message: ({ memo }: Values<'memo'>) => `我查找过附言为 ${memo} 的转账`,
  trade_release_question: ({ coin }: Facts) => `把 ${coin} 转给买家？`,
  trade_release_later: '暂不',
  trade_release_confirm: ({ coin }: Facts) => `把 ${coin} 转给买家`,
  // Belongs with the question and the button for releasing: it names who gets the coin and that
  // the step cannot be undone, which the seller must know before pressing.
  trade_release_is_final: ({ partner, coin }: Facts) => `${partner} 会立即收到 ${coin}。转出后无法收回。`,
  trade_money_is_there: ({ money }: Facts) => `我已查看收款账户，${money} 已到账`,
  trade_remind_partner: ({ username }: Values<'username'>) => `提醒 ${username}`,
  trade_what_happened: '发生了什么？',

  // What they think of each other
  trade_feedback_question: ({ user }: Values<'user'>) => `您与 ${user} 的交易怎么样？`,
  trade_feedback_words: '您的评论，所有人可见（选填）',
  trade_feedback_send: '发送',
  survey: '问卷',
};
