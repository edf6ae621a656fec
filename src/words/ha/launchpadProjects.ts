import type { Translated } from '@/i18n/table';
import type { launchpadProjects as english } from '../en/launchpadProjects';

/** The creative projects: what they are about and who makes them. */
export const launchpadProjects: Translated<typeof english> = {
  'projects.banner.1': 'Jirgin Fito 41: ƙetarewa ta ƙarshe',
  'projects.banner.2': 'Fitila ta Tara: zanen hannu',
  'projects.banner.3': 'Sababbi ne a nan? Ku fara karanta bayani',

  'projects.type.film': 'Fim',
  'projects.type.animated-film': 'Fim na zane',
  'projects.type.documentary': 'Fim na gaskiya',
  'projects.type.album': 'Album',
  'projects.role.studio': 'Studio',
  'projects.role.director': 'Darakta',
  'projects.role.band': 'Makaɗa',
  'projects.role.producer': 'Furodusa',
  'projects.role.composer': 'Kiɗa',
  'projects.role.lead': 'Babban jarumi',
  'projects.link.site': 'Website',

  'projects.link.cinemas-soon': 'A sinima: ba a yanke ba tukuna',

  'projects.ferry.name': 'Jirgin Fito 41',
  'projects.ferry.description-1':
    "Shekara arba'in Tư yana ƙetarar da mutanen ƙauyuka biyu a kogi. Nan da mako ɗaya za a buɗe gada, kuma kowa yana son ƙetarewa ta ƙarshe.",
  'projects.ferry.description-2':
    'An ɗauke shi a kan jirgin fito mai aiki a Mekong Delta, tare da mutanen da suke zaune a can. An gama ɗaukar hoto: NFTs ɗin da masu shirya fim ɗin suke sayarwa za su biya sauti, kiɗa da kai fim ɗin sinima.',
  'projects.ferry.studio': 'Bến Gió',
  'projects.ferry.studio-about':
    'Abokai huɗu daga Cần Thơ da suka yi shekara goma sha ɗaya suna gajerun fina-finai game da kogin. Wannan ne dogon fim ɗinsu na farko.',
  'projects.ferry.director': 'Trần Mai Khuê',
  'projects.ferry.director-about':
    'Ita take rubutawa kuma take ba da umarni. Ta girma a gidan jirgin ruwa, har yanzu ba ta iya barci ba tare da ƙarar inji ba.',
  'projects.ferry.composer': 'Đỗ Nhật Lam',
  'projects.ferry.composer-about': 'Yana naɗar sautin igiya, ƙararrawa da ruwan sama, ya mayar da su kiɗa.',
  'projects.ferry.lead': 'Sáu Thạnh',
  'projects.ferry.lead-about': 'Mai fito na shekara 31, kuma jarumin fim na kwana 40.',

  'projects.lantern.name': 'Fitila ta Tara',
  'projects.lantern.description-1':
    'Kowace kaka ruwa yana cika tsohon gari, kuma kowace kaka An tana gyaran fitilunsa. Bana ɗaya daga cikinsu ta amsa mata.',
  'projects.lantern.description-2':
    "Minti casa'in, an zana su da hannu a takarda. An gama ashirin. NFTs ɗin za su biya sauran saba'in.",
  'projects.lantern.studio': 'Giấy Dó',
  'projects.lantern.studio-about':
    'Mutane goma sha ɗaya a ɗakin sama a Hội An da suke zanawa, yankawa da shafa launi da kansu.',
  'projects.lantern.director': 'Phan Duy Tường',
  'projects.lantern.director-about': 'Ya yi wa wasu studios zane na shekara goma sha biyar. An sa wa An sunan ƴarsa.',

  'projects.salt.name': 'Shekarar Gishiri',
  'projects.salt.description-1':
    'Iyalai uku, gonar gishiri ɗaya, wata goma sha biyu. Fim ne kan yanayi, haƙuri da farashin kilo ɗaya.',
  'projects.salt.description-2':
    'An sayar da duk NFTs na wannan fim. Masu su suna raba abin da sinima da talabijin suke biya, kuma suna iya sayar wa juna NFTs ɗinsu a nan.',
  'projects.salt.studio': 'Nắng Hạ',
  'projects.salt.studio-about':
    'Suna yin fina-finai na gaskiya da suke ɗaukar iya lokacin da suke buƙata. Wannan ya ɗauki shekara huɗu.',
  'projects.salt.director': 'Lý Thu Hạnh',
  'projects.salt.director-about':
    'Ta ɗauki fim ɗin ita kaɗai, da kyamara ɗaya, ta kuma ɗauki gishiri a ranakun da ba wanda yake son magana.',

  'projects.radio.name': 'Rediyon Ruwan Sama',
  'projects.radio.description-1':
    'Waƙoƙi goma sha biyu daga damina ɗaya, an naɗe su a kan rufin gida a Huế. Ana jin ruwan sama a kowacce.',
  'projects.radio.description-2':
    'Sayarwar ta ƙare. Masu su suna raba abin da waƙoƙin suke samu a duk inda aka kunna su, kuma suna iya sayar da NFTs ɗinsu a nan.',
  'projects.radio.band': 'Hiên Nhà',
  'projects.radio.band-about': "Ƴan'uwa mata uku da maƙwabci mai double bass.",
  'projects.radio.producer': 'Võ Gia Bình',
  'projects.radio.producer-about': 'Ya kawo microphones, da ledojin da aka rufe su da su.',
};
