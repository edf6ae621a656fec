/*
 * Holds the English wording that tells a buyer or a seller what is going on in a trade and what to
 * do about it. Entries are either plain strings or functions that put names and amounts into a
 * sentence, and two of them return markup because a button label has to be bold. Most sentences
 * come in a buyer and a seller version of the same status, so a change in meaning on one side
 * usually needs a matching change on the other. The whole table is spread into the larger table of
 * trade texts, so its keys share one namespace with the keys there.
 */
import type { Values } from '@/i18n/table';
import { VText } from '@/ui/markup';

/**
 * The values that most sentences draw on; each function destructures just the ones it needs. The
 * partner is always the other side, so the same name stands for the seller in buyer texts and for
 * the buyer in seller texts. A sentence that needs something else, such as a memo or a username,
 * declares its own set.
 */
type Facts = Values<'partner' | 'coin' | 'money'>;

/** What goes on in a trade at this moment, by who reads it and where the trade stands. */
export const tradeNow = {
  // Titles where a status has no other
  trade_title_buyer_awaiting: 'Do not pay yet',
  trade_title_buyer_aborted: 'The trade did not start',
  trade_title_buyer_awaiting_fiat: 'Add money to your wallet',
  trade_title_buyer_aborted_fiat: 'The trade did not start',
  // The one title that is a function, since it names the coin. Whoever shows a title must
  // therefore handle both a string and a function.
  trade_title_seller_awaiting: ({ coin }: Facts) => `Deposit the ${coin} that you sell`,
  trade_title_seller_aborted: 'The trade did not start',
  trade_title_seller_awaiting_fiat: "Waiting for the buyer's money",
  trade_title_seller_aborted_fiat: 'The trade did not start',

  // What happens next, and who has to act
  trade_now_buyer_awaiting: ({ partner, coin }: Facts) =>
    `${partner} is depositing the ${coin}. As soon as it is locked for you, you see here where to pay.`,
  // Answers the buyer's first worry: without a locked coin there is no debt, so the text must not
  // suggest that a payment is still due.
  trade_now_buyer_aborted: ({ coin }: Facts) => `The ${coin} was never locked, so you do not have to pay anything.`,
  // In the fiat variant the payment comes out of the buyer's wallet, so the text asks for no
  // transfer to the seller and never points to an account below.
  trade_now_buyer_awaiting_fiat: ({ partner, coin }: Facts) =>
    `You pay from your wallet, and this is not in it yet. As soon as it is, you get the ${coin} from ${partner}. You do not have to do anything else.`,
  trade_now_buyer_aborted_fiat: 'The money was not in your wallet. Nothing was taken from you.',
  // A function even though it takes no values, so the markup is built when the text is asked for
  // and not when the module loads. The bold words repeat the label of trade_mark_as_paid by hand;
  // if that label changes, this sentence would name a button that nobody can find.
  trade_now_buyer_unpaid: () => (
    <VText>
      Send exactly this amount to the account below. Then press <VText bold>I have paid the seller</VText>.
    </VText>
  ),
  // This state has no seller counterpart: it is the buyer who has to read the other side's
  // conditions before the payment details appear.
  trade_now_buyer_terms: ({ partner }: Facts) => `First read what ${partner} asks for. Then you see where to pay.`,
  // Same wording as the unpaid text, because a buyer who has accepted has the same thing to do.
  // The two are separate entries, so an edit to one has to be repeated in the other.
  trade_now_buyer_picked: () => (
    <VText>
      Send exactly this amount to the account below. Then press <VText bold>I have paid the seller</VText>.
    </VText>
  ),
  trade_now_buyer_pickable: 'Accept only if you can send this amount right now. You then see where to pay.',
  trade_now_buyer_unpicked: 'You do not have to pay anything.',
  trade_now_buyer_paid: ({ partner, coin }: Facts) =>
    `${partner} is checking whether the money has arrived and will then release your ${coin}. You do not have to do anything.`,
  trade_now_buyer_disputed: ({ coin }: Facts) =>
    `Our support team is checking the payment and will decide. Until then the ${coin} stays locked. Answer their questions in the chat.`,
  // Used where the seller's release ended the trade; the decided variants below add that the
  // support team made the decision, and what it found.
  trade_now_buyer_released: ({ coin }: Facts) => `The ${coin} is yours.`,
  trade_now_buyer_decided_released: ({ coin }: Facts) =>
    `Our support team has found your payment. The ${coin} is yours.`,
  trade_now_buyer_decided_cancelled: ({ partner, coin }: Facts) =>
    `Our support team has found no payment, so the ${coin} went back to ${partner}. If you did pay, contact them with your receipt.`,
  trade_now_buyer_cancelled: ({ partner, coin }: Facts) =>
    `You do not have to pay anything. The ${coin} went back to ${partner}.`,
  // Names the reason, a missed deadline, which the plain cancelled text leaves out.
  trade_now_buyer_cancelled_automatically: ({ partner, coin }: Facts) =>
    `Nobody confirmed a payment in time, so the ${coin} went back to ${partner}.`,

  trade_now_seller_awaiting: ({ partner }: Facts) =>
    `Send this amount to the address below. We lock it, and then ${partner} pays you.`,
  // Covers the seller who deposits too late: coins sent to the trade's address after the end still
  // reach the wallet.
  trade_now_seller_aborted: ({ coin }: Facts) =>
    `Your ${coin} stays yours. What you have sent to the address of this trade arrives in your wallet.`,
  trade_now_seller_awaiting_fiat: ({ partner, coin }: Facts) =>
    `${partner} is adding money to their wallet. You get it as soon as it is there; until then the ${coin} stays yours.`,
  trade_now_seller_aborted_fiat: ({ partner, coin }: Facts) =>
    `${partner} did not add the money. The ${coin} stays yours.`,
  trade_now_seller_unpaid: ({ partner, coin }: Facts) =>
    `${partner} has to send you this amount. Your ${coin} stays locked until you confirm that the money is there.`,
  // Differs from the unpaid text by saying that the buyer has accepted, but keeps the promise that
  // the coin moves on the seller's confirmation.
  trade_now_seller_picked: ({ partner, coin }: Facts) =>
    `${partner} has accepted and is sending you this amount. Your ${coin} stays locked until you confirm that the money is there.`,
  trade_now_seller_pickable: ({ partner }: Facts) =>
    `${partner} has to accept the trade, and then sends you this amount.`,
  trade_now_seller_unpicked: ({ coin }: Facts) => `Your ${coin} is back in your wallet.`,
  // Says that the buyer claims to have paid, not that the money is there. Keep that distinction,
  // because confirming hands over the coin for good.
  trade_now_seller_paid: ({ partner }: Facts) =>
    `${partner} says that the money is sent. Check your bank account, and confirm only when you see exactly this amount there.`,
  trade_now_seller_disputed: ({ coin }: Facts) =>
    `Our support team is checking the payment and will decide. Until then your ${coin} stays locked. Answer their questions in the chat.`,
  trade_now_seller_released: ({ partner, coin }: Facts) => `You have the money, and ${partner} has the ${coin}.`,
  trade_now_seller_decided_released: ({ partner, coin }: Facts) =>
    `Our support team has found the payment, so ${partner} has the ${coin}. If the money is not in your account, contact them.`,
  trade_now_seller_decided_cancelled: ({ coin }: Facts) =>
    `Our support team has found no payment. Your ${coin} is back in your wallet.`,
  trade_now_seller_cancelled: ({ coin }: Facts) => `There will be no payment. Your ${coin} is back in your wallet.`,
  trade_now_seller_cancelled_automatically: ({ partner, coin }: Facts) =>
    `${partner} did not pay in time. Your ${coin} is back in your wallet.`,

  // Steps of the buyer
  trade_buyer_step_locked: 'Coin locked',
  trade_buyer_step_money: 'Money ready',
  trade_buyer_step_accept: 'You accept',
  trade_buyer_step_pay: 'You pay',
  trade_buyer_step_get: 'You get it',

  // Around the coin
  trade_locked_for_you: 'Locked for you',
  trade_buyer_is_safe: ({ partner, coin }: Facts) =>
    `The ${coin} is locked by Vantorix. ${partner} cannot take it back while you pay.`,
  trade_disputed_buyer_is_safe: ({ coin }: Facts) => `Nobody can move the ${coin} until our support team has decided.`,
  trade_paid_buyer_is_safe: ({ coin }: Facts) =>
    `Your money is not lost: the ${coin} stays locked. If nobody confirms in time, our support team steps in.`,
  trade_time_seller_deposits: ({ partner }: Facts) => `Time left for ${partner} to deposit it`,
  trade_buyer_time_to_add_money: 'The buyer has this long to add the money',
  trade_buyer_time_to_accept: 'The buyer has this long to accept',
  // Takes money and coin without a partner, since at this point the question is about a purchase
  // still to be made.
  trade_go_on_to_coin: ({ money, coin }: Values<'money' | 'coin'>) =>
    `Your ${money} is in your wallet. Buy ${coin} with it now?`,
  trade_add_money: 'Add money',
  trade_time_add_money: 'Time left to add the money',
  // A fragment that starts in lower case, meant to follow other words. With given "500 EUR" and
  // time "12 minutes" it reads "for 500 EUR, in 12 minutes".
  trade_given_for_it: ({ given, time }: Values<'given' | 'time'>) => `for ${given}, in ${time}`,

  // The money of somebody who took it out of their wallet
  trade_payout_delivered: 'In your bank account',
  trade_payout_cancelled: 'Back in your wallet',
  trade_payout_failed: 'Your bank refused it',
  trade_payout_on_its_way: 'On its way to your bank',

  // Depositing a coin for a trade
  trade_destination_tag: 'Destination tag',
  trade_destination_tag_needed:
    'Enter this tag together with the address. Without it your coins do not reach the trade.',
  trade_try_start: 'I have sent it. Check now',

  // Questions before something final
  trade_something_wrong: 'Something wrong?',
  trade_do_not_accept: 'I cannot pay now',
  trade_command_under_way: 'The connection is slow. We keep asking until we know. You do not have to do it again.',
  trade_keep: 'Keep the trade',
  trade_cancel_explanation: ({ partner, coin }: Facts) => `The ${coin} goes back to ${partner}, and you get nothing.`,
  trade_cancel_before_start: 'Nothing is locked yet. The trade ends, and you both keep what you have.',
  trade_cancel_not_when_paid: 'Do not cancel when you have sent the money.',
  // For a buyer who cancels after reporting a payment. It steers them to a dispute, because
  // cancelling returns the coin to the partner even if the money has arrived.
  trade_cancel_after_paying: ({ partner }: Facts) =>
    `You said that you have paid. If ${partner} has your money, do not cancel: open a dispute, and our support team helps you.`,
  trade_where_is_money: 'Where is your money now?',
  trade_money_not_sent: 'In my account. I never sent it.',
  trade_money_returned: 'It came back to my account.',
  trade_see_full_amount: ({ money }: Facts) => `I see the full ${money} there`,
  // The memo is the transfer message of the payment, so the seller confirms having searched for
  // that exact text.
  trade_looked_for_message: ({ memo }: Values<'memo'>) => `I looked for a transfer with the message ${memo}`,
  // Question and confirming button share their wording: with coin "BTC" they read "Release the
  // BTC?" and "Release the BTC". Change them together.
  trade_release_question: ({ coin }: Facts) => `Release the ${coin}?`,
  trade_release_confirm: ({ coin }: Facts) => `Release the ${coin}`,
  trade_release_is_final: ({ partner, coin }: Facts) =>
    `${partner} gets the ${coin} at once. Nobody can bring it back.`,
  trade_money_is_there: ({ money }: Facts) => `I checked my bank account, and ${money} is there`,
  trade_remind_partner: ({ username }: Values<'username'>) => `Remind ${username}`,
  trade_what_happened: 'What happened?',

  // What they think of each other
  trade_feedback_question: ({ user }: Values<'user'>) => `How was ${user}?`,
  trade_feedback_words: 'In your words (optional)',
  trade_feedback_send: 'Send',
  survey: 'Survey',
};
