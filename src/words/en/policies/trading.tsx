/*
 * Lays out the rules for trades between two people and shows them through LongText. The sections
 * follow a trade in time, from opening it through paying and releasing to cancelling and disputes,
 * and end with the rules for offers. The exported function only passes on the array made at
 * import.
 */
import { LongText, type Section } from '@/ui/markup/LongText';

/**
 * Buyer and seller get separate sections because their risks differ: the buyer can lose time by
 * not marking the payment, the seller can lose coins by releasing them too early. Section 2 tells
 * the buyer not to pay twice, since a trade left unmarked is cancelled even if the money was sent.
 */
const sections: Section[] = [
  [
    '1. Before a trade',
    "Read the offer's terms, its limits and how long you have to pay. Only open a trade if you can pay, or hand over the coins, in that time.",
  ],
  [
    "2. If you're buying",
    "Send the exact amount in one payment, from an account in your own name, with the transfer message shown in the trade. Don't mention coins in it if the trade asks you not to.",
    "Mark the trade as paid as soon as you've paid, and keep the receipt. A trade that isn't marked as paid in time is cancelled, even if you've sent the money. If that happens, don't pay again: reopen the trade right away. If you can't, write to support.",
  ],
  [
    "3. If you're selling",
    "Check your own bank account before you confirm. A screenshot, an email or a text message isn't proof. Make sure the amount and the sender's name match the trade.",
    "Once the money is there, release the coins without delay. If someone else sent it, don't release them. Open a dispute, and support will help you return the payment.",
  ],
  [
    '4. The chat',
    "Only talk about a trade in its own chat. We can't check what you agree elsewhere, and it doesn't count in a dispute. Never share login links or codes.",
  ],
  [
    '5. Cancelling',
    'Once the coins are locked, only the buyer can cancel a trade. Never cancel after you have paid. Traders who cancel often are shown less, or lose the right to publish offers.',
  ],
  [
    '6. Disputes',
    "Open a dispute if the other side doesn't answer, the amount is wrong or a payment looks suspicious. Have the receipt and a record from your bank ready, and a short video of your banking app if support asks for one.",
    'Anyone who sends false proof loses the dispute and their account.',
  ],
  [
    '7. Offers',
    "Publish a price you're ready to pay or accept, and payment accounts that are your own. We switch off offers that are far from the market price or whose terms break these rules.",
  ],
];

export const trading_policy = () => <LongText sections={sections} />;
