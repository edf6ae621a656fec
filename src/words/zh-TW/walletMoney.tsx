/*
 * Gives the Traditional Chinese wording for a wallet in a country's money: deposits, withdrawals,
 * fees, proof of payment and the agents who help with them. Text without variable parts is mostly
 * a plain string; text with them is a function that inserts the given values as they are, without
 * formatting, rounding or checking. Entries with bold words, lists or several blocks return markup
 * instead of a string. No entry keeps state or calls another, so choosing the entry for a state
 * and joining labels to values is left to the caller. Limits and times, such as 10 minutes or 2
 * months, are written into the sentences and have to be edited there.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { Li, Ul, VText } from '@/ui/markup';
import type { walletMoney as english } from '../en/walletMoney';

/** The wallet for a country's money: what goes in, what comes out, and who helps with both. */
export const walletMoney: Translated<typeof english> = {
  // Depositing and withdrawing a country's money
  deposit_currency: ({ currency }: Values<'currency'>) => `儲值 ${currency}`,
  // Means any bank except the one given, so pass the bank that is left out and not the one chosen.
  deposit_other_bank: ({ bankName }: Values<'bankName'>) => `${bankName} 以外的銀行`,
  // No currency is added here, so the unit has to come with the amount, as in 500 INR.
  fiat_deposit_amount_suggested: ({ suggest_amount }: Values<'suggest_amount'>) => `請改為儲值 ${suggest_amount}。`,
  // That the deposit is free is fixed text with no place for a fee, so this fits only currencies
  // for which none is charged.
  fiat_deposit_fee_notice: ({ currency }: Values<'currency'>) =>
    `儲值 ${currency} 免費：Vantorix 不收 ${currency} 儲值手續費。您的銀行可能會收取少量轉帳手續費。`,
  // Says that withdrawing is free, which fiat_withdrawal_costs below contradicts; one withdrawal
  // can truthfully show only one of the two.
  fiat_withdrawal_fee_notice: ({ currency }: Values<'currency'>) =>
    `提領 ${currency} 免費：Vantorix 不收 ${currency} 提領手續費。您的銀行可能會收取少量轉帳手續費。`,
  // The fee comes out of the withdrawn amount and not on top of it: withdrawing 100 with a fee of
  // 2 means that 98 arrives.
  fiat_withdrawal_costs: ({ fee }: Values<'fee'>) => `提領手續費為 ${fee}，從提領金額中扣除。`,
  // JSX drops the source line break between the sentences, so the explicit newline string is what
  // parts the second paragraph from the first. Without it the two would run together. The refund
  // period of 2 months is also stated in in_virtual_deposit_warning, so change both together.
  fiat_deposit_recommendation: () => (
    <VText>
      我們每天收到數千筆儲值。請準確轉入顯示的金額，並準確填寫顯示的轉帳備註，我們才能為您入帳。填錯可能會讓您損失這筆錢。
      {'\n'}從他人名下的銀行帳戶轉來的款項需要額外查證。如果無法確認某筆儲值，我們會在 2 個月後退款。
    </VText>
  ),
  exactly_transfer_displaying_amount: '請準確轉入顯示的金額',
  // Goes on where the words above end.
  accurately_to_digits: ({ number_of_digits }: Values<'number_of_digits'>) => `精確到最後 ${number_of_digits} 位數`,
  transaction_not_success_due_to_not_exact_fiat_amount: '請準確轉入金額，包括尾數，我們才能及時處理您的儲值。',
  // Takes no values but is still a function, because the bold word needs markup and the result is
  // an element, not a string.
  fiat_deposit_trade_pre_completion_message: () => (
    <VText>
      款項在期限內到達銀行帳戶後，您的交易會<VText bold>自動</VText>完成。
    </VText>
  ),
  // IMPS, NEFT and RTGS are Indian transfer systems, and the minimum of 200 INR and the charge of
  // 10 rupees are literals. The text therefore fits this one currency, and a change to either
  // figure has to be made here too.
  in_virtual_deposit_warning: () => (
    <VText>
      <Ul>
        <Li>只能透過 IMPS、NEFT 或 RTGS 付款到下方的銀行帳戶。</Li>
        <Li>請勿用他人的銀行帳戶儲值。如果無法確認某筆儲值，我們會在 2 個月後退款。</Li>
        <Li>儲值或提領至少 200 INR。</Li>
        <Li>每筆儲值或提領收取 10 盧比。</Li>
      </Ul>
    </VText>
  ),
  // The address is presented as the account number to pay into, and the content as a memo to copy
  // character for character. The comma starts a new source line, but JSX trims that break and its
  // indentation, so no space appears between the memo and the comma.
  dont_change_prefill_memo: ({ address, content }: Nodes<'address' | 'content'>) => (
    <VText>
      請轉帳到帳號 <VText bold>{address}</VText>，備註請一字不差地填寫 <VText bold>{content}</VText>
      ，我們就會自動確認您的儲值。
    </VText>
  ),
  // The fragment returns two separate text blocks, one for each step, without an element around
  // them. The space after each colon is kept because it stands on the same line as the closing
  // tag.
  pay_qr_code_instruction: () => (
    <>
      <VText>
        <VText bold>第 1 步： </VText>開啟您的銀行 App
      </VText>
      <VText>
        <VText bold>第 2 步： </VText>掃描此碼或它的螢幕截圖。所有資訊都已填好。
      </VText>
    </>
  ),
  // The address follows.
  sending_this_amount: ({ amount }: Values<'amount'>) => `請轉出 ${amount}`,
  trade_what_is_fiat_wallet_explain: ({ currency }: Values<'currency'>) =>
    `您的 ${currency} 錢包存放您在 Vantorix 的錢。儲值一次 ${currency}，就能即時付款和收款。`,
  // Covers both cases in one text: with enough currency the coin comes at once, otherwise after a
  // deposit arrives. It can be shown without knowing the balance.
  trade_fiat_wallet_when_receive_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `如果您在 Vantorix 的 ${currency} 已經足夠，您會立即收到 ${coin}。如果不夠，請儲值到您的 Vantorix ${currency} 錢包：款項一入帳，您就會收到 ${coin}。`,
  // Written for the buyer: the coin is the seller's and the currency is the reader's. The selling
  // text below takes the same values with the roles reversed, so the type check would not notice
  // if the two were swapped.
  trade_fiat_wallet_is_it_safe_to_buy_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `安全。交易期間，賣家的 ${coin} 和您的 ${currency} 都鎖定在 Vantorix。我們確認您的付款，並把幣轉入您的錢包。`,
  // The order is what reassures the seller: the buyer's currency arrives first, and only then does
  // the coin leave.
  trade_fiat_wallet_is_it_safe_to_sell_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `買家的 ${currency} 到達 Vantorix 之後，您的 ${coin} 才會轉給買家。${currency} 隨即直接進入您的錢包。`,
  // The banks follow.
  fiat_wallet_sell_offer_info_description: ({ currency }: Values<'currency'>) =>
    `款項從買家的 Vantorix 錢包直接轉入您的錢包；如果買家錢包裡的 ${currency} 足夠，即時入帳。之後您可以提領到以下銀行的帳戶：`,

  // A deposit, by how it stands
  initializing_fiat_deposit_title: ({ currency }: Values<'currency'>) => `正在準備您的 ${currency} 儲值`,
  // Asks the user to send money now, so showing it after the payment was made could lead to a
  // second transfer.
  ready_fiat_deposit_title: ({ currency }: Values<'currency'>) => `請現在轉出 ${currency}`,
  verifying_fiat_deposit_title: ({ currency }: Values<'currency'>) => `我們正在核對您的 ${currency} 儲值`,
  // Says that the money is already on its way into the wallet, a stronger promise than the title
  // above, which only says that the deposit is being checked.
  awaiting_fiat_deposit_title: ({ currency }: Values<'currency'>) => `您的 ${currency} 正在轉入`,
  completed_fiat_deposit_title: ({ currency }: Values<'currency'>) => `您的 ${currency} 已入帳`,
  // Says that crediting is on hold, not refused; fiat_deposit_next_locked adds that the team has
  // to look into it first.
  locked_fiat_deposit_title: ({ currency }: Values<'currency'>) => `您的 ${currency} 儲值已暫緩入帳`,
  // Says only that the deposit did not pass, which is milder than the key. Where the money stands
  // is left to customer service in fiat_deposit_next_illegal.
  illegal_fiat_deposit_title: ({ currency }: Values<'currency'>) => `您的 ${currency} 儲值未通過`,
  cancelled_fiat_deposit_title: ({ currency }: Values<'currency'>) => `您的 ${currency} 儲值已取消`,
  refunding_fiat_deposit_title: ({ currency }: Values<'currency'>) => `我們正在退回您的 ${currency}`,
  // Refunded means sent back, not yet received: fiat_deposit_next_refunded warns that it may take
  // days to arrive.
  refunded_fiat_deposit_title: ({ currency }: Values<'currency'>) => `我們已退回您的 ${currency}`,
  successful: '已完成',
  creation_time: '建立時間',
  investment_ref: '編號',
  reason: '原因',
  trade_you_received: '您已收到',
  go_to_swap: '前往這筆兌換',

  // Ordering a deposit
  fiat_deposit_how_much: '您想為錢包儲值多少？',
  fiat_deposit_fee: '儲值手續費',
  fiat_deposit_you_send: '您轉出',
  fiat_deposit_step_pay: '付款',
  // The currency only names the wallet, so the amount needs its own unit: 500 INR for the amount
  // and INR for the currency.
  fiat_deposit_method_explained: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `接下來我們會告訴您如何支付 ${amount}。支付後，款項通常在幾分鐘內進入您的 ${currency} 錢包。`,
  // Promises an account number that belongs to this user alone. An account meant for a single
  // deposit is described by fiat_deposit_pre_credit_message instead, which tells the user to start
  // again each time.
  fiat_deposit_own_account: ({ currency }: Values<'currency'>) =>
    `此帳號專屬於您。轉到這裡的款項，通常在幾分鐘內進入您的 ${currency} 錢包。`,
  // Asks about the account the user pays from, not the one that receives the money.
  fiat_deposit_from_account: ({ bankName }: Values<'bankName'>) => `您用哪個 ${bankName} 帳戶付款？`,
  fiat_deposit_choose_account: '選擇您的帳戶',
  fiat_deposit_add_account_at: ({ bankName }: Values<'bankName'>) => `您的 ${bankName} 帳戶`,

  // A deposit: where the money is, what happens next, and when it is there
  fiat_deposit_next_pending: '我們正在為您的付款準備帳戶。',
  fiat_deposit_unfinished: '這筆儲值還沒有結束。如果您還沒有付款，請先付款或取消，再開始新的儲值。',
  fiat_deposit_next_ready:
    '請在開始或重試後的 10 分鐘內，一次轉出全部金額，並在這裡告訴我們您已付款。款項通常幾分鐘後進入您的錢包。',
  fiat_deposit_next_ready_online: '請在開始或重試後的 10 分鐘內付款。款項通常幾分鐘後進入您的錢包。',
  fiat_deposit_next_informed: '我們正在銀行尋找您的付款。款項通常在幾分鐘內進入您的錢包。',
  fiat_deposit_next_verifying: '我們正在核對您的付款。款項通常在幾分鐘內進入您的錢包。',
  fiat_deposit_next_longer: '款項已在我們這裡，仍在核對中。您不用做任何事。',
  fiat_next_unknown: '目前版本的 Vantorix 無法顯示它的狀態。請開啟最新版本，或洽詢客服。',
  fiat_deposit_next_ownership: '款項已在我們這裡。我們正在核對您的證明。如果證明通過，款項就會進入您的錢包。',
  fiat_deposit_next_locked: '款項已在我們這裡。我們的團隊需要先查證，款項才能進入您的錢包。您不用做任何事。',
  fiat_deposit_next_unproven: '款項已在我們這裡。請證明付款帳戶是您的。證明通過後，款項就會進入您的錢包。',
  fiat_deposit_next_arriving: '款項已在我們這裡，正在轉入您的錢包。',
  fiat_deposit_next_cancelled: '請勿再轉出這筆款項。如果已經轉出，請聯絡客服。',
  fiat_deposit_next_failed: '我們沒有收到任何款項。如果您已經付款，請先聯絡客服，再重試。',
  fiat_deposit_next_illegal: '我們無法接受這筆付款。關於您的錢，請聯絡客服。',
  fiat_deposit_next_refunding: '款項正在原路退回。可能要幾天才會入帳。',
  fiat_deposit_next_refunded: '款項已原路退回。可能要幾天才會入帳。',
  fiat_deposit_step_check: '我們核對',
  fiat_deposit_step_wallet: '進入錢包',
  fiat_deposit_time: '已用時間',
  fiat_deposit_over_at: '結束時間',
  fiat_deposit_try_less: '您的銀行可能有單筆限額。您也可以試試較小的金額：',
  fiat_deposit_not_found: '找不到這筆儲值。您的錢包裡有全部儲值紀錄。',

  // Where a deposit has to go
  fiat_deposit_details: '款項轉到這裡',
  fiat_deposit_instruction: '請用您本人名下的帳戶付款。',
  deposit_stanbic_notice_message: '從其他銀行轉帳到 Stanbic Bank，最長可能需要一天。',
  account_managed_by_vantorix: 'Vantorix 的帳戶',
  certified_bank_account: '已驗證的銀行帳戶',
  fiat_deposit_pre_credit_message:
    '此帳戶屬於 Vantorix。只能用於這一筆儲值。每次儲值請重新發起，我們才知道這是您的錢。',
  fiat_deposit_amount: '金額',
  amount_must_be_exact: '必須與此金額完全一致',
  fiat_deposit_memo: '轉帳備註',
  transfer_with_this_content: '只填這些，不寫其他內容',
  fiat_deposit_confirm_amount_and_memo_instruction:
    '請先核對金額和轉帳備註。任何一項不符，款項都可能要幾天才入帳，或退回付款帳戶。',
  fiat_deposit_confirm_amount_instruction: '請先核對金額。如果轉出的金額不符，款項可能會退回付款帳戶。',
  fiat_deposit_banks_rest: '深夜跨行轉帳，可能隔天早上才入帳。',
  fiat_deposit_scan: '或掃描 QR 碼',
  fiat_deposit_show_code: '顯示 QR 碼',
  fiat_deposit_hide_code: '隱藏 QR 碼',
  pago_movil: 'Pago móvil',
  fee_details: '儲值手續費',
  // A fee band with both ends: from 100, to 500 and fee 5 give "100 至 500：5".
  fee_limit: ({ fee, from, to }: Values<'fee' | 'from' | 'to'>) => `${from} 至 ${to}：${fee}`,
  // The open band at the top: from 500 and fee 8 give "500 起：8". It takes no upper end, so a band
  // without one belongs here and not in fee_limit.
  fee_limit_and_more: ({ fee, from }: Values<'fee' | 'from'>) => `${from} 起：${fee}`,

  // Saying that it is paid, and calling it off
  fiat_deposit_confirm_money_sent: '我已付款',
  waiting_for_approval: '我們正在核對您的付款',
  deposit_informed: '我們已知道您付了款，正在核對。',
  fiat_deposit_pay_at_partner: '在合作夥伴的頁面付款',
  fiat_deposit_cancel_now: '取消儲值',
  deposit_cancelled_successfully: '您的儲值已取消。',
  fiat_deposit_cancel_warning: '已經轉出款項了？那麼請勿取消：保留這筆儲值，入帳更快。',
  fiat_deposit_cancel_reason: '您為什麼要取消？',
  // The value is the label before the colon, and the fixed words after it are the condition that
  // applies to it.
  landing_explain_take_send_money: ({ send_money }: Values<'send_money'>) => `${send_money}：只能用您本人名下的帳戶`,
  // The placeholder shares its name with the entry below, but nothing is looked up: the caller
  // passes the words. Given that entry's text, the result is "拍下付款證明：我們可能需要您提供".
  landing_explain_take_payment_proof: ({ take_of_payment_proof }: Values<'take_of_payment_proof'>) =>
    `${take_of_payment_proof}：我們可能需要您提供`,
  take_of_payment_proof: '拍下付款證明',
  sent_money: '轉出款項',

  // The proof of a payment
  trade_submit_appendix: '付款證明',
  fiat_deposit_proof_helps: '告訴我們您是如何付款的，我們能更快找到您的錢。',
  pay_via: '您的付款方式',
  deposit_mobile_banking: '行動銀行 App',
  deposit_ibank: '網路銀行',
  deposit_mpesa: 'M-PESA',
  deposit_ussd: 'USSD 代碼',
  offer_payment_method_cash_deposit: '臨櫃現金存款',
  sending_account_number: '您的付款帳戶',
  sending_phone_number: '您付款所用的手機號碼',
  image_need_to_be_crystal: '圖片中的所有內容必須清晰可讀。',

  // Paying through the bank itself
  stitch_payment_authorization: '透過您的銀行付款',
  fiat_deposit_bank_asks: '您的銀行會請您核准這筆付款。之後您會回到這裡。',
  payment_authorization_has_been_successful: '您的銀行已核准這筆付款。',
  payment_authorization_has_failed: '您的銀行沒有通知付款已獲核准。再次付款之前，請先確認您的帳戶沒有扣款。',

  // Withdrawals
  select_withdrawal_type: '您想如何收款？',
  fiat_withdrawal_add_new_account: '新增銀行帳戶',
  fiat_withdrawal_order_title: '您的提領',
  fiat_withdrawal_awaiting_title: '等待付款',
  sub_payments: '分筆支付',
  fiat_withdrawal_how_much: '您想提領多少？',
  fiat_withdrawal_to_account: '提領到哪個帳戶？',
  fiat_withdrawal_choose_account: '請選擇或新增收款帳戶。',
  fiat_withdrawal_available: ({ amount }: Values<'amount'>) => `可用：${amount}`,
  fiat_withdrawal_check_note: '款項轉出之前，您可以再核對一遍。',
  fiat_withdrawal_own_name: '我們只付款到您本人名下的帳戶。',
  // Takes one finished piece of text, so several banks have to be joined with separators before
  // the call.
  fiat_withdrawal_fastest_banks: ({ banks }: Values<'banks'>) => `目前最快：${banks}`,
  fiat_withdrawal_more_accounts: '更多帳戶',
  fiat_withdrawal_confirm_account: '請先確認此帳戶，再使用',
  fiat_withdrawal_delete_account: '移除此帳戶？',
  fiat_withdrawal_check: '核對您的提領',
  fiat_withdrawal_you_get: '您收到',
  fiat_withdrawal_submit: ({ amount }: Values<'amount'>) => `提領 ${amount}`,
  fiat_withdrawal_by_user: '由其他用戶付款給我',
  fiat_withdrawal_by_user_explained:
    '對方用自己的銀行帳戶向您轉帳。您查看銀行帳戶並確認入帳後，對方會從您的錢包得到相同金額。',
  fiat_withdrawal_next_unconfirmed: '這筆錢已在您的錢包中預留。您確認提領後，我們會尋找向您付款的用戶。',
  fiat_withdrawal_next_awaiting: '這筆錢已在您的錢包中預留。我們正在尋找向您付款的用戶，可能需要幾分鐘。',
  fiat_withdrawal_next_trade: '另一位用戶正在向您付款。請查看您的銀行帳戶，款項入帳後，在交易中確認。',
  fiat_withdrawal_next_processing: '這筆錢已在您的錢包中預留。我們正在準備向您的銀行轉帳。',
  fiat_withdrawal_next_pending: '款項正在轉往您的銀行。',
  fiat_withdrawal_next_delivered: '我們已把款項轉到您的帳戶。您的銀行可能稍後才會顯示。',
  fiat_withdrawal_next_paid_by_user: '另一位用戶已把款項轉到您的帳戶。',
  fiat_withdrawal_next_cancelled: '沒有轉出任何款項。錢已退回您的錢包。',
  fiat_withdrawal_next_error: '我們無法付款到此帳戶。錢已退回您的錢包。請變更帳戶後重試。',
  fiat_withdrawal_next_partly: '部分款項已轉出，詳情見下方。其餘已退回您的錢包。',
  fiat_withdrawal_next_rest: '部分款項已轉出，詳情見下方。其餘已退回您的錢包。請變更帳戶，只重新提領其餘部分。',
  fiat_withdrawal_next_rest_prepared: '部分款項已轉出，詳情見下方。我們正在準備轉出其餘部分。',
  fiat_withdrawal_next_rest_pending: '部分款項已轉出，詳情見下方。其餘部分正在轉往您的銀行。',
  // The duration needs its unit, while the full stop is already here: "2 小時" gives "到您銀行通常需要：2
  // 小時。"
  fiat_withdrawal_usually: ({ duration }: Values<'duration'>) => `到您銀行通常需要：${duration}。`,
  fiat_withdrawal_takes_longer: '這次花的時間比平常久。如果擔心，請聯絡客服。',
  fiat_withdrawal_step_prepare: '準備中',
  fiat_withdrawal_step_send: '轉帳途中',
  fiat_withdrawal_step_bank: '到達銀行',
  fiat_withdrawal_time: '已用時間',
  fiat_withdrawal_open_trade: '查看交易',
  fiat_withdrawal_not_found: '找不到這筆提領。您的錢包裡有全部提領紀錄。',

  // Agents
  deposit_ads: '儲值',
  withdrawal_ads: '提領',
  total_bonus: '獎勵總額',
  include: '其中包括：',
  volume_of_deposits: '儲值金額',
  volume_of_withdrawals: '提領金額',
  number_of_deposits: '儲值筆數',
  number_of_withdrawals: '提領筆數',
  transactions: '筆',
  supporting_deposit_ads: ({ currency }: Values<'currency'>) => `${currency} 儲值廣告`,
  supporting_withdrawal_ads: ({ currency }: Values<'currency'>) => `${currency} 提領廣告`,
  // Takes the token that agents trade, not the currency it stands for; agency_landing_text puts
  // the two at one to one.
  please_create_fiat_ads_to_become_agent: ({ fiat_token }: Values<'fiat_token'>) =>
    `要成為代理，請刊登一則 ${fiat_token} 廣告`,
  // The reason is true only if your_rate is below avg_rate, which is not checked here. A bonus of
  // 50 with rates of 2% and 5% reads "額外 50，因為您取消的交易較少：2%，平均為 5%", so percent signs have to come
  // with the values.
  cpl_commission_by_months_extra_bonus_reason_cancel_rate: ({
    avg_rate,
    bonus,
    your_rate,
  }: Values<'avg_rate' | 'bonus' | 'your_rate'>) =>
    `額外 ${bonus}，因為您取消的交易較少：${your_rate}，平均為 ${avg_rate}`,
  // For a bonus added by the team, where there are no rates to compare and so only the bonus is
  // needed.
  cpl_commission_by_months_extra_bonus_reason_manual_add: ({ bonus }: Values<'bonus'>) =>
    `額外 ${bonus}，來自 Vantorix 團隊`,
  agency_about: '介紹',
  agency_offers: '我的廣告',
  agency_today: '今天',
  agency_income: '收入',
  agency_banks: '我的銀行',
  agency_help_deposit: '幫助他人儲值',
  // A customer's deposit is a sale for the agent, who gives the token and receives currency
  // through the bank. The withdrawal text below reverses both directions, so exchanging the two
  // would tell agents to make the opposite trade.
  agency_help_deposit_how: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `以您自己的價格賣出 ${fiat_token}。買家透過銀行轉帳向您支付 ${currency}。`,
  agency_help_withdraw: '幫助他人提領',
  agency_help_withdraw_how: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `以您自己的價格買入 ${fiat_token}。您透過銀行轉帳向賣家支付 ${currency}。`,
  agency_create_deposit_offer: '刊登儲值廣告',
  agency_create_withdrawal_offer: '刊登提領廣告',
  agency_landing_title: ({ currency }: Values<'currency'>) => `幫助他人儲值和提領 ${currency}`,
  // The one-to-one value of token and currency is fixed text. It is the base for the agent's
  // income, which agency_get_difference measures from a price of 1.
  agency_landing_text: ({ fiat_token, currency }: Values<'fiat_token' | 'currency'>) =>
    `代理買賣 ${fiat_token}。1 ${fiat_token} 就是 Vantorix 錢包裡的 1 ${currency}。價格由您定，差價歸您。`,
  agency_agents: '代理',
  agency_deposits: '透過代理儲值',
  agency_withdrawals: '透過代理提領',
  // The step texts below carry no numbers, so the caller has to pair 1, 2 and 3 with the matching
  // keys.
  agency_step: ({ number }: Values<'number'>) => `第 ${number} 步：`,
  agency_deposit_step_1: ({ fiat_token }: Values<'fiat_token'>) =>
    `刊登賣出 ${fiat_token} 的廣告，填寫您的價格和收款銀行帳戶。`,
  // In a deposit the agent's own token is locked while the other side pays; in
  // agency_withdrawal_step_2 it is the other side's token.
  agency_deposit_step_2: ({ fiat_token }: Values<'fiat_token'>) =>
    `有人接受您的廣告。對方向您轉帳期間，您的 ${fiat_token} 會鎖定。`,
  // The order matters: the agent first sees the money in the bank account and only then hands over
  // the token.
  agency_deposit_step_3: ({ fiat_token }: Values<'fiat_token'>) =>
    `確認款項已到您的銀行帳戶，然後把 ${fiat_token} 轉給買家。`,
  agency_withdrawal_step_1: ({ fiat_token }: Values<'fiat_token'>) =>
    `刊登買入 ${fiat_token} 的廣告，填寫您的價格和您可以付款到的銀行。`,
  agency_withdrawal_step_2: ({ fiat_token }: Values<'fiat_token'>) =>
    `有人接受您的廣告。對方的 ${fiat_token} 會為您鎖定。`,
  // Here the agent pays first and receives the token only once the seller confirms.
  agency_withdrawal_step_3: ({ fiat_token }: Values<'fiat_token'>) =>
    `用您自己的銀行帳戶向賣家轉帳。賣家確認後，${fiat_token} 就歸您所有。`,
  agency_what_you_get: '您能得到什麼',
  // Measures both directions against 1: selling a token at 1.02 earns 0.02, and buying one at 0.99
  // earns 0.01.
  agency_get_difference: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `每賣出或買入 1 ${fiat_token}，賣價高於、買價低於 1 ${currency} 的差價。`,
  agency_get_points: '每筆儲值和提領都有點數。點數決定您在代理中的排名。',
  agency_get_bonus: '部分月份有額外獎勵，例如您取消的交易比別人少。',
  agency_read_more: '閱讀更多',
  agency_bonus_this_month: '本月額外獎勵',
  agency_no_bonus_yet: '目前還沒有額外獎勵。',
  agency_bonus_last_month: ({ bonus }: Values<'bonus'>) => `上月：${bonus}`,
  agency_apr: '預估年化報酬率（APR）',
  agency_apr_needs_capital: '輸入您投入的本金，即可查看估算。',
  agency_apr_meaning: '如果每天都像下面這些天一樣，您一年能賺這麼多。實際可能更多，也可能更少。',
  agency_capital: '您投入的本金',
  agency_earned: '廣告收入',
  agency_days: '天數',
  agency_earned_today: '今天收入',
  agency_nothing_today: '今天還沒有已完成的交易。',
  agency_rank: ({ rank }: Values<'rank'>) => `您今天在代理中的排名：${rank}`,
  agency_points: ({ points }: Values<'points'>) => `點數：${points}`,
  // The part of the points that depends on the amount: amount 100 and points 3 give "每 100 的點數：3".
  // The entry below gives the part earned for each payment, and agency_points_meaning explains
  // that both count.
  agency_points_for: ({ amount, points }: Values<'amount' | 'points'>) => `每 ${amount} 的點數：${points}`,
  agency_points_for_one: ({ points }: Values<'points'>) => `每筆付款的點數：${points}`,
  agency_what_are_points: '點數是什麼？',
  agency_points_meaning: '您協助的每筆儲值和提領都有點數：一部分依金額，一部分依筆數。點數決定您在代理中的排名。',
  agency_by_day: '每日',
  agency_by_week: '每週',
  agency_by_month: '每月',
  agency_no_income: '還沒有收入。完成第一筆交易後就會有。',
  // Both sentences concern the same token: nobody is buying it now, so the reader can try again
  // later or advertise it for sale.
  withdraw_p2p_error_message: ({ fiat_token }: Values<'fiat_token'>) =>
    `目前沒有人買 ${fiat_token}。請稍後重試，或自己刊登賣出 ${fiat_token} 的廣告。`,

  // Before somebody uses their wallet for a country's money
  fiat_wallet_verify_phone: '驗證手機號碼',
  // Promises that one text message is enough, so it fits only the phone route and not the
  // documents offered below.
  fiat_wallet_verify_phone_why: ({ currency }: Values<'currency'>) => `一則簡訊，即可使用您的 ${currency} 錢包。`,
  fiat_wallet_verify_documents: '改用證件驗證',
};
