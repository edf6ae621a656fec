/*
 * Supplies the Simplified Chinese wording for buying and selling coins: card purchases, quick
 * orders, the express trade and recurring buys. An entry is a plain string when nothing varies, a
 * function returning a template string when values go into it, or a function returning JSX when
 * part of the sentence needs bold type, colour or a link. Arguments typed with Values end up
 * inside strings, while those typed with Nodes become children of VText. The table is typed
 * against the English one, which is imported as a type and so isn't loaded at run time.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { cardPartner } from '@/ui/markup/addresses';
import type { buy as english } from '../en/buy';

/**
 * JSX drops the whitespace around a source line break, so the gap before the first link and the
 * line break inside that sentence are written as explicit string expressions. The non-breaking
 * space keeps the link and 付款 together. The partner's address is worked out when an entry is
 * called, not when the table is built.
 */
export const buy: Translated<typeof english> = {
  // Buying with a card
  simplex_confirm_payment_redirect_simplex_body: () => (
    <VText>
      确认后，您将前往{' '}
      <ExternalLink href={cardPartner()} variant="simplex">
        Simplex.com
      </ExternalLink>
      &nbsp;付款。{'\n'}银行卡付款由 <VText color="simplex">Simplex</VText> 提供，这是第三方拥有的独立平台。
    </VText>
  ),
  // 查看 ends its source line and the link starts the next one, so the two are shown with no space
  // between them.
  you_will_receive_detail_simplex_email: () => (
    <VText>
      如果您已付款，<VText color="simplex">Simplex</VText> 会把详情发到您的邮箱。查看
      <ExternalLink href={cardPartner('payment-status')} variant="simplex">
        您的付款状态
      </ExternalLink>
    </VText>
  ),
  you_can_contact_simplex: () => (
    <VText>
      有疑问？请联系{' '}
      <ExternalLink href={cardPartner('support')} variant="simplex">
        Simplex 客服
      </ExternalLink>
    </VText>
  ),

  // Quick buying and selling
  buy_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `买入 ${coin_currency}`,
  sell_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `卖出 ${coin_currency}`,
  // Both amounts must arrive with their units, since the sentence adds none: '500 ZAR' and '0.01
  // BTC' read 充值 500 ZAR，完成买入 0.01 BTC 的订单.
  qbs_deposit_to_complete_buy_order: ({ coin_amount, fiat_amount }: Nodes<'coin_amount' | 'fiat_amount'>) => (
    <VText>
      充值 <VText bold>{fiat_amount}</VText>，完成买入 <VText bold>{coin_amount}</VText> 的订单
    </VText>
  ),
  // Takes just the expected proceeds. The quantity of coins still missing isn't named, and 约 marks
  // the proceeds as an estimate at the current price.
  qbs_deposit_to_complete_sell_order: ({ fiat_amount }: Nodes<'fiat_amount'>) => (
    <VText>
      请充入不足的币，然后回到这里卖出。按现价，您约得 <VText bold>{fiat_amount}</VText>。
    </VText>
  ),
  qbs_phone_number_otp_verification: ({ userPhoneNumber }: Nodes<'userPhoneNumber'>) => (
    <VText>
      验证码已发送到您的手机号：<VText bold>{userPhoneNumber}</VText>。请在下方输入，验证您的号码。
    </VText>
  ),
  // The bold part covers the currency and 不足 together, so 'USDT' stands out as "USDT 不足".
  qbs_vantorix_wallet_not_enough: ({ currency }: Nodes<'currency'>) => (
    <VText>
      您的 Vantorix 钱包里 <VText bold>{currency} 不足</VText>。
    </VText>
  ),
  // Argument names are camel case here but snake case in the quick-order entries above. They are
  // read by name, so a caller must use the spelling of the entry it calls.
  you_have_deposited_to_buy_coin: ({
    coinCurrency,
    formattedFiatAmount,
  }: Nodes<'coinCurrency' | 'formattedFiatAmount'>) => (
    <VText>
      您已充值 {formattedFiatAmount}，用来买入 {coinCurrency}。
    </VText>
  ),
  // The source is shown before the destination. Both are read by name, so their order in the
  // argument doesn't matter.
  transfer_to_complete_purchase: ({ destination, source }: Nodes<'destination' | 'source'>) => (
    <VText>
      请把钱从 <VText bold>{source}</VText> 转到 <VText bold>{destination}</VText>，完成购买。
    </VText>
  ),
  transaction_only_accept_coin_currency: ({ coin }: Nodes<'coin'>) => (
    <VText>
      这笔交易只能转 <VText bold>{coin}</VText>。
    </VText>
  ),
  recurring_buy_payment_info: ({ sourceCoin }: Values<'sourceCoin'>) =>
    `每次买入都从您的 ${sourceCoin} 钱包付款。余额不足时不会买入，定投会暂停。`,

  // Buying and selling in one step
  buy_sell_crypto_directly_with_vantorix: '直接与 Vantorix 买卖加密货币',
  excellent_speed_secured_transaction: '几秒钟完成，而且先看清价格',
  trade_directly_with_vantorix: '直接与 Vantorix 交易。',
  vantorix_express_recent_orders: '最近的订单',
  no_orders: '还没有订单。',
  express_note: '您直接与 Vantorix 交易，用钱包里的余额，几秒钟完成。',
  express_history: '记录',
  // The quantity is fixed at one coin, and the entry is just the label: the price itself isn't
  // part of it.
  express_buy_at: ({ coin }: Values<'coin'>) => `买入 1 ${coin} 的价格`,
  express_sell_at: ({ coin }: Values<'coin'>) => `卖出 1 ${coin} 的价格`,
  express_pay: '我想付',
  express_give: '我想卖',
  express_get: '我约得',
  express_returned: ({ coin }: Values<'coin'>) => `您的 ${coin} 已退回钱包。`,
  express_in_wallet: ({ amount }: Values<'amount'>) => `可用：${amount}。`,
  express_deposit_rest: '不够？下一步再充值不足的部分。',
  // The price must already include the fee, because the entry adds the words 含手续费 and no sum: '100
  // USDT' becomes '100 USDT，含手续费'.
  express_price: ({ price }: Values<'price'>) => `${price}，含手续费`,
  // This amount is the money being spent, while the one in the next entry is what is being sold.
  // Each needs its unit: '100 USDT' here, '0.5 BTC' there.
  express_buy_for: ({ amount }: Values<'amount'>) => `用 ${amount} 买入`,
  express_sell_amount: ({ amount }: Values<'amount'>) => `卖出 ${amount}`,
  express_before_confirm: '确认之前，您会再看到一次价格。',
  // The percent sign is in the text, so pass the bare number: 1.5 reads 变差 1.5%. The sentence
  // already says the price gets worse, so a minus sign would not fit.
  express_price_impact: ({ percentage }: Values<'percentage'>) =>
    `这个数量会让价格变差 ${percentage}%。减少数量，价格更好。`,
  express_quota: '您的限额',
  express_quota_day: '每 24 小时',
  express_quota_month: '每 30 天',
  express_quota_verify: '这超过了未认证身份时的交易限额。请完成身份认证来提高限额。',
  express_quota_waiting: '这超过了证件审核期间的交易限额。请减少金额，或等审核通过后再来。',
  express_quota_reached: '这超过了您目前的限额。请减少金额。',
  express_change_amount: '修改金额',
  express_price_with_fee: '价格，含手续费',
  qbs_document_verification: '身份认证',

  // The card partner's form
  simplex_form_info_title: '关于这笔购买',
  simplex_seller: '卖家',
  // The lower bound comes first in the text although max is named first in the argument: min '50'
  // and max '20000' give '50 至 20000'.
  simplex_limit_range: ({ max, min }: Values<'max' | 'min'>) => `${min} 至 ${max}`,
  simplex_you_pay: '您付款',
  simplex_you_get: '您得到',
  simplex_confirm_title: '核对您的购买',
  simplex_email: '您的邮箱',
  limit_amount: '限额',
  payment_methods: '支付方式',
  what_you_can_do_next: '接下来的步骤',
  back_to_home: '返回首页',

  // Recurring buys
  create_recurring_buy: '设置定投',
  edit_recurring_buy: '修改定投',
  confirm_to_create_recurring_buy_schedule: '设置这项定投？',
  confirm_to_edit_recurring_buy_schedule: '保存这些更改？',
  create_recurring_buy_schedule_success: '您的定投已设置。',
  edit_recurring_buy_schedule_success: '您的定投已修改。',
  amount_per_period: '每次金额',
  minimum: '最低：',
  frequency: '频率',
  daily: '每天',
  weekly: '每周',
  monthly: '每月',
  day_of_week: '星期几',
  monday: '星期一',
  tuesday: '星期二',
  wednesday: '星期三',
  thursday: '星期四',
  friday: '星期五',
  saturday: '星期六',
  sunday: '星期日',
  local_time: '您的当地时间',
  recurring_buy_time_warning: '买入可能比整点晚几分钟。',
  recurring_buy_price_note: '每次买入都按当时的市场价成交。手续费已包含在金额中，到时可能变动。',
  buying_history: '买入记录',
  recurring_buy_schedule_history_empty: '还没有买入。每次执行后都会显示在这里。',

  // What a recurring buy does
  recurring_buy_intro: '我们每天、每周或每月为您买入。您可以随时暂停或停止。',
  recurring_buy_none_ongoing: '没有进行中的定投。已暂停的在“已暂停”中。',
  recurring_buy_none_paused: '没有已暂停的定投。',
  recurring_buy_none_cancelled: '您还没有停止过定投。',
  recurring_buy_coin: '币种',
  recurring_buy_every_day: ({ time }: Values<'time'>) => `每天 ${time}`,
  // The day is a weekday's name here: '星期一' and '09:00' give '每周：星期一，09:00'.
  recurring_buy_every_week: ({ day, time }: Values<'day' | 'time'>) => `每周：${day}，${time}`,
  // The day is a number within the month, because 日 follows it: '15' and '09:00' give '每月 15 日
  // 09:00'. A weekday's name would not fit.
  recurring_buy_every_month: ({ day, time }: Values<'day' | 'time'>) => `每月 ${day} 日 ${time}`,
  recurring_buy_next: '下次买入',
  recurring_buy_spent: '累计支出',
  recurring_buy_bought: '累计买入',

  // How it stands, and what can be done about it
  recurring_buy_ongoing: '进行中',
  recurring_buy_paused: '已暂停',
  recurring_buy_cancelled: '已停止',
  recurring_buy_pause: '暂停',
  recurring_buy_resume: '恢复',
  recurring_buy_cancel: '停止',
  recurring_buy_leave: '保持不变',
  recurring_buy_pause_question: '暂停这项定投？',
  recurring_buy_resume_question: '恢复这项定投？',
  recurring_buy_cancel_question: '停止这项定投？',
  recurring_buy_pause_effect: '恢复之前，不会买入。',
  recurring_buy_resume_effect: '我们会从下一个日期起继续买入。错过的不会补买。',
  recurring_buy_cancel_effect: '不会再买入。您已有的币会留在钱包里。停止后无法恢复。',
  confirm_to_pause_recurring_buy_schedule_success: '您的定投已暂停',
  confirm_to_resume_recurring_buy_schedule_success: '您的定投已恢复',
  confirm_to_cancel_recurring_buy_schedule_success: '您的定投已停止',
};
