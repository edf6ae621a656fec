/*
 * Supplies English wording for a wallet in a country's money: deposits, withdrawals, their states
 * and proofs, and the agents who trade to help with both. Fixed wording is a string, wording with
 * values is a function returning a string, and wording with bold parts, lists or several blocks is
 * a function returning JSX. Amounts, dates and rates go in as given; nothing is calculated,
 * formatted or compared here. The caller therefore chooses the entry that matches the state and
 * passes values that are ready to show. Several entries describe the same rule or state from
 * different sides, so they have to change together.
 */
import type { Nodes, Values } from '@/i18n/table';
import { Li, Ul, VText } from '@/ui/markup';

/** The wallet for a country's money: what goes in, what comes out, and who helps with both. */
export const walletMoney = {
  // Depositing and withdrawing a country's money
  deposit_currency: ({ currency }: Values<'currency'>) => `Deposit ${currency}`,
  // Names the one bank that is left out, so it reads properly only as the alternative to a choice
  // for that same bank.
  deposit_other_bank: ({ bankName }: Values<'bankName'>) => `A bank other than ${bankName}`,
  // The sentence names no currency, so the amount has to bring its own: "500 INR" gives "Please
  // deposit 500 INR instead."
  fiat_deposit_amount_suggested: ({ suggest_amount }: Values<'suggest_amount'>) =>
    `Please deposit ${suggest_amount} instead.`,
  // That the deposit is free is fixed in the text and not worked out from a fee. Use it only for a
  // currency without a deposit fee; fee_limit and fee_limit_and_more are the wording for fees that
  // depend on the amount.
  fiat_deposit_fee_notice: ({ currency }: Values<'currency'>) =>
    `Depositing ${currency} is free: Vantorix charges no ${currency} deposit fee. Your bank may charge a small fee for the transfer.`,
  // The withdrawal twin of the notice above, with the same condition: it fits only where no
  // withdrawal fee is charged. Where there is one, fiat_withdrawal_costs states it.
  fiat_withdrawal_fee_notice: ({ currency }: Values<'currency'>) =>
    `Withdrawing ${currency} is free: Vantorix charges no ${currency} withdrawal fee. Your bank may charge a small fee for the transfer.`,
  // The fee comes out of the amount and is not added on top. By this wording, withdrawing 100 with
  // a fee of 2 brings 98 to the bank account. The fee needs its currency in the value, since the
  // sentence names none.
  fiat_withdrawal_costs: ({ fee }: Values<'fee'>) => `A withdrawal costs ${fee}. We take it from the amount.`,
  // Takes no values but is still a function, so it has to be called to get its JSX. The line break
  // is written as a string expression because JSX folds a break in the source into a single space.
  // The 2 months are also stated in in_virtual_deposit_warning, so change both together.
  fiat_deposit_recommendation: () => (
    <VText>
      We receive thousands of deposits every day. Send the exact amount with the exact transfer message shown, so that
      we can credit yours. A mistake can cost you your money.{'\n'}Money from a bank account that isn't yours needs an
      extra check. If we can't verify a deposit, we refund it after 2 months.
    </VText>
  ),
  exactly_transfer_displaying_amount: 'Transfer exactly the amount shown',
  // Goes on where the words above end.
  accurately_to_digits: ({ number_of_digits }: Values<'number_of_digits'>) =>
    `down to the last ${number_of_digits} digits`,
  transaction_not_success_due_to_not_exact_fiat_amount:
    'Transfer the exact amount, small change included, so that we can process your deposit in time.',
  // A function for the sake of the bold word, not for any value. The promise has a condition, the
  // time allowed, but the text doesn't say how long that is, so the screen has to show it
  // elsewhere.
  fiat_deposit_trade_pre_completion_message: () => (
    <VText>
      Your trade completes <VText bold>AUTOMATICALLY</VText> once the money reaches the bank account within the time
      allowed.
    </VText>
  ),
  // The transfer types, the 200 INR minimum and the Rs 10 cost are written into the text and not
  // read from any setting. If one of them changes, this list has to be edited by hand. It also
  // names a charge, so it must not appear beside the notices that call deposits or withdrawals
  // free.
  in_virtual_deposit_warning: () => (
    <VText>
      <Ul>
        <Li>Pay to the bank account below by IMPS, NEFT or RTGS only.</Li>
        <Li>
          Don't deposit from someone else's bank account. If we can't verify a deposit, we refund it after 2 months.
        </Li>
        <Li>Deposit or withdraw at least 200 INR.</Li>
        <Li>Each deposit or withdrawal costs Rs 10.</Li>
      </Ul>
    </VText>
  ),
  // The explicit space at the end of the first text line is needed: JSX drops white space that
  // contains a line break next to a tag, so the message would otherwise run straight into "and".
  // Both values are nodes, so the caller can pass plain text or an element.
  dont_change_prefill_memo: ({ address, content }: Nodes<'address' | 'content'>) => (
    <VText>
      Transfer to account number <VText bold>{address}</VText> with exactly the message <VText bold>{content}</VText>{' '}
      and we'll confirm your deposit automatically.
    </VText>
  ),
  // The two steps are separate blocks, and a function can return only one root, hence the fragment
  // around them. The space after each step number sits inside the bold part on the same line, so
  // JSX keeps it.
  pay_qr_code_instruction: () => (
    <>
      <VText>
        <VText bold>Step 1: </VText>Open your banking app
      </VText>
      <VText>
        <VText bold>Step 2: </VText>Scan this code or a screenshot of it. Everything is filled in.
      </VText>
    </>
  ),
  // The address follows.
  sending_this_amount: ({ amount }: Values<'amount'>) => `Send ${amount}`,
  // The currency appears twice, as the name of the wallet and as the thing deposited, so a short
  // form such as INR reads better here than a formatted amount.
  trade_what_is_fiat_wallet_explain: ({ currency }: Values<'currency'>) =>
    `Your ${currency} wallet holds your money on Vantorix. Deposit ${currency} once, and you can pay and get paid instantly.`,
  // Covers both cases in one text, so the caller needn't know the balance: with enough money in
  // the wallet the coins come right away, otherwise they come once the deposit has arrived.
  trade_fiat_wallet_when_receive_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `If you already have enough ${currency} on Vantorix, you get your ${coin} right away. If not, deposit into your Vantorix ${currency} wallet: you get your ${coin} as soon as the money arrives.`,
  // Opens with "Yes.", so it makes sense only as the answer to a yes-or-no question shown with it.
  // This is the buyer's side; the entry below tells the seller.
  trade_fiat_wallet_is_it_safe_to_buy_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `Yes. The seller's ${coin} and your ${currency} are both locked on Vantorix during the trade. We confirm your payment and deliver the coins to your wallet.`,
  // The order matters to the seller: first the buyer's money is on the platform, then the coin is
  // released, then the money reaches the seller's wallet. Keep that order when rewording.
  trade_fiat_wallet_is_it_safe_to_sell_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `Your ${coin} is released only once the buyer's ${currency} is on Vantorix. The ${currency} then goes straight into your wallet.`,
  // The banks follow.
  fiat_wallet_sell_offer_info_description: ({ currency }: Values<'currency'>) =>
    `You're paid from the buyer's Vantorix wallet into yours: instantly, if the buyer has enough ${currency} there. You can then withdraw to an account at these banks:`,

  // A deposit, by how it stands
  initializing_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Preparing your ${currency} deposit`,
  // From here on the titles say how a deposit stands, and the fiat_deposit_next entries further
  // down say what follows. For this state there are two of those: fiat_deposit_next_ready asks the
  // user to report the payment, fiat_deposit_next_ready_online doesn't.
  ready_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Send your ${currency} now`,
  // The title stays the same however long the check takes. The difference is told below:
  // fiat_deposit_next_verifying speaks of a few minutes, fiat_deposit_next_longer makes no promise
  // about time.
  verifying_fiat_deposit_title: ({ currency }: Values<'currency'>) => `We're checking your ${currency} deposit`,
  // Says that the money is moving, not that it can be spent. Only the next title, for a completed
  // deposit, says that it has arrived.
  awaiting_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Your ${currency} is on its way`,
  // The one title that tells users the money is there, so show it only when the deposit is
  // complete.
  completed_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Your ${currency} has arrived`,
  // Leaves open why the deposit is held. The text with it has to tell whether the user must act:
  // fiat_deposit_next_locked says there is nothing to do, while fiat_deposit_next_unproven asks
  // for proof of the account.
  locked_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Your ${currency} deposit is on hold`,
  // Final in tone and without a reason. The matching fiat_deposit_next_illegal sends the user to
  // support about the money, so the title shouldn't stand alone.
  illegal_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Your ${currency} deposit was rejected`,
  // Says nothing about money already sent. That case is handled in fiat_deposit_next_cancelled,
  // which tells the user not to pay any more and to contact support if they have.
  cancelled_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Your ${currency} deposit is cancelled`,
  // For a refund still under way; the entry below is for one that has been sent.
  refunding_fiat_deposit_title: ({ currency }: Values<'currency'>) => `We're sending your ${currency} back`,
  // Sent doesn't mean received: fiat_deposit_next_refunded adds that the money can take a few days
  // to arrive. Avoid wording here that promises it is already in the account.
  refunded_fiat_deposit_title: ({ currency }: Values<'currency'>) => `We've sent your ${currency} back`,
  successful: 'Done',
  creation_time: 'Created',
  investment_ref: 'Reference',
  reason: 'Reason',
  trade_you_received: "You've received",
  go_to_swap: 'Go to the swap',

  // Ordering a deposit
  fiat_deposit_how_much: 'How much do you want to add to your wallet?',
  fiat_deposit_fee: 'Deposit fee',
  fiat_deposit_you_send: 'You send',
  fiat_deposit_step_pay: 'Pay',
  // The amount needs its own currency, because the other value only names the wallet: "500 INR"
  // and "INR" give "how to pay 500 INR" and "your INR wallet".
  fiat_deposit_method_explained: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `Next we show you how to pay ${amount}. After that, the money is usually in your ${currency} wallet within a few minutes.`,
  // Meant for an account number that belongs to one user and can be paid again. It contradicts
  // fiat_deposit_pre_credit_message, which allows an account for a single deposit only, so never
  // show both for the same account.
  fiat_deposit_own_account: ({ currency }: Values<'currency'>) =>
    `This account number is yours alone. Money sent there is usually in your ${currency} wallet within a few minutes.`,
  // Asks about the account the money comes from, not the one it goes to. The bank has to be chosen
  // before this question can be put.
  fiat_deposit_from_account: ({ bankName }: Values<'bankName'>) => `Which ${bankName} account do you pay from?`,
  fiat_deposit_choose_account: 'Choose your account',
  // A label without a full stop, unlike the question above; both need the same bank name when they
  // are shown together.
  fiat_deposit_add_account_at: ({ bankName }: Values<'bankName'>) => `Your account at ${bankName}`,

  // A deposit: where the money is, what happens next, and when it is there
  fiat_deposit_next_pending: "We're getting an account ready for your payment.",
  fiat_deposit_unfinished:
    "This deposit is still open. If you haven't paid yet, pay it or cancel it before you start another one.",
  fiat_deposit_next_ready:
    "Send it in one payment and tell us here that you've paid, within 10 minutes of starting or trying again. It's usually in your wallet a few minutes later.",
  fiat_deposit_next_ready_online:
    "Pay within 10 minutes of starting or trying again. It's usually in your wallet a few minutes later.",
  fiat_deposit_next_informed:
    "We're looking for your payment at our bank. It's usually in your wallet within a few minutes.",
  fiat_deposit_next_verifying: "We're checking your payment. It's usually in your wallet within a few minutes.",
  fiat_deposit_next_longer: "The money is with us, and we're still checking it. There's nothing you need to do.",
  fiat_next_unknown:
    "This version of Vantorix can't show how this stands. Open the latest one, or ask our support team.",
  fiat_deposit_next_ownership:
    "The money is with us. We're checking your proof. If we can accept it, the money goes into your wallet.",
  fiat_deposit_next_locked:
    "The money is with us. Our team has to check it before it can go into your wallet. There's nothing you need to do.",
  fiat_deposit_next_unproven:
    "The money is with us. Show us that the account you paid from is yours. Once we've accepted your proof, the money goes into your wallet.",
  fiat_deposit_next_arriving: "The money is with us, and we're adding it to your wallet.",
  fiat_deposit_next_cancelled: "Don't send this payment any more. If you already have, contact support.",
  fiat_deposit_next_failed: "No payment has reached us. If you've already paid, contact support before you try again.",
  fiat_deposit_next_illegal: "We couldn't accept this payment. Contact support about your money.",
  fiat_deposit_next_refunding: 'The money is going back the way you paid it. It can take a few days to arrive.',
  fiat_deposit_next_refunded: 'The money went back the way you paid it. It can take a few days to arrive.',
  fiat_deposit_step_check: 'Our check',
  fiat_deposit_step_wallet: 'In your wallet',
  fiat_deposit_time: 'Time since you started',
  fiat_deposit_over_at: 'Ended',
  fiat_deposit_try_less: 'Your bank may have a limit for one payment. You can also try less:',
  fiat_deposit_not_found: "We can't find this deposit. Your wallet shows all of them.",

  // Where a deposit has to go
  fiat_deposit_details: 'Where to send the money',
  fiat_deposit_instruction: 'Pay from an account in your own name.',
  deposit_stanbic_notice_message: 'Transfers to Stanbic Bank from another bank can take up to a day.',
  account_managed_by_vantorix: 'Account of Vantorix',
  certified_bank_account: 'Verified bank account',
  fiat_deposit_pre_credit_message:
    "This account belongs to Vantorix. Only use it for this deposit. Start a new one each time you pay in, so that we know it's your money.",
  fiat_deposit_amount: 'Amount',
  amount_must_be_exact: 'Exactly this amount',
  fiat_deposit_memo: 'Transfer message',
  transfer_with_this_content: 'This and nothing else',
  fiat_deposit_confirm_amount_and_memo_instruction:
    'Check the amount and the transfer message first. If either is different, your money can take days to arrive, or go back to the account it came from.',
  fiat_deposit_confirm_amount_instruction:
    'Check the amount first. If you send a different one, the money can go back to the account it came from.',
  fiat_deposit_banks_rest: 'A transfer to another bank late in the evening may not arrive until the next morning.',
  fiat_deposit_scan: 'Or scan it',
  fiat_deposit_show_code: 'Show the code',
  fiat_deposit_hide_code: 'Hide the code',
  pago_movil: 'Pago móvil',
  fee_details: 'Deposit fees',
  // One band of a fee table, with the fee last although it is named first in the parameters. From
  // "0", to "1,000" and fee "10 INR" give "From 0 to 1,000: 10 INR".
  fee_limit: ({ fee, from, to }: Values<'fee' | 'from' | 'to'>) => `From ${from} to ${to}: ${fee}`,
  // For the last band, which has no upper end. Use it instead of passing an empty upper value to
  // fee_limit, which would leave a gap before the colon.
  fee_limit_and_more: ({ fee, from }: Values<'fee' | 'from'>) => `From ${from}: ${fee}`,

  // Saying that it is paid, and calling it off
  fiat_deposit_confirm_money_sent: 'I have paid',
  waiting_for_approval: "We're checking your payment",
  deposit_informed: "We know about your payment and we're checking it.",
  fiat_deposit_pay_at_partner: "Pay on our partner's page",
  fiat_deposit_cancel_now: 'Cancel deposit',
  deposit_cancelled_successfully: 'Your deposit has been cancelled.',
  fiat_deposit_cancel_warning:
    "Have you sent the money already? Then don't cancel: it arrives faster when the deposit stays open.",
  fiat_deposit_cancel_reason: 'Why do you want to cancel?',
  // The value opens the line, so it has to start with a capital and have no full stop. The
  // sent_money entry fits: "Send the money: only from an account in your own name".
  landing_explain_take_send_money: ({ send_money }: Values<'send_money'>) =>
    `${send_money}: only from an account in your own name`,
  // Built like the line above. Its value shares its name with the next entry, whose text gives
  // "Take a picture of the receipt: we may ask you for it". The entry isn't looked up here; the
  // caller has to pass the text.
  landing_explain_take_payment_proof: ({ take_of_payment_proof }: Values<'take_of_payment_proof'>) =>
    `${take_of_payment_proof}: we may ask you for it`,
  take_of_payment_proof: 'Take a picture of the receipt',
  sent_money: 'Send the money',

  // The proof of a payment
  trade_submit_appendix: 'Payment receipt',
  fiat_deposit_proof_helps: 'Tell us how you paid, so that we find your money faster.',
  pay_via: 'How you paid',
  deposit_mobile_banking: 'Mobile banking app',
  deposit_ibank: 'Internet banking',
  deposit_mpesa: 'M-PESA',
  deposit_ussd: 'USSD code',
  offer_payment_method_cash_deposit: 'Cash at a branch',
  sending_account_number: 'Account you paid from',
  sending_phone_number: 'Phone number you paid from',
  image_need_to_be_crystal: 'Everything in the picture must be easy to read.',

  // Paying through the bank itself
  stitch_payment_authorization: 'Pay with your bank',
  fiat_deposit_bank_asks: 'Your bank asks you to approve this payment. Afterwards you come back here.',
  payment_authorization_has_been_successful: 'Your bank has approved the payment.',
  payment_authorization_has_failed:
    "Your bank hasn't reported an approved payment. Before you pay again, check that no money has left your account.",

  // Withdrawals
  select_withdrawal_type: 'How should we pay you?',
  fiat_withdrawal_add_new_account: 'Add a bank account',
  fiat_withdrawal_order_title: 'Your withdrawal',
  fiat_withdrawal_awaiting_title: 'Waiting to be paid out',
  sub_payments: 'Paid in parts',
  fiat_withdrawal_how_much: 'How much do you want to withdraw?',
  fiat_withdrawal_to_account: 'Which account do we pay to?',
  fiat_withdrawal_choose_account: 'Choose or add the account we pay to.',
  // Shows the figure it is given. Whether a fee or money set aside has been taken off already is
  // for the caller to settle.
  fiat_withdrawal_available: ({ amount }: Values<'amount'>) => `Available: ${amount}`,
  fiat_withdrawal_check_note: 'You can check everything once more before the money leaves.',
  fiat_withdrawal_own_name: 'We only pay to accounts in your own name.',
  // Takes one value for all the banks, so join a list with commas and spaces first. With an empty
  // value the line would end after the colon, so leave it out when there are none.
  fiat_withdrawal_fastest_banks: ({ banks }: Values<'banks'>) => `Fastest right now: ${banks}`,
  fiat_withdrawal_more_accounts: 'More accounts',
  fiat_withdrawal_confirm_account: 'Confirm this account to use it',
  fiat_withdrawal_delete_account: 'Remove this account?',
  fiat_withdrawal_check: 'Check your withdrawal',
  fiat_withdrawal_you_get: 'You get',
  // Repeats the amount on the action itself, so it has to be the same figure that the user has
  // just checked.
  fiat_withdrawal_submit: ({ amount }: Values<'amount'>) => `Withdraw ${amount}`,
  fiat_withdrawal_by_user: 'Have another user pay me',
  fiat_withdrawal_by_user_explained:
    'They send you the money from their own bank. You check your bank account, then confirm it, and they get the same amount from your wallet.',
  fiat_withdrawal_next_unconfirmed:
    "The money is set aside in your wallet. Once you've confirmed the withdrawal, we look for someone to pay you.",
  fiat_withdrawal_next_awaiting:
    "The money is set aside in your wallet. We're looking for someone to pay you; this can take a few minutes.",
  fiat_withdrawal_next_trade:
    'Another user is paying you. Check your bank account: once the money is there, confirm it in the trade.',
  fiat_withdrawal_next_processing: "The money is set aside in your wallet. We're preparing the transfer to your bank.",
  fiat_withdrawal_next_pending: 'The money is on its way to your bank.',
  fiat_withdrawal_next_delivered: "We've sent the money to your account. Your bank may take a moment to show it.",
  fiat_withdrawal_next_paid_by_user: 'Another user has sent the money to your account.',
  fiat_withdrawal_next_cancelled: 'Nothing was sent. The money is back in your wallet.',
  fiat_withdrawal_next_error:
    "We couldn't pay this account. The money is back in your wallet. Change the account to try again.",
  fiat_withdrawal_next_partly: 'Part of the money was sent, as you see below. The rest is back in your wallet.',
  fiat_withdrawal_next_rest:
    'Part of the money was sent, as you see below. The rest is back in your wallet. Change the account to send only the rest again.',
  fiat_withdrawal_next_rest_prepared:
    "Part of the money was sent, as you see below. We're preparing the transfer of the rest.",
  fiat_withdrawal_next_rest_pending:
    'Part of the money was sent, as you see below. The rest is on its way to your bank.',
  // The duration goes in as finished words, such as "5 minutes", and the full stop is added here.
  // When a withdrawal runs past that time, fiat_withdrawal_takes_longer is the wording for it.
  fiat_withdrawal_usually: ({ duration }: Values<'duration'>) => `Usual time to your bank: ${duration}.`,
  fiat_withdrawal_takes_longer: "This is taking longer than usual. Contact support if you're worried.",
  fiat_withdrawal_step_prepare: 'Getting ready',
  fiat_withdrawal_step_send: 'On its way',
  fiat_withdrawal_step_bank: 'At your bank',
  fiat_withdrawal_time: 'Time since you started',
  fiat_withdrawal_open_trade: 'Open the trade',
  fiat_withdrawal_not_found: "We can't find this withdrawal. Your wallet shows all of them.",

  // Agents
  deposit_ads: 'Deposits',
  withdrawal_ads: 'Withdrawals',
  total_bonus: 'Total bonus',
  include: 'This includes:',
  volume_of_deposits: 'Deposits, by amount',
  volume_of_withdrawals: 'Withdrawals, by amount',
  number_of_deposits: 'Deposits, by number',
  number_of_withdrawals: 'Withdrawals, by number',
  transactions: 'payments',
  // Begins with the currency, so "INR" gives "INR deposit offers". It is a label, not a sentence.
  supporting_deposit_ads: ({ currency }: Values<'currency'>) => `${currency} deposit offers`,
  // Counterpart of the label above; keep the two alike in form, as they name the two directions of
  // the same thing.
  supporting_withdrawal_ads: ({ currency }: Values<'currency'>) => `${currency} withdrawal offers`,
  // Takes the token that is traded, not the currency paid by bank transfer. agency_landing_text
  // explains how the two relate: one token is worth one unit of the currency in the wallet.
  please_create_fiat_ads_to_become_agent: ({ fiat_token }: Values<'fiat_token'>) =>
    `To become an agent, create an offer for ${fiat_token}`,
  // The claim of fewer cancelled trades is fixed and the rates aren't compared, so use this only
  // when the agent's rate is below the average. Bonus "50", own rate "2%" and average "6%" give
  // "50 extra because you cancel fewer trades: 2%, against 6% on average".
  cpl_commission_by_months_extra_bonus_reason_cancel_rate: ({
    avg_rate,
    bonus,
    your_rate,
  }: Values<'avg_rate' | 'bonus' | 'your_rate'>) =>
    `${bonus} extra because you cancel fewer trades: ${your_rate}, against ${avg_rate} on average`,
  // For a bonus that was added by hand. It gives no rates, since none of them led to it.
  cpl_commission_by_months_extra_bonus_reason_manual_add: ({ bonus }: Values<'bonus'>) =>
    `${bonus} extra from the Vantorix team`,
  agency_about: 'About',
  agency_offers: 'My offers',
  agency_today: 'Today',
  agency_income: 'Income',
  agency_banks: 'My banks',
  agency_help_deposit: 'Help people deposit',
  // The direction is easy to mix up: to help with a deposit, the agent sells the token and
  // receives the currency in their bank account.
  agency_help_deposit_how: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `Sell ${fiat_token} at your own price. The buyer pays you ${currency} by bank transfer.`,
  agency_help_withdraw: 'Help people withdraw',
  // The mirror of the deposit text: here the agent buys the token and pays the currency out from
  // their own bank. Swapping the two would tell agents to pay when they should be paid.
  agency_help_withdraw_how: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `Buy ${fiat_token} at your own price. You pay the seller ${currency} by bank transfer.`,
  agency_create_deposit_offer: 'Create deposit offer',
  agency_create_withdrawal_offer: 'Create withdrawal offer',
  // Names the currency and not the token, since this line speaks to people who may not know the
  // token yet; the text below introduces it.
  agency_landing_title: ({ currency }: Values<'currency'>) => `Help others deposit and withdraw ${currency}`,
  // Explains where the income comes from. With one token worth 1, an agent who sells at 1.02 keeps
  // 0.02 for each token, and one who buys at 0.97 keeps 0.03.
  agency_landing_text: ({ fiat_token, currency }: Values<'fiat_token' | 'currency'>) =>
    `Agents buy and sell ${fiat_token}. 1 ${fiat_token} is 1 ${currency} in a Vantorix wallet. You choose your price, and the difference is yours.`,
  agency_agents: 'Agents',
  agency_deposits: 'Deposited through agents',
  agency_withdrawals: 'Withdrawn through agents',
  // Ends in a colon because the text of the step follows it. The number isn't part of the step
  // texts, so it has to match the order in which they are shown.
  agency_step: ({ number }: Values<'number'>) => `Step ${number}:`,
  // First of three steps that only make sense in order: offer, lock, release. Here the agent names
  // the account that they want to be paid to.
  agency_deposit_step_1: ({ fiat_token }: Values<'fiat_token'>) =>
    `Create an offer to sell ${fiat_token}, with your price and the bank account you want to be paid to.`,
  // In a deposit the agent's own token is locked, because the agent is the seller. In the
  // withdrawal steps it is the other person's.
  agency_deposit_step_2: ({ fiat_token }: Values<'fiat_token'>) =>
    `Someone takes your offer. Your ${fiat_token} is locked while they send you the money.`,
  // Checking comes before releasing, and the sentence must keep that order: an agent who releases
  // first has given up the token without knowing that the money came.
  agency_deposit_step_3: ({ fiat_token }: Values<'fiat_token'>) =>
    `Check that the money is in your bank account, then release the ${fiat_token}.`,
  // Withdrawal steps run the other way round. The agent names the banks they can pay to, not an
  // account to be paid to.
  agency_withdrawal_step_1: ({ fiat_token }: Values<'fiat_token'>) =>
    `Create an offer to buy ${fiat_token}, with your price and the banks you can pay to.`,
  // The token is locked before the agent sends any money, which is why this step has to stand
  // before the payment.
  agency_withdrawal_step_2: ({ fiat_token }: Values<'fiat_token'>) =>
    `Someone takes your offer. Their ${fiat_token} is locked for you.`,
  // The token reaches the agent only after the seller has confirmed the money, so sending it
  // doesn't finish the trade.
  agency_withdrawal_step_3: ({ fiat_token }: Values<'fiat_token'>) =>
    `Send the seller the money from your own bank account. Once they confirm it, the ${fiat_token} is yours.`,
  agency_what_you_get: 'What you get',
  // The gain is counted per token against a value of 1, in both directions: selling 100 tokens at
  // 1.02 earns 2, and buying 100 at 0.97 earns 3.
  agency_get_difference: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `The difference to 1 ${currency}, for each ${fiat_token} that you sell for more or buy for less.`,
  agency_get_points: 'Points for each deposit and withdrawal. They decide your rank among the agents.',
  agency_get_bonus: 'An extra bonus in some months, for example for cancelling fewer trades than others.',
  agency_read_more: 'Read more',
  agency_bonus_this_month: 'Extra bonus this month',
  agency_no_bonus_yet: 'No extra bonus so far.',
  // Belongs beside the figure for the current month, so the value needs the same form and currency
  // as that one.
  agency_bonus_last_month: ({ bonus }: Values<'bonus'>) => `Last month: ${bonus}`,
  agency_apr: 'Estimated yearly return (APR)',
  agency_apr_needs_capital: 'Enter the money you work with to see your estimate.',
  agency_apr_meaning:
    'This is what you would earn in a year if every day were like the days below. It can be more or less.',
  agency_capital: 'Money you work with',
  agency_earned: 'Earned with your offers',
  agency_days: 'Days',
  agency_earned_today: 'Earned today',
  agency_nothing_today: 'No finished trades yet today.',
  // The rank goes in as a bare number, as the words around it supply the rest. It is a rank for
  // today, so don't pass one for a week or a month.
  agency_rank: ({ rank }: Values<'rank'>) => `Your rank among the agents today: ${rank}`,
  // A total, unlike the two entries below, which are rates.
  agency_points: ({ points }: Values<'points'>) => `Points: ${points}`,
  // The rate for the size of a payment. At 1 point for every 100, a payment of 500 brings 5
  // points.
  agency_points_for: ({ amount, points }: Values<'amount' | 'points'>) => `Points for every ${amount}: ${points}`,
  // The rate for the payment itself, whatever its size. With 2 points here and the 5 from the
  // example above, that payment of 500 brings 7.
  agency_points_for_one: ({ points }: Values<'points'>) => `Points for every payment: ${points}`,
  agency_what_are_points: 'What are points?',
  agency_points_meaning:
    'You get points for each deposit and withdrawal that you help with: some for the amount, some for the payment itself. They decide your rank among the agents.',
  agency_by_day: 'Days',
  agency_by_week: 'Weeks',
  agency_by_month: 'Months',
  agency_no_income: 'No income yet. It begins with your first finished trade.',
  // Somebody who withdraws is selling the token, so the missing side is a buyer, and the way out
  // is an offer to sell. Both mentions have to be the same token.
  withdraw_p2p_error_message: ({ fiat_token }: Values<'fiat_token'>) =>
    `No one is buying ${fiat_token} right now. Try again later, or create your own offer to sell ${fiat_token}.`,

  // Before somebody uses their wallet for a country's money
  fiat_wallet_verify_phone: 'Verify your phone number',
  // Gives the reason for the request above it. Promise no more than one message here;
  // fiat_wallet_verify_documents offers the other way.
  fiat_wallet_verify_phone_why: ({ currency }: Values<'currency'>) =>
    `One text message, and you can use your ${currency} wallet.`,
  fiat_wallet_verify_documents: 'Verify with your ID instead',
};
