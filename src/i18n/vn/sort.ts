export const SORT_VN = {
  FILTER: 'Bộ Lọc',
  RELEVANT: 'Liên quan',
  MOST_ORDER: 'Bán chạy',
  REVIEW: 'Mới nhất',
  RATING: 'Xếp hạng',
  'Clear filter': 'Xóa bộ lọc',
  'Lowest price': 'Giá thấp nhất',
  'Highest price': 'Giá cao nhất',
};
