import type { Translated } from '@/i18n/table';
import type { launchpadProjects as english } from '../en/launchpadProjects';

/** The creative projects: what they are about and who makes them. */
export const launchpadProjects: Translated<typeof english> = {
  'projects.banner.1': 'کشتی 41: آخرین گذر از رود',
  'projects.banner.2': 'فانوس نهم: نقاشی‌شده با دست',
  'projects.banner.3': 'تازه آمده‌اید؟ اول راهنما را بخوانید',

  'projects.type.film': 'فیلم',
  'projects.type.animated-film': 'پویانمایی',
  'projects.type.documentary': 'مستند',
  'projects.type.album': 'آلبوم',
  'projects.role.studio': 'استودیو',
  'projects.role.director': 'کارگردان',
  'projects.role.band': 'گروه',
  'projects.role.producer': 'تهیه‌کننده',
  'projects.role.composer': 'موسیقی',
  'projects.role.lead': 'نقش اول',
  'projects.link.site': 'وب‌سایت',

  'projects.link.cinemas-soon': 'اکران در سینما: هنوز قطعی نیست',

  'projects.ferry.name': 'کشتی 41',
  'projects.ferry.description-1':
    'چهل سال است که Tư مردم دو روستا را از رود می‌گذراند. یک هفتهٔ دیگر پل باز می‌شود و همه یک گذر آخر می‌خواهند.',
  'projects.ferry.description-2':
    'فیلم روی کشتی مسافربری در حال کار در دلتای مکونگ گرفته شده، با مردم همان‌جا. فیلم‌برداری تمام شده است: پول NFTهایی که سازندگان فیلم می‌فروشند خرج صدا، موسیقی و راه رسیدن به سینما می‌شود.',
  'projects.ferry.studio': 'Bến Gió',
  'projects.ferry.studio-about':
    'چهار دوست از Cần Thơ که یازده سال دربارهٔ رود فیلم کوتاه ساخته‌اند. این اولین فیلم بلند آن‌هاست.',
  'projects.ferry.director': 'Trần Mai Khuê',
  'projects.ferry.director-about': 'می‌نویسد و کارگردانی می‌کند. روی قایق بزرگ شده و هنوز بی صدای موتور خوابش نمی‌برد.',
  'projects.ferry.composer': 'Đỗ Nhật Lam',
  'projects.ferry.composer-about': 'صدای طناب، زنگ و باران را ضبط می‌کند و از آن‌ها موسیقی می‌سازد.',
  'projects.ferry.lead': 'Sáu Thạnh',
  'projects.ferry.lead-about': '31 سال کشتی‌بان، 40 روز بازیگر.',

  'projects.lantern.name': 'فانوس نهم',
  'projects.lantern.description-1':
    'هر پاییز شهر قدیمی زیر آب می‌رود و هر پاییز An فانوس‌هایش را تعمیر می‌کند. امسال یکی از آن‌ها جوابش را می‌دهد.',
  'projects.lantern.description-2':
    'نود دقیقه، نقاشی‌شده با دست روی کاغذ. بیست دقیقه‌اش تمام شده است. NFTها خرج هفتاد دقیقهٔ دیگر می‌شود.',
  'projects.lantern.studio': 'Giấy Dó',
  'projects.lantern.studio-about':
    'یازده نفر در اتاقی زیر شیروانی در Hội An که همه چیز را خودشان می‌کشند، می‌برند و رنگ می‌کنند.',
  'projects.lantern.director': 'Phan Duy Tường',
  'projects.lantern.director-about': 'پانزده سال برای استودیوهای دیگر نقاشی کرده است. An نام دختر اوست.',

  'projects.salt.name': 'یک سال نمک',
  'projects.salt.description-1': 'سه خانواده، یک نمکزار، دوازده ماه. فیلمی دربارهٔ هوا، صبر و قیمت یک کیلو.',
  'projects.salt.description-2':
    'همهٔ NFTهای این فیلم فروخته شده است. صاحبانش در آنچه سینما و تلویزیون می‌پردازند سهیم‌اند و می‌توانند اینجا NFTهایشان را به هم بفروشند.',
  'projects.salt.studio': 'Nắng Hạ',
  'projects.salt.studio-about': 'مستند می‌سازد و هر چقدر لازم باشد وقت می‌گذارد. این یکی چهار سال طول کشید.',
  'projects.salt.director': 'Lý Thu Hạnh',
  'projects.salt.director-about': 'تنها و با یک دوربین فیلم گرفت، و روزهایی که کسی حوصلهٔ حرف زدن نداشت نمک جابه‌جا کرد.',

  'projects.radio.name': 'رادیو باران',
  'projects.radio.description-1':
    'دوازده آهنگ از یک فصل بارانی، ضبط‌شده روی بامی در Huế. صدای باران در همه‌شان شنیده می‌شود.',
  'projects.radio.description-2':
    'فروش تمام شده است. صاحبان NFT هر جا آهنگ‌ها پخش شود در درآمدشان سهیم‌اند و می‌توانند اینجا NFTهایشان را بفروشند.',
  'projects.radio.band': 'Hiên Nhà',
  'projects.radio.band-about': 'سه خواهر و یک همسایه با کنترباس.',
  'projects.radio.producer': 'Võ Gia Bình',
  'projects.radio.producer-about': 'میکروفون‌ها را آورد، و کیسه‌های پلاستیکی را که رویشان بکشند.',
};
