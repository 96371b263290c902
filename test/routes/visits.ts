/*
 * Lists how to open each screen of the app: with which parameters, as member or guest, in which
 * market and tab, and after which earlier steps. The table is built for one market from the
 * sandbox's sample records, and routeVisits flattens it into a list of visits and keeps those that
 * fit the asked person and market. The list keeps the table's order, which matters because screens
 * can depend on what earlier ones loaded. Types tie the table to the app's navigation parameters,
 * so a screen without an entry does not compile.
 */
import type { Market } from '@sandbox/data/accounts';
import { type KnownOrder, orderId } from '@sandbox/data/orders/knownOrders';
import { CAMPAIGN_SLUG, PROMOTION_SLUG } from '@sandbox/data/shopfront/links';
import type { BestSellerSection } from '@/types/bestSeller';
import type { ScreenParams, TabName } from '@/types/navigation';
import type { Order } from '@/types/order';
import { samplesOf } from './samples';

/**
 * Taken from the navigation types, so a renamed or removed screen turns its row here into a type
 * error.
 */
type ScreenName = keyof ScreenParams;

/**
 * What a visit needs besides its parameters. Here, routeVisits reads only and market to decide
 * whether the visit takes place at all. When the route is mounted, tab picks the navigator, while
 * keyword, section and placed are written into the stores first, as an earlier screen would have
 * done. The mark movesOn is read by neither step; it travels along with the visit.
 */
interface Reach {
  /** Left out when both can get there. */
  only?: 'member' | 'guest';
  /** Left out when both markets have it. */
  market?: Market;
  /** The tab to open it in, where the first that holds it is not the usual one. */
  tab?: TabName;
  /** What the user has typed in the search bar; a result page closes without it. */
  keyword?: string;
  /** It goes on to another route by itself. */
  movesOn?: boolean;
  /** The section that the best-seller page has left open. */
  section?: BestSellerSection;
  /** The order service's answer to the order that was just placed. */
  placed?: Order;
}

/**
 * Makes params optional exactly where the screen's own type admits undefined, and required
 * everywhere else. An empty row such as the one for ShopScreen compiles only because that screen
 * can open without parameters; an empty row for a screen that needs a slug would be refused. The
 * check is made per name, so each row's params are held against that one screen's type.
 */
type Row<Name extends ScreenName> = Reach &
  (undefined extends ScreenParams[Name] ? { params?: ScreenParams[Name] } : { params: ScreenParams[Name] });

/**
 * The looser form that comes out of routeVisits. Once rows of different screens share one list,
 * the tie between a name and its parameter type is gone, so params is just an object; the checking
 * has been done in the table.
 */
export type Visit = Reach & { name: ScreenName; params?: object };

/**
 * Without as const, only would widen to string and no longer fit Reach. The object serves both as
 * a whole row, where a screen needs nothing else, and as a spread inside a row with parameters.
 */
const MEMBER = { only: 'member' } as const;
const GUEST = { only: 'guest' } as const;
/**
 * Stands in for callbacks that a screen's parameters require, such as onSelect; what the screen
 * passes to it is dropped.
 */
const ignore = () => undefined;

