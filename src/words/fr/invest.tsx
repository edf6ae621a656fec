/*
 * Supplies the French text for investments, the lending pool, funds and loans for a fixed time.
 * Entries come in three shapes: fixed strings, functions returning a string, and functions
 * returning JSX where part of the text is bold or can be clicked. The functions only place what
 * they are given, so rounding, decimal commas and units are settled before the call. Many
 * sentences also state product rules, such as a loan being repaid before the rest reaches the
 * wallet. The same rule returns in several entries, so a change to one means checking its
 * neighbours.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { P, VText } from '@/ui/markup';
import type { invest as english } from '../en/invest';

/**
 * The parameter type follows the result. Entries that build a template string take Values, while
 * those that return JSX and show what they are given take Nodes. The difference matters when an
 * entry changes shape: a React element placed in a template string would print as "[object
 * Object]", so text that needs bold parts has to become JSX. As in the other tables, the English
 * one is imported for its type only.
 */
export const invest: Translated<typeof english> = {
  // Investments
  you_re_investing_form_title: ({ coinName }: Values<'coinName'>) => `Vous investissez en ${coinName}`,
  // The amount is what is still lacking, not what the investment costs. With 75 USDT in the wallet
  // and 100 needed, pass '25 USDT', which gives "Il vous manque 25 USDT". The text adds no unit,
  // so the amount has to bring its own.
  not_enough_usdt_to_start_investment_msg: ({ formattedAmount }: Values<'formattedAmount'>) =>
    `Il vous manque ${formattedAmount} pour commencer cet investissement.`,
  // The percent sign and the space before it are in the text, so pass the bare number: 45 gives
  // "45 %". The non-breaking space, usual in French before the sign, keeps the two on one line.
  // "Le reste éventuel" is worded to stay true when the sale leaves nothing after the loan is
  // repaid.
  investment_liquidited_loss_warning: ({ liquidatedLossPercentage }: Nodes<'liquidatedLossPercentage'>) => (
    <VText>
      <VText>
        Si le prix de la crypto baisse d'environ <VText bold>{liquidatedLossPercentage}&nbsp;%</VText>, nous fermerons
        votre investissement pour rembourser l'emprunt, et nous remettrons le reste éventuel dans votre portefeuille.
      </VText>
    </VText>
  ),
  // USDT is written in the text, so originalUsdtAmount comes without a unit, and coinAmount
  // without the coin's name. With '0,002', 'Bitcoin' and '100' it speaks of 0,002 Bitcoin and an
  // investment of 100 USDT. The explicit space after "investissement de" is needed because JSX
  // drops white space at a line break, and the words would otherwise run into the bold number.
  setup_auto_close_title: ({
    coinAmount,
    coinName,
    originalUsdtAmount,
  }: Nodes<'coinAmount' | 'coinName' | 'originalUsdtAmount'>) => (
    <VText>
      <P>
        Vous réglez la fermeture automatique pour <VText bold>{coinAmount}</VText>&nbsp;{coinName}, un investissement de{' '}
        <VText bold>{originalUsdtAmount}</VText>&nbsp;USDT
      </P>
    </VText>
  ),
  // downloadType follows "en", so it should be a bare format name: 'CSV' gives "Investissements
  // ouverts en CSV".
  download_open_investments: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>Investissements ouverts en {downloadType}</VText>
  ),
  // Uses "fermés", the word finalized_investments_list shows as its label, so the download and the
  // list it belongs to are named alike. Change the two together.
  download_finalized_investments: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>Investissements fermés en {downloadType}</VText>
  ),
  // One wording serves investments with and without a loan, because the sentence about lent money
  // begins with "Si". It also fixes the order of payment: if the coins sell for 230 and 100 was
  // lent, the 100 is repaid first and 130 goes to the wallet. The name comes before the code, as
  // in "vos Bitcoin (BTC)".
  stop_instruction_content: ({ coinCurrency, coinName }: Values<'coinCurrency' | 'coinName'>) =>
    `Nous vendrons vos ${coinName} (${coinCurrency}) au prix du marché. Si nous vous avons prêté de l'argent, il est remboursé d'abord. Le reste va dans votre portefeuille.`,

  // Outside exchanges for derivatives
  derivatives_kine_io_inform: ({ onClick }: { onClick: () => void }) => (
    <VText>
      Négociez des contrats à terme perpétuels avec un levier jusqu'à 100x, une liquidité illimitée et très peu d'écart
      de prix. Visitez{' '}
      <VText color="primary" onClick={onClick}>
        Kine Exchange
      </VText>
    </VText>
  ),
  // The text knows nothing about where the link leads: the caller passes onClick, and only the
  // coloured name reacts to it. The explicit space after "Visitez" keeps that word apart from the
  // name, since JSX would drop the line break between them.
  derivatives_delta_exchange_inform: ({ onClick }: { onClick: () => void }) => (
    <VText>
      Négociez des produits dérivés avec un levier jusqu'à 100x. Visitez{' '}
      <VText color="primary" onClick={onClick}>
        Delta Exchange
      </VText>
    </VText>
  ),
  // Takes the same onClick shape as derivatives_delta_exchange_inform, so one handler can serve
  // both. Here the name ends the sentence instead of following an invitation to visit, which is
  // why the link comes straight after "sur".
  derivatives_notice_delta_exchange_li_2: ({ onClick }: { onClick: () => void }) => (
    <VText>
      Vous pouvez négocier avec un levier jusqu'à 100x sur{' '}
      <VText color="primary" onClick={onClick}>
        Delta Exchange
      </VText>
    </VText>
  ),

  // Choosing a coin
  invest_title: 'Investir dans les cryptos',
  invest_note: 'Choisissez une crypto et un montant. Vous pouvez fermer votre investissement à tout moment.',
  invest_risk:
    "Les cryptos peuvent baisser aussi vite qu'elles montent. N'investissez que l'argent dont vous n'avez pas besoin.",
  invest_coin_closed: 'Fermé pour le moment',
  invest_coin_unavailable: 'Vous ne pouvez pas investir dans cette crypto en ce moment. Choisissez-en une autre.',
  invest_other_coin: 'Choisir une autre crypto',
  invest_whose_money: 'Quel argent est investi',
  invest_own_money: 'Seulement le vôtre',
  invest_with_loan: '2x : nous vous prêtons encore le même montant',
  invest_coins_for: 'Vous achetez des cryptos pour',
  // Opens with "C'est quand", so it reads as an explanation of something shown before it and
  // doesn't stand well alone. amount is the person's own money, without the loan. Say 100 is
  // invested and 100 lent at a price of 60 000: if the coin falls 45% to 33 000, the 200 in coins
  // loses 90, so price is 33 000, loss is 90 and amount is 100. The closing words keep the loss an
  // estimate, since a fast fall can mean selling below that price.
  invest_loss_with_loan: ({ coin, price, loss, amount }: Values<'coin' | 'price' | 'loss' | 'amount'>) =>
    `C'est quand 1 ${coin} coûte environ ${price}. Vous perdez alors environ ${loss} de vos ${amount}, et plus si le prix chute vite.`,
  invest_check: 'Vérifier votre investissement',
  // The amount needs its unit: '100 USDT' gives "Investir 100 USDT".
  invest_now: ({ amount }: Values<'amount'>) => `Investir ${amount}`,
  invest_not_started: "Votre investissement n'a pas commencé. Vérifiez-le et réessayez.",

  // Articles about coins
  invest_articles: "Ce que d'autres écrivent sur les cryptos",
  // The coin follows "sur" without an article, so a bare name or code fits: "Articles sur
  // Bitcoin".
  invest_articles_about: ({ coin }: Values<'coin'>) => `Articles sur ${coin}`,
  invest_articles_all: 'Tous les articles',
  invest_articles_none: "Pas encore d'article ici",
  // source is the name of the place that published the article, as it should be read after "sur".
  // It is shown as text only; the link has to come from whatever displays this.
  invest_article_whole: ({ source }: Values<'source'>) => `Tout lire sur ${source}`,

  // Starting an investment, and what became of it
  mangage_investments: 'Vos investissements',
  investments_list_empty: 'Aucun investissement ici.',
  start_investment: 'Investir',
  starting_amount: 'Vous investissez',
  loan_capital: 'Nous vous prêtons',
  confirm_starting_investment_message: 'Commencer cet investissement ?',
  confirm_starting_investment_margin2x_message:
    "Commencer cet investissement avec de l'argent emprunté ? Il peut être fermé à perte quand le prix baisse.",
  investment_created_successfully: 'Votre investissement est créé.',
  investment_waiting_for_deposit: 'En attente de votre argent',
  auto_cancel_after: "Temps restant avant l'annulation :",
  investment_stopped_time: 'Fermé le',
  investment_aborted_by_user: 'Vous avez annulé cet investissement.',
  investment_aborted_by_timeout_deposit: "Annulé : l'argent n'est pas arrivé à temps.",
  investment_aborted_by_cancelled_amm_order: "Annulé : les cryptos n'ont pas pu être achetées.",
  investment_aborted_by_liquidity: 'Annulé : le marché avait trop peu de cryptos pour ce montant.',
  investment_nothing_taken: "Rien n'a été pris dans votre portefeuille.",
  take_profit_stop_loss: "Fermer l'investissement",
  stop_instruction: 'Ce qui se passe à la fermeture',
  setup_auto_close_current_profit: 'Gain actuel',
  setup_auto_close_current_loss: 'Perte actuelle',
  investment_auto_close_setup_success:
    "Vos limites sont enregistrées. Nous fermons l'investissement quand l'une d'elles est atteinte.",
  investment_limits_removed: 'Vos limites sont supprimées. Elles ne ferment plus cet investissement.',
  message_auto_send_csv_via_email_for_open_investments: 'Nous vous envoyons vos investissements ouverts par e-mail.',
  message_auto_send_csv_via_email_for_finalized_investments:
    'Nous vous envoyons vos investissements fermés par e-mail.',

  // What an investment is worth, and what ends it
  open_investments_list: 'Ouverts',
  finalized_investments_list: 'Fermés',
  profit: 'Gain',
  loss: 'Perte',
  investment_status_awaiting: 'En attente de votre argent',
  investment_status_starting: 'Achat des cryptos en cours',
  investment_status_started: 'Ouvert',
  investment_status_ending: 'Vente des cryptos en cours',
  investment_status_stopped: 'Fermé',
  investment_status_aborted: 'Annulé',
  investment_status_rejected: 'Non accepté',
  investment_payout_now: 'Si vous le fermez maintenant, vous recevez environ',
  investment_payout_coming: 'Vous recevrez environ',
  investment_paid_out: 'Vous avez reçu',
  investment_loan_repaid: 'Emprunt, remboursé',
  // Uses "environ" and ties the sum to the market price at that moment, because the final figure
  // is known only once the coins are sold. Keep that reserve in any rewording, or an estimate
  // turns into a promise.
  investment_payout_about: ({ amount }: Values<'amount'>) =>
    `Vous recevez environ ${amount}, selon le prix du marché à ce moment-là.`,
  investment_price_now: 'Prix actuel',
  investment_bought_at: 'Vous avez acheté à',
  investment_closes_take_profit: 'Se ferme avec un gain à',
  investment_closes_stop_loss: 'Se ferme avec une perte à',
  investment_closes_liquidation: "Se ferme pour rembourser l'emprunt à",
  // The direction is in the words, so pass the distance without a minus sign. With the price at
  // 100 and a limit at 80, 20 gives "20% en dessous du prix actuel", whereas -20 would state the
  // direction twice. The percent sign is in the text as well.
  investment_price_lower: ({ percentage }: Values<'percentage'>) => `${percentage}% en dessous du prix actuel`,
  // The counterpart for a price above the current one, also without a sign: from 100 to 125 is 25.
  // The caller picks between the two entries by comparing the prices.
  investment_price_higher: ({ percentage }: Values<'percentage'>) => `${percentage}% au-dessus du prix actuel`,
  // The conditional "recevriez" marks a payout at a price that may never be reached.
  // investment_payout_now uses the present tense for closing at once, so the two shouldn't be
  // exchanged.
  investment_payout_then: ({ amount }: Values<'amount'>) => `Vous recevriez environ ${amount}`,
  // True only when nothing would close the investment on the way down: no loss limit and no loan
  // to repay. In that case a coin that becomes worthless takes the whole amount with it, which is
  // why the text speaks of the total and not of an estimated loss. The coin is read as a plural
  // after "Si les".
  investment_risk_of_all: ({ coin, amount }: Values<'coin' | 'amount'>) =>
    `Rien ne ferme cet investissement si le prix baisse. Si les ${coin} ne valent plus rien, vous perdez la totalité de vos ${amount}.`,
  // Describes a closing price that lies below the current one, with the distance given unsigned.
  // At a current price of 50 000 and a closing price of 45 000 the percentage is 10. When no such
  // price exists, investment_no_closing is the entry that says so.
  investment_next_closing: ({ price, percentage }: Values<'price' | 'percentage'>) =>
    `Se ferme avec une perte à ${price}, ${percentage}% en dessous du prix actuel`,
  investment_no_closing: 'Rien ne le ferme si le prix baisse',
  investment_closes_for_loan: "Si le prix baisse trop, nous fermerons cet investissement pour rembourser l'emprunt.",
  investment_risk: "Risque de l'emprunt",
  liquidity_risk_level_of_low: 'Faible',
  liquidity_risk_level_of_medium: 'Moyen',
  liquidity_risk_level_of_high: 'Élevé',
  investment_closed_by_take_profit: 'Votre objectif de gain est atteint : nous avons fermé cet investissement.',
  investment_closed_by_stop_loss: 'Votre limite de perte est atteinte : nous avons fermé cet investissement.',
  investment_closed_by_liquidation:
    "Le prix a tellement baissé que nous avons vendu les cryptos pour rembourser l'emprunt. Le reste éventuel est revenu dans votre portefeuille.",
  investment_started_time: 'Commencé le',
  investment_too_large: "C'est trop pour un seul investissement. Saisissez moins.",
  investment_covered: "Il y a assez dans votre portefeuille. L'investissement commence dans un instant.",
  investment_money_late: "L'argent qui arrive trop tard reste dans votre portefeuille.",
  investment_waits_for_trade:
    "Si vous ouvrez une transaction avant la fin du temps restant, votre investissement attendra qu'elle soit terminée.",
  // Written in the customer's own voice, unlike the other entries, where "nous" is the service and
  // "vous" the customer. The reference is the only thing that tells the reader which investment or
  // loan is meant, so it shouldn't be empty.
  intercom_message_with_ref: ({ ref }: Values<'ref'>) => `J'ai une question sur ${ref}.`,
  investment_set_limits: 'Fixer des limites',
  investment_take_profit: 'Objectif de gain : fermer quand le gain atteint',
  investment_stop_loss: 'Limite de perte : fermer quand la perte atteint',
  // Turns a limit into the price that triggers it and the payout to expect there. For 100 invested
  // without a loan at a price of 50 000, a gain of 20% is reached at 60 000 and pays out about 120
  // before any fees. The payout stays conditional because the limit may never be reached.
  investment_limit_hint: ({ coin, price, amount }: Values<'coin' | 'price' | 'amount'>) =>
    `Quand 1 ${coin} coûte ${price}. Vous recevriez environ ${amount}.`,
  investment_limit_positive: 'Saisissez un nombre supérieur à 0, ou laissez vide.',
  investment_limit_passed: 'Le prix a déjà dépassé cette limite. Saisissez plus.',
  // The bound itself is excluded: with 45 the text asks for less than 45, so 45 is already too
  // much. Together with investment_limit_positive, it tells the reader that a limit lies above 0
  // and below this percentage, or is left empty.
  investment_limit_too_deep: ({ percentage }: Values<'percentage'>) => `Saisissez moins de ${percentage}%.`,
  // Says what investment_liquidited_loss_warning says, but with the actual price. The percentage
  // is measured from the purchase price, not from the current one as in investment_price_lower:
  // bought at 60 000 and closed at 33 000 is 45, wherever the price stands today. liquidatedPrice
  // needs its currency, while the percent sign is in the text. The non-breaking space holds "1"
  // and the coin together.
  liquidity_risk_explanation: ({
    baseCoin,
    liquidatedLossPercentage,
    liquidatedPrice,
  }: Nodes<'baseCoin' | 'liquidatedLossPercentage' | 'liquidatedPrice'>) => (
    <VText>
      Si 1&nbsp;{baseCoin} ne coûte plus qu'environ <VText bold>{liquidatedPrice}</VText>, soit environ{' '}
      {liquidatedLossPercentage}% de moins qu'à votre achat, nous fermerons votre investissement pour rembourser
      l'emprunt, et nous remettrons le reste éventuel dans votre portefeuille.
    </VText>
  ),

  // Lending and borrowing in the pool
  lending_banner_title: 'Prêtez vos cryptos, ou empruntez en les mettant en garantie',
  lending_banner_subtitle:
    'Gagnez des intérêts chaque seconde. Retirez ce qui ne garantit aucun emprunt, dès que le pool en a assez.',
  lending_asset_list: 'Cryptos',
  asset_name: 'Crypto',
  lending_apy_header: 'Taux annuel',
  borrow: 'Emprunter',
  repay: 'Rembourser',
  lending_enter_value: 'Saisissez un montant',
  earn_hero_title: "Gagnez de l'argent même en dormant",
  earn_hero_text: 'Plus de levier, sans emprunt ni liquidation',
  // There is no article before the value, so it can be a coin alone or an amount with its coin:
  // "Prêter BTC" and "Prêter 0,5 BTC" both read well. The three entries below work the same way,
  // which lets one form build its heading or button from a single value.
  lending_supply_this: ({ what }: Values<'what'>) => `Prêter ${what}`,
  lending_borrow_this: ({ what }: Values<'what'>) => `Emprunter ${what}`,
  // Undoes lending_supply_this: it takes back coins that were lent to the pool.
  lending_withdraw_this: ({ what }: Values<'what'>) => `Retirer ${what}`,
  // Undoes lending_borrow_this: it pays back coins that are owed to the pool.
  lending_repay_this: ({ what }: Values<'what'>) => `Rembourser ${what}`,
  lending_insufficient_balance: 'Solde disponible insuffisant',
  lending_exceed_supply_limit: 'Plus que ce que le pool accepte',
  lending_exceed_borrow_limit: 'Plus que ce que vous pouvez emprunter',
  lending_exceed_withdraw_limit: 'Plus que ce que vous pouvez retirer',
  lending_login_to_continue: 'Se connecter pour continuer',
  lending_borrow_limit: "Vous pouvez emprunter jusqu'à",
  lending_withdraw_available: 'Vous pouvez retirer',
  lending_borrowed: 'Vous devez',
  lending_borrowed_coin: 'Crypto empruntée',
  lending_collateral_coin: 'Garantie',
  lending_no_collateral_title: "Il vous faut d'abord une garantie",
  lending_no_collateral_description: 'Prêtez une crypto au pool. Elle pourra ensuite garantir votre emprunt.',
  lending_balance_less_than_borrowed_amount:
    'Votre solde disponible est inférieur à ce que vous devez. Vous pouvez en rembourser une partie.',
  // For an available balance of zero. Someone who owes 100 and has 40 belongs with
  // lending_balance_less_than_borrowed_amount instead, which offers to repay a part; with 0 there
  // is no part to offer.
  lending_nothing_to_repay_with: ({ coin }: Values<'coin'>) => `Vous n'avez pas de ${coin} disponible pour rembourser.`,
  lending_status_good: 'Risque faible',
  lending_status_normal: 'Risque moyen',
  lending_status_high: 'Risque élevé',
  lending_other_coin: 'Choisir une autre crypto',
  lending_transaction_reference_id: 'Référence',

  // How a loan stands, and what can happen to its collateral
  lending_risk_title: 'À quelle distance votre garantie est de la vente',
  // Concerns a coin that serves as collateral: when its price falls, the collateral is worth less
  // while the debt stays. The text is a label without a figure, so the distance has to be shown
  // beside it. If collateral worth 150 is sold once it reaches 100, the possible fall is about
  // 33%.
  lending_risk_can_fall: ({ coin }: Values<'coin'>) => `Baisse possible des ${coin} avant la vente de votre garantie`,
  // Concerns a borrowed coin: when its price rises, the debt grows while the collateral stays the
  // same, so the danger comes from the other side. Choosing the wrong one of these two labels
  // would reverse the meaning of the figure next to it.
  lending_risk_can_rise: ({ coin }: Values<'coin'>) => `Hausse possible des ${coin} avant la vente de votre garantie`,
  // The sale price comes first and the current price second, and both need their currency. The
  // wording doesn't say which is higher, so the reader judges the distance from the two numbers,
  // as in "Vente à : 40 000 $ · Maintenant : 60 000 $".
  lending_risk_fall_to: ({ price, now }: Values<'price' | 'now'>) => `Vente à : ${price} · Maintenant : ${now}`,
  lending_risk_can_lose: 'Valeur que votre garantie peut perdre avant la vente',
  lending_risk_sale: 'Nous vendons ici',
  lending_risk_now: 'Maintenant',
  // Ends in "à", so the sale price has to follow it directly on the screen. It suits a coin held
  // as collateral.
  lending_risk_price_falls: ({ coin }: Values<'coin'>) => `Vente quand le prix des ${coin} descend à`,
  // The same open ending for a borrowed coin, where a rising price brings the sale closer.
  lending_risk_price_rises: ({ coin }: Values<'coin'>) => `Vente quand le prix des ${coin} monte à`,
  // Supplies the current price to compare with the sale price that follows the two labels above.
  // It names no coin, so it has to stay next to one of them.
  lending_risk_price_now: ({ price }: Values<'price'>) => `Maintenant : ${price}`,
  lending_risk_no_single_price: "Le prix d'une seule crypto ne peut pas provoquer de vente en ce moment.",
  lending_risk_what_happens:
    'Nous ne vendons que ce que demande votre emprunt ; le reste est toujours à vous. Une vente est définitive.',
  lending_risk_what_happens_several:
    'Nous ne vendons que ce que demande votre emprunt ; le reste est toujours à vous. Une vente est définitive. Chaque prix vaut tant que les autres ne bougent pas.',
  lending_risk_warning:
    "Votre garantie est près d'être vendue. Remboursez une partie de votre emprunt ou prêtez plus de cryptos maintenant.",
  lending_risk_sold_now:
    "Votre garantie ne vaut plus assez pour votre emprunt. Elle est en train d'être vendue pour le rembourser.",
  lending_risk_no_loan:
    'Vous ne devez rien au pool de prêt : aucun prix ne peut vous faire perdre les cryptos que vous y avez.',
  lending_risk_no_loan_after:
    'Vous ne devrez alors plus rien au pool de prêt, et aucun prix ne pourra vous faire perdre les cryptos que vous y avez.',
  lending_risk_unknown:
    "Nous ne connaissons pas tous les prix en ce moment et ne pouvons donc pas dire si votre garantie est près d'être vendue.",

  // The pool
  lending_pool_supplied: 'Prêté au pool',
  lending_pool_borrowed: 'Emprunté au pool',
  lending_pool_available: 'Disponible maintenant',
  lending_pool_coins: 'Cryptos',
  lending_sort_by_rate: 'Trier par taux annuel',
  lending_how_to_supply: 'Comment prêter',
  lending_how_to_supply_step_1: 'Choisissez une crypto',
  lending_how_to_supply_step_1_text: "N'importe quelle crypto de la liste que vous avez dans votre portefeuille.",
  lending_how_to_supply_step_2: 'Prêtez-la au pool',
  lending_how_to_supply_step_2_text: 'Elle quitte votre portefeuille et rapporte des intérêts chaque seconde.',
  lending_how_to_supply_step_3: 'Reprenez-la',
  lending_how_to_supply_step_3_text:
    "Avec ses intérêts, quand le pool a assez de cette crypto et qu'aucun de vos emprunts n'en a besoin.",
  lending_how_to_borrow: 'Comment emprunter',
  lending_how_to_borrow_step_1: 'Prêtez une crypto',
  lending_how_to_borrow_step_1_text:
    "Elle devient votre garantie et continue à rapporter des intérêts. Ce que demande votre emprunt y reste jusqu'au remboursement.",
  lending_how_to_borrow_step_2: 'Empruntez avec cette garantie',
  lending_how_to_borrow_step_2_text: "Jusqu'à une partie de sa valeur. Elle dépend de la crypto.",
  lending_how_to_borrow_step_3: 'Remboursez quand vous voulez',
  lending_how_to_borrow_step_3_text: 'Les intérêts augmentent chaque seconde jusque-là.',
  lending_how_to_borrow_step_3_foot_note:
    'Quand votre garantie ne vaut plus assez pour votre emprunt, nous la vendons pour le rembourser. Vous pouvez voir si ce moment est proche.',

  // What somebody has there
  lending_total_supplied: 'Vous prêtez',
  lending_total_borrowed: 'Vous devez',
  lending_average_rate: 'Vous gagnez en moyenne, par an',
  lending_limit_use: 'Part utilisée de votre limite',
  lending_supply_empty: 'Vous ne prêtez aucune crypto.',
  lending_borrow_empty: 'Vous ne devez rien au pool de prêt.',
  lending_supply_assets: 'Prêter des cryptos',
  lending_borrow_assets: 'Emprunter des cryptos',
  lending_take_back: 'Retirer',
  // The text has no percent sign, so percent must bring it, unlike in investment_price_lower: '3,5
  // %' gives "3,5 % par an". A bare 3,5 would leave the reader without a unit.
  lending_rate_earned: ({ percent }: Values<'percent'>) => `Intérêts que vous gagnez : ${percent} par an`,
  // The same yearly rate seen from the borrower's side, again with the sign included in the value.
  // Only the verb tells earning from paying, so the lending rate must not be passed here.
  lending_rate_paid: ({ percent }: Values<'percent'>) => `Intérêts que vous payez : ${percent} par an`,
  // A sum gathered so far and not a rate, so it takes an amount with its coin, such as '0,02
  // USDT'.
  lending_interest_earned: ({ amount }: Values<'amount'>) => `Intérêts jusqu'ici : ${amount}`,

  // The form
  lending_amount: 'Montant',
  lending_choose_coin: 'Choisir une crypto',
  lending_rate_supply: 'Vous gagnez, par an',
  lending_rate_borrow: 'Vous payez, par an',
  lending_utilization: "Part utilisée de votre limite d'emprunt",
  lending_limit_left: "Reste de votre limite d'emprunt",
  lending_pool_room: 'Place restante dans le pool',
  // For a coin the pool doesn't have at all, which is why lending and borrowing are ruled out in
  // one sentence. A coin that is in the pool but closed on one side belongs with the next two
  // entries.
  lending_coin_unknown: ({ coin }: Values<'coin'>) =>
    `Le pool n'a pas de ${coin}. Vous ne pouvez ni en prêter ni en emprunter ici.`,
  lending_see_coins: 'Voir les cryptos du pool',
  // Closes only the lending side, and says "pour le moment" because the coin remains in the pool.
  // Borrowing the same coin may still be open, so the two sides have separate texts.
  lending_supply_closed: ({ coin }: Values<'coin'>) => `Le prêt de ${coin} est fermé pour le moment.`,
  // Closes only the borrowing side; it says nothing about lending the coin.
  lending_borrow_closed: ({ coin }: Values<'coin'>) => `L'emprunt de ${coin} est fermé pour le moment.`,
  lending_withdraw_warning:
    "Vous avez un emprunt. Vous ne pouvez retirer que ce qu'il laisse libre, et chaque retrait rapproche la vente de votre garantie.",
  // States what the pool has left to give out, which limits borrowing and withdrawing. If 1 000
  // was lent to the pool and 950 is borrowed, the amount is 50, even for someone whose own limit
  // is higher.
  lending_pool_short: ({ amount }: Values<'amount'>) => `Le pool n'a que ${amount} en ce moment.`,
  // States the opposite limit: how much more the pool will take in. With a ceiling of 1 000 and
  // 950 already lent, the amount is 50. Confusing it with lending_pool_short would turn room for
  // deposits into money available.
  lending_pool_full: ({ amount }: Values<'amount'>) => `Le pool n'accepte plus que ${amount} en ce moment.`,
  // For a repayment in a coin with no debt. It speaks of this coin alone, so a debt in another
  // coin may still exist; lending_borrow_empty is the text for owing nothing at all.
  lending_nothing_owed: ({ coin }: Values<'coin'>) => `Vous ne devez pas de ${coin}.`,
  lending_repay_with: 'Rembourser avec',
  lending_repay_from_wallet: 'Votre portefeuille',
  lending_repay_from_collateral: 'Votre garantie',
  lending_repay_note:
    'Comprend les intérêts des deux prochaines minutes. Ce qui est en trop reste dans votre portefeuille.',
  lending_collateral_note:
    'Estimation au prix du marché, frais inclus. Nous ne vendons pas plus que nécessaire pour rembourser votre emprunt.',
  lending_collateral_too_much: 'Votre garantie est inférieure à ce montant.',
  lending_collateral_none:
    'Nous ne pouvons pas vendre ce montant en ce moment. Essayez-en un autre, ou remboursez depuis votre portefeuille.',
  lending_after_supply: 'Les cryptos quittent votre portefeuille. Vous pouvez les reprendre quand le pool en a assez.',
  lending_request_pending: 'Votre demande est en attente.',
  lending_request_processing: 'Votre demande est en cours.',
  lending_request_processed: "C'est fait.",
  lending_request_cancelled: 'Annulé : le pool ne pouvait plus le faire. Votre argent est resté où il était.',
  lending_request_details: 'Voir les détails',

  // Its requests
  lending_transactions_empty: 'Rien ici pour le moment. Prêtez ou empruntez une crypto, et vous le verrez ici.',
  lending_transaction_status_pending: 'En attente',
  lending_transaction_status_processing: 'En cours',
  lending_transaction_status_processed: 'Terminé',
  lending_transaction_status_cancelled: 'Annulé',
  lending_type_supply: 'Prêté',
  lending_type_borrow: 'Emprunté',
  lending_type_withdraw: 'Retiré',
  lending_type_repay: 'Remboursé',
  lending_type_liquidation: 'Vente de la garantie',
  lending_detail_amount: 'Demandé',
  lending_detail_processed: 'Effectué',
  lending_detail_fee: 'Frais',
  lending_detail_ltv: "Sur sa valeur, vous pouvez emprunter jusqu'à",
  lending_detail_sold: 'Garantie vendue',
  lending_detail_price: 'Prix',
  lending_detail_time: 'Heure',
  lending_detail_liquidation:
    'Votre garantie ne valait plus assez pour votre emprunt : nous en avons vendu une partie pour le rembourser.',
  lending_detail_liquidation_all:
    "Votre garantie ne valait plus assez pour votre emprunt : nous l'avons vendue en entier pour le rembourser.",

  // Funds
  deposit_to_fund_success: 'Votre versement dans le fonds est en route.',
  withdraw_from_fund_success: 'Votre retrait du fonds est en route.',
  transactions_history: 'Versements et retraits',
  Maximum: 'Maximum',
  fund_you_have: 'Vous avez',
  fund_assets: 'Dans le fonds',
  fund_shares: 'Parts',
  fund_management_fee: 'Frais de gestion par jour',
  fund_performance_fee: 'Frais sur les gains',
  fund_can_lose: 'Un fonds peut aussi perdre de la valeur. Vous pouvez récupérer moins que ce que vous avez mis.',
  fund_full: 'Ce fonds est complet pour le moment.',
  fund_page: 'En savoir plus sur ce fonds',
  fund_rebalances: 'Historique des rééquilibrages',
  fund_deposits: 'Versements',
  fund_withdrawals: 'Retraits',
  fund_put_in: 'Déposer',
  fund_take_out: 'Retirer',
  // The amount is shown as given and needs its unit, while only the fund's name is bold. The space
  // before the name survives because the tag is on the same line as the text, so no explicit space
  // is needed; breaking the line there would require one.
  fund_confirm_deposit: ({ amount, fund }: Nodes<'amount' | 'fund'>) => (
    <VText>
      Confirmez que vous versez {amount} dans <VText bold>{fund}</VText>
    </VText>
  ),
  // Follows the same pattern for money leaving the fund. Only "retirez" and "de" set it apart from
  // the deposit text, so the caller must choose the entry by the direction of the payment.
  fund_confirm_withdrawal: ({ amount, fund }: Nodes<'amount' | 'fund'>) => (
    <VText>
      Confirmez que vous retirez {amount} de <VText bold>{fund}</VText>
    </VText>
  ),

  // Loans for a fixed time
  fixed_lending_active_loans: 'Emprunts ouverts',
  fixed_lending_borrow_amount: 'Vous empruntez',
  fixed_lending_collateral_amount: 'Votre garantie',
  fixed_lending_collateral: 'Garantie',
  fixed_lending_total_debt: 'Vous devez au total',
  fixed_lending_borrowed: 'Emprunté',
  fixed_lending_was_sold_at: 'Garantie vendue à',
  // The smaller value goes first, and both need their unit: '10 USDT' and '5 000 USDT' give "De 10
  // USDT à 5 000 USDT". The order isn't checked here.
  fixed_lending_range: ({ least, most }: Values<'least' | 'most'>) => `De ${least} à ${most}`,
  fixed_lending_term: 'Pour combien de jours',
  fixed_lending_rate: 'Intérêts pour un an',
  fixed_lending_interest: 'Intérêts pour cet emprunt',
  fixed_lending_due: 'À rembourser avant le',
  fixed_lending_time_left: 'Temps restant',
  fixed_lending_late: "Ce qui n'est pas remboursé à cette date est pris sur votre garantie.",
  // The amount is the sum borrowed, without interest, since fixed_lending_interest and
  // fixed_lending_total_debt are the labels for the cost and the total. For 500 borrowed with 10
  // interest, this names 500 and the total debt is 510.
  fixed_lending_borrow: ({ amount }: Values<'amount'>) => `Emprunter ${amount}`,
  fixed_lending_risk: 'Quand votre garantie est vendue',
  fixed_lending_risk_explained:
    "Nous la vendons quand son prix descend à celui affiché ici, ou quand l'emprunt n'est pas remboursé à temps. Nous ne vendons que ce qui paie votre dette. S'il reste quelque chose, cela revient dans votre portefeuille.",
  fixed_lending_near_sale:
    "Votre garantie est près d'être vendue. Remboursez une partie de votre emprunt ou ajoutez une garantie maintenant.",
  fixed_lending_days: ({ count }: Values<'count'>) => `${count} jours`,
  fixed_lending_created: "L'argent emprunté est dans votre portefeuille.",
  fixed_lending_collateral_added: 'Votre emprunt a maintenant plus de garantie.',
  fixed_lending_repaid: 'Cet emprunt est remboursé. Votre garantie est revenue dans votre portefeuille.',
  fixed_lending_liquidated:
    'Cet emprunt a été clôturé : nous avons vendu tout ou partie de votre garantie pour le rembourser. Le reste éventuel est revenu dans votre portefeuille.',
  fixed_lending_payment_arrived: 'Votre paiement est arrivé.',
};
