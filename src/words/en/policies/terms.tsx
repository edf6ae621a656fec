/*
 * Keeps the agreement between the user and the exchange as an array of titled sections and renders
 * it with LongText when the exported function is called. The order follows the life of an account:
 * joining, trading, disputes, moving money, fees and risks, then closing and liability. The
 * sentences hold no placeholders, so what the array says is exactly what is passed on.
 */
import { LongText, type Section } from '@/ui/markup/LongText';

/**
 * Some rules here return in more detail in the trading policy, and the two have to agree: coins
 * are locked before the buyer pays, go to the buyer once the seller confirms, and go back to the
 * seller on cancellation. In section 10 the order matters: trades and withdrawals come before the
 * request to close, because they may not be possible after it. A request on day 1 closes the
 * account on day 31. The version and date that section 12 points to aren't part of this array.
 */
const sections: Section[] = [
  [
    '1. What these terms cover',
    'These terms are the agreement between you and Vantorix for the website, the phone apps and everything you do with them. By opening an account, you accept them.',
    'Vantorix is a marketplace. You buy and sell coins with other people and, in some countries, with us. We lock the coins in each trade until the payment is confirmed, look after your wallets and settle disputes.',
  ],
  [
    '2. Who can use Vantorix',
    'You must be of legal age where you live and allowed to own and trade coins there. Each person may have one account, in their own name.',
    'We may ask you to verify your identity before you trade, deposit or withdraw, and again later if the law or the safety of your account calls for it.',
  ],
  [
    '3. Your account',
    'Keep your email, your authenticator app and your devices to yourself. Anyone who has them can move your money. If you lose one of them or someone else may have it, lock your account in Settings right away, then write to support.',
    "We'll never ask you for a login link or a code, by phone or in a chat.",
  ],
  [
    '4. Trades',
    "If you publish an offer, you're bound by it, within its limits and terms. The seller's coins are locked before the buyer pays. They go to the buyer when the seller confirms the payment, and back to the seller if the trade is cancelled.",
    "Only pay from an account in your own name, and only to the account shown in the trade. Only mark a trade as paid once you've paid, and only confirm a payment once the money has arrived.",
    "Once coins are released, you can't get them back.",
  ],
  [
    '5. Disputes',
    "Either side can open a dispute. Our support team then looks at the payment records, the chat and the proof from both sides, and decides who gets the locked coins. Please answer by the time support gives you. If you don't, we'll decide based on what we have.",
  ],
  [
    '6. Wallets, deposits and withdrawals',
    "Only send coins on the network shown with the address. Coins sent on any other network or to a wrong address will be lost, and we can't get them back.",
    "Once a withdrawal has been sent to its network, it can't be stopped. We may hold a deposit or withdrawal while we check where the money comes from.",
  ],
  ['7. Fees', "You'll see all our fees before you confirm. Networks and banks may charge their own."],
  [
    '8. Risks',
    'Coin prices move fast, and you can lose what you put in. Nothing on Vantorix is financial advice. Only trade with money you can afford to lose.',
  ],
  [
    '9. What is not allowed',
    'You may not use Vantorix for the proceeds of crime, for fraud, on behalf of someone else, to attack the service or to get around its limits. We close accounts that do this, and report them where the law says so.',
  ],
  [
    '10. Closing an account',
    "You can close your account in Settings. First finish your trades, and withdraw all your money and coins: once you've asked us to close the account, you may not be able to. We close it 30 days later. We may lock or close an account that breaks these terms. What's yours stays yours, unless a court or the law decides otherwise.",
  ],
  [
    '11. What we are responsible for',
    "We do our best to keep the service running and your money safe. We're not responsible for losses caused by price changes, by other users, banks or networks, or by a device or account that you didn't protect.",
  ],
  [
    '12. Changes',
    "If these terms change in a way that matters, we'll ask you to read and accept them again. You'll find the version and its date at the top of this page.",
  ],
];

/**
 * Takes no arguments, so the text can't vary by country or user. Where the rules differ, the
 * wording itself has to say so, as "in some countries" does in section 1.
 */
export const terms_of_service = () => <LongText sections={sections} />;
