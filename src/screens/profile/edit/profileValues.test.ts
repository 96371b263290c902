import type { UserProfile } from '@/types/profile';
import { completionPayload, editPayload, valuesOf } from './profileValues';

const PROFILE: UserProfile = {
  _id: '1',
  first_name: 'Sari',
  bio: 'Hello',
  phone_no: '81200000001',
  birthday_date: '12 Agustus 1995',
  province: { id: 'p', name: 'Bali' },
  city: { _id: 'c', name: 'Denpasar' },
  social: { blog: { url: 'https://Blog.example.com' } },
  meet_your_expert_banner: 'cover',
};

test('an untouched form sends back what the profile holds, and invents no gender', () => {
  const payload = editPayload(PROFILE, valuesOf(PROFILE));

  expect(payload).toMatchObject({
    first_name: 'Sari',
    bio: 'Hello',
    phone_no: '81200000001',
    date_of_birth: '1995-08-12',
    province_id: 'p',
    city: { id: 'c', name: 'Denpasar' },
    social: { blog: { url: 'https://Blog.example.com' }, twitter: { url: '' } },
  });
  expect(payload.gender).toBeUndefined();
  expect(payload).not.toHaveProperty('meet_your_expert_banner');
});

test.each([
  ['+62', 'Indonesia'],
  ['+84', ''],
])('completion under %s names the country "%s" and leaves out the ids and covers', (phone_code, name) => {
  const expert = { ...PROFILE, phone_code, is_expert_reviewer: true };
  const payload = completionPayload(expert, valuesOf(expert));

  expect(payload.country).toEqual({ name });
  for (const key of ['city_id', 'province_id', 'meet_your_expert_banner'])
    expect(payload).not.toHaveProperty(key);
});
