/** The screen sets the handler of its header's button. */
type HeaderButton = { buttonOnPress?: () => void };

export type LoyaltyRoutes = {
  KivoLustrelScreen: { source?: 'fill-beauty-profile' } | undefined;
  KIVOSeeAllBenefitsScreen: undefined;
  KivoPointDetailsScreen: undefined;
  AboutKivoLustrel: { selectedTab?: 'about' | 'faq' } | undefined;
  GetMemberScreen: undefined;
  ReferalStatusScreen: undefined;
  CheckYourContactStepOneScreen: HeaderButton | undefined;
  CheckYourContactStepTwoScreen: HeaderButton & { listNumber: string[] };
};
