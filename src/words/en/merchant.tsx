import type { Nodes, Values } from '@/i18n/table';
import { ExternalLink, Li, Ol, P, VText } from '@/ui/markup';
import { businessEmail, forumPost, helpArticle, helpCollection, siteName } from '@/ui/markup/addresses';

export const merchant = {
  // Vantorix Pay for shops
  become_merchant_guide: ({ landingPage, registerLink }: Nodes<'landingPage' | 'registerLink'>) => (
    <VText>
      <VText>
        Click {registerLink} to accept coins in your shop. Read more at {landingPage}
      </VText>
    </VText>
  ),
  payment_gateway_integrate_guide: ({ apiLink, pluginLink }: Nodes<'apiLink' | 'pluginLink'>) => (
    <VText>
      Connect your shop: <VText>{apiLink}</VText>, <VText>{pluginLink}</VText>
    </VText>
  ),
  agree_with_merchant_terms_of_use: () => (
    <VText>
      I agree to the <ExternalLink href="/merchant-terms-of-use">merchant terms of use</ExternalLink>.
    </VText>
  ),
  merchant_registration_business_type_choice_ecommerce_list: () => (
    <VText>
      Online shop: <VText bold>goods, services, tickets, games</VText>
    </VText>
  ),
  merchant_registration_business_type_choice_defi_list: () => (
    <VText>
      Coin business: <VText bold>exchange, wallet, lending, NFT</VText>
    </VText>
  ),
  payments_and_invoices_description: () => (
    <VText>
      Payments from your customers appear here. Open your shop <ExternalLink href="/vantorix_pay">here</ExternalLink>.
    </VText>
  ),
  payment_gateway_contact_support_via: () => (
    <VText>
      Read the <ExternalLink href={helpCollection(1914, 'en')}>FAQ</ExternalLink> or ask us via
    </VText>
  ),
  vantorix_payment_gateway_not_supported_message: () => (
    <VText>
      Vantorix Pay is not available in your country yet. Read{' '}
      <ExternalLink href={forumPost('vantorix_pay')} target="_blank" rel="noopener noreferrer">
        this article
      </ExternalLink>{' '}
      or write to <ExternalLink href={`mailto:${businessEmail()}`}>{businessEmail()}</ExternalLink>.
    </VText>
  ),
  no_invoice: () => (
    <VText>
      You have no invoices yet.{'\n'}
      {'\n'}
      <ExternalLink href={forumPost('invoices')}>More information</ExternalLink>
    </VText>
  ),
  no_product: () => (
    <VText>
      You have no products yet.{'\n'}
      {'\n'}
      <ExternalLink href={forumPost('products')}>More information</ExternalLink>
    </VText>
  ),
  common_questions_description: () => (
    <VText>
      Answers to most questions are <ExternalLink href={helpCollection(1914, 'en')}>here</ExternalLink>. For anything
      else write to <ExternalLink href={`mailto:${businessEmail()}`}>{businessEmail()}</ExternalLink>.
    </VText>
  ),
  pg_faq_1_answer: () => (
    <VText>
      With Vantorix Pay your customers pay in coins and you get your own money. Read more in{' '}
      <ExternalLink href={forumPost('vantorix_pay')}>our series</ExternalLink>!
    </VText>
  ),
  pg_faq_2_answer: () => (
    <VText>
      Register your shop <ExternalLink href="/vantorix_pay/merchant_registration_requests/create">here</ExternalLink>.
      We answer within two working days.
    </VText>
  ),
  payment_method_info: () => (
    <VText>
      <P>
        <VText bold>Three ways to pay</VText>
      </P>
      {'\n\n'}
      <P>
        <VText bold>1. Vantorix wallet</VText>
      </P>
      {'\n'}
      <P>The coins move at once and without a fee.</P>
      {'\n\n'}
      <P>
        <VText bold>2. Any coin wallet</VText>
      </P>
      {'\n'}
      <P>Scan the code and send the exact amount on the network shown.</P>
      {'\n\n'}
      <P>
        <VText bold>3. Bank transfer</VText>
      </P>
      {'\n'}
      <P>Buy the coins from a trader; they go straight to the shop.</P>
    </VText>
  ),
  pay_via_vantorix_coin_wallet_confirmation: ({
    coin_amount,
    coin_currency,
  }: Nodes<'coin_amount' | 'coin_currency'>) => (
    <VText>
      Pay <VText bold>{coin_amount}</VText> {coin_currency} from your {coin_currency} wallet?
    </VText>
  ),
  pending_payment_resume_message: ({ pendingChargeRef }: Values<'pendingChargeRef'>) =>
    `Payment ${pendingChargeRef} is not finished. Go on with it?`,
  common_questions_item_1_content: ({ currencyName }: Values<'currencyName'>) =>
    `It is your account for ${currencyName} on Vantorix.`,
  common_questions_item_4_content: () => (
    <VText>
      You can invest what you do not need now: <ExternalLink href="/invest">{siteName()}/invest</ExternalLink>
    </VText>
  ),
  common_questions_item_5_content: ({ currency, currencyName }: Nodes<'currency' | 'currencyName'>) => (
    <VText>
      You deposit {currencyName} by bank transfer, pay in {currencyName}, and withdraw {currencyName} to your bank. How{' '}
      {currency} deposits and withdrawals work is told{' '}
      <ExternalLink href={helpArticle(2203411, 'en')}>here</ExternalLink>.
    </VText>
  ),
  coin_wallet_instruction_description: ({ coin }: Nodes<'coin'>) => (
    <VText>
      This is how you use it:
      <Ol>
        <Li>Open your {coin} wallet.</Li>
        <Li>Copy your address or show its code.</Li>
        <Li>Send it to whoever pays you.</Li>
        <Li>Your {coin} arrives within minutes.</Li>
      </Ol>
    </VText>
  ),
};
