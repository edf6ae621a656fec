/*
 * Turns the state of one trade into words for the person reading it. Keys combine the reader
 * (buyer, seller or withdrawer) with the state of the trade, and sometimes with the way of paying:
 * from the wallet, to a bank that reports payments, or by gift card. The caller works out that
 * combination; nothing here checks it. Entries are strings or functions returning strings, and
 * functions returning JSX where the sentence names a button. Buyer and seller texts for one state
 * describe the same event from two sides, so a changed rule has to reach both.
 */
import type { Values } from '@/i18n/table';
import { ButtonName, VText } from '@/ui/markup';

/**
 * The three values that these sentences share. An entry destructures just the ones it uses, so a
 * caller can pick a key by status and pass the same object whichever it is. money has to include
 * its currency, because no sentence adds one. Entries that need something else, such as a card or
 * a code, name their own values.
 */
type Facts = Values<'partner' | 'coin' | 'money'>;

/** What goes on in a trade at this moment, by who reads it and where the trade stands. */
export const p2pTradeNow = {
  // Titles where a status has no other
  trade_title_buyer_awaiting: "Don't pay yet",
  trade_title_buyer_stopped: "Don't pay",
  trade_title_buyer_aborted: "This trade didn't start",
  trade_title_buyer_awaiting_fiat: 'Add money to your wallet',
  trade_title_buyer_aborted_fiat: "This trade didn't start",
  // Needs the coin because the title itself is the instruction. The buyer's title for the same
  // state is the opposite: not to pay yet.
  trade_title_seller_awaiting: ({ coin }: Facts) => `Deposit the ${coin} you're selling`,
  trade_title_seller_aborted: "This trade didn't start",
  trade_title_seller_awaiting_fiat: "Waiting for the buyer's money",
  trade_title_seller_paid: "Check that you've been paid",
  trade_title_seller_card_given: 'Redeem the gift card',
  trade_title_seller_aborted_fiat: "This trade didn't start",

  // What happens next, and who has to act
  trade_now_buyer_awaiting: ({ partner, coin }: Facts) =>
    `${partner} still has to deposit the ${coin}. As soon as it's locked for you, we'll show you how to pay.`,
  // The wallet version leaves out any step of paying. The money is taken when the coin arrives, so
  // the buyer is told to keep enough there until then.
  trade_now_buyer_awaiting_from_wallet: ({ partner, coin, money }: Facts) =>
    `${partner} still has to deposit the ${coin}. As soon as it arrives, you get it, and ${money} is taken from your wallet. Make sure that much is available there by then.`,
  // Covers a trade that ended before the deposit. No coin was ever locked, so a payment now would
  // have nothing behind it.
  trade_now_buyer_aborted: ({ coin }: Facts) => `The ${coin} was never locked for you, so don't pay anything.`,
  // Makes no firm promise: nothing is reserved while the money is missing, and the seller may no
  // longer have the coin. trade_now_seller_awaiting_fiat says the same to the seller.
  trade_now_buyer_awaiting_fiat: ({ partner, coin, money }: Facts) =>
    `You're paying ${money} from your wallet, but that much isn't available there yet. As soon as it is, you'll get the ${coin}, if ${partner} still has it then.`,
  trade_now_buyer_aborted_fiat:
    "We haven't taken anything from your wallet. If you've already sent a deposit, it will arrive there.",
  // Gives the order that matters: send the money first, press the button afterwards. Pressing it
  // tells the seller that the money has been sent.
  trade_now_buyer_unpaid: () => (
    <VText>
      Send exactly this amount to the account below, then press <ButtonName of="trade_mark_as_paid" />.
    </VText>
  ),
  // Someone in a reopened trade may have paid before it ended. The warning against paying twice
  // therefore comes before the instruction to pay.
  trade_now_buyer_reopened: () => (
    <VText>
      If you've already paid, don't pay again: just press <ButtonName of="trade_mark_as_paid" />. If you haven't, pay
      exactly this amount first.
    </VText>
  ),
  // Holds back the payment details until the seller's terms have been read, so it says nothing of
  // an account yet.
  trade_now_buyer_terms: ({ partner }: Facts) => `Read ${partner}'s terms first. Then we'll show you how to pay.`,
  trade_now_buyer_to_confirm: "Fill in the form below first. Then we'll show you how to pay.",
  // The same words as trade_now_buyer_unpaid, under its own key for a buyer who has just accepted.
  // Edit the two together unless they are meant to differ.
  trade_now_buyer_picked: () => (
    <VText>
      Send exactly this amount to the account below, then press <ButtonName of="trade_mark_as_paid" />.
    </VText>
  ),
  trade_now_buyer_pickable: "Only accept if you can send this amount right now. Then we'll show you where to pay.",
  // The button here is trade_paid_already, not trade_mark_as_paid, because the buyer has just been
  // told not to pay. Pressing it before time runs out brings in the support team; the seller's
  // text for this state mentions the same exception.
  trade_now_buyer_stopped: ({ partner }: Facts) => (
    <VText>
      We've stopped this trade with {partner}, so you don't owe anything. Have you already paid? Press{' '}
      <ButtonName of="trade_paid_already" /> before time runs out, and our support team will decide.
    </VText>
  ),
  trade_paid_already: "I've already paid",
  trade_now_buyer_unpicked: "The coins are no longer locked for you, so don't pay anything.",
  // Running out of time after the buyer has confirmed does not return the coin; the support team
  // looks into it. That is why the receipt should be kept.
  trade_now_buyer_paid: ({ partner, coin }: Facts) =>
    `${partner} needs to check that the money has arrived and then release your ${coin}. Keep your receipt until then. If time runs out first, our support team looks into it.`,
  // No deadline is given, since the outcome now rests with the support team.
  trade_now_buyer_disputed: ({ coin }: Facts) =>
    `Our support team is looking at this trade and will decide. Until then, the ${coin} stays locked. If they have questions, answer them in the chat.`,
  // The plain ending. The two entries below replace it when the coin was bought for a purpose.
  trade_now_buyer_released: ({ coin }: Facts) => `The ${coin} is yours.`,
  // Conditional on purpose: the shop payment may already be closed, and then the coin simply stays
  // with the buyer.
  trade_now_buyer_released_for_shop: ({ coin }: Facts) =>
    `The ${coin} is here. If your payment to the shop is still open, we use it for that.`,
  // Follows the same pattern for an investment that may no longer be waiting.
  trade_now_buyer_released_for_investment: ({ coin }: Facts) =>
    `The ${coin} is here. If your investment is still waiting for it, we use it for that.`,
  // Names the support team as the one who decided, which trade_now_buyer_released doesn't.
  trade_now_buyer_decided_released: ({ coin }: Facts) => `Our support team found your payment. The ${coin} is yours.`,
  // Has to allow for a buyer who did pay, so it tells them where to send the receipt.
  trade_now_buyer_decided_cancelled: ({ partner, coin }: Facts) =>
    `Our support team decided to return the ${coin} to ${partner}. If you paid and haven't got your money back, send our support team your receipt.`,
  // Says "now" because the trade is over: a payment from here on would no longer be covered by a
  // locked coin.
  trade_now_buyer_cancelled: ({ partner, coin }: Facts) =>
    `Don't pay anything now. The ${coin} went back to ${partner}.`,
  // Gives lack of confirmation as the reason, not lack of payment. A buyer who paid but didn't
  // press the button also ends up here.
  trade_now_buyer_cancelled_automatically: ({ coin, partner }: Facts) =>
    `Time ran out before you confirmed your payment, so the ${coin} went back to ${partner}. Don't pay anything now.`,

  // The seller deposits first and the buyer pays afterwards; the sentence keeps that order.
  trade_now_seller_awaiting: ({ partner }: Facts) =>
    `Send this amount to the address below. We'll lock it, and then ${partner} pays you.`,
  // For a seller whose wallet has come to hold enough in the meantime. It cancels the earlier
  // request to send coins, and the button is there in case the start is delayed.
  trade_now_seller_covered: () => (
    <VText>
      Your wallet holds enough now, so don't send anything. If the trade doesn't start in a moment, press{' '}
      <ButtonName of="trade_try_start" />.
    </VText>
  ),
  // A deposit may still be under way when the trade ends. This tells the seller that it will land
  // in their wallet.
  trade_now_seller_aborted: ({ coin }: Facts) =>
    `Your ${coin} is still yours. If you've already sent it to this trade's address, it will arrive in your wallet.`,
  // The coin is not locked while the buyer's money is missing, so the seller may still use it.
  // That is the reason for the condition "if you still have" it.
  trade_now_seller_awaiting_fiat: ({ partner, coin }: Facts) =>
    `${partner} still has to add money to their wallet. You'll be paid as soon as it's there, if you still have the ${coin} then. Until then, the ${coin} stays yours.`,
  // Says both halves, no money and no coin taken, so the seller knows that nothing has changed
  // hands.
  trade_now_seller_aborted_fiat: ({ coin }: Facts) =>
    `You haven't been paid, and we haven't taken any ${coin} from you.`,
  // The second sentence also appears in the reopened, picked and gift card versions. It states who
  // may confirm a payment, so change it in all of them.
  trade_now_seller_unpaid: ({ partner, coin }: Facts) =>
    `${partner} needs to send you this amount. They only get your ${coin} once you or our support team confirm the payment.`,
  // "May have paid already" is the difference from trade_now_seller_unpaid: the seller should look
  // for an earlier payment too.
  trade_now_seller_reopened: ({ partner, coin }: Facts) =>
    `${partner} has reopened this trade and may have paid already. They only get your ${coin} once you or our support team confirm the payment.`,
  // Used once the buyer has accepted; trade_now_seller_pickable is for the time before that.
  trade_now_seller_picked: ({ partner, coin }: Facts) =>
    `${partner} has accepted and is sending you this amount. They only get your ${coin} once you or our support team confirm the payment.`,
  // Two steps are still ahead of the seller here, so no payment should be expected yet.
  trade_now_seller_pickable: ({ partner }: Facts) =>
    `${partner} needs to accept the trade first, and then sends you this amount.`,
  // The return of the coin is conditional, because the buyer can still report a payment that was
  // already made.
  trade_now_seller_stopped: ({ partner, coin }: Facts) =>
    `We've stopped this trade and asked ${partner} not to pay. Your ${coin} goes back to your wallet, unless ${partner} has already paid.`,
  // Here the return is complete, in contrast to the stopped state above.
  trade_now_seller_unpicked: ({ coin }: Facts) => `Your ${coin} is back in your wallet.`,
  // Being told of a payment is no proof of one. The seller is asked to compare the exact amount in
  // their own account before confirming.
  trade_now_seller_paid: ({ partner }: Facts) =>
    `${partner} says they've sent the money. Check the account where you get paid, and only confirm once you see exactly this amount there. If time runs out first, our support team looks into it.`,
  // A seller who hasn't been paid has to say so in the chat; waiting alone tells the support team
  // nothing.
  trade_now_seller_disputed: ({ coin }: Facts) =>
    `Our support team is looking at this trade and will decide. Until then, your ${coin} stays locked. If you haven't been paid, write that in the chat, and answer our team's questions there.`,
  // Assumes that the seller confirmed the payment, so it states as fact that they have the money.
  trade_now_seller_released: ({ partner, coin }: Facts) => `You have the money, and ${partner} has the ${coin}.`,
  // Here the support team decided, so the seller may not see the money yet and is told whom to
  // contact.
  trade_now_seller_decided_released: ({ partner, coin }: Facts) =>
    `Our support team found the payment, so ${partner} has the ${coin}. If the payment hasn't reached you, contact our support team.`,
  // Asks the seller to report a payment, since the coin has come back and they would otherwise
  // hold both.
  trade_now_seller_decided_cancelled: ({ coin }: Facts) =>
    `Our support team decided to return your ${coin} to your wallet. If you've been paid, tell our support team.`,
  // A cancelled trade doesn't prove that no money was sent, hence the request to report it.
  trade_now_seller_cancelled: ({ coin }: Facts) =>
    `Your ${coin} is back in your wallet. If you've been paid all the same, tell our support team.`,
  // Adds the reason, which trade_now_seller_cancelled leaves out: the buyer didn't confirm in
  // time.
  trade_now_seller_cancelled_automatically: ({ partner, coin }: Facts) =>
    `${partner} didn't confirm a payment in time, so your ${coin} is back in your wallet. If you've been paid all the same, tell our support team.`,
  trade_now_withdrawer_unpaid:
    "Your withdrawal shows what happens next. If you've been paid in this trade all the same, tell our support team.",
  // For somebody whose withdrawal runs through this trade. It sends them to the withdrawal, where
  // the next step is shown, and promises no returned coin.
  trade_now_withdrawer_stopped: ({ partner }: Facts) =>
    `We've stopped this trade and asked ${partner} not to pay. Your withdrawal shows what happens next.`,
  trade_see_withdrawal: 'See your withdrawal',

  // Paid to an account whose bank tells us of payments
  trade_title_arrived: 'The money is here',
  trade_title_paid_to_bank: 'Waiting for the bank',
  // The bank's report releases the coin here, so the transfer message and an account in the
  // buyer's own name are asked for as well. trade_now_buyer_unpaid leaves them out. The {' '}
  // keeps the words apart across JSX line breaks.
  trade_now_buyer_unpaid_to_bank: ({ partner, coin }: Facts) => (
    <VText>
      Send exactly this amount to the account below, with the transfer message and from an account in your own name.
      Then press <ButtonName of="trade_mark_as_paid" />. You get the {coin} as soon as {partner}'s bank reports your
      payment.
    </VText>
  ),
  // Waits for the bank, not for the seller, so it doesn't ask the seller to do anything.
  trade_now_buyer_paid_to_bank: ({ coin, partner }: Facts) =>
    `You get the ${coin} as soon as ${partner}'s bank reports your payment. Keep your receipt until then.`,
  // A short state between the bank's report and the release: the coin is on its way but not there
  // yet.
  trade_now_buyer_arrived: ({ partner, coin }: Facts) =>
    `${partner}'s bank has reported your payment. The ${coin} is yours in a few seconds.`,
  // Tells the seller that the release happens without them, unlike in trade_now_seller_unpaid.
  trade_now_seller_unpaid_to_bank: ({ partner, coin }: Facts) =>
    `${partner} needs to send you this amount. As soon as your bank reports it, we release the ${coin} for you.`,
  // The bank's report may lag behind the account itself, so the seller may release by hand, on the
  // condition that the amount is exact.
  trade_now_seller_paid_to_bank: ({ partner, coin }: Facts) =>
    `${partner} says they've sent the money. We release the ${coin} as soon as your bank reports it. If you see exactly this amount in your account before that, you can release it yourself.`,
  // The amount has matched, so nothing is asked of the seller.
  trade_now_seller_arrived: ({ partner, coin }: Facts) =>
    `Your bank has reported exactly this amount. ${partner} gets the ${coin} in a few seconds.`,
  // A payment has come in that can't be tied to this trade with certainty. The trade is still
  // open, so the button is the one for marking it as paid.
  trade_now_buyer_may_have_paid: ({ partner }: Facts) => (
    <VText>
      {partner} has received a payment that may be yours. If it is, don't send the money again: press{' '}
      <ButtonName of="trade_mark_as_paid" />, and ask {partner} in the chat.
    </VText>
  ),
  // The same doubt after the trade has ended. Marking as paid is no longer the way, so the button
  // reopens the trade, with the support team as the fallback.
  trade_now_buyer_paid_after_end: ({ partner }: Facts) => (
    <VText>
      {partner} has received a payment that may be yours. If it is, don't send the money again: press{' '}
      <ButtonName of="trade_reopen" />. If that's no longer possible, contact our support team.
    </VText>
  ),
  // The buyer hasn't confirmed yet, so the seller is told to ask first and to decide after that
  // confirmation.
  trade_now_seller_may_have_paid: ({ partner, coin }: Facts) =>
    `Your bank has reported a payment that may be ${partner}'s, so ask them in the chat. Once they confirm here that they've paid, you decide whether they get the ${coin}.`,
  // For the later stage, where the seller can check and confirm straight away. As in
  // trade_now_seller_paid, the support team steps in when time runs out.
  trade_now_seller_may_be_paid: ({ partner }: Facts) =>
    `Your bank has reported a payment that may be ${partner}'s. Check your bank account, and only confirm once you see exactly this amount there. If time runs out first, our support team looks into it.`,
  // Explains to the buyer why money that has arrived doesn't settle the trade by itself.
  similar_vtxes_buyer: ({ partner }: Facts) =>
    `This has reached ${partner}'s account. We can't be sure that it's the payment for this trade, so ${partner} has to check it.`,
  // Says "may be": the seller has to compare the payment with this trade.
  similar_vtxes_seller: ({ partner }: Facts) =>
    `This may be ${partner}'s payment. Compare it with this trade, and check it in your account.`,
  // Shows the sender as the bank gave it, so the seller can compare it with the partner's name.
  similar_vtxes_sender: ({ name }: Values<'name'>) => `From: ${name}`,
  // Meant for a sender whose name differs from the partner's; the caller makes that comparison. It
  // advises asking before release, because a release can't be undone.
  similar_vtxes_other_sender: ({ partner }: Values<'partner'>) =>
    `This isn't ${partner}'s name, so it may be a scam. If in doubt, ask our support team before you release anything.`,

  // The same for gift cards
  trade_now_buyer_card_reopened: () => (
    <VText>
      If you've already sent the code, don't send another: just press <ButtonName of="trade_mark_as_paid" />. If you
      haven't, enter it below first.
    </VText>
  ),
  // Sending the code takes the place of the bank transfer, so it is entered before the button is
  // pressed.
  trade_now_buyer_card: ({ card }: Values<'card'>) => (
    <VText>
      Enter the code of your {card} gift card below. The card has to be worth this amount. Then press{' '}
      <ButtonName of="trade_mark_as_paid" />.
    </VText>
  ),
  // Checks beforehand that the buyer holds a card of the right value, since accepting starts the
  // time for sending its code.
  trade_now_buyer_card_pickable: ({ card }: Values<'card'>) =>
    `Only accept if you already have a gift card for ${card} worth this amount. Then you can enter its code here.`,
  // Has the same closing sentence as trade_now_seller_unpaid, with a card's code in place of
  // money.
  trade_now_seller_card: ({ partner, card, coin }: Values<'partner' | 'card' | 'coin'>) =>
    `${partner} needs to send you the code of a gift card for ${card} worth this amount. They only get your ${coin} once you or our support team confirm the payment.`,
  // A code can be wrong or already used, so redeeming comes before confirming, and the full value
  // has to be there.
  trade_now_seller_card_given: ({ partner, card }: Values<'partner' | 'card'>) =>
    `${partner} says they've sent the code of the ${card} gift card. Redeem it first, and only confirm once you have its full value.`,
  // Asks the buyer to keep the card as well as the receipt, in case the support team has to look
  // into it.
  trade_now_buyer_card_given: ({ partner, coin }: Facts) =>
    `${partner} needs to redeem the gift card and then release your ${coin}. Keep the card and its receipt until then. If time runs out first, our support team looks into it.`,
  // Says that the card belongs to the seller now, where trade_now_seller_released speaks of money.
  trade_now_seller_card_released: ({ partner, coin }: Facts) =>
    `The gift card is yours, and ${partner} has the ${coin}.`,
  // Repeats the code so that a typing mistake is noticed before it counts as sent.
  trade_card_confirm_code: ({ partner, code, money }: Values<'partner' | 'code' | 'money'>) =>
    `You sent ${partner} the code ${code}. Is this gift card worth the full ${money}?`,
  trade_card_cancel_not_when_sent: "Don't cancel if you've already sent the code.",
  // Cancelling doesn't make a code that was sent unusable. The buyer could lose both card and
  // coin, so a dispute is offered instead.
  trade_card_cancel_after_paying: ({ partner }: Facts) =>
    `If you've sent the right code, don't cancel: ${partner} can still redeem the gift card afterwards. Open a dispute instead, and our support team will help you.`,
  trade_card_why_unused: 'What happened to the gift card?',
  trade_card_not_sent: 'I never sent the right code.',
  trade_card_not_redeemed: "The code wasn't redeemed.",
  // A statement the buyer agrees to, so it is in the first person and names the full value.
  trade_card_still_full: ({ money }: Facts) => `I've checked that the gift card still holds the full ${money}`,
  trade_card_payment: 'Payment by gift card',
  trade_card_send_code: 'Send the code',
  // "ABCD" gives "Code sent: ABCD"; no part of it is masked here.
  trade_card_code_sent: ({ code }: Values<'code'>) => `Code sent: ${code}`,
  // The seller's counterpart: redeemed, and worth the full amount. Both halves have to be true
  // before the coin goes.
  trade_card_is_redeemed: ({ money }: Values<'money'>) => `I've redeemed the card, and it was worth ${money}`,

  // Steps of the buyer
  trade_buyer_step_locked: ({ coin }: Values<'coin'>) => `${coin} locked`,
  trade_buyer_step_money: 'Money ready',
  trade_buyer_step_accept: 'You accept',
  trade_buyer_step_pay: 'You pay',
  // Names the coin where the other steps need no value, as trade_buyer_step_locked does too.
  trade_buyer_step_get: ({ coin }: Values<'coin'>) => `You get ${coin}`,

  // Around the coin
  trade_locked_for_you: 'Locked for you',
  // For the time when the buyer still has to pay. The two entries below replace it during a
  // dispute and after payment.
  trade_buyer_is_safe: ({ partner, coin }: Facts) =>
    `We've locked the ${coin}, so ${partner} can't take it back while you pay.`,
  // The coin is kept by the open decision here, so paying isn't mentioned.
  trade_disputed_buyer_is_safe: ({ partner, coin }: Facts) =>
    `${partner} can't take the ${coin} back while our support team is deciding.`,
  // Answers what happens if the seller never reacts: the deadline leads to the support team, not
  // to a return of the coin.
  trade_paid_buyer_is_safe: ({ coin }: Facts) =>
    `The ${coin} stays locked. If the payment isn't confirmed in time, our support team steps in.`,
  // Label for a countdown in which the buyer can only wait for the seller.
  trade_time_seller_deposits: ({ partner }: Facts) => `Time left for ${partner} to deposit the coins`,
  // Also a wait, but for the bank; the seller's version is trade_time_own_bank_reports.
  trade_time_bank_reports: ({ partner }: Facts) => `Time left for ${partner}'s bank to report your payment`,
  trade_time_own_bank_reports: 'Time left for your bank to report the payment',
  trade_buyer_time_to_add_money: 'The buyer has this long to add the money',
  trade_buyer_time_to_accept: 'The buyer has this long to accept',
  // The wallet has been filled, but the coin is not bought yet, so this is a question.
  trade_go_on_to_coin: ({ money, coin }: Values<'money' | 'coin'>) =>
    `Your ${money} is in your wallet. Buy ${coin} with it now?`,
  trade_add_money: 'Add money',
  trade_time_add_money: 'Time left to add the money',
  // Both values come ready-made: "50 EUR" and "12 min" give "You sent 50 EUR. It took 12 min."
  trade_given_for_it: ({ given, time }: Values<'given' | 'time'>) => `You sent ${given}. It took ${time}.`,

  // The money of somebody who took it out of their wallet
  trade_payout_delivered: 'In your bank account',
  trade_payout_cancelled: 'Back in your wallet',
  trade_payout_failed: 'Rejected, back in your wallet',
  trade_payout_on_its_way: 'On its way to your bank',

  // Depositing a coin for a trade
  trade_try_start: 'Check now',

  // Questions before something final
  trade_something_wrong: 'Something wrong?',
  trade_do_not_accept: "I can't pay right now",
  trade_command_under_way:
    "This is taking longer than usual. We're still working on it, so you don't need to press again.",
  trade_keep: 'Keep the trade',
  // Names coin and partner from the buyer's view; "to" and "from" swap in the seller's version.
  trade_open_buyer: ({ partner, coin }: Values<'partner' | 'coin'>) => `You're buying ${coin} from ${partner}`,
  // Here the coin goes to the partner.
  trade_open_seller: ({ partner, coin }: Values<'partner' | 'coin'>) => `You're selling ${coin} to ${partner}`,
  // Puts partner and amount side by side to tell the next trade from others.
  trade_next: ({ partner, money }: Facts) => `Next: ${partner}, ${money}`,
  // Makes clear that an attempted release had no effect, so the seller need not fear that the coin
  // has gone.
  trade_not_released: ({ coin }: Facts) => `The ${coin} was not released and is still locked.`,
  // The money leaves the buyer, hence "to".
  trade_open_money_buyer: ({ amount, partner }: Values<'amount' | 'partner'>) => `${amount} to ${partner}`,
  // The money comes in for the seller, hence "from".
  trade_open_money_seller: ({ amount, partner }: Values<'amount' | 'partner'>) => `${amount} from ${partner}`,
  // count is the number of trades not listed, not the total: with 5 open and 3 shown, pass 2 to
  // get "+2 more".
  trade_open_more: ({ count }: Values<'count'>) => `+${count} more`,
  trade_task_pay: 'Pay now',
  trade_task_say_paid: "Confirm that you've paid",
  trade_task_release: 'Check for the money, then release',
  trade_task_redeem: 'Redeem the gift card, then release',
  trade_task_deposit: 'Deposit your coins',
  trade_task_prove: 'Add your payment receipt',
  trade_may_be_old: "We can't reach our servers right now, so this may have changed. We keep trying.",
  trade_not_found: "There's no such trade in your account. Check its number.",
  // Names the account as well as the amount, so a transfer to the wrong place can be noticed
  // before confirming.
  trade_confirm_sent_to: ({ money, account }: Values<'money' | 'account'>) => `Have you sent ${money} to ${account}?`,
  // For a trade with a locked coin; before anything is locked, trade_cancel_before_start applies
  // instead.
  trade_cancel_explanation: ({ partner, coin }: Facts) =>
    `The ${coin} will go back to ${partner}, and you won't get anything.`,
  trade_cancel_before_start: "Nothing is locked yet. The trade will end, and you'll both keep what you have.",
  trade_cancel_not_when_paid: "Don't cancel if you've already sent the money.",
  // Cancelling returns the coin to the seller even if they hold the buyer's money, so a dispute is
  // recommended.
  trade_cancel_after_paying: ({ partner }: Facts) =>
    `This trade is marked as paid. If ${partner} has your money, don't cancel. Open a dispute instead, and our support team will help you.`,
  // A dispute is already open here, so this leaves out the advice to open one.
  trade_cancel_in_dispute: ({ partner }: Facts) =>
    `If ${partner} has been paid, don't cancel. Our support team is already looking at this trade.`,
  trade_where_is_money: 'Where is your money now?',
  trade_money_not_sent: 'In my account. I never sent it.',
  trade_money_returned: 'It came back to my account.',
  // Part of what the seller confirms; "full" rules out a payment that falls short.
  trade_see_full_amount: ({ money }: Facts) => `I see the full ${money} there`,
  // Asks the seller to search by the transfer message, which tells this payment from others of the
  // same amount.
  trade_looked_for_message: ({ memo }: Values<'memo'>) => `I looked for a transfer with the message ${memo}`,
  // The question, which trade_release_confirm answers and trade_release_later puts off.
  trade_release_question: ({ coin }: Facts) => `Release the ${coin}?`,
  trade_release_later: 'Not yet',
  // Repeats the coin on the button, so that it says what will happen without the question above
  // it.
  trade_release_confirm: ({ coin }: Facts) => `Release the ${coin}`,
  // Said before the release because nothing can be taken back afterwards.
  trade_release_is_final: ({ partner, coin }: Facts) =>
    `${partner} will get the ${coin} right away. This can't be undone.`,
  // In the first person because the seller vouches for it. It speaks of the account itself, so a
  // message or a receipt from the buyer is not enough.
  trade_money_is_there: ({ money }: Facts) => `I've checked the account where I get paid, and ${money} is there`,
  // Takes username, not partner, so the shared Facts object doesn't fit here.
  trade_remind_partner: ({ username }: Values<'username'>) => `Remind ${username}`,
  trade_what_happened: 'What happened?',

  // What they think of each other
  trade_feedback_question: ({ user }: Values<'user'>) => `How was your trade with ${user}?`,
  trade_feedback_words: 'Your comment, for everyone to read (optional)',
  trade_feedback_send: 'Send',
  survey: 'Survey',
};
