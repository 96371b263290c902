import Share, { Social } from 'react-native-share';

export interface ShareContent {
  title?: string;
  message?: string;
  /** A link, or the address of a local file of the given `type`. */
  url?: string;
  type?: string;
  subject?: string;
  saveToFiles?: boolean;
  /** With the two colours, the picture of an Instagram story. */
  stickerImage?: string;
  backgroundTopColor?: string;
  backgroundBottomColor?: string;
}

type ShareTarget = 'instagram' | 'instagramstories' | 'whatsapp' | 'facebook' | 'twitter' | 'email';

export interface AppShareContent extends ShareContent {
  social: ShareTarget;
  appId?: string;
}

const SOCIALS = {
  instagram: Social.Instagram,
  whatsapp: Social.Whatsapp,
  facebook: Social.Facebook,
  twitter: Social.Twitter,
  email: Social.Email,
} as const;

export const share = {
  /** Fails when the user dismisses the sheet. */
  async openSheet(content: ShareContent) {
    await Share.open(content);
  },

  async toApp({ social, ...content }: AppShareContent) {
    const { appId, stickerImage } = content;
    if (social !== 'instagramstories') await Share.shareSingle({ ...content, social: SOCIALS[social] });
    else if (appId) await Share.shareSingle({ ...content, social: Social.InstagramStories, appId });
    // Instagram takes a story only from an app with a Facebook id, but a picture from the sheet of any.
    else await Share.open({ ...content, url: stickerImage ?? content.url });
  },

  /** Android only. */
  isPackageInstalled: async (name: string) => (await Share.isPackageInstalled(name)).isInstalled,
};
