import { phone } from '@test/native/phone';
import { ACCOUNTS, sandbox, startApp } from '@test/sandbox';
import { watchToasts } from '@test/toasts';
import type { ReviewForm } from '@/types/review';
import { scoresOf } from './ratings';

const FORM: ReviewForm = {
  details: 'Teksturnya ringan dan cepat meresap. '.repeat(5),
  duration_of_used: '1 - 3 Months',
  is_recommended: 'yes',
  is_repurchase: 'maybe',
};

/** Sari, with a product that she has received chosen and rated. */
async function startWriting() {
  const store = await startApp(ACCOUNTS.sari);
  const { recentlyBought, draft } = store.reviewStore;
  await recentlyBought.getUsersData();
  await draft.getProductDetailData(recentlyBought.pager.items[0]?.id ?? '');
  const product = draft.getProductDetailResponse;
  if (!product) throw new Error('Sari has bought nothing');

  const combination = product.combinations?.find((variant) => variant.is_verified_purchase);
  draft.setReviewedProduct({ id: product.id, combination, attributes: combination?.attributes });
  draft.setReviewRating(
    Object.fromEntries(product.category?.rating_types?.map((aspect) => [aspect, 4]) ?? []),
  );
  return { ...store.reviewStore, newsfeed: store.newsfeedStore, product };
}

test('a published review shows on its product and in the feed, and can be edited once', async () => {
  const { submission, draft, recentlyBought, productPage, recent, newsfeed, product } = await startWriting();
  await submission.submitReviewProduct(FORM, 'review-ios');
  const review = submission.publishedReviewResponse;
  expect(review).toMatchObject({ ...FORM, star_packaging: 4, is_verified_purchase: true, total_likes: 0 });
  expect(recentlyBought.pager.items.map(({ id }) => id)).not.toContain(product.id);

  await productPage.getDetailProductReviewData({ id: product.slug });
  expect(productPage.getDetailProductReviewResponse).toMatchObject({
    is_reviewed: true,
    review_stats: { total_reviews: (product.review_stats?.total_reviews ?? 0) + 1 },
  });
  await recent.getReviewData('recent');
  await newsfeed.feed.getNewsFeedData({ tab: 'review' });

  const edit = () =>
    submission.editProductReview(
      { data: { ...FORM, is_repurchase: 'yes' }, reviewid: review?._id ?? '' },
      'review-ios',
    );
  draft.setEditReviewPhotos(['https://example.com/kept.jpg']);
  await edit();
  const edited = {
    _id: review?._id,
    is_repurchase: 'yes',
    is_editable: false,
    // The card tells the day of the edit, and no reload brings it.
    edited_at: expect.any(String),
    images: [{ name: 'https://example.com/kept.jpg' }],
  };
  expect(recent.getReviewRecentResponse?.[0]).toMatchObject(edited);
  expect(newsfeed.feed.newsfeedReviewListData[0]?.review).toMatchObject(edited);
  expect((await edit()).status).toBe('rejected');
});

// What she wrote about one shade is never published under another.
test.each([
  { begun: { _id: 'rose' }, next: { _id: 'nude' }, goesOn: false, variant: 'rose' },
  { begun: { _id: 'rose' }, next: { id: 'rose' }, goesOn: true, variant: 'rose' },
  { begun: { _id: 'rose' }, next: {}, goesOn: true, variant: 'rose' },
  { begun: undefined, next: { _id: 'only' }, goesOn: true, variant: 'only' },
])('a review begun for $begun goes on for $next: $goesOn', async ({ begun, next, goesOn, variant }) => {
  const { reviewStore } = await startApp();
  reviewStore.startReview({ id: 1, combination: begun });
  const { draft } = reviewStore;
  reviewStore.leftDraft = draft;

  reviewStore.startReview({ id: 1, combination: next });
  expect(reviewStore.draft === draft).toBe(goesOn);
  expect(draft.variantId).toBe(variant);
});

test('refusals with an alert raise no toast; any other does, and the draft stays', async () => {
  const { submission, draft } = await startWriting();
  const toasts = watchToasts();
  const spam = `${FORM.details} www.example.com`;
  const attempts = [
    [FORM.details, ''],
    [FORM.details, 'DUPLICATE_REVIEW_CONTENT'],
    ['Bagus', 'MISSING_PARAMETER'],
    ...Array(3).fill([spam, 'CREATE_REVIEW_FAILED']),
    [spam, 'BLOCKED_REVIEW_ALERT'],
  ];
  for (const [details, code] of attempts) {
    await submission.submitReviewProduct({ ...FORM, details }, 'review-ios');
    expect(submission.submitReviewError).toBe(code);
  }
  await sandbox.drop('POST /api/public/reviews');
  await submission.submitReviewProduct({ ...FORM, details: `${FORM.details} Suka!` }, 'review-ios');
  expect(toasts()).toEqual(['The review is not complete', 'Failed. Please try again']);
  expect(draft.reviewProductCombination).not.toBeNull();
});

test('a review whose answer is lost is found, though it names its product by a text', async () => {
  const { submission, draft, product } = await startWriting();
  const review = { ...FORM, ...scoresOf(draft.reviewRating ?? {}), product: { id: `${product.id}` } };
  await sandbox.drop('POST /api/public/reviews');
  await sandbox.answer('/user-reviews/', [{ review }]);
  expect((await submission.submitReviewProduct(FORM, 'review-ios')).status).toBe('fulfilled');
});

test('an edit that is answered without success is a failure', async () => {
  const { submission, draft } = await startWriting();
  const toasts = watchToasts();
  draft.setEditReviewPhotos(['https://example.com/kept.jpg']);
  await sandbox.fail('PUT /api/public/reviews', { status: 200, message: 'Not saved' });

  const outcome = await submission.editProductReview({ data: FORM, reviewid: 'any' }, 'review-ios');
  expect([outcome.status, toasts(), draft.editReviewPhotos.length]).toEqual(['rejected', ['Not saved'], 1]);
});

test('a photo joins the form once it is uploaded, and only she takes it out', async () => {
  const { submission, draft } = await startWriting();
  const { photos } = draft;
  const toasts = watchToasts();
  jest.spyOn(console, 'log').mockImplementation();
  const picked = ['one', 'lost', 'three'].map((name) => {
    phone.files.set(`file:///${name}.jpg`, Uint8Array.of(1));
    return { name: '', filename: `${name}.jpg`, filepath: `file:///${name}.jpg`, filetype: 'image/jpeg' };
  });
  await sandbox.fail('lost.jpg');

  photos.setSelectedReviewPhoto(picked);
  await photos.getSelectedPhotoS3Uri(picked);
  await submission.submitReviewProduct(FORM, 'review-ios');
  expect(submission.publishedReviewResponse?.images).toHaveLength(2);
  // The form tells of the failure, as the upload may end under another page.
  expect([photos.s3UploadPhotoSuccess, photos.s3UploadPhotoError, toasts()]).toEqual([true, true, []]);

  photos.setSelectedReviewPhoto(picked.slice(1, 2));
  expect(photos.reviewPhotoFinal).toHaveLength(2);
  photos.remove('file:///one.jpg');
  expect(photos.reviewPhotoFinal).toEqual([{ name: expect.stringContaining('three'), description: '' }]);

  // She can go back to the picker during an upload.
  photos.setSelectedReviewPhoto(picked);
  const upload = photos.getSelectedPhotoS3Uri(picked);
  photos.remove('file:///one.jpg');
  await upload;
  expect(photos.reviewPhotoFinal).toEqual([{ name: expect.stringContaining('three'), description: '' }]);
});
