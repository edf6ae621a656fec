import type { Section } from '@/ui/markup/LongText';

/** On its own, so that a server can read it too. */
export const amlText: Section[] = [
  [
    '1. Manufarmu',
    "Kuɗin sata, cin hanci, kuɗin da aka samu ta kowane laifi da kuɗin ta'addanci ba su da wuri a Vantorix. Wannan ƙa'ida tana bayanin yadda muke hana su shigowa.",
  ],
  [
    '2. Mun san masu amfani da mu',
    'Kowa yana tabbatar da shaidarsa kafin ya yi ciniki da wani mutum: suna, ranar haihuwa, takardar gwamnati da hoton fuskarsa. Wanda bai tabbatar da shaidarsa ba yana da iyaka kan abin da zai iya saya daga gare mu ko ya sayar mana. Kamfanoni ma suna faɗin sunayen masu su.',
    'Muna duba masu amfani da mu a jerin sunayen da hukumomi suka sa wa takunkumi, kuma muna ƙara duba mutanen da suke riƙe da manyan muƙaman gwamnati.',
  ],
  [
    '3. Muna lura da biyan kuɗi',
    "Na'urorinmu suna nuna adadin da ba a saba gani ba, ƙananan biya da yawa a jere, accounts da mutane fiye da ɗaya suke amfani da su, da coins da suke da alaƙa da laifukan da aka sani. Sannan ma'aikatanmu suna duba abin da na'urorin suka gano.",
    'Za mu iya tambayar inda kuɗi suka fito, mu riƙe su yayin da muke jiran amsarku. Idan ba mu samu amsa ba, ba za mu karɓi kuɗin ba.',
  ],
  [
    '4. Iyakoki',
    'Abin da za ku iya ciniki da shi, sakawa da cirewa ya danganta da level ɗinku na tabbatarwa. Za ku ga iyakokinku a app ɗin.',
  ],
  [
    '5. Muna kai rahoton laifuka',
    'Idan muna zargin laifi, muna kai rahoto ga hukumomi. Doka ba ta yarda mu gaya wa wanda abin ya shafa ba.',
  ],
  [
    '6. Muna ajiye bayanai',
    'Muna ajiye bayanan duba shaida da na biyan kuɗi iya tsawon lokacin da doka ta ce, ko da an rufe account.',
  ],
  [
    "7. Ma'aikatanmu",
    "Duk wanda yake aiki da masu amfani da mu ko da biyan kuɗi yana samun horo kan wannan kowace shekara. Mai kula da wannan ƙa'ida yana kai rahoto kai tsaye ga shugabanni, kuma zai iya dakatar da kowane biya.",
  ],
];
