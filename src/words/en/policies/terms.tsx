import { LongText, type Section } from '@/ui/markup/LongText';

const sections: Section[] = [
  [
    '1. What this is about',
    'These terms are the agreement between you and Vantorix for the website, the phone apps and everything you do with them. By opening an account you accept them.',
    'Vantorix is a marketplace. You buy and sell coins with other people; we lock the coin of a trade until its payment is confirmed, keep your wallets and settle disputes.',
  ],
  [
    '2. Who can use Vantorix',
    'You must be of full legal age where you live and allowed to own and trade coins there. One person has one account, in their own name.',
    'We may ask you to verify your identity before you trade, deposit or withdraw, and again later when the law or the safety of your account requires it.',
  ],
  [
    '3. Your account',
    'Keep your email, your authenticator app and your devices to yourself. Whoever holds them can move your money. Tell support at once when you lose one of them.',
    'We never ask for a login link, a code or a password, neither by phone nor in a chat.',
  ],
  [
    '4. Trades',
    "An offer is binding for the person who publishes it, within its limits and terms. When a trade opens, the seller's coin is locked. It goes to the buyer when the seller confirms the payment, and back to the seller when the trade is cancelled.",
    'Pay only from an account in your own name and only to the account shown in the trade. Press "I have paid the seller" only when you have paid, and confirm a payment only when the money has arrived.',
    'A released coin cannot be taken back.',
  ],
  [
    '5. Disputes',
    'Either side can open a dispute. Our support team then looks at the payment records, the chat and the proofs of both sides and decides who gets the locked coin. Please answer within the time that support names; without an answer we decide on what we have.',
  ],
  [
    '6. Wallets, deposits and withdrawals',
    'Send coins only on the network shown with the address. Coins sent on another network or to a wrong address are usually lost, and we cannot bring them back.',
    'A withdrawal that has left for its network cannot be stopped. We may hold a deposit or withdrawal while we check where the money comes from.',
  ],
  [
    '7. Fees',
    'You see every fee of ours before you confirm. Networks and banks may charge fees of their own. The current fees are on the Fees page.',
  ],
  [
    '8. Risks',
    'Prices of coins move fast, and you can lose what you put in. Nothing on Vantorix is financial advice. Trade only with money that you can do without.',
  ],
  [
    '9. What is not allowed',
    "You may not use Vantorix for money or goods from crimes, for fraud, for somebody else's account, to attack the service or to get around its limits. We close accounts that do, and report them where the law says so.",
  ],
  [
    '10. Closing an account',
    'You can close your account in Settings at any time once your trades are finished and your wallets are empty. We may lock or close an account that breaks these terms; what belongs to you stays yours unless a court or the law decides otherwise.',
  ],
  [
    '11. What we answer for',
    'We take care that the service runs and your money is safe. We do not answer for losses from price changes, from the acts of other users, banks or networks, or from a device or account that you did not protect.',
  ],
  [
    '12. Changes',
    'When these terms change in a way that matters, we ask you to read and accept them again. The version and its date stand at the top of this page.',
  ],
];

export const terms_of_service = () => <LongText sections={sections} />;
