import type { Nodes, Values } from '@/i18n/table';
import { ExternalLink, Li, Ol, P, Ul, VText } from '@/ui/markup';
import { businessEmail, helpArticle, merchantHelp, siteName } from '@/ui/markup/addresses';

export const merchant = {
  // Vantorix Pay for merchants
  become_merchant_guide: ({ landingPage, registerLink }: Nodes<'landingPage' | 'registerLink'>) => (
    <VText>
      Press <VText>{registerLink}</VText> to register as a merchant and sell your products online.{' '}
      <VText>{landingPage}</VText>
    </VText>
  ),
  payment_gateway_integrate_guide: ({ apiLink, pluginLink }: Nodes<'apiLink' | 'pluginLink'>) => (
    <VText>
      Take payments on your own website with <VText>{apiLink}</VText>, <VText>{pluginLink}</VText>
    </VText>
  ),
  agree_with_merchant_terms_of_use: () => (
    <VText>
      I agree to the{' '}
      <ExternalLink href="/merchant-terms-of-use" rel="noopener noreferrer">
        merchant terms of use
      </ExternalLink>
    </VText>
  ),
  merchant_registration_business_type_choice_ecommerce_list: () => (
    <VText>
      <Ul>
        <Li>Online shop</Li>
        <Li>Internet services</Li>
        <Li>Tourism, travel and rental</Li>
        <Li>Business services</Li>
        <Li>Gambling</Li>
        <Li>Games</Li>
        <Li>Web marketing and development</Li>
        <Li>Other</Li>
      </Ul>
    </VText>
  ),
  merchant_registration_business_type_choice_defi_list: () => (
    <VText>
      <Ul>
        <Li>Decentralised finance</Li>
        <Li>NFT</Li>
        <Li>Crypto exchange</Li>
      </Ul>
    </VText>
  ),
  payments_and_invoices_description: () => (
    <VText>
      Take crypto payments with everything Vantorix Pay has to offer. Register as a merchant{' '}
      <ExternalLink href="/vantorix_pay">here</ExternalLink>.
    </VText>
  ),
  // The link to our support team follows.
  payment_gateway_contact_support_via: () => (
    <VText>
      Read our{' '}
      <ExternalLink href={merchantHelp()} rel="noopener noreferrer">
        FAQ
      </ExternalLink>
      . Contact:
    </VText>
  ),
  vantorix_payment_gateway_not_supported_message: ({ country }: Values<'country'>) => (
    <VText>
      Vantorix Pay isn't available in {country} yet. Read{' '}
      <ExternalLink href="/forum/post/13683-vantorix-pay-a-z" target="_blank" rel="noopener noreferrer">
        this article
      </ExternalLink>{' '}
      to find out more, or write to <ExternalLink href={`mailto:${businessEmail()}`}>{businessEmail()}</ExternalLink> if
      you have any questions.
    </VText>
  ),
  no_invoice: () => (
    <VText>
      Learn how to create and send crypto invoices.{'\n'}
      {'\n'}
      <ExternalLink href="/post/13836-how-to-create-and-send-crypto-invoices">More information</ExternalLink>
    </VText>
  ),
  no_product: () => (
    <VText>
      Learn how to take crypto payments for your products.{'\n'}
      {'\n'}
      <ExternalLink href="/forum/post/13745-how-to-receive-crypto-payment-without-a-website">
        More information
      </ExternalLink>
    </VText>
  ),
  common_questions_description: () => (
    <VText>
      You'll find answers to common questions{' '}
      <ExternalLink href={merchantHelp()} rel="noopener noreferrer">
        here
      </ExternalLink>
      . For anything else, write to <ExternalLink href={`mailto:${businessEmail()}`}>{businessEmail()}</ExternalLink>{' '}
      and we'll help.
    </VText>
  ),
  pg_faq_1_answer: () => (
    <VText>
      Vantorix Pay lets your business take crypto payments: on your website, with a payment page for each product, or by
      invoice. Read more in <ExternalLink href="/forum/post/13683-vantorix-pay-a-z">this article</ExternalLink>.
    </VText>
  ),
  pg_faq_2_answer: () => (
    <VText>
      Businesses that we have approved. You need a Vantorix account at level 1 or higher (verify your phone number to
      reach it) and your business certificate. Register{' '}
      <ExternalLink href="/vantorix_pay/merchant_registration_requests/create">here</ExternalLink> to become a merchant.
      Vantorix Pay is only available in countries where crypto payments are legal.
    </VText>
  ),

  // Paying a merchant
  payment_method_info: () => (
    <VText>
      <P>
        <VText bold>There are 3 ways to pay. Not every shop takes all of them.</VText>
      </P>
      {'\n\n'}
      <P>
        <VText bold>1: Buy coins</VText>
      </P>
      {'\n'}
      <P>Buy the coin that the shop asks for. As soon as you have it, we use it to make this payment.</P>
      {'\n\n'}
      <P>
        <VText bold>2: Vantorix wallet</VText>
      </P>
      {'\n'}
      <P>
        Pay with coins you already have. If the shop asks for another coin, we swap yours, and you pay the swap fee.
      </P>
      {'\n\n'}
      <P>
        <VText bold>3: From another wallet</VText>
      </P>
      {'\n'}
      <P>
        Deposit coins into your Vantorix wallet for this payment. If the shop asks for another coin, we swap yours, and
        you pay the swap fee.
      </P>
    </VText>
  ),
  pay_via_vantorix_coin_wallet_confirmation: ({
    coin_amount,
    coin_currency,
  }: Nodes<'coin_amount' | 'coin_currency'>) => (
    <VText>
      We'll take <VText bold>{coin_amount}</VText> {coin_currency} from your {coin_currency} wallet to make this
      payment.
    </VText>
  ),
  pending_payment_resume_message: ({ pendingChargeRef }: Values<'pendingChargeRef'>) =>
    `Payment ${pendingChargeRef} isn't finished yet. Pick up where you left off.`,

  // Common questions
  common_questions_item_1_content: ({ currencyName }: Values<'currencyName'>) =>
    `Choose an offer from another trader and buy or sell Bitcoin for ${currencyName}. Vantorix locks the seller's Bitcoin until the payment is confirmed.`,
  common_questions_item_4_content: () => (
    <VText>
      To invest in altcoins, go to{' '}
      <ExternalLink href="/invest" rel="noopener noreferrer">
        {siteName()}/invest
      </ExternalLink>
      , choose a coin, enter an amount and create your investment. Follow it on your dashboard and close it whenever you
      like.
    </VText>
  ),
  common_questions_item_5_content: ({ currency, currencyName }: Nodes<'currency' | 'currencyName'>) => (
    <VText>
      Yes. With a Vantorix {currency} wallet you can deposit {currencyName}, and withdraw {currencyName} to your local
      bank account. To deposit and withdraw {currencyName}, follow the steps{' '}
      <ExternalLink href={helpArticle(2203411, 'en')} rel="noopener noreferrer">
        here
      </ExternalLink>
      .
    </VText>
  ),
  coin_wallet_instruction_description: ({ coin }: Nodes<'coin'>) => (
    <VText>
      Why this is the wallet for you:
      <Ol>
        <Li>Ready in 5 seconds: enter your email address and start receiving {coin} right away.</Li>
        <Li>Made for beginners.</Li>
        <Li>Tried and tested by 100,000 Vantorix customers.</Li>
        <Li>Secure: turn on an authenticator app to protect your {coin} even better.</Li>
      </Ol>
    </VText>
  ),
  check_again: 'Check again',
  login_required_before_making_payment: 'Log in or create an account to make this payment.',

  // Paying a merchant
  redirect_to: ({ url }: Values<'url'>) => `Go to ${url}`,
  'Stay here': 'Stay here',
  first_time_trade_cashback_reward_promo: ({ formattedRewardAmount }: Nodes<'formattedRewardAmount'>) => (
    <VText>
      Get{' '}
      <VText color="success">
        <VText bold>{formattedRewardAmount}</VText>
      </VText>{' '}
      cashback if your first trade is for this payment.
    </VText>
  ),
  deposit_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `Deposit ${coin_currency}`,
  cannot_find_deposit: ({ currency }: Values<'currency'>) =>
    `No new deposit to the ${currency} wallet above has arrived yet. A transfer can take a while, so don't send it again. If it stays missing, contact support.`,
  payment_amount_below_min_deposit_amount: ({ currency }: Values<'currency'>) =>
    `This payment is below the minimum ${currency} deposit. Choose another coin or payment method.`,
  payment_quota_error_and_guide: ({ amount }: Values<'amount'>) =>
    `You can pay up to ${amount} in one payment. Ask the shop to split this into several payments, or write to our support team.`,
  account_verification_need_message: ({ level }: Values<'level'>) =>
    `To continue, verify your account up to level ${level}.`,
  swap_fee_included: ({ destination_coin, source_coin }: Values<'destination_coin' | 'source_coin'>) =>
    `including the fee for swapping ${source_coin} to ${destination_coin}`,
  merchant_pay_to: ({ name }: Values<'name'>) => `Pay ${name}`,
  merchant_is_verified: 'Verified merchant',
  merchant_is_not_verified: "We haven't checked this merchant. Only pay if you know them.",
  merchant_pay_amount: ({ amount }: Values<'amount'>) => `Pay ${amount}`,
  merchant_vantorix_coin_wallet: 'Vantorix wallet',
  merchant_buy_coin: 'Buy coins now',
  merchant_deposit_coin: 'From another wallet',
  merchant_network_fee: 'Network fee, paid by the recipient',
  merchant_receives: 'Recipient gets',
  merchant_buy_guide: ({ name }: Values<'name'>) =>
    `As soon as you have the coins, we use them to pay ${name}. You don't have to come back for that. Coins that come too late stay in your wallet, and ${name} isn't paid.`,
  merchant_partner_offers: 'Buy from a partner',
  merchant_send_exactly: 'Send exactly',
  merchant_price_changed: ({ amount }: Values<'amount'>) =>
    `The rate changed before you confirmed. Nothing was taken. You now pay ${amount}.`,
  merchant_new_rate_in: ({ seconds }: Values<'seconds'>) => `New rate in ${seconds}s`,
  merchant_deposit_closed: ({ coin }: Values<'coin'>) =>
    `${coin} can't be deposited right now. If some is on its way to us, wait for it and don't pay again. If not, go back and choose another way to pay.`,
  merchant_coin_sent: 'I have sent the coins',
  merchant_other_way: 'Pay another way',
  merchant_keep_way: 'Keep waiting',
  merchant_other_way_note: ({ name }: Values<'name'>) =>
    `If you choose another way now, coins that still arrive go to your wallet and won't pay ${name} any more.`,
  merchant_coins_on_way: ({ name }: Values<'name'>) =>
    `Coins that still arrive go to your wallet and won't pay ${name} any more.`,
  merchant_came_too_little: ({ received, missing }: Values<'received' | 'missing'>) =>
    `${received} has arrived and is in your wallet. This payment still needs ${missing}.`,
  merchant_came_too_much: ({ amount }: Values<'amount'>) =>
    `${amount} more than needed has arrived. It went to your wallet.`,
  merchant_got_too_little: ({ missing, received }: Values<'missing' | 'received'>) =>
    `Not paid yet: the customer has ${received} ready and still needs ${missing}.`,
  merchant_got_too_much: ({ amount }: Values<'amount'>) =>
    `${amount} more than needed has arrived. The customer keeps it.`,
  merchant_got_too_late: ({ amount }: Values<'amount'>) =>
    `The payment was closed before the full amount arrived. The customer keeps the ${amount} that came.`,
  merchant_came_too_late: ({ amount }: Values<'amount'>) =>
    `The payment was closed before the full amount arrived. The ${amount} that came went to your wallet.`,
  merchant_payment_pending: 'Waiting for your payment',
  merchant_payment_confirmed: 'Waiting for your payment',
  merchant_payment_pre_processing: 'Your payment is on its way',
  merchant_payment_processing: 'Your payment is on its way',
  merchant_payment_completed: 'Paid',
  merchant_payment_cancelled: 'This payment was cancelled',
  merchant_pay_after_all:
    'Do you still want to pay? Ask the shop for a new payment: you can use the coins in your wallet for it.',
  merchant_open_wallet: 'Open your wallet',
  merchant_price: 'Price',
  merchant_paid_with: 'Paid with',
  merchant_payment_number: 'Payment number',
  merchant_payment_time: 'Created',
  merchant_time_left: 'Time left to pay',
  select_payment_method: 'How do you want to pay?',
  select_coin_to_pay: 'Which coin do you pay with?',
  select_coin_to_deposit: 'Which coin do you deposit?',
  kyc_now: 'Verify now',
  account_verification_need: 'Verify your account first',
  swap_rate: 'Rate',
  checking: 'Checking',
  otherwise: 'Or',
  payment_information: 'Payment details',
  order_information: 'Your order',
  pending_payment_resume_title: 'Finish your payment',
  receiver: 'Recipient',
  merchant_pay: 'Pay',
  merchant_amount_missing: 'Enter an amount.',
  merchant_payment_message: 'Message to the recipient (optional)',
  merchant_quantity_wrong: 'Enter how many you want, such as 2.',

  // Payments and invoices
  payments: 'Payments',
  no_payment: 'No payments here yet.',
  view_details: 'View details',
  download_charge_history_notice: "We'll email you the completed payments of this period.",
  create_new_invoice: 'New invoice',
  create_invoice_successfully: 'Your invoice has been sent.',
  merchant_invoices: 'Invoices',
  merchant_invoice: 'Invoice',
  merchant_invoice_payer: 'Who is to pay? Username or email address',
  merchant_invoice_payer_missing: 'Enter a username or an email address.',
  merchant_invoice_description: 'What is it for? (optional)',
  merchant_send_invoice: 'Send invoice',
  merchant_check_amount:
    'Check the amount before you hand anything out. Whoever pays by a link can change what it asks for.',
  merchant_payer: 'Payer',

  // A merchant's products and profile
  products: 'Products',
  add_product_successfully: 'Your product has been added.',
  update_product_successfully: 'Your changes have been saved.',
  merchant_profile: 'Merchant profile',
  logo: 'Logo',
  uploaded_file: 'Your file',
  preferred_payment_options_field_label: 'Ways to pay',
  preferred_payment_options_field_description: 'Your customers can choose from these. Choose none to offer them all.',
  merchant_all_ways: 'All',
  vantorix_coin_wallet: 'Vantorix wallet',
  deposit_coin: 'From another wallet',
  merchant_your_shop: 'Your shop',
  merchant_settings: 'Settings of your shop',
  merchant_timeline_7d: '7 days',
  merchant_timeline_30d: '30 days',
  merchant_timeline_90d: '90 days',
  merchant_new_product: 'New product',
  merchant_edit_product: 'Edit product',
  merchant_add_product: 'Add product',
  merchant_product: 'Product',
  merchant_product_name: 'Name',
  merchant_product_name_missing: 'Enter a name that your customers will recognise.',
  merchant_product_price_missing: 'Enter a price above 0.',
  merchant_product_description: 'Description (optional)',
  merchant_product_since: 'Added',
  merchant_product_link: 'For your customers',
  merchant_product_link_guide:
    'Send this link or print the code. Your customers order and pay on the page that it opens.',
  merchant_shop_link: 'Get paid by name',
  merchant_shop_link_guide:
    'Your customers scan this code at your till, or open the link, and enter the amount themselves.',

  // Becoming a merchant
  website_url: 'Website',
  website_url_field_description: 'Where your customers find you',
  business_location: 'Country of your business',
  business_certificate: 'Business certificate',
  describe_further_about_your_business: 'What do you sell, and to whom?',
  create_merchant_registration_request_successfully: "We've received your registration.",
  merchant_registration_title: 'Become a merchant',
  merchant_registration_intro: 'Tell us about your business. You can take payments as soon as we have approved it.',
  merchant_registration_send: 'Send registration',
  merchant_website_missing: 'Enter an address such as shop.com.',
  merchant_phone_missing: 'Enter a phone number we can reach you on.',
  merchant_location_missing: 'Choose the country of your business.',
  merchant_location_closed: "Businesses in this country can't take payments yet.",
  merchant_choose_country: 'Choose a country',
  merchant_certificate_missing: 'Upload the certificate of your business.',
  enterNumber: 'Phone number',
  merchant_registration_result: 'Your registration',
  merchant_registration_pending: "We're checking your business. We'll notify you as soon as we know more.",
  merchant_registration_approved: 'You can now take payments.',
  merchant_registration_rejected:
    "We can't let your business take payments yet. You can change your details and register again.",
  merchant_open_dashboard: 'Open your shop',
  merchant_register_first:
    'This is for shops that we have approved. Register yours, or see how your registration stands.',
  merchant_leave_form: 'Leave without saving',
  merchant_register_again: 'Register again',
  vantorix_payment_gateway: 'Vantorix Pay',
  payment_gateway_description: 'Take crypto payments from customers anywhere, and see each one arrive.',
  payment_gateway_subheading: 'One account for every way you sell',
  payment_gateway_subheading_description: 'On your website, with a payment page for each product, or by invoice.',
  vantorix_pay_supports_coins_section_heading: 'Your customers choose the coin',
  vantorix_pay_supports_coins_section_subheading: 'You receive USDT, or the coin in which you set your price.',
  integration: 'Add it to your shop',
  integration_description: 'Choose what fits the way you sell.',
  common_questions: 'Common questions',
  merchant_watch_video: 'Watch how it works',
  merchant_gain_live: 'See the money arrive',
  merchant_gain_live_description:
    'Your list of payments is live: you know that you have been paid while the customer is still there.',
  merchant_gain_product: 'Sell without a website',
  merchant_gain_product_description: 'Each product has a page of its own. Send its link, or print its code.',
  merchant_gain_money: 'Set prices in your own currency',
  merchant_gain_money_description:
    'On your website, a price in your money becomes the right amount of coins when the customer pays.',
  merchant_gain_invoice: 'Send invoices',
  merchant_gain_invoice_description:
    'For customers with a Vantorix account: their username or email address is enough.',
  merchant_integration_api: 'Connect your website',
  merchant_integration_plugin: 'Add a payment button',
  pg_faq_1_question: 'What is Vantorix Pay?',
  pg_faq_2_question: 'Who can take payments?',
  pg_faq_3_question: 'What do my customers need?',
  pg_faq_3_answer:
    'A Vantorix account and, for larger amounts, a verified identity. They pay with coins that they have, buy them while they pay, or send them from another wallet.',
  pg_faq_4_question: 'When do I have the money?',
  pg_faq_4_answer: 'As soon as a payment is completed, its coins are in your Vantorix wallet.',
};
