/*
 * Holds the Thai wording for accepting and making crypto payments: applying as a merchant,
 * managing products and invoices, choosing how to pay, and reporting what became of a payment.
 * Fixed text is a plain string. Where a caller supplies parts, the entry is a function that takes
 * them by name and returns either a template string or markup. Link targets are written in place
 * or come from the address helpers when an entry is called. The same event can have two texts, one
 * for the payer and one for the merchant, so the key decides who is being spoken to.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, Ol, P, Ul, VText } from '@/ui/markup';
import { businessEmail, helpArticle, merchantHelp, siteName } from '@/ui/markup/addresses';
import type { merchant as english } from '../en/merchant';

/**
 * Parameters typed with Nodes are placed solely as JSX children, while those typed with Values go
 * into template strings, and in one case into markup. Keep that split: a React element inside a
 * template string would print as [object Object]. Some wording is stored under two keys, such as
 * merchant_deposit_coin and deposit_coin, and has to be changed in both to stay alike.
 */
export const merchant: Translated<typeof english> = {
  // Vantorix Pay for merchants
  become_merchant_guide: ({ landingPage, registerLink }: Nodes<'landingPage' | 'registerLink'>) => (
    <VText>
      กด <VText>{registerLink}</VText> เพื่อสมัครเป็นร้านค้าและขายสินค้าของคุณออนไลน์ <VText>{landingPage}</VText>
    </VText>
  ),
  // The two links arrive ready-made and are joined by a comma, with no word between them. Their
  // labels therefore have to read as items of a list that completes the sentence.
  payment_gateway_integrate_guide: ({ apiLink, pluginLink }: Nodes<'apiLink' | 'pluginLink'>) => (
    <VText>
      รับชำระเงินบนเว็บไซต์ของคุณเองด้วย <VText>{apiLink}</VText>, <VText>{pluginLink}</VText>
    </VText>
  ),
  agree_with_merchant_terms_of_use: () => (
    <VText>
      ฉันยอมรับ{' '}
      <ExternalLink href="/merchant-terms-of-use" rel="noopener noreferrer">
        ข้อกำหนดการใช้งานสำหรับร้านค้า
      </ExternalLink>
    </VText>
  ),
  // The last item means "other", which leaves this list open to businesses it doesn't name. The
  // decentralised finance list below has no such item.
  merchant_registration_business_type_choice_ecommerce_list: () => (
    <VText>
      <Ul>
        <Li>ร้านค้าออนไลน์</Li>
        <Li>บริการอินเทอร์เน็ต</Li>
        <Li>ท่องเที่ยว เดินทาง และให้เช่า</Li>
        <Li>บริการสำหรับธุรกิจ</Li>
        <Li>การพนัน</Li>
        <Li>เกม</Li>
        <Li>การตลาดและพัฒนาเว็บไซต์</Li>
        <Li>อื่นๆ</Li>
      </Ul>
    </VText>
  ),
  merchant_registration_business_type_choice_defi_list: () => (
    <VText>
      <Ul>
        <Li>การเงินแบบกระจายศูนย์</Li>
        <Li>NFT</Li>
        <Li>ตลาดซื้อขายคริปโต</Li>
      </Ul>
    </VText>
  ),
  // The full stop directly follows the closing tag, so it touches the link without becoming part
  // of it.
  payments_and_invoices_description: () => (
    <VText>
      รับชำระเป็นคริปโตด้วยทุกอย่างที่ Vantorix Pay มีให้ สมัครเป็นร้านค้าได้ <ExternalLink href="/vantorix_pay">ที่นี่</ExternalLink>.
    </VText>
  ),
  // The link to our support team follows.
  payment_gateway_contact_support_via: () => (
    <VText>
      อ่าน{' '}
      <ExternalLink href={merchantHelp()} rel="noopener noreferrer">
        คำถามที่พบบ่อย
      </ExternalLink>{' '}
      ของเรา ติดต่อ:
    </VText>
  ),
  // The country name is set between Thai words with no space on either side, so ลาว gives
  // ในลาวไม่ได้. This is the one link in the table that sets target="_blank", and noopener keeps
  // the opened page from getting a handle on this one. The mail address is fetched twice, once for
  // the mailto target and once as the text.
  vantorix_payment_gateway_not_supported_message: ({ country }: Values<'country'>) => (
    <VText>
      Vantorix Pay ยังใช้ใน{country}ไม่ได้ อ่าน{' '}
      <ExternalLink href="/forum/post/13683-vantorix-pay-a-z" target="_blank" rel="noopener noreferrer">
        บทความนี้
      </ExternalLink>{' '}
      เพื่อดูเพิ่มเติม หรือเขียนถึง <ExternalLink href={`mailto:${businessEmail()}`}>{businessEmail()}</ExternalLink> ถ้ามีคำถาม
    </VText>
  ),
  // The two '\n' strings give one empty line between the sentence and the link. The source line
  // break between them adds nothing, since JSX drops it.
  no_invoice: () => (
    <VText>
      ดูวิธีสร้างและส่งใบแจ้งหนี้คริปโต{'\n'}
      {'\n'}
      <ExternalLink href="/post/13836-how-to-create-and-send-crypto-invoices">ข้อมูลเพิ่มเติม</ExternalLink>
    </VText>
  ),
  no_product: () => (
    <VText>
      ดูวิธีรับชำระด้วยคริปโตสำหรับสินค้าของคุณ{'\n'}
      {'\n'}
      <ExternalLink href="/forum/post/13745-how-to-receive-crypto-payment-without-a-website">ข้อมูลเพิ่มเติม</ExternalLink>
    </VText>
  ),
  // Two routes in order: the common questions first, then mail for anything else. Both targets
  // come from helpers, so a new address is set there and not in this sentence.
  common_questions_description: () => (
    <VText>
      อ่านคำตอบของคำถามที่พบบ่อยได้{' '}
      <ExternalLink href={merchantHelp()} rel="noopener noreferrer">
        ที่นี่
      </ExternalLink>{' '}
      ถ้าเป็นเรื่องอื่น ให้เขียนถึง <ExternalLink href={`mailto:${businessEmail()}`}>{businessEmail()}</ExternalLink> แล้วเราจะช่วย
    </VText>
  ),
  // Names three ways to accept payment: a website, a page per product, and invoices.
  // payment_gateway_subheading_description lists the same three, so adding or dropping one
  // concerns both texts.
  pg_faq_1_answer: () => (
    <VText>
      Vantorix Pay ให้ธุรกิจของคุณรับชำระด้วยคริปโตได้: บนเว็บไซต์ของคุณ ด้วยหน้าชำระเงินของแต่ละสินค้า หรือด้วยใบแจ้งหนี้ อ่านเพิ่มเติมใน{' '}
      <ExternalLink href="/forum/post/13683-vantorix-pay-a-z">บทความนี้</ExternalLink>
    </VText>
  ),
  // States the conditions together: approval, an account of level 1 or higher, and a business
  // certificate. The level is typed into the sentence here, whereas
  // account_verification_need_message receives it as a value, so changing the required level means
  // editing this text by hand.
  pg_faq_2_answer: () => (
    <VText>
      ธุรกิจที่เราอนุมัติแล้ว คุณต้องมีบัญชี Vantorix ระดับ 1 ขึ้นไป (ยืนยันเบอร์โทรศัพท์เพื่อให้ถึงระดับนี้) และหนังสือรับรองธุรกิจของคุณ สมัคร{' '}
      <ExternalLink href="/vantorix_pay/merchant_registration_requests/create">ที่นี่</ExternalLink> เพื่อเป็นร้านค้า Vantorix
      Pay ใช้ได้เฉพาะในประเทศที่การชำระด้วยคริปโตถูกกฎหมาย
    </VText>
  ),

  // Paying a merchant
  payment_method_info: () => (
    <VText>
      <P>
        <VText bold>มี 3 วิธีจ่าย ไม่ใช่ทุกร้านที่รับทุกวิธี</VText>
      </P>
      {'\n\n'}
      <P>
        <VText bold>1: ซื้อเหรียญ</VText>
      </P>
      {'\n'}
      <P>ซื้อเหรียญที่ร้านต้องการ ทันทีที่คุณได้เหรียญ เราจะใช้เหรียญนั้นจ่ายรายการนี้</P>
      {'\n\n'}
      <P>
        <VText bold>2: กระเป๋า Vantorix</VText>
      </P>
      {'\n'}
      <P>จ่ายด้วยเหรียญที่คุณมีอยู่แล้ว ถ้าร้านต้องการเหรียญอื่น เราจะแลกให้ และคุณจ่ายค่าธรรมเนียมการแลก</P>
      {'\n\n'}
      <P>
        <VText bold>3: จากกระเป๋าอื่น</VText>
      </P>
      {'\n'}
      <P>ฝากเหรียญเข้ากระเป๋า Vantorix ของคุณสำหรับรายการนี้ ถ้าร้านต้องการเหรียญอื่น เราจะแลกให้ และคุณจ่ายค่าธรรมเนียมการแลก</P>
    </VText>
  ),
  // coin_currency is shown twice, as the unit of the amount and as the name of the wallet, so the
  // amount has to be in that wallet's own coin. With 12.5 and USDT it reads as 12.5 USDT taken
  // from the USDT wallet. Using one node in two places is fine, because React renders each
  // occurrence separately.
  pay_via_vantorix_coin_wallet_confirmation: ({
    coin_amount,
    coin_currency,
  }: Nodes<'coin_amount' | 'coin_currency'>) => (
    <VText>
      เราจะหัก <VText bold>{coin_amount}</VText> {coin_currency} จากกระเป๋า {coin_currency} ของคุณเพื่อจ่ายรายการนี้
    </VText>
  ),
  pending_payment_resume_message: ({ pendingChargeRef }: Values<'pendingChargeRef'>) =>
    `การชำระเงิน ${pendingChargeRef} ยังไม่เสร็จ ทำต่อจากเดิมได้เลย`,

  // Common questions
  common_questions_item_1_content: ({ currencyName }: Values<'currencyName'>) =>
    `เลือกประกาศของผู้ซื้อขายคนอื่น แล้วซื้อหรือขาย Bitcoin ด้วย ${currencyName} Vantorix จะล็อก Bitcoin ของผู้ขายไว้จนกว่าการชำระเงินจะได้รับการยืนยัน`,
  // The visible text joins siteName() to the path, but the href is the path alone. Changing the
  // path means changing it in both places.
  common_questions_item_4_content: () => (
    <VText>
      หากต้องการลงทุนในเหรียญอื่นที่ไม่ใช่ Bitcoin ให้ไปที่{' '}
      <ExternalLink href="/invest" rel="noopener noreferrer">
        {siteName()}/invest
      </ExternalLink>{' '}
      เลือกเหรียญ กรอกจำนวน แล้วสร้างการลงทุน ติดตามได้ในแดชบอร์ดของคุณและปิดได้ทุกเมื่อ
    </VText>
  ),
  // The two parameters are not interchangeable: currency labels the wallet, while currencyName
  // stands for the money in the three places where it is deposited or withdrawn. The full stop on
  // its own source line still touches the link, because JSX drops the line break before it.
  common_questions_item_5_content: ({ currency, currencyName }: Nodes<'currency' | 'currencyName'>) => (
    <VText>
      ได้ ด้วยกระเป๋า Vantorix {currency} คุณฝาก {currencyName} ได้ และถอน {currencyName} ไปยังบัญชีธนาคารในประเทศของคุณได้
      หากต้องการฝากและถอน {currencyName} ให้ทำตามขั้นตอน{' '}
      <ExternalLink href={helpArticle(2203411, 'en')} rel="noopener noreferrer">
        ที่นี่
      </ExternalLink>
      .
    </VText>
  ),
  // The 5 seconds and the 100,000 customers are typed into the text and not computed, so they stay
  // as they are until someone edits them. The coin fills two of the four list items.
  coin_wallet_instruction_description: ({ coin }: Nodes<'coin'>) => (
    <VText>
      ทำไมกระเป๋านี้จึงเหมาะกับคุณ:
      <Ol>
        <Li>พร้อมใน 5 วินาที: กรอกอีเมลแล้วเริ่มรับ {coin} ได้ทันที</Li>
        <Li>ทำมาสำหรับมือใหม่</Li>
        <Li>ลูกค้า Vantorix 100,000 คนลองใช้แล้ว</Li>
        <Li>ปลอดภัย: เปิดใช้แอป Authenticator เพื่อปกป้อง {coin} ของคุณให้ดียิ่งขึ้น</Li>
      </Ol>
    </VText>
  ),
  check_again: 'ตรวจอีกครั้ง',
  login_required_before_making_payment: 'เข้าสู่ระบบหรือสร้างบัญชีเพื่อจ่ายรายการนี้',

  // Paying a merchant
  redirect_to: ({ url }: Values<'url'>) => `ไปที่ ${url}`,
  'Stay here': 'อยู่ที่นี่',
  // The amount has to arrive with its currency, since the sentence adds none. The condition
  // matters as much as the sum: the reward applies if the reader's first trade is the one that
  // pays this bill.
  first_time_trade_cashback_reward_promo: ({ formattedRewardAmount }: Nodes<'formattedRewardAmount'>) => (
    <VText>
      รับเงินคืน{' '}
      <VText color="success">
        <VText bold>{formattedRewardAmount}</VText>
      </VText>{' '}
      ถ้าการซื้อขายครั้งแรกของคุณเป็นการจ่ายรายการนี้
    </VText>
  ),
  deposit_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `ฝาก ${coin_currency}`,
  // The text speaks of the wallet "above", so it reads correctly only beneath the wallet it names.
  // It asks the payer to wait and not send again, because a slow transfer may still arrive and a
  // second one would be extra money.
  cannot_find_deposit: ({ currency }: Values<'currency'>) =>
    `ยังไม่มีการฝากใหม่เข้ากระเป๋า ${currency} ด้านบน การโอนอาจใช้เวลาสักพัก อย่าส่งซ้ำ แต่ถ้ายังไม่มาอีก ให้ติดต่อทีมช่วยเหลือ`,
  // Names the coin but not the minimum itself, and sends the payer to another coin or another way
  // of paying.
  payment_amount_below_min_deposit_amount: ({ currency }: Values<'currency'>) =>
    `จำนวนนี้ต่ำกว่าขั้นต่ำในการฝาก ${currency} ให้เลือกเหรียญหรือวิธีชำระเงินอื่น`,
  // The limit applies to one payment, not to a day or an account, which is why the advice is to
  // have the shop split the bill. The amount needs its unit: 500 USDT reads as no more than 500
  // USDT at a time.
  payment_quota_error_and_guide: ({ amount }: Values<'amount'>) =>
    `คุณจ่ายได้ไม่เกิน ${amount} ต่อครั้ง ให้ขอร้านแบ่งเป็นหลายครั้ง หรือเขียนถึงทีมช่วยเหลือของเรา`,
  account_verification_need_message: ({ level }: Values<'level'>) => `ยืนยันบัญชีของคุณให้ถึงระดับ ${level} เพื่อดำเนินการต่อ`,
  // The destination is listed first in the parameters, but the source comes first in the sentence.
  // Values are matched by name, so ETH as source and USDT as destination reads as the fee for
  // swapping ETH to USDT.
  swap_fee_included: ({ destination_coin, source_coin }: Values<'destination_coin' | 'source_coin'>) =>
    `รวมค่าธรรมเนียมการแลก ${source_coin} เป็น ${destination_coin} แล้ว`,
  merchant_pay_to: ({ name }: Values<'name'>) => `จ่ายให้ ${name}`,
  merchant_is_verified: 'ร้านค้าที่ยืนยันแล้ว',
  merchant_is_not_verified: 'เรายังไม่ได้ตรวจสอบร้านค้านี้ จ่ายเมื่อคุณรู้จักร้านนี้เท่านั้น',
  // Needs an amount that already carries its unit. The separate entry merchant_pay is the same
  // verb with no amount.
  merchant_pay_amount: ({ amount }: Values<'amount'>) => `จ่าย ${amount}`,
  merchant_vantorix_coin_wallet: 'กระเป๋า Vantorix',
  merchant_buy_coin: 'ซื้อเหรียญตอนนี้',
  merchant_deposit_coin: 'จากกระเป๋าอื่น',
  merchant_network_fee: 'ค่าธรรมเนียมเครือข่าย ผู้รับเป็นผู้จ่าย',
  merchant_receives: 'ผู้รับได้',
  // Sets out both outcomes before the payer buys: coins that arrive in time are passed on without
  // further action, and coins that arrive too late stay in the payer's wallet while the shop gets
  // nothing.
  merchant_buy_guide: ({ name }: Values<'name'>) =>
    `ทันทีที่คุณได้เหรียญ เราจะใช้เหรียญนั้นจ่ายให้ ${name} คุณไม่ต้องกลับมาทำเอง เหรียญที่มาช้าเกินไปจะอยู่ในกระเป๋าของคุณ และ ${name} จะไม่ได้รับเงิน`,
  merchant_partner_offers: 'ซื้อจากพาร์ทเนอร์',
  merchant_send_exactly: 'ส่งพอดีจำนวนนี้',
  // Says that no coins were taken before it gives the new amount, so the payer knows the earlier
  // confirmation cost nothing.
  merchant_price_changed: ({ amount }: Values<'amount'>) =>
    `อัตราเปลี่ยนก่อนที่คุณจะยืนยัน ไม่มีการหักเหรียญ ตอนนี้คุณต้องจ่าย ${amount}`,
  // The word for seconds is part of the sentence, so pass a bare number: 15 reads as a new rate in
  // 15 seconds.
  merchant_new_rate_in: ({ seconds }: Values<'seconds'>) => `อัตราใหม่ใน ${seconds} วินาที`,
  // Covers two situations in one message. A payer whose coins are under way should wait and not
  // pay twice; a payer who has sent nothing should go back and choose another way.
  merchant_deposit_closed: ({ coin }: Values<'coin'>) =>
    `ฝาก ${coin} ไม่ได้ในขณะนี้ ถ้ามีเหรียญที่คุณส่งแล้วแต่ยังมาไม่ถึง ให้รอและอย่าจ่ายซ้ำ แต่ถ้าไม่มี ให้กลับไปเลือกวิธีจ่ายอื่น`,
  merchant_coin_sent: 'ฉันส่งเหรียญแล้ว',
  merchant_other_way: 'จ่ายวิธีอื่น',
  merchant_keep_way: 'รอต่อ',
  // Shown as a condition, for a payer who can still decide. The next entry repeats the consequence
  // without the "if", for when the switch is no longer a question. A change to what happens to
  // late coins has to reach both.
  merchant_other_way_note: ({ name }: Values<'name'>) =>
    `ถ้าคุณเลือกวิธีอื่นตอนนี้ เหรียญที่เข้ามาหลังจากนี้จะไปที่กระเป๋าของคุณ และจะไม่ใช้จ่ายให้ ${name} แล้ว`,
  merchant_coins_on_way: ({ name }: Values<'name'>) => `เหรียญที่เข้ามาหลังจากนี้จะไปที่กระเป๋าของคุณ และจะไม่ใช้จ่ายให้ ${name} แล้ว`,
  // The merchant_came_ texts address the payer and say "your wallet"; the merchant_got_ texts tell
  // the merchant about the customer. For a price of 20 USDT with 15 received, the missing value is
  // 5 USDT, worked out by the caller.
  merchant_came_too_little: ({ received, missing }: Values<'received' | 'missing'>) =>
    `${received} เข้ามาแล้วและอยู่ในกระเป๋าของคุณ รายการนี้ยังขาดอีก ${missing}`,
  merchant_came_too_much: ({ amount }: Values<'amount'>) => `ได้รับเกินมา ${amount} ส่วนที่เกินเข้ากระเป๋าของคุณแล้ว`,
  // The merchant's view of an incomplete payment. It opens with "not paid yet", so the received
  // sum can't be mistaken for income.
  merchant_got_too_little: ({ missing, received }: Values<'missing' | 'received'>) =>
    `ยังไม่ได้จ่าย: ลูกค้ามี ${received} พร้อมแล้ว และยังขาดอีก ${missing}`,
  // Here the amount is the surplus alone, not the whole sum received: 22 against a price of 20 is
  // reported as 2. The surplus is the customer's, which agrees with the payer's text saying it
  // went to their wallet.
  merchant_got_too_much: ({ amount }: Values<'amount'>) => `ได้รับเกินมา ${amount} ส่วนที่เกินเป็นของลูกค้า`,
  // The amount is the part that did arrive before or after closing, not the part that was missing.
  // It stays the customer's, so the merchant shouldn't count it as received.
  merchant_got_too_late: ({ amount }: Values<'amount'>) =>
    `การชำระเงินปิดไปก่อนที่ยอดจะเข้าครบ ส่วน ${amount} ที่เข้ามาแล้วยังเป็นของลูกค้า`,
  // Tells the payer the same outcome as the entry above and where the coins are now. The status
  // texts that follow fold six states into four wordings: pending and confirmed both say the payer
  // still has to pay, and pre_processing and processing both say the money is on its way to the
  // shop. For a cancelled payment, merchant_pay_after_all points to a new request from the shop,
  // which coins already in the wallet can pay.
  merchant_came_too_late: ({ amount }: Values<'amount'>) =>
    `การชำระเงินปิดไปก่อนที่ยอดจะเข้าครบ ส่วน ${amount} ที่มาถึงนั้นเข้ากระเป๋าของคุณแล้ว`,
  merchant_payment_pending: 'กำลังรอคุณจ่าย',
  merchant_payment_confirmed: 'กำลังรอคุณจ่าย',
  merchant_payment_pre_processing: 'กำลังส่งเงินของคุณให้ร้าน',
  merchant_payment_processing: 'กำลังส่งเงินของคุณให้ร้าน',
  merchant_payment_completed: 'จ่ายแล้ว',
  merchant_payment_cancelled: 'การชำระเงินนี้ถูกยกเลิก',
  merchant_pay_after_all: 'ยังต้องการจ่ายอยู่ไหม? ขอรายการชำระเงินใหม่จากร้าน: คุณใช้เหรียญในกระเป๋าจ่ายได้',
  merchant_open_wallet: 'เปิดกระเป๋าเงินของคุณ',
  merchant_price: 'ราคา',
  merchant_paid_with: 'จ่ายด้วย',
  merchant_payment_number: 'เลขที่การชำระเงิน',
  merchant_payment_time: 'สร้างเมื่อ',
  merchant_time_left: 'เวลาที่เหลือให้จ่าย',
  select_payment_method: 'คุณต้องการจ่ายด้วยวิธีไหน?',
  select_coin_to_pay: 'คุณจ่ายด้วยเหรียญไหน?',
  select_coin_to_deposit: 'คุณฝากเหรียญไหน?',
  kyc_now: 'ยืนยันเลย',
  account_verification_need: 'ยืนยันบัญชีของคุณก่อน',
  swap_rate: 'อัตรา',
  checking: 'กำลังตรวจสอบ',
  otherwise: 'หรือ',
  payment_information: 'รายละเอียดการชำระเงิน',
  order_information: 'คำสั่งซื้อของคุณ',
  pending_payment_resume_title: 'จ่ายเงินให้เสร็จ',
  receiver: 'ผู้รับ',
  merchant_pay: 'จ่าย',
  merchant_amount_missing: 'กรอกจำนวน',
  merchant_payment_message: 'ข้อความถึงผู้รับ (ไม่บังคับ)',
  merchant_quantity_wrong: 'กรอกจำนวนชิ้นที่ต้องการ เช่น 2',

  // Payments and invoices
  payments: 'การชำระเงิน',
  no_payment: 'ยังไม่มีการชำระเงินที่นี่',
  view_details: 'ดูรายละเอียด',
  download_charge_history_notice: 'เราจะส่งรายการที่ชำระแล้วในช่วงนี้ให้คุณทางอีเมล',
  create_new_invoice: 'ใบแจ้งหนี้ใหม่',
  create_invoice_successfully: 'ส่งใบแจ้งหนี้ของคุณแล้ว',
  merchant_invoices: 'ใบแจ้งหนี้',
  merchant_invoice: 'ใบแจ้งหนี้',
  merchant_invoice_payer: 'ใครเป็นผู้จ่าย? ชื่อผู้ใช้หรืออีเมล',
  merchant_invoice_payer_missing: 'กรอกชื่อผู้ใช้หรืออีเมล',
  merchant_invoice_description: 'เป็นค่าอะไร? (ไม่บังคับ)',
  merchant_send_invoice: 'ส่งใบแจ้งหนี้',
  merchant_check_amount: 'ตรวจจำนวนเงินก่อนส่งมอบสินค้า คนที่จ่ายผ่านลิงก์เปลี่ยนจำนวนที่ลิงก์เรียกเก็บได้',
  merchant_payer: 'ผู้จ่าย',

  // A merchant's products and profile
  products: 'สินค้า',
  add_product_successfully: 'เพิ่มสินค้าของคุณแล้ว',
  update_product_successfully: 'บันทึกการเปลี่ยนแปลงของคุณแล้ว',
  merchant_profile: 'โปรไฟล์ร้านค้า',
  logo: 'โลโก้',
  uploaded_file: 'ไฟล์ของคุณ',
  preferred_payment_options_field_label: 'วิธีจ่าย',
  preferred_payment_options_field_description: 'ลูกค้าของคุณเลือกจากวิธีเหล่านี้ได้ ไม่ต้องเลือกเลยหากต้องการให้ใช้ได้ทุกวิธี',
  merchant_all_ways: 'ทั้งหมด',
  vantorix_coin_wallet: 'กระเป๋า Vantorix',
  deposit_coin: 'จากกระเป๋าอื่น',
  merchant_your_shop: 'ร้านของคุณ',
  merchant_settings: 'การตั้งค่าร้านของคุณ',
  merchant_timeline_7d: '7 วัน',
  merchant_timeline_30d: '30 วัน',
  merchant_timeline_90d: '90 วัน',
  merchant_new_product: 'สินค้าใหม่',
  merchant_edit_product: 'แก้ไขสินค้า',
  merchant_add_product: 'เพิ่มสินค้า',
  merchant_product: 'สินค้า',
  merchant_product_name: 'ชื่อ',
  merchant_product_name_missing: 'กรอกชื่อที่ลูกค้าของคุณจำได้',
  merchant_product_price_missing: 'กรอกราคาที่มากกว่า 0',
  merchant_product_description: 'รายละเอียด (ไม่บังคับ)',
  merchant_product_since: 'เพิ่มเมื่อ',
  merchant_product_link: 'สำหรับลูกค้าของคุณ',
  merchant_product_link_guide: 'ส่งลิงก์นี้หรือพิมพ์ QR ลูกค้าสั่งซื้อและจ่ายได้ในหน้าที่เปิดขึ้นมา',
  merchant_shop_link: 'รับเงินด้วยชื่อร้าน',
  merchant_shop_link_guide: 'ลูกค้าสแกน QR นี้ที่แคชเชียร์หรือเปิดลิงก์ แล้วกรอกจำนวนเงินเอง',

  // Becoming a merchant
  website_url: 'เว็บไซต์',
  website_url_field_description: 'ที่ที่ลูกค้าหาคุณพบ',
  business_location: 'ประเทศของธุรกิจ',
  business_certificate: 'หนังสือรับรองธุรกิจ',
  describe_further_about_your_business: 'คุณขายอะไร และขายให้ใคร?',
  create_merchant_registration_request_successfully: 'เราได้รับการสมัครของคุณแล้ว',
  merchant_registration_title: 'สมัครเป็นร้านค้า',
  merchant_registration_intro: 'บอกเราเกี่ยวกับธุรกิจของคุณ คุณรับชำระเงินได้ทันทีที่เราอนุมัติ',
  merchant_registration_send: 'ส่งใบสมัคร',
  merchant_website_missing: 'กรอกที่อยู่เว็บไซต์ เช่น shop.com',
  merchant_phone_missing: 'กรอกเบอร์โทรศัพท์ที่เราติดต่อคุณได้',
  merchant_location_missing: 'เลือกประเทศของธุรกิจ',
  merchant_location_closed: 'ธุรกิจในประเทศนี้ยังรับชำระเงินไม่ได้',
  merchant_choose_country: 'เลือกประเทศ',
  merchant_certificate_missing: 'อัปโหลดหนังสือรับรองธุรกิจของคุณ',
  enterNumber: 'เบอร์โทรศัพท์',
  merchant_registration_result: 'การสมัครของคุณ',
  merchant_registration_pending: 'เรากำลังตรวจสอบธุรกิจของคุณ และจะแจ้งให้ทราบทันทีที่มีผล',
  merchant_registration_approved: 'ตอนนี้คุณรับชำระเงินได้แล้ว',
  merchant_registration_rejected: 'ธุรกิจของคุณยังรับชำระเงินไม่ได้ คุณแก้ไขข้อมูลแล้วสมัครใหม่ได้',
  merchant_open_dashboard: 'เปิดร้านของคุณ',
  merchant_register_first: 'ส่วนนี้สำหรับร้านที่เราอนุมัติแล้ว สมัครร้านของคุณ หรือดูว่าการสมัครถึงไหนแล้ว',
  merchant_leave_form: 'ออกโดยไม่บันทึก',
  merchant_register_again: 'สมัครใหม่',
  vantorix_payment_gateway: 'Vantorix Pay',
  payment_gateway_description: 'รับชำระด้วยคริปโตจากลูกค้าทุกที่ และเห็นเงินเข้าทุกรายการ',
  payment_gateway_subheading: 'บัญชีเดียวสำหรับทุกช่องทางขาย',
  payment_gateway_subheading_description: 'บนเว็บไซต์ของคุณ ด้วยหน้าชำระเงินของแต่ละสินค้า หรือด้วยใบแจ้งหนี้',
  vantorix_pay_supports_coins_section_heading: 'ลูกค้าเป็นคนเลือกเหรียญ',
  vantorix_pay_supports_coins_section_subheading: 'คุณได้รับ USDT หรือเหรียญที่คุณใช้ตั้งราคา',
  integration: 'เพิ่มในร้านของคุณ',
  integration_description: 'เลือกแบบที่เหมาะกับการขายของคุณ',
  common_questions: 'คำถามที่พบบ่อย',
  merchant_watch_video: 'ดูวิธีใช้งาน',
  merchant_gain_live: 'เห็นเงินเข้าทันที',
  merchant_gain_live_description: 'รายการชำระเงินของคุณอัปเดตสด: คุณรู้ว่าได้รับเงินแล้วตั้งแต่ลูกค้ายังอยู่ตรงหน้า',
  merchant_gain_product: 'ขายได้ไม่ต้องมีเว็บไซต์',
  merchant_gain_product_description: 'สินค้าแต่ละชิ้นมีหน้าของตัวเอง ส่งลิงก์หรือพิมพ์ QR ได้เลย',
  merchant_gain_money: 'ตั้งราคาเป็นสกุลเงินของคุณ',
  merchant_gain_money_description: 'บนเว็บไซต์ของคุณ ราคาในสกุลเงินของคุณจะแปลงเป็นจำนวนเหรียญที่ถูกต้องเมื่อลูกค้าจ่าย',
  merchant_gain_invoice: 'ส่งใบแจ้งหนี้',
  merchant_gain_invoice_description: 'สำหรับลูกค้าที่มีบัญชี Vantorix ใช้แค่ชื่อผู้ใช้หรืออีเมล',
  merchant_integration_api: 'เชื่อมต่อเว็บไซต์ของคุณ',
  merchant_integration_plugin: 'เพิ่มปุ่มชำระเงิน',
  pg_faq_1_question: 'Vantorix Pay คืออะไร?',
  pg_faq_2_question: 'ใครรับชำระเงินได้บ้าง?',
  pg_faq_3_question: 'ลูกค้าของฉันต้องมีอะไร?',
  pg_faq_3_answer: 'บัญชี Vantorix และถ้ายอดสูงต้องยืนยันตัวตนด้วย ลูกค้าจ่ายด้วยเหรียญที่มี ซื้อเหรียญตอนจ่าย หรือส่งจากกระเป๋าอื่น',
  pg_faq_4_question: 'ฉันได้เงินเมื่อไร?',
  pg_faq_4_answer: 'ทันทีที่การชำระเงินเสร็จสมบูรณ์ เหรียญจะอยู่ในกระเป๋า Vantorix ของคุณ',
};
