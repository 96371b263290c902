import type { Banner } from '@/types/banner';

export const bannerSource = ({ image }: Banner) => ({
  uri: typeof image === 'string' ? image : image?.mobile?.url,
});
