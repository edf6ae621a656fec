/*
 * Holds the Persian wording for a trade in progress: titles, next-step sentences, deadlines,
 * questions and answers, mostly split by buyer and seller. An entry is a plain string, a function
 * that fills a template string, or a function that returns VText markup where a button is named
 * inside the sentence. There is no state and no order of calls: a caller picks a key, passes the
 * values if the entry is a function, and shows the result. The shape comes from the English table
 * through a type-only import. p2pTradeRoom spreads this object into its own, and ButtonName refers
 * to keys on both sides, such as trade_mark_as_paid there.
 */
import type { Translated, Values } from '@/i18n/table';
import { ButtonName, VText } from '@/ui/markup';
import type { p2pTradeNow as english } from '../en/p2pTradeNow';

/**
 * The three values most sentences draw on. An entry destructures just those it prints, so one
 * object holding all three fits these functions. Entries that need something else, such as card,
 * code or account, spell out their own Values type.
 */
type Facts = Values<'partner' | 'coin' | 'money'>;

/** What goes on in a trade at this moment, by who reads it and where the trade stands. */
export const p2pTradeNow: Translated<typeof english> = {
  // Titles where a status has no other
  trade_title_buyer_awaiting: 'هنوز پرداخت نکنید',
  trade_title_buyer_stopped: 'پرداخت نکنید',
  trade_title_buyer_aborted: 'این معامله شروع نشد',
  trade_title_buyer_awaiting_fiat: 'به کیف پولتان پول واریز کنید',
  trade_title_buyer_aborted_fiat: 'این معامله شروع نشد',
  trade_title_seller_awaiting: ({ coin }: Facts) => `${coin} خود را برای فروش واریز کنید`,
  trade_title_seller_aborted: 'این معامله شروع نشد',
  trade_title_seller_awaiting_fiat: 'در انتظار پول خریدار',
  trade_title_seller_paid: 'بررسی کنید پول رسیده باشد',
  trade_title_seller_card_given: 'کارت هدیه را مصرف کنید',
  trade_title_seller_aborted_fiat: 'این معامله شروع نشد',

  // What happens next, and who has to act
  trade_now_buyer_awaiting: ({ partner, coin }: Facts) =>
    `${partner} هنوز باید ${coin} را واریز کند. همین که برایتان قفل شود، روش پرداخت را نشان می‌دهیم.`,
  // No payment method follows here, unlike in the entry before: the money leaves the buyer's
  // wallet once the coin arrives. That is why money is named and the reader must keep that amount
  // available until then.
  trade_now_buyer_awaiting_from_wallet: ({ partner, coin, money }: Facts) =>
    `${partner} هنوز باید ${coin} را واریز کند. همین که برسد، به شما داده می‌شود و ${money} از کیف پولتان کم می‌شود. مطمئن شوید که تا آن موقع این مقدار در آن در دسترس باشد.`,
  // Rests on the coin not having been locked for this reader. It does not fit a trade that ended
  // after a lock, where trade_now_buyer_cancelled tells of the coin going back.
  trade_now_buyer_aborted: ({ coin }: Facts) => `${coin} هرگز برای شما قفل نشد، پس هیچ پولی پرداخت نکنید.`,
  // Two conditions must both hold before the buyer gets the coin: the amount is available in the
  // wallet, and the partner still has the coin at that time. Keep the closing "if", since no lock
  // is promised at this stage.
  trade_now_buyer_awaiting_fiat: ({ partner, coin, money }: Facts) =>
    `${money} را از کیف پول خود می‌پردازید، اما هنوز این مقدار در آن در دسترس نیست. همین که باشد ${coin} را می‌گیرید، اگر ${partner} آن موقع هنوز آن را داشته باشد.`,
  trade_now_buyer_aborted_fiat: 'چیزی از کیف پولتان برنداشته‌ایم. اگر پولی واریز کرده‌اید، به همان کیف پول می‌رسد.',
  // Takes no values but is still a function, because it returns markup: the element is made when
  // the sentence is asked for, not while the module loads. Naming the button by key avoids a copy
  // of its label that could drift from the real one.
  trade_now_buyer_unpaid: () => (
    <VText>
      دقیقاً همین مبلغ را به حساب زیر انتقال دهید، بعد «<ButtonName of="trade_mark_as_paid" />» را بزنید.
    </VText>
  ),
  // Somebody who reopens a trade may have paid before, so that case comes first and asks for the
  // button press without a second transfer. The buyer who has not paid comes second.
  trade_now_buyer_reopened: () => (
    <VText>
      اگر پرداخت کرده‌اید، دوباره پرداخت نکنید: فقط «<ButtonName of="trade_mark_as_paid" />» را بزنید. اگر پرداخت
      نکرده‌اید، اول دقیقاً همین مبلغ را بپردازید.
    </VText>
  ),
  trade_now_buyer_terms: ({ partner }: Facts) => `اول شرایط ${partner} را بخوانید. بعد روش پرداخت را نشان می‌دهیم.`,
  trade_now_buyer_to_confirm: 'اول فرم زیر را پر کنید. بعد روش پرداخت را نشان می‌دهیم.',
  // Word for word the same as trade_now_buyer_unpaid, so a change to how a payment is made or
  // declared belongs in both.
  trade_now_buyer_picked: () => (
    <VText>
      دقیقاً همین مبلغ را به حساب زیر انتقال دهید، بعد «<ButtonName of="trade_mark_as_paid" />» را بزنید.
    </VText>
  ),
  trade_now_buyer_pickable:
    'فقط اگر همین حالا می‌توانید این مبلغ را بپردازید، معامله را بپذیرید. بعد نشان می‌دهیم به کجا بپردازید.',
  // Speaks to two readers: one who has not paid owes nothing, one who has must press
  // trade_paid_already before the time runs out. JSX drops the line break after the opening quote
  // mark, so the mark still sits tight against the button name.
  trade_now_buyer_stopped: ({ partner }: Facts) => (
    <VText>
      این معامله با {partner} را متوقف کردیم و شما بدهکار نیستید. قبلاً پرداخت کرده‌اید؟ پیش از تمام شدن مهلت، «
      <ButtonName of="trade_paid_already" />» را بزنید تا تیم پشتیبانی تصمیم بگیرد.
    </VText>
  ),
  trade_paid_already: 'قبلاً پرداخت کرده‌ام',
  trade_now_buyer_unpicked: 'رمزارز دیگر برای شما قفل نیست، پس هیچ پولی پرداخت نکنید.',
  trade_now_buyer_paid: ({ partner, coin }: Facts) =>
    `${partner} باید ببیند پول رسیده است و بعد ${coin} شما را تحویل دهد. تا آن موقع رسید را نگه دارید. اگر مهلت زودتر تمام شود، تیم پشتیبانی بررسی می‌کند.`,
  trade_now_buyer_disputed: ({ coin }: Facts) =>
    `تیم پشتیبانی این معامله را بررسی می‌کند و تصمیم می‌گیرد. تا آن موقع ${coin} قفل می‌ماند. اگر پرسشی داشتند، در گفتگو پاسخ دهید.`,
  trade_now_buyer_released: ({ coin }: Facts) => `${coin} مال شماست.`,
  // The coin has arrived either way, but using it for the shop depends on that payment still being
  // open, so the second half stays conditional. The investment entry below follows the same
  // pattern.
  trade_now_buyer_released_for_shop: ({ coin }: Facts) =>
    `${coin} رسید. اگر پرداخت شما به فروشگاه هنوز باز باشد، آن را برای همان به کار می‌بریم.`,
  trade_now_buyer_released_for_investment: ({ coin }: Facts) =>
    `${coin} رسید. اگر سرمایه‌گذاری شما هنوز منتظرش باشد، آن را برای همان به کار می‌بریم.`,
  trade_now_buyer_decided_released: ({ coin }: Facts) => `تیم پشتیبانی پرداخت شما را پیدا کرد. ${coin} مال شماست.`,
  trade_now_buyer_decided_cancelled: ({ partner, coin }: Facts) =>
    `تیم پشتیبانی تصمیم گرفت ${coin} به ${partner} برگردد. اگر پرداخت کرده‌اید و پولتان برنگشته است، رسید را برای تیم پشتیبانی بفرستید.`,
  trade_now_buyer_cancelled: ({ partner, coin }: Facts) => `حالا هیچ پولی پرداخت نکنید. ${coin} به ${partner} برگشت.`,
  // Gives the cause before the result: the time ran out without a confirmed payment, therefore the
  // coin went back. trade_now_buyer_cancelled names no cause, so the two are not interchangeable.
  trade_now_buyer_cancelled_automatically: ({ coin, partner }: Facts) =>
    `مهلت تمام شد و پرداخت را تأیید نکرده بودید، پس ${coin} به ${partner} برگشت. حالا هیچ پولی پرداخت نکنید.`,

  // Sets out the order for the seller: send the coin, it is locked, then the partner pays. The
  // address is not passed in, merely called "below", so the sentence has to stand above it.
  trade_now_seller_awaiting: ({ partner }: Facts) =>
    `این مقدار را به نشانی زیر بفرستید. آن را قفل می‌کنیم و بعد ${partner} به شما پرداخت می‌کند.`,
  // Takes the place of the request to send coin once the wallet balance is enough. The button is
  // for a trade that has not started after a few moments; its label, trade_try_start, is further
  // down in this table.
  trade_now_seller_covered: () => (
    <VText>
      موجودی کیف پولتان حالا کافی است، پس چیزی نفرستید. اگر معامله تا چند لحظهٔ دیگر شروع نشد، «
      <ButtonName of="trade_try_start" />» را بزنید.
    </VText>
  ),
  trade_now_seller_aborted: ({ coin }: Facts) =>
    `${coin} شما هنوز مال خودتان است. اگر آن را به نشانی این معامله فرستاده‌اید، به کیف پولتان می‌رسد.`,
  // The seller's side of trade_now_buyer_awaiting_fiat. The coin is named twice because two things
  // are said of it: the seller must still have it when the money arrives, and it stays theirs
  // until then.
  trade_now_seller_awaiting_fiat: ({ partner, coin }: Facts) =>
    `${partner} هنوز باید به کیف پول خود پول واریز کند. همین که پول برسد به شما پرداخت می‌شود، اگر آن موقع هنوز ${coin} را داشته باشید. تا آن موقع ${coin} مال شما می‌ماند.`,
  trade_now_seller_aborted_fiat: ({ coin }: Facts) => `پولی به شما پرداخت نشده و از ${coin} شما هم چیزی برنداشته‌ایم.`,
  // The closing promise, that the partner gets the coin only once the seller or support confirms
  // the payment, is repeated word for word for sellers in the reopened, picked and gift card
  // entries. Do not carry it into the bank entries, where the bank's report is enough.
  trade_now_seller_unpaid: ({ partner, coin }: Facts) =>
    `${partner} باید این مبلغ را به شما بپردازد. ${partner} فقط وقتی ${coin} شما را می‌گیرد که شما یا تیم پشتیبانی پرداخت را تأیید کنید.`,
  trade_now_seller_reopened: ({ partner, coin }: Facts) =>
    `${partner} این معامله را دوباره باز کرده و شاید قبلاً پرداخت کرده باشد. ${partner} فقط وقتی ${coin} شما را می‌گیرد که شما یا تیم پشتیبانی پرداخت را تأیید کنید.`,
  trade_now_seller_picked: ({ partner, coin }: Facts) =>
    `${partner} معامله را پذیرفته و دارد این مبلغ را می‌پردازد. ${partner} فقط وقتی ${coin} شما را می‌گیرد که شما یا تیم پشتیبانی پرداخت را تأیید کنید.`,
  trade_now_seller_pickable: ({ partner }: Facts) =>
    `${partner} اول باید معامله را بپذیرد و بعد این مبلغ را به شما می‌پردازد.`,
  // The return of the coin is stated with an exception, since the buyer may have paid before the
  // stop and can say so through trade_paid_already. Without it the seller would be promised a coin
  // that support may still award to the buyer.
  trade_now_seller_stopped: ({ partner, coin }: Facts) =>
    `این معامله را متوقف کردیم و از ${partner} خواستیم پرداخت نکند. ${coin} به کیف پول شما برمی‌گردد، مگر اینکه ${partner} قبلاً پرداخت کرده باشد.`,
  trade_now_seller_unpicked: ({ coin }: Facts) => `${coin} به کیف پول شما برگشت.`,
  // The partner's word is a claim, not proof, so the seller is sent to the receiving account first
  // and told to confirm on exactly this amount. trade_release_is_final states that a handover
  // cannot be undone.
  trade_now_seller_paid: ({ partner }: Facts) =>
    `${partner} می‌گوید پول را فرستاده است. حسابی را که در آن پول می‌گیرید ببینید و فقط وقتی تأیید کنید که دقیقاً همین مبلغ آنجا باشد. اگر مهلت زودتر تمام شود، تیم پشتیبانی بررسی می‌کند.`,
  trade_now_seller_disputed: ({ coin }: Facts) =>
    `تیم پشتیبانی این معامله را بررسی می‌کند و تصمیم می‌گیرد. تا آن موقع ${coin} شما قفل می‌ماند. اگر پولی نگرفته‌اید، در گفتگو بنویسید و همان‌جا به پرسش‌های تیم ما پاسخ دهید.`,
  // One verb serves both halves, the money reaching the seller and the coin reaching the partner.
  // The second clause leaves it out, so the clauses cannot be swapped without moving the verb.
  trade_now_seller_released: ({ partner, coin }: Facts) => `پول به شما رسید و ${coin} به ${partner}.`,
  trade_now_seller_decided_released: ({ partner, coin }: Facts) =>
    `تیم پشتیبانی پرداخت را پیدا کرد و ${coin} به ${partner} رسید. اگر پول به دستتان نرسیده است، با تیم پشتیبانی تماس بگیرید.`,
  // If money arrived although the coin came back, the seller would hold both, hence the request to
  // tell support. The two cancelled entries that follow ask the same.
  trade_now_seller_decided_cancelled: ({ coin }: Facts) =>
    `تیم پشتیبانی تصمیم گرفت ${coin} به کیف پول شما برگردد. اگر پولی به شما رسیده است، به تیم پشتیبانی خبر دهید.`,
  trade_now_seller_cancelled: ({ coin }: Facts) =>
    `${coin} به کیف پول شما برگشت. اگر با این حال پولی به شما رسیده است، به تیم پشتیبانی خبر دهید.`,
  trade_now_seller_cancelled_automatically: ({ partner, coin }: Facts) =>
    `${partner} به‌موقع پرداختی را تأیید نکرد، پس ${coin} به کیف پول شما برگشت. اگر با این حال پولی به شما رسیده است، به تیم پشتیبانی خبر دهید.`,
  trade_now_withdrawer_unpaid:
    'ادامهٔ کار را در صفحهٔ برداشت خود ببینید. اگر با این حال در این معامله پولی به شما رسیده است، به تیم پشتیبانی خبر دهید.',
  trade_now_withdrawer_stopped: ({ partner }: Facts) =>
    `این معامله را متوقف کردیم و از ${partner} خواستیم پرداخت نکند. ادامهٔ کار را در صفحهٔ برداشت خود ببینید.`,
  trade_see_withdrawal: 'دیدن برداشت',

  // Paid to an account whose bank tells us of payments
  trade_title_arrived: 'پول رسید',
  trade_title_paid_to_bank: 'در انتظار بانک',
  // Where the bank reports payments, the transfer must carry the given description and come from
  // an account in the buyer's own name, which trade_now_buyer_unpaid does not ask. The coin then
  // follows the bank's report instead of the seller's confirmation.
  trade_now_buyer_unpaid_to_bank: ({ partner, coin }: Facts) => (
    <VText>
      دقیقاً همین مبلغ را با شرح انتقال و از حسابی به نام خودتان به حساب زیر انتقال دهید. بعد «
      <ButtonName of="trade_mark_as_paid" />» را بزنید. همین که بانک {partner} پرداخت شما را اعلام کند، {coin} را
      می‌گیرید.
    </VText>
  ),
  trade_now_buyer_paid_to_bank: ({ coin, partner }: Facts) =>
    `همین که بانک ${partner} پرداخت شما را اعلام کند، ${coin} را می‌گیرید. تا آن موقع رسید را نگه دارید.`,
  trade_now_buyer_arrived: ({ partner, coin }: Facts) =>
    `بانک ${partner} پرداخت شما را اعلام کرد. ${coin} تا چند ثانیهٔ دیگر مال شماست.`,
  trade_now_seller_unpaid_to_bank: ({ partner, coin }: Facts) =>
    `${partner} باید این مبلغ را به شما بپردازد. همین که بانکتان آن را اعلام کند، ${coin} را از طرف شما تحویل می‌دهیم.`,
  // Two ways lead to the handover: the bank's report brings it about, or the seller does it sooner
  // after seeing exactly this amount in the account.
  trade_now_seller_paid_to_bank: ({ partner, coin }: Facts) =>
    `${partner} می‌گوید پول را فرستاده است. همین که بانکتان آن را اعلام کند، ${coin} را تحویل می‌دهیم. اگر زودتر دقیقاً همین مبلغ را در حسابتان دیدید، می‌توانید خودتان آن را تحویل دهید.`,
  trade_now_seller_arrived: ({ partner, coin }: Facts) =>
    `بانکتان دقیقاً همین مبلغ را اعلام کرد. ${coin} تا چند ثانیهٔ دیگر به ${partner} می‌رسد.`,
  // Nobody is sure yet whose money it is, so the text keeps to "may" and leaves the answer to the
  // buyer, who knows. If it is theirs, they mark it as paid and ask in the chat instead of sending
  // money again.
  trade_now_buyer_may_have_paid: ({ partner }: Facts) => (
    <VText>
      پولی به {partner} رسیده که شاید پرداخت شما باشد. اگر هست، پول را دوباره نفرستید: «
      <ButtonName of="trade_mark_as_paid" />» را بزنید و در گفتگو از {partner} بپرسید.
    </VText>
  ),
  // The same doubt as above, but after the trade has ended, so the button is trade_reopen, with
  // support as the way out when reopening is no longer possible.
  trade_now_buyer_paid_after_end: ({ partner }: Facts) => (
    <VText>
      پولی به {partner} رسیده که شاید پرداخت شما باشد. اگر هست، پول را دوباره نفرستید: «<ButtonName of="trade_reopen" />
      » را بزنید. اگر دیگر ممکن نیست، با تیم پشتیبانی تماس بگیرید.
    </VText>
  ),
  // The partner has not yet confirmed paying here, so for now the seller can just ask in the chat,
  // and decides about the coin after that. trade_now_seller_may_be_paid instead sends the seller
  // straight to the bank account.
  trade_now_seller_may_have_paid: ({ partner, coin }: Facts) =>
    `بانکتان پولی را اعلام کرده که شاید از ${partner} باشد؛ در گفتگو از او بپرسید. وقتی همین‌جا تأیید کند که پرداخت کرده است، شما تصمیم می‌گیرید که ${coin} به او برسد یا نه.`,
  trade_now_seller_may_be_paid: ({ partner }: Facts) =>
    `بانکتان پولی را اعلام کرده که شاید از ${partner} باشد. حساب بانکی خود را ببینید و فقط وقتی تأیید کنید که دقیقاً همین مبلغ آنجا باشد. اگر مهلت زودتر تمام شود، تیم پشتیبانی بررسی می‌کند.`,
  similar_vtxes_buyer: ({ partner }: Facts) =>
    `این پول به حساب ${partner} رسیده است. مطمئن نیستیم که برای این معامله باشد، پس ${partner} باید آن را بررسی کند.`,
  similar_vtxes_seller: ({ partner }: Facts) =>
    `شاید این پرداخت ${partner} باشد. آن را با این معامله مقایسه کنید و در حسابتان ببینید.`,
  similar_vtxes_sender: ({ name }: Values<'name'>) => `از: ${name}`,
  similar_vtxes_other_sender: ({ partner }: Values<'partner'>) =>
    `این نام ${partner} نیست و شاید کلاهبرداری باشد. اگر شک دارید، پیش از تحویل دادن هر چیزی از تیم پشتیبانی بپرسید.`,

  // The same for gift cards
  trade_now_buyer_card_reopened: () => (
    <VText>
      اگر کد را فرستاده‌اید، کد دیگری نفرستید: فقط «<ButtonName of="trade_mark_as_paid" />» را بزنید. اگر نفرستاده‌اید،
      اول آن را پایین وارد کنید.
    </VText>
  ),
  // The card must be worth "this amount", which is not printed, so the sentence has to stand where
  // the amount of the trade can be seen.
  trade_now_buyer_card: ({ card }: Values<'card'>) => (
    <VText>
      کد کارت هدیهٔ {card} خود را پایین وارد کنید. ارزش کارت باید همین مبلغ باشد. بعد «
      <ButtonName of="trade_mark_as_paid" />» را بزنید.
    </VText>
  ),
  trade_now_buyer_card_pickable: ({ card }: Values<'card'>) =>
    `فقط اگر همین حالا یک کارت هدیهٔ ${card} به ارزش همین مبلغ دارید، معامله را بپذیرید. بعد می‌توانید کد آن را همین‌جا وارد کنید.`,
  trade_now_seller_card: ({ partner, card, coin }: Values<'partner' | 'card' | 'coin'>) =>
    `${partner} باید کد یک کارت هدیهٔ ${card} به ارزش همین مبلغ را برایتان بفرستد. ${partner} فقط وقتی ${coin} شما را می‌گیرد که شما یا تیم پشتیبانی پرداخت را تأیید کنید.`,
  // Redeeming comes before confirming, because a code may fail or be worth less than agreed, and
  // confirming gives the coin away. The measure is the card's full value, received.
  trade_now_seller_card_given: ({ partner, card }: Values<'partner' | 'card'>) =>
    `${partner} می‌گوید کد کارت هدیهٔ ${card} را فرستاده است. اول کارت را مصرف کنید و فقط وقتی تأیید کنید که تمام ارزش آن به شما رسیده باشد.`,
  trade_now_buyer_card_given: ({ partner, coin }: Facts) =>
    `${partner} باید کارت هدیه را مصرف کند و بعد ${coin} شما را تحویل دهد. تا آن موقع کارت و رسیدش را نگه دارید. اگر مهلت زودتر تمام شود، تیم پشتیبانی بررسی می‌کند.`,
  trade_now_seller_card_released: ({ partner, coin }: Facts) => `کارت هدیه مال شماست و ${coin} به ${partner} رسید.`,
  // Puts the whole claim in one question: code "AB12", partner "sam" and money "50" ask whether
  // the card whose code AB12 went to sam is worth the full 50.
  trade_card_confirm_code: ({ partner, code, money }: Values<'partner' | 'code' | 'money'>) =>
    `کد ${code} را برای ${partner} فرستادید. ارزش این کارت هدیه کامل ${money} است؟`,
  trade_card_cancel_not_when_sent: 'اگر کد را فرستاده‌اید، لغو نکنید.',
  // Cancelling does not take the code back. The partner could still redeem the card and the buyer
  // would have neither card nor coin, so the reader is steered to a dispute.
  trade_card_cancel_after_paying: ({ partner }: Facts) =>
    `اگر کد درست را فرستاده‌اید، لغو نکنید: ${partner} بعد از لغو هم می‌تواند کارت هدیه را مصرف کند. به جای آن اعتراض ثبت کنید تا تیم پشتیبانی کمکتان کند.`,
  trade_card_why_unused: 'کارت هدیه چه شد؟',
  trade_card_not_sent: 'اصلاً کد درست را نفرستادم.',
  trade_card_not_redeemed: 'کد مصرف نشد.',
  // Spoken in the reader's own voice, like trade_card_is_redeemed and trade_money_is_there. Keep
  // the first person, or the reader no longer vouches for having looked.
  trade_card_still_full: ({ money }: Facts) => `بررسی کردم: کارت هدیه هنوز تمام ${money} را دارد`,
  trade_card_payment: 'پرداخت با کارت هدیه',
  trade_card_send_code: 'ارسال کد',
  trade_card_code_sent: ({ code }: Values<'code'>) => `کد فرستاده‌شده: ${code}`,
  trade_card_is_redeemed: ({ money }: Values<'money'>) => `کارت را مصرف کردم و ارزشش ${money} بود`,

  // Steps of the buyer
  trade_buyer_step_locked: ({ coin }: Values<'coin'>) => `قفل شدن ${coin}`,
  trade_buyer_step_money: 'آماده شدن پول',
  trade_buyer_step_accept: 'پذیرش شما',
  trade_buyer_step_pay: 'پرداخت شما',
  trade_buyer_step_get: ({ coin }: Values<'coin'>) => `دریافت ${coin}`,

  // Around the coin
  trade_locked_for_you: 'برای شما قفل است',
  // The promise is limited to the time the buyer is paying. The two entries below cover other
  // stretches, until support decides and until the payment is confirmed, so the limit in the
  // wording is part of what is promised.
  trade_buyer_is_safe: ({ partner, coin }: Facts) =>
    `${coin} را قفل کرده‌ایم و تا وقتی دارید می‌پردازید، ${partner} نمی‌تواند آن را پس بگیرد.`,
  trade_disputed_buyer_is_safe: ({ partner, coin }: Facts) =>
    `تا تیم پشتیبانی تصمیم بگیرد، ${partner} نمی‌تواند ${coin} را پس بگیرد.`,
  trade_paid_buyer_is_safe: ({ coin }: Facts) =>
    `${coin} قفل می‌ماند. اگر پرداخت به‌موقع تأیید نشود، تیم پشتیبانی وارد می‌شود.`,
  trade_time_seller_deposits: ({ partner }: Facts) => `مهلت ${partner} برای واریز رمزارز`,
  trade_time_bank_reports: ({ partner }: Facts) => `مهلت بانک ${partner} برای اعلام پرداخت شما`,
  trade_time_own_bank_reports: 'مهلت بانک شما برای اعلام پرداخت',
  trade_buyer_time_to_add_money: 'مهلت خریدار برای واریز پول',
  trade_buyer_time_to_accept: 'مهلت خریدار برای پذیرفتن',
  trade_go_on_to_coin: ({ money, coin }: Values<'money' | 'coin'>) =>
    `${money} در کیف پول شماست. حالا با آن ${coin} می‌خرید؟`,
  trade_add_money: 'واریز پول',
  trade_time_add_money: 'مهلت واریز پول',
  trade_given_for_it: ({ given, time }: Values<'given' | 'time'>) => `فرستادید: ${given}. زمان: ${time}.`,

  // The money of somebody who took it out of their wallet
  trade_payout_delivered: 'در حساب بانکی شما',
  trade_payout_cancelled: 'برگشت به کیف پول شما',
  trade_payout_failed: 'رد شد و به کیف پول شما برگشت',
  trade_payout_on_its_way: 'در راه بانک شما',

  // Depositing a coin for a trade
  trade_try_start: 'حالا بررسی کنید',

  // Questions before something final
  trade_something_wrong: 'مشکلی هست؟',
  trade_do_not_accept: 'الان نمی‌توانم بپردازم',
  trade_command_under_way: 'این بیش از معمول طول کشیده است. هنوز در حال انجام است، لازم نیست دوباره بزنید.',
  trade_keep: 'ادامهٔ معامله',
  // Coin and money run in opposite directions. A buyer gets coin from the partner, yet in
  // trade_open_money_buyer the amount goes to the partner; for sellers both are reversed. Check
  // the preposition when copying one of these four.
  trade_open_buyer: ({ partner, coin }: Values<'partner' | 'coin'>) => `دارید ${coin} از ${partner} می‌خرید`,
  trade_open_seller: ({ partner, coin }: Values<'partner' | 'coin'>) => `دارید ${coin} به ${partner} می‌فروشید`,
  trade_next: ({ partner, money }: Facts) => `بعدی: ${partner}، ${money}`,
  trade_not_released: ({ coin }: Facts) => `${coin} تحویل داده نشد و هنوز قفل است.`,
  trade_open_money_buyer: ({ amount, partner }: Values<'amount' | 'partner'>) => `${amount} به ${partner}`,
  trade_open_money_seller: ({ amount, partner }: Values<'amount' | 'partner'>) => `${amount} از ${partner}`,
  // Persian keeps the noun singular after a number, so one form does for count 1 and count 5
  // alike.
  trade_open_more: ({ count }: Values<'count'>) => `${count} معاملهٔ دیگر`,
  trade_task_pay: 'حالا بپردازید',
  trade_task_say_paid: 'پرداخت خود را تأیید کنید',
  trade_task_release: 'ببینید پول رسیده باشد، بعد تحویل دهید',
  trade_task_redeem: 'کارت هدیه را مصرف کنید، بعد تحویل دهید',
  trade_task_deposit: 'رمزارز خود را واریز کنید',
  trade_task_prove: 'رسید پرداخت را اضافه کنید',
  trade_may_be_old: 'الان به سرورهای ما وصل نیستید و شاید این عوض شده باشد. همچنان تلاش می‌کنیم.',
  trade_not_found: 'چنین معامله‌ای در حساب شما نیست. شماره‌اش را بررسی کنید.',
  trade_confirm_sent_to: ({ money, account }: Values<'money' | 'account'>) => `${money} را به ${account} فرستاده‌اید؟`,
  // Applies once coin is locked. Before that, trade_cancel_before_start is the fitting text, as
  // both sides simply keep what they have.
  trade_cancel_explanation: ({ partner, coin }: Facts) => `${coin} به ${partner} برمی‌گردد و چیزی به شما نمی‌رسد.`,
  trade_cancel_before_start: 'هنوز چیزی قفل نشده است. معامله تمام می‌شود و هر کس آنچه دارد نگه می‌دارد.',
  trade_cancel_not_when_paid: 'اگر پول را فرستاده‌اید، لغو نکنید.',
  trade_cancel_after_paying: ({ partner }: Facts) =>
    `پرداخت این معامله اعلام شده است. اگر پولتان دست ${partner} است، لغو نکنید. به جای آن اعتراض ثبت کنید تا تیم پشتیبانی کمکتان کند.`,
  // Does not suggest opening a dispute, as trade_cancel_after_paying does, because support is
  // already looking at this trade.
  trade_cancel_in_dispute: ({ partner }: Facts) =>
    `اگر به ${partner} پرداخت شده است، لغو نکنید. تیم پشتیبانی همین حالا این معامله را بررسی می‌کند.`,
  trade_where_is_money: 'پولتان الان کجاست؟',
  trade_money_not_sent: 'در حساب خودم. اصلاً آن را نفرستادم.',
  trade_money_returned: 'به حسابم برگشت.',
  trade_see_full_amount: ({ money }: Facts) => `تمام ${money} را آنجا می‌بینم`,
  trade_looked_for_message: ({ memo }: Values<'memo'>) => `دنبال انتقالی با شرح ${memo} گشتم`,
  trade_release_question: ({ coin }: Facts) => `${coin} را تحویل می‌دهید؟`,
  trade_release_later: 'هنوز نه',
  trade_release_confirm: ({ coin }: Facts) => `تحویل ${coin}`,
  trade_release_is_final: ({ partner, coin }: Facts) =>
    `${coin} همان لحظه به ${partner} می‌رسد. این کار برگشت‌پذیر نیست.`,
  trade_money_is_there: ({ money }: Facts) => `حسابی را که در آن پول می‌گیرم دیدم و ${money} آنجاست`,
  trade_remind_partner: ({ username }: Values<'username'>) => `یادآوری به ${username}`,
  trade_what_happened: 'چه شد؟',

  // What they think of each other
  trade_feedback_question: ({ user }: Values<'user'>) => `معامله با ${user} چطور بود؟`,
  trade_feedback_words: 'نظر شما، برای همه (اختیاری)',
  trade_feedback_send: 'ارسال',
  survey: 'نظرسنجی',
};
