import type { Nodes, Values } from '@/i18n/table';
import { ExternalLink, Li, P, Ul, VText } from '@/ui/markup';
import { cardPartner } from '@/ui/markup/addresses';

export const banking = {
  // Linked bank accounts
  auto_bank_accounts_notice_adding_success: ({ bankName }: Values<'bankName'>) => `Your ${bankName} account is added.`,
  auto_bank_accounts_notice_editting_success: ({ bankName }: Values<'bankName'>) =>
    `Your ${bankName} account is saved.`,
  auto_bank_accounts_notice_verify_success: ({
    bankName,
    last4DigitAccountNumber,
  }: Nodes<'bankName' | 'last4DigitAccountNumber'>) => (
    <VText>
      Your <VText bold>{bankName}</VText> bank account <VText bold>****{last4DigitAccountNumber}</VText> has been
      verified successfully.
    </VText>
  ),
  auto_bank_accounts_notice_verify_failed: ({
    bankName,
    last4DigitAccountNumber,
    statusExplanation,
  }: Nodes<'bankName' | 'last4DigitAccountNumber' | 'statusExplanation'>) => (
    <VText>
      Your <VText bold>{bankName}</VText> bank account <VText bold>****{last4DigitAccountNumber}</VText> could not be
      verified. {statusExplanation}
    </VText>
  ),
  suggested_bank_warning: ({
    bankName,
    currency,
    suggestedBankNamesText,
  }: Values<'bankName' | 'currency' | 'suggestedBankNamesText'>) =>
    `${currency} payments to ${bankName} can take long. These banks are faster: ${suggestedBankNamesText}.`,
  mesh_banking_attention_dispute_report: () => (
    <VText>
      <VText bold>Note: </VText>
      <VText>answer a dispute within a day, or your linked account is paused.</VText>
    </VText>
  ),
  mesh_banking_increase_daily_transfer_limit_policy: ({ formattedAmount }: Values<'formattedAmount'>) =>
    `Your daily limit grows by ${formattedAmount} for every day without a dispute.`,
  supporting_deposit_ads: ({ currency }: Values<'currency'>) => `Offers for ${currency} deposits`,
  supporting_withdrawal_ads: ({ currency }: Values<'currency'>) => `Offers for ${currency} withdrawals`,
  please_create_fiat_ads_to_become_agent: ({ fiat_token }: Values<'fiat_token'>) =>
    `Publish an offer for ${fiat_token} to become an agent.`,
  withdraw_p2p_error_message: ({ fiat_token }: Values<'fiat_token'>) =>
    `You cannot withdraw ${fiat_token} this way right now. Please try again later.`,

  // Codes from the bank
  access_bank_activate_smart_otp_intro: () => (
    <VText>
      <P>Turn on codes in the Access Bank app</P>
      {'\n'}
      <VText bold>Step 1:</VText> find the <VText bold>serial number</VText> in the app.{'\n'}
      <VText bold>Step 2:</VText> enter the <VText bold>activation code</VText> that the bank sends you.{'\n'}
      <VText bold>Step 3:</VText> enter the <VText bold>registration code</VText> here.
    </VText>
  ),
  access_bank_activate_smart_otp_guide: () => (
    <VText>
      The app shows the <VText bold>registration code</VText> after you have turned codes on.
    </VText>
  ),
  enter_otp_code_and_id_number: () => (
    <VText>
      Enter the <VText bold>OTP code</VText> and the last digits of your <VText bold>ID number</VText>.
    </VText>
  ),
  email_otp_activation_guide_step_1: ({ receiverEmail }: Nodes<'receiverEmail'>) => (
    <VText>
      <VText bold>Step 1:</VText> in your bank's settings, have its codes sent to{' '}
      <ExternalLink href={`mailto:${receiverEmail}`}>{receiverEmail}</ExternalLink>
    </VText>
  ),
  email_otp_activation_guide_step_2: ({ receiverEmail }: Nodes<'receiverEmail'>) => (
    <VText>
      <VText bold>Step 2:</VText> ask your bank for a test code to{' '}
      <ExternalLink href={`mailto:${receiverEmail}`}>{receiverEmail}</ExternalLink> and wait until we have received it.
    </VText>
  ),
  sms_otp_activation_guide_step_2: () => (
    <VText>
      <VText bold>Step 2:</VText> open the app <VText bold>Vantorix SMS Forwarder</VText> and let it read messages from
      your bank.
    </VText>
  ),
  software_otp_semi_auto_guide: ({ fiat_token, portal_name }: Values<'fiat_token' | 'portal_name'>) =>
    `Keep ${portal_name} open while you trade ${fiat_token}: it asks you for the code of each payment.`,
  capitec_activate_remote_app_guide_step_1: ({
    smsActivationMessage,
    smsNumber,
  }: Nodes<'smsActivationMessage' | 'smsNumber'>) => (
    <VText>
      <VText bold>Step 1:</VText> send <VText bold>{smsActivationMessage}</VText> by SMS to{' '}
      <VText bold>{smsNumber}</VText>.
    </VText>
  ),
  techcombank_deactivate_smart_otp_by_sms_intro: () => (
    <VText>
      To turn off Smart OTP, write <VText bold>an SMS to your bank</VText> as shown below.
    </VText>
  ),
  dbs_install_automate_app: () => (
    <VText>
      Install the <VText bold>automation app</VText> on the phone that receives your bank's codes.
    </VText>
  ),
  dbs_start_otp_flow: () => (
    <VText>
      Open it and press <VText bold>Start</VText>.
    </VText>
  ),
  dbs_enter_pin: () => (
    <VText>
      Enter the <VText bold>PIN</VText> of your banking app when it asks.
    </VText>
  ),
  sure_phone_request_support_notice: 'No code yet? Press "Ask support".',

  // Depositing a country's money
  deposit_currency: ({ currency }: Values<'currency'>) => `Deposit ${currency}`,
  deposit_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `Deposit ${coin_currency}`,
  deposit_other_bank: ({ bankName }: Values<'bankName'>) => `Another bank than ${bankName}`,
  cannot_find_deposit: ({ currency }: Values<'currency'>) => `We cannot find this ${currency} deposit.`,
  fiat_deposit_amount_suggested: ({ suggest_amount }: Values<'suggest_amount'>) =>
    `Send ${suggest_amount} and your deposit is found at once.`,
  fiat_deposit_fee_notice: ({ currency }: Values<'currency'>) => `The fee is taken from the ${currency} that arrives.`,
  fiat_withdrawal_fee_notice: ({ currency }: Values<'currency'>) =>
    `The fee is taken from the ${currency} that you withdraw.`,
  fiat_deposit_recommendation: () => (
    <VText>Send the exact amount in one payment.{'\n'}Use an account in your own name.</VText>
  ),
  fiat_deposit_trade_pre_completion_message: () => (
    <VText>
      When your money arrives, the trade completes <VText bold>by itself</VText>.
    </VText>
  ),
  in_virtual_deposit_warning: () => (
    <VText>
      <Ul>
        <Li>Pay by IMPS, NEFT or RTGS.</Li>
        <Li>
          Do not pay from somebody else's bank account. Deposits that cannot be verified are returned after 2 months.
        </Li>
        <Li>Deposit at least 200 INR.</Li>
        <Li>The fee is 10 Rs for each deposit or withdrawal.</Li>
      </Ul>
    </VText>
  ),
  dont_change_prefill_memo: ({ address, content }: Nodes<'address' | 'content'>) => (
    <VText>
      Send to <VText bold>{address}</VText> with the message <VText bold>{content}</VText>. Change neither of them.
    </VText>
  ),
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
  bank_proof_description: ({
    extensions,
    uploadImageSizeLimitInMB,
    uploadVideoSizeLimitInMB,
  }: Nodes<'extensions' | 'uploadImageSizeLimitInMB' | 'uploadVideoSizeLimitInMB'>) => (
    <VText>
      Upload one of these:
      <Ul>
        <Li>a bank statement that shows your name and account number</Li>
        <Li>a picture or video of your banking app that shows both</Li>
      </Ul>
      Formats: {extensions}. Pictures up to {uploadImageSizeLimitInMB} MB, videos up to {uploadVideoSizeLimitInMB} MB.
    </VText>
  ),
  payment_amount_below_min_deposit_amount: ({ currency }: Values<'currency'>) =>
    `This is less than the smallest ${currency} deposit.`,
  payment_quota_error_and_guide: ({ amount }: Values<'amount'>) =>
    `You can pay ${amount} more today. Verify your identity to raise your limit.`,
  service_delayed_approval_message: ({ service }: Values<'service'>) =>
    `${service} is slow today. Your payment may take longer.`,
  maximum_size_each_file: ({ max_size }: Values<'max_size'>) => `Up to ${max_size} for each file`,
  sending_this_amount: ({ amount }: Values<'amount'>) => `Sending ${amount}`,
  trade_what_is_fiat_wallet_explain: ({ currency }: Values<'currency'>) =>
    `It is your ${currency} account on Vantorix. You deposit ${currency} once and then pay and get paid at once.`,
  trade_fiat_wallet_when_receive_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `You get the ${coin} as soon as the ${currency} has left your wallet, usually within a minute. No bank delays your ${coin} or your ${currency}.`,
  trade_fiat_wallet_is_it_safe_to_buy_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `Yes. The seller's ${coin} is locked before your ${currency} moves, and both change hands together.`,
  trade_fiat_wallet_is_it_safe_to_sell_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `${coin} leaves your wallet only when the buyer's ${currency} is in it.`,
  fiat_wallet_sell_offer_info_description: ({ currency }: Values<'currency'>) =>
    `You are paid in ${currency} into your wallet at once. You can withdraw ${currency} to these banks:`,

  // Buying with a card
  simplex_confirm_payment_redirect_simplex_body: () => (
    <VText>
      You pay on{' '}
      <ExternalLink href={cardPartner()} variant="simplex">
        simplex.com
      </ExternalLink>{' '}
      with your card.{'\n'}Your coins are sent by <VText color="simplex">Simplex</VText> to your Vantorix wallet.
    </VText>
  ),
  you_will_receive_detail_simplex_email: () => (
    <VText>
      <VText color="simplex">Simplex</VText> sends you an email about this payment. You can also follow it on the{' '}
      <ExternalLink href={cardPartner('payment-status')} variant="simplex">
        payment status page
      </ExternalLink>
      .
    </VText>
  ),
  you_can_contact_simplex: () => (
    <VText>
      Questions about the card payment? Ask{' '}
      <ExternalLink href={cardPartner('support')} variant="simplex">
        Simplex support
      </ExternalLink>
      .
    </VText>
  ),

  // Quick buying and selling
  buy_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `Buy ${coin_currency}`,
  qbs_deposit_to_complete_buy_order: ({ coin_amount, fiat_amount }: Nodes<'coin_amount' | 'fiat_amount'>) => (
    <VText>
      Send <VText bold>{fiat_amount}</VText> to get <VText bold>{coin_amount}</VText>.
    </VText>
  ),
  qbs_deposit_to_complete_sell_order: ({ fiat_amount }: Nodes<'fiat_amount'>) => (
    <VText>
      Send the coins to get <VText bold>{fiat_amount}</VText>.
    </VText>
  ),
  qbs_phone_number_otp_verification: ({ userPhoneNumber }: Nodes<'userPhoneNumber'>) => (
    <VText>
      Enter the code that we sent to <VText bold>{userPhoneNumber}</VText>.
    </VText>
  ),
  qbs_vantorix_wallet_not_enough: ({ currency }: Nodes<'currency'>) => (
    <VText>
      Your wallet does not have <VText bold>enough {currency}</VText>. Deposit more or pay from your bank.
    </VText>
  ),
  you_have_deposited_to_buy_coin: ({
    coinCurrency,
    formattedFiatAmount,
  }: Nodes<'coinCurrency' | 'formattedFiatAmount'>) => (
    <VText>
      You have sent <VText bold>{formattedFiatAmount}</VText> to buy <VText bold>{coinCurrency}</VText>.
    </VText>
  ),
  transfer_to_complete_purchase: ({ destination, source }: Nodes<'destination' | 'source'>) => (
    <VText>
      Send the amount from <VText bold>{source}</VText> to <VText bold>{destination}</VText> to finish your purchase.
    </VText>
  ),
  transaction_only_accept_coin_currency: ({ coin }: Nodes<'coin'>) => (
    <VText>
      Only <VText bold>{coin}</VText> can be sent here.
    </VText>
  ),
  recurring_buy_payment_info: ({ sourceCoin }: Values<'sourceCoin'>) =>
    `We pay from your ${sourceCoin} wallet each time.`,
  buy_or_sell_total_value: ({ value }: Values<'value'>) => `Total: ${value}`,
  buy_or_sell_total_value_with_fiat: ({ fiat, value }: Values<'fiat' | 'value'>) => `Total: ${value} ${fiat}`,
};
