import type { FragmentRecord } from '@/company/fragments/records';
import { inLanguage, said } from '../core/languages';
import { Refusal, type SandboxFeature } from '../core/sandbox';

/** What the operator has written for single places of the app. */
const fragments: Record<string, Omit<FragmentRecord, 'identifier' | 'language'>> = {
  'fiat-agency': {
    title: said('Become an agent', 'Trở thành đại lý'),
    description: said('Help others deposit and withdraw money.', 'Giúp người khác nạp và rút tiền.'),
    seo_image: '/vantorix-cover.jpg',
    body_html: said(
      '<h2>Help others deposit and withdraw</h2><p>Not everybody wants to wait for a bank. As an agent you sell people the tokens of their money when they deposit, and buy these back when they withdraw. You choose your price, and the difference is yours.</p><ul><li>Each trade is between you and one other person.</li><li>The tokens stay locked until the money has arrived.</li><li>You can switch your offers off at any time.</li></ul>',
      '<h2>Giúp người khác nạp và rút tiền</h2><p>Không phải ai cũng muốn chờ ngân hàng. Là đại lý, bạn bán token của đồng tiền cho người nạp và mua lại từ người rút. Bạn tự chọn giá và hưởng phần chênh lệch.</p><ul><li>Mỗi giao dịch chỉ giữa bạn và một người khác.</li><li>Token được khóa cho đến khi tiền đến nơi.</li><li>Bạn có thể tắt quảng cáo bất cứ lúc nào.</li></ul>',
    ),
  },
};

export const operatorsTexts: SandboxFeature = ({ api }) => {
  api.get<{ Params: { identifier: string }; Querystring: { language?: string } }>(
    '/api/v1/multilingual_fragments/:identifier',
    async ({ params: { identifier }, query }): Promise<FragmentRecord> => {
      const fragment = Object.hasOwn(fragments, identifier) && fragments[identifier];
      if (!fragment) throw new Refusal(404, said("We can't find this text.", 'Không tìm thấy nội dung này.'));
      const language = query.language === 'vi' ? 'vi' : 'en';
      const texts = Object.entries(fragment).map(([field, text]) => [field, inLanguage(text, language)]);
      return { identifier, language, ...(Object.fromEntries(texts) as typeof fragment) };
    },
  );
};
