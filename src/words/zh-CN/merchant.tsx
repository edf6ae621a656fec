/*
 * Supplies the Chinese words for both sides of a merchant payment: the business that registers,
 * sells and sends invoices, and the payer who is led from choosing a method to a finished, short,
 * late or cancelled payment. Entries have three shapes: fixed strings, functions that return a
 * string, and functions that return JSX with links or emphasis, so a caller has to treat a key by
 * its shape. The functions keep no state and do no arithmetic; they place the values they are
 * given. Addresses come from helpers called inside the functions, so they are read when an entry
 * is called, not when the module loads.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, Ol, P, Ul, VText } from '@/ui/markup';
import { businessEmail, helpArticle, merchantHelp, siteName } from '@/ui/markup/addresses';
import type { merchant as english } from '../en/merchant';

/**
 * The object is checked at compile time against a type built from the English table. That table is
 * brought in with import type, which is erased, so this module does not load the English words at
 * run time. A key or placeholder renamed there has to be renamed here as well.
 */
export const merchant: Translated<typeof english> = {
  // Vantorix Pay for merchants
  become_merchant_guide: ({ landingPage, registerLink }: Nodes<'landingPage' | 'registerLink'>) => (
    <VText>
      点击<VText>{registerLink}</VText>注册成为商户，在网上销售您的产品。<VText>{landingPage}</VText>
    </VText>
  ),
  // The caller hands in two finished links, and the sentence supplies the colon before them and
  // the mark 、 between them. Links that bring their own punctuation would show it twice.
  payment_gateway_integrate_guide: ({ apiLink, pluginLink }: Nodes<'apiLink' | 'pluginLink'>) => (
    <VText>
      在您自己的网站上收款：<VText>{apiLink}</VText>、<VText>{pluginLink}</VText>
    </VText>
  ),
  // The sentence is built without arguments because its one link is fixed: a path without a host,
  // which the browser resolves against the current site.
  agree_with_merchant_terms_of_use: () => (
    <VText>
      我同意
      <ExternalLink href="/merchant-terms-of-use" rel="noopener noreferrer">
        商户使用条款
      </ExternalLink>
    </VText>
  ),
  merchant_registration_business_type_choice_ecommerce_list: () => (
    <VText>
      <Ul>
        <Li>网店</Li>
        <Li>互联网服务</Li>
        <Li>旅游、出行和租赁</Li>
        <Li>商务服务</Li>
        <Li>博彩</Li>
        <Li>游戏</Li>
        <Li>网络营销和开发</Li>
        <Li>其他</Li>
      </Ul>
    </VText>
  ),
  merchant_registration_business_type_choice_defi_list: () => (
    <VText>
      <Ul>
        <Li>去中心化金融</Li>
        <Li>NFT</Li>
        <Li>加密货币交易所</Li>
      </Ul>
    </VText>
  ),
  // The line break after the closing link tag is dropped by JSX, so 这里 and 注册成为商户 join without a
  // gap, as Chinese text needs. A space typed on the same line would be kept.
  payments_and_invoices_description: () => (
    <VText>
      用 Vantorix Pay 的全部功能收取加密货币付款。请在<ExternalLink href="/vantorix_pay">这里</ExternalLink>
      注册成为商户。
    </VText>
  ),
  // The link to our support team follows.
  payment_gateway_contact_support_via: () => (
    <VText>
      请阅读我们的
      <ExternalLink href={merchantHelp()} rel="noopener noreferrer">
        常见问题
      </ExternalLink>
      。联系：
    </VText>
  ),
  // The country's name is set straight into the sentence, so it should arrive in Chinese. The
  // article opens in a new tab, and noopener keeps that tab from reaching back to this page
  // through window.opener. The mail address is fetched once for the link and once for the visible
  // text, so the two agree.
  vantorix_payment_gateway_not_supported_message: ({ country }: Values<'country'>) => (
    <VText>
      Vantorix Pay 在{country}暂不可用。请阅读
      <ExternalLink href="/forum/post/13683-vantorix-pay-a-z" target="_blank" rel="noopener noreferrer">
        这篇文章
      </ExternalLink>
      了解更多；如有疑问，请写信至 <ExternalLink href={`mailto:${businessEmail()}`}>{businessEmail()}</ExternalLink>。
    </VText>
  ),
  // Each explicit '\n' puts a real newline into the text, which a line break in the JSX source
  // would not do. The first ends the sentence and the second leaves an empty line before the link.
  no_invoice: () => (
    <VText>
      了解怎样创建和发送加密货币账单。{'\n'}
      {'\n'}
      <ExternalLink href="/post/13836-how-to-create-and-send-crypto-invoices">更多信息</ExternalLink>
    </VText>
  ),
  no_product: () => (
    <VText>
      了解怎样为您的产品收取加密货币付款。{'\n'}
      {'\n'}
      <ExternalLink href="/forum/post/13745-how-to-receive-crypto-payment-without-a-website">更多信息</ExternalLink>
    </VText>
  ),
  // Both the help link and the mail address come from helpers, so a change there reaches this
  // answer without an edit here. The comma that opens the last line follows the address directly,
  // because JSX trims the line break before it.
  common_questions_description: () => (
    <VText>
      常见问题的解答在
      <ExternalLink href={merchantHelp()} rel="noopener noreferrer">
        这里
      </ExternalLink>
      。其他问题，请写信至 <ExternalLink href={`mailto:${businessEmail()}`}>{businessEmail()}</ExternalLink>
      ，我们会帮助您。
    </VText>
  ),
  pg_faq_1_answer: () => (
    <VText>
      Vantorix Pay 让您的企业能收取加密货币付款：在您的网站上、通过每件产品的付款页面，或用账单。更多内容请看
      <ExternalLink href="/forum/post/13683-vantorix-pay-a-z">这篇文章</ExternalLink>。
    </VText>
  ),
  // The name of the payment service is split over two source lines inside running text. There JSX
  // turns the break into one space, so it still reads as two words; next to a tag the same break
  // would vanish. The link leads straight to the registration form, unlike the one in
  // payments_and_invoices_description.
  pg_faq_2_answer: () => (
    <VText>
      经我们批准的企业。您需要 1 级或以上的 Vantorix 账户（验证手机号即可达到）和营业执照。请在
      <ExternalLink href="/vantorix_pay/merchant_registration_requests/create">这里</ExternalLink>注册成为商户。Vantorix
      Pay 只在加密货币支付合法的国家提供。
    </VText>
  ),

  // Paying a merchant
  payment_method_info: () => (
    <VText>
      <P>
        <VText bold>付款方式有 3 种。不是每家商店都支持全部方式。</VText>
      </P>
      {'\n\n'}
      <P>
        <VText bold>1：买币</VText>
      </P>
      {'\n'}
      <P>买入商店要求的币。您一收到币，我们就会用它完成这笔付款。</P>
      {'\n\n'}
      <P>
        <VText bold>2：Vantorix 钱包</VText>
      </P>
      {'\n'}
      <P>用您已有的币付款。如果商店要求其他币种，我们会为您兑换，兑换手续费由您支付。</P>
      {'\n\n'}
      <P>
        <VText bold>3：从其他钱包转入</VText>
      </P>
      {'\n'}
      <P>为这笔付款把币充值到您的 Vantorix 钱包。如果商店要求其他币种，我们会为您兑换，兑换手续费由您支付。</P>
    </VText>
  ),
  // The currency appears twice, once to name the wallet and once as the unit, while the amount is
  // bold and must come without a unit. With 0.5 and BTC it reads: from your BTC wallet we take 0.5
  // BTC. Nodes are accepted here because the result is JSX.
  pay_via_vantorix_coin_wallet_confirmation: ({
    coin_amount,
    coin_currency,
  }: Nodes<'coin_amount' | 'coin_currency'>) => (
    <VText>
      我们会从您的 {coin_currency} 钱包扣除 <VText bold>{coin_amount}</VText> {coin_currency}，用于这笔付款。
    </VText>
  ),
  // The result is a template string, so the reference has to be plain text or a number; a JSX
  // element would print as [object Object].
  pending_payment_resume_message: ({ pendingChargeRef }: Values<'pendingChargeRef'>) =>
    `付款 ${pendingChargeRef} 还没有完成。请从上次停下的地方继续。`,

  // Common questions
  common_questions_item_1_content: ({ currencyName }: Values<'currencyName'>) =>
    `选择其他用户的报价，用 ${currencyName} 买卖比特币。在付款确认之前，Vantorix 会一直锁定卖家的比特币。`,
  // The explicit space before the link survives, where a bare line break would be trimmed. The
  // link's visible text is the site name followed by /invest, while its target is just the path,
  // so the visible part follows siteName().
  common_questions_item_4_content: () => (
    <VText>
      要投资其他币种，请前往{' '}
      <ExternalLink href="/invest" rel="noopener noreferrer">
        {siteName()}/invest
      </ExternalLink>
      ，选择币种，输入金额，创建您的投资。您可以在控制台跟踪它，并随时结束。
    </VText>
  ),
  // The currency and its name are separate values: the first labels the wallet, the second names
  // the money in the sentences and is used three times. The space after its second use is written
  // out because the source line ends there.
  common_questions_item_5_content: ({ currency, currencyName }: Nodes<'currency' | 'currencyName'>) => (
    <VText>
      可以。有了 Vantorix {currency} 钱包，您可以充值 {currencyName}，也可以把 {currencyName}{' '}
      提现到您当地的银行账户。要充值和提现 {currencyName}，请按
      <ExternalLink href={helpArticle(2203411, 'en')} rel="noopener noreferrer">
        这里
      </ExternalLink>
      的步骤操作。
    </VText>
  ),
  // The coin is placed in the first and the last point. The seconds and the number of customers
  // are part of the wording, not values, so they change only by editing this text.
  coin_wallet_instruction_description: ({ coin }: Nodes<'coin'>) => (
    <VText>
      为什么这个钱包适合您：
      <Ol>
        <Li>5 秒就绪：输入邮箱，立即开始接收 {coin}。</Li>
        <Li>为初学者打造。</Li>
        <Li>经 100,000 位 Vantorix 客户使用验证。</Li>
        <Li>安全：开启身份验证器，更好地保护您的 {coin}。</Li>
      </Ol>
    </VText>
  ),
  check_again: '重新检查',
  login_required_before_making_payment: '请登录或注册，再进行这笔付款。',

  // Paying a merchant
  redirect_to: ({ url }: Values<'url'>) => `前往 ${url}`,
  'Stay here': '留在这里',
  // The colour wraps the bold text, so the amount gets both. The spaces on either side are
  // explicit because each stands at a line's end, where JSX would otherwise drop it.
  first_time_trade_cashback_reward_promo: ({ formattedRewardAmount }: Nodes<'formattedRewardAmount'>) => (
    <VText>
      如果您的第一笔交易用于这笔付款，可得{' '}
      <VText color="success">
        <VText bold>{formattedRewardAmount}</VText>
      </VText>{' '}
      返现。
    </VText>
  ),
  deposit_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `充值 ${coin_currency}`,
  // Tells the payer not to send again, because a transfer still on its way would then be followed
  // by a second one. Support is named for the case where nothing ever arrives.
  cannot_find_deposit: ({ currency }: Values<'currency'>) =>
    `上面的 ${currency} 钱包还没有收到新的充值。转账可能需要一些时间，请勿再次转出。如果一直没有到账，请联系客服。`,
  // Covers a payment too small to be made by a deposit. If a coin's minimum deposit were 5 and the
  // payment came to 3, the payer would need another coin or another method, which are the two ways
  // out given here.
  payment_amount_below_min_deposit_amount: ({ currency }: Values<'currency'>) =>
    `这笔付款低于 ${currency} 的最低充值额。请选择其他币种或付款方式。`,
  payment_quota_error_and_guide: ({ amount }: Values<'amount'>) =>
    `每笔付款最多 ${amount}。请让商店分成几笔，或联系客服。`,
  account_verification_need_message: ({ level }: Values<'level'>) => `要继续，请把账户认证升到 ${level} 级。`,
  // The sentence needs the source first and the target second, the reverse of the order in the
  // parameter list. Values go by name, so BTC as source_coin and USDT as destination_coin read as
  // the fee for changing BTC into USDT.
  swap_fee_included: ({ destination_coin, source_coin }: Values<'destination_coin' | 'source_coin'>) =>
    `含 ${source_coin} 兑换 ${destination_coin} 的手续费`,
  merchant_pay_to: ({ name }: Values<'name'>) => `付款给 ${name}`,
  merchant_is_verified: '已认证商户',
  merchant_is_not_verified: '我们没有核实过此商户。只有认识对方时，才应付款。',
  merchant_pay_amount: ({ amount }: Values<'amount'>) => `支付 ${amount}`,
  merchant_vantorix_coin_wallet: 'Vantorix 钱包',
  merchant_buy_coin: '现在买币',
  merchant_deposit_coin: '从其他钱包转入',
  merchant_network_fee: '网络费，由收款人承担',
  merchant_receives: '收款人得到',
  // The name is used twice: for whom the coins pay in time, and for who gets nothing when they
  // come too late. Late coins stay in the payer's wallet, so the text must not promise that the
  // merchant is paid in either case.
  merchant_buy_guide: ({ name }: Values<'name'>) =>
    `您一收到币，我们就会用它付款给 ${name}，您不用再回到这里。到得太晚的币会留在您的钱包里，${name} 不会收到付款。`,
  merchant_partner_offers: '向合作方购买',
  merchant_send_exactly: '请准确转入',
  // The amount is the new one to pay, not the difference. The middle sentence says that nothing
  // was taken, so the payer can confirm again without fear of paying twice.
  merchant_price_changed: ({ amount }: Values<'amount'>) => `您确认之前，汇率变了。没有扣款。您现在需支付 ${amount}。`,
  merchant_new_rate_in: ({ seconds }: Values<'seconds'>) => `${seconds} 秒后更新汇率`,
  // Separates two situations: coins already sent, where the payer must wait and not pay again, and
  // nothing under way, where going back to another method does no harm. Merging them could lead to
  // a double payment.
  merchant_deposit_closed: ({ coin }: Values<'coin'>) =>
    `目前无法充值 ${coin}。如果您已转出但尚未到账，请等待到账，不要再次付款。如果没有正在转来的币，请返回并选择其他付款方式。`,
  merchant_coin_sent: '我已转出币',
  merchant_other_way: '换一种方式付款',
  merchant_keep_way: '继续等待',
  // Warns before the payer changes the method: coins that arrive later go to the wallet and no
  // longer count towards this merchant. merchant_coins_on_way states the same result without the
  // condition.
  merchant_other_way_note: ({ name }: Values<'name'>) =>
    `如果您现在换一种方式，之后到账的币会进入您的钱包，不再用于付款给 ${name}。`,
  merchant_coins_on_way: ({ name }: Values<'name'>) => `之后到账的币会进入您的钱包，不再用于付款给 ${name}。`,
  // Speaks to the payer. Both numbers are worked out by the caller: with 100 due and 60 arrived,
  // received is 60 and missing is 40. The coins that came are already in the payer's wallet, so
  // they are not lost while the rest is outstanding.
  merchant_came_too_little: ({ received, missing }: Values<'received' | 'missing'>) =>
    `${received} 已到账，在您的钱包里。这笔付款还差 ${missing}。`,
  // The amount is the surplus, not the total: with 100 due and 103 arrived, pass 3.
  merchant_came_too_much: ({ amount }: Values<'amount'>) => `到账的币比所需多 ${amount}。多出的已进入您的钱包。`,
  // The merchant's view of the same shortfall as merchant_came_too_little. It opens with the fact
  // that nothing has been paid, so that the part the customer has ready isn't taken for income.
  merchant_got_too_little: ({ missing, received }: Values<'missing' | 'received'>) =>
    `尚未付款：顾客已备好 ${received}，还差 ${missing}。`,
  // Tells the merchant that the surplus belongs to the customer, where merchant_came_too_much
  // tells the payer that it is in their wallet.
  merchant_got_too_much: ({ amount }: Values<'amount'>) => `到账的币比所需多 ${amount}。多出的归顾客。`,
  // For the merchant, when the payment closed before the full sum was there. The amount is what
  // had arrived, and it stays with the customer; merchant_came_too_late tells the payer the same
  // and names the wallet.
  merchant_got_too_late: ({ amount }: Values<'amount'>) => `这笔付款在全额到账前已关闭。已到的 ${amount} 归顾客。`,
  merchant_came_too_late: ({ amount }: Values<'amount'>) =>
    `这笔付款在全额到账前已关闭。已到的 ${amount} 已进入您的钱包。`,
  merchant_payment_pending: '等待您付款',
  merchant_payment_confirmed: '等待您付款',
  merchant_payment_pre_processing: '您的付款正在转出',
  merchant_payment_processing: '您的付款正在转出',
  merchant_payment_completed: '已付款',
  merchant_payment_cancelled: '这笔付款已取消',
  merchant_pay_after_all: '仍然想付款？请让商店新建一笔付款：您可以用钱包里的币支付。',
  merchant_open_wallet: '打开您的钱包',
  merchant_price: '价格',
  merchant_paid_with: '付款币种',
  merchant_payment_number: '付款编号',
  merchant_payment_time: '创建时间',
  merchant_time_left: '付款剩余时间',
  select_payment_method: '您想怎样付款？',
  select_coin_to_pay: '您用哪种币付款？',
  select_coin_to_deposit: '您充值哪种币？',
  kyc_now: '立即认证',
  account_verification_need: '请先认证您的账户',
  swap_rate: '汇率',
  checking: '检查中',
  otherwise: '或',
  payment_information: '付款详情',
  order_information: '您的订单',
  pending_payment_resume_title: '完成您的付款',
  receiver: '收款人',
  merchant_pay: '付款',
  merchant_amount_missing: '请输入金额。',
  merchant_payment_message: '给收款人的留言（选填）',
  merchant_quantity_wrong: '请输入您要的数量，例如 2。',

  // Payments and invoices
  payments: '收款',
  no_payment: '这里还没有付款。',
  view_details: '查看详情',
  download_charge_history_notice: '我们会把这段时间已完成的付款发到您的邮箱。',
  create_new_invoice: '新账单',
  create_invoice_successfully: '您的账单已发送。',
  merchant_invoices: '账单',
  merchant_invoice: '账单',
  merchant_invoice_payer: '由谁付款？用户名或邮箱',
  merchant_invoice_payer_missing: '请输入用户名或邮箱。',
  merchant_invoice_description: '用于什么？（选填）',
  merchant_send_invoice: '发送账单',
  merchant_check_amount: '交付商品之前，请核对金额。通过链接付款的人可以修改金额。',
  merchant_payer: '付款人',

  // A merchant's products and profile
  products: '产品',
  add_product_successfully: '您的产品已添加。',
  update_product_successfully: '您的更改已保存。',
  merchant_profile: '商户资料',
  logo: '标志',
  uploaded_file: '您的文件',
  preferred_payment_options_field_label: '付款方式',
  preferred_payment_options_field_description: '您的顾客可以从中选择。都不选，即提供全部方式。',
  merchant_all_ways: '全部',
  vantorix_coin_wallet: 'Vantorix 钱包',
  deposit_coin: '从其他钱包转入',
  merchant_your_shop: '您的商店',
  merchant_settings: '商店设置',
  merchant_timeline_7d: '7 天',
  merchant_timeline_30d: '30 天',
  merchant_timeline_90d: '90 天',
  merchant_new_product: '新产品',
  merchant_edit_product: '编辑产品',
  merchant_add_product: '添加产品',
  merchant_product: '产品',
  merchant_product_name: '名称',
  merchant_product_name_missing: '请输入顾客认得出的名称。',
  merchant_product_price_missing: '请输入大于 0 的价格。',
  merchant_product_description: '说明（选填）',
  merchant_product_since: '添加时间',
  merchant_product_link: '给您的顾客',
  merchant_product_link_guide: '请发送此链接，或打印二维码。顾客在打开的页面上下单和付款。',
  merchant_shop_link: '凭名称收款',
  merchant_shop_link_guide: '顾客在收银台扫描此码，或打开链接，自己输入金额。',

  // Becoming a merchant
  website_url: '网站',
  website_url_field_description: '顾客在哪里找到您',
  business_location: '企业所在国家',
  business_certificate: '营业执照',
  describe_further_about_your_business: '您销售什么，卖给谁？',
  create_merchant_registration_request_successfully: '我们已收到您的注册申请。',
  merchant_registration_title: '成为商户',
  merchant_registration_intro: '请介绍您的企业。我们批准后，您就可以收款。',
  merchant_registration_send: '提交注册',
  merchant_website_missing: '请输入网址，例如 shop.com。',
  merchant_phone_missing: '请输入能联系到您的电话号码。',
  merchant_location_missing: '请选择企业所在国家。',
  merchant_location_closed: '此国家的企业暂时不能收款。',
  merchant_choose_country: '选择国家',
  merchant_certificate_missing: '请上传您的营业执照。',
  enterNumber: '电话号码',
  merchant_registration_result: '您的注册申请',
  merchant_registration_pending: '我们正在审核您的企业。有结果会立即通知您。',
  merchant_registration_approved: '您现在可以收款了。',
  merchant_registration_rejected: '您的企业暂时不能收款。您可以修改信息，重新注册。',
  merchant_open_dashboard: '打开您的商店',
  merchant_register_first: '此功能只向经我们批准的商店开放。请注册您的商店，或查看注册进展。',
  merchant_leave_form: '不保存并离开',
  merchant_register_again: '重新注册',
  vantorix_payment_gateway: 'Vantorix Pay',
  payment_gateway_description: '向各地的顾客收取加密货币付款，并看到每一笔到账。',
  payment_gateway_subheading: '一个账户，适合您的每种销售方式',
  payment_gateway_subheading_description: '在您的网站上、通过每件产品的付款页面，或用账单。',
  vantorix_pay_supports_coins_section_heading: '由顾客选择币种',
  vantorix_pay_supports_coins_section_subheading: '您收到 USDT，或您定价所用的币。',
  integration: '接入您的商店',
  integration_description: '选择适合您销售方式的方案。',
  common_questions: '常见问题',
  merchant_watch_video: '观看操作演示',
  merchant_gain_live: '亲眼看到钱到账',
  merchant_gain_live_description: '您的收款列表实时更新：顾客还在面前，您就知道已经收到付款。',
  merchant_gain_product: '没有网站也能卖',
  merchant_gain_product_description: '每件产品都有自己的页面。发送它的链接，或打印它的二维码。',
  merchant_gain_money: '用您自己的货币定价',
  merchant_gain_money_description: '在您的网站上，顾客付款时，您的货币价格会换算成相应数量的币。',
  merchant_gain_invoice: '发送账单',
  merchant_gain_invoice_description: '适用于有 Vantorix 账户的顾客：只需其用户名或邮箱。',
  merchant_integration_api: '连接您的网站',
  merchant_integration_plugin: '添加付款按钮',
  pg_faq_1_question: 'Vantorix Pay 是什么？',
  pg_faq_2_question: '谁可以收款？',
  pg_faq_3_question: '我的顾客需要什么？',
  pg_faq_3_answer:
    '一个 Vantorix 账户；金额较大时，还需要完成身份认证。顾客可以用已有的币付款，在付款时买币，或从其他钱包转入。',
  pg_faq_4_question: '我什么时候能拿到钱？',
  pg_faq_4_answer: '付款一完成，币就在您的 Vantorix 钱包里。',
};
