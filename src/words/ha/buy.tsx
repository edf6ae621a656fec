/*
 * Holds the Hausa wording for buying and selling: card purchases, quick and one-step trades, and
 * recurring buys. A screen picks an entry by key. Fixed text is a plain string, while text with
 * changing parts is a function that takes named placeholders and returns either a string or VText
 * markup. The entries share no state and never call one another, so each can be reworded on its
 * own as long as its key, placeholders and kind of result stay the same.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { cardPartner } from '@/ui/markup/addresses';
import type { buy as english } from '../en/buy';

/**
 * The shape comes from the English table, so a key or placeholder is changed there as well as
 * here. That table is imported as a type only, which means its wording is not loaded at run time
 * through this module.
 */
export const buy: Translated<typeof english> = {
  // Buying with a card
  simplex_confirm_payment_redirect_simplex_body: () => (
    <VText>
      Idan kuka tabbatar, za ku je{' '}
      <ExternalLink href={cardPartner()} variant="simplex">
        simplex.com
      </ExternalLink>{' '}
      don biya.{'\n'}Ana biya da katin banki ta <VText color="simplex">Simplex</VText>, wani kamfani dabam wanda ba na
      Vantorix ba ne.
    </VText>
  ),
  // The argument to cardPartner selects the status page, where the confirmation text above calls
  // it with none. The explicit {' '} before the link is needed because JSX drops whitespace that
  // contains a line break, and the last word would otherwise run into the link.
  you_will_receive_detail_simplex_email: () => (
    <VText>
      Idan kun biya, za ku samu email daga <VText color="simplex">Simplex</VText> da bayani. Ku duba{' '}
      <ExternalLink href={cardPartner('payment-status')} variant="simplex">
        matsayin biyanku
      </ExternalLink>
    </VText>
  ),
  // The whole phrase for customer care sits inside the link, so the reader can press any word of
  // it.
  you_can_contact_simplex: () => (
    <VText>
      Kuna da tambaya? Ku tuntuɓi{' '}
      <ExternalLink href={cardPartner('support')} variant="simplex">
        customer care na Simplex
      </ExternalLink>
    </VText>
  ),

  // Quick buying and selling
  buy_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `Sayi ${coin_currency}`,
  // The particle "da" belongs to the verb here and has to stay in front of the coin: "BTC" gives
  // "Sayar da BTC", against "Sayi BTC" for buying.
  sell_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `Sayar da ${coin_currency}`,
  // Nodes placeholders are set as JSX children, so they are not limited to plain text. They are
  // matched by name, which lets the Hausa sentence put the fiat amount before the coin amount.
  qbs_deposit_to_complete_buy_order: ({ coin_amount, fiat_amount }: Nodes<'coin_amount' | 'fiat_amount'>) => (
    <VText>
      Ku saka <VText bold>{fiat_amount}</VText> don gama odarku ta sayen <VText bold>{coin_amount}</VText>
    </VText>
  ),
  // "Kusan" marks the amount as approximate, because the sale happens after the deposit and the
  // figure holds only at the present price.
  qbs_deposit_to_complete_sell_order: ({ fiat_amount }: Nodes<'fiat_amount'>) => (
    <VText>
      Ku saka sauran coin ɗin da ake buƙata, sannan ku dawo nan ku sayar. A farashin yanzu, za ku samu kusan{' '}
      <VText bold>{fiat_amount}</VText>.
    </VText>
  ),
  // The wording tells the reader to type the code below, so the message has to be shown above the
  // input field.
  qbs_phone_number_otp_verification: ({ userPhoneNumber }: Nodes<'userPhoneNumber'>) => (
    <VText>
      Mun tura code zuwa <VText bold>{userPhoneNumber}</VText>. Ku rubuta shi a ƙasa don tabbatar da lambarku.
    </VText>
  ),
  // The bold span takes in "isasshen" as well as the currency, so the shortage itself stands out
  // and not just the coin's name.
  qbs_vantorix_wallet_not_enough: ({ currency }: Nodes<'currency'>) => (
    <VText>
      Babu <VText bold>isasshen {currency}</VText> a wallet ɗinku na Vantorix.
    </VText>
  ),
  you_have_deposited_to_buy_coin: ({
    coinCurrency,
    formattedFiatAmount,
  }: Nodes<'coinCurrency' | 'formattedFiatAmount'>) => (
    <VText>
      Kun saka {formattedFiatAmount} don sayen {coinCurrency}.
    </VText>
  ),
  // Source comes first and destination second. Swapping them would still compile but would tell
  // the user to move money the wrong way.
  transfer_to_complete_purchase: ({ destination, source }: Nodes<'destination' | 'source'>) => (
    <VText>
      Ku tura kuɗin daga <VText bold>{source}</VText> zuwa <VText bold>{destination}</VText> don gama sayenku.
    </VText>
  ),
  transaction_only_accept_coin_currency: ({ coin }: Nodes<'coin'>) => (
    <VText>
      A nan ku tura <VText bold>{coin}</VText> kawai, ba wani coin ba.
    </VText>
  ),
  // Built as a template string, so sourceCoin must be plain text; an element would print as
  // "[object Object]". The sentence also describes behaviour: a short balance buys nothing and
  // pauses the schedule. It has to change if that rule does.
  recurring_buy_payment_info: ({ sourceCoin }: Values<'sourceCoin'>) =>
    `Ana biyan kowane saye daga wallet ɗinku na ${sourceCoin}. Idan abin da ke ciki bai isa ba, ba za a saya komai ba, kuma sayenku na akai-akai zai dakata.`,

  // Buying and selling in one step
  buy_sell_crypto_directly_with_vantorix: 'Ku saya ku sayar da coin kai tsaye da Vantorix',
  excellent_speed_secured_transaction: 'Ana gamawa cikin sakan kaɗan, kuma kuna duba farashin tukuna',
  trade_directly_with_vantorix: 'Ku yi ciniki kai tsaye da Vantorix.',
  vantorix_express_recent_orders: 'Odar kwanan nan',
  no_orders: 'Babu oda tukuna.',
  express_note: 'Kuna ciniki kai tsaye da Vantorix, cikin sakan kaɗan, da abin da ke wallet ɗinku.',
  express_history: 'Tarihi',
  express_buy_at: ({ coin }: Values<'coin'>) => `Farashin sayen 1 ${coin}`,
  express_sell_at: ({ coin }: Values<'coin'>) => `Farashin sayar da 1 ${coin}`,
  express_pay: 'Ina so in biya',
  express_give: 'Ina so in sayar da',
  express_get: 'Zan samu kusan',
  express_returned: ({ coin }: Values<'coin'>) => `${coin} ɗinku ya dawo wallet ɗinku.`,
  // The full stop is added here, so the amount should arrive without one.
  express_in_wallet: ({ amount }: Values<'amount'>) => `Akwai: ${amount}.`,
  express_deposit_rest: 'Bai isa ba? Ku saka sauran a mataki na gaba.',
  // The text says the fee is included, so the price passed in must already contain it; nothing is
  // added here.
  express_price: ({ price }: Values<'price'>) => `${price}, har da caji`,
  // "Na" makes this the sum being spent, so "50 USD" gives "Sayi na 50 USD". The selling label
  // below names the quantity handed over instead.
  express_buy_for: ({ amount }: Values<'amount'>) => `Sayi na ${amount}`,
  express_sell_amount: ({ amount }: Values<'amount'>) => `Sayar da ${amount}`,
  express_before_confirm: 'Za ku sake ganin farashin kafin ku tabbatar.',
  // The percent sign is added here and the words already say the price gets worse, so pass a bare
  // positive figure: "2.5" reads as "2.5%", while "-2.5%" would give a double sign and a confusing
  // minus.
  express_price_impact: ({ percentage }: Values<'percentage'>) =>
    `Wannan adadi yana sa farashin ya ƙara muni da ${percentage}%. Ƙaramin adadi zai samu farashi mafi kyau.`,
  express_quota: 'Iyakokinku',
  express_quota_day: 'A awa 24',
  express_quota_month: 'A kwana 30',
  express_quota_verify:
    'Wannan ya fi abin da za ku iya ciniki da shi kafin mu san ko su wane ne ku. Ku tabbatar da shaidarku don ɗaga iyakokinku.',
  express_quota_waiting:
    'Wannan ya fi abin da za ku iya ciniki da shi yayin da muke duba katin shaidarku. Ku zaɓi ƙaramin adadi, ko ku dawo idan an tabbatar da shi.',
  express_quota_reached: 'Wannan ya wuce iyakokinku yanzu. Ku zaɓi ƙaramin adadi.',
  express_change_amount: 'Canja adadi',
  express_price_with_fee: 'Farashi, har da caji',
  qbs_document_verification: 'Tabbatar da shaidarku',

  // The card partner's form
  simplex_form_info_title: 'Game da wannan saye',
  simplex_seller: 'Mai sayarwa',
  // Placeholders go by name, not position: min "50" and max "20000" give "50 zuwa 20000".
  simplex_limit_range: ({ max, min }: Values<'max' | 'min'>) => `${min} zuwa ${max}`,
  simplex_you_pay: 'Za ku biya',
  simplex_you_get: 'Za ku samu',
  simplex_confirm_title: 'Duba sayenku',
  simplex_email: 'Email ɗinku',
  limit_amount: 'Iyaka',
  payment_methods: 'Hanyoyin biya',
  what_you_can_do_next: 'Abin da zai biyo baya',
  back_to_home: 'Koma babban shafi',

  // Recurring buys
  create_recurring_buy: 'Saita saye akai-akai',
  edit_recurring_buy: 'Canja saye akai-akai',
  confirm_to_create_recurring_buy_schedule: 'Za ku saita wannan saye akai-akai?',
  confirm_to_edit_recurring_buy_schedule: 'A ajiye waɗannan canje-canje?',
  create_recurring_buy_schedule_success: 'An saita sayenku na akai-akai.',
  edit_recurring_buy_schedule_success: 'An canja sayenku na akai-akai.',
  amount_per_period: 'Adadi a kowane lokaci',
  minimum: 'Mafi ƙaranci:',
  frequency: 'Sau nawa',
  daily: 'Kowace rana',
  weekly: 'Kowane mako',
  monthly: 'Kowane wata',
  day_of_week: 'Ranar mako',
  monday: 'Litinin',
  tuesday: 'Talata',
  wednesday: 'Laraba',
  thursday: 'Alhamis',
  friday: "Jumma'a",
  saturday: 'Asabar',
  sunday: 'Lahadi',
  local_time: 'lokacin wurinku',
  recurring_buy_time_warning: 'Sayenku zai iya faruwa ƴan mintuna bayan awar ta cika.',
  recurring_buy_price_note:
    'Ana yin kowane saye a farashin kasuwa na lokacin. Cajin yana cikin adadin kuɗin, kuma zai iya canjawa kafin lokacin.',
  buying_history: 'Sayen baya',
  recurring_buy_schedule_history_empty: 'Ba a saya komai ba tukuna. Kowane saye zai fito a nan idan an yi shi.',

  // What a recurring buy does
  recurring_buy_intro:
    'Muna saya muku kowace rana, mako ko wata. Za ku iya dakatarwa ko dainawa duk lokacin da kuke so.',
  recurring_buy_none_ongoing: 'Babu saye akai-akai da yake gudana. Waɗanda aka dakatar suna ƙarƙashin "An dakatar".',
  recurring_buy_none_paused: 'Babu saye akai-akai da aka dakatar.',
  recurring_buy_none_cancelled: 'Ba ku daina wani saye akai-akai ba.',
  recurring_buy_coin: 'Coin',
  recurring_buy_every_day: ({ time }: Values<'time'>) => `Kowace rana da ${time}`,
  // Here day is a weekday name, as in "Kowane mako: Litinin, 09:00".
  recurring_buy_every_week: ({ day, time }: Values<'day' | 'time'>) => `Kowane mako: ${day}, ${time}`,
  // The same placeholder name now means a day of the month: "15" and "09:00" give "Ranar 15 ta
  // kowane wata da 09:00". A weekday name would fit the type but make the schedule read wrongly.
  recurring_buy_every_month: ({ day, time }: Values<'day' | 'time'>) => `Ranar ${day} ta kowane wata da ${time}`,
  recurring_buy_next: 'Saye na gaba',
  recurring_buy_spent: 'An kashe zuwa yanzu',
  recurring_buy_bought: 'An saya zuwa yanzu',

  // How it stands, and what can be done about it
  recurring_buy_ongoing: 'Yana gudana',
  recurring_buy_paused: 'An dakatar',
  recurring_buy_cancelled: 'An daina',
  recurring_buy_pause: 'Dakatar',
  recurring_buy_resume: 'Ci gaba',
  recurring_buy_cancel: 'Daina',
  recurring_buy_leave: 'Bar shi haka',
  recurring_buy_pause_question: 'A dakatar da wannan saye akai-akai?',
  recurring_buy_resume_question: 'A ci gaba da wannan saye akai-akai?',
  recurring_buy_cancel_question: 'A daina wannan saye akai-akai?',
  recurring_buy_pause_effect: 'Ba za a saya komai ba sai kun ce a ci gaba.',
  recurring_buy_resume_effect:
    'Za mu ci gaba da saye daga rana ta gaba. Abin da aka tsallake ba za a saya daga baya ba.',
  recurring_buy_cancel_effect:
    'Ba za a ƙara saya komai ba. Abin da kuke da shi zai zauna a wallet ɗinku. Idan an yi, ba za a iya sokewa ba.',
  confirm_to_pause_recurring_buy_schedule_success: 'An dakatar da sayenku na akai-akai',
  confirm_to_resume_recurring_buy_schedule_success: 'Sayenku na akai-akai ya ci gaba',
  confirm_to_cancel_recurring_buy_schedule_success: 'An daina sayenku na akai-akai',
};