/** In the order of a walk: a screen that shows what another has loaded comes after it. */
function table(market: Market, origin: string): { [Name in ScreenName]: Row<Name> | Row<Name>[] } {
  // Built anew on each call, since the records depend on the market and their picture addresses on
  // the origin.
  const samples = samplesOf(market, origin);
  const { member, neighbour, product, card, brand, category, address, photo, page, design } = samples;
  // method searches Indonesia's payment methods whatever the market. The transfer, Ovo, Atome and
  // Kredivo forms are therefore limited to "id", while the credit card form opens in both markets
  // and is told through isVietnam which one it is in.
  const { post, method } = samples;
  // Shared by the two visits to BrandsScreen, one in the first tab that holds it and one in the
  // Review tab, so both show the same brand.
  const brandPage = { brand, id: brand.my_kivo_sql_id, title: brand.name };
  // Reuses the sample brand's country, so the origin pages are opened for a country that has at
  // least that brand.
  const originPage = { id: brand.country_tag_id ?? '', title: brand.country ?? '' };
  // Describes a screen reached right after placing an order, which only a member can do. The
  // answer is laid over the order's id: after('awaitingPayment', { payment_response }) gives a
  // placed order with both _id and payment_response, while after('paid') carries the id alone. On
  // mounting, that id is used to load the order's details, so name has to be one of the sandbox's
  // known orders.
  const after = (name: KnownOrder, answer?: Partial<Order>) => ({
    placed: { _id: orderId(name, market), ...answer },
    ...MEMBER,
  });

  // The return type demands a row for every screen, and an array where one screen is worth several
  // visits, such as an address form opened once empty and once with an existing address. Names are
  // plain text keys, so JavaScript keeps them in the order written, and moving a row changes the
  // walk. Parameter names differ between screens: RefundScreen and ConfirmPaymentScreen take _id
  // where OrderDetailScreen takes id. Values such as selectedDate are fixed when the table is
  // built, not when the screen opens.
  return {
    ShopScreen: {},
    CampaignScreen: { params: { slug: CAMPAIGN_SLUG } },
    SeeAllProductScreen: { params: { slug: CAMPAIGN_SLUG, title: 'Top Deals' } },
    CampaignPromotionScreen: { params: { slug: PROMOTION_SLUG } },
    PromotionScreen: {},
    PromotionSearchResult: { params: { screenName: 'PromotionScreen' }, keyword: 'serum' },
    FlashSaleDetailScreen: {},
    FlashSaleSearchResult: { params: { screenName: 'FlashSaleDetailScreen' }, keyword: 'serum' },

    BrandsScreen: [{ params: brandPage }, { params: brandPage, tab: 'Review' }],
    BrandOriginScreen: [{ params: originPage }, { params: originPage, tab: 'Review' }],
    ShopCategoryScreen: { params: { ID: category._id, title: category.name, type: 'CAT_PARENT' } },
    LocalSearchResultScreen: {
      params: { screenName: 'ShopCategoryScreen', title: category.name },
      keyword: 'serum',
    },
    ShopCategoryFilterScreen: { params: { filterValue: {}, catID: category._id, categoryMain: category } },
    ListProductScreen: { params: { ID: category._id, title: category.name, isUseFilter: true } },
    NewArrivalScreen: {},
    BestSellerScreen: {},
    BestSellerProductMoreProduct: {
      section: { slug: 'best-seller', sectionName: 'Top', category: 'Makeup' },
    },
    DefaultBestSellerScreen: { params: { key: 'default' } },
    GlobalSearchScreen: {},
    SearchResultScreen: { keyword: 'serum' },

    ProductDetailScreen: { params: { slug: product.slug } },
    AvailableStoreListScreen: {},
    QuickViewScreen: { params: { data: product } },
    ImageViewerScreen: { params: { visible: true, imageList: [{ uri: photo }] } },

    EGiftListScreen: {},
    EGiftFilterScreen: { params: { filterValue: { sort: 'name', limit: 16 } } },
    ProductDetailEGiftStepOneScreen: { params: { slug: card.slug, title: card.name } },
    ProductDetailEGiftStepTwoScreen: { params: { ...design, title: card.name }, ...MEMBER },
    EGiftConfirmScreen: {
      params: {
        ...design,
        senderName: member.first_name,
        nameReceiver: neighbour.first_name,
        emailReceiver: neighbour.email,
        phoneReceiver: neighbour.phone_no,
        message: 'Happy birthday!',
        selectedDate: new Date(),
      },
      ...MEMBER,
    },

    BagScreen: {},
    RedeemVoucherScreen: MEMBER,
    CheckoutStepOneScreen: MEMBER,
    ShippingAddressScreen: MEMBER,
    AddNewAddressScreen: [MEMBER, { params: { flag: true, item: address }, ...MEMBER }],
    PinPointScreen: { params: { addressId: address._id }, ...MEMBER },
    SearchAddressScreen: MEMBER,
    CreditCardFormScreen: { params: { data: method(/credit/), isVietnam: market === 'vn' }, ...MEMBER },
    BankTransferFormScreen: { params: { data: method(/transfer/) }, market: 'id', ...MEMBER },
    OvoInputScreen: { params: { data: method(/ovo/) }, market: 'id', ...MEMBER },
    AtomeInputScreen: { params: { data: method(/atome/) }, market: 'id', ...MEMBER },
    KredivoConfirmScreen: { params: { data: method(/kredivo/) }, market: 'id', ...MEMBER },
    CheckoutStepTwoScreen: MEMBER,
    WaitingforPaymentScreen: [after('awaitingPayment'), after('awaitingTransfer')],
    CreditCardScreen: {
      movesOn: true,
      ...after('awaitingPayment', { payment_response: { redirect_url: page } }),
    },
    CreditCardFailedFormScreen: after('paymentFailed'),
    PaymentFailedScreen: after('paymentFailed'),
    PaymentSuccessScreen: after('paid'),

    MyOrderScreen: MEMBER,
    OrderDetailScreen: [
      { params: { id: orderId('shipped', market), canTrackOrder: true }, ...MEMBER },
      { params: { id: orderId('awaitingPayment', market) }, ...MEMBER },
    ],
    ChangePaymentMethodScreen: { params: { source: 'OrderDetailScreen' }, ...MEMBER },
    StorePickupOrderDetails: { params: { id: orderId('pickupReady', market) }, ...MEMBER },
    SelfPickupScreen: { params: { id: orderId('pickupReady', market) }, ...MEMBER },
    PickupByGosend: { params: { id: orderId('pickupReady', market) }, ...MEMBER },
    RefundScreen: { params: { _id: orderId('awaitingRefundDetails', market) }, ...MEMBER },
    ConfirmPaymentScreen: { params: { _id: orderId('awaitingTransfer', market) }, ...MEMBER },

    ReviewScreen: { tab: 'Review' },
    CuratedSelectionScreen: { params: { title: 'Our Curated Selections' }, tab: 'Review' },
    ExpByCategoriesScreen: [
      { params: { source: 'ShopScreen' } },
      { params: { source: 'ReviewScreen' }, tab: 'Review' },
    ],
    ExpByBrandsScreen: [
      { params: { source: 'ShopScreen' } },
      { params: { source: 'ReviewScreen' }, tab: 'Review' },
    ],
    CategoriesScreen: {
      params: { title: category.name, slug: category.slug, categoryMain: category },
      tab: 'Review',
    },
    FilterScreen: { params: { titleCategories: category.name, categoryMain: category } },
    BrandBasedOriginListScreen: { params: { ID: originPage.id, title: originPage.title } },
    NonCommerceSearchScreen: {},
    SearchReviewResult: { params: { searchValue: 'serum' } },
    ShowAllContent: { params: { type: 'article', searchValue: 'serum' } },
    SeeAllVideos: {},
    SeeAllArticles: {},
    ExpertScreen: {},
    MeetOurExpertScreen: {},
    UserProfileScreen: { params: { userID: neighbour._id, userName: neighbour.user_name } },
    DetailProductReviewScreen: { params: { id: product.id, title: product.name }, tab: 'Review' },
    ReviewUserListScreen: {
      params: {
        id: product.id,
        title: product.name,
        combinations: product.combinations,
        categories: product.categories,
        reviewStats: product.review_stats,
      },
    },
    RecentReviewScreen: {},

    SelectProductScreen: MEMBER,
    FillBeautyProfileScreen: { params: { id: product.id }, ...MEMBER },
    CombinationScreen: { params: { id: product.id }, ...MEMBER },
    GiveRatingScreen: { params: { id: product.id }, ...MEMBER },
    WriteReviewScreen: { params: { ratingRemarks: 4.5 }, ...MEMBER },
    AddPhotoScreen: MEMBER,
    PreviewPhotoListScreen: MEMBER,
    CropPhotoScreen: { params: { imagePath: photo, onGoBack: ignore }, ...MEMBER },

    NewsfeedScreen: { market: 'id' },
    ArticleDetails: { params: { id: post('articles') } },
    LikesScreen: { params: { id: post('articles') } },
    CommentScreen: { params: { id: post('articles') } },
    NewsfeedVideoDetails: { params: { id: post('videos') } },
    ShortVideoScreen: { params: { videoId: post('shorts') } },
    FollowListScreen: { params: { userID: member._id, isFromFollowing: false, title: 'Followers' } },

    WishListScreen: MEMBER,
    YourWishlist: MEMBER,
    CollectionAddProduct: { params: { type: '' }, ...MEMBER },
    CollectionDetailsScreen: { params: { id: samples.collectionPost } },

    ProfileScreen: MEMBER,
    ProfileEditScreen: MEMBER,
    EditBeautyProfileScreen: MEMBER,
    MyInterestScreen: MEMBER,
    ProfileCompleteScreen: MEMBER,
    SettingScreen: MEMBER,
    SettingPreferenceScreen: MEMBER,
    ChangePasswordScreen: MEMBER,
    EmailNewsletterScreen: MEMBER,
    AboutTavrineScreen: MEMBER,
    AboutTavrineDetailScreen: { params: { title: 'paymentpolicy' }, market: 'vn', ...MEMBER },
    SelectionScreen: { params: { data: [{ id: 1, name: 'Jakarta' }], onSelect: ignore }, ...MEMBER },

    KivoLustrelScreen: MEMBER,
    KIVOSeeAllBenefitsScreen: MEMBER,
    KivoPointDetailsScreen: MEMBER,
    AboutKivoLustrel: MEMBER,
    GetMemberScreen: MEMBER,
    ReferalStatusScreen: MEMBER,
    CheckYourContactStepOneScreen: MEMBER,
    CheckYourContactStepTwoScreen: { params: { listNumber: ['081200000099'] }, ...MEMBER },
    KivoTroviaScreen: MEMBER,
    KivoTroviaExclusiveProductScreen: MEMBER,
    MyRewardsScreen: MEMBER,
    AboutKivoTroviaScreen: MEMBER,

    NotificationCenterScreen: MEMBER,
    ShowPesananData: MEMBER,
    ShowPromoNotification: { params: { flag: 'promo', title: 'Promo' }, ...MEMBER },

    OurStoreScreen: {},
    SelectStoreScreen: {},
    TavrineStoreScreen: { movesOn: true },
    ScanProductScreen: MEMBER,

    WebViewScreen: { params: { url: page, title: 'Careers' } },
    ChatWithUsScreen: {},
    QuovinaScreen: { params: { webView: page } },
    HelpCenterScreen: {},
    RenderWebView: { params: { url: page } },
    NotFound404Screen: {},
    NetworkLoggerScreen: {},

    LoginScreen: GUEST,
    RegisterScreen: GUEST,
    ForgotPasswordScreen: GUEST,
    SetNewPasswordScreen: { params: { code: '123456', detail: { userId: member._id } }, ...GUEST },
    LinkExpiredScreen: GUEST,
    WelcomeWalkthrough: GUEST,
    LocalizationNotAvailable: {},
    VerifyAccountScreen: { params: { source: 'BagScreen', phone_no: member.phone_no }, ...MEMBER },
    OTPScreen: { params: { method: 'email', email: member.email, source: 'ProfileEditScreen' }, ...MEMBER },
    CompleteProfileScreen: { params: { source: 'login' }, ...MEMBER },
    MapLocalizationScreen: {},
    // Last, because a second later it sets the market to where the phone is and resets the stack.
    WalkthroughScreen: { movesOn: true, ...GUEST },
  };
}

