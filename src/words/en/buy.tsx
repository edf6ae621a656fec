/*
 * Supplies the English wording for card purchases, quick trades, the one-step trade with Vantorix
 * and recurring buys. Fixed words are plain strings to be read directly, while entries with
 * placeholders are functions to be called with one object of named values. Those functions return
 * a string when typed with Values and JSX when typed with Nodes. For a recurring buy, the words
 * follow it from set-up through its running, paused and stopped states, with a question, an effect
 * and a success message for each change.
 */
import type { Nodes, Values } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { cardPartner } from '@/ui/markup/addresses';

/**
 * The card and quick-trade keys up to recurring_buy_payment_info also exist in banking, apart from
 * sell_specific_coin, and some have different words there. Editing an entry here leaves the other
 * untouched, and if both objects are spread into one, the later spread decides which wording is
 * shown.
 */
export const buy = {
  // Buying with a card
  simplex_confirm_payment_redirect_simplex_body: () => (
    <VText>
      Once you confirm, you'll go to{' '}
      <ExternalLink href={cardPartner()} variant="simplex">
        simplex.com
      </ExternalLink>{' '}
      to pay.{'\n'}Card payments are provided by <VText color="simplex">Simplex</VText>, a separate platform owned by a
      third party.
    </VText>
  ),
  // Opens with "If you've paid" because the reader may see this without having completed the
  // payment, so it doesn't claim that an email is on its way.
  you_will_receive_detail_simplex_email: () => (
    <VText>
      If you've paid, you'll get an email from <VText color="simplex">Simplex</VText> with the details. Check{' '}
      <ExternalLink href={cardPartner('payment-status')} variant="simplex">
        your payment status
      </ExternalLink>
    </VText>
  ),
  you_can_contact_simplex: () => (
    <VText>
      Any questions? Contact{' '}
      <ExternalLink href={cardPartner('support')} variant="simplex">
        Simplex customer support
      </ExternalLink>
    </VText>
  ),

  // Quick buying and selling
  buy_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `Buy ${coin_currency}`,
  sell_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `Sell ${coin_currency}`,
  qbs_deposit_to_complete_buy_order: ({ coin_amount, fiat_amount }: Nodes<'coin_amount' | 'fiat_amount'>) => (
    <VText>
      Deposit <VText bold>{fiat_amount}</VText> to complete your order to buy <VText bold>{coin_amount}</VText>
    </VText>
  ),
  // fiat_amount is an estimate at the current price, hence "about": the sale happens only after
  // the reader has deposited the missing coins and come back, and the price can move meanwhile.
  qbs_deposit_to_complete_sell_order: ({ fiat_amount }: Nodes<'fiat_amount'>) => (
    <VText>
      Deposit the missing coins, then come back here to sell. At the price now, you'd get about{' '}
      <VText bold>{fiat_amount}</VText>.
    </VText>
  ),
  qbs_phone_number_otp_verification: ({ userPhoneNumber }: Nodes<'userPhoneNumber'>) => (
    <VText>
      We've sent a code to <VText bold>{userPhoneNumber}</VText>. Enter it below to verify your number.
    </VText>
  ),
  qbs_vantorix_wallet_not_enough: ({ currency }: Nodes<'currency'>) => (
    <VText>
      You don't have <VText bold>enough {currency}</VText> in your Vantorix wallet.
    </VText>
  ),
  you_have_deposited_to_buy_coin: ({
    coinCurrency,
    formattedFiatAmount,
  }: Nodes<'coinCurrency' | 'formattedFiatAmount'>) => (
    <VText>
      You've deposited {formattedFiatAmount} to buy {coinCurrency}.
    </VText>
  ),
  transfer_to_complete_purchase: ({ destination, source }: Nodes<'destination' | 'source'>) => (
    <VText>
      Transfer the money from <VText bold>{source}</VText> to <VText bold>{destination}</VText> to complete your
      purchase.
    </VText>
  ),
  transaction_only_accept_coin_currency: ({ coin }: Nodes<'coin'>) => (
    <VText>
      Send only <VText bold>{coin}</VText> for this transaction.
    </VText>
  ),
  // States the rule for an empty or short wallet: there is no partial buy, and the schedule pauses
  // instead of just skipping that date.
  recurring_buy_payment_info: ({ sourceCoin }: Values<'sourceCoin'>) =>
    `Each buy is paid from your ${sourceCoin} wallet. If there isn't enough in it, nothing is bought and your recurring buy pauses.`,

  // Buying and selling in one step
  buy_sell_crypto_directly_with_vantorix: 'Buy and sell coins directly with Vantorix',
  excellent_speed_secured_transaction: 'Done in seconds, and you check the price first',
  trade_directly_with_vantorix: 'Trade directly with Vantorix.',
  vantorix_express_recent_orders: 'Recent orders',
  no_orders: 'No orders yet.',
  express_note: "You trade directly with Vantorix, in seconds, with what's in your wallet.",
  express_history: 'History',
  // Only a label, with the price itself displayed separately. The 1 is fixed, so the figure beside
  // it has to be the price of a single coin and not the total for the amount entered.
  express_buy_at: ({ coin }: Values<'coin'>) => `Price to buy 1 ${coin}`,
  express_sell_at: ({ coin }: Values<'coin'>) => `Price to sell 1 ${coin}`,
  express_pay: 'I want to pay',
  express_give: 'I want to sell',
  express_get: 'I get about',
  express_returned: ({ coin }: Values<'coin'>) => `Your ${coin} is back in your wallet.`,
  express_in_wallet: ({ amount }: Values<'amount'>) => `Available: ${amount}.`,
  express_deposit_rest: 'Not enough? Deposit the rest in the next step.',
  // The words promise that the fee is included but nothing here adds it, so the caller must pass a
  // price that already contains it.
  express_price: ({ price }: Values<'price'>) => `${price}, fee included`,
  // The amount here is what the reader spends, while in express_sell_amount it is what the reader
  // hands over. So "100 USDT" gives "Buy for 100 USDT", and "0.5 BTC" gives "Sell 0.5 BTC".
  express_buy_for: ({ amount }: Values<'amount'>) => `Buy for ${amount}`,
  express_sell_amount: ({ amount }: Values<'amount'>) => `Sell ${amount}`,
  express_before_confirm: 'You see the price again before you confirm.',
  // The % sign is added here, so pass the bare number in percent: 2.5 gives "2.5% worse", whereas
  // the fraction 0.025 would read "0.025% worse". A value of 0 would still announce a worse price,
  // so the caller decides when this is worth showing.
  express_price_impact: ({ percentage }: Values<'percentage'>) =>
    `This amount makes the price ${percentage}% worse. A smaller one gets a better price.`,
  express_quota: 'Your limits',
  express_quota_day: 'Per 24 hours',
  express_quota_month: 'Per 30 days',
  express_quota_verify:
    'This is more than you can trade before we know who you are. Verify your identity to raise your limits.',
  express_quota_waiting:
    "This is more than you can trade while we check your ID. Choose a smaller amount, or come back once it's verified.",
  express_quota_reached: 'This is more than your limits allow right now. Choose a smaller amount.',
  express_change_amount: 'Change amount',
  express_price_with_fee: 'Price, fee included',
  qbs_document_verification: 'Verify your identity',

  // The card partner's form
  simplex_form_info_title: 'About this purchase',
  simplex_seller: 'Seller',
  // Values are matched by name, so listing max before min in the type has no effect on the output.
  // With min "50 USD" and max "20,000 USD" it gives "50 USD to 20,000 USD".
  simplex_limit_range: ({ max, min }: Values<'max' | 'min'>) => `${min} to ${max}`,
  simplex_you_pay: 'You pay',
  simplex_you_get: 'You get',
  simplex_confirm_title: 'Check your purchase',
  simplex_email: 'Your email',
  limit_amount: 'Limit',
  payment_methods: 'Payment methods',
  what_you_can_do_next: 'What happens next',
  back_to_home: 'Back to home',

  // Recurring buys
  create_recurring_buy: 'Set up recurring buy',
  edit_recurring_buy: 'Change recurring buy',
  confirm_to_create_recurring_buy_schedule: 'Set up this recurring buy?',
  confirm_to_edit_recurring_buy_schedule: 'Save these changes?',
  create_recurring_buy_schedule_success: 'Your recurring buy is set up.',
  edit_recurring_buy_schedule_success: 'Your recurring buy has been changed.',
  amount_per_period: 'Amount each time',
  minimum: 'Minimum:',
  frequency: 'How often',
  daily: 'Every day',
  weekly: 'Every week',
  monthly: 'Every month',
  day_of_week: 'Day of the week',
  monday: 'Monday',
  tuesday: 'Tuesday',
  wednesday: 'Wednesday',
  thursday: 'Thursday',
  friday: 'Friday',
  saturday: 'Saturday',
  sunday: 'Sunday',
  local_time: 'your local time',
  recurring_buy_time_warning: 'Your buy can run a few minutes after the hour.',
  recurring_buy_price_note:
    'Each buy is at the market price of that moment. The fee is included in the amount and can change by then.',
  buying_history: 'Past buys',
  recurring_buy_schedule_history_empty: 'Nothing bought yet. Each buy shows here once it has run.',

  // What a recurring buy does
  recurring_buy_intro: 'We buy for you every day, week or month. You can pause or stop it whenever you like.',
  recurring_buy_none_ongoing: 'No recurring buy is running. Paused ones are under "Paused".',
  recurring_buy_none_paused: 'No recurring buy is paused.',
  recurring_buy_none_cancelled: "You haven't stopped any recurring buy.",
  recurring_buy_coin: 'Coin',
  // time is inserted as it comes, with no time zone conversion here, so it must already be in the
  // zone that the screen tells the reader about.
  recurring_buy_every_day: ({ time }: Values<'time'>) => `Every day at ${time}`,
  // day is the name of a weekday here, such as the words under monday to sunday: "Monday" and
  // "09:00" give "Every week: Monday, 09:00".
  recurring_buy_every_week: ({ day, time }: Values<'day' | 'time'>) => `Every week: ${day}, ${time}`,
  // day is a number within the month here, unlike in the weekly entry. With 15 and "09:00" it
  // reads "On day 15 of every month at 09:00", a form that needs no ending such as "th"; a weekday
  // name would make no sense in it.
  recurring_buy_every_month: ({ day, time }: Values<'day' | 'time'>) => `On day ${day} of every month at ${time}`,
  recurring_buy_next: 'Next buy',
  recurring_buy_spent: 'Spent so far',
  recurring_buy_bought: 'Bought so far',

  // How it stands, and what can be done about it
  recurring_buy_ongoing: 'Running',
  recurring_buy_paused: 'Paused',
  recurring_buy_cancelled: 'Stopped',
  recurring_buy_pause: 'Pause',
  recurring_buy_resume: 'Resume',
  recurring_buy_cancel: 'Stop',
  recurring_buy_leave: 'Keep as it is',
  recurring_buy_pause_question: 'Pause this recurring buy?',
  recurring_buy_resume_question: 'Resume this recurring buy?',
  recurring_buy_cancel_question: 'Stop this recurring buy?',
  recurring_buy_pause_effect: 'Nothing is bought until you resume it.',
  recurring_buy_resume_effect: "We buy again from the next date on. What was missed isn't bought later.",
  recurring_buy_cancel_effect: "Nothing more is bought. What you have stays in your wallet. This can't be undone.",
  confirm_to_pause_recurring_buy_schedule_success: 'Your recurring buy is paused',
  confirm_to_resume_recurring_buy_schedule_success: 'Your recurring buy is running again',
  confirm_to_cancel_recurring_buy_schedule_success: 'Your recurring buy is stopped',
};
