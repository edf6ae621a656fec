/*
 * Supplies the Traditional Chinese texts for Vantorix Pay, both for merchants and for the
 * customers who pay them. They accompany a business from registration to products, invoices and
 * payments received, and a customer from choosing a way to pay to the coins arriving. Short
 * wording is a plain string or a function returning a string; wording with links, lists or
 * emphasis is a function returning markup. Several events of a payment have two texts, one
 * addressed to the payer and one to the shop, so the right key depends on who is reading. Amounts,
 * names and levels come finished from the caller, while links are fixed paths or come from the
 * addresses module.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, Ol, P, Ul, VText } from '@/ui/markup';
import { businessEmail, helpArticle, merchantHelp, siteName } from '@/ui/markup/addresses';
import type { merchant as english } from '../en/merchant';

/**
 * The type is derived from the English table, so a key or parameter is added or renamed in both
 * together. Parameters are taken by name, so a sentence may place them in whatever order Chinese
 * needs.
 */
export const merchant: Translated<typeof english> = {
  // Vantorix Pay for merchants
  become_merchant_guide: ({ landingPage, registerLink }: Nodes<'landingPage' | 'registerLink'>) => (
    <VText>
      點選<VText>{registerLink}</VText>註冊成為商家，在網路上銷售您的產品。<VText>{landingPage}</VText>
    </VText>
  ),
  // Both links arrive as finished nodes, so their wording and targets are the caller's. Only the
  // Chinese list mark between them is set here; a third link would need a new parameter.
  payment_gateway_integrate_guide: ({ apiLink, pluginLink }: Nodes<'apiLink' | 'pluginLink'>) => (
    <VText>
      在您自己的網站上收款：<VText>{apiLink}</VText>、<VText>{pluginLink}</VText>
    </VText>
  ),
  // The sentence is spoken by the merchant and ends in the link. JSX drops the line breaks around
  // the link and its words, so it reads as one unbroken phrase.
  agree_with_merchant_terms_of_use: () => (
    <VText>
      我同意
      <ExternalLink href="/merchant-terms-of-use" rel="noopener noreferrer">
        商家使用條款
      </ExternalLink>
    </VText>
  ),
  // The items are display text without ids or values. They explain what one business type covers
  // and cannot tell which item applies to a merchant.
  merchant_registration_business_type_choice_ecommerce_list: () => (
    <VText>
      <Ul>
        <Li>網路商店</Li>
        <Li>網際網路服務</Li>
        <Li>觀光、旅遊和租賃</Li>
        <Li>商務服務</Li>
        <Li>博弈</Li>
        <Li>遊戲</Li>
        <Li>網路行銷和開發</Li>
        <Li>其他</Li>
      </Ul>
    </VText>
  ),
  merchant_registration_business_type_choice_defi_list: () => (
    <VText>
      <Ul>
        <Li>去中心化金融</Li>
        <Li>NFT</Li>
        <Li>加密貨幣交易所</Li>
      </Ul>
    </VText>
  ),
  // JSX drops the line break after the link, so the words that follow join it without a gap, as
  // Chinese needs.
  payments_and_invoices_description: () => (
    <VText>
      用 Vantorix Pay 的全部功能收取加密貨幣付款。請在<ExternalLink href="/vantorix_pay">這裡</ExternalLink>
      註冊成為商家。
    </VText>
  ),
  // The link to our support team follows.
  payment_gateway_contact_support_via: () => (
    <VText>
      請閱讀我們的
      <ExternalLink href={merchantHelp()} rel="noopener noreferrer">
        常見問題
      </ExternalLink>
      。聯絡：
    </VText>
  ),
  // The country opens the sentence, so it must be a name that can stand as its subject. The mail
  // link and its visible text both call businessEmail(), which keeps them equal. The article opens
  // in a new tab, and rel keeps that page from getting hold of this one. pg_faq_1_answer links to
  // the same post, so a moved post means changing both.
  vantorix_payment_gateway_not_supported_message: ({ country }: Values<'country'>) => (
    <VText>
      {country}目前還不能使用 Vantorix Pay。請閱讀
      <ExternalLink href="/forum/post/13683-vantorix-pay-a-z" target="_blank" rel="noopener noreferrer">
        這篇文章
      </ExternalLink>
      了解更多；如有疑問，請寫信至 <ExternalLink href={`mailto:${businessEmail()}`}>{businessEmail()}</ExternalLink>。
    </VText>
  ),
  // JSX ignores the source line breaks between the expressions, so the two {'\n'} stand next to
  // each other and form an empty line before the link. With one of them removed, the link would
  // come on the very next line.
  no_invoice: () => (
    <VText>
      了解如何建立和傳送加密貨幣帳單。{'\n'}
      {'\n'}
      <ExternalLink href="/post/13836-how-to-create-and-send-crypto-invoices">更多資訊</ExternalLink>
    </VText>
  ),
  no_product: () => (
    <VText>
      了解如何為您的產品收取加密貨幣付款。{'\n'}
      {'\n'}
      <ExternalLink href="/forum/post/13745-how-to-receive-crypto-payment-without-a-website">更多資訊</ExternalLink>
    </VText>
  ),
  // The comma at the start of the last text line follows the address directly, because JSX drops
  // the line break before it. Chinese punctuation after a link can therefore stand on its own
  // source line.
  common_questions_description: () => (
    <VText>
      常見問題的解答在
      <ExternalLink href={merchantHelp()} rel="noopener noreferrer">
        這裡
      </ExternalLink>
      。其他問題，請寫信至 <ExternalLink href={`mailto:${businessEmail()}`}>{businessEmail()}</ExternalLink>
      ，我們會幫助您。
    </VText>
  ),
  pg_faq_1_answer: () => (
    <VText>
      Vantorix Pay 讓您的企業能收取加密貨幣付款：在您的網站上、透過每件產品的付款頁面，或用帳單。更多內容請看
      <ExternalLink href="/forum/post/13683-vantorix-pay-a-z">這篇文章</ExternalLink>。
    </VText>
  ),
  // Lists the conditions for taking payments: approval, an account of level 1 or higher, a
  // business certificate and a country where crypto payments are legal. "Vantorix" and "Pay" stand
  // on two source lines and are joined by one space.
  pg_faq_2_answer: () => (
    <VText>
      經我們核准的企業。您需要 1 級或以上的 Vantorix 帳戶（驗證手機號碼即可達到）和商業登記證明。請在
      <ExternalLink href="/vantorix_pay/merchant_registration_requests/create">這裡</ExternalLink>註冊成為商家。Vantorix
      Pay 只在加密貨幣支付合法的國家提供。
    </VText>
  ),

  // Paying a merchant
  payment_method_info: () => (
    <VText>
      <P>
        <VText bold>付款方式有 3 種。不是每家商店都支援全部方式。</VText>
      </P>
      {'\n\n'}
      <P>
        <VText bold>1：買幣</VText>
      </P>
      {'\n'}
      <P>買入商店要求的幣。您一收到幣，我們就會用它完成這筆付款。</P>
      {'\n\n'}
      <P>
        <VText bold>2：Vantorix 錢包</VText>
      </P>
      {'\n'}
      <P>用您已有的幣付款。如果商店要求其他幣別，我們會為您兌換，兌換手續費由您支付。</P>
      {'\n\n'}
      <P>
        <VText bold>3：從其他錢包轉入</VText>
      </P>
      {'\n'}
      <P>為這筆付款把幣轉入您的 Vantorix 錢包。如果商店要求其他幣別，我們會為您兌換，兌換手續費由您支付。</P>
    </VText>
  ),
  // The currency is shown twice, as the name of the wallet and after the amount, so coin_amount
  // must come without a unit. With 0.5 and ETH it says that 0.5 ETH will be taken from the ETH
  // wallet.
  pay_via_vantorix_coin_wallet_confirmation: ({
    coin_amount,
    coin_currency,
  }: Nodes<'coin_amount' | 'coin_currency'>) => (
    <VText>
      我們會從您的 {coin_currency} 錢包扣除 <VText bold>{coin_amount}</VText> {coin_currency}，用於這筆付款。
    </VText>
  ),
  // The reference is joined into a string, so it has to be text or a number the customer can
  // recognise, not an element.
  pending_payment_resume_message: ({ pendingChargeRef }: Values<'pendingChargeRef'>) =>
    `付款 ${pendingChargeRef} 還沒有完成。請從上次停下的地方繼續。`,

  // Common questions
  common_questions_item_1_content: ({ currencyName }: Values<'currencyName'>) =>
    `選擇其他用戶的報價，用 ${currencyName} 買賣比特幣。在付款確認之前，Vantorix 會一直鎖定賣家的比特幣。`,
  // The visible address starts with siteName(), while the link itself is the path /invest on the
  // current site. A changed path has to be edited in both places; a changed site name needs no
  // edit here.
  common_questions_item_4_content: () => (
    <VText>
      要投資其他幣別，請前往{' '}
      <ExternalLink href="/invest" rel="noopener noreferrer">
        {siteName()}/invest
      </ExternalLink>
      ，選擇幣別，輸入金額，建立您的投資。您可以在主控台追蹤它，並隨時結束。
    </VText>
  ),
  // The two parameters play different parts: currency labels the wallet, and currencyName names
  // the money that is deposited and withdrawn, three times in all. The {' '} at the end of a line
  // keeps a space that JSX would otherwise drop.
  common_questions_item_5_content: ({ currency, currencyName }: Nodes<'currency' | 'currencyName'>) => (
    <VText>
      可以。有了 Vantorix {currency} 錢包，您可以儲值 {currencyName}，也可以把 {currencyName}{' '}
      提領到您當地的銀行帳戶。要儲值和提領 {currencyName}，請依
      <ExternalLink href={helpArticle(2203411, 'en')} rel="noopener noreferrer">
        這裡
      </ExternalLink>
      的步驟操作。
    </VText>
  ),
  // The numbering comes from the ordered list, so the items carry no digits of their own. The 5
  // seconds and the 100,000 customers are fixed words here and do not follow any live figure.
  coin_wallet_instruction_description: ({ coin }: Nodes<'coin'>) => (
    <VText>
      為什麼這個錢包適合您：
      <Ol>
        <Li>5 秒就緒：輸入電子郵件，立即開始接收 {coin}。</Li>
        <Li>為初學者打造。</Li>
        <Li>經 100,000 位 Vantorix 客戶使用驗證。</Li>
        <Li>安全：開啟驗證器，更好地保護您的 {coin}。</Li>
      </Ol>
    </VText>
  ),
  check_again: '重新檢查',
  login_required_before_making_payment: '請登入或註冊，再進行這筆付款。',

  // Paying a merchant
  redirect_to: ({ url }: Values<'url'>) => `前往 ${url}`,
  'Stay here': '留在這裡',
  // Explicit spaces stand on both sides of the coloured reward because JSX drops the line breaks
  // there. The reward arrives already formatted, with its currency if one is to be shown.
  first_time_trade_cashback_reward_promo: ({ formattedRewardAmount }: Nodes<'formattedRewardAmount'>) => (
    <VText>
      如果您的第一筆交易用於這筆付款，可得{' '}
      <VText color="success">
        <VText bold>{formattedRewardAmount}</VText>
      </VText>{' '}
      現金回饋。
    </VText>
  ),
  deposit_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `儲值 ${coin_currency}`,
  // Tells the customer not to send again, since a slow transfer can still arrive and a second one
  // would then come on top. Keep that warning when rewording.
  cannot_find_deposit: ({ currency }: Values<'currency'>) =>
    `上面的 ${currency} 錢包還沒有收到新的儲值。轉帳可能需要一些時間，請勿再次轉出。如果一直沒有入帳，請聯絡客服。`,
  payment_amount_below_min_deposit_amount: ({ currency }: Values<'currency'>) =>
    `這筆付款低於 ${currency} 的最低儲值額。請選擇其他幣別或付款方式。`,
  // The sentence adds no currency, so the unit must be part of the amount: "500 USDT" gives
  // "每筆付款最多 500 USDT", while a bare 500 would leave the limit unclear.
  payment_quota_error_and_guide: ({ amount }: Values<'amount'>) =>
    `每筆付款最多 ${amount}。請讓商店分成幾筆，或聯絡客服。`,
  account_verification_need_message: ({ level }: Values<'level'>) => `要繼續，請把帳戶驗證升到 ${level} 級。`,
  // The coin given away comes first in the sentence, although destination_coin is listed first in
  // the parameters. With source_coin BTC and destination_coin USDT it speaks of changing BTC into
  // USDT; swapping them reverses the trade.
  swap_fee_included: ({ destination_coin, source_coin }: Values<'destination_coin' | 'source_coin'>) =>
    `含 ${source_coin} 兌換 ${destination_coin} 的手續費`,
  merchant_pay_to: ({ name }: Values<'name'>) => `付款給 ${name}`,
  merchant_is_verified: '已驗證商家',
  merchant_is_not_verified: '我們沒有確認過此商家。只有認識對方時，才應付款。',
  merchant_pay_amount: ({ amount }: Values<'amount'>) => `支付 ${amount}`,
  merchant_vantorix_coin_wallet: 'Vantorix 錢包',
  merchant_buy_coin: '現在買幣',
  merchant_deposit_coin: '從其他錢包轉入',
  merchant_network_fee: '網路手續費，由收款人承擔',
  merchant_receives: '收款人得到',
  // Promises that the payment finishes without the customer coming back, but only for coins that
  // arrive in time. Later coins stay in the wallet and the receiver gets nothing, so both halves
  // have to stay together.
  merchant_buy_guide: ({ name }: Values<'name'>) =>
    `您一收到幣，我們就會用它付款給 ${name}，您不用再回到這裡。到得太晚的幣會留在您的錢包裡，${name} 不會收到付款。`,
  merchant_partner_offers: '向合作夥伴購買',
  merchant_send_exactly: '請準確轉入',
  // Shown when the rate moved before the customer confirmed. The amount is the new total to pay,
  // not the difference, and the text first makes clear that nothing has been taken.
  merchant_price_changed: ({ amount }: Values<'amount'>) => `您確認之前，匯率變了。沒有扣款。您現在需支付 ${amount}。`,
  // The unit is part of the text, so the value is a plain count of seconds: 15 gives "15 秒後更新匯率".
  merchant_new_rate_in: ({ seconds }: Values<'seconds'>) => `${seconds} 秒後更新匯率`,
  // Speaks to two readers at once: whoever has already sent coins should wait and not pay again,
  // and whoever has nothing on the way should choose another way to pay. Dropping the first half
  // could lead to a double payment.
  merchant_deposit_closed: ({ coin }: Values<'coin'>) =>
    `目前無法儲值 ${coin}。如果您已轉出但尚未入帳，請等待入帳，不要再次付款。如果沒有正在轉來的幣，請返回並選擇其他付款方式。`,
  merchant_coin_sent: '我已轉出幣',
  merchant_other_way: '換一種方式付款',
  merchant_keep_way: '繼續等待',
  // A warning given before the customer switches to another way to pay, hence the "if".
  // merchant_coins_on_way says the same without the condition, as a settled fact.
  merchant_other_way_note: ({ name }: Values<'name'>) =>
    `如果您現在換一種方式，之後入帳的幣會進入您的錢包，不再用於付款給 ${name}。`,
  merchant_coins_on_way: ({ name }: Values<'name'>) => `之後入帳的幣會進入您的錢包，不再用於付款給 ${name}。`,
  // For the payer: what came is already in their wallet, and missing is what is left to send. With
  // a price of 10 USDT and 8 USDT received, missing is "2 USDT"; both values need their unit, as
  // the text has none.
  merchant_came_too_little: ({ received, missing }: Values<'received' | 'missing'>) =>
    `${received} 已入帳，在您的錢包裡。這筆付款還差 ${missing}。`,
  // The amount is only the surplus, not everything that came: 12 USDT for a price of 10 USDT is
  // reported as "2 USDT".
  merchant_came_too_much: ({ amount }: Values<'amount'>) => `入帳的幣比所需多 ${amount}。多出的已進入您的錢包。`,
  // The shop's view of a payment that is short. It opens with the words that nothing has been paid
  // yet, so that goods are not handed over on the strength of the part that has come.
  merchant_got_too_little: ({ missing, received }: Values<'missing' | 'received'>) =>
    `尚未付款：顧客已備好 ${received}，還差 ${missing}。`,
  // The shop's view of a surplus: the extra belongs to the customer, whereas
  // merchant_came_too_much tells the payer that it is in their wallet.
  merchant_got_too_much: ({ amount }: Values<'amount'>) => `入帳的幣比所需多 ${amount}。多出的歸顧客。`,
  // The shop's view of a payment that closed before the full sum was there. What did come belongs
  // to the customer, so the amount must not be read as income.
  merchant_got_too_late: ({ amount }: Values<'amount'>) => `這筆付款在全額入帳前已關閉。已到的 ${amount} 歸顧客。`,
  // The payer's counterpart to the entry above, with the same amount but telling them that it is
  // now in their own wallet. Using one for the other would address the wrong person.
  merchant_came_too_late: ({ amount }: Values<'amount'>) =>
    `這筆付款在全額入帳前已關閉。已到的 ${amount} 已進入您的錢包。`,
  merchant_payment_pending: '等待您付款',
  merchant_payment_confirmed: '等待您付款',
  merchant_payment_pre_processing: '您的付款正在轉出',
  merchant_payment_processing: '您的付款正在轉出',
  merchant_payment_completed: '已付款',
  merchant_payment_cancelled: '這筆付款已取消',
  merchant_pay_after_all: '仍然想付款？請商店另開一筆付款：您可以用錢包裡的幣支付。',
  merchant_open_wallet: '開啟您的錢包',
  merchant_price: '價格',
  merchant_paid_with: '付款幣別',
  merchant_payment_number: '付款編號',
  merchant_payment_time: '建立時間',
  merchant_time_left: '付款剩餘時間',
  select_payment_method: '您想如何付款？',
  select_coin_to_pay: '您用哪種幣付款？',
  select_coin_to_deposit: '您儲值哪種幣？',
  kyc_now: '立即驗證',
  account_verification_need: '請先驗證您的帳戶',
  swap_rate: '匯率',
  checking: '檢查中',
  otherwise: '或',
  payment_information: '付款詳情',
  order_information: '您的訂單',
  pending_payment_resume_title: '完成您的付款',
  receiver: '收款人',
  merchant_pay: '付款',
  merchant_amount_missing: '請輸入金額。',
  merchant_payment_message: '給收款人的留言（選填）',
  merchant_quantity_wrong: '請輸入您要的數量，例如 2。',

  // Payments and invoices
  payments: '收款',
  no_payment: '這裡還沒有付款。',
  view_details: '查看詳情',
  download_charge_history_notice: '我們會把這段時間已完成的付款寄到您的信箱。',
  create_new_invoice: '新帳單',
  create_invoice_successfully: '您的帳單已傳送。',
  merchant_invoices: '帳單',
  merchant_invoice: '帳單',
  merchant_invoice_payer: '由誰付款？使用者名稱或電子郵件',
  merchant_invoice_payer_missing: '請輸入使用者名稱或電子郵件。',
  merchant_invoice_description: '用於什麼？（選填）',
  merchant_send_invoice: '傳送帳單',
  merchant_check_amount: '交付商品之前，請核對金額。透過連結付款的人可以修改金額。',
  merchant_payer: '付款人',

  // A merchant's products and profile
  products: '產品',
  add_product_successfully: '您的產品已新增。',
  update_product_successfully: '您的變更已儲存。',
  merchant_profile: '商家資料',
  logo: '標誌',
  uploaded_file: '您的檔案',
  preferred_payment_options_field_label: '付款方式',
  preferred_payment_options_field_description: '您的顧客可以從中選擇。都不選，即提供全部方式。',
  merchant_all_ways: '全部',
  vantorix_coin_wallet: 'Vantorix 錢包',
  deposit_coin: '從其他錢包轉入',
  merchant_your_shop: '您的商店',
  merchant_settings: '商店設定',
  merchant_timeline_7d: '7 天',
  merchant_timeline_30d: '30 天',
  merchant_timeline_90d: '90 天',
  merchant_new_product: '新產品',
  merchant_edit_product: '編輯產品',
  merchant_add_product: '新增產品',
  merchant_product: '產品',
  merchant_product_name: '名稱',
  merchant_product_name_missing: '請輸入顧客認得出的名稱。',
  merchant_product_price_missing: '請輸入大於 0 的價格。',
  merchant_product_description: '說明（選填）',
  merchant_product_since: '新增時間',
  merchant_product_link: '給您的顧客',
  merchant_product_link_guide: '請傳送此連結，或列印 QR 碼。顧客在開啟的頁面上下單和付款。',
  merchant_shop_link: '以名稱收款',
  merchant_shop_link_guide: '顧客在收銀台掃描此碼，或開啟連結，自己輸入金額。',

  // Becoming a merchant
  website_url: '網站',
  website_url_field_description: '顧客在哪裡找到您',
  business_location: '企業所在國家',
  business_certificate: '商業登記證明',
  describe_further_about_your_business: '您銷售什麼，賣給誰？',
  create_merchant_registration_request_successfully: '我們已收到您的註冊申請。',
  merchant_registration_title: '成為商家',
  merchant_registration_intro: '請介紹您的企業。我們核准後，您就可以收款。',
  merchant_registration_send: '送出註冊',
  merchant_website_missing: '請輸入網址，例如 shop.com。',
  merchant_phone_missing: '請輸入能聯絡到您的電話號碼。',
  merchant_location_missing: '請選擇企業所在國家。',
  merchant_location_closed: '此國家的企業目前還不能收款。',
  merchant_choose_country: '選擇國家',
  merchant_certificate_missing: '請上傳您的商業登記證明。',
  enterNumber: '電話號碼',
  merchant_registration_result: '您的註冊申請',
  merchant_registration_pending: '我們正在審核您的企業。有結果會立即通知您。',
  merchant_registration_approved: '您現在可以收款了。',
  merchant_registration_rejected: '您的企業目前還不能收款。您可以修改資訊，重新註冊。',
  merchant_open_dashboard: '開啟您的商店',
  merchant_register_first: '此功能只向經我們核准的商店開放。請註冊您的商店，或查看註冊進展。',
  merchant_leave_form: '不儲存並離開',
  merchant_register_again: '重新註冊',
  vantorix_payment_gateway: 'Vantorix Pay',
  payment_gateway_description: '向各地的顧客收取加密貨幣付款，並看到每一筆入帳。',
  payment_gateway_subheading: '一個帳戶，適合您的每種銷售方式',
  payment_gateway_subheading_description: '在您的網站上、透過每件產品的付款頁面，或用帳單。',
  vantorix_pay_supports_coins_section_heading: '由顧客選擇幣別',
  vantorix_pay_supports_coins_section_subheading: '您收到 USDT，或您定價所用的幣。',
  integration: '串接您的商店',
  integration_description: '選擇適合您銷售方式的方案。',
  common_questions: '常見問題',
  merchant_watch_video: '觀看操作示範',
  merchant_gain_live: '親眼看到錢入帳',
  merchant_gain_live_description: '您的收款清單即時更新：顧客還在面前，您就知道已經收到付款。',
  merchant_gain_product: '沒有網站也能賣',
  merchant_gain_product_description: '每件產品都有自己的頁面。傳送它的連結，或列印它的 QR 碼。',
  merchant_gain_money: '用您自己的貨幣定價',
  merchant_gain_money_description: '在您的網站上，顧客付款時，您的貨幣價格會換算成相應數量的幣。',
  merchant_gain_invoice: '傳送帳單',
  merchant_gain_invoice_description: '適用於有 Vantorix 帳戶的顧客：只需其使用者名稱或電子郵件。',
  merchant_integration_api: '串接您的網站',
  merchant_integration_plugin: '新增付款按鈕',
  pg_faq_1_question: 'Vantorix Pay 是什麼？',
  pg_faq_2_question: '誰可以收款？',
  pg_faq_3_question: '我的顧客需要什麼？',
  pg_faq_3_answer:
    '一個 Vantorix 帳戶；金額較大時，還需要完成身分驗證。顧客可以用已有的幣付款，在付款時買幣，或從其他錢包轉入。',
  pg_faq_4_question: '我什麼時候能拿到錢？',
  pg_faq_4_answer: '付款一完成，幣就在您的 Vantorix 錢包裡。',
};
