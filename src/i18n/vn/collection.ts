export const COLLECTION_VN = {
  // Comments
  FIRST_COMMENT_LABEL: '',
  WRITE_YOUR_COMMENT_HERE: '',
  IN_REPLY_To: '',
  EDIT_COMMENT: '',

  // Deleting content
  DELETE_CONTENT_TITLE: 'XÓA NỘI DUNG',
  DELETE_CONTENT_DESCRIPTION: 'Bạn có chắc chắn muốn xóa nội dung này?',
  'Request to Delete': 'Gửi yêu yêu cầu xóa',
  'Request Delete berhasil dikirim': 'Đã gửi yêu cầu xóa',
  'Collection berhasil dihapus': 'Đã xóa bộ sưu tập',

  // Collection form (create and edit)
  CREATE_COLLECTION: 'Tạo Bộ Sưu Tập',
  'create collection on wishlist': 'Tạo Bộ Sưu Tập Trong Wishlist',
  CREATE_COLLECTION_BANNER: 'Hãy tạo bộ sưu tập của riêng bạn và kể câu chuyện của mình!',
  'Collection Name': 'Tên bộ sưu tập',
  'Edit Collection': 'Chỉnh Sửa Bộ Sưu Tập',
  Description: 'Mô tả',
  'Description Placeholder': 'Hãy kể vì sao bạn tạo bộ sưu tập này',
  'Description Min 4 Char': 'Nhập tối thiểu 4 ký tự',
  'Title Min 4 Char': 'Nhập tối thiểu 4 ký tự',
  Visibility: 'Chế độ hiển thị',
  Public: 'Công khai',
  Private: 'Riêng tư',
  'Makeup Daily': 'Makeup hằng ngày',
  'Skincare Routine': 'Skincare Routine',
  Exfoliate: 'Tẩy tế bào chết',
  'Cover Image (optional)': 'Ảnh bìa (không bắt buộc)',
  'Upload Image': 'Tải ảnh lên',
  'CHANGE IMAGE': 'ĐỔI ẢNH',
  'Ratio Image': 'Tỉ lệ ảnh',
  'ADJUST IMAGE': 'CĂN CHỈNH ẢNH',
  'Adjust Image note': 'Di chuyển và phóng to ảnh để điều chỉnh vị trí',
  CROP_IMAGE_INFO_NOTE: 'Di chuyển và phóng to ảnh để chọn phần bạn muốn hiển thị',
  BACK: 'Quay lại',
  CREATE: 'Tạo',
  'Success update collection': 'Bộ sưu tập đã được cập nhật',
  'Collection telah berhasil diupdate': 'Bộ sưu tập đã được cập nhật',

  // Publishing and discarding a collection
  COLLECTION_PUBLISHED: 'BỘ SƯU TẬP CỦA BẠN ĐÃ ĐƯỢC TẠO THÀNH CÔNG',
  COLLECTION_PUBLISHED_DESCRIPTION:
    'Bộ sưu tập của bạn đã được đăng. Hãy thêm sản phẩm và chia sẻ với bạn bè nhé!',
  COLLECTION_CREATED: 'Bộ sưu tập đã được tạo',
  'Apakah kamu ingin melihat halaman collection yang baru saja kamu buat?':
    'Bạn có muốn xem ngay bộ sưu tập của mình?',
  VIEW_COLLECTION: 'Xem bộ sưu tập',
  LATER: 'Để sau',
  DISCARD_COLLECTION_TITLE: 'HỦY BỎ BỘ SƯU TẬP',
  DISCARD_COLLECTION_DESCRIPTION: 'Bạn có muốn hủy bỏ bộ sưu tập này không?',
  CONTINUE: 'Tiếp tục',

  // Choosing products for a collection
  ADD_PRODUCT: 'Thêm Sản Phẩm',
  'Add Minimum': 'Hãy thêm ít nhất ',
  'Three products': '3 sản phẩm',
  'To your collection': 'vào bộ sưu tập nhé',
  Recommendation: 'Gợi ý',
  'Recommendation product for you': 'Sản phẩm gợi ý cho bạn',
  'Search for': 'Kết quả cho',
  'product found': 'sản phẩm được tìm thấy ',
  'Add more products': 'Thêm sản phẩm',
  'Exceeded Limit: Cannot add more than 100 products.': 'Chỉ có thể thêm tối đa 100 sản phẩm.',
  'Add this product to collection': 'Thêm sản phẩm này vào bộ sưu tập',
  'Choose a collection': 'Chọn bộ sưu tập',
  '+ Create New': '+ Tạo mới',
  shade: 'Màu',

  // Collection detail and sharing
  'Detail Collection': 'Chi Tiết Bộ Sưu Tập',
  'set as feature': 'đặt làm đề xuất',
  FEATURED: 'Đang đề xuất',
  SHARE: 'CHIA SẺ',
  'Share collection': 'Chia sẻ bộ sưu tập',
  'Bagikan produk kecantikan dan personal care ini ke teman temanmu':
    'Hãy chia sẻ những sản phẩm làm đẹp và chăm sóc cá nhân này với bạn bè nhé',
  'Bagikan pengalaman menggunakan produk kecantikan dan personal care ini ke teman-temanmu!':
    'Hãy chia sẻ trải nghiệm của bạn khi sử dụng sản phẩm làm đẹp và chăm sóc cá nhân này với bạn bè nhé',

  // Story image of a collection
  'SHARE TO INSTAGRAM': 'CHIA SẺ LÊN INSTAGRAM',
  'Choose a template': 'Chọn mẫu',
  'This is how your collection will be shown in your Instagram Story':
    'Bộ sưu tập của bạn sẽ hiển thị như thế này trên Instagram Story',
  'CHOOSE PRODUCTS': 'CHỌN SẢN PHẨM',
  CHOOSE_MAX_PRODUCT: 'Chọn tối đa {{selectedBox}} sản phẩm',
  CHOOSE_MAX_PRODUCTS: 'Chọn tối đa {{selectedBox}} sản phẩm',
  'change template': 'đổi mẫu',
  'CHOOSE THIS!': 'CHỌN MẪU NÀY!',
  'Share Collectionmu & temukan inspirasi dari beauty lovers lainnya!':
    'Chia sẻ bộ sưu tập của bạn & tìm cảm hứng từ những tín đồ làm đẹp khác!',
  'BATAL membagikan collection': 'HỦY CHIA SẺ BỘ SƯU TẬP',
  'Apakah kamu yakin ingin batal membagikan collection ini?':
    'Bạn có chắc muốn hủy chia sẻ bộ sưu tập này không?',
  NO: 'KHÔNG',

  // Other
  'Collection options': 'Tùy chọn bộ sưu tập',
  'Isi Beauty Profile': 'Hoàn thành hồ sơ làm đẹp',
  'Mandiri Virtual Account': '',
  Unfollow: 'Bỏ theo dõi',
  'Create a post': 'Tạo bài viết',
  Previous: 'Trước',
  Like: 'Thích',
  Unlike: 'Bỏ thích',
  Comment: 'Bình luận',
};
