/*
 * Words each moment of a trade: its title, what happens next, what the reader has to do, and the
 * questions asked before a step that can't be undone. Entries go by reader (buyer, seller, or
 * somebody withdrawing money) and by the state of the trade, with variants for payment from a
 * wallet, to a bank that reports arrivals, and by gift card. Buyer and seller sentences for one
 * state describe the same event from two sides, so a change to one may call for a change to the
 * other. Markup is returned where a sentence names a button, plain text elsewhere.
 */
import type { Translated, Values } from '@/i18n/table';
import { ButtonName, VText } from '@/ui/markup';
import type { p2pTradeNow as english } from '../en/p2pTradeNow';

/**
 * The three values that many of the trade sentences share. Each entry takes out only those its
 * text uses, so a sentence can bring in another of the three without a new type. partner is a bare
 * name, since the sentences add さん themselves, and money needs its currency with it, since none is
 * written after it. Entries that need something else, such as card or code, list their own values.
 */
type Facts = Values<'partner' | 'coin' | 'money'>;

/** What goes on in a trade at this moment, by who reads it and where the trade stands. */
export const p2pTradeNow: Translated<typeof english> = {
  // Titles where a status has no other
  trade_title_buyer_awaiting: 'まだ支払わないでください',
  trade_title_buyer_stopped: '支払わないでください',
  trade_title_buyer_aborted: 'この取引は始まりませんでした',
  trade_title_buyer_awaiting_fiat: 'ウォレットに入金してください',
  trade_title_buyer_aborted_fiat: 'この取引は始まりませんでした',
  trade_title_seller_awaiting: ({ coin }: Facts) => `売却する${coin}を入金してください`,
  trade_title_seller_aborted: 'この取引は始まりませんでした',
  trade_title_seller_awaiting_fiat: '買い手の入金を待っています',
  trade_title_seller_paid: '着金を確認してください',
  trade_title_seller_card_given: 'ギフトカードを引き換えてください',
  trade_title_seller_aborted_fiat: 'この取引は始まりませんでした',

  // What happens next, and who has to act
  trade_now_buyer_awaiting: ({ partner, coin }: Facts) =>
    `${partner}さんが${coin}をまだ入金していません。お客様のためにロックされ次第、支払い方法を表示します。`,
  // Unlike in a bank transfer, the buyer sends nothing: once the coin arrives, it is handed over
  // and the money leaves the wallet. The balance therefore has to be sufficient beforehand, which
  // is what the last sentence asks for.
  trade_now_buyer_awaiting_from_wallet: ({ partner, coin, money }: Facts) =>
    `${partner}さんが${coin}をまだ入金していません。届き次第お客様に渡り、ウォレットから${money}が引き落とされます。それまでに、利用可能な残高が足りていることをご確認ください。`,
  trade_now_buyer_aborted: ({ coin }: Facts) =>
    `お客様のための${coin}はロックされませんでした。何も支払わないでください。`,
  // Here the buyer's money is what is lacking. The seller's coin isn't locked meanwhile, so the
  // text promises it only if the seller still has it when the balance is complete.
  // trade_now_seller_awaiting_fiat tells the seller the same.
  trade_now_buyer_awaiting_fiat: ({ partner, coin, money }: Facts) =>
    `ウォレットから${money}を支払いますが、利用可能な残高がまだ足りません。残高がそろい次第、その時点で${partner}さんに${coin}が残っていれば受け取れます。`,
  trade_now_buyer_aborted_fiat:
    'ウォレットからは何も引き落とされていません。すでに入金の手続きをした場合は、ウォレットに届きます。',
  trade_now_buyer_unpaid: () => (
    <VText>
      下の口座にこの金額ちょうどを送金し、「
      <ButtonName of="trade_mark_as_paid" />
      」を押してください。
    </VText>
  ),
  // A reopened trade may already have been paid, so two cases are kept apart: a buyer who has paid
  // only presses the button, and one who hasn't pays first. Without that, a buyer could pay twice.
  trade_now_buyer_reopened: () => (
    <VText>
      すでに支払った場合は、もう一度支払わず、「
      <ButtonName of="trade_mark_as_paid" />
      」だけを押してください。まだの場合は、先にこの金額ちょうどを支払ってください。
    </VText>
  ),
  trade_now_buyer_terms: ({ partner }: Facts) =>
    `先に${partner}さんの取引条件をお読みください。その後、支払い方法を表示します。`,
  trade_now_buyer_to_confirm: '先に下のフォームに入力してください。その後、支払い方法を表示します。',
  // Reads the same as trade_now_buyer_unpaid but belongs to a trade the buyer has first accepted,
  // so a change of wording there probably applies here too.
  trade_now_buyer_picked: () => (
    <VText>
      下の口座にこの金額ちょうどを送金し、「
      <ButtonName of="trade_mark_as_paid" />
      」を押してください。
    </VText>
  ),
  trade_now_buyer_pickable: '今すぐこの金額を送金できる場合だけ、引き受けてください。その後、支払先を表示します。',
  // Speaks to two readers. One who hasn't paid needs to do nothing; one who has must press the
  // button before time runs out, so that the support team decides. The button is
  // trade_paid_already, not the trade_mark_as_paid of the ordinary payment texts.
  trade_now_buyer_stopped: ({ partner }: Facts) => (
    <VText>
      {partner}
      さんとのこの取引はVantorixが停止しました。支払う必要はありません。すでに支払った場合は、時間切れになる前に「
      <ButtonName of="trade_paid_already" />
      」を押してください。サポートチームが判断します。
    </VText>
  ),
  trade_paid_already: 'すでに支払いました',
  trade_now_buyer_unpicked: 'コインはもうお客様のためにロックされていません。何も支払わないでください。',
  trade_now_buyer_paid: ({ partner, coin }: Facts) =>
    `${partner}さんが着金を確認し、${coin}をお客様に渡します。それまで支払いの控えを保管してください。その前に時間切れになった場合は、サポートチームが確認します。`,
  trade_now_buyer_disputed: ({ coin }: Facts) =>
    `サポートチームがこの取引を確認し、判断します。それまで${coin}はロックされたままです。質問があったときは、チャットでお答えください。`,
  trade_now_buyer_released: ({ coin }: Facts) => `${coin}はお客様のものです。`,
  // The coin goes toward the shop only if that payment is still open when it arrives, so the text
  // states a condition instead of promising it. trade_now_buyer_released_for_investment does the
  // same for an investment.
  trade_now_buyer_released_for_shop: ({ coin }: Facts) =>
    `${coin}が届きました。お店への支払いがまだ済んでいなければ、それに充てます。`,
  trade_now_buyer_released_for_investment: ({ coin }: Facts) =>
    `${coin}が届きました。投資がまだ入金を待っていれば、それに充てます。`,
  trade_now_buyer_decided_released: ({ coin }: Facts) =>
    `サポートチームが支払いを確認しました。${coin}はお客様のものです。`,
  // The coin is back with the seller, but money the buyer sent may be there too. Only a buyer who
  // paid and got no refund is therefore asked to send proof.
  trade_now_buyer_decided_cancelled: ({ partner, coin }: Facts) =>
    `サポートチームの判断により、${coin}は${partner}さんに戻りました。支払い済みで、返金を受けていない場合は、サポートチームに支払いの控えを送ってください。`,
  trade_now_buyer_cancelled: ({ partner, coin }: Facts) =>
    `今からは何も支払わないでください。${coin}は${partner}さんに戻りました。`,
  trade_now_buyer_cancelled_automatically: ({ coin, partner }: Facts) =>
    `支払ったとのお知らせがないまま時間切れになり、${coin}は${partner}さんに戻りました。今からは何も支払わないでください。`,

  trade_now_seller_awaiting: ({ partner }: Facts) =>
    `下のアドレスにこの数量を送ってください。Vantorixがロックした後、${partner}さんが代金を支払います。`,
  // Has to keep the seller from sending coin, since the wallet already covers the trade. The
  // button trade_try_start is meant for a trade that hasn't begun after a short wait.
  trade_now_seller_covered: () => (
    <VText>
      ウォレットの残高は足りています。何も送らないでください。少し待っても取引が始まらない場合は、「
      <ButtonName of="trade_try_start" />
      」を押してください。
    </VText>
  ),
  trade_now_seller_aborted: ({ coin }: Facts) =>
    `${coin}はお客様のものです。この取引のアドレスにすでに送った場合は、ウォレットに届きます。`,
  trade_now_seller_awaiting_fiat: ({ partner, coin }: Facts) =>
    `${partner}さんがウォレットにまだ入金していません。入金され次第、その時点でお客様に${coin}が残っていれば、代金が支払われます。それまで${coin}はお客様のものです。`,
  trade_now_seller_aborted_fiat: ({ coin }: Facts) =>
    `代金は支払われておらず、お客様の${coin}も引き落とされていません。`,
  trade_now_seller_unpaid: ({ partner, coin }: Facts) =>
    `${partner}さんがこの金額を送金します。お客様の${coin}が${partner}さんに渡るのは、お客様かサポートチームが支払いを確認した後だけです。`,
  trade_now_seller_reopened: ({ partner, coin }: Facts) =>
    `${partner}さんがこの取引を再開しました。すでに支払い済みの可能性があります。お客様の${coin}が${partner}さんに渡るのは、お客様かサポートチームが支払いを確認した後だけです。`,
  trade_now_seller_picked: ({ partner, coin }: Facts) =>
    `${partner}さんが取引を引き受け、この金額を送金しています。お客様の${coin}が${partner}さんに渡るのは、お客様かサポートチームが支払いを確認した後だけです。`,
  trade_now_seller_pickable: ({ partner }: Facts) => `まず${partner}さんが取引を引き受け、その後この金額を送金します。`,
  // The coin returns to the seller unless the buyer has already paid. That exception matches
  // trade_now_buyer_stopped, where such a buyer can still say so.
  trade_now_seller_stopped: ({ partner, coin }: Facts) =>
    `この取引はVantorixが停止し、${partner}さんに支払わないよう伝えました。${partner}さんがすでに支払った場合を除き、${coin}はお客様のウォレットに戻ります。`,
  trade_now_seller_unpicked: ({ coin }: Facts) => `${coin}はお客様のウォレットに戻りました。`,
  // The buyer's word isn't proof of payment, hence the order: look into the account, see exactly
  // this amount, then confirm. Confirming hands over the coin, and trade_release_is_final says
  // that this can't be undone.
  trade_now_seller_paid: ({ partner }: Facts) =>
    `${partner}さんから、送金したとの連絡がありました。受け取り用の口座を調べ、必ずこの金額ちょうどの着金を見てから確定してください。その前に時間切れになった場合は、サポートチームが確認します。`,
  trade_now_seller_disputed: ({ coin }: Facts) =>
    `サポートチームがこの取引を確認し、判断します。それまでお客様の${coin}はロックされたままです。代金が届いていなければチャットに書き、サポートチームの質問にもそこでお答えください。`,
  trade_now_seller_released: ({ partner, coin }: Facts) => `代金はお客様に、${coin}は${partner}さんに渡りました。`,
  trade_now_seller_decided_released: ({ partner, coin }: Facts) =>
    `サポートチームが支払いを確認したため、${coin}は${partner}さんに渡りました。代金が届いていない場合は、サポートチームにご連絡ください。`,
  trade_now_seller_decided_cancelled: ({ coin }: Facts) =>
    `サポートチームの判断により、${coin}はお客様のウォレットに戻りました。代金が届いている場合は、サポートチームにお知らせください。`,
  trade_now_seller_cancelled: ({ coin }: Facts) =>
    `${coin}はお客様のウォレットに戻りました。それでも代金が届いた場合は、サポートチームにお知らせください。`,
  trade_now_seller_cancelled_automatically: ({ partner, coin }: Facts) =>
    `${partner}さんが時間内に支払いを知らせなかったため、${coin}はお客様のウォレットに戻りました。それでも代金が届いた場合は、サポートチームにお知らせください。`,
  trade_now_withdrawer_unpaid:
    'この後の流れは、出金の画面でご確認ください。この取引の代金が届いている場合は、サポートチームにお知らせください。',
  // For a reader whose withdrawal runs through this trade. What follows is shown on the withdrawal
  // screen, so this makes no promise that a coin returns, as trade_now_seller_stopped does.
  trade_now_withdrawer_stopped: ({ partner }: Facts) =>
    `この取引はVantorixが停止し、${partner}さんに支払わないよう伝えました。この後の流れは、出金の画面でご確認ください。`,
  trade_see_withdrawal: '出金を見る',

  // Paid to an account whose bank tells us of payments
  trade_title_arrived: '代金が届きました',
  trade_title_paid_to_bank: '銀行の連絡を待っています',
  // The coin is released on the bank's report, not on the seller's own check, so the transfer has
  // to be recognizable: from an account in the buyer's name, with the message, in the exact
  // amount.
  trade_now_buyer_unpaid_to_bank: ({ partner, coin }: Facts) => (
    <VText>
      ご本人名義の口座から、振込メッセージを付けて、下の口座にこの金額ちょうどを送金してください。その後、「
      <ButtonName of="trade_mark_as_paid" />
      」を押してください。{partner}さんの銀行が入金を知らせ次第、{coin}を受け取れます。
    </VText>
  ),
  trade_now_buyer_paid_to_bank: ({ coin, partner }: Facts) =>
    `${partner}さんの銀行が入金を知らせ次第、${coin}を受け取れます。それまで支払いの控えを保管してください。`,
  trade_now_buyer_arrived: ({ partner, coin }: Facts) =>
    `${partner}さんの銀行から、お客様の入金の連絡がありました。${coin}は数秒でお客様のものになります。`,
  trade_now_seller_unpaid_to_bank: ({ partner, coin }: Facts) =>
    `${partner}さんがこの金額を送金します。お客様の銀行が入金を知らせ次第、Vantorixが代わりに${coin}を買い手に渡します。`,
  trade_now_seller_paid_to_bank: ({ partner, coin }: Facts) =>
    `${partner}さんから、送金したとの連絡がありました。お客様の銀行が入金を知らせ次第、Vantorixが${coin}を買い手に渡します。その前に口座でこの金額ちょうどの着金を確かめた場合は、ご自身で渡すこともできます。`,
  trade_now_seller_arrived: ({ partner, coin }: Facts) =>
    `お客様の銀行から、この金額ちょうどの入金の連絡がありました。${coin}は数秒で${partner}さんに渡ります。`,
  // A payment that may be this buyer's has arrived, so sending again could mean paying twice. The
  // buyer claims it with trade_mark_as_paid and settles the doubt in the chat.
  // trade_now_buyer_paid_after_end is the same case after the trade has ended, where the button is
  // trade_reopen.
  trade_now_buyer_may_have_paid: ({ partner }: Facts) => (
    <VText>
      お客様のものかもしれない支払いが{partner}
      さんに届いています。お客様の支払いであれば、もう一度送金しないでください。「
      <ButtonName of="trade_mark_as_paid" />
      」を押し、チャットで{partner}さんに確かめてください。
    </VText>
  ),
  trade_now_buyer_paid_after_end: ({ partner }: Facts) => (
    <VText>
      お客様のものかもしれない支払いが{partner}
      さんに届いています。お客様の支払いであれば、もう一度送金しないでください。「
      <ButtonName of="trade_reopen" />
      」を押してください。押せなくなっている場合は、サポートチームにご連絡ください。
    </VText>
  ),
  // The buyer hasn't reported a payment yet, so the seller is told to ask in the chat and to
  // decide after that report. trade_now_seller_may_be_paid goes straight to checking the account
  // and confirming.
  trade_now_seller_may_have_paid: ({ partner, coin }: Facts) =>
    `お客様の銀行から、${partner}さんのものかもしれない入金の連絡がありました。チャットで確かめてください。${partner}さんがここで支払ったと知らせた後、${coin}を渡すかどうかはお客様が決めます。`,
  trade_now_seller_may_be_paid: ({ partner }: Facts) =>
    `お客様の銀行から、${partner}さんのものかもしれない入金の連絡がありました。銀行口座を調べ、必ずこの金額ちょうどの着金を見てから確定してください。その前に時間切れになった場合は、サポートチームが確認します。`,
  similar_vtxes_buyer: ({ partner }: Facts) =>
    `${partner}さんの口座に次の入金がありました。この取引の支払いかどうかはっきりしないため、${partner}さんの確認が必要です。`,
  similar_vtxes_seller: ({ partner }: Facts) =>
    `${partner}さんの支払いかもしれません。この取引と見比べ、ご自身の口座でも確かめてください。`,
  similar_vtxes_sender: ({ name }: Values<'name'>) => `送金元：${name}`,
  // Takes only the partner's name; the name on the payment is given by similar_vtxes_sender. A
  // mismatch may mean fraud, and a released coin can't be called back, so a seller in doubt is
  // sent to the support team first.
  similar_vtxes_other_sender: ({ partner }: Values<'partner'>) =>
    `${partner}さんの名前ではないため、詐欺の可能性があります。少しでも疑わしいときは、コインを渡す前にサポートチームにご相談ください。`,

  // The same for gift cards
  trade_now_buyer_card_reopened: () => (
    <VText>
      すでにコードを送った場合は、別のコードを送らず、「
      <ButtonName of="trade_mark_as_paid" />
      」だけを押してください。まだの場合は、先に下に入力してください。
    </VText>
  ),
  trade_now_buyer_card: ({ card }: Values<'card'>) => (
    <VText>
      {card}のギフトカードのコードを下に入力してください。カードにはこの金額分の残高が必要です。その後、「
      <ButtonName of="trade_mark_as_paid" />
      」を押してください。
    </VText>
  ),
  trade_now_buyer_card_pickable: ({ card }: Values<'card'>) =>
    `この金額分の${card}のギフトカードが今お手元にある場合だけ、引き受けてください。その後、ここでカードのコードを入力できます。`,
  trade_now_seller_card: ({ partner, card, coin }: Values<'partner' | 'card' | 'coin'>) =>
    `${partner}さんが、この金額分の${card}のギフトカードのコードを送ります。お客様の${coin}が${partner}さんに渡るのは、お客様かサポートチームが支払いを確認した後だけです。`,
  // The order matters: redeem the card, receive the full amount, then confirm. A code that was
  // merely sent may be wrong or hold too little, and confirming gives the coin away.
  trade_now_seller_card_given: ({ partner, card }: Values<'partner' | 'card'>) =>
    `${partner}さんから、${card}のギフトカードのコードを送ったとの連絡がありました。先にカードを引き換え、必ず全額を受け取ってから確定してください。`,
  trade_now_buyer_card_given: ({ partner, coin }: Facts) =>
    `${partner}さんがギフトカードを引き換えてから、${coin}をお客様に渡します。それまでカードと購入時の控えを保管してください。その前に時間切れになった場合は、サポートチームが確認します。`,
  trade_now_seller_card_released: ({ partner, coin }: Facts) =>
    `ギフトカードはお客様に、${coin}は${partner}さんに渡りました。`,
  trade_card_confirm_code: ({ partner, code, money }: Values<'partner' | 'code' | 'money'>) =>
    `${partner}さんにコード${code}を送りました。このギフトカードには${money}の全額が入っていますか？`,
  trade_card_cancel_not_when_sent: 'すでにコードを送った場合は、キャンセルしないでください。',
  // Cancelling doesn't take the code back. The seller could redeem the card and keep the coin as
  // well, so a buyer who sent a correct code is pointed to a dispute instead.
  trade_card_cancel_after_paying: ({ partner }: Facts) =>
    `正しいコードを送った場合は、キャンセルしないでください。キャンセル後も、${partner}さんはギフトカードを引き換えられます。代わりに異議を申し立てると、サポートチームがお手伝いします。`,
  trade_card_why_unused: 'ギフトカードはどうなりましたか？',
  trade_card_not_sent: '正しいコードを送っていません。',
  trade_card_not_redeemed: 'コードは引き換えられていません。',
  trade_card_still_full: ({ money }: Facts) => `ギフトカードに${money}の全額が残っていることを確かめました`,
  trade_card_payment: 'ギフトカードでの支払い',
  trade_card_send_code: 'コードを送る',
  trade_card_code_sent: ({ code }: Values<'code'>) => `送ったコード：${code}`,
  trade_card_is_redeemed: ({ money }: Values<'money'>) => `カードを引き換え、${money}分の価値があることを確かめました`,

  // Steps of the buyer
  trade_buyer_step_locked: ({ coin }: Values<'coin'>) => `${coin}をロック`,
  trade_buyer_step_money: '代金の準備',
  trade_buyer_step_accept: '引き受ける',
  trade_buyer_step_pay: '支払う',
  trade_buyer_step_get: ({ coin }: Values<'coin'>) => `${coin}を受け取る`,

  // Around the coin
  trade_locked_for_you: 'お客様のためにロック中',
  // Covers the time while the buyer is paying. Once payment is reported or disputed,
  // trade_paid_buyer_is_safe and trade_disputed_buyer_is_safe bring in the support team.
  trade_buyer_is_safe: ({ partner, coin }: Facts) =>
    `${coin}はVantorixがロックしています。支払いの間に${partner}さんが取り戻すことはできません。`,
  trade_disputed_buyer_is_safe: ({ partner, coin }: Facts) =>
    `サポートチームが判断するまで、${partner}さんが${coin}を取り戻すことはできません。`,
  trade_paid_buyer_is_safe: ({ coin }: Facts) =>
    `${coin}はロックされたままです。時間内に支払いが確認されなければ、サポートチームが対応します。`,
  trade_time_seller_deposits: ({ partner }: Facts) => `${partner}さんがコインを入金するまでの残り時間`,
  trade_time_bank_reports: ({ partner }: Facts) => `${partner}さんの銀行が入金を知らせるまでの残り時間`,
  trade_time_own_bank_reports: 'お客様の銀行が入金を知らせるまでの残り時間',
  trade_buyer_time_to_add_money: '買い手が入金するまでの残り時間',
  trade_buyer_time_to_accept: '買い手が引き受けるまでの残り時間',
  trade_go_on_to_coin: ({ money, coin }: Values<'money' | 'coin'>) =>
    `${money}がウォレットに入りました。これで${coin}を購入しますか？`,
  trade_add_money: '入金する',
  trade_time_add_money: '入金するまでの残り時間',
  // Both values arrive ready to read, units included: '10,000 JPY' and '5分' give '10,000
  // JPYを送りました。所要時間は5分です。'
  trade_given_for_it: ({ given, time }: Values<'given' | 'time'>) => `${given}を送りました。所要時間は${time}です。`,

  // The money of somebody who took it out of their wallet
  trade_payout_delivered: '銀行口座に届きました',
  trade_payout_cancelled: 'ウォレットに戻りました',
  trade_payout_failed: '拒否され、ウォレットに戻りました',
  trade_payout_on_its_way: '銀行へ送金中',

  // Depositing a coin for a trade
  trade_try_start: '今すぐ確認',

  // Questions before something final
  trade_something_wrong: 'お困りですか？',
  trade_do_not_accept: '今は支払えません',
  trade_command_under_way: '通常より時間がかかっています。処理は続いているので、もう一度押す必要はありません。',
  trade_keep: '取引を続ける',
  trade_open_buyer: ({ partner, coin }: Values<'partner' | 'coin'>) => `${partner}さんから${coin}を購入中`,
  trade_open_seller: ({ partner, coin }: Values<'partner' | 'coin'>) => `${partner}さんに${coin}を売却中`,
  trade_next: ({ partner, money }: Facts) => `次：${partner}さん、${money}`,
  trade_not_released: ({ coin }: Facts) => `${coin}は買い手に渡っておらず、ロックされたままです。`,
  trade_open_money_buyer: ({ amount, partner }: Values<'amount' | 'partner'>) => `${partner}さんへ${amount}`,
  // The particle carries the direction: から for money coming from the partner, へ in
  // trade_open_money_buyer for money going to them. Swapped, both would still read well but say
  // the opposite.
  trade_open_money_seller: ({ amount, partner }: Values<'amount' | 'partner'>) => `${partner}さんから${amount}`,
  // count is how many trades are left beyond those already shown, not the total: with 5 open and 1
  // shown, 4 gives 'ほか4件'.
  trade_open_more: ({ count }: Values<'count'>) => `ほか${count}件`,
  trade_task_pay: '今すぐ支払う',
  trade_task_say_paid: '支払ったことを知らせる',
  trade_task_release: '着金を確かめてから、コインを渡す',
  trade_task_redeem: 'ギフトカードを引き換えてから、コインを渡す',
  trade_task_deposit: 'コインを入金する',
  trade_task_prove: '支払いの控えを追加する',
  trade_may_be_old:
    '現在サーバーに接続できないため、この内容は変わっている可能性があります。接続を続けて試みています。',
  trade_not_found: 'この取引はお客様のアカウントにありません。取引番号をご確認ください。',
  trade_confirm_sent_to: ({ money, account }: Values<'money' | 'account'>) => `${money}を${account}に送金しましたか？`,
  trade_cancel_explanation: ({ partner, coin }: Facts) => `${coin}は${partner}さんに戻り、お客様は何も受け取れません。`,
  trade_cancel_before_start: 'まだ何もロックされていません。取引は終わり、お互いの手元にあるものはそのままです。',
  trade_cancel_not_when_paid: 'すでに送金した場合は、キャンセルしないでください。',
  // After a reported payment, cancelling could leave the seller with both coin and money, so the
  // text advises a dispute. trade_cancel_in_dispute leaves that advice out, because the support
  // team already has the trade.
  trade_cancel_after_paying: ({ partner }: Facts) =>
    `この取引には支払いの連絡が入っています。代金が${partner}さんに届いている場合は、キャンセルしないでください。代わりに異議を申し立てると、サポートチームがお手伝いします。`,
  trade_cancel_in_dispute: ({ partner }: Facts) =>
    `代金が${partner}さんに届いている場合は、キャンセルしないでください。サポートチームがすでにこの取引を確認しています。`,
  trade_where_is_money: 'お金は今どこにありますか？',
  trade_money_not_sent: '自分の口座にあります。送金していません。',
  trade_money_returned: '自分の口座に戻ってきました。',
  trade_see_full_amount: ({ money }: Facts) => `口座に${money}の全額が届いています`,
  trade_looked_for_message: ({ memo }: Values<'memo'>) => `振込メッセージ${memo}の入金を探しました`,
  trade_release_question: ({ coin }: Facts) => `${coin}を買い手に渡しますか？`,
  trade_release_later: 'まだ渡さない',
  trade_release_confirm: ({ coin }: Facts) => `${coin}を渡す`,
  trade_release_is_final: ({ partner, coin }: Facts) => `${coin}はすぐに${partner}さんに渡ります。取り消せません。`,
  trade_money_is_there: ({ money }: Facts) => `受け取り用の口座を調べ、${money}が届いていることを確かめました`,
  trade_remind_partner: ({ username }: Values<'username'>) => `${username}さんに催促`,
  trade_what_happened: '何がありましたか？',

  // What they think of each other
  trade_feedback_question: ({ user }: Values<'user'>) => `${user}さんとの取引はいかがでしたか？`,
  trade_feedback_words: 'コメント（任意、誰でも読めます）',
  trade_feedback_send: '送信',
  survey: 'アンケート',
};
