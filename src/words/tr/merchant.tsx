/*
 * Supplies the Turkish wording for Vantorix Pay, from a shop's registration, products and invoices
 * to the customer's payment and its outcome. Fixed text is a plain string; text with values is a
 * function that takes one object and picks its fields by name. Functions taking Nodes return
 * markup, where a value may itself be an element. Those taking Values return template strings,
 * except vantorix_payment_gateway_not_supported_message, which returns markup. Addresses are
 * fetched inside the functions, so the helpers run at each call and not at module load.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, Ol, P, Ul, VText } from '@/ui/markup';
import { businessEmail, helpArticle, merchantHelp, siteName } from '@/ui/markup/addresses';
import type { merchant as english } from '../en/merchant';

/**
 * Some keys deliberately share a wording: merchant_payment_pending and merchant_payment_confirmed
 * read the same, as do merchant_payment_pre_processing and merchant_payment_processing, so a
 * customer sees two stages where the keys distinguish four. 'Stay here' needs its quotes because
 * of the space. In the first entry the fields are picked by name, so registerLink can be shown
 * before landingPage although it is listed second.
 */
export const merchant: Translated<typeof english> = {
  // Vantorix Pay for merchants
  become_merchant_guide: ({ landingPage, registerLink }: Nodes<'landingPage' | 'registerLink'>) => (
    <VText>
      İşletme olarak kaydolup ürünlerinizi internetten satmak için şuraya basın: <VText>{registerLink}</VText>{' '}
      <VText>{landingPage}</VText>
    </VText>
  ),
  // Both links come from the caller as ready elements; the text adds just the colon before them
  // and the comma between.
  payment_gateway_integrate_guide: ({ apiLink, pluginLink }: Nodes<'apiLink' | 'pluginLink'>) => (
    <VText>
      Kendi sitenizde ödeme alın: <VText>{apiLink}</VText>, <VText>{pluginLink}</VText>
    </VText>
  ),
  // Turkish puts the object before the verb, so the link comes first and carries the accusative
  // ending itself. The line end after the closing tag gives no space in JSX; the &nbsp; is what
  // separates the link from "kabul".
  agree_with_merchant_terms_of_use: () => (
    <VText>
      <ExternalLink href="/merchant-terms-of-use" rel="noopener noreferrer">
        İşletmeler için kullanım şartlarını
      </ExternalLink>
      &nbsp;kabul ediyorum
    </VText>
  ),
  merchant_registration_business_type_choice_ecommerce_list: () => (
    <VText>
      <Ul>
        <Li>İnternet mağazası</Li>
        <Li>İnternet hizmetleri</Li>
        <Li>Turizm, seyahat ve kiralama</Li>
        <Li>Kurumsal hizmetler</Li>
        <Li>Şans oyunları</Li>
        <Li>Oyunlar</Li>
        <Li>Web pazarlaması ve geliştirme</Li>
        <Li>Diğer</Li>
      </Ul>
    </VText>
  ),
  // Sits beside the e-commerce list above as the examples for the other business type. That list
  // closes with the catch-all "Diğer"; this one names three fields and has none.
  merchant_registration_business_type_choice_defi_list: () => (
    <VText>
      <Ul>
        <Li>Merkeziyetsiz finans</Li>
        <Li>NFT</Li>
        <Li>Kripto para borsası</Li>
      </Ul>
    </VText>
  ),
  // "Buradan" is capitalised because the link opens its sentence. It leads to the Vantorix Pay
  // page, while pg_faq_2_answer links straight to the registration form.
  payments_and_invoices_description: () => (
    <VText>
      Vantorix Pay'in tüm olanaklarıyla kripto ödeme alın. <ExternalLink href="/vantorix_pay">Buradan</ExternalLink>
      &nbsp;işletme olarak kaydolun.
    </VText>
  ),
  // The link to our support team follows.
  payment_gateway_contact_support_via: () => (
    <VText>
      <ExternalLink href={merchantHelp()} rel="noopener noreferrer">
        SSS
      </ExternalLink>
      &nbsp;sayfasını okuyun. Yardım için şuraya yazın:
    </VText>
  ),
  // The country follows a colon so that it needs no ending. Inside the sentence it would need one
  // that varies with the name: Fransa'da, but Fas'ta. businessEmail() gives both the visible text
  // and the part after mailto:, so it has to be a bare address. The article opens in a new tab and
  // leaves the current page in place.
  vantorix_payment_gateway_not_supported_message: ({ country }: Values<'country'>) => (
    <VText>
      Vantorix Pay henüz şu ülkede kullanılamıyor: {country}. Daha fazla bilgi için{' '}
      <ExternalLink href="/forum/post/13683-vantorix-pay-a-z" target="_blank" rel="noopener noreferrer">
        bu yazıyı
      </ExternalLink>
      &nbsp;okuyun veya sorularınızı şu adrese yazın:{' '}
      <ExternalLink href={`mailto:${businessEmail()}`}>{businessEmail()}</ExternalLink>.
    </VText>
  ),
  // The two '\n' values together make one blank line before the link. The source line end between
  // them adds nothing, since JSX drops whitespace that contains a line break between two
  // expressions.
  no_invoice: () => (
    <VText>
      Kripto faturaların nasıl hazırlanıp gönderildiğini öğrenin.{'\n'}
      {'\n'}
      <ExternalLink href="/post/13836-how-to-create-and-send-crypto-invoices">Daha fazla bilgi</ExternalLink>
    </VText>
  ),
  no_product: () => (
    <VText>
      Ürünleriniz için nasıl kripto ödeme alacağınızı öğrenin.{'\n'}
      {'\n'}
      <ExternalLink href="/forum/post/13745-how-to-receive-crypto-payment-without-a-website">
        Daha fazla bilgi
      </ExternalLink>
    </VText>
  ),
  common_questions_description: () => (
    <VText>
      Sık sorulan soruların yanıtlarını{' '}
      <ExternalLink href={merchantHelp()} rel="noopener noreferrer">
        burada
      </ExternalLink>
      &nbsp;bulursunuz. Başka her konuda yardım için şu adrese yazın:{' '}
      <ExternalLink href={`mailto:${businessEmail()}`}>{businessEmail()}</ExternalLink>.
    </VText>
  ),
  // Links the same article as vantorix_payment_gateway_not_supported_message, so a new address has
  // to be entered in both. The three ways to get paid are also listed in
  // payment_gateway_subheading_description.
  pg_faq_1_answer: () => (
    <VText>
      Vantorix Pay ile işletmeniz kripto ödeme alır: sitenizde, her ürün için bir ödeme sayfasıyla veya faturayla. Daha
      fazlası <ExternalLink href="/forum/post/13683-vantorix-pay-a-z">bu yazıda</ExternalLink>.
    </VText>
  ),
  // States the conditions that the registration texts further down rely on: approval, an account
  // of at least level 1, a business certificate and a permitted country.
  // merchant_certificate_missing and merchant_location_closed are the messages for the last two,
  // so a changed rule touches those as well.
  pg_faq_2_answer: () => (
    <VText>
      Onayladığımız işletmeler. En az 1. seviyede bir Vantorix hesabınız (bunun için telefon numaranızı doğrulayın) ve
      işletme belgeniz olmalı. İşletme olmak için{' '}
      <ExternalLink href="/vantorix_pay/merchant_registration_requests/create">buradan</ExternalLink>&nbsp;kaydolun.
      Vantorix Pay yalnızca kripto ödemenin yasal olduğu ülkelerde kullanılabilir.
    </VText>
  ),

  // Paying a merchant
  payment_method_info: () => (
    <VText>
      <P>
        <VText bold>Ödemenin 3 yolu var. Her mağaza hepsini kabul etmez.</VText>
      </P>
      {'\n\n'}
      <P>
        <VText bold>1: Coin alın</VText>
      </P>
      {'\n'}
      <P>Mağazanın istediği coini alın. Size gelir gelmez onu bu ödeme için kullanırız.</P>
      {'\n\n'}
      <P>
        <VText bold>2: Vantorix cüzdanı</VText>
      </P>
      {'\n'}
      <P>
        Elinizdeki coinlerle ödeyin. Mağaza başka bir coin istiyorsa sizinkini takas ederiz, takas ücretini siz
        ödersiniz.
      </P>
      {'\n\n'}
      <P>
        <VText bold>3: Başka bir cüzdandan</VText>
      </P>
      {'\n'}
      <P>
        Bu ödeme için Vantorix cüzdanınıza coin yatırın. Mağaza başka bir coin istiyorsa sizinkini takas ederiz, takas
        ücretini siz ödersiniz.
      </P>
    </VText>
  ),
  // The accusative ending sits on "tutarını", so the coin code stays unchanged. With 25 and USDT
  // it reads "25 USDT tutarını bu ödeme için USDT cüzdanınızdan alacağız."; the code is used
  // twice, the amount once.
  pay_via_vantorix_coin_wallet_confirmation: ({
    coin_amount,
    coin_currency,
  }: Nodes<'coin_amount' | 'coin_currency'>) => (
    <VText>
      <VText bold>{coin_amount}</VText>&nbsp;{coin_currency} tutarını bu ödeme için {coin_currency} cüzdanınızdan
      alacağız.
    </VText>
  ),
  // Shown with the heading pending_payment_resume_title. The word "numaralı" after the reference
  // carries the grammar, so 812 gives "812 numaralı ödeme" with no ending to work out.
  pending_payment_resume_message: ({ pendingChargeRef }: Values<'pendingChargeRef'>) =>
    `${pendingChargeRef} numaralı ödeme henüz tamamlanmadı. Kaldığınız yerden devam edin.`,

  // Common questions
  common_questions_item_1_content: ({ currencyName }: Values<'currencyName'>) =>
    `Başka bir kullanıcının ilanını seçip ${currencyName} ile Bitcoin alın veya satın. Vantorix, satılan Bitcoin'i ödeme onaylanana kadar kilitli tutar.`,
  // The visible text is siteName() followed by /invest, while the href is the path alone, so a
  // moved page needs both changed. The full stop starts its own source line yet joins the link
  // directly, because JSX drops that line end.
  common_questions_item_4_content: () => (
    <VText>
      Altcoinlere yatırım yapmak için şu adrese gidin:{' '}
      <ExternalLink href="/invest" rel="noopener noreferrer">
        {siteName()}/invest
      </ExternalLink>
      . Bir coin seçin, tutarı girin ve yatırımınızı oluşturun. Onu panelinizden izleyin ve istediğiniz zaman kapatın.
    </VText>
  ),
  // currency names the wallet and currencyName the money: TRY and "Türk lirası" give "Vantorix TRY
  // cüzdanıyla Türk lirası yatırabilir". The name stands as an object without an ending, so it can
  // be inserted as it is. The explicit space after the second currencyName keeps it apart from
  // "çekebilirsiniz" on the next source line.
  common_questions_item_5_content: ({ currency, currencyName }: Nodes<'currency' | 'currencyName'>) => (
    <VText>
      Evet. Vantorix {currency} cüzdanıyla {currencyName} yatırabilir ve yerel banka hesabınıza {currencyName}{' '}
      çekebilirsiniz. {currencyName} yatırıp çekmek için{' '}
      <ExternalLink href={helpArticle(2203411, 'en')} rel="noopener noreferrer">
        buradaki
      </ExternalLink>
      &nbsp;adımları izleyin.
    </VText>
  ),
  // The 5 seconds and the 100,000 customers are fixed wording, not values passed in; only the coin
  // varies.
  coin_wallet_instruction_description: ({ coin }: Nodes<'coin'>) => (
    <VText>
      Bu cüzdan neden size göre:
      <Ol>
        <Li>5 saniyede hazır: e-posta adresinizi girin, hemen {coin} almaya başlayın.</Li>
        <Li>Yeni başlayanlar için yapıldı.</Li>
        <Li>100,000 Vantorix müşterisi denedi.</Li>
        <Li>Güvenli: bir doğrulama uygulaması açın, {coin} bakiyenizi daha da iyi koruyun.</Li>
      </Ol>
    </VText>
  ),
  check_again: 'Tekrar kontrol et',
  login_required_before_making_payment: 'Bu ödemeyi yapmak için giriş yapın veya hesap oluşturun.',

  // Paying a merchant
  redirect_to: ({ url }: Values<'url'>) => `${url} adresine git`,
  'Stay here': 'Burada kal',
  // The amount has to arrive with its currency, since the text adds none: "5 USDT" gives "5 USDT
  // para iadesi alın". Colour and bold are set by two nested elements around it.
  first_time_trade_cashback_reward_promo: ({ formattedRewardAmount }: Nodes<'formattedRewardAmount'>) => (
    <VText>
      İlk işleminiz bu ödeme içinse{' '}
      <VText color="success">
        <VText bold>{formattedRewardAmount}</VText>
      </VText>
      &nbsp;para iadesi alın.
    </VText>
  ),
  deposit_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `${coin_currency} yatır`,
  // Warns against sending again because a transfer may simply be slow, and a second one would move
  // the money twice.
  cannot_find_deposit: ({ currency }: Values<'currency'>) =>
    `Yukarıdaki ${currency} cüzdanına henüz yeni bir tutar gelmedi. Gönderim biraz sürebilir, bu yüzden tekrar göndermeyin. Gelmezse destek ekibine yazın.`,
  // Takes the coin but not the minimum itself, so the message offers another coin or method
  // instead of naming a figure.
  payment_amount_below_min_deposit_amount: ({ currency }: Values<'currency'>) =>
    `Bu ödeme, yatırılabilecek en düşük ${currency} tutarının altında. Başka bir coin veya ödeme yöntemi seçin.`,
  payment_quota_error_and_guide: ({ amount }: Values<'amount'>) =>
    `Tek seferde en fazla ${amount} ödeyebilirsiniz. Mağazadan bunu birkaç ödemeye bölmesini isteyin veya destek ekibimize yazın.`,
  // The level follows a colon because a number inside the sentence would need an ending that
  // depends on how it is read aloud.
  account_verification_need_message: ({ level }: Values<'level'>) =>
    `Devam etmek için hesabınızı şu seviyeye kadar doğrulayın: ${level}.`,
  // The fields are listed destination first but shown source first, in the direction of the swap:
  // source BTC and destination USDT give "BTC → USDT takas ücreti dahil".
  swap_fee_included: ({ destination_coin, source_coin }: Values<'destination_coin' | 'source_coin'>) =>
    `${source_coin} → ${destination_coin} takas ücreti dahil`,
  // The name stands after a colon instead of taking the ending for "to", which differs from name
  // to name: Lale'ye, but Bulut'a.
  merchant_pay_to: ({ name }: Values<'name'>) => `Ödeme: ${name}`,
  merchant_is_verified: 'Doğrulanmış işletme',
  merchant_is_not_verified: 'Bu işletmeyi kontrol etmedik. Yalnızca tanıyorsanız ödeme yapın.',
  merchant_pay_amount: ({ amount }: Values<'amount'>) => `${amount} öde`,
  merchant_vantorix_coin_wallet: 'Vantorix cüzdanı',
  merchant_buy_coin: 'Şimdi coin al',
  merchant_deposit_coin: 'Başka bir cüzdandan',
  merchant_network_fee: 'Ağ ücreti, alıcı öder',
  merchant_receives: 'Alıcıya ulaşan',
  // Sets out both outcomes before the customer leaves: coins that arrive in time pay the shop
  // without a return visit, late ones stay in the wallet. merchant_came_too_late reports the
  // second outcome.
  merchant_buy_guide: ({ name }: Values<'name'>) =>
    `Coinler size gelir gelmez onları ${name} ödemesi için kullanırız. Bunun için geri gelmeniz gerekmez. Çok geç gelen coinler cüzdanınızda kalır ve ${name} ödemesi yapılmaz.`,
  merchant_partner_offers: 'Bir ortaktan al',
  merchant_send_exactly: 'Tam olarak gönderin',
  // Here amount is the sum at the new rate. The text also promises that nothing was taken, so it
  // fits only before any charge.
  merchant_price_changed: ({ amount }: Values<'amount'>) =>
    `Siz onaylamadan kur değişti. Hiçbir şey alınmadı. Şimdi ${amount} ödersiniz.`,
  merchant_new_rate_in: ({ seconds }: Values<'seconds'>) => `Yeni kur: ${seconds} sn sonra`,
  // Covers two situations in one message: someone who has already sent coins should wait and not
  // pay twice, someone who has not should pick another way.
  merchant_deposit_closed: ({ coin }: Values<'coin'>) =>
    `Şu anda ${coin} yatırılamıyor. Gönderdiğiniz ama henüz gelmeyen bir tutar varsa gelmesini bekleyin ve tekrar ödemeyin. Yoksa geri dönüp başka bir ödeme yolu seçin.`,
  merchant_coin_sent: 'Coinleri gönderdim',
  merchant_other_way: 'Başka yolla öde',
  merchant_keep_way: 'Beklemeye devam et',
  // Warns before the choice is made, hence the condition "seçerseniz". merchant_coins_on_way says
  // the same about later coins without the condition.
  merchant_other_way_note: ({ name }: Values<'name'>) =>
    `Şimdi başka bir yol seçerseniz bundan sonra gelen coinler cüzdanınıza geçer ve artık ${name} ödemesi için kullanılmaz.`,
  merchant_coins_on_way: ({ name }: Values<'name'>) =>
    `Bundan sonra gelen coinler cüzdanınıza geçer ve artık ${name} ödemesi için kullanılmaz.`,
  // Both sums are passed in and no subtraction happens here, so the caller has to make them add up
  // to the price. With 10 USDT due and 7 arrived, received is "7 USDT" and missing "3 USDT".
  merchant_came_too_little: ({ received, missing }: Values<'received' | 'missing'>) =>
    `${received} geldi ve cüzdanınızda. Bu ödeme için ${missing} daha gerekiyor.`,
  // Takes the surplus, not the total: with 10 USDT due and 12 arrived, amount must be "2 USDT".
  merchant_came_too_much: ({ amount }: Values<'amount'>) =>
    `Gerekenden ${amount} fazla geldi. Fazlası cüzdanınıza geçti.`,
  // The merchant_got_ texts speak to the shop and the merchant_came_ texts to the payer about the
  // same events. That is why this one says "Müşterinin" where merchant_came_too_little speaks of
  // "cüzdanınızda".
  merchant_got_too_little: ({ missing, received }: Values<'missing' | 'received'>) =>
    `Henüz ödenmedi: Müşterinin ${received} tutarı hazır, ${missing} daha gerekiyor.`,
  merchant_got_too_much: ({ amount }: Values<'amount'>) => `Gerekenden ${amount} fazla geldi. Fazlası müşteride kalır.`,
  // Unlike in merchant_got_too_much, amount is everything that arrived, not a difference. With 10
  // USDT due and 7 in when the payment closed, it is "7 USDT", and the customer keeps all of it.
  merchant_got_too_late: ({ amount }: Values<'amount'>) =>
    `Ödeme, tutarın tamamı gelmeden kapandı. Gelen ${amount} müşteride kalır.`,
  // Tells the payer what merchant_got_too_late tells the shop, with the same total as amount.
  // merchant_pay_after_all further down says how those coins can still be used for a new payment.
  merchant_came_too_late: ({ amount }: Values<'amount'>) =>
    `Ödeme, tutarın tamamı gelmeden kapandı. Gelen ${amount} cüzdanınıza geçti.`,
  merchant_payment_pending: 'Ödemeniz bekleniyor',
  merchant_payment_confirmed: 'Ödemeniz bekleniyor',
  merchant_payment_pre_processing: 'Ödemeniz yolda',
  merchant_payment_processing: 'Ödemeniz yolda',
  merchant_payment_completed: 'Ödendi',
  merchant_payment_cancelled: 'Bu ödeme iptal edildi',
  merchant_pay_after_all:
    'Hâlâ ödemek istiyor musunuz? Mağazadan yeni bir ödeme isteyin: Cüzdanınızdaki coinleri onun için kullanabilirsiniz.',
  merchant_open_wallet: 'Cüzdanı aç',
  merchant_price: 'Fiyat',
  merchant_paid_with: 'Ödeme şekli',
  merchant_payment_number: 'Ödeme numarası',
  merchant_payment_time: 'Oluşturulma',
  merchant_time_left: 'Ödemek için kalan süre',
  select_payment_method: 'Nasıl ödemek istersiniz?',
  select_coin_to_pay: 'Hangi coinle ödeyeceksiniz?',
  select_coin_to_deposit: 'Hangi coini yatıracaksınız?',
  kyc_now: 'Şimdi doğrula',
  account_verification_need: 'Önce hesabınızı doğrulayın',
  swap_rate: 'Kur',
  checking: 'Kontrol ediliyor',
  otherwise: 'Veya',
  payment_information: 'Ödeme bilgileri',
  order_information: 'Siparişiniz',
  pending_payment_resume_title: 'Ödemenizi tamamlayın',
  receiver: 'Alıcı',
  merchant_pay: 'Öde',
  merchant_amount_missing: 'Bir tutar girin.',
  merchant_payment_message: 'Alıcıya mesaj (isteğe bağlı)',
  merchant_quantity_wrong: 'Kaç tane istediğinizi girin, örneğin 2.',

  // Payments and invoices
  payments: 'Ödemeler',
  no_payment: 'Burada henüz ödeme yok.',
  view_details: 'Ayrıntıları gör',
  download_charge_history_notice: 'Bu dönemin tamamlanan ödemelerini e-postayla göndereceğiz.',
  create_new_invoice: 'Yeni fatura',
  create_invoice_successfully: 'Faturanız gönderildi.',
  merchant_invoices: 'Faturalar',
  merchant_invoice: 'Fatura',
  merchant_invoice_payer: 'Kim ödeyecek? Kullanıcı adı veya e-posta adresi',
  merchant_invoice_payer_missing: 'Bir kullanıcı adı veya e-posta adresi girin.',
  merchant_invoice_description: 'Ne için? (isteğe bağlı)',
  merchant_send_invoice: 'Fatura gönder',
  merchant_check_amount:
    'Bir şey teslim etmeden önce tutarı kontrol edin. Bağlantıyla ödeyen kişi, istenen tutarı değiştirebilir.',
  merchant_payer: 'Ödeyen',

  // A merchant's products and profile
  products: 'Ürünler',
  add_product_successfully: 'Ürününüz eklendi.',
  update_product_successfully: 'Değişiklikleriniz kaydedildi.',
  merchant_profile: 'İşletme profili',
  logo: 'Logo',
  uploaded_file: 'Dosyanız',
  preferred_payment_options_field_label: 'Ödeme yolları',
  preferred_payment_options_field_description:
    'Müşterileriniz bunlardan seçebilir. Hepsini sunmak için hiçbirini seçmeyin.',
  merchant_all_ways: 'Tümü',
  vantorix_coin_wallet: 'Vantorix cüzdanı',
  deposit_coin: 'Başka bir cüzdandan',
  merchant_your_shop: 'Mağazanız',
  merchant_settings: 'Mağazanızın ayarları',
  merchant_timeline_7d: '7 gün',
  merchant_timeline_30d: '30 gün',
  merchant_timeline_90d: '90 gün',
  merchant_new_product: 'Yeni ürün',
  merchant_edit_product: 'Ürünü düzenle',
  merchant_add_product: 'Ürün ekle',
  merchant_product: 'Ürün',
  merchant_product_name: 'Ad',
  merchant_product_name_missing: 'Müşterilerinizin tanıyacağı bir ad girin.',
  merchant_product_price_missing: '0 üzerinde bir fiyat girin.',
  merchant_product_description: 'Açıklama (isteğe bağlı)',
  merchant_product_since: 'Eklenme',
  merchant_product_link: 'Müşterileriniz için',
  merchant_product_link_guide:
    'Bu bağlantıyı gönderin veya kodu yazdırın. Müşterileriniz, açılan sayfada sipariş verip öder.',
  merchant_shop_link: 'Adınızla ödeme alın',
  merchant_shop_link_guide: 'Müşterileriniz kasanızda bu kodu tarar veya bağlantıyı açar ve tutarı kendileri girer.',

  // Becoming a merchant
  website_url: 'Web sitesi',
  website_url_field_description: 'Müşterilerinizin sizi bulduğu yer',
  business_location: 'İşletmenizin ülkesi',
  business_certificate: 'İşletme belgesi',
  describe_further_about_your_business: 'Ne satıyorsunuz, kime?',
  create_merchant_registration_request_successfully: 'Kaydınızı aldık.',
  merchant_registration_title: 'İşletme olarak kaydolun',
  merchant_registration_intro: 'İşletmenizi anlatın. Onaylar onaylamaz ödeme alabilirsiniz.',
  merchant_registration_send: 'Kaydı gönder',
  merchant_website_missing: 'shop.com gibi bir adres girin.',
  merchant_phone_missing: 'Size ulaşabileceğimiz bir telefon numarası girin.',
  merchant_location_missing: 'İşletmenizin ülkesini seçin.',
  merchant_location_closed: 'Bu ülkedeki işletmeler henüz ödeme alamıyor.',
  merchant_choose_country: 'Ülke seçin',
  merchant_certificate_missing: 'İşletmenizin belgesini yükleyin.',
  enterNumber: 'Telefon numarası',
  merchant_registration_result: 'Kaydınız',
  merchant_registration_pending: 'İşletmenizi kontrol ediyoruz. Sonuç belli olur olmaz haber vereceğiz.',
  merchant_registration_approved: 'Artık ödeme alabilirsiniz.',
  merchant_registration_rejected:
    'İşletmenizin ödeme almasına henüz izin veremiyoruz. Bilgilerinizi değiştirip yeniden kaydolabilirsiniz.',
  merchant_open_dashboard: 'Mağazanızı açın',
  merchant_register_first:
    'Bu, onayladığımız mağazalar içindir. Kendinizinkini kaydedin veya kaydınızın durumuna bakın.',
  merchant_leave_form: 'Kaydetmeden çık',
  merchant_register_again: 'Yeniden kaydol',
  vantorix_payment_gateway: 'Vantorix Pay',
  payment_gateway_description: 'Her yerdeki müşterilerden kripto ödeme alın, her birinin gelişini görün.',
  payment_gateway_subheading: 'Her satış şekliniz için tek hesap',
  payment_gateway_subheading_description: 'Sitenizde, her ürün için bir ödeme sayfasıyla veya faturayla.',
  vantorix_pay_supports_coins_section_heading: 'Coini müşterileriniz seçer',
  vantorix_pay_supports_coins_section_subheading: 'Siz USDT veya fiyatınızı belirlediğiniz coini alırsınız.',
  integration: 'Mağazanıza ekleyin',
  integration_description: 'Satış şeklinize uyanı seçin.',
  common_questions: 'Sık sorulan sorular',
  merchant_watch_video: 'Nasıl işlediğini izleyin',
  merchant_gain_live: 'Paranın gelişini görün',
  merchant_gain_live_description: 'Ödeme listeniz canlıdır: Müşteri daha oradayken ödemenin yapıldığını bilirsiniz.',
  merchant_gain_product: 'Web sitesi olmadan satın',
  merchant_gain_product_description: 'Her ürünün kendi sayfası vardır. Bağlantısını gönderin veya kodunu yazdırın.',
  merchant_gain_money: 'Fiyatları kendi para biriminizle belirleyin',
  merchant_gain_money_description:
    'Sitenizde, kendi paranızla verdiğiniz fiyat müşteri öderken doğru coin tutarına çevrilir.',
  merchant_gain_invoice: 'Fatura gönderin',
  merchant_gain_invoice_description: 'Vantorix hesabı olan müşteriler için kullanıcı adı veya e-posta adresi yeter.',
  merchant_integration_api: 'Sitenizi bağlayın',
  merchant_integration_plugin: 'Ödeme düğmesi ekleyin',
  pg_faq_1_question: 'Vantorix Pay nedir?',
  pg_faq_2_question: 'Kimler ödeme alabilir?',
  pg_faq_3_question: 'Müşterilerime ne gerekir?',
  pg_faq_3_answer:
    'Bir Vantorix hesabı, daha yüksek tutarlarda ayrıca doğrulanmış kimlik. Ellerindeki coinlerle öderler, öderken coin alırlar veya başka bir cüzdandan gönderirler.',
  pg_faq_4_question: 'Para ne zaman elimde olur?',
  pg_faq_4_answer: 'Bir ödeme tamamlanır tamamlanmaz coinleri Vantorix cüzdanınızdadır.',
};
