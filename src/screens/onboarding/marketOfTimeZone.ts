import type { CountryCode } from '@/types/session';

const TIME_ZONES: [CountryCode, string[]][] = [
  ['VN', ['Asia/Saigon', 'Asia/Ho_Chi_Minh', 'Asia/Ho_Chi_Minh_City']],
  ['ID', ['Asia/Jakarta', 'Asia/Jayapura', 'Asia/Makassar', 'Asia/Pontianak', 'Asia/Ujung_Pandang']],
];

export const marketOfTimeZone = (timeZone: string | null | undefined) =>
  TIME_ZONES.find(([, zones]) => timeZone && zones.includes(timeZone))?.[0];
