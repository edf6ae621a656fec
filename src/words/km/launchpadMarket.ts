import type { Translated, Values } from '@/i18n/table';
import type { launchpadMarket as english } from '../en/launchpadMarket';

/** Creative projects and their NFTs. These keys have dots; those of the app have none. */
export const launchpadMarket: Translated<typeof english> = {
  // Used in several places
  'common.buy': 'ទិញ',
  'common.sell': 'លក់',
  'common.login': 'ចូលគណនី',
  'common.confirm': 'បញ្ជាក់៖',
  'common.known-for': 'ស្នាដៃល្បី',
  'common.cancelling-order': 'អ្នករៀបនឹងបោះបង់ការបញ្ជានេះ។',
  'common.confirm-place-order': 'អ្វីដែលមិនទាន់បានជួញដូរ នឹងត្រឡប់ទៅកាបូបរបស់អ្នកវិញ។',

  // The projects
  'projects.invest-from': 'តម្លៃក្នុង 1 NFT៖',
  'projects.description': 'អំពីគម្រោងនេះ',
  'projects.see': 'មើលគម្រោង',
  'projects.closed': 'ការលក់បានបញ្ចប់',
  'projects.unknown': 'យើងនឹងប្រាប់អ្នកបន្ថែមអំពីគម្រោងនេះឆាប់ៗ។',
  'projects.trailer': 'វីដេអូសង្ខេប',
  'projects.interview': 'បទសម្ភាសន៍',
  'projects.presale.you-own': 'NFT ដែលអ្នកមាន៖',
  'projects.presale.nft-of-this-project': '(គម្រោងនេះ)',
  'projects.presale.on-offer': ({ amount }: Values<'amount'>) => `ក្នុងការបញ្ជាលក់របស់អ្នក៖ ${amount}។`,

  // A project's page
  'project.nft-ownership-info': 'អ្វីដែលអ្នកទទួលបានពី NFT មួយ',
  'project.stats.ete-description-1': 'NFT មួយៗជាចំណែកនៃចំណូលរបស់គម្រោង៖ សំបុត្រ អាជ្ញាបណ្ណ និងអ្វីៗផ្សេងទៀតដែលលក់បាន។',
  'project.stats.simple-calculation': 'ចំណែករបស់អ្នក = NFT របស់អ្នក ÷ NFT ទាំងអស់នៃគម្រោង',
  'project.stats.ete-description-2': 'ចំណូលបើកចូលកាបូបរបស់អ្នក។ គម្រោងមួយនឹងរកបានប៉ុន្មាន ឬរកបានឬអត់ គ្មាននរណាអាចសន្យាបានទេ។',
  'project.references': 'ស្នាដៃមុនៗ',
  'project.presale.sold-out': 'លក់អស់ហើយ',
  'project.info.about.price-per-nft': 'តម្លៃក្នុង 1 NFT',
  'project.classification.nft-amount': 'នៅមាន',

  // Buying and selling
  'project.market.bid-component.ongoing': 'កំពុងលក់',
  'project.market.bid-component.sell': 'លក់',
  'project.market.buy-nft': 'ទិញ NFT',
  'project.market.sell-nft': 'លក់ NFT',
  'project.market.sell-dialog.total-order-price': 'អ្នកទទួលបាន',
  'project.market.buy-from': 'ទិញចាប់ពី',
  'project.market.sell-for': 'លក់បានរហូតដល់',
  'project.market.buy-dialog.own-price': 'កំណត់តម្លៃខ្លួនឯង',
  'project.market.buy-dialog.total-order-price': 'អ្នកបង់',
  'project.market.waits-for-price': 'ការបញ្ជារបស់អ្នករង់ចាំ រហូតដល់មានអ្នកទទួលយកតម្លៃនេះ។ មុនពេលនោះ អ្នកអាចបោះបង់វាបាន។',
  'project.market.taken-at-once':
    'NFT ច្រើនតាមដែលអាច ត្រូវបានជួញដូរភ្លាមៗ តាមតម្លៃរបស់អ្នក ឬល្អជាងនេះ។ ផ្នែកដែលនៅសល់នៃការបញ្ជារបស់អ្នករង់ចាំ រហូតដល់មានអ្នកទទួលយក។ មុនពេលនោះ អ្នកអាចបោះបង់វាបាន។',
  'project.market.buy-worse': ({ percent }: Values<'percent'>) => `តម្លៃរបស់អ្នកខ្ពស់ជាងតម្លៃលក់ថោកបំផុត ${percent}%។`,
  'project.market.sell-worse': ({ percent }: Values<'percent'>) => `តម្លៃរបស់អ្នកទាបជាងតម្លៃរបស់អ្នកទិញល្អបំផុត ${percent}%។`,
  'project.market.accept-worse': 'ខ្ញុំចង់បានតម្លៃនេះ',
  'project.market.costs-more': 'តម្លៃបានឡើង។ សូមពិនិត្យចំនួនថ្មី រួចបញ្ជាក់ម្ដងទៀត។',
  'project.market.at-this-price': 'អ្នកបង់គត់ចំនួននេះ។ បើតម្លៃឡើងមុន យើងមិនទិញអ្វីទេ។',
  'project.market.not-enough-usdt': 'អ្នកមាន USDT ដែលអាចប្រើបាន មិនគ្រប់គ្រាន់ទេ។',
  'project.market.get-usdt': 'យក USDT',
  'project.presale.paid-from-wallet': 'យើងដកចំនួននេះពីកាបូប USDT របស់អ្នក ហើយ NFT ជារបស់អ្នកភ្លាម។',

  // Orders
  'project.order-book.order-book': 'បញ្ជីការបញ្ជា',
  'project.order-book.buyers': 'អ្នកទិញ',
  'project.order-book.sellers': 'អ្នកលក់',
  'project.order-book.your-orders': 'ការបញ្ជារបស់អ្នក',
  'project.order-book.unit': 'តម្លៃគិតជា',
  'project.order-book.amount-nfts': 'ចំនួន NFT',
  'project.order-book.buy-status-pending': ({ count }: Values<'count'>) => `នៅបើក (${count})`,
  'project.order-book.sell-status-pending': ({ count }: Values<'count'>) => `នៅបើក (${count})`,
  'project.order-book.status-filled': ({ count }: Values<'count'>) => `កន្លងមក (${count})`,
  'project.order-book.empty-user-order-book-guest': 'ចូលគណនី ដើម្បីមើលការបញ្ជារបស់អ្នក។',
  'project.order-book.cancel-buy-order': 'បោះបង់ការបញ្ជាទិញ?',
  'project.order-book.cancel-sell-order': 'បោះបង់ការបញ្ជាលក់?',
  'project.order-book.no-longer-open': 'ការបញ្ជានេះលែងបើកទៀតហើយ។',
  'success_message.pending-order-cancelled': 'យើងកំពុងបោះបង់ការបញ្ជារបស់អ្នក។ អ្វីដែលមិនទាន់បានជួញដូរ នឹងត្រឡប់ទៅកាបូបរបស់អ្នកវិញ។',
};