/** A pattern of the routes to open. */
const { ROUTES = '' } = process.env;

/** Every route that a member or a guest of the market can reach, with parameters that the sandbox knows. */
export function routeVisits(who: 'member' | 'guest', market: Market, origin: string): Visit[] {
  // The whole table is built before anything is filtered, so a missing sample record throws even
  // if its row would have been left out. The cast is needed because Object.entries forgets which
  // name belongs to which row. It also describes every row as a single visit, although some are
  // arrays; the flattening below deals with both.
  const rows = Object.entries(table(market, origin)) as [ScreenName, Omit<Visit, 'name'>][];
  // The pattern is not anchored: "Brand" also finds ExpByBrandsScreen, while "^Brand" finds only
  // names that begin with it. Each row then becomes one or more visits, so BrandsScreen yields
  // two, both carrying the name. A visit without only or market takes the asked value in the
  // comparison and so fits everyone. For a guest in "vn", LoginScreen and BagScreen stay,
  // CheckoutStepOneScreen goes because it is for members, and NewsfeedScreen goes because it
  // belongs to "id".
  return rows
    .filter(([name]) => new RegExp(ROUTES).test(name))
    .flatMap(([name, row]) => [row].flat().map((visit) => ({ ...visit, name })))
    .filter((visit) => (visit.only ?? who) === who && (visit.market ?? market) === market);
}
