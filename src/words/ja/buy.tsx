/*
 * Supplies the Japanese wording for buying with a card, quick orders, direct trades with the
 * platform and recurring purchases, typed against the English table. Functions taking Values
 * return strings, and those taking Nodes return markup that can set an amount, a coin or a phone
 * number in bold. Entries that link to the card partner call cardPartner when they are rendered,
 * so the address is worked out at that moment and not when the module loads. Amounts, times and
 * weekday names are inserted as given, so callers format and translate them first.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { cardPartner } from '@/ui/markup/addresses';
import type { buy as english } from '../en/buy';

export const buy: Translated<typeof english> = {
  // Buying with a card
  simplex_confirm_payment_redirect_simplex_body: () => (
    <VText>
      確定すると、
      <ExternalLink href={cardPartner()} variant="simplex">
        simplex.com
      </ExternalLink>
      &nbsp;に移動して支払います。{'\n'}カード決済は、第三者が所有する別のプラットフォーム{' '}
      <VText color="simplex">Simplex</VText> が提供します。
    </VText>
  ),
  // The argument to cardPartner selects the payment status page, where the first card entry passes
  // none. The line break before the link is dropped, so it follows the full-width colon directly.
  you_will_receive_detail_simplex_email: () => (
    <VText>
      支払い済みの場合は、<VText color="simplex">Simplex</VText> から詳細がメールで届きます。確認はこちら：
      <ExternalLink href={cardPartner('payment-status')} variant="simplex">
        支払い状況
      </ExternalLink>
    </VText>
  ),
  // Built like the status entry, with 'support' as the page. The link text names the partner
  // because the questions go to its support team.
  you_can_contact_simplex: () => (
    <VText>
      ご質問はこちら：
      <ExternalLink href={cardPartner('support')} variant="simplex">
        Simplexカスタマーサポート
      </ExternalLink>
    </VText>
  ),

  // Quick buying and selling
  buy_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `${coin_currency}を購入`,
  sell_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `${coin_currency}を売却`,
  // The bold money amount is what the reader has to pay in, and the coin amount is what the order
  // buys. Exchanging the two would ask for a deposit of the wrong kind.
  qbs_deposit_to_complete_buy_order: ({ coin_amount, fiat_amount }: Nodes<'coin_amount' | 'fiat_amount'>) => (
    <VText>
      注文を完了するには、<VText bold>{fiat_amount}</VText> を入金してください。購入するコイン：
      <VText bold>{coin_amount}</VText>
    </VText>
  ),
  // When selling, the missing deposit is coins, so the amount here is not what to pay in but the
  // expected proceeds. 約 marks it as an estimate at the current price.
  qbs_deposit_to_complete_sell_order: ({ fiat_amount }: Nodes<'fiat_amount'>) => (
    <VText>
      不足しているコインを入金してから、ここに戻って売却してください。現在の価格では、受取額は約{' '}
      <VText bold>{fiat_amount}</VText> です。
    </VText>
  ),
  qbs_phone_number_otp_verification: ({ userPhoneNumber }: Nodes<'userPhoneNumber'>) => (
    <VText>
      コードを <VText bold>{userPhoneNumber}</VText> に送りました。番号を認証するには、下にコードを入力してください。
    </VText>
  ),
  // Bold covers the currency together with が足りません, so the shortage itself stands out: 'BTC' gives
  // 'BTCが足りません'.
  qbs_vantorix_wallet_not_enough: ({ currency }: Nodes<'currency'>) => (
    <VText>
      Vantorixウォレットの <VText bold>{currency}が足りません</VText>。
    </VText>
  ),
  you_have_deposited_to_buy_coin: ({
    coinCurrency,
    formattedFiatAmount,
  }: Nodes<'coinCurrency' | 'formattedFiatAmount'>) => (
    <VText>
      {coinCurrency}を購入するため、{formattedFiatAmount}を入金しました。
    </VText>
  ),
  // The source comes first in the sentence although destination is listed first in the parameters.
  // から marks where the money leaves and に where it arrives, so swapped values would reverse the
  // transfer.
  transfer_to_complete_purchase: ({ destination, source }: Nodes<'destination' | 'source'>) => (
    <VText>
      購入を完了するには、<VText bold>{source}</VText> から <VText bold>{destination}</VText> にお金を移してください。
    </VText>
  ),
  transaction_only_accept_coin_currency: ({ coin }: Nodes<'coin'>) => (
    <VText>
      この取引では <VText bold>{coin}</VText> だけを送ってください。
    </VText>
  ),
  // Tells the reader that a low balance means no purchase and a paused schedule. The coin is
  // joined to ウォレット: 'USDT' gives 'USDTウォレット'.
  recurring_buy_payment_info: ({ sourceCoin }: Values<'sourceCoin'>) =>
    `毎回の購入は${sourceCoin}ウォレットから支払われます。残高が足りないと、何も購入されず、積立購入は一時停止します。`,

  // Buying and selling in one step
  buy_sell_crypto_directly_with_vantorix: 'Vantorixと直接コインを売買',
  excellent_speed_secured_transaction: '数秒で完了、価格は先に確認できます',
  trade_directly_with_vantorix: 'Vantorixと直接取引します。',
  vantorix_express_recent_orders: '最近の注文',
  no_orders: '注文はまだありません。',
  express_note: 'ウォレットの残高を使って、Vantorixと直接、数秒で取引します。',
  express_history: '履歴',
  // The quantity is fixed at 1, so the price shown beside it has to be per whole coin: 'BTC' gives
  // '1 BTCの購入価格'.
  express_buy_at: ({ coin }: Values<'coin'>) => `1 ${coin}の購入価格`,
  express_sell_at: ({ coin }: Values<'coin'>) => `1 ${coin}の売却価格`,
  express_pay: '支払いたい額',
  express_give: '売りたい数量',
  express_get: '受け取る額（約）',
  express_returned: ({ coin }: Values<'coin'>) => `${coin}はウォレットに戻りました。`,
  express_in_wallet: ({ amount }: Values<'amount'>) => `利用可能：${amount}。`,
  express_deposit_rest: '足りない場合は、次のステップで残りを入金できます。',
  // The text states that the fee is included but adds nothing itself, so the price passed in must
  // already contain it.
  express_price: ({ price }: Values<'price'>) => `${price}（手数料込み）`,
  express_buy_for: ({ amount }: Values<'amount'>) => `${amount}で購入`,
  express_sell_amount: ({ amount }: Values<'amount'>) => `${amount}を売却`,
  express_before_confirm: '確定する前に、価格がもう一度表示されます。',
  // The percent sign is part of the text, so the value is a bare number: '2.5' gives
  // '2.5%不利になります'. It should be positive, because 不利 already says that the price moves against the
  // reader.
  express_price_impact: ({ percentage }: Values<'percentage'>) =>
    `この数量では、価格が${percentage}%不利になります。数量を減らすと、価格がよくなります。`,
  express_quota: '限度額',
  express_quota_day: '24時間あたり',
  express_quota_month: '30日あたり',
  express_quota_verify: '本人確認の前に取引できる額を超えています。本人確認をすると、限度額が上がります。',
  express_quota_waiting: '書類の審査中に取引できる額を超えています。金額を減らすか、確認が終わってからお越しください。',
  express_quota_reached: '現在の限度額を超えています。金額を減らしてください。',
  express_change_amount: '金額を変更',
  express_price_with_fee: '価格（手数料込み）',
  qbs_document_verification: '本人確認',

  // The card partner's form
  simplex_form_info_title: 'この購入について',
  simplex_seller: '販売者',
  // The lower bound is shown first whatever the parameter order: '50 USD' and '500 USD' give '50
  // USDから500 USDまで'.
  simplex_limit_range: ({ max, min }: Values<'max' | 'min'>) => `${min}から${max}まで`,
  simplex_you_pay: '支払う額',
  simplex_you_get: '受け取る額',
  simplex_confirm_title: '購入内容の確認',
  simplex_email: 'メールアドレス',
  limit_amount: '限度額',
  payment_methods: '支払い方法',
  what_you_can_do_next: 'この後の流れ',
  back_to_home: 'ホームに戻る',

  // Recurring buys
  create_recurring_buy: '積立購入を設定',
  edit_recurring_buy: '積立購入を変更',
  confirm_to_create_recurring_buy_schedule: 'この積立購入を設定しますか？',
  confirm_to_edit_recurring_buy_schedule: 'この変更を保存しますか？',
  create_recurring_buy_schedule_success: '積立購入を設定しました。',
  edit_recurring_buy_schedule_success: '積立購入を変更しました。',
  amount_per_period: '毎回の金額',
  minimum: '最低：',
  frequency: '頻度',
  daily: '毎日',
  weekly: '毎週',
  monthly: '毎月',
  day_of_week: '曜日',
  monday: '月曜日',
  tuesday: '火曜日',
  wednesday: '水曜日',
  thursday: '木曜日',
  friday: '金曜日',
  saturday: '土曜日',
  sunday: '日曜日',
  local_time: '現地時間',
  recurring_buy_time_warning: '購入は、指定した時刻より数分遅れることがあります。',
  recurring_buy_price_note:
    '毎回、その時点の市場価格で購入します。手数料は金額に含まれ、購入時までに変わることがあります。',
  buying_history: 'これまでの購入',
  recurring_buy_schedule_history_empty: 'まだ購入はありません。購入が実行されると、ここに表示されます。',

  // What a recurring buy does
  recurring_buy_intro: '毎日、毎週、毎月、自動で購入します。いつでも一時停止や停止ができます。',
  recurring_buy_none_ongoing: '実行中の積立購入はありません。一時停止したものは「一時停止中」にあります。',
  recurring_buy_none_paused: '一時停止中の積立購入はありません。',
  recurring_buy_none_cancelled: '停止した積立購入はありません。',
  recurring_buy_coin: 'コイン',
  recurring_buy_every_day: ({ time }: Values<'time'>) => `毎日${time}`,
  // day is a full weekday name, such as the ones listed under monday to sunday: '月曜日' and '9:00'
  // give '毎週月曜日、9:00'.
  recurring_buy_every_week: ({ day, time }: Values<'day' | 'time'>) => `毎週${day}、${time}`,
  // Here day is a number within the month, and 日 is added by the text: '15' and '9:00' give
  // '毎月15日、9:00'. Passing '15日' would repeat the counter.
  recurring_buy_every_month: ({ day, time }: Values<'day' | 'time'>) => `毎月${day}日、${time}`,
  recurring_buy_next: '次の購入',
  recurring_buy_spent: 'これまでの支払額',
  recurring_buy_bought: 'これまでの購入量',

  // How it stands, and what can be done about it
  recurring_buy_ongoing: '実行中',
  recurring_buy_paused: '一時停止中',
  recurring_buy_cancelled: '停止',
  recurring_buy_pause: '一時停止',
  recurring_buy_resume: '再開',
  recurring_buy_cancel: '停止する',
  recurring_buy_leave: 'このまま続ける',
  recurring_buy_pause_question: 'この積立購入を一時停止しますか？',
  recurring_buy_resume_question: 'この積立購入を再開しますか？',
  recurring_buy_cancel_question: 'この積立購入を停止しますか？',
  recurring_buy_pause_effect: '再開するまで、何も購入されません。',
  recurring_buy_resume_effect: '次の予定日から購入を再開します。実行されなかった分を後から購入することはありません。',
  recurring_buy_cancel_effect: '今後は何も購入されません。これまでに購入した分はウォレットに残ります。取り消せません。',
  confirm_to_pause_recurring_buy_schedule_success: '積立購入を一時停止しました',
  confirm_to_resume_recurring_buy_schedule_success: '積立購入を再開しました',
  confirm_to_cancel_recurring_buy_schedule_success: '積立購入を停止しました',
};
