import { envConfig } from '@/config/envConfig';

export const PROFILE_ID = {
  EXAMPLE: 'EX',

  // Settings menu and account screens
  ACCOUNT_SETTINGS: 'Account Settings',
  'Shipping Addres': 'Shipping Address',
  'Apakah kamu yakin ingin keluar dari aplikasi ini?': 'Apakah kamu yakin ingin keluar dari aplikasi ini?',
  Help_Center: 'Help Center',

  // Deleting the account
  'Delete Account': 'Delete account',
  'After account confirm to delete, account data will be permanently deleted and unable to recover.':
    'After account confirm to delete, account data will be\npermanently deleted and unable to recover.',
  'Cancel Delete Account': 'Cancel',

  // Changing the password
  CHANGE_PASSWORD_SUCCESS: 'Password berhasil diubah!',
  INCORRECT_PASSWORD: 'Password Salah',
  CHANGE_PASSWORD_BUTTON: 'Change password',
  'Konfirmasi password tidak sesuai': 'Konfirmasi password tidak sesuai',
  please_input_current_password: 'Masukkan password sekarang',
  please_input_new_password: 'Masukkan password baru',
  please_input_confirm_password: 'Masukkan konfirmasi password baru',
  minimum_password_6: 'Password minimal 6 karakter',
  new_password_cannot_same_as_current_password: 'Password baru tidak boleh sama dengan password sekarang',

  // Forgotten password
  'Password changes will apply to logins on all platforms within the Tavrine network.':
    'Password changes will apply to logins on all platforms within the Tavrine network.',
  YOUR_EMAIL_HERE: 'Email',

  // Profile edit form
  TAB_PROFILE: 'PROFILE',
  TAB_BEAUTY_PROFILE: 'BEAUTY PROFILE',
  PROFILE: 'PROFILE',
  'Kamu hanya mempunyai 1 kali kesempatan untuk mengubah username.':
    'Kamu hanya mempunyai 1 kali kesempatan untuk mengubah username.',
  'Username sudah terpakai. Rekomendasi username yang tersedia :':
    'Username sudah terpakai. Rekomendasi username yang tersedia :',
  SELECT_PROVINSI: 'Select Provinsi',
  SELECT_KABUPATEN: 'Select Kabupaten/Kota',
  COMPLETE_YOUR_PROFILE_SUCCESS: 'Your beauty profile updated',
  'Data has not been filled in': 'Data belum diisi',

  // Profile picture and expert cover
  PROFILE_PICTURE: 'Profile Picture',
  CHOOSE_FROM_GALLERY: 'Choose from Gallery',
  TAKE_PHOTO: 'Take Photo',
  REMOVE_PROFILE_PICTURE: 'Remove Profile Picture',
  'Cover Expert Image': 'Cover Expert image',
  'Pelajari lebih lanjut': 'Pelajari selengkapnya',
  'Update Cover': 'Upload Cover',
  'Gambar cover digunakan untuk menampilkan foto profil user expert dalam ukuran portrait pada halaman Expert.Gambar cover ini mempunyai dimensi 9:16 dengan minimal resolusi 360 x 640 px dan maksimal ukuran file 5MB.':
    'Gambar cover digunakan untuk menampilkan foto profil user expert dalam ukuran portrait pada halaman Expert.\n\nGambar cover ini mempunyai dimensi 9:16 dengan minimal resolusi 360 x 640 px dan maksimal ukuran file 5MB.',

  // Photo cropping
  'Crop & Resize': 'Crop & resize',
  'Crop & Save': 'Crop & save',
  'Pro Tip: ': 'Pro Tip: ',

  // Beauty profile prompts
  UPDATE: 'Update',
  KIVO_POINT1_V2: 'Dapatkan ',
  KIVO_POINT2_V2: '+150 Kivo Points ',
  KIVO_POINT3_V2: '& rekomendasi beauties sesuai profilmu!',

  // Own profile page
  'See More': 'See\u00a0More',
  'See Less': 'See\u00a0Less',
  PRODUCTS: 'Products',
  review_by: 'All Reviews by',
  filter_text: 'Filter',
  filtered_text: 'Filtered',
  'reset filter': 'reset filter',
  USER_PROFILE_FEED_EMPTY_STATE_TEXT: 'Belum ada konten yang dibagikan',

  // Brand filter of profile lists
  brands: 'Brands',
  see_all: 'See all',
  search_for_a_brand: 'Search brand...',
  search_brand: 'Search brand',
  apply: 'Apply filter',
  save: 'Save',
  reset: 'Reset',

  // Collections on the profile
  '%s Favorite': '%s Favorite',
  CREATE_COLLECTION_TEXT: 'Buat koleksi',
  ATUR_KOLEKSI: 'Atur koleksi',
  'Pilih maksimal 3 collections': 'Pilih maksimal 3 collections',
  COLLECTION_MODAL_MAX_MESSAGE: 'Maksimal 3 featured collections',
  'Koleksimu berhasil di update': 'Koleksimu berhasil di update',
  VISIBILITY: 'VISIBILITY',

  // Follow lists
  search_following_placeholder: 'Search following',
  search_follower_placeholder: 'Search followers',
  following_empty_text: 'Belum ada user yang difollow',
  follower_empty_text: 'Belum ada follower',

  // Another user
  USER_PROFILE_ACCOUNT_BLOCKED_TITLE: 'Account blocked',
  USER_PROFILE_ACCOUNT_BLOCKED_BODY: 'Kamu bisa membatalkan blokir dengan klik button "Unblock".',
  USER_PROFILE_YOU_HAVE_BLOCKED_TITLE: "You've blocked",
  USER_PROFILE_YOU_HAVE_BLOCKED_BODY:
    'Kamu tidak bisa memfollow dan melihat konten yang dibagikan oleh user ini.',
  UNBLOCK: 'UNBLOCK',
  BLOCK_USER_SUCCESS_MSG: 'User berhasil diblock',
  UNBLOCK_USER_SUCCESS_MSG: 'Berhasil membuka blokir',
  REPORT_USER_BODY_MSG: 'Pilih alasan kenapa Anda ingin melaporkan profil ini',
  REPORT_OTHER_TEXTINPUT_PLACEHOLDER: 'Tulis alasan kamu',
  REPORT_CANCEL_BUTTON_TEXT: 'Cancel',
  REPORT_SUBMIT_BUTTON_TEXT: 'Submit',
  REPORT_USER_SUCCESS_MSG: 'User berhasil direport',

  // Member QR code
  my_kivo_id: 'My KIVO ID',
  show_qr_text: 'Tunjukkan kode QR di atas saat berbelanja di Tavrine Store',

  // Notification centre
  'Mark as read': 'Tandai sudah dibaca',
  'Empty Notification': 'Belum ada notifikasi untuk kamu',
  'Empty Notification Description': 'Update status pesananmu akan muncul di sini.',
  'Empty Notification Description Promo': 'Nantikan promo cantik untukmu di sini.',
  'Empty Notification Description Event': 'Nantikan informasi event seru di sini.',
  'Empty Notification Description Info': 'Info terbaru seputar akunmu dan KIVO akan muncul di sini.',
  'Empty Notification Page': 'Nantikan informasi promo, event & keseruan \n lainnya di sini.',

  // Address book and address form
  'Add New Address': 'Add new address',
  'Data not Filled': 'data belom diisi',

  // Shared labels
  CONFIRM: 'Confirm',
  CHANGE: 'Change',
  COPY: 'Copy',

  // Orders block of the profile and order screens
  my_order: 'Pesananku',
  'See all Orders': 'Lihat semua pesanan',
  HELP_CENTER_MY_ORDER: 'Help Center',

  // Order status tabs
  READY_TO_PICKUP: 'Siap \nDi-pickup',
  Refund_Text: 'Pengembalian Dana',

  // Order detail
  TOTAL_ORDER_DETAILS: 'Total',
  'How to make payment': 'How to make payment',
  REORDER: 'Reorder',

  // Confirming a received package
  'CONFIRM PACKAGE RECEIVED': 'Confirm package received',
  PACKAGE_RECEIVED_TITLE: 'Konfirmasi pesanan diterima',
  PACKAGE_RECEIVED_DESCRIPTION:
    'Pastikan produk yang diterima sudah sesuai dengan pesanan. Kamu tidak dapat mengajukan proses Return Order dan komplain setelah konfirmasi atas kondisi pesanan yang:',
  PACKAGE_RECEIVED_INFO_1: 'Jika kamu menemukan kendala, silakan hubungi kami di',
  PACKAGE_RECEIVED_INFO_2: envConfig.SUPPORT_EMAIL_ID,

  // In-store pickup
  'Pesananmu siap diambil di': 'Pesananmu siap diambil \ndi',

  // Points earned after an order
  KIVO_POINT_WRITE_REVIEW_1: 'Dapatkan',
  KIVO_POINT_WRITE_REVIEW_2: 'untuk setiap',
  EARN_POINT_DESC_1: 'Selamat! kamu mendapatkan',
  EARN_POINT_DESC_2: 'dari pesanan ini. Dapatkan tambahan',
  EARN_POINT_DESC_3: 'dengan membuat trusted review dari tiap produk yang kamu beli.',
  EARN_KIVO_BOX_1: 'Selamat! Kamu telah menerima REZEZOV.\n',
  EARN_KIVO_BOX_2: 'Dapatkan {{kivo_point}}',
  EARN_KIVO_BOX_3: 'dengan mengisi review dari tiap produk yang kamu terima.',
  COMPLETE_BEAUTY1: 'Mau extra',
  COMPLETE_BEAUTY2: '? Yuk, lengkapi Beauty Profile kamu sekarang juga!',

  // Points page and history
  'see all KIVO POINTS': 'See all kivo points',

  // How points are earned and redeemed
  kivo_point_redemption_vn:
    'KIVO Points adalah poin yang kamu dapatkan dari berbagai aktivitas di KIVO. Semakin banyak poinmu, semakin besar potongan untuk belanja berikutnya!',
  redemptionText1: "Temukan bagian 'Redeem Kivo Points' di halaman Shopping Bag",
  redemptionText2: 'Pilih jumlah KIVO Points yang ingin kamu tukarkan',
  KIVO_LUSTREL_SHADOW_TEXT: 'KIVO Lustrel',

  // Tier page and tier descriptions
  LUSTREL_HEADER_TOOLTIP_INFO: 'Cari tau lebih lanjut tentang KIVO Lustrel di sini, yuk!',
  dan_tulis: 'dan tulis',
  trusted_review_one: '1 Shopper Review',
  'Tulis Trusted Review': 'Tulis Shopper Review',
  BEFORE_REEVALUATE_DATE: 'sebelum ',
  'untuk mempertahankan levelmu di %s': 'untuk mempertahankan levelmu di %s',
  'lagi untuk mempertahankan levelmu di %s': 'lagi untuk mempertahankan levelmu di %s',

  // Tier benefits
  'see all benefits': 'See all benefits',
  KIVO_LUSTREL_BIRTHDAY_BENEFIT_MODAL_ERROR_TOAST: `Birthday voucher-mu sedang disiapkan, nanti cek kembali ya. Atau kamu bisa email ke ${envConfig.SUPPORT_EMAIL_ID}!`,

  // Level change pop-up
  KIVO_LEVEL_UP_POP_UP_TITLE_CONGRATS: 'CONGRATS!',
  KIVO_LEVEL_UP_POP_UP_BODY_CONGRATS_1: 'Yeay! Kamu berhasil naik level ke',
  KIVO_LEVEL_UP_POP_UP_BODY_CONGRATS_2:
    ' Yuk, cari tau beragam rewards menarik yang kamu dapatkan di level ini.',
  KIVO_LEVEL_UP_POP_UP_TITLE_SORRY: 'SORRY :(',
  KIVO_LEVEL_UP_POP_UP_BODY_SORRY_1: 'Level Lustrel kamu turun ke',
  KIVO_LEVEL_UP_POP_UP_BODY_SORRY_2:
    '. Tapi, jangan khawatir! Kamu masih bisa selesaikan misi-misimu untuk naik ke level selanjutnya.',
  KIVO_LEVEL_UP_POP_UP_BUTTON: 'SEE MY BENEFITS',

  // Referral page
  GET_MEMBER_TITLE_SCREEN: 'Get Member',
  GET_MEMBER_ICON_TEXT_INVITE_TITLE_TEXT: 'invite your friends',
  GET_MEMBER_ICON_TEXT_INVITE_BODY_TEXT:
    'Bagikan link referral ke temanmu via media sosial,kontak, atau email.',
  GET_MEMBER_ICON_TEXT_REGISTRATION_TITLE_TEXT: 'registration & verification',
  GET_MEMBER_ICON_TEXT_REGISTRATION_BODY_TEXT:
    'Setelah berhasil mendaftarkan diri melalui link referral, memverifikasi nomor HP, dan melengkapi Beauty Profile, temanmu akan mendapatkan ',
  GET_MEMBER_ICON_TEXT_REGISTRATION_BODY_TEXT_2: '',
  GET_MEMBER_CONTACT_TITLE_TEXT: 'Check your contacts',
  GET_MEMBER_CONTACT_BODY_TEXT: 'Ajak teman yang ada di kontak kamu',
  GET_MEMBER_SHARE_QR_TITLE_TEXT: 'SHARE QR CODE',
  GET_MEMBER_SHARE_QR_BODY_TEXT: 'Bagikan kode QR untuk ajak temanmu',
  GET_MEMBER_SHARE_LINK_TITLE_TEXT: 'SHARE LINK',
  GET_MEMBER_SHARE_LINK_BODY_TEXT: 'Bagikan link referral kamu ke media sosial',
  GET_MEMBER_SHARE_QR_MODAL_TITLE_TEXT: 'share qr code',
  GET_MEMBER_SHARE_QR_MODAL_BUTTON_TEXT: 'DOWNLOAD IMAGE',
  GET_MEMBER_INVITE_EMAIL_TITLE_TEXT: 'INVITE VIA EMAIL',
  GET_MEMBER_INVITE_EMAIL_PLACEHOLDER_TEXT: 'Masukkan email temanmu',
  GET_MEMBER_INVITE_EMAIL_BUTTON_TEXT: 'SUBMIT',
  GET_MEMBER_INVITE_EMAIL_TOAST_SUCCESS_TEXT: 'Email invitasi berhasil dikirim!',
  GET_MEMBER_REFERRAL_STATUS_TITLE_TEXT: 'Your friends who joined',
  GET_MEMBER_BUTTON_REFERRAL_STATUS__TEXT: 'See referral status',
  GET_MEMBER_TNC_BUTTON_TEXT: 'Baca syarat dan ketentuan Member Get Member',
  GET_MEMBER_TNC_MODAL_TITLE_TEXT: 'syarat dan ketentuan',
  GET_MEMBER_TNC_MODAL_NOTE_TEXT:
    '*Pihak KIVO dan Tavrine berhak mengubah syarat dan ketentuan sewaktu-waktu tanpa pemberitahuan terlebih dahulu.',

  // Referral status
  REFERRAL_STATUS_SCREEN_TITLE: 'Referral Stats',
  REFERRAL_STATUS_EMPTY_STATE_ALL_TEXT: 'Undang temanmu bergabung di KIVO',
  REFERRAL_STATUS_JOINED_TAB_TEXT: 'joined users',
  REFERRAL_STATUS_INVITED_TAB_TEXT: 'invited users',
  REFERRAL_STATUS_JOINED_EMPTY_STATE_SCREEN: 'Belum ada teman yang bergabung',
  REFERRAL_STATUS_INVITED_EMPTY_STATE_SCREEN: 'Belum ada teman yang diinvite',
  REFERRAL_STATUS_INVITE_FRIENDS_BUTTON_TEXT: 'invite friends',
  REFERRAL_STATUS_INVITED_VIA_EMAIL_TAB_TEXT: 'Via Email',
  REFERRAL_STATUS_INVITED_VIA_PHONEBOOK_TAB_TEXT: 'Via Phonebook',
  REFERRAL_STATUS_INVITED_NOTE_TEXT:
    'Top 100 member yang berhasil mengundang teman terbanyak akan mendapatkan REZEZOV spesial!',

  // Inviting phone contacts
  CHECKYOUR_CONTACT_SCREEN_TEXT: 'Contacts',
  CHECKYOUR_CONTACT_HEADER_NEXT_BUTTON_TEXT: 'NEXT',
  CHECKYOUR_CONTACT_HEADER_DONE_BUTTON_TEXT: 'DONE',
  CHECKYOUR_CONTACT_STEP_ONE_BULLET_TEXT: 'Invite',
  CHECKYOUR_CONTACT_STEP_TWO_BULLET_TEXT: 'Follow',
  CHECKYOUR_CONTACT_INVITE_YOUR_FRIEND_TITLE_TEXT: 'Invite Your Friends',
  CHECKYOUR_CONTACT_INVITE_YOUR_FRIEND_BODY_TEXT:
    'Kami menemukan daftar teman dari kontakmu. Yuk, ajak mereka untuk bergabung ke KIVO!',
  CHECKYOUR_CONTACT_SEARCH_PLACEHOLDER_TEXT: 'Search contact...',
  CHECKYOUR_CONTACT_SEARCH_EMPTY_TEXT: 'Kontak tidak ditemukan',
  CHECKYOUR_CONTACT_EMPTY_STATE_TEXT: 'Tidak ada kontak yang tersimpan di dalam phone book kamu',
  CHECKYOUR_CONTACT_FRIENDS_SELECTED_TEXT: 'friends selected',
  CHECKYOUR_CONTACT_INVITE_BUTTON_TEXT: 'invite',
  CHECKYOUR_CONTACT_FOLLOW_FRIEND_TITLE_TEXT: 'Follow Friends',
  CHECKYOUR_CONTACT_FOLLOW_ALL_BUTTON_TEXT: 'Follow all',
  CHECKYOUR_CONTACT_SKIP_BUTTON_TEXT: 'SKIP',
};
