/*
 * Covers the Turkish wording for four ways of using coins: investments with or without a loan, the
 * shared lending pool, funds, and loans for a fixed time. Short lines are strings or string
 * templates; texts with bold parts or a clickable name return markup. Callers bring the amounts,
 * prices and percentages already worked out and pick the entry that fits the state, so these texts
 * contain no calculation and no choice. What has to stay consistent is the direction: above or
 * below, earned or paid, into or out of.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { P, VText } from '@/ui/markup';
import type { invest as english } from '../en/invest';

/**
 * Inputs come in three kinds. Values are put into templates that give a string, Nodes become
 * children of the returned markup, and onClick is a handler that the text merely attaches. Except
 * where setup_auto_close_title writes USDT itself, amounts and prices get no currency from these
 * sentences, so they must arrive with it. Inputs called percentage arrive as bare numbers because
 * the sentence writes the sign, in front as Turkish does; inputs called percent must bring their
 * own sign.
 */
export const invest: Translated<typeof english> = {
  // Investments
  you_re_investing_form_title: ({ coinName }: Values<'coinName'>) => `${coinName} yatırımı yapıyorsunuz`,
  // Expects the shortfall, not the full price of the investment. If 100 USDT is needed and 70 is
  // there, '30 USDT' gives "30 USDT daha gerekiyor".
  not_enough_usdt_to_start_investment_msg: ({ formattedAmount }: Values<'formattedAmount'>) =>
    `Bu yatırımı başlatmak için ${formattedAmount} daha gerekiyor.`,
  // The percent sign is plain text inside the bold part, directly before the node, so 45 shows as
  // "%45" and a value with its own sign would show two. The figure is a fall in the coin's price,
  // not the share of the money lost. The text promises a refund only if something is left after
  // the loan is settled.
  investment_liquidited_loss_warning: ({ liquidatedLossPercentage }: Nodes<'liquidatedLossPercentage'>) => (
    <VText>
      <VText>
        Coinin fiyatı yaklaşık <VText bold>%{liquidatedLossPercentage}</VText>&nbsp;düşerse krediyi kapatmak için
        yatırımınızı kapatır, bir şey kalırsa cüzdanınıza iade ederiz.
      </VText>
    </VText>
  ),
  // Two amounts for the same investment: 0.5, 'Bitcoin' and 1000 give "0.5 Bitcoin için, yani 1000
  // USDT". Since USDT is written in the sentence, originalUsdtAmount has to be a bare number in
  // that unit. The &nbsp; after each bold number keeps it on one line with what it counts, and
  // also supplies the space between the bold tag and the next word.
  setup_auto_close_title: ({
    coinAmount,
    coinName,
    originalUsdtAmount,
  }: Nodes<'coinAmount' | 'coinName' | 'originalUsdtAmount'>) => (
    <VText>
      <P>
        <VText bold>{coinAmount}</VText>&nbsp;{coinName} için, yani <VText bold>{originalUsdtAmount}</VText>&nbsp;USDT
        tutarındaki bir yatırım için otomatik kapatma kuruyorsunuz
      </P>
    </VText>
  ),
  // The file type stands before "olarak" (as), so a short name such as 'CSV' is enough: "Açık
  // yatırımlar, CSV olarak".
  download_open_investments: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>Açık yatırımlar, {downloadType} olarak</VText>
  ),
  // The counterpart for closed investments. Both labels share one pattern, so the first word is
  // all that tells the two downloads apart.
  download_finalized_investments: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>Kapanmış yatırımlar, {downloadType} olarak</VText>
  ),
  // The name comes first and the code in parentheses: 'Bitcoin' and 'BTC' give "Bitcoin (BTC)
  // yatırımınızı". The order of payment is part of the message: the loan is settled first and the
  // user gets the rest. With a sale of 1500 and a loan of 1000, that leaves 500 before any fees.
  stop_instruction_content: ({ coinCurrency, coinName }: Values<'coinCurrency' | 'coinName'>) =>
    `${coinName} (${coinCurrency}) yatırımınızı piyasa fiyatından satarız. Size kredi verdiysek önce o ödenir. Kalanı cüzdanınıza geçer.`,

  // Outside exchanges for derivatives
  derivatives_kine_io_inform: ({ onClick }: { onClick: () => void }) => (
    <VText>
      100x kaldıraca kadar, sınırsız likidite ve çok düşük fiyat kaymasıyla süresiz vadeli işlem yapın. Ziyaret edin:{' '}
      <VText color="primary" onClick={onClick}>
        Kine Exchange
      </VText>
    </VText>
  ),
  // There is no address in this text: the highlighted name carries the handler, and the caller
  // decides where a press leads. The {' '} before it is needed because the tag starts on a new
  // source line, and without it the name would stick to the colon.
  derivatives_delta_exchange_inform: ({ onClick }: { onClick: () => void }) => (
    <VText>
      100x kaldıraca kadar türev işlemi yapın. Ziyaret edin:{' '}
      <VText color="primary" onClick={onClick}>
        Delta Exchange
      </VText>
    </VText>
  ),
  // Same handler and same destination name as the entry above, but worded as a list point that
  // ends in a colon. The leverage figure is written out in each of these texts, so a change to it
  // has to be made in every one.
  derivatives_notice_delta_exchange_li_2: ({ onClick }: { onClick: () => void }) => (
    <VText>
      100x kaldıraca kadar işlem yapabileceğiniz yer:{' '}
      <VText color="primary" onClick={onClick}>
        Delta Exchange
      </VText>
    </VText>
  ),

  // Choosing a coin
  invest_title: 'Coinlere yatırım yapın',
  invest_note: 'Bir coin ve bir tutar seçin. Yatırımınızı istediğiniz zaman kapatabilirsiniz.',
  invest_risk: 'Coinler yükseldikleri kadar hızlı düşebilir. Yalnızca kaybetmeyi göze alabileceğiniz parayı yatırın.',
  invest_coin_closed: 'Şimdilik kapalı',
  invest_coin_unavailable: 'Şu anda bu coine yatırım yapamazsınız. Başka birini seçin.',
  invest_other_coin: 'Başka bir coin seç',
  invest_whose_money: 'Kimin parası yatırılıyor',
  invest_own_money: 'Yalnızca kendi paranız',
  invest_with_loan: '2x: size aynı tutarda kredi veririz',
  invest_coins_for: 'Coin alınacak tutar',
  // Says what the loan can cost before the investment starts. With 'BTC', '50.000 USDT', '90 USDT'
  // and '100 USDT' it reads as losing about 90 of the user's own 100 once one coin costs 50.000.
  // The loss is a part of amount, so amount must be the user's own money without the loan. The
  // last clause has to stay, because a fast fall can take more than the estimate.
  invest_loss_with_loan: ({ coin, price, loss, amount }: Values<'coin' | 'price' | 'loss' | 'amount'>) =>
    `Bu, 1\u00a0${coin} fiyatı yaklaşık ${price} olunca gerçekleşir. O zaman ${amount} paranızdan yaklaşık ${loss} kaybedersiniz, fiyat hızlı düşerse daha fazlasını.`,
  invest_check: 'Yatırımınızı kontrol edin',
  // A button label that names the sum, so it has to be updated with each change of the amount
  // field: '100 USDT' gives "100 USDT ile yatırım yap".
  invest_now: ({ amount }: Values<'amount'>) => `${amount} ile yatırım yap`,
  invest_not_started: 'Yatırımınız başlatılmadı. Kontrol edip tekrar deneyin.',

  // Articles about coins
  invest_articles: 'Başkalarının coinler hakkında yazdıkları',
  // "hakkında" follows the bare coin name, which therefore needs no ending.
  invest_articles_about: ({ coin }: Values<'coin'>) => `${coin} hakkında yazılar`,
  invest_articles_all: 'Tüm yazılar',
  invest_articles_none: 'Burada henüz yazı yok',
  // The source comes last, after a colon, so a publication name of whatever length or language
  // leaves the Turkish grammar alone.
  invest_article_whole: ({ source }: Values<'source'>) => `Tamamını okuyun: ${source}`,

  // Starting an investment, and what became of it
  mangage_investments: 'Yatırımlarınız',
  investments_list_empty: 'Burada yatırım yok.',
  start_investment: 'Yatırım yap',
  starting_amount: 'Yatırım tutarınız',
  loan_capital: 'Size verdiğimiz kredi',
  confirm_starting_investment_message: 'Bu yatırım başlatılsın mı?',
  confirm_starting_investment_margin2x_message:
    'Bu yatırım krediyle başlatılsın mı? Fiyat düşerse zararla kapatılabilir.',
  investment_created_successfully: 'Yatırımınız oluşturuldu.',
  investment_waiting_for_deposit: 'Paranız bekleniyor',
  auto_cancel_after: 'İptal edilmesine kalan süre:',
  investment_stopped_time: 'Kapanış',
  investment_aborted_by_user: 'Bu yatırımı iptal ettiniz.',
  investment_aborted_by_timeout_deposit: 'İptal edildi: Para zamanında gelmedi.',
  investment_aborted_by_cancelled_amm_order: 'İptal edildi: Coinler alınamadı.',
  investment_aborted_by_liquidity: 'İptal edildi: Piyasada bu tutar için yeterli coin yoktu.',
  investment_nothing_taken: 'Cüzdanınızdan hiçbir şey alınmadı.',
  take_profit_stop_loss: 'Yatırımı kapat',
  stop_instruction: 'Kapatınca ne olur',
  setup_auto_close_current_profit: 'Şu anki kâr',
  setup_auto_close_current_loss: 'Şu anki zarar',
  investment_auto_close_setup_success: 'Sınırlarınız kaydedildi. Birine ulaşılınca yatırımı kapatırız.',
  investment_limits_removed: 'Sınırlarınız kaldırıldı. Artık bu yatırımı kapatmazlar.',
  message_auto_send_csv_via_email_for_open_investments: 'Açık yatırımlarınızı e-posta adresinize gönderiyoruz.',
  message_auto_send_csv_via_email_for_finalized_investments:
    'Kapanmış yatırımlarınızı e-posta adresinize gönderiyoruz.',

  // What an investment is worth, and what ends it
  open_investments_list: 'Açık',
  finalized_investments_list: 'Kapalı',
  profit: 'Kâr',
  loss: 'Zarar',
  investment_status_awaiting: 'Paranız bekleniyor',
  investment_status_starting: 'Coinler alınıyor',
  investment_status_started: 'Açık',
  investment_status_ending: 'Coinler satılıyor',
  investment_status_stopped: 'Kapalı',
  investment_status_aborted: 'İptal edildi',
  investment_status_rejected: 'Kabul edilmedi',
  investment_payout_now: 'Şimdi kapatırsanız yaklaşık alacağınız',
  investment_payout_coming: 'Yaklaşık alacağınız',
  investment_paid_out: 'Aldığınız',
  investment_loan_repaid: 'Kapatılan kredi',
  // An estimate on purpose: the sale happens at the market price of that moment, so the amount
  // received can differ from the one shown here.
  investment_payout_about: ({ amount }: Values<'amount'>) =>
    `O andaki piyasa fiyatına göre yaklaşık ${amount} alırsınız.`,
  investment_price_now: 'Şu anki fiyat',
  investment_bought_at: 'Alış fiyatınız',
  investment_closes_take_profit: 'Kârla kapanacağı fiyat',
  investment_closes_stop_loss: 'Zararla kapanacağı fiyat',
  investment_closes_liquidation: 'Krediyi ödemek için kapanacağı fiyat',
  // The word "altında" already says the direction, so the percentage must be positive. With a
  // price of 200 now and a closing price of 180, the caller passes 10 and gets "şu ankinin %10
  // altında"; -10 would print "%-10".
  investment_price_lower: ({ percentage }: Values<'percentage'>) => `şu ankinin %${percentage} altında`,
  // For closing prices above the current one: 200 now and 230 later is 15. The caller compares the
  // two prices first and then picks this entry or the one before.
  investment_price_higher: ({ percentage }: Values<'percentage'>) => `şu ankinin %${percentage} üstünde`,
  // Belongs to a closing price that has not been reached yet, so the amount is what would be paid
  // at that price and not at today's.
  investment_payout_then: ({ amount }: Values<'amount'>) => `Yaklaşık ${amount} alırsınız`,
  // Fits only an investment that nothing closes when the price falls, neither a loss limit nor a
  // loan. With either of those in place the first sentence would be untrue. The amount is the
  // whole sum invested, since a worthless coin takes all of it.
  investment_risk_of_all: ({ coin, amount }: Values<'coin' | 'amount'>) =>
    `Fiyat düşerse bu yatırımı hiçbir şey kapatmaz. ${coin} değersiz kalırsa ${amount} paranızın tamamını kaybedersiniz.`,
  // Brings the closing price and its distance from today's price into one line: 200 now and 150 at
  // closing gives "%25 altında". Both figures have to come from the same current price, or the
  // line contradicts itself.
  investment_next_closing: ({ price, percentage }: Values<'price' | 'percentage'>) =>
    `Zararla kapanacağı fiyat: ${price}, şu ankinin %${percentage} altında`,
  investment_no_closing: 'Fiyat düşerse onu hiçbir şey kapatmaz',
  investment_closes_for_loan: 'Fiyat çok düşerse krediyi ödemek için bu yatırımı kapatırız.',
  investment_risk: 'Kredinin riski',
  liquidity_risk_level_of_low: 'Düşük',
  liquidity_risk_level_of_medium: 'Orta',
  liquidity_risk_level_of_high: 'Yüksek',
  investment_closed_by_take_profit: 'Kâr al sınırınıza ulaşıldı, bu yatırımı kapattık.',
  investment_closed_by_stop_loss: 'Zarar durdur sınırınıza ulaşıldı, bu yatırımı kapattık.',
  investment_closed_by_liquidation:
    'Fiyat o kadar düştü ki krediyi ödemek için coinleri sattık. Bir şey kaldıysa cüzdanınıza geçti.',
  investment_started_time: 'Başlangıç',
  investment_too_large: 'Bu, tek bir yatırım için çok fazla. Daha az girin.',
  investment_covered: 'Cüzdanınızda yeterli para var. Yatırım birazdan başlıyor.',
  investment_money_late: 'Çok geç gelen para cüzdanınızda kalır.',
  investment_waits_for_trade: 'Süre dolmadan bir işlem açarsanız yatırımınız o işlemi bekler.',
  // Written in the first person singular because the user is the one speaking; elsewhere the texts
  // use "we" for the business. The reference goes at the start so that it identifies the
  // investment at once.
  intercom_message_with_ref: ({ ref }: Values<'ref'>) => `${ref} hakkında bir sorum var.`,
  investment_set_limits: 'Sınır koy',
  investment_take_profit: 'Kâr al: kâr şuna ulaşınca kapat',
  investment_stop_loss: 'Zarar durdur: zarar şuna ulaşınca kapat',
  // Turns a limit typed as profit or loss into the coin price at which it takes effect, together
  // with the approximate payout. The price is per single coin, as the "1" shows, and the no-break
  // space keeps that number with the coin's name.
  investment_limit_hint: ({ coin, price, amount }: Values<'coin' | 'price' | 'amount'>) =>
    `1\u00a0${coin} fiyatı ${price} olunca. Yaklaşık ${amount} alırsınız.`,
  investment_limit_positive: '0 üzerinde bir sayı girin veya boş bırakın.',
  investment_limit_passed: 'Fiyat bunu zaten geçti. Daha fazla girin.',
  // The bound is exclusive: "altında" means below, so with 50 a rate of 49 is accepted and 50 is
  // not. A check that allowed the bound itself would disagree with this message.
  investment_limit_too_deep: ({ percentage }: Values<'percentage'>) => `%${percentage} altında bir oran girin.`,
  // The percentage is measured from the price paid, unlike investment_price_lower, which measures
  // from the current price. Bought at 100 and closed at 55 gives "%45 altına", whatever the coin
  // costs today. Here the price is the bold part and the percentage is plain, with its sign
  // written in the text. As in the shorter warning, money is returned only if some is left.
  liquidity_risk_explanation: ({
    baseCoin,
    liquidatedLossPercentage,
    liquidatedPrice,
  }: Nodes<'baseCoin' | 'liquidatedLossPercentage' | 'liquidatedPrice'>) => (
    <VText>
      1&nbsp;{baseCoin} fiyatı yaklaşık <VText bold>{liquidatedPrice}</VText>&nbsp;olursa, yani aldığınız fiyatın
      yaklaşık %{liquidatedLossPercentage} altına düşerse, krediyi ödemek için yatırımınızı kapatır, bir şey kalırsa
      cüzdanınıza iade ederiz.
    </VText>
  ),

  // Lending and borrowing in the pool
  lending_banner_title: 'Coinlerinizi borç verin veya teminat gösterip borç alın',
  lending_banner_subtitle:
    'Her saniye faiz kazanın. Bir borcun teminatı olmayan kısmı, havuzda yeterince varsa istediğiniz zaman çekin.',
  lending_asset_list: 'Coinler',
  asset_name: 'Coin',
  lending_apy_header: 'Yıllık oran',
  borrow: 'Borç al',
  repay: 'Öde',
  lending_enter_value: 'Bir tutar girin',
  earn_hero_title: 'Siz uyurken bile para kazanın',
  earn_hero_text: 'Daha yüksek kaldıraç; kredi yok, zorunlu satış yok',
  // The input can be a coin or a sum with its coin, because an indefinite object takes no ending:
  // both 'USDT' and '100 USDT' read correctly before "borç ver".
  lending_supply_this: ({ what }: Values<'what'>) => `${what} borç ver`,
  // Differs from the label for lending by a single verb, "al" against "ver", so mixing up the two
  // keys would reverse the action with hardly a visible change.
  lending_borrow_this: ({ what }: Values<'what'>) => `${what} borç al`,
  // Takes back coins that were lent to the pool; "çek" does not mention debt, unlike the two
  // labels before it.
  lending_withdraw_this: ({ what }: Values<'what'>) => `${what} çek`,
  // For paying back a loan from the pool. The input is the sum being paid, which may be less than
  // the whole debt.
  lending_repay_this: ({ what }: Values<'what'>) => `${what} öde`,
  lending_insufficient_balance: 'Kullanılabilir bakiyeniz yeterli değil',
  lending_exceed_supply_limit: 'Havuzun alabileceğinden fazla',
  lending_exceed_borrow_limit: 'Borç alabileceğinizden fazla',
  lending_exceed_withdraw_limit: 'Çekebileceğinizden fazla',
  lending_login_to_continue: 'Devam etmek için giriş yapın',
  lending_borrow_limit: 'En fazla borç alabileceğiniz',
  lending_withdraw_available: 'Çekebileceğiniz',
  lending_borrowed: 'Borcunuz',
  lending_borrowed_coin: 'Borç alınan coin',
  lending_collateral_coin: 'Teminat',
  lending_no_collateral_title: 'Önce teminat gerekiyor',
  lending_no_collateral_description: 'Havuza bir coin borç verin. Sonra onu teminat gösterip borç alabilirsiniz.',
  lending_balance_less_than_borrowed_amount: 'Kullanılabilir bakiyeniz borcunuzdan az. Bir kısmını ödeyebilirsiniz.',
  // Speaks of the free balance in the borrowed coin, so that coin's name goes in and not the
  // collateral's.
  lending_nothing_to_repay_with: ({ coin }: Values<'coin'>) => `Ödeme yapacak kullanılabilir ${coin} bakiyeniz yok.`,
  lending_status_good: 'Düşük risk',
  lending_status_normal: 'Orta risk',
  lending_status_high: 'Yüksek risk',
  lending_other_coin: 'Başka bir coin seç',
  lending_transaction_reference_id: 'Numara',

  // How a loan stands, and what can happen to its collateral
  lending_risk_title: 'Teminatınızın satılmasına ne kadar var',
  // Asks how far a coin can fall, which matters for a coin given as collateral: the cheaper it
  // gets, the less of the debt it covers.
  lending_risk_can_fall: ({ coin }: Values<'coin'>) => `Teminatınız satılmadan önce ${coin} ne kadar düşebilir`,
  // The opposite risk, for a coin that is owed: when its price rises, the debt grows while the
  // collateral stays the same. Choosing between this and the previous entry depends on the coin's
  // role in the loan.
  lending_risk_can_rise: ({ coin }: Values<'coin'>) => `Teminatınız satılmadan önce ${coin} ne kadar yükselebilir`,
  // The price at which the sale happens comes first and the current one second. '80 USDT' and '100
  // USDT' give "Satılacağı fiyat: 80 USDT · Şimdi: 100 USDT". Both need the same currency to be
  // comparable, and swapped inputs would still look plausible.
  lending_risk_fall_to: ({ price, now }: Values<'price' | 'now'>) => `Satılacağı fiyat: ${price} · Şimdi: ${now}`,
  lending_risk_can_lose: 'Teminatınız satılmadan önce ne kadar değer kaybedebilir',
  lending_risk_sale: 'Burada satarız',
  lending_risk_now: 'Şimdi',
  // "şu fiyata" points to a price that is not part of the sentence, so the figure has to be shown
  // right beside it.
  lending_risk_price_falls: ({ coin }: Values<'coin'>) => `${coin} şu fiyata düşerse satarız`,
  // Also leaves the figure to its surroundings, and is meant for a sale price above the current
  // one.
  lending_risk_price_rises: ({ coin }: Values<'coin'>) => `${coin} şu fiyata yükselirse satarız`,
  // Repeats the second half of lending_risk_fall_to on its own, so the two should keep the same
  // word for "now".
  lending_risk_price_now: ({ price }: Values<'price'>) => `Şimdi: ${price}`,
  lending_risk_no_single_price: 'Şu anda tek bir coinin fiyatı tek başına satışa yol açamaz.',
  lending_risk_what_happens:
    'Yalnızca borcunuzun gerektirdiği kadar satarız, kalanı sizin kalır. Satışın geri dönüşü yok.',
  lending_risk_what_happens_several:
    'Yalnızca borcunuzun gerektirdiği kadar satarız, kalanı sizin kalır. Satışın geri dönüşü yok. Her fiyat, diğerleri olduğu gibi kalırsa geçerlidir.',
  lending_risk_warning:
    'Teminatınız satılmaya yakın. Şimdi borcunuzun bir kısmını ödeyin veya daha fazla coin borç verin.',
  lending_risk_sold_now: 'Teminatınızın değeri artık borcunuza yetmiyor. Borcu ödemek için satılıyor.',
  lending_risk_no_loan: 'Kredi havuzuna borcunuz yok, bu yüzden fiyat değişimi havuzdaki coinlerinizi kaybettirmez.',
  lending_risk_no_loan_after:
    'O zaman kredi havuzuna borcunuz kalmaz ve fiyat değişimi havuzdaki coinlerinizi kaybettirmez.',
  lending_risk_unknown:
    'Şu anda tüm fiyatları bilmiyoruz, bu yüzden teminatınızın satılmasına ne kadar olduğunu söyleyemiyoruz.',

  // The pool
  lending_pool_supplied: 'Havuza borç verilen',
  lending_pool_borrowed: 'Havuzdan borç alınan',
  lending_pool_available: 'Şu anda kullanılabilir',
  lending_pool_coins: 'Coinler',
  lending_sort_by_rate: 'Yıllık orana göre sırala',
  lending_how_to_supply: 'Borç vermek nasıl işler',
  lending_how_to_supply_step_1: 'Bir coin seçin',
  lending_how_to_supply_step_1_text: 'Listeden, cüzdanınızda olan herhangi bir coin.',
  lending_how_to_supply_step_2: 'Havuza borç verin',
  lending_how_to_supply_step_2_text: 'Cüzdanınızdan çıkar ve her saniye faiz kazanır.',
  lending_how_to_supply_step_3: 'Geri alın',
  lending_how_to_supply_step_3_text:
    'Faiziyle birlikte; havuzda o coinden yeterince olunca ve hiçbir borcunuz için gerekmiyorsa.',
  lending_how_to_borrow: 'Borç almak nasıl işler',
  lending_how_to_borrow_step_1: 'Bir coin borç verin',
  lending_how_to_borrow_step_1_text:
    'Teminatınız olur ve faiz kazanmayı sürdürür. Borcunuz için gereken kısım, siz ödeyene kadar orada kalır.',
  lending_how_to_borrow_step_2: 'Teminat gösterip borç alın',
  lending_how_to_borrow_step_2_text: 'Değerinin bir kısmına kadar. Bu oran her coinde farklıdır.',
  lending_how_to_borrow_step_3: 'İstediğiniz zaman ödeyin',
  lending_how_to_borrow_step_3_text: 'O zamana kadar faiz her saniye artar.',
  lending_how_to_borrow_step_3_foot_note:
    'Teminatınızın değeri artık borcunuza yetmezse borcu ödemek için onu satarız. Buna ne kadar yakın olduğunu görebilirsiniz.',

  // What somebody has there
  lending_total_supplied: 'Borç verdiğiniz',
  lending_total_borrowed: 'Borcunuz',
  lending_average_rate: 'Yıllık ortalama kazancınız',
  lending_limit_use: 'Limitinizin kullanımı',
  lending_supply_empty: 'Hiç coin borç vermediniz.',
  lending_borrow_empty: 'Kredi havuzuna borcunuz yok.',
  lending_supply_assets: 'Coin borç ver',
  lending_borrow_assets: 'Coin borç al',
  lending_take_back: 'Çek',
  // The sentence adds no percent sign, so percent has to contain it: '%4' gives "yılda %4". A bare
  // 4 would read as four a year with no unit.
  lending_rate_earned: ({ percent }: Values<'percent'>) => `Kazandığınız faiz: yılda ${percent}`,
  // The borrower's side of the line above, with the same ready-formatted rate. Earned and paid
  // rates are separate figures, so each must be passed to its own entry.
  lending_rate_paid: ({ percent }: Values<'percent'>) => `Ödediğiniz faiz: yılda ${percent}`,
  // A running total up to now, not a yearly rate, so it takes an amount with its coin.
  lending_interest_earned: ({ amount }: Values<'amount'>) => `Şu ana kadarki faiz: ${amount}`,

  // The form
  lending_amount: 'Tutar',
  lending_choose_coin: 'Bir coin seçin',
  lending_rate_supply: 'Yıllık kazancınız',
  lending_rate_borrow: 'Yıllık ödeyeceğiniz',
  lending_utilization: 'Borç limitinizin kullanılan kısmı',
  lending_limit_left: 'Borç limitinizden kalan',
  lending_pool_room: 'Havuzda kalan yer',
  // For a coin that the pool does not have at all, which rules out lending and borrowing together.
  // When only one direction is closed, the two entries further down apply.
  lending_coin_unknown: ({ coin }: Values<'coin'>) => `Havuzda ${coin} yok. Burada onu borç veremez veya alamazsınız.`,
  lending_see_coins: 'Havuzdaki coinleri gör',
  // "Şu anda" (right now) presents this as temporary, and only lending is ruled out; borrowing the
  // same coin may still be possible.
  lending_supply_closed: ({ coin }: Values<'coin'>) => `Şu anda ${coin} borç verilemiyor.`,
  // Closes the other direction only, so a coin can need this message while its lending form keeps
  // working.
  lending_borrow_closed: ({ coin }: Values<'coin'>) => `Şu anda ${coin} borç alınamıyor.`,
  lending_withdraw_warning:
    'Borcunuz var. Yalnızca onun gerektirmediği kısmı çekebilirsiniz ve her çekim teminatınızın satılmasını yaklaştırır.',
  // The amount is what the pool still has to hand out, not what the user asked for. If 500 is
  // requested and 200 is there, the 200 goes in.
  lending_pool_short: ({ amount }: Values<'amount'>) => `Havuzda şu anda yalnızca ${amount} var.`,
  // Here the limit is on the way in: the amount is the room left. A pool that may hold 1000 and
  // holds 950 can take 50 more, and 50 is the figure to pass.
  lending_pool_full: ({ amount }: Values<'amount'>) => `Havuz şu anda yalnızca ${amount} daha alabilir.`,
  // The coin stands directly before "borcunuz", so only debt in that coin is denied; the user may
  // still owe others.
  lending_nothing_owed: ({ coin }: Values<'coin'>) => `${coin} borcunuz yok.`,
  lending_repay_with: 'Ödeme kaynağı',
  lending_repay_from_wallet: 'Cüzdanınız',
  lending_repay_from_collateral: 'Teminatınız',
  lending_repay_note: 'Önümüzdeki iki dakikanın faizi dahildir. Fazlası cüzdanınızda kalır.',
  lending_collateral_note:
    'Piyasa fiyatından, ücret dahil bir tahmin. Borcunuzu ödemek için gerekenden fazlasını satmayız.',
  lending_collateral_too_much: 'Teminatınız bundan az.',
  lending_collateral_none: 'Şu anda bu tutarı satamıyoruz. Başka bir tutar deneyin veya cüzdanınızdan ödeyin.',
  lending_after_supply: 'Coinler cüzdanınızdan çıkar. Havuzda yeterince olunca geri alabilirsiniz.',
  lending_request_pending: 'Talebiniz bekliyor.',
  lending_request_processing: 'Talebiniz gerçekleştiriliyor.',
  lending_request_processed: 'Tamamlandı.',
  lending_request_cancelled: 'İptal edildi: Havuz artık bunu yapamıyordu. Paranız olduğu yerde kaldı.',
  lending_request_details: 'Ayrıntıları gör',

  // Its requests
  lending_transactions_empty: 'Burada henüz bir şey yok. Bir coin borç verin veya borç alın, burada görürsünüz.',
  lending_transaction_status_pending: 'Bekliyor',
  lending_transaction_status_processing: 'Sürüyor',
  lending_transaction_status_processed: 'Tamamlandı',
  lending_transaction_status_cancelled: 'İptal edildi',
  lending_type_supply: 'Borç verildi',
  lending_type_borrow: 'Borç alındı',
  lending_type_withdraw: 'Çekildi',
  lending_type_repay: 'Ödendi',
  lending_type_liquidation: 'Teminat satışı',
  lending_detail_amount: 'İstenen',
  lending_detail_processed: 'Gerçekleşen',
  lending_detail_fee: 'Ücret',
  lending_detail_ltv: 'Değerinin en fazla borç alınabilecek kısmı',
  lending_detail_sold: 'Satılan teminat',
  lending_detail_price: 'Fiyat',
  lending_detail_time: 'Zaman',
  lending_detail_liquidation: 'Teminatınızın değeri artık borcunuza yetmiyordu; bir kısmını satıp borcu ödedik.',
  lending_detail_liquidation_all: 'Teminatınızın değeri artık borcunuza yetmiyordu; borcu ödemek için tamamını sattık.',

  // Funds
  deposit_to_fund_success: 'Fona yatırdığınız para yolda.',
  withdraw_from_fund_success: 'Fondan çektiğiniz para yolda.',
  transactions_history: 'Yatırılan ve çekilen',
  Maximum: 'En çok',
  fund_you_have: 'Sizdeki',
  fund_assets: 'Fondaki',
  fund_shares: 'Paylar',
  fund_management_fee: 'Günlük yönetim ücreti',
  fund_performance_fee: 'Kazancından alınan ücret',
  fund_can_lose: 'Fon da değer kaybedebilir. Koyduğunuzdan azını geri alabilirsiniz.',
  fund_full: 'Bu fon şu anda dolu.',
  fund_page: 'Bu fon hakkında',
  fund_rebalances: 'Yeniden dengeleme geçmişi',
  fund_deposits: 'Yatırılanlar',
  fund_withdrawals: 'Çekilenler',
  fund_put_in: 'Yatır',
  fund_take_out: 'Çek',
  // The fund is named before the amount, although amount is listed first among the inputs. For a
  // fund called 'Alfa' and '100 USDT' it reads "Alfa fonuna 100 USDT yatırdığınızı onaylayın". The
  // ending of "fonuna" says that the money goes into the fund, and leaves the fund's own name
  // unchanged.
  fund_confirm_deposit: ({ amount, fund }: Nodes<'amount' | 'fund'>) => (
    <VText>
      <VText bold>{fund}</VText> fonuna {amount} yatırdığınızı onaylayın
    </VText>
  ),
  // Built like the deposit text, so the direction rests on "fonundan" (out of the fund) and the
  // verb "çektiğinizi". Both have to change together if the wording is edited.
  fund_confirm_withdrawal: ({ amount, fund }: Nodes<'amount' | 'fund'>) => (
    <VText>
      <VText bold>{fund}</VText> fonundan {amount} çektiğinizi onaylayın
    </VText>
  ),

  // Loans for a fixed time
  fixed_lending_active_loans: 'Açık krediler',
  fixed_lending_borrow_amount: 'Alacağınız kredi',
  fixed_lending_collateral_amount: 'Teminatınız',
  fixed_lending_collateral: 'Teminat',
  fixed_lending_total_debt: 'Toplam borcunuz',
  fixed_lending_borrowed: 'Alınan kredi',
  fixed_lending_was_sold_at: 'Teminatın satıldığı fiyat',
  // The smaller amount has to be first: '100 USDT' and '5000 USDT' give "100 USDT ile 5000 USDT
  // arası". The values are not sorted here.
  fixed_lending_range: ({ least, most }: Values<'least' | 'most'>) => `${least} ile ${most} arası`,
  fixed_lending_term: 'Kaç günlüğüne',
  fixed_lending_rate: 'Yıllık faiz',
  fixed_lending_interest: 'Bu kredinin faizi',
  fixed_lending_due: 'Son ödeme',
  fixed_lending_time_left: 'Kalan süre',
  fixed_lending_late: 'O zamana kadar ödenmeyen kısmı teminatınızdan alırız.',
  // Names the sum to be borrowed, not the total to repay, which also includes interest.
  fixed_lending_borrow: ({ amount }: Values<'amount'>) => `${amount} kredi al`,
  fixed_lending_risk: 'Teminatınız ne zaman satılır',
  fixed_lending_risk_explained:
    'Fiyatı burada gösterilene düşünce veya kredi zamanında ödenmeyince satarız. Yalnızca borcunuzu ödeyecek kadar satarız. Bir şey kalırsa cüzdanınıza geri döner.',
  fixed_lending_near_sale: 'Teminatınız satılmaya yakın. Şimdi kredinizin bir kısmını ödeyin veya teminat ekleyin.',
  // One entry is enough for every count, as the noun doesn't change after a number: 1 gives "1
  // gün" and 30 gives "30 gün".
  fixed_lending_days: ({ count }: Values<'count'>) => `${count} gün`,
  fixed_lending_created: 'Krediniz cüzdanınızda.',
  fixed_lending_collateral_added: 'Kredinizin artık daha fazla teminatı var.',
  fixed_lending_repaid: 'Bu kredi kapandı. Teminatınız cüzdanınıza geri döndü.',
  fixed_lending_liquidated: 'Bu kredi kapatıldı: Ödemek için teminat sattık. Bir şey kaldıysa cüzdanınıza geçti.',
  fixed_lending_payment_arrived: 'Ödemeniz geldi.',
};
