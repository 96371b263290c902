/*
 * Holds the editorial copy as plain data, in Indonesian for `id` and Vietnamese for `vn`.
 * `postsOf` in editorials.ts walks `STORIES` and turns each tuple into one newsfeed post, deriving
 * the ids, age, writer and trending mark from where the tuple stands, so positions here carry
 * meaning beyond display order. `ARTICLE_BODY` is separate: it has one set of closing paragraphs
 * per market, shared by that market's articles instead of being written per story. Both tables are
 * keyed by `Market`, so a new market does not compile until it has texts in each of them.
 */
import type { Market } from '../accounts';

/**
 * The three strings are told apart by position alone, so swapping two of them still compiles. The
 * category becomes the post's `main_category`, its `category.name` and a tag whose id is made from
 * the name, so a category must be spelled the same way everywhere to share one tag: 'Skin Care' in
 * an article and in a short lead to the same tag id. The title also feeds the slug. The summary is
 * used as it is for an article's excerpt but is wrapped in a `<p>` element for a video, so it
 * should stay free of markup characters.
 */
type Story = [category: string, title: string, summary: string];

/**
 * The order of the three kinds and of the stories inside them matters, because `postsOf` computes
 * from both indexes. Putting a new article at the front moves the old first one from index 0 to 1:
 * its age goes from 3 to 44 hours, it passes from the first expert to the second, it stops
 * trending, and its ids and slug change. Adding at the end leaves the existing posts as they were.
 * The kind names are compared as strings there too: 'articles' yields article posts, the other two
 * yield videos, and 'shorts' adds a tag.
 */
