import { LongText, type Section } from '@/ui/markup/LongText';

const sections: Section[] = [
  [
    '1. Before a trade',
    "Read the offer's terms, its limits and the time to pay. Open a trade only when you can pay, or deliver the coin, within that time.",
  ],
  [
    '2. If you buy',
    'Send the exact amount in one payment, from an account in your own name, with the transfer message that the trade shows. Do not mention coins in it when the trade asks you not to.',
    'Press "I have paid the seller" as soon as you have paid, and keep the receipt. A trade that is not paid in time is cancelled.',
  ],
  [
    '3. If you sell',
    "Look into your own bank account before you confirm. A screenshot, an email or a text message is no proof. Check that the amount and the sender's name fit the trade.",
    'When the money is there, release the coin without delay. If the sender is somebody else, do not release; open a dispute and support will help you to return the payment.',
  ],
  [
    '4. The chat',
    'Talk about the trade in its chat only. Agreements made elsewhere cannot be checked and do not count in a dispute. Never share login links or codes.',
  ],
  [
    '5. Cancelling',
    'Only the buyer can cancel an open trade. Never cancel after you have paid. Traders who cancel often are shown less or lose the right to publish offers.',
  ],
  [
    '6. Disputes',
    'Open a dispute when the other side does not answer, the amount is wrong or a payment looks suspicious. Have ready: the receipt, a record from your bank and, if support asks, a short video of your banking app.',
    'Whoever sends false proofs loses the dispute and the account.',
  ],
  [
    '7. Offers',
    'Publish a price that you are ready to pay or accept, and payment accounts that are your own. Offers far from the market price, or with terms that break these rules, are switched off.',
  ],
];

export const trading_policy = () => <LongText sections={sections} />;
