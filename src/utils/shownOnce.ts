import { getAsyncStorageData, removeAsyncStorageData, storeAsyncStorageData } from './storageHelpers';

/** Whatever text stands under the key, it was shown. */
const mark = (key: string, text = 'DONE') => ({
  wasShown: async () => Boolean(await getAsyncStorageData(key)),
  keep: () => storeAsyncStorageData(key, text),
  forget: () => removeAsyncStorageData(key),
});

export type ShownOnce = ReturnType<typeof mark>;

/** What explains itself once on a device. */
export const shownOnce = {
  homeTour: mark('tourHomeShop'),
  reviewTour: mark('tourReview'),
  reviewWritingTour: mark('tourCreateReview'),
  wishlistTour: mark('tourWishList'),
  scanIntroduction: mark('scanProductOnboarding', 'done'),
  tierHint: mark('lustrelToolTip', 'true'),
};
