/*
 * Holds longer texts of the operator in English and Vietnamese and serves them one at a time by
 * identifier. A request picks an entry, settles on a language, and gets the entry with its texts
 * in that language. The table itself stays as it is, since the answer is a new object.
 */
import type { FragmentRecord } from '@/features/company/fragments/records';
import { inLanguage, said } from '../core/languages';
import { missing } from '../core/refuse';
import type { SandboxFeature } from '../core/sandbox';

/** What the operator has written for single places of the app. */
export const fragments: Record<string, Omit<FragmentRecord, 'identifier' | 'language'>> = {
  'fiat-agency': {
    title: said('Become an agent', 'Trở thành đại lý'),
    description: said('Help others deposit and withdraw money.', 'Giúp người khác nạp và rút tiền.'),
    seo_image: '/vantorix-cover.jpg',
    body_html: said(
      '<h2>Help others deposit and withdraw</h2><p>Not everybody wants to wait for a bank. As an agent you sell people the tokens of their money when they deposit, and buy these back when they withdraw. You choose your price, and the difference is yours.</p><ul><li>Each trade is between you and one other person.</li><li>The tokens stay locked until the money has arrived.</li><li>You can switch your offers off at any time.</li></ul>',
      '<h2>Giúp người khác nạp và rút tiền</h2><p>Không phải ai cũng muốn chờ ngân hàng. Là đại lý, bạn bán token của đồng tiền cho người nạp và mua lại từ người rút. Bạn tự chọn giá và hưởng phần chênh lệch.</p><ul><li>Mỗi giao dịch chỉ giữa bạn và một người khác.</li><li>Token được khóa cho đến khi tiền đến nơi.</li><li>Bạn có thể tắt quảng cáo bất cứ lúc nào.</li></ul>',
    ),
  },
  'kovra-whitepaper': {
    title: said('KOVRA whitepaper', 'Sách trắng KOVRA'),
    description: said('What KOVRA is, and how it comes about.', 'KOVRA là gì và được tạo ra thế nào.'),
    seo_image: '/KOVRA_promo_article_EN.png',
    body_html: said(
      '<h2>What KOVRA is</h2><p>KOVRA is the coin of our own chain. It is given to people who mine it in the app, each day anew.</p><h2>How it comes about</h2><p>Nobody needs a strong computer. You press a button once a day, and your friends who do the same make your share larger.</p><h2>What it is worth</h2><p>What others give for it. Its price can rise and fall, and nobody promises one.</p>',
      '<h2>KOVRA là gì</h2><p>KOVRA là coin trên chuỗi của chúng tôi, dành cho những người đào trong ứng dụng mỗi ngày.</p><h2>KOVRA được tạo ra thế nào</h2><p>Bạn không cần máy tính mạnh. Mỗi ngày bạn nhấn nút một lần, và bạn bè cùng đào giúp phần của bạn lớn hơn.</p><h2>Giá trị của KOVRA</h2><p>Là mức người khác sẵn sàng trả. Giá có thể tăng hoặc giảm và không ai hứa trước.</p>',
    ),
  },
};

export const operatorsTexts: SandboxFeature = ({ api }) => {
  // The identifier is a key of the table above, such as 'fiat-agency', and the language is
  // optional.
  api.get<{ Params: { identifier: string }; Querystring: { language?: string } }>(
    '/api/v1/multilingual_fragments/:identifier',
    async ({ params: { identifier }, query }): Promise<FragmentRecord> => {
      // Object.hasOwn makes sure that only entries of the table count, not names such as
      // 'toString' that every object inherits.
      const fragment = Object.hasOwn(fragments, identifier) && fragments[identifier];
      if (!fragment) missing("We can't find this text.", 'Không tìm thấy nội dung này.');
      // Everything but exactly 'vi' falls back to English, so 'fr' and a request without a
      // language both give 'en'. The answer names the language that was really used, not the one
      // asked for.
      const language = query.language === 'vi' ? 'vi' : 'en';
      // Every field goes through inLanguage, even `seo_image`, which is one plain path for both
      // languages. A new field is therefore translated without a change here.
      const texts = Object.entries(fragment).map(([field, text]) => [field, inLanguage(text, language)]);
      // Object.fromEntries forgets the names of the fields, hence the cast. It holds as long as
      // the line above keeps every field.
      return { identifier, language, ...(Object.fromEntries(texts) as typeof fragment) };
    },
  );
};
