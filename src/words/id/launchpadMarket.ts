import type { Translated, Values } from '@/i18n/table';
import type { launchpadMarket as english } from '../en/launchpadMarket';

/** Creative projects and their NFTs. These keys have dots; those of the app have none. */
export const launchpadMarket: Translated<typeof english> = {
  // Used in several places
  'common.buy': 'Beli',
  'common.sell': 'Jual',
  'common.login': 'Masuk',
  'common.confirm': 'Konfirmasi:',
  'common.known-for': 'Dikenal lewat',
  'common.cancelling-order': 'Anda akan membatalkan pesanan ini.',
  'common.confirm-place-order': 'Yang belum terpenuhi kembali ke dompet Anda.',

  // The projects
  'projects.invest-from': 'Harga per NFT:',
  'projects.description': 'Tentang proyek ini',
  'projects.see': 'Lihat proyek',
  'projects.closed': 'Penjualan berakhir',
  'projects.unknown': 'Kami akan segera menceritakan lebih banyak tentang proyek ini.',
  'projects.trailer': 'Trailer',
  'projects.interview': 'Wawancara',
  'projects.presale.you-own': 'NFT Anda:',
  'projects.presale.nft-of-this-project': '(proyek ini)',
  'projects.presale.on-offer': ({ amount }: Values<'amount'>) => `Dalam pesanan jual Anda: ${amount}.`,

  // A project's page
  'project.nft-ownership-info': 'Yang Anda dapat dengan satu NFT',
  'project.stats.ete-description-1':
    'Setiap NFT adalah bagian dari hasil proyek: tiket, lisensi, dan semua yang dijual.',
  'project.stats.simple-calculation': 'Bagian Anda = NFT Anda ÷ semua NFT proyek',
  'project.stats.ete-description-2':
    'Hasilnya dibayarkan ke dompet Anda. Tidak ada yang bisa menjanjikan berapa hasil sebuah proyek, atau apakah ada hasilnya.',
  'project.references': 'Karya sebelumnya',
  'project.presale.sold-out': 'Habis terjual',
  'project.info.about.price-per-nft': 'Harga per NFT',
  'project.classification.nft-amount': 'Tersedia',

  // Buying and selling
  'project.market.bid-component.ongoing': 'Sedang dijual',
  'project.market.bid-component.sell': 'Jual',
  'project.market.buy-nft': 'Beli NFT',
  'project.market.sell-nft': 'Jual NFT',
  'project.market.sell-dialog.total-order-price': 'Anda menerima',
  'project.market.buy-from': 'Beli mulai',
  'project.market.sell-for': 'Jual hingga',
  'project.market.buy-dialog.own-price': 'Tentukan harga sendiri',
  'project.market.buy-dialog.total-order-price': 'Anda membayar',
  'project.market.waits-for-price':
    'Pesanan Anda menunggu sampai ada yang mengambilnya dengan harga ini. Sebelum itu, Anda bisa membatalkannya.',
  'project.market.taken-at-once':
    'Sebanyak mungkin NFT langsung berpindah tangan, dengan harga Anda atau yang lebih baik. Sisa pesanan Anda menunggu sampai ada yang mengambilnya. Sebelum itu, Anda bisa membatalkannya.',
  'project.market.buy-worse': ({ percent }: Values<'percent'>) => `Harga Anda ${percent}% di atas penawaran termurah.`,
  'project.market.sell-worse': ({ percent }: Values<'percent'>) =>
    `Harga Anda ${percent}% di bawah harga pembeli terbaik.`,
  'project.market.accept-worse': 'Saya mau harga ini',
  'project.market.costs-more': 'Harganya naik. Periksa jumlah yang baru, lalu konfirmasi lagi.',
  'project.market.at-this-price':
    'Anda membayar tepat sebesar ini. Jika harganya lebih dulu naik, tidak ada yang dibeli.',
  'project.market.not-enough-usdt': 'USDT Anda yang tersedia tidak cukup.',
  'project.market.get-usdt': 'Dapatkan USDT',
  'project.presale.paid-from-wallet':
    'Kami mengambilnya dari dompet USDT Anda, dan NFT-nya langsung menjadi milik Anda.',

  // Orders
  'project.order-book.order-book': 'Buku pesanan',
  'project.order-book.buyers': 'Pembeli',
  'project.order-book.sellers': 'Penjual',
  'project.order-book.your-orders': 'Pesanan Anda',
  'project.order-book.unit': 'Harga dalam',
  'project.order-book.amount-nfts': 'Jumlah NFT',
  'project.order-book.buy-status-pending': ({ count }: Values<'count'>) => `Terbuka (${count})`,
  'project.order-book.sell-status-pending': ({ count }: Values<'count'>) => `Terbuka (${count})`,
  'project.order-book.status-filled': ({ count }: Values<'count'>) => `Riwayat (${count})`,
  'project.order-book.empty-user-order-book-guest': 'Masuk untuk melihat pesanan Anda.',
  'project.order-book.cancel-buy-order': 'Batalkan pesanan beli?',
  'project.order-book.cancel-sell-order': 'Batalkan pesanan jual?',
  'project.order-book.no-longer-open': 'Pesanan ini sudah tidak terbuka.',
  'success_message.pending-order-cancelled':
    'Kami sedang membatalkan pesanan Anda. Bagian yang belum terisi kembali ke dompet Anda.',
};
