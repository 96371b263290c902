interface ReviewStepParams {
  /** Edit the review that the store holds instead of writing a new one. */
  isEditReview?: boolean;
  /** The screen that started the flow. */
  source?: string;
}

// `id` is the product's `id`.
export type ReviewWritingRoutes = {
  /** A review that began on the Review tab's home ends on the recent reviews. */
  SelectProductScreen: { title?: string; shouldNavigateToRecentReviews?: boolean } | undefined;
  CombinationScreen: { id: string | number; title?: string };
  GiveRatingScreen: ReviewStepParams & { id: string | number };
  WriteReviewScreen: ReviewStepParams & {
    id?: string | number;
    /** The mean of the aspect ratings. */
    ratingRemarks?: number;
  };
  AddPhotoScreen: undefined;
  PreviewPhotoListScreen: undefined;
  CropPhotoScreen: {
    imagePath: string;
    /** Receives the cropped picture's path. */
    onGoBack: (path: string) => void;
    maxScale?: number;
    gridVerticalNum?: number;
    gridHorizontalNum?: number;
  };
  FillBeautyProfileScreen: { id: string | number; name?: string; source?: string };
};
