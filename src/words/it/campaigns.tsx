/*
 * Supplies the Italian wording for the campaign pages as one constant object, looked up by key. An
 * entry is either a finished string, a function that puts values into a sentence, or a function
 * that returns VText elements where part of the text is bold. The object is typed from the English
 * table, and that import is for types only, so it loads nothing at run time. The functions keep no
 * state and do no formatting: numbers, dates and amounts appear just as the caller passes them.
 * Code that reads a key has to know which kind it is, because a function entry shows nothing
 * useful until it is called.
 */
import type { Translated, Values } from '@/i18n/table';
import { VText } from '@/ui/kit/VText';
import type { campaigns as english } from '../en/campaigns';

/** Campaigns, each with texts of its own. */
export const campaigns: Translated<typeof english> = {
  // Playing
  request_switch_new_version: "Aggiorna l'app per giocare.",

  // Friendship race
  race_title: "Corsa dell'amicizia",
  race_text: 'Quando gli amici che hai invitato convertono, vai avanti. Più convertono, più lontano arrivi.',
  race_swap: 'Converti ora',
  race_rules: 'Come funziona la corsa',
  // The number stands after a colon instead of before a noun, so no singular or plural has to be
  // chosen. A count of 1 gives "Amici: 1" and 0 gives "Amici: 0", both correct Italian.
  race_friends: ({ count }: Values<'count'>) => `Amici: ${count}`,
  // The amount must arrive with its currency and separators in place, since the sentence adds
  // neither: "R50" gives "Il tuo premio, nel tuo wallet: R50". There is no closing full stop, so
  // the amount is the last thing the reader sees.
  race_reward: ({ amount }: Values<'amount'>) => `Il tuo premio, nel tuo wallet: ${amount}`,

  // Lucky wheel
  wheel_title: 'RUOTA DELLA FORTUNA',
  wheel_open: 'Mostra la ruota',
  wheel_spin: 'Gira la ruota',
  // Whatever is passed lands after the colon unchanged. A number reads well there, and so does a
  // list already joined into one string, but the commas and spaces of such a list have to come
  // from the caller.
  wheel_gifts: ({ gifts }: Values<'gifts'>) => `Regali sulla ruota: ${gifts}`,
  wheel_has_turn: 'Oggi hai un giro.',
  wheel_no_turn: 'Per oggi non hai più giri. Torna domani.',
  // Pass the bare number on a scale of 100, because the percent sign is added here: 20 gives "20%
  // è tuo quando…", while 0.2 would read as "0.2%" and "20%" would double the sign. The
  // verification level is written into the sentence. The fixed text spin_part_kyc carries its own
  // 20%, so a changed share has to be edited there as well.
  wheel_part_kyc: ({ percent }: Values<'percent'>) =>
    `${percent}% è tuo quando la tua identità è verificata fino al livello 2.`,
  // Has the same number rule as the identity share, with selling crypto for rand as the condition.
  // The currency is a word in the sentence, not a value, so another currency needs a new text. The
  // fixed counterpart spin_part_sale says 80%, which together with the 20% for identity makes up
  // the whole gift.
  wheel_part_sale: ({ percent }: Values<'percent'>) => `${percent}% è tuo quando vendi cripto per rand.`,
  // Describes a share that has already been paid, so it names no condition, unlike the two shares
  // before it. Use it only once the money has arrived: with 80 it states flatly "80% è nel tuo
  // wallet."
  wheel_part_paid: ({ percent }: Values<'percent'>) => `${percent}% è nel tuo wallet.`,
  // The full stop after the time belongs to this text, so the value should not end with one. It
  // has to be a moment and not a length of time, because "Scadenza" names a deadline and the next
  // sentence, starting with "Dopo", refers back to it. The warning covers just the shares still to
  // be earned, not those already in the wallet.
  wheel_parts_until: ({ time }: Values<'time'>) =>
    `Scadenza: ${time}. Dopo, non puoi più ottenere quello che manca ancora.`,
  wheel_next_kyc: 'Verifica la tua identità',
  wheel_next_sale: 'Vendi cripto per rand',
  solvira_win_gift_title: 'Hai vinto',
  solvira_unlock_des: 'È nel tuo wallet.',
  solvira_unlock_reward_now: 'Apri il wallet',

  // Every campaign
  load_more: 'Mostra altro',
  solvira_register_with_email: 'Crea un account con la tua email',

  // Coupons
  coupon_code: 'Codice coupon',
  coupon_code_required: 'Inserisci il codice del tuo coupon.',
  coupon_use: 'Usa coupon',
  coupon_use_successfully: 'Coupon usato. Quello che hai ricevuto è nel tuo wallet.',
  coupon_log_in: 'Accedi per usare il tuo coupon',
  // The date is the last day on which a coupon still works, so pass that day and not the first day
  // after it. If coupons stop working when the 10th begins, the value has to name the 9th. Once
  // that day has passed, coupon_over is the text that fits.
  coupon_until: ({ date }: Values<'date'>) => `Ultimo giorno per usare i coupon: ${date}.`,
  coupon_over: 'Questa campagna è finita. I suoi coupon non funzionano più.',
  coupon_rules: 'Cosa ricevi',
  coupon_video: 'Guarda il video',

  // Sell in May
  may_until: ({ date }: Values<'date'>) => `Ultimo giorno per partecipare: ${date}.`,
  may_daily: 'Scatole del giorno',
  may_trade: 'Scatole per gli scambi',
  // Counts the boxes still unopened, not those received. Someone who got 5 and opened 3 should see
  // "Ancora da aprire: 2". The colon form also suits 1 and 0 without a second wording.
  may_left: ({ count }: Values<'count'>) => `Ancora da aprire: ${count}`,
  // "Ne" and "nuove" refer to boxes without naming them, so the line makes sense only beside a
  // text that does, such as the headings for daily or trade boxes. The time can be a moment or a
  // phrase like "tra 3 ore", as it simply follows the colon. When no more boxes will come,
  // may_last takes its place.
  may_next: ({ time }: Values<'time'>) => `Ne arrivano di nuove: ${time}.`,
  may_over: 'Questa campagna è finita. Quello che hai vinto è nel tuo wallet.',
  may_last: 'Non ne arriveranno di nuove.',
  // Here too "ne" and "una" stand for a box, so the heading above has to supply the noun. Both
  // values are amounts that need their currency already attached: least is the minimum size of a
  // trade, traded is the total so far. With "R100" and "R40" the text ends "…se è di almeno R100.
  // Finora hai scambiato R40." They are read by name, so swapping their order in the argument
  // changes nothing, but swapping their contents reverses the meaning.
  may_for_trades: ({ least, traded }: Values<'least' | 'traded'>) =>
    `Il tuo primo scambio con una persona ne porta una, se è di almeno ${least}. Finora hai scambiato ${traded}.`,
  may_open: 'Apri una scatola',
  may_gifts: 'I tuoi regali',
  may_no_gifts: 'Ancora nessuno. Quello che vinci va direttamente nel tuo wallet.',

  // Spin to win
  spin_business_title: 'Fatti pagare in cripto',
  spin_to_win: 'Gira e vinci',
  spin_hero_text: 'Ti servono subito ZAR? Converti le tue cripto direttamente in ZAR entro 2 secondi.',
  spin_join_community: 'Entra nella nostra community',
  spin_activities_title: "Hai un'attività o lavori come dipendente?",
  spin_activities_text: 'Chiunque tu sia, Vantorix ti aiuta a fare di più con i tuoi soldi. Ecco qualche consiglio',
  spin_discover: 'Scopri ora',
  spin_handbook: 'Manuale delle criptovalute',
  spin_trusted_title: 'Si sono fidati di noi',
  spin_trusted_text: 'Siamo molto felici perché abbiamo clienti felici.',
  spin_about_title: 'Perché Vantorix',
  spin_about_1: 'Piccolo capitale',
  spin_about_1_text: 'Investi facilmente a partire da solo 1 USD',
  spin_about_2: 'Applicazione',
  spin_about_2_text: 'Facile da usare per chi inizia',
  spin_about_3: 'Wallet nella tua valuta',
  spin_about_3_text: 'Compra e vendi direttamente con la tua valuta',
  spin_about_4: 'Forum',
  spin_about_4_text: 'Tante notizie e conoscenze gratuite',
  spin_about_5: 'Valutazione',
  spin_about_5_text: 'Soddisfazione di 4.7/5 su Trustpilot',
  spin_about_6: 'Assistenza',
  spin_about_6_text: 'Assistenza premurosa 24/7',
  spin_register_email: 'Registrazione in 1 passo con la tua email',
  spin_rewards_how: 'Come ricevere i premi, nei dettagli',
  spin_no_turn: 'Per oggi non hai più giri. Torna domani e completa tutte le missioni qui sotto per guadagnare',
  spin_step_1: 'Passo 1: Crea un nuovo account',
  spin_step_2: 'Passo 2: Ricevi un giro con un regalo a caso, del valore da R70 a R720',
  spin_step_3:
    'Passo 3: Entro 24 ore da quando ricevi il regalo, completa il KYC di livello 2 (obbligatorio) e la prima vendita di cripto per ZAR, per sbloccare il bonus',
  spin_part_kyc: '*KYC livello 2: sblocca 20%',
  spin_part_sale: '*Vendi le tue cripto per ZAR: sblocca 80%',
  wheel_subtitle: 'REGALI PER I NUOVI AMICI | GIRA E VINCI',
  spin_business_text: 'I tuoi clienti pagano con il telefono. Tu ricevi i soldi nel tuo wallet.',
  spin_payday_title: "Investi un po' a ogni stipendio",
  spin_payday_text: 'Scegli le tue cripto e inizia con un importo di cui puoi fare a meno.',
  spin_rand_title: 'Trasforma cripto in rand',
  spin_rand_text: 'Vedi quanto ricevi prima di convertire, commissione inclusa.',

  // A handbook about coins
  handbook_get: 'Scarica il manuale',
  handbook_open: 'Apri il manuale',
  phone_is_required: 'Inserisci il tuo numero di telefono.',
  phone_invalid: 'Inserisci solo cifre, senza spazi né segni.',
  solvira_crypto_handbook_op_1: 'Prima di iniziare',
  solvira_crypto_handbook_op_1_1: "Cos'è una cripto",
  solvira_crypto_handbook_op_1_2: 'Dove si conservano le cripto',
  solvira_crypto_handbook_op_1_3: 'Perché i prezzi si muovono',
  solvira_crypto_handbook_op_2: 'Le tue prime cripto',
  solvira_crypto_handbook_op_2_1: 'Come scegliere un annuncio',
  solvira_crypto_handbook_op_2_2: 'Come pagare il venditore',
  solvira_crypto_handbook_op_2_3: 'Quanto costa',
  solvira_crypto_handbook_op_3: 'Proteggi quello che hai',
  solvira_crypto_handbook_op_3_1: 'Link di accesso e codici',
  solvira_crypto_handbook_op_3_2: 'Come riconoscere una truffa',
  solvira_crypto_handbook_op_3_3: "Cos'è una contestazione",
  solvira_crypto_handbook_op_4: 'I prossimi passi',
  solvira_crypto_handbook_op_4_1: "Compra un po' ogni mese",
  solvira_crypto_handbook_op_4_2: 'Quando vendere',

  // Morvane
  mrv_intro_text: 'Scopri le cripto, guadagnaci e cresci con persone che fanno lo stesso.',
  mrv_activities_title: 'Cosa puoi fare',
  mrv_activities_content_post_one: 'Rispondi a una domanda sotto un articolo.',
  mrv_activities_title_two: 'Recensisci un articolo',
  mrv_activities_content_post_two: 'Racconta agli altri cosa ne pensi.',
  mrv_join_now: 'Partecipa',
  mrv_comming_soon: 'In arrivo',
  mrv_core_value_title: 'Di cosa si tratta',
  mrv_core_values_01_des: 'Capisci cosa compri prima di comprarlo.',
  mrv_slogan: 'Impara - Guadagna - Cresci',
  mrv_core_values_01_title: 'Impara',
  mrv_core_values_02_title: 'Guadagna',
  mrv_core_values_03_title: 'Cresci',
  mrv_core_values_02_des: 'Guadagna con quello che sai.',
  mrv_core_values_03_des: 'Insieme agli altri si va più lontano.',
  mrv_about_op_1: 'Inizia in piccolo',
  mrv_about_op_1_sub: 'Inizia con un importo di cui puoi fare a meno.',
  mrv_about_op_2: 'Una sola app',
  mrv_about_op_2_sub: 'Compra, vendi, converti e investi nello stesso posto.',
  mrv_about_op_3: 'La tua valuta',
  mrv_about_op_3_sub: 'Paga e ricevi nella moneta del tuo paese.',
  mrv_about_op_4: 'Forum',
  mrv_about_op_4_sub: 'Chiedi, rispondi e leggi cosa hanno imparato gli altri.',
  mrv_about_op_5: 'Recensioni',
  mrv_about_op_5_sub: 'Leggi cosa dicono di un utente prima di scambiare.',
  mrv_about_op_6: 'Assistenza',
  mrv_about_op_6_sub: 'La nostra assistenza risponde giorno e notte.',

  // Solvira
  solvira_confidence: 'Fiducia in sé',
  solvira_self_control: 'Autocontrollo',
  solvira_earn_money: 'Guadagnare',
  solvira_intro_desc:
    'Per le donne che decidono dei propri soldi. Scopri le cripto, chiedi alle altre, inizia in piccolo.',
  solvira_join_fb: 'Seguici su Facebook',
  solvira_featured_activities: 'Partecipa',
  solvira_featured_activities_sub_one: 'Ogni attività ha un articolo nel nostro forum.',
  solvira_featured_activities_sub_two: 'Spiega come partecipare.',
  solvira_featured_activities_title: 'Concorso fotografico',
  solvira_content_post_one: 'Mostra con una foto cosa significa per te avere soldi tuoi.',
  solvira_content_post_two_title: 'Incontri dal vivo',
  solvira_content_post_two: 'Donne che scambiano cripto rispondono alle tue domande.',
  solvira_content_post_three_title: 'La ruota di Solvira',
  solvira_content_post_three: 'Come funziona, e cosa puoi vincere.',
  solvira_join_now: 'Leggi come',
  solvira_core_value: 'In cosa crede Solvira',
  solvira_core_value_sub: 'Conosci i tuoi soldi, e decidi da sola.',
  solvira_core_value_intro_one: 'Impara le parole e i passi prima di spendere qualcosa.',
  solvira_core_value_intro_two: 'Prima decidi di quanto puoi fare a meno, e non andare oltre.',
  solvira_core_value_intro_three: 'Vendi a un prezzo che scegli tu, sapendo prima la commissione.',
  solvira_crypto_handbook: 'Manuale sulle cripto',
  solvira_about_op_1: 'Da un piccolo importo',
  solvira_about_op_1_sub: 'Scegli tu quanto.',
  solvira_about_op_2: 'Sul tuo telefono',
  solvira_about_op_2_sub: 'Le tue cripto e i tuoi scambi, ovunque tu sia.',
  solvira_about_op_3: 'Con la tua banca',
  solvira_about_op_3_sub: 'Paga e ricevi nella tua valuta.',
  solvira_about_op_4: 'Con gli altri',
  solvira_about_op_4_sub: 'Leggi e chiedi nel nostro forum.',
  solvira_about_op_5: 'Con chi scegli tu',
  solvira_about_op_5_sub: 'Prima leggi le recensioni di un utente.',
  solvira_about_op_6: 'Con un aiuto',
  solvira_about_op_6_sub: 'La nostra assistenza risponde giorno e notte.',

  // Investment contest
  investment_contest_title: 'Gara di investimento',
  // A function although it takes no values, so the elements are built when the text is shown and
  // not when the module loads. JSX joins the wrapped source lines with a single space, so "Per
  // conto" and "tuo" read as one phrase. The spaces before the bold parts stand on the same line
  // as their tags and are therefore kept; moving a tag to a new line would lose its space unless
  // {' '} is added.
  investment_contest_banner_program_describe: () => (
    <VText>
      <VText>
        Affronta le sfide della nostra gara di trading di cripto <VText bold>senza nessun capitale</VText>. Per conto
        tuo o in squadra, puoi vincere <VText bold>un premio vero di oltre 4,000 USD!</VText>
      </VText>
    </VText>
  ),
  // Both amounts and their currency are fixed in the sentence. The prize is also named in
  // investment_contest_banner_program_describe, so a new figure has to be changed in both places
  // to keep the banner consistent. The sentence sits on one source line, which preserves the
  // spaces around the two bold amounts, while the indentation outside it is dropped.
  investment_contest_banner_program_get_more: () => (
    <VText>
      <VText>
        Investi <VText bold>0 USD</VText>, ricevi più di <VText bold>4,000 USD</VText>
      </VText>
    </VText>
  ),
  investment_contest_banner_program_join: 'Iscriviti',
  // Meant for a contest that has closed, so the date lies in the past and names the final day
  // itself. The full stop is part of the text. It says nothing about what comes next;
  // investment_contest_next is the separate sentence for that.
  investment_contest_over: ({ date }: Values<'date'>) => `Questa gara è finita. Ultimo giorno: ${date}.`,
  investment_contest_next: 'Puoi iscriverti alla prossima.',
  investment_contest_capital: 'Senza soldi tuoi',
  investment_contest_capital_text: 'Tutti iniziano con lo stesso importo. Nessuno lo versa.',
  investment_contest_profit: 'Vince il guadagno più alto in percentuale',
  investment_contest_profit_text: 'Ogni settimana ha le sue classifiche, per persone e per squadre.',
  investment_contest_risk: 'Prima di scambiare con soldi tuoi',
  investment_contest_risk_text:
    'I prezzi scendono in fretta quanto salgono. Quello che in una gara è andato bene, dopo può costarti dei soldi.',
  investment_contest_rule: 'Regole',
  investment_contest_rule_participants: 'Chi può partecipare',
  investment_contest_rule_participants_condition: 'chiunque abbia un account Vantorix, per conto proprio o in squadra',
  investment_contest_rule_registration_period: 'Tempo per iscriversi',
  // Starts in lower case and has no full stop, like the condition on who can take part, so it
  // reads as the continuation of a label and not as a sentence of its own. The date should be the
  // last day on which signing up is still possible.
  investment_contest_rule_time_registration: ({ date }: Values<'date'>) => `ultimo giorno: ${date}`,
  investment_contest_rule_learn_more: 'Tutte le regole',
  investment_contest_boards: 'Classifiche',
  investment_contest_no_boards: 'La prima settimana deve ancora iniziare.',
  investment_contest_board_users: 'Persone',
  investment_contest_board_teams: 'Squadre',
  investment_contest_board_name: 'Nome',
  investment_contest_board_members: 'Membri',
  investment_contest_board_profit: 'Guadagno',
  investment_contest_team_challenge: 'Sfida a squadre',
  investment_contest_team_challenge_challenge: 'Cosa fare',
  investment_contest_team_challenge_reward: 'Cosa riceve la tua squadra',
  investment_contest_team_challenge_invite_friend: 'Invita qualcuno nella squadra',
  investment_contest_team_challenge_profit: ' (guadagno)',
  investment_contest_team_challenge_join_now: 'Iscriviti con la tua squadra',
  investment_contest_partner: 'I nostri partner',
  investment_contest_about_us: 'Su Vantorix',
  investment_contest_about_us_established: 'Qui le persone si scambiano cripto dal 2014.',
  investment_contest_about_us_trading_platform:
    'Blocchiamo le cripto del venditore finché il pagamento non è confermato.',
  investment_contest_about_us_join_now: 'Iscriviti ora',
};
