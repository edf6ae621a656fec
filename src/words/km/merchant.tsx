/*
 * Supplies the Khmer wording for a payment service: merchant sign-up, shop and invoice pages, and
 * the checkout a customer goes through. Entries come in three shapes: plain strings, functions
 * that return a string, and functions that return markup where a sentence holds links, lists or
 * bold parts. Callers pass amounts, names and coins in already prepared, and the functions place
 * them in the sentence without calculating or formatting. The table keeps no state, so entries can
 * be read in any order. Its type is derived from the English table, so keys and parameter names
 * have to stay in step with that one.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, Ol, P, Ul, VText } from '@/ui/markup';
import { businessEmail, helpArticle, merchantHelp, siteName } from '@/ui/markup/addresses';
import type { merchant as english } from '../en/merchant';

/**
 * In the markup entries JSX drops line breaks in the source together with the indentation around
 * them. That is why {' '} stands wherever a space must survive next to a tag, and why a full stop
 * that opens a line after a closing tag still sits directly against the link. Reformatting these
 * entries without keeping the {' '} pieces changes the visible sentence.
 */
export const merchant: Translated<typeof english> = {
  // Vantorix Pay for merchants
  become_merchant_guide: ({ landingPage, registerLink }: Nodes<'landingPage' | 'registerLink'>) => (
    <VText>
      ចុច <VText>{registerLink}</VText> ដើម្បីចុះឈ្មោះជាអាជីវករ ហើយលក់ផលិតផលរបស់អ្នកតាមអនឡាញ។ <VText>{landingPage}</VText>
    </VText>
  ),
  // The comma between the two links belongs to this sentence, so neither node should bring its own
  // punctuation. Both arrive as finished nodes, which leaves their targets and labels to the
  // caller.
  payment_gateway_integrate_guide: ({ apiLink, pluginLink }: Nodes<'apiLink' | 'pluginLink'>) => (
    <VText>
      ទទួលការទូទាត់លើគេហទំព័ររបស់អ្នកផ្ទាល់ ដោយប្រើ <VText>{apiLink}</VText>, <VText>{pluginLink}</VText>
    </VText>
  ),
  agree_with_merchant_terms_of_use: () => (
    <VText>
      ខ្ញុំ​យល់ព្រម​តាម{' '}
      <ExternalLink href="/merchant-terms-of-use" rel="noopener noreferrer">
        លក្ខខណ្ឌប្រើប្រាស់សម្រាប់អាជីវករ
      </ExternalLink>
    </VText>
  ),
  // The items are display text without ids, so nothing here ties a line to a stored value. The
  // catch-all "other" comes last; keep it there when adding a kind of business.
  merchant_registration_business_type_choice_ecommerce_list: () => (
    <VText>
      <Ul>
        <Li>ហាងអនឡាញ</Li>
        <Li>សេវាអ៊ីនធឺណិត</Li>
        <Li>ទេសចរណ៍ ការធ្វើដំណើរ និងការជួល</Li>
        <Li>សេវាអាជីវកម្ម</Li>
        <Li>ល្បែងភ្នាល់</Li>
        <Li>ហ្គេម</Li>
        <Li>ទីផ្សារឌីជីថល និងការបង្កើតគេហទំព័រ</Li>
        <Li>ផ្សេងៗ</Li>
      </Ul>
    </VText>
  ),
  // Counterpart of the e-commerce list above, in the same markup so that the two look alike. It
  // has three items and no catch-all entry.
  merchant_registration_business_type_choice_defi_list: () => (
    <VText>
      <Ul>
        <Li>ហិរញ្ញវត្ថុវិមជ្ឈការ</Li>
        <Li>NFT</Li>
        <Li>ទីផ្សារប្ដូរគ្រីបតូ</Li>
      </Ul>
    </VText>
  ),
  // Its "register here" link goes to the general /vantorix_pay page, whereas the one in
  // pg_faq_2_answer goes straight to the registration form. The full stop touches the closing tag
  // so that no gap appears after the link.
  payments_and_invoices_description: () => (
    <VText>
      ទទួលការទូទាត់ជាគ្រីបតូ ដោយប្រើគ្រប់មុខងាររបស់ Vantorix Pay។ ចុះឈ្មោះជាអាជីវករ{' '}
      <ExternalLink href="/vantorix_pay">នៅទីនេះ</ExternalLink>។
    </VText>
  ),
  // The link to our support team follows.
  payment_gateway_contact_support_via: () => (
    <VText>
      អាន{' '}
      <ExternalLink href={merchantHelp()} rel="noopener noreferrer">
        សំណួរញឹកញាប់
      </ExternalLink>{' '}
      របស់យើង។ ទាក់ទង៖
    </VText>
  ),
  // Here country is a plain value although the result is markup; JSX inserts it as text. The
  // article opens in a new tab, so the page showing this message stays open. businessEmail() feeds
  // both the mailto target and the visible text, which keeps the two identical if the address
  // changes.
  vantorix_payment_gateway_not_supported_message: ({ country }: Values<'country'>) => (
    <VText>
      Vantorix Pay មិនទាន់មាននៅ {country} ទេ។ អាន{' '}
      <ExternalLink href="/forum/post/13683-vantorix-pay-a-z" target="_blank" rel="noopener noreferrer">
        អត្ថបទ​នេះ
      </ExternalLink>{' '}
      ដើម្បីស្វែងយល់បន្ថែម ឬសរសេរទៅ <ExternalLink href={`mailto:${businessEmail()}`}>{businessEmail()}</ExternalLink>{' '}
      បើអ្នកមានសំណួរ។
    </VText>
  ),
  // The line breaks are written as {'\n'} because JSX would discard ordinary ones in the source.
  // Two in a row are meant to leave an empty line between the sentence and the link.
  no_invoice: () => (
    <VText>
      ស្វែងយល់ពីរបៀបបង្កើត និងផ្ញើវិក្កយបត្រជាគ្រីបតូ។{'\n'}
      {'\n'}
      <ExternalLink href="/post/13836-how-to-create-and-send-crypto-invoices">ព័ត៌មាន​បន្ថែម</ExternalLink>
    </VText>
  ),
  // Built like no_invoice, with the same pair of line breaks before the same link label, so the
  // two messages match in shape. Change the layout of both together.
  no_product: () => (
    <VText>
      ស្វែងយល់ពីរបៀបទទួលការទូទាត់ជាគ្រីបតូ សម្រាប់ផលិតផលរបស់អ្នក។{'\n'}
      {'\n'}
      <ExternalLink href="/forum/post/13745-how-to-receive-crypto-payment-without-a-website">ព័ត៌មាន​បន្ថែម</ExternalLink>
    </VText>
  ),
  // The help address comes from merchantHelp(), as in payment_gateway_contact_support_via, so both
  // messages lead to the same place. These helpers run when the message is built, not when the
  // module loads. The full stop after the link starts its own source line and still joins the
  // link, because JSX trims the break before it.
  common_questions_description: () => (
    <VText>
      អ្នកអាចរកចម្លើយចំពោះសំណួរញឹកញាប់{' '}
      <ExternalLink href={merchantHelp()} rel="noopener noreferrer">
        នៅទីនេះ
      </ExternalLink>
      ។ សម្រាប់រឿងផ្សេង សូមសរសេរទៅ <ExternalLink href={`mailto:${businessEmail()}`}>{businessEmail()}</ExternalLink>{' '}
      យើងនឹងជួយ។
    </VText>
  ),
  // The number in the key pairs this answer with pg_faq_1_question further down. Answers 1 and 2
  // are functions because they contain links, while answers 3 and 4 are plain strings, so code
  // that shows the questions has to handle both shapes.
  pg_faq_1_answer: () => (
    <VText>
      Vantorix Pay ឱ្យអាជីវកម្មរបស់អ្នកទទួលការទូទាត់ជាគ្រីបតូ៖ លើគេហទំព័ររបស់អ្នក តាមទំព័រទូទាត់សម្រាប់ផលិតផលនីមួយៗ ឬតាមវិក្កយបត្រ។ អានបន្ថែមក្នុង{' '}
      <ExternalLink href="/forum/post/13683-vantorix-pay-a-z">អត្ថបទនេះ</ExternalLink>។
    </VText>
  ),
  // The conditions are fixed words: account level 1 or higher, reached by verifying a phone
  // number, plus a business certificate. Unlike account_verification_need_message, this entry
  // takes no level, so a change in the rules means editing the sentence by hand. The source lines
  // inside the text are joined with a single space when shown.
  pg_faq_2_answer: () => (
    <VText>
      អាជីវកម្មដែលយើងបានអនុម័ត។ អ្នកត្រូវមានគណនី Vantorix កម្រិត 1 ឡើងទៅ (ផ្ទៀងផ្ទាត់លេខទូរសព្ទ ដើម្បីឡើងដល់កម្រិតនេះ) និងវិញ្ញាបនបត្រអាជីវកម្ម។
      ចុះឈ្មោះជាអាជីវករ <ExternalLink href="/vantorix_pay/merchant_registration_requests/create">នៅទីនេះ</ExternalLink>។
      Vantorix Pay មានតែនៅប្រទេសដែលច្បាប់អនុញ្ញាតឱ្យទូទាត់ជាគ្រីបតូប៉ុណ្ណោះ។
    </VText>
  ),

  // Paying a merchant
  payment_method_info: () => (
    <VText>
      <P>
        <VText bold>មាន 3 វិធីទូទាត់។ មិនមែនគ្រប់ហាងទទួលទាំងអស់ទេ។</VText>
      </P>
      {'\n\n'}
      <P>
        <VText bold>1៖ ទិញកាក់</VText>
      </P>
      {'\n'}
      <P>ទិញកាក់ដែលហាងត្រូវការ។ ពេលអ្នកមានវាភ្លាម យើងប្រើវាសម្រាប់ការទូទាត់នេះ។</P>
      {'\n\n'}
      <P>
        <VText bold>2៖ កាបូប Vantorix</VText>
      </P>
      {'\n'}
      <P>ទូទាត់ដោយកាក់ដែលអ្នកមានស្រាប់។ បើហាងត្រូវការកាក់ផ្សេង យើងប្ដូរកាក់របស់អ្នក ហើយអ្នកបង់ថ្លៃសេវាប្ដូរ។</P>
      {'\n\n'}
      <P>
        <VText bold>3៖ ពីកាបូបផ្សេង</VText>
      </P>
      {'\n'}
      <P>ដាក់កាក់ចូលកាបូប Vantorix របស់អ្នក សម្រាប់ការទូទាត់នេះ។ បើហាងត្រូវការកាក់ផ្សេង យើងប្ដូរកាក់របស់អ្នក ហើយអ្នកបង់ថ្លៃសេវាប្ដូរ។</P>
    </VText>
  ),
  // The currency node appears twice, first after the amount and then as the name of the wallet.
  // With 5 and USDT the sentence says that 5 USDT will be taken from the USDT wallet. Pass the
  // amount without its currency, or the unit would be shown twice.
  pay_via_vantorix_coin_wallet_confirmation: ({
    coin_amount,
    coin_currency,
  }: Nodes<'coin_amount' | 'coin_currency'>) => (
    <VText>
      យើងនឹងដក <VText bold>{coin_amount}</VText> {coin_currency} ពីកាបូប {coin_currency} របស់អ្នក សម្រាប់ការទូទាត់នេះ។
    </VText>
  ),
  // Returns a string, not markup, so the reference must be text or a number; a node placed in a
  // template string would lose its content. The message promises that the customer can carry on
  // from where the payment stopped.
  pending_payment_resume_message: ({ pendingChargeRef }: Values<'pendingChargeRef'>) =>
    `ការទូទាត់ ${pendingChargeRef} មិនទាន់ចប់ទេ។ អ្នកអាចបន្តពីកន្លែងដែលនៅសល់។`,

  // Common questions
  common_questions_item_1_content: ({ currencyName }: Values<'currencyName'>) =>
    `ជ្រើសរើសប្រកាសរបស់អ្នកជួញដូរម្នាក់ ហើយទិញ ឬលក់ Bitcoin ដោយប្រើ ${currencyName}។ Vantorix ចាក់សោ Bitcoin របស់អ្នកលក់ រហូតដល់ការបង់ប្រាក់ត្រូវបានបញ្ជាក់។`,
  // The visible text is built from siteName() plus /invest, while the link itself uses the
  // relative path /invest. The reader sees a full address but stays on whichever host serves the
  // page. If the path changes, both places need the change.
  common_questions_item_4_content: () => (
    <VText>
      ដើម្បីវិនិយោគលើកាក់ផ្សេងក្រៅពី Bitcoin សូមទៅកាន់{' '}
      <ExternalLink href="/invest" rel="noopener noreferrer">
        {siteName()}/invest
      </ExternalLink>{' '}
      ជ្រើសរើសកាក់ បញ្ចូលចំនួន រួចបង្កើតការវិនិយោគរបស់អ្នក។ អ្នកអាចតាមដានវាក្នុងផ្ទាំងគ្រប់គ្រង ហើយបិទវាពេលណាក៏បាន។
    </VText>
  ),
  // Two separate nodes are needed: currency labels the wallet, and currencyName is the money being
  // paid in or withdrawn, used twice. The 'en' argument is fixed, so the link does not follow the
  // language of this table.
  common_questions_item_5_content: ({ currency, currencyName }: Nodes<'currency' | 'currencyName'>) => (
    <VText>
      បាន។ ជាមួយកាបូប {currency} របស់ Vantorix អ្នកអាចដាក់ {currencyName} ចូល និងដកវាទៅគណនីធនាគារក្នុងប្រទេសរបស់អ្នក។ ដើម្បីដាក់ និងដក{' '}
      {currencyName} សូមធ្វើតាមជំហាន{' '}
      <ExternalLink href={helpArticle(2203411, 'en')} rel="noopener noreferrer">
        នៅទីនេះ
      </ExternalLink>
      ។
    </VText>
  ),
  // The coin node is used in the first and the last item. The 5 seconds and the 100,000 customers
  // are part of the wording, not values passed in, so they stay as written until someone edits
  // them here and in the other languages.
  coin_wallet_instruction_description: ({ coin }: Nodes<'coin'>) => (
    <VText>
      ហេតុអ្វីកាបូបនេះសមនឹងអ្នក៖
      <Ol>
        <Li>រួចរាល់ក្នុង 5 វិនាទី៖ បញ្ចូលអាសយដ្ឋានអ៊ីមែលរបស់អ្នក ហើយចាប់ផ្ដើមទទួល {coin} បានភ្លាម។</Li>
        <Li>ងាយប្រើសម្រាប់អ្នកទើបចាប់ផ្ដើម។</Li>
        <Li>អតិថិជន Vantorix 100,000 នាក់បានប្រើហើយ។</Li>
        <Li>មានសុវត្ថិភាព៖ បើកកម្មវិធីផ្ទៀងផ្ទាត់ ដើម្បីការពារ {coin} របស់អ្នកកាន់តែប្រសើរ។</Li>
      </Ol>
    </VText>
  ),
  check_again: 'ពិនិត្យម្ដងទៀត',
  login_required_before_making_payment: 'សូមចូលគណនី ឬបង្កើតគណនី ដើម្បីធ្វើការទូទាត់នេះ។',

  // Paying a merchant
  redirect_to: ({ url }: Values<'url'>) => `ទៅកាន់ ${url}`,
  'Stay here': 'នៅទីនេះ',
  // The outer element sets the colour and the inner one the weight, so the amount is both green
  // and bold. It is shown exactly as received, with no currency added, so the caller has to
  // include the unit. The {' '} on each side keeps it apart from the words around it.
  first_time_trade_cashback_reward_promo: ({ formattedRewardAmount }: Nodes<'formattedRewardAmount'>) => (
    <VText>
      ទទួលប្រាក់បង្វិលជូន{' '}
      <VText color="success">
        <VText bold>{formattedRewardAmount}</VText>
      </VText>{' '}
      បើការជួញដូរលើកដំបូងរបស់អ្នកគឺសម្រាប់ការទូទាត់នេះ។
    </VText>
  ),
  // Coin codes follow the verb unchanged, so BTC gives "Deposit BTC" in Khmer.
  deposit_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `ដាក់ ${coin_currency}`,
  // Tells the customer not to send again, because a transfer may simply be slow and a second one
  // would move the coins twice. The text speaks of the wallet "above", so it has to be shown below
  // that wallet.
  cannot_find_deposit: ({ currency }: Values<'currency'>) =>
    `កាបូប ${currency} ខាងលើ មិនទាន់ទទួលបានកាក់ថ្មីទេ។ ការផ្ទេរអាចចំណាយពេលបន្តិច ដូច្នេះកុំផ្ញើម្ដងទៀត។ បើនៅតែមិនមកដល់ សូមទាក់ទងក្រុមជំនួយ។`,
  // Covers a payment smaller than the least that can be deposited in this currency. The limit
  // itself is not stated, so the only ways forward offered are another coin or another payment
  // method.
  payment_amount_below_min_deposit_amount: ({ currency }: Values<'currency'>) =>
    `ការទូទាត់នេះតូចជាងចំនួន ${currency} ទាបបំផុតដែលអាចដាក់ចូល។ សូមជ្រើសរើសកាក់ ឬវិធីទូទាត់ផ្សេង។`,
  // Here amount is the most that can be paid at once, not the price of the order. For a limit of
  // 500 and a price of 1,200, pass 500; the customer is then told to ask the shop to split the
  // payment.
  payment_quota_error_and_guide: ({ amount }: Values<'amount'>) =>
    `អ្នកអាចទូទាត់រហូតដល់ ${amount} ក្នុងម្ដង។ សូមសុំឱ្យហាងបំបែកវាជាការទូទាត់ច្រើនដង ឬសរសេរទៅក្រុមជំនួយរបស់យើង។`,
  // The level to pass is the one the customer must reach, not the one they have now. The plain
  // account_verification_need says something similar without naming a level.
  account_verification_need_message: ({ level }: Values<'level'>) => `ដើម្បីបន្ត សូមផ្ទៀងផ្ទាត់គណនីរបស់អ្នកឱ្យដល់កម្រិត ${level}។`,
  // The sentence puts source before destination, the reverse of the order in the parameter list. A
  // swap from BTC to USDT reads "BTC to USDT". Values are matched by name, so the order in which a
  // caller lists them makes no difference.
  swap_fee_included: ({ destination_coin, source_coin }: Values<'destination_coin' | 'source_coin'>) =>
    `រួមទាំងថ្លៃសេវាប្ដូរ ${source_coin} ទៅ ${destination_coin}`,
  // The name goes in exactly as given and ends the phrase, so no closing punctuation is added
  // after it.
  merchant_pay_to: ({ name }: Values<'name'>) => `ទូទាត់ឱ្យ ${name}`,
  merchant_is_verified: 'អាជីវករបានផ្ទៀងផ្ទាត់',
  merchant_is_not_verified: 'យើងមិនទាន់បានពិនិត្យអាជីវករនេះទេ។ ទូទាត់តែពេលអ្នកស្គាល់គេប៉ុណ្ណោះ។',
  // Unlike merchant_pay, which is the bare verb, this one states the sum, and the amount has to
  // carry its own unit.
  merchant_pay_amount: ({ amount }: Values<'amount'>) => `ទូទាត់ ${amount}`,
  merchant_vantorix_coin_wallet: 'កាបូប Vantorix',
  merchant_buy_coin: 'ទិញកាក់ឥឡូវ',
  merchant_deposit_coin: 'ពីកាបូបផ្សេង',
  merchant_network_fee: 'ថ្លៃបណ្ដាញ បង់ដោយអ្នកទទួល',
  merchant_receives: 'អ្នកទទួលនឹងបាន',
  // The name appears twice: once for the promise that bought coins pay the merchant by themselves,
  // and once for the exception. Coins that arrive too late stay in the customer's wallet and the
  // merchant is not paid, so the second half must not be shortened away.
  merchant_buy_guide: ({ name }: Values<'name'>) =>
    `ពេលអ្នកមានកាក់ភ្លាម យើងប្រើវាទូទាត់ឱ្យ ${name}។ អ្នកមិនបាច់ត្រឡប់មកវិញសម្រាប់រឿងនេះទេ។ កាក់ដែលមកយឺតពេល នៅក្នុងកាបូបរបស់អ្នក ហើយ ${name} មិនបានទទួលការទូទាត់ទេ។`,
  merchant_partner_offers: 'ទិញពីដៃគូរបស់យើង',
  merchant_send_exactly: 'ផ្ញើឱ្យគត់',
  // Pass the new total, not the difference. If the sum moves from 10 to 10.2, the value is 10.2.
  // The message also states that nothing has been taken, so it fits only before any coins are
  // withdrawn.
  merchant_price_changed: ({ amount }: Values<'amount'>) =>
    `អត្រាបានប្ដូរ មុនពេលអ្នកបញ្ជាក់។ យើងមិនបានដកអ្វីទេ។ ឥឡូវអ្នកត្រូវទូទាត់ ${amount}។`,
  // Khmer nouns do not change with number, so the same words serve for 1 and for 30 seconds and no
  // plural form is needed.
  merchant_new_rate_in: ({ seconds }: Values<'seconds'>) => `អត្រាថ្មីក្នុង ${seconds} វិនាទី`,
  // Addresses two readers at once. Someone whose coins are still on the way is told to wait and
  // not pay again, and someone who has sent nothing is told to go back and choose another method.
  // Keep both halves, since the text cannot tell which case applies.
  merchant_deposit_closed: ({ coin }: Values<'coin'>) =>
    `ឥឡូវមិនអាចដាក់ ${coin} បានទេ។ បើកាក់ដែលអ្នកបានផ្ញើមិនទាន់មកដល់ សូមរង់ចាំវា ហើយកុំទូទាត់ម្ដងទៀត។ បើគ្មានទេ សូមត្រឡប់ក្រោយ ហើយជ្រើសរើសវិធីទូទាត់ផ្សេង។`,
  merchant_coin_sent: 'ខ្ញុំបានផ្ញើកាក់ហើយ',
  merchant_other_way: 'ទូទាត់តាមវិធីផ្សេង',
  merchant_keep_way: 'បន្តរង់ចាំ',
  // Warns before the customer switches method: coins that arrive afterwards go to their own wallet
  // and no longer count towards this merchant.
  merchant_other_way_note: ({ name }: Values<'name'>) =>
    `បើអ្នកជ្រើសរើសវិធីផ្សេងឥឡូវ កាក់ដែលមកដល់ក្រោយនេះនឹងចូលកាបូបរបស់អ្នក ហើយលែងប្រើទូទាត់ឱ្យ ${name} ទៀត។`,
  // Has the same consequence as merchant_other_way_note but without the "if you choose another way
  // now" condition, so it suits the time after the choice has been made.
  merchant_coins_on_way: ({ name }: Values<'name'>) => `កាក់ដែលមកដល់ក្រោយនេះនឹងចូលកាបូបរបស់អ្នក ហើយលែងប្រើទូទាត់ឱ្យ ${name} ទៀត។`,
  // Both figures come from the caller, as nothing is subtracted here. For a price of 50 USDT with
  // 30 received, pass received as 30 USDT and missing as 20 USDT. This wording speaks to the
  // payer, whose wallet holds the part that arrived.
  merchant_came_too_little: ({ received, missing }: Values<'received' | 'missing'>) =>
    `${received} មកដល់ហើយ ហើយនៅក្នុងកាបូបរបស់អ្នក។ ការទូទាត់នេះនៅខ្វះ ${missing}។`,
  // The amount is the surplus, not the total. If 55 arrived for a price of 50, pass 5; passing 55
  // would tell the payer that far too much had come in.
  merchant_came_too_much: ({ amount }: Values<'amount'>) => `មកដល់លើសពីចំនួនត្រូវការ ${amount}។ ចំនួនលើសនោះបានចូលកាបូបរបស់អ្នក។`,
  // The merchant's view of the case in merchant_came_too_little. It opens by saying the payment is
  // not made yet, so that goods are not handed over on the strength of a partial sum.
  merchant_got_too_little: ({ missing, received }: Values<'missing' | 'received'>) =>
    `មិនទាន់ទូទាត់ទេ៖ អតិថិជនមាន ${received} ហើយ តែនៅខ្វះ ${missing}។`,
  // The merchant's view of a surplus. The amount is again the excess alone, and the text says it
  // belongs to the customer, not to the shop.
  merchant_got_too_much: ({ amount }: Values<'amount'>) => `មកដល់លើសពីចំនួនត្រូវការ ${amount}។ ចំនួនលើសនោះជារបស់អតិថិជន។`,
  // For the merchant, after the payment closed before the full sum came in. Here amount is the
  // whole part that did arrive, for example 30 of 50, and it remains the customer's.
  merchant_got_too_late: ({ amount }: Values<'amount'>) =>
    `ការទូទាត់ត្រូវបានបិទ មុនពេលចំនួនពេញមកដល់។ ${amount} ដែលបានមកដល់ ជារបស់អតិថិជនដដែល។`,
  // The payer's version of the same late case, with the same meaning of amount. The difference is
  // the ending, which says the coins are in the reader's own wallet. Swapping it with
  // merchant_got_too_late would tell a shop that it holds the money.
  merchant_came_too_late: ({ amount }: Values<'amount'>) =>
    `ការទូទាត់ត្រូវបានបិទ មុនពេលចំនួនពេញមកដល់។ ${amount} ដែលបានមកដល់ បានចូលកាបូបរបស់អ្នក។`,
  merchant_payment_pending: 'កំពុងរង់ចាំការទូទាត់របស់អ្នក',
  merchant_payment_confirmed: 'កំពុងរង់ចាំការទូទាត់របស់អ្នក',
  merchant_payment_pre_processing: 'ការទូទាត់របស់អ្នកកំពុងផ្ញើទៅ',
  merchant_payment_processing: 'ការទូទាត់របស់អ្នកកំពុងផ្ញើទៅ',
  merchant_payment_completed: 'បានទូទាត់',
  merchant_payment_cancelled: 'ការទូទាត់នេះត្រូវបានបោះបង់',
  merchant_pay_after_all: 'នៅតែចង់ទូទាត់? សូមសុំការទូទាត់ថ្មីពីហាង៖ អ្នកអាចប្រើកាក់ក្នុងកាបូបរបស់អ្នកសម្រាប់វា។',
  merchant_open_wallet: 'បើកកាបូបរបស់អ្នក',
  merchant_price: 'តម្លៃ',
  merchant_paid_with: 'ទូទាត់ដោយ',
  merchant_payment_number: 'លេខការទូទាត់',
  merchant_payment_time: 'បង្កើតនៅ',
  merchant_time_left: 'ពេលនៅសល់សម្រាប់ទូទាត់',
  select_payment_method: 'អ្នកចង់ទូទាត់តាមវិធីណា?',
  select_coin_to_pay: 'អ្នកទូទាត់ដោយកាក់ណា?',
  select_coin_to_deposit: 'អ្នកដាក់កាក់ណា?',
  kyc_now: 'ផ្ទៀងផ្ទាត់ឥឡូវ',
  account_verification_need: 'សូមផ្ទៀងផ្ទាត់គណនីរបស់អ្នកជាមុនសិន',
  swap_rate: 'អត្រា',
  checking: 'កំពុងពិនិត្យ',
  otherwise: 'ឬ',
  payment_information: 'ព័ត៌មានអំពីការទូទាត់',
  order_information: 'ការកម្ម៉ង់របស់អ្នក',
  pending_payment_resume_title: 'បញ្ចប់ការទូទាត់របស់អ្នក',
  receiver: 'អ្នកទទួល',
  merchant_pay: 'ទូទាត់',
  merchant_amount_missing: 'សូមបញ្ចូលចំនួន។',
  merchant_payment_message: 'សារទៅអ្នកទទួល (មិនចាំបាច់)',
  merchant_quantity_wrong: 'សូមបញ្ចូលចំនួនដែលអ្នកចង់បាន ដូចជា 2។',

  // Payments and invoices
  payments: 'ការទូទាត់',
  no_payment: 'មិនទាន់មានការទូទាត់នៅទីនេះទេ។',
  view_details: 'មើលលម្អិត',
  download_charge_history_notice: 'យើងនឹងផ្ញើបញ្ជីការទូទាត់ដែលរួចរាល់ក្នុងរយៈពេលនេះ ទៅអ៊ីមែលរបស់អ្នក។',
  create_new_invoice: 'វិក្កយបត្រថ្មី',
  create_invoice_successfully: 'វិក្កយបត្ររបស់អ្នកបានផ្ញើហើយ។',
  merchant_invoices: 'វិក្កយបត្រ',
  merchant_invoice: 'វិក្កយបត្រ',
  merchant_invoice_payer: 'អ្នកណាត្រូវទូទាត់? ឈ្មោះអ្នកប្រើ ឬអាសយដ្ឋានអ៊ីមែល',
  merchant_invoice_payer_missing: 'សូមបញ្ចូលឈ្មោះអ្នកប្រើ ឬអាសយដ្ឋានអ៊ីមែល។',
  merchant_invoice_description: 'សម្រាប់អ្វី? (មិនចាំបាច់)',
  merchant_send_invoice: 'ផ្ញើវិក្កយបត្រ',
  merchant_check_amount: 'សូមពិនិត្យចំនួន មុនពេលអ្នកឱ្យទំនិញ។ អ្នកដែលទូទាត់តាមតំណ អាចកែចំនួនដែលតំណនោះសុំ។',
  merchant_payer: 'អ្នកទូទាត់',

  // A merchant's products and profile
  products: 'ផលិតផល',
  add_product_successfully: 'ផលិតផលរបស់អ្នកបានបន្ថែមហើយ។',
  update_product_successfully: 'ការកែប្រែរបស់អ្នកបានរក្សាទុកហើយ។',
  merchant_profile: 'ប្រវត្តិរូបអាជីវករ',
  logo: 'ឡូហ្គោ',
  uploaded_file: 'ឯកសាររបស់អ្នក',
  preferred_payment_options_field_label: 'វិធីទូទាត់',
  preferred_payment_options_field_description: 'អតិថិជនរបស់អ្នកអាចជ្រើសរើសពីវិធីទាំងនេះ។ បើមិនជ្រើសរើសសោះ គេនឹងមានគ្រប់វិធី។',
  merchant_all_ways: 'ទាំងអស់',
  vantorix_coin_wallet: 'កាបូប Vantorix',
  deposit_coin: 'ពីកាបូបផ្សេង',
  merchant_your_shop: 'ហាងរបស់អ្នក',
  merchant_settings: 'ការកំណត់ហាងរបស់អ្នក',
  merchant_timeline_7d: '7 ថ្ងៃ',
  merchant_timeline_30d: '30 ថ្ងៃ',
  merchant_timeline_90d: '90 ថ្ងៃ',
  merchant_new_product: 'ផលិតផលថ្មី',
  merchant_edit_product: 'កែផលិតផល',
  merchant_add_product: 'បន្ថែមផលិតផល',
  merchant_product: 'ផលិតផល',
  merchant_product_name: 'ឈ្មោះ',
  merchant_product_name_missing: 'សូមបញ្ចូលឈ្មោះដែលអតិថិជនរបស់អ្នកស្គាល់។',
  merchant_product_price_missing: 'សូមបញ្ចូលតម្លៃធំជាង 0។',
  merchant_product_description: 'ការពិពណ៌នា (មិនចាំបាច់)',
  merchant_product_since: 'បន្ថែមនៅ',
  merchant_product_link: 'សម្រាប់អតិថិជនរបស់អ្នក',
  merchant_product_link_guide: 'ផ្ញើតំណនេះ ឬបោះពុម្ពកូដ។ អតិថិជនរបស់អ្នកកម្ម៉ង់ និងទូទាត់លើទំព័រដែលវាបើក។',
  merchant_shop_link: 'ទទួលការទូទាត់តាមឈ្មោះ',
  merchant_shop_link_guide: 'អតិថិជនរបស់អ្នកស្កេនកូដនេះនៅកន្លែងគិតលុយ ឬបើកតំណ រួចបញ្ចូលចំនួនដោយខ្លួនឯង។',

  // Becoming a merchant
  website_url: 'គេហទំព័រ',
  website_url_field_description: 'កន្លែងដែលអតិថិជនរកអ្នកឃើញ',
  business_location: 'ប្រទេសនៃអាជីវកម្មរបស់អ្នក',
  business_certificate: 'វិញ្ញាបនបត្រអាជីវកម្ម',
  describe_further_about_your_business: 'អ្នកលក់អ្វី ហើយលក់ឱ្យអ្នកណា?',
  create_merchant_registration_request_successfully: 'យើងបានទទួលការចុះឈ្មោះរបស់អ្នកហើយ។',
  merchant_registration_title: 'ក្លាយជាអាជីវករ',
  merchant_registration_intro: 'ប្រាប់យើងអំពីអាជីវកម្មរបស់អ្នក។ អ្នកអាចទទួលការទូទាត់បាន ពេលយើងអនុម័តភ្លាម។',
  merchant_registration_send: 'ផ្ញើការចុះឈ្មោះ',
  merchant_website_missing: 'សូមបញ្ចូលអាសយដ្ឋាន ដូចជា shop.com។',
  merchant_phone_missing: 'សូមបញ្ចូលលេខទូរសព្ទដែលយើងអាចទាក់ទងអ្នកបាន។',
  merchant_location_missing: 'សូមជ្រើសរើសប្រទេសនៃអាជីវកម្មរបស់អ្នក។',
  merchant_location_closed: 'អាជីវកម្មក្នុងប្រទេសនេះមិនទាន់អាចទទួលការទូទាត់បានទេ។',
  merchant_choose_country: 'ជ្រើសរើសប្រទេស',
  merchant_certificate_missing: 'សូមបង្ហោះវិញ្ញាបនបត្រអាជីវកម្មរបស់អ្នក។',
  enterNumber: 'លេខទូរសព្ទ',
  merchant_registration_result: 'ការចុះឈ្មោះរបស់អ្នក',
  merchant_registration_pending: 'យើងកំពុងពិនិត្យអាជីវកម្មរបស់អ្នក។ យើងនឹងជូនដំណឹងអ្នក ពេលមានព័ត៌មានបន្ថែមភ្លាម។',
  merchant_registration_approved: 'ឥឡូវអ្នកអាចទទួលការទូទាត់បានហើយ។',
  merchant_registration_rejected: 'យើងមិនទាន់អាចឱ្យអាជីវកម្មរបស់អ្នកទទួលការទូទាត់បានទេ។ អ្នកអាចកែព័ត៌មាន រួចចុះឈ្មោះម្ដងទៀត។',
  merchant_open_dashboard: 'បើកហាងរបស់អ្នក',
  merchant_register_first: 'ទំព័រនេះសម្រាប់ហាងដែលយើងបានអនុម័ត។ សូមចុះឈ្មោះហាងរបស់អ្នក ឬមើលថាការចុះឈ្មោះរបស់អ្នកដល់ណាហើយ។',
  merchant_leave_form: 'ចាកចេញដោយមិនរក្សាទុក',
  merchant_register_again: 'ចុះឈ្មោះម្ដងទៀត',
  vantorix_payment_gateway: 'Vantorix Pay',
  payment_gateway_description: 'ទទួលការទូទាត់ជាគ្រីបតូពីអតិថិជនគ្រប់ទីកន្លែង ហើយឃើញការទូទាត់នីមួយៗមកដល់។',
  payment_gateway_subheading: 'គណនីតែមួយ សម្រាប់គ្រប់របៀបលក់',
  payment_gateway_subheading_description: 'លើគេហទំព័ររបស់អ្នក តាមទំព័រទូទាត់សម្រាប់ផលិតផលនីមួយៗ ឬតាមវិក្កយបត្រ។',
  vantorix_pay_supports_coins_section_heading: 'អតិថិជនរបស់អ្នកជ្រើសរើសកាក់',
  vantorix_pay_supports_coins_section_subheading: 'អ្នកទទួលបាន USDT ឬកាក់ដែលអ្នកប្រើដាក់តម្លៃ។',
  integration: 'ភ្ជាប់ជាមួយហាងរបស់អ្នក',
  integration_description: 'ជ្រើសរើសអ្វីដែលសមនឹងរបៀបលក់របស់អ្នក។',
  common_questions: 'សំណួរញឹកញាប់',
  merchant_watch_video: 'មើលរបៀបដំណើរការ',
  merchant_gain_live: 'ឃើញប្រាក់មកដល់',
  merchant_gain_live_description: 'បញ្ជីការទូទាត់របស់អ្នកបង្ហាញភ្លាមៗ៖ អ្នកដឹងថាបានទទួលប្រាក់ ពេលអតិថិជននៅទីនោះនៅឡើយ។',
  merchant_gain_product: 'លក់ដោយគ្មានគេហទំព័រ',
  merchant_gain_product_description: 'ផលិតផលនីមួយៗមានទំព័រផ្ទាល់ខ្លួន។ ផ្ញើតំណរបស់វា ឬបោះពុម្ពកូដ។',
  merchant_gain_money: 'ដាក់តម្លៃជារូបិយប័ណ្ណរបស់អ្នក',
  merchant_gain_money_description: 'លើគេហទំព័ររបស់អ្នក តម្លៃជាប្រាក់របស់អ្នកប្រែជាចំនួនកាក់ត្រឹមត្រូវ ពេលអតិថិជនទូទាត់។',
  merchant_gain_invoice: 'ផ្ញើវិក្កយបត្រ',
  merchant_gain_invoice_description: 'សម្រាប់អតិថិជនដែលមានគណនី Vantorix៖ ត្រូវការតែឈ្មោះអ្នកប្រើ ឬអាសយដ្ឋានអ៊ីមែលរបស់ពួកគេប៉ុណ្ណោះ។',
  merchant_integration_api: 'ភ្ជាប់គេហទំព័ររបស់អ្នក',
  merchant_integration_plugin: 'បន្ថែមប៊ូតុងទូទាត់',
  pg_faq_1_question: 'តើ Vantorix Pay ជាអ្វី?',
  pg_faq_2_question: 'អ្នកណាអាចទទួលការទូទាត់បាន?',
  pg_faq_3_question: 'អតិថិជនរបស់ខ្ញុំត្រូវការអ្វី?',
  pg_faq_3_answer:
    'គណនី Vantorix មួយ។ បើទូទាត់ទឹកប្រាក់ច្រើន ត្រូវផ្ទៀងផ្ទាត់អត្តសញ្ញាណផងដែរ។ គេទូទាត់ដោយកាក់ដែលមានស្រាប់ ទិញកាក់ពេលកំពុងទូទាត់ ឬផ្ញើកាក់ពីកាបូបផ្សេង។',
  pg_faq_4_question: 'ពេលណាខ្ញុំបានប្រាក់?',
  pg_faq_4_answer: 'ពេលការទូទាត់រួចរាល់ភ្លាម កាក់ចូលក្នុងកាបូប Vantorix របស់អ្នក។',
};
