/*
 * Supplies the Lao wording for Vantorix Pay, covering both sides of a payment: the shop that signs
 * up, sells and invoices, and the customer who pays. Fixed wording is a string; wording with gaps
 * is a function that receives named values and returns either a template string or markup. Nothing
 * is calculated or formatted here, so callers hand over amounts, units and names ready to show.
 * Several payment events have two versions, merchant_came_ for the payer and merchant_got_ for the
 * shop, and they must keep telling the same story. The functions share no state and need no order
 * of calls.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, Ol, P, Ul, VText } from '@/ui/markup';
import { businessEmail, helpArticle, merchantHelp, siteName } from '@/ui/markup/addresses';
import type { merchant as english } from '../en/merchant';

/**
 * The type comes from the English table, so keys and the names of the gaps have to match it. Gaps
 * are passed as one object and picked by name, which lets Lao place them in a different order from
 * English.
 */
export const merchant: Translated<typeof english> = {
  // Vantorix Pay for merchants
  become_merchant_guide: ({ landingPage, registerLink }: Nodes<'landingPage' | 'registerLink'>) => (
    <VText>
      ກົດ <VText>{registerLink}</VText> ເພື່ອລົງທະບຽນເປັນຮ້ານຄ້າ ແລະ ຂາຍສິນຄ້າຂອງທ່ານທາງອອນລາຍ. <VText>{landingPage}</VText>
    </VText>
  ),
  // Both links arrive finished from the caller; this entry only sets their place in the sentence
  // and the comma between them. Their own labels are not translated here.
  payment_gateway_integrate_guide: ({ apiLink, pluginLink }: Nodes<'apiLink' | 'pluginLink'>) => (
    <VText>
      ຮັບການຊຳລະເງິນໃນເວັບໄຊຂອງທ່ານເອງດ້ວຍ <VText>{apiLink}</VText>, <VText>{pluginLink}</VText>
    </VText>
  ),
  // The explicit {' '} keeps a space before the link, because JSX drops whitespace that contains a
  // line break. For the same reason the indented link text gains no stray spaces at its edges.
  agree_with_merchant_terms_of_use: () => (
    <VText>
      ຂ້ອຍຍອມຮັບ{' '}
      <ExternalLink href="/merchant-terms-of-use" rel="noopener noreferrer">
        ເງື່ອນໄຂການໃຊ້ບໍລິການສຳລັບຮ້ານຄ້າ
      </ExternalLink>
    </VText>
  ),
  // The business kinds are display text only and carry no identifiers, so nothing can be selected
  // from an item by itself. The last item is the catch-all for other businesses and should stay
  // last.
  merchant_registration_business_type_choice_ecommerce_list: () => (
    <VText>
      <Ul>
        <Li>ຮ້ານຄ້າອອນລາຍ</Li>
        <Li>ບໍລິການອິນເຕີເນັດ</Li>
        <Li>ທ່ອງທ່ຽວ, ເດີນທາງ ແລະ ໃຫ້ເຊົ່າ</Li>
        <Li>ບໍລິການສຳລັບທຸລະກິດ</Li>
        <Li>ການພະນັນ</Li>
        <Li>ເກມ</Li>
        <Li>ການຕະຫຼາດ ແລະ ພັດທະນາເວັບ</Li>
        <Li>ອື່ນໆ</Li>
      </Ul>
    </VText>
  ),
  // Counterpart of the ecommerce list for crypto businesses: decentralised finance, NFTs and
  // exchanges. It has no catch-all item.
  merchant_registration_business_type_choice_defi_list: () => (
    <VText>
      <Ul>
        <Li>ການເງິນແບບກະຈາຍສູນ</Li>
        <Li>NFT</Li>
        <Li>ຕະຫຼາດແລກປ່ຽນຄຣິບໂຕ</Li>
      </Ul>
    </VText>
  ),
  // The link wraps just the Lao word for "here", and the full stop stays outside it. Both sit on
  // the same source line as the sentence, so no extra space appears around them.
  payments_and_invoices_description: () => (
    <VText>
      ຮັບການຊຳລະດ້ວຍຄຣິບໂຕດ້ວຍທຸກຢ່າງທີ່ Vantorix Pay ມີ. ລົງທະບຽນເປັນຮ້ານຄ້າ<ExternalLink href="/vantorix_pay">ຢູ່ນີ້</ExternalLink>.
    </VText>
  ),
  // The link to our support team follows.
  payment_gateway_contact_support_via: () => (
    <VText>
      ອ່ານ
      <ExternalLink href={merchantHelp()} rel="noopener noreferrer">
        ຄຳຖາມທີ່ພົບເລື້ອຍ
      </ExternalLink>
      . ຕິດຕໍ່:
    </VText>
  ),
  // The country name is dropped into the sentence as given, so the caller has to pass a name fit
  // for Lao readers. The mail address is fetched for both the mailto target and the visible text,
  // which keeps the two equal. The article opens in a new tab, so the reader keeps the current
  // page.
  vantorix_payment_gateway_not_supported_message: ({ country }: Values<'country'>) => (
    <VText>
      Vantorix Pay ຍັງບໍ່ມີໃນ {country}. ອ່ານ{' '}
      <ExternalLink href="/forum/post/13683-vantorix-pay-a-z" target="_blank" rel="noopener noreferrer">
        ບົດຄວາມ​ນີ້
      </ExternalLink>{' '}
      ເພື່ອຮູ້ເພີ່ມ, ຫຼື ຂຽນຫາ <ExternalLink href={`mailto:${businessEmail()}`}>{businessEmail()}</ExternalLink> ຖ້າມີຄຳຖາມ.
    </VText>
  ),
  // Two '\n' strings make one blank line before the link. The source line break and indentation
  // between them are dropped by JSX, so exactly two breaks remain.
  no_invoice: () => (
    <VText>
      ຮຽນຮູ້ວິທີສ້າງ ແລະ ສົ່ງໃບແຈ້ງໜີ້ເປັນຄຣິບໂຕ.{'\n'}
      {'\n'}
      <ExternalLink href="/post/13836-how-to-create-and-send-crypto-invoices">ຂໍ້ມູນເພີ່ມ</ExternalLink>
    </VText>
  ),
  // Has the same layout as no_invoice but points to the article on taking payments without a
  // website, which suits someone who has no products yet.
  no_product: () => (
    <VText>
      ຮຽນຮູ້ວິທີຮັບການຊຳລະດ້ວຍຄຣິບໂຕສຳລັບສິນຄ້າຂອງທ່ານ.{'\n'}
      {'\n'}
      <ExternalLink href="/forum/post/13745-how-to-receive-crypto-payment-without-a-website">ຂໍ້ມູນເພີ່ມ</ExternalLink>
    </VText>
  ),
  // The full stop on the line after the link touches it, because JSX removes the line break and
  // indentation in between. Questions the articles leave open go to the business mail address.
  common_questions_description: () => (
    <VText>
      ຄຳຕອບຂອງຄຳຖາມທີ່ພົບເລື້ອຍ
      <ExternalLink href={merchantHelp()} rel="noopener noreferrer">
        ຢູ່ນີ້
      </ExternalLink>
      . ເລື່ອງອື່ນໆ, ຂຽນຫາ <ExternalLink href={`mailto:${businessEmail()}`}>{businessEmail()}</ExternalLink> ແລ້ວພວກເຮົາຈະຊ່ວຍ.
    </VText>
  ),
  // Names the three ways to take payments: on the shop's own site, through a page for each
  // product, or by invoice. payment_gateway_subheading_description lists the same three, so a new
  // way belongs in both.
  pg_faq_1_answer: () => (
    <VText>
      Vantorix Pay ຊ່ວຍໃຫ້ທຸລະກິດຂອງທ່ານຮັບການຊຳລະດ້ວຍຄຣິບໂຕ: ໃນເວັບໄຊຂອງທ່ານ, ດ້ວຍໜ້າຊຳລະເງິນຂອງແຕ່ລະສິນຄ້າ, ຫຼື ດ້ວຍໃບແຈ້ງໜີ້. ອ່ານເພີ່ມໃນ
      <ExternalLink href="/forum/post/13683-vantorix-pay-a-z">ບົດຄວາມນີ້</ExternalLink>.
    </VText>
  ),
  // States the conditions for becoming a merchant: approval, an account of level 1 or higher, a
  // business certificate and a permitted country. The wording explains that confirming a phone
  // number reaches level 1. These are fixed sentences, so a change to the real conditions has to
  // be carried over by hand.
  pg_faq_2_answer: () => (
    <VText>
      ທຸລະກິດທີ່ພວກເຮົາອະນຸມັດແລ້ວ. ທ່ານຕ້ອງມີບັນຊີ Vantorix ລະດັບ 1 ຂຶ້ນໄປ (ຢືນຢັນເບີໂທເພື່ອຮອດລະດັບນີ້) ແລະ ໃບທະບຽນວິສາຫະກິດ. ລົງທະບຽນ
      <ExternalLink href="/vantorix_pay/merchant_registration_requests/create">ຢູ່ນີ້</ExternalLink>
      ເພື່ອເປັນຮ້ານຄ້າ. Vantorix Pay ມີສະເພາະໃນປະເທດທີ່ກົດໝາຍອະນຸຍາດໃຫ້ຊຳລະດ້ວຍຄຣິບໂຕ.
    </VText>
  ),

  // Paying a merchant
  payment_method_info: () => (
    <VText>
      <P>
        <VText bold>ມີ 3 ວິທີຈ່າຍເງິນ. ບໍ່ແມ່ນທຸກຮ້ານທີ່ຮັບທຸກວິທີ.</VText>
      </P>
      {'\n\n'}
      <P>
        <VText bold>1: ຊື້ຫຼຽນ</VText>
      </P>
      {'\n'}
      <P>ຊື້ຫຼຽນທີ່ຮ້ານຕ້ອງການ. ເມື່ອທ່ານໄດ້ຫຼຽນແລ້ວ, ພວກເຮົາຈະໃຊ້ມັນຈ່າຍລາຍການນີ້ທັນທີ.</P>
      {'\n\n'}
      <P>
        <VText bold>2: ກະເປົາເງິນ Vantorix</VText>
      </P>
      {'\n'}
      <P>ຈ່າຍດ້ວຍຫຼຽນທີ່ທ່ານມີແລ້ວ. ຖ້າຮ້ານຕ້ອງການຫຼຽນອື່ນ, ພວກເຮົາຈະແລກຫຼຽນຂອງທ່ານ, ແລະ ທ່ານຈ່າຍຄ່າທຳນຽມການແລກ.</P>
      {'\n\n'}
      <P>
        <VText bold>3: ຈາກກະເປົາເງິນອື່ນ</VText>
      </P>
      {'\n'}
      <P>
        ຝາກຫຼຽນເຂົ້າກະເປົາເງິນ Vantorix ຂອງທ່ານສຳລັບລາຍການນີ້. ຖ້າຮ້ານຕ້ອງການຫຼຽນອື່ນ, ພວກເຮົາຈະແລກຫຼຽນຂອງທ່ານ, ແລະ ທ່ານຈ່າຍຄ່າທຳນຽມການແລກ.
      </P>
    </VText>
  ),
  // The currency is used twice, once after the amount and once to name the wallet. With 5 and USDT
  // the sentence says that 5 USDT will be taken from the USDT wallet. Only the amount is bold,
  // which is why this entry returns markup instead of a string.
  pay_via_vantorix_coin_wallet_confirmation: ({
    coin_amount,
    coin_currency,
  }: Nodes<'coin_amount' | 'coin_currency'>) => (
    <VText>
      ພວກເຮົາຈະຕັດ <VText bold>{coin_amount}</VText> {coin_currency} ຈາກກະເປົາເງິນ {coin_currency} ຂອງທ່ານເພື່ອຈ່າຍລາຍການນີ້.
    </VText>
  ),
  // Returns a plain string, so the reference must be text or a number; an element put into a
  // template string would read "[object Object]". The heading that goes with it is
  // pending_payment_resume_title.
  pending_payment_resume_message: ({ pendingChargeRef }: Values<'pendingChargeRef'>) =>
    `ການຊຳລະເງິນ ${pendingChargeRef} ຍັງບໍ່ທັນສຳເລັດ. ສືບຕໍ່ຈາກບ່ອນທີ່ຄ້າງໄວ້.`,

  // Common questions
  common_questions_item_1_content: ({ currencyName }: Values<'currencyName'>) =>
    `ເລືອກປະກາດຂອງຜູ້ຊື້ຂາຍຄົນອື່ນ ແລ້ວຊື້ ຫຼື ຂາຍ Bitcoin ດ້ວຍ ${currencyName}. Vantorix ລັອກ Bitcoin ຂອງຜູ້ຂາຍໄວ້ຈົນກວ່າຈະຢືນຢັນການຊຳລະເງິນ.`,
  // The visible address is built from siteName(), while the link itself is the relative path
  // /invest. If that path changes, both the href and the visible text need the edit.
  common_questions_item_4_content: () => (
    <VText>
      ເພື່ອລົງທຶນໃນຫຼຽນອື່ນນອກຈາກ Bitcoin, ໄປທີ່{' '}
      <ExternalLink href="/invest" rel="noopener noreferrer">
        {siteName()}/invest
      </ExternalLink>
      , ເລືອກຫຼຽນ, ປ້ອນຈຳນວນ ແລ້ວສ້າງການລົງທຶນຂອງທ່ານ. ຕິດຕາມໄດ້ໃນແຜງຄວບຄຸມ ແລະ ປິດໄດ້ທຸກເວລາທີ່ທ່ານຕ້ອງການ.
    </VText>
  ),
  // Two gaps stand for one currency: currency labels the wallet, and currencyName is used in the
  // running text. For example, VND could name the wallet while the full name of the currency
  // appears in the sentences. The {' '} at the end of the source line keeps the name apart from
  // the words that follow.
  common_questions_item_5_content: ({ currency, currencyName }: Nodes<'currency' | 'currencyName'>) => (
    <VText>
      ໄດ້. ດ້ວຍກະເປົາເງິນ {currency} ຂອງ Vantorix ທ່ານຝາກ {currencyName}, ແລະ ຖອນ {currencyName}{' '}
      ເຂົ້າບັນຊີທະນາຄານໃນປະເທດຂອງທ່ານໄດ້. ວິທີຝາກ ແລະ ຖອນ {currencyName} ຢູ່
      <ExternalLink href={helpArticle(2203411, 'en')} rel="noopener noreferrer">
        ບ່ອນນີ້
      </ExternalLink>
      .
    </VText>
  ),
  // The ordered list supplies the numbers, so items can be moved without editing any. The figures,
  // 5 seconds and 100,000 customers, are fixed wording and do not follow live data.
  coin_wallet_instruction_description: ({ coin }: Nodes<'coin'>) => (
    <VText>
      ເປັນຫຍັງກະເປົາເງິນນີ້ຈຶ່ງເໝາະກັບທ່ານ:
      <Ol>
        <Li>ພ້ອມໃຊ້ໃນ 5 ວິນາທີ: ປ້ອນທີ່ຢູ່ອີເມວຂອງທ່ານ ແລ້ວເລີ່ມຮັບ {coin} ໄດ້ທັນທີ.</Li>
        <Li>ສ້າງມາສຳລັບຜູ້ເລີ່ມຕົ້ນ.</Li>
        <Li>ລູກຄ້າ Vantorix 100,000 ຄົນໄດ້ລອງໃຊ້ແລ້ວ.</Li>
        <Li>ປອດໄພ: ເປີດໃຊ້ແອັບ Authenticator ເພື່ອປົກປ້ອງ {coin} ຂອງທ່ານໃຫ້ດີຂຶ້ນອີກ.</Li>
      </Ol>
    </VText>
  ),
  check_again: 'ກວດອີກ',
  login_required_before_making_payment: 'ເຂົ້າສູ່ລະບົບ ຫຼື ສ້າງບັນຊີເພື່ອຈ່າຍລາຍການນີ້.',

  // Paying a merchant
  redirect_to: ({ url }: Values<'url'>) => `ໄປທີ່ ${url}`,
  'Stay here': 'ຢູ່ໜ້ານີ້ຕໍ່',
  // The reward is promised only if the customer's first trade is made to pay this very payment,
  // and the wording has to keep that condition. The amount arrives already formatted, with the
  // colour and the bold type added here.
  first_time_trade_cashback_reward_promo: ({ formattedRewardAmount }: Nodes<'formattedRewardAmount'>) => (
    <VText>
      ຮັບເງິນຄືນ{' '}
      <VText color="success">
        <VText bold>{formattedRewardAmount}</VText>
      </VText>{' '}
      ຖ້າການຊື້ຂາຍຄັ້ງທຳອິດຂອງທ່ານແມ່ນເພື່ອຈ່າຍລາຍການນີ້.
    </VText>
  ),
  // The gap takes the short coin name, so BTC gives a label that reads as "deposit BTC".
  deposit_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `ຝາກ ${coin_currency}`,
  // Tells the customer not to send again, since a transfer may merely be slow and a second one
  // would move more coins. Keep that warning in any rewording.
  cannot_find_deposit: ({ currency }: Values<'currency'>) =>
    `ຍັງບໍ່ມີເງິນຝາກໃໝ່ເຂົ້າກະເປົາເງິນ ${currency} ຂ້າງເທິງ. ການໂອນອາດໃຊ້ເວລາ, ສະນັ້ນຢ່າສົ່ງຊ້ຳ. ຖ້າຍັງບໍ່ມາຮອດ, ໃຫ້ຕິດຕໍ່ທີມຊ່ວຍເຫຼືອ.`,
  // Here the payment is smaller than the least deposit the coin allows, so sending exactly the
  // amount due cannot work. The way out offered is another coin or another method.
  payment_amount_below_min_deposit_amount: ({ currency }: Values<'currency'>) =>
    `ລາຍການນີ້ໜ້ອຍກວ່າຈຳນວນຝາກຂັ້ນຕ່ຳຂອງ ${currency}. ເລືອກຫຼຽນ ຫຼື ວິທີຊຳລະເງິນອື່ນ.`,
  // The amount is the ceiling for one payment, not what the customer tried to pay. The sentence
  // adds no currency, so pass the unit too, as in "500 USD".
  payment_quota_error_and_guide: ({ amount }: Values<'amount'>) =>
    `ທ່ານຈ່າຍໄດ້ບໍ່ເກີນ ${amount} ຕໍ່ຄັ້ງ. ຂໍໃຫ້ຮ້ານແບ່ງເປັນຫຼາຍຄັ້ງ, ຫຼື ຂຽນຫາທີມຊ່ວຍເຫຼືອ.`,
  // Expects the level to be reached, not the one the customer has now: with 2 it asks them to
  // verify up to level 2.
  account_verification_need_message: ({ level }: Values<'level'>) => `ເພື່ອສືບຕໍ່, ຢືນຢັນບັນຊີຂອງທ່ານໃຫ້ຮອດລະດັບ ${level}.`,
  // The coins are named in the direction of the swap, source first. With source_coin BTC and
  // destination_coin USDT it says that the fee for swapping BTC to USDT is included. Exchanging
  // the two would reverse the meaning without any type error.
  swap_fee_included: ({ destination_coin, source_coin }: Values<'destination_coin' | 'source_coin'>) =>
    `ລວມຄ່າທຳນຽມແລກ ${source_coin} ເປັນ ${destination_coin} ແລ້ວ`,
  merchant_pay_to: ({ name }: Values<'name'>) => `ຈ່າຍໃຫ້ ${name}`,
  merchant_is_verified: 'ຮ້ານຄ້າທີ່ຢືນຢັນແລ້ວ',
  merchant_is_not_verified: 'ພວກເຮົາຍັງບໍ່ໄດ້ກວດຮ້ານຄ້ານີ້. ຈ່າຍສະເພາະເມື່ອທ່ານຮູ້ຈັກຮ້ານເທົ່ານັ້ນ.',
  // Only the verb is added in front of the amount, so the caller has to include the currency.
  merchant_pay_amount: ({ amount }: Values<'amount'>) => `ຈ່າຍ ${amount}`,
  merchant_vantorix_coin_wallet: 'ກະເປົາເງິນ Vantorix',
  merchant_buy_coin: 'ຊື້ຫຼຽນດຽວນີ້',
  merchant_deposit_coin: 'ຈາກກະເປົາເງິນອື່ນ',
  merchant_network_fee: 'ຄ່າທຳນຽມເຄືອຂ່າຍ, ຜູ້ຮັບເປັນຜູ້ຈ່າຍ',
  merchant_receives: 'ຜູ້ຮັບໄດ້',
  // Covers both outcomes of buying coins during payment. Coins that arrive in time are paid on to
  // the named receiver without another step; coins that come too late stay in the customer's
  // wallet and the receiver gets nothing. The name is used in both sentences.
  merchant_buy_guide: ({ name }: Values<'name'>) =>
    `ເມື່ອທ່ານໄດ້ຫຼຽນແລ້ວ, ພວກເຮົາຈະໃຊ້ມັນຈ່າຍໃຫ້ ${name} ທັນທີ. ທ່ານບໍ່ຕ້ອງກັບມາເຮັດຫຍັງອີກ. ຫຼຽນທີ່ມາຊ້າເກີນໄປຈະຢູ່ໃນກະເປົາເງິນຂອງທ່ານ, ແລະ ${name} ຈະບໍ່ໄດ້ຮັບເງິນ.`,
  merchant_partner_offers: 'ຊື້ຈາກຄູ່ຮ່ວມງານ',
  merchant_send_exactly: 'ສົ່ງໃຫ້ຄົບພໍດີ',
  // Reassures the customer that nothing was taken, then gives the full amount now due, not the
  // difference. If the price moves from 10 to 10.2, pass 10.2 with its unit.
  merchant_price_changed: ({ amount }: Values<'amount'>) => `ອັດຕາປ່ຽນກ່ອນທີ່ທ່ານຢືນຢັນ. ບໍ່ໄດ້ຕັດຫຍັງໄປ. ຕອນນີ້ທ່ານຕ້ອງຈ່າຍ ${amount}.`,
  // Pass a bare number, because the word for seconds is already in the text: 15 reads as "new rate
  // in 15 seconds".
  merchant_new_rate_in: ({ seconds }: Values<'seconds'>) => `ອັດຕາໃໝ່ໃນ ${seconds} ວິນາທີ`,
  // Speaks to two groups at once. Customers whose coins are already on the way should wait and not
  // pay twice, while the others are sent back to choose another method.
  merchant_deposit_closed: ({ coin }: Values<'coin'>) =>
    `ຕອນນີ້ຝາກ ${coin} ບໍ່ໄດ້. ຖ້າມີຫຼຽນທີ່ທ່ານສົ່ງແລ້ວ ແຕ່ຍັງມາບໍ່ຮອດ, ໃຫ້ລໍຖ້າ ແລະ ຢ່າຈ່າຍຊ້ຳ. ຖ້າບໍ່ມີ, ໃຫ້ກັບໄປເລືອກວິທີຈ່າຍອື່ນ.`,
  merchant_coin_sent: 'ຂ້ອຍສົ່ງຫຼຽນແລ້ວ',
  merchant_other_way: 'ຈ່າຍດ້ວຍວິທີອື່ນ',
  merchant_keep_way: 'ລໍຖ້າຕໍ່',
  // Shown as a condition, before the customer switches to another method: coins arriving
  // afterwards go to their wallet and are no longer passed on to the receiver. merchant_other_way
  // and merchant_keep_way are the wording for the two choices.
  merchant_other_way_note: ({ name }: Values<'name'>) =>
    `ຖ້າທ່ານເລືອກວິທີອື່ນຕອນນີ້, ຫຼຽນທີ່ມາຮອດພາຍຫຼັງຈະເຂົ້າກະເປົາເງິນຂອງທ່ານ ແລະ ຈະບໍ່ຖືກຈ່າຍໃຫ້ ${name} ອີກ.`,
  // Makes the same statement as merchant_other_way_note without the "if you choose" part, so it
  // suits the time after the switch. Keep the two in agreement.
  merchant_coins_on_way: ({ name }: Values<'name'>) => `ຫຼຽນທີ່ມາຮອດພາຍຫຼັງຈະເຂົ້າກະເປົາເງິນຂອງທ່ານ ແລະ ຈະບໍ່ຖືກຈ່າຍໃຫ້ ${name} ອີກ.`,
  // The two gaps should add up to the amount due. If 10 USDT is due and 7 USDT has come, received
  // is 7 USDT and missing is 3 USDT. The part that came is in the payer's wallet, not with the
  // shop.
  merchant_came_too_little: ({ received, missing }: Values<'received' | 'missing'>) =>
    `${received} ມາຮອດແລ້ວ ແລະ ຢູ່ໃນກະເປົາເງິນຂອງທ່ານ. ລາຍການນີ້ຍັງຂາດ ${missing}.`,
  // Takes only the surplus: with 10 due and 12 received, pass 2 and its unit. Passing the whole
  // sum would overstate what went back to the payer's wallet.
  merchant_came_too_much: ({ amount }: Values<'amount'>) => `ມາຮອດເກີນທີ່ຕ້ອງການ ${amount}. ສ່ວນເກີນເຂົ້າກະເປົາເງິນຂອງທ່ານແລ້ວ.`,
  // The shop's version of merchant_came_too_little, and it opens by saying that the payment is not
  // made yet. What the customer has ready must not read as income for the shop.
  merchant_got_too_little: ({ missing, received }: Values<'missing' | 'received'>) =>
    `ຍັງບໍ່ທັນຈ່າຍ: ລູກຄ້າມີ ${received} ພ້ອມແລ້ວ ແລະ ຍັງຂາດ ${missing}.`,
  // The shop's version of merchant_came_too_much. The gap is again the surplus alone, and the text
  // makes clear that it belongs to the customer.
  merchant_got_too_much: ({ amount }: Values<'amount'>) => `ມາຮອດເກີນທີ່ຕ້ອງການ ${amount}. ສ່ວນເກີນເປັນຂອງລູກຄ້າ.`,
  // Unlike in the surplus messages, the amount is everything that arrived. The payment closed
  // before the full sum was in, so with 10 due and 7 received the shop reads that those 7 remain
  // the customer's.
  merchant_got_too_late: ({ amount }: Values<'amount'>) =>
    `ການຊຳລະເງິນປິດລົງ ກ່ອນຈະໄດ້ຮັບຄົບຈຳນວນ. ${amount} ທີ່ມາຮອດແລ້ວ ຍັງເປັນຂອງລູກຄ້າ.`,
  // Tells the payer about the same event as merchant_got_too_late and takes the same amount, but
  // says that the coins are now in their own wallet.
  merchant_came_too_late: ({ amount }: Values<'amount'>) =>
    `ການຊຳລະເງິນປິດລົງ ກ່ອນຈະໄດ້ຮັບຄົບຈຳນວນ. ${amount} ທີ່ມາຮອດ ເຂົ້າກະເປົາເງິນຂອງທ່ານແລ້ວ.`,
  merchant_payment_pending: 'ລໍຖ້າທ່ານຈ່າຍເງິນ',
  merchant_payment_confirmed: 'ລໍຖ້າທ່ານຈ່າຍເງິນ',
  merchant_payment_pre_processing: 'ເງິນຂອງທ່ານກຳລັງໄປຫາຮ້ານ',
  merchant_payment_processing: 'ເງິນຂອງທ່ານກຳລັງໄປຫາຮ້ານ',
  merchant_payment_completed: 'ຈ່າຍແລ້ວ',
  merchant_payment_cancelled: 'ລາຍການນີ້ຖືກຍົກເລີກແລ້ວ',
  merchant_pay_after_all: 'ທ່ານຍັງຢາກຈ່າຍບໍ່? ຂໍລາຍການໃໝ່ຈາກຮ້ານ: ທ່ານໃຊ້ຫຼຽນໃນກະເປົາເງິນຈ່າຍໄດ້.',
  merchant_open_wallet: 'ເປີດກະເປົາເງິນ',
  merchant_price: 'ລາຄາ',
  merchant_paid_with: 'ຈ່າຍດ້ວຍ',
  merchant_payment_number: 'ເລກລາຍການ',
  merchant_payment_time: 'ສ້າງເມື່ອ',
  merchant_time_left: 'ເວລາຈ່າຍທີ່ເຫຼືອ',
  select_payment_method: 'ທ່ານຢາກຈ່າຍແນວໃດ?',
  select_coin_to_pay: 'ທ່ານຈ່າຍດ້ວຍຫຼຽນໃດ?',
  select_coin_to_deposit: 'ທ່ານຝາກຫຼຽນໃດ?',
  kyc_now: 'ຢືນຢັນດຽວນີ້',
  account_verification_need: 'ຢືນຢັນບັນຊີຂອງທ່ານກ່ອນ',
  swap_rate: 'ອັດຕາ',
  checking: 'ກຳລັງກວດ',
  otherwise: 'ຫຼື',
  payment_information: 'ລາຍລະອຽດການຊຳລະເງິນ',
  order_information: 'ຄຳສັ່ງຊື້ຂອງທ່ານ',
  pending_payment_resume_title: 'ຈ່າຍໃຫ້ສຳເລັດ',
  receiver: 'ຜູ້ຮັບ',
  merchant_pay: 'ຈ່າຍ',
  merchant_amount_missing: 'ປ້ອນຈຳນວນ.',
  merchant_payment_message: 'ຂໍ້ຄວາມຫາຜູ້ຮັບ (ບໍ່ບັງຄັບ)',
  merchant_quantity_wrong: 'ປ້ອນວ່າຕ້ອງການຈັກອັນ, ເຊັ່ນ 2.',

  // Payments and invoices
  payments: 'ການຊຳລະເງິນ',
  no_payment: 'ຍັງບໍ່ມີການຊຳລະເງິນຢູ່ນີ້.',
  view_details: 'ເບິ່ງລາຍລະອຽດ',
  download_charge_history_notice: 'ພວກເຮົາຈະສົ່ງລາຍການຊຳລະເງິນທີ່ສຳເລັດໃນໄລຍະນີ້ໃຫ້ທ່ານທາງອີເມວ.',
  create_new_invoice: 'ໃບແຈ້ງໜີ້ໃໝ່',
  create_invoice_successfully: 'ສົ່ງໃບແຈ້ງໜີ້ຂອງທ່ານແລ້ວ.',
  merchant_invoices: 'ໃບແຈ້ງໜີ້',
  merchant_invoice: 'ໃບແຈ້ງໜີ້',
  merchant_invoice_payer: 'ໃຜເປັນຜູ້ຈ່າຍ? ຊື່ຜູ້ໃຊ້ ຫຼື ທີ່ຢູ່ອີເມວ',
  merchant_invoice_payer_missing: 'ປ້ອນຊື່ຜູ້ໃຊ້ ຫຼື ທີ່ຢູ່ອີເມວ.',
  merchant_invoice_description: 'ເປັນຄ່າຫຍັງ? (ບໍ່ບັງຄັບ)',
  merchant_send_invoice: 'ສົ່ງໃບແຈ້ງໜີ້',
  merchant_check_amount: 'ກວດຈຳນວນເງິນກ່ອນມອບສິນຄ້າ. ຜູ້ທີ່ຈ່າຍຜ່ານລິ້ງສາມາດແກ້ຈຳນວນໃນລິ້ງໄດ້.',
  merchant_payer: 'ຜູ້ຈ່າຍ',

  // A merchant's products and profile
  products: 'ສິນຄ້າ',
  add_product_successfully: 'ເພີ່ມສິນຄ້າຂອງທ່ານແລ້ວ.',
  update_product_successfully: 'ບັນທຶກການແກ້ໄຂຂອງທ່ານແລ້ວ.',
  merchant_profile: 'ໂປຣໄຟລ໌ຮ້ານຄ້າ',
  logo: 'ໂລໂກ້',
  uploaded_file: 'ໄຟລ໌ຂອງທ່ານ',
  preferred_payment_options_field_label: 'ວິທີຈ່າຍ',
  preferred_payment_options_field_description: 'ລູກຄ້າຂອງທ່ານເລືອກຈາກນີ້ໄດ້. ຖ້າບໍ່ເລືອກ, ລູກຄ້າໃຊ້ໄດ້ທຸກວິທີ.',
  merchant_all_ways: 'ທັງໝົດ',
  vantorix_coin_wallet: 'ກະເປົາເງິນ Vantorix',
  deposit_coin: 'ຈາກກະເປົາເງິນອື່ນ',
  merchant_your_shop: 'ຮ້ານຂອງທ່ານ',
  merchant_settings: 'ການຕັ້ງຄ່າຮ້ານຂອງທ່ານ',
  merchant_timeline_7d: '7 ມື້',
  merchant_timeline_30d: '30 ມື້',
  merchant_timeline_90d: '90 ມື້',
  merchant_new_product: 'ສິນຄ້າໃໝ່',
  merchant_edit_product: 'ແກ້ໄຂສິນຄ້າ',
  merchant_add_product: 'ເພີ່ມສິນຄ້າ',
  merchant_product: 'ສິນຄ້າ',
  merchant_product_name: 'ຊື່',
  merchant_product_name_missing: 'ປ້ອນຊື່ທີ່ລູກຄ້າຂອງທ່ານຮູ້ຈັກ.',
  merchant_product_price_missing: 'ປ້ອນລາຄາທີ່ຫຼາຍກວ່າ 0.',
  merchant_product_description: 'ລາຍລະອຽດ (ບໍ່ບັງຄັບ)',
  merchant_product_since: 'ເພີ່ມເມື່ອ',
  merchant_product_link: 'ສຳລັບລູກຄ້າຂອງທ່ານ',
  merchant_product_link_guide: 'ສົ່ງລິ້ງນີ້ ຫຼື ພິມລະຫັດ. ລູກຄ້າຂອງທ່ານສັ່ງ ແລະ ຈ່າຍໃນໜ້າທີ່ເປີດຂຶ້ນມາ.',
  merchant_shop_link: 'ຮັບເງິນດ້ວຍຊື່ຮ້ານ',
  merchant_shop_link_guide: 'ລູກຄ້າສະແກນລະຫັດນີ້ຢູ່ບ່ອນຮັບເງິນ, ຫຼື ເປີດລິ້ງ, ແລ້ວປ້ອນຈຳນວນເອງ.',

  // Becoming a merchant
  website_url: 'ເວັບໄຊ',
  website_url_field_description: 'ບ່ອນທີ່ລູກຄ້າຊອກເຫັນທ່ານ',
  business_location: 'ປະເທດຂອງທຸລະກິດ',
  business_certificate: 'ໃບທະບຽນວິສາຫະກິດ',
  describe_further_about_your_business: 'ທ່ານຂາຍຫຍັງ, ແລະ ຂາຍໃຫ້ໃຜ?',
  create_merchant_registration_request_successfully: 'ພວກເຮົາໄດ້ຮັບການລົງທະບຽນຂອງທ່ານແລ້ວ.',
  merchant_registration_title: 'ເປັນຮ້ານຄ້າ',
  merchant_registration_intro: 'ບອກພວກເຮົາກ່ຽວກັບທຸລະກິດຂອງທ່ານ. ເມື່ອພວກເຮົາອະນຸມັດແລ້ວ, ທ່ານຮັບເງິນໄດ້ທັນທີ.',
  merchant_registration_send: 'ສົ່ງການລົງທະບຽນ',
  merchant_website_missing: 'ປ້ອນທີ່ຢູ່ເວັບ ເຊັ່ນ shop.com.',
  merchant_phone_missing: 'ປ້ອນເບີໂທທີ່ພວກເຮົາຕິດຕໍ່ທ່ານໄດ້.',
  merchant_location_missing: 'ເລືອກປະເທດຂອງທຸລະກິດ.',
  merchant_location_closed: 'ທຸລະກິດໃນປະເທດນີ້ຍັງຮັບເງິນບໍ່ໄດ້.',
  merchant_choose_country: 'ເລືອກປະເທດ',
  merchant_certificate_missing: 'ອັບໂຫຼດໃບທະບຽນວິສາຫະກິດຂອງທ່ານ.',
  enterNumber: 'ເບີໂທ',
  merchant_registration_result: 'ການລົງທະບຽນຂອງທ່ານ',
  merchant_registration_pending: 'ພວກເຮົາກຳລັງກວດທຸລະກິດຂອງທ່ານ. ເມື່ອຮູ້ຜົນ, ພວກເຮົາຈະແຈ້ງໃຫ້ທ່ານຮູ້ທັນທີ.',
  merchant_registration_approved: 'ຕອນນີ້ທ່ານຮັບເງິນໄດ້ແລ້ວ.',
  merchant_registration_rejected: 'ພວກເຮົາຍັງໃຫ້ທຸລະກິດຂອງທ່ານຮັບເງິນບໍ່ໄດ້. ທ່ານແກ້ຂໍ້ມູນ ແລ້ວລົງທະບຽນໃໝ່ໄດ້.',
  merchant_open_dashboard: 'ເປີດຮ້ານຂອງທ່ານ',
  merchant_register_first: 'ໜ້ານີ້ສຳລັບຮ້ານທີ່ພວກເຮົາອະນຸມັດແລ້ວ. ລົງທະບຽນຮ້ານຂອງທ່ານ, ຫຼື ເບິ່ງວ່າການລົງທະບຽນໄປຮອດໃສແລ້ວ.',
  merchant_leave_form: 'ອອກໂດຍບໍ່ບັນທຶກ',
  merchant_register_again: 'ລົງທະບຽນໃໝ່',
  vantorix_payment_gateway: 'Vantorix Pay',
  payment_gateway_description: 'ຮັບການຊຳລະດ້ວຍຄຣິບໂຕຈາກລູກຄ້າຢູ່ໃສກໍໄດ້, ແລະ ເຫັນເງິນແຕ່ລະລາຍການມາຮອດ.',
  payment_gateway_subheading: 'ບັນຊີດຽວສຳລັບທຸກວິທີຂາຍ',
  payment_gateway_subheading_description: 'ໃນເວັບໄຊຂອງທ່ານ, ດ້ວຍໜ້າຊຳລະເງິນຂອງແຕ່ລະສິນຄ້າ, ຫຼື ດ້ວຍໃບແຈ້ງໜີ້.',
  vantorix_pay_supports_coins_section_heading: 'ລູກຄ້າຂອງທ່ານເລືອກຫຼຽນເອງ',
  vantorix_pay_supports_coins_section_subheading: 'ທ່ານໄດ້ຮັບ USDT, ຫຼື ຫຼຽນທີ່ທ່ານໃຊ້ຕັ້ງລາຄາ.',
  integration: 'ເພີ່ມໃສ່ຮ້ານຂອງທ່ານ',
  integration_description: 'ເລືອກແບບທີ່ເໝາະກັບວິທີຂາຍຂອງທ່ານ.',
  common_questions: 'ຄຳຖາມທີ່ພົບເລື້ອຍ',
  merchant_watch_video: 'ເບິ່ງວິທີໃຊ້',
  merchant_gain_live: 'ເຫັນເງິນມາຮອດ',
  merchant_gain_live_description: 'ລາຍການຊຳລະເງິນຂອງທ່ານອັບເດດທັນທີ: ທ່ານຮູ້ວ່າໄດ້ຮັບເງິນແລ້ວໃນຂະນະທີ່ລູກຄ້າຍັງຢູ່ນັ້ນ.',
  merchant_gain_product: 'ຂາຍໂດຍບໍ່ຕ້ອງມີເວັບໄຊ',
  merchant_gain_product_description: 'ແຕ່ລະສິນຄ້າມີໜ້າຂອງຕົນເອງ. ສົ່ງລິ້ງຂອງມັນ, ຫຼື ພິມລະຫັດ.',
  merchant_gain_money: 'ຕັ້ງລາຄາເປັນສະກຸນເງິນຂອງທ່ານ',
  merchant_gain_money_description: 'ໃນເວັບໄຊຂອງທ່ານ, ລາຄາເປັນເງິນຂອງທ່ານຈະຄິດເປັນຈຳນວນຫຼຽນທີ່ຖືກຕ້ອງເມື່ອລູກຄ້າຈ່າຍ.',
  merchant_gain_invoice: 'ສົ່ງໃບແຈ້ງໜີ້',
  merchant_gain_invoice_description: 'ສຳລັບລູກຄ້າທີ່ມີບັນຊີ Vantorix: ມີແຕ່ຊື່ຜູ້ໃຊ້ ຫຼື ທີ່ຢູ່ອີເມວກໍພໍ.',
  merchant_integration_api: 'ເຊື່ອມຕໍ່ເວັບໄຊຂອງທ່ານ',
  merchant_integration_plugin: 'ເພີ່ມປຸ່ມຊຳລະເງິນ',
  pg_faq_1_question: 'Vantorix Pay ແມ່ນຫຍັງ?',
  pg_faq_2_question: 'ໃຜຮັບເງິນໄດ້?',
  pg_faq_3_question: 'ລູກຄ້າຂອງຂ້ອຍຕ້ອງມີຫຍັງ?',
  pg_faq_3_answer: 'ບັນຊີ Vantorix. ຖ້າຈຳນວນເງິນສູງ, ຕ້ອງຢືນຢັນຕົວຕົນນຳ. ລູກຄ້າຈ່າຍດ້ວຍຫຼຽນທີ່ມີແລ້ວ, ຊື້ຫຼຽນໃນຂະນະທີ່ຈ່າຍ, ຫຼື ສົ່ງຈາກກະເປົາເງິນອື່ນ.',
  pg_faq_4_question: 'ຂ້ອຍໄດ້ເງິນເມື່ອໃດ?',
  pg_faq_4_answer: 'ເມື່ອການຊຳລະເງິນສຳເລັດ, ຫຼຽນຈະຢູ່ໃນກະເປົາເງິນ Vantorix ຂອງທ່ານທັນທີ.',
};
