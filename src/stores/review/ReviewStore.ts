import { allOpenTopics, openTopics } from '@/stores/core/openTopics';
import type { RootStore } from '@/stores/RootStore';
import type { ProductReview } from '@/types/review';
import { Account } from './Account';
import { BrandIndex } from './browsing/BrandIndex';
import { Categories } from './browsing/Categories';
import { CategoryProducts } from './browsing/CategoryProducts';
import { Curated } from './browsing/Curated';
import { ProductPage } from './browsing/ProductPage';
import { Rails } from './browsing/Rails';
import { ReviewBrandPage } from './browsing/ReviewBrandPage';
import { Contents } from './Contents';
import { ExpertDirectory } from './experts/ExpertDirectory';
import { Experts } from './experts/Experts';
import { ProductReviews } from './lists/ProductReviews';
import { RecentReviews } from './lists/RecentReviews';
import { ReviewCounts } from './lists/ReviewCounts';
import { Signals } from './Signals';
import { UserSearch } from './UserSearch';
import { DiscardQuestion } from './writing/DiscardQuestion';
import { Draft, type Reviewed } from './writing/Draft';
import { ProductChoice } from './writing/ProductChoice';
import { RecentlyBought } from './writing/RecentlyBought';
import { Submission } from './writing/Submission';

const openDrafts = () => allOpenTopics().filter((topic) => topic instanceof Draft);

/** The review side of the app, and the signed-in user's account record. */
export class ReviewStore {
  readonly account = new Account();
  readonly signals = new Signals();

  readonly recent = new RecentReviews();
  /** Those of the product in front. */
  productReviews = new ProductReviews();
  counts = new ReviewCounts();

  readonly brands = new BrandIndex();
  /** That of the brand or origin page in front. */
  brandPage = new ReviewBrandPage();
  readonly categories = new Categories();
  readonly curated = new Curated();
  readonly rails = new Rails(this.account);
  /** What the category page in front shows. */
  category = new Categories();
  categoryProducts = new CategoryProducts();
  categoryRails = new Rails(this.account);
  /** That of the product or category in front. */
  productPage = new ProductPage();

  readonly experts = new Experts();
  readonly expertDirectory = new ExpertDirectory();
  readonly contents = new Contents();
  readonly userSearch = new UserSearch();

  readonly recentlyBought = new RecentlyBought();
  readonly productChoice = new ProductChoice(this.recentlyBought, this.rails);
  /** That of the review whose step is in front. */
  draft = new Draft();
  /** The last one whose steps were closed from another page, as a placed order does. */
  leftDraft = new Draft();
  readonly discardQuestion = new DiscardQuestion();
  readonly submission: Submission;

  constructor(root: RootStore) {
    this.submission = new Submission(root);
  }

  /** For the rating step that opens next. A review of the same product that was left for another page goes on. */
  startReview(subject: Reviewed, edited: ProductReview | null = null) {
    const begun = [...openDrafts(), this.leftDraft].find((draft) => draft.isAbout(subject, edited));
    if (begun === this.leftDraft) this.leftDraft = new Draft();
    this.draft = begun ?? new Draft();
    if (edited && !begun) this.draft.setEditReviewData(edited);
    if (!this.draft.variantId) this.draft.setReviewedProduct(subject);
  }

  /** Resolves to false if the user would rather go on with a review under way. */
  async mayDropReviews() {
    const isNoneUnderWay = ![...openDrafts(), this.leftDraft].some(({ isUnderWay }) => isUnderWay);
    return isNoneUnderWay || this.discardQuestion.ask();
  }

  /** Replaces the reviews of every list with changed copies. */
  updateReviews(change: (review: ProductReview) => ProductReview) {
    const pages = [...openTopics(this.brandPage), ...openTopics(this.productReviews)];
    for (const holder of [this.recent, this.experts, ...pages]) holder.updateReviews(change);
  }

  /** The rails stay on show, without those that follow the beauty profile of the user who left. */
  logout() {
    for (const rails of [this.categoryRails, ...openTopics(this.rails)]) rails.forgetLovedProducts();
  }
}
