/*
 * Supplies the Traditional Chinese wording for card purchases, quick and one-step trades, and
 * recurring buys, in a table keyed by message name. Callers read strings directly and run the
 * functions with named values, getting back either a string or markup with bold text and links.
 * Amounts, prices and times are inserted as received, so rounding, currency units and time zones
 * must be settled beforehand. Addresses on the card partner's site come from cardPartner, called
 * only when a message is built.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { cardPartner } from '@/ui/markup/addresses';
import type { buy as english } from '../en/buy';

/**
 * Names such as coin_currency and coinCurrency both occur as placeholders. They are separate
 * spellings that callers pass by name, so making them uniform here alone would break the match.
 */
export const buy: Translated<typeof english> = {
  // Buying with a card
  simplex_confirm_payment_redirect_simplex_body: () => (
    <VText>
      確認後，您將前往{' '}
      <ExternalLink href={cardPartner()} variant="simplex">
        Simplex.com
      </ExternalLink>
      &nbsp;付款。{'\n'}刷卡付款由 <VText color="simplex">Simplex</VText> 提供，這是第三方擁有的獨立平台。
    </VText>
  ),
  // The link closes the message with no full stop. The line break before it is dropped by JSX, so
  // "查看" joins the link text directly.
  you_will_receive_detail_simplex_email: () => (
    <VText>
      如果您已付款，<VText color="simplex">Simplex</VText> 會把詳情寄到您的信箱。查看
      <ExternalLink href={cardPartner('payment-status')} variant="simplex">
        您的付款狀態
      </ExternalLink>
    </VText>
  ),
  // The explicit {' '} keeps a space before the Latin name, which the line break alone would lose.
  you_can_contact_simplex: () => (
    <VText>
      有疑問？請聯絡{' '}
      <ExternalLink href={cardPartner('support')} variant="simplex">
        Simplex 客服
      </ExternalLink>
    </VText>
  ),

  // Quick buying and selling
  buy_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `買入 ${coin_currency}`,
  sell_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `賣出 ${coin_currency}`,
  // The money comes first in the sentence although the coin is listed first in the parameters.
  // Swapping the two would ask for a deposit in the coin being bought.
  qbs_deposit_to_complete_buy_order: ({ coin_amount, fiat_amount }: Nodes<'coin_amount' | 'fiat_amount'>) => (
    <VText>
      儲值 <VText bold>{fiat_amount}</VText>，完成買入 <VText bold>{coin_amount}</VText> 的訂單
    </VText>
  ),
  // The amount is what the sale would roughly bring at the current price, not the sum to deposit;
  // the missing part is mentioned without a figure.
  qbs_deposit_to_complete_sell_order: ({ fiat_amount }: Nodes<'fiat_amount'>) => (
    <VText>
      請先儲值不足的部分，然後回到這裡賣出。以現價，您約得 <VText bold>{fiat_amount}</VText>。
    </VText>
  ),
  qbs_phone_number_otp_verification: ({ userPhoneNumber }: Nodes<'userPhoneNumber'>) => (
    <VText>
      驗證碼已傳送到您的手機號碼：<VText bold>{userPhoneNumber}</VText>。請在下方輸入，驗證您的號碼。
    </VText>
  ),
  // The bold element covers both the currency and "不足", so the shortage is stressed as one phrase.
  qbs_vantorix_wallet_not_enough: ({ currency }: Nodes<'currency'>) => (
    <VText>
      您的 Vantorix 錢包裡 <VText bold>{currency} 不足</VText>。
    </VText>
  ),
  you_have_deposited_to_buy_coin: ({
    coinCurrency,
    formattedFiatAmount,
  }: Nodes<'coinCurrency' | 'formattedFiatAmount'>) => (
    <VText>
      您已儲值 {formattedFiatAmount}，用來買入 {coinCurrency}。
    </VText>
  ),
  // Source is printed before destination, the reverse of the parameter list. Mixing them up would
  // send the user's money in the wrong direction.
  transfer_to_complete_purchase: ({ destination, source }: Nodes<'destination' | 'source'>) => (
    <VText>
      請把錢從 <VText bold>{source}</VText> 轉到 <VText bold>{destination}</VText>，完成購買。
    </VText>
  ),
  transaction_only_accept_coin_currency: ({ coin }: Nodes<'coin'>) => (
    <VText>
      這筆交易只能轉 <VText bold>{coin}</VText>。
    </VText>
  ),
  // Tells users that a low balance means no purchase and a paused plan, so it must stay in step
  // with what the plan really does.
  recurring_buy_payment_info: ({ sourceCoin }: Values<'sourceCoin'>) =>
    `每次買入都從您的 ${sourceCoin} 錢包付款。餘額不足時不會買入，定期定額會暫停。`,

  // Buying and selling in one step
  buy_sell_crypto_directly_with_vantorix: '直接與 Vantorix 買賣加密貨幣',
  excellent_speed_secured_transaction: '幾秒鐘完成，而且先看清價格',
  trade_directly_with_vantorix: '直接與 Vantorix 交易。',
  vantorix_express_recent_orders: '最近的訂單',
  no_orders: '還沒有訂單。',
  express_note: '您直接與 Vantorix 交易，用錢包裡的餘額，幾秒鐘完成。',
  express_history: '紀錄',
  // The quantity 1 is fixed in the text, so the figure shown beside it has to be a unit price, not
  // an order total.
  express_buy_at: ({ coin }: Values<'coin'>) => `買入 1 ${coin} 的價格`,
  express_sell_at: ({ coin }: Values<'coin'>) => `賣出 1 ${coin} 的價格`,
  express_pay: '我想付',
  express_give: '我想賣',
  express_get: '我約得',
  express_returned: ({ coin }: Values<'coin'>) => `您的 ${coin} 已退回錢包。`,
  // The amount needs its own unit: "0.5 BTC" gives "可用：0.5 BTC。".
  express_in_wallet: ({ amount }: Values<'amount'>) => `可用：${amount}。`,
  express_deposit_rest: '不夠？下一步再儲值不足的部分。',
  // Declares that the fee is included, so pass the price after fees.
  express_price: ({ price }: Values<'price'>) => `${price}，含手續費`,
  // This amount is the money spent, whereas express_sell_amount takes the quantity sold.
  express_buy_for: ({ amount }: Values<'amount'>) => `用 ${amount} 買入`,
  express_sell_amount: ({ amount }: Values<'amount'>) => `賣出 ${amount}`,
  express_before_confirm: '確認之前，您會再看到一次價格。',
  // The percent sign is added here, so pass the bare number in percent: 1.5 gives "1.5%", while a
  // fraction of 0.015 would show as "0.015%".
  express_price_impact: ({ percentage }: Values<'percentage'>) =>
    `這個數量會讓價格變差 ${percentage}%。減少數量，價格更好。`,
  express_quota: '您的限額',
  express_quota_day: '每 24 小時',
  express_quota_month: '每 30 天',
  express_quota_verify: '這超過了未驗證身分時的交易限額。請完成身分驗證來提高限額。',
  express_quota_waiting: '這超過了證件審核期間的交易限額。請減少金額，或等審核通過後再來。',
  express_quota_reached: '這超過了您目前的限額。請減少金額。',
  express_change_amount: '修改金額',
  express_price_with_fee: '價格，含手續費',
  qbs_document_verification: '身分驗證',

  // The card partner's form
  simplex_form_info_title: '關於這筆購買',
  simplex_seller: '賣家',
  // Prints the lower limit first whatever the parameter order: min 50 and max 200 gives "50 至
  // 200".
  simplex_limit_range: ({ max, min }: Values<'max' | 'min'>) => `${min} 至 ${max}`,
  simplex_you_pay: '您付款',
  simplex_you_get: '您得到',
  simplex_confirm_title: '核對您的購買',
  simplex_email: '您的電子郵件',
  limit_amount: '限額',
  payment_methods: '付款方式',
  what_you_can_do_next: '接下來的步驟',
  back_to_home: '返回首頁',

  // Recurring buys
  create_recurring_buy: '設定定期定額',
  edit_recurring_buy: '修改定期定額',
  confirm_to_create_recurring_buy_schedule: '設定這項定期定額？',
  confirm_to_edit_recurring_buy_schedule: '儲存這些變更？',
  create_recurring_buy_schedule_success: '您的定期定額已設定。',
  edit_recurring_buy_schedule_success: '您的定期定額已修改。',
  amount_per_period: '每次金額',
  minimum: '最低：',
  frequency: '頻率',
  daily: '每天',
  weekly: '每週',
  monthly: '每月',
  day_of_week: '星期幾',
  monday: '星期一',
  tuesday: '星期二',
  wednesday: '星期三',
  thursday: '星期四',
  friday: '星期五',
  saturday: '星期六',
  sunday: '星期日',
  local_time: '您的當地時間',
  recurring_buy_time_warning: '買入可能比整點晚幾分鐘。',
  recurring_buy_price_note: '每次買入都按當時的市價成交。手續費已包含在金額中，到時可能變動。',
  buying_history: '買入紀錄',
  recurring_buy_schedule_history_empty: '還沒有買入。每次執行後都會顯示在這裡。',

  // What a recurring buy does
  recurring_buy_intro: '我們每天、每週或每月為您買入。您可以隨時暫停或停止。',
  recurring_buy_none_ongoing: '沒有進行中的定期定額。已暫停的在「已暫停」中。',
  recurring_buy_none_paused: '沒有已暫停的定期定額。',
  recurring_buy_none_cancelled: '您還沒有停止過定期定額。',
  recurring_buy_coin: '幣別',
  recurring_buy_every_day: ({ time }: Values<'time'>) => `每天 ${time}`,
  // The day is a weekday name, such as the strings under monday to sunday: 星期一 and 09:00 give
  // "每週：星期一，09:00". A bare number would show as just a number.
  recurring_buy_every_week: ({ day, time }: Values<'day' | 'time'>) => `每週：${day}，${time}`,
  // Here the day is a number within the month, and "日" is supplied by the text: 15 and 09:00 give
  // "每月 15 日 09:00".
  recurring_buy_every_month: ({ day, time }: Values<'day' | 'time'>) => `每月 ${day} 日 ${time}`,
  recurring_buy_next: '下次買入',
  recurring_buy_spent: '累計支出',
  recurring_buy_bought: '累計買入',

  // How it stands, and what can be done about it
  recurring_buy_ongoing: '進行中',
  recurring_buy_paused: '已暫停',
  recurring_buy_cancelled: '已停止',
  recurring_buy_pause: '暫停',
  recurring_buy_resume: '恢復',
  recurring_buy_cancel: '停止',
  recurring_buy_leave: '保持不變',
  recurring_buy_pause_question: '暫停這項定期定額？',
  recurring_buy_resume_question: '恢復這項定期定額？',
  recurring_buy_cancel_question: '停止這項定期定額？',
  recurring_buy_pause_effect: '恢復之前，不會買入。',
  recurring_buy_resume_effect: '我們會從下一個日期起繼續買入。錯過的不會補買。',
  recurring_buy_cancel_effect: '不會再買入。您已有的幣會留在錢包裡。停止後無法復原。',
  confirm_to_pause_recurring_buy_schedule_success: '您的定期定額已暫停',
  confirm_to_resume_recurring_buy_schedule_success: '您的定期定額已恢復',
  confirm_to_cancel_recurring_buy_schedule_success: '您的定期定額已停止',
};
