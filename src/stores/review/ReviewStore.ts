import { openTopics } from '@/stores/core/openTopics';
import { resetTopic, resetTopics } from '@/stores/core/topic';
import type { RootStore } from '@/stores/RootStore';
import type { ProductReview } from '@/types/review';
import { Account } from './Account';
import { BrandIndex } from './browsing/BrandIndex';
import { BrandPage } from './browsing/BrandPage';
import { Categories } from './browsing/Categories';
import { CategoryProducts } from './browsing/CategoryProducts';
import { Curated } from './browsing/Curated';
import { ProductPage } from './browsing/ProductPage';
import { Rails } from './browsing/Rails';
import { Contents } from './Contents';
import { ExpertDirectory } from './experts/ExpertDirectory';
import { Experts } from './experts/Experts';
import { ProductReviews } from './lists/ProductReviews';
import { RecentReviews } from './lists/RecentReviews';
import { ReviewCounts } from './lists/ReviewCounts';
import { Signals } from './Signals';
import { UserSearch } from './UserSearch';
import { Draft } from './writing/Draft';
import { Photos } from './writing/Photos';
import { ProductChoice } from './writing/ProductChoice';
import { RecentlyBought } from './writing/RecentlyBought';
import { Submission } from './writing/Submission';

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
  brandPage = new BrandPage();
  readonly categories = new Categories();
  readonly categoryProducts = new CategoryProducts();
  readonly curated = new Curated();
  readonly rails = new Rails(this.account);
  /** That of the product or category in front. */
  productPage = new ProductPage();

  readonly experts = new Experts();
  readonly expertDirectory = new ExpertDirectory();
  readonly contents = new Contents();
  readonly userSearch = new UserSearch();

  readonly recentlyBought = new RecentlyBought();
  readonly productChoice = new ProductChoice(this.recentlyBought, this.rails);
  /** Those of the review whose step is in front. */
  photos = new Photos();
  readonly draft = new Draft(this);
  readonly submission: Submission;

  constructor(root: RootStore) {
    this.submission = new Submission(root);
  }

  /** Replaces the reviews of every list with changed copies. */
  updateReviews(change: (review: ProductReview) => ProductReview) {
    const pages = [
      ...openTopics(BrandPage, this.brandPage),
      ...openTopics(ProductReviews, this.productReviews),
    ];
    for (const holder of [this.recent, this.experts, ...pages]) holder.updateReviews(change);
  }

  /** Public lists stay on show. */
  logout() {
    const { account, recentlyBought, productChoice, photos, draft, submission, productPage, userSearch } =
      this;
    resetTopic(account, { keep: ['getUsersAccountDone'] });
    resetTopics(recentlyBought, productChoice, photos, draft, submission, productPage, userSearch);
    this.rails.forgetLovedProducts();
  }
}
