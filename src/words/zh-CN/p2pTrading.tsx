/*
 * Holds the Chinese wording used around a trade: identity checks, opening, quick trade, trade
 * lists, chat, publishing an offer and payment details. No other table is spread in, so each entry
 * is written out here. The functions only put their arguments in place; they do no rounding,
 * choose no plural and have no fallback, so an empty argument leaves a hole in the sentence. Many
 * entries come in pairs for buyer and seller or for coin and money, and the caller has to pick the
 * one that fits the reader's side.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ButtonName, VText } from '@/ui/markup';
import { openTradingPolicy } from '@/ui/markup/addresses';
import type { p2pTrading as english } from '../en/p2pTrading';

/**
 * Values arguments end up in template literals and must be plain text; Nodes arguments end up in
 * markup and may be elements. Changing an entry from string to markup therefore changes what its
 * callers receive.
 */
export const p2pTrading: Translated<typeof english> = {
  // Before a trade opens
  account_phone_is_required: '请验证手机号，再开始这笔交易。',
  account_verification_is_required_to_buy: '请完成身份认证，再开始这笔交易。',
  trade_require_kyc_message: '请完成身份认证，再开始这笔交易。',
  buyer_sending_bank_name_label: '您用哪家银行付款？',
  buyer_sending_bank_name_confirming_label: '我的银行与卖家的不同。我明白款项可能要到下一个工作日才到账。',
  other_bank: '其他银行',
  choose_transfer_bank: '选择您的银行',
  choose_transfer_bank_description: '我们会显示与您的银行最匹配的卖家账户，让款项更快到账。',
  deposit_from_bank_name: '付款银行',
  // The code is bold because the reader is asked to pass it on to support, so hand over the exact
  // code and not a friendly message.
  trade_created_error: ({ errorCode }: Nodes<'errorCode'>) => (
    <VText>
      为您寻找交易对方时出错了。如果反复出现，请把此编号告诉客服：<VText bold>{errorCode}</VText>。
    </VText>
  ),

  trade_change_amount: '修改金额',
  // Reader buys, so username is the seller; the next entry is for the opposite side.
  trade_buying_from: ({ username }: Values<'username'>) => `向 ${username} 买`,
  trade_selling_to: ({ username }: Values<'username'>) => `卖给 ${username}`,
  trade_how_it_goes: '接下来的步骤',
  trade_ready_to_open: '可以开始交易了',
  trade_open: '开始交易',
  // For a buyer: the seller's coins are locked at the start, and payment comes only when the trade
  // page asks for it.
  trade_coin_locked_for_you: ({ coin }: Values<'coin'>) =>
    `交易开始时，我们会为您锁定卖家的 ${coin}。交易页面提示付款后，您再付款。`,
  // For a seller: explains both ways a payment can be confirmed, by the seller or, in a dispute,
  // by support.
  trade_your_coin_locked: ({ coin }: Values<'coin'>) =>
    `买家付款之前，我们会锁定您的 ${coin}。只有付款得到确认后，买家才会收到：由您确认，如有申诉，则由我们的客服确认。`,
  trade_pay_from_own_account: '请用您本人名下的账户付款，转账附言中不要提到币或加密货币。',
  trade_do_not_explain_again: '我知道了，不再显示。',
  // money must already include its currency, since the text adds none: "1,000 CNY", not "1,000".
  trade_wallet_pays_now: ({ money }: Values<'money'>) => `您一开始交易，${money} 就会从您的钱包扣除。`,
  trade_wallet_gets_coin: ({ coin }: Values<'coin'>) => `您会立即收到 ${coin}，不用再付其他款项。`,
  // Used when the buyer's wallet is short. The coins are not locked during the wait, which is why
  // this differs from trade_coin_locked_for_you.
  trade_wallet_can_wait: ({ minutes }: Values<'minutes'>) =>
    `如果您的钱包余额不足，交易最多等待 ${minutes} 分钟，直到您的钱到位。在此之前，币不会为您锁定。`,
  // Here coin is a name without a quantity, as in "您的 USDT"; the quantity belongs in
  // trade_wallet_sell.
  trade_wallet_coin_goes: ({ coin }: Values<'coin'>) => `您的 ${coin} 会自动转给买家，不用您操作。`,
  trade_wallet_gets_money: ({ money }: Values<'money'>) => `${money} 会从买家的钱包转入您的钱包。`,
  // The seller's counterpart of trade_wallet_can_wait: same waiting time, but it stresses that the
  // coins stay the seller's until the money is there.
  trade_wallet_buyer_can_wait: ({ minutes, coin }: Values<'minutes' | 'coin'>) =>
    `如果买家的钱包余额不足，交易最多等待 ${minutes} 分钟，直到钱到位。在此之前，${coin} 仍归您所有。`,
  // A button label, so money has to be the full amount to be charged, with its currency.
  trade_wallet_pay: ({ money }: Values<'money'>) => `立即支付 ${money}`,
  // coins is quantity and name together, for example "0.5 ETH", unlike the coin argument of the
  // entries above.
  trade_wallet_sell: ({ coins }: Values<'coins'>) => `卖出 ${coins}`,
  trade_card_to_pay_with: '您用哪种礼品卡付款？',
  trade_card_to_get: '您想要哪种礼品卡？',
  // The gift card form of trade_coin_locked_for_you: the buyer sends a card code instead of making
  // a transfer, again only once the page asks.
  trade_card_coin_locked_for_you: ({ coin }: Values<'coin'>) =>
    `交易开始时，我们会为您锁定卖家的 ${coin}。交易页面提示后，您再发送卡密。`,
  trade_card_send_code_there: '请在交易页面上发送礼品卡的卡密。我们的客服也能在那里看到，方便帮助您。',
  // The time covers both sending the code and confirming it, so minutes must be the limit for the
  // two steps together.
  trade_card_time: ({ coin, minutes }: Values<'coin' | 'minutes'>) =>
    `您有 ${minutes} 分钟发送卡密并确认。超时后，${coin} 会退回卖家。`,
  // Redeeming comes before release because the release can't be undone; a card with less than its
  // full value would otherwise be found too late.
  trade_card_redeem_first: ({ coin }: Values<'coin'>) =>
    `请先兑换礼品卡，拿到全部面值后，再把 ${coin} 转给买家。转出后无法收回。`,
  trade_open_accepts_terms: '开始交易，即表示您同意这些条款。',
  trade_terms_of: ({ username }: Values<'username'>) => `${username} 的交易条款`,
  trade_your_bank: '您的银行',
  trade_choose_bank: '选择银行',
  trade_service_to_pay_with: '您用哪一个付款？',
  trade_known_accounts: '您保存的账户：',
  trade_where_you_are_paid: '您想用哪个账户收款？',
  // Names the two parties that can see the account, so it must stay in step with who is really
  // shown it.
  trade_where_you_are_paid_description: ({ username }: Values<'username'>) => `只有 ${username} 和我们的客服能看到。`,
  offer_publish_needs_phone: '请验证手机号，再发布广告。',
  offer_publish_needs_documents: '广告发布前，请先完成身份认证。您填写的内容都会保留。',
  trade_search: '名称、金额或交易编号',
  trade_verify_phone: '您的手机号',
  trade_opening: '正在开始交易',
  trade_opening_description: '需要几秒钟。请先不要付款。',
  trade_none_prepared: '还没有可以开始的交易。请先选择一条报价。',
  trade_choose_offer: '查看报价',

  // Trading across countries
  document_type: '证件',
  note: '备注',
  submit_cross_country_trade_request_success: '我们已收到您的申请。结果会显示在这里。',
  document_photo: '证件照片',
  document_photo_required: '请添加证件照片。',
  passport: '护照',
  driving_license: '驾驶证',
  national_id: '身份证',
  // The country is joined without spaces, which suits a name in Chinese: "在越南交易".
  cross_country_request_title: ({ country }: Values<'country'>) => `在${country}交易`,
  // Separates two cases: the country that issued the document needs no request, another one does.
  // The same country is named twice and must be the one being asked for.
  cross_country_request_description: ({ country }: Values<'country'>) =>
    `您可以在签发您证件的国家发布买币广告。如果也想在${country}发布，请向我们提交一份证件。审核后，结果会显示在这里。`,
  // Replaces the request form when the country is already open to the reader; another country is
  // requested after switching to its market.
  cross_country_already_allowed: ({ country }: Values<'country'>) =>
    `您已经可以在${country}交易。要申请其他国家，请先切换到该国市场。`,
  cross_country_request_send: '提交申请',
  cross_country_request_pending: '审核中',
  cross_country_request_pending_text: '我们正在审核您的证件。您可以离开此页面，有结果会通知您。',
  cross_country_request_approved: '已通过',
  cross_country_request_approved_text: ({ country }: Values<'country'>) => `您现在可以在${country}交易。`,
  cross_country_request_rejected: '未通过',
  cross_country_request_rejected_text: '我们无法接受这份证件。您可以提交另一份。',
  cross_country_request_again: '提交另一份证件',
  cross_country_request_sent_at: '提交时间',
  cross_country_request_none: ({ country }: Values<'country'>) => `您还没有申请在${country}交易。`,
  cross_country_request_ask: '立即申请',
  cross_country_request_not_loaded: '您的申请加载失败。',

  // Best offers for an amount
  noOffers: '暂时没有报价。发布自己的广告，让别人来找您。',
  // amount and currency arrive separately and are joined with a space, so amount must not carry a
  // currency as well.
  noOffersWithAmountAndCurrency: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `暂时没有 ${amount} ${currency} 的报价。换个金额试试，或发布自己的广告。`,
  no_ads_text: '这里还没有广告',
  create_advertisement: '发布广告',
  menu_fiat_wallet: ({ currency }: Values<'currency'>) => `${currency} 钱包`,
  secure: '即时',
  upgrade_kyc_guide_message: '请完成身份认证，再进行买卖。',
  price_impact: '价格影响',
  price_impact_warning: '价格影响较大',
  price_impact_explanation: '大额订单会影响价格。这里显示您的价格比市场价差多少。',
  // No percent sign is added, so the argument must bring its own: "3.5%" gives "比市场价高 3.5%". For a
  // buyer a worse price is a higher one.
  price_impact_buy_coin_warning: ({ formattedPriceImpactPercentage }: Values<'formattedPriceImpactPercentage'>) =>
    `您要付的价格比市场价高 ${formattedPriceImpactPercentage}。`,
  // For a seller a worse price is a lower one, so pass the size of the difference without a minus
  // sign; 低 already gives the direction.
  price_impact_sell_coin_warning: ({ formattedPriceImpactPercentage }: Values<'formattedPriceImpactPercentage'>) =>
    `您得到的价格比市场价低 ${formattedPriceImpactPercentage}。`,
  agree_to_buy_with_worse_price: '我同意按此价格买入',
  agree_to_sell_with_worse_price: '我同意按此价格卖出',
  // amount must name the coin too, for example "0.5 ETH", as the sentence has no other place for
  // it.
  quick_nobody_sells: ({ amount }: Values<'amount'>) => `目前没有其他用户出售 ${amount}。`,
  quick_no_offers: ({ amount }: Values<'amount'>) => `目前没有人接受 ${amount}。换个金额或支付方式试试。`,
  // For an amount below what the offers take: with amount "100 CNY" and near "500 CNY" the reader
  // is told to try 500 CNY or more.
  quick_try_more: ({ amount, near }: Values<'amount' | 'near'>) => `目前没有人接受 ${amount}。请试试 ${near} 或更多。`,
  // The opposite case, an amount that is too large, so near should be the highest amount that
  // still finds an offer.
  quick_try_less: ({ amount, near }: Values<'amount' | 'near'>) => `目前没有人接受 ${amount}。请试试 ${near} 或更少。`,
  // Says that the order was submitted, not that it was filled, so it can be shown before the swap
  // completes.
  amm_swap_quick_buy_order_created_successfully: ({ coinCurrency }: Values<'coinCurrency'>) =>
    `您买入 ${coinCurrency} 的订单已提交。`,
  amm_swap_quick_sell_order_created_successfully: ({ coinCurrency }: Values<'coinCurrency'>) =>
    `您卖出 ${coinCurrency} 的订单已提交。`,
  // The request exists but the money is still awaited, hence the reminder to make the transfer.
  fiat_deposit_created_successfully: ({ currency }: Values<'currency'>) =>
    `我们正在等您充值 ${currency}。请转出款项来完成充值。`,

  // Quick trade: the last question
  you_buy_coin: ({ formattedCoinAmount, formattedFiatAmount }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `您用 ${formattedFiatAmount} 买入约 ${formattedCoinAmount}。`,
  offer_buy_coin: ({ coin }: Values<'coin'>) => `买入 ${coin}`,
  offer_sell_coin: ({ coin }: Values<'coin'>) => `卖出 ${coin}`,
  // When selling, the coin amount is exact and the money is approximate (约). you_buy_coin has it
  // the other way round, with an exact payment and an approximate coin amount.
  you_sell_coin: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `您卖出 ${formattedCoinAmount}，约得 ${formattedFiatAmount}。`,
  quick_pool_fee: '手续费，已包含',
  quick_pool_explanation: '您是与 Vantorix 交易，不是与其他用户。订单一成交，您的钱包就会付款和收款。',
  quick_see_offer: '查看完整报价',
  // coinAmount and coinCurrency are joined here, while totalAmountFormatted already carries its
  // currency: "用 700 CNY 向 An 买入 100 USDT？".
  quick_buy_confirmation: ({
    coinCurrency,
    user,
    coinAmount,
    totalAmountFormatted,
  }: Values<'coinCurrency' | 'user' | 'coinAmount' | 'totalAmountFormatted' | 'offerCurrency'>) =>
    `用 ${totalAmountFormatted} 向 ${user} 买入 ${coinAmount} ${coinCurrency}？`,
  // Same arguments as the buying question, but user is now the buyer and the total is what the
  // reader gets.
  quick_sell_confirmation: ({
    coinCurrency,
    user,
    coinAmount,
    totalAmountFormatted,
  }: Values<'coinCurrency' | 'user' | 'coinAmount' | 'totalAmountFormatted' | 'offerCurrency'>) =>
    `以 ${totalAmountFormatted} 把 ${coinAmount} ${coinCurrency} 卖给 ${user}？`,
  // The two amounts may differ: fiatAmountFormatted leaves the bank account and
  // fiatTokenAmountFormatted reaches the wallet. With 1,000 sent and 990 received, both have to be
  // shown before the reader agrees.
  quick_deposit_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'user'>) =>
    `向 ${user} 转账 ${fiatAmountFormatted}，您的钱包收到 ${fiatTokenAmountFormatted}？`,
  // The reverse of the deposit: the token amount leaves the wallet and the fiat amount arrives at
  // the bank.
  quick_withdraw_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'user'>) =>
    `从您的钱包向 ${user} 转出 ${fiatTokenAmountFormatted}，您的银行账户收到 ${fiatAmountFormatted}？`,
  // For a payout that doesn't go to a bank account; method takes the place of the words 银行账户 in
  // the entry above.
  quick_withdraw_by_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    method,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'method' | 'user'>) =>
    `从您的钱包向 ${user} 转出 ${fiatTokenAmountFormatted}，通过 ${method} 收到 ${fiatAmountFormatted}？`,
  // 约 stands before the coins because the payment is the fixed side when buying.
  amm_swap_quick_buy_confirmation: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `用 ${formattedFiatAmount} 买入约 ${formattedCoinAmount}？`,
  // 约 stands before the money because the coins are the fixed side when selling.
  amm_swap_quick_sell_confirmation: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `卖出 ${formattedCoinAmount}，约得 ${formattedFiatAmount}？`,
  // openTradingPolicy is passed as a reference, not called, so the policy opens on a press and not
  // while the label is drawn. Only the inner VText reacts; the {' '} keeps a space before it.
  agree_terms_checkbox_title: () => (
    <VText type="l2">
      我已阅读并同意{' '}
      <VText color="primaryA" onPress={openTradingPolicy}>
        P2P 服务条款
      </VText>
    </VText>
  ),
  insufficient_balance: '余额不足',
  // coin is the balance that is too small, which need not be the coin being traded.
  dont_have_enough_balance: ({ coin }: Values<'coin'>) => `您的 ${coin} 可用余额不足`,
  // totalAmount is the money to top up, with its currency, and coin is what can be bought
  // afterwards; the two usually differ in unit.
  explain_deposit_not_enough_blance: ({ coin, totalAmount }: Values<'coin' | 'totalAmount'>) =>
    `请充值 ${totalAmount}。钱包余额足够后，您就可以买入 ${coin}。`,
  deposit_coin_title: ({ coin }: Values<'coin'>) => `充值 ${coin}`,
  kyc_required_notice: '请完成身份认证，再开始这笔交易。',

  // My trades
  dashboard_escrow_active_trades: '进行中的交易',
  dashboard_escrow_disputed_trades: '申诉中的交易',
  dashboard_escrow_closed_trades: '已取消的交易',
  dashboard_escrow_completed_trades: '已完成的交易',
  reference: '交易编号',
  tradesNotFound: '这里还没有交易',
  download_csv_button: '把列表发到我的邮箱',
  download_trade_history_notice: '我们正在准备列表。几分钟后会发到您的邮箱。',
  download_trade_history_error: '列表准备失败。请稍后重试。',
  time_remaining: '剩余时间',
  // One form serves every number because Chinese nouns don't change in the plural: 1 and 5 both
  // take 条. Zero would read as "0 条", so hide the entry when nothing is new.
  trade_unread_messages: ({ count }: Values<'count'>) => `新消息：${count} 条`,
  banker_open_trades: ({ count }: Values<'count'>) => `作为代理进行中的交易：${count} 笔`,
  banker_commission_now: '您的佣金',
  banker_commission_next: '交易增多后的佣金',
  value: '金额',
  tradeValue: '价值',
  time: '时间',
  tradePrefixBuyer: '（您买入）',
  tradePrefixSeller: '（您卖出）',

  // Followed trades
  follow: '关注',
  unfollow: '取消关注',
  followed_trades: '交易',
  // Shown for an empty list. The button is given by its key, follow, so the hint doesn't repeat
  // that label's text.
  followed_none: () => (
    <VText>
      在已完成的交易上选择“
      <ButtonName of="follow" />
      ”，这里就会显示它今天值多少。
    </VText>
  ),
  followed_swaps: '兑换',
  // value is the worth at the time of the trade, to be compared with followed_worth_now.
  followed_bought: ({ value }: Values<'value'>) => `已买入：${value}`,
  followed_sold: ({ value }: Values<'value'>) => `已卖出：${value}`,
  followed_worth_now: '现在价值',
  followed_buys_now: '这笔钱现在能买',
  trade_back_now: '现在反向交易',
  follow_trade_success: '您已关注这笔交易。',
  follow_trade_not_success: '关注失败。请重试。',
  unfollow_trade_success: '您已取消关注这笔交易。',
  unfollow_trade_not_success: '操作未成功，您仍在关注这笔交易。请重试。',

  // Where the money of a trade goes
  trade_where_to_pay: '付款到这里',
  trade_where_you_paid: '您付款到这里',
  trade_where_you_get_paid: '您在这里收款',
  // Reads from the other side than trade_where_you_get_paid: the partner, not the reader, receives
  // the money here.
  trade_where_partner_gets_paid: ({ partner }: Values<'partner'>) => `${partner} 在这里收款`,
  trade_deposit_needs_details: '请多提供一些转账信息，方便我们查找',
  trade_faster_next_time: '让下一笔交易更快',

  // Chat
  chat_with: '聊天：',
  quick_our_offer: 'Vantorix 的报价',
  chat_system: '系统',
  chat_auto_reply: '（自动回复）',
  trade_status: '交易',
  opening: '进行中',
  trade_dispute: '申诉中',
  unknown: '未知',
  view_file: '打开文件',
  live_chat_enable_placeholder: '写消息',
  live_chat_disable_placeholder: '此聊天已关闭',
  // length is what was typed and most is the limit, and the text prints them in reverse order:
  // length 1200 and most 1000 give "最多 1000 个字符，您写了 1200 个".
  chat_too_long: ({ length, most }: Values<'length' | 'most'>) =>
    `一条消息最多 ${most} 个字符，您写了 ${length} 个。请缩短，或分成两条发送。`,
  chat_support_team: '客服',
  chat_message_unreadable: '无法显示这条消息。',
  chat_unreadable: '暂时无法显示此聊天。交易不受影响。',
  chat_empty: '还没有消息',
  chat_new_messages: '新消息',
  chat_earlier_messages: '更早的消息',
  today: '今天',
  yesterday: '昨天',
  chat_sending: '发送中…',
  chat_not_sent: '未发送',
  chat_send_again: '重新发送',
  chat_picture: '聊天中的图片',
  chat_open_picture: '查看完整图片',
  chat_add_picture: '添加图片',
  chat_another_picture: '选择其他图片',
  chat_contact_warning: '这是电话号码、邮箱地址或其他聊天应用吗？只有在这里达成的约定，我们才能提供帮助。',
  chat_no_contact: '不是，是其他内容',

  // Paying for an offer
  deposit_at_partner: '通过我们的支付合作方在线付款',
  fiat_deposit_select_method: '您想怎样付款？',
  fiat_deposit_sum: ({ amount }: Values<'amount'>) => `您充值 ${amount}。`,
  no_deposit_methods_available: '暂时无法充值此金额。换个金额试试，或稍后再来。',
  no_deposit_methods_available_or_pick_awaiting_fiat_withdrawal: '或付款给正在提现、金额与此相同或更少的用户',
  // A markup version of no_deposit_methods_available that suggests publishing an offer instead of
  // trying another amount.
  no_deposit_methods_available_suggest_p2p_fiat: () => (
    <VText>
      暂时无法充值此金额。请点击“
      <ButtonName of="escrow_create_offer" />
      ”，让别人来找您。
    </VText>
  ),
  no_deposit_methods_available_suggest_p2p_fiat_or_pick_awaiting_fiat_withdrawal:
    '或付款给正在提现、金额与此相同或更少的用户',
  or_pick_awaiting_fiat_withdrawal_to_get_bonus: '或付款给正在提现的用户。部分付款会给您带来奖励。',
  link_an_account: '绑定银行账户',
  // bankName is the bank of the user who is withdrawing; the reader's top-up is made by paying
  // that user.
  deposit_pay_withdrawal: ({ amount, bankName }: Values<'amount' | 'bankName'>) => `转账 ${amount} 到 ${bankName}`,
  deposit_withdrawal_bonus: ({ amount }: Values<'amount'>) => `您会得到 ${amount} 奖励`,
  deposit_no_withdrawals: '目前没有人提现此金额或更少的金额。',
  deposit_linked_accounts: '您绑定的账户',
  // banks is one ready-made list, so the caller joins the names with a separator that suits
  // Chinese, such as 、.
  deposit_linkable_banks: ({ banks }: Values<'banks'>) => `您可以绑定这些银行的账户：${banks}。`,

  // Publishing an offer
  offer_offer_created_successfully: '您的广告已发布。',
  offer_offer_created_successfully_and_adjusted: '您的广告已发布。我们按您当前的限额调低了数量。',
  offer_offer_created_successfully_and_disabled_due_to_aml: '您的广告已保存，但因您已达到当前等级的限额而关闭。',
  offer_offer_updated_successfully: '您的广告已保存。',
  offer_offer_updated_successfully_and_adjusted: '您的广告已保存。我们按您当前的限额调低了数量。',
  offer_offer_updated_successfully_and_disabled_due_to_aml: '您的广告已保存，但因您已达到当前等级的限额而关闭。',
  offer_title_sell: ({ coin }: Values<'coin'>) => `卖出 ${coin} 的广告`,
  offer_title_buy: ({ coin }: Values<'coin'>) => `买入 ${coin} 的广告`,
  offer_total_amount_sell: '您要卖多少',
  offer_total_amount_buy: '您要买多少',
  offer_fee: '手续费',
  // Worked out for the whole quantity of the offer at the current price, so it has to be
  // recalculated when either changes.
  offer_sells_for: ({ amount }: Values<'amount'>) => `按您当前的价格，全部卖出后您得到 ${amount}。`,
  offer_buys_for: ({ amount }: Values<'amount'>) => `按您当前的价格，全部买入后您付出 ${amount}。`,
  offer_maximum_amount: ({ COIN }: Values<'COIN'>) => `单笔最大交易量（${COIN}）`,
  offer_largest_below_smallest: '最大值小于最小值。请修改其中一个。',
  offer_total_below_smallest: '这个数量小于您的单笔最小交易量。请输入更大的数量，或调低最小值。',
  // In this group sell and buy describe the offer, while taker and maker say whose price is shown.
  // The taker of a selling offer is a buyer, so the verb is 付 (pays).
  offer_sell_taker_btc_price: ({ coin }: Values<'coin'>) => `买家每 ${coin} 付`,
  // The taker of a buying offer is a seller, so the verb turns to 得 (gets).
  offer_buy_taker_btc_price: ({ coin }: Values<'coin'>) => `卖家每 ${coin} 得`,
  // The maker's own price. It can differ from the taker's because a fee is added for the buyer or
  // taken off for the seller, as offer_unit_price_explain says.
  offer_sell_maker_btc_price: ({ coin }: Values<'coin'>) => `您每 ${coin} 得`,
  offer_buy_maker_btc_price: ({ coin }: Values<'coin'>) => `您每 ${coin} 付`,
  offer_dollar_rate: '您的美元汇率（每 1 美元）',
  // The coin's dollar value is multiplied by the rate the reader enters: at a value of 2 dollars
  // and a rate of 7, the price would be 14. That is why the price moves even if the rate stays
  // put.
  offer_dollar_rate_help: ({ coin, rate }: Values<'coin' | 'rate'>) =>
    `1 ${coin} 现在值 ${rate} 美元。您的价格会随之变动。`,
  offer_margin: '市场价的百分比',
  offer_market_price: ({ price }: Values<'price'>) => `市场价：${price}`,
  offer_seen_by_buyers: '买家看到的样子',
  offer_seen_by_sellers: '卖家看到的样子',
  offer_fee_included: '含手续费',
  offer_best_now: '当前最优报价',
  offers_by_side: '方向',
  offers_by_state: '状态',
  offer_column_offer: '广告',
  offer_column_price: '您的价格',
  offer_column_limits: '每笔交易',
  offer_column_payment: '支付方式',
  offer_column_seen: '对他人显示',
  // The order of the numbers is swapped against the arguments: place 3 and count 20 give "在 20
  // 条报价中排第 3". place therefore counts from 1.
  offer_place: ({ place, count }: Values<'place' | 'count'>) => `价格在 ${count} 条报价中排第 ${place}`,
  offer_place_far: '很多报价的价格更优',
  // The offer exists but stays hidden until the consent at this bank is renewed, so bank must be
  // the bank concerned.
  offer_lacks_consent: ({ bank }: Values<'bank'>) => `您在 ${bank} 续期授权之前，没有人能看到此广告`,
  // The % is part of the text, so percent is a bare number such as 900; this differs from the
  // price impact entries, which expect the sign. A slipped digit, 70 for 7, is 900% above market.
  offer_price_far_above: ({ percent }: Values<'percent'>) => `这比市场价高 ${percent}%。是不是多输了一位数？`,
  // Also takes a positive number without a sign: 0.7 entered for 7 is 90% below market.
  offer_price_far_below: ({ percent }: Values<'percent'>) => `这比市场价低 ${percent}%。是不是少输了一位数？`,
  offer_look_again: '上面有几项需要再检查一下。',
  offer_publishing: '正在发布您的广告',
  offer_publishing_description: '需要几秒钟。',
  offer_none_prepared: '还没有可以发布的广告。请先创建一条。',
  offer_step_1_description: '币种和支付方式',
  offer_step_2_description: '价格和数量',
  offer_step_3_description: '交易条款',
  offer_unit_price: '单价',
  offer_enter_your_price: '您的价格',
  offer_order_limit: '单笔最小和最大交易量',
  offer_currency: '价格的货币',
  offer_unit_price_explain:
    '您买卖一个币付出或得到的价格。如有手续费，买家在此价格上另付，卖家则从中扣除，所以其他人看到的价格可能略有不同。',
  offer_payment_time_explain: '买家要在这段时间内付款并确认已付款。如果超时，交易会取消，币会退回卖家。',
  offer_payment_account: '您的收款账户',
  offer_choose_banks: '选择银行',
  offer_bank_missing: '请至少选择一家银行。',
  offer_choose_gift_cards: '选择礼品卡',
  offer_gift_card_missing: '请至少选择一种礼品卡。',
  offer_choose_services: '选择支付服务',
  offer_service_missing: '请至少选择一种支付服务。',
  offer_payment_account_missing: '请选择收款账户，或添加新账户。',
  offer_payment_account_forget: '从列表中移除此账户？您的广告会继续使用它。',
  offer_payment_account_new: '新账户',
  offer_tags: '标签',
  offer_auto_reply: '自动消息',
  offer_auto_reply_explain: '交易一开始，对方就会收到。',
  // Buying in the key is seen from the other side: the reader is short of coins, so this is a
  // message for someone who sells them.
  offer_validate_maximum_quantity_when_buying_coin: ({ coin }: Values<'coin'>) =>
    `您没有这么多可用的 ${coin}。请调低数量，或充值更多。`,
  // Likewise, the reader here buys with money from the wallet. maxQuantity counts coins and not
  // money: with 700 in the wallet and a price of 7 it is 100.
  offer_validate_maximum_quantity_when_selling_coin: ({
    coin,
    fiat,
    maxQuantity,
  }: Values<'coin' | 'fiat' | 'maxQuantity'>) =>
    `您的 ${fiat} 钱包够买 ${maxQuantity} ${coin}。请调低数量，或充值更多 ${fiat}。`,
  // The text adds no unit, so min and max must bring their own % sign. min is printed first
  // although max comes first in the parameter.
  offer_validate_margin_limit: ({ max, min }: Values<'max' | 'min'>) => `请选择市场价 ${min} 至 ${max} 之间的价格。`,
  preview: '预览',
  offer_form_preview_text: '看看其他人眼中的广告。',
  offer_price_type_fixed: '固定价格',
  offer_price_type_dynamic: '随市场浮动',
  offer_max_coin_price: '您愿付的最高价',
  offer_min_coin_price: '您接受的最低价',
  offer_reference_exchange: '市场价来源',
  // COIN stands in brackets as the unit of the input field, so the number typed there is in coins
  // and not in money.
  offer_minimum_amount: ({ COIN }: Values<'COIN'>) => `单笔最小交易量（${COIN}）`,
  offers_explain_min_amount: ({ COIN, amount }: Values<'COIN' | 'amount'>) => `至少 ${amount} ${COIN}`,
  payment_time_limit: '付款时限',
  // exchange is used twice, so it should be something that can be drawn in two places. The rate
  // stands out in bold primary colour, and the note that the price follows it is dimmed.
  offer_maker_btc_price_explanation: ({ coin, exchange, rate }: Nodes<'coin' | 'exchange' | 'rate'>) => (
    <VText>
      这是按 {exchange} 当前汇率计算的 {coin} 价格（汇率：
      <VText bold color="primary">
        {rate}
      </VText>
      ）。<VText color="base-light">{exchange} 的汇率一变，价格也随之变动。</VText>
    </VText>
  ),
  offers_explain_terms: '告诉对方您看重什么，例如您接受哪些银行。',
  terms_of_trade_invalid: '请填写您对此支付方式的交易条款。',
  allow_user_level_from: '对方的最低等级',
  not_set: '任何等级',
  advertisements: '广告',
  market_buy_price: '市场买币价',
  market_sell_price: '市场卖币价',
  accept_bad_buy_price: '我同意以高于市场价的价格买入',
  accept_bad_sell_price: '我同意以低于市场价的价格卖出',

  // Payment details
  buy_more_than_missing: '您也可以多买一些。剩余部分会留在您的钱包里。',
  trade_payment_details: '收款信息',
  vantorix_wallet: 'Vantorix 钱包',
  bank_name: '银行',
  bank_account_number: '账号',
  bank_account_name: '户名',
  payment_method: '支付方式',
  ifsc_code: 'IFSC 代码',
  document_id_number: '证件号码',
  phone_number: '手机号',
  account_holder_looking: '正在向银行查询户名…',
  account_holder_unknown: '未能查到此账户的户名。请先核对账号，再自行输入户名。',
  linked_account: '已绑定的银行账户',
  linked_accounts_none: '您目前没有可用的已绑定银行账户。',
  // The example should match the phone format of the reader's own country, which is why it is an
  // argument while the e-mail example below is fixed.
  account_check_phone: ({ example }: Values<'example'>) => `请输入完整的手机号，例如 ${example}。`,
  account_check_email: '请输入邮箱地址，例如 linh@example.com。',
  trade_check_account_number: '这看起来不对。请从您的银行应用中复制。',
  invalid_bank_account_number: '此账号看起来不对。请检查后重试。',
  add_new: '新增',
  p2p_banking_notice_info: '选择一个已绑定的银行账户，银行通知到账后，我们就替您把币转给买家。',
  alipay_email: '支付宝账号',
  alipay_qr_url: '支付宝二维码',
  wechat_qr_url: '微信二维码',
  offer_alipay_email: '支付宝账号',
  offer_alipay_email_explain: '您支付宝账号的邮箱或手机号',
  offer_alipay_qr_url: '支付宝二维码',
  offer_alipay_qr_url_explain: '供他人扫码向您付款的图片',
  offer_wechat_qr_url: '微信二维码',
  offer_wechat_qr_url_explain: '供他人扫码向您付款的图片',
};
