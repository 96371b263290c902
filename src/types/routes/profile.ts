interface BeautyProfileFlow {
  source?: 'CompleteProfile';
  /** Where the flow ends: the tier page, or the profile-completed page. */
  flag?: 'lustrel-journey' | 'letsStart';
}

export interface ProfileEditParams {
  /** Any of these opens the form as the first step of profile completion and decides where back leads. */
  source?: 'CompleteProfile' | 'ReviewScreen' | 'ProfileScreen' | 'DetailProductMostRelevantReviews';
  tab?: 'profile' | 'Beauty Profile';
  is_verified_phone?: boolean;
  is_verified_email?: boolean;
  new_phone_no?: string | null;
  new_phone_code?: string | null;
}

export type ProfileRoutes = {
  /** A link hands it the parameters meant for the sign-in screen that a guest gets in its place. */
  ProfileScreen: { is_deep_link?: boolean; screen_name?: string; name?: string } | undefined;
  ProfileEditScreen: ProfileEditParams | undefined;
  EditBeautyProfileScreen: BeautyProfileFlow | undefined;
  MyInterestScreen: BeautyProfileFlow | undefined;
  ProfileCompleteScreen: undefined;
  SettingScreen: undefined;
  SettingPreferenceScreen: undefined;
  ChangePasswordScreen: undefined;
  EmailNewsletterScreen: undefined;
  AboutTavrineScreen: undefined;
  /** `title` names a policy page. */
  AboutTavrineDetailScreen: { title: string };
};
