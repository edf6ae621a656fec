import type { Translated } from '@/i18n/table';
import type { launchpadProjects as english } from '../en/launchpadProjects';

/** The creative projects: what they are about and who makes them. */
export const launchpadProjects: Translated<typeof english> = {
  'projects.banner.1': 'Паром 41: последняя переправа',
  'projects.banner.2': 'Девятый фонарь: нарисовано от руки',
  'projects.banner.3': 'Впервые здесь? Сначала прочитайте руководство',

  'projects.type.film': 'Фильм',
  'projects.type.animated-film': 'Анимационный фильм',
  'projects.type.documentary': 'Документальный фильм',
  'projects.type.album': 'Альбом',
  'projects.role.studio': 'Студия',
  'projects.role.director': 'Режиссёр',
  'projects.role.band': 'Группа',
  'projects.role.producer': 'Продюсер',
  'projects.role.composer': 'Музыка',
  'projects.role.lead': 'Главная роль',
  'projects.link.site': 'Сайт',

  'projects.link.cinemas-soon': 'В кино: пока не решено',

  'projects.ferry.name': 'Паром 41',
  'projects.ferry.description-1':
    'Сорок лет паромщик Ту перевозит через реку две деревни. Через неделю откроется мост, и все хотят переправиться в последний раз.',
  'projects.ferry.description-2':
    'Снято на действующем пароме в дельте Меконга, с людьми, которые там живут. Съёмки закончены: деньги за NFT, которые продают сами создатели, пойдут на звук, музыку и путь в кинотеатры.',
  'projects.ferry.studio': 'Bến Gió',
  'projects.ferry.studio-about':
    'Четверо друзей из Кантхо, которые одиннадцать лет снимают короткие фильмы о реке. Это их первый полнометражный.',
  'projects.ferry.director': 'Trần Mai Khuê',
  'projects.ferry.director-about':
    'Пишет и снимает. Она выросла в плавучем доме и до сих пор не может заснуть без шума мотора.',
  'projects.ferry.composer': 'Đỗ Nhật Lam',
  'projects.ferry.composer-about': 'Записывает канаты, колокола и дождь и делает из них музыку.',
  'projects.ferry.lead': 'Sáu Thạnh',
  'projects.ferry.lead-about': 'Паромщик 31 год и актёр 40 дней.',

  'projects.lantern.name': 'Девятый фонарь',
  'projects.lantern.description-1':
    'Каждую осень старый город затапливает, и каждую осень Ан чинит его фонари. В этом году один из них ей отвечает.',
  'projects.lantern.description-2':
    'Девяносто минут, нарисованных от руки на бумаге. Двадцать уже готовы. NFT оплатят остальные семьдесят.',
  'projects.lantern.studio': 'Giấy Dó',
  'projects.lantern.studio-about':
    'Одиннадцать человек на чердаке в Хойане, которые сами рисуют, вырезают и раскрашивают всё.',
  'projects.lantern.director': 'Phan Duy Tường',
  'projects.lantern.director-about': 'Пятнадцать лет рисовал для других студий. Ан названа в честь его дочери.',

  'projects.salt.name': 'Год соли',
  'projects.salt.description-1':
    'Три семьи, одно соляное поле, двенадцать месяцев. Это фильм о погоде, терпении и цене килограмма.',
  'projects.salt.description-2':
    'Все NFT этого фильма проданы. Их владельцы делят то, что платят кинотеатры и телевидение, и могут продавать свои NFT друг другу здесь.',
  'projects.salt.studio': 'Nắng Hạ',
  'projects.salt.studio-about': 'Снимает документальные фильмы столько, сколько нужно. Этот занял четыре года.',
  'projects.salt.director': 'Lý Thu Hạnh',
  'projects.salt.director-about':
    'Съёмки в одиночку, с одной камерой, и мешки с солью в те дни, когда никто не хотел говорить.',

  'projects.radio.name': 'Радио дождя',
  'projects.radio.description-1':
    'Двенадцать песен одного сезона дождей, записанных на крыше в Хюэ. Дождь слышен в каждой из них.',
  'projects.radio.description-2':
    'Продажа закончилась. Владельцы делят то, что песни зарабатывают везде, где звучат, и могут продать свои NFT здесь.',
  'projects.radio.band': 'Hiên Nhà',
  'projects.radio.band-about': 'Три сестры и сосед с контрабасом.',
  'projects.radio.producer': 'Võ Gia Bình',
  'projects.radio.producer-about': 'Отвечает за микрофоны и за пластиковые пакеты, которыми их накрывали.',
};
