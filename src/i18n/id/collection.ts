export const COLLECTION_ID = {
  // Comments
  FIRST_COMMENT_LABEL: 'Be the first to comment here',
  WRITE_YOUR_COMMENT_HERE: 'Tulis komentarmu di sini',
  IN_REPLY_To: 'in reply to',
  EDIT_COMMENT: 'Edit Comment',

  // Deleting content
  DELETE_CONTENT_TITLE: 'DELETE CONTENT',
  DELETE_CONTENT_DESCRIPTION: 'Are you sure want to delete this content?',

  // Collection form (create and edit)
  CREATE_COLLECTION: 'Create Collection',
  CREATE_COLLECTION_BANNER: 'Yuk, buat collection versimu sendiri dan bagikan ceritamu!',
  Description: 'Description',
  'Description Placeholder': 'Tell your story why you create this collection',
  'Description Min 4 Char': 'Description minimal 4 characters',
  'Title Min 4 Char': 'Title minimal 4 characters',
  'Makeup Daily': 'Makeup Daily',
  'Skincare Routine': 'Skincare Routine',
  'Adjust Image note': 'Geser dan perbesar gambar untuk mengatur posisinya',
  CROP_IMAGE_INFO_NOTE: 'Geser dan perbesar gambar untuk mengatur bagian yang ditampilkan',
  BACK: 'Back',
  CREATE: 'Create',
  'Success update collection': 'Success update collection',

  // Publishing and discarding a collection
  COLLECTION_PUBLISHED: 'COLLECTION PUBLISHED',
  COLLECTION_PUBLISHED_DESCRIPTION:
    'Collection kamu berhasil dibuat dan dipublish. Yuk, tambahkan produk lainnya dan bagikan ke teman-temanmu!',
  COLLECTION_CREATED: 'Collection CREATED',
  VIEW_COLLECTION: 'View collection',
  LATER: 'Later',
  DISCARD_COLLECTION_TITLE: 'DISCARD COLLECTION',
  DISCARD_COLLECTION_DESCRIPTION: ' Apakah kamu yakin ingin membatalkan collection yang kamu buat?',
  CONTINUE: 'Continue',

  // Choosing products for a collection
  ADD_PRODUCT: 'Add Product',
  'Add Minimum': 'Add Minimum',
  'Three products': '3 products',
  'To your collection': 'to your collection',
  'Search for': 'Search for',
  'product found': 'product found',
  shade: 'Shade',

  // Collection detail and sharing
  FEATURED: 'Featured',
  SHARE: 'SHARE',

  // Story image of a collection
  CHOOSE_MAX_PRODUCT: 'Choose maximum {{selectedBox}} product',
  CHOOSE_MAX_PRODUCTS: 'Choose maximum {{selectedBox}} products',
  NO: 'NO',
};
