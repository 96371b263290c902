import dayjs from 'dayjs';
import { SOCIAL_NETWORKS } from '@/components/profile/header/socialLinks';
import type { Region } from '@/types/address';
import type { ProfilePayload, Residence, UserProfile } from '@/types/profile';
import { formatDateToISO } from '@/utils/dateTexts';
import { localNumberIn } from '@/utils/phone';

export interface ProfileValues extends Pick<UserProfile, 'gender' | 'social'> {
  first_name: string;
  last_name: string;
  bio: string;
  /** "YYYY-MM-DD", or empty. */
  date_of_birth: string;
  phone_no: string;
  province: Region | null;
  city: Region | null;
}

/** A stored birth date may also be written out, as in "12 Agustus 1995". */
export function dayOf(date?: Date | string | null) {
  if (!date) return '';
  const written = typeof date === 'string' && formatDateToISO(date);
  if (written) return written.slice(0, 10);
  return dayjs(date).isValid() ? dayjs(date).format('YYYY-MM-DD') : '';
}

const regionOf = (place?: Residence): Region | null =>
  place?.name ? { _id: place._id || place.id || '', name: place.name } : null;

export const valuesOf = (profile: UserProfile, sessionBirthDate?: string): ProfileValues => ({
  gender: profile.gender ?? undefined,
  first_name: profile.first_name ?? '',
  last_name: profile.last_name ?? '',
  bio: profile.bio ?? '',
  date_of_birth: dayOf(profile.birthday_date || sessionBirthDate),
  phone_no: localNumberIn(profile.phone_no ?? '', profile.phone_code),
  province: regionOf(profile.province),
  city: regionOf(profile.city),
  social: Object.fromEntries(
    SOCIAL_NETWORKS.map((network) => [network, { url: profile.social?.[network]?.url ?? '' }]),
  ),
});

function sharedPayload(profile: UserProfile, { province, city, ...values }: ProfileValues): ProfilePayload {
  const { image, email, nick_name, salute, user_name, country } = profile;
  return {
    ...values,
    image,
    email,
    nick_name,
    salute,
    user_name,
    country,
    name: `${values.first_name} ${values.last_name}`,
    is_mother: profile.is_mother ?? '',
    children: profile.children ?? [],
    children_public: profile.children_public ?? false,
    total_children: profile.total_children ?? 0,
    city: { id: city?._id, name: city?.name },
    province: { id: province?._id, name: province?.name },
  };
}

export function editPayload(profile: UserProfile, values: ProfileValues): ProfilePayload {
  const { is_expert_reviewer, expert_profile_banner, meet_your_expert_banner } = profile;
  return {
    ...sharedPayload(profile, values),
    city_id: values.city?._id,
    province_id: values.province?._id,
    ...(is_expert_reviewer && { expert_profile_banner, meet_your_expert_banner }),
  };
}

export const completionPayload = (profile: UserProfile, values: ProfileValues): ProfilePayload => ({
  ...sharedPayload(profile, values),
  country: profile.country ?? { name: profile.phone_code === '+84' ? '' : 'Indonesia' },
});
