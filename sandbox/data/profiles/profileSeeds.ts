/*
 * Derives the profile fields of sample members from their accounts. establishedProfile gives the
 * common set, and demoProfile spreads it first so that its own keys win. The demo's beauty tags
 * are not rolled: it takes the second tag of each group, such as "Kulit Kering" under "Jenis
 * Kulit". expertProfile returns only the additional expert fields. Each function returns a set of
 * fields and not a whole member.
 */
import type { NewsletterChoices, UserProfile } from '@/types/profile';
import { cycle, dice } from '../../kit/random';
import { daysAgo } from '../../kit/time';
import { avatarPicture, coverPicture, portraitPicture } from '../../pictures/addresses';
import type { Account, Market } from '../accounts';
import { regionsOf } from '../regions';
import { anyBeauty, anyInterests, savedGroups } from './beautyTags';

/** What a member tells about themselves, beyond what signing in needs. */
export type ProfileFields = NewsletterChoices &
  Pick<
    UserProfile,
    | 'bio'
    | 'social'
    | 'interest'
    | 'province'
    | 'city'
    | 'birthday_date'
    | 'expert_role'
    | 'expert_profile_banner'
    | 'meet_your_expert_banner'
    | 'is_user_name_changed'
    | 'is_agree_to_legal_statements'
  >;

const BIOS: Record<Market, string[]> = {
  id: [
    'Pecinta skincare, selalu pakai sunscreen.',
    'Review jujur produk yang benar-benar kupakai sampai habis.',
    'Kolektor lipstik dan pemburu parfum lokal.',
    'Belajar merawat kulit sensitif, pelan-pelan saja.',
  ],
  vn: [
    'Mê chăm sóc da, không bao giờ quên kem chống nắng.',
    'Chỉ đánh giá những sản phẩm mình đã dùng hết.',
    'Sưu tầm son môi và nước hoa.',
    'Đang học cách chăm sóc làn da nhạy cảm.',
  ],
};

/**
 * Each name must be spelled exactly as in the region tree of the same market, because regionsOf
 * throws for a district it can't find.
 */
const HOME_DISTRICT: Record<Market, string> = { id: 'Kebayoran Baru', vn: 'Bến Nghé' };

const EXPERT_ROLES = ['dermatologist', 'makeup_artist', 'content_creator', 'beauty_editors'];

/** The profile of a member who has been around for a while. */
export function establishedProfile({ user_name, market }: Account) {
  // The dice are labelled with the user name, and one roll serves the bio, the beauty tags and the
  // interests in that order. A draw added between them may change the later ones.
  const roll = dice(`profile ${user_name}`);
  // Only province and city are kept. The district serves just to find them: "Bến Nghé" leads to
  // "Quận 1" and from there to "Hồ Chí Minh".
  const { province, city } = regionsOf(market, HOME_DISTRICT[market]);
  return {
    image: avatarPicture(user_name),
    bio: roll.pick(BIOS[market]),
    social: {
      instagram: { url: `${user_name}.example` },
      blog: { url: `https://blog.example.com/${user_name}` },
    },
    province,
    city,
    beauty: anyBeauty(roll),
    beauty_created_at: daysAgo(180),
    interest: anyInterests(roll),
  };
}

/** The same, with the dry and dull skin that the well-known products are made for. */
export const demoProfile = (account: Account) => ({
  ...establishedProfile(account),
  user_level: 'Pellar Star',
  beauty: savedGroups('beauty-profile', ({ subtags = [] }) => subtags.slice(1, 2)),
  is_subscribings_set: true,
  subscribings: ['tavrine', 'kivo'],
});

/**
 * The role depends on the rank alone and the two pictures on the user name, so experts of equal
 * rank share a role.
 */
export const expertProfile = ({ user_name }: Account, rank: number) => ({
  is_expert_reviewer: true,
  expert_role: cycle(EXPERT_ROLES, rank),
  expert_profile_banner: coverPicture(user_name),
  meet_your_expert_banner: portraitPicture(user_name),
});
