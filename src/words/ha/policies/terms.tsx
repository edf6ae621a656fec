/*
 * Holds the Hausa agreement between the reader and the service and passes it to LongText for
 * layout. It moves from who may have an account, through trading, disputes, wallets and fees, to
 * closing an account and changes of the terms. All wording, including periods and conditions, is
 * literal text in one module-local array, and the exported function adds nothing to it.
 */
import { LongText, type Section } from '@/ui/markup/LongText';

/**
 * Section 4 gives the order a trade follows: the seller's coin is locked, the buyer pays, the
 * seller confirms, and the coin goes to the buyer; a cancelled trade sends it back to the seller.
 * The trading policy gives advice built on that order, so a change here has to be carried over
 * there. The 30 days in section 10 are typed into the sentence and not taken from a value, so a
 * new period means editing the text. Heading numbers are typed too and must stay in sequence when
 * an entry is added.
 */
const sections: Section[] = [
  [
    '1. Abin da waɗannan sharuɗɗa suka shafa',
    'Waɗannan sharuɗɗa su ne yarjejeniya tsakaninku da Vantorix kan website, apps ɗin waya da duk abin da kuke yi da su. Idan kun buɗe account, kun yarda da su.',
    'Vantorix kasuwa ce. Kuna saye da sayar da coins tare da mutane kuma, a wasu ƙasashe, tare da mu. Muna kulle coin na kowane ciniki har sai an tabbatar da biyan kuɗin, muna kula da wallets ɗinku, kuma muna yanke hukunci kan ƙorafi.',
  ],
  [
    '2. Wa zai iya amfani da Vantorix',
    'Dole shekarunku su kai na doka a inda kuke zaune, kuma a yarda ku mallaki coins ku yi cinikinsu a can. Kowane mutum zai iya samun account ɗaya, mai sunansa.',
    'Za mu iya cewa ku tabbatar da shaidarku kafin ku yi ciniki, ku saka ko ku cire, da kuma daga baya idan doka ko tsaron account ɗinku ya buƙaci haka.',
  ],
  [
    '3. Account ɗinku',
    "Kada ku bar wani ya yi amfani da email ɗinku, app ɗinku na authenticator da na'urorinku. Duk wanda yake da su zai iya motsa kuɗinku. Idan ɗaya ya ɓace ko wataƙila yana hannun wani, ku kulle account ɗinku a Saituna nan take, sannan ku rubuta wa customer care.",
    'Ba za mu taɓa tambayar ku link ɗin shiga ko code ba, ta waya ko a chat.',
  ],
  [
    '4. Ciniki',
    'Idan kun saka talla, dole ku cika shi, cikin iyakokinsa da sharuɗɗansa. Ana kulle coin ɗin mai sayarwa kafin mai saye ya biya. Yana zuwa wurin mai saye idan mai sayarwa ya tabbatar da biyan kuɗin, kuma yana komawa wurin mai sayarwa idan an soke cinikin.',
    'Ku biya daga account mai sunanku kawai, kuma zuwa account ɗin da aka nuna a cinikin kawai. Kada ku ce kun biya sai kun biya, kuma kada ku tabbatar da biya sai kuɗin sun shigo.',
    'Da zarar an miƙa coin, ba za ku iya dawo da shi ba.',
  ],
  [
    '5. Ƙorafi',
    'Kowane ɓangare zai iya yin ƙorafi. Sannan customer care ɗinmu suna duba bayanan biya, chat da shaidar ɓangarorin biyu, su yanke wa zai samu coin da yake kulle. Ku ba da amsa cikin lokacin da customer care suka ba ku. Idan ba ku ba da amsa ba, za mu yanke hukunci bisa abin da muke da shi.',
  ],
  [
    '6. Wallets, sakawa da cirewa',
    'Ku tura coin ta network ɗin da aka nuna tare da adireshin kawai. Coin da aka tura ta wani network ko zuwa adireshin da ba daidai ba zai ɓace, kuma ba za mu iya dawo da shi ba.',
    'Da zarar an tura cirewa zuwa network ɗinta, ba za a iya dakatar da ita ba. Za mu iya riƙe abin da aka saka ko ake cirewa yayin da muke duba inda kuɗin suka fito.',
  ],
  ['7. Caji', 'Za ku ga duk cajinmu kafin ku tabbatar. Networks da bankuna za su iya cire nasu cajin.'],
  [
    '8. Haɗari',
    'Farashin coins yana motsawa da sauri, kuma za ku iya rasa abin da kuka saka. Kada ku ɗauki wani abu a Vantorix a matsayin shawara kan kuɗi. Ku yi ciniki da kuɗin da za ku iya haƙura da su kawai.',
  ],
  [
    '9. Abin da ba a yarda ba',
    'Kada ku yi amfani da Vantorix don kuɗin laifi, don damfara, a madadin wani, don kai wa tsarin hari ko don kauce wa iyakokinsa. Muna rufe accounts da suke yin haka, kuma muna kai rahotonsu inda doka ta ce.',
  ],
  [
    '10. Rufe account',
    'Za ku iya rufe account ɗinku a Saituna. Da farko ku gama cinikinku, kuma ku cire duk kuɗinku da coin ɗinku: idan kun ce mu rufe account ɗin, wataƙila ba za ku iya cirewa ba. Muna rufe shi bayan kwana 30. Za mu iya kulle ko rufe account da ya karya waɗannan sharuɗɗa. Abin da yake naku zai ci gaba da zama naku, sai dai idan kotu ko doka ta ce ba haka ba.',
  ],
  [
    '11. Abin da yake kanmu',
    "Muna yin iya ƙoƙarinmu don tsarin ya ci gaba da aiki kuma kuɗinku su kasance lafiya. Asarar da ta fito daga canjin farashi, daga wasu mutane, bankuna ko networks, ko daga na'ura ko account da ba ku kare ba, ba ta kanmu.",
  ],
  [
    '12. Canje-canje',
    'Idan waɗannan sharuɗɗa suka canja ta hanya mai muhimmanci, za mu ce ku sake karanta su ku yarda da su. Za ku ga version da ranarsa a saman wannan shafi.',
  ],
];

/**
 * A function and not a ready element, so the element is made when the terms are asked for and not
 * when the module loads. Callers have to call it to get something they can render.
 */
export const terms_of_service = () => <LongText sections={sections} />;
