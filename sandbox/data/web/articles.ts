export interface Article {
  title: string;
  lead: string;
  /** Each heading with its text. */
  sections: Record<string, string>;
}

const ENGLISH: Record<string, Article> = {
  'page/help': {
    title: 'How can we help?',
    lead: 'Answers to what our members ask most.',
    sections: {
      'Where is my order?':
        'Open My Orders and choose the order to follow it from our warehouse to your door.',
      'Can I change my payment method?': 'Yes, for as long as the order is waiting for its payment.',
      'How do I return a product?':
        'Tell us within 7 days of delivery and keep the product in its packaging.',
      'How do I earn KIVO Points?': 'Every completed order and every published review adds to your balance.',
    },
  },
  'page/privacypolicy': {
    title: 'Privacy Policy',
    lead: 'What we know about you, and why.',
    sections: {
      'What we keep': 'Your contact details, addresses, orders, reviews and beauty profile.',
      'Who sees it': 'Couriers and payment partners receive only what your order needs.',
      'Your choices': 'You can correct your details or delete your account under Settings.',
    },
  },
  'page/termsandconditions': {
    title: 'Terms & Conditions',
    lead: 'The rules of shopping and sharing on KIVO.',
    sections: {
      Orders: 'An order is confirmed once it is paid. Unpaid orders are cancelled when their time runs out.',
      Reviews: 'Write only about products you have used, and post only your own photos.',
      'Points and vouchers': 'They belong to one account and cannot be exchanged for money.',
    },
  },
  'content/4-about-us': {
    title: 'About Us',
    lead: 'Tavrine brings authentic beauty to Indonesia and Vietnam.',
    sections: {
      'Straight from the brands': 'Everything we sell comes from its maker or an official distributor.',
      'Chosen by a community': 'Honest reviews on KIVO decide what earns a place on our shelves.',
    },
  },
  'contact-us': {
    title: 'Contact Us',
    lead: 'Our beauty advisers answer every day from 09:00 to 21:00.',
    sections: {
      'By e-mail': 'Write to cs@tavrine.example with your order number.',
      'In person': 'Visit any Tavrine store.',
    },
  },
  careers: {
    title: 'Career',
    lead: 'Build the home of beauty with us.',
    sections: {
      'Beauty Adviser': 'Jakarta, Surabaya and Hanoi. Full time.',
      'Warehouse Lead': 'Tangerang. Full time.',
    },
  },
  affiliate: {
    title: 'Business Partner',
    lead: 'Grow with Tavrine.',
    sections: {
      Brands: 'Reach our members online and in store.',
      Creators: 'Earn from every order your links bring.',
    },
  },
  'how-to-pay': {
    title: 'How to Pay',
    lead: 'Choose a method at checkout.',
    sections: {
      'Virtual account': 'Transfer the exact amount to the number shown. It is confirmed at once.',
      Card: 'Your bank asks for a one-time code to approve the payment.',
      Wallet: 'Approve the payment in your wallet app, then return to KIVO.',
    },
  },
  events: {
    title: 'Events',
    lead: 'Meet the community.',
    sections: {
      'Skin Barrier Class': 'Every Saturday at 14:00.',
      'Shade Matching Day': 'The first Sunday of the month.',
    },
  },
};

const VIETNAMESE: Record<string, Article> = {
  'page/help': {
    title: 'Chúng tôi có thể giúp gì?',
    lead: 'Giải đáp những câu hỏi thường gặp.',
    sections: {
      'Đơn hàng của tôi ở đâu?': 'Mở Đơn Hàng Của Tôi và chọn đơn hàng để theo dõi hành trình.',
      'Làm sao để đổi trả?': 'Hãy báo cho chúng tôi trong vòng 7 ngày và giữ nguyên bao bì sản phẩm.',
      'Làm sao để tích Điểm KIVO?': 'Mỗi đơn hàng hoàn tất và mỗi bài đánh giá đều được cộng điểm.',
    },
  },
  'page/privacypolicy': {
    title: 'Chính sách bảo mật',
    lead: 'Những thông tin chúng tôi lưu giữ và lý do.',
    sections: {
      'Thông tin được lưu': 'Thông tin liên hệ, địa chỉ, đơn hàng, đánh giá và hồ sơ làm đẹp của bạn.',
      'Quyền của bạn': 'Bạn có thể chỉnh sửa thông tin hoặc xóa tài khoản trong phần Cài Đặt.',
    },
  },
  'page/termsandconditions': {
    title: 'Điều khoản dịch vụ',
    lead: 'Quy định khi mua sắm và chia sẻ trên KIVO.',
    sections: {
      'Đánh giá': 'Chỉ viết về sản phẩm bạn đã dùng và chỉ đăng ảnh của chính bạn.',
      'Điểm và mã ưu đãi': 'Chỉ dùng cho một tài khoản và không quy đổi thành tiền.',
    },
  },
  'page/deliverypolicy': {
    title: 'Chính sách vận chuyển - hoàn tiền',
    lead: 'Tavrine giao hàng trên toàn quốc.',
    sections: {
      'Thời gian giao hàng': 'Từ 1 đến 2 ngày trong nội thành, từ 3 đến 5 ngày ở các tỉnh khác.',
      'Hoàn tiền': 'Tiền được hoàn trong 7 ngày sau khi chúng tôi nhận lại sản phẩm.',
    },
  },
  'page/paymentpolicy': {
    title: 'Chính sách thanh toán',
    lead: 'Chọn phương thức thanh toán khi đặt hàng.',
    sections: {
      'Thẻ và ví điện tử': 'Ngân hàng hoặc ví của bạn sẽ yêu cầu xác nhận giao dịch.',
      'Thanh toán khi nhận hàng': 'Trả tiền mặt cho nhân viên giao hàng.',
    },
  },
  'page/transactionpolicy': {
    title: 'Chính sách giao dịch chung',
    lead: 'Áp dụng cho mọi đơn hàng tại Tavrine.',
    sections: {
      'Giá bán': 'Giá niêm yết đã bao gồm thuế.',
      'Hủy đơn': 'Đơn hàng chưa thanh toán sẽ tự động hủy khi hết thời hạn.',
    },
  },
};

/** Any other address gets a page named after it, so that every link leads somewhere. */
function articleNamed(path: string, vietnamese: boolean): Article {
  const name = path.split('/').findLast((piece) => piece && !/^[\da-f]+$/.test(piece)) ?? 'home';
  return {
    title: name.replace(/[-_]/g, ' ').replace(/(^|\s)\S/g, (start) => start.toUpperCase()),
    lead: vietnamese ? 'Mỹ phẩm chính hãng từ Tavrine.' : 'Authentic beauty from Tavrine.',
    sections: vietnamese
      ? { 'Cần hỗ trợ thêm?': 'Chuyên viên của chúng tôi trả lời mỗi ngày từ 09:00 đến 21:00.' }
      : { 'Want to know more?': 'Our beauty advisers answer every day from 09:00 to 21:00.' },
  };
}

export const articleAt = (path: string, vietnamese: boolean) =>
  Object.entries(vietnamese ? VIETNAMESE : ENGLISH).find(([known]) => known === path)?.[1] ??
  articleNamed(path, vietnamese);