export const STORIES: Record<Market, Record<'articles' | 'videos' | 'shorts', Story[]>> = {
  id: {
    articles: [
      [
        'Skin Care',
        'Urutan Skincare Pagi untuk Pemula',
        'Empat langkah sederhana, dari sabun muka sampai sunscreen.',
      ],
      [
        'Skin Care',
        'Cara Memilih Serum Sesuai Jenis Kulit',
        'Kenali bahan aktif yang dibutuhkan kulitmu sebelum membeli.',
      ],
      [
        'Makeup',
        'Warna Lipstik untuk Kulit Sawo Matang',
        'Dari terakota sampai merah bata, ini yang membuat wajah segar.',
      ],
      [
        'Hair Care',
        'Rambut Rontok? Cek Kebiasaan Ini',
        'Mengikat rambut saat basah ternyata salah satu penyebabnya.',
      ],
      [
        'Skin Care',
        'Seberapa Banyak Sunscreen yang Cukup?',
        'Takaran dua jari dan cara mengulangnya di atas makeup.',
      ],
      ['Fragrance', 'Agar Parfum Tahan Seharian', 'Titik semprot dan cara menyimpan yang sering terlewat.'],
      [
        'Makeup',
        'Foundation Anti Luntur di Cuaca Tropis',
        'Kuncinya ada pada lapisan tipis dan persiapan kulit.',
      ],
      [
        'Skin Care',
        'Tanda Skin Barrier Perlu Istirahat',
        'Perih, kemerahan, dan ketarik bukan tanda produk sedang bekerja.',
      ],
      ['Bath & Body', 'Lulur di Rumah Rasa Spa', 'Ritual akhir pekan yang hanya butuh dua puluh menit.'],
      [
        'Beauty Tools',
        'Kapan Kuas Makeup Harus Dicuci?',
        'Jadwal sederhana supaya kuas awet dan kulit bebas jerawat.',
      ],
    ],
    videos: [
      ['Makeup', 'Tutorial Makeup Natural ke Kantor', 'Siap dalam sepuluh menit dengan lima produk saja.'],
      [
        'Skin Care',
        'Dokter Menjawab: Serum dan Jerawat',
        'Pertanyaan yang paling sering masuk, dijawab satu per satu.',
      ],
      [
        'Hair Care',
        'Blow Rambut Sendiri Seperti di Salon',
        'Teknik membagi rambut supaya hasilnya bervolume.',
      ],
      ['Skin Care', 'Rutinitas Malam untuk Kulit Kering', 'Cara melapis toner, serum, dan pelembap.'],
      ['Makeup', 'Swatch Lipstik Favorit Tahun Ini', 'Dua belas warna dicoba di tiga warna kulit.'],
      [
        'Fragrance',
        'Mengenal Aroma Parfum untuk Pemula',
        'Floral, woody, atau citrus: mana yang paling kamu?',
      ],
    ],
    shorts: [
      ['Makeup', 'Alis Rapi dalam 30 Detik', 'Tiga garis, lalu sikat ke atas.'],
      ['Skin Care', 'Serum Dulu atau Toner Dulu?', 'Mulai dari tekstur yang paling cair.'],
      ['Makeup', 'Ombre Lips Anti Gagal', 'Dua warna dan satu jari.'],
      ['Hair Care', 'Poni Lepek? Coba Ini', 'Penyelamat sebelum rapat.'],
      ['Skin Care', 'Reapply Sunscreen Tanpa Ribet', 'Tepuk-tepuk, jangan digosok.'],
      ['Makeup', 'Blush On Sesuai Bentuk Wajah', 'Geser sedikit, hasilnya beda.'],
    ],
  },
  vn: {
    articles: [
      [
        'Skin Care',
        'Các bước dưỡng da buổi sáng cho người mới',
        'Bốn bước đơn giản, từ sữa rửa mặt đến kem chống nắng.',
      ],
      ['Skin Care', 'Cách chọn serum theo loại da', 'Hiểu hoạt chất làn da cần trước khi xuống tiền.'],
      ['Makeup', 'Những màu son tôn da ngăm', 'Từ cam đất đến đỏ gạch, màu nào cũng làm sáng gương mặt.'],
      [
        'Hair Care',
        'Rụng tóc vì những thói quen này',
        'Buộc tóc khi còn ướt là một trong những nguyên nhân.',
      ],
      [
        'Skin Care',
        'Bôi bao nhiêu kem chống nắng là đủ?',
        'Quy tắc hai ngón tay và cách bôi lại khi đã trang điểm.',
      ],
      ['Fragrance', 'Bí quyết giữ hương nước hoa cả ngày', 'Vị trí xịt và cách bảo quản ít ai để ý.'],
      ['Makeup', 'Lớp nền bền đẹp ngày nắng nóng', 'Bí quyết nằm ở những lớp mỏng và bước dưỡng da.'],
      [
        'Skin Care',
        'Dấu hiệu hàng rào da cần nghỉ ngơi',
        'Châm chích và ửng đỏ không có nghĩa là sản phẩm hiệu quả.',
      ],
      ['Bath & Body', 'Tẩy da chết tại nhà như ở spa', 'Nghi thức cuối tuần chỉ mất hai mươi phút.'],
      [
        'Beauty Tools',
        'Bao lâu nên giặt cọ trang điểm?',
        'Lịch vệ sinh đơn giản để cọ bền và da không nổi mụn.',
      ],
    ],
    videos: [
      ['Makeup', 'Trang điểm tự nhiên đi làm', 'Xong trong mười phút chỉ với năm sản phẩm.'],
      [
        'Skin Care',
        'Bác sĩ giải đáp: serum và mụn',
        'Lần lượt trả lời những câu hỏi được gửi về nhiều nhất.',
      ],
      ['Hair Care', 'Tự sấy tóc phồng như ở tiệm', 'Cách chia tóc để giữ nếp cả ngày.'],
      ['Skin Care', 'Chu trình buổi tối cho da khô', 'Cách kết hợp toner, serum và kem dưỡng.'],
      ['Makeup', 'Thử những màu son hot nhất năm', 'Mười hai màu son trên ba tông da.'],
      ['Fragrance', 'Nhập môn các nhóm hương nước hoa', 'Hoa cỏ, gỗ hay cam chanh: bạn thuộc nhóm nào?'],
    ],
    shorts: [
      ['Makeup', 'Kẻ mày trong 30 giây', 'Ba nét rồi chải ngược lên.'],
      ['Skin Care', 'Serum trước hay toner trước?', 'Bắt đầu từ kết cấu lỏng nhất.'],
      ['Makeup', 'Đánh son lòng môi cực dễ', 'Hai màu son và một ngón tay.'],
      ['Hair Care', 'Cứu tóc mái bết', 'Mẹo nhanh trước giờ họp.'],
      ['Skin Care', 'Bôi lại kem chống nắng thật gọn', 'Vỗ nhẹ, đừng miết.'],
      ['Makeup', 'Má hồng theo dáng mặt', 'Lệch một chút, khác rất nhiều.'],
    ],
  },
};

/** What follows the summary on every article's page. */
export const ARTICLE_BODY: Record<Market, string[]> = {
  id: [
    'Mulailah dari yang sederhana. Coba satu perubahan dalam satu waktu, lalu beri dua sampai empat minggu sebelum menilai hasilnya.',
    'Setiap orang berbeda, jadi baca review dari mereka yang profil kecantikannya mirip denganmu. Jika muncul iritasi, hentikan pemakaian dan temui dokter.',
  ],
  vn: [
    'Hãy bắt đầu thật đơn giản. Mỗi lần chỉ thay đổi một điều, rồi chờ từ hai đến bốn tuần trước khi đánh giá kết quả.',
    'Mỗi người mỗi khác, vì vậy hãy đọc đánh giá của những ai có hồ sơ làm đẹp giống bạn. Nếu bị kích ứng, hãy ngưng dùng và gặp bác sĩ.',
  ],
};
