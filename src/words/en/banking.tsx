/*
 * Provides the English wording for linked bank accounts, OTP set-up, deposits and withdrawals,
 * card payments and quick trades. Entries are plain strings, functions that return a string, or
 * functions that return JSX, so a caller must know whether to call the entry and whether it can
 * use the result where only text fits. Placeholders typed with Values go into template strings,
 * and those typed with Nodes go into JSX. Values are inserted as given: nothing here formats,
 * rounds or checks them, so amounts must arrive ready to read.
 */
import type { Nodes, Values } from '@/i18n/table';
import { ExternalLink, Li, P, Ul, VText } from '@/ui/markup';
import { cardPartner } from '@/ui/markup/addresses';

/**
 * Placeholder names are part of the contract with the caller, and their spelling varies between
 * entries, as in bankName and fiat_token. A value that doesn't arrive shows as the word
 * "undefined" in a template string, but as nothing at all in JSX, where the gap is easier to
 * overlook.
 */
export const banking = {
  // Linked bank accounts
  auto_bank_accounts_notice_adding_success: ({ bankName }: Values<'bankName'>) =>
    `Your ${bankName} account has been added.`,
  auto_bank_accounts_notice_editting_success: ({ bankName }: Values<'bankName'>) =>
    `Your ${bankName} account has been updated.`,
  // The four asterisks are fixed text and the digits are neither cut nor padded. With 6789 the
  // reader sees ****6789, but a full account number passed by mistake would be shown in full.
  auto_bank_accounts_notice_verify_success: ({
    bankName,
    last4DigitAccountNumber,
  }: Nodes<'bankName' | 'last4DigitAccountNumber'>) => (
    <VText>
      Your <VText bold>{bankName}</VText> bank account <VText bold>****{last4DigitAccountNumber}</VText> has been
      verified successfully.
    </VText>
  ),
  // The {' '} keeps a space before the masked number, because JSX drops a line break between text
  // and a tag. No full stop follows statusExplanation, so the explanation has to bring its own
  // punctuation.
  auto_bank_accounts_notice_verify_failed: ({
    bankName,
    last4DigitAccountNumber,
    statusExplanation,
  }: Nodes<'bankName' | 'last4DigitAccountNumber' | 'statusExplanation'>) => (
    <VText>
      We couldn't verify your <VText bold>{bankName}</VText> bank account{' '}
      <VText bold>****{last4DigitAccountNumber}</VText>: {statusExplanation}
    </VText>
  ),
  // suggestedBankNamesText is one ready-made text, with the names already joined by the caller. If
  // it is empty, the sentence reads "Please try another bank: ." and so this warning needs at
  // least one suggestion.
  suggested_bank_warning: ({
    bankName,
    currency,
    suggestedBankNamesText,
  }: Values<'bankName' | 'currency' | 'suggestedBankNamesText'>) =>
    `All ${currency} partners for ${bankName} are busy right now. Please try another bank: ${suggestedBankNamesText}. Thank you for your patience.`,
  // The space after "Attention:" sits inside the bold part because the line break between the two
  // inner VText elements produces no space of its own.
  mesh_banking_attention_dispute_report: () => (
    <VText>
      <VText bold>Attention: </VText>
      <VText>If you learn of a fraudulent deposit to this account, please report it to us.</VText>
    </VText>
  ),
  // formattedAmount has to carry its currency, since the sentence adds none: "5,000 INR" gives
  // "raise your daily transfer limit to 5,000 INR."
  mesh_banking_increase_daily_transfer_limit_policy: ({ formattedAmount }: Values<'formattedAmount'>) =>
    `Ask your bank to raise your daily transfer limit to ${formattedAmount}.`,
  supporting_deposit_ads: ({ currency }: Values<'currency'>) => `${currency} deposit offers`,
  supporting_withdrawal_ads: ({ currency }: Values<'currency'>) => `${currency} withdrawal offers`,
  please_create_fiat_ads_to_become_agent: ({ fiat_token }: Values<'fiat_token'>) =>
    `Create a ${fiat_token} offer to become an agent`,
  withdraw_p2p_error_message: ({ fiat_token }: Values<'fiat_token'>) =>
    `No one is buying ${fiat_token} right now. Try again later, or create your own offer to sell ${fiat_token}.`,

  // Codes from the bank
  access_bank_activate_smart_otp_intro: () => (
    <VText>
      <P>How to turn on Software OTP for Access Bank</P>
      {'\n'}
      Step 1: Call Access Bank and ask to turn on Software OTP for your account. The bank gives you a{' '}
      <VText bold>serial number</VText> and an <VText bold>activation code</VText>.{'\n'}
      Step 2: Enter both in the form below. Vantorix then gives you a <VText bold>registration code</VText>.{'\n'}
      Step 3: Give the <VText bold>registration code</VText> to the bank.
    </VText>
  ),
  // Takes no code as a parameter, so "this" makes sense only where the registration code is
  // displayed next to the words. It matches the last step of the intro above, where the code goes
  // back to the bank.
  access_bank_activate_smart_otp_guide: () => (
    <VText>
      Give this <VText bold>registration code</VText> to Access Bank to finish.
    </VText>
  ),
  enter_otp_code_and_id_number: () => (
    <VText>
      Enter your <VText bold>OTP code</VText> and your full <VText bold>ID number</VText> below to turn on Smart OTP.
    </VText>
  ),
  // receiverEmail is used both as visible text and inside the mailto template string. It therefore
  // has to be plain text: an element would display properly but turn the link into "mailto:[object
  // Object]".
  email_otp_activation_guide_step_1: ({ receiverEmail }: Nodes<'receiverEmail'>) => (
    <VText>
      <VText bold>Step 1:</VText> At your bank, change the email address that receives your OTP codes to{' '}
      <ExternalLink href={`mailto:${receiverEmail}`}>{receiverEmail}</ExternalLink>
    </VText>
  ),
  // Tells the reader that the transfer alone isn't enough: the set-up is finished when the bank's
  // email reaches the address given in step 1. Pass the same receiverEmail to both steps, or the
  // reader changes one address and waits on another.
  email_otp_activation_guide_step_2: ({ receiverEmail }: Nodes<'receiverEmail'>) => (
    <VText>
      <VText bold>Step 2:</VText> Make a transfer from this bank account. Email OTP is on as soon as{' '}
      <ExternalLink href={`mailto:${receiverEmail}`}>{receiverEmail}</ExternalLink> receives the bank's OTP email.
    </VText>
  ),
  sms_otp_activation_guide_step_2: () => (
    <VText>
      <VText bold>Step 2:</VText> Enter the access code below in the Vantorix SMS Forwarder app to finish.
    </VText>
  ),
  software_otp_semi_auto_guide: ({ fiat_token, portal_name }: Values<'fiat_token' | 'portal_name'>) =>
    `Once your ${portal_name} account is active, keep an eye on your phone whenever you buy ${fiat_token}: your bank asks you to approve each payment.`,
  // The message is to be sent word for word, so smsActivationMessage appears in italics without
  // quotation marks, and no full stop follows the number. Added punctuation could end up in what
  // the reader copies.
  capitec_activate_remote_app_guide_step_1: ({
    smsActivationMessage,
    smsNumber,
  }: Nodes<'smsActivationMessage' | 'smsNumber'>) => (
    <VText>
      Step 1: Text <VText italic>{smsActivationMessage}</VText> to <VText bold>{smsNumber}</VText>
    </VText>
  ),
  // The bold line is the literal command to send, so it has to stay as it is even when the
  // sentence around it is reworded or translated. The {'\n'} puts it on a line of its own, apart
  // from the instruction.
  techcombank_deactivate_smart_otp_by_sms_intro: () => (
    <VText>
      To turn off Smart OTP on your other phone, send this SMS to 8049:{'\n'}
      <VText bold>TCB HUY SMARTOTP</VText>
    </VText>
  ),
  // First of three DBS entries that build on one another: the digital token and PIN come first,
  // then the automation app with its activation code, then the OTP flow started inside that app.
  // Showing them in another order would ask for an app that isn't installed yet.
  dbs_enter_pin: () => (
    <VText>
      <VText bold>Step 1:</VText> Install the DBS app, register its digital token and enter your PIN here.
    </VText>
  ),
  dbs_install_automate_app: () => (
    <VText>
      <VText bold>Step 2:</VText> Install the automation app and enter the activation code shown below.
    </VText>
  ),
  dbs_start_otp_flow: () => (
    <VText>
      <VText bold>Step 3:</VText> Start the DBS OTP flow in the automation app.
    </VText>
  ),

  // Depositing and withdrawing a country's money
  deposit_currency: ({ currency }: Values<'currency'>) => `Deposit ${currency}`,
  // Gives the same words as deposit_currency but reads coin_currency instead of currency, so the
  // two can't be swapped without renaming the argument.
  deposit_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `Deposit ${coin_currency}`,
  deposit_other_bank: ({ bankName }: Values<'bankName'>) => `A bank other than ${bankName}`,
  cannot_find_deposit: ({ currency }: Values<'currency'>) =>
    `We couldn't find a deposit to the ${currency} wallet above. Check your deposit, or contact support.`,
  fiat_deposit_amount_suggested: ({ suggest_amount }: Values<'suggest_amount'>) =>
    `Please deposit ${suggest_amount} instead.`,
  fiat_deposit_fee_notice: ({ currency }: Values<'currency'>) =>
    `Depositing ${currency} is free: Vantorix charges no ${currency} deposit fee. Your bank may charge a small fee for the transfer.`,
  fiat_withdrawal_fee_notice: ({ currency }: Values<'currency'>) =>
    `Withdrawing ${currency} is free: Vantorix charges no ${currency} withdrawal fee. Your bank may charge a small fee for the transfer.`,
  // The refund period of 2 months is typed in here and again in in_virtual_deposit_warning. Change
  // both together, or readers get two different promises.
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
  fiat_deposit_trade_pre_completion_message: () => (
    <VText>
      Your trade completes <VText bold>AUTOMATICALLY</VText> once the money reaches the bank account within the time
      allowed.
    </VText>
  ),
  // Written for INR alone, with the currency and transfer types as fixed text and no placeholders.
  // The Li items inside Ul separate the rules, so no {'\n'} is needed between them.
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
  // address is shown as an account number here, whatever its name suggests, and content is the
  // transfer message. Automatic confirmation is promised for exactly this message, so content must
  // be passed unshortened.
  dont_change_prefill_memo: ({ address, content }: Nodes<'address' | 'content'>) => (
    <VText>
      Transfer to account number <VText bold>{address}</VText> with exactly the message <VText bold>{content}</VText>{' '}
      and we'll confirm your deposit automatically.
    </VText>
  ),
  // Returns two VText elements in a fragment rather than one, with no line break between them. How
  // they are stacked depends on VText and the surrounding element, and a caller that needs a
  // single element has to wrap them.
  pay_qr_code_instruction: () => (
    <>
      <VText>
        <VText bold>Step 1: </VText>Open your banking app
      </VText>
      <VText>
        <VText bold>Step 2: </VText>Scan the QR code
      </VText>
    </>
  ),
  payment_amount_below_min_deposit_amount: ({ currency }: Values<'currency'>) =>
    `This payment is below the minimum ${currency} deposit. Choose another coin or payment method.`,
  payment_quota_error_and_guide: ({ amount }: Values<'amount'>) =>
    `Your payment limit is ${amount}. Verify your identity to raise it.`,
  // The address follows.
  sending_this_amount: ({ amount }: Values<'amount'>) => `Send ${amount}`,
  trade_what_is_fiat_wallet_explain: ({ currency }: Values<'currency'>) =>
    `Your ${currency} wallet holds your money on Vantorix. Deposit ${currency} once, and you can pay and get paid instantly.`,
  // Covers two cases in one answer: with enough money in the wallet the coins come right away,
  // otherwise they come once a deposit arrives. With BTC and INR it starts "If you already have
  // enough INR on Vantorix, you get your BTC right away."
  trade_fiat_wallet_when_receive_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `If you already have enough ${currency} on Vantorix, you get your ${coin} right away. If not, deposit into your Vantorix ${currency} wallet: you get your ${coin} as soon as the money arrives.`,
  trade_fiat_wallet_is_it_safe_to_buy_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `Yes. The seller's ${coin} and your ${currency} are both locked on Vantorix during the trade. We confirm your payment and deliver the coins to your wallet.`,
  trade_fiat_wallet_is_it_safe_to_sell_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `Your ${coin} is released only once the buyer's ${currency} is on Vantorix. The ${currency} then goes straight into your wallet.`,
  // The banks follow.
  fiat_wallet_sell_offer_info_description: ({ currency }: Values<'currency'>) =>
    `Buyers already have ${currency} in their Vantorix wallet. You're paid into your Vantorix ${currency} wallet instantly, and can withdraw to an account at these banks:`,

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
  // The argument to cardPartner selects the page, here the payment status, while the call without
  // one in the entry above is the link to the partner itself. The {' '} before the link keeps
  // "Check" from running into it.
  you_will_receive_detail_simplex_email: () => (
    <VText>
      You'll get an email from <VText color="simplex">Simplex</VText> with the details of your payment. Check{' '}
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
  // Both amounts need their units, because the words name neither currency. With "100 USD" and
  // "0.002 BTC" it reads "Deposit 100 USD to complete your order to buy 0.002 BTC".
  qbs_deposit_to_complete_buy_order: ({ coin_amount, fiat_amount }: Nodes<'coin_amount' | 'fiat_amount'>) => (
    <VText>
      Deposit <VText bold>{fiat_amount}</VText> to complete your order to buy <VText bold>{coin_amount}</VText>
    </VText>
  ),
  qbs_deposit_to_complete_sell_order: ({ fiat_amount }: Nodes<'fiat_amount'>) => (
    <VText>
      Deposit your coins to complete your sell order and get <VText bold>{fiat_amount}</VText>.
    </VText>
  ),
  qbs_phone_number_otp_verification: ({ userPhoneNumber }: Nodes<'userPhoneNumber'>) => (
    <VText>
      We've sent a code to <VText bold>{userPhoneNumber}</VText>. Enter it below to verify your number.
    </VText>
  ),
  // The bold part spans "enough" and the currency together, so the stress falls on the shortage
  // and not just on the currency's name.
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
  // source is where the money leaves and destination where it arrives. Swapping them still gives a
  // correct-looking sentence, but one that sends the reader the wrong way.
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
  recurring_buy_payment_info: ({ sourceCoin }: Values<'sourceCoin'>) =>
    `Each buy is paid from your ${sourceCoin} wallet.`,

  // What a friend has to trade
  buy_or_sell_total_value: ({ value }: Values<'value'>) => `Trade at least ${value} in total`,
  // Narrows the goal above to trades in one currency. A value of "500 USD" with fiat "USD" gives
  // "Trade at least 500 USD in total with USD".
  buy_or_sell_total_value_with_fiat: ({ fiat, value }: Values<'fiat' | 'value'>) =>
    `Trade at least ${value} in total with ${fiat}`,
};
